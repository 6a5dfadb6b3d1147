/* What an analyse channel watches: its scene, by type, and further scenes that it switches to.
 *
 *   "VideoAnalyseGlobal"        VideoAnalyseGlobalInfo or VideoAnalyseGlobalInfoEx
 *   "RemoteVideoAnalyseGlobal"  the same, one a channel
 *
 * The size of the caller's buffer tells which of the two records it holds. Take the larger one: with the
 * other, a device loses what only VideoAnalyseGlobalExtension holds, such as the face angles of
 * "FaceAnalysis" and parking spaces from the seventh on. Records should be zero before they are read. Where a
 * record points to an array of the caller's own, the capacity tells how many records there is room for. */
#ifndef DEVCODEC_CONFIG_ANALYSE_GLOBAL_H
#define DEVCODEC_CONFIG_ANALYSE_GLOBAL_H

#include <devcodec/config/calibration.h>
#include <devcodec/config/traffic_scene.h>
#include <devcodec/face_beautification.h>

typedef struct SceneStaffInfo {
    IntPoint Start;
    IntPoint End;
    float Length;
    uint32_t Reserved;
} SceneStaffInfo;
DEVCODEC_LAYOUT(SceneStaffInfo, 24, Length, 16);

typedef struct DetectRegionInfo {
    int32_t Enable;
    int32_t PointCount;
    IntPoint Points[20];
} DetectRegionInfo;
DEVCODEC_LAYOUT(DetectRegionInfo, 168, Points, 8);

/* When a scene is seen by day and by night: hour, minute and second of each time. */
typedef struct SceneSwitchPeriod {
    int32_t DayStart[3];
    int32_t DayEnd[3];
    int32_t NightStart[3];
    int32_t NightEnd[3];
    uint32_t SwitchMode; /* 1 ByColor, 2 ByBrightness, 3 ByPos */
    int32_t Longitude;
    int32_t Latitude;
} SceneSwitchPeriod;
DEVCODEC_LAYOUT(SceneSwitchPeriod, 60, Latitude, 56);

/* "FaceDetection" and "FaceRecognition" */
typedef struct FaceSceneDetail {
    double CameraHeight;
    double CameraDistance;
    int32_t DirectionCount;
    IntPoint MainDirection[20];
    int8_t FaceAngleDown;
    int8_t FaceAngleUp;
    int8_t FaceAngleLeft;
    int8_t FaceAngleRight;
    uint32_t DetectType; /* 1 SmallFace, 2 LargeFace, 3 Both */
    uint8_t Gap[4];
} FaceSceneDetail;
DEVCODEC_LAYOUT(FaceSceneDetail, 192, DetectType, 184);

typedef struct FaceSceneInfo {
    uint32_t Valid; /* set by reading */
    uint8_t Gap[4];
    FaceSceneDetail Detail;
} FaceSceneInfo;
DEVCODEC_LAYOUT(FaceSceneInfo, 200, Detail, 8);

/* "TrafficPatrol" */
typedef struct PlateHintsDetail {
    int32_t PlateHintCount;
    char PlateHints[8][128];
} PlateHintsDetail;
DEVCODEC_LAYOUT(PlateHintsDetail, 1028, PlateHints, 4);

/* "Normal" and "NumberStat" */
typedef struct NormalSceneDetail {
    float CameraHeight;
    float CameraAngle;
    float CameraDistance;
    int32_t Landline[4]; /* x and y of its ends */
} NormalSceneDetail;
DEVCODEC_LAYOUT(NormalSceneDetail, 28, Landline, 12);

/* "CrowdPosture" and "CrowdDistriMap" */
typedef struct CrowdSceneDetail {
    float CameraHeight;
} CrowdSceneDetail;
DEVCODEC_LAYOUT(CrowdSceneDetail, 4, CameraHeight, 0);

/* "AnatomyTempDetect" */
typedef struct AnatomyTempDetectInfo {
    uint32_t FaceDetectType; /* 1 Visual, 2 Thermal, 3 SwitchByTime */
    uint32_t FaceAngleUp;
    uint32_t FaceAngleRight;
    uint32_t FaceRollRight;
    uint32_t TempOptimization;
    uint32_t EyesWidthDetection;
    uint8_t Reserved1[1016];
    TimeSection Section;
    uint8_t Reserved2[1024];
} AnatomyTempDetectInfo;
DEVCODEC_LAYOUT(AnatomyTempDetectInfo, 2092, Section, 1040);

