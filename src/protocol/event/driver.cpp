// Drivers, as a camera in their vehicle sees them: who they are, whether they are tired or distracted, wear a
// belt and hold the wheel.

#include "protocol/event/blocks.h"

#include <devcodec/event/driver.h>

namespace devcodec {

namespace {

// Eight events, whose structures differ in little but their order.
template <class Event>
void fillDriver(EventContext&, json::Value data, Event& e) {
    data["DriverID"].text(e.szDriverID);
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillDriverChange(EventContext&, json::Value data, DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO& e) {
    data["PrevDriverID"].text(e.szPrevDriverID);
    data["CurDriverID"].text(e.szCurDriverID);
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillHandsOff(EventContext& ctx, json::Value data, DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nHandsOffState = data["HandsOffState"];
    e.nAlarmFlag = data["AlarmFlag"];
    e.nReportFlag = data["ReportFlag"];
    e.nPhoneAlarmFlag = data["PhoneAlarmFlag"];
    e.nPhoneReportFlag = data["PhoneReportFlag"];
    e.nNobeltFlag = data["NobeltFlag"];
    e.nNobeltReportFlag = data["NobeltReportFlag"];
    e.nPhoneLocalFlag = data["PhoneLocalFlag"];
    ParseImageInfoWithSnapTime(data["Image"], e.stuImage);
    e.nOtherImageNum = readList<ParseImageInfoWithSnapTime>(data["ImageOther"], ctx.heap, e.stuOtherImages);
    e.pstuGPS = makeAlways<ParseGpsStatus>(data["GPS"], ctx.heap);
}

template <class Event>
void fillMismatch(EventContext&, json::Value data, Event& e) {
    ParseGpsStatus(data["GPS"], e.stuGPS);
    if constexpr (requires { e.stuDriverInfo; }) {
        data["DriverInfo"]["FaceID"].text(e.stuDriverInfo.szFaceID);
        data["DriverInfo"]["Organization"].text(e.stuDriverInfo.szOrganization);
    }
    if constexpr (requires { e.stuCardInfo; }) {
        data["CardInfo"]["CardID"].text(e.stuCardInfo.szCardID);
        data["CardInfo"]["Organization"].text(e.stuCardInfo.szOrganization);
    }
    if constexpr (requires { e.stuVehicleInfo; })
        data["VehicleInfo"]["Organization"].text(e.stuVehicleInfo.szOrganization);
}

const EventRow rows[] = {
    event<fillDriver<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>>(0x207),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO>>(0x20a),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO>>(0x20b),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO>>(0x20c),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO>>(0x210),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO>>(0x26c),
    event<fillDriverChange>(0x26d),
    event<fillDriver<DEV_EVENT_INFRARED_BLOCK_INFO>>(0x275),
    event<fillHandsOff>(0x343),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>>(0x400),
    event<readUsual<DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO>>(0x43b),
    event<fillMismatch<NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>>(0x448),
    event<fillMismatch<NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>>(0x449),
    event<fillMismatch<NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>>(0x44a),
};

} // namespace

extern const EventFamily driver = {rows};

} // namespace devcodec
