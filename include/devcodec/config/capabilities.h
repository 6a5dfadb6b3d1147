/* What a device can do about events and networks; only read.
 *
 *   "eventManager.getCaps"        CFG_EVENTMANAGER_CAPS
 *   "RemoteEventManager.getCaps"  CFG_EVENTMANAGER_CAPS, for events of remote devices
 *   "netApp.getCaps"              NET_NETAPP_CAPS */
#ifndef DEVCODEC_CONFIG_CAPABILITIES_H
#define DEVCODEC_CONFIG_CAPABILITIES_H

#include <devcodec/common.h>

/* The settings that the linkage of an event may have, and their ranges. */
typedef struct CFG_EVENTMANAGER_CAPS {
    int32_t bTimeSectionEnable;
    int32_t bRecordEnable;
    int32_t bAlarmOutEnable;
    int32_t bPtzLinkEnable;
    int32_t bSnapshotEnable;
    int32_t bMailEnable;
    int32_t bBeepEnable;
    int32_t bDejitterEnable;
    int32_t bTipEnable;
    int32_t bMonitorTourEnable;
    int32_t bMMSEnable;
    int32_t bSupportAlarmBell;
    int32_t bSupportAccessControl;
    int32_t bSupportAlarmServer;
    int32_t bSupportPtzLinkDelay;
    int32_t bSupportPSTNAlarmServer;
    int32_t bVoiceEnable;
    int32_t bLogEnable;
    int32_t bSupportRecordLatch; /* the device tells a range; otherwise it is 1 to 300, here and below */
    int32_t nRecordLatchMin;
    int32_t nRecordLatchMax;
    int32_t bSupportAlarmOutLatch;
    int32_t nAlarmOutLatchMin;
    int32_t nAlarmOutLatchMax;
    int32_t bSupportDejitter;
    int32_t nDejitterMin;
    int32_t nDejitterMax;
    uint32_t dwSupportDisableLinkage; /* a bit a kind of linkage */
    uint32_t dwSupportDisableLinkageTimeSection;
    int32_t nDelayUploadSeqFileEventsNum;
    char szDelayUploadSeqFileEvents[32][32]; /* events whose files can be sent later */
    int32_t bSupportTransferOfflineACK;      /* stays as it is when the device doesn't tell */
    int32_t bSupportReEnableLinkage;
    int32_t bSupportLightControl;
    int32_t nVoicePlayTimesRangeNum;
    uint32_t nVoicePlayTimesRange[2];
    int32_t bVoiceLinkFileOptional;
    int32_t bSupportLightTimeSection;
    int32_t nLinkLightBrightRangeNum;
    int32_t nLinkLightBrightRange[2];
    uint8_t byReserved[980];
} CFG_EVENTMANAGER_CAPS;
DEVCODEC_LAYOUT(CFG_EVENTMANAGER_CAPS, 2168, byReserved, 1188);

typedef struct NET_NETAPP_CAPS {
    int32_t nNetCardCount;
    int32_t nNetTypesNum;
    char szNetTypes[8][64]; /* the networks among which a priority can be set */
} NET_NETAPP_CAPS;
DEVCODEC_LAYOUT(NET_NETAPP_CAPS, 520, szNetTypes, 8);

#endif
