/* How a camera follows the light, and its streams the network.
 *
 *   "VideoInDayNight"       VideoInDayNightConfig, one a channel
 *   "NetAutoAdaptEncode"    NetAutoAdaptEncodeConfig, one a channel
 *   "NetAutoAdaptEncodeEX"  NetAutoAdaptEncodeExConfig, one a channel */
#ifndef DEVCODEC_CONFIG_VIDEO_ADAPTATION_H
#define DEVCODEC_CONFIG_VIDEO_ADAPTATION_H

#include <devcodec/common.h>

typedef struct DayNightProfile {
    int32_t Type; /* 1 Electron, 2 Mechanism */
    int32_t Mode; /* 1 Color, 2 Brightness, 3 BlackWhite, 4 Photoresistor, 5 Gain, 6 AlarmInput, 7 IO */
    int32_t Sensitivity;
    int32_t Delay;
} DayNightProfile;
DEVCODEC_LAYOUT(DayNightProfile, 16, Delay, 12);

typedef struct VideoInDayNightConfig {
    DayNightProfile Profiles[3];
} VideoInDayNightConfig;
DEVCODEC_LAYOUT(VideoInDayNightConfig, 48, Profiles, 0);

typedef struct AdaptStream {
    int32_t IPSmooth;
    int32_t AdaptEnable;
} AdaptStream;
DEVCODEC_LAYOUT(AdaptStream, 8, AdaptEnable, 4);

typedef struct NetAutoAdaptEncodeConfig {
    int32_t MainIPSmooth;
    uint8_t byReserved[28];
    AdaptStream Extra[4];
} NetAutoAdaptEncodeConfig;
DEVCODEC_LAYOUT(NetAutoAdaptEncodeConfig, 64, Extra, 32);

typedef struct NetAutoAdaptEncodeExConfig {
    uint8_t byReserved1[4];
    int32_t MainIPSmooth;
    uint8_t byReserved2[28];
    AdaptStream Extra[4];
    int32_t ExtraNum;
} NetAutoAdaptEncodeExConfig;
DEVCODEC_LAYOUT(NetAutoAdaptEncodeExConfig, 72, ExtraNum, 68);

#endif
