/* Boats, as cameras see them and as the boats' own AIS transmitters tell about them. */
#ifndef DEVCODEC_BOAT_H
#define DEVCODEC_BOAT_H

#include <devcodec/common.h>

#pragma pack(push, 4)

typedef struct BoatObjectInfo {
    uint32_t nObjectID;
    int32_t nDistance;
    uint32_t nHeight;
    uint32_t nWidth;
    uint32_t nSpeed;
    int32_t emAction; /* as nAction in object.h */
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox; /* in the original picture */
    int32_t emDirection;         /* 0 to 2 as the device sends it */
    char szBoatCode[64];
    uint32_t nBoatType;
    int32_t emBoatCargoType; /* 1 to 3 as the device sends it; 0 unknown */
    int32_t bBoatPlateFlag;
    int32_t nWarehouseClosed;
    int32_t nHangFlag;
    int32_t nCarryJacket;
    uint8_t byReserved[36];
} BoatObjectInfo;
DEVCODEC_LAYOUT(BoatObjectInfo, 184, nCarryJacket, 144);

/* What AIS told about a boat, and where the boat's pictures are. */
typedef struct AisFuseObjectInfo {
    uint32_t nID;
    int32_t nConfidence;
    double dbLongitude;
    double dbLatitude;
    double dbHeadingAngle;
    Point stuObjectPosition;
    int32_t nShipType;
    int32_t nLength;
    int32_t nShipCargoType;
    int32_t nSpeed;
    uint8_t byReserved1[44];
    int32_t nBreadth;
    int32_t nNavigationalStatus;
    int32_t nAisShipType; /* nShipType again */
    int32_t nStaticDraft;
    double dbCourseOverGround;
    char szBoatCodeEnglish[64];
    char szDestination[128];
    char szWail[64];
    char szEstimatedTimeArrival[20];
    int32_t nStatus;
    uint64_t nIMONumber;
    uint8_t byReserved2[120];
    int32_t nBoatImageIndexInData[8]; /* blocks of the event's binary data; -1 unknown */
    int32_t nBoatImageNum;
    uint8_t byReserved3[44];
} AisFuseObjectInfo;
DEVCODEC_LAYOUT(AisFuseObjectInfo, 608, nBoatImageNum, 560);

#pragma pack(pop)

#endif
