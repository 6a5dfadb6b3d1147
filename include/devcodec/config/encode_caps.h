/* What a device can encode and draw over its video.
 *
 *   "encode.getCaps"            CFG_ENCODE_CAPS
 *   "encode.getNAACaps"         CFG_ENCODE_NAA_CAPS
 *   "encode.getCropCaps"        CFG_ENCODE_CROP_CAPS
 *   "OSDManager.getCaps"        CFG_OSD_CAPS
 *   "OSDManager.getCustomCaps"  CFG_OSD_CUSTOM_CAPS
 *   "DspEncodeCap"              CFG_DSP_ENCODE_CAP
 *
 * For "DspEncodeCap", the reply is {"DspEncodeCap": {...}}, without "params" and "table". */
#ifndef DEVCODEC_CONFIG_ENCODE_CAPS_H
#define DEVCODEC_CONFIG_ENCODE_CAPS_H

#include <devcodec/common.h>

typedef struct CFG_ENCODE_DEVICE_CAPS {
    int32_t nMaxCIFPFrameSize;
    int32_t nMinCIFPFrameSize;
    int32_t nMaxEncodeAudios;
    int32_t nMaxExtraStream;
} CFG_ENCODE_DEVICE_CAPS;
DEVCODEC_LAYOUT(CFG_ENCODE_DEVICE_CAPS, 16, nMaxExtraStream, 12);

typedef struct CFG_VIDEO_COMPRESS_SUPPORT {
    int32_t bSupport[4];
    uint8_t byReserved[64];
} CFG_VIDEO_COMPRESS_SUPPORT;
DEVCODEC_LAYOUT(CFG_VIDEO_COMPRESS_SUPPORT, 80, bSupport, 0);

typedef struct CFG_ENCODE_CAPS {
    uint32_t nEncodeDeviceNum;
    CFG_ENCODE_DEVICE_CAPS stuEncodeDevices[256];
    int32_t emPreviewMode; /* 1 SnapShot, 2 SplitEncode, 3 SplitSnap */
    int32_t nPreviewSplitNum;
    int32_t nPreviewSplitNumList[8];
    int32_t nAudioFrequence[16];
    int32_t nAudioFrequenceNum;
    int32_t nMaxExtraStream; /* -1 when the device does not tell */
    int32_t nVideoCompressNum;
    CFG_VIDEO_COMPRESS_SUPPORT stuVideoCompress[1024];
    uint8_t byReserved[1020];
} CFG_ENCODE_CAPS;
DEVCODEC_LAYOUT(CFG_ENCODE_CAPS, 87156, stuVideoCompress, 4216);

typedef struct CFG_ENCODE_EXTRA_NAA {
    int32_t nExtraAdapt;
    int32_t nExtraIPSmooth;
} CFG_ENCODE_EXTRA_NAA;
DEVCODEC_LAYOUT(CFG_ENCODE_EXTRA_NAA, 8, nExtraIPSmooth, 4);

typedef struct CFG_ENCODE_NAA_CAPS {
    uint32_t nReserved1;
    int32_t nMainIPSmooth;
    uint32_t nReserved2[6];
    CFG_ENCODE_EXTRA_NAA stuExtra[4];
} CFG_ENCODE_NAA_CAPS;
DEVCODEC_LAYOUT(CFG_ENCODE_NAA_CAPS, 64, stuExtra, 32);

typedef struct CFG_ENCODE_CROP_CAPS {
    int32_t nExtra1Support;
    int32_t nExtra2Support;
} CFG_ENCODE_CROP_CAPS;
DEVCODEC_LAYOUT(CFG_ENCODE_CROP_CAPS, 8, nExtra2Support, 4);

typedef struct CFG_OSD_CAPS {
    int32_t bLineSpacing;
    int32_t bSysAbnormal;
    int32_t bNetAbort;
    int32_t bIPConflict;
    int32_t bVoltageStatus;
    int32_t bSDHotPlug;
    int32_t bSDLowSpace;
    int32_t bSDFailure;
    int32_t bDestroy;
    int32_t bOvercurrent;
    int32_t bPtzTaskName;
    int32_t nPictureMaxSize;
    int32_t nPictureMaxWidth;
    int32_t nPictureMaxHeight;
} CFG_OSD_CAPS;
DEVCODEC_LAYOUT(CFG_OSD_CAPS, 56, nPictureMaxHeight, 52);

typedef struct CFG_OSD_CUSTOM_CAPS {
    int32_t bGeographySupportValid;
    int32_t bGeographySupport;
    int32_t bGeographyTitleLineValid;
    int32_t nGeographyTitleLine;
    int32_t bCustomTitle;
    uint32_t nCustomTitleLine;
    uint32_t nWebExtensionTitleLine;
    uint32_t nMaxCharacterSizeTitleLine;
    int32_t bCustomTitleAlignment;
    uint8_t byReserved1[508];
    int32_t bFontColour;
    uint8_t byReserved2[1020];
} CFG_OSD_CUSTOM_CAPS;
DEVCODEC_LAYOUT(CFG_OSD_CUSTOM_CAPS, 1568, bFontColour, 544);

typedef struct CFG_DSP_ENCODE_CAP {
    uint32_t dwVideoStandardMask;
    uint32_t dwImageSizeMask;
    uint32_t dwEncodeModeMask;
    uint32_t dwStreamCap;
    uint32_t dwImageSizeMask_Assi[32];
    uint32_t dwMaxEncodePower;
    uint16_t wMaxSupportChannel;
    uint16_t wChannelMaxSetSync;
    uint8_t byMaxFrameOfImageSize[256];
    uint8_t bEncodeCap;
    uint8_t byResolutionNum;
    uint8_t byResolutionNum_1;
    uint8_t byReserved1;
    uint8_t byResolution[256];
    uint8_t byResolution_1[256];
    uint8_t byReserved2[28];
    uint8_t byImageSize[256];           /* 255 ends the list */
    uint8_t byImageSize_Assi[256][256]; /* of extra streams beside each of them; 255 ends a row */
} CFG_DSP_ENCODE_CAP;
DEVCODEC_LAYOUT(CFG_DSP_ENCODE_CAP, 66744, byImageSize_Assi, 1208);

#endif
