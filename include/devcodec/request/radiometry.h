/* What the requests to thermal and ultraviolet cameras give back. */
#ifndef DEVCODEC_REQUEST_RADIOMETRY_H
#define DEVCODEC_REQUEST_RADIOMETRY_H

#include <devcodec/common.h>

/* A spot, line or area that is measured. */
typedef struct RadiometryTemperInfo {
    char Type[16];
    char TemperatureUnit[16];
    char Name[64];
    float TemperAver;
    float TemperMax;
    float TemperMin;
    int32_t PresetId;
    int32_t RuleId;
    uint32_t BlackBodySize;
    Point TemperMaxPoint; /* unsigned */
    Point TemperMinPoint;
    uint8_t byReserved[1016];
} RadiometryTemperInfo;
DEVCODEC_LAYOUT(RadiometryTemperInfo, 1144, TemperMinPoint, 124);

typedef struct RadiometryTemper {
    uint32_t dwSize;
    RadiometryTemperInfo TempInfo;
} RadiometryTemper;
DEVCODEC_LAYOUT(RadiometryTemper, 1148, TempInfo, 4);

typedef struct HeatMapDataInfo {
    int32_t Height;
    int32_t Width;
    int32_t Channel;
    DateTime Time;
    int32_t Length; /* of the data, in bytes */
    char SensorType[64];
    int32_t ParamR;
    int32_t ParamB;
    int32_t ParamF;
    int32_t ParamO;
    uint32_t MilliSecond;
    uint32_t RawId;
    uint64_t ReportFireWarningTime;
} HeatMapDataInfo;
DEVCODEC_LAYOUT(HeatMapDataInfo, 136, ReportFireWarningTime, 128);

typedef struct UltravioletPhotonsInfo {
    uint32_t RuleId;
    uint32_t PhotonsNums;
    uint8_t byReserved[1024];
} UltravioletPhotonsInfo;
DEVCODEC_LAYOUT(UltravioletPhotonsInfo, 1032, PhotonsNums, 4);

typedef struct UltravioletPhotons {
    uint32_t dwSize;
    uint32_t RuleCount;
    UltravioletPhotonsInfo Rules[10];
} UltravioletPhotons;
DEVCODEC_LAYOUT(UltravioletPhotons, 10328, Rules, 8);

#endif
