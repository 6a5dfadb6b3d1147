/* What the players of a split screen's windows tell about recordings. */
#ifndef DEVCODEC_REQUEST_PLAYER_H
#define DEVCODEC_REQUEST_PLAYER_H

#include <devcodec/common.h>

typedef struct PlayerPlaylistEntry {
    uint32_t dwSize;
    char szFilePath[260];
    char szUrl[260];
    int32_t nUrlProtocol; /* 2 Onvif, 100 Private, 148 any other */
    DateTime stuStartTime;
    DateTime stuEndTime;
    char szWholeUrl[1024]; /* all of szUrl, if it is longer than that */
} PlayerPlaylistEntry;
DEVCODEC_LAYOUT(PlayerPlaylistEntry, 1600, szWholeUrl, 576);

#endif
