/* The pictures that a device takes of events.
 *
 *   "TrafficSnapMosaic"      TrafficSnapMosaicConfig, one a channel
 *   "SceneSnapShotWithRule"  SceneSnapShotWithRuleConfig
 *   "FireWarningExt"         FireWarningExtConfig, one a channel */
#ifndef DEVCODEC_CONFIG_EVENT_SNAPSHOT_H
#define DEVCODEC_CONFIG_EVENT_SNAPSHOT_H

#include <devcodec/common.h>

/* Several pictures of a traffic event in one. */
typedef struct TrafficSnapMosaicConfig {
    int32_t Enable;
    int32_t PicCompressRate;
    int32_t UploadNormalSnap;
} TrafficSnapMosaicConfig;
DEVCODEC_LAYOUT(TrafficSnapMosaicConfig, 12, UploadNormalSnap, 8);

typedef struct SnapShotRule {
    uint32_t RuleType; /* the event's code, from the headers of event/ and rule/ */
    int32_t RepeatInterval;
    int32_t SnapShotType[4]; /* 1 Near, 2 Far */
    int32_t SingleInterval[4];
} SnapShotRule;
DEVCODEC_LAYOUT(SnapShotRule, 40, SingleInterval, 24);

typedef struct SnapShotPreset {
    int32_t PresetID;
    int32_t RuleCount;
    SnapShotRule Rules[32];
} SnapShotPreset;
DEVCODEC_LAYOUT(SnapShotPreset, 1288, Rules, 8);

/* Which events are photographed at which preset, and how often. */
typedef struct SceneSnapShotWithRuleConfig {
    int32_t PresetCount;
    SnapShotPreset Presets[32];
} SceneSnapShotWithRuleConfig;
DEVCODEC_LAYOUT(SceneSnapShotWithRuleConfig, 41220, Presets, 4);

/* What a camera with two lenses sends of a fire. */
typedef struct FireWarningExtConfig {
    int32_t VisualOverviewEnable;
    int32_t VisualDetailEnable;
    uint32_t ThermoSnapTimes;
} FireWarningExtConfig;
DEVCODEC_LAYOUT(FireWarningExtConfig, 12, ThermoSnapTimes, 8);

#endif
