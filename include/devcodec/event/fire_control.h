/* Fire, sparks and smoke, objects in the lanes and passages of fire engines, and people who leave an area.
 *
 *   0xc        FireDetection              DEV_EVENT_FIRE_INFO
 *   0xd        SmokeDetection             DEV_EVENT_SMOKE_INFO
 *   0x110      ElectroSparkDetection      DEV_EVENT_ELECTROSPARK_INFO
 *   0x245      FireWarning                DEV_EVENT_FIRE_WARNING_INFO
 *   0x324      FireLaneDetection          DEV_EVENT_FIRE_LANE_DETECTION_INFO
 *   0x36b      FireDoorDetection          DEV_EVENT_FIRE_DOOR_DETECTION_INFO
 *   0x36c      FireExtinguisherDetection  DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO
 *   0x491      FireAwayFromManDetection   DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO
 *   0x4b3      FlameExtinguish            DEV_EVENT_FLAME_EXTINGUISH_INFO
 *   0x4b4      FlameOverSize              DEV_EVENT_FLAME_OVER_SIZE_INFO
 *   0x4b5      FlameUnderSize             DEV_EVENT_FLAME_UNDER_SIZE_INFO
 *   0x4df      BurningWarning             DEV_EVENT_BURNING_WARNING_INFO
 *   0x1000001  HYFireDetection            DEV_EVENT_HYFIRE_DETECTION_INFO
 *   0x1000002  HYSmogDetection            DEV_EVENT_HYSMOG_DETECTION_INFO
 *   0x1000003  InFirePassageDetection     DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO
 *   0x1000004  OutFirePassageDetection    DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO
 *   0x1000005  ManLeavingDetection        DEV_EVENT_MAN_LEAVING_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_FIRE_CONTROL_H
#define DEVCODEC_EVENT_FIRE_CONTROL_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_FIRE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nSequence;     /* 0 or 1 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    uint8_t byReserved4[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
    uint32_t nPresetID;
    uint8_t byReserved8[4];
    char szPresetName[64];
    int32_t bPosition;
    int32_t nPosition[3];
    uint8_t byReserved9[28];
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    uint8_t byReserved10[4];
    KZ_MSG_OBJECT_EX2* pstuObjectEx2;
    GpsInfo stuGPS;
    uint8_t byReserved11[928];
} DEV_EVENT_FIRE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_INFO, 9952, stuGPS, 8984);

typedef struct DEV_EVENT_SMOKE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved1[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved2[128];
    int32_t nPosition[3];
    uint8_t byReserved3[32];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nSequence; /* 0 or 1 as the device sends it; -1 unknown */
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    uint8_t byReserved4[4];
    GpsPosition stuGPS;
    uint8_t byReserved5[48];
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[16];
    uint32_t emSmokeColors[16]; /* 0 unknown, 1 white, 2 black, 3 red, 4 yellow, 5 other */
    int32_t nSmokeColorNum;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[1020];
    uint32_t nPresetID;
    uint8_t byReserved9[4];
    char szPresetName[64];
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    GpsInfo stuCustomGPS;
    int32_t nGroupID;
    uint32_t nPicturesLength; /* of the notification's binary data */
    uint8_t byReserved10[816];
} DEV_EVENT_SMOKE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SMOKE_INFO, 53984, nPicturesLength, 53164);

typedef struct DEV_EVENT_ELECTROSPARK_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[976];
} DEV_EVENT_ELECTROSPARK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELECTROSPARK_INFO, 1904, dwSnapFlags, 924);

typedef struct NET_FIREWARNING_INFO {
    int32_t nPresetId;
    Rect stuBoundingBox;
    int32_t emTemperatureUnit; /* 0 unknown, 1 centigrade, 2 Fahrenheit */
    float fTemperature;
    uint32_t nDistance;
    uint32_t nLongitude; /* of the camera */
    uint32_t nLatitude;
    int32_t nPosition[3]; /* of the camera: pan, tilt, zoom */
    uint8_t byReserved1[32];
    float fAltitude;
    uint32_t nThermoHFOV; /* fields of view, horizontal and vertical */
    uint32_t nThermoVFOV;
    uint32_t nFSID;
    uint8_t byReserved2[4];
    GpsPosition stuFiringGPS; /* of the fire */
    uint8_t byReserved3[32];
    int32_t emFireType; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved4[4];
    double dbAltitude; /* fAltitude again */
    uint32_t nRawId;
    uint8_t byReserved5[132];
} NET_FIREWARNING_INFO;
DEVCODEC_LAYOUT(NET_FIREWARNING_INFO, 304, nRawId, 168);

typedef struct DEV_EVENT_FIRE_WARNING_INFO {
    int32_t nChannelID;
    char szName[128];
    EventFileInfo stuFileInfo;
    int32_t nAction;
    uint32_t nFSID;
    int32_t emPicType; /* 0 unknown, 1 none, 2 overview, 3 detail */
    int32_t bIsLeaveFireDetect;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nInfoNum;
    NET_FIREWARNING_INFO* pstuInfo;
    uint8_t byReserved[992];
} DEV_EVENT_FIRE_WARNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_WARNING_INFO, 1208, pstuInfo, 208);

typedef struct DEV_EVENT_HYFIRE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nPresetID;
    uint32_t emClass;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSequence;
    uint32_t nCount;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nPtzPosition[3];
    uint8_t byReserved1[32];
    float fDistance[2];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved2[1024];
} DEV_EVENT_HYFIRE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HYFIRE_DETECTION_INFO, 8408, stuCommInfo, 5288);

