/* Radars that measure speed, and lasers that measure distance.
 *
 *   "VireoRadar"         VireoRadarConfig, one a channel
 *   "RadarSpeedMeasure"  RadarSpeedMeasureConfig
 *   "LaserDistMeasure"   LaserDistMeasureConfig, one a channel */
#ifndef DEVCODEC_CONFIG_RADAR_H
#define DEVCODEC_CONFIG_RADAR_H

#include <devcodec/common.h>

/* Each pair of speeds is {low speed, normal speed}. The low ones count with LowSpeedTrigger, those of medium
 * and big cars with SpeedLimitForSize; what doesn't count is neither read nor written. */
typedef struct VireoRadarConfig {
    int32_t Angle;
    int32_t LowSpeedTrigger;
    int32_t SpeedLimitForSize;
    int32_t SmallCarTriggerSpeed[2];
    int32_t SmallCarSpeedLimit[2];
    int32_t MediumCarTriggerSpeed[2]; /* there is no low one */
    int32_t MediumCarSpeedLimit[2];
    int32_t BigCarTriggerSpeed[2]; /* there is no low one */
    int32_t BigCarSpeedLimit[2];
    char Name[256];
    int32_t Sensitivity;
    int32_t DetectMode; /* -1 when the device has none */
} VireoRadarConfig;
DEVCODEC_LAYOUT(VireoRadarConfig, 324, DetectMode, 320);

typedef struct RadarSpeedMeasureConfig {
    float SpeedMeasureLimit;
    float SpeedUpperLimit;
} RadarSpeedMeasureConfig;
DEVCODEC_LAYOUT(RadarSpeedMeasureConfig, 8, SpeedUpperLimit, 4);

typedef struct LaserDistMeasureConfig {
    uint32_t EncodeBlend; /* the distance is part of the encoded picture */
    uint32_t Enable;
} LaserDistMeasureConfig;
DEVCODEC_LAYOUT(LaserDistMeasureConfig, 8, Enable, 4);

#endif
