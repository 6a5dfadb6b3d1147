// People who walk through a security gate.

#include "protocol/convert/non_motor.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/security_gate.h>

namespace devcodec {

namespace {

constexpr std::string_view faceSexNames[] = {"Man", "Woman", "Unknown"};
constexpr std::string_view certificateNames[] = {"Unknown", "IC",     "Passport", "Military",
                                                 "Student", "Police", "Lawyer"};

void readImage(json::Value image, SecurityGateImage& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
}

void readFace(json::Value face, SecurityGateFace& r) noexcept {
    const auto oneMore = [face](std::string_view name) { return face[name].u32() + 1; };
    r.emSex = TextToEnum(face["Sex"], faceSexNames);
    r.nAge = face["Age"];
    r.emEmotion = GetJsonIntInRange(face["Emotion"], 0, 11, -1);
    r.emGlass = GetJsonIntInRange(face["Glass"], 0, 2, -1);
    r.emMask = oneMore("Mask");
    r.emBeard = oneMore("Beard");
    r.nAttractive = face["Attractive"];
    r.emMouth = oneMore("Mouth");
    r.emEye = oneMore("Eye");
    r.fTemperature = face["Temperature"];
    r.emTempUnit = GetJsonIntInRange(face["TempUnit"], 0, 2, -1);
    r.emTempType = GetJsonIntInRange(face["TempType"], 0, 3, -1);
}

void readCandidate(json::Value candidate, SecurityGateCandidate& r) noexcept {
    r.nSimilarity = candidate["Similarity"];
    const json::Value person = candidate["Person"], examinee = person["CustomExamineeInfo"];
    person["UID"].text(r.szUID);
    person["GroupID"].text(r.szGroupID);
    r.emSex = TextToEnum(person["Sex"], SexNames);
    person["Name"].text(r.szName);
    ParseDateText(person["Birthday"], r.nBirthday);
    person["Country"].text(r.szCountry);
    person["Province"].text(r.szProvince);
    person["City"].text(r.szCity);
    person["HomeAddress"].text(r.szHomeAddress);
    r.emCertificateType = TextToEnum(person["CertificateType"], certificateNames);
    person["ID"].text(r.szID);
    examinee["ExamineeNumber"].text(r.szExamineeNumber);
    examinee["ExamineeRoomNumber"].text(r.szExamineeRoomNumber);
    examinee["ExamineeSeatNumber"].text(r.szExamineeSeatNumber);
}

void readAlarm(json::Value alarm, SecurityGateAlarmItem& r) noexcept {
    r.nPosition = alarm["Position"];
    r.nObjectType = alarm["ObjectType"];
}

void fillPerson(EventContext& ctx, json::Value data, DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO& e) {
    constexpr auto& position = inRange<0, 17, -1>;
    e.emDirection = plusOne(data["Direction"]);
    e.emLevel = plusOne(data["Level"]);
    e.nChannelIn = data["ChannelIn"];
    e.nChannelOut = data["ChannelOut"];
    readImage(data["SceneImage"], e.stuSceneImage);
    readImage(data["FaceImage"], e.stuFaceImage);
    if (const json::Value face = data["FaceInfo"]; face.present()) {
        readFace(face, e.stuFaceInfo);
        e.nCandidateNum = readList<readCandidate>(data["Candidates"], ctx.heap, e.stuCandidates);
    }
    e.nCandidateImageNum = readList<readImage>(data["CandidateImages"], ctx.heap, e.stuCandidateImages);

    e.nDoorRegion = data["DoorRegion"];
    e.nPartitionRow = data["PartitionRow"];
    e.nPartitionColumn = data["PartitionColumn"];
    e.nPositionNum = readList<position>(data["Position"], e.emPosition);
    e.nPositionExNum = readList<position>(data["Position"], e.emPositionEx);
    e.nAlarmPositionNum = readList(data["AlarmPosition"], e.nAlarmPosition);
    e.nAlarmPositionExNum = readList(data["AlarmPosition"], e.nAlarmPositionEx);
    e.nAlarmInfoNum = readList<readAlarm>(data["AlarmInfo"], ctx.heap, e.stuAlarmInfo);
    e.nAlarmInfoExNum = readList<readAlarm>(data["AlarmInfo"], ctx.heap, e.stuAlarmInfoEx);
}

const EventRow rows[] = {event<fillPerson>("SecurityGatePersonAlarm")};

} // namespace

extern const EventFamily securityGate = {rows};

} // namespace devcodec
