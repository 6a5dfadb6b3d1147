/* Access-control terminals: what they can do, and their small settings.
 *
 *   "accessControlManager.getCaps"  CFG_CAP_ACCESSCONTROL, only read
 *   "PwdReset"                      PwdResetConfig
 *   "DelayStrategy"                 DelayStrategyConfig, one a channel
 *   "InfraredSet"                   InfraredSetConfig, one a channel
 *   "ESDCommSetting"                ESDCommSettingConfig, one a channel */
#ifndef DEVCODEC_CONFIG_ACCESS_TERMINAL_H
#define DEVCODEC_CONFIG_ACCESS_TERMINAL_H

#include <devcodec/common.h>

/* Reading doesn't clear the record: what a terminal says nothing about stays as it was, except where a number
 * or 0 is given for it. */
typedef struct CFG_CAP_ACCESSCONTROL {
    int32_t nChannelNum;
    uint32_t bAccessControlAlarmRecord;
    uint32_t nCustomPasswordEncryption; /* 1 no, 2 yes, 0 unknown */
    uint32_t nSupportFingerPrint;       /* 1 or 2, 0 unknown */
    uint32_t bOnlySingleDoorAuth;
    uint32_t bAsynAuth;
    uint32_t bSpecialDaysSchedule;
    uint32_t nMaxSpecialDaysSchedules;
    uint32_t nMaxTimePeriodsPerDay;
    uint32_t nMaxSpecialDayGroups;
    uint32_t nMaxDaysInSpecialDayGroup;
    uint8_t byReserved1[128];
    uint32_t bSupportMultiUserMultiTypeAuth; /* 0 if not given */
    int32_t nSupportFastImport;              /* 0 or 1, -1 for any other number; 0 if not given */
    int32_t nSupportFastCheck;               /* the same */
    uint32_t bSupportCallLift;               /* 0 if not given */
    uint32_t emSupportLiftControlTypes[32];  /* 1 Local485, 2 LinkMainVTO, 3 LinkLiftControlHost */
    int32_t nLiftControlTypeNum;
    uint32_t bSupportESD;
    uint32_t bSupportSpecialDaysAlwaysOpenOrClose;
    uint32_t nSupportPersonCollection; /* from here to abLiftCallFunction 0 if not given */
    uint32_t bSupportSpecialDaysConfig;
    uint32_t bSupportSetDoorChannelSensorType;
    uint32_t bSupportAccessControlSnap;
    uint32_t nCardSetFunction;
    uint32_t bSupportSetRepeatCardEnterTime;
    uint32_t abLiftCallFunction; /* the next four were given */
    uint32_t bWeeklyPlan;
    uint32_t bPublicOpenDayPlan;
    uint32_t bPublicFloors;
    uint32_t bOneClickControl;
    uint8_t byReserved2[64];
    uint32_t bSupportUserAuthCodeOpenDoor;
    uint8_t byReserved3[916];
} CFG_CAP_ACCESSCONTROL;
DEVCODEC_LAYOUT(CFG_CAP_ACCESSCONTROL, 1356, bSupportUserAuthCodeOpenDoor, 436);

typedef struct PwdResetConfig {
    uint32_t Enable;
} PwdResetConfig;
DEVCODEC_LAYOUT(PwdResetConfig, 4, Enable, 0);

/* How long people get in who are behind with their payments. */
typedef struct DelayStrategyConfig {
    uint32_t Enable;
    int32_t PreArrearsTerm;
    int32_t ArrearsTerm;
} DelayStrategyConfig;
DEVCODEC_LAYOUT(DelayStrategyConfig, 12, ArrearsTerm, 8);

typedef struct InfraredSetConfig {
    uint32_t Mode;  /* 1 On, 2 Off, 3 Auto */
    uint32_t Light; /* 1 High, 2 Medium, 3 Low */
    uint8_t byReserved[1024];
} InfraredSetConfig;
DEVCODEC_LAYOUT(InfraredSetConfig, 1032, Light, 4);

typedef struct ESDThresholdPair {
    uint32_t HighValue;
    uint32_t LowValue;
    uint8_t byReserved[64];
} ESDThresholdPair;
DEVCODEC_LAYOUT(ESDThresholdPair, 72, LowValue, 4);

/* The check for static electricity before the door opens. */
typedef struct ESDCommSettingConfig {
    uint32_t StartCheckMode;
    ESDThresholdPair Hand;
    ESDThresholdPair LeftFoot;
    ESDThresholdPair RightFoot;
    uint8_t byReserved[1020];
} ESDCommSettingConfig;
DEVCODEC_LAYOUT(ESDCommSettingConfig, 1240, RightFoot, 148);

#endif
