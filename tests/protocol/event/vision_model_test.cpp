/*
 * Checks how detections made with learnt or described object classes are decoded from JSON into
 * structures that hold their objects behind a pointer. Each test builds the members as text, lets
 * expectEvent deliver them under a given name and code, and inspects the structure inside the
 * callback. Beside plain copying, the tests pin the limits: text cut to its field, object lists
 * cut to a maximum, and defaults for what was not sent. An object count has to be read together
 * with its pointer, which may be null when there are no objects.
 */
#include "protocol/event/events.h"

#include <devcodec/event/vision_model.h>

using namespace devcodec::test;

namespace {

TEST(VisionModelEvents, FindWhatTheyHaveLearnt) {
    using Event = DEV_EVENT_ANYTHING_DETECT_INFO;
    const std::string members =
        R"({"Class": "Normal", "RuleID": 1, "PresetID": 2, "SceneImage": {"Offset": 3},
        "Objects": [{}, {"ObjectID": 4, "GEObjectType": {"TypeName": "Kite"}}]})";
    expectEvent<Event>("AnythingDetect", 0x33f, members, [](const Event& e) {
        // "Normal" becomes the enumerator 7 here, whereas the two structures below are not checked
        // for such a number; the first of them keeps the class as text.
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nPresetID, e.stuSceneImage.nOffset), numbers(7, 1, 2, 3));
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[1].nObjectID), numbers(2, 4));
        // The type name is nested in GEObjectType in the JSON but lands directly in the object.
        // The empty object before it keeps index 0.
        EXPECT_STREQ(e.pstuObjects[1].szTypeName, "Kite");
    });
    // A single object where a list belongs is not taken for a list of one: the count is 0 and the
    // pointer null. The missing scene picture shows its default index of -1.
    expectEvent<Event>("AnythingDetect", 0x33f, R"({"Objects": {"ObjectID": 4}})", [](const Event& e) {
        EXPECT_EQ(numbers(e.stuSceneImage.nIndexInData, e.nObjectNum, e.pstuObjects == nullptr),
                  numbers(-1, 0, 1));
    });
}

