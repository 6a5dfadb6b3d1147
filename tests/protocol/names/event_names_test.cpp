#include "protocol/names/alarm_table.h"
#include "protocol/names/event_names.h"
#include "protocol/names/event_table.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <map>

using namespace devcodec;

namespace {

TEST(EventNames, EveryRowIsFoundByItsNameAndCode) {
    const std::map<std::uint32_t, std::string_view> writtenOtherwise = {
        {0x232, "All"}, {0x322, "TrafficReaRendAccident"}, {0x4ed, "All"}};
    for (const auto& [code, name] : eventRows) {
        SCOPED_TRACE(name);
        EXPECT_EQ(GetEventCodeByName(name), std::ranges::find(eventRows, name, &CodedName::name)->code);
        const auto other = writtenOtherwise.find(code);
        EXPECT_EQ(GetEventName(code), other != writtenOtherwise.end()
                                          ? other->second
                                          : std::ranges::find(eventRows, code, &CodedName::code)->name);
    }
    for (const auto& [code, name] : alarmRows) EXPECT_EQ(GetAlarmName(code), name);
}

TEST(EventNames, NamesToCodes) {
    const std::pair<std::string_view, std::uint32_t> cases[] = {
        {"All", 0x1},
        {"CrossLineDetection", 0x2},
        {"TrafficU-Turn", 0x105},
        {"TrafficYellowInRoute", 0x10e},
        {"TrafficYellowPlateInLane", 0x10e},
        {"PassChange", 0x232},
        {"_DoTalkAction_", 0x323},
        {"ObjectPlacementDetection", 0x369},
        {"TruckNotCleanForKVLO", 0x492},
        {"ObjectPlacement", 0x4e8},
        {"ManLeavingDetection", 0x1000005},
        {"", 0},
        {"crosslinedetection", 0},
        {"CrossLineDetection ", 0},
        {"CrossLineDetectio", 0},
        {"Traffic*", 0},
        {"TrafficReaRendAccident", 0},
        {"DefectDetection", 0},
    };
    for (const auto& [name, code] : cases) EXPECT_EQ(GetEventCodeByName(name), code) << name;
}

TEST(EventNames, CodesToNames) {
    struct Case {
        std::uint32_t code;
        std::string_view event;
        std::string_view rule;
    };
    const Case cases[] = {
        {0, "All", "All"},
        {0x2, "CrossLineDetection", "CrossLineDetection"},
        {0x10e, "TrafficYellowPlateInLane", "TrafficYellowInRoute"},
        {0x1ff, "Traffic*", "Traffic*"},
        {0x22c, "CrowdDetection", "CrowdDistriMap"},
        {0x23c, "All", "NormalFightDetection"},
        {0x33a, "TruckNotCleanForKVLO", "TruckNotCleanForKVLO"},
        {0x369, "ObjectPlacementDetection", "ObjectPlacement"},
        {0x371, "All", "IntelliDial"},
        {0x372, "ElectricFaultDetect", "DefectDetection"},
        {0x10d, "All", "All"}, // no event ever had it
        {0xFFFFFFFF, "All", "All"},
    };
    for (const Case& c : cases) {
        EXPECT_EQ(GetEventName(c.code), c.event) << c.code;
        EXPECT_EQ(GetEventNameByCode(c.code), c.rule) << c.code;
    }
}

TEST(AlarmNames, CodesToNames) {
    const std::pair<std::uint32_t, std::string_view> cases[] = {
        {0x2119, "CoilFault"},
        {0x2143, "GPS"},
        {0x2178, "AudioAbnormalDetection"},
        {0x21b8, "AudioAnomaly"},
        {0x3194, "LoginFailure"},
        {0x3513, "LoginFailure"},
        {0x320b, "AlarmCutLine"},
        {0x348b, "AlarmCutLine"},
        {0x3566, "accessStatuChange"},
        {0x31d7, ""},
        {0x2100, ""},
        {0x8000, ""},
    };
    for (const auto& [code, name] : cases) EXPECT_EQ(GetAlarmName(code), name) << code;
}

TEST(AlarmNames, NamesToCodes) {
    const std::pair<std::string_view, std::uint32_t> cases[] = {
        {"CoilFault", 0x2119},
        {"CrossLineDetection", 0x2188},
        {"GPS", 0x2143},
        {"GPSStatus", 0x2143},
        {"AudioAnomaly", 0x2178},
        {"LoginFailure", 0x3513},
        {"AlarmCutLine", 0x348b},
        {"TrafficPictureAnalyse", 0x31d7},
        {"PowerGroundDetectionAbnormal", 0x7008},
        {"coilfault", 0},
        {"PassChange", 0}, // an event
        {"", 0},
    };
    for (const auto& [name, code] : cases) EXPECT_EQ(GetAlarmCodeByName(name), code) << name;
}

} // namespace
