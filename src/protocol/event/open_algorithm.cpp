// Algorithms that are loaded onto a device, and tasks that are put together of them.

#include "protocol/event/blocks.h"
#include "protocol/event/walk.h"
#include "protocol/names/event_names.h"
#include "utils/log.h"

#include <devcodec/event/open_algorithm.h>

#include <algorithm>
#include <iterator>

namespace devcodec {

namespace {

// Open data -------------------------------------------------------------------------------------------------
//
// "OpenData" is the "Data" of another event, that of a rule. "RuleType" is its name.

constexpr std::string_view directionNames[] = {"", "LeftToRight", "RightToLeft", "Both"};
constexpr std::string_view soundNames[] = {
    "", "AudioCry", "AudioAlarm", "AudioGunshot", "AudioExplosion", "AudioScream", "AudioCrashingGlass"};

void fillObjectNumber(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_NUM_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.nNumber = data["Number"];
    ParseImageInfoWithSnapTime(data["Image"], e.stuImage);
    e.nThreshold = data["Threshold"];
    const json::Value project = data["ZUPK"], counts = project["Counts"];
    e.nProjectEventType = project["EventType"];
    e.nBlackBucketNum = counts["BlackBucket"];
    e.nMaterialBagNum = counts["MaterialBag"];
    project["ExtraInfo"].text(e.szExtraInfo);
    project["CameraChannelId"].text(e.szCameraChannelId);
    project["CameraDeviceId"].text(e.szCameraDeviceId);
}

void readAttrMap(json::Value map, StatAttrMapInfo& r) noexcept {
    r.nAttrTypeID = map["AttrTypeID"];
    r.nValueID = map["ValueID"];
    map["AttrType"].text(r.szAttrType);
    map["Value"].text(r.szValue);
}

void readStatAttribute(json::Value attribute, StatAttributeInfo& r) noexcept {
    r.nNumber = attribute["Number"];
    r.nAttrMapNum = readList<readAttrMap>(attribute["AttrMap"], r.stuAttrMap);
}

void readStatDetail(json::Value detail, StatDetailInfo& r) noexcept {
    detail["Type"].text(r.szType);
    r.nTypeID = detail["TypeID"];
    r.nNumber = detail["Number"];
    r.nAttributeNum = readList<readStatAttribute>(detail["Attribute"], r.stuAttributes);
}

// The structure takes 65 MB, of which only what is written takes memory.
void fillStatistics(EventContext& ctx, json::Value data, NET_DEV_EVENT_CROSSLINE_STAT_INFO& e) {
    readUsual(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.emDirection = TextToEnum(data["Direction"], directionNames);
    e.nNumber = data["Number"];
    e.nStatDetailNum = readList<readStatDetail>(data["StatDetail"], e.stuStatDetails);
}

void fillSound(EventContext& ctx, json::Value data, NET_DEV_EVENT_AUDIO_MUTATION_INFO& e) {
    readUsual(ctx, data, e);
    data["Name"].text(e.szSoundName);
    ParseTimeText(data["StartTime"], e.stuStartTime);
    e.nACK = data["ACK"];
    e.emType = TextToEnum(data["Type"], soundNames);
    e.fMaxEnergyValue = data["MaxEnergyValue"];
    e.fMinEnergyValue = data["MinEnergyValue"];
    e.fAverageEnergyValue = data["AverageEnergyValue"];
}

void fillSample(EventContext&, json::Value data, NET_DEV_EVENT_AUDIO_SAMPLE_INFO& e) {
    ParseTimeText(data["StartTime"], e.stuStartTime);
    ParseTimeText(data["EndTime"], e.stuEndTime);
    data["AudioRtsp"].text(e.szAudioRtsp);
    data["AudioDownload"].text(e.szAudioDownload);
}

// Devices send these only as open data ...
const EventRow openRows[] = {
    event<fillObjectNumber>("ObjectNumDetection"),
    event<fillStatistics>("CrossLineStat"),
    event<fillStatistics>("RegionNumStat"),
    event<fillSound>("AudioMutation"),
    event<fillSample>("AudioSample"),
};
// ... and these also by themselves.
constexpr EventCode openEvents[] = {"CrossLineDetection", "CrossRegionDetection", "StayDetection",
                                    "WanderDetection",    "AnythingDetect",       "GenealAttitude",
                                    "TargetProportion",   "OpenAlgArrange"};

const EventRow* openRow(std::uint32_t code) noexcept {
    const auto* row = std::ranges::find(openRows, code, &EventRow::code);
    if (row != std::end(openRows)) return row;
    return std::ranges::find(openEvents, code, &EventCode::code) != std::end(openEvents) ? eventRow(code)
                                                                                         : nullptr;
}

void* makeOpenData(EventContext& ctx, json::Value data) {
    const std::string_view type = data["RuleType"].str();
    const std::uint32_t code = GetEventCodeByName(type);
    const EventRow* row = openRow(code);
    if (!row || !row->fill) {
        log::error()("An open algorithm found an event of the unknown type %s (code 0x%x)",
                     std::string(type).c_str(), code);
        return nullptr;
    }
    const json::Value open = data["OpenData"];
    EventSource source = ctx.source;
    source.stuFileInfo = {};
    readGroup(open, source.stuFileInfo);
    EventContext inner{source, ctx.heap, ctx.event, open, code};
    inner.header.nChannelID = 0;
    ParseEventHead(open, inner.header);
    void* structure = ctx.heap.bytes(row->size);
    return structure && row->fill(inner, structure) ? structure : nullptr;
}

// Events ----------------------------------------------------------------------------------------------------

void readAttribute(json::Value attribute, OpenIntelliAttributeInfo& r) noexcept {
    attribute["AttrTypeName"].text(r.szAttrTypeName);
    attribute["AttrValueName"].text(r.szAttrValueName);
}

void readOpenObject(json::Value object, OpenIntelliObjectInfo& r) noexcept {
    r.nObjectId = object["ObjectId"];
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    object["ObjectTypeName"].text(r.szObjectTypeName);
    r.nAttributeNum = readList<readAttribute>(object["ObjectAttribute"], r.stuAttributes);
}

void fillOpenIntelli(EventContext& ctx, json::Value data, DEV_EVENT_OPEN_INTELLI_INFO& e) {
    data["OpenCode"].text(e.szOpenCode);
    data["OpenName"].text(e.szOpenName);
    data["RuleType"].text(e.szRuleType);
    e.pstuOpenData = makeOpenData(ctx, data);
    e.nObjectNum = readList<readOpenObject>(data["Objects"], e.stuObjects);
    e.nAlarmId = data["UserData"]["AlarmId"];
    copyCamera(ctx, e);
}

template <class Event>
void fillFound(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.stuSceneImage.nIndexInData = indexInData(data["SceneImage"]);
}

void fillProportion(EventContext& ctx, json::Value data, NET_DEV_EVENT_TARGET_PROPORTION_INFO& e) {
    fillFound(ctx, data, e);
    e.fRatio = data["Ratio"];
    e.nLevel = data["Level"];
}

void readNodeDetail(json::Value node, NET_INTELLI_TASK_NODE_DETAIL& r) noexcept {
    node["Name"].text(r.szName);
    r.bOccur = node["Occur"].flag();
}

void readNode(json::Value node, Heap& heap, NET_INTELLI_TASK_LINK_NODE& r) noexcept {
    node["Class"].text(r.szClass);
    node["Code"].text(r.szCode);
    r.nEventUUID = node["EventUUID"];
    r.nUTC = node["UTC"];
    r.nSceneImageIndexInData = indexInData(node["SceneImage"]);
    r.nChannel = node["Channel"];
    r.pstuDetail = makeAlways<readNodeDetail>(node, heap);
}

void fillTask(EventContext& ctx, json::Value data, DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO& e) {
    e.nAlarmID = data["AlarmID"];
    const json::Value flow = data["FlowTaskInfo"];
    flow["FlowID"].text(e.szFlowID);
    flow["FlowName"].text(e.szFlowName);
    e.nLinkNodeNum = readList<readNode>(flow["LinkNode"], ctx.heap, e.stuLinkNodes);
}

const EventRow rows[] = {
    event<fillOpenIntelli>("OpenIntelli"),
    event<fillProportion>("TargetProportion"),
    event<fillFound<NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO>>("OpenAlgArrange"),
    event<fillTask>("IntelliTaskCustomEvent"),
};

} // namespace

extern const EventFamily openAlgorithm = {rows};

} // namespace devcodec
