/* Things that were left, put down, dropped, taken away, watched over or pasted on.
 *
 *   0x4    PasteDetection            DEV_EVENT_PASTE_INFO
 *   0x5    LeftDetection             DEV_EVENT_LEFT_DETECTION_INFO
 *   0x8    Preservation              DEV_EVENT_PRESERVATION_INFO
 *   0x115  TakenAwayDetection        DEV_EVENT_TAKENAWAYDETECTION_INFO
 *   0x369  ObjectPlacementDetection  DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO
 *   0x36a  ObjectRemovalDetection    DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO
 *   0x378  AIPickDetect              DEV_EVENT_AI_PICK_DETECT_INFO
 *   0x429  DropDetection             DEV_EVENT_DROP_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_LEFT_OBJECT_H
#define DEVCODEC_EVENT_LEFT_OBJECT_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_PASTE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint32_t nCount;
    uint32_t emSpecialRegion; /* 0 unknown, 1 highlight, 2 blinks regularly, 3 blinks irregularly */
    uint32_t emClass;
    uint8_t byReserved3[128];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[740];
} DEV_EVENT_PASTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PASTE_INFO, 1904, nImageInfoNum, 1160);

typedef struct DEV_EVENT_LEFT_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    uint16_t nPresetID;
    char szPresetName[64];
    char szEventLongID[52];
    uint8_t byReserved4[82];
    GpsInfo stuGPS;
    char szVideoPath[256];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved7[1012];
    uint32_t nRuleID;
    uint8_t byReserved8[4];
} DEV_EVENT_LEFT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LEFT_DETECTION_INFO, 12480, nRuleID, 12472);

typedef struct DEV_EVENT_PRESERVATION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    ImageInfo stuSceneImage; /* only nIndexInData */
    uint8_t byReserved4[52];
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[1012];
} DEV_EVENT_PRESERVATION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PRESERVATION_INFO, 357328, nImageInfoNum, 356312);

typedef struct DEV_EVENT_TAKENAWAYDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    uint16_t nPresetID;
    char szPresetName[64];
    char szEventLongID[52];
    uint8_t byReserved4[82];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1028];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved7[408];
} DEV_EVENT_TAKENAWAYDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TAKENAWAYDETECTION_INFO, 11808, pstuSceneImage, 11392);

typedef struct DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO {
    char szName[128];
    int32_t nChannelID;
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint32_t emClass; /* when an object was removed, as in rules: see rule/list.h */
    uint32_t dwSnapFlags;
    uint32_t nRuleID;
    uint32_t nPreRecord;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage; /* only nIndexInData */
    uint8_t byReserved1[52];
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[2036];
} DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO, 357888, stuRealUTC, 355816);

typedef struct DEV_EVENT_DROP_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    uint8_t byReserved1[16];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved2[52];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved3[500];
} DEV_EVENT_DROP_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DROP_DETECTION_INFO, 89368, nImageNum, 88864);

typedef struct DEV_EVENT_AI_PICK_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szContent[256];
    uint8_t byReserved[1024];
} DEV_EVENT_AI_PICK_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AI_PICK_DETECT_INFO, 1464, szContent, 184);

#pragma pack(pop)

#endif
