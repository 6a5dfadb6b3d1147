/* A device that another one is a client of, as requests exchange it with applications.
 *
 * The records grew with the devices, and most texts have several fields. Reading fills them all. For writing,
 * a text of the extension counts where it is marked there, else the long field, else the short one. What is
 * longer than that field stands in a "whole" one besides, which counts as long as the other holds its
 * beginning. */
#ifndef DEVCODEC_REQUEST_REMOTE_DEVICE_H
#define DEVCODEC_REQUEST_REMOTE_DEVICE_H

#include <devcodec/common.h>

typedef struct RemoteDeviceVideoInputInfo {
    uint32_t dwSize;
    char szName[64];
    int32_t bEnable;
    char szControlID[128];
    char szMainStreamUrl[260];
    char szExtraStreamUrl[260];
    int32_t nOptionalMainUrlNum;
    char szOptionalMainUrls[8][260];
    int32_t nOptionalExtraUrlNum;
    char szOptionalExtraUrls[8][260];
    char szCaption[32];
    int32_t emServiceType; /* 1 TCP, 2 UDP, 3 MCAST, 4 AUTO */
    int32_t emLevel;       /* of the encryption: 1 None, 2 IFrame256, 3 IFrameWhole, 4 IAXFrame */
    int32_t emAlgorithm;   /* 1 AES, 2 DES, 3 3DES */
    int32_t emExchange;    /* 1 Mikey, 2 PSK, 3 PK, 4 DH */
    int32_t bUnvarnished;
    char szPSK[1032];
    uint8_t byReserved[1024];
    char szWholeMainStreamUrl[1024];
    char szWholeExtraStreamUrl[1024];
    char szWholeCaption[128];
    char szSdpData[4096];
} RemoteDeviceVideoInputInfo;
DEVCODEC_LAYOUT(RemoteDeviceVideoInputInfo, 13268, szSdpData, 9172);

typedef struct RemoteDeviceInfoExt {
    char szPassword[128];
    int32_t bPassword; /* 1: szPassword counts */
    char szAddress[64];
    int32_t bAddress;
    char szEncryptedUserName[128]; /* these four count without a password */
    char szTagUserName[128];
    char szEncrypedPassword[128];
    char szTagPassword[128];
    char szAutoRegisteID[48];
} RemoteDeviceInfoExt;
DEVCODEC_LAYOUT(RemoteDeviceInfoExt, 760, szAutoRegisteID, 712);

typedef struct RemoteDeviceInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szAddress[16];
    char szUserName[8];
    char szPassword[8];
    int32_t nPort;
    int32_t emDefinition; /* 0 Standard, 1 High */
    int32_t nProtocolType;
    char szName[64];
    int32_t nVideoInputChannels;
    int32_t nAudioInputChannels;
    char szDeviceClass[32];
    char szDeviceType[32];
    int32_t nHttpPort;
    int32_t nMaxVideoInputs; /* what your array has room for */
    int32_t nRetVideoInputs; /* what it holds; 0 for writing: as many as it has room for */
    RemoteDeviceVideoInputInfo*
        pstuVideoInputs; /* an array of yours, or null; its first dwSize is its stride */
    char szMachineAddress[256];
    char szSerialNo[48];
    int32_t nRtspPort;
    char szLongUserName[32];
    char szLongPassword[32];
    char szVendorAbbr[32];
    char szSoftwareVersion[64];
    DateTime stuActivationTime;
    char szMac[20];
    int32_t nHttpsPort;
    uint8_t byGap[4];
    RemoteDeviceInfoExt* pstuExt; /* yours, or null */
    char szWholeAddress[256];
    char szWholeUserName[128];
    char szWholePassword[128];
    char szProtocolType[64]; /* counts while it is what nProtocolType means, which has no number for all */
    char szVendor[64];
    char szHint[32]; /* "Normal", "Alarm" */
} RemoteDeviceInfo;
DEVCODEC_LAYOUT(RemoteDeviceInfo, 1408, szHint, 1376);

#endif
