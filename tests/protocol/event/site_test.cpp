#include "protocol/event/events.h"

#include <devcodec/event/site.h>

using namespace devcodec::test;

namespace {

TEST(SiteEvents, TellOfPiledUpMaterial) {
    using Event = DEV_EVENT_DEPOSIT_DETECTION_INFO;
    const std::string members = R"({"DetectRegion": [[1, 2], [3], [4, 5]], "RegionName": "Yard",
        "StackThreshold": 6, "GridState": 7, "ImageInfo": {"Offset": 8, "IndexInData": 9},
        "MaskInfo": {"Offset": 10, "Length": 11}, "SceneType": 1})";
    expectEvent<Event>("DepositDetection", 0x267, members, [](const Event& e) {
        EXPECT_EQ(
            numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1], e.stuDetectRegion[2]),
            numbers(3, 1, 2, 0, 0, 4, 5));
        EXPECT_STREQ(e.szRegionName, "Yard");
        EXPECT_EQ(
            numbers(e.nStackThreshold, e.nGridState, e.stuImageInfo.nOffset, e.stuImageInfo.nIndexInData),
            numbers(6, 7, 8, 9));
        EXPECT_EQ(
            numbers(e.stuDepositImageInfo.nIndexInData, e.nMaskInfoOffset, e.nMaskInfoLength, e.emSceneType),
            numbers(-1, 10, 11, 1));
    });
}

TEST(SiteEvents, TellWhatWasRead) {
    using Event = DEV_EVENT_OCR_DETECTION_INFO;
    std::string objects = R"([{"ObjectID": 1})";
    for (int i = 1; i < 500; ++i) objects += ", {}";
    const std::string members =
        R"({"Class": "OCRDetection", "RuleId": 2, "PresetID": 3, "Content": "No entry",
        "Alarm": {"DetectType": 1, "TriggerType": 2}, "TriggerType": 0, "SceneImage": {"IndexInData": 4},
        "BackColor": [5, -6], "Objects": )" +
        objects + "]}";
    expectEvent<Event>("OCRDetection", 0x399, members, [](const Event& e) {
        EXPECT_STREQ(e.szClass, "OCRDetection");
        EXPECT_STREQ(e.szContent, "No entry");
        EXPECT_EQ(numbers(e.nRuleId, e.nPresetID, e.emDetectType, e.emTriggerType, e.nSceneImageIndexInData),
                  numbers(2, 3, 1, 2, 4));
        EXPECT_EQ(numbers(e.nBackColorNum, e.nBackColor[1]), numbers(2, -6));
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[0].nObjectID), numbers(500, 1));
    });
    expectEvent<Event>(
        "OCRDetection", 0x399, R"({"Objects": {"a": {}}, "TriggerType": 1})", [](const Event& e) {
            EXPECT_EQ(numbers(e.nObjectNum, e.emDetectType, e.emTriggerType), numbers(0, 0, -1));
            EXPECT_EQ(e.pstuObjects, nullptr);
        });
}

TEST(SiteEvents, KnowGasTanksHoweverTheyAreSent) {
    const struct {
        std::string objects;
        int first, inList, count;
    } cases[] = {
        {R"("Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}])", 1, 2, 1},
        {R"("Object": {"ObjectID": 1})", 1, 1, 1},
        {R"("Objects": [{"ObjectID": 2}, {"ObjectID": 3}])", 2, 2, 2},
    };
    for (const auto& c : cases) {
        using Event = DEV_EVENT_GAS_TANK_DETECTION_INFO;
        const std::string members = "{" + c.objects + R"(, "Level": 2, "GPS": {"Mileage": 4},
            "DetectRegion": [[1, 2]], "PresetName": "Roof", "SceneImage": {"Offset": 5}})";
        expectEvent<Event>("GasTankDetection", 0x42d, members, [&](const Event& e) {
            EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuObjects[0].nObjectID, e.nObjectNum),
                      numbers(c.first, c.inList, c.count));
            EXPECT_EQ(numbers(e.emLevel, e.stuGPS.nMileage, e.stuSceneImage.nOffset), numbers(2, 4, 5));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0]), numbers(1, 1, 2));
            EXPECT_STREQ(e.szPresetName, "Roof");
        });
    }
}

