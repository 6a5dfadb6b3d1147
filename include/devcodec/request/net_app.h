/* What the requests about a device's networks give back. */
#ifndef DEVCODEC_REQUEST_NET_APP_H
#define DEVCODEC_REQUEST_NET_APP_H

#include <devcodec/layout.h>

typedef struct NetInterfaceInfo {
    uint32_t dwSize;
    int32_t bValid;
    int32_t bVirtual;
    int32_t nSpeed;
    int32_t emDhcpState; /* 0 Disable, 1 Working, 2 Success, -1 not told */
    char szName[260];
    char szType[260];
    char szPhysicalAddress[40];
    char szApSSID[36];
    char szConnStatus[260];
    uint32_t nSupportedModeNum;
    char szSupportedModes[64][64];
    int32_t bSupportLongPoE;
    char szNetCardName[8];
    char szModuleName[32];
    char szIMEI[16];
    char szICCID[24];
    char szIMSI[16];
} NetInterfaceInfo;
DEVCODEC_LAYOUT(NetInterfaceInfo, 5076, szIMSI, 5060);

typedef struct PingStatus {
    uint32_t dwSize;
    float fAveDelay;
    float fLossRate;
    uint8_t byReserved[512];
} PingStatus;
DEVCODEC_LAYOUT(PingStatus, 524, fLossRate, 8);

/* What the network has left for each use: a number, or a text where bIsText tells it. By place:
 * 0 IPChanneIn, 1 NetRemain, 2 NetCapability, 3 RemotePreview, 4 RemotePlayAndDownload, 5 RemoteSendRemain,
 * 6 RemoteSendCapability. */
typedef struct NetResourceStat {
    uint32_t dwSize;
    int32_t nNumbers[7];
    char szTexts[7][16];
    int32_t bIsText[7];
} NetResourceStat;
DEVCODEC_LAYOUT(NetResourceStat, 172, bIsText, 144);

/* The signal of a device's modem. */
typedef struct MobileRssiInfo {
    uint32_t dwSize;
    uint32_t emWorkMode; /* as in devcodec/network.h */
    uint32_t nTdScdma;
    uint32_t nWcdma;
    uint32_t nCdma1x;
    uint32_t nEdge;
    uint32_t nEvdo;
    uint32_t nTdLte;
    uint32_t nFddLte;
    uint32_t nNr;
    int32_t nRssi;
    int32_t nSinr;
    int32_t nSignalLevel;
    char szBand[6];
    uint8_t byReserved1[2];
    int32_t nArfcn;
    int32_t nBandWidth;
    int32_t nPci;
    int32_t nV2xSinr;
    int32_t nV2xRsrp;
    char szCellId[15];
    uint8_t byReserved2[1];
    int32_t nPlmn;
    char szTac[10];
    uint8_t byReserved3[2];
    int32_t nRsrp;
    uint32_t nCsqRssi; /* 99 not told */
} MobileRssiInfo;
DEVCODEC_LAYOUT(MobileRssiInfo, 120, nCsqRssi, 116);

#endif
