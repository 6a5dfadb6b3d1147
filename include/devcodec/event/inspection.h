/* Rounds of inspection: panoramas, dials that were read, leaks and changes that were found, tasks that
 * failed.
 *
 *   0x232  PassChange           DEV_EVENT_PASS_CHANGE_INFO
 *   0x278  PanoramaShot         DEV_EVENT_PANORAMA_SHOT_INFO
 *   0x38e  LeakageDetection     DEV_EVENT_LEAKAGE_DETECTION_INFO
 *   0x398  DialRecognition      DEV_EVENT_DIALRECOGNITION_INFO
 *   0x41f  PicCompareDetection  DEV_EVENT_PIC_COMPARE_DETECTION_INFO
 *   0x4bc  GasCloudDetection    DEV_EVENT_GAS_CLOUD_DETECTION_INFO
 *   0x4c7  PatrolTaskFailure    DEV_EVENT_PATROL_TASK_FAILURE_INFO */
#ifndef DEVCODEC_EVENT_INSPECTION_H
#define DEVCODEC_EVENT_INSPECTION_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* A passage no longer looks as it did. */
typedef struct DEV_EVENT_PASS_CHANGE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved2[4];
    int32_t nPresetID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t emPictureType; /* 0 unknown, 1 the passage as it was, 2 as it is */
    uint8_t byReserved3[1020];
} DEV_EVENT_PASS_CHANGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PASS_CHANGE_INFO, 1224, emPictureType, 200);

typedef struct DEV_EVENT_PANORAMA_SHOT_INFO {
    int32_t nChannelID;
    char szStationID[64];
    char szPictureID[128];
    DateTimeUtc stuTime;
    int32_t nPitch;
    int32_t nHeading;
    uint32_t emTriggerSource; /* 0 unknown, 1 preset, 2 fire warning, 3 absolute movement */
    uint32_t nFSID;
    Rect stuBoundingBox;
    uint8_t byReserved[1024];
} DEV_EVENT_PANORAMA_SHOT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PANORAMA_SHOT_INFO, 1288, stuBoundingBox, 248);

typedef struct DEV_EVENT_LEAKAGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nUTCMS;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    float fRatio;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImage[32]; /* as the event lists them */
    int32_t nImageNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo; /* as the notification lists them */
    int32_t nImageInfoNum;
    uint8_t byReserved2[1012];
} DEV_EVENT_LEAKAGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LEAKAGE_DETECTION_INFO, 365552, nImageInfoNum, 364536);

/* A picture of a dial. */
typedef struct DialImageInfo {
    uint32_t nPicType;
    uint32_t nOffset;
    uint32_t nLength;
    char szFilePath[256];
    uint8_t byReserved[1024];
} DialImageInfo;
DEVCODEC_LAYOUT(DialImageInfo, 1292, szFilePath, 12);

/* One of several things that were read from a picture. */
typedef struct DialObjectInfo {
    char szObjectType[32];
    char szObjectDialResult[2048];
    ShortRect stuObjectBoundingBox;
    int32_t nObjectConfidence;
    uint8_t byReserved[1020];
} DialObjectInfo;
DEVCODEC_LAYOUT(DialObjectInfo, 3112, nObjectConfidence, 2088);

/* What a dial or a display shows.
 *
 * emType: 0 unknown, 1 state, 2 state that matches, 3 meter, 4 characters, 5 oil, 6 "Swiiden", 7 light, 8
 * switch, 9 appearance, 10 level gauge, 11 floater meter, 12 status. */
typedef struct DEV_EVENT_DIALRECOGNITION_INFO {
    uint32_t nChannel;
    uint32_t nPresetID;
    char szTaskID[64];
    uint32_t emType;
    int32_t nImageInfoNum;
    DialImageInfo stuImageInfo[8];
    char szDialResult[2048];
    int32_t nOriginalImageInfoOffset;
    int32_t nOriginalImageInfoLength;
    uint32_t nAlarmType;
    char szDialSubType[32];
    float fUpperThreshold;
    float fLowerThreshold;
    Rect stuBoundingBoxes[128];
    int32_t nBoundingBoxNum;
    char szUnit[8];
    char szDialCustomResult[128];
    DialObjectInfo* pstuDialObjects;
    uint32_t nDialObjectNum;
    DateTimeUtc stuRealUTC;
    int32_t bRealUTC;
    DateTimeUtc stuUTC;
    char szName[128];
    char szPresetName[64];
    char szPlanName[256];
    uint32_t nPlanID;
    uint8_t byReserved[292];
} DEV_EVENT_DIALRECOGNITION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DIALRECOGNITION_INFO, 15536, nPlanID, 15240);

typedef struct DEV_EVENT_PATROL_TASK_FAILURE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nPresetNo;
    char szName[128];
    char szError[32];
    char szTaskID[64];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1020];
} DEV_EVENT_PATROL_TASK_FAILURE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PATROL_TASK_FAILURE_INFO, 2360, nSceneImageIndexInData, 1336);

typedef struct ComparedImageInfo {
    int32_t nIndexInData;
    uint32_t nPicType;
    uint32_t nOffset;
    uint32_t nLength;
    char szFilePath[256];
    Rect stuBoundingBox;
    char szURL[256];
} ComparedImageInfo;
DEVCODEC_LAYOUT(ComparedImageInfo, 544, szURL, 288);

/* A picture that is compared with one from before. */
typedef struct DEV_EVENT_PIC_COMPARE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nEventID;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nPresetID;
    char szTaskID[64];
    int32_t bIsAlarm;
    int32_t nImageInfoNum;
    ComparedImageInfo stuImageInfo[64];
    uint8_t byReserved[1024];
} DEV_EVENT_PIC_COMPARE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PIC_COMPARE_DETECTION_INFO, 36120, stuImageInfo, 280);

typedef struct DEV_EVENT_GAS_CLOUD_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[32];
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    int32_t nGroupID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    KZ_MSG_OBJECT_EX2 stuObject;
    uint32_t nPresetID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    char szUserName[32];
    uint8_t byReserved[1028];
} DEV_EVENT_GAS_CLOUD_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GAS_CLOUD_DETECTION_INFO, 282416, szUserName, 281356);

#pragma pack(pop)

#endif
