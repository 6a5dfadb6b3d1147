/* What a camera lays over its picture: texts, mosaics and masks.
 *
 *   "VideoWidget2"           VideoWidget2Config, one a channel
 *   "VideoWidgetNumberStat"  VideoWidgetNumberStatConfig, one a channel
 *   "VideoMosaic"            VideoMosaicConfig, one a channel
 *   "PrivacyMasking"         PrivacyMaskingConfig, one a channel
 *   "OSDSysAbnormal"         OSDSysAbnormalConfig, one a channel
 *   "AtmosphereOSD"          AtmosphereOSDConfig, one a channel
 *
 * A colour or a rectangle whose dwSize isn't set is not written. */
#ifndef DEVCODEC_CONFIG_OVERLAY_H
#define DEVCODEC_CONFIG_OVERLAY_H

#include <devcodec/common.h>

typedef struct VideoWidget2Config {
    int32_t OSDLineSpacing;
} VideoWidget2Config;
DEVCODEC_LAYOUT(VideoWidget2Config, 4, OSDLineSpacing, 0);

/* How many people came and went. */
typedef struct VideoWidgetNumberStatConfig {
    int32_t EncodeBlend;
    IntArray4Sized FrontColor;
    IntArray4Sized BackColor;
    int32_t TextAlign; /* 1 to 9 for the device's 0, 1, 16, 17, 2, 32, 64, 128, 256 */
    IntArray4Sized Rect;
    int32_t ShowEnterNum;
    int32_t ShowExitNum;
} VideoWidgetNumberStatConfig;
DEVCODEC_LAYOUT(VideoWidgetNumberStatConfig, 76, ShowExitNum, 72);

typedef struct VideoMosaicConfig {
    int32_t Enable;
    int32_t Mosaic;
    int32_t RegionNum;
    int32_t Regions[4][4];
} VideoMosaicConfig;
DEVCODEC_LAYOUT(VideoMosaicConfig, 76, Regions, 12);

typedef struct PrivacyMaskEntry {
    int32_t Enable;
    float Position[3];
    uint8_t byReserved1[32];
    int32_t ShapeType; /* 1 Rect, 2 Polygon */
    int32_t Rect[4];
    int32_t PolygonNum;
    IntPoint Polygon[20];
    IntArray4Sized Color;
    int32_t Mosaic; /* 1 to 5 for blocks of 0, 8, 16, 24, 32 */
    uint8_t byReserved2[8];
} PrivacyMaskEntry;
DEVCODEC_LAYOUT(PrivacyMaskEntry, 264, Mosaic, 252);

/* Private areas, which nobody is to see. */
typedef struct PrivacyMaskingConfig {
    int32_t MaskNum;
    uint8_t byReserved[4];
    PrivacyMaskEntry Masks[64];
} PrivacyMaskingConfig;
DEVCODEC_LAYOUT(PrivacyMaskingConfig, 16904, Masks, 8);

/* The faults of the device that its picture shows. Set the three dwSize before reading, too: what has none is
 * left alone. */
typedef struct OSDSysAbnormalConfig {
    IntArray4Sized BackColor;
    int32_t EncodeBlend;
    IntArray4Sized FrontColor;
    int32_t PreviewBlend;
    IntArray4Sized Rect;
    int32_t DisplayTime;
    int32_t NetAbort;
    int32_t IPConflict;
    int32_t VoltageStatus;
    int32_t OutputCurrentStatus;
    int32_t SDHotPlug;
    int32_t SDLowSpace;
    int32_t SDFailure;
    int32_t Destroy;
} OSDSysAbnormalConfig;
DEVCODEC_LAYOUT(OSDSysAbnormalConfig, 104, Destroy, 100);

typedef struct AtmosphereOSDConfig {
    uint32_t EncodeBlend;
    uint32_t Mask;
} AtmosphereOSDConfig;
DEVCODEC_LAYOUT(AtmosphereOSDConfig, 8, Mask, 4);

#endif
