/* What a device itself raises an alarm for: motion, a contact at its input, a covered camera, its alarm
 * button.
 *
 *   0x11c  VideoMotion  DEV_EVENT_ALARM_INFO
 *   0x11d  AlarmLocal   DEV_EVENT_ALARM_INFO
 *   0x153  VideoBlind   DEV_EVENT_VIDEO_BLIND_INFO
 *   0x367  ManualAlarm  DEV_EVENT_MANUAL_ALARM_INFO
 *   0x403  BlindAlarm   DEV_EVENT_BLIND_ALARM_INFO
 *
 * emSenseMethod is the kind of sensor behind an input, not numbered as in configurations: 0 DoorMagnetism or
 * not told, 1 PassiveInfrared, 2 GasSensor, 3 SmokingSensor, 4 WaterSensor, 5 ActiveInfrared, 6 GlassSensor,
 * 7 EmergencySwitch, 8 ShockSensor, 9 DoubleMethod, 10 ThreeMethod, 11 TempSensor, 12 HumiditySensor,
 * 13 WindSensor, 14 CallButton, 15 GasPressure, 16 GasConcentration, 17 GasFlow, 18 OtherSensor, 19 Oil,
 * 20 MileageSensor, 21 UrgencyButton, 22 Steal, 23 Perimeter, 24 PreventRemove, 25 DoorBell, 26 AlterVolt,
 * 27 DirectVolt, 28 AlterCur, 29 DirectCur, 30 RSUGeneral, 31 RSUDoor, 32 RSUPowerOff, 33 Temp1500,
 * 34 TempDS18B20, 35 Humidity1500, 36 Infrared, 37 FireAlarm, 38 CO2, 39 Sound, 40 PM25, 41 SF6, 42 O3,
 * 43 AmbientLight, 44 SignInButton, 45 LiquidLevel, 46 Distance, 47 WaterFlow, 48 KeypressSensor,
 * 49 TempAndHumiSM7820B, 50 WattHurDDSU666, 51 CurtainSensor, 52 CasePreventRemove, 53 EmergencyHelp,
 * 54 MobileSensor, 55 Repeater, 56 Thsensor, 57 WristButton, 58 Socket, 59 Beams, 60 RfidReader,
 * 61 RemoteControl, 62 KeyBoard, 63 AlarmBell, 64 SmartLock, 65 Duress; -1 for an unknown one.
 *
 * emDefenceAreaType is numbered as the defence areas in config/alarm_io.h. */
#ifndef DEVCODEC_EVENT_LOCAL_ALARM_H
#define DEVCODEC_EVENT_LOCAL_ALARM_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_ALARM_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[4];
    EVENT_COMM_INFO stuCommInfo;
    uint8_t byEventAction;
    uint8_t byReserved3[3];
    int32_t emSenseMethod; /* -1 unknown */
    uint32_t emDefenceAreaType;
    uint8_t byReserved4[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szUserID[32];
    char szUserName[128];
    char szSN[32];
    int32_t bExAlarmIn;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved5[7176];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1020];
    char szAlarmType[32];
    uint8_t byReserved8[480];
} DEV_EVENT_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ALARM_INFO, 20776, szAlarmType, 20264);

typedef struct BlindImageInfo {
    int32_t nIndexInData; /* -1 unknown */
    uint32_t nOffset;
    uint32_t nLength;
    int32_t emType; /* 0 or 1 as the device sends it; -1 unknown */
} BlindImageInfo;
DEVCODEC_LAYOUT(BlindImageInfo, 16, emType, 12);

typedef struct DEV_EVENT_VIDEO_BLIND_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    DateTimeUtc stuFileTime;
    char szDriverID[32];
    uint8_t byReserved2[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szVideoPath[256];
    BlindImageInfo stuBlindImages[6];
    int32_t nBlindImageNum;
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byEventAction;
    uint8_t byReserved3[7];
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved5[964];
} DEV_EVENT_VIDEO_BLIND_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_BLIND_INFO, 17272, nImageInfoNum, 16304);

typedef struct DEV_EVENT_BLIND_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nUTCMS;
    int32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szVideoPath[256];
    uint8_t byReserved2[1024];
} DEV_EVENT_BLIND_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BLIND_ALARM_INFO, 2264, szVideoPath, 984);

typedef struct ManualAlarmImage {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    uint8_t byReserved[56];
} ManualAlarmImage;
DEVCODEC_LAYOUT(ManualAlarmImage, 72, nHeight, 12);

typedef struct DEV_EVENT_MANUAL_ALARM_INFO {
    int32_t nAction;
    int32_t nChannelID;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAlarmImageNum;
    ManualAlarmImage stuAlarmImages[3];
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szName[128];
    uint32_t nACK;
    int32_t nGroupID;
    double dbPTS;
    uint32_t nUTCMS;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nMark;
    int32_t nFrameSequence;
    int32_t nLane;
    int32_t nSequence;
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT_EX2* pstuVehicle;
    KZ_MSG_OBJECT_EX2* pstuObject;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    EVENT_COMM_INFO* pstuCommInfo;
    uint8_t byReserved3[808];
} DEV_EVENT_MANUAL_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MANUAL_ALARM_INFO, 2064, pstuCommInfo, 1248);

#pragma pack(pop)

#endif
