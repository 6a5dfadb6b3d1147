// What the recorder on board of a bus reports: drivers who sign on, passengers at the wrong door.

#include "protocol/convert/gps_status.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/bus.h>

namespace devcodec {

namespace {

void fillReverseFlow(EventContext& ctx, json::Value data, DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO& e) {
    readUsual(ctx, data, e);
    e.nChannel = data["Channel"];
    e.nDoorType = data["DoorType"];
    e.nRetrogradeNum = data["RetrogradeNum"];
    ParseTimeText(data["OpenTime"], e.stuOpenTime);
    ParseTimeText(data["CloseTime"], e.stuCloseTime);
    e.nAlarmInChannel = data["AlarmInChannel"];
}

void fillAttendance(EventContext&, json::Value data, DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO& e) {
    e.nResult = data["Result"];
    data["DriverId"].text(e.szDriverId);
    data["EventId"].text(e.szEventId);
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

const EventRow rows[] = {
    event<fillReverseFlow>(0x4db),
    event<fillAttendance>(0x4dd),
};

} // namespace

extern const EventFamily bus = {rows};

} // namespace devcodec
