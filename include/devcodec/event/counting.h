/* What is counted: people at a line, in an area, in a room, in a queue, and objects and actions.
 *
 *   0xf    FlowStat                 DEV_EVENT_FLOWSTAT_INFO
 *   0x10   NumberStat               DEV_EVENT_NUMBERSTAT_INFO
 *   0x123  QueueDetection           DEV_EVENT_QUEUE_DETECTION_INFO
 *   0x20e  ManNumDetection          DEV_EVENT_MANNUM_DETECTION_INFO
 *   0x262  QueueStayDetection       DEV_EVENT_QUEUE_STAY_DETECTION_INFO
 *   0x263  QueueNumDetection        DEV_EVENT_QUEUE_NUM_DETECTION_INFO
 *   0x264  GenerateGraphDetection   DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO
 *   0x43f  MultiManNumDetection     DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO
 *   0x440  ObjectQuantityDetection  DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO
 *   0x46e  ActionCount              DEV_EVENT_ACTION_COUNT_INFO
 *   0x4b6  AttendanceRateDetection  DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO
 *   0x4b7  SeatingRateDetection     DEV_EVENT_SEATING_RATE_DETECTION_INFO
 *   0x4be  PersonnelCategoryCount   DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO */
#ifndef DEVCODEC_EVENT_COUNTING_H
#define DEVCODEC_EVENT_COUNTING_H

#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_FLOWSTAT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLeft; /* people who crossed the line to the left, and to the right */
    int32_t nRight;
    int32_t nUpperLimit;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint32_t nCount;
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1996];
} DEV_EVENT_FLOWSTAT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FLOWSTAT_INFO, 2296, stuRealUTC, 264);

typedef struct DEV_EVENT_NUMBERSTAT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nNumber;
    int32_t nUpperLimit;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nEnteredNumber;
    int32_t nExitedNumber;
    uint32_t dwSnapFlags;
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    uint32_t nAreaID;
    int32_t bIsCompliant;
    uint32_t emType; /* too many people 1 entered, 2 left, 3 are inside, 4 passed; 0 unknown */
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nPassedNumber;
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1820];
} DEV_EVENT_NUMBERSTAT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NUMBERSTAT_INFO, 2280, stuRealUTC, 424);

/* What ManNumDetection adds, from the devices of a project and from the notification. */
typedef struct NET_EVENT_MANNUM_DETECTION_INFO_EX {
    uint32_t nRelatedChannels[256];
    uint32_t nRelatedChannelNum;
    int32_t nThreshold;
    int32_t nEventType; /* the project's number for the event */
    int32_t nPersonNum;
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    uint8_t byReserved1[120];
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
    char szCameraID[64];
    uint8_t byReserved2[3024];
} NET_EVENT_MANNUM_DETECTION_INFO_EX;
DEVCODEC_LAYOUT(NET_EVENT_MANNUM_DETECTION_INFO_EX, 5120, szCameraID, 2032);

typedef struct DEV_EVENT_MANNUM_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    int32_t nManNum;
    EventManInfo stuManList[64];
    uint32_t emClass;
    uint8_t byReserved2[128];
    uint32_t nAreaID;
    uint32_t nPrevNumber;
    uint32_t nCurrentNumber;
    char szSourceID[32];
    char szRuleName[128];
    int32_t emDetectType; /* 0 to 8 as the device sends it; -1 unknown */
    uint32_t nAlertNum;
    int32_t nAlarmType;
    uint8_t byReserved3[4];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved7[4];
    NET_EVENT_MANNUM_DETECTION_INFO_EX* pstuInfoEx;
    ImageInfo stuSceneImage;
    uint8_t byReserved8[676];
} DEV_EVENT_MANNUM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MANNUM_DETECTION_INFO, 11856, stuSceneImage, 11160);

