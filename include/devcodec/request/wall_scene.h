/* What a monitor wall shows, as requests exchange it with applications. */
#ifndef DEVCODEC_REQUEST_WALL_SCENE_H
#define DEVCODEC_REQUEST_WALL_SCENE_H

#include <devcodec/request/monitor_wall.h>
#include <devcodec/request/window.h>

/* What a window is doing. */
typedef struct WindowStatusInfo {
    uint32_t bEnable;
    uint32_t emState; /* 1 Idle, 2 Play, 3 Monitor, 4 Tour */
    uint32_t nNetflow;
    uint32_t nBitrate;
    uint32_t nFrame;
    uint32_t emResolution; /* of the resolutions that cameras have; 255: another one */
    uint32_t nRealTimeFrame;
    uint32_t emCompression;  /* 1 H.264, 2 MPEG4, 3 MJPEG, 4 SVAC, 5 HIK, 6 H.265 */
    uint32_t emResolutionEx; /* of a longer list of resolutions; 255: another one */
    uint8_t byReserved[508];
} WindowStatusInfo;
DEVCODEC_LAYOUT(WindowStatusInfo, 544, emResolutionEx, 32);

#endif
