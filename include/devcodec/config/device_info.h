/* What a device tells about itself. All of it is only read.
 *
 *   "magicBox.getDeviceClass"           NET_DEVICE_CLASS_INFO
 *   "magicBox.getProductDefinition"     NET_PRODUCT_DEFINITION_INFO
 *   "userManager.getActiveUserInfoAll"  NET_ACTIVE_USER_INFO_ALL
 *   "DeviceStatus"                      NET_DEVICE_STATUS_INFO
 *
 * For "DeviceStatus", the reply is {"DeviceStatus": {...}}, without "params" and "table". */
#ifndef DEVCODEC_CONFIG_DEVICE_INFO_H
#define DEVCODEC_CONFIG_DEVICE_INFO_H

#include <devcodec/common.h>

/* The kind of device, 0 when unknown:
 *
 *   recorders  1 DVR, 2 HVR, 3 NVR, 4 MDVR, 5 MNVR, 6 EVS, 7 NAS
 *   cameras    8 IPC, 9 PTZ, 10 FishEye, 11 Panorama, 12 Thermal, 13 StereoCamera, 14 BodyCamera,
 *              15 VehicleCamera, 16 Doorbell
 *   video      17 NVS, 18 NVD, 19 Matrix, 20 VideoWall, 21 Display, 22 Projector, 23 Whiteboard
 *   intercom   24 VTO, 25 VTH, 26 VTS
 *   access     27 AccessController, 28 AccessTerminal, 29 Attendance, 30 Turnstile, 31 DoorLock,
 *              32 CardReader, 33 ElevatorController
 *   alarms     34 AlarmHost, 35 AlarmKeyboard, 36 AlarmBox, 37 SmartGateway, 38 SecurityGate, 39 XRay
 *   traffic    40 TrafficCamera, 41 TrafficServer, 42 TrafficRadar, 43 TrafficLight, 44 SignalDetector,
 *              45 ParkingCamera, 46 ParkingServer, 47 ParkingScreen, 48 Barrier
 *   others     49 AnalyseServer, 50 PlatformServer, 51 Keyboard, 52 Switch, 53 WirelessBridge,
 *              54 Speaker, 55 Microphone, 56 Radar, 57 UAV, 58 Robot, 59 Sensor */
typedef struct NET_DEVICE_CLASS_INFO {
    uint32_t dwReserved;
    int32_t emDeviceClass;
} NET_DEVICE_CLASS_INFO;
DEVCODEC_LAYOUT(NET_DEVICE_CLASS_INFO, 8, emDeviceClass, 4);

/* The resolutions that one of the encoders is limited to, as in request/encode.h; -1 behind the last one. */
typedef struct NET_ENCODING_RESOLUTION_LIMIT {
    int32_t nResolutionNum;
    int32_t emResolution[10];
    uint8_t byReserved[1024];
} NET_ENCODING_RESOLUTION_LIMIT;
DEVCODEC_LAYOUT(NET_ENCODING_RESOLUTION_LIMIT, 1068, emResolution, 4);

/* A reply holds one of the two lists; the other one stays as it is. */
typedef struct NET_PRODUCT_DEFINITION_INFO {
    int32_t nCoaxialAlarmNum;
    int32_t emCoaxialAlarm[64]; /* 1 ExtAlarm, 2 MotionAlarm, 3 VoltageAlarm, 4 AlarmLocal, 5 AlarmBel,
                                   6 TemperatureAlarm, 7 HumidityAlarm, 0 unknown */
    int32_t nResolutionLimitNum;
    NET_ENCODING_RESOLUTION_LIMIT stuResolutionLimit[10];
    uint8_t byReserved[1024];
} NET_PRODUCT_DEFINITION_INFO;
DEVCODEC_LAYOUT(NET_PRODUCT_DEFINITION_INFO, 11968, stuResolutionLimit, 264);

typedef struct NET_ACTIVE_USER_INFO {
    uint32_t dwSize; /* of the first user counts for all; 0 is the size of this structure */
    int32_t nId;
    char szName[64];
    char szGroup[64];
    int32_t nGroupLevel;
    char szClientType[64];
    char szClientAddress[256];
    TimeRecord stuLoginTime;
} NET_ACTIVE_USER_INFO;
DEVCODEC_LAYOUT(NET_ACTIVE_USER_INFO, 488, stuLoginTime, 460);

/* The users who are logged in. */
typedef struct NET_ACTIVE_USER_INFO_ALL {
    uint32_t dwSize;
    int32_t nUserNum;
    NET_ACTIVE_USER_INFO stuUsers[64];
} NET_ACTIVE_USER_INFO_ALL;
DEVCODEC_LAYOUT(NET_ACTIVE_USER_INFO_ALL, 31240, stuUsers, 8);

/* Each value stands in the place that the device gives it. A place without a value holds 0 and isn't counted,
 * so values may stand behind the count. */
typedef struct NET_DEVICE_STATUS_INFO {
    int32_t nPowerNum;
    uint8_t byPowerStatus[8];
    int32_t nCPUNum;
    int32_t nCPUTemperature[8];
    int32_t nFanNum;
    int32_t nFanSpeed[8];
} NET_DEVICE_STATUS_INFO;
DEVCODEC_LAYOUT(NET_DEVICE_STATUS_INFO, 84, nFanSpeed, 52);

#endif
