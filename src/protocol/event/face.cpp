// Faces that a camera found, and faces that it recognised.

#include "protocol/convert/face.h"

#include "protocol/convert/candidate.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/face.h>

#include <algorithm>

namespace devcodec {

namespace {

constexpr std::int32_t cannotTell = 999;

std::uint32_t detectStatus(json::Value status) noexcept {
    const std::int32_t number = status.present() ? status.i32() : -1;
    return number >= 0 && number <= 2 ? static_cast<std::uint32_t>(number) + 1 : 0;
}

void readDetectedFace(json::Value face, FaceDetectFace& r) noexcept {
    r.nObjectID = face["ObjectID"];
    face["ObjectType"].text(r.szObjectType);
    r.nRelativeID = face["nRelativeID"]; // called so
    ReadIntArray4(face["BoundingBox"], r.stuBoundingBox);
    LongPoint(face["Center"], r.stuCenter);
}

void readFaceInfoEx(json::Value face, NET_FACE_INFO_EX& r) noexcept {
    r.emGlass = GetJsonIntInRange(face["Glass"], 1, 4, 0);
    r.emHat = GetJsonIntInRange(face["Hat"], 1, 7, 0);
    r.emMask = ParseFaceState(face["Mask"]);
}

void readFeatureAlarm(json::Value alarm, FaceFeatureAlarm& r) noexcept {
    alarm["AlarmMode"].text(r.szAlarmMode);
}

FaceDetectionExtInfo* makeExtInfo(EventContext& ctx, json::Value data) noexcept {
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    auto* r = ctx.heap.make<FaceDetectionExtInfo>();
    if (!r) return nullptr;
    text::copy(text::field(pictures.szFilePath), r->szFilePath);
    text::copy(text::field(pictures.szEventUUID), r->szEventUUID);
    r->nEventUUID = data["EventUUID"];
    data["SourceID"].text(r->szSourceID);
    data["ElevatorFloor"].text(r->szElevatorFloor);
    return r;
}

void fillDetection(EventContext& ctx, json::Value data, DEV_EVENT_FACE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["Address"].text(e.szAddress);
    text::copy(text::field(ctx.source.pictures->szCameraID), e.szCameraID);

    readFace(data, e);
    readFaceTemperature(data, e);
    e.emHat = GetJsonIntInRange(data["Hat"], 1, 7, 0);
    e.emDetectStatus = detectStatus(data["DetectStatus"]);
    std::ranges::fill(e.nAngle, cannotTell);
    if (const json::Value angle = data["Angle"]; angle.present() && angle.isArray())
        ReadIntArray3(angle, e.nAngle);
    const json::Value object = data["Object"], faces = data["Faces"];
    e.dbSpeed = object["Speed"];
    e.nOriginalWidth = object["OriginalSize"]["Width"];
    e.nOriginalHeight = object["OriginalSize"]["Height"];

    e.nFacesNum = readList<readDetectedFace>(faces, ctx.heap, e.stuFaces);
    for (int i = 0; i < e.nFacesNum; ++i) readFaceStates(faces[i], e);
    int extended = 0; // nFacesNum, or 0 when there is no memory for them
    e.pstuFaceInfoEx = makeList<readFaceInfoEx>(faces, ctx.heap, extended, std::size(e.stuFaces));

    data["UID"].text(e.szUID);
    ParseFeatureVector(data["FeatureVector"], e.stuFeatureVector);
    data["FeatureVersion"].text(e.szFeatureVersion);
    e.pstuFeatureAlarm = makeList<readFeatureAlarm>(data["FeatureAlarm"], ctx.heap, e.nFeatureAlarmNum);
    data["GMIDNumber"].text(e.szGMIDNumber);
    data["FaceKeyVersion"].text(e.szFaceKeyVersion);
    data["FaceDataHmac"].text(e.szFaceDataHmac);
    e.pstuGPS = makeSent<ParseGpsInfo>(data["GPS"], ctx.heap);
    e.pstuExtInfo = makeExtInfo(ctx, data);
}

// An item that is null takes no place.
void readCandidates(json::Value candidates, Heap& heap, DEV_EVENT_FACE_RECOGNITION_INFO& e) noexcept {
    const int size = candidates.isArray() ? candidates.size(std::size(e.stuCandidates)) : 0;
    int count = 0;
    for (int i = 0; i < size; ++i) {
        if (candidates[i].isNull()) continue;
        ParseFaceCandidate(candidates[i], heap, e.stuCandidates[count]);
        ParseFaceCandidateEx(candidates[i], heap, e.stuCandidatesEx[count]);
        ++count;
    }
    e.nCandidateNum = e.nCandidateExNum = count;
}

void readInfoEx(json::Value data, FaceRecognitionInfoEx& r) noexcept {
    data["GMIDNumber"].text(r.szGMIDNumber);
    data["FaceKeyVersion"].text(r.szFaceKeyVersion);
    data["FaceDataHmac"].text(r.szFaceDataHmac);
    data["CameraType"].text(r.szCameraType);
    r.bFaceFgeEnable = data["FaceFgeEnable"].flag();
}

// The older layouts have all of them in the heap.
template <class Event>
void readCandidates(json::Value candidates, Heap& heap, Event& e) noexcept {
    e.pstuCandidates = makeList<ParseFaceCandidateEx>(candidates, heap, e.nCandidateNum);
}

template <class Event>
void fillRecognition(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    const json::Value object = data["Object"], passerby = data["Passerby"], custom = data["Custom"];
    object["SerialUUID"].text(e.szSerialUUID);
    object["ObjectUUID"]["uuid"].text(e.szObjectUUID);
    readCandidates(data["Candidates"], ctx.heap, e);
    readSent<ParseFaceDataEx>(data["Face"], ctx.heap, e.stuFaceData);
    data["UID"].text(e.szUID);
    ParseFeatureVector(data["FeatureVector"], e.stuFeatureVector);
    data["FeatureVersion"].text(e.szFeatureVersion);
    e.emDetectStatus = detectStatus(data["DetectStatus"]);

    e.bGlobalScene = data["IsGlobalScene"].flag();
    ParsePersonImageInfo(data["ImageInfo"], ctx.heap, e.stuImageInfo);
    ParseImageInfo(data["ThumImage"], e.stuThumImage);
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);
    text::copy(text::field(ctx.source.pictures->szCameraID), e.szCameraID);