/* Scenes of types without details of their own */
typedef struct VehicleGeometryInfo {
    uint32_t Valid; /* set when the three sizes were sent, and needed to write them */
    uint32_t VehicleWidth;
    uint32_t CamHeight;
    uint32_t CamToCarhead;
    IntPoint CenterPoint;
    uint8_t Reserved[48];
} VehicleGeometryInfo;
DEVCODEC_LAYOUT(VehicleGeometryInfo, 72, CenterPoint, 16);

typedef struct ParkingAreaMode {
    char Name[32];
    uint32_t Count;
    int32_t AreaCount;
    IntPoint Area[20];
    uint32_t SpaceType; /* one more than the device's number; 0: none */
    uint8_t Reserved[60];
} ParkingAreaMode;
DEVCODEC_LAYOUT(ParkingAreaMode, 264, SpaceType, 200);

typedef struct ParkingSpaceMode {
    char ParkNo[32];
    IntPoint Coordinate;
    uint32_t SpaceType; /* one more than the device's number; 0: none */
    uint8_t Reserved[60];
} ParkingSpaceMode;
DEVCODEC_LAYOUT(ParkingSpaceMode, 104, SpaceType, 40);

typedef struct ParkingStatisticsInfo {
    char StatisticsMode[16];
    int32_t AreaModeCount;
    ParkingAreaMode AreaModes[128];
    int32_t SpaceModeCount;
    ParkingSpaceMode SpaceModes[128];
    uint32_t ConfidenceFilter;
} ParkingStatisticsInfo;
DEVCODEC_LAYOUT(ParkingStatisticsInfo, 47132, ConfidenceFilter, 47128);

typedef union SceneDetail {
    TrafficSceneDetail Traffic; /* "Traffic", "Highway", "City", "ParkingSpace" and "ElecPolice" */
    FaceSceneDetail Face;
    PlateHintsDetail Patrol;
    NormalSceneDetail Normal;
    CrowdSceneDetail Crowd;
    AnatomyTempDetectInfo AnatomyTemp;
} SceneDetail;

typedef struct VideoAnalyseSceneInfo {
    char Type[128];
    SceneDetail Detail; /* as Type says */
    uint32_t Depth;     /* 1 Normal, 2 Far, 3 Middle, 4 Near */
    int32_t PtzPresetId;
    int32_t ShortTypeCount;
    char ShortTypes[8][16];
    TrafficLaneDetail LaneDetail; /* counts when there are types below */
    uint32_t UsesLongTypes;       /* LongTypes are written, not ShortTypes */
    int32_t LongTypeCount;
    char LongTypes[32][128];
    uint8_t Gap[4];
    DetectRegionInfo* Regions;
    int32_t RegionCapacity; /* what your array has room for; lower it to delete the last items */
    int32_t RegionCount;
} VideoAnalyseSceneInfo;
DEVCODEC_LAYOUT(VideoAnalyseSceneInfo, 199088, RegionCount, 199084);

