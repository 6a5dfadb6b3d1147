/*
 * Checks the requests of a traffic camera's snapshot service: getting and destroying its object,
 * forcing violations and lights, and asking for vehicles, lanes and attached devices. Most tests
 * write a request, compare its params, then feed it an answer and compare the structs it fills.
 * Lane states and passing vehicles also arrive as notifications, which go through the Deserialize
 * of the attach request. Several answers hold wrong types, unknown names or numbers out of range
 * on purpose, to pin down what the fields fall back to. Repeated answers to one request show that
 * nothing of the earlier one is left.
 */
#include "protocol/request/traffic_snap.h"
#include "protocol/request/traffic_snap_devices.h"
#include "protocol/request/traffic_snap_lanes.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Applications bring their own versions of these.
static_assert(versions::isDescribed<ForceBreakingParams>());
// These checks run at compile time, so a struct that loses its description stops the build before
// a test is run.
static_assert(versions::isDescribed<TrafficLightDirectionParams>());
static_assert(versions::isDescribed<JunctionCarParams>());

TEST(TrafficSnap, HasAnObject) {
    CReqTrafficSnapInstance instance;
    // Nothing is written until a channel is set. Channel 0 is a real one and has to be set
    // explicitly, so the unset state is something other than 0.
    EXPECT_EQ(instance.Serialize(), "");
    instance.channel = 0;
    expectSent(instance, R"({"id": 0, "method": "trafficSnap.factory.instance", "params": {"channel": 0},
                             "session": 0})");
    // Result 0 names no object and is an error. With 7 the call succeeds, and the number is kept
    // as the object for later requests.
    EXPECT_NE(instance.Deserialize(R"({"result": 0})"), 0U);
    EXPECT_EQ(instance.Deserialize(R"({"result": 7})"), 0U);
    EXPECT_EQ(instance.object, 7U);

    CReqTrafficSnapDestroy destroy;
    // An answer without a result is an error too, even though it is well-formed JSON.
    EXPECT_NE(destroy.Deserialize(R"({"id": 1})"), 0U);
    EXPECT_EQ(destroy.Deserialize(R"({"result": true})"), 0U);
}

TEST(TrafficSnap, ForcesWhatIsNamed) {
    CReqForceBreaking breaking;
    // The mask goes out as the number 5, while the breaking type is turned from an event code into
    // its name. The flag bLastRecognized, an integer 1 here, becomes a JSON true.
    breaking.info.nLaneMask = 5;
    breaking.info.dwBreakingType = GetEventCodeByName("TrafficRunRedLight");
    breaking.info.bLastRecognized = 1;
    expectParams(breaking, "trafficSnap.forceBreaking",
                 R"({"info": {"laneMask": 5, "breakingType": "TrafficRunRedLight",
                                        "lastRecognized": true}})");
    // For a code like this the request is not written at all, because forcing the wrong kind of
    // violation is worse than sending none.
    breaking.info.dwBreakingType = 0xfffffff0; // "All" would be asked for
    EXPECT_EQ(breaking.Serialize(), "");
    breaking.info.dwBreakingType = GetEventCodeByName("All"); // and here it is
    expectParams(breaking, R"({"info": {"laneMask": 5, "breakingType": "All", "lastRecognized": true}})");

    CReqForceLightState lights;
    // Bits 1, 3 and 4 are set. Bits 1 and 3 have the names TurnLeft and U-Turn, bit 4 has none and
    // is dropped without an error.
    lights.directions.dwDirectionMask = 0b11010;
    expectParams(lights, "trafficSnap.forceTrafficLightState", R"({"direction": ["TurnLeft", "U-Turn"]})");
    // 16 is bit 4 alone. With no name left to send, the params become null instead of an object
    // with an empty list.
    lights.directions.dwDirectionMask = 16;
    expectParams(lights, "null");
}

