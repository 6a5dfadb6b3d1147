/* What the protocol of a pan-tilt-zoom head can do.
 *
 *   "ptz.getCurrentProtocolCaps"  CFG_PTZ_PROTOCOL_CAPS_INFO, only read */
#ifndef DEVCODEC_CONFIG_PTZ_CAPS_H
#define DEVCODEC_CONFIG_PTZ_CAPS_H

#include <devcodec/common.h>

typedef struct CFG_PTZ_PRIVACY_MASKING_CAPS {
    int32_t bSupport;
    int32_t bSetColorSupport;
    int32_t bSupportTypeValid;
    uint32_t nSupportTypeNum;
    uint32_t emSupportTypes[8]; /* 1 Rect, 2 Polygon */
    int32_t bSetMosaicSupport;
    int32_t bSetColorIndependent;
    int32_t bSupportMosaicTypeValid;
    uint32_t nSupportMosaicTypeNum;
    int32_t nSupportMosaicTypes[8];
} CFG_PTZ_PRIVACY_MASKING_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_PRIVACY_MASKING_CAPS, 96, nSupportMosaicTypes, 64);

typedef struct CFG_PTZ_MEASURE_DISTANCE_CAPS {
    int32_t bSupport;
    int32_t bOsdEnable;
    int32_t nDisplayDurationRange[2];
} CFG_PTZ_MEASURE_DISTANCE_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_MEASURE_DISTANCE_CAPS, 16, nDisplayDurationRange, 8);

typedef struct CFG_PTZ_MOVE_ABSOLUTELY_CAPS {
    int32_t bSupportPan;
    int32_t bSupportTile;
    int32_t bSupportZoom;
    uint8_t byReserved1[116];
    int32_t bTypeNormal;
    int32_t bTypeReal;
    uint8_t byReserved2[888];
} CFG_PTZ_MOVE_ABSOLUTELY_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_MOVE_ABSOLUTELY_CAPS, 1024, bTypeReal, 132);

typedef struct CFG_PTZ_MOVE_CONTINUOUSLY_CAPS {
    int32_t bSupport;
    int32_t bSupportPan;
    int32_t bSupportTile;
    int32_t bSupportZoom;
    uint8_t byReserved1[116];
    int32_t bTypeNormal;
    int32_t bTypeExtra;
    uint8_t byReserved2[1144];
} CFG_PTZ_MOVE_CONTINUOUSLY_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_MOVE_CONTINUOUSLY_CAPS, 1284, bTypeExtra, 136);

typedef struct CFG_PTZ_FAN_CAPS {
    int32_t bSupport;
    int32_t bClearFog;
    int32_t bFanPower;
    uint8_t byReserved[1020];
} CFG_PTZ_FAN_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_FAN_CAPS, 1032, bFanPower, 8);

typedef struct CFG_PTZ_WINDOW_HEATER_CAPS {
    int32_t bSupport;
    int32_t nManualControlPeriod[2];
    int32_t nManualDefaultPeriod;
    int32_t bIsOpposeLight;
    uint8_t byReserved[1020];
} CFG_PTZ_WINDOW_HEATER_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_WINDOW_HEATER_CAPS, 1040, bIsOpposeLight, 16);

typedef struct CFG_PTZ_HEATER_CAPS {
    int32_t bSupport;
    int32_t bSupportAutoClose;
    int32_t nSupportTypeNum;
    char szSupportTypes[8][32];
    int32_t nModeNum;
    char szModes[8][32];
    int32_t bSupportManualControl;
    int32_t nManualControlPeriod[2];
    int32_t nLowRange[2];
    int32_t nHighRange[2];
    uint8_t byReserved[1020];
} CFG_PTZ_HEATER_CAPS;
DEVCODEC_LAYOUT(CFG_PTZ_HEATER_CAPS, 1576, nHighRange, 548);

