/*
 * Tests the decoding of events about the state of a picture or a scene: disturbed video, fog,
 * power lines, sewage, solar panels, lights and the like. Each case gives expectEvent a name, a
 * code and a JSON text, and its lambda compares the decoded fields. Much of the work is in turning
 * words into numbers, where an unknown word falls back to a default and some words must match to
 * the letter. The tests also show that structures treat malformed region points in different ways,
 * so the expected counts cannot be carried from one to another.
 */
#include "protocol/event/events.h"

#include <devcodec/event/scene_state.h>

using namespace devcodec::test;

namespace {

TEST(SceneStateEvents, TakeEveryMemberOfTheirStructure) {
    expectEvent<DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO>(
        "VideoAbnormalDetection", 0x13, R"({"Type": "NoVideoData", "Class": "Normal", "Threshold": 4,
            "SceneImage": {"Offset": 5}, "ZUPK": {"EventType": 6, "Counts": {"Occlusion": 7}, "ExtraInfo": "extra",
            "CameraChannelId": "channel", "CameraDeviceId": "device"}})",
        [](const auto& e) {
            // The words have become numbers: "NoVideoData" is 18 and the class "Normal" is 7.
            EXPECT_EQ(numbers(e.emType, e.emClass, e.stuSceneImage.nOffset), numbers(18, 7, 5));
            const ZUPKInfo& project = *e.pstuZUPK;
            // The threshold stands beside ZUPK in the text, not inside it, yet it ends up in the
            // record behind the pointer. The count is the one nested under Counts as Occlusion.
            EXPECT_EQ(numbers(project.nThreshold, project.nEventType, project.nCount), numbers(4, 6, 7));
            EXPECT_STREQ(project.szExtraInfo, "extra");
            EXPECT_STREQ(project.szCameraChannelId, "channel");
            EXPECT_STREQ(project.szCameraDeviceId, "device");
        });
    expectEvent<DEV_EVENT_FOG_DETECTION_INFO>(
        "FogDetection", 0x308,
        R"({"Class": "Normal", "PresetID": -4, "PresetName": "Bridge", "EventType": "Alarm",
            "Fog": {"FogLevel": "Orange"}})",
        [](const auto& e) {
            // The first 7 is the class "Normal"; the 7, 3, 2 after it is the group, which comes
            // with the event and not from the members here.
            EXPECT_EQ(numbers(e.emClass, e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 7, 3, 2));
            // "Alarm" gives 2 and "Orange" gives 4, and the negative preset number keeps its sign.
            EXPECT_EQ(numbers(e.nPresetID, e.emEventType, e.emFogLevel), numbers(-4, 2, 4));
            EXPECT_STREQ(e.szPresetName, "Bridge");
        });
    expectEvent<DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO>(
        "PowerLineForeignDetection", 0x318, R"({"Class": "Normal", "RuleID": 4, "PresetID": 5,
            "DetectRegion": [[1, 2], [3], [5, 6, 7]],
            "ForeignMatterObjects": [{"Action": "appear"}, {"ObjectID": 8, "Action": "Stay", "BoundingBox": [1, 2, 3, 4]}]})",
        [](const auto& e) {
            EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nPresetID), numbers(7, 4, 5));
            // The point [3] has too few values and is dropped. In [5, 6, 7] the first two values
            // are used and the third is ignored.
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 5, 6));
            EXPECT_EQ(e.nForeignObjectNum, 2);
            // "appear" in lower case is not recognised and gives 0, while "Stay" below gives 3.
            // The entry is still kept, so the second object stays at index 1.
            EXPECT_EQ(e.pstuForeignObjects[0].emAction, 0U);
            const ForeignObject& object = e.pstuForeignObjects[1];
            EXPECT_EQ(numbers(object.nObjectID, object.emAction, object.stuBoundingBox),
                      numbers(8, 3, 1, 2, 3, 4));
        });
    expectEvent<DEV_EVENT_SEWAGE_DETECTION_INFO>(
        "SewageDetection", 0x362, R"({"Class": "Normal", "PresetID": 4, "DetectRegion": [[1, 65535, 3], 7],
            "OriginalImage": {"Offset": 5}, "SceneImage": {"Offset": 6, "IndexInData": 7}})",
        [](const auto& e) {
            EXPECT_EQ(numbers(e.emClass, e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 7, 3, 2));
            // The time is not in the members either; it belongs to the event built around them.
            EXPECT_EQ(numbers(e.nUTC, e.nPresetID), numbers(1700000000, 4));
            // The bare 7 keeps its place as 0, 0 here, whereas the power line event drops such a
            // point. 65535 turns into -1 in the signed coordinate, and the third value of the
            // first point is ignored.
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                      numbers(2, 1, -1, 0, 0));
            // An image object may be there without an index; its index is then still -1, not 0.
            EXPECT_EQ(numbers(e.stuOriginalImage.nOffset, e.stuOriginalImage.nIndexInData), numbers(5, -1));
            EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(6, 7));
        });
}

