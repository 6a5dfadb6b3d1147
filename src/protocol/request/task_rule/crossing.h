// Rules about what crosses a line, a fence or the border of a region.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

struct CrossLineDetection : RuleOf<"CrossLineDetection"> {
    std::vector<IntPoint> detectLine;
    std::int32_t direction = 0; // of LineDirectionNames
    std::int32_t trackDuration = 0;
    std::vector<std::int32_t> triggerPosition; // of TriggerPositionNames
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<std::int32_t> vehicleType;  // of RuleVehicleTypeNames
    std::vector<std::int32_t> objectFilter; // of ObjectFilterNames
    std::int32_t sensitivity = 0;

    void write(const Writer& io) const override;
};

struct CrossRegionDetection : RuleOf<"CrossRegionDetection"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t direction = 0;       // of BorderDirectionNames
    std::vector<std::int32_t> action; // of BorderActionNames
    std::int32_t minTargets = 0;
    std::int32_t maxTargets = 0;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::int32_t trackDuration = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<std::int32_t> vehicleType;  // of RuleVehicleTypeNames
    std::vector<std::int32_t> objectFilter; // of ObjectFilterNames
    std::int32_t sensitivity = 0;

    void write(const Writer& io) const override;
};

struct CrossFenceDetection : RuleOf<"CrossFenceDetection"> {
    std::vector<IntPoint> upstairsLine;
    std::vector<IntPoint> downstairsLine;
    std::vector<std::int32_t> triggerPosition; // of TriggerPositionNames
    std::int32_t direction = 0;                // of FenceDirectionNames
    std::uint32_t trackDuration = 0;
    std::uint32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;

    void write(const Writer& io) const override;
};

struct ClimbDetection : RuleOf<"ClimbDetection"> {
    std::vector<IntPoint> detectLine;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