TEST(TrafficSnap, KnowsTheVehiclesOfTheJunction) {
    CReqTrafficSnapGetJunctionCarInfo car;
    // The recency is a number in the struct and a name on the wire: 2 is sent as Oldest.
    car.condition.emRecency = 2;
    car.condition.nIndex = 3;
    expectParams(car, "trafficSnap.getJunctionCarInfo",
                 R"({"condition": {"Recency": "Oldest", "Index": 3}})");
    answer(car, R"({"info": {"TrafficCar": {"PlateNumber": "A12345", "DeviceAddress": "Gate"}}})");
    EXPECT_STREQ(car.info.stuTrafficCar.szPlateNumber, "A12345");
    EXPECT_STREQ(car.info.stuTrafficCar.pszDeviceAddress, "Gate");
    // An empty info is a valid answer and clears the plate of the vehicle before. Params without
    // info, as below, are an error.
    answer(car, R"({"info": {}})");
    EXPECT_STREQ(car.info.stuTrafficCar.szPlateNumber, "");
    EXPECT_NE(car.Deserialize(R"({"result": true, "params": {}})"), 0U);
}

TEST(TrafficSnap, TellsTheStateOfLanes) {
    // One text serves both the answer and the notification below, so the two ways in must fill the
    // same struct alike.
    const std::string state = R"({"state": {"LaneInfo": [
        {"LaneNumber": 1, "Direction": ["Left", "UTurn", "left"], "JamState": "Slowed",
         "Flow": {"LargeVehicle": 2, "MediumVehicle": 3, "SmallVehicle": 4, "Moto": 5}}, {"JamState": 2}],
        "LightInfo": {"Left": "Green", "UTurn": "Yellow"}}})";
    // ASSERT_EQ returns from the function it stands in, so a wrong count ends this lambda before a
    // lane is read, but the test around it goes on.
    const auto expectState = [](const LanesStateInfo& lanes) {
        ASSERT_EQ(lanes.nLaneNum, 2U);
        const LaneStateInfo& lane = lanes.stuLanes[0];
        EXPECT_EQ(lane.nLaneNumber, 1U);
        EXPECT_EQ(lane.nDirectionNum, 3U);
        // Names are matched with their case: Left is 2 and UTurn is 4, while "left" is unknown. It
        // still takes a place, as 0, so the count is 3.
        EXPECT_THAT(std::span(lane.emDirections, 3), ElementsAre(2, 4, 0));
        EXPECT_EQ(lane.emJamState, 3);
        EXPECT_THAT((std::array{lane.nLargeVehicles, lane.nMediumVehicles, lane.nSmallVehicles, lane.nMotos}),
                    ElementsAre(2, 3, 4, 5));
        // This lane has the number 2 where a name is expected. The number is not taken as the
        // value: the state is 0.
        EXPECT_EQ(lanes.stuLanes[1].emJamState, 0);
        const LaneLightInfo& light = lanes.stuLight;
        // Lights the text does not mention are 0, so Straight and Right differ from Left, which is
        // 2 for Green, and UTurn, which is 3 for Yellow.
        EXPECT_THAT((std::array{light.emStraight, light.emLeft, light.emRight, light.emUTurn}),
                    ElementsAre(0, 2, 0, 3));
    };

    CReqTrafficSnapQueryLaneInfo query;
    // Lane number -1 is the default when no lane was chosen.
    expectParams(query, "trafficSnap.getLanesState", R"({"condition": {"LaneNumber": -1}})");
    answer(query, state);
    expectState(query.state);
    EXPECT_NE(query.Deserialize(R"({"result": true, "params": {}})"), 0U);

    CAttachLanesState attach;
    attach.lane = 2;
    expectParams(attach, "trafficSnap.attachLanesState", R"({"condition": {"LaneNumber": 2}, "proc": null})");
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyLanesState", "params": )" + state + "}"), 0U);
    expectState(attach.state);
    // A notification without params is accepted and empties the state. The two lanes of the one
    // before must not look current.
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyLanesState"})"), 0U);
    EXPECT_EQ(attach.state.nLaneNum, 0U);
    // The detach request repeats the lane of the attach request it is built from.
    expectParams(CDetachLanesState(attach), "trafficSnap.detachLanesState",
                 R"({"condition": {"LaneNumber": 2}, "proc": null})");
}

