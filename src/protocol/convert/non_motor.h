// Bicycles, motorcycles and tricycles with their riders, and the short form of a face's attributes.
//
// Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/non_motor.h>

namespace devcodec {

void ParseNonMotorObject(json::Value object, NonMotorObject& record) noexcept;

// Leaves the record alone when there are no attributes.
void ParseFaceAttributesLite(json::Value attributes, FaceAttributesLite& record) noexcept;

// The number of a version of the analysis, such as "1003001001001"; 0 for an unknown one.
std::uint32_t ParseFeatureVersion(json::Value version) noexcept;

} // namespace devcodec
