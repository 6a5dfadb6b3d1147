// What road cameras notice while nobody breaks a rule: special and dirty vehicles, boards, riders, changes of
// speed, poor visibility.

#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_detection.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readDetection(EventContext& ctx, json::Value data, Event& e) {
    readGroup<std::int32_t>(ctx, e);
    readUsual(ctx, data, e);
    if constexpr (requires { e.pstuTrafficCar; })
        e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

void fillNonMotor(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.pstuVehicle = makeSent<ParseMsgObject>(data["Vehicle"], ctx.heap);
}

void fillVisibility(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.nVisibility = data["Visibility"];
    e.nDetectRegionNum = readList<ParsePointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillCleanliness(EventContext& ctx, json::Value data,
                     DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.nCleanValue = data["CleanValue"];
}

void fillSpeedChange(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO& e) {
    readDetection(ctx, data, e);
    e.nSpeedNew = data["SpeedNew"];
    e.nSpeedOld = data["SpeedOld"];
}

const EventRow rows[] = {
    event<readDetection<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>>(0x333),
    event<fillNonMotor>(0x335),
    event<readDetection<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>>(0x336),
    event<fillVisibility>(0x337),
    event<fillCleanliness>(0x338),
    event<fillSpeedChange>(0x34e),
};

} // namespace

extern const EventFamily trafficDetection = {rows};

} // namespace devcodec
