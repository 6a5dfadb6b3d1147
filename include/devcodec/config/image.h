/* The image of a camera: exposure, backlight, metering, defogging, colours, and what it can do.
 *
 *   "VideoInExposure"               CFG_VIDEOIN_EXPOSURE_LIST
 *   "VideoInBacklight"              CFG_VIDEOIN_BACKLIGHT_INFO, one a channel
 *   "VideoInMetering"               CFG_VIDEOIN_METERING_INFO
 *   "VideoInDefog"                  CFG_VIDEOIN_DEFOG_INFO, one a channel; reading needs room for all
 *   "FishEye"                       CFG_FISHEYE_INFO, one a channel
 *   "devVideoInput.getCaps"         CFG_VIDEOIN_CAPS
 *   "devVideoInput.getCapsEx"       CFG_VIDEOIN_CAPS_EX
 *   "devVideoInput.getFocusStatus"  CFG_VIDEOIN_FOCUS_STATUS
 *   "VideoColor"                    CFG_VIDEO_COLOR_INFO, one a channel
 *   "VideoInBoundary"               CFG_VIDEO_IN_BOUNDARY, one a channel
 *   "MovedDetect"                   CFG_MOVED_DETECT_INFO
 *   "StroboscopicLamp"              CFG_STROBOSCOPIC_LAMP_INFO
 *
 * Set every dwSize, those of the array items too, to the size of its structure before you read. */
#ifndef DEVCODEC_CONFIG_IMAGE_H
#define DEVCODEC_CONFIG_IMAGE_H

#include <devcodec/linkage.h>

typedef struct CFG_VIDEOIN_EXPOSURE_INFO {
    int32_t bSlowShutter;
    uint8_t byMode;
    uint8_t byAntiFlicker;
    uint8_t byCompensation;
    uint8_t byAutoGainMax;
    uint8_t byGain;
    uint8_t bySlowAutoExposure;
    uint8_t byGap1[2];
    int32_t nSpeed;
    uint8_t bySlowSpeed;
    uint8_t byIris;
    uint8_t byBacklight;
    uint8_t byWideDynamicRange;
    uint8_t byWideDynamicRangeMode;
    uint8_t byGlareInhibition;
    uint8_t byDoubleExposure;
    uint8_t byGap2;
    int32_t nRecoveryTime;
    float fValue1;
    float fValue2;
    int32_t nBacklightRegion[4];
    uint8_t byIrisMin;
    uint8_t byIrisMax;
    uint8_t byGainMin;
    uint8_t byGainMax;
} CFG_VIDEOIN_EXPOSURE_INFO;
DEVCODEC_LAYOUT(CFG_VIDEOIN_EXPOSURE_INFO, 56, byGainMax, 55);

typedef struct CFG_VIDEOIN_EXPOSURE_LIST {
    uint32_t nMaxExposureNum;                /* what pstuExposure has room for */
    uint32_t nRetExposureNum;                /* how many it holds, and are written */
    CFG_VIDEOIN_EXPOSURE_INFO* pstuExposure; /* yours, and needed */
} CFG_VIDEOIN_EXPOSURE_LIST;
DEVCODEC_LAYOUT(CFG_VIDEOIN_EXPOSURE_LIST, 16, pstuExposure, 8);

/* Only the settings of the chosen modes are written. */
typedef struct CFG_VIDEOIN_BACKLIGHT_ITEM {
    int32_t emMode;          /* 1 Off, 2 Backlight, 3 GlareInhibition, 4 WideDynamic, 5 SSA */
    int32_t emBacklightMode; /* 1 Default, 2 Region */
    int32_t nBacklightRegion[4];
    int32_t nWideDynamicRange;
    int32_t nGlareInhibition;
    int32_t emIntensityMode; /* 1 Disable, 2 AutoIntensity, 3 ManualIntensity */
    int32_t nIntensity;
    char szName[16];
    int32_t emGlareInhibitionMode; /* 1 Default, 2 Fpga */
    int32_t nGlareInSensitivity;
    int32_t nGainMinBLC;
    int32_t nGainMaxBLC;
    double dbExposureMinBLC;
    double dbExposureMaxBLC;
    uint32_t nWideDynamicRangeMode;
    uint8_t byReserved[252];
} CFG_VIDEOIN_BACKLIGHT_ITEM;
DEVCODEC_LAYOUT(CFG_VIDEOIN_BACKLIGHT_ITEM, 344, nWideDynamicRangeMode, 88);

