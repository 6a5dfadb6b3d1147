/* "MotionDetect", one record a channel: where and how sensitively a camera looks for motion.
 *
 * Devices speak two forms of it. In the first a single grid covers the picture, beside windows that are
 * rectangles; in the second, which counts with abRegionWindow, each window has a grid of its own. A cell of a
 * grid takes part when it is 1. Where windows are of both forms, nThreshold and nSensitive are written from
 * stuRegionWindows. */
#ifndef DEVCODEC_CONFIG_MOTION_DETECT_H
#define DEVCODEC_CONFIG_MOTION_DETECT_H

#include <devcodec/linkage.h>

typedef struct MotionWindow {
    int32_t nThreshold;
    int32_t nSensitive;
    int32_t nWindow[4];
} MotionWindow;
DEVCODEC_LAYOUT(MotionWindow, 24, nWindow, 8);

typedef struct MotionRegionWindow {
    int32_t nId;
    char szName[64];
    int32_t nThreshold;
    int32_t nSensitive;
    int32_t nRows;    /* how many rows of byRegion count; with 0 no cell is written */
    int32_t nColumns; /* and how many columns: 22, as after reading */
    uint8_t byRegion[32][32];
} MotionRegionWindow;
DEVCODEC_LAYOUT(MotionRegionWindow, 1108, byRegion, 84);

typedef struct MotionDetectInfo {
    int32_t nReserved;
    int32_t bEnable;
    int32_t nLevel;
    int32_t nRows;    /* "Row" */
    int32_t nColumns; /* "Col" */
    uint8_t byRegion[32][32];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* in place of the linkage's own */
    int32_t bRead;                    /* 1 after reading */
    int32_t abLevel;
    int32_t abVolumeRatio;
    int32_t nVolumeRatio;
    int32_t abSubRatio;
    int32_t nSubRatio;
    int32_t abWindow;
    int32_t nWindowNum;
    MotionWindow stuWindows[10];
    int32_t abRegionWindow;
    int32_t nRegionWindowNum;
    MotionRegionWindow stuRegionWindows[10];
    EventHandlerInfo stuRemoteEventHandler;
    TimeSection stuRemoteTimeSection[7][6]; /* in place of the remote linkage's own */
} MotionDetectInfo;
DEVCODEC_LAYOUT(MotionDetectInfo, 693092, stuRemoteTimeSection, 691916);

#endif
