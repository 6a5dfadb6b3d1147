/* "VideoAnalyseModule" and "RemoteVideoAnalyseModule": how the video analysis of a channel looks at the
 * picture, a VideoAnalyseModuleConfig.
 *
 * An ab... field tells whether the device sent the member, and whether it is written; the limits of sizes,
 * areas and ratios that are only in use with their bBy... field are always written. */
#ifndef DEVCODEC_CONFIG_ANALYSE_MODULE_H
#define DEVCODEC_CONFIG_ANALYSE_MODULE_H

#include <devcodec/rule/common.h>

typedef struct ExcludeRegionInfo {
    uint32_t nPointNum;
    IntPoint stuPoints[20];
} ExcludeRegionInfo;
DEVCODEC_LAYOUT(ExcludeRegionInfo, 164, stuPoints, 4);

/* How large objects of one kind must be. */
typedef struct ObjectFilterInfo {
    char szObjectType[128];
    RuleSizeFilter stuSizeFilter;
} ObjectFilterInfo;
DEVCODEC_LAYOUT(ObjectFilterInfo, 608, stuSizeFilter, 128);

/* A region with lights that don't count as objects. */
typedef struct SpecialDetectRegionInfo {
    uint32_t nPointNum;
    IntPoint stuSpecialRegion[20];
    uint32_t nPropertyNum;
    uint32_t emProperty[4]; /* 1 highlight, 2 blinks regularly, 3 blinks irregularly */
} SpecialDetectRegionInfo;
DEVCODEC_LAYOUT(SpecialDetectRegionInfo, 184, emProperty, 168);

