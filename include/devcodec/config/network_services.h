/* Small services in a device's network.
 *
 *   "STP"                  CFG_STP_INFO
 *   "Telnet"               CFG_TELNET_INFO
 *   "AIOAppConfig"         CFG_AIOAPP_CONFIG_INFO
 *   "LowRateWPAN.getCaps"  CFG_LOWRATEWPAN_CAPS, only read
 *   "NetCollection"        CFG_NET_COLLECTION_INFO, one a server
 *   "AlarmSlotBond"        CFG_ALARM_SLOT_BOND_INFO, one a slot */
#ifndef DEVCODEC_CONFIG_NETWORK_SERVICES_H
#define DEVCODEC_CONFIG_NETWORK_SERVICES_H

#include <devcodec/common.h>

/* The spanning tree protocol of the device's network ports. */
typedef struct CFG_STP_INFO {
    int32_t bEnable;
} CFG_STP_INFO;
DEVCODEC_LAYOUT(CFG_STP_INFO, 4, bEnable, 0);

typedef struct CFG_TELNET_INFO {
    int32_t bEnable;
} CFG_TELNET_INFO;
DEVCODEC_LAYOUT(CFG_TELNET_INFO, 4, bEnable, 0);

/* The server of all-in-one applications. */
typedef struct CFG_AIOAPP_CONFIG_INFO {
    char szAddress[16];
} CFG_AIOAPP_CONFIG_INFO;
DEVCODEC_LAYOUT(CFG_AIOAPP_CONFIG_INFO, 16, szAddress, 0);

/* What the network of low-rate radio devices can do. */
typedef struct CFG_LOWRATEWPAN_CAPS {
    uint32_t nMaxPageSize;
    uint32_t n433GatewayCount; /* gateways for 433 MHz */
} CFG_LOWRATEWPAN_CAPS;
DEVCODEC_LAYOUT(CFG_LOWRATEWPAN_CAPS, 8, n433GatewayCount, 4);

/* A server that collects data over the network. */
typedef struct CFG_NET_COLLECTION_INFO {
    char szIP[256];
    int32_t nPort;
} CFG_NET_COLLECTION_INFO;
DEVCODEC_LAYOUT(CFG_NET_COLLECTION_INFO, 260, nPort, 256);

/* Where the alarms of a slot come from. */
typedef struct CFG_ALARM_SLOT_BOND_INFO {
    int32_t emType; /* 1 Comm, a serial port, 2 NetCollection, 0 unknown */
    int32_t nChannel;
} CFG_ALARM_SLOT_BOND_INFO;
DEVCODEC_LAYOUT(CFG_ALARM_SLOT_BOND_INFO, 8, nChannel, 4);

#endif
