#include "protocol/event/events.h"

#include <devcodec/event/custody.h>

using namespace devcodec::test;

namespace {

TEST(CustodyEvents, WatchBedsPatrolsAndPosts) {
    using Event = DEV_EVENT_GET_OUT_BED_DETECTION_INFO;
    const std::string members = R"({"Object": {"ObjectID": 4}, "DetectRegion": [null, [5, 6]]})";
    for (const auto& [name, code] :
         {std::pair{"GetOutBedDetection", 0x155}, {"PatrolDetection", 0x156}, {"OnDutyDetection", 0x157}})
        expectEvent<Event>(name, code, members, [](const Event& e) {
            EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nDetectRegionNum, e.stuDetectRegion[0]),
                      numbers(4, 1, 5, 6));
        });
    deliver(events(event("OnDutyDetection", R"({"GroupID": -5})")), [](const Delivery& got) {
        EXPECT_EQ(static_cast<const Event*>(got.structure)->stuFileInfo.nGroupID, 0xfffffffb);
    });
}

TEST(CustodyEvents, ScoreShots) {
    using Event = DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO;
    const std::string members =
        R"({"DetectRegion": [10, -20], "BulletHoles": [{"Score": 7}, {"Score": 8},
            0, 0, 0, 0, 0, 0, 0, {"Score": 9}, {"Score": 10}]})";
    expectEvent<Event>("ShootingScoreRecognition", 0x16a, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuDetectRegion, e.nBulletHoleNum), numbers(10, -20, 10));
        EXPECT_EQ(numbers(e.stuBulletHoles[1].nScore, e.stuBulletHoles[9].nScore), numbers(8, 9));
    });
}

TEST(CustodyEvents, FindPeopleWhoAreAlone) {
    using Event = DEV_EVENT_STAY_ALONE_DETECTION_INFO;
    const std::string members = R"({
        "Class": "Prison", "DetectRegion": [[1, 2], [3], [4, 5]], "SceneImage": {"Offset": 6},
        "Human": {"ObjectID": 7, "SerialUUID": "0a1b", "BoundingBox": [1, 2, 3, 4]},
        "HumanAttributes": {"Sex": "Woman", "CapColor": "Red"}, "FaceAttributes": {"Sex": "Man"},
        "HumanImage": {"Offset": 8}, "FaceImage": {"IndexInData": 9},
        "FaceSceneImage": {"Offset": 10, "Height": 11, "IndexInData": 12}})";
    expectEvent<Event>("StayAloneDetection", 0x270, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(8, 3, 0, 0, 4, 5));
        EXPECT_EQ(numbers(e.nObjectID, e.stuBoundingBox), numbers(7, 1, 2, 3, 4));
        EXPECT_STREQ(e.szSerialUUID, "0a1b");
        EXPECT_EQ(numbers(e.stuHumanAttributes.emSex, e.pstuHumanAttributesEx->emCapColor,
                          e.stuFaceAttributes.emSex),
                  numbers(2, 5, 1));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuHumanImage.nOffset, e.stuHumanImage.nIndexInData,
                          e.stuFaceImage.nIndexInData),
                  numbers(6, 8, -1, 9));
        const ImageInfo& scene = e.stuFaceSceneImage;
        EXPECT_EQ(numbers(scene.nOffset, scene.nHeight, scene.nIndexInData), numbers(10, 11, 12));
    });
    expectEvent<Event>("StayAloneDetection", 0x270, "{}", [](const Event& e) {
        EXPECT_NE(e.pstuHumanAttributesEx, nullptr); // there for every event
        EXPECT_EQ(e.stuFaceSceneImage.nIndexInData, -1);
    });
}

TEST(CustodyEvents, FindPeopleInDanger) {
    using Distress = DEV_EVENT_DISTRESS_DETECTION_INFO;
    expectEvent<Distress>("DistressDetection", 0x34c, R"({"DetectRegion": [[1], [2, 3, 4]], "Sequence": -3})",
                          [](const Distress& e) {
                              EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.nSequence),
                                        numbers(1, 2, 3, 0));
                              EXPECT_EQ(e.stuObject.rgbaMainColor, 0xfefefc00) << "unknown";
                          });
    using Hanging = DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO;
    expectEvent<Hanging>(
        "AntiHangingSuicideDetection", 0x4ea,
        R"({"Objects": [{"ObjectID": 4}], "SceneImage": {"IndexInData": 5}})", [](const Hanging& e) {
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.nSceneImageIndexInData),
                      numbers(1, 4, 5));
        });
}

} // namespace
