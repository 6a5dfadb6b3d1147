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

/* Kinds of sensors: 0 DoorMagnetism, 1 PassiveInfrared, 2 GasSensor, 3 SmokingSensor, 4 WaterSensor,
 * 5 ActiveInfrared, 6 GlassSensor, 7 EmergencySwitch, 8 ShockSensor, 9 DoubleMethod, 10 ThreeMethod,
 * 11 TempSensor, 12 HumiditySensor, 13 WindSensor, 14 CallButton, 15 GasPressure, 16 GasConcentration,
 * 17 GasFlow, 18 Oil, 19 MileageSensor, 20 OtherSensor, 21 CO2, 22 Sound, 23 PM25, 24 SF6, 25 O3,
 * 26 AmbientLight, 27 Infrared, 28 Temp1500, 29 TempDS18B20, 30 Humidity1500, 31 UrgencyButton, 32 Steal,
 * 33 Perimeter, 34 PreventRemove, 35 DoorBell, 36 AlterVolt, 37 DirectVolt, 38 AlterCur, 39 DirectCur,
 * 40 RSUGeneral, 41 RSUDoor, 42 RSUPowerOff, 43 CurtainSensor, 44 MobileSensor, 45 FireAlarm, 46 LockTongue.
 * Events have other numbers from 18 on.
 *
 * Defence areas: 1 in time, 2 delay, 3 full day, 4 follow, 5 medical, 6 panic, 7 fire, 8 full day with sound,
 * 9 full day without, 10 first entrance, 11 second entrance, 12 inside, 13 outside, 14 people, 15 robbery
 * ("Alarm" only). */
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
    int32_t emSenseMethod;   /* the kind of sensor; -1 for none */
    int32_t emEnableControl; /* 0 normal, 1 always armed, 2 disarmed once, 3 always disarmed */
    int32_t nDisableDelay;
    int32_t emDefenceAreaType; /* 0 for none */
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