TEST(SceneStateEvents, FindThingsOnSolarPanels) {
    using Event = DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO;
    const std::string members = R"({"FeatureVersion": "v1", "FeatureVector": [{}, {"Offset": 1, "Length": 2}],
        "Objects": [{}, {"ObjectID": 3}], "SceneImage": {"IndexInData": 4}})";
    expectEvent<Event>("PVForeignObjectDetect", 0x4e9, members, [](const Event& e) {
        // The empty first entry counts, so the filled vector is at index 1. The objects below
        // follow the same rule.
        const NET_PV_FEATURE_VECTOR& features = e.stuFeatureVectors[1];
        EXPECT_EQ(numbers(e.nFeatureVectorNum, features.nOffset, features.nLength), numbers(2, 1, 2));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.nSceneImageIndexInData),
                  numbers(2, 3, 4));
        EXPECT_STREQ(e.szFeatureVersion, "v1");
    });
}

TEST(SceneStateEvents, KnowWhatToHide) {
    using Event = DEV_EVENT_MOSAIC_INFO;
    expectEvent<Event>("Mosaic", 0x4b2, R"({"Class": "Normal", "ObjectID": 1, "ObjectType": "UniForm",
            "SceneImage": {"Offset": 2}, "Plate": {"ObjectID": 3, "Text": "K 1"}, "ObjectImage": {"IndexInData": 4}})",
                       [](const Event& e) {
                           // "UniForm", written just so, gives 62, and bPlate is 1 because the
                           // text has a Plate object.
                           EXPECT_EQ(numbers(e.nObjectID, e.emObjectType, e.stuSceneImage.nOffset, e.bPlate,
                                             e.stuPlate.nObjectID, e.nObjectImageIndexInData),
                                     numbers(1, 62, 2, 1, 3, 4));
                           EXPECT_STREQ(e.stuPlate.szText, "K 1");
                           EXPECT_STREQ(e.szClass, "Normal");
                       });
    // The same word with a small f is unknown and gives 0, so the match depends on the case of
    // letters. The missing images read as -1, and bPlate as 0.
    expectEvent<Event>("Mosaic", 0x4b2, R"({"ObjectType": "Uniform"})", [](const Event& e) {
        EXPECT_EQ(numbers(e.emObjectType, e.stuSceneImage.nIndexInData, e.bPlate, e.nObjectImageIndexInData),
                  numbers(0, -1, 0, -1));
    });
}

TEST(SceneStateEvents, KnowADisturbedPicture) {
    // The cases cover two questions at once. "Cover" and "Blind" both give type 2, the unknown
    // word "Covered" gives 0, and no type at all gives 255. The project record exists if there is
    // either a Threshold or a ZUPK object, even an empty one, whose threshold is then 0; a null
    // ZUPK makes none.
    const struct {
        std::string members;
        int type, threshold; // -1: no record of the project
    } cases[] = {{R"("Type": "Cover")", 2, -1},
                 {R"("Type": "Covered", "Threshold": 3)", 0, 3},
                 {R"("Type": "Blind", "ZUPK": {})", 2, 0},
                 {R"("ZUPK": null)", 255, -1}};
    for (const auto& c : cases) {
        using Event = DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO;
        expectEvent<Event>("VideoAbnormalDetection", 0x13, "{" + c.members + "}", [&](const Event& e) {
            EXPECT_EQ(e.emType, c.type);
            // A missing record is mapped to -1, so that it differs from a record whose threshold
            // is 0.
            EXPECT_EQ(e.pstuZUPK ? e.pstuZUPK->nThreshold : -1, c.threshold);
        });
    }
}

TEST(SceneStateEvents, KnowWhatAChannelIsLike) {
    using Normal = DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO;
    // The word "SnowNoise" becomes the number 19.
    expectEvent<Normal>("VideoNormalDetection", 0x365, R"({"Type": "SnowNoise"})",
                        [](const Normal& e) { EXPECT_EQ(e.emType, 19U); });
    using Abnormal = DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO;
    // Class and status stay text here and are not turned into numbers.
    expectEvent<Abnormal>("IVSChannelAbnormal", 0x4cf, R"({"Class": "Normal", "Status": "Offline"})",
                          [](const Abnormal& e) {
                              EXPECT_STREQ(e.szClass, "Normal");
                              EXPECT_STREQ(e.szStatus, "Offline");
                          });
}

