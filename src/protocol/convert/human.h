// People with their clothes, bodies and faces. Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/human.h>

namespace devcodec {

// Leaves the record alone when there are no attributes. Some records hold ParseFaceAttributesLite's short
// form.
void ParseFaceAttributes(json::Value attributes, FaceAttributesInfo& record) noexcept;

// The two records of one "HumanAttributes".
void ParseHumanAttributes(json::Value attributes, HumanAttributesInfo& record) noexcept;
void ParseHumanAttributesEx(json::Value attributes, HumanAttributesInfoEx& record) noexcept;

// An item of "Humans", whose attributes are in the heap. Leaves the record alone when there is no item.
void ParseHumanWithAttributes(json::Value item, Heap& heap, HumanWithAttributes& record) noexcept;

} // namespace devcodec
