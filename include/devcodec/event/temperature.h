/* Temperatures that thermal cameras measure: of a region, of its hottest or coldest spot, of a person.
 *
 * emResult: 0 unknown, 1 value, 2 highest, 3 lowest, 4 average, 5 standard deviation, 6 median, 7 ISO, 8
 * difference, 9 slope. emAlarmCondition: 0 unknown, 1 below, 2 equal, 3 above. emTemperatureUnit: 0 unknown,
 * 1 centigrade, 2 Fahrenheit.
 *
 *   0x268  HotSpotWarning                DEV_EVENT_HOT_SPOT_WARNING_INFO
 *   0x303  AnatomyTempDetect             DEV_EVENT_ANATOMY_TEMP_DETECT_INFO
 *   0x35c  HeatImagingTemper             DEV_EVENT_HEAT_IMAGING_TEMPER_INFO
 *   0x455  ColdSpotWarning               NET_DEV_EVENT_COLD_SPOT_WARNING_INFO
 *   0x4a0  HeatImagingTemperInfo         DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO
 *   0x4af  PreHeatImagingTemper          DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO
 *   0x4bb  BetweenRulesTemperDiffAlarm   DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO
 *   0x4cb  InfraredTemperatureDetection  DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_TEMPERATURE_H
#define DEVCODEC_EVENT_TEMPERATURE_H

#include <devcodec/event/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_HOT_SPOT_WARNING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    int32_t nEventID;
    Point stuPoint;
    float fHotSpotValue;
    uint32_t emTemperatureUnit;
    float fThreshold;
    uint8_t byReserved[252];
} DEV_EVENT_HOT_SPOT_WARNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HOT_SPOT_WARNING_INFO, 496, fThreshold, 240);

/* A person whose temperature was taken, and the picture in the event's binary data. */
typedef struct ManTempInfo {
    uint32_t nObjectID;
    Rect stuBoundingBox;
    uint8_t byReserved1[4];
    double dbHighTemp;
    uint32_t nTempUnit;
    int32_t bIsOverTemp;
    int32_t bIsUnderTemp;
    uint32_t nOffset;
    uint32_t nLength;
    int32_t emIsMask; /* 1 or 2 as the device sends it; 0 unknown */
    Rect stuTherBoundingBox;
    uint32_t nAge;
    uint32_t emSex; /* 0 unknown, 1 man, 2 woman */
    int32_t nIndexInData;
    uint8_t byReserved2[36];
} ManTempInfo;
DEVCODEC_LAYOUT(ManTempInfo, 120, nIndexInData, 80);

typedef struct DEV_EVENT_ANATOMY_TEMP_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    int32_t nPresetID;
    ManTempInfo stuManTempInfo;
    ImageInfo stuVisSceneImage;
    uint8_t byReserved1[60];
    ImageInfo stuThermalSceneImage;
    uint8_t byReserved2[60];
    uint32_t nSequence;
    uint32_t nEventRelevanceID;
    int32_t bIsFaceRecognition;
    uint8_t byReserved3[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[2028];
} DEV_EVENT_ANATOMY_TEMP_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ANATOMY_TEMP_DETECT_INFO, 2576, stuRealUTC, 512);

typedef struct DEV_EVENT_HEAT_IMAGING_TEMPER_INFO {
    char szShortName[64]; /* szName with less room */
    int32_t nAlarmId;
    uint32_t emResult;
    uint32_t emAlarmCondition;
    float fValue;
    uint32_t emTemperatureUnit;
    Point stuCoordinate; /* of a single point */
    uint32_t nPresetID;
    uint32_t nChannel;
    int32_t nAction;
    int32_t nCoordinateNum;
    Point stuCoordinates[20];
    uint32_t nNameNum; /* always 1 */
    uint8_t byReserved1[4];
    char szName[128];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
    float fThreshold;
    int32_t nSlopePeriod;
    float fSlopeMutation;
    int32_t nChannelID;
    char szPresetName[64];
    int32_t nSequenceNum;
    uint8_t byReserved4[4];
    float fMaxValue;
    float fMinValue;
    IntPoint stuHotPoint;
    IntPoint stuColdPoint;
    DateTime stuLocaleTime;
    int32_t nIndex;
    uint8_t byReserved5[4];
    DateTimeUtc stuFileTime; /* of the pictures */
    uint8_t byReserved6[708];
} DEV_EVENT_HEAT_IMAGING_TEMPER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HEAT_IMAGING_TEMPER_INFO, 2272, stuFileTime, 1528);

typedef struct NET_DEV_EVENT_COLD_SPOT_WARNING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    Point stuPoint;
    float fColdSpotValue;
    uint32_t emTemperatureUnit;
    float fThreshold;
    uint8_t byReserved[1020];
} NET_DEV_EVENT_COLD_SPOT_WARNING_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_COLD_SPOT_WARNING_INFO, 2144, fThreshold, 1120);

typedef struct DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nSequenceNum;
    int32_t nAlarmId;
    char szName[128];
    uint32_t emResult;
    uint32_t emAlarmCondition;
    uint32_t emTemperatureUnit;
    uint32_t nPresetID;
    uint32_t nChannel;
    int32_t nCoordinateNum;
    Point stuCoordinates[20];
    float fValue;
    float fThreshold;
    int32_t nSlopePeriod;
    float fSlopeMutation;
    float fMaxValue;
    float fMinValue;
    IntPoint stuHotPoint;
    IntPoint stuColdPoint;
    DateTime stuLocaleTime;
    uint8_t byReserved[1028];
} DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO, 2440, stuLocaleTime, 1388);

typedef struct DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nChannel;
    uint32_t nPresetID;
    char szPresetName[64];
    char szName[128];
    int32_t nAlarmId;
    float fValue;
    uint32_t emTemperatureUnit;
    int32_t nCoordinateNum;
    Point stuCoordinates[20];
    uint32_t emAlarmCondition;
    uint32_t emResult;
    uint8_t byReserved[1024];
} DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO, 2440, emResult, 1412);

typedef struct DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nEventID;
    uint8_t byReserved[1020];
} DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO, 2296, nEventID, 1272);

typedef struct DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nIndex;
    int32_t nChannel;
    uint32_t emAlarmCondition;
    char szTemperatureUnit[16];
    int32_t nRuleId1;
    int32_t nRuleId2;
    float fDiffValue;
    uint32_t nPresetID;
    char szPresetName[64];
    uint8_t byReserved[1024];
} DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO, 2240, szPresetName, 1152);

#pragma pack(pop)

#endif
