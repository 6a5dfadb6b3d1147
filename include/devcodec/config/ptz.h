/* The pan-tilt-zoom head of a channel: how it is reached, its presets and tours, and what it does by itself.
 *
 *   "Ptz"                   CFG_PTZ_INFO
 *   "PtzPreset"             CFG_PTZ_PRESET_LIST
 *   "PtzTour"               CFG_PTZ_TOUR_GROUP
 *   "PtzAutoMovement"       CFG_PTZ_AUTO_MOVEMENT_LIST
 *   "IdleMotion"            CFG_IDLE_MOTION_INFO, one a channel
 *   "ptz.factory.instance"  CFG_PTZ_INSTANCE_RESULT, only read
 *   "ptz.getProtocol"       CFG_PTZ_PROTOCOL_LIST, only read
 *
 * Lists that point to an array of yours need it, with its capacity, for reading as well as for writing. */
#ifndef DEVCODEC_CONFIG_PTZ_H
#define DEVCODEC_CONFIG_PTZ_H

#include <devcodec/common.h>

typedef struct CFG_PTZ_INFO {
    uint8_t bNumberInMatrixsValid; /* nNumberInMatrixs is there */
    uint8_t byReserved1;
    uint8_t bPTZTypeValid; /* nPTZType is there */
    uint8_t byReserved2[5];
    int32_t bEnable;
    char szProtocolName[128];
    int32_t nAddress;
    CommAttribute stuAttribute;
    int32_t nNumberInMatrixs;
    int32_t nPTZType; /* 0 or 1 */
    int32_t nReserved3;
    int32_t nPort;
    int32_t nHoming[2];    /* the first is -1 without homing */
    int32_t emControlMode; /* 0 RS485, 1 Coaxial */
} CFG_PTZ_INFO;
DEVCODEC_LAYOUT(CFG_PTZ_INFO, 176, emControlMode, 172);

typedef struct CFG_PTZ_PRESET_INFO {
    int32_t bEnable;
    char szName[64];
    int32_t nPan;  /* 0 to 3600, tenths of a degree */
    int32_t nTilt; /* -1800 to 1800 */
    int32_t nZoom; /* 0 to 128 */
} CFG_PTZ_PRESET_INFO;
DEVCODEC_LAYOUT(CFG_PTZ_PRESET_INFO, 80, nZoom, 76);

typedef struct CFG_PTZ_PRESET_LIST {
    uint32_t nMaxPresetNum; /* what pstuPresets has room for */
    uint32_t nRetPresetNum; /* how many it holds */
    CFG_PTZ_PRESET_INFO* pstuPresets;
} CFG_PTZ_PRESET_LIST;
DEVCODEC_LAYOUT(CFG_PTZ_PRESET_LIST, 16, pstuPresets, 8);

typedef struct CFG_PTZ_TOUR_PRESET {
    int32_t nItem0;
    int32_t nItem1;
    int32_t nItem2;
    int32_t bItem3;
} CFG_PTZ_TOUR_PRESET;
DEVCODEC_LAYOUT(CFG_PTZ_TOUR_PRESET, 16, bItem3, 12);

typedef struct CFG_PTZ_TOUR {
    int32_t bEnable;
    char szName[64];
    uint32_t nPresetNum;
    CFG_PTZ_TOUR_PRESET stuPresets[64];
} CFG_PTZ_TOUR;
DEVCODEC_LAYOUT(CFG_PTZ_TOUR, 1096, stuPresets, 72);

typedef struct CFG_PTZ_TOUR_GROUP {
    uint32_t nTourNum;
    CFG_PTZ_TOUR stuTours[64];
} CFG_PTZ_TOUR_GROUP;
DEVCODEC_LAYOUT(CFG_PTZ_TOUR_GROUP, 70148, stuTours, 4);

typedef struct CFG_PTZ_AUTO_MOVEMENT_INFO {
    int32_t bEnable;
    WeekSchedule stuTimeSection;
    int32_t emFunction; /* 0 Tour, 1 Pattern, 2 Preset, 3 Scan, 4 none of these */
    int32_t nTourId;
    int32_t nPatternId;
    int32_t nPresetId;
    int32_t nScanId;
    int32_t bAutoHomingEnable;
    int32_t nAutoHomingTime;
    int32_t bSnapshotEnable;
    int32_t nSnapshotDelayTime;
    int32_t bEnableSpecialTime;
    int32_t nSpecialTimeNum;
    char szSpecialTime[64][32];
    uint8_t byReserved[1024];
} CFG_PTZ_AUTO_MOVEMENT_INFO;
DEVCODEC_LAYOUT(CFG_PTZ_AUTO_MOVEMENT_INFO, 4468, szSpecialTime, 1396);

typedef struct CFG_PTZ_AUTO_MOVEMENT_CHANNEL {
    CFG_PTZ_AUTO_MOVEMENT_INFO stuMovements[32];
    uint32_t nMovementNum;
} CFG_PTZ_AUTO_MOVEMENT_CHANNEL;
DEVCODEC_LAYOUT(CFG_PTZ_AUTO_MOVEMENT_CHANNEL, 142980, nMovementNum, 142976);

typedef struct CFG_PTZ_AUTO_MOVEMENT_LIST {
    CFG_PTZ_AUTO_MOVEMENT_CHANNEL* pstuChannels;
    int32_t nMaxChannelNum; /* what pstuChannels has room for */
    int32_t nChannelNum;    /* the device's channels, which may be more */
} CFG_PTZ_AUTO_MOVEMENT_LIST;
DEVCODEC_LAYOUT(CFG_PTZ_AUTO_MOVEMENT_LIST, 16, nChannelNum, 12);

typedef struct CFG_IDLE_MOTION_INFO {
    int32_t bEnable;
    int32_t nTimer;
    int32_t emFunction; /* 0 None, 1 Preset, 2 Scan, 3 Tour, 4 Pattern, 5 AutoPanGroup */
    int32_t nPresetId;
    int32_t nScanId;
    int32_t nTourId;
    int32_t nPatternId;
    int32_t nSecond;
} CFG_IDLE_MOTION_INFO;
DEVCODEC_LAYOUT(CFG_IDLE_MOTION_INFO, 32, nSecond, 28);

typedef struct CFG_PTZ_INSTANCE_RESULT {
    int32_t bResult; /* the device made the instance */
} CFG_PTZ_INSTANCE_RESULT;
DEVCODEC_LAYOUT(CFG_PTZ_INSTANCE_RESULT, 4, bResult, 0);

typedef struct CFG_PTZ_PROTOCOL_LIST {
    uint8_t byReserved[4];
    uint32_t nRSProtocolNum; /* all that the device has; the first 32 stand here */
    char szRSProtocols[32][32];
    uint32_t nCoaxialProtocolNum; /* likewise */
    char szCoaxialProtocols[32][32];
} CFG_PTZ_PROTOCOL_LIST;
DEVCODEC_LAYOUT(CFG_PTZ_PROTOCOL_LIST, 2060, szCoaxialProtocols, 1036);

#endif
