/* Detected objects, as events and replies carry them.
 *
 * Texts end with a NUL and are in the local code page. What pointers lead to lives as long as the record. */
#ifndef DEVCODEC_OBJECT_H
#define DEVCODEC_OBJECT_H

#include <devcodec/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* nAction: 0 unknown, 1 appear, 2 move, 3 stay, 4 remove, 5 disappear, 6 split, 7 merge, 8 rename.
 * Similarities to colours are in the order red, yellow, green, cyan, blue, purple, black, white. */
typedef struct KZ_MSG_OBJECT {
    int32_t nObjectID;
    char szObjectType[128]; /* such as "Vehicle", "Human" or "HumanFace" */
    int32_t nConfidence;
    int32_t nAction;
    Rect BoundingBox;
    Point Center;
    int32_t nPolygonNum;
    Point Contour[16];
    uint32_t rgbaMainColor; /* red in the top byte, then green, blue, alpha; 0xFEFEFC00 when unknown */
    char szText[128];       /* what is written on the object, such as a plate number */
    char szObjectSubType[62];
    uint16_t wColorLogoIndex;
    uint16_t wSubBrand;
    uint8_t byReserved1;
    uint8_t bPicEnble; /* stPicInfo tells where the object's picture is */
    PicInfo stPicInfo;
    uint8_t bShotFrame;
    uint8_t bColor; /* the device sent rgbaMainColor */
    uint8_t byReserved2;
    uint8_t byTimeType; /* of the three times: 0 absolute, 1 relative */
    DateTimeUtc stuCurrentTime;
    DateTimeUtc stuStartTime;
    DateTimeUtc stuEndTime;
    Rect stuOriginalBoundingBox; /* in the original picture */
    Rect stuSignBoundingBox;
    uint32_t dwCurrentSequence; /* frame numbers */
    uint32_t dwBeginSequence;
    uint32_t dwEndSequence;
    int64_t nBeginFileOffset; /* in the recording file */
    int64_t nEndFileOffset;
    uint8_t byColorSimilar[8];
    uint8_t byUpperBodyColorSimilar[8];
    uint8_t byLowerBodyColorSimilar[8];
    int32_t nRelativeID; /* of a related object */
    char szSubText[20];
    uint16_t wBrandYear;
    uint8_t byReserved3[2];
} KZ_MSG_OBJECT;
DEVCODEC_LAYOUT(KZ_MSG_OBJECT, 692, wBrandYear, 688);

/* The object of traffic, crossing and crowd events: fields as in KZ_MSG_OBJECT where no comment says else. */
typedef struct MsgObjectEx {
    uint32_t dwSize;
    int32_t nObjectID;
    char szObjectType[128];
    int32_t nConfidence;
    int32_t nAction;
    Rect BoundingBox;
    Point Center;
    int32_t nPolygonNum;
    Point Contour[16];
    uint32_t rgbaMainColor;
    char szText[128];
    char szObjectSubType[64];
    uint8_t byReserved[3];
    uint8_t bPicEnble;
    PicInfo stPicInfo;
    uint8_t bShotFrame;
    uint8_t bColor;
    uint8_t bLowerBodyColor; /* the device sent rgbaLowerBodyColor */
    uint8_t byTimeType;
    DateTimeUtc stuCurrentTime;
    DateTimeUtc stuStartTime;
    DateTimeUtc stuEndTime;
    Rect stuOriginalBoundingBox;
    Rect stuSignBoundingBox;
    uint32_t dwCurrentSequence;
    uint32_t dwBeginSequence;
    uint32_t dwEndSequence;
    int64_t nBeginFileOffset;
    int64_t nEndFileOffset;
    uint8_t byColorSimilar[8];
    uint8_t byUpperBodyColorSimilar[8];
    uint8_t byLowerBodyColorSimilar[8];
    int32_t nRelativeID;
    char szSubText[20];
    int32_t nPersonStature;
    int32_t emPersonDirection; /* 0 unknown, 1 left to right, 2 right to left */
    uint32_t rgbaLowerBodyColor;
    uint32_t nTextRegionID;
} MsgObjectEx;
DEVCODEC_LAYOUT(MsgObjectEx, 708, nTextRegionID, 704);

/* What a radar knows of an object that a camera sees. */
typedef struct RadarFusionInfo {
    uint32_t nRadarDistance;
    int32_t nRadarAngle;
    uint32_t nRadarID;
    int32_t nObjectSource; /* -1 when unknown */
    double dbSpeed;
    int32_t nRadarObjectType;
    float fCartPosX;
    float fCartPosY;
    float fSpeedX;
    float fSpeedY;
    float fAccelerationX;
    float fAccelerationY;
    float fHeadingAngle;
    double dbLongitude;
    double dbLatitude;
    uint8_t byReserved[1024];
} RadarFusionInfo;
DEVCODEC_LAYOUT(RadarFusionInfo, 1096, dbLatitude, 64);

