/* What the analysis of a device can do; only read.
 *
 *   "devVideoAnalyse.getCaps"        VideoAnalyseCapsInfo
 *   "devRemoteVideoAnalyse.getCaps"  VideoAnalyseCapsInfo, for remote devices
 *   "devVideoAnalyse.getCapsEx"      VideoAnalyseCapsInfoEx, a shorter record
 *   "devAudioAnalyse.getCaps"        AudioAnalyseCapsInfo
 *   "intelli.getCaps.AnalyseMode"    AnalyseModeCaps
 *
 * The first three are large: take them from the heap, all zero. What a device doesn't send stays as it was,
 * and so do the pst... fields, which are yours: where you set one to a record of your own, that is filled
 * too.
 *
 * em... fields hold the place of a word in the list that stands beside them, from 1 on; 0 is another word.
 * Types of rules are the codes in the headers of rule/ and event/, classes the numbers in rule/list.h. */
#ifndef DEVCODEC_CONFIG_ANALYSE_CAPS_H
#define DEVCODEC_CONFIG_ANALYSE_CAPS_H

#include <devcodec/layout.h>

/* ---- what single rules can do ---- */

/* Faces: Sex, Age, Glasses, Beard, Mask, Emotion.
 * Bodies: Sex, AgeGroup, CoatType, TrousersType, Angle, UpperPattern, TrousersColor, Umbrella, UmbrellaColor,
 * Hold, TrousersPattern, HatType, HatColor, UpperType, CoatColor, HairStyle, HairColor, ShoesType,
 * ShoesColor, Bag, BagColor, Mask, MaskColor. Policies: Realtime, Optimal, Quality, Recognition, Quick,
 * FullTrack, Interval, Single, Precision. */
typedef struct FaceBodyFeatureCaps {
    int32_t emFaceFeatureList[32];
    uint32_t nFaceFeatureNum;
    int32_t emBodyFeatureList[32];
    uint32_t nBodyFeatureNum;
    int32_t emSnapPolicy[16];
    uint32_t nSnapPolicyNum;
    uint8_t byReserved[256];
} FaceBodyFeatureCaps;
DEVCODEC_LAYOUT(FaceBodyFeatureCaps, 588, nSnapPolicyNum, 328);

typedef struct PortraitDetectionCaps {
    uint32_t nSnapPolicyNum;
    int32_t emSnapPolicy[8]; /* Realtime, Optimal, Quality, TripLine */
    int32_t bCompliantDetectSupport;
    uint8_t byReserved[256];
} PortraitDetectionCaps;
DEVCODEC_LAYOUT(PortraitDetectionCaps, 296, bCompliantDetectSupport, 36);

typedef struct WorkClothesDetectionCaps {
    uint32_t nShoesMultiColorSupportNum;
    uint32_t nShoesMultTypeSupportNum;
    uint32_t nGlassesMultTypeSupportNum;
    uint32_t nSupportSensitivityNum;
    char szShoesMultiColorSupportList[32][16];
    char szShoesMultTypeSupportList[32][16];
    char szGlassesMultTypeSupportList[32][16];
    char szSupportSensitivityList[32][16];
} WorkClothesDetectionCaps;
DEVCODEC_LAYOUT(WorkClothesDetectionCaps, 2064, szSupportSensitivityList, 1552);

typedef struct ActivityAnalyseCaps {
    int32_t bSupportLocalDataStore;
    uint32_t nMaxRules;
    uint8_t byReserved[256];
} ActivityAnalyseCaps;
DEVCODEC_LAYOUT(ActivityAnalyseCaps, 264, nMaxRules, 4);

typedef struct FaceBeautificationCapsInfo {
    uint32_t nModelTypeNum;
    char szModelType[32][16];
    uint32_t nSadeispTypeNum;
    char szSadeispTypes[32][16];
    uint32_t nImageParamNum;
    char szImageParam[32][16];
    uint8_t byReserved[1020];
    int32_t bFaceBeautificationSupport; /* only told of a rule; a scene has a field for it */
} FaceBeautificationCapsInfo;
DEVCODEC_LAYOUT(FaceBeautificationCapsInfo, 2572, bFaceBeautificationSupport, 2568);

