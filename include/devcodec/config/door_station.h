/* Door stations and indoor stations: their numbers, whom they call, and the lifts that they send for.
 *
 *   "VTHNumberInfo"    VTHNumberInfoConfig
 *   "VTOCallInfo"      VTOCallInfoConfig
 *   "VTOCallLiftInfo"  VTOCallLiftInfoConfig, one a channel
 *   "CallForward"      CallForwardConfig, one a channel */
#ifndef DEVCODEC_CONFIG_DOOR_STATION_H
#define DEVCODEC_CONFIG_DOOR_STATION_H

#include <devcodec/common.h>

typedef struct VTHNumberInfoConfig {
    char ShortNumber[32];
    char MiddleNumber[32];
    char VirtualNumber[32];
    int32_t Type; /* 1 Main, 2 Sub */
    char MainNumber[32];
    char SubNumber[32];
    char MainDeviceIP[64];
    int32_t AppType; /* 1 Common, 2 Manager */
    int32_t LockState;
    char Username[64];
    char Password[64];
} VTHNumberInfoConfig;
DEVCODEC_LAYOUT(VTHNumberInfoConfig, 364, Password, 300);

typedef struct VTOCallInfoConfig {
    char MainVtoIP[256];
    uint32_t GroupCallEnable;
    char ManagerNumber[32];
    char UrgentNumber[32];
    TimeSection CallVTSTime; /* in which the management station is called */
    uint32_t MaxExtensionIndex;
    uint32_t RoomRule; /* 1 Serial, 2 Noserial */
    uint32_t MulticastEnable;
} VTOCallInfoConfig;
DEVCODEC_LAYOUT(VTOCallInfoConfig, 364, MulticastEnable, 360);

typedef struct CallLiftMethodEntry {
    char CallLiftProtocol[32];
    uint32_t CallliftCmd; /* one more than the device's number; 0 when there is none */
    uint8_t byReserved[60];
} CallLiftMethodEntry;
DEVCODEC_LAYOUT(CallLiftMethodEntry, 96, CallliftCmd, 32);

typedef struct NetworkLiftEntry {
    char IP[40];
    uint32_t Port;
    char Name[32];
    uint8_t byReserved[60];
} NetworkLiftEntry;
DEVCODEC_LAYOUT(NetworkLiftEntry, 136, Name, 44);

typedef struct VTOCallLiftInfoConfig {
    uint32_t nReserved;
    uint32_t bIsCallLiftbyMainVTO;
    char szMainVTOUsername[16];
    char szMainVTOPassword[32];
    char szMainVTOIP[40];
    int32_t nMethodNum;
    CallLiftMethodEntry stuCallLiftMethod[16];
    int32_t nCustomCallliftCmd;
    int32_t nScene;
    int32_t nCallLiftPattern;
    int32_t nNetworkLiftNum;
    NetworkLiftEntry stuNetworkLiftInfo[64];
    uint32_t nCombinationMode; /* one more than the device's number; 0 when there is none */
    uint32_t bIsOpenDoorDelayCallLift;
    int32_t nDelayTime;
    int32_t nPublicFloorNum;
    char szPublicFloors[256][8];
} VTOCallLiftInfoConfig;
DEVCODEC_LAYOUT(VTOCallLiftInfoConfig, 12420, szPublicFloors, 10372);

typedef struct CallForwardConfig {
    int32_t AlwaysForwardEnable;
    char AlwaysForwardNumber[32];
    int32_t BusyForwardEnable;
    char BusyForwardNumber[32];
    int32_t NoAnswerForwardEnable;
    char NoAnswerForwardNumber[32];
} CallForwardConfig;
DEVCODEC_LAYOUT(CallForwardConfig, 108, NoAnswerForwardNumber, 76);

#endif