typedef struct VideoAnalyseGlobalInfo {
    char Type[128];
    /* A scene of several types has these two also in FaceRecognition and FaceDetection. Change all: those of
     * its last type are written. */
    double CameraHeight;
    double CameraDistance;
    IntPoint NearDetectPoint; /* from here to Settings: of scenes of traffic */
    IntPoint FarDetectPoint;
    int32_t NearDistance;
    int32_t FarDistance;
    char TrafficType[128];
    int32_t LaneCount;
    TrafficLane Lanes[8];
    int32_t PlateHintCount;
    char PlateHints[8][128];
    int32_t LightGroupCount;
    TrafficLightGroup LightGroups[8];
    TrafficSceneSettings Settings;
    int32_t StaffCount;
    SceneStaffInfo Staffs[20];
    CalibrateAreaList CalibrateArea;
    FaceSceneInfo FaceRecognition;
    uint8_t HasJitter; /* set by reading */
    uint8_t HasDejitter;
    uint8_t Gap[2];
    int32_t Jitter;
    uint32_t Dejitter;
    int32_t HasCompatibleMode; /* 1: CompatibleMode was sent, and is written */
    int32_t CompatibleMode;    /* 0 OldTrafficRule, 1 NewTrafficRule, -1 unknown */
    int32_t CustomDataLength;
    uint8_t CustomData[1024];
    double CameraAngle;
    int32_t Landline[4]; /* x and y of its ends */
    FaceSceneInfo FaceDetection;
    int32_t DayStart[3]; /* from here on as in SceneSwitchPeriod */
    int32_t DayEnd[3];
    int32_t NightStart[3];
    int32_t NightEnd[3];
    uint32_t PeriodCapacity;
    uint32_t PeriodCount;
    SceneSwitchPeriod* Periods;
    uint32_t CalibrateGroupCapacity;
    uint32_t CalibrateGroupCount;
    CalibrateAreaList* CalibrateGroups;
    uint32_t SwitchMode;
    int32_t SceneCount;
    VideoAnalyseSceneInfo Scenes[32];
    int32_t ShortTypeCount;
    char ShortTypes[8][16];
    uint32_t Depth; /* 1 Normal, 2 Far, 3 Middle, 4 Near */
    int32_t PtzPresetId;
    int32_t Longitude;
    int32_t Latitude;
    uint32_t UsesLongTypes; /* LongTypes are written, not ShortTypes */
    int32_t LongTypeCount;
    char LongTypes[32][128];
    AnatomyTempDetectInfo AnatomyTemp;
    DetectRegionInfo* Regions;
    int32_t RegionCapacity; /* what your array has room for; lower it to delete the last items */
    int32_t RegionCount;
    VehicleGeometryInfo VehicleGeometry;
    uint32_t ParkingSpaceChangeEnable;
    /* The number of Type, as in rule/list.h. Where it isn't 0, its word is written, but with the details of
     * Type: change both. */
    uint32_t SceneClass;
    uint32_t TypeClassCount;
    uint32_t TypeClasses[32]; /* the same for the first types of the lists */
    ParkingStatisticsInfo ParkingStatistics;
} VideoAnalyseGlobalInfo;
DEVCODEC_LAYOUT(VideoAnalyseGlobalInfo, 6611800, ParkingStatistics, 6564668);

typedef struct TrafficLightAttributeEx {
    int32_t Enable;
    int32_t TypeCount;
    char Types[8][128];
    int32_t DirectionCount;
    char Directions[8][128];
    int32_t YellowTime;
    uint32_t DetectorPort;
    int32_t GroupType;
    uint8_t Reserved[64];
} TrafficLightAttributeEx;
DEVCODEC_LAYOUT(TrafficLightAttributeEx, 2136, GroupType, 2068);

typedef struct TrafficLightGroupEx {
    int32_t Number;
    int32_t Area[4];
    int32_t Direction; /* 1 Horizontal, 2 Vertical */
    int32_t ExternalDetection;
    int32_t SwingDetection;
    int32_t AttributeCount;
    TrafficLightAttributeEx Attributes[8];
    char PassType[16];
    uint8_t Reserved[128];
} TrafficLightGroupEx;
DEVCODEC_LAYOUT(TrafficLightGroupEx, 17268, PassType, 17124);

typedef struct LaneDirectionInfo {
    uint32_t RoadwayDirection; /* one more than the device's number; 0: none */
    uint8_t Reserved[60];
} LaneDirectionInfo;
DEVCODEC_LAYOUT(LaneDirectionInfo, 64, RoadwayDirection, 0);

/* Light groups, parking spaces and the number of lanes stand in Global, too. Change both: what is changed
 * there alone is lost. */
typedef struct VideoAnalyseGlobalExtension {
    int32_t ParkingSpaceCount;
    ParkingSpaceInfo ParkingSpaces[64];
    int32_t LightGroupCount;
    TrafficLightGroupEx LightGroups[8];
    IntPoint PositionMatchLine[20];
    int32_t PositionMatchLineCount;
    int32_t PositionDetectRegionCount;
    IntPoint PositionDetectRegion[20];
    FaceBeautificationInfo FaceBeautification;
    uint8_t Reserved[128];
    int32_t OSDMode;
    int32_t LaneCount;
    LaneDirectionInfo Lanes[8];
    IntPoint StraightDivisionLine[20];
    int32_t StraightDivisionLineCount;
    uint32_t FaceAngleUp; /* "FaceAnalysis" */
    uint32_t FaceAngleRight;
    uint8_t Gap[4];
} VideoAnalyseGlobalExtension;
DEVCODEC_LAYOUT(VideoAnalyseGlobalExtension, 418632, FaceAngleRight, 418624);

typedef struct VideoAnalyseGlobalInfoEx {
    VideoAnalyseGlobalInfo Global;
    VideoAnalyseGlobalExtension Extension;
} VideoAnalyseGlobalInfoEx;
DEVCODEC_LAYOUT(VideoAnalyseGlobalInfoEx, 7030432, Extension, 6611800);

#endif
