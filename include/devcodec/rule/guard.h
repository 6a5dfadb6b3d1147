/* Rules that guard a place such as a cash machine, and the camera and the microphone there.
 *
 *   0x4    PasteDetection          PasteDetectionRuleInfo: something is stuck on
 *   0x8    Preservation            PreservationRuleInfo
 *   0xa    TailDetection           TailDetectionRuleInfo: someone follows another person
 *   0x13   VideoAbnormalDetection  VideoAbnormalDetectionRuleInfo
 *   0x126  AudioAbnormalDetection  AudioAbnormalDetectionRuleInfo */
#ifndef DEVCODEC_RULE_GUARD_H
#define DEVCODEC_RULE_GUARD_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct PasteDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
} PasteDetectionRuleInfo;
DEVCODEC_LAYOUT(PasteDetectionRuleInfo, 343488, nSensitivity, 343484);

typedef struct PreservationRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
} PreservationRuleInfo;
DEVCODEC_LAYOUT(PreservationRuleInfo, 343484, nPtzPresetId, 343480);

typedef struct TailDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved1[3];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nMinDuration;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nDistance;
    int32_t nSensitivity;
    uint8_t byReserved2[512];
} TailDetectionRuleInfo;
DEVCODEC_LAYOUT(TailDetectionRuleInfo, 344004, nSensitivity, 343488);

typedef struct VideoAbnormalDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t nSensitivity;
    uint8_t byReserved[2];
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    uint32_t nDetectTypeNum;
    /* 0 no signal, 1 covered, 2 frozen, 3 light, 4 dark, 5 another scene, 6 stripes, 7 noise, 8 unbalanced, 9
     * blurred, 10 contrast, 11 moved, 12 flickering, 13 colour, 14 out of focus, 15 overexposed, 16 changing
     * suddenly, 17 snow, 18 no data */
    uint8_t byDetectType[32];
    int32_t nMinDuration;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nThresholdNum;
    int32_t nThreshold[32]; /* one for each type */
} VideoAbnormalDetectionRuleInfo;
DEVCODEC_LAYOUT(VideoAbnormalDetectionRuleInfo, 343652, nThreshold, 343524);

typedef struct AudioAbnormalDetectionRuleInfo {
    char szName[128];
    uint8_t bEnable;
    uint8_t byReserved[3];
    int32_t nDecibel;
    int32_t nFrequency;
    int32_t nMinDuration;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
} AudioAbnormalDetectionRuleInfo;
DEVCODEC_LAYOUT(AudioAbnormalDetectionRuleInfo, 341272, stuTimeSection, 339312);

#pragma pack(pop)

#endif
