/* The image of a thermal camera.
 *
 *   "ThermographyOptions"  ThermographyOptionsConfig, one a channel
 *   "FlatFieldCorrection"  FlatFieldCorrectionConfig, one a channel
 *   "ThermographyFusion"   ThermographyFusionConfig, one a channel
 *   "LCEState"             LCEStateConfig, one a channel */
#ifndef DEVCODEC_CONFIG_THERMOGRAPHY_H
#define DEVCODEC_CONFIG_THERMOGRAPHY_H

#include <devcodec/common.h>

typedef struct OptimizedRegion {
    int32_t Enable;
    int32_t Type; /* 1 Full Screen, 2 Sky, 3 Ground, 4 Horizontal, 5 Center 75%, 6 Center 50%, 7 Center 25%,
                     8 Custom */
    int32_t RegionNum;
    int32_t Regions[80][4];
} OptimizedRegion;
DEVCODEC_LAYOUT(OptimizedRegion, 1292, Regions, 12);

typedef struct ThermographyModeOptions {
    int32_t EZoom;
    int32_t ThermographyGamma;
    int32_t Colorization; /* 1 White Hot, 2 Black Hot, 3 Ironbow2, 4 Icefire, 5 Fusion, 6 Rainbow, 7 Globow,
                             8 Ironbow1, 9 Sepia, 10 Color1, 11 Color2, 12 Rain, 13 Red Hot, 14 Green Hot,
                             15 Spring, 16 Summer, 17 Winter, 18 Autumn, 19 Alarm */
    int32_t SmartOptimizer;
    struct OptimizedRegion OptimizedRegion;
    int32_t Agc;
    int32_t AgcMaxGain;
    int32_t AgcPlateau;
    int32_t Mode;      /* 1 HighTemperature, 2 LowTemperature, 3 Auto */
    int32_t LowToHigh; /* where the automatic mode switches, and the part of the image that decides */
    int32_t LHROI;
    int32_t HighToLow;
    int32_t HLROI;
    int32_t HighTempAgc;
    int32_t HighTempAgcMaxGain;
    int32_t HighTempAgcPlateau;
    int32_t BaseBrightness;
    int32_t StretchIntensity;
    uint32_t ContrastRect[4];
} ThermographyModeOptions;
DEVCODEC_LAYOUT(ThermographyModeOptions, 1376, ContrastRect, 1360);

typedef struct ThermographyOptionsConfig {
    int32_t ModeCount;
    ThermographyModeOptions Modes[16];
} ThermographyOptionsConfig;
DEVCODEC_LAYOUT(ThermographyOptionsConfig, 22020, Modes, 4);

typedef struct FlatFieldCorrectionConfig {
    int32_t Mode; /* 1 Auto, 2 Manual */
    int32_t Period;
} FlatFieldCorrectionConfig;
DEVCODEC_LAYOUT(FlatFieldCorrectionConfig, 8, Period, 4);

typedef struct ThermographyFusionConfig {
    uint32_t Mode;
    uint32_t Rate;
} ThermographyFusionConfig;
DEVCODEC_LAYOUT(ThermographyFusionConfig, 8, Rate, 4);

typedef struct LCEStateConfig {
    uint32_t LCEValue;
    uint32_t HistGramValue;
} LCEStateConfig;
DEVCODEC_LAYOUT(LCEStateConfig, 8, HistGramValue, 4);

#endif