/* A class of scenes that works on a channel together with the rule. */
typedef struct LinkClassTypeCaps {
    int32_t nChannel;
    int32_t nClassIndex;
    int32_t bSupportAllTimeWork;
    uint8_t byReserved[252];
} LinkClassTypeCaps;
DEVCODEC_LAYOUT(LinkClassTypeCaps, 264, bSupportAllTimeWork, 8);

/* A rule of a scene. FaceBodyDetect, FaceBodyAnalyse, ActivityAnalyse, PortraitDetection and
 * WorkClothesDetection have a record of their own here, FaceDetection and FaceAnalysis one of yours; these
 * seven have none of the fields marked with a star. */
typedef struct VideoAnalyseRuleCaps {
    uint32_t dwRuleType;
    uint32_t nObjectTypeNum; /* * */
    char szObjectTypes[16][128];
    uint32_t nActionNum; /* * */
    char szActions[16][128];
    uint32_t nDetectTypeNum; /* * */
    char szDetectTypes[16][128];
    uint32_t nHumanFaceTypeNum; /* * */
    char szHumanFaceTypes[8][128];
    int32_t bTriggerPosition;
    int32_t bTriggerTrack;
    int32_t bFeatureSupport;    /* * */
    uint32_t nFaceFeatureNum;   /* * */
    int32_t emFaceFeatures[32]; /* Sex, Age, Emotion, Glasses, Eye, Mouth, Mask, Beard, Attractive */
    uint32_t nMaxRules;         /* * */
    FaceBodyFeatureCaps stuFaceBodyDetect;
    FaceBodyFeatureCaps stuFaceBodyAnalyse;
    uint32_t nFeatureSupport; /* * the number itself */
    int32_t bSupportMinRegion;
    int32_t nSupportCloseUp;
    uint32_t nSupportCloseUpTypeNum;
    int32_t emSupportCloseUpType[32]; /* TrackMode, FixedMode, DesignedRegionMode */
    int32_t emWearFeatures[32];       /* HasMask, HasChefHat, HasChefClothes, ChefClothesColor */
    uint32_t nWearFeatureNum;
    int32_t emSupportedColorList[8]; /* Black, White, Red */
    uint32_t nSupportedColorNum;
    int32_t bSupportPolygon;
    ActivityAnalyseCaps stuActivityAnalyse;
    uint32_t nLinkClassTypeNum;
    LinkClassTypeCaps stuLinkClassType[16];
    PortraitDetectionCaps stuPortraitDetection;
    WorkClothesDetectionCaps stuWorkClothesDetection;
    uint8_t byReserved1[1024];
    FaceBeautificationCapsInfo* pstuFaceDetection;
    FaceBeautificationCapsInfo* pstuFaceAnalysis;
    uint8_t byReserved2[1008];
} VideoAnalyseRuleCaps;
DEVCODEC_LAYOUT(VideoAnalyseRuleCaps, 17728, pstuFaceAnalysis, 16712);

/* The same in the shorter record, where FaceBodyDetect, FaceBodyAnalyse and WorkClothesDetection have none of
 * the fields marked with a star. */
