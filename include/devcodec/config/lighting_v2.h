/* The lights of a camera, for each of its scenes.
 *
 *   "Lighting_V2"  CFG_LIGHTING_V2_INFO, one a channel */
#ifndef DEVCODEC_CONFIG_LIGHTING_V2_H
#define DEVCODEC_CONFIG_LIGHTING_V2_H

#include <devcodec/common.h>

typedef struct CFG_LIGHTING_V2_LAMP {
    int32_t nLight;
    int32_t nAngle;
} CFG_LIGHTING_V2_LAMP;
DEVCODEC_LAYOUT(CFG_LIGHTING_V2_LAMP, 8, nAngle, 4);

typedef struct CFG_LIGHTING_V2_LIGHT {
    int32_t emLightType; /* 1 InfraredLight, 2 WhiteLight, 3 LaserLight, 4 AIMixLight, 5 PilotLight */
    int32_t emMode;      /* 1 Manual, 2 ZoomPrio, 3 Timing, 4 Auto, 5 Off, 6 ExclusiveManual, 7 SmartLight, 8
                            Linking, 9 DuskToDawn, 10 ForceOn */
    int32_t nCorrection;
    int32_t nSensitive;
    int32_t nLightSwitchDelay;
    CFG_LIGHTING_V2_LAMP stuNearLight[4];
    int32_t nNearLightNum;
    CFG_LIGHTING_V2_LAMP stuMiddleLight[4];
    int32_t nMiddleLightNum;
    CFG_LIGHTING_V2_LAMP stuFarLight[4];
    int32_t nFarLightNum;
    uint32_t nPercentOfMaxBrightness;
    int32_t nAIMixLightSwitchDelay;
    uint8_t byReserved[120];
} CFG_LIGHTING_V2_LIGHT;
DEVCODEC_LAYOUT(CFG_LIGHTING_V2_LIGHT, 256, nAIMixLightSwitchDelay, 132);

typedef struct CFG_LIGHTING_V2_SCENE {
    CFG_LIGHTING_V2_LIGHT stuLights[3];
    int32_t nLightNum;
} CFG_LIGHTING_V2_SCENE;
DEVCODEC_LAYOUT(CFG_LIGHTING_V2_SCENE, 772, nLightNum, 768);

typedef struct CFG_LIGHTING_V2_INFO {
    int32_t nChannel; /* not written */
    int32_t nSceneNum;
    CFG_LIGHTING_V2_SCENE stuScenes[8];
} CFG_LIGHTING_V2_INFO;
DEVCODEC_LAYOUT(CFG_LIGHTING_V2_INFO, 6184, stuScenes, 8);

#endif
