/*
 * Tests how an alarm about a person at a security gate is decoded, from the gate's own fields
 * through the face to the candidates found for it. One large text fills nearly everything at once,
 * with position lists longer than the structure's arrays. A second, small text shows that the
 * candidates depend on the face information. Several lists appear twice in the structure, as a
 * short array and a longer one, and both are checked.
 */
#include "protocol/event/events.h"

#include <devcodec/event/security_gate.h>

using namespace devcodec::test;

namespace {

using Event = DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO;

TEST(SecurityGateEvents, TellWhoCarriesWhatWhere) {
    // The list holds a good position, one out of range and one sent as text, then fives up to 200
    // entries, more than either array takes. It stays open because the members text closes it
    // after each of its two uses.
    std::string positions = "[3, 20, \"4\"";
    for (int i = 3; i < 200; ++i) positions += ", 5";
    const std::string members = R"({
        "Direction": 0, "Level": 1, "ChannelIn": -2, "ChannelOut": 3, "DoorRegion": 4,
        "PartitionRow": 5, "PartitionColumn": 6, "SceneImage": {"Offset": 7, "Length": 8},
        "FaceImage": {"Offset": 9, "Length": 10}, "CandidateImages": [{"Offset": 11, "Length": 12}],
        "AlarmInfo": [{"Position": 13, "ObjectType": 14}], "FaceInfo": {
            "Sex": "Woman", "Age": 30, "Emotion": 11, "Glass": 2, "Mask": 0, "Beard": 1, "Attractive": 50,
            "Mouth": 2, "Temperature": 36.5, "TempUnit": 2, "TempType": 4},
        "Candidates": [{"Similarity": 90, "Person": {
            "UID": "u 1", "GroupID": "g 2", "Sex": "Female", "Name": "Ann", "Birthday": "2001-02-03", "Country": "XX",
            "Province": "P", "City": "C", "HomeAddress": "H", "CertificateType": "Student", "ID": "i 3",
            "CustomExamineeInfo": {"ExamineeNumber": "n 4", "ExamineeRoomNumber": "r 5", "ExamineeSeatNumber": "s 6"}}}],
        "Position": )" + positions +
                                R"(], "AlarmPosition": )" + positions + "]}";
    expectEvent<Event>("SecurityGatePersonAlarm", 0x26f, members, [](const Event& e) {
        // Direction and level are kept one higher than sent, 0 becoming 1 and 1 becoming 2, which
        // leaves 0 for a level that is missing. The channel -2 keeps its sign.
        EXPECT_EQ(numbers(e.emDirection, e.emLevel, e.nChannelIn, e.nChannelOut, e.nDoorRegion),
                  numbers(1, 2, -2, 3, 4));
        EXPECT_EQ(numbers(e.nPartitionRow, e.nPartitionColumn), numbers(5, 6));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nLength, e.stuFaceImage.nOffset,
                          e.stuFaceImage.nLength, e.nCandidateImageNum, e.stuCandidateImages[0].nOffset,
                          e.stuCandidateImages[0].nLength),
                  numbers(7, 8, 9, 10, 1, 11, 12));
        // The short array stops at 18. Both 20 and the quoted "4" become -1 but keep their places,
        // so the fives still run to index 17.
        EXPECT_EQ(
            numbers(e.nPositionNum, e.emPosition[0], e.emPosition[1], e.emPosition[2], e.emPosition[17]),
            numbers(18, 3, -1, -1, 5));
        // The longer array is filled from the same list and stops at 128.
        EXPECT_EQ(numbers(e.nPositionExNum, e.emPositionEx[1], e.emPositionEx[127]), numbers(128, -1, 5));
        // Alarm positions are plain numbers and not checked against a range, so the 20 that was
        // refused above stays 20 here.
        EXPECT_EQ(
            numbers(e.nAlarmPositionNum, e.nAlarmPosition[1], e.nAlarmPositionExNum, e.nAlarmPositionEx[127]),
            numbers(18, 20, 128, 5));
        // The single alarm entry has to appear in both the short and the long array.
        EXPECT_EQ(numbers(e.nAlarmInfoNum, e.stuAlarmInfo[0].nPosition, e.stuAlarmInfo[0].nObjectType,
                          e.nAlarmInfoExNum, e.stuAlarmInfoEx[0].nObjectType),
                  numbers(1, 13, 14, 1, 14));

        const SecurityGateFace& face = e.stuFaceInfo;
        // Emotion and glasses are kept as sent, but mask, beard and mouth are one higher: 0, 1, 2
        // become 1, 2, 3. The text has no eye value, and the field is then 1, as it would be for a
        // mask sent as 0.
        EXPECT_EQ(numbers(face.emSex, face.nAge, face.emEmotion, face.emGlass, face.emMask, face.emBeard,
                          face.nAttractive, face.emMouth, face.emEye),
                  numbers(1, 30, 11, 2, 1, 2, 50, 3, 1));
        // The unit 2 is taken as it is, while the type 4 is out of range and becomes -1.
        EXPECT_EQ(numbers(face.fTemperature, face.emTempUnit, face.emTempType), numbers(36.5, 2, -1));

        const SecurityGateCandidate& person = e.stuCandidates[0];
        // The birthday adds three numbers to the list, 2001, 2 and 3. The final 4 is the
        // certificate type "Student", and "Female" gives 2 here where the face's "Woman" gave 1.
        EXPECT_EQ(numbers(e.nCandidateNum, person.nSimilarity, person.emSex, person.nBirthday,
                          person.emCertificateType),
                  numbers(1, 90, 2, 2001, 2, 3, 4));
        // Deduced as a pair of pointers, so character arrays of different lengths fit into one
        // list.
        for (const auto& [text, expected] : {std::pair{person.szUID, "u 1"},
                                             {person.szGroupID, "g 2"},
                                             {person.szName, "Ann"},
                                             {person.szCountry, "XX"},
                                             {person.szProvince, "P"},
                                             {person.szCity, "C"},
                                             {person.szHomeAddress, "H"},
                                             {person.szID, "i 3"},
                                             {person.szExamineeNumber, "n 4"},
                                             {person.szExamineeRoomNumber, "r 5"},
                                             {person.szExamineeSeatNumber, "s 6"}})
            EXPECT_STREQ(text, expected);
    });
}

TEST(SecurityGateEvents, HaveCandidatesOnlyForAFace) {
    // A candidate is sent without any FaceInfo, so none is counted. The mask is 0 here and not 1,
    // because the shift by one applies only when there is a face.
    expectEvent<Event>("SecurityGatePersonAlarm", 0x26f, R"({"Candidates": [{}]})", [](const Event& e) {
        EXPECT_EQ(numbers(e.nCandidateNum, e.stuFaceInfo.emEmotion, e.stuFaceInfo.emMask, e.emLevel),
                  numbers(0, 0, 0, 0));
    });
}

} // namespace
