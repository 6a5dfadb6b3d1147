// Persons that a camera saw: what they look like and wear, the ways they went, and who holds a fuel nozzle.

#include "protocol/convert/person.h"

#include "protocol/convert/human.h"
#include "protocol/convert/listed_object.h"
#include "protocol/convert/statistics.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/person.h>

#include <algorithm>

namespace devcodec {

namespace {

constexpr std::string_view complianceNames[] = {"",        "Mask",      "Helmet",       "Vest",
                                                "Glasses", "CoatColor", "TrousersColor"};
constexpr std::string_view postureNames[] = {"", "postureAlongWithFace"};

// Somebody on foot, or on a vehicle that has a plate.
template <class Event>
void fillFeature(EventContext& ctx, json::Value data, Event& e) {
    text::copy(text::field(ctx.source.pictures->szFilePath), e.szFilePath);
    e.nRepeat = ctx.source.pictures->nRepeat;
    if constexpr (requires { e.szPlateNumber; }) data["PlateNumber"].text(e.szPlateNumber);
    e.emSex = TextToEnum(data["Sex"], SexNames);
    e.byAge = data["Age"];
    e.byCall = data["Call"];
    e.byHat = data["Hat"];
    e.byBag = data["Bag"];
    e.byUmbrella = data["Umbrella"];
    e.byGlasses = data["Glasses"];
    e.emEmotion = TextToEnum(data["Emotion"], FaceFeatureNames);
    ParseIntArray4(data["UpperBodyColor"], e.nUpperBodyColor);
    ParseIntArray4(data["LowerBodyColor"], e.nLowerBodyColor);
    ParseIntArray4(data["BoundingBox"], e.stuBoundingBox);
    const json::Value image = data["Image"];
    image["FilePath"].text(e.szImageFilePath);
    e.nImageWidth = image["Width"];
    e.nImageHeight = image["Height"];
}

void readTraceRect(json::Value item, ObjTraceRect& r) noexcept {
    constexpr ArrayReader<std::int16_t, 4, Misfit::reads> readBox;
    readBox(item["OriginalBoundingBox"], r.nOriginalBoundingBox);
    r.dbObjCaptureTime = item["ObjCaptureTime"];
}

void readPortraitGather(json::Value gather, Heap& heap, PortraitGatherInfo& r) noexcept {
    r.nInOutStatus = gather["InOutStatus"];
    r.nObjTraceRectNum = readList<readTraceRect>(gather["ObjTraceRectList"], heap, r.stuObjTraceRects);
}

void fillTrait(EventContext& ctx, json::Value data, DEV_EVENT_HUMAN_TRAIT_INFO& e) {
    readUsual(ctx, data, e);
    readOwnGroup(data, e);
    ParseAdditionalCode(data["HumanTraitExtension"], e.szAdditionalCode);
    e.emDetectObject = GetJsonIntInRange(data["DetectObject"], 0, 2, -1) + 1;
    std::uint32_t count = 0;
    e.pstuImagesEx = BuildImageInfoEx3Array(*ctx.source.pictures, ctx.heap, count);

    const json::Value human = data["HumanAttributes"], face = data["FaceAttributes"];
    readSent<ParseHumanAttributes>(human, ctx.heap, e.stuHumanAttributes);
    readSent<ParseHumanAttributesEx>(human, ctx.heap, e.stuHumanAttributesEx);
    ParseFaceAttributes(face, e.stuFaceAttributes);
    if (face.present() && face["Angle"].isNull()) // here 0 would be a face that looks ahead
        std::ranges::fill(e.stuFaceAttributes.nAngle, 999);
    e.stuFaceAttributes.nObjectID = wholeNumber(face["ObjectID"]);
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);
    ParseImageInfo(data["FaceImage"], e.stuFaceImage);
    ParseImageInfo(data["FaceSceneImage"], e.stuFaceSceneImage);
    ParseFeatureVector(data["FeatureVector"], e.stuFeatureVector);
    e.emFeatureVersion = ParseFeatureVersion(data["FeatureVersion"]);
    data["FeatureVersion"].text(e.szFeatureVersion);
    ParseFeatureVector(data["FaceFeatureVector"], e.stuFaceFeatureVector);
    e.emFaceFeatureVersion = ParseFeatureVersion(data["FaceFeatureVersion"]);
    data["FaceFeatureVersion"].text(e.szFaceFeatureVersion);

    const json::Value second = data["AlongWithFaceHumanAttributes"],
                      secondVersion = data["AlongWithFaceHumanFeatureVersion"];
    readSent<ParseHumanAttributes>(second, ctx.heap, e.stuAlongWithFaceHumanAttributes);
    readSent<ParseHumanAttributesEx>(second, ctx.heap, e.stuAlongWithFaceHumanAttributesEx);
    ParseImageInfo(data["AlongWithFaceHumanImage"], e.stuAlongWithFaceHumanImage);
    ParseImageInfo(data["AlongWithFaceHumanSceneImage"], e.stuAlongWithFaceHumanSceneImage);
    ParseFeatureVector(data["AlongWithFaceHumanFeatureVector"], e.stuAlongWithFaceHumanFeatureVector);
    e.emAlongWithFaceHumanFeatureVersion = ParseFeatureVersion(secondVersion);
    secondVersion.text(e.szAlongWithFaceHumanFeatureVersion);

