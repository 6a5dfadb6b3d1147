/* Granaries: who moves grain, and how high it lies.
 *
 *   0x484  GranaryTransActionDetection  DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO
 *   0x48f  GrainHeightDetection         DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_GRANARY_H
#define DEVCODEC_EVENT_GRANARY_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[16];
    uint32_t nPresetID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved[1024];
} DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO, 91744, nDetectRegionNum, 90716);

typedef struct DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuObjects[32];
    int32_t nObjectNum;
    float fValue;
    uint32_t nEventType;
    uint8_t byReserved[1024];
} DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO, 25232, nEventType, 24204);

#pragma pack(pop)

#endif
