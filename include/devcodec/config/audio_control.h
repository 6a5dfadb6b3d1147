/* What a device listens for, and how it treats the sound of its inputs and outputs.
 *
 *   "AudioDetect"          CFG_AUDIO_DETECT_INFO, one an input
 *   "AudioOutEqualizer"    CFG_AUDIO_OUT_EQUALIZER_INFO
 *   "AudioOutSuppression"  CFG_AUDIO_OUT_SUPPRESSION_INFO
 *   "AudioInControl"       CFG_AUDIO_IN_CONTROL_INFO
 *
 * The last three hold the channels that the device has settings for, each with its number. */
#ifndef DEVCODEC_CONFIG_AUDIO_CONTROL_H
#define DEVCODEC_CONFIG_AUDIO_CONTROL_H

#include <devcodec/linkage.h>

/* What a device doesn't tell leaves your record as it is. */
typedef struct CFG_AUDIO_DETECT_INFO {
    int32_t bEnable;
    int32_t nMinVolume;
    int32_t nMaxVolume;
    int32_t bAnomalyDetect;
    int32_t nAnomalySensitive;
    int32_t bMutationDetect;
    int32_t nMutationThreshold;
    EventHandlerInfo stuEventHandler;
    int32_t bIntensityDetect;
    uint32_t nIntensityDecibelGate;
} CFG_AUDIO_DETECT_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_DETECT_INFO, 339204, nIntensityDecibelGate, 339200);

typedef struct CFG_AUDIO_EQUALIZER_STEP {
    int32_t nMinFrequency;
    int32_t nMaxFrequency;
    int32_t nGain;
} CFG_AUDIO_EQUALIZER_STEP;
DEVCODEC_LAYOUT(CFG_AUDIO_EQUALIZER_STEP, 12, nGain, 8);

typedef struct CFG_AUDIO_EQUALIZER_CHANNEL {
    int32_t nChannel;
    int32_t nStepNum;
    CFG_AUDIO_EQUALIZER_STEP stuSteps[16];
} CFG_AUDIO_EQUALIZER_CHANNEL;
DEVCODEC_LAYOUT(CFG_AUDIO_EQUALIZER_CHANNEL, 200, stuSteps, 8);

typedef struct CFG_AUDIO_OUT_EQUALIZER_INFO {
    int32_t nChannelNum;
    CFG_AUDIO_EQUALIZER_CHANNEL stuChannels[16];
} CFG_AUDIO_OUT_EQUALIZER_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_OUT_EQUALIZER_INFO, 3204, stuChannels, 4);

typedef struct CFG_AUDIO_OUT_SUPPRESSION_CHANNEL {
    int32_t nChannel;
    int32_t bAutoFrequencyControl;
    int32_t bAutoEchoCancellation;
} CFG_AUDIO_OUT_SUPPRESSION_CHANNEL;
DEVCODEC_LAYOUT(CFG_AUDIO_OUT_SUPPRESSION_CHANNEL, 12, bAutoEchoCancellation, 8);

typedef struct CFG_AUDIO_OUT_SUPPRESSION_INFO {
    int32_t nChannelNum;
    CFG_AUDIO_OUT_SUPPRESSION_CHANNEL stuChannels[16];
} CFG_AUDIO_OUT_SUPPRESSION_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_OUT_SUPPRESSION_INFO, 196, stuChannels, 4);

typedef struct CFG_AUDIO_IN_CONTROL_CHANNEL {
    int32_t nChannel;
    int32_t bPower;
    int32_t bSquishSuppression;
} CFG_AUDIO_IN_CONTROL_CHANNEL;
DEVCODEC_LAYOUT(CFG_AUDIO_IN_CONTROL_CHANNEL, 12, bSquishSuppression, 8);

typedef struct CFG_AUDIO_IN_CONTROL_INFO {
    int32_t nChannelNum;
    CFG_AUDIO_IN_CONTROL_CHANNEL stuChannels[32];
} CFG_AUDIO_IN_CONTROL_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_IN_CONTROL_INFO, 388, stuChannels, 4);

#endif
