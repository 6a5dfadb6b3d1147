#include "protocol/event/events.h"

#include <devcodec/event/parking_lot.h>

using namespace devcodec::test;

namespace {

TEST(ParkingLots, TellWhoDrivesInAndOut) {
    using Event = DEV_EVENT_CAR_DRIVING_IN_OUT_INFO;
    const std::string members = R"({"Object": {"ObjectID": 1}, "Vehicle": {"ObjectID": 2}, "Sequence": 3,
        "FrameSequence": 4, "DrivingDirection": 5, "GlobalScene": {"FilePath": "/6.jpg"}, "ParkingNum": "A 7"})";
    expectEvent<Event>("CarDrivingInOut", 0x27b, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuVehicle.nObjectID, e.nSequence, e.nFrameSequence,
                          e.nDrivingDirection, e.stuParkingImage.nIndexInData),
                  numbers(1, 2, 3, 4, 5, -1));
        EXPECT_STREQ(e.stuGlobalScene.szFilePath, "/6.jpg");
        EXPECT_STREQ(e.szParkingNum, "A 7");
    });
}

// The two events know a class by different numbers.
template <class Event>
void expectStatus(const std::string& name, std::uint32_t code, std::uint32_t traffic) {
    std::string items = R"({"ID": -1, "Name": "North", "ParkedNumber": 2, "ChangeStatus": 0},
                           {"ChangeStatus": 3})";
    for (int i = 0; i < 99; ++i) items += ", {}";
    const std::string members =
        R"({"Class": "Traffic", "RuleID": 3, "Sequence": 4, "ParkingStatus": [)" + items + "]}";
    expectEvent<Event>(name, code, members, [&](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nSequence, e.nParkingStatusNum),
                  numbers(traffic, 3, 4, 100));
        const auto& first = e.stuParkingStatus[0];
        EXPECT_EQ(numbers(first.nID, first.nParkedNumber, first.emChangeStatus), numbers(-1, 2, 0));
        EXPECT_STREQ(first.szName, "North");
        EXPECT_EQ(e.stuParkingStatus[1].emChangeStatus, -1);
    });
}
TEST(ParkingLots, TellHowFullTheyAre) {
    expectStatus<DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO>("ParkingLotStatusDetection", 0x297, 6);
    expectStatus<DEV_EVENT_PARKING_LIMIT_DETECTION_INFO>("ParkingLimitDetection", 0x36f, 2);
}

TEST(ParkingLots, CountTheirAreasAndSpaces) {
    using Event = DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO;
    const std::string members = R"({"StatisticsMode": "SpaceMode", "AreaModeInfo":
        [{"Name": "North", "Count": 1, "SpaceType": 5, "RemainCnt": -2}, {"SpaceType": 6}, {}, {}, {}, {}, {}],
        "SpaceModeInfo": [{"ParkNo": "A 3", "SpaceType": 0, "Used": true}],
        "UpdateInfo": [{"Type": 1, "Name": "South", "BeforeUpdateType": 2, "AfterUpdateType": "3"}],
        "CrossFlag": true, "CrossNum": 4, "CrossDesId": [5, 6]})";
    expectEvent<Event>("TrafficParkingStatistics", 0x35b, members, [](const Event& e) {
        EXPECT_EQ(e.emStatisticsMode, 2);
        const ParkingAreaInfo& area = e.stuAreas[0];
        EXPECT_STREQ(area.szName, "North");
        EXPECT_EQ(numbers(e.nAreaNum, area.nCount, area.emSpaceType, area.nRemainCnt,
                          e.stuAreas[1].emSpaceType, e.stuAreas[6].emSpaceType),
                  numbers(7, 1, 5, -2, -1, -1));
        const ParkingSpaceState& space = e.stuSpaces[0];
        EXPECT_STREQ(space.szParkNo, "A 3");
        EXPECT_EQ(numbers(e.nSpaceNum, space.emSpaceType, space.bUsed), numbers(1, 0, 1));
        const ParkingUpdateInfo& update = e.stuUpdates[0];
        EXPECT_STREQ(update.szName, "South");
        EXPECT_EQ(numbers(e.nUpdateNum, update.emType, update.emBeforeUpdateType, update.emAfterUpdateType),
                  numbers(1, 1, 2, -1));
        EXPECT_EQ(numbers(e.bCrossFlag, e.nCrossNum, e.nCrossDesIdNum, e.nCrossDesId[1]),
                  numbers(1, 4, 2, 6));
    });
}

TEST(ParkingLots, TellWhenAnAreaHoldsTooManyVehicles) {
    const std::string members = R"({
        "Class": "VehiclesDistri", "RuleID": 1, "PresetID": 2, "PresetName": "Gate", "VehicleQuantity": 3,
        "AlarmMask": 4, "QueueLength": 5, "CrowdRankResult": 6, "DetectRegion": [[1, 2, 3], [4, 5]], "SpaceType": 5,
        "UpdateInfo": [{"Type": "1", "Name": "A 3", "BeforeUpdateType": 6}, {"Type": 2, "AfterUpdateType": 4}]})";
    const auto expectArea = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nPresetID, e.nVehicleQuantity), numbers(55, 1, 2, 3));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 0, 0, 4, 5));
        EXPECT_STREQ(e.szPresetName, "Gate");
    };
    using Congestion = DEV_EVENT_CONGESTION_DETECTION_INFO;
    expectEvent<Congestion>("CongestionDetection", 0x284, members, [&](const Congestion& e) {
        expectArea(e);
        EXPECT_EQ(numbers(e.nAlarmMask, e.nQueueLength, e.nCrowdRankResult), numbers(4, 5, 6));
    });
    using Limit = DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO;
    expectEvent<Limit>("VehicleLimitDetection", 0x285, members, [&](const Limit& e) {
        expectArea(e);
        const ParkingUpdateInfo &first = e.stuUpdates[0], &second = e.stuUpdates[1];
        EXPECT_EQ(numbers(e.emSpaceType, e.nUpdateNum, first.emType, first.emBeforeUpdateType, second.emType,
                          second.emAfterUpdateType),
                  numbers(5, 2, -1, -1, 2, 4));
        EXPECT_STREQ(first.szName, "A 3");
    });
}

} // namespace
