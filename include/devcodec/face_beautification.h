/* How pictures of faces are made more beautiful. */
#ifndef DEVCODEC_FACE_BEAUTIFICATION_H
#define DEVCODEC_FACE_BEAUTIFICATION_H

#include <devcodec/layout.h>

typedef struct FaceBeautificationInfo {
    uint32_t Enable;
    uint32_t BeautyLevel;
    uint32_t ModelType;
    uint32_t EeLevel;
    uint32_t BlackEdge;
    uint32_t WhiteEdge;
    uint32_t Brightness;
    uint32_t Saturation;
} FaceBeautificationInfo;
DEVCODEC_LAYOUT(FaceBeautificationInfo, 32, Saturation, 28);

#endif
