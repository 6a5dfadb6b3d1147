// Objects that stand in lists of a few events only. Every record must arrive zeroed, as the heap hands it
// out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/listed_object.h>

namespace devcodec {

void ParseAnimalObject(json::Value animal, AnimalObjectInfo& record) noexcept;

} // namespace devcodec
