#include "protocol/event/events.h"

#include <devcodec/event/crowd.h>

using namespace devcodec::test;

namespace {

std::string list(const std::string& item, int count) {
    std::string items = "[" + item;
    for (int i = 1; i < count; ++i) items += ", " + item;
    return items + "]";
}

TEST(CrowdEvents, TellHowDenseACrowdIs) {
    using Event = DEV_EVENT_DENSITYDETECTION_INFO;
    const std::string members =
        R"({"Objects": [{"ObjectID": 1}], "Class": "CrowdAbnormal", "Unit": 2, "Value": 3,
        "DetectRegion": )" +
        list("[4, 5]", 100) + "}";
    expectEvent<Event>("DensityDetection", 0x121, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.emClass, e.nUnit, e.nValue),
                  numbers(1, 1, 62, 2, 3));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[87]), numbers(88, 4, 5));
    });
}

TEST(CrowdEvents, TellWhereCrowdsAre) {
    using Event = DEV_EVENT_CROWD_DETECTION_INFO;
    const std::string members = R"({
        "AlarmMask": 6, "CrowdList": [{"Center": [1, 2, 3], "Radius": 4}, {"Center": [5, 6]}],
        "RegionList": [{"RegionID": 7, "PeopleNum": 8, "Name": "The northern end of the long platform",
            "DetectRegion": [[1, 2], null, [3, 4]]}],
        "Extension": {"EventLongID": "0a1b"}, "CrowdRectList": [{"Rect": [[9, 10], [11, 12]]}, {}],
        "GlobalPeopleNum": 13, "ObjectRects": [[1, 2, 3, 4], [5, 6, 7, 8]]})";
    const auto look = [](const Event& e) {
        EXPECT_EQ(numbers(e.nAlarmMask, e.nGlobalPeopleNum), numbers(2, 13));
        EXPECT_EQ(numbers(e.nCrowdNum, e.stuCrowdList[0].stuCenter, e.stuCrowdList[0].nRadius,
                          e.stuCrowdList[1].stuCenter),
                  numbers(2, 0, 0, 4, 5, 6));
        const CrowdRegionInfo& region = e.stuRegionList[0];
        EXPECT_EQ(numbers(e.nRegionNum, region.nRegionID, region.nPeopleNum, region.nDetectRegionNum,
                          region.stuDetectRegion[1]),
                  numbers(1, 7, 8, 2, 3, 4));
        EXPECT_STREQ(region.szName, "The northern end of the long pl");
        EXPECT_STREQ(region.szNameEx, "The northern end of the long platform");
        EXPECT_EQ(numbers(e.nCrowdRectNum, e.stuCrowdRectList[0].stuRect), numbers(2, 9, 10, 11, 12));
        EXPECT_EQ(numbers(e.nObjectRectNum, e.pstuObjectRects[1].bottom), numbers(2, 8));
        EXPECT_STREQ(e.szEventLongID, "0a1b");
    };
    expectEvent<Event>("CrowdDetection", 0x22c, members, look);
    expectEvent<Event>("CrowdDistriMap", 0x22c, members, look);
}

TEST(CrowdEvents, TellPostures) {
    const std::string members = R"({
        "Class": "CrowdPosture", "PresetID": 1, "DetectRegion": [[3, 4, 5], [6, 7]], "TriggerMode": "Rank",
        "GroupName": "first", "VehicleGroupName": "second", "RankResult": 8, "DetectNum": 9, "VehicleRankResult": 10,
        "VehicleDetectNum": 11, "PixelPercent": 12, "EventOnlyForReview": true,
        "RegionList": [{"RegionID": 13, "RuleID": 14, "Name": "Stage", "PeopleNum": 15, "DetectRegion": [[1], [2, -3]]}],
        "RuleID": 16, "Objects": [{"ObjectID": 17}], "PostureType": ["Lying", "Flying", "SitChair"],
        "SceneImage": {"Offset": 18}, "ObjectRects": )" +
                                list("[1, 2, 3, 4]", 5001) + "}";
    expectEvent<DEV_EVENT_CROWD_POSTURE_DETECTION_INFO>(
        "CrowdPostureDetection", 0x4d3, members, [](const auto& e) {
            EXPECT_EQ(
                numbers(e.nPresetID, e.nRankResult, e.nDetectNum, e.nPixelPercent, e.bEventOnlyForReview),
                numbers(1, 8, 9, 12, 1));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                      numbers(2, 0, 0, 6, 7));
            EXPECT_EQ(numbers(e.nObjectRectNum, e.stuObjectRects[4999].bottom), numbers(5000, 4));
            const NET_CROWD_POSTURE_REGION& region = e.stuRegionList[0];
            EXPECT_EQ(numbers(e.nRegionNum, region.nRegionID, region.nRuleID, region.nPeopleNum,
                              region.nDetectRegionNum, region.stuDetectRegion[0], region.stuDetectRegion[1]),
                      numbers(1, 13, 14, 15, 2, 0, 0, 2, 0));
            EXPECT_STREQ(region.szNameEx, "Stage");
            EXPECT_STREQ(e.szClass, "CrowdPosture");
            EXPECT_STREQ(e.szTriggerMode, "Rank");
            EXPECT_STREQ(e.szGroupName, "first");
        });
    expectEvent<DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO>(
        "VehiclePostureDetection", 0x4d4, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.nPresetID, e.nVehicleRankResult, e.nVehicleDetectNum), numbers(1, 10, 11));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0]), numbers(2, 3, 4));
            EXPECT_STREQ(e.szTriggerMode, "Rank");
            EXPECT_STREQ(e.szVehicleGroupName, "second");
        });
    expectEvent<DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO>(
        "PoseExceptionNumDetection", 0x482, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.nRuleID, e.nObjectNum, e.stuObjects[0].nObjectID, e.stuSceneImage.nOffset),
                      numbers(16, 1, 17, 18));
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                      numbers(2, 0, 0, 6, 7));
            EXPECT_EQ(numbers(e.nPostureTypeNum, e.emPostureType[0], e.emPostureType[1], e.emPostureType[2]),
                      numbers(3, 1, 0, 5));
            EXPECT_STREQ(e.szClass, "CrowdPosture");
        });
}

TEST(CrowdEvents, TellTheLevelOfACrowd) {
    using Event = DEV_EVENT_CROWD_LEVEL_DETECTION_INFO;
    const std::string members = R"({
        "Class": "CrowdDistriMap", "DetectRegion": [[1], [2, 3]], "PresetID": 4, "TriggerMode": "Custom",
        "CrowdDetectNum": 5, "CrowdRankResult": 6, "CrowdGroupName": "fans"})";
    expectEvent<Event>("CrowdLevelDetection", 0x395, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.nPresetID, e.emTriggerMode),
                  numbers(2, 2, 3, 4, 2));
        EXPECT_EQ(numbers(e.nCrowdDetectNum, e.nCrowdRankResult), numbers(5, 6));
        EXPECT_STREQ(e.szClass, "CrowdDistriMap");
        EXPECT_STREQ(e.szCrowdGroupName, "fans");
    });
}

} // namespace
