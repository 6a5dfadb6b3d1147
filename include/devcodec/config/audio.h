/* Audio inputs, volumes, matrices and what talking to a device can do.
 *
 *   "AudioInput"          CFG_AUDIO_INPUT_INFO
 *   "AudioInputVolume"    CFG_AUDIO_INPUT_VOLUME
 *   "AudioOutputVolume"   CFG_AUDIO_OUTPUT_VOLUME
 *   "AudioMixVolume"      CFG_AUDIO_MIX_VOLUME
 *   "speak.getCaps"       CFG_SPEAK_CAPS
 *   "AudioMatrixConfig"   CFG_AUDIO_MATRIX_INFO
 *   "AudioMatrixSilence"  CFG_AUDIO_MATRIX_SILENCE_INFO
 *   "AudioSpirit"         CFG_AUDIO_SPIRIT_INFO */
#ifndef DEVCODEC_CONFIG_AUDIO_H
#define DEVCODEC_CONFIG_AUDIO_H

#include <devcodec/common.h>

typedef struct CFG_AUDIO_INPUT_INFO {
    char szAudioSource[256];
} CFG_AUDIO_INPUT_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_INPUT_INFO, 256, szAudioSource, 0);

typedef struct CFG_AUDIO_INPUT_VOLUME {
    int32_t nVolumeNum;
    int8_t nVolume[32];
} CFG_AUDIO_INPUT_VOLUME;
DEVCODEC_LAYOUT(CFG_AUDIO_INPUT_VOLUME, 36, nVolume, 4);

typedef struct CFG_AUDIO_OUTPUT_VOLUME {
    int32_t nVolumeNum;
    int8_t nVolume[16];
} CFG_AUDIO_OUTPUT_VOLUME;
DEVCODEC_LAYOUT(CFG_AUDIO_OUTPUT_VOLUME, 20, nVolume, 4);

typedef struct CFG_AUDIO_MIX_VOLUME {
    int32_t nVolumeNum;
    int8_t nVolume[16];
} CFG_AUDIO_MIX_VOLUME;
DEVCODEC_LAYOUT(CFG_AUDIO_MIX_VOLUME, 20, nVolume, 4);

typedef struct CFG_AUDIO_FORMAT_PROPERTY {
    int32_t nBitRate;
    int32_t nSampleBit;
    int32_t nSampleRate;
} CFG_AUDIO_FORMAT_PROPERTY;
DEVCODEC_LAYOUT(CFG_AUDIO_FORMAT_PROPERTY, 12, nSampleRate, 8);

typedef struct CFG_AUDIO_FORMAT_CAPS {
    int32_t emFormat; /* 0 PCM, 1 ADPCM, 2 G.711A, 3 G.711Mu, 4 G.726, 5 G.729, 6 MPEG2, 7 AMR, 8 AAC */
    int32_t nPropertyNum;
    CFG_AUDIO_FORMAT_PROPERTY stuProperty[32];
} CFG_AUDIO_FORMAT_CAPS;
DEVCODEC_LAYOUT(CFG_AUDIO_FORMAT_CAPS, 392, stuProperty, 8);

typedef struct CFG_AUDIO_PLAY_PATH_CAPS {
    char szPath[256];
    int32_t bSupportUpload;
    int32_t nMaxFileUploadNum;
    int32_t nMaxUploadFileSize;
} CFG_AUDIO_PLAY_PATH_CAPS;
DEVCODEC_LAYOUT(CFG_AUDIO_PLAY_PATH_CAPS, 268, nMaxUploadFileSize, 264);

typedef struct CFG_SPEAK_CAPS {
    int32_t nAudioFormatNum;
    CFG_AUDIO_FORMAT_CAPS stuAudioFormat[16];
    int32_t nAudioPlayPathNum;
    CFG_AUDIO_PLAY_PATH_CAPS stuAudioPlayPath[8];
    int32_t bSupportVoicePlayPlan;
    int32_t nVoiceTaskNum;
    int32_t bSupportSiren;
    uint8_t byReserved[1024];
} CFG_SPEAK_CAPS;
DEVCODEC_LAYOUT(CFG_SPEAK_CAPS, 9460, bSupportSiren, 8432);

typedef struct CFG_AUDIO_MATRIX_OUTPUT {
    int32_t bValid; /* the device has this output; others aren't written */
    int32_t nInputNum;
    int16_t nInputChannel[32];
} CFG_AUDIO_MATRIX_OUTPUT;
DEVCODEC_LAYOUT(CFG_AUDIO_MATRIX_OUTPUT, 72, nInputChannel, 8);

typedef struct CFG_AUDIO_MATRIX {
    int32_t bValid; /* the device has this matrix; others aren't written */
    int32_t nOutputNum;
    CFG_AUDIO_MATRIX_OUTPUT stuOutput[8];
} CFG_AUDIO_MATRIX;
DEVCODEC_LAYOUT(CFG_AUDIO_MATRIX, 584, stuOutput, 8);

typedef struct CFG_AUDIO_MATRIX_INFO {
    int32_t nMatrixNum;
    CFG_AUDIO_MATRIX stuMatrix[4];
} CFG_AUDIO_MATRIX_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_MATRIX_INFO, 2340, stuMatrix, 4);

typedef struct CFG_AUDIO_MATRIX_SILENCE {
    int32_t nMatrix;
    int32_t nOutput;
    int32_t nInputNum;
    int16_t nInputChannel[32];
} CFG_AUDIO_MATRIX_SILENCE;
DEVCODEC_LAYOUT(CFG_AUDIO_MATRIX_SILENCE, 76, nInputChannel, 12);

typedef struct CFG_AUDIO_MATRIX_SILENCE_INFO {
    int32_t nMaxSilenceNum; /* what your array has room for; lower it to delete the last items */
    int32_t nRetSilenceNum;
    CFG_AUDIO_MATRIX_SILENCE* pstuSilence;
} CFG_AUDIO_MATRIX_SILENCE_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_MATRIX_SILENCE_INFO, 16, pstuSilence, 8);

typedef struct CFG_AUDIO_SPIRIT_PROPERTY {
    int32_t nChannel;
    int32_t nPriority;
    int32_t nPreset;
} CFG_AUDIO_SPIRIT_PROPERTY;
DEVCODEC_LAYOUT(CFG_AUDIO_SPIRIT_PROPERTY, 12, nPreset, 8);

typedef struct CFG_AUDIO_SPIRIT_INFO {
    int32_t bEnable;
    int32_t nAudioLimit;
    int32_t nDelayTime;
    uint8_t byGap1[4];
    CFG_AUDIO_SPIRIT_PROPERTY* pstuProperty;
    int32_t nPropertyNum; /* set it to the room before every reading, which leaves the count here */
    int32_t nLowerMatrixOutNum;
    int32_t nLowerMatrixOut[32];
} CFG_AUDIO_SPIRIT_INFO;
DEVCODEC_LAYOUT(CFG_AUDIO_SPIRIT_INFO, 160, nLowerMatrixOut, 32);

#endif
