/* Video diagnosis: what is looked for in pictures, in which sources, and when.
 *
 *   "VideoDiagnosisProfile"      DiagnosisListBuffer of VideoDiagnosisProfileInfo
 *   "VideoDiagnosisTask"         DiagnosisListBuffer of VideoDiagnosisTaskInfo
 *   "VideoDiagnosisTask.x"       the same, for one task
 *   "VideoDiagnosisProject"      DiagnosisListBuffer of VideoDiagnosisProjectInfo
 *   "VideoDiagnosisGlobal"       DiagnosisListBuffer of VideoDiagnosisGlobalInfo, one a channel
 *   "VideoDiagnosisRealProject"  DiagnosisListBuffer of VideoDiagnosisRealProjectInfo; only written
 *   "videoDiagnosisServer.getCaps"             VideoDiagnosisCaps
 *   "videoDiagnosisServer.factory.getCollect"  VideoDiagnosisCollect
 *   "videoDiagnosisServer.getState"            VideoDiagnosisState, one or several
 *
 * Arrays of the caller's own have two counts. The first tells how many records there is room for: lower it
 * to delete the last ones. The second is set by reading. Where there is no room for all profiles, tasks,
 * projects or sources that a table has, reading gives 0. Profiles, tasks and projects without a Name aren't
 * written to their tables. */
#ifndef DEVCODEC_CONFIG_DIAGNOSIS_H
#define DEVCODEC_CONFIG_DIAGNOSIS_H

#include <devcodec/common.h>

typedef struct DiagnosisListBuffer {
    int32_t Count;
    int32_t ReturnedCount;
    void* Records;
} DiagnosisListBuffer;
DEVCODEC_LAYOUT(DiagnosisListBuffer, 16, Records, 8);

typedef struct DiagnosisThresholdDetection {
    int32_t Enable;
    int32_t MinDuration;
    uint8_t Threshold1;
    uint8_t Threshold2;
    uint8_t Gap[2];
} DiagnosisThresholdDetection;
DEVCODEC_LAYOUT(DiagnosisThresholdDetection, 12, Threshold2, 9);

typedef struct DiagnosisStriationDetection {
    int32_t Enable;
    int32_t MinDuration;
    uint8_t Threshold1;
    uint8_t Threshold2;
    uint8_t Gap[2];
    int32_t UVDetection;
} DiagnosisStriationDetection;
DEVCODEC_LAYOUT(DiagnosisStriationDetection, 16, UVDetection, 12);

typedef struct DiagnosisDurationDetection {
    int32_t Enable;
    int32_t MinDuration;
} DiagnosisDurationDetection;
DEVCODEC_LAYOUT(DiagnosisDurationDetection, 8, MinDuration, 4);

typedef struct DiagnosisRangeDetection {
    int32_t Enable;
    int32_t MinDuration;
    uint8_t LowerThreshold1;
    uint8_t LowerThreshold2;
    uint8_t UpperThreshold1;
    uint8_t UpperThreshold2;
} DiagnosisRangeDetection;
DEVCODEC_LAYOUT(DiagnosisRangeDetection, 12, UpperThreshold2, 11);

typedef struct DiagnosisSwitchDetection {
    int32_t Enable;
} DiagnosisSwitchDetection;
DEVCODEC_LAYOUT(DiagnosisSwitchDetection, 4, Enable, 0);

typedef struct DiagnosisChangeDetection {
    int32_t Enable;
    int32_t Threshold1;
    int32_t Threshold2;
    int32_t MinDuration;
} DiagnosisChangeDetection;
DEVCODEC_LAYOUT(DiagnosisChangeDetection, 16, MinDuration, 12);

typedef struct DiagnosisLevelDetection {
    int32_t Enable;
    int32_t WarnThreshold;
    int32_t AlarmThreshold;
    int32_t MinDuration;
} DiagnosisLevelDetection;
DEVCODEC_LAYOUT(DiagnosisLevelDetection, 16, MinDuration, 12);

typedef struct DiagnosisAlgorithm {
    uint32_t Threshold;
    uint32_t DetectionPercent;
    uint32_t RecognitionPercent;
    uint32_t AttributePercent;
} DiagnosisAlgorithm;
DEVCODEC_LAYOUT(DiagnosisAlgorithm, 16, AttributePercent, 12);