typedef struct VideoAnalyseModuleInfo {
    char szObjectType[128]; /* what it detects */
    uint8_t bSnapShot;
    uint8_t nSensitivity;
    uint8_t abMeasureMode;
    uint8_t byMeasureMode; /* of sizes: 0 pixels, 1 metres, 2 calibrated pixels */
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nTrackRegionNum;
    IntPoint stuTrackRegion[20];
    uint8_t abType;
    uint8_t byType; /* of sizes: 0 by length, 1 by area, 2 by width and height, 3 by ratio */
    uint8_t abBackgroud;
    uint8_t byBackgroud; /* 0 normal, 1 highlight */
    uint8_t abBySize;
    uint8_t bBySize;
    uint8_t abMinSize;
    uint8_t abMaxSize;
    float fMinSize[2]; /* width, height; so are all sizes */
    float fMaxSize[2];
    uint32_t nExcludeRegionNum;
    ExcludeRegionInfo stuExcludeRegion[10];
    uint32_t nCalibrateBoxNum;
    CalibrateBox stuCalibrateBoxs[10];
    uint8_t abAccuracy;
    uint8_t nAccuracy;
    uint8_t abMovingStep;
    uint8_t nMovingStep;
    uint8_t abScalingFactor;
    uint8_t nScalingFactor;
    uint8_t byReserved1;
    uint8_t abDetectBalance;
    int32_t nDetectBalance;

    uint8_t abByRatio;
    uint8_t abMinRatio;
    uint8_t abMaxRatio;
    uint8_t abMinAreaSize;
    uint8_t abMaxAreaSize;
    uint8_t bByRatio;
    uint8_t nLowSensitivity;
    uint8_t nHighSensitivity;
    double dbMinRatio; /* width to height */
    double dbMaxRatio;
    float fMinAreaSize[2];
    float fMaxAreaSize[2];
    uint8_t abByArea;
    uint8_t abMinArea;
    uint8_t abMaxArea;
    uint8_t abMinRatioSize;
    uint8_t abMaxRatioSize;
    uint8_t bByArea;
    uint8_t byReserved2[2];
    float fMinArea;
    float fMaxArea;
    float fMinRatioSize[2];
    float fMaxRatioSize[2];
    uint32_t nAreaCalibrateBoxNum;
    CalibrateBox stuAreaCalibrateBoxs[10];
    uint32_t nRatioCalibrateBoxNum;
    CalibrateBox stuRatioCalibrateBoxs[10];

    uint8_t bAntiDisturbance;
    uint8_t bBacklight;
    uint8_t bShadow;
    uint8_t bContourAssistantTrack;
    int32_t nPtzPresetId;
    int32_t nObjectFilterNum;
    uint8_t byGap1[4];
    ObjectFilterInfo stuObjectFilter[16];
    uint32_t abObjectImageSize; /* both the width and the height are there */
    float fObjectImageWidth;
    float fObjectImageHeight;
    int32_t nSpecialDetectRegionNum;
    SpecialDetectRegionInfo stuSpecialDetectRegion[10];
    uint32_t nAttributeNum;
    char szAttributes[16][128]; /* UTF-8 */
    uint32_t abPlateAnalyseMode;
    int32_t nPlateAnalyseMode;

    /* 1 Motor, 2 Non-Motor, 3 Bus, 4 Bicycle, 5 Motorcycle, 6 UnlicensedMotor, 7 LargeCar, 8 MicroCar,
     * 9 EmbassyCar, 10 MarginalCar, 11 AreaoutCar, 12 ForeignCar, 13 DualTriWheelMotorcycle,
     * 14 LightMotorcycle, 15 EmbassyMotorcycle, 16 MarginalMotorcycle, 17 AreaoutMotorcycle,
     * 18 ForeignMotorcycle, 19 FarmTransmitCar, 21 Trailer, 22 CoachCar, 23 CoachMotorcycle, 24 TrialCar,
     * 25 TrialMotorcycle, 26 TemporaryEntryCar, 27 TemporaryEntryMotorcycle, 28 TemporarySteerCar,
     * 29 PassengerCar, 30 LargeTruck, 31 MidTruck, 32 SaloonCar, 33 Microbus, 34 MicroTruck, 35 Tricycle,
     * 36 Passerby, 37 OilTankTruck, 38 TankCar, 39 SUV, 40 MPV, 41 Normal, 42 Yellow, 43 DoubleYellow,
     * 44 Police, 45 Armed, 46 Military, 47 DoubleMilitary, 48 SAR, 49 Trainning, 50 Personal, 51 Agri,
     * 52 Embassy, 53 Moto, 54 Tractor (or 20, which is never read), 55 OfficialCar, 56 PersonalCar, 57
     * WarCar, 58 Other, 59 Civilaviation, 60 Black, 61 PureNewEnergyMicroCar, 62 MixedNewEnergyMicroCar, 63
     * PureNewEnergyLargeCar, 64 MixedNewEnergyLargeCar */
    uint32_t nCategoryNum;
    uint32_t emCategory[128];

    char szShortType[16];              /* the start of szModuleType; written only where abModuleType is 0 */
    int32_t emLengthFilterMeasureMode; /* 1 pixels, 2 metres */
    int32_t emLengthFilterType;        /* 1 by height */
    int32_t nLengthFilterDetectType;
    int32_t nMinLen;
    int32_t nMaxLen;
    uint32_t abModuleType;
    char szModuleType[128];
    int32_t nDetectLineMode;
    uint32_t nDetectLineNum;
    IntPoint stuDetectLine[20];
    uint32_t bMotorcycleAsMotor;
    uint8_t byReserved3[1020];
} VideoAnalyseModuleInfo;
DEVCODEC_LAYOUT(VideoAnalyseModuleInfo, 18120, bMotorcycleAsMotor, 17096);

typedef struct VideoAnalyseModuleConfig {
    int32_t nModuleNum;
    uint8_t byReserved[4];
    VideoAnalyseModuleInfo stuModules[16];
} VideoAnalyseModuleConfig;
DEVCODEC_LAYOUT(VideoAnalyseModuleConfig, 289928, stuModules, 8);

#endif
