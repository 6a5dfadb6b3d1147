/* Cameras that indoor stations show, and platforms that watch a device.
 *
 *   "VTHRemoteIPCInfo"    CFG_VTH_REMOTE_IPC_INFO
 *   "PlatformMonitorIPC"  PlatformMonitorIpcConfig, one a channel
 *   "VSP_PXOWRF"          VspPxowrfConfig
 *   "CheckCode"           CheckCodeConfig */
#ifndef DEVCODEC_CONFIG_REMOTE_CAMERA_H
#define DEVCODEC_CONFIG_REMOTE_CAMERA_H

#include <devcodec/common.h>

typedef struct RemoteIpcEntry {
    char Address[128];
    char MachineAddress[64];
    char UserName[128];
    char Password[128];
    int32_t Port;
    int32_t ProtocolType; /* 1 HIKVISION, 2 Vireo3, 3 Onvif */
    int32_t StreamType;   /* 1 Main, 2 Extra1 */
    int32_t Channel;
    int32_t IpcRely; /* 1 IPC, 2 NVR */
    int32_t SSLEncrypt;
    uint8_t byReserved[1024];
} RemoteIpcEntry;
DEVCODEC_LAYOUT(RemoteIpcEntry, 1496, SSLEncrypt, 468);

/* Each camera stands at its number, and the count reaches to the last one: a device may leave numbers out. */
typedef struct CFG_VTH_REMOTE_IPC_INFO {
    int32_t nRemoteIPCNum;
    RemoteIpcEntry stuEntries[64];
} CFG_VTH_REMOTE_IPC_INFO;
DEVCODEC_LAYOUT(CFG_VTH_REMOTE_IPC_INFO, 95748, stuEntries, 4);

typedef struct PlatformMonitorIpcConfig {
    int32_t Enable;
    char Address[128];
    int32_t Port;
    char UserName[64];
    char Password[64];
    int32_t StreamType;   /* 1 Main, 2 Extra1 */
    int32_t ProtocolType; /* 0 Vireo3, 1 Onvif */
    int32_t Channel;
} PlatformMonitorIpcConfig;
DEVCODEC_LAYOUT(PlatformMonitorIpcConfig, 276, Channel, 272);

/* The login to a telephone company's video platform. */
typedef struct VspPxowrfConfig {
    int32_t Enable;
    char ServerIP[128];
    int32_t ServerPort;
    char DeviceID[32];
    char UserName[32];
} VspPxowrfConfig;
DEVCODEC_LAYOUT(VspPxowrfConfig, 200, UserName, 168);

typedef struct CheckCodeConfig {
    int32_t Enable;
    int32_t CodeNum;
    char Code[10][32];
} CheckCodeConfig;
DEVCODEC_LAYOUT(CheckCodeConfig, 328, Code, 8);

#endif