typedef struct VideoAnalyseRuleCapsEx {
    uint32_t dwRuleType;
    uint32_t nObjectTypeNum;    /* * */
    int32_t emObjectTypes[16];  /* Unknown, Human, Vehicle, Fire, Smoke, Plate, HumanFace, Container, Animal,
                                   TrafficLight, PastePaper, HumanHead, Entity */
    uint32_t nActionNum;        /* * */
    int32_t emActions[16];      /* Appear, Disappear, Inside, Cross */
    uint32_t nDetectTypeNum;    /* * */
    int32_t emDetectTypes[16];  /* Loss, Cover, Frozen, Light, Dark, SceneChange, Striation, Noise, Unbalance,
                                   Blur, Contrast, Motion, Filckering, Color, UnFocus, OverExposure */
    uint32_t nHumanFaceTypeNum; /* * */
    int32_t emHumanFaceTypes[8]; /* Normal, HideEye, HideNose, HideMouth, AdjacentFace, AbnormalFace,
                                    HelmetFace */
    int32_t bTriggerPosition;
    int32_t bTriggerTrack;
    FaceBodyFeatureCaps stuFaceBodyDetect;
    FaceBodyFeatureCaps stuFaceBodyAnalyse;
    int32_t emWearFeatures[32]; /* as above */
    uint32_t nWearFeatureNum;
    int32_t emSupportedColorList[8];
    uint32_t nSupportedColorNum;
    uint32_t nLinkClassTypeNum;
    LinkClassTypeCaps stuLinkClassType[16];
    int32_t bSupportPolygon;
    WorkClothesDetectionCaps stuWorkClothesDetection;
    uint8_t byReserved[2044];
} VideoAnalyseRuleCapsEx;
DEVCODEC_LAYOUT(VideoAnalyseRuleCapsEx, 9936, stuWorkClothesDetection, 5828);

/* ---- what single scenes can do ---- */

typedef struct CalibrateAreaCaps {
    int32_t emType; /* 1 ground, 2 horizontal, 3 vertical, 4 any */
    uint8_t nMaxHorizontalStaffs;
    uint8_t nMinHorizontalStaffs;
    uint8_t nMaxVerticalStaffs;
    uint8_t nMinVerticalStaffs;
} CalibrateAreaCaps;
DEVCODEC_LAYOUT(CalibrateAreaCaps, 8, nMinVerticalStaffs, 7);

typedef struct AnatomyTempDetectCaps {
    int32_t emFaceDetectTypes[32]; /* Visual, Thermal, SwitchByTime */
    uint32_t nFaceDetectTypeNum;
    int32_t bSupportFaceRight;
    int32_t bSupportFaceUp;
    int32_t bSupportFaceRoll;
    uint8_t byReserved[1088];
} AnatomyTempDetectCaps;
DEVCODEC_LAYOUT(AnatomyTempDetectCaps, 1232, bSupportFaceRoll, 140);

/* Rules of which only the last event can be looked up. */
typedef struct StereoBehaviorCaps {
    uint32_t nOnlyFindLastEvtNum;
    uint32_t dwOnlyFindLastEvtList[32];
    uint8_t byReserved[892];
} StereoBehaviorCaps;
DEVCODEC_LAYOUT(StereoBehaviorCaps, 1024, dwOnlyFindLastEvtList, 4);

typedef struct GenealAttitudeCaps {
    int32_t nMaxRules;
    char szShowType[32];
    uint8_t byReserved[988];
} GenealAttitudeCaps;
DEVCODEC_LAYOUT(GenealAttitudeCaps, 1024, szShowType, 4);

typedef struct CrowdDistriMapCaps {
    /* the rule CrowdDistriMap */
    int32_t bSupportPolygon;
    int32_t bSupportLocalDataStore;
    char szFeatureList[32][16];
    uint32_t nFeatureNum;
    uint8_t byReserved1[1024];

    /* the rule CrowdPostureDetection */
    int32_t bPostureSupportSensitivity;
    int32_t bPostureSupportLocalDataStore;
    uint32_t nMiniNumLimit[2];
    char szPostureFeatureList[32][16];
    char szPostureDetectTypeList[32][16];
    uint32_t nPostureFeatureNum;
    uint32_t nPostureDetectTypeNum;
    uint8_t byReserved2[2048];

    uint32_t nHorizontalLines; /* of the calibration */
    uint32_t nVerticalLines;
    uint8_t byReserved3[1024];

    /* large models */
    uint32_t nLargeNumLimit[2];
    int32_t bSupportUmbrella;
    int32_t bSupportGlobalSensitivity;
    int32_t bSupportAiView;
    int32_t bSupport;
    int32_t bSupportOSDDisplay;
    uint32_t nEnableCtrl;
    char szModelList[32][64];
    uint32_t nModelNum;
    uint8_t byReserved4[1024];

    uint32_t nMaxRules;
} CrowdDistriMapCaps;
DEVCODEC_LAYOUT(CrowdDistriMapCaps, 8788, nMaxRules, 8784);

