/* Equipment that is attached to a device: lamps, air conditioners, fuel tanks, serial lines, traffic devices.
 *
 *   "Lighting"                     CFG_LIGHTING_INFO, one a channel
 *   "AirCondition"                 CFG_AIR_CONDITION_INFO
 *   "OilMassInfo"                  CFG_OIL_MASS_INFO
 *   "CommSubscribe"                CFG_COMM_SUBSCRIBE_INFO
 *   "trafficSnap.getDeviceStatus"  NET_TRAFFIC_DEVICE_STATUS_INFO, only read */
#ifndef DEVCODEC_CONFIG_EQUIPMENT_H
#define DEVCODEC_CONFIG_EQUIPMENT_H

#include <devcodec/common.h>

typedef struct CFG_LIGHT_UNIT {
    int32_t bEnable;
    int32_t nLight; /* brightness */
    int32_t nAngle;
} CFG_LIGHT_UNIT;
DEVCODEC_LAYOUT(CFG_LIGHT_UNIT, 12, nAngle, 8);

typedef struct CFG_LIGHTING_ITEM {
    int32_t nCorrection;
    int32_t nSensitive;
    int32_t emMode; /* 1 Manual, 2 ZoomPrio, 3 Timing, 4 Auto, 5 Off, 6 SmartLight, 7 ExclusiveManual, 8
                       ForceOn */
    uint32_t nNearLightNum;
    CFG_LIGHT_UNIT stuNearLight[16];
    uint32_t nFarLightNum;
    CFG_LIGHT_UNIT stuFarLight[16];
} CFG_LIGHTING_ITEM;
DEVCODEC_LAYOUT(CFG_LIGHTING_ITEM, 404, stuFarLight, 212);

typedef struct CFG_LIGHTING_INFO {
    uint32_t nLightingNum;
    CFG_LIGHTING_ITEM stuLighting[16];
} CFG_LIGHTING_INFO;
DEVCODEC_LAYOUT(CFG_LIGHTING_INFO, 6468, stuLighting, 4);

typedef struct CFG_AIR_CONDITION_ITEM {
    char szDeviceID[48];
    char szName[64];
    char szBrand[64];
    uint32_t nAddressNum;
    int32_t nAddress[16]; /* on the serial bus */
    int32_t emState;      /* 0 Close, 1 Open */
    int32_t nRange;
    int32_t emMode;     /* 1 Auto, 2 Hot, 3 Cold, 4 Wet, 5 Wind */
    int32_t emWindMode; /* 1 Stop, 2 Auto, 3 High, 4 Middle, 5 Low */
} CFG_AIR_CONDITION_ITEM;
DEVCODEC_LAYOUT(CFG_AIR_CONDITION_ITEM, 260, emWindMode, 256);

typedef struct CFG_AIR_CONDITION_INFO {
    uint32_t nAirConditionNum;
    CFG_AIR_CONDITION_ITEM stuAirCondition[16];
} CFG_AIR_CONDITION_INFO;
DEVCODEC_LAYOUT(CFG_AIR_CONDITION_INFO, 4164, stuAirCondition, 4);

/* The fuel tank of a vehicle. */
typedef struct CFG_OIL_MASS_INFO {
    int32_t nTankVolume;
    int32_t nNotifyInterval;
    int32_t nLowOil;
    int32_t nAlarmInterval;
    int32_t nTankHeight;
    int32_t bEnable;
    int32_t nAbnormalOilLiter; /* the change, and in which time, that counts as abnormal */
    int32_t nAbnormalOilTime;
    double dbSpareHeight;
    uint8_t byReserved[1024];
} CFG_OIL_MASS_INFO;
DEVCODEC_LAYOUT(CFG_OIL_MASS_INFO, 1064, byReserved, 40);

/* Subscriptions to the data of serial lines. */
typedef struct CFG_COMM_SUBSCRIBE_INFO {
    int32_t nNum;
    int32_t nReadCycle[16];
} CFG_COMM_SUBSCRIBE_INFO;
DEVCODEC_LAYOUT(CFG_COMM_SUBSCRIBE_INFO, 68, nReadCycle, 4);

typedef struct NET_TRAFFIC_DEVICE_STATUS {
    char szType[260];
    char szSerialNo[260];
    char szVendor[260];
    int32_t nWorkingState;
    uint8_t byLightState;
    uint8_t byGap1[3];
} NET_TRAFFIC_DEVICE_STATUS;
DEVCODEC_LAYOUT(NET_TRAFFIC_DEVICE_STATUS, 788, byLightState, 784);

typedef struct NET_TRAFFIC_DEVICE_STATUS_INFO {
    int32_t nNum;
    NET_TRAFFIC_DEVICE_STATUS stuStatus[16];
} NET_TRAFFIC_DEVICE_STATUS_INFO;
DEVCODEC_LAYOUT(NET_TRAFFIC_DEVICE_STATUS_INFO, 12612, stuStatus, 4);

#endif
