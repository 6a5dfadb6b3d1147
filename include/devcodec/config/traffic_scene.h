/* What a road camera sees: lanes with their lines, traffic lights, parking spaces. Scenes of video analyse
 * hold these records. Points are in the device's coordinates. */
#ifndef DEVCODEC_CONFIG_TRAFFIC_SCENE_H
#define DEVCODEC_CONFIG_TRAFFIC_SCENE_H

#include <devcodec/config/light_color.h>

typedef struct TrafficLane {
    int32_t Number;
    int32_t Direction; /* when the device sends a number */
    IntPoint LeftLine[20];
    int32_t LeftLineCount;
    IntPoint RightLine[20];
    int32_t RightLineCount;
    int32_t LeftLineType; /* 1 WhiteSolid, 2 WhiteDotted, 3 Yellow */
    int32_t RightLineType;
    int32_t HasDirectionList; /* Directions count instead of Direction */
    int32_t DirectionCount;
    char Directions[8][128];
    int32_t StopLineCount;
    IntPoint StopLine[20];
    int32_t TrafficLightNumber;
    uint8_t HasDetectLine; /* the three lines that follow are written with their mark only */
    uint8_t HasPreLine;
    uint8_t HasPostLine;
    uint8_t Gap;
    int32_t DetectLineCount;
    IntPoint DetectLine[20];
    int32_t PreLineCount;
    IntPoint PreLine[20];
    int32_t PostLineCount;
    IntPoint PostLine[20];
    int32_t DrivingDirection; /* 0 Approach, 1 Leave */
    char DrivingNames[2][16]; /* what the device calls the two ways */
    int32_t Rank;             /* 1 Rapid, 2 Trunk, 3 SubTrunk, 4 Branch */
    uint32_t RoadwayNumber;
} TrafficLane;
DEVCODEC_LAYOUT(TrafficLane, 2084, RoadwayNumber, 2080);

typedef struct TrafficLightAttribute {
    int32_t Enable;
    int32_t TypeCount;
    char Types[8][128];
    int32_t DirectionCount;
    char Directions[8][128];
    int32_t YellowTime;
} TrafficLightAttribute;
DEVCODEC_LAYOUT(TrafficLightAttribute, 2064, YellowTime, 2060);

typedef struct TrafficLightGroup {
    int32_t Number;
    int32_t Area[4];
    int32_t Direction; /* 1 Horizontal, 2 Vertical */
    int32_t ExternalDetection;
    int32_t SwingDetection;
    int32_t AttributeCount;
    TrafficLightAttribute Attributes[8];
} TrafficLightGroup;
DEVCODEC_LAYOUT(TrafficLightGroup, 16548, Attributes, 36);

typedef struct ShieldAreaInfo {
    int32_t PointCount;
    IntPoint Points[20];
} ShieldAreaInfo;
DEVCODEC_LAYOUT(ShieldAreaInfo, 164, Points, 4);

typedef struct ParkingSpaceInfo {
    int32_t Number;
    int32_t AreaCount;
    IntPoint Area[20];
    int32_t ShieldAreaCount;
    ShieldAreaInfo ShieldAreas[16];
    char CustomParkNo[32];
    char AssociateDevices[16][32]; /* in VideoAnalyseGlobalExtension only */
    int32_t AssociateDeviceCount;
    uint8_t Reserved[1020];
} ParkingSpaceInfo;
DEVCODEC_LAYOUT(ParkingSpaceInfo, 4364, AssociateDeviceCount, 3340);

typedef struct TrafficSceneSettings {
    int32_t HangingWordPlate;
    int32_t NonStdPolicePlate;
    int32_t YellowPlateLetter;
    int32_t ReportMode; /* 1 all, 2 plate */
    int32_t PlateMatch;
    int32_t Judgment; /* 1 Lane, 2 Direction, 3 Both */
    int32_t LeftDivisionLineCount;
    IntPoint LeftDivisionLine[20];
    int32_t RightDivisionLineCount;
    IntPoint RightDivisionLine[20];
    AdjustLightColorInfo AdjustLightColor;
    int32_t ParkingSpaceCount;
    ParkingSpaceInfo ParkingSpaces[6];
} TrafficSceneSettings;
DEVCODEC_LAYOUT(TrafficSceneSettings, 26604, ParkingSpaces, 420);

typedef struct TrafficSceneDetail {
    int32_t HasCompatibleMode; /* 1: CompatibleMode was sent, and is written */
    int32_t CompatibleMode;    /* 0 OldTrafficRule, 1 NewTrafficRule, -1 unknown */
    float CameraHeight;
    float CameraDistance;
    char TrafficType[128];
    IntPoint NearDetectPoint;
    IntPoint FarDetectPoint;
    int32_t NearDistance;
    int32_t FarDistance;
    int32_t PlateHintCount;
    char PlateHints[8][128];
    int32_t LaneCount;
    TrafficLane Lanes[8];
    int32_t LightGroupCount;
    TrafficLightGroup LightGroups[8];
    TrafficSceneSettings Settings;
} TrafficSceneDetail;
DEVCODEC_LAYOUT(TrafficSceneDetail, 176864, Settings, 150260);

/* The same once more, for scenes with several types. */
typedef struct TrafficLaneDetail {
    char TrafficType[128];
    int32_t PlateHintCount;
    char PlateHints[8][128];
    int32_t LaneCount;
    TrafficLane Lanes[8];
} TrafficLaneDetail;
DEVCODEC_LAYOUT(TrafficLaneDetail, 17832, Lanes, 1160);

#endif
