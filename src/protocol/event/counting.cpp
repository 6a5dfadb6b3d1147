// What is counted: people at a line, in an area, in a room, in a queue, and objects and actions.

#include "protocol/convert/human.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/counting.h>

#include <algorithm>
#include <utility>

namespace devcodec {

namespace {

constexpr std::string_view overNames[] = {"", "EnterOver", "ExitOver", "InsideOver", "PassOver"};

void fillFlow(EventContext&, json::Value data, DEV_EVENT_FLOWSTAT_INFO& e) {
    e.nLeft = data["Left"];
    e.nRight = data["Right"];
    e.nUpperLimit = data["UpperLimit"];
}

void fillNumber(EventContext& ctx, json::Value data, DEV_EVENT_NUMBERSTAT_INFO& e) {
    readUsual(ctx, data, e);
    e.nNumber = data["Number"];
    e.nUpperLimit = data["UpperLimit"];
    e.nEnteredNumber = data["EnteredNumber"];
    e.nExitedNumber = data["ExitedNumber"];
    e.nPassedNumber = data["PassedNumber"];
    e.nAreaID = data["AreaID"];
    e.bIsCompliant = data["IsCompliant"].flag();
    e.emType = TextToEnum(data["Type"], overNames);
}

void readManNumInfo(EventContext& ctx, json::Value data, NET_EVENT_MANNUM_DETECTION_INFO_EX& r) {
    readProject(ctx, r);
    r.nPersonNum = data["ZUPK"]["Counts"]["PersonNum"];
    r.nRelatedChannelNum = readList(data["RelatedChannels"], r.nRelatedChannels);
    r.nThreshold = data["Threshold"];
}

void fillManNum(EventContext& ctx, json::Value data, DEV_EVENT_MANNUM_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nManNum = readList<readMan>(data["ManList"], ctx.heap, e.stuManList);
    e.nAreaID = data["AreaID"];
    e.nPrevNumber = data["PrevNumber"];
    e.nCurrentNumber = data["CurrentNumber"];
    e.emDetectType = GetJsonIntInRange(data["DetectType"], 0, 8, -1);
    e.nAlertNum = data["AlertNum"];
    e.nAlarmType = data["AlarmType"];
    e.pstuInfoEx = ctx.heap.make<NET_EVENT_MANNUM_DETECTION_INFO_EX>();
    if (e.pstuInfoEx) readManNumInfo(ctx, data, *e.pstuInfoEx);
}

void fillQueueStay(EventContext& ctx, json::Value data, DEV_EVENT_QUEUE_STAY_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.nCount = data["Count"];
    e.nStayTime = data["StayTime"];
}

void fillQueueNum(EventContext& ctx, json::Value data, DEV_EVENT_QUEUE_NUM_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.nManNum = readList<readMan>(data["ManList"], ctx.heap, e.stuManList);
}

// How full a room is.
template <class Event>
void fillRate(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nHumanCount = data["HumanCount"];
    if constexpr (requires { e.nSeatCount; })
        e.nSeatCount = data["SeatCount"];
    else
        e.nTotalCount = data["TotalCount"];
}

void readCategory(json::Value category, NET_PERSONNEL_CATEGORY_INFO& r) noexcept {
    r.nType = category["Type"];
    r.nTotalNum = category["TotalNum"];
}

void fillCategories(EventContext& ctx, json::Value data, DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO& e) {
    readUsual(ctx, data, e);
    e.nSceneImageOffset = data["SceneImage"]["Offset"];
    e.nSceneImageLength = data["SceneImage"]["Length"];
    e.nPersonNum = readList<readCategory>(data["PersonInfo"], ctx.heap, e.stuPersonInfo);
}

void fillQueue(EventContext& ctx, json::Value data, DEV_EVENT_QUEUE_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    if (const json::Value line = data["DetectLine"]; line.size() == 2)
        readList<LoosePoint>(line, e.stuDetectLine);
    e.pstuObjects = makeList<ParseHumanWithAttributes>(data["Objects"], ctx.heap, e.nObjectNum);
    e.nQueueDuration = data["QueueDuration"];
    e.nQueueNumber = data["QueueNumber"];
}

// What is counted in regions comes in lists that are empty when they begin with null.
json::Value filled(json::Value list) noexcept { return list[0].present() ? list : json::Value(); }

template <class Event>
void readCounted(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    if (filled(data["Objects"]).isNull())
        std::fill_n(e.stuObjects, std::exchange(e.nObjectNum, 0), KZ_MSG_OBJECT{});
}

void readManNumRegion(json::Value item, ManNumRegion& r) noexcept {
    r.nDetectRegionNum = readList<ExactPointUnsigned>(item["DetectRegion"], r.stuDetectRegion);
}

void fillManNumInRegions(EventContext& ctx, json::Value data, DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO& e) {
    readCounted(ctx, data, e);
    e.pstuInfo = makeList<readManNumRegion>(filled(data["Info"]), ctx.heap, e.nInfoNum);
}

void fillObjectQuantity(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO& e) {
    constexpr ArrayReader<std::uint32_t, 2, Misfit::reads> readPoint;
    readCounted(ctx, data, e);
    e.nDetectRegionNum = readList<readPoint>(filled(data["DetectRegion"]), e.stuDetectRegion);
}

void fillActionCount(EventContext& ctx, json::Value data, DEV_EVENT_ACTION_COUNT_INFO& e) {
    readUsual(ctx, data, e);
    data["AlgorithmName"].text(e.szAlgorithmName);
    data["AlarmID"].text(e.szAlarmID);
    data["ActionName"].text(e.szActionName);
    e.nActionCount = data["ActionCount"];
}

const EventRow rows[] = {
    event<fillFlow>("FlowStat"),
    event<fillNumber>("NumberStat"),
    event<fillQueue>("QueueDetection"),
    event<fillManNum>("ManNumDetection"),
    event<fillQueueStay>("QueueStayDetection"),
    event<fillQueueNum>("QueueNumDetection"),
    event<readUsual<DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO>>("GenerateGraphDetection"),
    event<fillManNumInRegions>("MultiManNumDetection"),
    event<fillObjectQuantity>("ObjectQuantityDetection"),
    event<fillActionCount>("ActionCount"),
    event<fillRate<DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO>>("AttendanceRateDetection"),
    event<fillRate<DEV_EVENT_SEATING_RATE_DETECTION_INFO>>("SeatingRateDetection"),
    event<fillCategories>("PersonnelCategoryCount"),
};

} // namespace

extern const EventFamily counting = {rows};

} // namespace devcodec
