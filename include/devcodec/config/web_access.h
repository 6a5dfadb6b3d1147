/* How a device is reached from the Internet, and where it puts its files there.
 *
 *   "Https"         HttpsConfig
 *   "UPnP"          UPnPConfig
 *   "DropBoxToken"  DropBoxTokenConfig, one a channel */
#ifndef DEVCODEC_CONFIG_WEB_ACCESS_H
#define DEVCODEC_CONFIG_WEB_ACCESS_H

#include <devcodec/common.h>

typedef struct HttpsConfig {
    uint32_t Enable;
    int32_t Port;
    char RootCertificatePath[128];
    char Country[8]; /* from here on, the server's certificate */
    char State[64];
    char Locality[64];
    char Organization[64];
    char OrganizationUnit[64];
    char CommonName[128];
    char Email[128];
    char Name[128];
    char Path[128];
    int32_t UsefulLife;
} HttpsConfig;
DEVCODEC_LAYOUT(HttpsConfig, 916, UsefulLife, 912);

typedef struct UPnPMapEntry {
    uint32_t Enable;
    char ServiceName[64];
    int32_t ServiceType; /* 0 WebService, 1 PrivService, 2 RTSPService, 3 HTTPSService, 4 SNMPService,
                            5 CustomService, 6 AutoRegisterService, -1 unknown */
    int32_t Protocol;    /* 0 TCP, 1 UDP, -1 unknown */
    uint32_t InnerPort;
    uint32_t OuterPort;
} UPnPMapEntry;
DEVCODEC_LAYOUT(UPnPMapEntry, 84, OuterPort, 80);

/* Ports that a router passes on. What the device doesn't say about one stays in your array as it was. */
typedef struct UPnPConfig {
    uint32_t Enable;
    uint32_t StartDeviceDiscover;
    int32_t Mode;          /* 0 Manual, 1 Auto, -1 unknown */
    int32_t MapTableMax;   /* what MapTable has room for */
    int32_t MapTableCount; /* what it holds */
    uint8_t byGap1[4];
    UPnPMapEntry* MapTable; /* an array of yours; without one, writing deletes the device's ports */
} UPnPConfig;
DEVCODEC_LAYOUT(UPnPConfig, 32, MapTable, 24);

typedef struct DropBoxTokenConfig {
    char Key[128];
    uint32_t KeyValid;
} DropBoxTokenConfig;
DEVCODEC_LAYOUT(DropBoxTokenConfig, 132, KeyValid, 128);

#endif
