/* Steelworks and furnaces: fire, ladles and the torpedo cars that carry iron, and scrap that is delivered.
 *
 *   0x389  SiliconFireDetection        DEV_EVENT_SILICON_FIRE_DETECTION_INFO
 *   0x38f  LadleNoDetection            DEV_EVENT_LADLE_NO_DETECTION_INFO
 *   0x417  ScrapsteelDetect            DEV_EVENT_SCRAPSTEEL_DETECT_INFO
 *   0x430  SiliconFirePutterDetection  DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO
 *   0x432  TorpedoDetect               DEV_EVENT_TORPEDO_DETECT_INFO
 *   0x434  ScrapsteelDangerDetect      DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO
 *   0x4a8  LadleHangingDetection       DEV_EVENT_LADLE_HANGING_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_STEELWORKS_H
#define DEVCODEC_EVENT_STEELWORKS_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_SILICON_FIRE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObject[128];
    uint32_t nSequence;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved[1028];
} DEV_EVENT_SILICON_FIRE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SILICON_FIRE_DETECTION_INFO, 356944, stuDetectRegion, 355836);

/* The putter at a furnace. */
typedef struct DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t dwSnapFlags;
    ImageInfoWithId stuSceneImage;
    KZ_MSG_OBJECT stuObject[128];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved[1024];
} DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO, 90704, stuDetectRegion, 89600);

/* A ladle without its number. */
typedef struct DEV_EVENT_LADLE_NO_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t nObjectNum;
    uint32_t nPresetID;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved[1020];
} DEV_EVENT_LADLE_NO_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LADLE_NO_DETECTION_INFO, 356936, nDetectRegionNum, 355912);

typedef struct DEV_EVENT_LADLE_HANGING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage; /* all zero without a picture */
    uint8_t byReserved1[52];
    uint32_t nLadleHangingState;
    uint8_t byReserved2[1024];
} DEV_EVENT_LADLE_HANGING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LADLE_HANGING_DETECTION_INFO, 3056, nLadleHangingState, 2028);

typedef struct DEV_EVENT_TORPEDO_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[128];
    uint32_t nGroupID;
    uint32_t nCountInGroup;
    uint8_t byReserved1[4];
    uint32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    KZ_MSG_OBJECT_EX2 stuObject;
    IntPoint stuDetectRegion[20];
    uint32_t nPresetID;
    int32_t nSequence;
    char szTorpedoNumber[128];
    float fTemp;
    int32_t nTempUnit;
    int32_t bIsOverTemp;
    Rect stuBoundingBox;
    uint32_t nAlarmState;
    uint8_t byReserved2[1152];
} DEV_EVENT_TORPEDO_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TORPEDO_DETECT_INFO, 4584, nAlarmState, 3428);

typedef struct ScrapsteelImageInfo {
    int32_t nIndexInData; /* -1 unknown */
    int32_t nWidth;
    int32_t nHeight;
    char szImageID[42];
    uint8_t byReserved[258];
} ScrapsteelImageInfo;
DEVCODEC_LAYOUT(ScrapsteelImageInfo, 312, szImageID, 12);

/* How much there is of one kind of scrap. */
typedef struct ScrapsteelStatisticsInfo {
    int32_t nType;
    int32_t nSubType;
    int32_t nNum;
    float fNumRatio;
    float fAreaRatio;
    int32_t nArea;
    uint8_t byReserved[256];
} ScrapsteelStatisticsInfo;
DEVCODEC_LAYOUT(ScrapsteelStatisticsInfo, 280, nArea, 20);

typedef struct DEV_EVENT_SCRAPSTEEL_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nSequence;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint32_t emCross; /* of the region: 0 unknown, 1 none, 2 enter, 3 leave, 4 both */
    char szPlateNum[32];
    char szPlateChannelCode[48];
    ScrapsteelImageInfo stuOrgImage;
    ScrapsteelImageInfo stuRenderImage;
    int32_t nScrapsteelState;
    float fConsistConfidence;
    float fSimilarity;
    int32_t nScrapsteelType;
    int32_t nStatisticNum;
    ScrapsteelStatisticsInfo stuStatistics[32];
    uint8_t byReserved1[256];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved2[1028];
} DEV_EVENT_SCRAPSTEEL_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SCRAPSTEEL_DETECT_INFO, 20016, nImageNum, 18984);

/* Something among the scrap that mustn't be melted. */
typedef struct DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint32_t emCross; /* as above */
    ScrapsteelImageInfo stuOrgImage;
    ScrapsteelImageInfo stuRenderImage;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    int32_t nImageNum;
    EventImageItem stuImages[32];
    uint8_t byReserved[1024];
} DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO, 365512, stuImages, 355784);

#pragma pack(pop)

#endif
