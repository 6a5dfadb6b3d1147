/* Conveyor belts: blocked, empty or running off, which way they run, and what lies on them.
 *
 *   0x33e  ConveyorBlockDetection     DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO
 *   0x351  ConveyorBeltBulk           DEV_EVENT_CONVEYER_BELT_BULK_INFO
 *   0x352  ConveyorBeltNonLoad        DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO
 *   0x353  ConveyorBeltRunOff         DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO
 *   0x354  ConveyorBeltCoalRatio      DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO
 *   0x402  ConveyorArticleType        DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO
 *   0x446  ConveyorNthToSthDetection  NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO
 *   0x44c  ConveyorSthToNthDetection  NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO
 *   0x451  ConveyorBeltStatus         NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO */
#ifndef DEVCODEC_EVENT_CONVEYOR_H
#define DEVCODEC_EVENT_CONVEYOR_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nSequence;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t bSceneImage;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved[1028];
} DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO, 10728, nImageNum, 9696);

/* Something too big on a belt. */
typedef struct DEV_EVENT_CONVEYER_BELT_BULK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    uint32_t emClass;
    int32_t nDetectLineNum;
    Point stuDetectLine[20];
    int32_t nEventID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nSizeFilterThreshold;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nConveyorBeltWidth;
    uint32_t nBulkEventCount;
    uint8_t byReserved[1012];
} DEV_EVENT_CONVEYER_BELT_BULK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYER_BELT_BULK_INFO, 16016, nBulkEventCount, 15000);

typedef struct DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    int32_t nEventID;
    int32_t emClass;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nAlarmLevel;
    int32_t emEventDataType; /* 0 unknown, 1 real, 2 alarm */
    float fLoadingRate;
    uint8_t byReserved[1012];
} DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO, 2088, fLoadingRate, 1072);

typedef struct DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    uint32_t emClass;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nWarningThreshold;
    uint32_t nDowntimeThreshold;
    uint32_t nAlarmType;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nRunOffEventCount;
    float fRunoffRate;
    int32_t nRunoffDirection;
    int32_t nAlarmLevel;
    uint32_t nRunOffFlag;
    uint8_t byReserved2[1000];
} DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO, 15944, nRunOffFlag, 14940);

typedef struct DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    uint32_t nRuleID;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    float fCoalData;
    uint32_t nAlarmOutMode;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1024];
} DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO, 2172, stuSceneImage, 360);

typedef struct DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t emArticleType; /* 0 unknown, 1 anchor rod, 2 wood, 3 wire, 4 bulk, 5 steel bar, 6 rope, 7 iron
                             * block */
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT_EX2* pstuObjects;
    uint32_t nObjectNum;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint32_t nArticleEventCount;
    uint8_t byReserved2[968];
} DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO, 2112, nArticleEventCount, 1140);

typedef struct NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    int32_t nEventID;
    DateTimeUtc stuUTC;
    double dbPTS;
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved1[504];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved2[1020];
} NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO, 25304, nDetectRegionNum, 24280);

typedef struct NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved2[504];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved3[1028];
} NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO, 25312, nDetectRegionNum, 24280);

typedef struct NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    DateTimeUtc stuUTC;
    int32_t nEventID;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    float fCoalData;
    uint32_t nStatusType; /* 2 when the device doesn't send it */
    uint32_t nObjectStatusType;
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved1[504];
    int32_t nRuleTypeNum;
    int32_t emRuleTypes[16]; /* 0 unknown, 1 south to north, 2 north to south, 3 stops, 4 starts */
    uint32_t nStatusTypeObjRst;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO, 3232, nStatusTypeObjRst, 2204);

#pragma pack(pop)

#endif
