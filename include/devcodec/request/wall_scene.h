/* What a monitor wall shows, as requests exchange it with applications. */
#ifndef DEVCODEC_REQUEST_WALL_SCENE_H
#define DEVCODEC_REQUEST_WALL_SCENE_H

#include <devcodec/request/monitor_wall.h>
#include <devcodec/request/window.h>

/* A video output that feeds a screen. */
typedef struct BlockVideoOutputInfo {
    uint32_t dwSize;
    char szDevice[128];
    int32_t nChannel;
    char szName[128];
    int32_t bVirtual;
    char szAddress[256];
    int32_t nWidth;
    int32_t nHeight;
    int32_t nPosX; /* counts on walls with emCoordinateType 2 */
    int32_t nPosY;
} BlockVideoOutputInfo;
DEVCODEC_LAYOUT(BlockVideoOutputInfo, 540, nPosY, 536);

/* Screens that are joined to one. */
typedef struct MonitorWallBlockInfo {
    uint32_t dwSize;
    char szName[128];
    char szCompositeID[128];
    char szControlID[128];
    char szBlockType[32];
    int32_t nLine;
    int32_t nColumn;
    Rect stuRect;
    int32_t nDelay;
    int32_t bPowerSchedule;             /* stuPowerSchedule counts */
    TimeSection stuPowerSchedule[8][6]; /* a row for each day, and one for holidays */
    int32_t nMaxOutputs;                /* what your array has room for */
    int32_t nRetOutputs;                /* what it holds */
    uint8_t byGap[4];
    BlockVideoOutputInfo* pstuOutputs; /* an array of yours, or null; each item with its dwSize */
} MonitorWallBlockInfo;
DEVCODEC_LAYOUT(MonitorWallBlockInfo, 1816, pstuOutputs, 1808);

typedef struct MonitorWallInfo {
    uint32_t dwSize;
    char szName[128];
    char szDesc[256];
    int32_t bDisable;
    int32_t nGridLine;
    int32_t nGridColumn;
    int32_t emCoordinateType; /* one more than the device's number; 0: none */
    int32_t nMaxBlocks;
    int32_t nRetBlocks;
    uint8_t byGap[4];
    MonitorWallBlockInfo* pstuBlocks; /* an array of yours, or null */
} MonitorWallInfo;
DEVCODEC_LAYOUT(MonitorWallInfo, 424, pstuBlocks, 416);

/* What one block of the wall shows. */
typedef struct CompositeSceneInfo {
    uint32_t dwSize;
    uint8_t byGap[4];
    CollectionInfo stuScene; /* its szName is that of the block */
    int32_t nMaxTitles;
    int32_t nRetTitles;
    WindowOsdInfo* pstuTitles; /* texts over the whole screen: an array of yours, or null */
    int32_t bBackground;
    char szBackground[260]; /* the picture behind the windows */
} CompositeSceneInfo;
DEVCODEC_LAYOUT(CompositeSceneInfo, 608, szBackground, 348);

/* What the wall shows, or a collection that the device keeps of it. */
typedef struct MonitorWallScene {
    uint32_t dwSize;
    int32_t bWall; /* stuWall counts */
    MonitorWallInfo stuWall;
    CompositeSceneInfo* pstuScreens; /* an array of yours, or null */
    int32_t nMaxScreens;
    int32_t nRetScreens;
    uint32_t emType; /* of a collection: 1 Video, 2 Additional */
    uint8_t byGap[4];
} MonitorWallScene;
DEVCODEC_LAYOUT(MonitorWallScene, 456, emType, 448);

/* What a window is doing.
 *
 * emResolution: as in config/stream_settings.h up to 29; 30 640x360, 31 320x180, 32 160x90, 33 960x540,
 * 34 640x352, 35 640x400, 36 320x192, 37 320x176, 38 SVGA1, 39 2560x1440, 40 2304x1296, 41 2592x1520,
 * 42 4000x3000, 43 2880x2880, 44 2880x2160, 45 2688x1520, 46 2592x1944, 47 3072x1728, 48 3072x2048,
 * 49 3840x2160, 255 another one. */
typedef struct WindowStatusInfo {
    uint32_t bEnable;
    uint32_t emState; /* 1 Idle, 2 Play, 3 Monitor, 4 Tour */
    uint32_t nNetflow;
    uint32_t nBitrate;
    uint32_t nFrame;
    uint32_t emResolution;
    uint32_t nRealTimeFrame;
    uint32_t emCompression;  /* 1 H.264, 2 MPEG4, 3 MJPEG, 4 SVAC, 5 HIK, 6 H.265 */
    uint32_t emResolutionEx; /* as in EncodeResolutionLimit of request/encode.h */
    uint8_t byReserved[508];
} WindowStatusInfo;
DEVCODEC_LAYOUT(WindowStatusInfo, 544, emResolutionEx, 32);

#endif