typedef struct CFG_VIDEOIN_BACKLIGHT_INFO {
    CFG_VIDEOIN_BACKLIGHT_ITEM stuItem[3];
} CFG_VIDEOIN_BACKLIGHT_INFO;
DEVCODEC_LAYOUT(CFG_VIDEOIN_BACKLIGHT_INFO, 1032, stuItem, 0);

typedef struct CFG_VIDEOIN_METERING_ITEM {
    uint8_t abRegions;
    uint8_t abMode;
    uint8_t byGap1[2];
    int32_t nRegionNum;
    uint32_t nRegions[8][4];
    uint8_t emMode; /* 0 Average, 1 Partial */
    uint8_t byReserved[35];
} CFG_VIDEOIN_METERING_ITEM;
DEVCODEC_LAYOUT(CFG_VIDEOIN_METERING_ITEM, 172, emMode, 136);

typedef struct CFG_VIDEOIN_METERING_INFO {
    int32_t nMeteringNum;
    CFG_VIDEOIN_METERING_ITEM stuMetering[256];
} CFG_VIDEOIN_METERING_INFO;
DEVCODEC_LAYOUT(CFG_VIDEOIN_METERING_INFO, 44036, stuMetering, 4);

typedef struct CFG_VIDEOIN_DEFOG_ITEM {
    int32_t emMode; /* 1 Off, 2 Auto, 3 Manul */
    int32_t nIntensity;
    int32_t emLightIntensityMode; /* 1 Auto, 2 Manul */
    int32_t nLightIntensityLevel;
    int32_t bCamDefogEnable;
} CFG_VIDEOIN_DEFOG_ITEM;
DEVCODEC_LAYOUT(CFG_VIDEOIN_DEFOG_ITEM, 20, bCamDefogEnable, 16);

typedef struct CFG_VIDEOIN_DEFOG_INFO {
    uint32_t nItemNum;
    CFG_VIDEOIN_DEFOG_ITEM stuItem[3];
} CFG_VIDEOIN_DEFOG_INFO;
DEVCODEC_LAYOUT(CFG_VIDEOIN_DEFOG_INFO, 64, stuItem, 4);

typedef struct CFG_FISHEYE_WINDOW {
    int32_t nWinID;
    int32_t nX;
    int32_t nY;
    int32_t nHorizontalAngle;
    int32_t nVerticalAngle;
} CFG_FISHEYE_WINDOW;
DEVCODEC_LAYOUT(CFG_FISHEYE_WINDOW, 20, nVerticalAngle, 16);

typedef struct CFG_FISHEYE_POSITION {
    int32_t emCalibrateMode; /* as byCalibrateMode in config/video_input.h */
    uint32_t nWindowNum;
    CFG_FISHEYE_WINDOW stuWindow[8];
} CFG_FISHEYE_POSITION;
DEVCODEC_LAYOUT(CFG_FISHEYE_POSITION, 168, stuWindow, 8);

typedef struct CFG_FISHEYE_INFO {
    uint32_t nPositionNum;
    CFG_FISHEYE_POSITION stuPosition[8];
    int32_t emCalibrateMode; /* as byCalibrateMode in config/video_input.h */
} CFG_FISHEYE_INFO;
DEVCODEC_LAYOUT(CFG_FISHEYE_INFO, 1352, emCalibrateMode, 1348);

typedef struct CFG_VIDEOIN_CAPS {
    int32_t nMeteringRegionCount;
    int32_t nFishEye;
    int32_t nElectricFocus;
    int32_t nExposureMode;
    int32_t nWideDynamicRange;
    int32_t nGlareInhibition;
} CFG_VIDEOIN_CAPS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_CAPS, 24, nGlareInhibition, 20);

