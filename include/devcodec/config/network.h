/* The network interfaces of a device.
 *
 *   "Network"  CFG_NETWORK_INFO
 *
 * An interface whose name contains "bond" joins others, else one whose name contains "br" is a bridge.
 * DNS servers are written up to the first empty one. */
#ifndef DEVCODEC_CONFIG_NETWORK_H
#define DEVCODEC_CONFIG_NETWORK_H

#include <devcodec/common.h>

typedef struct CFG_NETWORK_INTERFACE {
    char szName[128]; /* such as eth0 */
    char szIP[256];
    char szSubnetMask[256];
    char szDefGateway[256];
    int32_t bDhcpEnable;
    int32_t bDnsAutoGet;
    char szDnsServers[2][256];
    int32_t nMTU;
    char szMacAddress[256]; /* "PhysicalAddress" */
    int32_t bEnable;
    int32_t bEnableDhcpReservedIP;
    int32_t emNetMode;       /* 0 adapt, 1 half10M, 2 full10M, 3 half100M, 4 full100M */
    int32_t emInterfaceType; /* 1 Standard, 2 Manager, 3 Extend, 4 HotPlug, 0 unknown */
    int32_t nBonding;        /* 0 or 1, -1 when the device doesn't tell */
} CFG_NETWORK_INTERFACE;
DEVCODEC_LAYOUT(CFG_NETWORK_INTERFACE, 1696, nBonding, 1692);

typedef struct CFG_NETWORK_BOND_INTERFACE {
    int32_t nBonding;   /* 0 or 1, -1 when the device doesn't tell */
    int32_t emBondMode; /* 1 BalanceRR, 2 BalanceXOR, 3 BalanceTLB, 4 BalanceALB, 5 ActiveBackup, 6 Broadcast,
                           7 802.3ad, 8 Bridge, 0 unknown */
    int32_t emLACP;     /* 1 MAC, 2 IPPort, 3 IPMAC, 4 IP, 5 Port, 0 unknown */
    int32_t nMTU;
    char szMembers[16][16];
    char szIP[256];
    char szName[128];  /* such as bond0 */
    char szAlias[128]; /* the name to show */
    char szDnsServers[2][256];
    char szMacAddress[256]; /* "PhysicalAddress" */
    char szSubnetMask[256];
    char szDefGateway[256];
    int32_t bDhcpEnable;
} CFG_NETWORK_BOND_INTERFACE;
DEVCODEC_LAYOUT(CFG_NETWORK_BOND_INTERFACE, 2068, bDhcpEnable, 2064);

typedef struct CFG_NETWORK_BRIDGE_INTERFACE {
    char szName[128]; /* such as br0 */
    int32_t bEnable;
    int32_t nMTU;
    char szMembers[16][16];
    char szIP[256];
    char szSubnetMask[256];
    char szDefGateway[256];
    char szDnsServers[2][256];
    int32_t bDhcpEnable;
    int32_t bEnableDhcpReservedIP;
    int32_t bDnsAutoGet;
} CFG_NETWORK_BRIDGE_INTERFACE;
DEVCODEC_LAYOUT(CFG_NETWORK_BRIDGE_INTERFACE, 1684, bDnsAutoGet, 1680);

typedef struct CFG_NETWORK_INFO {
    char szHostName[128];
    char szDomain[128];
    char szDefInterface[128]; /* the name of one below */
    int32_t nInterfaceNum;
    CFG_NETWORK_INTERFACE stuInterfaces[32];
    int32_t nBondNum;
    CFG_NETWORK_BOND_INTERFACE stuBonds[32];
    int32_t nBridgeNum;
    CFG_NETWORK_BRIDGE_INTERFACE stuBridges[32];
} CFG_NETWORK_INFO;
DEVCODEC_LAYOUT(CFG_NETWORK_INFO, 174732, stuBridges, 120844);

#endif
