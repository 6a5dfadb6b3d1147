/* Cameras that a device shows, be they its own or those of other devices, and its channels for them. */
#ifndef DEVCODEC_REQUEST_CAMERA_H
#define DEVCODEC_REQUEST_CAMERA_H

#include <devcodec/request/remote_device.h>

enum CameraState {
    CAMERA_STATE_UNKNOWN = 0,
    CAMERA_STATE_CONNECTING = 1,
    CAMERA_STATE_CONNECTED = 2,
    CAMERA_STATE_UNCONNECT = 3,
    CAMERA_STATE_EMPTY = 4,
    CAMERA_STATE_DISABLE = 5,
    CAMERA_STATE_UNINITED = 6,
    CAMERA_STATE_HIBERNATION = 7,
    CAMERA_STATE_CHANGED = 8
};

typedef struct LogicCameraInfo {
    uint32_t dwSize;
    char szName[128];
    char szDeviceID[128];
    char szControlID[128];
    int32_t nChannel;
    int32_t nUniqueChannel;
    int32_t bRemote;            /* stuDevice counts */
    RemoteDeviceInfo stuDevice; /* its arrays are yours, as ever */
    int32_t emStream; /* 1 Main, 2 to 4 Extra1 to Extra3, 5 Snapshot, 6 Object, 7 Auto, 8 Preview, 9 None */
    int32_t emType;   /* 1 Local, 2 Remote, 3 Compose, 4 Matrix, 5 Cascade, 6 Output, 7 Reserved32 */
    int32_t bEnable;
    int32_t emVideoStream; /* what is written: 1 Main, 2 to 4 Extra1 to Extra3, 5 Auto, 6 Preview, 7 None,
                              8 Snapshot, 9 Object */
} LogicCameraInfo;
DEVCODEC_LAYOUT(LogicCameraInfo, 1824, emVideoStream, 1820);

/* What became of a camera that was to be added. */
typedef struct CameraAddResult {
    uint32_t dwSize;
    char szDeviceID[128];
    int32_t nChannel;
    int32_t nUniqueChannel;
    int32_t nFailedCode;
} CameraAddResult;
DEVCODEC_LAYOUT(CameraAddResult, 144, nFailedCode, 140);

typedef struct CameraChannelResult {
    uint32_t dwSize;
    int32_t nUniqueChannel;
    int32_t nFailedCode;
} CameraChannelResult;
DEVCODEC_LAYOUT(CameraChannelResult, 12, nFailedCode, 8);

/* Notifications number the states in their own way. */
enum CameraNotifiedState {
    CAMERA_NOTIFIED_UNCONNECT = 0,
    CAMERA_NOTIFIED_CONNECTING = 1,
    CAMERA_NOTIFIED_CONNECTED = 2,
    CAMERA_NOTIFIED_EMPTY = 3,
    CAMERA_NOTIFIED_CHANGED = 4,
    CAMERA_NOTIFIED_HIBERNATION = 5,
    CAMERA_NOTIFIED_UNKNOWN = 255
};

typedef struct CameraStateNotifyInfo {
    uint32_t dwSize;
    uint32_t nChannel;
    int32_t emState; /* a CameraNotifiedState */
} CameraStateNotifyInfo;
DEVCODEC_LAYOUT(CameraStateNotifyInfo, 12, emState, 8);

typedef struct PasswordModifyResult {
    uint32_t dwSize;
    uint32_t nErrorCode;
    int32_t nRemainModifyTimes; /* -1 when the device doesn't tell */
    int32_t nRemainLockSeconds;
} PasswordModifyResult;
DEVCODEC_LAYOUT(PasswordModifyResult, 16, nRemainLockSeconds, 12);

typedef struct ChannelCountInfo {
    uint32_t dwSize;
    int32_t nMaxTotal;
    int32_t nCurTotal;
    int32_t nMaxLocal;
    int32_t nCurLocal;
    int32_t nMaxRemote;
    int32_t nCurRemote;
} ChannelCountInfo;
DEVCODEC_LAYOUT(ChannelCountInfo, 28, nCurRemote, 24);

typedef struct ChannelCountPair {
    uint32_t dwSize;
    ChannelCountInfo stuVideoInput;
    ChannelCountInfo stuVideoOutput;
} ChannelCountPair;
DEVCODEC_LAYOUT(ChannelCountPair, 60, stuVideoOutput, 32);

typedef struct ActiveChannelEntry {
    uint32_t nChannel;
    uint32_t nPort;
    char szName[256];
    char szSerialNo[64];
    char szMac[64];
    char szAddress[64];
    char szProtocolType[32];
    uint8_t byReserved[1024];
} ActiveChannelEntry;
DEVCODEC_LAYOUT(ActiveChannelEntry, 1512, byReserved, 488);

typedef struct ActiveChannelInfo {
    uint32_t dwSize;
    int32_t nChannelNum;
    ActiveChannelEntry stuChannels[1024];
} ActiveChannelInfo;
DEVCODEC_LAYOUT(ActiveChannelInfo, 1548296, stuChannels, 8);

/* Which channels a device has for what. */
typedef struct ChannelInfoByType {
    uint32_t dwSize;
    int32_t nThermographyNum;
    int32_t nThermography[64];
    int32_t nMultiPreviewNum;
    int32_t nMultiPreview[4];
    int32_t nPIPNum;
    int32_t nPIP[4];
    int32_t nCompressPlayNum;
    int32_t nCompressPlay[4];
    int32_t nSDNum;
    int32_t nSD[64];
    int32_t nPTZNum;
    uint16_t nPTZ[64];
    int32_t nFuseRadarNum;
    int32_t nFuseRadar[64];
    int32_t nPureRadarNum;
    int32_t nPureRadar[64];
    int32_t bPTZ; /* whether the device tells of PTZ channels */
    uint8_t byReserved1[4092];
    int32_t nVGANum;
    int32_t nVGA[128];
    int32_t nTVNum;
    int32_t nTV[128];
    uint8_t byReserved2[512];
    int32_t nAllSDNum;
    uint16_t nAllSD[1024];
    int32_t nAllPTZNum;
    uint16_t nAllPTZ[1024];
    int32_t bAllPTZ;
} ChannelInfoByType;
DEVCODEC_LAYOUT(ChannelInfoByType, 10984, bAllPTZ, 10980);

#endif
