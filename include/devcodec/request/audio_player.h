/* What the requests to a device's loudspeaker exchange. */
#ifndef DEVCODEC_REQUEST_AUDIO_PLAYER_H
#define DEVCODEC_REQUEST_AUDIO_PLAYER_H

#include <devcodec/layout.h>

/* One part of what is said. */
typedef struct SpeakPlayItem {
    uint32_t dwSize;
    int32_t emType; /* 1 Phrase, 2 File, 3 PlateNumber, 4 Money, 5 Date, 6 Time, 7 Empty */
    char szDetail[128];
    int32_t nTimes;
    int32_t emNice; /* 1 Front, 2 Back, 3 Emergency */
    char szPlayID[16];
    uint32_t nDuration;
} SpeakPlayItem;
DEVCODEC_LAYOUT(SpeakPlayItem, 164, nDuration, 160);

typedef struct SpeakFileItem {
    uint32_t dwSize;
    char szPath[260];
    int32_t emAction; /* 0 Update, 1 Add, 2 Del */
    int32_t bSaveFlag;
} SpeakFileItem;
DEVCODEC_LAYOUT(SpeakFileItem, 272, bSaveFlag, 268);

/* How a channel for two-way talk sounds. */
typedef struct TalkChannel {
    uint32_t dwSize;
    int32_t nToken;
    int32_t nFrequency;
    int32_t nDepth;
    int32_t emCompression; /* 1 PCM, 2 G.711A, 3 AMR, 4 G.711Mu, 5 G.726, 6 G.723.53, 7 G.723.63, 8 AAC, 9
                            * OGG, 10 G.729, 11 MPEG2, 12 MPEG2-Layer2, 13 G.722.1, 21 ADPCM, 22 MP3 */
} TalkChannel;
DEVCODEC_LAYOUT(TalkChannel, 20, emCompression, 16);

#endif
