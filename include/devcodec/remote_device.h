/* A device that this device is a client of: a camera of a recorder, a source of a video wall.
 *
 *   "RemoteDevice"  RemoteDeviceConfigInfo, one a device */
#ifndef DEVCODEC_REMOTE_DEVICE_H
#define DEVCODEC_REMOTE_DEVICE_H

#include <devcodec/layout.h>

typedef struct RemoteDeviceConfigVideoInput {
    int32_t bEnable;
    char szName[64];
    char szControlID[128];
    char szMainStreamUrl[260];
    char szExtraStreamUrl[260];
    int32_t emServiceType; /* -1 AUTO, 0 TCP, 1 UDP, 2 MCAST */
} RemoteDeviceConfigVideoInput;
DEVCODEC_LAYOUT(RemoteDeviceConfigVideoInput, 720, emServiceType, 716);

/* szID is the device's name in "RemoteDevice" and "RecordBackupRestore", where a record without one isn't
 * written. It is empty elsewhere. */
typedef struct RemoteDeviceConfigInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szID[64];
    char szAddress[32];
    int32_t nPort;
    char szProtocolType[32];
    char szUserName[64];
    char szPassword[64];
    char szSerialNo[32];
    char szDeviceClass[16];
    char szDeviceType[32];
    char szName[128];
    char szMachineAddress[128];
    char szMachineGroup[64];
    int32_t emDefinition; /* 0 Standard, 1 High */
    int32_t nVideoInputChannels;
    int32_t nAudioInputChannels;
    int32_t nRtspPort;
    char szVendor[260];
    RemoteDeviceConfigVideoInput* pstuVideoInputs; /* an array of yours; with null the inputs are neither read
                                                      nor written */
    int32_t nMaxVideoInputs; /* what it has room for; limits writing too, unless it is 0 */
    int32_t nRetVideoInputs; /* what it holds */
    int32_t nHttpPort;
    int32_t bGB28181;
    int32_t nGB28181Port;
    char szGB28181DeviceNo[32];
    int32_t nLoginType;
    char szVersion[32];
    int32_t bPoE;
    uint32_t nPoEPort;
    char szMac[18];
    uint8_t byGap1[2];
    int32_t bEncryption;
} RemoteDeviceConfigInfo;
DEVCODEC_LAYOUT(RemoteDeviceConfigInfo, 1072, bEncryption, 1068);

#endif