TEST(SiteEvents, TellWhichMachinesMove) {
    using Event = DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO;
    const std::string members = R"({"Object": [{"Rect": [1, 2, 3, 4], "Image": {"IndexInData": 5},
        "MotionStatus": 2, "AlarmRegionId": 6}, {"MotionStatus": 3}], "SceneImage": {"IndexInData": 7}, "AlgId": 8,
        "AlgName": "Cranes", "AlarmId": 9, "AlarmType": 10})";
    expectEvent<Event>("SmartMotionEquipment", 0x4bf, members, [](const Event& e) {
        const MotionEquipmentInfo& machine = e.stuEquipment[0];
        EXPECT_EQ(numbers(e.nEquipmentNum, machine.nRect, machine.nIndexInData, machine.emMotionStatus,
                          machine.nAlarmRegionId),
                  numbers(2, 1, 2, 3, 4, 5, 2, 6));
        EXPECT_EQ(numbers(e.stuEquipment[1].nIndexInData, e.stuEquipment[1].emMotionStatus), numbers(-1, 0));
        EXPECT_EQ(numbers(e.nSceneImageIndexInData, e.nAlgId, e.nAlarmId, e.nAlarmType),
                  numbers(7, 8, 9, 10));
        EXPECT_STREQ(e.szAlgName, "Cranes");
    });
    expectEvent<Event>("SmartMotionEquipment", 0x4bf, R"({"Object": {"MotionStatus": 1}})",
                       [](const Event& e) { EXPECT_EQ(e.nEquipmentNum, 0); });
}

TEST(SiteEvents, WatchGatesAndTrucks) {
    using Gate = NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO;
    expectEvent<Gate>("GateHeightDetection", 0x476, R"({"GateHeight": 4.5, "SceneImage": {"ImageID": "i1"}})",
                      [](const Gate& e) {
                          EXPECT_EQ(numbers(e.fGateHeight, e.stuSceneImage.nIndexInData), numbers(4.5, -1));
                          EXPECT_STREQ(e.stuSceneImage.szImageID, "i1");
                      });
    using Truck = DEV_EVENT_TRUCK_NOT_CLEAN_INFO;
    for (const auto& [members, id, color] :
         {std::tuple{R"({"Object": {"ObjectID": 4, "MainColor": [1, 2, 3, 4]}})", 4, 0x01020304U},
          {"{}", 0, 0xfefefc00}})
        expectEvent<Truck>("TruckNotCleanForKVLO", 0x492, members, [id = id, color = color](const Truck& e) {
            EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuObject.rgbaMainColor), numbers(id, color));
        });
}

TEST(SiteEvents, KnowTrucksAndPeople) {
    using Truck = DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO;
    const std::string members =
        R"({"RuleID": 1, "Sequence": 2, "Class": "City", "DetectRegion": [[3], [4, 5]],
        "Vehicle": {"PlateNumber": "K 1", "BoundingBox": [6, 7, 8, 9]}, "SceneImage": {"Offset": 10}})";
    expectEvent<Truck>("DregsUncoveredDetection", 0x299, members, [](const Truck& e) {
        EXPECT_EQ(numbers(e.emClass, e.nDetectRegionNum, e.stuDetectRegion[0], e.stuBoundingBox,
                          e.stuSceneImage.nOffset),
                  numbers(25, 1, 4, 5, 6, 7, 8, 9, 10));
        EXPECT_STREQ(e.szPlateNumber, "K 1");
    });
    using Together = DEV_EVENT_MAN_CAR_COEXISTENCE_INFO;
    expectEvent<Together>("ManCarCoexistence", 0x28c, members, [](const Together& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emClass, e.stuSceneImage.nOffset), numbers(1, 2, 25, 10));
    });
}

} // namespace
