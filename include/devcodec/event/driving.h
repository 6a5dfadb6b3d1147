/* How a vehicle is driven: too fast or too sharply, too near to others, out of its lane or its area.
 *
 *   0x208  BusSharpTurn              DEV_EVENT_BUS_SHARP_TURN_INFO
 *   0x22b  HighSpeed                 DEV_EVENT_HIGH_SPEED_INFO
 *   0x251  LaneDepartureWarnning     DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO
 *   0x252  ForwardCollisionWarnning  DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO
 *   0x26b  VehicleDistanceNear       DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO
 *   0x344  BlindSpotDetection        DEV_EVENT_BLIND_SPOT_DETECTION_INFO
 *   0x442  DriveAssistantAlarm       NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO
 *   0x457  TrafficAccelerationRapid  DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO
 *   0x458  TrafficTurnSharp          DEV_EVENT_TRAFFIC_TURN_SHARP_INFO
 *   0x45b  CollisionConflict         DEV_EVENT_COLLISION_CONFLICT_INFO
 *   0x478  _FrequentChangeLane_      NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO
 *   0x49f  EnclosureAlarm            DEV_EVENT_ENCLOSURE_ALARM_INFO
 *
 * An enclosure is an area on the map. emAlarmTypes tells what it is for: 0 unknown, 1 limited speed, 2
 * driving allowed, 3 driving forbidden, 4 loading, 5 unloading, 6 flying allowed, 7 flying forbidden for now,
 * 8 flying always forbidden, 9 flying always limited. emAlarmDetails tells what happened: 0 unknown, 1 drove
 * in, 2 drove out, 3 too fast, 4 no longer too fast, 5 flies near, 6 flies too high. */
#ifndef DEVCODEC_EVENT_DRIVING_H
#define DEVCODEC_EVENT_DRIVING_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_BUS_SHARP_TURN_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint8_t byReserved2[4];
    NET_GPS_STATUS_INFO stuGPS;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[984];
} DEV_EVENT_BUS_SHARP_TURN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BUS_SHARP_TURN_INFO, 1992, stuRealUTC, 972);

typedef struct DEV_EVENT_HIGH_SPEED_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    uint32_t nAlarmLevel;
    double dbPTS;
    NET_GPS_STATUS_INFO stuGPS;
    int32_t nSpeedLimit;
    int32_t nCurSpeed;
    int32_t nMaxSpeed;
    DateTimeUtc stuStartTime;
    char szDriverID[32];
    float fOverSpeedMileage;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved[948];
} DEV_EVENT_HIGH_SPEED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HIGH_SPEED_INFO, 1904, stuRealUTC, 920);

typedef struct DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    int32_t nDepartureStatus; /* -1 when the device measured without telling it */
    float fDepartureDistance;
    float fDepartureAngle;
    int32_t nLineType;
    int32_t emDirection; /* 0 any, 1 left, 2 right */
    uint8_t byReserved[720];
} DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LANE_DEPARTURE_WARNNING_INFO, 8136, emDirection, 7412);

typedef struct DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    int32_t nObjectType;
    float fHorizontalDistance;
    float fParallelDistance;
    int32_t nTargetCoordsX;
    int32_t nTargetCoordsY;
    int32_t nTargetCoordsHeight;
    int32_t nTargetCoordsWidth;
    uint8_t byReserved[712];
} DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FORWARD_COLLISION_WARNNING_INFO, 8136, nTargetCoordsWidth, 7420);

typedef struct DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO {
    int32_t nAction;
    DateTimeUtc stuUTC;
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    float fHorizontalDistance;
    float fParallelDistance;
    int32_t nTargetCoordsX;
    int32_t nTargetCoordsY;
    int32_t nTargetCoordsHeight;
    int32_t nTargetCoordsWidth;
    uint8_t byReserved[716];
} DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_DISTANCE_NEAR_INFO, 7992, nTargetCoordsWidth, 7272);

/* One of the objects beside a vehicle. */
typedef struct BlindSpotObject {
    float fLateralDistance;
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved[256];
} BlindSpotObject;
DEVCODEC_LAYOUT(BlindSpotObject, 952, stuObject, 4);

typedef struct DEV_EVENT_BLIND_SPOT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nAlarmLevel;
    int32_t nBlindSpotObjectNum;
    BlindSpotObject stuBlindSpotObjects[32];
    char szVideoPath[256];
    NET_GPS_STATUS_INFO stuGPS;
    int32_t nTargetCount;
    uint32_t nEventType;
    uint8_t byReserved[760];
} DEV_EVENT_BLIND_SPOT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BLIND_SPOT_DETECTION_INFO, 32456, nEventType, 31692);

