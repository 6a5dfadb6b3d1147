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

const EventRow rows[] = {
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_PEDESTRAINPRIORITY_INFO>>(0x10f),
    event<fillWithoutSafeBelt>(0x138),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_DRIVER_SMOKING_INFO>>(0x139),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_DRIVER_CALLING_INFO>>(0x13a),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO>>(0x34d),
    event<readUsual<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>>(0x46b),
};

} // namespace

extern const EventFamily driverViolation = {rows};

} // namespace devcodec
