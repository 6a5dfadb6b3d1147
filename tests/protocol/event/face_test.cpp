/*
 * Checks how face detection and recognition texts fill their structures. Besides plain members,
 * the tests cover codes that shift by one, values out of range, defaults for absent members and
 * limits on lists. They also show how single faces override what the event says. The last test
 * selects older recognition layouts through a setting that outlives a single call, so it has to
 * end by restoring the default.
 */
#include "protocol/event/events.h"
#include "protocol/event/variants.h"

#include <devcodec/event/face.h>

using namespace devcodec::test;

namespace {

using Detection = DEV_EVENT_FACE_DETECTION_INFO;
using Recognition = DEV_EVENT_FACE_RECOGNITION_INFO;

TEST(FaceEvents, DetectFaces) {
    // Some values here are wrong or incomplete: a point with one coordinate, a lower-case "smile",
    // a Beard of 3 and only two angles. The checks below tell what becomes of each.
    const std::string members = R"({
        "Class": "FaceDetection", "PresetID": 3, "Address": "Gate", "DetectRegion": [[1, 2], [3], [5, 6, 7]],
        "Object": {"ObjectID": 4, "Speed": 1.5, "OriginalSize": {"Width": 1920, "Height": 1080}},
        "Sex": "Woman", "Age": 30, "Feature": ["Smile", "smile", "Calmness"], "Eye": 2, "Mouth": 1, "Mask": 0,
        "Beard": 3, "Attractive": 100, "Glass": 4, "Hat": 7, "Angle": [7, 8], "FaceQuality": 9,
        "FaceAlignScore": 10, "FaceClarity": 11, "Temp": 36.5, "TempUnit": 1, "IsOverTemp": true,
        "IsUnderTemp": 1, "DetectStatus": 2, "UID": "u1", "FeatureVersion": "v1",
        "FeatureVector": {"Offset": 12, "Length": 13, "FeatureEnc": true},
        "FeatureAlarm": [{"AlarmMode": "mode 1"}, {"AlarmMode": "mode 2"}],
        "GMIDNumber": "g1", "FaceKeyVersion": "k1", "FaceDataHmac": "h1", "GPS": {"Altitude": 14},
        "EventUUID": 5000000000, "SourceID": "s1", "ElevatorFloor": "7",
        "Faces": [{"ObjectID": 15, "ObjectType": "HumanFace", "nRelativeID": 16, "Glass": 2, "Hat": 3, "Mask": 1,
                   "BoundingBox": [1, 2, 3, 4], "Center": [5, 6]}]})";
    expectEvent<Detection>("FaceDetection", 0x1a, members, [](const Detection& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.stuObject.nObjectID), numbers(11, 3, 4));
        // The point [3] is dropped and later points move up, so [5, 6, 7] lands at index 1 with
        // its third number ignored.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 5, 6));
        EXPECT_EQ(numbers(e.dbSpeed, e.nOriginalWidth, e.nOriginalHeight), numbers(1.5, 1920, 1080));
        EXPECT_EQ(numbers(e.emSex, e.nAge, e.nFeatureNum), numbers(2, 30, 3));
        // An unknown word still takes its place: "smile" gives 0 between "Smile" as 2 and
        // "Calmness" as 15, and the count stays 3.
        EXPECT_EQ(numbers(e.emFeatures[0], e.emFeatures[1], e.emFeatures[2]), numbers(2, 0, 15));
        // Eye and Mouth are stored one higher, 2 as 3 and 1 as 2, which leaves 0 for unknown.
        // Beard 3 is out of range and gives 0. Hat is not shifted and stays 7.
        EXPECT_EQ(numbers(e.emEye, e.emMouth, e.emBeard, e.nAttractive, e.emHat), numbers(3, 2, 0, 100, 7));
        // A list that is too short is filled up with 0, so [7, 8] gives 7, 8, 0. Only a missing
        // list gives 999, as the empty event below shows.
        EXPECT_EQ(numbers(e.nAngle, e.nFaceQuality, e.nFaceAlignScore, e.nFaceClarity),
                  numbers(7, 8, 0, 9, 10, 11));
        // bTemp has no member in the text; it is 1 although only Temp itself is given. TempUnit
        // keeps its value, but DetectStatus is stored one higher, 2 as 3. IsUnderTemp is the
        // number 1 and counts as true.
        EXPECT_EQ(numbers(e.bTemp, e.dbTemp, e.emTempUnit, e.bIsOverTemp, e.bIsUnderTemp, e.emDetectStatus),
                  numbers(1, 36.5, 1, 1, 1, 3));
        EXPECT_EQ(numbers(e.stuFeatureVector.nFeatureOffset, e.stuFeatureVector.nFeatureLength,
                          e.stuFeatureVector.bFeatureEnc),
                  numbers(12, 13, 1));
        // The first entry names std::pair so that the type of the list can be deduced; the arrays
        // of different lengths decay to pointers and fit one pair type.
        for (const auto& [got, expected] : {std::pair{e.szAddress, "Gate"},
                                            {e.szUID, "u1"},
                                            {e.szFeatureVersion, "v1"},
                                            {e.szGMIDNumber, "g1"},
                                            {e.szFaceKeyVersion, "k1"},
                                            {e.szFaceDataHmac, "h1"},
                                            {e.pstuExtInfo->szSourceID, "s1"},
                                            {e.pstuExtInfo->szElevatorFloor, "7"}})
            EXPECT_STREQ(got, expected);
        // 5000000000 does not fit in 32 bits, so this fails if the number is cut on its way.
        EXPECT_EQ(e.pstuExtInfo->nEventUUID, 5000000000U);
        EXPECT_EQ(e.pstuGPS->dbAltitude, 14);
        EXPECT_EQ(e.nFeatureAlarmNum, 2U);
        EXPECT_STREQ(e.pstuFeatureAlarm[1].szAlarmMode, "mode 2");

        const FaceDetectFace& face = e.stuFaces[0];
        EXPECT_EQ(numbers(e.nFacesNum, face.nObjectID, face.nRelativeID, face.stuBoundingBox, face.stuCenter),
                  numbers(1, 15, 16, 1, 2, 3, 4, 5, 6));
        EXPECT_STREQ(face.szObjectType, "HumanFace");
        const NET_FACE_INFO_EX& worn = *e.pstuFaceInfoEx;
        EXPECT_EQ(numbers(worn.emGlass, worn.emHat, worn.emMask), numbers(2, 3, 2));
        // The event says Glass 4 and Mask 0, the face says Glass 2 and Mask 1, which is stored as
        // 2. The hat is not taken over: emHat above stays 7 although the face says 3.
        EXPECT_EQ(numbers(e.emGlass, e.emMask), numbers(2, 2)); // the face knows better
    });
    // An event without members of its own fixes the defaults. Numbers for which 0 would be a valid
    // answer become -1 or 999, while counts and states become 0.
    expectEvent<Detection>("FaceDetection", 0x1a, "{}", [](const Detection& e) {
        EXPECT_EQ(numbers(e.nAge, e.nAttractive, e.nAngle, e.nFaceAlignScore, e.nFaceClarity),
                  numbers(-1, -1, 999, 999, 999, -1, -1));
        EXPECT_EQ(numbers(e.nFacesNum, e.nFeatureAlarmNum, e.emDetectStatus, e.emTempUnit),
                  numbers(0, 0, 0, 0));
        // These parts are reached through pointers that stay null when the text does not tell
        // them, so a reader must test them first.
        EXPECT_TRUE(!e.pstuFaceInfoEx && !e.pstuFeatureAlarm && !e.pstuGPS);
    });
}