typedef struct VehiclesDistriCaps {
    int32_t bCongestionSupportLocalDataStore;
    uint8_t byReserved1[1020];
    int32_t bVehicleLimitSupportLocalDataStore;
    uint8_t byReserved2[1020];
    int32_t bPostureSupportLocalDataStore;
    int32_t bPostureSupportSensitivity;
    char szPostureDetectTypeList[32][16];
    uint32_t nPostureDetectTypeNum;
    uint8_t byReserved3[2044];
    uint32_t nHorizontalLines; /* of the calibration */
    uint32_t nVerticalLines;
    uint8_t byReserved4[1024];
    uint32_t nMaxRules;
} VehiclesDistriCaps;
DEVCODEC_LAYOUT(VehiclesDistriCaps, 5652, nMaxRules, 5648);

/* The members of a scene's modules that can be set. */
typedef struct SupportedModuleParams {
    uint8_t bDisturbance;
    uint8_t bAntiDisturbance;
    uint8_t bBacklight;
    uint8_t bShadow;
    uint8_t bAccuracy;
    uint8_t bMovingStep;
    uint8_t bScalingFactor;
    uint8_t bThresholdY;
    uint8_t bThresholdUV;
    uint8_t bThresholdEdge;
    uint8_t bDetectBalance;
    uint8_t bAlgorithmIndex;
    uint8_t bHighlight;
    uint8_t bSnapshot;
    uint8_t bDetectRegion;
    uint8_t bExcludeRegion;
    uint8_t bContourAssistantTrack;
} SupportedModuleParams;
DEVCODEC_LAYOUT(SupportedModuleParams, 17, bContourAssistantTrack, 16);

typedef struct VideoAnalyseSceneCaps {
    char szSceneName[260];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    uint32_t nRuleNum;
    uint8_t byReserved1[4];
    VideoAnalyseRuleCaps stuRules[128];
    SupportedModuleParams stuModuleParams;
    uint8_t bCameraAspect;
    uint8_t bJitter;
    uint8_t bDejitter;
    uint32_t nMaxCelibateAreas;
    uint32_t nCalibrateAreaNum;
    CalibrateAreaCaps stuCalibrateAreas[4];
    uint8_t bPixel; /* how the sizes of a module can be measured */
    uint8_t bMetric;
    uint8_t bCalibratedPixel;
    char szSceneSubTypes[32][64];
    uint8_t byReserved2;
    uint32_t nSceneSubTypeNum;
    int32_t nMaxRules;
    int32_t bSupportedSetModule;
    int32_t bSupportFightCalibrate;
    uint32_t nVehicleTypeSplitNum;
    int32_t emVehicleTypeSplit[16]; /* Func, Standard */
    int32_t bPrivacyMaskSupport;
    uint32_t nPrivacyMaskTypeNum;
    uint32_t emPrivacyMaskTypes[32]; /* HumanFace, Human */
    char szClassAlias[16];
    uint32_t nHorizontalLines; /* of the calibration */
    uint32_t nVerticalLines;
    AnatomyTempDetectCaps stuAnatomyTempDetect; /* the scene of this name; so are the next ones */
    StereoBehaviorCaps stuStereoBehavior;
    uint32_t nGenealAttitudeNum;
    GenealAttitudeCaps stuGenealAttitude[128]; /* one for each rule */
    VehiclesDistriCaps* pstuVehiclesDistri;
    CrowdDistriMapCaps* pstuCrowdDistriMap;
    FaceBeautificationCapsInfo* pstuFaceBeautificationCaps; /* of any scene */
    int32_t bFaceBeautificationSupport;
    uint8_t byReserved3[996];
} VideoAnalyseSceneCaps;
DEVCODEC_LAYOUT(VideoAnalyseSceneCaps, 2408216, bFaceBeautificationSupport, 2407216);

