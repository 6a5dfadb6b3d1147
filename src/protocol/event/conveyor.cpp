// Conveyor belts: blocked, empty or running off, which way they run, and what lies on them.

#include "protocol/event/blocks.h"

#include <devcodec/event/conveyor.h>

namespace devcodec {

namespace {

constexpr std::string_view articleNames[] = {"",     "AnchorRod", "Wood", "Wire",
                                             "Bulk", "Steelbar",  "Rope", "Ironblock"};

constexpr std::string_view movementNames[] = {"", "SthToNth", "NthToSth", "MoveToStop", "StopToMove"};

void fillBulk(EventContext& ctx, json::Value data, DEV_EVENT_CONVEYER_BELT_BULK_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nDetectLineNum = readList<ExactPoint>(data["DetectLine"], ctx.heap, e.stuDetectLine);
    e.nSizeFilterThreshold = data["SizeFilterThreshold"];
    e.nConveyorBeltWidth = data["ConveyorBeltWidth"];
    e.nBulkEventCount = data["BulkEventCount"];
}

void fillNonLoad(EventContext& ctx, json::Value data, DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.emEventDataType = TextToEnum(data["EventDataType"], RealOrAlarmNames);
    e.fLoadingRate = data["LoadingRate"];
}

void fillRunOff(EventContext& ctx, json::Value data, DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nWarningThreshold = data["WarningThreshold"];
    e.nDowntimeThreshold = data["DowntimeThreshold"];
    e.nAlarmType = data["AlarmType"];
    e.nRunOffFlag = data["RunOffFlag"]; // devices spell it in two ways
    e.nRunOffEventCount = data["RunOffEventCount"];
    e.fRunoffRate = data["RunoffRate"];
    e.nRunoffDirection = data["RunoffDirection"];
}

void fillCoalRatio(EventContext& ctx, json::Value data, DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO& e) {
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ParseUIntArray2>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    e.fCoalData = data["CoalData"];
    e.nAlarmOutMode = data["AlarmOutMode"];
}

void fillArticle(EventContext& ctx, json::Value data, DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.emArticleType = TextToEnum(data["ArticleType"], articleNames);
    e.nArticleEventCount = data["ArticleEventCount"];
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum);
}

// Which way the belt runs.
template <class Event>
void fillDirection(EventContext& ctx, json::Value data, Event& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    ParseImageInfoWithPath(data["SceneImage"], e.stuSceneImage);
}

void fillStatus(EventContext& ctx, json::Value data, NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO& e) {
    fillDirection(ctx, data, e);
    e.fCoalData = data["CoalData"];
    e.nStatusType = numberOr<std::uint32_t>(data["StatusType"], 2);
    e.nObjectStatusType = data["ObjectStatusType"];
    e.nRuleTypeNum = readList(data["RuleType"], e.emRuleTypes, movementNames);
    e.nStatusTypeObjRst = data["StatusTypeObjRst"];
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>>("ConveyorBlockDetection"),
    event<fillBulk>("ConveyorBeltBulk"),
    event<fillNonLoad>("ConveyorBeltNonLoad"),
    event<fillRunOff>("ConveyorBeltRunOff"),
    event<fillCoalRatio>("ConveyorBeltCoalRatio"),
    event<fillArticle>("ConveyorArticleType"),
    event<fillDirection<NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO>>("ConveyorNthToSthDetection"),
    event<fillDirection<NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO>>("ConveyorSthToNthDetection"),
    event<fillStatus>("ConveyorBeltStatus"),
};

} // namespace

extern const EventFamily conveyor = {rows};

} // namespace devcodec
