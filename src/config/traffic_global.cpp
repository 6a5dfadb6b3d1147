// The settings that all violations of a road camera share, and where their records go.

#include "config/configuration.h"
#include "protocol/convert/members.h"

#include <devcodec/config/traffic_global.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// "OverLine", "OverLineDesc" and, for some violations, "OverLineShowName".
constexpr auto violation = [](auto& io, std::string_view kind, auto& r) {
    const std::string description = std::string(kind) + "Desc";
    io.text(kind, r.Code);
    io.text(std::string_view(description), r.Description);
    if constexpr (requires { r.ShowName; }) {
        const std::string name = std::string(kind) + "ShowName";
        io.text(std::string_view(name), r.ShowName);
    }
};

// Ranges of speeding are written up to the lower end of the next one; the last has none. A table in which all
// are blank is empty: a blank range would give every speed an empty code.
constexpr auto speedRange = []<class Io>(Io& io, auto& r) {
    io.text("Code", r.Code);
    io.text("Description", r.Description);
    if constexpr (Io::reading) {
        r.LowerPercentage = io.json["SpeedingPercentage"][0];
        r.UpperPercentage = io.json["SpeedingPercentage"][1];
    } else {
        io.json["SpeedingPercentage"][0] = std::int32_t{r.LowerPercentage};
    }
};
constexpr auto speedRanges = []<class Io>(Io& io, const char* key, auto& ranges, std::size_t count) {
    if constexpr (Io::reading) {
        io.list(key, ranges, speedRange);
    } else {
        const json::Builder list = io.json[key]; // null when there are no ranges
        const auto isBlank = [](const auto& range) {
            return !range.Code[0] && !range.Description[0] && !range.LowerPercentage &&
                   !range.UpperPercentage;
        };
        if (count > 0 && std::ranges::all_of(ranges, isBlank)) return list.makeArray();
        for (std::size_t i = 0; i < count; ++i) {
            const json::Builder item = list[i];
            Writer range(item);
            speedRange(range, ranges[i]);
            const std::int32_t next = i + 1 < std::size(ranges) ? ranges[i + 1].LowerPercentage : 0;
            item["SpeedingPercentage"][1] = next ? next : -1;
            if (next == 0) break;
        }
    }
};

constexpr auto violationCodes = []<class Io>(Io& io, auto& r) {
    violation(io, "Retrograde", r.Retrograde);
    violation(io, "RetrogradeHighway", r.RetrogradeHighway);
    violation(io, "RunRedLight", r.RunRedLight);
    violation(io, "CrossLane", r.CrossLane);
    violation(io, "TurnLeft", r.TurnLeft);
    violation(io, "TurnRight", r.TurnRight);
    violation(io, "U-Turn", r.UTurn);
    violation(io, "Jam", r.Jam);
    violation(io, "Parking", r.Parking);
    violation(io, "OverSpeed", r.OverSpeed);
    violation(io, "OverSpeedHighway", r.OverSpeedHighway);
    violation(io, "UnderSpeed", r.UnderSpeed);
    violation(io, "OverLine", r.OverLine);
    violation(io, "OverYellowLine", r.OverYellowLine);
    violation(io, "YellowInRoute", r.YellowInRoute);
    violation(io, "WrongRoute", r.WrongRoute);
    violation(io, "DrivingOnShoulder", r.DrivingOnShoulder);
    violation(io, "Passing", r.Passing);
    violation(io, "NoPassing", r.NoPassing);
    violation(io, "FakePlate", r.FakePlate);
    violation(io, "ParkingSpaceParking", r.ParkingSpaceParking);
    violation(io, "ParkingSpaceNoParking", r.ParkingSpaceNoParking);
    violation(io, "WithoutSafeBelt", r.WithoutSafeBelt);
    violation(io, "DriverSmoking", r.DriverSmoking);
    violation(io, "DriverCalling", r.DriverCalling);
    violation(io, "Backing", r.Backing);
    violation(io, "VehicleInBusRoute", r.VehicleInBusRoute);
    violation(io, "PedestrianRunRedLight", r.PedestrianRunRedLight);
    violation(io, "TrafficBan", r.TrafficBan);
    violation(io, "ParkingB", r.ParkingB);
    violation(io, "ParkingC", r.ParkingC);
    violation(io, "ParkingD", r.ParkingD);
    violation(io, "NonMotorHoldUmbrella", r.NonMotorHoldUmbrella);
    speedRanges(io, "OverSpeedConfig", r.OverSpeedConfig, std::size(r.OverSpeedConfig));
    speedRanges(io, "OverSpeedHighwayConfig", r.OverSpeedHighwayConfig, std::size(r.OverSpeedHighwayConfig));
    speedRanges(io, "UnderSpeedConfig", r.UnderSpeedConfig, std::size(r.UnderSpeedConfig));
    const std::size_t room = std::size(r.BigCarOverSpeedConfig);
    if constexpr (Io::reading)
        r.BigCarOverSpeedCount = static_cast<std::uint32_t>(io.json["BigCarOverSpeedConfig"].size(room));
    speedRanges(io, "BigCarOverSpeedConfig", r.BigCarOverSpeedConfig, itemsIn(r.BigCarOverSpeedCount, room));
};

