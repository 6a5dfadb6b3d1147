/* Pictures made of several, and the matrices that switch them.
 *
 *   "PicInPic"              CFG_PICINPIC_INFO
 *   "ComposeChannel"        CFG_COMPOSE_CHANNEL_INFO
 *   "ComposeLinkage"        CFG_COMPOSE_CHANNEL_INFO
 *   "LowerMatrix"           CFG_LOWER_MATRIX_INFO
 *   "AnalogMatrix"          CFG_ANALOG_MATRIX_INFO, one a matrix
 *   "AnalogMatrixProtocol"  CFG_ANALOG_MATRIX_PROTOCOL, one a protocol
 *
 * Split modes are the numbers in request/split.h: "Split4" is 4, "PIP2" 1002. A matrix without szID isn't
 * written, nor is a protocol without szName. */
#ifndef DEVCODEC_CONFIG_COMPOSITION_H
#define DEVCODEC_CONFIG_COMPOSITION_H

#include <devcodec/common.h>

typedef struct CFG_PICINPIC_SMALLPIC {
    char szDeviceID[64];
    int32_t nChannel;
    int32_t bAudio;
    int32_t nPosition[4];
} CFG_PICINPIC_SMALLPIC;
DEVCODEC_LAYOUT(CFG_PICINPIC_SMALLPIC, 88, nPosition, 72);

typedef struct CFG_PICINPIC_WINDOW {
    int32_t bEnable;
    char szDeviceID[64];
    int32_t nChannel;
    uint32_t nMaxSmallPic;
    uint32_t nRetSmallPic;
    CFG_PICINPIC_SMALLPIC* pstuSmallPics;
} CFG_PICINPIC_WINDOW;
DEVCODEC_LAYOUT(CFG_PICINPIC_WINDOW, 88, pstuSmallPics, 80);

typedef struct CFG_PICINPIC_PLAN {
    uint32_t emSplitMode;
    uint32_t nMaxWindow;
    uint32_t nRetWindow;
    uint8_t byGap1[4];
    CFG_PICINPIC_WINDOW* pstuWindows;
} CFG_PICINPIC_PLAN;
DEVCODEC_LAYOUT(CFG_PICINPIC_PLAN, 24, pstuWindows, 16);

/* Behind the first record stand those of the "Extend" list.
 *
 * The arrays are yours on every level: set them, and their room in nMax..., before you read or write. As many
 * records are written as nRet... tells. */
typedef struct CFG_PICINPIC_INFO {
    uint32_t nMaxPlan;
    uint32_t nRetPlan;
    CFG_PICINPIC_PLAN* pstuPlans;
} CFG_PICINPIC_INFO;
DEVCODEC_LAYOUT(CFG_PICINPIC_INFO, 16, pstuPlans, 8);

typedef struct CFG_COMPOSE_WINDOW {
    int32_t nChannel;
    int32_t nPosition[4]; /* written where emSplitMode is 1999, "PIPn" */
    char szType[16];
    uint32_t nStreamType; /* 0xFFFFFFFF: none */
    uint8_t byReserved[1024];
} CFG_COMPOSE_WINDOW;
DEVCODEC_LAYOUT(CFG_COMPOSE_WINDOW, 1064, nStreamType, 36);

typedef struct CFG_COMPOSE_CHANNEL_INFO {
    int32_t emSplitMode;
    int32_t nChannelCombination[256];
    int32_t nChannelCombinationNum;
    char szPlanName[16];
    int32_t nAudioSrcNum;
    int32_t nAudioSrc[32];
    char szAudioType[16];
    int32_t nWindowNum;
    CFG_COMPOSE_WINDOW stuWindow[16];
    uint8_t byReserved[1024];
} CFG_COMPOSE_CHANNEL_INFO;
DEVCODEC_LAYOUT(CFG_COMPOSE_CHANNEL_INFO, 19248, stuWindow, 1200);

typedef struct CFG_LOWER_MATRIX_OUTPUT {
    char szName[128];
    int32_t emSplitMode;
    int32_t nIn[64];
    int32_t nInNum;
} CFG_LOWER_MATRIX_OUTPUT;
DEVCODEC_LAYOUT(CFG_LOWER_MATRIX_OUTPUT, 392, nInNum, 388);

typedef struct CFG_LOWER_MATRIX {
    int32_t nOutputNum;
    CFG_LOWER_MATRIX_OUTPUT stuOutput[32];
} CFG_LOWER_MATRIX;
DEVCODEC_LAYOUT(CFG_LOWER_MATRIX, 12548, stuOutput, 4);

typedef struct CFG_LOWER_MATRIX_INFO {
    int32_t nMatrixNum;
    CFG_LOWER_MATRIX stuMatrix[16];
} CFG_LOWER_MATRIX_INFO;
DEVCODEC_LAYOUT(CFG_LOWER_MATRIX_INFO, 200772, stuMatrix, 4);

typedef struct CFG_ANALOG_MATRIX_INPUT_SOURCE {
    char szName[128];
    char szControlID[128];
    int32_t bActive;
    int32_t emFormat; /* 0 VGA */
} CFG_ANALOG_MATRIX_INPUT_SOURCE;
DEVCODEC_LAYOUT(CFG_ANALOG_MATRIX_INPUT_SOURCE, 264, emFormat, 260);

typedef struct CFG_ANALOG_MATRIX_INFO {
    char szID[128];
    char szName[128];
    char szModel[32];
    char szUserName[64];
    char szPassword[64];
    int32_t nInputChannelCount;
    int32_t nOutputChannelCount;
    CFG_ANALOG_MATRIX_INPUT_SOURCE* pstuInputSources;
    int32_t nMaxInputSourceCount; /* what your array has room for; lower it to delete the last items */
    int32_t nRetInputSourceCount;
    int32_t nPortIndex;
    int32_t nAddress;
    CommAttribute stuAttribute;
    char szProtocol[128];
    uint8_t byGap1[4];
} CFG_ANALOG_MATRIX_INFO;
DEVCODEC_LAYOUT(CFG_ANALOG_MATRIX_INFO, 584, szProtocol, 452);

typedef struct CFG_ANALOG_MATRIX_PROTOCOL {
    char szName[128];
    char szProtocol[128];
} CFG_ANALOG_MATRIX_PROTOCOL;
DEVCODEC_LAYOUT(CFG_ANALOG_MATRIX_PROTOCOL, 256, szProtocol, 128);

#endif
