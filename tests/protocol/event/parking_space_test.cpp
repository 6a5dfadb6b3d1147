#include "protocol/event/traffic.h"

#include <devcodec/event/parking_space.h>

using namespace devcodec::test;

namespace {

using Parking = DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO;
using NoParking = DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO;
using OverLine = DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO;
using PreSnap = DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO;

// Members that both of the larger structures have.
constexpr std::string_view spaceMembers =
    R"("ParkingInfo": {"FeaturePicArea": [[1, 2], [3], [4, 5]]}, "ParkingNum": "A 1", "OptNum": "Opt",
       "AllParkingNo": ["A 1", "A 2"], "RemainingParkingSpace": -3, "ParkingFault": true, "PresetNum": 4,
       "Confidence": 5, "TextSource": 6, "Object": {"SerialUUID": "0a1b"}, "ParkingImage": {"Offset": 7},
       "GlobalScene": {"Offset": 8, "Length": 9, "Width": 10, "Height": 11})";

template <class Event>
void expectArea(const Event& e) {
    const FeaturePicArea& area = e.stuFeaturePicArea;
    EXPECT_EQ(numbers(area.nPointNum, area.stuPoints[0], area.stuPoints[1], area.stuPoints[2]),
              numbers(3, 1, 2, 0, 0, 4, 5)); // every corner has its place
}

template <class Event>
void expectSpace(const Event& e) {
    expectArea(e);
    EXPECT_STREQ(e.szParkingNum, "A 1");
    EXPECT_STREQ(e.szOptNum, "Opt");
    EXPECT_EQ(e.nAllParkingNoNum, 2);
    EXPECT_STREQ(e.szAllParkingNo[1], "A 2");
    EXPECT_EQ(numbers(e.nRemainingParkingSpace, e.bParkingFault, e.nPresetNum), numbers(-3, 1, 4));
    EXPECT_EQ(numbers(e.nConfidence, e.byTextSource, e.nTriggerType), numbers(5, 6, -1));
    EXPECT_EQ(numbers(e.stuParkingImage.nOffset, e.stuParkingImage.nIndexInData), numbers(7, -1));
    EXPECT_STREQ(e.pstuObjectEx2->szSerialUUID, "0a1b");
}

TEST(ParkingSpaces, TakeWhatTrafficEventsShare) {
    expectTraffic<Parking>("TrafficParkingSpaceParking", 0x12b, Car::shared);
    expectTraffic<NoParking>("TrafficParkingSpaceNoParking", 0x12c, Car::shared);
    expectTraffic<OverLine>("TrafficParkingSpaceOverLine", 0x134, Car::shared);
    expectTraffic<PreSnap>("TrafficVideoAnalysePreSnap", 0x170, Car::apart);
}

TEST(ParkingSpaces, TakeEveryMemberOfTheirStructure) {
    const std::string shared = "{" + std::string(spaceMembers);
    const std::string parking = shared + R"(, "Vehicle": {"AcrossParking": 1, "ParkingDirection": 2,
            "ForbidParkingStatus": 1, "SmallOccupyLarge": 2, "NonAllowListCar": 1, "NonNewEnergyCar": 2},
        "ParkingSpaceStatus": 20, "ParkingSpaceType": 1, "ParkingSpaceRemaining": 21,
        "OccupiedWarning": {"ParkingNo": "A 3", "PlateNumber": ["K 1", "K 2"]},
        "ParkingChangeInfo": {"PreParkingNo": "A 4", "AfterParkingNo": "A 5", "StrandTime": 22}})";
    expectEvent<Parking>("TrafficParkingSpaceParking", 0x12b, parking, [](const Parking& e) {
        expectSpace(e);
        EXPECT_EQ(numbers(e.emAcrossParking, e.emParkingDirection, e.emForbidParkingStatus),
                  numbers(1, 2, 1));
        EXPECT_EQ(numbers(e.emSmallOccupyLarge, e.emNonAllowListCar, e.emNonNewEnergyCar), numbers(2, 1, 2));
        EXPECT_EQ(
            numbers(e.nParkingSpaceStatus, e.emParkingSpaceType, e.nParkingSpaceRemaining, e.nStrandTime),
            numbers(20, 1, 21, 22));
        EXPECT_STREQ(e.szOccupiedParkingNo, "A 3");
        EXPECT_EQ(e.nOccupiedPlateNumberNum, 2);
        EXPECT_STREQ(e.szOccupiedPlateNumber[1], "K 2");
        EXPECT_STREQ(e.szPreParkingNo, "A 4");
        EXPECT_STREQ(e.szAfterParkingNo, "A 5");
        EXPECT_EQ(numbers(e.nGlobalSceneOffset, e.nGlobalSceneLength, e.nGlobalSceneWidth,
                          e.nGlobalSceneHeight, e.nGlobalSceneIndexInData),
                  numbers(8, 9, 10, 11, -1));
    });
    const std::string noParking =
        shared + R"(, "MatchParkingInfo": [{}, {"ParkingNo": "A 6", "PlateNum": "K 3", "Similarity": 23}]})";
    expectEvent<NoParking>("TrafficParkingSpaceNoParking", 0x12c, noParking, [](const NoParking& e) {
        expectSpace(e);
        EXPECT_EQ(numbers(e.stuGlobalScene.nOffset, e.stuGlobalScene.nHeight), numbers(8, 11));
        EXPECT_EQ(numbers(e.nMatchParkingInfoNum, e.stuMatchParkingInfo[1].nSimilarity), numbers(2, 23));
        EXPECT_STREQ(e.stuMatchParkingInfo[1].szParkingNo, "A 6");
        EXPECT_STREQ(e.stuMatchParkingInfo[1].szPlateNum, "K 3");
    });
    expectEvent<OverLine>("TrafficParkingSpaceOverLine", 0x134, shared + "}", expectArea<OverLine>);
    const std::string preSnap = shared + R"(, "ParkingSpaceStatus": 1})";
    expectEvent<PreSnap>("TrafficVideoAnalysePreSnap", 0x170, preSnap, [](const PreSnap& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.nParkingSpaceStatus, e.nCurrentParkingSpaceStatus), numbers(2, 1));
        EXPECT_EQ(numbers(e.nFeaturePicAreaNum, e.stuFeaturePicArea[2]), numbers(3, 4, 5));
    });
}

