// Objects that cross a line, a fence or a railing, and objects that enter, leave or stay in a region.

#include "protocol/convert/boat.h"
#include "protocol/convert/human.h"
#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/crossing.h>

namespace devcodec {

namespace {

constexpr std::string_view lineDirectionNames[] = {"LeftToRight", "RightToLeft"};
constexpr std::string_view upDownNames[] = {"", "UpGoing", "DownGoing"};
constexpr std::string_view regionDirectionNames[] = {"Enter", "Leave", "Appear", "Disappear"};
constexpr std::string_view regionEventNames[] = {"", "BoatGlobal", "BoatDetail", "AisInfo", "BoatCombined"};
constexpr std::string_view reviewModeNames[] = {"", "TrackingMode", "VideoMode"};

// What lines and regions share.
template <class Event>
void readCrossing(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    if (data["RuleID"].isNull()) e.nRuleID = data["RuleId"];
    e.nSignedPresetID = data["PresetID"];
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
    e.nHumanNum = readList<ParseHumanWithAttributes>(data["Humans"], ctx.heap, e.stuHumans);
    e.nBoatObjectNum = readList<ParseBoatObject>(data["BoatObjects"], ctx.heap, e.stuBoatObjects);

    ReadIntArray3(data["Position"], e.nPosition);
    e.nVisibleHFOV = data["VisibleHFOV"];
    e.nVisibleVFOV = data["VisibleVFOV"];
    e.nHumanImageIndexInData = indexInData(data["HumanImage"]);
    e.nFaceImageIndexInData = indexInData(data["FaceImage"]);
    e.nFaceSceneImageIndexInData = indexInData(data["FaceSceneImage"]);

    e.nSceneType = data["SceneType"];
    e.nLoadingStatus = data["LoadingStatus"];
    e.nLinkAlarmID = data["LinkAlarmID"];
    e.nConfidence = data["Confidence"];
    data["LinkArea"].text(e.szLinkArea);
    data["ObjectUUID"]["uuid"].text(e.szObjectUUID);
    data["MachineID"].text(e.szMachineID);
    data["MachineName"].text(e.szMachineName);
}

template <class Event>
void readCrossLine(EventContext& ctx, json::Value data, Event& e) {
    readCrossing(ctx, data, e);
    e.nDetectLineNum = ParsePointArray16(data["DetectLine"], e.stuDetectLine);
    e.byDirection = TextToEnumNoCase(data["Direction"], lineDirectionNames);
    e.emUpDownGoing = TextToEnum(data["UpDownGoing"], upDownNames, UnknownWord::pastEnd);
    e.nLevel = numberOr<std::uint32_t>(data["Level"], -1);
    e.nCarMirrorStatus = numberOr<std::uint32_t>(data["CarMirrorStatus"], -1);
    e.nCarLightStatus = numberOr<std::uint32_t>(data["CarLightStatus"], -1);
}

// This form is for its objects: without memory for them there is no event.
bool fillCrossLineObjects(EventContext& ctx, json::Value data, DEV_EVENT_CROSSLINE_INFO_EX& e) {
    readCrossLine(ctx, data, e);
    e.fPTS = data["PTS"];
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
    e.nTracksNum = readTaken<readTrack>(data["Tracks"], e.stuTracks);
    e.byDirection = TextToEnumNoCase(data["Direction"], regionDirectionNames);
    e.byActionType = TextToEnumNoCase(data["Action"], BorderActionNames);
    e.emEventType = TextToEnum(data["EventType"], regionEventNames);
    data["RealEventType"].text(e.szRealEventType);
    e.emReviewMode = TextToEnum(data["ReviewMode"], reviewModeNames);
    data["LinkTargetUUID"].text(e.szLinkTargetUUID);

    e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(data["Object"], ctx.heap);
    e.nSequence = GetJsonIntInRange(data["Sequence"], 0, 1, -1);
    e.nVehicleCount = data["VehicleCount"];

    // The lists that the event has in its heap are as long as those in the event.
    const json::Value objects = data["Objects"];
    int made = 0;
    e.pstuObjectsEx2 = makeList<ParseMsgObjectEx2>(objects, ctx.heap, made, e.nObjectNum);
    e.pstuAisFuseObjects =
        makeList<ParseAisFuseObject>(data["BoatObjects"], ctx.heap, made, e.nBoatObjectNum);
    e.nCargoChannelNum = readList(data["Custom"]["CargoChannelInfo"], e.fCargoChannelInfo);

    ReadIntArray3(data["AbsPosition"], e.nAbsPosition);
    e.nHFovValue = data["HFovValue"];
    e.dbFocusPosition = data["FocusPosition"];
    readProjectRecord(ctx, data["ZUPK"], e);
}

void fillInRegion(EventContext& ctx, json::Value data, DEV_EVENT_INREGIONDETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nTrackNum = readTaken<readTrack>(data["Tracks"], e.stuTracks);
}

void fillCrossFence(EventContext& ctx, json::Value data, DEV_EVENT_CROSSFENCEDETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nUpstairsLineNum = ParsePointArray16(data["UpstairsLine"], e.stuUpstairsLine);
    e.nDownstairsLineNum = ParsePointArray16(data["DownstairsLine"], e.stuDownstairsLine);
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
    e.byDirection = TextToEnumNoCase(data["Direction"], lineDirectionNames);
}

void fillNonMotor(EventContext& ctx, json::Value data, DEV_EVENT_NON_MOTOR_ENTRYING_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<ParseNonMotorObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.pstuObject = makeSent<ParseNonMotorObject>(data["Object"], ctx.heap);
}

void readRailingObject(json::Value object, RailingObject& r) noexcept {
    object["ObjectType"].text(r.szObjectType);
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    r.nObjectID = object["ObjectID"];
}

void fillRailingPass(EventContext& ctx, json::Value data, DEV_EVENT_RAILING_PASS_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nCount = data["Count"];
    readList<LoosePointUnsigned>(data["DetectLine"], ctx.heap, e.stuDetectLine);
    e.nObjectNum = readList<readRailingObject>(data["Objects"], ctx.heap, e.stuObjects);
}

void fillCart(EventContext& ctx, json::Value data, DEV_EVENT_CROSS_REGION_SCART_INFO& e) {
    readUsual(ctx, data, e);
    data["Name"].text(e.szEventName);
}

const EventRow rows[] = {
    event<readCrossLine<DEV_EVENT_CROSSLINE_INFO>>("CrossLineDetection"),
    event<fillCrossRegion>("CrossRegionDetection"),
    event<fillInRegion>("InRegionDetection"),
    event<fillCrossFence>("CrossFenceDetection"),
    event<fillCrossLineObjects>(crossLineObjects),
    event<fillNonMotor>("NonMotorEntrying"),
    event<readUsual<DEV_EVENT_FIRE_LINE_DETECTION_INFO>>("FireLineDetection"),
    event<readUsual<DEV_EVENT_REGION_DEFENSE_DETECTION_INFO>>("RegionDefenseDetection"),
    event<fillRailingPass>("RailingPassDetection"),
    event<fillCart>("CrossRegionSCart"),
    event<fillCart>("CrossLineSCart"),
};

} // namespace

extern const EventFamily crossing = {rows};

} // namespace devcodec
