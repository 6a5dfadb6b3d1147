/* Wireless networks.
 *
 *   "WLan"            WLanConfig
 *   "G3G4AutoChange"  G3G4AutoChangeConfig */
#ifndef DEVCODEC_CONFIG_WIRELESS_H
#define DEVCODEC_CONFIG_WIRELESS_H

#include <devcodec/common.h>

typedef struct WLanInterfaceConfig {
    char Name[32]; /* such as "eth2"; without one it isn't written */
    uint32_t Enable;
    char SSID[36];
    uint32_t ConnectEnable;
    uint32_t LinkEnable;
    uint32_t LinkMode;   /* 0 Auto, 1 Ad-hoc, 2 Infrastructure, 3 unknown */
    uint32_t Encryption; /* 0 Off, 1 On, 2 WEP-OPEN, 3 WEP-SHARED, 4 WPA-TKIP, 5 WPA-PSK-TKIP, 6 WPA2-TKIP,
                            7 WPA2-PSK-TKIP, 8 WPA-AES, 9 WPA-PSK-AES, 10 WPA2-AES, 11 WPA2-PSK-AES, 12 AUTO,
                            13 unknown */
    uint32_t Authentication; /* 1 OPEN, 2 SHARED, 3 WPA, 4 WPA-PSK, 5 WPA2, 6 WPA2-PSK, 7 WPA-NONE,
                                8 WPA-PSK/WPA2-PSK, 9 WPA/WPA2, 10 WPA/WPA-PSK, 11 WPA2/WPA2-PSK,
                                12 WPA/WPA-PSK/WPA2/WPA2-PSK */
    uint32_t DataEncryption; /* 1 NONE, 2 WEP, 3 TKIP, 4 AES, 5 TKIP+AES */
    uint32_t KeyType;        /* 0 Hex, 1 ASCII, 2 unknown */
    int32_t KeyID;
    char Keys[4][128];
    uint32_t KeyFlag;
    uint32_t EapMethod;   /* 1 PEAP, 2 TLS, 3 TTLS */
    uint32_t EapAuthType; /* 1 NONE, 2 PAP, 3 MSCHAP, 4 MSCHAPV2, 5 GTC */
    char Identity[64];
    char AnonymousID[64];
    char Password[64];
    char CaCert[512];
    char UserCert[512];
    char IPAddress[40];
    char SubnetMask[40];
    char DefaultGateway[40];
    uint32_t DhcpEnable;
    char DnsServers[2][40];
} WLanInterfaceConfig;
DEVCODEC_LAYOUT(WLanInterfaceConfig, 2048, DnsServers, 1968);

typedef struct WLanConfig {
    int32_t Count;
    WLanInterfaceConfig Interfaces[8];
} WLanConfig;
DEVCODEC_LAYOUT(WLanConfig, 16388, Interfaces, 4);

/* Whether the device changes between mobile networks by itself. */
typedef struct G3G4AutoChangeConfig {
    int32_t Enable;
} G3G4AutoChangeConfig;
DEVCODEC_LAYOUT(G3G4AutoChangeConfig, 4, Enable, 0);

#endif
