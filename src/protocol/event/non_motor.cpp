// Bicycles, motorcycles and tricycles that break the rules of the road.

#include "protocol/event/blocks.h"

#include <devcodec/event/non_motor.h>

namespace devcodec {

namespace {

// Needs ctx.source.pictures to point to a block; PictureNotification::read sets it before it walks
// the events.
void fillInMotorRoute(EventContext& ctx, json::Value data,
                      DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO& e) {
    readUsual(ctx, data, e);
    shareTrafficCar(data, e);
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    // This struct has the two paths as fields of its own, so they are copied one by one here
    // instead of with copyPicturePaths, which writes into a CommInfo record.
    text::copy(text::field(pictures.szRecordFile), e.szRecordFile);
    text::copy(text::field(pictures.szFilePath), e.szFilePath);
}

void fillWithoutHelmet(EventContext& ctx, json::Value data,
                       DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
}

// Passes its event on as the helmet event, which compiles as long as the overload struct is the
// same type or derives from it. The file path is then stored a second time, in the event itself.
void fillOverload(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO& e) {
    fillWithoutHelmet(ctx, data, e);
    text::copy(text::field(ctx.source.pictures->szFilePath), e.szFilePath);
}

void fillHoldUmbrella(EventContext& ctx, json::Value data,
                      DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
    // Has to stay behind the line that reads CommInfo: both write to stuCommInfo, and in the other
    // order the parsed record could replace the paths.
    copyPicturePaths(ctx, e.stuCommInfo);
}

// The file on junctions has a function of this name too. Both are in unnamed namespaces, so they
// don't clash. Unlike the umbrella event, this one copies no picture paths.
void fillRunRedLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO& e) {
    readGrouped(ctx, data, e);
    readUnsent<ParseNonMotorObject>(data["NonMotor"], ctx.heap, e.stuNonMotor);
    readUnsent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap, e.stuCommInfo);
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

// Serves riding the wrong way and crossing the stop line. The car is a pointer that may be null
// when none was sent.
template <class Event>
void fillWrongWay(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
    // Compiled only for a struct that has the field.
    if constexpr (requires { e.emTriggerType; }) {
        const std::int32_t trigger = data["TriggerType"];
        // Shifts 0, 1 and 2 to 1, 2 and 3, which leaves 0 for a number outside that range: 2
        // becomes 3, while 3 and -1 both become 0.
        e.emTriggerType = trigger >= 0 && trigger <= 2 ? trigger + 1 : 0;
    }
}

const EventRow rows[] = {
    event<fillInMotorRoute>("TrafficNonMotorInMotorRoute"),
    event<fillOverload>("TrafficNonMotorOverload"),
    event<fillWithoutHelmet>("TrafficNonMotorWithoutSafehat"),
    event<fillHoldUmbrella>("TrafficNonMotorHoldUmbrella"),
    event<fillRunRedLight>("TrafficNonMotorRunRedLight"),
    event<fillWrongWay<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>>("TrafficNonMotorRetrograde"),
    event<fillWrongWay<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>>("TrafficNonMotorOverStopLine"),
    event<readUsual<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>>("TrafficNonMotorCalling"),
    event<readUsual<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>>("TrafficNonMotorInZebraCrossing"),
    event<readTriggered<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>>("IllegalCyclingDetection"),
};

} // namespace

extern const EventFamily nonMotor = {rows};

} // namespace devcodec
