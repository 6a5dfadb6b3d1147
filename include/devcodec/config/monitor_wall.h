/* Monitor walls, what their windows show, and the collections that they show in turn.
 *
 *   "MonitorWall"                CFG_MONITORWALL_INFO, one a wall
 *   "VideoOutputComposite"       CFG_VIDEO_OUTPUT_COMPOSITE, one a composite output
 *   "DisplaySource"              CFG_DISPLAY_SOURCE_INFO, one an output
 *   "RecordSource"               CFG_RECORD_SOURCE_INFO, one a channel
 *   "MonitorWallCollection"      CFG_MONITORWALL_COLLECTION_LIST, one or several
 *   "MonitorCollection"          CFG_MONITOR_COLLECTION_LIST
 *   "MonitorTour"                CFG_MONITOR_TOUR_INFO, one an output
 *   "MonitorWallCollectionTour"  CFG_MONITORWALL_COLLECTION_TOUR, one a wall
 *   "MonitorWallCollectionMap"   CFG_MONITORWALL_COLLECTION_MAP
 *
 * Streams are 0 Main, 1 Extra1, 2 Extra2, 3 Extra3, 5 Preview, 6 Multiplay and -1 Auto. Split modes are those
 * in request/split.h. A field nMax... tells what an array of yours has room for: lower it to delete the last
 * items.
 *
 * Blank records at the end of "DisplaySource" and "RecordSource" aren't written, and the device may keep what
 * it has there. To clear the last one, leave a window in it that is off ("DisplaySource"), or hand it in
 * alone and send the text with its number ("RecordSource").
 *
 * Collections, their blocks and the items of maps aren't written without szName.
 *
 * Set every dwSize, those of parts and of array items too, to the size of its structure before you read. */
#ifndef DEVCODEC_CONFIG_MONITOR_WALL_H
#define DEVCODEC_CONFIG_MONITOR_WALL_H

#include <devcodec/common.h>
#include <devcodec/remote_device.h>

typedef struct CFG_MONITORWALL_OUTPUT_MODE {
    int32_t nWidth;
    int32_t nHeight;
    uint8_t byReserved[256];
} CFG_MONITORWALL_OUTPUT_MODE;
DEVCODEC_LAYOUT(CFG_MONITORWALL_OUTPUT_MODE, 264, nHeight, 4);

typedef struct CFG_MONITORWALL_OUTPUT {
    uint32_t dwSize;
    char szDevice[64];
    int32_t nChannel;
    char szName[64];
    int32_t bVirtual;
    char szAddress[40];
    CFG_MONITORWALL_OUTPUT_MODE stuMode;
    int32_t nPosX; /* written where emCoordinateType is 2 */
    int32_t nPosY;
} CFG_MONITORWALL_OUTPUT;
DEVCODEC_LAYOUT(CFG_MONITORWALL_OUTPUT, 452, nPosY, 448);

typedef struct CFG_MONITORWALL_BLOCK {
    uint32_t dwSize;
    int32_t nLine;
    int32_t nColumn;
    IntArray4Sized stuRect;
    uint32_t nVideoOutputCount;
    CFG_MONITORWALL_OUTPUT stuOutputs[128];
    /* Not written while all of it is 0: to clear it, leave a section that is off, with an end. */
    TimeSection stuPowerSchedule[7][6];
    char szName[64];
    char szCompositeID[64];
    char szBlockType[32];
    int32_t nDelay;
} CFG_MONITORWALL_BLOCK;
DEVCODEC_LAYOUT(CFG_MONITORWALL_BLOCK, 59232, nDelay, 59228);

typedef struct CFG_MONITORWALL_INFO {
    uint32_t dwSize;
    char szName[64];
    int32_t nGridLine;
    int32_t nGridColumn;
    uint32_t nBlockCount;
    CFG_MONITORWALL_BLOCK stuBlocks[128];
    int32_t bDisable; /* the opposite of "Enable" */
    char szDesc[256];
    int32_t emCoordinateType; /* one more than the device's number; 0: none */
} CFG_MONITORWALL_INFO;
DEVCODEC_LAYOUT(CFG_MONITORWALL_INFO, 7582040, emCoordinateType, 7582036);

