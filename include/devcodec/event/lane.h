/* Vehicles that are not where they belong: over a line, on the hard shoulder, in a lane for others, backing
 * up, out of turn, behind another.
 *
 *   0x109  TrafficWrongRoute              DEV_EVENT_TRAFFIC_WRONGROUTE_INFO
 *   0x10a  TrafficCrossLane               DEV_EVENT_TRAFFIC_CROSSLANE_INFO
 *   0x10b  TrafficOverYellowLine          DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO
 *   0x10c  TrafficDrivingOnShoulder       DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO
 *   0x10e  TrafficYellowPlateInLane       DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO
 *   0x11b  TrafficVehicleInRoute          DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO
 *   0x124  TrafficVehicleInBusRoute       DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO
 *   0x125  TrafficBacking                 DEV_EVENT_TRAFFIC_BACKING_INFO
 *   0x13c  TrafficPassNotInOrder          DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO
 *   0x311  TrafficVehicleInEmergencyLane  DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO
 *   0x319  TrafficOverGuideLine           DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO
 *   0x34b  OccupyBusLane                  DEV_EVENT_OCCUPY_BUS_LANE_INFO
 *   0x34f  FollowCarAlarm                 DEV_EVENT_FOLLOW_CAR_ALARM_INFO
 *   0x498  TrafficOverNonMotorLine        NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO
 *
 * OccupyBusLane and FollowCarAlarm come from cameras that drive along. */
#ifndef DEVCODEC_EVENT_LANE_H
#define DEVCODEC_EVENT_LANE_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_WRONGROUTE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved4[952];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[8];
    int32_t nTransferMode;
    uint8_t byReserved7[1008];
} DEV_EVENT_TRAFFIC_WRONGROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_WRONGROUTE_INFO, 8560, nTransferMode, 7548);

typedef struct DEV_EVENT_TRAFFIC_CROSSLANE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint32_t emClass;
    uint8_t byReserved3[128];
    GpsInfo stuGPS;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[4];
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[30];
    uint8_t byReserved6[680];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[8];
    int32_t nTransferMode;
    uint8_t byReserved9[1008];
} DEV_EVENT_TRAFFIC_CROSSLANE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_CROSSLANE_INFO, 8560, nTransferMode, 7548);

typedef struct DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    int32_t bIsExistAlarmRecord;
    uint32_t nAlarmRecordSize;
    char szAlarmRecordPath[256];
    uint32_t emClass;
    uint8_t byReserved3[132];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    uint8_t byReserved5[504];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved6[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[8];
    int32_t nTransferMode;
    uint8_t byReserved9[1008];
} DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVERYELLOWLINE_INFO, 8568, nTransferMode, 7556);

typedef struct DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVINGONSHOULDER_INFO, 6480, stuCommInfo, 4384);

typedef struct DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nSpeed;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved3[1008];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
} DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_YELLOWPLATEINLANE_INFO, 8560, stuRealUTC, 7504);

typedef struct DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved3[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    uint32_t emClass;
    uint8_t byReserved4[132];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved5[880];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
} DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLEINROUTE_INFO, 8576, stuRealUTC, 7520);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventResolution stuResolution;
    GpsInfo stuGPS;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    NonMotorObject* pstuNonMotor;
    int32_t bNonMotor;
    uint8_t byReserved4[964];
    EVENT_COMM_INFO stuCommInfo;
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[8];
    int32_t nTransferMode;
    uint8_t byReserved7[1008];
} DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_IN_BUS_ROUTE_INFO, 8576, nTransferMode, 7564);

typedef struct DEV_EVENT_TRAFFIC_BACKING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nLane;
    int32_t nSequence;
    int32_t nSpeed;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EventResolution stuResolution;
    uint32_t emClass;
    uint8_t byReserved3[128];
    GpsInfo stuGPS;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint32_t nPresetID;
    uint8_t byReserved4[832];
    EVENT_COMM_INFO stuCommInfo;
} DEV_EVENT_TRAFFIC_BACKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_BACKING_INFO, 7504, stuCommInfo, 5408);

typedef struct DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    EventResolution stuResolution;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    GpsInfo stuGPS;
    uint8_t byReserved3[984];
} DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_PASS_NOT_IN_ORDER_INFO, 7504, stuGPS, 6480);

typedef struct DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint8_t byReserved3[4];
    NonMotorObject stuNonMotor;
    int32_t nSequence;
    EventFileInfo stuFileInfo;
    uint8_t byReserved4[4];
    EVENT_COMM_INFO stuCommInfo;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    GpsInfo stuGPS;
    uint32_t nPresetID;
    uint8_t byReserved6[4];
    EventInfoExtension* pstuExtension;
    uint32_t dwSnapFlags;
    uint8_t byReserved7[948];
} DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_VEHICLE_IN_EMERGENCY_LANE_INFO, 21680, dwSnapFlags, 20728);

typedef struct DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nLane;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT stuVehicle;
    uint8_t byReserved3[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint32_t nTriggerType; /* one more than the device's; 0 when it sends none */
    uint32_t nMark;
    uint32_t nSource;
    uint32_t nFrameSequence;
    uint32_t nSequence;
    uint32_t nSpeed;
    EventFileInfo stuFileInfo;
    uint8_t byReserved4[4];
    EVENT_COMM_INFO stuCommInfo;
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    GpsInfo stuGPS;
    EventInfoExtension* pstuExtension;
    uint32_t dwSnapFlags;
    uint8_t byReserved5[964];
} DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO, 7528, dwSnapFlags, 6560);

typedef struct BusLaneImage {
    uint32_t nOffset;
    uint32_t nLength;
    int32_t emType; /* 0 or 1 as the device sends it; -1 unknown */
    uint8_t byReserved[124];
} BusLaneImage;
DEVCODEC_LAYOUT(BusLaneImage, 136, emType, 8);

typedef struct DEV_EVENT_OCCUPY_BUS_LANE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved1[256];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    BusLaneImage stuImageInfo[8];
    int32_t nImageInfoNum;
    DateTimeUtc stuUTC;
    uint8_t byReserved2[1024];
} DEV_EVENT_OCCUPY_BUS_LANE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OCCUPY_BUS_LANE_INFO, 5944, stuUTC, 4884);

typedef struct FollowCarImage {
    uint32_t nGroupID;
    int32_t emType; /* as in BusLaneImage */
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[256];
} FollowCarImage;
DEVCODEC_LAYOUT(FollowCarImage, 272, nLength, 12);

typedef struct DEV_EVENT_FOLLOW_CAR_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    int32_t nImageInfoNum;
    FollowCarImage stuImageInfo[8];
    NET_GPS_STATUS_INFO stuGPS;
    uint8_t byReserved1[256];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    uint8_t byReserved2[1024];
} DEV_EVENT_FOLLOW_CAR_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FOLLOW_CAR_ALARM_INFO, 7032, stuTrafficCar, 3256);

typedef struct NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO {
    char szName[128];
    int32_t nChannelID;
    int32_t nTriggerType;
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nSequence;
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved1[2];
    int32_t nLane;
    uint32_t dwSnapFlags;
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    EventFileInfo stuFileInfo;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nSource;
    int32_t nSpeed;
    EventResolution stuResolution;
    uint8_t byReserved2[4];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    GpsInfo stuGPS;
    EVENT_COMM_INFO stuCommInfo;
    NonMotorObject stuNonMotor;
    EventInfoExtension stuExtension;
    int32_t bNonMotor;
    int32_t nAction;
    double dbPTS;
    uint8_t byReserved3[1008];
} NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO, 22792, dbPTS, 21776);

#pragma pack(pop)

#endif
