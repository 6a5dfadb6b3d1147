/* Alarm panels and cabins: whom they call, what arming them sets off, and their lamps.
 *
 *   "PSTNPersonServer"       PSTNPersonServerConfig
 *   "PSTNTestPlan"           PSTNTestPlanConfig
 *   "ArmLink"                ArmLinkConfig
 *   "DefenceArmMode"         DefenceArmModeConfig
 *   "SensorMode"             SensorModeConfig
 *   "AlarmLamp"              AlarmLampConfig
 *   "CabinLedTimeSchedule"   CabinLedTimeScheduleConfig
 *   "SecurityAlarmsPrivacy"  SecurityAlarmsPrivacyConfig */
#ifndef DEVCODEC_CONFIG_ALARM_PANEL_H
#define DEVCODEC_CONFIG_ALARM_PANEL_H

#include <devcodec/common.h>

typedef struct PSTNPersonServerEntry {
    char Name[128];
    char Number[32];
} PSTNPersonServerEntry;
DEVCODEC_LAYOUT(PSTNPersonServerEntry, 160, Number, 128);

/* The people that the panel calls by telephone. */
typedef struct PSTNPersonServerConfig {
    uint32_t Enable;
    int32_t ServerCount;
    PSTNPersonServerEntry Servers[8];
} PSTNPersonServerConfig;
DEVCODEC_LAYOUT(PSTNPersonServerConfig, 1288, Servers, 8);

/* The calls that test the telephone line. */
typedef struct PSTNTestPlanConfig {
    uint32_t Enable;
    int32_t Period;
    int32_t AlarmServerCount;
    int32_t AlarmServers[8];
} PSTNTestPlanConfig;
DEVCODEC_LAYOUT(PSTNTestPlanConfig, 44, AlarmServers, 12);

typedef struct ArmLinkConfig {
    uint32_t MMSEnable;
    uint32_t NeedReport;
    int32_t DestinationCount;
    uint8_t Destinations[8];
    uint32_t PersonAlarmEnable;
    int32_t AlarmOutChannels[256];
    int32_t AlarmOutChannelCount;
    uint32_t VoiceEnable;
} ArmLinkConfig;
DEVCODEC_LAYOUT(ArmLinkConfig, 1056, VoiceEnable, 1052);

typedef struct DefenceArmModeConfig {
    uint32_t EnableDefenceArm;
} DefenceArmModeConfig;
DEVCODEC_LAYOUT(DefenceArmModeConfig, 4, EnableDefenceArm, 0);

typedef struct SensorModeConfig {
    uint32_t SensorMode; /* 1 TwoState, 2 FourState */
} SensorModeConfig;
DEVCODEC_LAYOUT(SensorModeConfig, 4, SensorMode, 0);

typedef struct AlarmLampConfig {
    int32_t Mode; /* 0 to 2, -1 unknown */
} AlarmLampConfig;
DEVCODEC_LAYOUT(AlarmLampConfig, 4, Mode, 0);

typedef struct CabinLedTimeScheduleConfig {
    uint32_t Enable;
} CabinLedTimeScheduleConfig;
DEVCODEC_LAYOUT(CabinLedTimeScheduleConfig, 4, Enable, 0);

typedef struct SecurityAlarmsPrivacyConfig {
    char Code[64];
    int32_t Action;
} SecurityAlarmsPrivacyConfig;
DEVCODEC_LAYOUT(SecurityAlarmsPrivacyConfig, 68, Action, 64);

#endif
