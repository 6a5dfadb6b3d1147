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
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>>("TrafficCrossingGuardrail"),
    event<fillDriveOnLine>("TrafficVehicleDriveOnLine"),
    event<readUsual<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>>("TrafficChangeLaneContinues"),
    event<readUsual<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>>("TrafficOvertakeOnTheRight"),
    event<readUsual<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>>("TrafficTruckOccupied"),
    event<readUsual<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>>("TrafficSerpentineChangeLane"),
    event<readUsual<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>>("TrafficOccupyingThePath"),
    event<readUsual<DEV_EVENT_TRAFFIC_OVER_TAKE_DURING_MEETING_INFO>>("TrafficOverTakeDuringMeeting"),
};

} // namespace

extern const EventFamily laneChange = {rows};

} // namespace devcodec