TEST(TrafficSnap, ReportsVehiclesThatPass) {
    CAttachCarPassInfo attach;
    // The session goes into the params as proc. The lane request above, which has no session set,
    // sends null there.
    attach.session = 9;
    expectParams(attach, "trafficSnap.attachCarPassInfo", R"({"condition": null, "proc": 9})");
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyCarPassInfo", "params": {"info": [
        {"ID": 1, "LaneNumber": 2, "RoadwayNumber": 3, "Speed": 40.5, "Size": "small", "Action": "Leave",
         "Time": "2026-05-06 07:08:09.123"}, null, {"Size": "Medium"}]}})"),
              0U);
    // Of the three entries the null one is skipped and takes no place, so the vehicle after it is
    // at index 1.
    ASSERT_EQ(attach.cars.size(), 2U);
    const CarPassInfo& car = attach.cars[0];
    // The speed is an integer field, so 40.5 is cut to 40. The size "small" is 1 and the action
    // Leave is 2.
    EXPECT_THAT(
        (std::array{car.nID, car.nLaneNumber, car.nRoadwayNumber, car.nSpeed, car.emSize, car.emAction}),
        ElementsAre(1, 2, 3, 40, 1, 2));
    EXPECT_EQ(car.stuTime.year, 2026U);
    EXPECT_EQ(car.stuTime.second, 9U);
    EXPECT_EQ(car.stuTime.millisecond, 123U);
    // "Medium" with a capital letter is not a known size and gives 0, which is also what a missing
    // size would look like.
    EXPECT_EQ(attach.cars[1].emSize, 0);
    expectParams(CDetachCarPassInfo(attach), "trafficSnap.detachCarPassInfo",
                 R"({"condition": null, "proc": 9})");
}

TEST(TrafficSnap, KnowsItsRadarAndBarrier) {
    CReqTrafficSnapRadarInfo radar;
    expectParams(radar, R"({"type": ["Radar"]})");
    answer(radar, R"({"info": {"RadarInfo": {"SerialNo": "1F", "Vendor": "V", "Type": "T", "WokingState": 3,
        "MatchState": 2, "FalseAlarmPointInfo": [[1, 2], 7, [3, 4]], "RelayWorkCount": 5, "RunningState": 1,
        "CommPort": 6}}})");
    EXPECT_STREQ(radar.info.szSerialNo, "1F");
    EXPECT_STREQ(radar.info.szVendor, "V");
    EXPECT_STREQ(radar.info.szType, "T");
    // The state is read from the key WokingState, spelled as in the text. The 3 is outside the
    // accepted values and becomes -1, while MatchState keeps its 2.
    EXPECT_EQ(radar.info.nWorkingState, -1);
    EXPECT_EQ(radar.info.nMatchState, 2);
    // The 7 is not a pair of coordinates, but it keeps its place as a zero point, so the count is
    // 3 and [3, 4] stays at index 2.
    ASSERT_EQ(radar.info.nFalseAlarmPointNum, 3);
    EXPECT_EQ(radar.info.stuFalseAlarmPoints[1].nx, 0);
    EXPECT_EQ(radar.info.stuFalseAlarmPoints[2].ny, 4);
    EXPECT_EQ(radar.info.nRelayWorkCount, 5U);
    EXPECT_EQ(radar.info.nRunningState, 1);
    EXPECT_EQ(radar.info.nCommPort, 6U);

    CReqTrafficSnapStrobeInfo strobe;
    expectParams(strobe, R"({"type": ["Strobe"]})");
    answer(strobe, R"({"info": {"StrobeInfo": {"Type": "T", "WokingState": 1, "FalseCode": 32,
        "RunningTimes": 2, "RunningState": 4, "StrobeActionReason": 15, "HeavyCurrentRelayState": 5,
        "SignalRelay1State": 6, "SignalRelay2State": 7, "GroundSenseInState": 8, "StrobeInState": 9,
        "RailState": 256, "CommPort": 10}}})");
    // The reference is to the member of the request, so after the second answer below it shows the
    // new contents.
    const StrobeDeviceInfo& s = strobe.info;
    EXPECT_STREQ(s.szType, "T");
    // Two values fall outside their ranges and fall back differently: false code 32 becomes 0 and
    // rail state 256 becomes -1. Action reason 15 is still accepted.
    EXPECT_THAT((std::array{s.nWorkingState, s.nFalseCode, s.nRunningState, s.nStrobeActionReason,
                            s.nHeavyCurrentRelayState, s.nSignalRelay1State, s.nSignalRelay2State,
                            s.nGroundSenseInState, s.nStrobeInState, s.nRailState}),
                ElementsAre(1, 0, 4, 15, 5, 6, 7, 8, 9, -1));
    EXPECT_EQ(s.nRunningTimes, 2U);
    EXPECT_EQ(s.nCommPort, 10U);
    answer(strobe, R"({"info": {}})");
    EXPECT_STREQ(s.szType, "");
    // Clearing the struct for an empty info must leave dwSize filled in, as it tells the struct's
    // size to whoever reads it.
    EXPECT_EQ(s.dwSize, sizeof s);
}