typedef struct DEV_EVENT_QUEUE_STAY_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    KZ_MSG_OBJECT stuObject;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nAreaID;
    int32_t nCount;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved2[124];
    EventFileInfo stuFileInfo;
    uint8_t byReserved3[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
    int32_t nSceneImageIndexInData;
    int32_t nStayTime;
    uint8_t byReserved7[1008];
} DEV_EVENT_QUEUE_STAY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_QUEUE_STAY_DETECTION_INFO, 25408, nStayTime, 24396);

typedef struct DEV_EVENT_QUEUE_NUM_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint32_t nAreaID;
    int32_t nManNum;
    EventManInfo stuManList[64];
    uint32_t emClass;
    uint8_t byReserved2[128];
    EventFileInfo stuFileInfo;
    uint8_t byReserved3[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1028];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved7[1000];
} DEV_EVENT_QUEUE_NUM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_QUEUE_NUM_DETECTION_INFO, 11944, pstuSceneImage, 10936);

typedef struct DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint32_t emClass;
    uint8_t byReserved2[128];
    EventFileInfo stuFileInfo;
    uint8_t byReserved3[1028];
} DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO, 1392, stuFileInfo, 320);

typedef struct DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nPresetID;
    uint32_t nTotalCount;
    uint32_t nHumanCount;
    uint8_t byReserved[1020];
} DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO, 2296, nHumanCount, 1272);

typedef struct DEV_EVENT_SEATING_RATE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nPresetID;
    uint32_t nSeatCount;
    uint32_t nHumanCount;
    uint8_t byReserved[1020];
} DEV_EVENT_SEATING_RATE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SEATING_RATE_DETECTION_INFO, 2296, nHumanCount, 1272);

typedef struct NET_PERSONNEL_CATEGORY_INFO {
    int32_t nType; /* as the device sends it */
    uint32_t nTotalNum;
    uint8_t byReserved[1024];
} NET_PERSONNEL_CATEGORY_INFO;
DEVCODEC_LAYOUT(NET_PERSONNEL_CATEGORY_INFO, 1032, nTotalNum, 4);

typedef struct DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nRuleID;
    uint32_t nEventID;
    char szName[128];
    char szClass[64];
    double dbPTS;
    int32_t nSceneImageIndexInData; /* -1 unknown */
    uint32_t nSceneImageOffset;
    uint32_t nSceneImageLength;
    uint8_t byReserved1[108];
    NET_PERSONNEL_CATEGORY_INFO stuPersonInfo[64];
    int32_t nPersonNum;
    uint8_t byReserved2[1020];
} DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO, 68512, nPersonNum, 67488);

typedef struct DEV_EVENT_QUEUE_DETECTION_INFO {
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
    Point stuDetectLine[2];
    uint32_t nCount;
    uint8_t byReserved3[4];
    HumanWithAttributes* pstuObjects;
    uint32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint64_t nQueueDuration;
    uint32_t nQueueNumber;
    uint8_t byReserved4[908];
} DEV_EVENT_QUEUE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_QUEUE_DETECTION_INFO, 1264, nQueueNumber, 352);

/* A region in which people are counted. */
typedef struct ManNumRegion {
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved[428];
} ManNumRegion;
DEVCODEC_LAYOUT(ManNumRegion, 512, stuDetectRegion, 4);

typedef struct DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    ManNumRegion* pstuInfo;
    int32_t nInfoNum;
    uint8_t byReserved[1012];
} DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO, 90864, nInfoNum, 89848);

typedef struct DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[1024];
} DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO, 91032, stuDetectRegion, 89848);

typedef struct DEV_EVENT_ACTION_COUNT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[100];
    ImageInfoWithId stuSceneImage;
    char szAlgorithmName[64];
    char szAlarmID[32];
    char szActionName[64];
    uint32_t nActionCount;
    uint8_t byReserved[1024];
} DEV_EVENT_ACTION_COUNT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ACTION_COUNT_INFO, 72448, nActionCount, 71420);

#pragma pack(pop)

#endif