typedef struct NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nForwardCollideFlag;
    uint32_t nForwardCollideReportFlag;
    float fForwardCollideTime;
    uint32_t nTooCloseFlag;
    uint32_t nTooCloseReportFlag;
    uint32_t nDepartureState;
    uint32_t nDepartureReportState;
    uint32_t nDepartureLaneType;
    uint32_t nSolidLaneChangeFlag;
    uint32_t nSolidLaneChangeReportFlag;
    ImageInfoWithPath stuImage;
    uint8_t byReserved1[504];
    uint32_t nFrontCarGoFlag;
    uint32_t nPedestrianOnZebraFlag;
    uint32_t nPedestrianOnZebraDiscourtesyFlag;
    uint32_t nTrafficLightStateFlag;
    uint32_t nTrafficSignsHighSpeed;
    uint32_t nTrafficSignsLowSpeed;
    char szForwardCollideObjectType[16];
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO, 3152, szForwardCollideObjectType, 2112);

typedef struct DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    double dbPTS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    int32_t nSequence;
    int32_t nSpeed;
    int32_t nTriggerType; /* -1 when the device doesn't send it */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    uint32_t nEventType;
    uint32_t dwSnapFlags;
    uint32_t nPictureType; /* as in EventFileInfo */
    uint8_t byReserved[1016];
} DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO, 22720, nPictureType, 21700);

typedef struct DEV_EVENT_TRAFFIC_TURN_SHARP_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nLane;
    double dbPTS;
    KZ_MSG_OBJECT stuVehicle;
    KZ_MSG_OBJECT stuObject;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    int32_t bNonMotor;
    int32_t nSequence;
    int32_t nSpeed;
    int32_t nTriggerType; /* -1 when the device doesn't send it */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    uint32_t dwSnapFlags;
    uint32_t nPictureType;
    uint8_t byReserved[1012];
} DEV_EVENT_TRAFFIC_TURN_SHARP_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TURN_SHARP_INFO, 22712, nPictureType, 21696);

/* One of the objects that are about to collide. */
typedef struct CollisionObjectInfo {
    uint32_t nObjectID;
    uint32_t emObjectType; /* as in devcodec/listed_object.h */
    float fSpeed;
    uint8_t byReserved1[4];
    double dbGPSPosition[3];
    uint8_t byReserved2[128];
    KZ_MSG_OBJECT stuPlate;
    KZ_MSG_OBJECT stuVehicle;
    NonMotorObject stuNonMotor;
    int32_t nLaneID;
    float fAcceleration;
    float fPosition[3];
    uint8_t byReserved3[28];
    float fSize[3];
    uint8_t byReserved4[28];
    float fYaw;
    float fPitch;
    float fRoll;
    uint8_t byReserved5[28];
    float fVelocity[3];
    uint8_t byReserved6[28];
    char szBrandYearText[64];
    uint8_t byReserved7[3864];
} CollisionObjectInfo;
DEVCODEC_LAYOUT(CollisionObjectInfo, 19816, szBrandYearText, 15888);

typedef struct DEV_EVENT_COLLISION_CONFLICT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    float fPosition[3];
    uint8_t byReserved1[28];
    double dbGPSPosition[3];
    uint8_t byReserved2[128];
    CollisionObjectInfo stuObjects[4];
    int32_t nObjectNum;
    uint32_t nLeftTime;
    uint32_t nType;
    float fConflictLevel;
    float fConfidence;
    uint8_t byReserved3[1020];
} DEV_EVENT_COLLISION_CONFLICT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_COLLISION_CONFLICT_INFO, 81736, fConfidence, 80712);

typedef struct NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    VehicleGpsAlarmInfo stuDeviceStatus;
    uint32_t nAlarmLevel;
    uint32_t nLineType;
    char szVideoPath[256];
    uint8_t byReserved[764];
} NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_FREQUENT_CHANGE_LANE_INFO, 4368, szVideoPath, 3348);

typedef struct DEV_EVENT_ENCLOSURE_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    DateTimeUtc stuCurrentTime;
    uint32_t emAlarmTypes[9];
    uint32_t emAlarmDetails[6];
    int32_t nAlarmTypeNum;
    int32_t nAlarmDetailNum;
    int32_t nDriverNo;
    int32_t nEnclosureID;
    int32_t nLimitSpeed;
    int32_t nCurrentSpeed;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    int32_t nImageNum;
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    uint8_t byReserved3[1008];
} DEV_EVENT_ENCLOSURE_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ENCLOSURE_ALARM_INFO, 3032, pstuImages, 2016);

#pragma pack(pop)

#endif
