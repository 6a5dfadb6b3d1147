/* People or vehicles that move, and the regions of a window in which they do.
 *
 *   0x279  SmartMotionHuman    DEV_EVENT_SMART_MOTION_HUMAN_INFO
 *   0x27a  SmartMotionVehicle  DEV_EVENT_SMART_MOTION_VEHICLE_INFO */
#ifndef DEVCODEC_EVENT_SMART_MOTION_H
#define DEVCODEC_EVENT_SMART_MOTION_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct SmartMotionRegion {
    uint32_t nWindowId;
    char szRegionName[64];
    uint8_t byReserved[508];
} SmartMotionRegion;
DEVCODEC_LAYOUT(SmartMotionRegion, 576, szRegionName, 4);

typedef struct SmartMotionObject {
    uint32_t nObjectID;
    Rect stuRect;
    uint8_t byReserved[508];
} SmartMotionObject;
DEVCODEC_LAYOUT(SmartMotionObject, 528, stuRect, 4);

typedef struct DEV_EVENT_SMART_MOTION_HUMAN_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    SmartMotionRegion stuRegions[32];
    int32_t nRegionNum;
    int32_t nObjectNum;
    SmartMotionObject stuObjects[64];
    uint8_t byReserved1[1064];
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[980];
} DEV_EVENT_SMART_MOTION_HUMAN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SMART_MOTION_HUMAN_INFO, 54504, stuFileInfo, 53480);

typedef DEV_EVENT_SMART_MOTION_HUMAN_INFO DEV_EVENT_SMART_MOTION_VEHICLE_INFO;

#pragma pack(pop)

#endif
