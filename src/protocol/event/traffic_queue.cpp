// Vehicles that queue, or should: jumping the queue, standing too close, queues that grow too long or take
// too long.

#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_queue.h>

namespace devcodec {

namespace {

void fillQueueJump(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO& e) {
    readUsual(ctx, data, e);
    e.nEventType = numberOr<std::uint32_t>(data["EventType"], 1);
}

void fillDistanceShort(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO& e) {
    readGrouped(ctx, data, e);
    e.nDistanceLimit = data["Distancelimit"];
    e.nDistance = data["Distance"];
    readFlags(data["EventType"], e.bEventTypes);
}

// What the events of a whole queue share.
template <class Event>
void readQueue(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.bVehicle = data["Vehicle"].present();
    e.bObject = data["Object"].present();
}

void fillQueueOverflow(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO& e) {
    readQueue(ctx, data, e);
    e.fQueueLength = data["QueueLength"];
    e.nOverflowStatus = data["OverflowStatus"];
}

void fillUnqueued(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_UNQUEUED_INFO& e) {
    readUsual(ctx, data, e);
    e.nQueue = data["Queue"];
    e.nDSTTune = data["DSTTune"];
    e.nTimeZone = data["TimeZone"];
}

const EventRow rows[] = {
    event<fillQueueJump>("TrafficQueueJump"),
    event<fillDistanceShort>("TrafficCarDistanceShort"),
    event<readGrouped<DEV_EVENT_TRAFFIC_WAITING_AREA_INFO>>("TrafficWaitingArea"),
    event<fillQueueOverflow>("TrafficQueueOverflow"),
    event<readQueue<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>>("TrafficQueueTimeout"),
    event<fillUnqueued>("TrafficUnqueued"),
};

} // namespace

extern const EventFamily trafficQueue = {rows};

} // namespace devcodec
