/* Objects that stand in lists of a few events only. emAction is numbered as nAction in object.h. */
#ifndef DEVCODEC_LISTED_OBJECT_H
#define DEVCODEC_LISTED_OBJECT_H

#include <devcodec/common.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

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

/* The same for events that know livestock only. */
typedef struct LivestockObjectInfo {
    uint32_t nObjectID;
    uint32_t emCategory; /* 0 unknown, 1 pig */
    Rect stuBoundingBox;
    uint32_t nObjectWeight;
    SCENE_IMAGE_INFO_EX stuImageData;
    uint32_t nMotionStatus;
    uint32_t nInoutRegion;
    uint32_t nResultType;
    uint8_t byReserved[1012];
} LivestockObjectInfo;
DEVCODEC_LAYOUT(LivestockObjectInfo, 1840, nResultType, 824);

/* A person or a road cone that the device follows. */
typedef struct TrackedObject {
    ShortRect stuBoundingBox;
    ShortRect stuOriginalBoundingBox; /* in the original picture */
    Point stuCenter;
    uint32_t nObjectID;
    uint32_t nRelativeID; /* of a related object */
    uint32_t emAction;
    uint32_t nUniformStyle;
    uint8_t byReserved[508];
} TrackedObject;
DEVCODEC_LAYOUT(TrackedObject, 544, nUniformStyle, 32);

/* An object of any type that the device has learnt. */
typedef struct AnythingObject {
    uint32_t nObjectID;
    uint32_t nTypeIndex;
    char szTypeName[32];
    uint32_t nConfidence;
    uint32_t emAction;
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox;
    Point stuCenter;
    uint32_t bMainColor;    /* the device sent byMainColor */
    uint8_t byMainColor[4]; /* red, green, blue, alpha */
    int32_t nImageOffset;
    int32_t nImageLength;
    int32_t nImageWidth;
    int32_t nImageHeight;
    char szImageFilePath[260];
    DateTimeUtc stuCurrentTime;
    uint8_t byReserved[1024];
} AnythingObject;
DEVCODEC_LAYOUT(AnythingObject, 1428, stuCurrentTime, 368);

typedef struct PackObject {
    uint32_t nObjectID;
    uint32_t emObjectType; /* 0 unknown, 1 human, 2 vehicle, 3 fire, 4 smoke, 5 plate, 6 human face, 7
                            * container, 8 animal, 9 traffic light, 10 pasted paper, 11 human head, 12 entity,
                            * 13 package, 14 dangerous scrap steel, 15 non-motor vehicle */
    Rect stuBoundingBox;
    Point stuCenter;
    uint8_t byReserved[1024];
} PackObject;
DEVCODEC_LAYOUT(PackObject, 1052, stuCenter, 24);

/* A hit on a target. */
typedef struct BulletHole {
    int32_t nObjectID;
    char szObjectType[128];
    Rect stuBoundingBox;
    Point stuCenter;
    int32_t nSequence;
    int32_t nScore;
    uint8_t byReserved[512];
} BulletHole;
DEVCODEC_LAYOUT(BulletHole, 672, nScore, 156);

typedef struct FaceBodyObject {
    uint32_t nObjectID;
    uint32_t nRelativeID;
    char szObjectType[128];
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox;
} FaceBodyObject;
DEVCODEC_LAYOUT(FaceBodyObject, 168, stuOriginalBoundingBox, 152);

/* Where an object was thrown from. */
typedef struct HighTossStartPoint {
    Point stuBelongBox[4]; /* the corners of the window or balcony */
    char szBoxInfo[64];
    Point stuPoint;
} HighTossStartPoint;
DEVCODEC_LAYOUT(HighTossStartPoint, 84, stuPoint, 80);

#pragma pack(pop)

#endif
