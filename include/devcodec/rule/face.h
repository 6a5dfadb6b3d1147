/* Rules that find faces and people, tell what they look like, and compare them with known ones.
 *
 *   0x1a   FaceDetection      FaceDetectionRuleInfo
 *   0x117  FaceRecognition    FaceRecognitionRuleInfo
 *   0x215  HumanTrait         HumanTraitRuleInfo
 *   0x217  FaceAnalysis       FaceAnalysisRuleInfo
 *   0x243  FaceAttribute      FaceAttributeRuleInfo
 *   0x244  FaceCompare        FaceCompareRuleInfo
 *   0x332  PortraitDetection  PortraitDetectionRuleInfo
 *
 * emFeatureList tells what is to be recognised in a face: 1 sex, 2 age, 3 emotion, 4 glasses, 5 eyes, 6
 * mouth, 7 mask, 8 beard, 9 attractiveness.
 *
 * emHumanFaceTypes: 1 Normal, 2 HideEye, 3 HideNose, 4 HideMouth, 5 AdjacentFace, 6 AbnormalFace, 7
 * HelmetFace; szHumanFaceTypes holds the words. */
#ifndef DEVCODEC_RULE_FACE_H
#define DEVCODEC_RULE_FACE_H

#include <devcodec/face_beautification.h>
#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct FaceDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nHumanFaceTypeNum;
    char szHumanFaceTypes[8][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nMinDuration;
    int32_t nSensitivity;
    int32_t nReportInterval;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    int32_t bFeatureEnable;
    uint32_t nFeatureListNum;
    int32_t emFeatureList[32];
    FaceBeautificationInfo stuFaceBeautification;
    uint8_t byReserved3[1152];
} FaceDetectionRuleInfo;
DEVCODEC_LAYOUT(FaceDetectionRuleInfo, 346328, stuFaceBeautification, 345144);

typedef struct FaceRecognitionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    uint8_t nSimilarity;
    uint8_t nAccuracy;
    uint8_t byMode; /* 0 the whole face, 1 the areas below, 2 automatic; 3 another, which the device keeps */
    uint8_t nImportant;
    uint32_t nAreasNum;
    uint8_t byAreas[8]; /* 0 eyebrows, 1 eyes, 2 nose, 3 mouth, 4 cheeks */
    int32_t nMaxCandidate;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} FaceRecognitionRuleInfo;
DEVCODEC_LAYOUT(FaceRecognitionRuleInfo, 343336, stuTimeSection, 341376);

/* What the device does about a face that is in none of its groups. */
typedef struct FaceStrangerMode {
    int32_t bEnable;
    char szColor[8];
    int32_t bShowTitle;
    int32_t bShowPlate;
    uint8_t byReserved[512];
    EventHandlerInfo stuEventHandler;
} FaceStrangerMode;
DEVCODEC_LAYOUT(FaceStrangerMode, 339700, stuEventHandler, 532);

typedef struct FaceAnalysisRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
    uint32_t nLinkGroupNum;
    RuleLinkGroup stuLinkGroup[20];
    FaceStrangerMode stuStrangerMode;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t bFeatureEnable;
    uint32_t nFeatureListNum;
    int32_t emFeatureList[32];
    int32_t bFeatureFilter; /* counts with bFeatureEnable only */
    uint32_t nMinQuality;
    FaceBeautificationInfo stuFaceBeautification;
    uint8_t byReserved2[128];
    uint32_t nRecognizeDistance;
    int32_t bFaceFgeEnable;
    uint8_t byReserved3[1016];
} FaceAnalysisRuleInfo;
DEVCODEC_LAYOUT(FaceAnalysisRuleInfo, 7480840, bFaceFgeEnable, 7479820);

typedef struct FaceAttributeRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nMinDuration;
    int32_t nTriggerTargets;
    int32_t nSensitivity;
    uint32_t nReportInterval;
    int32_t bSizeFilter;
    uint8_t byReserved2[4];
    RuleSizeFilter stuSizeFilter;
    uint32_t nFeatureListNum;
    int32_t emFeatureList[32];
    uint8_t byReserved3[12];
} FaceAttributeRuleInfo;
DEVCODEC_LAYOUT(FaceAttributeRuleInfo, 344128, emFeatureList, 343988);

typedef struct FaceCompareRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nLinkGroupNum;
    RuleLinkGroup stuLinkGroup[20];
    FaceStrangerMode stuStrangerMode;
} FaceCompareRuleInfo;
DEVCODEC_LAYOUT(FaceCompareRuleInfo, 7478860, stuStrangerMode, 7139160);

typedef struct HumanTraitRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nHumanFaceTypeNum;
    int32_t emHumanFaceTypes[8];
    int32_t nMinDuration;
    int32_t nTriggerTargets;
    uint32_t nSensitivity;
    int32_t bSizeFilter;
    RuleSizeFilter stuSizeFilter;
    int32_t bFeatureEnable;
    int32_t bFeatureFilter; /* counts with bFeatureEnable only */
    uint32_t nMinQuality;
    uint32_t nFeatureListNum;
    int32_t emFeatureList[32];
    TimeSection stuRemoteTimeSection[8][6]; /* of a second linkage; the device keeps its other settings */
    uint8_t byReserved[512];
} HumanTraitRuleInfo;
DEVCODEC_LAYOUT(HumanTraitRuleInfo, 345848, stuRemoteTimeSection, 343992);

/* What is taken of a face or of a body. */
typedef struct PortraitTargetConfig {
    int32_t bSnapEnable;
    uint32_t nSensitivity;
    uint32_t nMinQuality;
    int32_t bFeatureEnable;
    RuleSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nFeatureListNum;
    int32_t emFeatureList[32];
    int32_t bFeatureFilter;
    int32_t bEnable;
    uint8_t byReserved[256];
} PortraitTargetConfig;
DEVCODEC_LAYOUT(PortraitTargetConfig, 896, bEnable, 636);

typedef struct PortraitDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint8_t byReserved1[4];
    PortraitTargetConfig stuFace;
    PortraitTargetConfig stuBody;
    int32_t nMinDuration;
    int32_t nTriggerTargets;
    uint32_t nReportInterval;
    int32_t bFilterUnAliveEnable;
    uint32_t nSnapThreshold;
    uint32_t nLiveSensitivity;
    uint8_t byReserved2[4096];
} PortraitDetectionRuleInfo;
DEVCODEC_LAYOUT(PortraitDetectionRuleInfo, 349232, nLiveSensitivity, 345132);

#pragma pack(pop)

#endif