    e.nCompliantMark = data["CompliantMark"];
    e.nCompliantDetailsNum = readList(data["CompliantDetails"], e.emCompliantDetails, complianceNames);
    e.nHumanPostureTypeNum = readList(data["HumanPostureType"], e.emHumanPostureTypes, postureNames);
    e.bCompliantMode = data["CompliantMode"].present();
    e.nCompliantMode = data["CompliantMode"];
    e.nAlarmCompliance = data["AlarmCompliance"];
    e.nStartSequence = data["StartSequence"];
    e.nEndSequence = data["EndSequence"];
    e.nImageLightType = GetJsonIntInRange(data["ImageLightType"], 0, 1, 0);

    data["ObjectUUID"]["uuid"].text(e.szObjectUUID);
    data["SerialUUID"].text(e.szSerialUUID);
    e.nDetectMode = data["DetectMode"];
    e.nStaffType = data["StaffType"];
    data["RoomId"].text(e.szRoomId);
    e.nUniqueID = data["UniqueID"];
    e.pstuPortraitGather = makeSent<readPortraitGather>(data["PortraitGather"], ctx.heap);
    e.nDirectionStatsResult = data["DirectionStatsResult"];
    e.nObjectID = data["ObjectID"];
    e.nEventUUID = data["EventUUID"];
    data["EventUUIDStr"].text(e.szEventUUIDStr);
    data["GMIDNumber"].text(e.szGMIDNumber);
    data["FaceKeyVersion"].text(e.szFaceKeyVersion);
    data["FaceDataHmac"].text(e.szFaceDataHmac);
    e.pstuVideoStatSummary = makeSent<ParseEventVideoStatSummary>(data["VideoStatSummary"], ctx.heap);
    data["CameraType"].text(e.szCameraType);
}

void readTrackCandidate(json::Value candidate, Heap& heap, PersonSpaceTrackCandidate& r) noexcept {
    readSent<ParsePersonInfoEx>(candidate["Person"], heap, r.stuPerson);
    r.nSimilarity = candidate["Similarity"];
}

void readTrackChannel(json::Value channel, PersonSpaceTrackChannel& r) noexcept {
    channel["ChannelCode"].text(r.szChannelCode);
    r.nCameraId = channel["CameraId"];
    r.nObjectID = channel["ObjectID"];
}

void readTrackObject(json::Value object, Heap& heap, PersonSpaceTrackObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.nFusionId = object["FusionId"];
    readList(object["TrackPoint"], r.dbTrackPoint);
    r.nCameraId = object["CameraId"];
    r.nCandidateNum = readList<readTrackCandidate>(object["Candidates"], heap, r.stuCandidates);
    ParseImageInfo(object["FaceImage"], r.stuFaceImage);
    ParseImageInfo(object["HumanImage"], r.stuHumanImage);
    object["ChannelCode"].text(r.szChannelCode);
    ParseUtcSeconds(object["UTC"], r.stuTime);
    r.nActionType = object["ActionType"];
    r.nActiveChannelNum = readList<readTrackChannel>(object["ActiveChannels"], heap, r.stuActiveChannels);
}

void fillSpaceTrack(EventContext& ctx, json::Value data, DEV_EVENT_PERSON_SPACE_TRACK_INFO& e) {
    e.nMapID = data["MapID"];
    readList<readTrackObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.nObjectNum = std::clamp<std::int32_t>(data["ObjectNum"], 0, std::size(e.stuObjects));
}

void fillRefueling(EventContext& ctx, json::Value data, DEV_EVENT_REFUELING_GUN_PERSON_INFO& e) {
    readPlaced(ctx, data, e);
    e.nObjectNum = readList<ParseLivestockObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.nType = data["Type"];
    e.nSex = data["Sex"];
    e.nAgeSeg = data["AgeSeg"];
}

const EventRow rows[] = {
    event<fillFeature<DEV_EVENT_PERSON_FEATURE_INFO>>("PersonFeature"),
    event<fillFeature<DEV_EVENT_NON_MOTOR_FEATURE_INFO>>("NonMotorFeature"),
    event<fillTrait>("HumanTrait"),
    event<readUsual<DEV_EVENT_KU_HEAD_DETECTION_INFO>>("KuHeadDetection"),
    event<fillRefueling>("RefuelingGunPerson"),
    event<fillSpaceTrack>("PersonSpaceTrack"),
};

} // namespace

extern const EventFamily person = {rows};

} // namespace devcodec
