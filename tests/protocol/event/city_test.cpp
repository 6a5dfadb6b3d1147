#include "protocol/event/city_events.h"
#include "protocol/event/tasks.h"

#include <devcodec/event/city.h>

using namespace devcodec::test;

namespace {

TEST(CityEvents, TakeEveryMemberOfTheirStructure) {
    expectCity<DEV_EVENT_SHOP_PRESENCE_INFO>("ShopPresence", 0x246, Region::exact);
    expectCity<DEV_EVENT_FLOW_BUSINESS_INFO>("FlowBusiness", 0x24e, Region::packed);
    expectCity<DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO>("CityNonMotorParking", 0x250, Region::packed);
    expectCity<DEV_EVENT_MATERIALS_STAY_INFO>("MaterialsStay", 0x253, Region::packed);
    expectCity<DEV_EVENT_HOLD_UMBRELLA_INFO>("HoldUmbrella", 0x25e, Region::slots);
    expectCity<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>("DoorFrontDirty", 0x261, Region::slots);
    expectCity<DEV_EVENT_SHOP_WINDOW_POST_INFO>("ShopWindowPost", 0x287, Region::slots);
    expectCity<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>("ShopSignAbnormal", 0x288, Region::slots);
    expectCity<DEV_EVENT_STREET_SUNCURE_INFO>("StreetSuncure", 0x347, Region::slots);
    expectCity<DEV_EVENT_OUTDOOR_AD_INFO>("OutdoorAD", 0x348, Region::slots);
    expectCity<DEV_EVENT_HUDDLE_MATERIAL_INFO>("HuddleMaterial", 0x349, Region::slots);
}

TEST(CityEvents, FindBanners) {
    using Event = DEV_EVENT_BANNER_DETECTION_INFO;
    const std::string members = R"({
        "Class": "City", "DetectRegion": [[1, 2], [3], null, [4, 5]], "Objects": [{"ObjectID": 6}], "PresetID": 7,
        "Extension": {"EventLongID": "0a1b"}, "SceneImage": {"Offset": 8}})";
    expectEvent<Event>("BannerDetection", 0x23b, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(25, 2, 4, 5));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.nPresetID), numbers(1, 6, 7));
        EXPECT_EQ(numbers(e.bSceneImage, e.pstuSceneImage->nOffset), numbers(1, 8));
        EXPECT_STREQ(e.szEventLongID, "0a1b");
    });
}

TEST(CityEvents, KnowAShopsObjectsHoweverTheyAreSent) {
    const struct {
        std::string objects;
        int first, inList, count;
    } cases[] = {
        {R"("Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}])", 1, 2, 1},
        {R"("Object": {"ObjectID": 1})", 1, 1, 1},
        {R"("Objects": [{"ObjectID": 2}, {"ObjectID": 3}])", 2, 2, 2},
        {R"("Objects": [])", 0, 0, 0},
    };
    for (const auto& c : cases) {
        using Event = DEV_EVENT_SHOP_PRESENCE_INFO;
        expectEvent<Event>("ShopPresence", 0x246, "{" + c.objects + "}", [&](const Event& e) {
            EXPECT_EQ(e.stuObject.nObjectID, c.first);
            EXPECT_EQ(e.stuObjects[0].nObjectID, c.inList);
            EXPECT_EQ(e.nObjectNum, c.count);
            EXPECT_EQ(e.bMosaicImage + e.bAdvanceImage, 0);
            EXPECT_EQ(e.pstuMosaicImage->nIndexInData, -1); // there for every event
        });
    }
}

TEST(CityEvents, FindAdvertisingBoards) {
    using Board = DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO;
    expectEvent<Board>("IllegalADBoardDetection", 0x48e, R"({"DetectRegion": [[1, 2, 3], [4, 5]]})",
                       [](const Board& e) {
                           EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                                     numbers(2, 0, 0, 4, 5));
                       });
}

