/* What the terminal of a vehicle reports: ignition, accidents, open doors, fuel, fire.
 *
 *   0x130  VehicleACC              DEV_EVENT_VEHICLE_ACC_INFO
 *   0x131  VehicleTurnover         DEV_EVENT_VEHICLE_TURNOVER_INFO
 *   0x132  VehicleCollision        DEV_EVENT_VEHICLE_TURNOVER_INFO
 *   0x36d  DoorNotClosed           DEV_EVENT_DOOR_NOT_CLOSED_INFO
 *   0x422  VehicleState            DEV_EVENT_VEHICLE_STATE_INFO
 *   0x479  _PyrotechnicDetection_  NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO
 *   0x4b9  StealOil                DEV_EVENT_STEAL_OIL_INFO */
#ifndef DEVCODEC_EVENT_VEHICLE_TERMINAL_H
#define DEVCODEC_EVENT_VEHICLE_TERMINAL_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>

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
