#include "protocol/convert/dump.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

template <class Record>
std::string dumped(bool (*dump)(const Record*, json::Builder), const Record& record) {
    json::Document document;
    EXPECT_FALSE(dump(nullptr, document.build()));
    EXPECT_TRUE(document.root().isNull());
    EXPECT_TRUE(dump(&record, document.build()));
    return json::write(document.root());
}

TEST(Dumps, CallMembersLikeFields) {
    EXPECT_EQ(dumped(DumpPoint, {-5, 7}), normal(R"({"nx": -5, "ny": 7})"));
    PicInfo picture{};
    picture.nIndexInData = 0xFFFFFFFF;
    picture.stuPoint.nx = 1;
    EXPECT_EQ(dumped(DumpPicInfo, picture),
              normal(R"({"dwOffSet": 0, "dwFileLenth": 0, "wWidth": 0, "wHeight": 0, "bIsDetected": 0,
                         "byQulityScore": 0, "nIndexInData": 4294967295, "stuPoint": {"nx": 1, "ny": 0}})"));
    EXPECT_EQ(dumped(DumpEventInfoEx, {1, {}, {2026, 1, 2, 3, 4, 5, 6, 0, 0}, 7, 8, 0, {}, {}}),
              normal(R"({"bRealUTC": 1, "stuRealUTC": "2026-01-02 03:04:05.6", "bIsEventsTypeValid": 7,
                         "szEventsType": 8})"));
    EXPECT_EQ(dumped(DumpCandidate, {}), "{ \"stPersonInfo\" : null }\n");
}

TEST(Dumps, EndListsAtTheirArray) {
    KZ_MSG_OBJECT object{};
    EXPECT_TRUE(deviceJson(dumped(DumpMsgObject, object))["Contour"].isNull());
    object.nPolygonNum = 20;
    object.Contour[15].ny = 3;
    object.bColor = 1;
    object.byColorSimilar[7] = 4;
    object.nEndFileOffset = 5000000000;
    const json::Document dump = deviceJson(dumped(DumpMsgObject, object));
    EXPECT_EQ(dump["nPolygonNum"].i32(), 20);
    EXPECT_EQ(dump["Contour"].size(), 16);
    EXPECT_EQ(dump["Contour"][15]["ny"].i32(), 3);
    EXPECT_TRUE(dump["bColor"].isBool() && dump["bColor"].flag());
    EXPECT_EQ(dump["byColorSimilar"][7].i32(), 4);
    EXPECT_EQ(dump["nEndFileOffset"].i64(), 5000000000);
}

TEST(Dumps, HoldRecordsInRecords) {
    const auto face = record<MediaFileFaceRecognition>();
    face->nCandidateNum = 2;
    face->stuCandidatesPic[1].nFileCount = 1;
    face->stuCandidatesPic[1].stFiles[0].dwFileLenth = 3;
    face->stuCandidatesEx[1].stPersonInfo.szPersonName[0] = 'A';
    face->stuFaceInfoObject.stuImageInfo.nWidth = 4;
    const json::Document dump = deviceJson(dumped(DumpMediaFileResult, {16, 1, face.get()}));
    const json::Value first = dump["pstuMediaFileInfo"][0];
    EXPECT_EQ(json::write(first["stuCandidates"][1]), "{ \"stPersonInfo\" : null }\n");
    EXPECT_EQ(first["stuCandidatesPic"][1]["stFiles"][0]["dwFileLenth"].i32(), 3);
    EXPECT_EQ(first["stuCandidatesEx"][1]["stPersonInfo"]["szPersonName"].str(), "A");
    EXPECT_EQ(first["stuFaceInfoObject"]["stuImageInfo"]["nWidth"].i32(), 4);
    EXPECT_EQ(first["stuObject"]["BoundingBox"]["left"].i32(), 0);

    const auto capture = record<FaceCaptureEvent>();
    capture->nFaceCount = 11;
    capture->stuFaces[9].stuFaceCaptureAngle.nYaw = 5;
    capture->stuFaces[9].stuAngelRange[2].nMax = 6;
    const json::Document faces = deviceJson(dumped(DumpFaceCaptureEvent, *capture));
    EXPECT_EQ(faces["stuFaces"].size(), 10);
    EXPECT_EQ(faces["stuFaces"][9]["stuFaceCaptureAngle"]["nYaw"].i32(), 5);
    EXPECT_EQ(faces["stuFaces"][9]["stuAngelRange"][2]["nMax"].i32(), 6);
}

TEST(Dumps, TellEventsOfElevatorsAndDoors) {
    const auto work = record<DEV_EVENT_ELEVATOR_WORK_INFO>();
    work->dbPTS = 1.5;
    work->stuExtension.bRealUTC = 1;
    const json::Document elevator = deviceJson(dumped(DumpElevatorEvent, *work));
    EXPECT_EQ(elevator["dbPTS"].real(), 1.5);
    EXPECT_EQ(elevator["stuEventInfoEx"]["bRealUTC"].i32(), 1);

    const auto alarm = record<DEV_EVENT_ELEVATOR_ALARM_INFO>();
    alarm->dbMaxSpeed = 2.5;
    EXPECT_EQ(deviceJson(dumped(DumpElevatorMotionEvent, *alarm))["dbMaxSpeed"].real(), 2.5);

    const auto door = record<DEV_EVENT_DOOR_STATE_DETECTION_INFO>();
    door->stuOpenDoorAbnormal.nLongTime = 3;
    const json::Document dump = deviceJson(dumped(DumpOpenDoorAbnormalEvent, *door));
    EXPECT_EQ(dump["stuOpenDoorAbnormal"]["nLongTime"].i32(), 3);
    EXPECT_EQ(dump["stuOpenDoorAbnormal"]["stuODTimeSection"][0][0].str(), "0 00:00:00-00:00:00");
}

} // namespace
