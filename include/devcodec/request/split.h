/* What the requests about split screens give back.
 *
 * Modes are numbers: 9 is "Split9", 1002 "PIP2", 2004 "Free4", 3016 "CompositeSplit16" and so on;
 * 10 "Split3", 11 "Split3B", 1999 "PIPn", 4001 "Split4A", 4002 "Split4C". */
#ifndef DEVCODEC_REQUEST_SPLIT_H
#define DEVCODEC_REQUEST_SPLIT_H

#include <devcodec/common.h>

enum SplitDisplayType { SPLIT_DISPLAY_GENERAL = 1, SPLIT_DISPLAY_PIP = 2, SPLIT_DISPLAY_CUSTOM = 3 };

typedef struct SplitCaps {
    uint32_t dwSize;
    int32_t nModeNum;
    int32_t nModes[64];
    int32_t nDisplaySources;
    int32_t nFreeWindowCount;
    int32_t nSupportedMonitorCollection;
    uint32_t dwDisplayTypes; /* bit 0 general, bit 1 picture in picture */
    int32_t nPIPModeNum;
    int32_t nPIPModes[64];
    int32_t nInputChannels[256];
    int32_t nInputChannelNum;
    int32_t nBootModeNum;
    int32_t nBootModes[64];
} SplitCaps;
DEVCODEC_LAYOUT(SplitCaps, 1828, nBootModes, 1572);

typedef struct SplitOpenedWindow {
    uint32_t dwSize;
    int32_t nWindow;
    int32_t nZorder;
    char szControlID[128];
} SplitOpenedWindow;
DEVCODEC_LAYOUT(SplitOpenedWindow, 140, szControlID, 12);

typedef struct SplitWindowZorder {
    uint32_t dwSize;
    uint32_t dwWindow;
    uint32_t dwZorder;
} SplitWindowZorder;
DEVCODEC_LAYOUT(SplitWindowZorder, 12, dwZorder, 8);

/* What became of a source that a window was to prepare. */
typedef struct PrepullSourceResult {
    uint32_t dwSize;
    int32_t bSuccess;
    int32_t nErrorCode; /* of the library, for one that was refused; -1 when the reason isn't known */
} PrepullSourceResult;
DEVCODEC_LAYOUT(PrepullSourceResult, 12, nErrorCode, 8);

/* A window shows another source. */
typedef struct WindowSourceNotifyInfo {
    int32_t nWindow;
    int32_t nCameraChannel;
    DateTime stuStartTime;
    int32_t emMode; /* 0 Display, 1 Replay, 2 any other */
    uint8_t byReserved[128];
} WindowSourceNotifyInfo;
DEVCODEC_LAYOUT(WindowSourceNotifyInfo, 164, emMode, 32);

#endif
