/* What a camera draws over its video.
 *
 *   "VideoWidget"  CFG_VIDEO_WIDGET_INFO, one a channel
 *
 * Set every dwSize, those of titles, covers, colours and rectangles too, to the size of its structure before
 * you read: a cover without one may lose its place, and with it what it hides. */
#ifndef DEVCODEC_CONFIG_VIDEO_WIDGET_H
#define DEVCODEC_CONFIG_VIDEO_WIDGET_H

#include <devcodec/common.h>

typedef struct CFG_VIDEO_WIDGET_TITLE {
    uint32_t dwSize;
    int32_t bEncodeBlend;
    int32_t bEncodeBlendExtra1;
    int32_t bEncodeBlendExtra2;
    int32_t bEncodeBlendExtra3;
    int32_t bEncodeBlendSnapshot;
    IntArray4Sized stuFrontColor;
    IntArray4Sized stuBackColor;
    IntArray4Sized stuRect;
    int32_t bPreviewBlend;
} CFG_VIDEO_WIDGET_TITLE;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_TITLE, 88, bPreviewBlend, 84);

typedef struct CFG_VIDEO_WIDGET_TIME_TITLE {
    uint32_t dwSize;
    int32_t bEncodeBlend;
    int32_t bEncodeBlendExtra1;
    int32_t bEncodeBlendExtra2;
    int32_t bEncodeBlendExtra3;
    int32_t bEncodeBlendSnapshot;
    IntArray4Sized stuFrontColor;
    IntArray4Sized stuBackColor;
    IntArray4Sized stuRect;
    int32_t bShowWeek;
    int32_t bPreviewBlend;
} CFG_VIDEO_WIDGET_TIME_TITLE;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_TIME_TITLE, 92, bPreviewBlend, 88);

typedef struct CFG_VIDEO_WIDGET_CUSTOM_TITLE {
    uint32_t dwSize;
    int32_t bEncodeBlend;
    int32_t bEncodeBlendExtra1;
    int32_t bEncodeBlendExtra2;
    int32_t bEncodeBlendExtra3;
    int32_t bEncodeBlendSnapshot;
    IntArray4Sized stuFrontColor;
    IntArray4Sized stuBackColor;
    IntArray4Sized stuRect;
    char szText[1024];
    int32_t bPreviewBlend;
    char szTitleType[32];
    int32_t emTextAlign; /* the device's 0, 1, 16, 17, 2, 32, 64, 128, 256 as 1 to 9; 0: none */
    int32_t bUpdate;
} CFG_VIDEO_WIDGET_CUSTOM_TITLE;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_CUSTOM_TITLE, 1152, bUpdate, 1148);

typedef struct CFG_VIDEO_WIDGET_SENSOR_DESC {
    uint32_t dwSize;
    int32_t nID;
    char szDevID[32];
    char szPointID[32];
    char szText[256];
} CFG_VIDEO_WIDGET_SENSOR_DESC;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_SENSOR_DESC, 328, szText, 72);

typedef struct CFG_VIDEO_WIDGET_SENSOR_INFO {
    uint32_t dwSize;
    int32_t bPreviewBlend;
    int32_t bEncodeBlend;
    IntArray4Sized stuRect;
    int32_t nDescriptionCount;
    CFG_VIDEO_WIDGET_SENSOR_DESC stuDescriptions[4];
} CFG_VIDEO_WIDGET_SENSOR_INFO;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_SENSOR_INFO, 1348, stuDescriptions, 36);

typedef struct CFG_VIDEO_WIDGET_INFO {
    uint32_t dwSize;
    CFG_VIDEO_WIDGET_TITLE stuChannelTitle;
    CFG_VIDEO_WIDGET_TIME_TITLE stuTimeTitle;
    int32_t nCoverCount;
    CFG_VIDEO_WIDGET_TITLE stuCovers[16];
    int32_t nCustomTitleCount;
    CFG_VIDEO_WIDGET_CUSTOM_TITLE stuCustomTitles[8];
    int32_t nSensorInfoCount;
    CFG_VIDEO_WIDGET_SENSOR_INFO stuSensorInfo[2];
    uint8_t byGap1[4];
    double dFontSizeScale;
    int32_t nFontSize;
    int32_t nFontSizeExtra1;
    int32_t nFontSizeExtra2;
    int32_t nFontSizeExtra3;
    int32_t nFontSizeSnapshot;
    int32_t nFontSizeMergeSnapshot;
    int32_t emFontSolutionSnapshot; /* 1 default-font, 2 simkai, 3 simsun */
    CFG_VIDEO_WIDGET_TITLE stuGPSTitle;
    CFG_VIDEO_WIDGET_TITLE stuCarNoTitle;
    char szChannelName[256];
    uint8_t byGap2[4];
} CFG_VIDEO_WIDGET_INFO;
DEVCODEC_LAYOUT(CFG_VIDEO_WIDGET_INFO, 13992, szChannelName, 13732);

#endif
