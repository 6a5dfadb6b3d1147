/* What cameras watch in the wards of a hospital.
 *
 *   0x4bd  InfusionDetection  DEV_EVENT_INFUSION_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_HOSPITAL_H
#define DEVCODEC_EVENT_HOSPITAL_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

/* A bag or a bottle, and how much of it is left. */
typedef struct InfusionObject {
    uint32_t nObjectID;
    uint32_t nRelativeID;
    char szObjectType[32];
    char szCategory[32];
    int32_t nCategoryType;
    int32_t nRemainPercent;
    ShortRect stuBoundingBox;
    int32_t nImageIndexInData;
    uint8_t byReserved[124];
} InfusionObject;
DEVCODEC_LAYOUT(InfusionObject, 216, nImageIndexInData, 88);

typedef struct DEV_EVENT_INFUSION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[128];
    double dbPTS;
    int32_t nRuleID;
    int32_t nObjectNum;
    InfusionObject stuObjects[32];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved[1020];
} DEV_EVENT_INFUSION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INFUSION_DETECTION_INFO, 9328, nImageInfoNum, 8304);

#pragma pack(pop)

#endif
