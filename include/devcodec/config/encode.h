/* How a device encodes its streams.
 *
 *   "Encode"  CFG_ENCODE_CHANNEL, one a channel
 *
 * The ab fields tell which settings a device has: reading sets them, and only what they mark is written. */
#ifndef DEVCODEC_CONFIG_ENCODE_H
#define DEVCODEC_CONFIG_ENCODE_H

#include <devcodec/common.h>

typedef struct CFG_STREAM_FORMAT {
    uint8_t abVideoEnable;
    uint8_t abAudioEnable;
    uint8_t abSnapEnable;
    uint8_t byReserved1;
    uint8_t abAudio; /* the audio settings below, from abAudioCompression on */
    uint8_t byGap1[3];
    int32_t bVideoEnable;
    uint8_t abCompression;
    uint8_t abWidth;
    uint8_t abHeight;
    uint8_t abBitRateControl;
    uint8_t abBitRate;
    uint8_t abFrameRate;
    uint8_t abGOP;
    uint8_t abQuality; /* nQuality and nQualityEx */
    uint8_t abPack;
    uint8_t abProfile;
    uint8_t byGap2[2];
    int32_t emCompression; /* 0 MPEG4, 1 MS-MPEG4, 2 MPEG2, 3 MPEG1, 4 H.263, 5 MJPG, 6 FCC-MPEG4, 7 H.264,
                              8 H.265, 9 SVAC, 10 unknown */
    int32_t nWidth;
    int32_t nHeight;
    int32_t emBitRateControl; /* 0 CBR, 1 VBR, 2 MBR, 3 CQP, 4 ABR */
    int32_t nBitRate;
    float fFrameRate; /* "FPS" */
    int32_t nGOP;
    int32_t nQuality;
    int32_t emPack;      /* 0 KZAV, 1 PS */
    int32_t emProfile;   /* 1 Baseline, 2 Main, 3 Extended, 4 High */
    int32_t nMaxBitrate; /* always read and written */
    int32_t nAiGOP;
    int32_t nSVCTLayer;
    char szCustomResolutionName[16];
    int32_t nPriority;
    uint32_t nQualityRange;
    int32_t nLimitBitRate;
    int32_t bVirtualIFrameEnable;
    int32_t nEncodeType;
    int32_t nQualityEx; /* the quality once more */
    uint8_t abAiGOP;
    uint8_t abSVCTLayer;
    uint8_t abPriority;
    uint8_t abQualityRange;
    uint8_t abLimitBitRate;
    uint8_t abVirtualIFrameEnable;
    uint8_t abEncodeType;
    uint8_t abCustomResolutionName;
    int32_t nQualityType; /* set by the caller: 1 writes nQualityEx, else nQuality is written */
    uint8_t byReserved2[1020];
    int32_t bAudioEnable;
    int32_t bSnapEnable;
    uint8_t byReserved3[4];
    uint8_t abAudioCompression;
    uint8_t abDepth;
    uint8_t abFrequency;
    uint8_t abMode;
    uint8_t abAudioPack;
    uint8_t abPacketPeriod;
    uint8_t abChannels;
    uint8_t abMix;
    int32_t emAudioCompression; /* 0 G.711A, 1 PCM, 2 G.711Mu, 3 AMR, 4 AAC, 5 G.726, 6 MPEG2-Layer2, 7 G.729,
                                   8 G.722.1, 9 ADPCM, 10 MPEG2, 11 OGG, 12 MP3, 13 G.723, 14 SVAC, 15 OPUS */
    int32_t nDepth;
    int32_t nFrequency;
    int32_t nMode;
    int32_t emAudioPack; /* 0 KZAV, 1 PS */
    int32_t nPacketPeriod;
    int32_t nChannelCount;
    uint32_t nChannels[8];
    int32_t bMix;
} CFG_STREAM_FORMAT;
DEVCODEC_LAYOUT(CFG_STREAM_FORMAT, 1232, bMix, 1228);

typedef struct CFG_ENCODE_CHANNEL {
    int32_t nChannelID;
    uint8_t byReserved1[64];
    CFG_STREAM_FORMAT stuMainFormat[4];
    int32_t nMainFormatNum; /* the counts tell how many the device has, which may be more than fit */
    CFG_STREAM_FORMAT stuExtraFormat[4];
    int32_t nExtraFormatNum;
    CFG_STREAM_FORMAT stuSnapFormat[4];
    int32_t nSnapFormatNum;
    uint8_t byReserved2[924];
    int32_t nRecordMark;                    /* 3 after reading */
    int32_t bUseExtraFormatEx;              /* set by the caller: stuExtraFormatEx counts when writing */
    CFG_STREAM_FORMAT stuExtraFormatEx[12]; /* all extra formats, those of stuExtraFormat included */
    int32_t nExtraFormatExNum;
    uint8_t byReserved3[120];
} CFG_ENCODE_CHANNEL;
DEVCODEC_LAYOUT(CFG_ENCODE_CHANNEL, 30704, byReserved3, 30584);

#endif