// A face replaces what the event says only where it tells something itself.
TEST(FaceEvents, TakeTheStatesOfTheLastFaceThatTellsThem) {
    // The event itself says Eye 1, stored as 2, and Attractive 50. Empty faces change neither. An
    // empty face after a telling one does not undo it. Of two telling faces the last wins, and a
    // value out of range also replaces: Attractive 101 gives -1 and Eye 3 gives 0.
    const struct {
        std::string faces;
        int eye, attractive;
    } cases[] = {{"[{}, {}]", 2, 50},
                 {R"([{"Eye": 0, "Attractive": 60}, {}])", 1, 60},
                 {R"([{"Eye": 0}, {"Eye": 2, "Attractive": 101}])", 3, -1},
                 {R"([{"Eye": 3}])", 0, 50}};
    for (const auto& c : cases) {
        const std::string members = R"({"Eye": 1, "Attractive": 50, "Faces": )" + c.faces + "}";
        expectEvent<Detection>("FaceDetection", 0x1a, members, [&](const Detection& e) {
            EXPECT_EQ(numbers(e.emEye, e.nAttractive), numbers(c.eye, c.attractive)) << c.faces;
        });
    }
    std::string many = R"({"Faces": [{"ObjectID": 0})";
    // Builds twelve faces. The tenth, at i = 9, says Eye 2; the two after it say 0, which would be
    // stored as 1.
    for (int i = 1; i < 12; ++i) many += R"(, {"Eye": )" + std::to_string(i == 9 ? 2 : 0) + "}";
    expectEvent<Detection>("FaceDetection", 0x1a, many + "]}", [](const Detection& e) {
        // Only ten faces fit, and those beyond them must not affect the event either: the eye is 3
        // from the tenth face, not 1 from the twelfth.
        EXPECT_EQ(numbers(e.nFacesNum, e.emEye), numbers(10, 3));
    });
}

