// The "SizeFilter" of rules and analyse modules: how large an object must be to count.
#pragma once

#include "protocol/convert/member.h"
#include "utils/json/document.h"

#include <devcodec/rule/common.h>

struct VideoAnalyseModuleInfo;

namespace devcodec {

// Members that the device doesn't send leave their fields as they were.
void ParseRuleSizeFilter(json::Value json, RuleSizeFilter& filter);
void PacketRuleSizeFilter(json::Builder json, const RuleSizeFilter& filter);
inline constexpr Both ruleSizeFilter{ParseRuleSizeFilter, PacketRuleSizeFilter};

// The same members among the fields of an analyse module.
void ParseModuleSizeFilter(json::Value json, VideoAnalyseModuleInfo& module);
void PacketModuleSizeFilter(json::Builder json, const VideoAnalyseModuleInfo& module);

// The filter of a module for one kind of objects. Like the module's own, it can also go by ratio.
void ParseObjectSizeFilter(json::Value json, RuleSizeFilter& filter);
void PacketObjectSizeFilter(json::Builder json, const RuleSizeFilter& filter);

} // namespace devcodec
