/* What a device takes in from other devices.
 *
 *   "RemoteChannel"    CFG_REMOTE_CHANNEL_INFO, one a channel
 *   "RemoteEvent"      CFG_REMOTE_EVENT_INFO, one an event input
 *   "VideoInputGroup"  CFG_VIDEO_INPUT_GROUP_LIST, which points to an array of yours
 *
 * Set dwSize to the size of the structure, in every element of an array. */
#ifndef DEVCODEC_CONFIG_REMOTE_INPUTS_H
#define DEVCODEC_CONFIG_REMOTE_INPUTS_H

#include <devcodec/linkage.h>
#include <devcodec/remote_device.h>

typedef struct CFG_REMOTE_CHANNEL_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    char szDevice[64]; /* its name in the table of remote devices; without one the channel isn't written */
    int32_t nChannel;  /* of that device */
} CFG_REMOTE_CHANNEL_INFO;
DEVCODEC_LAYOUT(CFG_REMOTE_CHANNEL_INFO, 76, nChannel, 72);

typedef struct CFG_REMOTE_EVENT_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    char szDevice[64];
    char szCode[64]; /* the event and its index on that device */
    int32_t nIndex;
    int32_t bSensorType;  /* emSensorType counts */
    int32_t emSensorType; /* 0 normally closed, 1 normally open */
    EventHandlerInfoEx stuEventHandler;
} CFG_REMOTE_EVENT_INFO;
DEVCODEC_LAYOUT(CFG_REMOTE_EVENT_INFO, 580440, stuEventHandler, 148);

typedef struct CFG_VIDEO_INPUT_GROUP_INPUT {
    char szDevice[32];
    uint32_t nChannel;
    uint32_t nInterval;
    int32_t emStream;           /* 1 Main, 2 to 4 Extra1 to Extra3 */
    int32_t emConnectingMethod; /* 1 Direct, 2 ViaJVQ */
    char szUserName[128];       /* the login of a cascaded device */
    char szPassWord[128];
    char szSerialNo[64];
    uint8_t byReserved1[128];
    RemoteDeviceConfigInfo stuDeviceInfo; /* its array of video inputs is yours, as ever */
    uint8_t byReserved2[256];
} CFG_VIDEO_INPUT_GROUP_INPUT;
DEVCODEC_LAYOUT(CFG_VIDEO_INPUT_GROUP_INPUT, 1824, byReserved2, 1568);

/* Without szName a group isn't written. A name that is too long for it is cut, and stands for another group
 * when it is written. */
typedef struct CFG_VIDEO_INPUT_GROUP {
    char szName[32];
    char szControlID[32];
    uint8_t byReserved1[4];
    int32_t nInputNum;
    CFG_VIDEO_INPUT_GROUP_INPUT stuInputs[64];
    uint8_t byReserved2[256];
} CFG_VIDEO_INPUT_GROUP;
DEVCODEC_LAYOUT(CFG_VIDEO_INPUT_GROUP, 117064, byReserved2, 116808);

typedef struct CFG_VIDEO_INPUT_GROUP_LIST {
    uint8_t byReserved[8];
    int32_t nMaxGroupNum; /* what your array has room for */
    int32_t nRetGroupNum; /* what it holds: set by reading, and by you for writing */
    CFG_VIDEO_INPUT_GROUP* pstuGroups;
} CFG_VIDEO_INPUT_GROUP_LIST;
DEVCODEC_LAYOUT(CFG_VIDEO_INPUT_GROUP_LIST, 24, pstuGroups, 16);

#endif
