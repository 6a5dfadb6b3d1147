/* How applications reach a device, and where it signs in by itself.
 *
 *   "DVRIP"     CFG_DVRIP_INFO
 *   "VSP_BRUK"  CFG_VSP_BRUK_INFO */
#ifndef DEVCODEC_CONFIG_REGISTRATION_H
#define DEVCODEC_CONFIG_REGISTRATION_H

#include <devcodec/common.h>

typedef struct CFG_REGISTER_SERVER_ADDRESS {
    int32_t nPort;
    char szAddress[256];
    int32_t bEnableValid; /* the device can switch single servers: bEnable counts */
    int32_t bEnable;
    uint8_t byReserved[64];
} CFG_REGISTER_SERVER_ADDRESS;
DEVCODEC_LAYOUT(CFG_REGISTER_SERVER_ADDRESS, 332, bEnable, 264);

/* One registration, at any of its servers. */
typedef struct CFG_REGISTER_SERVER_INFO {
    int32_t bEnable;
    char szDeviceID[256]; /* by which the servers know the device */
    int32_t nServerNum;
    CFG_REGISTER_SERVER_ADDRESS stuServers[10];
} CFG_REGISTER_SERVER_INFO;
DEVCODEC_LAYOUT(CFG_REGISTER_SERVER_INFO, 3584, stuServers, 264);

/* The platform of a vehicle's device. */
typedef struct CFG_REGISTER_SERVER_VEHICLE {
    int32_t bEnable;
    int32_t bRepeatEnable;
    char szDeviceID[256];
    int32_t nSendInterval;
    char szAddress[256];
    int32_t nPort;
    int32_t emSendPolicy; /* 0 Timing, 1 Event, -1 unknown */
    char szTestAddress[256];
    int32_t nTestPort;
    uint8_t byReserved[1024];
} CFG_REGISTER_SERVER_VEHICLE;
DEVCODEC_LAYOUT(CFG_REGISTER_SERVER_VEHICLE, 1816, nTestPort, 788);

/* The service that applications talk to. */
typedef struct CFG_DVRIP_INFO {
    int32_t nTcpPort;
    int32_t nSSLPort;
    int32_t nUDPPort;
    int32_t nMaxConnections;
    int32_t bMCASTEnable;
    int32_t nMCASTPort;
    char szMCASTAddress[256];
    int32_t nRegisterServerNum;
    CFG_REGISTER_SERVER_INFO stuRegisterServers[10];
    int32_t emStreamPolicy; /* 1 None, 2 Quality, 3 Fluency, 4 AutoAdapt, 0 unknown */
    CFG_REGISTER_SERVER_VEHICLE stuRegisterServerVehicle;
} CFG_DVRIP_INFO;
DEVCODEC_LAYOUT(CFG_DVRIP_INFO, 37944, stuRegisterServerVehicle, 36128);

/* A channel or an alarm input, as a SIP platform knows it. */
typedef struct CFG_VSP_BRUK_ITEM {
    char szID[64];
    int32_t nAlarmLevel;
} CFG_VSP_BRUK_ITEM;
DEVCODEC_LAYOUT(CFG_VSP_BRUK_ITEM, 68, nAlarmLevel, 64);

/* Signing in at a SIP platform. */
typedef struct CFG_VSP_BRUK_INFO {
    int32_t bEnable;
    char szSipSvrId[64];
    char szDomain[256];
    char szSipSvrIp[32];
    char szDeviceId[64];
    char szPassword[64];
    uint16_t nLocalSipPort;
    uint16_t nSipSvrPort;
    int32_t nSipRegExpires;
    int32_t nKeepAliveCircle;
    int32_t nMaxTimeoutTimes;
    char szCivilCode[64]; /* of the administrative region */
    char szIntervideoID[64];
    uint16_t nChannelInfoNum;
    uint16_t nAlarmInfoNum;
    CFG_VSP_BRUK_ITEM stuChannelInfo[256];
    CFG_VSP_BRUK_ITEM stuAlarmInfo[32];
} CFG_VSP_BRUK_INFO;
DEVCODEC_LAYOUT(CFG_VSP_BRUK_INFO, 20216, stuAlarmInfo, 18040);

#endif
