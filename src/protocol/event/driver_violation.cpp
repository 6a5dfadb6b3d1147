// What drivers do wrong: no way for people on foot, no seat belt, smoking, phone calls.

#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/driver_violation.h>

namespace devcodec {

namespace {

void fillWithoutSafeBelt(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.nTriggerType = data["TriggerType"];
    e.emMainSeat = SafeBeltStateFromText(data["MainSeat"].str());
    e.emSlaveSeat = SafeBeltStateFromText(data["SlaveSeat"].str());
}

void fillSmokingOrCalling(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.nTriggerType = data["TriggerType"];
}

const EventRow rows[] = {
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO>>(0x10f),
    event<fillWithoutSafeBelt>(0x138),
    event<fillSmokingOrCalling>(0x139),
    event<fillSmokingOrCalling>(0x13a),
};

} // namespace

extern const EventFamily driverViolation = {rows};

} // namespace devcodec
