/* Alarm inputs and outputs, and the keyboards and boxes that bring more of them.
 *
 *   "Alarm"                        AlarmInputInfo, the input that the request names
 *   "NetAlarm"                     NetAlarmInputInfo
 *   "ExAlarm"                      AlarmInputInfo, one an input
 *   "AlarmOut"                     AlarmOutputInfo, one an output
 *   "ExAlarmOut"                   ExAlarmOutputInfo, one an output
 *   "AlarmKeyboard", "ExAlarmBox"  AlarmBoxInfo, one a device */
#ifndef DEVCODEC_CONFIG_ALARM_IO_H
#define DEVCODEC_CONFIG_ALARM_IO_H

#include <devcodec/linkage.h>

typedef struct AlarmInputInfo {
    int32_t nChannel; /* only read */
    int32_t bEnable;
    char szName[64];
    int32_t emSensorType; /* 0 normally closed, 1 normally open */
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* "Alarm" only: its schedule, in place of the linkage's own */
    int32_t abID;                     /* only read */
    char szID[128];
    int32_t nPole;
    int32_t emSenseMethod;   /* the kind of sensor, counted from 0, "DoorMagnetism"; -1 for none */
    int32_t emEnableControl; /* 0 normal, 1 always armed, 2 disarmed once, 3 always disarmed */
    int32_t nDisableDelay;
    int32_t emDefenceAreaType; /* 1 in time, 2 delay, 3 full day, 4 follow, 5 medical, 6 panic, 7 fire ... */
    int32_t nEnableDelay;
    int32_t nSlot;   /* from here on, "Alarm" only; -1 for none */
    int32_t nLevel1; /* -1 for none */
    uint8_t abLevel2;
    uint8_t byReserved[3];
    int32_t nLevel2;
    int32_t nDoorNotClosedTimeout;
} AlarmInputInfo;
DEVCODEC_LAYOUT(AlarmInputInfo, 340596, nDoorNotClosedTimeout, 340592);

typedef struct NetAlarmInputInfo {
    int32_t nReserved;
    int32_t bEnable;
    char szName[64];
    int32_t emSensorType; /* 0 normally closed, 1 normally open */
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][6]; /* in place of the linkage's own */
} NetAlarmInputInfo;
DEVCODEC_LAYOUT(NetAlarmInputInfo, 340420, stuTimeSection, 339244);

typedef struct AlarmOutputInfo {
    int32_t nReserved;
    char szName[64];
    char szType[128];
    int32_t nMode;
    int32_t nPulseDelay;
    int32_t nSlot;   /* -1 for none */
    int32_t nLevel1; /* -1 for none */
    uint8_t abLevel2;
    uint8_t byReserved1[3];
    int32_t nLevel2;
    int32_t emPole; /* 1 low, 2 high */
    int32_t bTimeScheduleEnable;
    uint8_t byReserved2[2044];
} AlarmOutputInfo;
DEVCODEC_LAYOUT(AlarmOutputInfo, 2272, bTimeScheduleEnable, 224);

typedef struct ExAlarmOutputInfo {
    char szName[64];
    int32_t nMode;
} ExAlarmOutputInfo;
DEVCODEC_LAYOUT(ExAlarmOutputInfo, 68, nMode, 64);

typedef struct AlarmBoxInfo {
    int32_t bEnable;
    char szProtocolName[32];
    int32_t nPort;
    int32_t nAddress;
    CommAttribute stuAttribute;
} AlarmBoxInfo;
DEVCODEC_LAYOUT(AlarmBoxInfo, 48, stuAttribute, 44);

#endif