TEST(TrafficSnap, KnowsScreensAndLocks) {
    CReqTrafficSnapParkScreenInfo screens;
    expectParams(screens, R"({"type": ["ParkScreen"]})");
    answer(screens, R"({"info": {"ParkScreen": [{"WokingState": 1, "FaultType": 2, "FaultScreenNo": 3,
        "EnvBrightness": -4, "Temperature": 36.5, "RunTimes": 5, "CommPort": 6, "Version": "1.0",
        "LastSelfCheckFinishTime": "2026-05-06 07:08:09"}, {}, {}]}})");
    // Three screens are sent and two are kept. The count is of the screens stored, so it is a
    // valid bound for reading stuScreens.
    ASSERT_EQ(screens.info.nScreenNum, 2);
    const ParkScreenInfo& screen = screens.info.stuScreens[0];
    EXPECT_EQ(screen.nWorkingState, 1);
    EXPECT_THAT((std::array{screen.nFaultType, screen.nFaultScreenNo, screen.nRunTimes, screen.nCommPort}),
                ElementsAre(2, 3, 5, 6));
    EXPECT_EQ(screen.nEnvBrightness, -4);
    EXPECT_EQ(screen.dbTemperature, 36.5);
    EXPECT_STREQ(screen.szVersion, "1.0");
    EXPECT_STREQ(screen.szLastSelfCheckFinishTime, "2026-05-06 07:08:09");
    // The entry is an empty object, and its missing state reads as -1, so it can't be mistaken for
    // a state of 0.
    EXPECT_EQ(screens.info.stuScreens[1].nWorkingState, -1);

    CReqGetTrafficSnapDeviceInfo devices;
    devices.deviceType = 1;
    expectParams(devices, R"({"type": ["ParkingLock"]})");
    // Just the parking locks were asked for, but the detector in the same answer is read as well:
    // the type chosen limits the question, not the reading.
    answer(devices,
           R"({"info": {"ParkingLocksInfo": [{"Type": "T", "CommPort": 2, "Address": "A", "Key": "K"},
        {"WokingState": 1, "RunningState": 3}], "NetRGLightSigDetector": {"DeviceState": 4, "WokingState": 5}}})");
    ASSERT_EQ(devices.info.nParkingLockNum, 2);
    const ParkingLockInfo& lock = devices.info.stuParkingLocks[0];
    EXPECT_STREQ(lock.szType, "T");
    EXPECT_STREQ(lock.szAddress, "A");
    EXPECT_STREQ(lock.szKey, "K");
    EXPECT_EQ(lock.nCommPort, 2U);
    // The first lock tells no states and gets -1 for both, while the second gives 1 and 3.
    EXPECT_EQ(lock.nWorkingState, -1);
    EXPECT_EQ(lock.nRunningState, -1);
    EXPECT_EQ(devices.info.stuParkingLocks[1].nWorkingState, 1);
    EXPECT_EQ(devices.info.stuParkingLocks[1].nRunningState, 3);
    EXPECT_EQ(devices.info.nDetectorDeviceState, 4);
    EXPECT_EQ(devices.info.nDetectorWorkingState, 5);
}

} // namespace
