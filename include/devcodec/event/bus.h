/* What the recorder on board of a bus reports: drivers who sign on, pupils who do, passengers at the wrong
 * door, too many of them, or left behind, and goods or people where none may ride.
 *
 *   0x428  UnattendedDetention            DEV_EVENT_UNATTENDED_DETENTION_INFO
 *   0x42f  IllegalCarriage                DEV_EVENT_ILLEGAL_CARRIAGE_INFO
 *   0x453  PassengerFlowAlarm             NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO
 *   0x454  SchoolBusSwipeCard             NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO
 *   0x4db  ReversePassengerFlowAlert      DEV_EVENT_REVERSE_PASSENGER_FLOW_ALERT_INFO
 *   0x4dd  VehicleAttendanceSuccessEvent  DEV_EVENT_VEHICLE_ATTENDANCE_SUCCESS_EVENT_INFO */
#ifndef DEVCODEC_EVENT_BUS_H
#define DEVCODEC_EVENT_BUS_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nAlarmType;
    DateTime stuTime;
    NET_GPS_STATUS_INFO stuGPS;
    char szCarNo[12];
    uint32_t nPassengerNum;
    uint8_t byReserved[1024];
} NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_PASSENGER_FLOW_ALARM_INFO, 2952, nPassengerNum, 1924);

typedef struct NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szCardID[64];
    DateTimeUtc stuSwipeTime;
    char szSiteName[64];
    int32_t emSiteType; /* 0 unknown, 1 sign in, 2 sign out, 3 normal */
    DateTimeUtc stuTripStart;
    DateTimeUtc stuTripEnd;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO, 3152, stuGPS, 1352);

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

/* Somebody who stayed behind in a vehicle. */
typedef struct DEV_EVENT_UNATTENDED_DETENTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nImageNum;
    EventImageItem* pstuImages;
    char szVideoPath[256];
    char szPlateNumber[32];
    char szSN[32];
    uint8_t byReserved[512];
} DEV_EVENT_UNATTENDED_DETENTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_UNATTENDED_DETENTION_INFO, 1040, szSN, 496);

typedef struct DEV_EVENT_ILLEGAL_CARRIAGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved2[4];
    uint32_t nUTCMS;
    uint32_t nEventID;
    KZ_MSG_OBJECT_EX2 stuVehicle[10];
    int32_t nVehicleNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObject[10];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[52];
    uint32_t nBusDoorStatus;
    uint32_t nIsTrunk;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved4[1928];
} DEV_EVENT_ILLEGAL_CARRIAGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ILLEGAL_CARRIAGE_INFO, 57888, stuDetectRegion, 55880);

#pragma pack(pop)

#endif
