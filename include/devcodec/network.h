/* How a device gets into networks: its addresses, and the mobile network of one with a modem. */
#ifndef DEVCODEC_NETWORK_H
#define DEVCODEC_NETWORK_H

#include <devcodec/common.h>

typedef struct IPv4Block {
    char szIPAddress[40];
    char szSubnetMask[40];
    char szDefaultGateway[40];
    int32_t bDhcpEnable;
    int32_t bDnsServerEnable;
    int32_t bEnableDhcpReservedIP;
    int32_t bDnsAutoGet;
    int32_t nDnsServerNum;
    char szDnsServers[2][40];
} IPv4Block;
DEVCODEC_LAYOUT(IPv4Block, 220, szDnsServers, 140);

typedef struct IPv6Block {
    char szLinkLocalAddress[64];
    char szGlobalAddress[128];
    char szIPAddress[40];
    uint32_t nPrefix;
    int32_t bDhcpEnable;
    char szDefaultGateway[40];
    int32_t bDnsServerEnable;
    int32_t nDnsServerNum;
    char szDnsServers[2][40];
} IPv6Block;
DEVCODEC_LAYOUT(IPv6Block, 368, szDnsServers, 288);

/* The second SIM card. Fields as in MobileNetworkInfo. */
typedef struct MobileSim2Info {
    int32_t emAPN;
    char szAPN[32];
    int32_t emAuthMode;
    char szUserName[64];
    char szPassword[64];
    char szDailNumber[16];
    char szPIN[16];
    int32_t bRoamingEnable;
} MobileSim2Info;
DEVCODEC_LAYOUT(MobileSim2Info, 204, bRoamingEnable, 200);

typedef struct MobileNetworkInfo {
    uint8_t byReserved[4];
    int32_t bEnable;
    int32_t nIndex; /* of the modem; only read */
    int32_t nKeepAlive;
    int32_t emAPN; /* 1 CTNET, 2 CMNET, 3 UNINET, 4 CTLTE, 5 3GNET, 0 the one in szAPN, -1 none */
    char szAPN[32];
    int32_t emAuthMode; /* 0 unknown, 1 none, 2 PAP, 3 CHAP */
    char szUserName[64];
    char szPassword[64];
    int32_t bAutoDial;
    TimeSection stuTimeSection[7][6]; /* when it may dial */
    int32_t em3GFluxTactic;           /* the device's 0 or 1, plus 1; 0 unknown */
    uint32_t n3GFluxUp;               /* the limit of a month */
    uint32_t n3GFlux;                 /* what has been used of it */
    int32_t emDay3GFluxTactic;        /* 0 unknown, 1 ByFlux, 2 ByTime */
    uint32_t nDay3GFluxUp;
    uint32_t nDay3GFluxUse;
    int32_t emDay3GFluxAction; /* when the limit is reached: 0 unknown, 1 nothing, 2 the network goes down */
    int32_t emWorkMode; /* 1 CDMA1x, 2 EVDO, 3 TD-SCDMA, 4 WCDMA, 5 EDGE, 6 TDD-LTE, 7 FDD-LTE, 8 GPRS, 9 NR,
                           10 no service, 11 AMPS, 12 CDMA2000, 13 GSM, 14 LTE, 15 TD-LTE, 16 automatic, 0
                           another or none, -1 not written */
    char szDailNumber[32];
    int32_t bActivate;
    char szCardNum[32];
    char szIMEI[16];
    char szPIN[16];
    char szICCID[32];
    uint32_t nSIMCfg;
    MobileSim2Info stuSIM2;
} MobileNetworkInfo;
DEVCODEC_LAYOUT(MobileNetworkInfo, 1736, stuSIM2, 1532);

#endif
