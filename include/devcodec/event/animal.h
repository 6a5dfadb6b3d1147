/* Animals: which ones are in the picture and how many, who is among them, the stalls of livestock, pigs that
 * turn back, and fish that are fed or sold.
 *
 *   0x286  AnimalDetection         DEV_EVENT_ANIMAL_DETECTION_INFO
 *   0x289  BreedDetection          DEV_EVENT_BREED_DETECTION_INFO
 *   0x340  ObjectAbnormal          DEV_EVENT_OBJECT_ABNORMAL_INFO
 *   0x411  HumanAnimalCoexistence  DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO
 *   0x445  FishStateDetection      NET_DEV_EVENT_FISH_STATE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_ANIMAL_H
#define DEVCODEC_EVENT_ANIMAL_H

#include <devcodec/event/common.h>
#include <devcodec/listed_object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* Where animals are, and how many of them. */
typedef struct AnimalListObject {
    Rect stuBoundingBox;
    Point stuPoint;
    int32_t nObjectID;
    int32_t nObjectNumber;
    uint8_t byReserved[256];
} AnimalListObject;
DEVCODEC_LAYOUT(AnimalListObject, 284, nObjectNumber, 24);

typedef struct DEV_EVENT_ANIMAL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t nSequence;
    uint32_t nSceneImageOffset;
    uint32_t nSceneImageLength;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved1[252];
    uint32_t nAnimalsAmount; /* records in stuAnimalTypes */
    AnimalObjectInfo stuAnimalTypes[32];
    uint8_t byReserved2[132];
    int32_t emClass;
    int32_t emDetectionSceneType; /* 0 unknown, 1 animal scene, 2 bird scene, 3 pig scene */
    EventImageItem stuImages[32];
    int32_t nImageNum;
    int32_t nObjectListNum;
    AnimalListObject stuObjectList[64];
    uint8_t byReserved3[1024];
} DEV_EVENT_ANIMAL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ANIMAL_DETECTION_INFO, 87648, stuObjectList, 68448);

typedef struct AbnormalObjectInfo {
    Rect stuBoundingBox;
    uint8_t byReserved[256];
} AbnormalObjectInfo;
DEVCODEC_LAYOUT(AbnormalObjectInfo, 272, stuBoundingBox, 0);

typedef struct DEV_EVENT_OBJECT_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved1[248];
    int32_t emClass;
    uint16_t nAreaID;
    uint16_t nPresetID;
    AbnormalObjectInfo stuObjects[64];
    int32_t nObjectNum;
    int32_t emObjectType;   /* 0 unknown, 1 pig */
    int32_t emAbnormalType; /* 0 unknown, 1 goes the wrong way */
    uint8_t byReserved2[1020];
} DEV_EVENT_OBJECT_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_ABNORMAL_INFO, 19160, emAbnormalType, 18136);

typedef struct NET_DEV_EVENT_FISH_STATE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    DateTimeUtc stuUTC;
    double dbPTS;
    int32_t nEventID;
    int32_t nObjectNum;
    LivestockObjectInfo stuObjects[8];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved1[504];
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szUserName[32];
    uint32_t nCurrentQuantity;
    uint32_t nAssessmentQuantity;
    int32_t nType;
    uint32_t nActualQuantity;
    int32_t nLowFish;
    uint8_t byReserved2[1020];
} NET_DEV_EVENT_FISH_STATE_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_FISH_STATE_DETECTION_INFO, 17944, nLowFish, 16920);

typedef struct DEV_EVENT_BREED_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved1[4];
    int32_t nObjectNum;
    LivestockObjectInfo stuObjects[64];
    double dbBreedStallTemp;
    uint32_t nBreedStallNum;
    uint8_t byReserved2[500];
} DEV_EVENT_BREED_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BREED_DETECTION_INFO, 119264, nBreedStallNum, 118760);

typedef struct DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t emClass; /* as in rules: see rule/list.h */
    uint32_t nRuleId;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nEventID;
    uint32_t nPresetID;
    int32_t nAlarmType;            /* 0 to 2 as the device sends it */
    uint32_t emDetectionSceneType; /* 0 unknown, 1 animals, 2 birds, 3 pigs */
    uint8_t byReserved[1028];
} DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO, 1248, emDetectionSceneType, 216);

#pragma pack(pop)

#endif
