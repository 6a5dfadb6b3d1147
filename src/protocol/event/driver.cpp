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
    event<fillDriver<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>>("TiredPhysiological"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO>>("TrafficDriverLowerHead"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO>>("TrafficDriverLookAround"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO>>("TrafficDriverLeavePost"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO>>("TrafficDriverYawn"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO>>("TrafficDriverAbnormal"),
    event<fillDriverChange>("TrafficDriverChange"),
    event<fillDriver<DEV_EVENT_INFRARED_BLOCK_INFO>>("InfraredBlock"),
    event<fillHandsOff>("HandsOffSteeringWheelDetection"),
    event<fillDriver<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>>("TrafficDriverNobelt"),
    event<readUsual<DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO>>("TrafficDriverIdentified"),
    event<fillMismatch<NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>>("DriverMismatchCertificate"),
    event<fillMismatch<NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>>("DriverMismatchVehicle"),
    event<fillMismatch<NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>>("CertificateMismatchVehicle"),
};

} // namespace

extern const EventFamily driver = {rows};

} // namespace devcodec
