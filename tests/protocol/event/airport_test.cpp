/*
 * Checks how airport events sent as JSON arrive in their structures. Both tests hand an event
 * name, its code and the JSON to expectEvent, and a lambda compares the fields of the structure it
 * receives. Words arrive as numbers, and lists with malformed or surplus entries show what is
 * kept, dropped and counted.
 */
#include "protocol/event/events.h"

#include <devcodec/event/airport.h>

using namespace devcodec::test;

namespace {

TEST(AirportEvents, TellWhatAnAirplaneDoes) {
    using Event = DEV_EVENT_AIRPLANE_DETECT_INFO;
    const std::string members = R"({
        "Class": "AirplaneDetect", "PresetID": 1, "AirPlaneID": 2, "AirPlaneState": "GuideIn", "Rect": [1, 2, 3, 4],
        "GuideLine": [[5, 6], [7, 8]], "AirPlaneStopLine": [[9, 10, 11], [12, 13]],
        "StopLine": [[], [[1, 2], [3, 4], [5, 6]], 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]})";
    expectEvent<Event>("AirplaneDetect", 0x259, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nAirPlaneID, e.emAirPlaneState, e.stuRect),
                  numbers(40, 1, 2, 17, 1, 2, 3, 4));
        // A point of three numbers is refused but keeps its place: [9, 10, 11] leaves 0, 0 and
        // [12, 13] stays second.
        EXPECT_EQ(numbers(e.stuGuideLine.stuPoints, e.stuAirPlaneStopLine.stuPoints),
                  numbers(5, 6, 7, 8, 0, 0, 12, 13));
        // Twelve entries are sent and ten counted. The empty line stays zero, and the second line
        // keeps two of its three points.
        EXPECT_EQ(numbers(e.nStopLineNum, e.stuStopLines[0].stuPoints, e.stuStopLines[1].stuPoints),
                  numbers(10, 0, 0, 0, 0, 1, 2, 3, 4));
    });
}

TEST(AirportEvents, KnowTheVehiclesAtAStand) {
    using Event = DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO;
    expectEvent<Event>("AirportVehicleDetect", 0x28a, R"({"RuleID": 1, "Sequence": 2, "Class": "Normal",
        "DetectRegion": [[3], [4, 5]], "SceneImage": {"Offset": 6}, "VehicleObject": [null,
        {"ObjectID": 7, "VehicleType": "TrailerCar", "Rect": [8, 9, 10, 11], "Action": "OverRefuel"}]})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emClass, e.stuSceneImage.nOffset),
                                     numbers(1, 2, 7, 6));
                           // Here the short point [3] is dropped and [4, 5] moves up to index 0.
                           EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0]), numbers(1, 4, 5));
                           // The null before this vehicle is counted and keeps index 0.
                           const AirportVehicleObject& vehicle = e.stuVehicleObject[1];
                           EXPECT_EQ(numbers(e.nVehicleObjectNum, vehicle.nObjectID, vehicle.emVehicleType,
                                             vehicle.stuRect, vehicle.emAction),
                                     numbers(2, 7, 3, 8, 9, 10, 11, 6));
                       });
}

} // namespace