typedef struct DiagnosisAlgorithmDetection {
    int32_t Enable;
    DiagnosisAlgorithm Face;
    DiagnosisAlgorithm HumanBody;
    DiagnosisAlgorithm Vehicle;
    DiagnosisAlgorithm PlateNum;
} DiagnosisAlgorithmDetection;
DEVCODEC_LAYOUT(DiagnosisAlgorithmDetection, 68, PlateNum, 52);

/* Detections whose pointer is null are neither read nor written. */
typedef struct VideoDiagnosisProfileInfo {
    char Name[260];
    uint8_t Gap1[4];
    DiagnosisThresholdDetection* VideoDither;
    DiagnosisStriationDetection* VideoStriation;
    DiagnosisDurationDetection* VideoLoss;
    DiagnosisThresholdDetection* VideoCover;
    DiagnosisDurationDetection* VideoFrozen;
    DiagnosisRangeDetection* VideoBrightness;
    DiagnosisRangeDetection* VideoContrast;
    DiagnosisThresholdDetection* VideoUnbalance;
    DiagnosisThresholdDetection* VideoNoise;
    DiagnosisThresholdDetection* VideoBlur;
    DiagnosisThresholdDetection* VideoSceneChange;
    DiagnosisSwitchDetection* VideoDelay;
    DiagnosisSwitchDetection* PTZMoving;
    DiagnosisChangeDetection* VideoBlackAndWhite;
    DiagnosisChangeDetection* VideoDramaticChange;
    DiagnosisSwitchDetection* VideoAvailability;
    DiagnosisLevelDetection* Snowflake;
    DiagnosisAlgorithmDetection* VideoAlgorithmType;
    DiagnosisLevelDetection* VideoFilckering;
    DiagnosisLevelDetection* VideoLossFrame;
    int32_t IsCompareRecord;
    uint8_t Gap2[4];
} VideoDiagnosisProfileInfo;
DEVCODEC_LAYOUT(VideoDiagnosisProfileInfo, 432, IsCompareRecord, 424);

/* The texts of devices and their inputs are UTF-8. */
typedef struct DiagnosisVideoInput {
    int32_t Enable;
    char Name[64];
    char ControlID[128];
    char MainStreamUrl[260];
    char ExtraStreamUrl[260];
    int32_t ServiceType; /* 0 TCP, 1 UDP, 2 MCAST, -1 AUTO */
} DiagnosisVideoInput;
DEVCODEC_LAYOUT(DiagnosisVideoInput, 720, ServiceType, 716);

typedef struct DiagnosisDeviceInfo {
    char Address[260];
    int32_t Port;
    char UserName[260];
    char Password[260];
    char ProtocolType[260];
    uint8_t Gap[4];
    DiagnosisVideoInput* VideoInputs; /* the caller's own */
    int32_t VideoInputCount;
    int32_t ReturnedVideoInputCount;
} DiagnosisDeviceInfo;
DEVCODEC_LAYOUT(DiagnosisDeviceInfo, 1064, ReturnedVideoInputCount, 1060);

typedef struct DiagnosisRecordInfo {
    int32_t SourceType; /* 1 Device, 2 Center, 3 Third */
    int32_t RecordType; /* 1 All, 2 Manual, 3 Alarm */
    TimeRecord StartTime;
    int32_t PreSeconds;
    char LocalRecordFilePath[256];
} DiagnosisRecordInfo;
DEVCODEC_LAYOUT(DiagnosisRecordInfo, 296, LocalRecordFilePath, 40);

typedef struct DiagnosisCompareRecordInfo {
    TimeRecord StartTime;
    int32_t SourceType; /* this and the next as in DiagnosisRecordInfo */
    int32_t RecordType;
    int32_t PreSeconds;
} DiagnosisCompareRecordInfo;
DEVCODEC_LAYOUT(DiagnosisCompareRecordInfo, 40, PreSeconds, 36);

