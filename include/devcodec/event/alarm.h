/* Alarms that a device passes on from its accessories and from the cameras behind it.
 *
 *   0x15c  ProfileAlarmTransmit  DEV_EVENT_PROFILE_ALARM_TRANSMIT_INFO
 *   0x172  AlarmIPC              DEV_EVENT_ALARM_IPC_INFO
 *   0x391  AlarmAccessory        DEV_EVENT_ALARM_ACCESSORY_INFO
 *   0x392  WireLessDevLowPower   DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO
 *   0x393  SensorAbnormal        DEV_EVENT_SENSOR_ABNORMAL_INFO
 *   0x394  ModuleLost            DEV_EVENT_MODULE_LOST_INFO
 *
 * emSenseMethod is the kind of sensor, numbered as in event/local_alarm.h; -1 for an unknown one. */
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
    int32_t emSenseMethod;
    int32_t emDevSrcType; /* 0 unknown, 1 digital, 2 analog, 3 smart lock */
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

/* An accessory checks itself, or passes on the alarm at its input. */
typedef struct DEV_EVENT_ALARM_ACCESSORY_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t emSenseMethod;
    uint32_t emStatus; /* 0 unknown, 1 checks itself, 2 alarm at its input */
    char szSN[32];
    uint8_t byReserved[1028];
} DEV_EVENT_ALARM_ACCESSORY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ALARM_ACCESSORY_INFO, 1264, szSN, 204);

typedef struct DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t bLowPower;
    uint32_t emType; /* 0 unknown, 1 remote control, 2 sensor of a defence area, 3 keyboard, 4 smart lock, 5
                      * siren, 6 external sensor */
    int32_t emSenseMethod;
    float fPercent;
    char szSN[32];
    uint32_t emStatus; /* 0 unknown, 1 the battery is faulty */
    uint8_t byReserved[1024];
} DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO, 1272, emStatus, 244);

typedef struct DEV_EVENT_SENSOR_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    char szSN[32];
    uint32_t emStatus;     /* 0 unknown, 1 short circuit, 2 broken line, 3 intrusion, 4 masked, 5 normal, 6
                            * offline, 7     alarm, 8 fault */
    int32_t emSenseMethod; /* also -1 when the device doesn't tell it */
    uint8_t byReserved[1028];
} DEV_EVENT_SENSOR_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SENSOR_ABNORMAL_INFO, 1264, emSenseMethod, 232);

/* A module no longer answers on its bus, or does so again. */
typedef struct DEV_EVENT_MODULE_LOST_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nACK;
    uint32_t emBusType; /* 0 unknown, 1 M-BUS, 2 RS-485, 3 CAN, 4 network */
    uint32_t emDevType; /* 0 unknown, 1 smart lock, 2 sensor of a defence area, 3 keyboard, 4 remote control,
                         * 5 magnetometer, 6 siren, 7 access sub-controller, 8 GPS, 9 Wi-Fi, 10 mobile device,
                         * 11 lift controller, 12 printer */
    int32_t emSenseMethod;
    int32_t nAddr[32];
    int32_t nAddrNum;
    int32_t bOnline;
    char szSN[32];
    uint8_t byReserved[1024];
} DEV_EVENT_MODULE_LOST_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MODULE_LOST_INFO, 1408, szSN, 352);

#pragma pack(pop)

#endif