TEST(FaceEvents, RecogniseFaces) {
    const std::string members = R"({
        "Class": "FaceRecognition", "SourceID": "s1", "Address": "Gate", "UID": "u1", "FeatureVersion": "v1",
        "Object": {"ObjectID": 4, "SerialUUID": "serial", "ObjectUUID": {"uuid": "object"}},
        "Candidates": [null, {"Similarity": 90, "Person": {"Name": "Ann"}}, {"Similarity": 80}],
        "Face": {"Age": 5}, "FeatureVector": {"Offset": 6}, "DetectStatus": 0, "IsGlobalScene": true,
        "ImageInfo": {"Offset": 7, "FilePath": "/a.jpg"}, "ThumImage": {"Offset": 8},
        "HumanImage": {"Offset": 9, "IndexInData": 1},
        "Passerby": {"UID": "p1", "GroupID": "g1", "GroupName": "Guests"}, "StayTime": 10, "StayEvent": 0,
        "WanderEvent": 1, "PerFlag": 11, "IsDuplicateRemove": true, "AbTrainCondition": 12, "Mode": 13,
        "Custom": {"GPS": {"Altitude": 14}, "PTZInfo": {"PresetNumber": 15, "PresetName": "Door"},
                   "PlateNumber": "K 1", "IsAlarm": 1},
        "IsHighFrequencyAlarm": true, "FrequencyAlarmName": "often", "SubCode": "sub", "RegionCode": -16,
        "EventUUID": 5000000000, "RecognitionType": 17, "GMIDNumber": "gm", "FaceKeyVersion": "k1",
        "FaceDataHmac": "h1", "CameraType": "c1", "FaceFgeEnable": true})";
    expectEvent<Recognition>("FaceRecognition", 0x117, members, [](const Recognition& e) {
        EXPECT_EQ(numbers(e.emClass, e.stuObject.nObjectID), numbers(12, 4));
        // The null candidate is dropped, so two remain, starting with similarity 90. The same
        // candidates fill both the plain and the Ex array.
        EXPECT_EQ(numbers(e.nCandidateNum, e.nCandidateExNum), numbers(2, 2));
        EXPECT_EQ(numbers(e.stuCandidates[0].bySimilarity, e.stuCandidatesEx[1].bySimilarity),
                  numbers(90, 80));
        EXPECT_STREQ(e.stuCandidates[0].stPersonInfo.szPersonName, "Ann");
        EXPECT_STREQ(e.stuCandidatesEx[0].stPersonInfo.szPersonName, "Ann");
        // This candidate has no Person in the text, yet its extension pointer must be set. Compare
        // pstuFaceDataEx at the end of this test, which is null without a Face.
        EXPECT_NE(e.stuCandidatesEx[1].stPersonInfo.pstuPersonInfoEx2, nullptr);
        EXPECT_EQ(numbers(e.stuFaceData.nAge, e.stuFeatureVector.nFeatureOffset, e.emDetectStatus),
                  numbers(5, 6, 1));
        EXPECT_EQ(numbers(e.bGlobalScene, e.stuImageInfo.dwOffSet, e.stuThumImage.nOffset,
                          e.stuThumImage.nIndexInData, e.stuHumanImage.nOffset, e.stuHumanImage.nIndexInData),
                  numbers(1, 7, 8, -1, 9, 1));
        // StayEvent and WanderEvent are stored one higher, 0 as 1 and 1 as 2, so that 0 can mean
        // not told. The times, flags and modes around them keep their values.
        EXPECT_EQ(numbers(e.nStayTime, e.nStayEvent, e.nWanderEvent, e.nPerFlag, e.bDuplicateRemove,
                          e.nAbTrainCondition, e.nMode),
                  numbers(10, 1, 2, 11, 1, 12, 13));
        // The text has one altitude, under Custom, and it must reach both GPS members.
        EXPECT_EQ(numbers(double{e.stuGPS.dbAltitude}, double{e.stuCustomGPS.dbAltitude}, e.nPresetNumber,
                          e.bIsAlarm),
                  numbers(14, 14, 15, 1));
        EXPECT_EQ(numbers(e.bHighFrequencyAlarm, e.nRegionCode, e.nRecognitionType), numbers(1, -16, 17));
        EXPECT_EQ(e.nEventUUID, 5000000000U);
        const FaceRecognitionInfoEx& ex = *e.pstuInfoEx;
        EXPECT_EQ(ex.bFaceFgeEnable, 1U);
        // Several strings come from nested objects: the serial from Object, the object's
        // identifier from the uuid inside ObjectUUID, the passerby's names from Passerby, and the
        // preset and plate from Custom.
        for (const auto& [got, expected] : {std::pair{e.szSourceID, "s1"},
                                            {e.szAddress, "Gate"},
                                            {e.szUID, "u1"},
                                            {e.szFeatureVersion, "v1"},
                                            {e.szSerialUUID, "serial"},
                                            {e.szObjectUUID, "object"},
                                            {e.stuImageInfo.pszFilePath, "/a.jpg"},
                                            {e.szPasserbyUID, "p1"},
                                            {e.szPasserbyGroupID, "g1"},
                                            {e.szPasserbyGroupName, "Guests"},
                                            {e.szPresetName, "Door"},
                                            {e.szPlateNumber, "K 1"},
                                            {e.szFrequencyAlarmName, "often"},
                                            {e.szSubCode, "sub"},
                                            {ex.szGMIDNumber, "gm"},
                                            {ex.szFaceKeyVersion, "k1"},
                                            {ex.szFaceDataHmac, "h1"},
                                            {ex.szCameraType, "c1"}})
            EXPECT_STREQ(got, expected);
    });

    // Sixty candidates are more than the structure's arrays hold. The alarm name is given together
    // with a false flag, which must suppress it.
    std::string many = R"({"IsHighFrequencyAlarm": false, "FrequencyAlarmName": "often", "Candidates": [{})";
    for (int i = 1; i < 60; ++i) many += ", {}";
    expectEvent<Recognition>("FaceRecognition", 0x117, many + "]}", [](const Recognition& e) {
        // Both arrays stop at 50 and their counts say 50, not 60, so looping up to the count stays
        // inside the array. Absent PerFlag and RecognitionType give -1, an absent StayEvent 0.
        EXPECT_EQ(numbers(e.nCandidateNum, e.nCandidateExNum, e.nPerFlag, e.nRecognitionType, e.nStayEvent),
                  numbers(50, 50, -1, -1, 0));
        EXPECT_STREQ(e.szFrequencyAlarmName, "");
        EXPECT_EQ(e.stuFaceData.pstuFaceDataEx, nullptr);
    });
}

