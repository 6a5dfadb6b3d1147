/* Conveyor belts: blocked, empty or running off, and what lies on them.
 *
 *   0x33e  ConveyorBlockDetection  DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO
 *   0x351  ConveyorBeltBulk        DEV_EVENT_CONVEYER_BELT_BULK_INFO
 *   0x352  ConveyorBeltNonLoad     DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO
 *   0x353  ConveyorBeltRunOff      DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO
 *   0x354  ConveyorBeltCoalRatio   DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO
 *   0x402  ConveyorArticleType     DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO */
#ifndef DEVCODEC_EVENT_CONVEYOR_H
#define DEVCODEC_EVENT_CONVEYOR_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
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

#pragma pack(pop)

#endif
