/* Calls of intercoms.
 *
 *   0x323  _DoTalkAction_  DEV_EVENT_DO_TALK_ACTION_INFO */
#ifndef DEVCODEC_EVENT_INTERCOM_H
#define DEVCODEC_EVENT_INTERCOM_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_DO_TALK_ACTION_INFO {
    int32_t nAction;
    int32_t nChannelID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szCallID[64];
    int32_t emTalkAction;   /* 0 unknown, 1 invite, 2 hang up */
    int32_t emCallSource;   /* 1 to 3: the lowest bit that the device sets; 0 none of them */
    int32_t emHangupReason; /* 0 unknown, 1 answered indoors, 2 refused indoors, 3 hung up at the door */
    uint8_t byReserved[1020];
} DEV_EVENT_DO_TALK_ACTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DO_TALK_ACTION_INFO, 1280, emHangupReason, 256);

#pragma pack(pop)

#endif
