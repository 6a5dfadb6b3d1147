/* Objects that appear, disappear, change their state, come too near or are covered.
 *
 *   0x39b  NearObjectDetect          DEV_EVENT_NEAR_OBJECT_DETECT_INFO
 *   0x45f  ObjectAppearDetection     DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO
 *   0x460  ObjectDisappearDetection  DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO
 *   0x461  ObjectStateDetection      DEV_EVENT_OBJECT_STATE_DETECTION_INFO
 *   0x464  CoveringDetection         DEV_EVENT_COVERING_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_OBJECT_STATE_H
#define DEVCODEC_EVENT_OBJECT_STATE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_NEAR_OBJECT_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t emDetectObject;   /* 0 unknown, 1 person, 2 animal */
    uint32_t emNearObjectType; /* 0 unknown, 1 moving forklift, 2 silicon package, 3 moving silicon package, 4
                                * pouring silicon package */
    uint32_t nSequence;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT_EX2* pstuObjects;
    uint32_t nObjectNum;
    uint8_t byReserved3[1012];
} DEV_EVENT_NEAR_OBJECT_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NEAR_OBJECT_DETECT_INFO, 2136, nObjectNum, 1120);

typedef struct DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    uint32_t nEventID;
    uint32_t nSequence;
    int32_t nFrameSequence;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    uint32_t nAlgId;
    uint32_t nAlarmId;
    char szAlgName[128];
    char szAlarmGroupName[128];
    char szAlarmGroupID[128];
    int32_t nEventType; /* the project's number for the event */
    int32_t nChannelBlock;
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    uint8_t byReserved3[32];
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
    char szCameraID[64];
    uint8_t byReserved4[208];
} DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO, 2952, szCameraID, 2680);

typedef struct DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint32_t nSequence;
    int32_t nFrameSequence;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t nAlgId;
    uint32_t nAlarmId;
    char szAlgName[128];
    char szAlarmGroupName[128];
    char szAlarmGroupID[128];
    uint8_t byReserved2[632];
} DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO, 2480, szAlarmGroupID, 1720);

typedef struct DEV_EVENT_OBJECT_STATE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    double dbPTS;
    uint32_t nSequence;
    int32_t nFrameSequence;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t nObjectStatus;
    uint32_t nAlarmId;
    char szAlgName[128];
    uint32_t nAlgId;
    int32_t nPresetID;
    char szTaskID[64];
    uint8_t byReserved2[816];
} DEV_EVENT_OBJECT_STATE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_STATE_DETECTION_INFO, 2480, szTaskID, 1600);

typedef struct DEV_EVENT_COVERING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nEventID;
    uint32_t emEventType; /* 0 unknown, 1 real, 2 alarm */
    char szObjectType[32];
    uint8_t byReserved[1024];
} DEV_EVENT_COVERING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_COVERING_DETECTION_INFO, 2328, szObjectType, 1272);

#pragma pack(pop)

#endif
