// What drivers and those beside them do wrong: no way for people on foot, no seat belt, smoking, phone calls,
// the sun visor down.

#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/driver_violation.h>

namespace devcodec {

namespace {

void fillWithoutSafeBelt(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.emMainSeat = SafeBeltStateFromText(data["MainSeat"].str());
    e.emSlaveSeat = SafeBeltStateFromText(data["SlaveSeat"].str());
}

void fillDistractDriving(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_DISTRACT_DRIVING_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nTriggerType = numberOr(data["TriggerType"], -1);
    e.nStartParking = data["StartParking"];
    e.nParkingAllowedTime = data["ParkingAllowedTime"];
    e.nPreAlarm = numberOr<std::uint32_t>(data["PreAlarm"], -1);
    e.nParkingDuration = data["ParkingDuration"];
    e.nConfidence = data["Confidence"];
}

const EventRow rows[] = {
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO>>("TrafficPedestrainPriority"),
    event<fillWithoutSafeBelt>("TrafficWithoutSafeBelt"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO>>("TrafficDriverSmoking"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_DRIVER_CALLING_INFO>>("TrafficDriverCalling"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO>>(
        "TrafficAssistantWithoutSafeBelt"),
    event<readUsual<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO>>("TrafficAssistantDriverSmoking"),
    event<readUsual<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>>("TrafficAssistantDriverCalling"),
    event<readUsual<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>>("TrafficDriverSunVisor"),
    event<fillDistractDriving>("TrafficDistractDriving"),
};

} // namespace

extern const EventFamily driverViolation = {rows};

} // namespace devcodec
