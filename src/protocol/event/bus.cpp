// What the recorder on board of a bus reports: drivers who sign on, pupils who do, passengers at the wrong
// door, too many of them, or left behind, and goods or people where none may ride.

#include "protocol/convert/gps_status.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/bus.h>

namespace devcodec {

namespace {

constexpr std::string_view siteTypeNames[] = {"", "Signin", "Signout", "Normal"};

void fillPassengerFlow(EventContext&, json::Value data, NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO& e) {
    e.stuUTC = MakeDateTimeUtc(data["UTC"].u32());
    e.nAlarmType = data["AlarmType"];
    ParseTimeText(data["Time"], e.stuTime);
    ParseGpsStatus(data["GPS"], e.stuGPS);
    data["CarNo"].text(e.szCarNo);
    e.nPassengerNum = data["PassengerNum"];
}

void fillSchoolBus(EventContext& ctx, json::Value data, NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO& e) {
    readUsual(ctx, data, e);
    data["CardInfo"]["CardID"].text(e.szCardID);
    ParseTimeTextMs(data["CardInfo"]["SwipeTime"], e.stuSwipeTime);
    data["StationInfo"]["SiteName"].text(e.szSiteName);
    e.emSiteType = TextToEnum(data["StationInfo"]["SiteType"], siteTypeNames);
    ParseTimeTextMs(data["TripInfo"]["StartTime"], e.stuTripStart);
    ParseTimeTextMs(data["TripInfo"]["EndTime"], e.stuTripEnd);
}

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

void fillLeftBehind(EventContext& ctx, json::Value data, DEV_EVENT_UNATTENDED_DETENTION_INFO& e) {
    readUsual(ctx, data, e);
    data["PlateNumber"].text(e.szPlateNumber);
}

void fillIllegalCarriage(EventContext& ctx, json::Value data, DEV_EVENT_ILLEGAL_CARRIAGE_INFO& e) {
    readPlaced(ctx, data, e);
    e.nVehicleNum = readList<ParseMsgObjectEx2>(data["Vehicle"], ctx.heap, e.stuVehicle);
    e.nObjectNum = readList<ParseMsgObjectEx2>(data["Object"], ctx.heap, e.stuObject);
    e.nBusDoorStatus = data["BusDoorStatus"];
    e.nIsTrunk = data["IsTrunk"];
}

const EventRow rows[] = {
    event<fillLeftBehind>("UnattendedDetention"),
    event<fillIllegalCarriage>("IllegalCarriage"),
    event<fillPassengerFlow>("PassengerFlowAlarm"),
    event<fillSchoolBus>("SchoolBusSwipeCard"),
    event<fillReverseFlow>("ReversePassengerFlowAlert"),
    event<fillAttendance>("VehicleAttendanceSuccessEvent"),
};

} // namespace

extern const EventFamily bus = {rows};

} // namespace devcodec
