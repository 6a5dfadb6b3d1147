/* What the recorder on board of a bus reports: drivers who sign on, passengers at the wrong door.
 *
 *   0x4db  ReversePassengerFlowAlert      DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO
 *   0x4dd  VehicleAttendanceSuccessEvent  DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO */
#ifndef DEVCODEC_EVENT_BUS_H
#define DEVCODEC_EVENT_BUS_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nChannel;
    int32_t nDoorType;
    uint32_t nRetrogradeNum;
    DateTime stuOpenTime;
    DateTime stuCloseTime;
    NET_GPS_STATUS_INFO stuGPS;
    uint32_t nAlarmInChannel;
    char szVideoPath[256];
    uint8_t byReserved[772];
} DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO, 2976, szVideoPath, 1948);

typedef struct DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nResult;
    char szDriverId[64];
    char szEventId[64];
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved[1024];
} DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO, 3040, stuGPS, 1240);

#pragma pack(pop)

#endif
