/*
 * Tests the decoding of traffic events about accidents, jams, people, closed roads, obstacles and
 * lost loads. The first test runs the checks that many traffic structures have in common through
 * expectTraffic; the later ones give expectEvent a text for what is particular to an event. One
 * test goes through expectTaskResult, and one delivers two events in a single text to see how
 * their groups are told apart. Much of what is pinned down concerns odd input: null entries, lists
 * over their limit, malformed points and members that are missing.
 */
#include "protocol/event/tasks.h"
#include "protocol/event/traffic.h"

#include <devcodec/event/road_incident.h>

using namespace devcodec::test;

namespace {

using Accident = DEV_EVENT_TRAFFICACCIDENT_INFO;
using Jam = DEV_EVENT_TRAFFICJAM_INFO;
using Pedestrian = DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO;
using Throw = DEV_EVENT_TRAFFIC_THROW_INFO;

// These cases give no members of their own, so the "XX" and "0a1b" looked for here belong to the
// text that expectTraffic uses. The lambda is optional and adds a check on a field outside the
// common ones.
TEST(RoadIncidents, TakeWhatTrafficEventsShare) {
    expectTraffic<Accident>("TrafficAccident", 0x16, Car::apart,
                            [](const Accident& e) { EXPECT_STREQ(e.pstuCommInfo->szCountry, "XX"); });
    expectTraffic<Jam>("TrafficJam", 0x1b, Car::apart,
                       [](const Jam& e) { EXPECT_STREQ(e.pstuVehicle->szSerialUUID, "0a1b"); });
    expectTraffic<Pedestrian>("TrafficPedestrain", 0x12d, Car::apart);
    expectTraffic<Throw>("TrafficThrow", 0x12e, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_IDLE_INFO>("TrafficIdle", 0x12f, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO>("TrafficJamForbidInto", 0x163, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO>("TrafficRoadAlert", 0x30e, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>("TrafficRearendAccident", 0x322, Car::apart);
}

TEST(RoadIncidents, TellOfAnAccident) {
    // The null in the middle of Objects is there to show that it is not skipped: it counts as an
    // entry, and object 3 stays at index 2.
    const std::string members = R"({
        "Objects": [{"ObjectID": 1}, null, {"ObjectID": 3}], "SecondEvaluation": 4,
        "TrafficCar": {"MachineName": "Machine 5", "RoadwayNo": "Road 6"}, "AccidentInfo": {"AccidentType": 7},
        "AttributeGroupType": "Group", "AttributeType": "Attribute"})";
    expectEvent<Accident>("TrafficAccident", 0x16, members, [](const Accident& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[2].nObjectID),
                  numbers(3, 1, 3));
        EXPECT_EQ(numbers(e.nSecondEvaluation, e.pstuAccidentInfo->nAccidentType), numbers(4, 7));
        // Machine and roadway are nested in TrafficCar in the text but are fields of the event
        // itself.
        EXPECT_STREQ(e.szMachineName, "Machine 5");
        EXPECT_STREQ(e.szRoadwayNo, "Road 6");
        EXPECT_STREQ(e.pstuAttributeInfo->szAttributeGroupType, "Group");
        EXPECT_STREQ(e.pstuAttributeInfo->szAttributeType, "Attribute");
        // Optional parts hang on pointers that stay null when the text has no such member, so a
        // reader has to test them before use.
        EXPECT_EQ(e.pstuCommInfo, nullptr);
    });
    // One of the two attribute members is enough for the attribute record to be made. The accident
    // record is not, as AccidentInfo is missing.
    expectEvent<Accident>("TrafficAccident", 0x16, R"({"AttributeType": "Attribute"})",
                          [](const Accident& e) {
                              EXPECT_STREQ(e.pstuAttributeInfo->szAttributeType, "Attribute");
                              EXPECT_EQ(e.pstuAccidentInfo, nullptr);
                          });
    // A member that is present but null counts as missing, so no record is made for it.
    expectEvent<Accident>("TrafficAccident", 0x16, R"({"AttributeType": null})",
                          [](const Accident& e) { EXPECT_EQ(e.pstuAttributeInfo, nullptr); });
    const std::string found =
        R"({"TrafficCar": {"RoadwayNo": "Road 6", "PlateNumber": "K 7", "Category": "Bus"}})";
    // A task result has to fill the same structure from the same TrafficCar members as a live
    // event does.
    expectTaskResult<Accident>("TrafficAccident", 0x16, found, [](const Accident& e) {
        EXPECT_STREQ(e.szRoadwayNo, "Road 6");
        EXPECT_STREQ(e.szPlateNumber, "K 7");
        EXPECT_STREQ(e.szCategory, "Bus");
    });
}

TEST(RoadIncidents, TellOfPeopleAndThrownThings) {
    // The list is left without its closing bracket, because the text below uses it twice and
    // closes it each time. With two numbered entries and a hundred empty ones it has 102, two more
    // than the structures take.
    std::string list = R"([{"ObjectID": 1}, {"ObjectID": 2})";
    for (int i = 0; i < 100; ++i) list += ", {}";
    const std::string members = R"({
        "TrafficCar": {"MachineName": "Machine 3", "RoadwayNo": "Road 4", "PlateNumber": "K 5", "Category": "Bus"},
        "Vehicle": {"ObjectID": 6, "Category": "Motor"}, "AttributeType": "Attribute", "SecondEvaluation": 7,
        "Objects": )" + list + R"(], "HumanList": )" +
                                list + "]}";
    // Generic, because pedestrian and throw events are separate types that happen to share these
    // two fields.
    const auto look = [](const auto& e) {
        EXPECT_STREQ(e.szMachineName, "Machine 3");
        EXPECT_STREQ(e.szRoadwayNo, "Road 4");
    };
    expectEvent<Pedestrian>("TrafficPedestrain", 0x12d, members, [&](const Pedestrian& e) {
        look(e);
        // The text names two categories. The pedestrian event takes the one from Vehicle, "Motor",
        // and the throw event below takes the one from TrafficCar, "Bus".
        EXPECT_STREQ(e.szCategory, "Motor");
        EXPECT_EQ(e.pstuVehicle->nObjectID, 6);
        // The 102 entries are cut to 100, and those at the front are kept.
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[1].nObjectID), numbers(100, 2));
        EXPECT_EQ(numbers(e.nHumanNum, e.pstuHumanList[1].nObjectID), numbers(100, 2));
    });
    expectEvent<Throw>("TrafficThrow", 0x12e, members, [&](const Throw& e) {
        look(e);
        EXPECT_STREQ(e.szPlateNumber, "K 5");
        EXPECT_STREQ(e.szCategory, "Bus");
        EXPECT_STREQ(e.pstuAttributeInfo->szAttributeType, "Attribute");
        // The text has no SceneImage, hence the index -1.
        EXPECT_EQ(numbers(e.nSecondEvaluation, e.stuSceneImage.nIndexInData), numbers(7, -1));
    });
    expectEvent<Throw>("TrafficThrow", 0x12e, "{}",
                       [](const Throw& e) { EXPECT_EQ(e.pstuAttributeInfo, nullptr); });
}

