/* A device that another one is a client of, as requests exchange it with applications.
 *
 * The records grew with the devices, and most texts have several fields. Reading fills them all. For writing,
 * a text of the extension counts where it is marked there, else the long field, else the short one. What is
 * longer than that field stands in a "whole" one besides, which counts as long as the other holds its
 * beginning.
 *
 * nProtocolType: 0 Vireo2, 1 Vireo3, 2 Onvif, 3 VNC, 4 TS, 5 ECloud, 6 General, 7 GB28181, 8 EHome,
 * 9 SdpPush; from 100 on a maker's: 100 Private, 101 AEBell, 102 Panasonic, 103 Sony, 104 Dynacolor,
 * 105 TCWS, 106 Samsung, 107 YOKO, 108 AXIS, 109 SANYO, 110 Bosch, 111 Pelco, 112 Provideo, 113 ACTi,
 * 114 Vivotek, 115 Arecont, 116 PrivateEH, 117 IMatek, 118 Shany, 119 VideoTrec, 120 Ura, 121 Bticino,
 * 123 Shepherd, 124 Yaan, 125 Airpop, 126 TYCO, 127 Xunmei, 128 HIKVISION, 129 LG, 130 Aoqiman, 131 BaoKang,
 * 132 Watchnet, 133 Xvision, 134 Fusitsu, 135 Canon, 136 GE, 137 Basler, 138 Patro, 139 CPKNC, 140 CPRNC,
 * 141 CPUNC, 142 CPPLUS, 143 XunmeiS, 144 GDDW, 145 PSIA, 146 GB2818, 147 GDYX, 149 CPUNR, 150 CPUAR,
 * 151 AIRLIVE, 152 NPE, 153 AXVIEW, 154 DFWL, 156 HYUNDAI, 157 Aphd, 158 WELLTRANS, 159 CDJF, 160 JVC,
 * 161 INFINOVA, 162 ADT, 163 SIVIDI, 164 CPUNP, 165 HX, 166 TJGS, 179 Multicast, 184 RVi, 185 MulticastTS,
 * 195 Honeywell, 198 QNAP, 200 Vireo-Reg. */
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
    RemoteDeviceVideoInputInfo* pstuVideoInputs; /* an array of yours, or null; each item with its dwSize */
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
    char szProtocolType[64]; /* the word, which counts only with its number in nProtocolType: 100 for one that
                                has none */
    char szVendor[64];
    char szHint[32]; /* "Normal", "Alarm" */
} RemoteDeviceInfo;
DEVCODEC_LAYOUT(RemoteDeviceInfo, 1408, szHint, 1376);

#endif
