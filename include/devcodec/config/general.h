/* What a device is called, how it locks logins, and what it tells about others and itself.
 *
 *   "General"                                   GeneralConfigInfo
 *   "netApp.getRemoteDeviceStatus"              RemoteDeviceStatusInfo
 *   "system.listService"                        ServiceListInfo
 *   "capsManager.get&EventManagerEventHandler"  EventHandlerCapsInfo
 *   "intelli.getVideoAnalyseDeviceChannels"     AnalyseChannelsInfo
 *   "devVideoAnalyse.factory.getCollect"        AnalyseChannelsInfo */
#ifndef DEVCODEC_CONFIG_GENERAL_H
#define DEVCODEC_CONFIG_GENERAL_H

#include <devcodec/common.h>

typedef struct GeneralConfigInfo {
    int32_t nLocalNo;
    char szMachineName[256];
    char szMachineAddress[256];
    char szMachineGroup[256];
    char szMachineID[64]; /* only read */
    int32_t nLockLoginTimes;
    int32_t nLoginFailLockTime;
    uint32_t bLockLoginEnable;
    DateTime stuActivationTime;
    uint8_t byReserved1[8];
    uint32_t nCheckDuration;
    uint32_t abLocalPolicy;
    uint32_t bLocalPolicyLockLoginEnable;
    uint32_t nLocalPolicyCheckDuration;
    int32_t nLocalPolicyLockLoginTimes;
    int32_t nLocalPolicyLoginFailLockTime;
    uint8_t byReserved2[128];
    char szMachineName1[256];
    uint8_t byReserved3[508];
} GeneralConfigInfo;
DEVCODEC_LAYOUT(GeneralConfigInfo, 1796, szMachineName1, 1032);

typedef struct RemoteDeviceStatusItem {
    char szDevice[32]; /* UTF-8 */
    uint8_t bOnline;
    uint8_t byReserved[63];
} RemoteDeviceStatusItem;
DEVCODEC_LAYOUT(RemoteDeviceStatusItem, 96, bOnline, 32);

typedef struct RemoteDeviceStatusInfo {
    RemoteDeviceStatusItem stuRecords[256];
    uint32_t nItemNum;
    uint8_t byReserved[1024];
} RemoteDeviceStatusInfo;
DEVCODEC_LAYOUT(RemoteDeviceStatusInfo, 25604, nItemNum, 24576);

typedef struct ServiceListInfo {
    uint32_t nServiceNum;
    char szServices[128][128];
} ServiceListInfo;
DEVCODEC_LAYOUT(ServiceListInfo, 16388, szServices, 4);

/* Which linkages of an alarm a device knows. */
typedef struct EventHandlerCapsInfo {
    uint32_t bTimeSectionEnable;
    uint32_t bRecordEnable;
    uint32_t bAlarmOutEnable;
    uint32_t bPtzLinkEnable;
    uint32_t bSnapshotEnable;
    uint32_t bMailEnable;
    uint32_t bBeepEnable;
    uint32_t bDejitterEnable;
    uint32_t bTipEnable;
    uint32_t bMonitorTourEnable;
} EventHandlerCapsInfo;
DEVCODEC_LAYOUT(EventHandlerCapsInfo, 40, bMonitorTourEnable, 36);

typedef struct AnalyseChannelsInfo {
    int32_t nChannels;
} AnalyseChannelsInfo;
DEVCODEC_LAYOUT(AnalyseChannelsInfo, 4, nChannels, 0);

#endif