TEST(ParkingSpaces, TellHowALorryIsLoaded) {
    using Status = DEV_EVENT_PARKING_SPACE_STATUS_INFO;
    const std::string members = R"({"Source": 1, "FrameSequence": 2, "Mark": 3, "ParkingSpaceStatus": 4,
        "ParkingNum": "A 1", "Text": "K 1", "CarDoorState": 2, "WorkerNum": 5, "LoadingRate": 6,
        "BoxcarDetectRegion": [[1, 2, 3], [-4], 5, [6, 7], [8, 9]], "UnLoadLength": 7, "PersonIntrudeStatus": 1})";
    expectEvent<Status>("ParkingSpaceStatus", 0x27c, members, [](const Status& e) {
        EXPECT_EQ(numbers(e.nSource, e.nFrameSequence, e.nMark, e.nParkingSpaceStatus), numbers(1, 2, 3, 5));
        EXPECT_STREQ(e.szParkingNum, "A 1");
        EXPECT_STREQ(e.szText, "K 1");
        EXPECT_EQ(numbers(e.emCarDoorState, e.nWorkerNum, e.nLoadingRate, e.nUnLoadLength),
                  numbers(2, 5, 6, 7));
        EXPECT_EQ(numbers(e.nBoxcarDetectRegionNum, e.stuBoxcarDetectRegion),
                  numbers(4, 1, 2, -4, 0, 0, 0, 6, 7));
        EXPECT_EQ(e.emPersonIntrudeStatus, 1);
    });
    expectEvent<Status>("ParkingSpaceStatus", 0x27c, R"({"CarDoorState": 3})", [](const Status& e) {
        EXPECT_EQ(numbers(e.nParkingSpaceStatus, e.emCarDoorState, e.nWorkerNum, e.emPersonIntrudeStatus),
                  numbers(1, 0, -1, -1));
    });
}

// The pictures belong to the group that the traffic car names, if it does.
TEST(ParkingSpaces, AreInPicturesThatSomebodyAskedFor) {
    const std::string data =
        R"({"SerialNo": "0815", "SN": "4711", "TrafficCar": {"PlateNumber": "K 1", "GroupID": 9},
        "GroupID": 7, "CountInGroup": 3, "ParkingInfo": [{}, {"Status": 2, "PlateNumber": "K 2", "ParkingNo": "A 2"}]})";
    deliver(events(event("TrafficManualParkingSpaceSnap", data)), [](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO*>(got.structure);
        EXPECT_EQ(numbers(e.stuFileInfo.nGroupID, e.stuFileInfo.byCountInGroup), numbers(9, 3));
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
        EXPECT_STREQ(e.szSerialNo, "0815");
        EXPECT_STREQ(e.szSN, "4711");
        EXPECT_EQ(numbers(e.nParkingNum, e.stuParkingInfo[1].nStatus), numbers(2, 2));
        EXPECT_STREQ(e.stuParkingInfo[1].szPlateNumber, "K 2");
        EXPECT_STREQ(e.stuParkingInfo[1].szParkingNo, "A 2");
    });
}

// Only the values that they know; the scene's place is unknown when there is a scene.
TEST(ParkingSpaces, TellWhatIsUnknown) {
    const std::string odd =
        R"({"Vehicle": {"AcrossParking": 3, "ParkingDirection": "1"}, "ParkingSpaceType": 2,
        "ParkingFault": 1, "OccupiedWarning": {"PlateNumber": {"0": "K 1"}}})";
    expectEvent<Parking>("TrafficParkingSpaceParking", 0x12b, odd, [](const Parking& e) {
        EXPECT_EQ(numbers(e.emAcrossParking, e.emParkingDirection, e.emParkingSpaceType), numbers(0, 0, -1));
        EXPECT_EQ(numbers(e.bParkingFault, e.nOccupiedPlateNumberNum, e.nGlobalSceneIndexInData),
                  numbers(0, 0, 0));
        EXPECT_EQ(e.pstuSceneImage->nIndexInData, -1);
        EXPECT_EQ(e.bSceneImage, 0);
    });
}

} // namespace
