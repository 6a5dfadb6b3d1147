/* The image of a camera, by day and by night.
 *
 *   "VideoInOptions"  CFG_VIDEOIN_OPTIONS_INFO, one a channel
 *
 * White balance: 0 Disable, 1 Auto, 2 Custom, 3 Sunny, 4 Cloudy, 5 Home, 6 Office, 7 Night,
 * 8 HighColorTemperature, 9 LowColorTemperature, 10 AutoColorTemperature, 11 CustomColorTemperature, 12
 * Indoor, 13 Outdoor, 14 ATW, 15 Manual, 16 AutoOutdoor, 17 SodiumAuto, 18 Sodium, 19 Track, 20 AutoTrack, 21
 * ManualDatum, 22 PartWhiteBalance, 23 Natural, 24 StreetLamp. */
#ifndef DEVCODEC_CONFIG_VIDEO_INPUT_H
#define DEVCODEC_CONFIG_VIDEO_INPUT_H

#include <devcodec/common.h>

typedef struct CFG_VIDEOIN_NIGHT_OPTIONS {
    uint8_t bySwitchMode; /* only read; that of CFG_VIDEOIN_OPTIONS_INFO is written */
    uint8_t byProfile;
    uint8_t byBrightnessThreshold;
    uint8_t bySunriseHour;
    uint8_t bySunriseMinute;
    uint8_t bySunriseSecond;
    uint8_t bySunsetHour;
    uint8_t bySunsetMinute;
    uint8_t bySunsetSecond;
    uint8_t byGainRed;
    uint8_t byGainBlue;
    uint8_t byGainGreen;
    uint8_t byExposureSpeed;
    uint8_t byGap1[3];
    float fExposureValue1;
    float fExposureValue2;
    uint8_t byWhiteBalance;
    uint8_t byGain;
    uint8_t bGainAuto;
    uint8_t bIrisAuto;
    float fExternalSyncPhase;
    uint8_t byGainMin;
    uint8_t byGainMax;
    uint8_t byBacklight;
    uint8_t byAntiFlicker;
    uint8_t byDayNightColor;
    uint8_t byExposureMode;
    uint8_t byRotate90;
    uint8_t bMirror;
    uint8_t byWideDynamicRange;
    uint8_t byGlareInhibition;
    uint8_t byGap2[2];
    int32_t nBacklightRegion[4];
    uint8_t byFocusMode;
    uint8_t bFlip;
    uint8_t byReserved[74];
} CFG_VIDEOIN_NIGHT_OPTIONS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_NIGHT_OPTIONS, 136, byReserved, 62);

typedef struct CFG_VIDEOIN_NORMAL_OPTIONS {
    uint8_t byGainRed;
    uint8_t byGainBlue;
    uint8_t byGainGreen;
    uint8_t byExposureSpeed;
    float fExposureValue1;
    float fExposureValue2;
    uint8_t byWhiteBalance;
    uint8_t byGain;
    uint8_t bGainAuto;
    uint8_t bIrisAuto;
    float fExternalSyncPhase;
    uint8_t byGainMin;
    uint8_t byGainMax;
    uint8_t byBacklight;
    uint8_t byAntiFlicker;
    uint8_t byDayNightColor;
    uint8_t byExposureMode;
    uint8_t byRotate90;
    uint8_t bMirror;
    uint8_t byWideDynamicRange;
    uint8_t byGlareInhibition;
    uint8_t byGap[2];
    int32_t nBacklightRegion[4];
    uint8_t byFocusMode;
    uint8_t bFlip;
    uint8_t byReserved[74];
} CFG_VIDEOIN_NORMAL_OPTIONS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_NORMAL_OPTIONS, 124, byReserved, 50);

typedef struct CFG_VIDEOIN_FLASH_CONTROL {
    uint8_t byMode; /* 0 to 2; with any other mode the flash lamp's settings are not written */
    uint8_t byValue;
    uint8_t byPole;
    uint8_t byPreValue;
    uint8_t byDutyCycle;
    uint8_t byFrequencyMultiple;
    uint8_t byReserved[122];
} CFG_VIDEOIN_FLASH_CONTROL;
DEVCODEC_LAYOUT(CFG_VIDEOIN_FLASH_CONTROL, 128, byReserved, 6);

typedef struct CFG_VIDEOIN_SNAPSHOT_OPTIONS {
    uint8_t byGainRed;
    uint8_t byGainBlue;
    uint8_t byGainGreen;
    uint8_t byExposureSpeed;
    float fExposureValue1;
    float fExposureValue2;
    uint8_t byWhiteBalance;
    uint8_t byColorTemperatureLevel;
    uint8_t bGainAuto;
    uint8_t byGain;
    uint8_t byReserved[112];
} CFG_VIDEOIN_SNAPSHOT_OPTIONS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_SNAPSHOT_OPTIONS, 128, byReserved, 16);

typedef struct CFG_VIDEOIN_FISHEYE_OPTIONS {
    int32_t nCenter[2];
    uint32_t nRadius;
    float fDirection;
    uint8_t byPlaceHolder;
    uint8_t byCalibrateMode; /* 1 Original, 2 Config, 3 Panorama, 4 DoublePanorama,
                                5 OriginalPlusThreeEPtzRegion, 6 Single, 7 FourEPtzRegion, 8 Normal */
    uint8_t byReserved[34];
} CFG_VIDEOIN_FISHEYE_OPTIONS;
DEVCODEC_LAYOUT(CFG_VIDEOIN_FISHEYE_OPTIONS, 52, byReserved, 18);

typedef struct CFG_VIDEOIN_OPTIONS_INFO {
    uint8_t byBacklight;
    uint8_t byDayNightColor;
    uint8_t byWhiteBalance;
    uint8_t byColorTemperatureLevel;
    uint8_t bMirror;
    uint8_t bFlip;
    uint8_t bIrisAuto;
    uint8_t bInfraRed;
    uint8_t byGainRed;
    uint8_t byGainBlue;
    uint8_t byGainGreen;
    uint8_t byExposureSpeed;
    float fExposureValue1;
    float fExposureValue2;
    uint8_t bGainAuto;
    uint8_t byGain;
    uint8_t bySignalFormat; /* 0 Inside, 1 BT656, 2 720p, 3 1080p, 4 1080i, 5 1080sF */
    uint8_t byRotate90;
    float fExternalSyncPhase;
    uint8_t byExternalSync;
    uint8_t bySwitchMode; /* between day and night */
    uint8_t byDoubleExposure;
    uint8_t byWideDynamicRange;
    CFG_VIDEOIN_NIGHT_OPTIONS stuNightOptions;
    CFG_VIDEOIN_FLASH_CONTROL stuFlashControl;
    CFG_VIDEOIN_SNAPSHOT_OPTIONS stuSnapshot;
    CFG_VIDEOIN_FISHEYE_OPTIONS stuFishEye;
    uint8_t byFocusMode;
    uint8_t byReserved1[28];
    uint8_t byGainMin;
    uint8_t byGainMax;
    uint8_t byAntiFlicker;
    uint8_t byExposureMode;
    uint8_t byGlareInhibition;
    uint8_t byGap[2];
    int32_t nBacklightRegion[4];
    CFG_VIDEOIN_NORMAL_OPTIONS stuNormalOptions;
} CFG_VIDEOIN_OPTIONS_INFO;
DEVCODEC_LAYOUT(CFG_VIDEOIN_OPTIONS_INFO, 652, stuNormalOptions, 528);

#endif
