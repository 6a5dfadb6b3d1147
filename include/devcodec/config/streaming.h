/* The streaming services of a device.
 *
 *   "RTSP"       CFG_RTSP_INFO
 *   "Multicast"  read into CFG_MULTICASTS_INFO, written from CFG_MULTICASTS_PACK_INFO
 *   "RTMP"       CFG_RTMP_INFO
 *
 * Where there is a dwSize, set it to the size of the structure. For reading "Multicast" every list needs it,
 * for writing every stream. */
#ifndef DEVCODEC_CONFIG_STREAMING_H
#define DEVCODEC_CONFIG_STREAMING_H

#include <devcodec/common.h>

typedef struct CFG_RTSP_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    int32_t nPort;
    int32_t nStartPort; /* RTP uses the ports from here ... */
    int32_t nEndPort;   /* ... to here */
    int32_t bRtspOverHttpEnable;
    int32_t nRtspOverHttpPort;
} CFG_RTSP_INFO;
DEVCODEC_LAYOUT(CFG_RTSP_INFO, 28, nRtspOverHttpPort, 24);

/* One multicast stream. */
typedef struct CFG_MULTICAST_INFO {
    uint32_t dwSize;
    uint8_t byReserved1;
    uint8_t byReserved2[3];
    int32_t bEnable;
    char szMulticastAddr[256];
    int32_t nPort;
    char szLocalAddr[256];
    int32_t nChannel;
    int32_t emStreamType; /* 0 Main, 1 to 3 Extra1 to Extra3, 4 Snapshot, 5 Object, 7 to 10 Extra4 to Extra7,
                             14 to 18 Extra8 to Extra12 */
} CFG_MULTICAST_INFO;
DEVCODEC_LAYOUT(CFG_MULTICAST_INFO, 536, emStreamType, 532);

typedef struct CFG_MULTICAST_GROUP {
    uint32_t dwSize; /* without it the list isn't read */
    CFG_MULTICAST_INFO stuItems[256];
    int32_t nCount;
} CFG_MULTICAST_GROUP;
DEVCODEC_LAYOUT(CFG_MULTICAST_GROUP, 137224, nCount, 137220);

/* For reading: the streams by transport. */
typedef struct CFG_MULTICASTS_INFO {
    uint32_t dwSize;
    CFG_MULTICAST_GROUP stuTS;
    CFG_MULTICAST_GROUP stuRTP;
    CFG_MULTICAST_GROUP stuKZII;
    CFG_MULTICAST_GROUP stuRTPAudio;
} CFG_MULTICASTS_INFO;
DEVCODEC_LAYOUT(CFG_MULTICASTS_INFO, 548900, stuRTPAudio, 411676);

/* For writing: the same lists in arrays of your own. An empty list is not written. */
typedef struct CFG_MULTICASTS_PACK_INFO {
    uint32_t dwSize;
    uint8_t byReserved1[4];
    CFG_MULTICAST_INFO* pstuTS;
    int32_t nTSNum;
    uint8_t byReserved2[4];
    CFG_MULTICAST_INFO* pstuRTP;
    int32_t nRTPNum;
    uint8_t byReserved3[4];
    CFG_MULTICAST_INFO* pstuKZII;
    int32_t nKZIINum;
    uint8_t byReserved4[4];
    CFG_MULTICAST_INFO* pstuRTPAudio;
    int32_t nRTPAudioNum;
    uint8_t byReserved5[4];
} CFG_MULTICASTS_PACK_INFO;
DEVCODEC_LAYOUT(CFG_MULTICASTS_PACK_INFO, 72, nRTPAudioNum, 64);

/* The channels whose streams the device pushes to an RTMP server. */
typedef struct CFG_RTMP_INFO {
    int32_t bEnable;
    char szAddress[256];
    int32_t nPort;
    uint32_t nMainChannelNum;
    int32_t nMainChannels[1024]; /* with their main streams ... */
    uint32_t nExtraChannelNum;
    int32_t nExtraChannels[1024]; /* ... and with their extra streams */
    char szCustomPath[256];
    char szStreamPath[256];
    uint32_t nStartChannel;
} CFG_RTMP_INFO;
DEVCODEC_LAYOUT(CFG_RTMP_INFO, 8980, nStartChannel, 8976);

#endif
