/* What protects people who work on electric installations, as far as it is there and worn.
 *
 *   0x28e  ElectricGloveDetection      DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO
 *   0x28f  ElectricLadderDetection     DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO
 *   0x290  ElectricCurtainDetection    DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO
 *   0x291  ElectricFenceDetection      DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO
 *   0x292  ElectricSignboardDetection  DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO
 *   0x293  ElectricBeltDetection       DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO
 *
 * Gloves, ladders and curtains come only as results of analysis tasks. */
#ifndef DEVCODEC_EVENT_ELECTRIC_SAFETY_H
#define DEVCODEC_EVENT_ELECTRIC_SAFETY_H

#include <devcodec/event/common.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* What kind of a thing it is (emCategory) depends on the event: 0 unknown, 1 an ordinary one, and
 *
 *   gloves, ladders  2 insulated
 *   fences           2 columnar, 3 grid
 *   signboards       2 warning, 3 nameplate */
typedef struct ElectricObject {
    uint32_t nObjectID;
    uint32_t emCategory;
    Rect stuBoundingBox;
    ImageInfoWithPath stuImageData;
    uint8_t byReserved[1528];
} ElectricObject;
DEVCODEC_LAYOUT(ElectricObject, 1832, stuImageData, 24);

typedef struct ElectricCurtain {
    uint32_t nObjectID;
    uint32_t emCategory;
    uint32_t emColor; /* as in devcodec/human.h up to 11, brown; 12 other */
    uint8_t byReserved1[4];
    Rect stuBoundingBox;
    ImageInfoWithPath stuImageData;
    uint8_t byReserved2[1528];
} ElectricCurtain;
DEVCODEC_LAYOUT(ElectricCurtain, 1840, stuImageData, 32);

typedef struct ElectricBelt {
    uint32_t nObjectID;
    uint32_t emCategory;
    uint32_t emWearType; /* 0 unknown, 1 worn well, 2 no main rope, 3 no backup rope, 4 hangs low */
    uint8_t byReserved1[4];
    Rect stuBoundingBox;
    ImageInfoWithPath stuImageData;
    uint8_t byReserved2[1528];
} ElectricBelt;
DEVCODEC_LAYOUT(ElectricBelt, 1840, stuImageData, 32);

/* Gloves, ladders, fences and signboards have the same structure. */
typedef struct DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    int32_t nObjectNum;
    ElectricObject stuObjects[32];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1028];
} DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO, 60640, stuSceneImage, 58824);

typedef DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO;
typedef DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO;
typedef DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO;

typedef struct DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    int32_t nObjectNum;
    ElectricCurtain stuObjects[32];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1028];
} DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO, 60896, stuSceneImage, 59080);

typedef struct DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    int32_t nObjectNum;
    ElectricBelt stuObjects[32];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved2[1020];
} DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO, 60904, nImageInfoNum, 59880);

#pragma pack(pop)

#endif
