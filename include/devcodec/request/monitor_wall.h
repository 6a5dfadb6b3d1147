/* What the requests about monitor walls give back. */
#ifndef DEVCODEC_REQUEST_MONITOR_WALL_H
#define DEVCODEC_REQUEST_MONITOR_WALL_H

#include <devcodec/common.h>

/* When the screens are on: a row for each day, and one for holidays. */
typedef struct PowerSchedule {
    uint32_t dwSize;
    TimeSection stuSchedule[8][6];
} PowerSchedule;
DEVCODEC_LAYOUT(PowerSchedule, 1348, stuSchedule, 4);

typedef struct BackgroundColor {
    uint32_t dwSize;
    int32_t nScreen[4]; /* red, green, blue, opacity */
    int32_t nWindow[4];
} BackgroundColor;
DEVCODEC_LAYOUT(BackgroundColor, 36, nWindow, 20);

/* What stands over the windows of a wall. */
typedef struct TvInfo {
    uint32_t dwSize;
    int32_t nChannel; /* not used: the request names the wall */
    uint32_t bDecodeChannel;
    uint32_t bControlID;
    uint32_t bCameraID;
    char szMapping[32];
} TvInfo;
DEVCODEC_LAYOUT(TvInfo, 52, szMapping, 20);

/* The layouts that a screen made of several can have, as in request/split.h. */
typedef struct CompositeCaps {
    uint32_t dwSize;
    uint32_t nModeNum;
    int32_t nModes[64];
    int32_t nMaxFreeWindow;
} CompositeCaps;
DEVCODEC_LAYOUT(CompositeCaps, 268, nMaxFreeWindow, 264);

typedef struct WallTimeOsdCaps {
    uint32_t nMaxNum;
    int32_t nPatternNum;
    uint32_t emPatterns[32]; /* 1 Row, 2 Column */
    uint32_t bLineSpace;
    uint32_t bSubtitleCrossScreen;
    int32_t nSubtitleModeNum;
    uint32_t emSubtitleModes[32]; /* 1 Horizontal, 2 Vertical */
} WallTimeOsdCaps;
DEVCODEC_LAYOUT(WallTimeOsdCaps, 276, emSubtitleModes, 148);

typedef struct WallTextOsdCaps {
    uint32_t nMaxNum;
    uint32_t nMaxContentSize;
    uint32_t bLineSpace;
    int32_t nPatternNum;
    uint32_t emPatterns[32]; /* 1 Row, 2 Column */
    int32_t nRollModeNum;
    uint32_t emRollModes[32]; /* 1 L2R, 2 R2L, 3 T2B, 4 B2T */
    uint32_t bSupportScrolling;
    uint32_t nRollOSDMaxNum;
} WallTextOsdCaps;
DEVCODEC_LAYOUT(WallTextOsdCaps, 284, nRollOSDMaxNum, 280);

typedef struct WallFontCaps {
    int32_t nDefaultNum;
    uint32_t emDefaults[32]; /* 1 simSun, 2 simHei */
    int32_t nAlphaRange[2];
    uint32_t bSupportUpload;
    uint32_t nFileUploadSizeLimit;
} WallFontCaps;
DEVCODEC_LAYOUT(WallFontCaps, 148, nFileUploadSizeLimit, 144);

typedef struct WallOsdCaps {
    WallTimeOsdCaps stuTimeOSD;
    WallTextOsdCaps stuTextOSD;
    WallFontCaps stuFont;
    int32_t nTextAlignNum;
    uint32_t emTextAligns[32]; /* 1 Left, 2 Center, 3 Right */
    uint32_t nMaxNum;
    int32_t nTypeNum;
    uint32_t emTypes[32]; /* 1 TextOSD, 2 TimeOSD */
    uint8_t byReserved[1024];
} WallOsdCaps;
DEVCODEC_LAYOUT(WallOsdCaps, 2000, emTypes, 848);

typedef struct WallBackgroundCaps {
    int32_t nFormatNum;
    uint32_t emFormats[32]; /* 1 jpg, 2 bmp */
    char szQueryFilePath[64];
    uint32_t nUpperLimit;
    uint32_t bSupportAsyncUpload;
    char szUploadFilePath[64];
    char szDeleteFilePath[64];
    uint32_t nFileUploadSizeLimit;
    uint8_t byReserved[1024];
} WallBackgroundCaps;
DEVCODEC_LAYOUT(WallBackgroundCaps, 1360, nFileUploadSizeLimit, 332);

typedef struct WallWindowModeCaps {
    uint32_t bSupport;
    int32_t nModeNum;
    int32_t nModes[8];
    uint8_t byReserved[256];
} WallWindowModeCaps;
DEVCODEC_LAYOUT(WallWindowModeCaps, 296, nModes, 8);

typedef struct WallVideoOutputCaps {
    uint32_t nMinWinWidth;
    uint32_t nMinWinHeight;
    uint32_t nWinAlignX;
    uint32_t nWinAlignY;
    uint32_t nWinAlignWidth;
    uint32_t nWinAlignHeight;
    WallWindowModeCaps stuMirror;
    WallWindowModeCaps stuFill;
    uint8_t byReserved[1024];
} WallVideoOutputCaps;
DEVCODEC_LAYOUT(WallVideoOutputCaps, 1640, stuFill, 320);

typedef struct MonitorWallManagerCaps {
    uint32_t dwSize;
    int32_t nMonitorWallCount;
    uint32_t bSupportPostil;
    uint32_t bSupportMeetingMode;
    uint32_t bSupportCrossDevice;
    WallOsdCaps stuOSD;
    WallBackgroundCaps stuBackground;
    uint32_t bSupportRedundancy;
    uint8_t byReserved[1020];
    WallVideoOutputCaps stuVideoOutput;
    uint32_t bSupport8192Coordinate;
    uint32_t bSupportPhysicalCoordinate;
} MonitorWallManagerCaps;
DEVCODEC_LAYOUT(MonitorWallManagerCaps, 6052, bSupportPhysicalCoordinate, 6048);

#endif
