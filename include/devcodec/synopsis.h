/* Video synopsis: how a device condenses recorded video, and which moving objects it keeps. */
#ifndef DEVCODEC_SYNOPSIS_H
#define DEVCODEC_SYNOPSIS_H

#include <devcodec/common.h>

/* The objects that are kept. Colours are words with red in their highest byte, then green, blue and alpha. */
typedef struct SynopsisConditionFilter {
    uint32_t dwSize;
    DateTime stuBeginTime; /* only the time of day counts */
    DateTime stuEndTime;
    char szObjectType[16];
    char szCategory[64];
    uint32_t dwMainColor[16];
    uint32_t dwLowerBodyColor[16];
    uint32_t dwMinSizeClass;
    uint32_t dwMaxSizeClass;
    uint32_t dwMinSpeed;
    uint32_t dwMaxSpeed;
    uint32_t dwMainColorNum;
    uint32_t dwLowerBodyColorNum;
    uint32_t bPartitionLowerUpperBodyColor; /* the lower body has colours of its own */
} SynopsisConditionFilter;
DEVCODEC_LAYOUT(SynopsisConditionFilter, 288, bPartitionLowerUpperBodyColor, 284);

typedef struct VideoSynopsisRule {
    uint32_t dwSize;
    uint8_t byOutputType; /* 0 none, 1 summary, 2 synopsis, 3 both */
    uint8_t byDensity;
    uint8_t byEnableShowTime;
    uint8_t byEnableShowBox;
    uint8_t byEnableRecordResult;
    uint8_t byTime;
    uint8_t byReserved[2];
    SynopsisConditionFilter stuConditionFilter[16];
    uint32_t dwConditionFilterNum;
    char* szDetailRule;        /* the device's own rules, in UTF-8, in a reply that CLIENT_ParseData reads as
                                  VideoAnalyseRule */
    uint32_t dwDetailRuleSize; /* of that buffer */
    uint32_t dwResolutionMode; /* 0 that of the source, 1 dwResolution */
    uint32_t dwResolution;     /* as in config/stream_settings.h */
    int32_t bEnableMaximizeUsedCPU;
    int32_t bEnableSmoothBorder;

    /* What follows is only sent to devices. */
    uint32_t dwOutputSubType; /* 1 normal playback, 2 fast and slow */
    int32_t nExtractFrameRate;
    int32_t nSpeed;
    int32_t nSize;
    uint32_t bDirection; /* the two points are set */
    Point stuDirectionStart;
    Point stuDirectionEnd;
} VideoSynopsisRule;
DEVCODEC_LAYOUT(VideoSynopsisRule, 4680, stuDirectionEnd, 4676);

#endif
