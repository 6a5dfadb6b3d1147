// Rules about what stays, moves, is left behind or vanishes.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

// Structs that a caller fills and passes on as pointers to const TaskRule, whose write() then
// reads them. Where two event types have the same fields, these lie in a struct derived straight
// from TaskRule, and RuleOf adds the event code. Such a struct stays abstract, because code() is
// still pure in it, so objects are made from the aliases. The tables of words are indexed by the
// numbers in the fields: a detectObject of 1 means "HangingPackage".
inline constexpr std::string_view StayObjectNames[] = {"", "HangingPackage"};
// The entries of detectType are positions in this table: {1, 3} means "FastMove" and
// "AbruptSlowdown". Reordering it would change what existing numbers mean.
inline constexpr std::string_view MoveTypeNames[] = {"", "FastMove", "AbruptSpeedup", "AbruptSlowdown"};

// LeftDetection and ParkingDetection differ in their event code alone, so a field added here
// belongs to both.
struct LeftObject : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::vector<std::int32_t> triggerPosition; // of TriggerPositionNames
    std::int32_t minDuration = 0;
    std::int32_t trackDuration = 0;
    // Unset is a state of its own, apart from a filter full of zeros.
    std::optional<RuleSizeFilter> sizeFilter;
    std::uint32_t sensitivity = 0;

    void write(const Writer& io) const override;
};
using LeftDetection = RuleOf<"LeftDetection", LeftObject>;
using ParkingDetection = RuleOf<"ParkingDetection", LeftObject>;

// StayAlgorithm in models.h looks much the same but holds texts where this has numbers, so merging
// the two would change what is sent.
struct Staying : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::vector<std::int32_t> triggerPosition; // of TriggerPositionNames
    std::int32_t triggerTargetsNumber = 0;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::int32_t trackDuration = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::string ruleType;
    std::int32_t detectObject = 0; // of StayObjectNames
    std::uint32_t sensitivity = 0;

    void write(const Writer& io) const override;
};
using StayDetection = RuleOf<"StayDetection", Staying>;
using WanderDetection = RuleOf<"WanderDetection", Staying>;

struct MoveDetection : RuleOf<"MoveDetection"> {
    std::vector<IntPoint> detectRegion;
    std::vector<std::int32_t> triggerPosition; // of TriggerPositionNames
    std::int32_t triggerSpeed = 0;
    std::int32_t sensitivity = 0;
    std::uint32_t minDuration = 0;
    std::int32_t trackDuration = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<std::int32_t> detectType; // of MoveTypeNames

    void write(const Writer& io) const override;
};

struct LeaveDetection : RuleOf<"LeaveDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t sensitivity = 0;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    // The braces set both numbers to 0, also in a rule that is created as a plain local variable.
    std::uint32_t personLimit[2] = {};

    void write(const Writer& io) const override;
};

struct ArticleDetection : RuleOf<"ArticleDetection"> {
    std::uint32_t minDuration = 0;
    std::vector<IntPoint> detectRegion;
    std::uint32_t sensitivity = 0;
    std::vector<std::int32_t> action; // of ArticleActionNames

    void write(const Writer& io) const override;
};

// The event type is the template argument, "ObjectPlacementDetection", and not the name of the
// struct; code() and typeName() both follow from it.
struct ObjectPlacement : RuleOf<"ObjectPlacementDetection"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::int32_t reportInterval = 0;
    std::int32_t sensitivity = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::vector<std::string> objTypes;

    void write(const Writer& io) const override;
};

// Appearing and disappearing have the same fields; what tells the two types apart is the code that
// RuleOf adds.
struct ObjectChange : TaskRule {
    std::uint32_t minDuration = 0;
    std::uint32_t repeatAlarmTime = 0;
    std::int32_t sensitivity = 0;
    std::uint32_t detectMode = 0;
    std::vector<IntPoint> detectRegion;
    std::vector<std::int32_t> filterObjectList; // of FilterObjectNames
    bool movingTargetFilterEnable = false;
    std::optional<RuleSizeFilter> sizeFilter;
    std::uint32_t algId = 0;
    std::string algName;
    std::uint32_t alarmId = 0;

    void write(const Writer& io) const override;
};
using ObjectAppearDetection = RuleOf<"ObjectAppearDetection", ObjectChange>;
using ObjectDisappearDetection = RuleOf<"ObjectDisappearDetection", ObjectChange>;

} // namespace devcodec::rules
