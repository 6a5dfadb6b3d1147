/* What the terminal of a vehicle reports: ignition, accidents, calls for help, open doors, fuel, fire.
 *
 *   0x130  VehicleACC              DEV_EVENT_VEHICLE_ACC_INFO
 *   0x131  VehicleTurnover         DEV_EVENT_VEHICLE_TURNOVER_INFO
 *   0x132  VehicleCollision        DEV_EVENT_VEHICLE_TURNOVER_INFO
 *   0x203  Oil4GFlowRate           DEV_EVENT_OIL4G_FLOW_RATE_INFO
 *   0x222  AccOffSnap              DEV_EVENT_ACC_OFF_SNAP_INFO
 *   0x224  NotClearCar             DEV_EVENT_NOT_CLEAR_CAR_INFO
 *   0x225  SOSAlert                DEV_EVENT_SOS_ALERT_INFO
 *   0x226  OverLoad                DEV_EVENT_OVER_LOAD_INFO
 *   0x227  NonWorkingTime          DEV_EVENT_NON_WORKING_TIME_INFO
 *   0x22a  DrivingWithoutCard      DEV_EVENT_DRIVING_WITHOUT_CARD_INFO
 *   0x35a  Emergency               DEV_EVENT_EMERGENCY_INFO
 *   0x36d  DoorNotClosed           DEV_EVENT_DOOR_NOT_CLOSED_INFO
 *   0x36e  VehiclePeripheralAlarm  DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO
 *   0x422  VehicleState            DEV_EVENT_VEHICLE_STATE_INFO
 *   0x479  _PyrotechnicDetection_  NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO
 *   0x4b9  StealOil                DEV_EVENT_STEAL_OIL_INFO */
#ifndef DEVCODEC_EVENT_VEHICLE_TERMINAL_H
#define DEVCODEC_EVENT_VEHICLE_TERMINAL_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_VEHICLE_ACC_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    NET_GPS_STATUS_INFO stuGPS;
    int32_t emStatus; /* 0 unknown, 1 on, 2 off */
    uint8_t byEventAction;
    uint8_t byConstantElectricStatus; /* the same for the permanent power supply */
    uint8_t byReserved2[2];
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[984];
} DEV_EVENT_VEHICLE_ACC_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_ACC_INFO, 1992, stuRealUTC, 972);

typedef struct DEV_EVENT_VEHICLE_TURNOVER_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    NET_GPS_STATUS_INFO stuGPS;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[984];
} DEV_EVENT_VEHICLE_TURNOVER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_TURNOVER_INFO, 2040, stuRealUTC, 1020);

typedef struct DEV_EVENT_OIL4G_FLOW_RATE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[12];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nFlowRate;
    uint8_t byReserved2[1028];
} DEV_EVENT_OIL4G_FLOW_RATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OIL4G_FLOW_RATE_INFO, 1224, nFlowRate, 192);

/* A picture was taken when the ignition went off. */
typedef struct DEV_EVENT_ACC_OFF_SNAP_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved2[1024];
} DEV_EVENT_ACC_OFF_SNAP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ACC_OFF_SNAP_INFO, 1208, nEventID, 180);

typedef struct DEV_EVENT_NOT_CLEAR_CAR_INFO {
    int32_t nChannelID;
    DateTimeUtc stuUTC;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved1[2];
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint8_t byReserved2[1028];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_NOT_CLEAR_CAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NOT_CLEAR_CAR_INFO, 3176, stuCommInfo, 1080);

typedef DEV_EVENT_NOT_CLEAR_CAR_INFO DEV_EVENT_SOS_ALERT_INFO;
typedef DEV_EVENT_NOT_CLEAR_CAR_INFO DEV_EVENT_OVER_LOAD_INFO;
typedef DEV_EVENT_NOT_CLEAR_CAR_INFO DEV_EVENT_NON_WORKING_TIME_INFO;

typedef struct DEV_EVENT_DRIVING_WITHOUT_CARD_INFO {
    int32_t nChannelID;
    uint8_t byEventAction;
    uint8_t byReserved1[3];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved2[1024];
} DEV_EVENT_DRIVING_WITHOUT_CARD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DRIVING_WITHOUT_CARD_INFO, 1080, nEventID, 52);

/* Somebody in the vehicle calls for help. */
typedef struct DEV_EVENT_EMERGENCY_INFO {
    int32_t nAction;
    uint32_t nID;
    NET_GPS_STATUS_INFO stuGPS;
    char szIMEI[16];
    uint32_t nDistance;
    char szPlateNumber[64];
    char szReplyNumber[16];
    uint32_t nImageInfoNum;
    ImageInfoWithId stuImageInfo[16];
    uint32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byReserved[4];
} DEV_EVENT_EMERGENCY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_EMERGENCY_INFO, 19648, stuRelatingVideos, 13500);

typedef struct DEV_EVENT_DOOR_NOT_CLOSED_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szSN[32];
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    int32_t nOpenTimeOut;
    uint32_t nACK;
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved[240];
} DEV_EVENT_DOOR_NOT_CLOSED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DOOR_NOT_CLOSED_INFO, 1280, stuGPS, 264);

/* What is connected to the terminal raises an alarm. */
typedef struct DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    NET_GPS_STATUS_INFO stuGPS;
    uint32_t emPeripheralType; /* 0 unknown, 1 CAN */
    uint32_t emAlarmType;      /* 1 to 7 as the device sends it; 0 unknown */
    double dbSpeed;
    double dbDistance;
    char szVideoPath[256];
    uint8_t byReserved[768];
} DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO, 2000, szVideoPath, 976);

typedef struct DEV_EVENT_VEHICLE_STATE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nUTCMS;
    uint32_t nACK;
    char szStatus[32];
    char szTaskID[64];
    uint32_t nOilTankage;
    uint32_t nCurrentFuel;
    uint32_t nConsumptionOil;
    uint32_t nTotalUsedFuel;
    uint32_t nTotalDistance;
    int32_t nServiceDistance;
    int32_t nAlarmFlag;   /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nCurrentGear; /* -1 when the device doesn't send it */
    uint32_t nSpeed;
    int32_t emCoverStatus; /* 1 or 2 as the device sends it; 0 unknown */
    int32_t emLiftStatus;  /* 1 or 2 as the device sends it; 0 unknown */
    int32_t emLoadStatus;  /* 1 or 2 as the device sends it; 0 unknown */
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved[1024];
} DEV_EVENT_VEHICLE_STATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_STATE_INFO, 2152, stuGPS, 352);

typedef struct NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    VehicleGpsAlarmInfo stuDeviceStatus;
    uint32_t nAlarmLevel;
    char szVideoPath[256];
    uint8_t byReserved[768];
} NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO, 4368, szVideoPath, 3344);

typedef struct DEV_EVENT_STEAL_OIL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t bEventConfirm;
    uint32_t emDataType; /* 0 unknown, 1 real time, 2 history */
    char szCarNo[12];
    uint32_t nCurOil;
    NET_GPS_STATUS_INFO stuGPS;
    uint32_t nOilTankage;
    uint32_t nOilDecreased;
    uint32_t nTimeZone;
    uint32_t nDSTTune;
    char szDriverID[32];
    char szVideoPath[256];
    uint8_t byReserved[224];
} DEV_EVENT_STEAL_OIL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_STEAL_OIL_INFO, 2440, szVideoPath, 1960);

#pragma pack(pop)

#endif