typedef struct CFG_VIDEO_OUTPUT_COMPOSITE {
    uint32_t dwSize;
    char szName[64];
    char szMonitorWallName[64];
    int32_t nBlockIndex;
    IntArray4Sized stuRect;
} CFG_VIDEO_OUTPUT_COMPOSITE;
DEVCODEC_LAYOUT(CFG_VIDEO_OUTPUT_COMPOSITE, 156, stuRect, 136);

typedef struct CFG_DISPLAY_SOURCE {
    uint32_t dwSize;
    int32_t nWindow; /* its place among the windows */
    int32_t bEnable;
    char szDevice[64];
    int32_t nVideoChannel;
    int32_t emVideoStream;
    int32_t nAudioChannel;
    int32_t emAudioStream;
    int32_t bWindowEnable; /* in collections only */
} CFG_DISPLAY_SOURCE;
DEVCODEC_LAYOUT(CFG_DISPLAY_SOURCE, 96, bWindowEnable, 92);

typedef struct CFG_DISPLAY_SOURCE_INFO {
    uint32_t dwSize;
    int32_t nSourceCount;
    CFG_DISPLAY_SOURCE stuSources[128];
} CFG_DISPLAY_SOURCE_INFO;
DEVCODEC_LAYOUT(CFG_DISPLAY_SOURCE_INFO, 12296, stuSources, 8);

typedef struct CFG_RECORD_SOURCE_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    char szDevice[64];
    int32_t nVideoChannel;
    int32_t emVideoStream;
    int32_t nAudioChannel;
    int32_t emAudioStream;
} CFG_RECORD_SOURCE_INFO;
DEVCODEC_LAYOUT(CFG_RECORD_SOURCE_INFO, 88, emAudioStream, 84);

typedef struct CFG_MONITORWALL_WINDOW_SOURCE {
    int32_t bEnable;
    char szDevice[128];
    char szControlID[128];
    int32_t nVideoChannel;
    int32_t emVideoStream;
    int32_t nAudioChannel;
    int32_t emAudioStream;
    int32_t bDeviceInfo; /* stuDeviceInfo is written with it only */
    RemoteDeviceConfigInfo stuDeviceInfo;
} CFG_MONITORWALL_WINDOW_SOURCE;
DEVCODEC_LAYOUT(CFG_MONITORWALL_WINDOW_SOURCE, 1352, stuDeviceInfo, 280);

typedef struct CFG_MONITORWALL_SCENE_WINDOW {
    int32_t bEnable;
    int32_t nWindowID;
    char szControlID[128];
    Rect stuRect;
    int32_t nDirectable;
    int32_t nZorder;
    CFG_MONITORWALL_WINDOW_SOURCE stuSource; /* written with the window's bEnable only */
} CFG_MONITORWALL_SCENE_WINDOW;
DEVCODEC_LAYOUT(CFG_MONITORWALL_SCENE_WINDOW, 1512, stuSource, 160);

typedef struct CFG_MONITORWALL_SCENE_BLOCK {
    char szName[128];
    char szControlID[128];
    int32_t emSplitMode;
    uint8_t byGap1[4];
    CFG_MONITORWALL_SCENE_WINDOW* pstuWindows;
    int32_t nMaxWindowCount;
    int32_t nRetWindowCount;
} CFG_MONITORWALL_SCENE_BLOCK;
DEVCODEC_LAYOUT(CFG_MONITORWALL_SCENE_BLOCK, 280, nRetWindowCount, 276);

typedef struct CFG_MONITORWALL_COLLECTION {
    char szName[128];
    char szControlID[128];
    CFG_MONITORWALL_INFO stuMonitorWall;
    CFG_MONITORWALL_SCENE_BLOCK* pstuBlocks;
    int32_t nMaxBlockCount;
    int32_t nRetBlockCount;
    int32_t emType; /* 1 Video, 2 Additional */
    uint8_t byGap1[4];
} CFG_MONITORWALL_COLLECTION;
DEVCODEC_LAYOUT(CFG_MONITORWALL_COLLECTION, 7582320, emType, 7582312);