/* Of a source its Device or its DeviceInfo counts, or both. */
typedef struct DiagnosisSourceInfo {
    uint8_t HasDevice;
    uint8_t HasDeviceInfo;
    char Device[260];
    uint8_t Gap[2];
    DiagnosisDeviceInfo DeviceInfo;
    int32_t VideoChannel;
    int32_t VideoStream; /* 1 Main, 2 Extra1, 3 Extra2, 4 Extra3, 5 Snapshot, 6 Object */
    int32_t Duration;
    int32_t HasStartTime;
    TimeRecord StartTime;
    int32_t HasRecordInfo;
    DiagnosisRecordInfo RecordInfo;
    int32_t InputType; /* 1 STD, 2 AHD, 3 NORVR, 4 VGA */
    char Path[260];
    int32_t HasCompareRecordInfo;
    DiagnosisCompareRecordInfo CompareRecordInfo;
    uint8_t Reserved[260];
} DiagnosisSourceInfo;
DEVCODEC_LAYOUT(DiagnosisSourceInfo, 2240, CompareRecordInfo, 1940);

typedef struct VideoDiagnosisTaskInfo {
    char Name[260];
    char Profile[260];
    int32_t SourceCount;
    int32_t ReturnedSourceCount;
    DiagnosisSourceInfo* Sources; /* the caller's own */
} VideoDiagnosisTaskInfo;
DEVCODEC_LAYOUT(VideoDiagnosisTaskInfo, 536, Sources, 528);

typedef struct DiagnosisProjectTask {
    int32_t Enable;
    char Name[260];
    TimeSection Schedule[7][6];
    int32_t IsCycle;
    int32_t IsRepeat;
    int32_t CycleInterval;
} DiagnosisProjectTask;
DEVCODEC_LAYOUT(DiagnosisProjectTask, 1452, CycleInterval, 1448);

typedef struct VideoDiagnosisProjectInfo {
    char Name[260];
    int32_t TaskCount;
    int32_t ReturnedTaskCount;
    uint8_t Gap[4];
    DiagnosisProjectTask* Tasks; /* the caller's own */
} VideoDiagnosisProjectInfo;
DEVCODEC_LAYOUT(VideoDiagnosisProjectInfo, 280, Tasks, 272);

typedef struct VideoDiagnosisGlobalInfo {
    int32_t HasTourProject;
    char TourProject[260];
    int32_t HasRealTimeProject;
    char RealTimeProject[260];
} VideoDiagnosisGlobalInfo;
DEVCODEC_LAYOUT(VideoDiagnosisGlobalInfo, 528, RealTimeProject, 268);

typedef struct VideoDiagnosisRealProjectInfo {
    char Project[260];
    uint8_t Gap[4];
    VideoDiagnosisTaskInfo Task;
} VideoDiagnosisRealProjectInfo;
DEVCODEC_LAYOUT(VideoDiagnosisRealProjectInfo, 800, Task, 264);

typedef struct VideoDiagnosisCaps {
    int32_t SupportedTypeCount;
    char SupportedTypes[64][260];
    int32_t MaxProfiles;
    int32_t MaxTasks;
    int32_t MaxSourcesOfTask;
    int32_t MaxProjects;
    uint32_t SupportedProfileConfig; /* from here on only read */
    uint32_t MaxSources;
    uint32_t MaxConcurrent;
    uint32_t LeftSources;
    uint32_t LeftDiskSpace;
    uint32_t LeftDiskUsedDays;
} VideoDiagnosisCaps;
DEVCODEC_LAYOUT(VideoDiagnosisCaps, 16684, LeftDiskUsedDays, 16680);

typedef struct VideoDiagnosisCollect {
    int32_t Channels;
} VideoDiagnosisCollect;
DEVCODEC_LAYOUT(VideoDiagnosisCollect, 4, Channels, 0);

typedef struct VideoDiagnosisState {
    int32_t Enable;
    int32_t Running;
    char CurrentProject[260]; /* UTF-8, as the next two */
    char CurrentTask[260];
    char CurrentProfile[260];
    int32_t SourceCountOfCurrentTask;
    int32_t IndexOfCurrentSource;
    TimeSection CurrentTimeSection;
    int32_t TaskCountOfCurrentProject;
    int32_t IndexOfCurrentTask;
    int32_t TaskState; /* 0 to 3, -1 unknown */
} VideoDiagnosisState;
DEVCODEC_LAYOUT(VideoDiagnosisState, 836, TaskState, 832);

#endif
