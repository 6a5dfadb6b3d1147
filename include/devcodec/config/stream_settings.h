/* How streams adapt, what is encoded better, and how they are marked and encrypted.
 *
 *   "EncodePlan"      CFG_ENCODE_PLAN, one a plan
 *   "CompressPlay"    CFG_COMPRESS_PLAY, one a channel
 *   "EncodeAdapt"     CFG_ENCODE_ADAPT, one a channel
 *   "SmartEncode"     CFG_SMART_ENCODE, one a channel
 *   "EncodeEncrypt"   CFG_ENCODE_ENCRYPT_INFO
 *   "NvrEncrypt"      CFG_NVR_ENCRYPT_INFO, one a channel; reading needs room for all
 *   "SnapInfo"        CFG_SNAP_INFO, only read
 *   "WaterMark"       CFG_WATERMARK_INFO
 *   "VideoEncodeROI"  CFG_VIDEO_ENCODE_ROI
 *
 * For "WaterMark" and "SnapInfo", the reply has the table under that name: {"WaterMark": {...}}, without
 * "params" and "table". */
#ifndef DEVCODEC_CONFIG_STREAM_SETTINGS_H
#define DEVCODEC_CONFIG_STREAM_SETTINGS_H

#include <devcodec/common.h>

/* Resolutions: 0 D1, 1 HD1, 2 BCIF, 3 CIF, 4 QCIF, 5 VGA, 6 QVGA, 7 SVCD, 8 QQVGA, 9 SVGA, 10 XVGA, 11 WXGA,
 * 12 SXGA, 13 WSXGA, 14 UXGA, 15 WUXGA, 16 ND1, 17 720, 18 1080, 19 1_3M, 20 2_5M, 21 5M, 22 3M, 23 5_0M,
 * 24 1_2M, 25 1408x1024, 26 3296x2472, 27 5_1M, 28 960H, 29 DV720P, 30 2560x1600, 31 2336x1752, 32 2592x2048;
 * 33 unknown. In devcodec/synopsis.h and EncodePlan of request/encode.h, 33 is 960x540, 34 640x352,
 * 35 640x400, 36 320x192, 37 320x176, 50 160x120, and 255 unknown. */
typedef struct CFG_ENCODE_PLAN {
    int32_t bValid; /* the device has this plan; others aren't written */
    uint32_t nExpectTime;
    int32_t emResolution;
    uint32_t nBitRate;
} CFG_ENCODE_PLAN;
DEVCODEC_LAYOUT(CFG_ENCODE_PLAN, 16, nBitRate, 12);

typedef struct CFG_COMPRESS_PLAY {
    int32_t bEnable;
    int32_t emResolution;
    uint32_t nBitRate;
} CFG_COMPRESS_PLAY;
DEVCODEC_LAYOUT(CFG_COMPRESS_PLAY, 12, nBitRate, 8);

typedef struct CFG_ENCODE_ADAPT {
    int32_t emPolicy;      /* 1 None, 2 Quality, 3 Fluency */
    int32_t emFluencyMode; /* 1 Fast, 2 Slow, 3 Sync, 4 Slowsync */
} CFG_ENCODE_ADAPT;
DEVCODEC_LAYOUT(CFG_ENCODE_ADAPT, 8, emFluencyMode, 4);

typedef struct CFG_SMART_ENCODE {
    int32_t bEnable;
    uint8_t byReserved[256];
} CFG_SMART_ENCODE;
DEVCODEC_LAYOUT(CFG_SMART_ENCODE, 260, bEnable, 0);

typedef struct CFG_ENCODE_ENCRYPT_ITEM {
    int32_t bEncryptEnable;
    int32_t emType; /* 0 AES, 1 other */
    int32_t emMode; /* 0 ECB, 1 CBC, 2 CFB, 3 OFB, 4 unknown */
    uint16_t nLength;
    char szKey[33]; /* a key of 32 characters and its NUL */
    uint8_t byGap1;
    TimeRecord stuTime;
} CFG_ENCODE_ENCRYPT_ITEM;
DEVCODEC_LAYOUT(CFG_ENCODE_ENCRYPT_ITEM, 76, stuTime, 48);

typedef struct CFG_ENCODE_ENCRYPT_INFO {
    int32_t nChannel;
    uint8_t byGap1[4];
    CFG_ENCODE_ENCRYPT_ITEM* pstuItems;
    uint8_t nMaxItem; /* what your array has room for; lower it to delete the last items */
    uint8_t nRetItem;
    uint8_t byGap2[6];
} CFG_ENCODE_ENCRYPT_INFO;
DEVCODEC_LAYOUT(CFG_ENCODE_ENCRYPT_INFO, 24, nRetItem, 17);

typedef struct CFG_NVR_ENCRYPT_ENTRY {
    int32_t bEnable;
    int32_t bMatchNvrEnable;
    char szNvrAddress[16];
    int32_t nMatchPort;
    int32_t nTalkPort;
    char szDevID[32];
} CFG_NVR_ENCRYPT_ENTRY;
DEVCODEC_LAYOUT(CFG_NVR_ENCRYPT_ENTRY, 64, szDevID, 32);

typedef struct CFG_NVR_ENCRYPT_INFO {
    int32_t nChannel; /* -1: a single record is written as a list of channels */
    int32_t nNvrNum;
    CFG_NVR_ENCRYPT_ENTRY stuNvrs[4];
} CFG_NVR_ENCRYPT_INFO;
DEVCODEC_LAYOUT(CFG_NVR_ENCRYPT_INFO, 264, stuNvrs, 8);

typedef struct CFG_SNAP_INFO {
    int32_t nChannel;
    int32_t nSizeNum;
    int32_t nSizes[256];
    int32_t nFPSNum;
    int32_t nFPS[1024];
    int32_t nQualityNum;
    int32_t nQualities[32];
    uint32_t dwModeMask;
    uint32_t dwFormatMask;
} CFG_SNAP_INFO;
DEVCODEC_LAYOUT(CFG_SNAP_INFO, 5272, dwFormatMask, 5268);

typedef struct CFG_WATERMARK_INFO {
    int32_t nChannel; /* from 0 on; the device counts from 1 */
    int32_t nEnable;
    int32_t nStream;
    int32_t nKey;
    char szString[4096];
} CFG_WATERMARK_INFO;
DEVCODEC_LAYOUT(CFG_WATERMARK_INFO, 4112, szString, 16);

typedef struct CFG_VIDEO_ENCODE_ROI {
    int32_t nRegionNum;
    int32_t nRegions[8][4];
    uint8_t byQuality;
    uint8_t bMain;
    uint8_t bExtra1;
    uint8_t bExtra2;
    uint8_t bExtra3;
    uint8_t bSnapshot;
    uint8_t byReserved;
    uint8_t emDynamicTrack; /* 0 off, 1 on, 2 a mode of the device */
    int32_t nDynamicDelayTime;
} CFG_VIDEO_ENCODE_ROI;
DEVCODEC_LAYOUT(CFG_VIDEO_ENCODE_ROI, 144, nDynamicDelayTime, 140);

#endif
