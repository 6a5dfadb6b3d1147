/* What the requests about a device's face board give back: its ink screen, its fans, its power and its
 * temperatures.
 *
 * The lists begin with two words of the application's own. */
#ifndef DEVCODEC_REQUEST_FACE_BOARD_H
#define DEVCODEC_REQUEST_FACE_BOARD_H

#include <devcodec/layout.h>

typedef struct FaceBoardInkScreenMode {
    char szName[32];
    int32_t nType;
    uint8_t byReserved[252];
} FaceBoardInkScreenMode;
DEVCODEC_LAYOUT(FaceBoardInkScreenMode, 288, nType, 32);

typedef struct FaceBoardInkScreenCaps {
    uint32_t dwSize;
    int32_t nModeNum;
    FaceBoardInkScreenMode stuModes[32];
} FaceBoardInkScreenCaps;
DEVCODEC_LAYOUT(FaceBoardInkScreenCaps, 9224, stuModes, 8);

typedef struct FaceBoardInkScreenConfig {
    uint32_t dwSize;
    FaceBoardInkScreenMode stuMode;
    char szText[1024];
} FaceBoardInkScreenConfig;
DEVCODEC_LAYOUT(FaceBoardInkScreenConfig, 1316, szText, 292);

typedef struct FaceBoardFanSpeed {
    uint32_t dwSize;
    char szName[64];
    int32_t nSpeed;
} FaceBoardFanSpeed;
DEVCODEC_LAYOUT(FaceBoardFanSpeed, 72, nSpeed, 68);

typedef struct FaceBoardFanSpeedResult {
    uint32_t dwSize;
    uint32_t dwUser[2];
    FaceBoardFanSpeed stuFans[16];
} FaceBoardFanSpeedResult;
DEVCODEC_LAYOUT(FaceBoardFanSpeedResult, 1164, stuFans, 12);

typedef struct FaceBoardTemperature {
    uint32_t dwSize;
    char szName[64];
    float fTemperature;
} FaceBoardTemperature;
DEVCODEC_LAYOUT(FaceBoardTemperature, 72, fTemperature, 68);

typedef struct FaceBoardTemperatureResult {
    uint32_t dwSize;
    uint32_t dwUser[2];
    FaceBoardTemperature stuTemperatures[256];
} FaceBoardTemperatureResult;
DEVCODEC_LAYOUT(FaceBoardTemperatureResult, 18444, stuTemperatures, 12);

typedef struct FaceBoardPowerItem {
    uint32_t dwSize;
    uint32_t emSwitch;       /* 0 off, 1 on, 2 on with a fault */
    uint32_t emCurrentState; /* 1 over, 2 normal, 3 under */
    uint32_t emVoltageState; /* 1 over, 2 normal, 3 under */
} FaceBoardPowerItem;
DEVCODEC_LAYOUT(FaceBoardPowerItem, 16, emVoltageState, 12);

typedef struct FaceBoardBatteryItem {
    uint32_t dwSize;
    int32_t nPercent;
    uint32_t bCharging;
    uint32_t emExist; /* 1 there, 2 missing */
    uint32_t emState; /* 1 normal, 2 low */
    float fVoltage;
    uint32_t emTemperState; /* 1 low, 2 normal, 3 high, 4 over, 5 abnormal */
    uint32_t nHealthy;
    uint32_t nChargingRate;
    uint32_t nDischargingRate;
    uint32_t nLife;
    uint32_t bSolarControllerConnected;
    float fTemperature;
} FaceBoardBatteryItem;
DEVCODEC_LAYOUT(FaceBoardBatteryItem, 52, fTemperature, 48);

typedef struct FaceBoardPowerStateResult {
    uint32_t dwSize;
    uint32_t dwUser[2];
    FaceBoardPowerItem stuPower[16];
    uint32_t dwBatteryUser;
    FaceBoardBatteryItem stuBattery[16];
} FaceBoardPowerStateResult;
DEVCODEC_LAYOUT(FaceBoardPowerStateResult, 1104, stuBattery, 272);

#endif
