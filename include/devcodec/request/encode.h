/* What the requests about encoding give back. */
#ifndef DEVCODEC_REQUEST_ENCODE_H
#define DEVCODEC_REQUEST_ENCODE_H

#include <devcodec/layout.h>

/* Two sizes that limit each other: such as 28 for 1080P; 255 unknown, -1 none. */
typedef struct EncodeResolutionLimit {
    int32_t emFrom;
    int32_t emTo;
    uint8_t byReserved[1024];
} EncodeResolutionLimit;
DEVCODEC_LAYOUT(EncodeResolutionLimit, 1032, emTo, 4);

/* What a stream can be. A resolution is one number: the height in its high 16 bits, the width in its low. */
typedef struct EncodeFormatCaps {
    uint32_t dwSize;
    int32_t emAudioCompressions[64]; /* 1 PCM, 2 G.711A, 3 AMR, 4 G.711Mu, 5 G.726, 6 G.723.53, 7 G.723.63,
                                      * 8 AAC, 9 OGG, 10 G.729, 11 MPEG2, 12 MPEG2-Layer2, 13 G.722.1,
                                      * 21 ADPCM, 22 MP3 */
    int32_t nAudioCompressionNum;
    uint32_t dwVideoCompressionMask; /* bits: 0 MPEG4, 1 MS-MPEG4, 2 MPEG2, 3 MPEG1, 4 H.263, 5 MJPG,
                                      * 6 FCC-MPEG4, 7 H.264, 8 H.265, 9 SVAC */
    uint32_t dwResolutions[64];
    int32_t nResolutionFPSMax[64]; /* of each resolution; then nFPSMax is 0 */
    int32_t nResolutionNum;
    int32_t nMaxBitRate;
    int32_t nMinBitRate;
    uint8_t byH264Profiles[4]; /* 1 Baseline, 2 Main, 3 Extended, 4 High */
    int32_t nH264ProfileNum;
    int32_t nMaxCifPFrameSize;
    int32_t nMinCifPFrameSize;
    int32_t nFPSMax;
    uint32_t dwIndividualResolutions[16][64]; /* by bit of the video compression */
    int32_t bIndividualResolution;
    int32_t nIndividualResolutionNum[16];
    int32_t nEncodingResolutionLimitNum;
    int32_t nEncodingResolutionLimitExNum;
    EncodeResolutionLimit stuEncodingResolutionLimit[10];
    EncodeResolutionLimit stuEncodingResolutionLimitEx[10];
} EncodeFormatCaps;
DEVCODEC_LAYOUT(EncodeFormatCaps, 25624, stuEncodingResolutionLimitEx, 15304);

typedef struct EncodeCaps {
    uint32_t dwSize;
    EncodeFormatCaps stuMainFormat[3];
    EncodeFormatCaps stuExtraFormat[3];
    EncodeFormatCaps stuSnapFormat[2];
    int32_t nMainFormatNum;
    int32_t nExtraFormatNum;
    int32_t nSnapFormatNum;
} EncodeCaps;
DEVCODEC_LAYOUT(EncodeCaps, 205008, nSnapFormatNum, 205004);

/* How to record for the time that was asked for. Resolutions are such as 18 for 1080P; 255 unknown. */
typedef struct EncodePlan {
    uint32_t dwSize;
    int32_t nResolutionTypeNum;
    int32_t emResolutionTypes[64];
    int32_t emResolution;
    uint32_t nBitRate;
} EncodePlan;
DEVCODEC_LAYOUT(EncodePlan, 272, nBitRate, 268);

#endif
