/* Objects that a camera found, searched for or saw change, and how much of a region they take.
 *
 *   0x141  ObjectDetection            DEV_EVENT_OBJECT_DETECTION_INFO
 *   0x439  AntiCounterfeit            NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO
 *   0x472  SameObjectSearchDetect     DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO
 *   0x480  SameObjectSearchCount      DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO
 *   0x485  RegionProportionDetection  DEV_EVENT_REGION_PROPORTION_DETECTION_INFO
 *   0x490  ObjectChangeDetection      DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO
 *   0x496  RuleCorrelationAlarm       DEV_EVENT_RULE_CORRELATION_ALARM_INFO */
#ifndef DEVCODEC_EVENT_OBJECTS_H
#define DEVCODEC_EVENT_OBJECTS_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_OBJECT_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    int32_t nObjectNum;
    uint8_t byReserved3[4];
    MsgObjectEx* pstuObjects;
    uint32_t emClass;
    uint8_t byReserved4[1020];
} DEV_EVENT_OBJECT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_DETECTION_INFO, 1544, emClass, 520);

typedef struct NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nSequence;
    int32_t nFrameSequence;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    char szDirection[16];
    char szAction[16]; /* what the object does, where nAction is that of the event */
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    KZ_MSG_OBJECT stuObject;
    int32_t nMark;
    int32_t nSource;
    uint32_t nEventSeq;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_ANTI_COUNTERFEIT_INFO, 2224, nEventSeq, 1196);

typedef struct DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    char szAlgName[128];
    char szObjectType[32];
    ImageInfo stuImage;
    uint8_t byReserved1[52];
    uint32_t nAlarmId;
    uint32_t nObjectTypeID;
    uint32_t nAlgId;
    uint8_t byReserved2[1020];
} DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO, 46832, nAlgId, 45808);

typedef struct DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nUTCMS;
    uint32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[64];
    char szAlgName[128];
    char szObjectType[32];
    uint32_t nObjectTypeID;
    uint32_t nAlarmId;
    ImageInfo stuImage;
    uint8_t byReserved2[52];
    uint32_t nAlgId;
    int32_t nCount;
    int32_t nThreshold;
    int32_t nEventType; /* the project's number, as in ZUPKInfo */
    int32_t nBlackBucket;
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    int32_t nMaterialBag;
    uint8_t byReserved3[116];
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
    char szCameraID[64];
    uint8_t byReserved4[1028];
} DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO, 181040, szCameraID, 179948);

typedef struct DEV_EVENT_REGION_PROPORTION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nRatio;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nAlarmMode;
    uint32_t nTriggerType;
    uint32_t nObjectTypeID;
    uint32_t nAlgId;
    char szAlgName[128];
    uint32_t nAlarmId;
    int32_t nAlarmLevel;
    uint32_t nAlarmType;
    char szRegionProportionType[32];
    int32_t nSecondEvaluation;
    int32_t* pnDefectTypes; /* null when the device sends no list */
    int32_t nDefectTypeNum;
    uint8_t byReserved2[820];
} DEV_EVENT_REGION_PROPORTION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_REGION_PROPORTION_DETECTION_INFO, 25232, nDefectTypeNum, 24408);

typedef struct DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nRuleID;
    uint32_t nSequence;
    int32_t nFrameSequence;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuObjects[10];
    int32_t nObjectNum;
    uint32_t nAlgId;
    char szAlgName[128];
    uint32_t nAlarmId;
    uint8_t byReserved[1024];
} DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO, 10160, nAlarmId, 9132);

typedef struct DEV_EVENT_RULE_CORRELATION_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nSequence;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t nObjectNum;
    uint32_t nAlarmID;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1028];
} DEV_EVENT_RULE_CORRELATION_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RULE_CORRELATION_ALARM_INFO, 91680, stuSceneImage, 89864);

#pragma pack(pop)

#endif
