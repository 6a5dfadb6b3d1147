// The "SizeFilter" of rules and analyse modules: how large an object must be to count.
#pragma once

#include "utils/json/document.h"

#include <devcodec/rule/common.h>

namespace devcodec {

// Members that the device doesn't send leave their fields as they were.
void ParseRuleSizeFilter(json::Value json, RuleSizeFilter& filter);
void PacketRuleSizeFilter(json::Builder json, const RuleSizeFilter& filter);

} // namespace devcodec
