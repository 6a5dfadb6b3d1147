/* Alarms that a device passes on from its accessories and from the cameras behind it.
 *
 *   0x15c  ProfileAlarmTransmit  DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO
 *   0x172  AlarmIPC              DEV_EVENT_ALARM_IPC_INFO */
#ifndef DEVCODEC_EVENT_ALARM_H
#define DEVCODEC_EVENT_ALARM_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct AlarmLowerPower {
    int32_t nPercent;
    uint8_t byReserved[128];
} AlarmLowerPower;
DEVCODEC_LAYOUT(AlarmLowerPower, 132, nPercent, 0);

typedef struct AlarmInput {
    int32_t nChannel;
    uint8_t byReserved[128];
} AlarmInput;
DEVCODEC_LAYOUT(AlarmInput, 132, nChannel, 0);

typedef struct AlarmSensorValue {
    double dbValue;
    char szUnit[32];
    uint8_t byReserved[256];
} AlarmSensorValue;
DEVCODEC_LAYOUT(AlarmSensorValue, 296, szUnit, 8);

/* emAlarmType: 0 unknown, 1 tampering, 2 low battery, 3 key, 4 duress, 5 battery lost, 6 telephone line cut,
 * 7 emergency, 8 alarm input. */
typedef struct DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    uint32_t nAction;
    DateTimeUtc stuUTC;
    int32_t emSenseMethod; /* the kind of sensor; -1 for one that the library doesn't know */
    int32_t emDevSrcType;  /* 0 unknown, 1 digital, 2 analog, 3 smart lock */
    char szUserID[32];
    int32_t emAlarmType;
    uint32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved1[4];
    AlarmLowerPower stuLowerPower;
    AlarmInput stuAlarmIn;
    AlarmSensorValue stuSensorValue;
    char szSN[32];
    char szSnapURL[128];
    uint32_t nAlarmLevel;
    uint8_t byReserved2[252];
} DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO, 1248, nAlarmLevel, 992);

typedef struct DEV_EVENT_ALARM_IPC_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nState; /* 0 start, 1 anything else */
    uint8_t byReserved2[1028];
} DEV_EVENT_ALARM_IPC_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ALARM_IPC_INFO, 1216, nState, 184);

#pragma pack(pop)

#endif
