// Objects that appear, disappear, change their state, come too near or are covered.

#include "protocol/event/blocks.h"

#include <devcodec/event/object_state.h>

namespace devcodec {

namespace {

// In both tables the place is the value stored, with 0 for the empty word: Animal is 2, and
// PouringSiliconPackage is 4.
constexpr std::string_view detectObjectNames[] = {"", "Person", "Animal"};
constexpr std::string_view nearObjectNames[] = {"", "MovingForklift", "SiliconPackage",
                                                "MovingSiliconPackage", "PouringSiliconPackage"};

// The objects, and the algorithm that found them.
template <class Event>
void fillObjects(EventContext& ctx, json::Value data, Event& e) {
    readPlaced(ctx, data, e);
    // makeList returns the list and sets nObjectNum through its last argument, so pointer and
    // count are changed together. The records are made with ctx.heap, not stored in the event.
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum);
    e.nAlgId = data["AlgId"];
    data["AlgName"].text(e.szAlgName);
    // Tests for the name alone but also writes the ID, so a struct that gets szAlarmGroupName
    // needs szAlarmGroupID too, or it won't compile.
    if constexpr (requires { e.szAlarmGroupName; }) {
        data["AlarmGroupInfo"]["GroupName"].text(e.szAlarmGroupName);
        data["AlarmGroupInfo"]["GroupID"].text(e.szAlarmGroupID);
    }
}

void fillAppearance(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO& e) {
    fillObjects(ctx, data, e);
    // Gets no data argument, so what it stores has to come from the context.
    readProject(ctx, e);
    // Three levels down in the data, beside no other count that this event keeps.
    e.nChannelBlock = data["ZUPK"]["Counts"]["ChannelBlock"];
}

void fillState(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_STATE_DETECTION_INFO& e) {
    fillObjects(ctx, data, e);
    e.nObjectStatus = data["ObjectStatus"];
    data["TaskID"].text(e.szTaskID);
}

void fillCovering(EventContext& ctx, json::Value data, DEV_EVENT_COVERING_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emEventType = TextToEnum(data["EventType"], RealOrAlarmNames);
    data["ObjectType"].text(e.szObjectType);
}

// Does not build on fillObjects: it reads its place with ExactPoint, makes its objects with
// another parser into a larger kind of record, and has no algorithm to store.
void fillNearObject(EventContext& ctx, json::Value data, DEV_EVENT_NEAR_OBJECT_DETECT_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.emDetectObject = TextToEnum(data["DetectObject"], detectObjectNames);
    e.emNearObjectType = TextToEnum(data["NearObjectType"], nearObjectNames);
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum);
}

// fillObjects stands here with its struct spelled out, as a template, while the appearance and
// state events reach it through their own functions.
const EventRow rows[] = {
    event<fillNearObject>("NearObjectDetect"),
    event<fillAppearance>("ObjectAppearDetection"),
    event<fillObjects<DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO>>("ObjectDisappearDetection"),
    event<fillState>("ObjectStateDetection"),
    event<fillCovering>("CoveringDetection"),
};

} // namespace

extern const EventFamily objectState = {rows};

} // namespace devcodec
