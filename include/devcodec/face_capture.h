/* Faces that a device has captured, and from which sides. The library can only dump them. */
#ifndef DEVCODEC_FACE_CAPTURE_H
#define DEVCODEC_FACE_CAPTURE_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct FaceAngle {
    int32_t nPitch;
    int32_t nYaw;
    int32_t nRoll;
} FaceAngle;
DEVCODEC_LAYOUT(FaceAngle, 12, nRoll, 8);

typedef struct FaceAngleRange {
    int32_t nMin;
    int32_t nMax;
} FaceAngleRange;
DEVCODEC_LAYOUT(FaceAngleRange, 8, nMax, 4);

typedef struct CapturedFace {
    FaceAngle stuFaceCaptureAngle;
    FaceAngleRange stuAngelRange[3]; /* for the three angles */
    uint8_t byReserved[256];
} CapturedFace;
DEVCODEC_LAYOUT(CapturedFace, 292, stuAngelRange, 12);

typedef struct FaceCaptureEvent {
    uint32_t dwSize;
    int32_t nChannelID;
    double PTS;
    DateTimeUtc UTC;
    int32_t nEventID;
    int32_t nEventAction;
    int32_t nFaceCount;
    uint32_t nPresetID;
    CapturedFace stuFaces[10];
    EventInfoExtension stuEventInfoEx;
} FaceCaptureEvent;
DEVCODEC_LAYOUT(FaceCaptureEvent, 4052, stuEventInfoEx, 2988);

#pragma pack(pop)

#endif
