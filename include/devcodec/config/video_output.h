/* Video outputs and inputs, their titles, and when they record.
 *
 *   "VideoOut"             CFG_VIDEO_OUT_INFO, one an output
 *   "ChannelTitle"         CFG_CHANNEL_TITLE_INFO, one a channel
 *   "VideoOutputTitle"     CFG_VIDEO_OUTPUT_TITLE, one an output
 *   "RecordMode"           CFG_RECORD_MODE_INFO, one a channel
 *   "RecordDownloadSpeed"  CFG_RECORD_DOWNLOAD_SPEED_INFO
 *   "Snap"                 WeekSchedule
 *   "VideoIn"              CFG_VIDEO_IN_INFO, one a channel
 *
 * Where there is a dwSize, set it to the size of the structure. */
#ifndef DEVCODEC_CONFIG_VIDEO_OUTPUT_H
#define DEVCODEC_CONFIG_VIDEO_OUTPUT_H

#include <devcodec/common.h>

typedef struct CFG_VIDEO_OUT_INFO {
    uint32_t dwSize;
    int32_t nMargin[4];
    int32_t nBrightness;
    int32_t nContrast;
    int32_t nSaturation;
    int32_t nHue;
    int32_t nWidth;
    int32_t nHeight;
    int32_t nBPP;
    int32_t emFormat; /* 0 Auto, 1 TV, 2 VGA, 3 DVI, 4 HDMI, 5 SPOT */
    int32_t nRefreshRate;
    int32_t bIQIMode;
    int32_t emScanFormat; /* 0 PROGRESSIVE, 1 INTERLACE */
} CFG_VIDEO_OUT_INFO;
DEVCODEC_LAYOUT(CFG_VIDEO_OUT_INFO, 64, emScanFormat, 60);

typedef struct CFG_CHANNEL_TITLE_INFO {
    uint32_t dwSize;
    int32_t nSerialNo;
    char szName[256];
} CFG_CHANNEL_TITLE_INFO;
DEVCODEC_LAYOUT(CFG_CHANNEL_TITLE_INFO, 264, szName, 8);

typedef struct CFG_VIDEO_OUTPUT_TITLE {
    char szName[128];
} CFG_VIDEO_OUTPUT_TITLE;
DEVCODEC_LAYOUT(CFG_VIDEO_OUTPUT_TITLE, 128, szName, 0);

typedef struct CFG_RECORD_MODE_INFO {
    uint32_t dwSize;
    int32_t nMode;
    int32_t nModeExtra1;
    int32_t nModeExtra2;
} CFG_RECORD_MODE_INFO;
DEVCODEC_LAYOUT(CFG_RECORD_MODE_INFO, 16, nModeExtra2, 12);

typedef struct CFG_RECORD_DOWNLOAD_SPEED_INFO {
    uint32_t dwSize;
    uint32_t nMaxSpeedNum; /* room in pnSpeed */
    uint32_t* pnSpeed;
    uint32_t nSpeedNum; /* may be more than there is room for */
    uint8_t byGap1[4];
} CFG_RECORD_DOWNLOAD_SPEED_INFO;
DEVCODEC_LAYOUT(CFG_RECORD_DOWNLOAD_SPEED_INFO, 24, nSpeedNum, 16);

typedef struct CFG_VIDEO_IN_INFO {
    char szType[128];
    char szID[128];
    char szName[128];
    char szManufacturer[128];
    char szModel[128];
    char szAddress[256];
    char szCivilCode[128];
    char szOwner[128];
    int32_t nParental;
    int32_t bEnable;
    int32_t emRegisterWay; /* 0 StandardSIP3261, 1 PasswordDoubleCertificate, 2 DigitalDoubleCertificate */
    int32_t nSecrecy;
    char szUpperDevice[128];
    int32_t nUpperOutputChannel;
    char szRemoteName[128];
    int32_t emSignalType; /* 1 CVBS, 2 SDI, 3 VGA, 4 DVI, 5 HDMI, 6 YPBPR, 7 SFP, 8 NORVA, 9 DUALLINK, 10 AHD,
                             11 AUTO, 12 TVI */
    int32_t emLineType;   /* 1 COAXIAL, 2 TP10, 3 TP17, 4 TP25, 5 TP35 */
} CFG_VIDEO_IN_INFO;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_INFO, 1436, emLineType, 1432);

#endif