TEST(SceneStateEvents, TellThatAPictureChangedOrStandsStill) {
    // The lambdas are empty, so these four cases rest on what expectEvent itself checks for the
    // name, the code and the structure.
    expectEvent<DEV_EVENT_MULTI_SCENE_SWITCH_INFO>("MultiSceneSwitch", 0x135, "{}", [](const auto&) {});
    expectEvent<DEV_EVENT_VIDEO_TIMING_INFO>("VideoTiming", 0x15e, "{}", [](const auto&) {});
    expectEvent<DEV_EVENT_SCENE_CHANGE_INFO>("SceneChange", 0x16d, "{}", [](const auto&) {});
    expectEvent<DEV_EVENT_VIDEO_UNFOCUS_INFO>("VideoUnFocus", 0x256, "{}", [](const auto&) {});
    // The quotes are part of the mode, so the last case sends the bare number 1. "INDOOR" in
    // capitals is recognised as 1 and "Outdoor" as 2, but the number is not taken for a mode and
    // gives 0.
    for (const auto& [mode, expected] : {std::pair{R"("INDOOR")", 1}, {R"("Outdoor")", 2}, {"1", 0}})
        expectEvent<DEV_EVENT_VIDEO_STATIC_INFO>(
            "VideoStatic", 0x15d, std::string(R"({"Mode": )") + mode + "}",
            [expected = expected](const auto& e) { EXPECT_EQ(e.emMode, expected); });
}

TEST(SceneStateEvents, KnowDisasters) {
    using Event = DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO;
    const std::string members = R"({"RuleID": 1, "Sequence": 2, "DetectRegion": [[1, 2], [3], [4, 5]],
        "ObjectType": "Landslide", "PresetId": -3, "PresetID": 4})";
    expectEvent<Event>("NaturalDisasterDetection", 0x4ae, members, [](const Event& e) {
        // Both spellings of the preset are sent, and the field has to take PresetId with -3, not
        // PresetID with 4.
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.nPresetId), numbers(1, 2, -3));
        // This structure keeps a malformed point as 0, 0, so the count is 3 and 4, 5 stays at
        // index 2.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 4, 5));
        EXPECT_STREQ(e.szObjectType, "Landslide");
    });
}

TEST(SceneStateEvents, SeeChangesAndThingsOnPowerLines) {
    using Change = DEV_EVENT_CHANGE_DETECTION_INFO;
    // An empty list and an object in place of a list both have to end with a count of 0.
    for (const auto& [objects, count] :
         {std::pair{R"([{"ObjectID": 4}, {"ObjectID": 5}])", 2}, {"[]", 0}, {"{}", 0}})
        expectEvent<Change>("ChangeDetection", 0x420, std::string(R"({"Objects": )") + objects + "}",
                            [count = count](const Change& e) {
                                EXPECT_EQ(e.nObjectNum, count);
                                // Without entries there may be no array to look at, so the pointer
                                // is tested before the second object is read.
                                EXPECT_EQ(e.pstuObjects ? e.pstuObjects[1].nObjectID : 0, count ? 5 : 0);
                            });
    expectEvent<DEV_EVENT_POWERLINE_CHANGE_INFO>(
        "PowerlineChange", 0x48d, R"({"Class": "ElectricDetect"})",
        [](const auto& e) { EXPECT_STREQ(e.szClass, "ElectricDetect"); });
    expectEvent<DEV_EVENT_FOREIGN_DETECTION_INFO>(
        "ForeignDetection", 0x4dc, R"({"SceneImage": {"IndexInData": 4}})",
        [](const auto& e) { EXPECT_EQ(e.nSceneImageIndexInData, 4); });
    expectEvent<DEV_EVENT_POWER_OBJECT_DETECTION_INFO>(
        "PowerObjectDetection", 0x4f3, R"({"Objects": [{"ObjectID": 4}]})", [](const auto& e) {
            // The object is sent and the picture is not, hence 4 beside -1.
            EXPECT_EQ(numbers(e.stuObjects[0].nObjectID, e.stuSceneImage.nIndexInData), numbers(4, -1));
        });
}

TEST(SceneStateEvents, KnowLights) {
    using Event = DEV_EVENT_LIGHT_DETECTION_INFO;
    const std::string members =
        R"({"Class": "Normal", "Type": "Lamp", "PresetID": -1, "SceneImage": {"Offset": 2, "ImageID": "0a"}})";
    expectEvent<Event>("LightDetection", 0x463, members, [](const Event& e) {
        // The preset is sent as -1 and must not be changed to 0; the group 7 again comes with the
        // event.
        EXPECT_EQ(numbers(e.nPresetID, e.stuSceneImage.nOffset, e.nGroupID), numbers(-1, 2, 7));
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_STREQ(e.szType, "Lamp");
    });
}

} // namespace
