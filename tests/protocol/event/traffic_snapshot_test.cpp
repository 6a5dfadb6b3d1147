/*
 * Decodes snapshot events and the measuring, fuelling and weighing events related to them. Common
 * members go through expectTraffic, and particular ones through expectEvent with hand-written
 * JSON. Where the common helpers do not fit, the tests build the text with event() and events()
 * and pass it to deliver(), whose callback gets an untyped structure that has to be cast to the
 * type belonging to the event's name. Much of the JSON is malformed, too long or out of range on
 * purpose, to fix how such input is cut, dropped or wrapped.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_snapshot.h>

using namespace devcodec::test;

namespace {

using Gate = DEV_EVENT_TRAFFICGATE_INFO;
using Snapshot = DEV_EVENT_TRAFFICSNAP_INFO;
using ManualSnap = DEV_EVENT_TRAFFIC_MANUALSNAP_INFO;
using ComparePlate = DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO;

TEST(TrafficSnapshots, TakeWhatTrafficEventsShare) {
    // TrafficGate is the one event here that is checked with Car::shared. The others use
    // Car::apart.
    expectTraffic<Gate>("TrafficGate", 0x18, Car::shared);
    expectTraffic<Snapshot>("TrafficSnapshot", 0x19, Car::apart);
    expectTraffic<ManualSnap>("TrafficManualSnap", 0x118, Car::apart);
    expectTraffic<ComparePlate>("TrafficComparePlate", 0x169, Car::apart);
    expectTraffic<DEV_EVENT_CAR_DRIVING_IN_INFO>("CarDrivingIn", 0x330, Car::apart);
    expectTraffic<DEV_EVENT_CAR_DRIVING_OUT_INFO>("CarDrivingOut", 0x331, Car::apart);
}

TEST(TrafficSnapshots, TellWhatPassesAGate) {
    // Several values have two possible sources or invalid parts. SpeedLimit gives 40 and 120, but
    // UpperSpeedLimit in TrafficCar replaces the upper one, so 100 is expected. In "Breaking", the
    // entries "Nothing", null and 4 add no bit to the rule mask. Speed margins, texts and the
    // group number come out of TrafficCar although the structure holds them at its top level.
    const std::string members = R"({
        "OpenStrobeState": "AUTO", "VehicleDirection": "Tail", "SpeedLimit": [40, 120], "LightState": 1,
        "Breaking": ["retrograde", "OVERSPEED", "Underpeed", "YellowVehicleInRoute", "Nothing", null, 4],
        "SpeedingPercentage": 2, "UnderSpeedingPercentage": 3, "RedLightMargin": 4, "RedLightUTC": 1700000002,
        "RedLightUTCMS": 5, "CardInfo": [{"CardNumber": "C 1"}, {"CardNumber": "C 2"}],
        "ManualSnap": {"SerialNo": "S 1"}, "SnapFlag": "flag", "Vehicle": {"Category": "SaloonCar"},
        "TrafficCar": {
            "Lane": 6, "UpperSpeedLimit": 100, "OverSpeedMargin": 7, "UnderSpeedMargin": 8, "ViolationCode": "V 1",
            "ViolationDesc": "too fast", "DefendCode": "D 1", "TrafficBlackListID": 9, "VehicleLength": 10,
            "Direction": 3, "DrivingDirection": ["North", "Here", "There", "Far"], "RoadwayNo": "R 1",
            "MachineName": "M 1", "MachineAddress": "M 2", "MachineGroup": "M 3", "DeviceAddress": "Address",
            "SnapshotMode": 11, "ActualShutter": 0.5, "ActualGain": 12, "Redundance": [1, 2], "GroupID": -5}})";
    // Wrong shapes are ignored without losing the event. A speed limit with one number instead of
    // two gives no lower limit, an object in place of the card list gives no cards, and a null
    // TrafficCar leaves the device address as a null pointer and not as an empty text.
    expectEvent<Gate>("TrafficGate", 0x18,
                      R"({"TrafficCar": null, "SpeedLimit": [40], "CardInfo": {"a": 1}})", [](const Gate& e) {
                          EXPECT_EQ(numbers(e.byDirection, e.nSpeedLowerLimit, e.byCardNum),
                                    numbers(0, 0, 0));
                          EXPECT_STREQ(e.szVehicleSize, "");
                          EXPECT_EQ(e.pszDeviceAddress, nullptr);
                      });
    // Takes an untyped pointer because the overload of expectEvent used below is given a size
    // instead of a type. The cast is right just for TrafficGate, so this callback must not be used
    // with another event.
    const auto look = [](const void* structure) {
        const Gate& e = *static_cast<const Gate*>(structure);
        EXPECT_EQ(numbers(e.byOpenStrobeState, e.emVehicleDirection, e.byLightState), numbers(2, 2, 1));
        // 0x10d is binary 100001101, with four bits set, as many as there are names ahead of
        // "Nothing" in the list.
        EXPECT_EQ(numbers(e.nSpeedLowerLimit, e.nSpeedUpperLimit, e.dwBreakingRule), numbers(40, 100, 0x10d));
        EXPECT_EQ(numbers(e.bySpeedingPercentage, e.byUnderSpeedingPercentage, e.byRedLightMargin),
                  numbers(2, 3, 4));
        // 1700000002 leaves 22 when divided by 60, hence second 22. The milliseconds come from
        // their own key, RedLightUTCMS.
        EXPECT_EQ(numbers(e.stuRedLightUTC.second, e.stuRedLightUTC.millisecond), numbers(22, 5));
        EXPECT_EQ(e.byCardNum, 2);
        EXPECT_STREQ(e.stuCardInfo[1].szCardNumber, "C 2");
        EXPECT_STREQ(e.szSerialNo, "S 1");
        EXPECT_STREQ(e.szSnapFlag, "flag");

        EXPECT_EQ(numbers(e.nLane, e.nOverSpeedMargin, e.nUnderSpeedMargin), numbers(6, 7, 8));
        EXPECT_EQ(numbers(e.nTrafficBlackListID, e.byVehicleLength, e.byDirection), numbers(9, 10, 3));
        EXPECT_EQ(numbers(e.bySnapshotMode, e.fActualShutter, e.byActualGain), numbers(11, 0.5, 12));
        // Two numbers are sent and the array has eight places, so the remaining six must be zero.
        EXPECT_EQ(numbers(e.byRedundance), numbers(1, 2, 0, 0, 0, 0, 0, 0));
        // The group number is unsigned, so -5 wraps to 4294967296 - 5 = 4294967291.
        EXPECT_EQ(e.stuFileInfo.nGroupID, 4294967291U);
        EXPECT_STREQ(e.szVehicleSize, "SaloonCar"); // for want of a size
        EXPECT_STREQ(e.szViolationCode, "V 1");
        EXPECT_STREQ(e.szViolationDesc, "too fast");
        EXPECT_STREQ(e.szDefendCode, "D 1");
        EXPECT_STREQ(e.szDrivingDirection[0], "North");
        EXPECT_STREQ(e.szDrivingDirection[2], "There");
        EXPECT_STREQ(e.szRoadwayNo, "R 1");
        EXPECT_STREQ(e.szMachineName, "M 1");
        EXPECT_STREQ(e.szMachineAddress, "M 2");
        EXPECT_STREQ(e.szMachineGroup, "M 3");
        EXPECT_STREQ(e.pszDeviceAddress, "Address");
    };
    expectEvent("TrafficGate", 0x18, members, sizeof(Gate), look);
}

// The later of them wins.
TEST(TrafficSnapshots, HaveThreeSourcesForTheirNumberInTheGroup) {
    // Each case keeps the sources of the one before and adds another with a new number, so 2, 3
    // and 5 come out in turn just when the added source overrides the earlier ones.
    const std::pair<std::string, int> cases[] = {
        {R"({"CountInGroup": 2})", 2},
        {R"({"CountInGroup": 2, "SnapTimes": 3})", 3},
        {R"({"CountInGroup": 2, "SnapTimes": 3, "TrafficCar": {"CountInGroup": 5}})", 5}};
    for (const auto& [data, count] : cases)
        deliver(events(event("TrafficGate", data)), [&](const Delivery& got) {
            EXPECT_EQ(static_cast<const Gate*>(got.structure)->stuFileInfo.byCountInGroup, count);
        });
}

TEST(TrafficSnapshots, KeepOnlyLanesWithSignals) {
    // Of four lanes, the first has an empty signal list and the second is null, so both are
    // dropped. The third has a null beside one real signal, and the fourth has one signal more
    // than is kept.
    const std::string members = R"({"CarWayInfo": [
        {"SigInfo": []}, null, {"SigInfo": [null, {"Speed": 50, "CarLength": 2, "RedTime": 3.5, "CapTime": 4.5,
            "SigSequence": 5, "Type": 6, "Direction": 7, "LightColor": 8, "SnapFlag": "a flag of thirty characters"}]},
        {"SigInfo": [{"Type": 1}, {"Type": 2}, {"Type": 3}, {"Type": 4}]}]})";
    expectEvent<Snapshot>("TrafficSnapshot", 0x19, members, [](const Snapshot& e) {
        // Must hold before the two entries are read, since the checks below would otherwise look
        // at lanes that were not filled.
        ASSERT_EQ(e.byCarWayInfoNum, 2);
        const CarWayInfo &first = e.stuCarWayInfo[0], &second = e.stuCarWayInfo[1];
        // The lane's ID is its position in the list that was sent, counted from 0, and not its
        // place in the structure. The first lane kept was at index 2, so its ID is 2. Its null
        // signal is not counted, which leaves one.
        EXPECT_EQ(numbers(first.byCarWayID, first.bySigInfoNum), numbers(2, 1));
        const CarWaySignal& signal = first.stuSigInfo[0];
        EXPECT_EQ(numbers(signal.wSpeed, signal.wCarLength, signal.fRedTime, signal.fCapTime),
                  numbers(50, 2, 3.5, 4.5));
        EXPECT_EQ(numbers(signal.bySigSequence, signal.byType, signal.byDirection, signal.byLightColor),
                  numbers(5, 6, 7, 8));
        // The text is cut after 15 characters, which with the terminating zero makes 16.
        EXPECT_STREQ(signal.szSnapFlag, "a flag of thirt");
        // Four signals were sent and three are kept. The last of these has type 3, so the surplus
        // is taken off the end.
        EXPECT_EQ(numbers(second.byCarWayID, second.bySigInfoNum, second.stuSigInfo[2].byType),
                  numbers(3, 3, 3));
    });
}

TEST(TrafficSnapshots, TellWhatTheyWereTakenFor) {
    // The first parking place is an empty object. It still counts as a place and has to get
    // defaults, while the second one has its members set.
    const std::string manual = R"({
        "Object": {"SerialUUID": "0a1b"}, "SerialNo": "S 1", "OpenStrobeState": "Manual", "VehicleDirection": "Head",
        "Custom": {"WeighInfo": {"Rough": 30000, "Tare": 12000}},
        "ParkingInfo": [{}, {"Channel": 4, "Status": 5, "PlateNumber": "K 1", "ParkingNo": "A 1"}]})";
    expectEvent<ManualSnap>("TrafficManualSnap", 0x118, manual, [](const ManualSnap& e) {
        EXPECT_STREQ(e.pstuObjectEx2->szSerialUUID, "0a1b");
        EXPECT_STREQ(e.szSerialNo, "S 1");
        // "Net" is not sent and reads 0. It is not worked out from the other two weights, which
        // would give 18000.
        EXPECT_EQ(numbers(e.byOpenStrobeState, e.emVehicleDirection, e.nRough, e.nTare, e.nNet),
                  numbers(3, 1, 30000, 12000, 0));
        ASSERT_EQ(e.nParkingInfoNum, 2);
        // A channel that was not sent is -1, which reads as 4294967295 in the unsigned member.
        EXPECT_EQ(e.stuParkingInfo[0].nChannel, 4294967295U);
        const ManualSnapParkingInfo& place = e.stuParkingInfo[1];
        EXPECT_EQ(numbers(place.nChannel, place.nStatus), numbers(4, 5));
        EXPECT_STREQ(place.szPlateNumber, "K 1");
        EXPECT_STREQ(place.szParkingNo, "A 1");
    });
    // A time of 0 is a real time and gives the year 1970, with the milliseconds added from their
    // own key. The event without SnapTimeInfo further down has year 0 instead, so the two cases
    // can be told apart.
    const std::string compare = R"({
        "PlateInfo": {"FrontPlateNumber": "K 1", "BackPlateNumber": "K 2"},
        "SnapTimeInfo": {"FrontUTC": 0, "FrontUTCMS": 500, "BackUTC": 1700000002}})";
    expectEvent<ComparePlate>("TrafficComparePlate", 0x169, compare, [](const ComparePlate& e) {
        EXPECT_STREQ(e.stuPlateInfo.szFrontPlateNumber, "K 1");
        EXPECT_STREQ(e.stuPlateInfo.szBackPlateNumber, "K 2");
        EXPECT_EQ(numbers(e.stuFrontSnapTime.year, e.stuFrontSnapTime.millisecond), numbers(1970, 500));
        EXPECT_EQ(numbers(e.stuBackSnapTime.year, e.stuBackSnapTime.second), numbers(2023, 22));
    });
    expectEvent<ComparePlate>("TrafficComparePlate", 0x169, "{}",
                              [](const ComparePlate& e) { EXPECT_EQ(e.stuFrontSnapTime.year, 0U); });
}

TEST(TrafficSnapshotEvents, MeasureAVehicle) {
    using Event = DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO;
    // What expectTraffic sends leaves the trigger type at -1, so this enumeration does not fall
    // back to 0. The red light's time has its second but no milliseconds.
    expectTraffic<Event>("TrafficCarMeasurement", 0x320, Car::apart, [](const Event& e) {
        EXPECT_EQ(
            numbers(e.emTriggerType, e.emLightState, e.stuRedLightUTC.second, e.stuRedLightUTC.millisecond),
            numbers(-1, 3, 22, 0));
    });
    // LightState 3 is expected as 2 in the structure, so the number is translated and not copied.
    // CardInfo is a single object here, whereas TrafficGate needs a list. The plate members are
    // nested in the JSON but lie directly in the structure.
    const std::string members = R"({
        "TriggerType": 2, "TriggerOccur": 1, "Sequence": 1, "LightState": 3, "CardInfo": {"CardNumber": "c1"},
        "JunctionDirection": "Reverse", "OpenStrobeState": "Manual", "VehicleDirection": "Tail",
        "MainSeat": "WithSafeBelt", "SlaveSeat": "WithoutSafeBelt", "DistanceHead": 3, "DistanceTail": 4,
        "PlateInfo": {"FrontPlateNumber": "K 1", "FrontPlateColor": "BlackBottomWhiteText",
                      "BackPlateNumber": "K 2", "BackPlateColor": "Purple"},
        "CarWeightInfo": {"AxleNum": 5}, "RadarInfo": {"VehId": 6}})";
    expectEvent<Event>("TrafficCarMeasurement", 0x320, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emTriggerType, e.emTriggerOccur, e.emSequence, e.emLightState),
                  numbers(2, 1, 1, 2));
        EXPECT_EQ(numbers(e.emJunctionDirection, e.emOpenStrobeState, e.emVehicleDirection, e.emMainSeat,
                          e.emSlaveSeat),
                  numbers(2, 3, 2, 1, 2));
        // "BlackBottomWhiteText" gives 12, while "Purple" gives 0.
        EXPECT_EQ(numbers(e.nDistanceHead, e.nDistanceTail, e.emFrontPlateColor, e.emBackPlateColor),
                  numbers(3, 4, 12, 0));
        EXPECT_STREQ(e.stuCardInfo.szCardNumber, "c1");
        EXPECT_STREQ(e.szFrontPlateNumber, "K 1");
        EXPECT_STREQ(e.szBackPlateNumber, "K 2");
        EXPECT_EQ(numbers(e.stuCarWeightInfo.nAxleNum, e.stuRadarInfo.nVehId), numbers(5, 6));
        EXPECT_EQ(e.stuRedLightUTC.year, 1970U); // there without a time too
    });
    // Negative group numbers wrap to the width of their members: -3 becomes 4294967293 in 32 bits,
    // and -1 becomes 255 in a byte.
    const std::string negative = R"({"GroupID": -3, "CountInGroup": -1})";
    deliver(events(event("TrafficCarMeasurement", negative)), [](const Delivery& got) {
        const EventFileInfo& group = static_cast<const Event*>(got.structure)->stuFileInfo;
        EXPECT_EQ(numbers(group.nGroupID, group.byCountInGroup), numbers(4294967293, 255));
    });
}

TEST(TrafficSnapshots, TellOfPumpsAndOversizedVehicles) {
    using Fuelling = DEV_EVENT_TRAFFIC_FCC_INFO;
    // The image's place and size are nested under Object and move to the top of the structure. The
    // long text is cut after 15 characters, which leaves a space at its end.
    const std::string fuelling = R"({
        "TriggerID": 1, "Num": 2, "Litre": 3, "Money": 4, "Type": "-10#", "Text": "a text that is too long",
        "Time": "now", "Object": {"Image": {"Offset": 5, "Length": 6, "Width": 7, "Height": 8}}})";
    expectEvent<Fuelling>("TrafficFcc", 0x16b, fuelling, [](const Fuelling& e) {
        EXPECT_EQ(numbers(e.nTriggerID, e.nNum, e.nLitre, e.nMoney, e.emType), numbers(1, 2, 3, 4, 9));
        EXPECT_EQ(numbers(e.nImageOffset, e.nImageLength, e.nImageWidth, e.nImageHeight),
                  numbers(5, 6, 7, 8));
        EXPECT_STREQ(e.szText, "a text that is ");
        EXPECT_STREQ(e.szTime, "now");
    });
    using Oversized = DEV_EVENT_TRANSFINITE_INFO;
    // Width is sent as an integer and is accepted for a double, but Height is a string, so it
    // reads 0 instead of 4.
    const std::string oversized = R"({"Text": "t1", "Time": "now", "Long": 18.5, "Width": 3, "Height": "4",
        "ViolationCode": "v1", "Describe": "too long"})";
    expectEvent<Oversized>("Transfinite", 0x16c, oversized, [](const Oversized& e) {
        EXPECT_EQ(numbers(double{e.dbLong}, double{e.dbWidth}, double{e.dbHeight}), numbers(18.5, 3, 0));
        EXPECT_STREQ(e.szText, "t1");
        EXPECT_STREQ(e.szTime, "now");
        EXPECT_STREQ(e.szViolationCode, "v1");
        EXPECT_STREQ(e.szDescribe, "too long");
    });
}

TEST(TrafficSnapshots, ListTheVehiclesOnAScale) {
    using Event = DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO;
    // One detailed entry and 19 short ones make 20, while 16 are expected in the structure. The
    // short ones share lane 5, so finding that number at index 15 shows that the last place is
    // filled.
    std::string states = R"([{"Lane": 1, "Weight": 2, "AxisWeights": [3, 4]})";
    for (int i = 0; i < 19; ++i) states += R"(, {"Lane": 5})";
    const std::string text = R"({"Name": "A scale that has a long name", "WeightStates": )" + states + "]}";
    deliver(events(event("TrafficWeightStat", text)), [](const Delivery& got) {
        // The size is asserted before the cast, so the fields are not read from a structure of
        // another size.
        ASSERT_EQ(got.size, sizeof(Event));
        const Event& e = *static_cast<const Event*>(got.structure);
        EXPECT_STREQ(e.szEventName, "A scale that has ");
        const WeightStateInfo& first = e.stuWeightStates[0];
        EXPECT_EQ(numbers(e.nWeightStateNum, first.nLane, first.nWeight, first.nAxisWeightsNum,
                          first.nAxisWeights[1], e.stuWeightStates[15].nLane),
                  numbers(16, 1, 2, 2, 4, 5));
    });
}

} // namespace