// Maps from the types of rules to settings.
constexpr std::string_view ruleNames[] = {"TrafficGate",
                                          "TrafficJunction",
                                          "TrafficTollGate",
                                          "TrafficRunRedLight",
                                          "TrafficRunYellowLight",
                                          "TrafficOverLine",
                                          "TrafficOverYellowLine",
                                          "TrafficRetrograde",
                                          "TrafficTurnLeft",
                                          "TrafficTurnRight",
                                          "TrafficU_Turn",
                                          "TrafficCrossLane",
                                          "TrafficParking",
                                          "TrafficJam",
                                          "TrafficIdle",
                                          "TrafficWaitingArea",
                                          "TrafficUnderSpeed",
                                          "TrafficOverSpeed",
                                          "TrafficWrongRoute",
                                          "TrafficYellowInRoute",
                                          "TrafficVehicleInRoute",
                                          "TrafficControl",
                                          "TrafficObjectAlarm",
                                          "TrafficAccident",
                                          "TrafficStay",
                                          "TrafficPedestrainPriority",
                                          "TrafficPedestrain",
                                          "TrafficThrow",
                                          "TrafficVehicleInBusRoute",
                                          "TrafficBacking",
                                          "TrafficOverStopLine",
                                          "TrafficParkingOnYellowBox",
                                          "TrafficParkingSpaceParking",
                                          "TrafficParkingSpaceNoParking",
                                          "TrafficParkingSpaceOverLine",
                                          "ParkingSpaceDetection",
                                          "TrafficRestrictedPlate",
                                          "TrafficWithoutSafeBelt",
                                          "TrafficNoPassing",
                                          "VehicleAnalyse",
                                          "CrossLineDetection",
                                          "CrossFenceDetection",
                                          "CrossRegionDetection",
                                          "PasteDetection",
                                          "LeftDetection",
                                          "Preservation",
                                          "TakenAwayDetection",
                                          "StayDetection",
                                          "ParkingDetection",
                                          "WanderDetection",
                                          "MoveDetection",
                                          "TailDetection",
                                          "RioterDetection",
                                          "FightDetection",
                                          "RetrogradeDetection",
                                          "FireDetection",
                                          "SmokeDetection",
                                          "NumberStat",
                                          "VideoAbnormalDetection",
                                          "PrisonerRiseDetection",
                                          "FaceDetection",
                                          "FaceRecognition",
                                          "DensityDetection",
                                          "QueueDetection",
                                          "ClimbDetection",
                                          "LeaveDetection",
                                          "VehicleOnPoliceCar",
                                          "VehicleOnBus",
                                          "VehicleOnSchoolBus"};
template <class Rule, std::size_t size, class Visit>
void eachRule(Rule (&rules)[size], std::string_view last, const Visit& visit) {
    for (std::size_t i = 0; i < size; ++i) visit(i < std::size(ruleNames) ? ruleNames[i] : last, rules[i]);
}

// 0 and 1 of the device are 1 and 2 in the record. Others read as 0 and aren't written.
constexpr Both mode{[](json::Value value, std::uint32_t& field) {
                        const std::int32_t number = value.i32();
                        field = number == 0 || number == 1 ? static_cast<std::uint32_t>(number) + 1 : 0;
                    },
                    [](json::Builder to, const std::uint32_t& field) { to = field - 1; }};
constexpr auto modes = []<class Io>(Io& io, auto& r) {
    eachRule(r.Rules, "StandUpDetection", [&](std::string_view name, auto& rule) {
        if (Io::reading || rule.Mode == 1 || rule.Mode == 2) io.as({name, rule.HasMode}, rule.Mode, mode);
    });
};
constexpr auto mixMode = [](auto& io, auto& r) {
    io.flag("LaneDiffEnable", r.LaneDiffEnable, Flag::one);
    io.list("Lane", r.Lanes, r.LaneCount, modes);
    modes(io, r.WholeScene);
};
constexpr auto modeMasks = [](auto& io, auto& r) {
    eachRule(r.Rules, "", [&](std::string_view name, auto& rule) {
        io.num({name, rule.HasMask}, rule.Mask);
    });
};
constexpr auto schedule = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable, Flag::one);
    io.as("TimeSchedule", r.Sections, timeSections);
};
constexpr auto schedules = [](auto& io, auto& r) {
    eachRule(r.Rules, "TrafficNonMotorHoldUmbrella", [&](std::string_view name, auto& rule) {
        io.object({name, rule.HasSchedule}, rule, schedule);
    });
};

