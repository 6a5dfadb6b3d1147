/* Focus and zoom of a camera, for each of its scenes.
 *
 *   "VideoInFocus"  CFG_VIDEO_IN_FOCUS
 *   "VideoInZoom"   CFG_VIDEO_IN_ZOOM */
#ifndef DEVCODEC_CONFIG_LENS_H
#define DEVCODEC_CONFIG_LENS_H

#include <devcodec/common.h>

typedef struct CFG_VIDEO_IN_FOCUS_UNIT {
    int32_t nMode;
    int32_t nSensitivity;
    int32_t nIRCorrection;
    int32_t emFocusLimitSelectMode; /* 0 Manual, 1 Auto, 2 neither */
    int32_t nFocusLimit;
} CFG_VIDEO_IN_FOCUS_UNIT;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_FOCUS_UNIT, 20, nFocusLimit, 16);

typedef struct CFG_VIDEO_IN_FOCUS {
    int32_t nChannelIndex; /* not written */
    int32_t nVideoInFocusRealNum;
    CFG_VIDEO_IN_FOCUS_UNIT stVideoInFocusUnit[32];
} CFG_VIDEO_IN_FOCUS;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_FOCUS, 648, stVideoInFocusUnit, 8);

typedef struct CFG_VIDEO_IN_ZOOM_UNIT {
    int32_t nSpeed; /* negative numbers are not written */
    int32_t bDigitalZoom;
    int32_t nZoomLimit;  /* likewise */
    int32_t emSceneType; /* 1 Day, 2 Night, 3 Normal, 4 FrontLight, 5 BackLight, 6 StrongLight, 7 LowLight, 8
                            Custom */
} CFG_VIDEO_IN_ZOOM_UNIT;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_ZOOM_UNIT, 16, emSceneType, 12);

typedef struct CFG_VIDEO_IN_ZOOM {
    int32_t nChannelIndex;
    int32_t nVideoInZoomRealNum;
    CFG_VIDEO_IN_ZOOM_UNIT stVideoInZoomUnit[32];
} CFG_VIDEO_IN_ZOOM;
DEVCODEC_LAYOUT(CFG_VIDEO_IN_ZOOM, 520, stVideoInZoomUnit, 8);

#endif