TEST(RoadIncidents, TellWhereARoadIsClosed) {
    using Event = DEV_EVENT_ROAD_CONSTRUCTION_INFO;
    const auto look = [](const Event& e) {
        // The class "Traffic" has the number 6. A box with only two values fills its first two
        // edges and leaves the others at 0, unlike a region point of the wrong length, which is
        // not filled in part.
        EXPECT_EQ(numbers(e.emClass, e.stuBoundingBox), numbers(6, 1, 2, 0, 0));
    };
    const std::string members = R"({"Class": "Traffic", "BoundingBox": [1, 2]})";
    // Both events use one structure, so the same look serves for both codes.
    expectEvent<Event>("RoadConstruction", 0x21a, members, look);
    expectEvent<Event>("RoadBlock", 0x21b, members, look);
}

TEST(RoadIncidents, TellOfAJam) {
    // The spellings JamLenght, StartJaming and the like belong to the device's text. Correcting
    // them here would make the members unknown to the decoder.
    const std::string members = R"({
        "JamLenght": 40, "JamRealLength": 300, "JamRegionFlag": 0, "StartJaming": 1700000002, "AlarmInterval": 5,
        "RoadStatus": 6, "DetectRegionName": "Bridge", "ViolationSnapSource": -7,
        "Extension": {"EventLongID": "long"}})";
    expectEvent<Jam>("TrafficJam", 0x1b, members, [](const Jam& e) {
        // The flag is sent as 0, so its value is 0 while bJamRegionFlag is 1: the second field
        // tells that the member was there at all.
        EXPECT_EQ(numbers(e.byJamLength, e.nJamRealLength, e.bJamRegionFlag, e.nJamRegionFlag),
                  numbers(40, 300, 1, 0));
        // Only the seconds are compared: 1700000002 leaves 22 when divided by 60, which also holds
        // in any time zone that is off by whole minutes.
        EXPECT_EQ(numbers(e.stuStartJaming.second, e.nAlarmInterval, e.nRoadStatus, e.nViolationSnapSource),
                  numbers(22, 5, 6, -7));
        EXPECT_STREQ(e.szDetectRegionName, "Bridge");
        EXPECT_STREQ(e.szEventLongID, "long");
        EXPECT_EQ(e.pstuVehicle, nullptr);
    });
}

