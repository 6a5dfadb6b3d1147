// All types of rules, as families: each is a file that ends with its rows.

#include "config/rule/type.h"
#include "protocol/names/event_names.h"

namespace devcodec::config {

template <class Wanted>
static const RuleType* findType(const Wanted& wanted) noexcept {
    const RuleType* found = nullptr;
    const auto search = [&](const RuleFamily& family) {
        for (const RuleType& type : family.types)
            if (!found && wanted(type)) found = &type;
    };
#define SEARCH(family)                                                                                       \
    extern const RuleFamily family;                                                                          \
    search(family)

    // A new file has its line here.
    SEARCH(animalRules);
    SEARCH(cityParkingRules);
    SEARCH(conductRules);
    SEARCH(countingRules);
    SEARCH(crossingRules);
    SEARCH(crowdRules);
    SEARCH(custodyRules);
    SEARCH(dangerRules);
    SEARCH(driverRules);
    SEARCH(driverViolationRules);
    SEARCH(faceRules);
    SEARCH(fireRules);
    SEARCH(guardRules);
    SEARCH(junctionRules);
    SEARCH(laneRules);
    SEARCH(movementRules);
    SEARCH(nonMotorRules);
    SEARCH(objectRules);
    SEARCH(parkingRules);
    SEARCH(postureRules);
    SEARCH(roadIncidentRules);
    SEARCH(roadSceneRules);
    SEARCH(stereoRules);
    SEARCH(streetRules);
    SEARCH(vehicleRules);
    SEARCH(waterRules);
    SEARCH(workSafetyRules);
#undef SEARCH
    return found;
}

const RuleType* findRuleType(std::uint32_t code) noexcept {
    return findType([&](const RuleType& type) { return type.code == code; });
}

const RuleType* findRuleType(std::string_view name) noexcept {
    if (const RuleType* type = findRuleType(GetEventCodeByName(name))) return type;
    // Two types are written with names that stand for other events, or for none.
    return findType([&](const RuleType& type) { return GetEventNameByCode(type.code) == name; });
}

std::uint32_t GetAlarmTypeSize(std::uint32_t code) noexcept {
    if (code == EventCode("TrafficNoPassing")) return 132; // settings know it, but there are no such rules
    const RuleType* type = findRuleType(code);
    return type ? type->body.size : 0;
}

} // namespace devcodec::config
