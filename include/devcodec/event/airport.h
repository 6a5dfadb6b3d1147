/* The apron of an airport: airplanes at their stands, and the vehicles that serve them.
 *
 *   0x259  AirplaneDetect        DEV_EVENT_AIRPLANE_DETECT_INFO
 *   0x28a  AirportVehicleDetect  DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO */
#ifndef DEVCODEC_EVENT_AIRPORT_H
#define DEVCODEC_EVENT_AIRPORT_H

#include <devcodec/event/common.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct AirportLine {
    Point stuPoints[2];
} AirportLine;
DEVCODEC_LAYOUT(AirportLine, 8, stuPoints, 0);

typedef struct DEV_EVENT_AIRPLANE_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    AirportLine stuGuideLine;
    AirportLine stuStopLines[10];
    int32_t nStopLineNum;
    int32_t nAirPlaneID;
    AirportLine stuAirPlaneStopLine; /* where this airplane has to stop */
    Rect stuRect;
    int32_t emAirPlaneState; /* what has just happened: 0 unknown, 1 enter, 2 leave, 3 chocks on, 4 chocks
                              * off, 5 bridge comes near, 6 bridge leaves, 7 doors open, 8 doors close, 9
                              * refuelling starts, 10 ends, 11 catering starts, 12 ends, 13 conveyor starts,
                              * 14 ends, 15 tractor in, 16 out, 17 guide in, 18 out */
    uint8_t byReserved2[4100];
} DEV_EVENT_AIRPLANE_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AIRPLANE_DETECT_INFO, 4584, emAirPlaneState, 480);

typedef struct AirportVehicleObject {
    uint32_t nObjectID;
    uint32_t emVehicleType; /* 0 unknown, 1 tanker, 2 conveyor, 3 trailer */
    Rect stuRect;
    uint32_t emAction; /* 0 unknown, 1 enters the region, 2 leaves it, 3 starts work, 4 ends it, 5 starts to
                        * refuel, 6 ends that */
    uint8_t byReserved[1020];
} AirportVehicleObject;
DEVCODEC_LAYOUT(AirportVehicleObject, 1048, emAction, 24);

typedef struct DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nVehicleObjectNum;
    AirportVehicleObject stuVehicleObject[16];
    uint8_t byReserved[504];
} DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO, 18344, stuVehicleObject, 1072);

#pragma pack(pop)

#endif