// The group that the traffic car names is the jam's own.
TEST(RoadIncidents, TakeTheGroupOfTheTrafficCar) {
    // The first event names two groups, 4 directly and 9 within TrafficCar, and the inner one has
    // to win. The second event has empty members and is expected in group 4 with count 0, so the
    // car's 9 and 3 must not reach it.
    const std::string text =
        events(event("TrafficJam", R"({"GroupID": 4, "TrafficCar": {"GroupID": 9, "CountInGroup": 3}})") +
               ", " + event("TrafficJam", "{}"));
    Numbers groups;
    deliver(text, [&](const Delivery& got) {
        // The cast holds because both events in the text are jams; the delivery itself carries the
        // structure without its type.
        const EventFileInfo& group = static_cast<const Jam*>(got.structure)->stuFileInfo;
        append(groups, group.nGroupID);
        append(groups, group.byCountInGroup);
    });
    // Two numbers are appended for each delivery, so the list also fails if an event is missing,
    // repeated or out of order.
    EXPECT_EQ(groups, numbers(9, 3, 4, 0));
}

TEST(RoadIncidents, TellWhatLiesOnTheRoad) {
    // One text serves four structures, each taking its own part of it. ConsteructionList is
    // spelled as the decoder expects it.
    const std::string members = R"({
        "Lane": 1, "PresetID": 2, "Class": "Traffic", "Sequence": 3, "RuleID": 4, "CommInfo": {"Country": "XX"},
        "Object": {"BoundingBox": [1, 2, 3, 4]}, "Custom": {"GPS": {"Longitude": [120, 30, 0]}},
        "Objects": [{"ObjectID": 5}, {"ObjectID": 6}], "RoadconeList": [{"ObjectID": 7}],
        "ConsteructionList": [{"ObjectID": 8}], "DetectRegion": [[1, 2], 7, [3, 4]],
        "ObjectType": "Box", "DetectRegionName": "Bridge", "ViolationSnapSource": -9})";
    const auto expectBlockade = [](const auto& e) {
        // The box is nested in Object in the text but is a field of the event itself.
        EXPECT_EQ(numbers(e.nLane, e.nPresetID, e.stuBoundingBox), numbers(1, 2, 1, 2, 3, 4));
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        // The longitude is sent as degrees, minutes and seconds and kept in millionths of a
        // degree: 120 degrees and 30 minutes are 120.5 degrees, hence 120500000.
        EXPECT_EQ(e.stuGPS.nLongitude, 120500000U);
    };
    using Block = DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO;
    expectEvent<Block>("TrafficRoadBlock", 0x271, members, [&](const Block& e) {
        expectBlockade(e);
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[1].nObjectID), numbers(2, 6));
        EXPECT_EQ(numbers(e.nRoadconeNum, e.pstuRoadcones[0].nObjectID), numbers(1, 7));
        // The bare 7 between the two points is dropped, so 3, 4 moves up to index 1.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 3, 4));
    });
    using Construction = DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO;
    expectEvent<Construction>("TrafficRoadConstruction", 0x272, members, [&](const Construction& e) {
        expectBlockade(e);
        // The entries come from ConsteructionList and not from Objects, whose first object would
        // be 5.
        EXPECT_EQ(numbers(e.nConstructionNum, e.pstuConstructions[0].nObjectID), numbers(1, 8));
    });
    using Occupation = DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO;
    expectEvent<Occupation>("RoadOccupationByForeignObject", 0x33b, members, [](const Occupation& e) {
        // The class is a number here too, the same 6 for "Traffic" as in the road construction
        // events, while the object type stays text.
        EXPECT_EQ(numbers(e.emClass, e.nSequence, e.nViolationSnapSource), numbers(6, 3, -9));
        EXPECT_STREQ(e.szObjectType, "Box");
        EXPECT_STREQ(e.szDetectRegionName, "Bridge");
    });
    using Obstacle = DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO;
    expectEvent<Obstacle>("RoadObstacleDetection", 0x35e, members,
                          [](const Obstacle& e) { EXPECT_EQ(numbers(e.emClass, e.nRuleID), numbers(6, 4)); });
}

