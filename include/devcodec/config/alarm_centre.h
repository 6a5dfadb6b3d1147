/* Alarm panels and communicators: their subsystems, arming profiles, emergency calls and mobile link, the
 * centres they report to, and what they can do.
 *
 *   "AlarmSubSystem" (one a subsystem)  AlarmSubSystemInfo
 *   "DefenceAreaDelay"                  DefenceAreaDelayInfo
 *   "AlarmShieldRule"                   AlarmShieldRuleInfo
 *   "CommGlobal"                        CommGlobalInfo
 *   "RCEmergencyCall"                   RCEmergencyCallInfo
 *   "Wireless"                          WirelessInfo
 *   "AlarmServer"                       AlarmServerInfo
 *   "PSTNAlarmServer"                   PSTNAlarmServerInfo
 *   "KbuserPassword"                    KbuserPasswordInfo
 *   "alarm.getAlarmCaps"                AlarmCapsInfo
 *   "alarm.getExAlarmCaps"              ExAlarmCapsInfo
 *   "alarm.getExAlarmBoxCaps"           ExAlarmBoxCapsInfo */
#ifndef DEVCODEC_CONFIG_ALARM_CENTRE_H
#define DEVCODEC_CONFIG_ALARM_CENTRE_H

#include <devcodec/linkage.h>

/* Records at the end in which nothing is set aren't written: switching off the last subsystem changes
 * nothing when it has nothing else. */
typedef struct AlarmSubSystemInfo {
    char szName[128];
    int32_t nZoneNum;
    int32_t nZones[256];
    int32_t nExZoneNum;
    int32_t nExZones[256];
    int32_t nDisableDelay;
    int32_t nEnableDelay;
    int32_t bIsPublic;
    int32_t nPublicSubSystemNum;
    int32_t nPublicSubSystems[256]; /* written only for a public subsystem */
    AlarmOutLinkInfo stuEventHandler;
    int32_t bEnable;
    int32_t nAlarmOutNum;
    int32_t nAlarmOuts[256];
    uint8_t byReserved[1024];
} AlarmSubSystemInfo;
DEVCODEC_LAYOUT(AlarmSubSystemInfo, 6316, nAlarmOuts, 4268);

typedef struct DefenceAreaDelayInfo {
    int32_t nEnterDelay1;
    int32_t nEnterDelay2;
    int32_t nExitDelay;
} DefenceAreaDelayInfo;
DEVCODEC_LAYOUT(DefenceAreaDelayInfo, 12, nExitDelay, 8);

/* Many alarms of one input within nPeriod seconds count as nMaxCount. */
typedef struct AlarmShieldRuleInfo {
    int32_t nPeriod;
    int32_t nMaxCount;
} AlarmShieldRuleInfo;
DEVCODEC_LAYOUT(AlarmShieldRuleInfo, 8, nMaxCount, 4);

/* Profiles: 0 none, 1 Outdoor, 2 AtHome, 3 Whole, 4 RightNow, 5 Auto, 6 Force, 7 Sleeping, 8 Custom */
typedef struct CommProfile {
    int32_t emName;
    int32_t nAlarmInChannelNum;   /* before every reading: how many your array takes; afterwards: how many it
                                     holds. With 0 none is read, and writing disarms them all */
    int32_t nAlarmInChannelTotal; /* how many the device sent */
    uint8_t byGap1[4];
    int32_t* pnAlarmInChannels; /* an array of yours with the inputs that the profile arms, or null */
} CommProfile;
DEVCODEC_LAYOUT(CommProfile, 24, pnAlarmInChannels, 16);

typedef struct CommGlobalInfo {
    int32_t bAlarmEnable;
    int32_t bProfileEnable;
    int32_t emCurrentProfile;
    int32_t nProfileNum;
    CommProfile stuProfiles[8];
} CommGlobalInfo;
DEVCODEC_LAYOUT(CommGlobalInfo, 208, stuProfiles, 16);

typedef struct RCEmergencyCallInfo {
    int32_t bEnable;
    int32_t emMode;      /* 1 Keyboard, 2 WirelessControl */
    int32_t emAlarmType; /* 1 Fire, 2 Duress, 3 Robber, 4 Medical */
    EventHandlerInfo stuEventHandler;
} RCEmergencyCallInfo;
DEVCODEC_LAYOUT(RCEmergencyCallInfo, 339180, stuEventHandler, 12);

/* Words that the device didn't send, or that the library lacks, read as -1, which is not written. */
typedef struct WirelessInfo {
    int32_t bEnable;
    int32_t nKeepAlive;
    int32_t emAPN; /* of szAPN, after reading: 0 CTNET, 1 CMNET, 2 UNINET; other access points leave it */
    char szUserName[64];
    char szPassword[64];
    int32_t emDayFluxTactic; /* 0 ByFlux, 1 ByTime */
    int32_t nDayFluxUp;
    int32_t nDayFluxUse;
    int32_t emDayFluxAction; /* when it is used up: 0 Nothing, 1 3GNetDown */
    TimeSection stuTimeSection[7][6];
    int32_t emAuthMode; /* 0 No, 1 PAP, 2 CHAP */
    char szAPN[32];
    uint32_t nFlux;
    int32_t nFluxTactic; /* 0, 1; -1 is not written */
    uint32_t nFluxUp;
    int32_t emWorkMode; /* -1 not told, 0 CDMA1x, 1 EVDO, 2 TD-SCDMA, 3 WCDMA, 4 EDGE, 5 TDD-LTE, 6 FDD-LTE,
                           7 TD-LTE, 8 Auto */
    char szDialNumber[32];
    int32_t bActivate;
} WirelessInfo;
DEVCODEC_LAYOUT(WirelessInfo, 1420, bActivate, 1416);