typedef struct CFG_PTZ_PROTOCOL_CAPS_INFO {
    uint8_t byReserved1[4];
    int32_t bPan;
    int32_t bTile;
    int32_t bZoom;
    int32_t bIris;
    int32_t bPreset;
    int32_t bRemovePreset;
    int32_t bTour;
    int32_t bRemoveTour;
    int32_t bPattern;
    int32_t bAutoPan;
    int32_t bAutoScan;
    int32_t bAux;
    int32_t bAlarm;
    uint8_t byReserved2[4];
    int32_t bWiper;
    int32_t bFlip;
    int32_t bMenu;
    int32_t bMoveRelatively;
    int32_t bMoveAbsolutely;
    int32_t bMoveDirectly;
    int32_t bReset;
    int32_t bGetStatus;
    int32_t bSupportLimit;
    int32_t bPtzDevice;
    int32_t bSupportViewRangeType;
    uint16_t wCamAddrMin;
    uint16_t wCamAddrMax;
    uint16_t wMonAddrMin;
    uint16_t wMonAddrMax;
    uint16_t wPresetMin;
    uint16_t wPresetMax;
    uint16_t wTourMin;
    uint16_t wTourMax;
    uint16_t wPatternMin;
    uint16_t wPatternMax;
    uint16_t wTileSpeedMin;
    uint16_t wTileSpeedMax;
    uint16_t wPanSpeedMin;
    uint16_t wPanSpeedMax;
    uint16_t wAutoScanMin;
    uint16_t wAutoScanMax;
    uint16_t wAuxMin;
    uint16_t wAuxMax;
    uint32_t dwInterval;
    uint32_t dwType;
    uint32_t dwAlarmLen;
    uint32_t dwNearLightNumber;
    uint32_t dwFarLightNumber;
    uint32_t dwViewRangeTypeMask; /* bit 0 ElectronicCompass */
    uint32_t dwFocusModeMask;     /* bit 0 Car, 1 Plate, 2 People, 3 Face */
    char szName[32];
    char szAuxs[32][32];
    int32_t nHorizontalAngle[2];
    int32_t nVerticalAngle[2];
    uint8_t byReserved3[40];
    int32_t bSupportPresetTimeSection;
    int32_t bFocus;
    int32_t bAutoAreaScan;
    uint16_t wScanNum;
    uint8_t byGap1[2];
    CFG_PTZ_PRIVACY_MASKING_CAPS stuPrivacyMasking;
    CFG_PTZ_MEASURE_DISTANCE_CAPS stuMeasureDistance;
    int32_t bSupportPtzPatternOSD;
    int32_t bSupportPtzRS485DetectOSD;
    int32_t bSupportPTZCoordinates;
    int32_t bSupportPTZZoom;
    int32_t bDirectionDisplay;
    int32_t nZoomMax;
    int32_t nZoomMin;
    CFG_PTZ_MOVE_ABSOLUTELY_CAPS stuMoveAbsolutely;
    CFG_PTZ_MOVE_CONTINUOUSLY_CAPS stuMoveContinuously;
    uint32_t nUnSupportDirectionNum;
    uint32_t emUnSupportDirections[10]; /* 1 UP, 2 DOWN, 3 LEFT, 4 RIGHT, 5 LEFTUP, 6 RIGHTUP, 7 LEFTDOWN, 8
                                           RIGHTDOWN */
    int32_t bSupportEptzLink;
    CFG_PTZ_FAN_CAPS stuPtzFan;
    CFG_PTZ_WINDOW_HEATER_CAPS stuWindowHeater;
    CFG_PTZ_HEATER_CAPS stuPtzHeater;
    int32_t bOneClickLock;
    int32_t bIsOpposeIntelliPtzPreset;
    int32_t bPTZShake;
    int32_t bSupportOSDMenu;
    int32_t bRainBrushControl;
    int32_t nBrushNumber;
    uint32_t dwRainBrushPeriod;
    uint8_t byReserved4[516];
} CFG_PTZ_PROTOCOL_CAPS_INFO;
DEVCODEC_LAYOUT(CFG_PTZ_PROTOCOL_CAPS_INFO, 7984, dwRainBrushPeriod, 7464);

#endif