TEST(RoadIncidents, HoldFiftyVehiclesOfARearEndAccident) {
    using Event = DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO;
    // The first vehicle is empty and the loop starts at 1, so every object's number equals its
    // index. The list has 60 entries.
    std::string vehicles = "[{}";
    for (int i = 1; i < 60; ++i) vehicles += ", {\"ObjectID\": " + std::to_string(i) + "}";
    expectEvent<Event>("TrafficRearendAccident", 0x322, R"({"Objects": )" + vehicles + "]}",
                       [](const Event& e) {
                           // Fifty are kept, and number 49 at index 49 shows that they are the
                           // first fifty, in their order.
                           EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[49].nObjectID), numbers(50, 49));
                       });
    // A single object in place of the list is not taken as a list of one: the count and the first
    // slot both stay 0.
    expectEvent<Event>(
        "TrafficRearendAccident", 0x322, R"({"Objects": {"ObjectID": 1}})",
        [](const Event& e) { EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID), numbers(0, 0)); });
}

TEST(RoadIncidents, MayCongestAJunction) {
    using Event = DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO;
    // The text ends after a comma with its brace still open; the caller adds the last member and
    // closes it.
    const std::string members = R"({"Lane": -1, "Sequence": 2, "Mark": 3, "Source": 4, "FrameSequence": 5,
        "Object": {"ObjectID": 6}, "Vehicle": {"ObjectID": 7}, "CommInfo": {"Country": "XX"}, )";
    expectEvent<Event>("TrafficIntersectionCongestion", 0x4b1, members + R"("NonMotor": {"ObjectID": 8}})",
                       [](const Event& e) {
                           // The lane -1 is raised to 0; the other numbers pass unchanged.
                           EXPECT_EQ(numbers(e.nLane, e.nSequence, e.nMark, e.nSource, e.nFrameSequence),
                                     numbers(0, 2, 3, 4, 5));
                           // bNonMotor tells whether the text had a NonMotor object, so that an
                           // object without content can be told from none. The case below, with no
                           // members, expects 0.
                           EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuVehicle.nObjectID, e.bNonMotor,
                                             e.stuNonMotor.nObjectID),
                                     numbers(6, 7, 1, 8));
                           EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
                       });
    expectEvent<Event>("TrafficIntersectionCongestion", 0x4b1, "{}",
                       [](const Event& e) { EXPECT_EQ(e.bNonMotor, 0); });
}

TEST(RoadIncidents, MayBeAThingThatTakesUpSpace) {
    using Event = DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO;
    expectTraffic<Event>("ForeignObjectOccupySpace", 0x4d9, Car::apart);
    // With no trigger type in the text the field reads -1, not 0.
    expectEvent<Event>(
        "ForeignObjectOccupySpace", 0x4d9, R"({"SceneImage": {"IndexInData": 1}})",
        [](const Event& e) { EXPECT_EQ(numbers(e.nTriggerType, e.nSceneImageIndexInData), numbers(-1, 1)); });
}

TEST(RoadIncidents, TellWhatVehiclesHaveLost) {
    using Event = DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO;
    const std::string members = R"({"Class": "Highway", "PresetID": 1, "Objects": [{}, {"ObjectID": 2}],
        "DetectLine": [[3, 4]], "Track": [[1, 2], [3], [4, 5]], "Direction": "LeftToRight",
        "Extension": {"EventLongID": "0a1b"}})";
    expectEvent<Event>("SpilledMaterialDetection", 0x248, members, [](const Event& e) {
        // Here "Highway" becomes the number 24, and the direction "LeftToRight" becomes 1. The
        // empty first object still counts, so object 2 is at index 1.
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nObjectNum, e.stuObjects[1].nObjectID, e.emDirection),
                  numbers(24, 1, 2, 2, 1));
        // The track drops its malformed point [3], so two points are left and 4, 5 is at index 1.
        EXPECT_EQ(numbers(e.nDetectLineNum, e.stuDetectLine[0], e.nTrackNum, e.stuTrack[1]),
                  numbers(1, 3, 4, 2, 4, 5));
        EXPECT_STREQ(e.szEventLongID, "0a1b");
    });
}

} // namespace
