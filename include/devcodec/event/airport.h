/* The apron of an airport: airplanes at their stands.
 *
 *   0x259  AirplaneDetect  DEV_EVENT_AIRPLANE_DETECT_INFO */
#ifndef DEVCODEC_EVENT_AIRPORT_H
#define DEVCODEC_EVENT_AIRPORT_H

#include <devcodec/event/common.h>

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

#pragma pack(pop)

#endif
