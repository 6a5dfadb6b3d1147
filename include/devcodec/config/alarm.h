/* Alarms that only have a switch and a linkage, some with a number of their own or a schedule.
 *
 *   "IPConflict", "MacConflict", "NetAbort", "NetMonitorAbort" (one a network),     AlarmLinkageConfig
 *   "StorageNotExist", "StorageFailure", "PSTNBreakLine", "ParkingCard",
 *   "Emergency", "ChassisIntrusion", "DoorNotClosed", "BreakIn", "AntiPassback",
 *   "NoFlyTime", "MCSGeneralCapacityLow", "MCSGeneralCapacityResume",
 *   "MCSDataNodeOffline", "MCSDataNodeOnline", "MCSDiskOffline", "MCSDiskOnline",
 *   "MCSDiskSlow", "MCSDiskBroken", "MCSDiskUnknowError",
 *   "MCSMetadataServerAbnormal", "MCSMetadataSlaveOnline",
 *   "MCSCatalogServerAbnormal", "MCSCatalogServerOnline"
 *   "StorageLowSpace", "GpsNotAligned", "WireLessNotConnected",                     AlarmLinkageValueConfig
 *   "LoginFailureAlarm", "Duress", "MaliciousAccessControl", "RegulatorDetect"
 *   "UserLockAlarm"                                                                 EventHandlerInfo
 *   "LocalExtAlarm" (one an input)                                                  LocalExtAlarmConfigInfo
 *   "LossDetect"                                                                    LossDetectConfig
 *   "BlindDetect"                                                                   BlindDetectConfig
 *   "UnFocusDetect"                                                                 UnFocusDetectConfig */
#ifndef DEVCODEC_CONFIG_ALARM_H
#define DEVCODEC_CONFIG_ALARM_H

#include <devcodec/linkage.h>

typedef struct AlarmLinkageConfig {
    int32_t bEnable;
    EventHandlerInfo stuEventHandler;
} AlarmLinkageConfig;
DEVCODEC_LAYOUT(AlarmLinkageConfig, 339172, stuEventHandler, 4);

typedef struct AlarmLinkageValueConfig {
    int32_t bEnable;
    int32_t nValue; /* "LowerLimit", "NotifyTimes", "TryLoginTimes", "DelayLinkTime", "LimitedTimes" or
                       "Senstivity" */
    EventHandlerInfo stuEventHandler;
} AlarmLinkageValueConfig;
DEVCODEC_LAYOUT(AlarmLinkageValueConfig, 339176, stuEventHandler, 8);

typedef struct LocalExtAlarmConfigInfo {
    int32_t bEnable;
    int32_t nSensorType; /* 0 closed without an alarm (NC), 1 open without one (NO) */
    char szName[64];
    EventHandlerInfo stuEventHandler;
} LocalExtAlarmConfigInfo;
DEVCODEC_LAYOUT(LocalExtAlarmConfigInfo, 339240, stuEventHandler, 72);

/* In the next three, stuTimeSection is the schedule; the first seven days of the linkage's own are not
 * written. */
typedef struct LossDetectConfig {
    int32_t nReserved;
    int32_t bEnable;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6];
} LossDetectConfig;
DEVCODEC_LAYOUT(LossDetectConfig, 340352, stuTimeSection, 339176);

typedef struct BlindDetectConfig {
    int32_t nReserved;
    int32_t bEnable;
    int32_t nLevel;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6];
} BlindDetectConfig;
DEVCODEC_LAYOUT(BlindDetectConfig, 340356, stuTimeSection, 339180);

typedef struct UnFocusDetectConfig {
    int32_t bEnable;
    int32_t nSensitivity;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6];
} UnFocusDetectConfig;
DEVCODEC_LAYOUT(UnFocusDetectConfig, 340352, stuTimeSection, 339176);

#endif
