/* How a camera corrects the colour of traffic lights. Scenes of traffic and their lanes hold this record. */
#ifndef DEVCODEC_CONFIG_LIGHT_COLOR_H
#define DEVCODEC_CONFIG_LIGHT_COLOR_H

#include <devcodec/common.h>

typedef struct LightColorLevel {
    int32_t Type; /* 1 Video, 2 Picture */
    int32_t Time; /* 1 Day, 2 Night */
    int32_t Level;
} LightColorLevel;
DEVCODEC_LAYOUT(LightColorLevel, 12, Level, 8);

typedef struct AdjustLightColorInfo {
    int32_t Mode;
    int32_t Enable;
    int32_t Level;
    int32_t VideoEnable;
    LightColorLevel LevelSeparate[4];
} AdjustLightColorInfo;
DEVCODEC_LAYOUT(AdjustLightColorInfo, 64, LevelSeparate, 16);

#endif