typedef struct VideoAnalyseSceneCapsEx {
    char szSceneName[260];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    uint32_t nRuleNum;
    VideoAnalyseRuleCapsEx stuRules[128];
    SupportedModuleParams stuModuleParams;
    uint8_t bCameraAspect;
    uint8_t bJitter;
    uint8_t bDejitter;
    uint32_t nMaxCelibateAreas;
    uint32_t nCalibrateAreaNum;
    CalibrateAreaCaps stuCalibrateAreas[4];
    uint8_t bPixel;
    uint8_t bMetric;
    uint8_t bCalibratedPixel;
    char szSceneSubTypes[32][64];
    uint8_t byReserved1;
    uint32_t nSceneSubTypeNum;
    int32_t nMaxRules;
    int32_t bSupportedSetModule;
    int32_t bSupportFightCalibrate;
    char szClassAlias[16];
    uint32_t nHorizontalLines;
    uint32_t nVerticalLines;
    AnatomyTempDetectCaps stuAnatomyTempDetect;
    StereoBehaviorCaps stuStereoBehavior;
    uint8_t byReserved2[4];
    VehiclesDistriCaps* pstuVehiclesDistri;
    CrowdDistriMapCaps* pstuCrowdDistriMap;
    uint8_t byReserved3[1008];
} VideoAnalyseSceneCapsEx;
DEVCODEC_LAYOUT(VideoAnalyseSceneCapsEx, 1279560, pstuCrowdDistriMap, 1278544);

/* ---- what the device can do ---- */

/* Algorithms that can run at the same time. */
typedef struct SupportedCompGroup {
    uint32_t nNameNum;
    char szNames[8][16];
} SupportedCompGroup;
DEVCODEC_LAYOUT(SupportedCompGroup, 132, szNames, 4);

/* The limits of a device. */
typedef struct VideoAnalyseLimits {
    uint32_t nSceneNum;
    char szScenes[32][128];
    int32_t nMaxModules;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMaxRules;
    uint32_t nRuleTypeNum;
    uint32_t dwRuleTypes[128];
    int32_t nMaxStaffs;
    int32_t nMaxPointOfLine;
    int32_t nMaxPointOfRegion;
    int32_t nMaxInternalOptions;
    uint8_t bComplexSizeFilter;
    uint8_t bSpecifiedObjectFilter;
    uint8_t byReserved1[2];
    int32_t nMaxExcludeRegions; /* 0 when the device sends two numbers */
    int32_t nSecondMaxExcludeRegions;
    int32_t nFirstMaxExcludeRegions;
    int32_t nMaxSpecialDetectRegions;
    int32_t nSupportedTimeSectionNum; /* 6 when the device doesn't tell */
    uint32_t nSpecialDetectRegionPropertyNum;
    uint32_t emSpecialDetectRegionProperties[4]; /* Highlight, RegularBlink, IrregularBlink */
    uint32_t dwVideoChannelTypes;                /* bits: 1 digital, 2 analogue, 4 both */
    uint8_t bSupportMultiSceneSwitch;
    uint8_t byReserved2[3];
} VideoAnalyseLimits;
DEVCODEC_LAYOUT(VideoAnalyseLimits, 6744, bSupportMultiSceneSwitch, 6740);

/* Counting people. */
typedef struct NumberStatCaps {
    uint32_t nCameraType;
    int32_t bScheduleReport;
    uint32_t nSupportPeriodNum;
    int32_t nSupportPeriod[16];
    int32_t bAccurateNumberStat;
    int32_t bSupportLocalDataStore;
    int32_t emRuleType; /* NumberStat, FaceRecognition, NumberStatCluster */
    uint32_t nChannelNum;
    int32_t nChannels[1024];
    int32_t nAreaNum;
    int32_t bSupportTimeCfg;
    uint32_t nDirectionNum;
    int32_t emDirection[32]; /* Enter, Exit */
    uint32_t nGranularityNum;
    char szGranularity[8][8];
} NumberStatCaps;
DEVCODEC_LAYOUT(NumberStatCaps, 4396, szGranularity, 4332);

