// The "SizeFilter" of rules and analyse modules: how large an object must be to count.
#pragma once

#include "utils/json/document.h"

#include <devcodec/rule/common.h>

struct VideoAnalyseModuleInfo;

namespace devcodec {

enum class FilterOf { rule, module }; // those of modules can also go by ratio

// Members that the device doesn't send leave their fields as they were.
void ParseRuleSizeFilter(json::Value json, RuleSizeFilter& filter, FilterOf owner = FilterOf::rule);
void PacketRuleSizeFilter(json::Builder json, const RuleSizeFilter& filter, FilterOf owner = FilterOf::rule);

struct SizeFilterKind {
    FilterOf owner = FilterOf::rule;

    void parse(json::Value json, RuleSizeFilter& filter) const { ParseRuleSizeFilter(json, filter, owner); }
    void packet(json::Builder json, const RuleSizeFilter& filter) const {
        PacketRuleSizeFilter(json, filter, owner);
    }
};
inline constexpr SizeFilterKind ruleSizeFilter;

// The same members among the fields of an analyse module.
void ParseModuleSizeFilter(json::Value json, VideoAnalyseModuleInfo& module);
void PacketModuleSizeFilter(json::Builder json, const VideoAnalyseModuleInfo& module);

} // namespace devcodec
