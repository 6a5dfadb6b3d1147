// Objects that a camera found, searched for or saw change, and how much of a region they take.

#include "protocol/event/blocks.h"

#include <devcodec/event/objects.h>

namespace devcodec {

namespace {

// Apart from the template of this name in the file on object states, which also stores the
// algorithm. Unnamed namespaces keep the two separate.
void fillObjects(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.pstuObjects = makeList<ParseMsgObjectEx>(data["Objects"], ctx.heap, e.nObjectNum);
}

void fillCounterfeit(EventContext& ctx, json::Value data, NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    // The regions go into an array inside the event, so no heap is passed; the number of entries
    // filled is returned and kept.
    e.nDetectRegionNum = readList<ParseUIntArray2>(data["DetectRegion"], e.stuDetectRegion);
    data["Direction"].text(e.szDirection);
    data["Action"].text(e.szAction);
    e.nEventSeq = data["EventSeq"];
}

// What the algorithm is called that found the objects, and what it looks for.
template <class Event>
void readFound(EventContext& ctx, json::Value data, Event& e) {
    // The fields common to these events come first, then the algorithm. The two conditional lines
    // let structs without an object type or its ID use the same reader.
    readUsual(ctx, data, e);
    e.nAlgId = data["AlgId"];
    data["AlgName"].text(e.szAlgName);
    if constexpr (requires { e.szObjectType; }) data["ObjectType"].text(e.szObjectType);
    if constexpr (requires { e.nObjectTypeID; }) e.nObjectTypeID = data["ObjectTypeID"];
}

void fillSameObjects(EventContext& ctx, json::Value data, DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO& e) {
    readFound(ctx, data, e);
    readSent<ParseImageInfo>(data["Image"], ctx.heap, e.stuImage);
}

void fillSameObjectCount(EventContext& ctx, json::Value data, DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO& e) {
    // Must run before the next line, which corrects a time that the shared readers have filled in.
    readFound(ctx, data, e);
    e.stuExtension.stuRealUTC.millisecond = 0; // UTCMS belongs to UTC alone here
    const json::Value image = data["Image"], counts = data["ZUPK"]["Counts"];
    ParseImageInfo(image, e.stuImage);
    // Follows ParseImageInfo, which was handed the whole record and could otherwise replace this
    // index.
    e.stuImage.nIndexInData = static_cast<std::int32_t>(image["IndexInData"].u32()); // 0 without one
    e.nCount = data["Count"];
    e.nThreshold = data["Threshold"];
    readProject(ctx, e);
    e.nBlackBucket = counts["BlackBucket"];
    e.nMaterialBag = counts["MaterialBag"];
}

// The defect list comes last because its check returns early; a field read after it would be
// skipped for events without a list.
void fillProportion(EventContext& ctx, json::Value data, DEV_EVENT_REGION_PROPORTION_DETECTION_INFO& e) {
    readFound(ctx, data, e);
    e.nRatio = data["Ratio"];
    e.nAlarmMode = data["AlarmMode"];
    e.nTriggerType = data["TriggerType"];
    e.nAlarmType = data["AlarmType"];
    data["RegionProportionType"].text(e.szRegionProportionType);

    const json::Value defects = data["DefectType"];
    // Without a proper list, the pointer and the count are left as they were.
    if (!defects.present() || !defects.isArray()) return;
    // At most 256 types are taken: of 300 sent, the last 44 are dropped.
    const int count = defects.size(256);
    e.pnDefectTypes = ctx.heap.make<std::int32_t>(std::max(count, 1)); // an empty list has its pointer too
    // If the memory could not be had, the count becomes 0, so the loop below doesn't touch the
    // null pointer and a receiver sees an empty list.
    e.nDefectTypeNum = e.pnDefectTypes ? count : 0;
    for (int i = 0; i < e.nDefectTypeNum; ++i) e.pnDefectTypes[i] = defects[i];
}

void fillCorrelation(EventContext& ctx, json::Value data, DEV_EVENT_RULE_CORRELATION_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.nAlarmID = data["AlarmID"];
}

// ObjectChangeDetection needs nothing beyond readFound, so its row names the template directly.
const EventRow rows[] = {
    event<fillObjects>("ObjectDetection"),
    event<fillCounterfeit>("AntiCounterfeit"),
    event<fillSameObjects>("SameObjectSearchDetect"),
    event<fillSameObjectCount>("SameObjectSearchCount"),
    event<fillProportion>("RegionProportionDetection"),
    event<readFound<DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO>>("ObjectChangeDetection"),
    event<fillCorrelation>("RuleCorrelationAlarm"),
};

} // namespace

extern const EventFamily objects = {rows};

} // namespace devcodec
