/* Stations: passengers with prams or big baggage or without a ticket, and how long a tram is.
 *
 *   0x27e  TramCarSectionsDetection  DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO
 *   0x312  PramDetection             DEV_EVENT_PRAM_DETECTION_INFO
 *   0x314  BigBaggageDetection       DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO
 *   0x316  TicketEvadeDetection      DEV_EVENT_TICKET_EVADE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_STATION_H
#define DEVCODEC_EVENT_STATION_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t emClass;
    int32_t nSequence;
    uint32_t nCarSections;
    ImageInfo stuSceneImage;
    uint8_t byReserved[556];
} DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO, 776, stuSceneImage, 200);

typedef struct DEV_EVENT_PRAM_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    uint32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nPresetID;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved[1024];
} DEV_EVENT_PRAM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PRAM_DETECTION_INFO, 89896, stuDetectRegion, 88792);

typedef DEV_EVENT_PRAM_DETECTION_INFO DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO;
typedef DEV_EVENT_PRAM_DETECTION_INFO DEV_EVENT_TICKET_EVADE_DETECTION_INFO;

#pragma pack(pop)

#endif