    passerby["UID"].text(e.szPasserbyUID);
    passerby["GroupID"].text(e.szPasserbyGroupID);
    passerby["GroupName"].text(e.szPasserbyGroupName);
    e.nStayTime = data["StayTime"];
    e.nStayEvent = plusOne(data["StayEvent"]);
    e.nWanderEvent = plusOne(data["WanderEvent"]);

    data["Address"].text(e.szAddress);
    e.stuCustomGPS = e.stuGPS;
    custom["PTZInfo"]["PresetName"].text(e.szPresetName);
    e.nPresetNumber = custom["PTZInfo"]["PresetNumber"];
    custom["PlateNumber"].text(e.szPlateNumber);
    e.bIsAlarm = custom["IsAlarm"].flag();

    e.nPerFlag = numberOr(data["PerFlag"], -1);
    e.bDuplicateRemove = data["IsDuplicateRemove"].flag();
    e.nAbTrainCondition = data["AbTrainCondition"];
    e.nMode = data["Mode"];
    e.bHighFrequencyAlarm = data["IsHighFrequencyAlarm"].flag();
    if (e.bHighFrequencyAlarm) data["FrequencyAlarmName"].text(e.szFrequencyAlarmName);
    data["SubCode"].text(e.szSubCode);
    e.nRegionCode = data["RegionCode"];
    e.nEventUUID = data["EventUUID"];
    e.nRecognitionType = numberOr(data["RecognitionType"], -1);
    e.pstuInfoEx = makeAlways<readInfoEx>(data, ctx.heap);
}

void fillCandidates(EventContext& ctx, json::Value data, DEV_EVENT_FACE_RECOGNITION_INFO_V2& e) {
    readCandidates(data["Candidates"], ctx.heap, e);
    readObject(data["Object"], ctx.heap, e.stuObject);
}

const EventRow rows[] = {event<fillDetection>("FaceDetection"),
                         event<fillRecognition<DEV_EVENT_FACE_RECOGNITION_INFO>>("FaceRecognition")};
const EventRow olderRows[] = {event<fillRecognition<DEV_EVENT_FACE_RECOGNITION_INFO_V1>>("FaceRecognition"),
                              event<fillCandidates>("FaceRecognition")};

} // namespace

extern const EventFamily face = {rows};
extern const EventFamily olderFaceRecognition = {olderRows}; // by variant, from 1 on

} // namespace devcodec
