// What protects people who work on electric installations.

#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/electric_safety.h>

namespace devcodec {

namespace {

constexpr std::string_view insulationNames[] = {"", "General", "Insulated"};
constexpr std::string_view fenceNames[] = {"", "General", "Columnar", "Grid"};
constexpr std::string_view signboardNames[] = {"", "General", "Warning", "Nameplate"};
constexpr std::string_view ordinaryNames[] = {"", "General"};
constexpr std::string_view curtainColorNames[] = {"",       "White",  "Orange", "Pink", "Black",
                                                  "Red",    "Yellow", "Gray",   "Blue", "Green",
                                                  "Purple", "Brown",  "Other"};

template <const auto& categoryNames, class Object>
void readProtection(json::Value object, Object& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emCategory = TextToEnum(object["Category"], categoryNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    ParseImageInfoWithPath(object["ImageData"], r.stuImageData);
}

void readCurtain(json::Value curtain, ElectricCurtain& r) noexcept {
    readProtection<ordinaryNames>(curtain, r);
    r.emColor = TextToEnum(curtain["Color"], curtainColorNames);
}

void readBelt(json::Value belt, ElectricBelt& r) noexcept {
    readProtection<ordinaryNames>(belt, r);
    r.emWearType = TextToEnum(belt["WearType"], BeltWearTypeNames);
    if (belt["ImageData"].isNull()) ParseImageInfoWithPath(belt["BeltImage"], r.stuImageData);
}

template <auto readItem, class Event>
void fillProtection(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<readItem>(data["Objects"], ctx.heap, e.stuObjects);
}

// Four events have the same structure, and categories of their own.
template <const auto& categoryNames>
constexpr auto fill =
    fillProtection<readProtection<categoryNames, ElectricObject>, DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO>;

const EventRow rows[] = {
    event<fill<fenceNames>>("ElectricFenceDetection"),
    event<fill<signboardNames>>("ElectricSignboardDetection"),
    event<fillProtection<readBelt, DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO>>("ElectricBeltDetection"),
};
const EventRow taskRows[] = {
    event<fill<insulationNames>>("ElectricGloveDetection"),  // gloves
    event<fill<insulationNames>>("ElectricLadderDetection"), // ladders
    event<fillProtection<readCurtain, DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO>>("ElectricCurtainDetection"),
};

} // namespace

extern const EventFamily electricSafety = {rows};
extern const EventFamily electricSafetyTasks = {taskRows};

} // namespace devcodec