TEST(VisionModelEvents, FindWhatWasDescribedToThem) {
    using Event = DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO;
    // The text is cut open to insert a name of 200 characters, longer than the short name field
    // can hold.
    const std::string members = R"({
        "Class": "Normal", "Sequence": 1, "FrameSequence": 2, "AlarmId": -3, "AlgId": "a1", "AlgName": ")" +
                                std::string(200, 'n') + R"(", "RuleID": 4, "SecondEvaluation": 5,
        "FeatureVectors": [{"Offset": 6, "Length": 7, "FeatureVersion": "v1", "FeatureEnc": true}],
        "Image": {"Offset": 8, "Length": 9, "Width": 10, "Height": 11, "FilePath": "/a.jpg"},
        "OriginalBoundingBox": [1, 2, 3, 4],
        "Objects": [
            {"BoundingBox": [5, 6, 7, 8], "ObjectType": "Kite", "ObjectId": 12, "Similarity": 13, "AlarmStatus": 0,
             "ObjFeatureVectors": [{"Offset": 14}], "FeatureVectors": []},
            {"FeatureVectors": [{"Offset": 15}, {"Offset": 16}]}]})";
    expectEvent<Event>("VisionLangModelDetection", 0x4ba, members, [](const Event& e) {
        // These three are not among the members above, so they must come from what surrounds the
        // data, not from the data itself.
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.nSequence, e.nFrameSequence, e.nAlarmId, e.nRuleID, e.nSecondEvaluation),
                  numbers(1, 2, -3, 4, 5));
        // The name is stored twice: once cut to 127 characters, leaving room for the terminator,
        // and once in full in the longer field.
        EXPECT_EQ(numbers(std::strlen(e.szAlgName), std::strlen(e.szAlgNameEx)), numbers(127, 200));
        EXPECT_STREQ(e.szAlgId, "a1");
        EXPECT_STREQ(e.szClass, "Normal");
        const NET_FEATURE_VECTOR_INFO& features = e.stuFeatureVectors[0];
        EXPECT_EQ(numbers(e.nFeatureVectorNum, features.nOffset, features.nLength, features.bFeatureEnc),
                  numbers(1, 6, 7, 1));
        EXPECT_STREQ(features.szFeatureVersion, "v1");
        EXPECT_EQ(numbers(e.stuImage.nOffset, e.stuImage.nHeight, e.stuImage.nIndexInData),
                  numbers(8, 11, -1));
        // A FilePath was sent, yet the field is expected to stay empty. The other picture members,
        // such as offset and height, are taken over.
        EXPECT_STREQ(e.stuImage.szFilePath, "");
        EXPECT_EQ(e.stuOriginalBoundingBox.bottom, 4);

        // ASSERT rather than EXPECT, as it leaves the lambda on failure; otherwise the lines below
        // would index objects that may not exist.
        ASSERT_EQ(e.nObjectsNum, 2);
        const NET_VISION_LANG_MODEL_OBJECT &first = e.pstuObjects[0], &second = e.pstuObjects[1];
        EXPECT_EQ(numbers(first.stuBoundingBox.left, first.nObjectId, first.nSimilarity, first.nAlarmStatus),
                  numbers(5, 12, 13, 0));
        EXPECT_STREQ(first.szObjectType, "Kite");
        // Vectors may come under two keys. The first object has one in ObjFeatureVectors and an
        // empty FeatureVectors, which must not wipe it out; the second uses FeatureVectors alone.
        EXPECT_EQ(numbers(first.nFeatureVectorNum, first.stuFeatureVectors[0].nOffset), numbers(1, 14));
        // AlarmStatus is -1 when missing, so the 0 sent for the first object keeps a meaning of
        // its own.
        EXPECT_EQ(numbers(second.nAlarmStatus, second.nFeatureVectorNum, second.stuFeatureVectors[1].nOffset),
                  numbers(-1, 2, 16));
    });
}

TEST(VisionModelEvents, AnswerInWords) {
    using Event = DEV_EVENT_VISION_UNDERSTANDING_INFO;
    std::string objects;
    // Makes 39 empty objects, each with a comma behind it. With the Kite in front and the closing
    // {} there are 41 in the list.
    for (int i = 0; i < 39; ++i) objects += "{}, ";
    const std::string members = R"({
        "Class": "Normal", "Sequence": 1, "FrameSequence": 2, "AlarmId": -3, "RuleID": 4, "AlgId": "a1",
        "AlgName": "n1", "OriginalBoundingBox": [1, 2, 3, 4], "AlgResult": "Two kites over a beach",
        "Image": {"IndexInData": 5},
        "Objects": [{"Name": "Kite", "Attributes": [{"Key": "Colour", "Value": "Red"}, {"Key": "Tail"}]}, )" +
                                objects + "{}]}";
    expectEvent<Event>("VisionUnderstanding", 0x4ee, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nSequence, e.nFrameSequence, e.nAlarmId, e.nRuleID, e.nImageIndexInData),
                  numbers(1, 2, -3, 4, 5));
        EXPECT_EQ(e.stuOriginalBoundingBox.right, 3);
        EXPECT_STREQ(e.szAlgId, "a1");
        EXPECT_STREQ(e.szAlgName, "n1");
        EXPECT_STREQ(e.szAlgResult, "Two kites over a beach");
        const NET_VISION_UNDERSTANDING_OBJECT& object = e.pstuObjects[0];
        // Of the 41 objects sent 32 are kept, counted from the front, so the Kite is still at
        // index 0.
        EXPECT_EQ(numbers(e.nObjectsNum, object.nAttributeNum), numbers(32, 2));
        EXPECT_STREQ(object.szName, "Kite");
        EXPECT_STREQ(object.stuAttributes[0].szValue, "Red");
        EXPECT_STREQ(object.stuAttributes[1].szKey, "Tail");
    });
}

} // namespace
