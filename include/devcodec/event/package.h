/* Packages that break, fall or are opened.
 *
 *   0x355  PackBrokenDetection  DEV_EVENT_PACK_DETECTION_INFO
 *   0x356  PackLandDetection    DEV_EVENT_PACK_DETECTION_INFO
 *   0x357  PackOpenDetection    DEV_EVENT_PACK_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_PACKAGE_H
#define DEVCODEC_EVENT_PACKAGE_H

#include <devcodec/event/common.h>
#include <devcodec/listed_object.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_PACK_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    uint32_t emClass;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved[4];
    EventFileInfo stuFileInfo;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    PackObject stuObjects[128];
    int32_t nPresetID;
} DEV_EVENT_PACK_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PACK_DETECTION_INFO, 134984, nPresetID, 134980);

#pragma pack(pop)

#endif
