// Objects that cross a line, and objects that enter, leave or stay in a region.

#include "protocol/convert/boat.h"
#include "protocol/convert/human.h"
#include "protocol/event/blocks.h"
#include "protocol/event/families.h"

#include <devcodec/event/crossing.h>

namespace devcodec {

namespace {

constexpr std::string_view lineDirectionNames[] = {"LeftToRight", "RightToLeft"};
constexpr std::string_view upDownNames[] = {"", "UpGoing", "DownGoing"};
constexpr std::string_view regionDirectionNames[] = {"Enter", "Leave", "Appear", "Disappear"};
constexpr std::string_view regionActionNames[] = {"Appear", "Disappear", "Inside", "Cross"};
constexpr std::string_view regionEventNames[] = {"", "BoatGlobal", "BoatDetail", "AisInfo", "BoatCombined"};
constexpr std::string_view reviewModeNames[] = {"", "TrackingMode", "VideoMode"};

std::int32_t orUnknown(json::Value value) noexcept {
    return value.present() ? static_cast<std::int32_t>(value.u32()) : -1;
}

// What lines and regions share.
template <class Event>
void readCrossing(EventContext& ctx, json::Value data, Event& e) {
    const json::Value ruleID = data["RuleID"], presetID = data["PresetID"];
    e.nRuleID = ruleID.present() ? ruleID : data["RuleId"];
    e.nPresetID = presetID;
    e.nSignedPresetID = presetID;
    data["PresetName"].text(e.szPresetName);
    e.emClass = ParseSceneClass(data["Class"]);
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
    e.nHumanNum = readList<ParseHumanWithAttributes>(data["Humans"], ctx.heap, e.stuHumans);
    e.nBoatObjectNum = readList<ParseBoatObject>(data["BoatObjects"], ctx.heap, e.stuBoatObjects);

    ReadIntArray3(data["Position"], e.nPosition);
    e.nVisibleHFOV = data["VisibleHFOV"];
    e.nVisibleVFOV = data["VisibleVFOV"];
    e.nCurChannelHFOV = data["CurChannelHFOV"];
    e.nCurChannelVFOV = data["CurChannelVFOV"];
    readScenePictures(ctx, e);
    e.nHumanImageIndexInData = indexInData(data["HumanImage"]);
    e.nFaceImageIndexInData = indexInData(data["FaceImage"]);
    e.nFaceSceneImageIndexInData = indexInData(data["FaceSceneImage"]);

    e.bMisReport = data["MisReport"].flag();
    e.nSecondEvaluation = data["SecondEvaluation"];
    e.nSceneType = data["SceneType"];
    e.nLoadingStatus = data["LoadingStatus"];
    e.nLinkAlarmID = data["LinkAlarmID"];
    e.nConfidence = data["Confidence"];
    data["LinkArea"].text(e.szLinkArea);
    data["ObjectUUID"]["uuid"].text(e.szObjectUUID);
    data["MachineID"].text(e.szMachineID);
    data["MachineName"].text(e.szMachineName);
    if constexpr (requires { e.szEventLongID; }) data["Extension"]["EventLongID"].text(e.szEventLongID);
}

template <class Event>
void readCrossLine(EventContext& ctx, json::Value data, Event& e) {
    readCrossing(ctx, data, e);
    e.nDetectLineNum = ParsePointArray16(data["DetectLine"], e.stuDetectLine);
    e.byDirection = TextToEnumNoCase(data["Direction"], lineDirectionNames);
    e.emUpDownGoing = TextToEnum(data["UpDownGoing"], upDownNames, UnknownWord::pastEnd);
    e.nLevel = orUnknown(data["Level"]);
    e.nCarMirrorStatus = orUnknown(data["CarMirrorStatus"]);
    e.nCarLightStatus = orUnknown(data["CarLightStatus"]);
}

void fillCrossLine(EventContext& ctx, json::Value data, DEV_EVENT_CROSSLINE_INFO& e) {
    readCrossLine(ctx, data, e);
    readSent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
}

// This form is for its objects: without memory for them there is no event.
bool fillCrossLineObjects(EventContext& ctx, json::Value data, DEV_EVENT_CROSSLINE_INFO_EX& e) {
    readCrossLine(ctx, data, e);
    e.fPTS = data["PTS"];
    readSent<ParseMsgObjectEx>(data["Object"], ctx.heap, e.stuObject);
    const json::Value objects = data["Objects"];
    e.pstuObjects = makeList<ParseMsgObjectEx>(objects, ctx.heap, e.nObjectNum);
    return e.pstuObjects || !objects.isArray() || objects.size() == 0;
}

void readProjectRecord(EventContext& ctx, json::Value project, DEV_EVENT_CROSSREGION_INFO& e) {
    if (project.present()) e.pstuZUPK = ctx.heap.make<ZUPKInfo>();
    if (!e.pstuZUPK) return;
    constexpr std::int32_t crossRegion = 120;
    readProject(ctx, *e.pstuZUPK);
    e.pstuZUPK->nEventType = crossRegion;
    e.pstuZUPK->nCount = project["Counts"]["PersonNum"];
}

void fillCrossRegion(EventContext& ctx, json::Value data, DEV_EVENT_CROSSREGION_INFO& e) {
    readCrossing(ctx, data, e);
    e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
    e.nTracksNum = readTaken<readTrack>(data["Tracks"], e.stuTracks);
    e.byDirection = TextToEnumNoCase(data["Direction"], regionDirectionNames);
    e.byActionType = TextToEnumNoCase(data["Action"], regionActionNames);
    e.emEventType = TextToEnum(data["EventType"], regionEventNames);
    data["RealEventType"].text(e.szRealEventType);
    e.emReviewMode = TextToEnum(data["ReviewMode"], reviewModeNames);
    data["LinkTargetUUID"].text(e.szLinkTargetUUID);

    readVehicle(ctx, data, e);
    readSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap, e.stuTrafficCar);
    e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(data["Object"], ctx.heap);
    e.emTriggerType = GetJsonIntInRange(data["TriggerType"], 0, 2, -1);
    e.nSequence = GetJsonIntInRange(data["Sequence"], 0, 1, -1);
    e.nVehicleCount = data["VehicleCount"];

    // The lists that the event has in its heap are as long as those in the event.
    const json::Value objects = data["Objects"], cargo = data["Custom"]["CargoChannelInfo"];
    int made = 0;
    e.nObjectNum = readList<ParseMsgObject>(objects, ctx.heap, e.stuObjects);
    e.pstuObjectsEx2 = makeList<ParseMsgObjectEx2>(objects, ctx.heap, made, e.nObjectNum);
    e.pstuAisFuseObjects =
        makeList<ParseAisFuseObject>(data["BoatObjects"], ctx.heap, made, e.nBoatObjectNum);
    e.nCargoChannelNum = cargo.size(std::size(e.fCargoChannelInfo));
    for (int i = 0; i < e.nCargoChannelNum; ++i) e.fCargoChannelInfo[i] = cargo[i];

    ReadIntArray3(data["AbsPosition"], e.nAbsPosition);
    e.nHFovValue = data["HFovValue"];
    e.dbFocusPosition = data["FocusPosition"];
    readProjectRecord(ctx, data["ZUPK"], e);
}

const EventRow rows[] = {
    event<fillCrossLine>(0x2), event<fillCrossRegion>(0x3),
    event<fillCrossLineObjects>(0x151), // of the first: see the walk
};

} // namespace

const EventFamily crossing = {rows};

} // namespace devcodec
