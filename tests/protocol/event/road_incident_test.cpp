#include "protocol/event/traffic.h"

#include <devcodec/event/road_incident.h>

using namespace devcodec::test;

namespace {

using Accident = DEV_EVENT_TRAFFICACCIDENT_INFO;
using Jam = DEV_EVENT_TRAFFICJAM_INFO;

TEST(RoadIncidents, TakeWhatTrafficEventsShare) {
    expectTraffic<Accident>("TrafficAccident", 0x16, Car::apart,
                            [](const Accident& e) { EXPECT_STREQ(e.pstuCommInfo->szCountry, "XX"); });
    expectTraffic<Jam>("TrafficJam", 0x1b, Car::apart,
                       [](const Jam& e) { EXPECT_STREQ(e.pstuVehicle->szSerialUUID, "0a1b"); });
    expectTraffic<DEV_EVENT_TRAFFIC_IDLE_INFO>("TrafficIdle", 0x12f, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO>("TrafficJamForbidInto", 0x163, Car::apart);
}

TEST(RoadIncidents, TellOfAnAccident) {
    const std::string members = R"({
        "Objects": [{"ObjectID": 1}, null, {"ObjectID": 3}], "SecondEvaluation": 4,
        "TrafficCar": {"MachineName": "Machine 5", "RoadwayNo": "Road 6"}, "AccidentInfo": {"AccidentType": 7},
        "AttributeGroupType": "Group", "AttributeType": "Attribute"})";
    expectEvent<Accident>("TrafficAccident", 0x16, members, [](const Accident& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[2].nObjectID),
                  numbers(3, 1, 3));
        EXPECT_EQ(numbers(e.nSecondEvaluation, e.pstuAccidentInfo->nAccidentType), numbers(4, 7));
        EXPECT_STREQ(e.szMachineName, "Machine 5");
        EXPECT_STREQ(e.szRoadwayNo, "Road 6");
        EXPECT_STREQ(e.pstuAttributeInfo->szAttributeGroupType, "Group");
        EXPECT_STREQ(e.pstuAttributeInfo->szAttributeType, "Attribute");
        EXPECT_EQ(e.pstuCommInfo, nullptr);
    });
    expectEvent<Accident>("TrafficAccident", 0x16, R"({"AttributeType": "Attribute"})",
                          [](const Accident& e) {
                              EXPECT_STREQ(e.pstuAttributeInfo->szAttributeType, "Attribute");
                              EXPECT_EQ(e.pstuAccidentInfo, nullptr);
                          });
    expectEvent<Accident>("TrafficAccident", 0x16, R"({"AttributeType": null})",
                          [](const Accident& e) { EXPECT_EQ(e.pstuAttributeInfo, nullptr); });
}

TEST(RoadIncidents, TellOfAJam) {
    const std::string members = R"({
        "JamLenght": 40, "JamRealLength": 300, "JamRegionFlag": 0, "StartJaming": 1700000002, "AlarmInterval": 5,
        "RoadStatus": 6, "DetectRegionName": "Bridge", "ViolationSnapSource": -7,
        "Extension": {"EventLongID": "long"}})";
    expectEvent<Jam>("TrafficJam", 0x1b, members, [](const Jam& e) {
        EXPECT_EQ(numbers(e.byJamLength, e.nJamRealLength, e.bJamRegionFlag, e.nJamRegionFlag),
                  numbers(40, 300, 1, 0));
        EXPECT_EQ(numbers(e.stuStartJaming.second, e.nAlarmInterval, e.nRoadStatus, e.nViolationSnapSource),
                  numbers(22, 5, 6, -7));
        EXPECT_STREQ(e.szDetectRegionName, "Bridge");
        EXPECT_STREQ(e.szEventLongID, "long");
        EXPECT_EQ(e.pstuVehicle, nullptr);
    });
}

// The group that the traffic car names is the jam's own.
TEST(RoadIncidents, TakeTheGroupOfTheTrafficCar) {
    const std::string text =
        events(event("TrafficJam", R"({"GroupID": 4, "TrafficCar": {"GroupID": 9, "CountInGroup": 3}})") +
               ", " + event("TrafficJam", "{}"));
    Numbers groups;
    deliver(text, [&](const Delivery& got) {
        const EventFileInfo& group = static_cast<const Jam*>(got.structure)->stuFileInfo;
        append(groups, group.nGroupID);
        append(groups, group.byCountInGroup);
    });
    EXPECT_EQ(groups, numbers(9, 3, 4, 0));
}

} // namespace
