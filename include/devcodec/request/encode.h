/* What the requests about encoding give back. */
#ifndef DEVCODEC_REQUEST_ENCODE_H
#define DEVCODEC_REQUEST_ENCODE_H

#include <devcodec/layout.h>

/* Two resolutions that limit each other: 0 D1, 1 704x576, 2 704x480, 3 HD1, 4 352x576, 5 352x480, 6 BCIF,
 * 7 704x288, 8 704x240, 9 CIF, 10 352x288, 11 352x240, 12 QCIF, 13 176x144, 14 176x120, 15 640x480,
 * 16 320x240, 17 480x480, 18 160x128, 19 800x592, 20 1024x768, 21 1280x800, 22 1280x1024, 23 1600x1024,
 * 24 1600x1200, 25 1920x1200, 26 240x192, 27 1280x720, 28 1920x1080, 29 1280x960, 30 1872x1408,
 * 31 3744x1408, 32 2048x1536, 33 2432x2048, 34 1216x1024, 35 1408x1024, 36 3296x2472, 37 2560x1920, 38 960H,
 * 39 960x576, 40 960x480, 41 960x720, 42 640x360, 43 320x180, 44 160x90, 45 960x540, 46 640x352, 47 640x400,
 * 48 320x192, 49 320x176, 50 800x600, 51 2560x1440, 52 2304x1296, 53 2592x1520, 54 4000x3000, 55 2880x2880,
 * 56 2880x2160, 57 2688x1520, 58 2592x1944, 59 3072x1728, 60 3072x2048, 61 3840x2160;
 * 255 another one, -1 none. */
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

/* How to record for the time that was asked for. Resolutions are as in config/stream_settings.h. */
typedef struct EncodePlan {
    uint32_t dwSize;
    int32_t nResolutionTypeNum;
    int32_t emResolutionTypes[64];
    int32_t emResolution;
    uint32_t nBitRate;
} EncodePlan;
DEVCODEC_LAYOUT(EncodePlan, 272, nBitRate, 268);

#endif
