// How persons behave who are watched: fights, phone calls, smoking, missing helmets, who stands, rises or
// throws things, pupils in class.

#include "protocol/convert/human.h"
#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/conduct.h>

namespace devcodec {

namespace {

constexpr std::string_view classroomNames[] = {"",          "PlayPhone", "HandsUp", "Listen",
                                               "ReadWrite", "Table",     "Turn"};

constexpr auto readSerialUUID = [](json::Value object, char (&uuid)[22]) noexcept {
    object["SerialUUID"].text(uuid);
};

// Where the person's pictures are, and what the person looks like.
template <class Event>
void readPerson(EventContext& ctx, json::Value data, Event& e) {
    e.nHumanImageIndexInData = indexInData(data["HumanImage"]);
    e.nFaceImageIndexInData = indexInData(data["FaceImage"]);
    e.nFaceSceneImageIndexInData = indexInData(data["FaceSceneImage"]);

    const json::Value attributes = data["HumanAttributes"];
    e.pstuHumanAttributes = makeSent<ParseHumanAttributes>(attributes, ctx.heap);
    e.pstuHumanAttributesEx = makeSent<ParseHumanAttributesEx>(attributes, ctx.heap);
    e.pstuFaceAttributes = makeSent<ParseFaceAttributes>(data["FaceAttributes"], ctx.heap);
}

void fillFight(EventContext& ctx, json::Value data, DEV_EVENT_FIGHT_INFO& e) {
    readUsual(ctx, data, e);
    readPerson(ctx, data, e);
    e.emActionType = TextToEnum(data["ActionType"], FightActionNames);
}

void fillPrisonerRise(EventContext& ctx, json::Value data, DEV_EVENT_PRISONERRISEDETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readSerialUUID(data["Object"], e.szSerialUUID);
}

void fillPhoneCall(EventContext& ctx, json::Value data, DEV_EVENT_PHONECALL_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value object = data["Object"], objects = data["Objects"];
    readSerialUUID(object, e.szSerialUUID[0]);
    e.nSerialUUIDNum = object.present();
    if (objects.present()) e.nSerialUUIDNum = readList<readSerialUUID>(objects, e.szSerialUUID);
}

void fillSmoking(EventContext& ctx, json::Value data, DEV_EVENT_SMOKING_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    readSerialUUID(data["Object"], e.szSerialUUID);
}

void fillHelmet(EventContext& ctx, json::Value data, DEV_EVENT_HELMET_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.emHelmetEventType = data["HelmetEventType "].i32() == 0; // devices send it with the space
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);
}

void fillClassroom(EventContext& ctx, json::Value data, DEV_EVENT_CLASSROOM_BEHAVIOR_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.emClassroomAction = TextToEnum(data["Action"], classroomNames);
    readSerialUUID(data, e.szSerialUUID);
    ParseRect(data["BoundingBox"], e.stuBoundingBox);
    ParseImageInfo(data["FaceImage"], e.stuFaceImage);
    ParseFaceAttributesLite(data["FaceAttributes"], e.stuFaceAttributes);
}

void readStanding(json::Value man, StandingManInfo& r) noexcept {
    LoosePoint(man["Center"], r.stuCenter);
    readSerialUUID(man, r.szSerialUUID);
    ParseRect(man["BoundingBox"], r.stuBoundingBox);
}

void fillStanding(EventContext& ctx, json::Value data, DEV_EVENT_MANSTAND_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nManNum = readList<readStanding>(data["ManList"], ctx.heap, e.stuManList);
}

void fillThrow(EventContext& ctx, json::Value data, DEV_EVENT_VIOLENT_THROW_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    data["RegionName"].text(e.szRegionName);
    ParseImageInfoWithPath(data["SceneImage"], e.stuSceneImage);
}

void fillRising(EventContext& ctx, json::Value data, DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nCount = data["Count"];
}

void fillFall(EventContext& ctx, json::Value data, DEV_EVENT_TUMBLE_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    readPerson(ctx, data, e);
    const json::Value object = data["Object"];
    e.nObjectID = object["ObjectID"];
    object["ObjectType"].text(e.szObjectType);
    ParseIntArray4(object["BoundingBox"], e.stuBoundingBox);
    readSerialUUID(object, e.szSerialUUID);
}

void fillAttitude(EventContext&, json::Value data, DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO& e) {
    const json::Value object = data["Object"], image = data["SceneImage"];
    e.nObjectID = object["ObjectID"];
    object["ObjectType"].text(e.szObjectType);
    object["AttitudeType"].text(e.szAttitudeType);
    ReadIntArray4(object["BoundingBox"], e.stuBoundingBox);
    readSerialUUID(object, e.szSerialUUID);
    e.nSceneImageOffset = image["Offset"];
    e.nSceneImageLength = image["Length"];
}

void fillGesture(EventContext& ctx, json::Value data, DEV_EVENT_GESTURE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value gesture = data["GestureInfo"];
    gesture["Type"].text(e.szGestureType);
    e.nGestureCount = gesture["Count"];
}

void fillPublicSecurity(EventContext& ctx, json::Value data, DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    e.nHumanNum = readList<ParseHumanWithAttributes>(data["Humans"], ctx.heap, e.stuHumans);
    data["PublicSecurityAbnormalType"].text(e.szPublicSecurityAbnormalType);
    e.nHumanImageIndexInData = indexInData(data["HumanImage"]);
}

// Results of analysis tasks come without a notification, and list their pictures themselves.
void fillSmokingResult(EventContext& ctx, json::Value data, DEV_EVENT_SMOKING_DETECT_INFO& e) {
    fillSmoking(ctx, data, e);
    e.nImageNum = readList<readImageItem>(data["Image"], ctx.heap, e.stuImages);
}

void fillFallResult(EventContext& ctx, json::Value data, DEV_EVENT_TUMBLE_DETECTION_INFO& e) {
    fillFall(ctx, data, e);
    e.nObjectID = numberOr<std::uint32_t>(data["ObjectID"], e.nObjectID);
}

const EventRow rows[] = {
    event<fillFight>("FightDetection"),
    event<fillPrisonerRise>("PrisonerRiseDetection"),
    event<fillFall>("TumbleDetection"),
    event<fillStanding>("ManStandDetection"),
    event<fillPhoneCall>("PhoneCallDetect"),
    event<fillSmoking>("SmokingDetect"),
    event<fillHelmet>("HelmetDetection"),
    event<fillClassroom>("ClassroomBehavior"),
    event<fillThrow>("ViolentThrowDetection"),
    event<fillAttitude>("GeneralAttitudeDetection"),
    event<fillGesture>("GestureDetection"),
    event<fillRising>("PrisonerStandRiseDetection"),
    event<fillRising>("PrisonerKeyPeoRiseDetection"),
    event<fillPublicSecurity>("PublicSecurityAbnormal"),
    event<readPlaced<DEV_EVENT_CARRY_MOBILEPHONE_INFO>>("CarryMobilephone"),
};
const EventRow taskRows[] = {event<fillFallResult>("TumbleDetection"),
                             event<fillSmokingResult>("SmokingDetect")};

} // namespace

extern const EventFamily conduct = {rows};
extern const EventFamily conductTasks = {taskRows};

} // namespace devcodec