TEST(CityEvents, KeepTheGroupOfABannerInATask) {
    using Event = DEV_EVENT_BANNER_DETECTION_INFO;
    const struct {
        std::string members;
        int countInGroup, indexInGroup, pictureType, group;
    } cases[] = {{R"("CountInGroup": 3, "IndexInGroup": 2, "PictureType": 4, "GroupID": 5)", 3, 2, 4, 5},
                 {R"("Class": "City")", 1, 0, 0, 0}};
    for (const auto& c : cases)
        expectTaskResult<Event>(
            "BannerDetection", 0x23b, R"({"DetectRegion": [[1], [2, 3]], "PresetID": 6, )" + c.members + "}",
            [&](const Event& e) {
                const EventFileInfo& group = e.stuFileInfo;
                EXPECT_EQ(
                    numbers(group.byCountInGroup, group.byIndexInGroup, group.byPictureType, group.nGroupID),
                    numbers(c.countInGroup, c.indexInGroup, c.pictureType, c.group));
                EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.nPresetID),
                          numbers(2, 2, 3, 6));
            });
}

TEST(CityEvents, KnowWhatIsThrownFromAHeight) {
    using Event = DEV_EVENT_HIGH_TOSS_DETECTION_INFO;
    const std::string members = R"({
        "RuleID": 1, "Class": "City", "DetectRegion": [[2], [3, 4]], "FrameSequence": 5, "Mark": 6,
        "IsGlobalScene": true, "ImageInfo": {"Offset": 7}, "Objects": [{"Center": [5]},
        {"ObjectID": 8, "Action": "Rename", "BoundingBox": [1, 2, 3, 4], "Confidence": 9, "ObjectType": "NonMotor",
         "Center": [10, -11, 12], "Image": {"Offset": 13}, "StartPoint": {"Point": [14, 15]}}]})";
    expectEvent<Event>("HighTossDetection", 0x28d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.emClass, e.nDetectRegionNum, e.stuDetectRegion[0], e.nFrameSequence),
                  numbers(1, 25, 1, 3, 4, 5));
        EXPECT_EQ(numbers(e.nMark, e.bIsGlobalScene, e.stuImageInfo.nOffset, e.nGroupID, e.nCountInGroup),
                  numbers(6, 1, 7, 7, 3));
        const HighTossObject& object = e.stuObjects[1];
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].stuCenter, object.nObjectID, object.emAction,
                          object.stuBoundingBox, object.nConfidence, object.emObjectType),
                  numbers(2, 0, 0, 8, 8, 1, 2, 3, 4, 9, 15));
        EXPECT_EQ(numbers(object.stuCenter, object.stuImage.nOffset, object.stuStartPoint.stuPoint),
                  numbers(10, -11, 13, 14, 15));
    });
}

TEST(CityEvents, KnowBuildingsThatBreakTheRules) {
    using Event = DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO;
    const std::string members = R"({
        "Class": "BreakRuleBuilding", "SceneImage": {"Offset": 1}, "BoundingBox": [2, 3, 4, 5], "PresetID": 6,
        "PresetName": "Hill", "CameraPtz": {"Position": [7, 8, 9], "AngelH": 10, "AngelV": 11},
        "Objects": [{"ObjectID": 12}, {"ObjectID": 13}]})";
    expectEvent<Event>("BreakRuleBuildingDetection", 0x30f, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.stuSceneImage.nOffset, e.stuBoundingBox, e.nPresetID),
                  numbers(66, 1, 2, 3, 4, 5, 6));
        EXPECT_EQ(numbers(e.nPosition, e.nAngelH, e.nAngelV), numbers(7, 8, 9, 10, 11));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.pstuObjectsEx2[1].nObjectID),
                  numbers(2, 13, 13));
        EXPECT_STREQ(e.szPresetName, "Hill");
    });
    expectEvent<Event>(
        "BreakRuleBuildingDetection", 0x30f, R"({"CameraPtz": {"Position": [7, 8], "AngelV": 11}})",
        [](const Event& e) { EXPECT_EQ(numbers(e.nPosition, e.nAngelV), numbers(0, 0, 0, 11)); });
}

} // namespace
