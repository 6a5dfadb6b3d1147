// Vehicles on roads that are closed, to all of them or to their plates.

#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_restriction.h>

namespace devcodec {

namespace {

void fillTrafficControl(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICCONTROL_INFO& e) {
    refreshGroup(ctx, e);
    readUsual(ctx, data, e);
}

void fillNoPassing(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NOPASSING_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.nTriggerType = data["TriggerType"];
    e.nUTCMS = data["UTCMS"];
}

void fillRestrictedPlate(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RESTRICTED_PLATE_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.nTriggerType = data["TriggerType"];
}

const EventRow rows[] = {
    event<fillTrafficControl>(0x15),
    event<fillNoPassing>(0x111),
    event<fillRestrictedPlate>(0x136),
};

} // namespace

extern const EventFamily trafficRestriction = {rows};

} // namespace devcodec