typedef struct CFG_MONITORWALL_COLLECTION_LIST {
    CFG_MONITORWALL_COLLECTION* pstuCollections;
    int32_t nMaxCollectionCount;
    int32_t nRetCollectionCount;
} CFG_MONITORWALL_COLLECTION_LIST;
DEVCODEC_LAYOUT(CFG_MONITORWALL_COLLECTION_LIST, 16, nRetCollectionCount, 12);

typedef struct CFG_MONITOR_COLLECTION_ITEM {
    uint32_t dwSize;
    int32_t bDirectory;
    char szName[64];
    char szPath[260]; /* the directories around it: "a.b". If you rename or delete one, do so in all below */
    int32_t emSplitMode;
    int32_t nWindowCount;
    CFG_DISPLAY_SOURCE stuWindows[64];
} CFG_MONITOR_COLLECTION_ITEM;
DEVCODEC_LAYOUT(CFG_MONITOR_COLLECTION_ITEM, 6484, stuWindows, 340);

typedef struct CFG_MONITOR_COLLECTION_LIST {
    uint32_t dwSize;
    uint8_t byGap1[4];
    CFG_MONITOR_COLLECTION_ITEM* pstuItems;
    int32_t nMaxItemCount;
    int32_t nRetItemCount;
} CFG_MONITOR_COLLECTION_LIST;
DEVCODEC_LAYOUT(CFG_MONITOR_COLLECTION_LIST, 24, nRetItemCount, 20);

typedef struct CFG_MONITOR_TOUR_MASK {
    uint32_t dwSize;
    int32_t emSplitMode;
    int32_t nWindowCount;
    int32_t nWindows[64];
} CFG_MONITOR_TOUR_MASK;
DEVCODEC_LAYOUT(CFG_MONITOR_TOUR_MASK, 268, nWindows, 12);

typedef struct CFG_MONITOR_TOUR_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    int32_t nInterval;
    int32_t nMaskCount;
    CFG_MONITOR_TOUR_MASK stuMasks[32];
    int32_t nCollectionCount;
    char szCollections[64][64];
} CFG_MONITOR_TOUR_INFO;
DEVCODEC_LAYOUT(CFG_MONITOR_TOUR_INFO, 12692, szCollections, 8596);

typedef struct CFG_MONITORWALL_COLLECTION_TOUR {
    int32_t nInterval;
    int32_t nGroupCount;
    char szGroup[64][128];
} CFG_MONITORWALL_COLLECTION_TOUR;
DEVCODEC_LAYOUT(CFG_MONITORWALL_COLLECTION_TOUR, 8200, szGroup, 8);

typedef struct CFG_COLLECTION_MAP_ITEM {
    char szName[32];
    char szVideoName[32];
    char szAdditionalName[32];
    char szControlID[32];
    uint8_t byReserved[64];
} CFG_COLLECTION_MAP_ITEM;
DEVCODEC_LAYOUT(CFG_COLLECTION_MAP_ITEM, 192, szControlID, 96);

typedef struct CFG_COLLECTION_MAP_ENTRY {
    CFG_COLLECTION_MAP_ITEM stuItems[32];
    int32_t nItemCount;
    uint8_t byReserved[132];
} CFG_COLLECTION_MAP_ENTRY;
DEVCODEC_LAYOUT(CFG_COLLECTION_MAP_ENTRY, 6280, nItemCount, 6144);

typedef struct CFG_MONITORWALL_COLLECTION_MAP {
    uint8_t byReserved1[4];
    int32_t bArray; /* set by the caller: all maps are written, as a list */
    uint8_t byReserved2[4];
    int32_t nMapCount;
    CFG_COLLECTION_MAP_ENTRY stuMaps[16];
} CFG_MONITORWALL_COLLECTION_MAP;
DEVCODEC_LAYOUT(CFG_MONITORWALL_COLLECTION_MAP, 100496, stuMaps, 16);

#endif