typedef struct AlarmCenterServer {
    int32_t bEnable;
    char szProtocol[32];
    char szConnection[32];
    char szAddress[256];
    int32_t nPort;
    char szUserName[64];
    char szPassword[64];
    int32_t nReportWeekDay;
    int32_t nReportTime[3];  /* hour, minute, second */
    int32_t abMaxBufferSize; /* nMaxBufferSize counts */
    uint32_t nMaxBufferSize;
} AlarmCenterServer;
DEVCODEC_LAYOUT(AlarmCenterServer, 480, nMaxBufferSize, 476);

typedef struct AlarmMultiServer {
    char szAddress[128];
    uint32_t nPort;
    uint8_t abMaxBufferSize; /* nMaxBufferSize counts */
    uint8_t byGap1[3];
    uint32_t nMaxBufferSize;
} AlarmMultiServer;
DEVCODEC_LAYOUT(AlarmMultiServer, 140, nMaxBufferSize, 136);

typedef struct AlarmServerInfo {
    AlarmCenterServer stuMainServer;
    int32_t nBackupServerNum;
    AlarmCenterServer stuBackupServers[8];
    int32_t nMultiServerNum;
    AlarmMultiServer stuMultiServers[3];
} AlarmServerInfo;
DEVCODEC_LAYOUT(AlarmServerInfo, 4748, stuMultiServers, 4328);

/* An alarm centre that is reached by telephone. */
typedef struct PSTNAlarmCenter {
    char szName[128];
    char szNumber[32];
    int32_t emProtocol; /* 1 CID */
    int32_t emMode;     /* 1 DTMF 5/S, 2 DTMF 10/S */
    int32_t nTryCount;
    int32_t nDelay;
    char szAccount[32];
} PSTNAlarmCenter;
DEVCODEC_LAYOUT(PSTNAlarmCenter, 208, szAccount, 176);

typedef struct PSTNAlarmServerInfo {
    int32_t bEnable;
    int32_t nServerNum;
    PSTNAlarmCenter stuServers[8];
    int32_t emRule; /* 1 None, 2 RegularTel, 3 SplitTel, 4 DoubleTel, 5 RegularIP, 6 SplitIP, 7 DoubleIP,
                       8 DoubleMix, 9 IPToTel, 10 TelToIP */
} PSTNAlarmServerInfo;
DEVCODEC_LAYOUT(PSTNAlarmServerInfo, 1676, emRule, 1672);

/* Who may operate the alarm keyboard. */
typedef struct KbuserCode {
    int32_t nUserCode;
    char szPassword[264];
} KbuserCode;
DEVCODEC_LAYOUT(KbuserCode, 268, szPassword, 4);

typedef struct KbuserPasswordInfo {
    int32_t nReserved;
    int32_t nUserNum;
    KbuserCode stuUsers[100];
} KbuserPasswordInfo;
DEVCODEC_LAYOUT(KbuserPasswordInfo, 26808, stuUsers, 8);

/* The kinds of sensors that one input takes, as in config/alarm_io.h; -1 for an unknown one. */
typedef struct SenseMethodList {
    int32_t nMethodNum;
    int32_t emMethods[16];
} SenseMethodList;
DEVCODEC_LAYOUT(SenseMethodList, 68, emMethods, 4);

/* Types of defence areas: 1 Intime, 2 Delay, 3 Fullday, 4 Follow, 5 Medical, 6 Panic; 0 any other */
typedef struct AlarmCapsInfo {
    int32_t bAlarmPir;
    int32_t bFlash;
    int32_t nDefenceAreaTypeNum;
    int32_t emDefenceAreaTypes[8];
    int32_t nMaxDelay;
    int32_t nSupportSenseMethodNum;
    SenseMethodList stuSupportSenseMethods[32];
    int32_t nAlarmBellCount;
    int32_t nMaxBackupAlarmServer;
    int32_t nMaxPSTNAlarmServer;
    int32_t bSupportAlarmRegion;
    int32_t bVTHSensorTypeCorrectly;
    uint8_t byReserved[1024];
} AlarmCapsInfo;
DEVCODEC_LAYOUT(AlarmCapsInfo, 3272, bVTHSensorTypeCorrectly, 2244);

typedef struct ExAlarmCapsInfo {
    int32_t nAlarmIn;
    int32_t nAlarmOut;
    int32_t nMaxDelay;
    int32_t nDefenceAreaTypeNum;
    int32_t emDefenceAreaTypes[8];
    int32_t nSupportSenseMethodNum;
    SenseMethodList stuSupportSenseMethods[256];
    int32_t nProtocolNum;
    int32_t bIsAlarmBoxProtocol[8];
} ExAlarmCapsInfo;
DEVCODEC_LAYOUT(ExAlarmCapsInfo, 17496, bIsAlarmBoxProtocol, 17464);

typedef struct ExAlarmBoxCapsInfo {
    int32_t nAlarmIn;
    int32_t nAlarmOut;
} ExAlarmBoxCapsInfo;
DEVCODEC_LAYOUT(ExAlarmBoxCapsInfo, 8, nAlarmOut, 4);

#endif