typedef struct NumberStatRuleCaps {
    uint32_t nMaxNumberStat;
    uint32_t nMaxQueueDetection;
    uint32_t nMaxManNumDetection;
} NumberStatRuleCaps;
DEVCODEC_LAYOUT(NumberStatRuleCaps, 12, nMaxManNumDetection, 8);

typedef struct NumberStatMultCaps {
    uint32_t nMaxRules;
    int32_t bHiddenDetail;
    uint32_t nCameraType;
    uint32_t nRuleNum;
    NumberStatRuleCaps stuRules[128];
} NumberStatMultCaps;
DEVCODEC_LAYOUT(NumberStatMultCaps, 1552, stuRules, 16);

typedef struct FullSceneList {
    char szScenes[32][128];
    uint32_t nSceneNum;
} FullSceneList;
DEVCODEC_LAYOUT(FullSceneList, 4100, nSceneNum, 4096);

typedef struct VideoAnalyseCapsInfo {
    VideoAnalyseLimits stuLimits;
    uint32_t nSceneNum;
    uint8_t byReserved1[4];
    VideoAnalyseSceneCaps stuScenes[32];
    NumberStatCaps stuNumberStat;
    uint8_t byReserved2[4];
    uint32_t nCompGroupNum;
    SupportedCompGroup stuCompGroups[4]; /* all eight are below */
    uint8_t nFilterMask;
    uint8_t byReserved3[3];
    int32_t emDisplayCameraAngle; /* Num, Mode */
    uint32_t nNumberStatMultNum;
    NumberStatMultCaps stuNumberStatMult[32];
    FullSceneList stuFull;
    uint8_t byReserved4[4];
    uint32_t nDynamicSceneClasses[32]; /* scenes that can be loaded */
    uint32_t nDynamicSceneNum;
    uint8_t byReserved5[252];
    char szObjectTypes[32][32];
    uint32_t nObjectTypeNum;
    uint32_t nAllCompGroupNum;
    SupportedCompGroup stuAllCompGroups[8];
    uint32_t nSupportGlobalDeviceParam;
    uint8_t byReserved6[1020];
} VideoAnalyseCapsInfo;
DEVCODEC_LAYOUT(VideoAnalyseCapsInfo, 77131872, nSupportGlobalDeviceParam, 77130848);

typedef struct VideoAnalyseCapsInfoEx {
    VideoAnalyseLimits stuLimits;
    uint32_t nSceneNum;
    uint8_t byReserved1[4];
    VideoAnalyseSceneCapsEx stuScenes[32];
    uint32_t nCompGroupNum;
    SupportedCompGroup stuCompGroups[4];
    uint8_t nFilterMask;
    uint8_t byReserved2[3];
    int32_t emDisplayCameraAngle;
    uint32_t nDynamicSceneClasses[32];
    uint32_t nDynamicSceneNum;
    uint8_t byReserved3[256];
} VideoAnalyseCapsInfoEx;
DEVCODEC_LAYOUT(VideoAnalyseCapsInfoEx, 40953600, nDynamicSceneNum, 40953340);

typedef struct AudioAnalyseCapsInfo {
    uint32_t nRuleTypeNum;
    uint32_t dwRuleTypes[128];
} AudioAnalyseCapsInfo;
DEVCODEC_LAYOUT(AudioAnalyseCapsInfo, 516, dwRuleTypes, 4);

typedef struct AnalyseModeCaps {
    int32_t emAnalyseMode; /* 0 live streams, 1 recordings, 2 pictures */
} AnalyseModeCaps;
DEVCODEC_LAYOUT(AnalyseModeCaps, 4, emAnalyseMode, 0);

#endif
