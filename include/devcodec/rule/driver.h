/* Rules of cameras in vehicles: what happens on the road ahead, and what the driver does.
 *
 *   0x341  DriveAssistant                  DriveAssistantRuleInfo
 *   0x342  DriveActionAnalyse              DriveActionAnalyseRuleInfo
 *   0x343  HandsOffSteeringWheelDetection  HandsOffSteeringWheelDetectionRuleInfo
 *   0x344  BlindSpotDetection              BlindSpotDetectionRuleInfo */
#ifndef DEVCODEC_RULE_DRIVER_H
#define DEVCODEC_RULE_DRIVER_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

/* Warnings about the road ahead. bEnable and bVoiceBroadcastEnable, here and below, are on only with 1. */
typedef struct PressLineCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nSensitivity;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} PressLineCfgInfo;
DEVCODEC_LAYOUT(PressLineCfgInfo, 1048, nAlarmReportSpeed, 20);

typedef struct DriveWarningInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    float fSensitivity;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} DriveWarningInfo;
DEVCODEC_LAYOUT(DriveWarningInfo, 1048, nAlarmReportSpeed, 20);

typedef struct RoadWarningInfo {
    int32_t bEnable;
    float fSensitivity;
    uint32_t nAlarmInterval;
    uint8_t byReserved[1024];
} RoadWarningInfo;
DEVCODEC_LAYOUT(RoadWarningInfo, 1036, nAlarmInterval, 8);

typedef struct DriveAssistantRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nWorkMode;
    PressLineCfgInfo stuPressLineCfg;
    DriveWarningInfo stuForwardCollideCfg;
    DriveWarningInfo stuTooCloseCfg;
    int32_t nPicNums;
    int32_t nPicInterval;
    RoadWarningInfo stuPedestrianOnZebraCfg;
    RoadWarningInfo stuTrafficLightStateCfg;
    RoadWarningInfo stuFrontCarGoCfg;
    RoadWarningInfo stuPedestrianOnZebraDiscourtesyCfg;
    RoadWarningInfo stuSpeedLimitPlateCfg;
    uint8_t byReserved[4092];
} DriveAssistantRuleInfo;
DEVCODEC_LAYOUT(DriveAssistantRuleInfo, 355744, stuSpeedLimitPlateCfg, 350616);

/* Warnings about the driver. */
typedef struct FatigueCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nEyesClosedTime;
    int32_t nYawningTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} FatigueCfgInfo;
DEVCODEC_LAYOUT(FatigueCfgInfo, 1052, nAlarmReportSpeed, 24);

typedef struct DistractCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nBowDownTime;
    int32_t nGlanceRightAndLeftTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} DistractCfgInfo;
DEVCODEC_LAYOUT(DistractCfgInfo, 1052, nAlarmReportSpeed, 24);

typedef struct CallingCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    uint8_t byReserved1[4];
    int32_t nCallingTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved2[1024];
} CallingCfgInfo;
DEVCODEC_LAYOUT(CallingCfgInfo, 1052, nAlarmReportSpeed, 24);

typedef struct LeaveCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nLeaveTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} LeaveCfgInfo;
DEVCODEC_LAYOUT(LeaveCfgInfo, 1048, nAlarmReportSpeed, 20);

typedef struct InfraredBlockingCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nInfraredBlockingTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} InfraredBlockingCfgInfo;
DEVCODEC_LAYOUT(InfraredBlockingCfgInfo, 1048, nAlarmReportSpeed, 20);

typedef struct SmokingCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nSmokingTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} SmokingCfgInfo;
DEVCODEC_LAYOUT(SmokingCfgInfo, 1048, nAlarmReportSpeed, 20);

typedef struct CameraOcclusionCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nCameraOcclusionTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} CameraOcclusionCfgInfo;
DEVCODEC_LAYOUT(CameraOcclusionCfgInfo, 1048, nAlarmReportSpeed, 20);

typedef struct IdentityAnomalyCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    uint8_t byReserved[1016];
} IdentityAnomalyCfgInfo;
DEVCODEC_LAYOUT(IdentityAnomalyCfgInfo, 1032, nAlarmSpeed, 12);

typedef struct SubstitutionDrivingCfgInfo {
    int32_t bEnable;
    int32_t bVoiceBroadcastEnable;
    uint8_t byReserved[1024];
} SubstitutionDrivingCfgInfo;
DEVCODEC_LAYOUT(SubstitutionDrivingCfgInfo, 1032, bVoiceBroadcastEnable, 4);

typedef struct NobeltCfgInfo {
    int32_t bEnable;
    int32_t nNobeltTime;
    int32_t nAlarmInterval;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    uint8_t byReserved[1024];
} NobeltCfgInfo;
DEVCODEC_LAYOUT(NobeltCfgInfo, 1044, nAlarmReportSpeed, 16);

typedef struct DriveActionAnalyseRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
    int32_t nWorkMode;
    int32_t nAlarmSpeed;
    int32_t nGradeSpeed;
    FatigueCfgInfo stuFatigueCfg;
    DistractCfgInfo stuDistractCfg;
    CallingCfgInfo stuCallingCfg;
    LeaveCfgInfo stuLeaveCfg;
    InfraredBlockingCfgInfo stuInfraredBlockingCfg;
    SmokingCfgInfo stuSmokingCfg;
    CameraOcclusionCfgInfo stuCameraOcclusionCfg;
    IdentityAnomalyCfgInfo stuIdentityAnomalyCfg;
    SubstitutionDrivingCfgInfo stuSubstitutionDrivingCfg;
    NobeltCfgInfo stuNobeltCfg;
    int32_t nPicNums;
    int32_t nPicInterval;
    uint8_t byReserved[4092];
} DriveActionAnalyseRuleInfo;
DEVCODEC_LAYOUT(DriveActionAnalyseRuleInfo, 357888, nPicInterval, 353792);

typedef struct RuleRegion {
    uint32_t nPointNum;
    IntPoint stuPoints[20];
} RuleRegion;
DEVCODEC_LAYOUT(RuleRegion, 164, stuPoints, 4);

typedef struct HandsOffSteeringWheelDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
    int32_t nWorkMode;
    int32_t nPostion;
    int32_t nAlarmSpeed;
    int32_t nAlarmReportSpeed;
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nPicNums;
    int32_t nPicInterval;
    RuleRegion stuDetectRegion;
    uint8_t byReserved[4092];
} HandsOffSteeringWheelDetectionRuleInfo;
DEVCODEC_LAYOUT(HandsOffSteeringWheelDetectionRuleInfo, 347608, stuDetectRegion, 343352);

typedef struct BlindSpotDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    int32_t nSensitivity;
    int32_t nWorkMode;
    int32_t nPostion;
    uint32_t nAlarmLinesNum;
    RuleRegion stuAlarmLines[5];
    RuleRegion stuDetectRegion;
    uint8_t byReserved[4092];
} BlindSpotDetectionRuleInfo;
DEVCODEC_LAYOUT(BlindSpotDetectionRuleInfo, 348408, stuDetectRegion, 344152);

#pragma pack(pop)

#endif
