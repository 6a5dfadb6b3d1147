// Vehicles that change lanes as they may not, drive between them, or take up one that is not theirs.

#include "protocol/event/blocks.h"

#include <devcodec/event/lane_change.h>

namespace devcodec {

namespace {

void fillDriveOnLine(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO& e) {
    readUsual(ctx, data, e);
    if (data["UTC"].isNull()) e.stuUTC = {}; // no milliseconds without a time
}

const EventRow rows[] = {
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>>(0x359),
    event<fillDriveOnLine>(0x368),
    event<readUsual<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>>(0x387),
    event<readUsual<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>>(0x40a),
    event<readUsual<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>>(0x40b),
    event<readUsual<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>>(0x40f),
    event<readUsual<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>>(0x42e),
    event<readUsual<DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO>>(0x4e5),
};

} // namespace

extern const EventFamily laneChange = {rows};

} // namespace devcodec
