/* What blocks a road: accidents, jams, construction sites, people and things on it.
 *
 *   0x16   TrafficAccident                DEV_EVENT_TRAFFICACCIDENT_INFO
 *   0x1b   TrafficJam                     DEV_EVENT_TRAFFICJAM_INFO
 *   0x12d  TrafficPedestrain              DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO
 *   0x12e  TrafficThrow                   DEV_EVENT_TRAFFIC_THROW_INFO
 *   0x12f  TrafficIdle                    DEV_EVENT_TRAFFIC_IDLE_INFO
 *   0x163  TrafficJamForbidInto           DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO
 *   0x21a  RoadConstruction               DEV_EVENT_ROAD_CONSTRUCTION_INFO
 *   0x21b  RoadBlock                      DEV_EVENT_ROAD_BLOCK_INFO
 *   0x248  SpilledMaterialDetection       DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO
 *   0x271  TrafficRoadBlock               DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO
 *   0x272  TrafficRoadConstruction        DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO
 *   0x30e  TrafficRoadAlert               DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO
 *   0x322  TrafficRearendAccident         DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO
 *   0x33b  RoadOccupationByForeignObject  DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO
 *   0x35e  RoadObstacleDetection          DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO
 *   0x4b1  TrafficIntersectionCongestion  DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO
 *   0x4d9  ForeignObjectOccupySpace       DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO */
#ifndef DEVCODEC_EVENT_ROAD_INCIDENT_H
#define DEVCODEC_EVENT_ROAD_INCIDENT_H

#include <devcodec/event/common.h>
#include <devcodec/listed_object.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_ATTRIBUTE_INFO {
    char szAttributeGroupType[128];
    char szAttributeType[1024];
    uint8_t byReserved[1024];
} DEV_EVENT_ATTRIBUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ATTRIBUTE_INFO, 2176, szAttributeType, 128);

typedef struct NET_TRAFFIC_ACCIDENT_INFO {
    uint32_t nAccidentType;
    uint8_t byReserved[252];
} NET_TRAFFIC_ACCIDENT_INFO;
DEVCODEC_LAYOUT(NET_TRAFFIC_ACCIDENT_INFO, 256, nAccidentType, 0);

typedef struct DEV_EVENT_TRAFFICACCIDENT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    char szMachineName[128];
    char szRoadwayNo[32];
    char szPlateNumber[32]; /* this and szCategory only in results of analysis tasks */
    char szCategory[32];
    uint8_t byReserved3[288];
    uint32_t nLane;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    EVENT_COMM_INFO* pstuCommInfo;
    int32_t nSecondEvaluation;
    uint8_t byReserved4[4];
    GpsInfo stuGPS;
    DEV_EVENT_ATTRIBUTE_INFO* pstuAttributeInfo; /* null when the device sends neither of its members */
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    NET_TRAFFIC_ACCIDENT_INFO* pstuAccidentInfo;
    uint8_t byReserved5[248];
} DEV_EVENT_TRAFFICACCIDENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFICACCIDENT_INFO, 12288, pstuAccidentInfo, 12032);

typedef struct DEV_EVENT_TRAFFICJAM_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byJamLength;
    uint8_t byReserved2;
    uint8_t byRepeat;
    DateTimeUtc stuStartJaming;
    int32_t nSequence;
    int32_t nAlarmInterval;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t nJamRealLength;
    char szEventLongID[52];
    uint8_t byReserved3[80];
    int32_t bJamRegionFlag; /* the device sent nJamRegionFlag */
    uint32_t nJamRegionFlag;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicle;
    GpsInfo stuGPS;
    uint32_t nPresetID;
    uint32_t nRoadStatus;
    char szDetectRegionName[128];
    int32_t nViolationSnapSource;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint8_t byReserved5[536];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[8];
    int32_t nTransferMode;
    uint8_t byReserved8[1008];
} DEV_EVENT_TRAFFICJAM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFICJAM_INFO, 7216, nTransferMode, 6204);

typedef struct DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    uint32_t dwSnapFlags;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    uint32_t emClass;
    uint8_t byReserved3[128];
    char szMachineName[128];
    char szRoadwayNo[32];
    uint8_t byReserved4[352];
    char szCategory[64]; /* of the vehicle */
    uint8_t byReserved5[68];
    KZ_MSG_OBJECT* pstuVehicle;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved6[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT* pstuObjects;
    uint32_t nObjectNum;
    uint8_t byReserved7[4];
    TrackedObject* pstuHumanList;
    uint32_t nHumanNum;
    uint8_t byReserved8[4];
    GpsInfo stuGPS;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint8_t byReserved9[32];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved10[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved11[1020];
} DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO, 5136, stuRealUTC, 4080);

