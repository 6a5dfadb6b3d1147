/* Lights, fans and the door stations of an indoor monitor.
 *
 *   "Floodlight"   CFG_FLOODLIGHT_INFO
 *   "AirFan"       CFG_AIR_FAN_INFO
 *   "LightGlobal"  CFG_LIGHT_GLOBAL_INFO
 *   "VTOInfo"      CFG_VTO_INFO */
#ifndef DEVCODEC_CONFIG_LIGHTS_H
#define DEVCODEC_CONFIG_LIGHTS_H

#include <devcodec/common.h>

typedef struct CFG_FLOODLIGHT_INFO {
    int32_t emMode; /* 1 Close, 2 Open, 3 Linkage */
} CFG_FLOODLIGHT_INFO;
DEVCODEC_LAYOUT(CFG_FLOODLIGHT_INFO, 4, emMode, 0);

typedef struct CFG_AIR_FAN_INFO {
    int32_t emMode; /* 1 Close, 2 Open, 3 Linkage */
} CFG_AIR_FAN_INFO;
DEVCODEC_LAYOUT(CFG_AIR_FAN_INFO, 4, emMode, 0);

typedef struct CFG_LIGHT_GLOBAL_INFO {
    int32_t nLightNum;
    int32_t bLightEnable[16];
} CFG_LIGHT_GLOBAL_INFO;
DEVCODEC_LAYOUT(CFG_LIGHT_GLOBAL_INFO, 68, bLightEnable, 4);

typedef struct CFG_VTO_INFO_ENTRY {
    int32_t bEnable;
    char szName[64]; /* its name in the table; without one it isn't written */
    char szAddress[64];
    int32_t nPort;
    int32_t emType; /* 1 Vto, 2 Wall */
    char szMiddleNumber[32];
    char szMachineAddress[128];
    char szUserName[32];
    char szPassword[32];
    char szRingFile[256];
    int32_t nRingVolume;
    uint32_t nLockNumber;
    int32_t bCredentialsEx; /* the long user name and password count when writing; set by reading */
    char szUserNameEx[128];
    char szPasswordEx[128];
} CFG_VTO_INFO_ENTRY;
DEVCODEC_LAYOUT(CFG_VTO_INFO_ENTRY, 888, szPasswordEx, 760);

typedef struct CFG_VTO_INFO {
    int32_t nVTONum;
    CFG_VTO_INFO_ENTRY stuVTO[128];
} CFG_VTO_INFO;
DEVCODEC_LAYOUT(CFG_VTO_INFO, 113668, stuVTO, 4);

#endif
