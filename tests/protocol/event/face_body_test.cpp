/*
 * Checks events that join a face with a body, and the features that a task delivers. One generic
 * checker covers what the detect and analyse structures share, and the analyse case adds its
 * candidates. Events go through expectEvent or, for the task, expectTaskEvent, and the checks run
 * on the delivered structure.
 */
#include "protocol/event/tasks.h"

#include <devcodec/event/face_body.h>

using namespace devcodec::test;

namespace {

TEST(FaceBodyEvents, TakeEveryMemberOfTheirStructure) {
    // The same text feeds both events, so its Class word gives 54 in both, whatever the event's
    // name.
    const std::string members = R"({
        "Class": "FaceBodyAnalyse", "ObjectID": 1, "RuleID": 2, "Sequence": 3,
        "FaceAttributes": {"Age": 4}, "HumanAttributes": {"AgeGroup": 5},
        "BodyImage": {"Offset": 6}, "FaceImage": {"Offset": 7, "FilePath": "/face.jpg"},
        "SceneImage": {"Offset": 8, "IndexInData": 9}, "FaceObject": {"ObjectID": 10, "ObjectType": "Face"},
        "HumanObject": {"RelativeID": 11, "BoundingBox": [1, 2, 3, 4]},
        "Candidates": [{}, {"Similarity": 90, "IsHit": true}]})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nObjectID, e.nRuleID, e.nSequence), numbers(54, 1, 2, 3));
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.stuFaceAttributes.nAge, e.stuHumanAttributes.nAgeGroup), numbers(4, 5));
        // An image that tells no IndexInData gets -1, as BodyImage does, while SceneImage keeps
        // the 9 it was given.
        EXPECT_EQ(numbers(e.stuBodyImage.nOffset, e.stuBodyImage.nIndexInData, e.stuFaceImage.nOffset,
                          e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData),
                  numbers(6, -1, 7, 8, 9));
        EXPECT_STREQ(e.stuFaceImage.szFilePath, "/face.jpg");
        EXPECT_EQ(
            numbers(e.stuFaceObject.nObjectID, e.stuHumanObject.nRelativeID, e.stuHumanObject.stuBoundingBox),
            numbers(10, 11, 1, 2, 3, 4));
        EXPECT_STREQ(e.stuFaceObject.szObjectType, "Face");
    };
    using Analyse = DEV_EVENT_FACE_BODY_ANALYSE_INFO;
    expectEvent<DEV_EVENT_FACE_BODY_DETECT_INFO>("FaceBodyDetect", 0x281, members, look);
    expectEvent<Analyse>("FaceBodyAnalyse", 0x282, members, [&](const Analyse& e) {
        look(e);
        // The empty first candidate counts and keeps its place, so the count is 2 and the
        // similarity 90 is at index 1.
        EXPECT_EQ(numbers(e.nCandidateNum, e.stuCandidates[1].bySimilarity, e.stuCandidates[1].bIsHit),
                  numbers(2, 90, 1));
    });
    // Candidates must be a list. An object in its place is read as no candidates, not as one.
    expectEvent<Analyse>("FaceBodyAnalyse", 0x282, R"({"Candidates": {"a": {}}})",
                         [](const Analyse& e) { EXPECT_EQ(e.nCandidateNum, 0); });
}

TEST(FaceBodyEvents, BringTheFeaturesThatATaskDrew) {
    using Event = DEV_EVENT_FEATURE_ABSTRACT_INFO;
    const std::string members = R"({"Class": "FeatureAbstract", "FeatureVectorList": [
        {"FeatureVersion": "v 1", "FeatureErrCode": 25, "FeatureVector": {"Offset": 2, "Length": 3},
         "FaceAttributes": {"Angle": [4, -5, 6], "FaceQuality": 7, "FaceAlignScore": 8}},
        {"FeatureErrCode": 26, "FaceAttributes": {}}]})";
    expectTaskEvent<Event>("FeatureAbstract", 0x276, members, [](const Event& e) {
        // A task's event has channel 0 here, whereas expectSharedItems wants -1 for the others.
        EXPECT_EQ(numbers(e.nChannelID, e.nAction, e.emClass, e.nFeatureVectorNum), numbers(0, 1, 52, 2));
        const FaceFeatureInfo &known = e.stuFeatureVectors[0], &unknown = e.stuFeatureVectors[1];
        EXPECT_STREQ(known.szFeatureVersion, "v 1");
        // nAngle holds three values, so the list [4, -5, 6] fills three of the expected numbers.
        EXPECT_EQ(numbers(known.emFeatureErrCode, known.nOffset, known.nLength, known.nAngle,
                          known.nFaceQuality, known.nFaceAlignScore),
                  numbers(25, 2, 3, 4, -5, 6, 7, 8));
        // Error code 26 is not known and becomes 1, while 25 above is kept. Absent angles become
        // 999 each and an absent align score -1, so neither looks like a measured 0.
        EXPECT_EQ(numbers(unknown.emFeatureErrCode, unknown.nAngle, unknown.nFaceAlignScore),
                  numbers(1, 999, 999, 999, -1));
    });
}

} // namespace