typedef struct DEV_EVENT_TRAFFIC_THROW_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    uint32_t dwSnapFlags;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    uint32_t emClass;
    uint8_t byReserved3[128];
    char szMachineName[128];
    char szRoadwayNo[32];
    char szPlateNumber[32];
    char szCategory[32];
    uint8_t byReserved4[288];
    GpsInfo stuGPS;
    ImageInfo stuSceneImage;
    uint8_t byReserved5[56];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t nSecondEvaluation;
    DEV_EVENT_ATTRIBUTE_INFO* pstuAttributeInfo; /* null when the device sends neither of its members */
    uint32_t nPresetID;
    uint8_t byReserved6[244];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_THROW_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_THROW_INFO, 4064, stuCommInfo, 1968);

typedef struct DEV_EVENT_TRAFFIC_IDLE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    uint32_t dwSnapFlags;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nLane;
    uint8_t byReserved3[1028];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_IDLE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_IDLE_INFO, 3368, stuCommInfo, 1272);

typedef struct DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nMark;
    int32_t nSource;
    int32_t nSequence;
    int32_t nFrameSequence;
    int32_t nLane;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    KZ_MSG_OBJECT stuObject;
    GpsInfo stuGPS;
    uint8_t byReserved3[988];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    KZ_MSG_OBJECT stuVehicle;
    EventResolution stuResolution;
} DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO, 7512, stuResolution, 7508);

typedef struct DEV_EVENT_ROAD_CONSTRUCTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint32_t emClass;
    Rect stuBoundingBox;
    uint8_t byReserved2[512];
} DEV_EVENT_ROAD_CONSTRUCTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_CONSTRUCTION_INFO, 720, stuBoundingBox, 192);

typedef DEV_EVENT_ROAD_CONSTRUCTION_INFO DEV_EVENT_ROAD_BLOCK_INFO;

typedef struct DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Rect stuBoundingBox; /* of what blocks the road */
    int32_t nLane;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    TrackedObject* pstuRoadcones;
    int32_t nRoadconeNum;
    uint8_t byReserved2[4];
    GpsInfo stuGPS;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint8_t byReserved3[3888];
} DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO, 6448, stuDetectRegion, 2440);

typedef struct DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Rect stuBoundingBox; /* of what blocks the road */
    int32_t nLane;
    EVENT_COMM_INFO stuCommInfo;
    uint32_t dwSnapFlags;
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nConstructionNum;
    GpsInfo stuGPS;
    ConstructionObject* pstuConstructions;
    uint32_t nPresetID;
    uint8_t byReserved2[4028];
} DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO, 6448, nPresetID, 2416);

typedef struct DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nSequence;
    char szObjectType[16];
    char szDetectRegionName[128];
    int32_t nViolationSnapSource;
    uint8_t byReserved[880];
} DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO, 1264, nViolationSnapSource, 380);

typedef struct DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO {
    int32_t nAction;
    int32_t nChannelID;
    char szName[128];
    double dbPTS;
    uint32_t emClass;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    uint8_t byReserved[1020];
} DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO, 1208, nRuleID, 184);

typedef struct DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    EVENT_COMM_INFO stuCommInfo;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint32_t nImageInfoNum;
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved2[1008];
} DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO, 7504, pstuImageInfo, 6488);

typedef struct DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO {
    int32_t nAction;
    int32_t nChannelID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    uint32_t nLane;
    EVENT_COMM_INFO stuCommInfo;
    int32_t emSequence; /* 0 or 1 as the device sends it; -1 unknown */
    EventFileInfo stuFileInfo;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    KZ_MSG_OBJECT stuObjects[50];
    int32_t nObjectNum;
    uint8_t byReserved[1020];
} DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO, 40720, nObjectNum, 39696);

typedef struct DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    uint32_t nLane;
    int32_t nSequence;
    KZ_MSG_OBJECT_EX2 stuObject;
    KZ_MSG_OBJECT_EX2 stuVehicle;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved[1020];
} DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO, 24112, bNonMotor, 23088);

typedef struct DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    uint32_t nEventID;
    int32_t nTriggerType; /* -1 when the device doesn't say */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSceneImageIndexInData;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byReserved[1032];
} DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO, 7184, stuCommInfo, 4056);

/* What vehicles have lost. */
typedef struct DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    MsgObjectEx stuObjects[100];
    int32_t nObjectNum;
    EventFileInfo stuFileInfo;
    Point stuDetectLine[20];
    int32_t nDetectLineNum;
    Point stuTrack[20];
    int32_t nTrackNum;
    uint8_t byEventAction;
    uint8_t byReserved2[3];
    int32_t emDirection; /* 0 unknown, 1 left to right, 2 right to left, 3 any */
    uint32_t nRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved3[124];
    char szEventLongID[52];
    uint8_t byReserved4[1108];
} DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO, 72776, szEventLongID, 71616);

#pragma pack(pop)

#endif
