// Bicycles, motorcycles and tricycles that break the rules of the road.

#include "protocol/event/blocks.h"

#include <devcodec/event/non_motor.h>

namespace devcodec {

namespace {

void fillInMotorRoute(EventContext& ctx, json::Value data,
                      DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO& e) {
    readUsual(ctx, data, e);
    shareTrafficCar(data, e);
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    text::copy(text::field(pictures.szRecordFile), e.szRecordFile);
    text::copy(text::field(pictures.szFilePath), e.szFilePath);
}

void fillWithoutHelmet(EventContext& ctx, json::Value data,
                       DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
}

void fillOverload(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO& e) {
    fillWithoutHelmet(ctx, data, e);
    text::copy(text::field(ctx.source.pictures->szFilePath), e.szFilePath);
}

void fillHoldUmbrella(EventContext& ctx, json::Value data,
                      DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
    copyPicturePaths(ctx, e.stuCommInfo);
}

void fillRunRedLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseNonMotorObject>(data["NonMotor"], ctx.heap, e.stuNonMotor);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

template <class Event>
void fillWrongWay(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
    if constexpr (requires { e.emTriggerType; }) {
        const std::int32_t trigger = data["TriggerType"];
        e.emTriggerType = trigger >= 0 && trigger <= 2 ? trigger + 1 : 0;
    }
}

const EventRow rows[] = {
    event<fillInMotorRoute>(0x1c),
    event<fillOverload>(0x24b),
    event<fillWithoutHelmet>(0x24c),
    event<fillHoldUmbrella>(0x254),
    event<fillRunRedLight>(0x310),
    event<fillWrongWay<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>>(0x328),
    event<fillWrongWay<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>>(0x329),
    event<readUsual<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>>(0x4a9),
    event<readUsual<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>>(0x4aa),
    event<readTriggered<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>>(0x4b0),
};

} // namespace

extern const EventFamily nonMotor = {rows};

} // namespace devcodec