typedef struct DEV_EVENT_HYSMOG_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nPresetID;
    uint32_t emClass;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nRuleID;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSequence;
    uint32_t nCount;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved[1024];
} DEV_EVENT_HYSMOG_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HYSMOG_DETECTION_INFO, 8360, stuCommInfo, 5240);

/* Objects come into a passage. */
typedef struct DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t emClass;
    int32_t nRuleID;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nCount;
    int32_t emLevel; /* 0 to 2 as the device sends it; -1 unknown */
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved[1024];
} DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO, 46456, stuGPS, 44656);

/* Objects leave a passage. */
typedef struct DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t emClass;
    int32_t nAlarmNum;
    uint8_t byReserved1[4];
    int32_t nCount;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t emPreAlarm; /* 0 or 1 as the device sends it; -1 unknown */
    uint32_t nParkingDuration;
    char szSourceID[32];
    int32_t nPosition[3];
    uint8_t byReserved2[32];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[1080];
} DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO, 45840, stuSceneImage, 44740);

typedef struct DEV_EVENT_MAN_LEAVING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    uint8_t byReserved1[4];
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nPresetID;
    uint32_t emClass;
    uint32_t nAreaID;
    int32_t nDetectType;
    uint32_t nPrevNumber;
    uint32_t nCurrentNumber;
    int32_t nManNum;
    EventManInfo stuManList[10];
    char szSourceID[32];
    uint8_t byReserved2[1024];
} DEV_EVENT_MAN_LEAVING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MAN_LEAVING_DETECTION_INFO, 2752, szSourceID, 1696);

typedef struct DEV_EVENT_FIRE_LANE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nSequence;
    int32_t nRuleID;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    EventFileInfo stuFileInfo;
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t emMoveState;   /* 0 unknown, 1 enter, 2 leave */
    uint32_t emOilCapState; /* 0 unknown, 1 open, 2 closed */
    KZ_MSG_OBJECT stuVehicle;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    int32_t bNonMotor;
    NonMotorObject stuNonMotor;
    uint8_t byReserved1[4];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
    int32_t bMisReport;
    uint8_t byReserved4[1020];
} DEV_EVENT_FIRE_LANE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_LANE_DETECTION_INFO, 70992, bMisReport, 69968);

typedef struct DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuObject;
    uint32_t nRuleID;
    uint8_t byReserved[1020];
} DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO, 3784, nRuleID, 2760);

typedef struct DEV_EVENT_FLAME_EXTINGUISH_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nPresetId;
    uint32_t nObjectId;
    GpsPosition stuGPS;
    uint8_t byReserved1[64];
    int32_t nPosition[3];
    uint8_t byReserved2[28];
    uint32_t nThermoHFOV;
    uint32_t nThermoVFOV;
    char szLocaleTime[24];
    char szEventName[64];
    uint8_t byReserved3[1024];
} DEV_EVENT_FLAME_EXTINGUISH_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FLAME_EXTINGUISH_INFO, 2360, szEventName, 1272);

typedef struct DEV_EVENT_FLAME_OVER_SIZE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nPresetId;
    uint32_t nObjectId;
    ShortRect stuBoundingBox;
    GpsPosition stuGPS;
    uint8_t byReserved1[64];
    int32_t nPosition[3];
    uint8_t byReserved2[28];
    uint32_t nThermoHFOV;
    uint32_t nThermoVFOV;
    char szLocaleTime[24];
    char szEventName[64];
    float fTemperature;
    uint8_t byReserved3[1020];
} DEV_EVENT_FLAME_OVER_SIZE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FLAME_OVER_SIZE_INFO, 2368, fTemperature, 1344);
typedef DEV_EVENT_FLAME_OVER_SIZE_INFO DEV_EVENT_FLAME_UNDER_SIZE_INFO;

typedef struct DEV_EVENT_BURNING_WARNING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nPositionNum;
    int32_t nPosition[3];
    uint8_t byReserved[1028];
} DEV_EVENT_BURNING_WARNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BURNING_WARNING_INFO, 2152, nPosition, 1112);

typedef struct DEV_EVENT_FIRE_DOOR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved1[4];
    uint32_t emClass;         /* as in rules: see rule/list.h */
    int32_t emFireDoorStatus; /* 1 or 2 as the device sends it; 0 unknown */
    KZ_MSG_OBJECT stuObject;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved3[1012];
} DEV_EVENT_FIRE_DOOR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_DOOR_DETECTION_INFO, 2704, nImageNum, 1688);

/* How many things of a category there are where extinguishers stand. */
typedef struct FireExtinguisherCategory {
    int32_t emCategory; /* 0 unknown, 1 extinguisher, 2 extinguisher on wheels, 3 signboard, 4 against static
                         * electricity, 5 of an oil cap, 6 road cone, 7 cover plate, 8 open oil cap, 9 closed
                         * oil cap, 10 motor */
    int32_t nNum;
    uint8_t byReserved[128];
} FireExtinguisherCategory;
DEVCODEC_LAYOUT(FireExtinguisherCategory, 136, nNum, 4);

typedef struct DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass; /* as in rules: see rule/list.h */
    KZ_MSG_OBJECT stuObject;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nAlertNum;
    int32_t nCategoryNum;
    FireExtinguisherCategory stuCategories[16];
    uint8_t byReserved1[260];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[1012];
} DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO, 6200, nImageNum, 5184);

#pragma pack(pop)

#endif