TEST(FaceEvents, HaveOlderLayoutsForThoseWhoChooseThem) {
    constexpr std::uint32_t recognition = 0x117;
    // The list has 60 entries in all: the null, the one with similarity 80 and 58 empty ones. That
    // is more than the 50 that the newest layout keeps.
    std::string members =
        R"({"Object": {"ObjectID": 4}, "UID": "u1", "Mode": 13, "Candidates": [null, {"Similarity": 80})";
    for (int i = 2; i < 60; ++i) members += ", {}";
    members += "]}";
    const auto look = [](const auto& e) {
        // The older layouts reach their candidates through a pointer and keep all 60. The null
        // also keeps its place here, so 80 is at index 1, whereas the newest layout drops nulls.
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nCandidateNum), numbers(4, 60));
        EXPECT_EQ(e.pstuCandidates[1].bySimilarity, 80);
        // Asks for szUID only; a layout that has it must have nMode as well for this to compile.
        if constexpr (requires { e.szUID; }) {
            EXPECT_STREQ(e.szUID, "u1");
            EXPECT_EQ(e.nMode, 13U);
        }
    };
    // Must come before the parse: the choice decides which structure is delivered, and expectEvent
    // compares its size with that of the type named below.
    devcodec::SetEventStructVariant({0, recognition, 1});
    expectEvent<DEV_EVENT_FACE_RECOGNITION_INFO_V1>("FaceRecognition", recognition, members, look);
    devcodec::SetEventStructVariant({0, recognition, 2});
    expectEvent<DEV_EVENT_FACE_RECOGNITION_INFO_V2>("FaceRecognition", recognition, members, look);
    // Both 3 and 0 select the newest layout. The 0 has to come last, because it puts back the
    // default for later tests in this process.
    for (const std::uint32_t newest : {3, 0}) {
        devcodec::SetEventStructVariant({0, recognition, newest});
        // The empty checker is enough here: expectEvent still compares the size and the code and
        // checks the shared items.
        expectEvent<Recognition>("FaceRecognition", recognition, members, [](const Recognition&) {});
    }
    EXPECT_EQ(devcodec::GetEventStructVariant(recognition), 0U);
}

} // namespace
