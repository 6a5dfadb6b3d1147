/* Objects that stand in lists of a few events only. */
#ifndef DEVCODEC_LISTED_OBJECT_H
#define DEVCODEC_LISTED_OBJECT_H

#include <devcodec/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct AnimalObjectInfo {
    uint32_t nObjectID;
    uint32_t
        emCategory; /* 0 unknown, 1 pig, 2 cat, 3 dog, 4 bird, 5 golden monkey, 6 black-necked crane, 7 rat */
    Rect stuBoundingBox;
    uint32_t nObjectWeight;
    ImageInfoWithPath stuImageData;
    uint8_t byReserved1[504];
    uint32_t nMotionStatus;
    uint32_t nInoutRegion;
    uint32_t nResultType;
    uint8_t byReserved2[1024];
} AnimalObjectInfo;
DEVCODEC_LAYOUT(AnimalObjectInfo, 1848, nResultType, 820);

#pragma pack(pop)

#endif
