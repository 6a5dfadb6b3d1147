// All types of rules, as families: each is a file that ends with its rows.

#include "config/rule/families.h"
#include "protocol/names/event_names.h"

namespace devcodec::config {

namespace {

// clang-format off
const RuleFamily* const families[] = {
    &animalRules,
    &cityParkingRules,
    &conductRules,
    &countingRules,
    &crossingRules,
    &crowdRules,
    &custodyRules,
    &dangerRules,
    &driverRules,
    &driverViolationRules,
    &faceRules,
    &fireRules,
    &guardRules,
    &junctionRules,
    &laneRules,
    &movementRules,
    &nonMotorRules,
    &objectRules,
    &parkingRules,
    &postureRules,
    &roadIncidentRules,
    &roadSceneRules,
    &stereoRules,
    &streetRules,
    &vehicleRules,
    &waterRules,
    &workSafetyRules,
};
// clang-format on

template <class Wanted>
const RuleType* findType(const Wanted& wanted) noexcept {
    for (const RuleFamily* family : families)
        for (const RuleType& type : family->types)
            if (wanted(type)) return &type;
    return nullptr;
}

} // namespace

const RuleType* findRuleType(std::uint32_t code) noexcept {
    return findType([&](const RuleType& type) { return type.code == code; });
}

const RuleType* findRuleType(std::string_view name) noexcept {
    if (const RuleType* type = findRuleType(GetEventCodeByName(name))) return type;
    // Two types are written with names that stand for other events, or for none.
    return findType([&](const RuleType& type) { return GetEventNameByCode(type.code) == name; });
}

std::uint32_t GetAlarmTypeSize(std::uint32_t code) noexcept {
    constexpr std::uint32_t trafficNoPassing = 0x111; // settings know it, but there are no such rules
    if (code == trafficNoPassing) return 132;
    const RuleType* type = findRuleType(code);
    return type ? type->body.size : 0;
}

} // namespace devcodec::config