typedef struct CFG_VIDEOIN_CAPS_EX {
    int32_t bSupportDefog;
    int32_t bSupportABFFunction;
    int32_t bSupportImageStabilization;
    int32_t bSupportKillShutLine;
    int32_t nMaxKillShutLine;
    int32_t nMinKillShutLine;
    int32_t bSupportVideoInColor;
    int32_t bSupportBrightness;
    int32_t bSupportContrast;
    int32_t bSupportSaturation;
    int32_t bSupportHue;
    int32_t bSupportVideoInFocus;
    int32_t bSupportLightingControl;
    uint8_t byReserved1[4];
    int32_t bSupportFilckerLighting;
    int32_t bSupportKeepLighting;
    int32_t nFilckerIntevalTimeNum;
    int32_t nFilckerIntevalTime[2];
    int32_t nLightDurationRangeNum;
    uint32_t nLightDurationRange[2];
    int32_t bNotSetLinkingTime;
    int32_t bLightDurationAuto;
    uint8_t byReserved2[10240];
} CFG_VIDEOIN_CAPS_EX;
DEVCODEC_LAYOUT(CFG_VIDEOIN_CAPS_EX, 10336, bLightDurationAuto, 92);

typedef struct CFG_VIDEOIN_FOCUS_STATUS {
    int32_t nAutofocusPeak;
    uint8_t byGap1[4];
    double dbFocus;
    double dbZoom;
    uint32_t emStatus; /* 0 Normal, 1 Autofocus */
    uint32_t nZoomMotorSteps;
    uint32_t nFocusMotorSteps;
    int32_t emResetResult; /* 1 Success, 2 Failed */
    uint32_t nFocusMode;
    uint8_t byReserved[260];
} CFG_VIDEOIN_FOCUS_STATUS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_FOCUS_STATUS, 304, nFocusMode, 40);

typedef struct CFG_VIDEO_COLOR_SECTION {
    uint32_t dwSize;
    TimeSectionEx stuTimeSection;
    int32_t nBrightness;
    int32_t nContrast;
    int32_t nSaturation;
    int32_t nHue;
    int32_t nGamma;
    int32_t nChromaSuppress;
    int32_t emStyle; /* 1 Gentle, 2 Standard, 3 Flamboyant */
} CFG_VIDEO_COLOR_SECTION;
DEVCODEC_LAYOUT(CFG_VIDEO_COLOR_SECTION, 64, emStyle, 60);

typedef struct CFG_VIDEO_COLOR_INFO {
    uint32_t dwSize;
    int32_t nSectionNum;
    CFG_VIDEO_COLOR_SECTION stuSection[24];
} CFG_VIDEO_COLOR_INFO;
DEVCODEC_LAYOUT(CFG_VIDEO_COLOR_INFO, 1544, stuSection, 8);

typedef struct CFG_VIDEO_IN_BOUNDARY {
    int32_t nLeft;
    int32_t nUp;
    int32_t nRight;
    int32_t nBottom;
} CFG_VIDEO_IN_BOUNDARY;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_BOUNDARY, 16, nBottom, 12);

typedef struct CFG_MOVED_DETECT_INFO {
    int32_t bEnable;
    int32_t nSensitivity;
    EventHandlerInfo stuEventHandler;
} CFG_MOVED_DETECT_INFO;
DEVCODEC_LAYOUT(CFG_MOVED_DETECT_INFO, 339176, stuEventHandler, 8);

typedef struct CFG_STROBOSCOPIC_LAMP {
    uint8_t byMode;
    uint8_t byValue;
    uint8_t byPole;
    uint8_t byPreValue;
    uint8_t byDutyCycle;
    uint8_t byFrequencyMultiple;
    uint8_t byReserved[122];
    int32_t nStroboscopicMode;
    int32_t nPreTime;
    int32_t nPulseWidth;
    int32_t nDelayTime;
    int32_t nFrequency;
    int32_t nPortNum;
    int8_t nPorts[8];
} CFG_STROBOSCOPIC_LAMP;
DEVCODEC_LAYOUT(CFG_STROBOSCOPIC_LAMP, 160, nPorts, 152);

typedef struct CFG_STROBOSCOPIC_LAMP_INFO {
    uint32_t nLampNum;
    CFG_STROBOSCOPIC_LAMP stuLamps[8];
} CFG_STROBOSCOPIC_LAMP_INFO;
DEVCODEC_LAYOUT(CFG_STROBOSCOPIC_LAMP_INFO, 1284, stuLamps, 4);

#endif
