/* What an application wants a window of a split screen to show.
 *
 * A source is pushed to the decoder (emConnectingMethod 1), or has the name of a device that the decoder
 * knows (szDevice), or describes a device with at least its address. A long field counts before its short
 * one. */
#ifndef DEVCODEC_REQUEST_SPLIT_SOURCE_H
#define DEVCODEC_REQUEST_SPLIT_SOURCE_H

#include <devcodec/common.h>

typedef struct CascadeAuthenticatorInfo {
    uint32_t dwSize;
    char szUserName[128];
    char szPassWord[128];
    char szSerialNo[48];
} CascadeAuthenticatorInfo;
DEVCODEC_LAYOUT(CascadeAuthenticatorInfo, 308, szSerialNo, 260);

typedef struct SplitSourceInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szAddress[16];
    char szUserName[8];
    char szPassword[8];
    int32_t nPort;
    int32_t nVideoChannel;
    int32_t emVideoStream; /* -1 Auto, 0 Main, 1 to 3 Extra1 to Extra3, 5 Preview, 6 Multiplay */
    int32_t emDefinition;  /* 0 none, 1 High, 2 Standard */
    int32_t nProtocolType; /* as in request/remote_device.h */
    char szName[64];       /* of the device; its address without one */
    int32_t nVideoInputChannels;
    int32_t nAudioInputChannels;
    int32_t nReserved1;
    uint8_t emTransport;        /* 0 TCP, 1 UDP, 2 MCAST, else AUTO */
    uint8_t emConnectingMethod; /* 0 pull, 1 push */
    uint8_t byReserved2[2];
    char szLongAddress[64];
    uint8_t byReserved3[4];
    uint32_t nHttpPort;
    uint32_t nRtspPort;
    char szInputName[64];
    char szReserved4[16];
    char szDevice[128];
    int32_t nReserved5[2];
    char szDeviceClass[32];
    char szDeviceType[32];
    char szMainStreamUrl[260];
    char szExtraStreamUrl[260];
    int32_t nReserved6;
    CascadeAuthenticatorInfo stuCascadeAuthenticator; /* counts with a user name */
    int32_t emHint;                                   /* 0 Normal, 1 Alarm */
    int32_t nOptionalMainUrlNum;
    char szOptionalMainUrls[8][260];
    int32_t nOptionalExtraUrlNum;
    char szOptionalExtraUrls[8][260];
    int32_t nInterval; /* seconds that it is shown on a tour */
    char szLongUserName[128];
    char szLongPassword[128];
    int32_t emPushStream; /* 0 Auto, 1 HIKVISION, 2 PS, 3 TS, 4 SVAC */
    Rect stuSRect;        /* the part of the picture that is shown; all 0 for all of it */
    int32_t emLevel;      /* this and the next two, of the encryption: as in request/remote_device.h */
    int32_t emAlgorithm;
    int32_t emExchange;
    int32_t bUnvarnished;
    char szPSK[2056];
    char szSerialNo[48];
    char szCaption[128];
    int32_t bLongUrls; /* the long addresses of the streams count */
    char szLongMainStreamUrl[1024];
    char szLongExtraStreamUrl[1024];
    char szServiceType[32]; /* counts before emTransport */
    char szSdpData[4096];
    int32_t nUniqueChannel; /* for the device "Unique" */
} SplitSourceInfo;
DEVCODEC_LAYOUT(SplitSourceInfo, 14212, nUniqueChannel, 14208);

#endif