constexpr std::string_view transferPolicyNames[] = {"", "RealtimePriority", "SequencePriority"};
constexpr auto global = [](auto& io, auto& r) {
    io.object("ViolationCode", r.ViolationCode, violationCodes);
    io.flag("EnableRedList", r.EnableRedList, Flag::one);
    io.texts({"Priority", r.HasPriority}, r.Priority, r.PriorityCount);
    io.inside({"NamingFormat", r.HasNamingFormat}, [&](auto& name) { name.text("Format", r.NamingFormat); });
    io.inside({"VideoNamingFormat", r.HasVideoNamingFormat},
              [&](auto& name) { name.text("Format", r.VideoNamingFormat); });
    io.inside({"Calibration", r.HasCalibration}, [&]<class Part>(Part& calibration) {
        calibration.text("Unit", r.CalibrationUnit);
        calibration.text("Certificate", r.Certificate);
        if constexpr (Part::reading) // without both ends there is no period
            if (calibration.json["PeriodOfValidity"].size() != 2) return;
        calibration.list("PeriodOfValidity", r.PeriodOfValidity, timeRecord);
    });
    io.text({"Address", r.HasAddress}, r.Address);
    io.word({"TransferPolicy", r.HasTransferPolicy}, r.TransferPolicy, transferPolicyNames,
            {.anyCase = true, .empty = Empty::left});
    io.flag({"EnableBlackList", r.HasBlackList}, r.EnableBlackList, Flag::one);
    io.object({"MixModeConfig", r.HasMixMode}, r.MixMode, mixMode);
    io.object({"SupportModeMaskConfig", r.HasSupportModeMask}, r.SupportModeMask, modeMasks);
    io.object({"ViolationTimeSchedule", r.HasViolationTimeSchedule}, r.ViolationTimeSchedule, schedules);
    io.inside({"IsEnableLightState", r.HasLightState},
              [&](auto& light) { light.flag("Enable", r.EnableLightState, Flag::one); });
};

constexpr std::string_view addressTypeNames[] = {"IPADDR", "MAC"};
constexpr auto offlineTransfer = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.word("Type", r.Type, addressTypeNames, {.empty = Empty::left});
    io.texts("Addresses", r.Addresses, r.AddressCount);
    io.texts("ClientID", r.ClientIDs, r.ClientCount);
    io.nums("TransferTimes", r.TransferTimes, r.TransferTimeCount, Empty::written);
};

constexpr std::string_view colorNames[] = {"Red", "Yellow", "Blue", "Green", "Purple", "White", "Pink"};
constexpr Both colors{[](json::Value states, std::uint8_t (&lamp)[8]) {
                          states.members([&](std::string_view name, json::Value state) {
                              const std::size_t color =
                                  TextToEnumNoCase(name, colorNames, UnknownWord::pastEnd);
                              if (color < std::size(colorNames) && state.present()) lamp[color] = state;
                          });
                      },
                      [](json::Builder to, const std::uint8_t (&lamp)[8]) {
                          for (std::size_t i = 0; i < std::size(colorNames); ++i)
                              to[colorNames[i]] = std::int32_t{lamp[i]};
                      }};
constexpr auto parkingLamps = [](auto& io, auto& r) {
    io.as("SpaceFree", r.SpaceFree, colors);
    io.as("SpaceFull", r.SpaceFull, colors);
    io.as("SpaceOverLine", r.SpaceOverLine, colors);
    io.as("SpaceOrder", r.SpaceOrder, colors);
    io.inside("NetworkException", [&](auto& network) {
        network.list("NetPortAbort", r.NetPortAbort, r.NetPortAbortCount, colors);
    });
    io.as("SpaceSpecial", r.SpaceSpecial, colors);
};

constexpr Configuration rows[] = {
    {"TrafficGlobal", codec<TrafficGlobalConfig>(global), {.result = Result::ignored}},
    {"TrafficTransferOffline",
     codec<TrafficTransferOfflineInfo>(offlineTransfer),
     {.clear = Clear::nothing, .result = Result::ignored}},
    {"ParkingSpaceLightState",
     codec<ParkingSpaceLightStateInfo>(parkingLamps),
     {.clear = Clear::first, .result = Result::ignored}},
};

} // namespace

extern const Family trafficGlobalTables = {rows};

} // namespace devcodec::config
