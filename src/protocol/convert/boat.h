// Items of "BoatObjects". Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/boat.h>

namespace devcodec {

// The two records of one item.
void ParseBoatObject(json::Value item, BoatObjectInfo& record) noexcept;
void ParseAisFuseObject(json::Value item, AisFuseObjectInfo& record) noexcept;

} // namespace devcodec
