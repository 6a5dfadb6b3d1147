/*
 * Checks how events about animals, their stalls and the people near them arrive in their
 * structures. Each test sends JSON through expectEvent and compares the structure in a lambda. The
 * inputs go beyond what the fields can hold or name: numbers wider than 16 bits, counts that
 * disagree with their lists, short points and unknown words. One test sends the same members as
 * two different events, to show that each picks and numbers them in its own way.
 */
#include "protocol/event/events.h"

#include <devcodec/event/animal.h>

using namespace devcodec::test;

namespace {

TEST(AnimalEvents, KnowWhichAnimalsThereAre) {
    using Event = DEV_EVENT_ANIMAL_DETECTION_INFO;
    const std::string members = R"({
        "DetectionSceneType": "BirdScene", "SceneImage": {"Offset": 4, "Length": 5, "IndexInData": 6},
        "ObjectsStatistics": {"AnimalsAmount": 2, "AnimalTypes": [{"ObjectID": 7}, {"ObjectID": 8}, {"ObjectID": 9}]},
        "ObjectList": [0, {"BoundingBox": [1, 2, 3, 4], "Point": [5, 6], "ObjectID": 10, "ObjectNumber": 11}]})";
    expectEvent<Event>("AnimalDetection", 0x286, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emDetectionSceneType, e.nSceneImageOffset, e.nSceneImageLength,
                          e.nSceneImageIndexInData),
                  numbers(2, 4, 5, 6));
        // AnimalsAmount limits what is taken from AnimalTypes: with an amount of 2, the third
        // entry, ObjectID 9, is not copied and its slot stays 0.
        EXPECT_EQ(numbers(e.nAnimalsAmount, e.stuAnimalTypes[1].nObjectID, e.stuAnimalTypes[2].nObjectID),
                  numbers(2, 8, 0));
        // The 0 that comes first in ObjectList is no object, yet it is counted and keeps index 0,
        // so the real one is at index 1.
        const AnimalListObject& animal = e.stuObjectList[1];
        EXPECT_EQ(numbers(e.nObjectListNum, animal.stuBoundingBox, animal.stuPoint, animal.nObjectID,
                          animal.nObjectNumber),
                  numbers(2, 1, 2, 3, 4, 5, 6, 10, 11));
    });
    // However many there are, the structure has room for 32.
    expectEvent<Event>("AnimalDetection", 0x286, R"({"ObjectsStatistics": {"AnimalsAmount": 4294967295}})",
                       [](const Event& e) { EXPECT_EQ(e.nAnimalsAmount, 32U); });
}

TEST(AnimalEvents, KnowWhoGoesTheWrongWay) {
    using Event = DEV_EVENT_OBJECT_ABNORMAL_INFO;
    const std::string members = R"({
        "Class": "IntelliBreed", "AreaID": 70000, "PresetID": 1, "ObjectType": "Pig", "AbnormalType": "Retrograde",
        "SceneImage": {"Offset": 2, "FilePath": "/pig.jpg"}, "Objects": [{}, {"BoundingBox": [1, 2, 3, 4]}]})";
    expectEvent<Event>("ObjectAbnormal", 0x340, members, [](const Event& e) {
        // The area keeps its low 16 bits: 70000 - 65536 = 4464.
        EXPECT_EQ(numbers(e.emClass, e.nAreaID, e.nPresetID, e.emObjectType, e.emAbnormalType),
                  numbers(56, 4464, 1, 1, 1));
        // A scene image without IndexInData gets -1, which can't be confused with a real index of
        // 0.
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(2, -1));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].stuBoundingBox), numbers(2, 1, 2, 3, 4));
        EXPECT_STREQ(e.stuSceneImage.szFilePath, "/pig.jpg");
    });
    // The case of letters matters: "Pig" gives 1 above, "pig" is unknown and gives 0.
    expectEvent<Event>("ObjectAbnormal", 0x340, R"({"ObjectType": "pig"})",
                       [](const Event& e) { EXPECT_EQ(e.emObjectType, 0); });
}

TEST(AnimalEvents, CountFish) {
    using Event = NET_DEV_EVENT_FISH_STATE_DETECTION_INFO;
    const std::string members = R"({
        "Objects": [{"ObjectID": 4, "Category": "Pig"}], "SceneImage": {"Offset": 5, "FilePath": "/fish.jpg"},
        "DetectRegion": [[70000, 3], [4]], "CurrentQuantity": 6, "AssessmentQuantity": 7, "ActualQuantity": 8,
        "Type": -9, "LowFish": -10})";
    expectEvent<Event>("FishStateDetection", 0x445, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[0].emCategory),
                  numbers(1, 4, 1));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(5, -1));
        EXPECT_STREQ(e.stuSceneImage.szFilePath, "/fish.jpg");
        // Coordinates keep their low 16 bits, so 70000 becomes 4464. Unlike the airport vehicle's
        // region, this one keeps a short point: [4] becomes 4, 0 and is counted.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 4464, 3, 4, 0));
        // Type and LowFish must stay signed, or -9 and -10 would not survive.
        EXPECT_EQ(numbers(e.nCurrentQuantity, e.nAssessmentQuantity, e.nActualQuantity, e.nType, e.nLowFish),
                  numbers(6, 7, 8, -9, -10));
    });
}

TEST(AnimalEvents, KnowAStallAndWhoIsInIt) {
    // Holds both RuleID and RuleId, with different values, so that the checks below can tell which
    // spelling an event reads.
    const std::string members =
        R"({"RuleID": 1, "RuleId": 2, "Sequence": 3, "Class": "IntelliBreed", "PresetID": 4,
        "SceneImage": {"Offset": 5}, "Objects": [{"ObjectID": 6}], "BreedStallTemp": 21.5, "BreedStallNum": 7,
        "AlarmType": 2, "DetectionSceneType": "PigScene"})";
    using Stall = DEV_EVENT_BREED_DETECTION_INFO;
    expectEvent<Stall>("BreedDetection", 0x289, members, [](const Stall& e) {
        // This event takes RuleID, hence 1, and numbers the class IntelliBreed as 56.
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emClass, e.stuSceneImage.nOffset), numbers(1, 3, 56, 5));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.dbBreedStallTemp, e.nBreedStallNum),
                  numbers(1, 6, 21.5, 7));
    });
    using Together = DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO;
    expectEvent<Together>("HumanAnimalCoexistence", 0x411, members, [](const Together& e) {
        // The same text gives other numbers here: the rule comes from RuleId, hence 2, and
        // IntelliBreed is 53. A table of class numbers can't be shared between these two events
        // without changing one of them.
        EXPECT_EQ(numbers(e.nRuleId, e.emClass, e.nPresetID, e.nAlarmType, e.emDetectionSceneType),
                  numbers(2, 53, 4, 2, 3));
    });
    // An AlarmType of 2 passes above, but 3 is not accepted and becomes 0.
    expectEvent<Together>("HumanAnimalCoexistence", 0x411, R"({"AlarmType": 3})",
                          [](const Together& e) { EXPECT_EQ(e.nAlarmType, 0); });
}

} // namespace
