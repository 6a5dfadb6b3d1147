#include "protocol/event/events.h"

#include <devcodec/event/plant.h>

using namespace devcodec::test;

namespace {

TEST(PlantEvents, TakeEveryMemberOfTheirStructure) {
    const std::string members = R"({
        "Class": "Traffic", "RuleID": 1, "Sequence": 2, "SceneImage": {"Offset": 3, "Length": 4, "Width": 5},
        "RuleId": 6, "EventType": -7, "FluidType": -8, "PresetID": 9, "ObjectID": 10, "CurrentRatio": 11,
        "Object": {"ObjectID": 12}, "Objects": [{"ObjectID": 13}, {"ObjectID": 14}],
        "DetectRegion": [[1, 2], [3], [4, 5]], "DetectObject": "HangingPackage", "Type": "Stay"})";
    const auto abnormal = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nSequence, e.stuSceneImage.nOffset), numbers(6, 1, 2, 3));
    };
    expectEvent<DEV_EVENT_VALVE_ABNORMAL_INFO>("ValveAbnormal", 0x37d, members, abnormal);
    expectEvent<DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO>("DischargePortAbnormal", 0x37e, members, abnormal);

    expectEvent<DEV_EVENT_SPRAY_DETECT_INFO>("SprayDetect", 0x388, members, [](const auto& e) {
        EXPECT_EQ(numbers(e.nRuleId, e.nEventType, e.nFluidType, e.nPresetID), numbers(6, -7, -8, 9));
    });
    using Tank = DEV_EVENT_TANK_DUMPING_DETECTION_INFO;
    const auto tank = [](const Tank& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nObjectID, e.nCurrentRatio), numbers(1, 10, 11));
    };
    expectEvent<Tank>("TankDumpingDetection", 0x413, members, tank);
    expectEvent<Tank>("TankOverflowDetection", 0x414, members, tank);

    expectEvent<DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO>(
        "CraneLoadStayDetection", 0x39e, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nObjectNum, e.stuObjects[1].nObjectID),
                      numbers(12, 2, 14));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                      numbers(3, 0, 0, 4, 5));
            EXPECT_EQ(e.emDetectObject, 1U);
            EXPECT_STREQ(e.szType, "Stay");
            const ImageInfo& scene = e.stuSceneImage;
            EXPECT_EQ(numbers(scene.nOffset, scene.nLength, scene.nWidth, scene.nIndexInData),
                      numbers(0, 4, 0, -1));
        });
}

TEST(PlantEvents, KnowHowFullATankIsAndWhatFlows) {
    using Tank = DEV_EVENT_TANK_CAPACITY_DETECTION_INFO;
    expectEvent<Tank>(
        "TankCapacityDetection", 0x412,
        R"({"RuleID": 1, "ObjectID": 2, "CurrentRatio": 3, "TankStatus": "Idle"})", [](const Tank& e) {
            EXPECT_EQ(numbers(e.nRuleID, e.nObjectID, e.nCurrentRatio, e.emTankStatus), numbers(1, 2, 3, 3));
        });
    using Flow = DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO;
    expectEvent<Flow>("MaterialFlowStatusDetection", 0x495, R"({"Class": "Normal", "Object": {"ObjectID": 1},
        "SceneImage": {"Offset": 2}, "DetectRegion": [[3], [4, 5]], "PresetID": 6, "UserName": "Ann", "State": -7})",
                      [](const Flow& e) {
                          EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuSceneImage.nOffset), numbers(1, 2));
                          EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
                          EXPECT_EQ(numbers(e.nPresetID, e.nState), numbers(6, -7));
                          EXPECT_STREQ(e.szUserName, "Ann");
                      });
}

} // namespace