/* Something that hangs, stands or lies behind a vehicle's windscreen. */
typedef struct VehicleAttachment {
    uint32_t emType; /* 0 unknown, 1 furniture, 2 pendant, 3 tissue box, 4 danger, 5 perfume box */
    Rect stuRect;
    uint8_t byReserved[20];
} VehicleAttachment;
DEVCODEC_LAYOUT(VehicleAttachment, 40, stuRect, 4);

typedef struct VehicleExtension {
    char szBrandYearText[64];
    uint8_t byCategoryConfidence;
    uint8_t byCarLenMode;
    uint8_t byCarLength;
    uint8_t byVehicleSignConfidence;
    uint32_t nBelongID; /* the object that this one belongs to */
    int32_t emVehiclePosture;
    uint32_t nAttachmentNum;
    VehicleAttachment stuAttachment[8];
    int16_t stuCarWindowBox[4]; /* left, top, right, bottom */
    uint8_t byReserved[1024];
} VehicleExtension;
DEVCODEC_LAYOUT(VehicleExtension, 1432, stuCarWindowBox, 400);

/* A danger-goods sign on a vehicle. */
typedef struct DangerSignInfo {
    ShortRect stuBoundingBox;
    char szCategory[32];
    char szText[32];
    char szNumberMeanings[1024];
    uint8_t byReserved[1024];
} DangerSignInfo;
DEVCODEC_LAYOUT(DangerSignInfo, 2120, szNumberMeanings, 72);

/* The object of newer vehicle and object events: fields as in MsgObjectEx where no comment says else. */
typedef struct KZ_MSG_OBJECT_EX2 {
    uint32_t dwSize;
    int32_t nObjectID;
    char szObjectType[128];
    int32_t nConfidence;
    int32_t nAction;
    Rect BoundingBox;
    Point Center;
    int32_t nPolygonNum;
    Point Contour[16];
    uint32_t rgbaMainColor;
    char szText[128];
    char szObjectSubType[64];
    uint8_t byReserved1[3];
    uint8_t bPicEnble;
    PicInfo stPicInfo;
    uint8_t bShotFrame;
    uint8_t bColor;
    uint8_t bLowerBodyColor;
    uint8_t byTimeType;
    DateTimeUtc stuCurrentTime;
    DateTimeUtc stuStartTime;
    DateTimeUtc stuEndTime;
    Rect stuOriginalBoundingBox;
    Rect stuSignBoundingBox;
    uint32_t dwCurrentSequence;
    uint32_t dwBeginSequence;
    uint32_t dwEndSequence;
    int64_t nBeginFileOffset;
    int64_t nEndFileOffset;
    uint8_t byColorSimilar[8];
    uint8_t byUpperBodyColorSimilar[8];
    uint8_t byLowerBodyColorSimilar[8];
    int32_t nRelativeID;
    char szSubText[20];
    int32_t nPersonStature;
    int32_t emPersonDirection; /* 0 unknown, 1 left to right, 2 right to left */
    uint32_t rgbaLowerBodyColor;
    uint32_t nSynopsisSpeed;
    uint32_t nSynopsisSize;
    int32_t bSynopsisDirection;    /* the device sent stuSynopsisDirection */
    Point stuSynopsisDirection[2]; /* start and end of the movement */
    char szSerialUUID[22];
    uint16_t wColorLogoIndex;
    int32_t emCategoryType; /* the device's value plus 1; 0 when it sent none */
    char szInductiveVehicleType[32];
    char szTextDirection[32];
    char szQRCode[64];
    char szObjectUUID[48];
    uint8_t byReserved2[208];
    uint32_t nTextRegionID;
    uint32_t nCloseDistance;
    int32_t nSpeed;
    char szVehicleIDNumber[128];
    uint32_t nCarTripLineDirection;
    int32_t emCargoState;
    uint8_t byReserved3[1020];
    char szTrafficUUID[33];
    uint8_t byReserved4[3];
    double dbLongitude;
    double dbLatitude;
    int32_t nElevation;
    uint32_t nPlateEvaluation;
    RadarFusionInfo* pstuFusionInfo; /* null when no radar saw the object */
    VehicleExtension* pstuVehicleEx;
    DangerSignInfo* pstuVAOExtraDangerInfo;
    uint32_t nVAOExtraDangerInfoNum;
    uint8_t byReserved5[380];
} KZ_MSG_OBJECT_EX2;
DEVCODEC_LAYOUT(KZ_MSG_OBJECT_EX2, 2772, nVAOExtraDangerInfoNum, 2388);

#pragma pack(pop)

#endif
