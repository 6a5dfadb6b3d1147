// Rules about what drivers do wrong: no way for people on foot, no seat belt, a cigarette or a phone at the
// wheel, too much load, a covered plate.

#include "config/rule/members.h"

#include <devcodec/rule/driver_violation.h>

namespace devcodec::config {

namespace {

constexpr std::string_view seatNames[] = {"", "MainSeat", "SlaveSeat"};
constexpr std::string_view sideNames[] = {"Left", "Right"};

constexpr auto crossingArea = []<class Io>(Io& io, auto& r) {
    io.num("PeopleTargets", r.nPeopleTargets);
    if constexpr (Io::reading) {
        for (const json::Value side : io.json["PeopleDirection"])
            if (const auto bit = TextToEnum(side, sideNames, UnknownWord::pastEnd);
                bit < std::size(sideNames))
                r.nPeopleDirection |= 1U << bit;
    } else {
        const json::Builder sides = io.json["PeopleDirection"];
        sides.makeArray();
        for (std::size_t bit = 0; bit < std::size(sideNames); ++bit)
            if (r.nPeopleDirection >> bit & 1) sides.append() = sideNames[bit];
    }
};

constexpr auto pedestrianPriority = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.list("AreaConfig", r.stuAreaConfig, r.nAreaConfigNum, crossingArea);
    io.num("SpeedLimit", r.nSpeedLimit);
    io.num("FollowTime", r.nFollowTime);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle, Flag::one);
    io.num("AlarmDistanceRate", r.nAlarmDistanceRate);
    io.num("SnapPicHavePriCategory", r.nSnapPicHavePriCategory);
};

constexpr auto withoutSafeBelt = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.words("Seats", r.emSeats, r.nSeatsNum, seatNames, Empty::left, anyCase);
};

constexpr auto overload = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("SnapTruckByPlateColor", r.nSnapTruckByPlateColor);
    io.num("SnapNoPlateMotor", r.nSnapNoPlateMotor);
    io.words("TruckType", r.emTruckType, r.nTruckTypeNum, RuleVehicleTypeNames);
};

constexpr auto plateOcclusion = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.flag("SnapMotorcycle", r.bSnapMotorcycle, Flag::one);
};

const RuleType rows[] = {
    {"TrafficPedestrainPriority", body<TrafficPedestrainPriorityRuleInfo>(pedestrianPriority)},
    {"TrafficWithoutSafeBelt", body<TrafficWithoutSafeBeltRuleInfo>(withoutSafeBelt)},
    {"TrafficDriverSmoking", body<TrafficDriverSmokingRuleInfo>(usualNumbers)},
    {"TrafficDriverCalling", body<TrafficDriverSmokingRuleInfo>(usualNumbers)},
    {"TrafficMotorOverload", body<TrafficMotorOverloadRuleInfo>(overload)},
    {"TrafficPlateOcclusion", body<TrafficPlateOcclusionRuleInfo>(plateOcclusion)},
};

} // namespace

extern const RuleFamily driverViolationRules = {rows};

} // namespace devcodec::config
