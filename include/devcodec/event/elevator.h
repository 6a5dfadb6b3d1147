/* Events of elevators and doors.
 *
 *   0x23d  ElevatorAbnormal        DEV_EVENT_ELEVATOR_ABNORMAL_INFO
 *   0x305  DoorStatus              DEV_EVENT_DOOR_STATUS_INFO
 *   0x424  DoorStateDetection      DEV_EVENT_DOOR_STATE_DETECTION_INFO
 *   0x462  TrappedInLiftDetection  DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO
 *   0x493  ElevatorWorkInfo        DEV_EVENT_ELEVATOR_WORK_INFO
 *   0x494  ElevatorAlarm           DEV_EVENT_ELEVATOR_ALARM_INFO */
#ifndef DEVCODEC_EVENT_ELEVATOR_H
#define DEVCODEC_EVENT_ELEVATOR_H

#include <devcodec/event/common.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* ElevatorWorkInfo: how an elevator works, and the vehicles in it. States and speeds are the device's own. */
typedef struct DEV_EVENT_ELEVATOR_WORK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    /* ElevatorAlarm and TrappedInLiftDetection have this member in the same place, which puts
       stuUTC at 1072 in all three. The other events here lack it and have stuUTC at 144 or 176, so
       the time can't be read without knowing the type. */
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    uint32_t nSequence;
    uint32_t nRuleID;
    char szElevatorFloor[32];
    uint32_t nElevatorWorkState;
    uint32_t nElevatorWorkSpeed;
    int32_t bIsCheckFloor;
    float fTemperature;
    char szTemperatureUnit[16];
    uint32_t nAlarmButtonStat;
    uint32_t nDoorState;
    uint32_t nCurrentNumber; /* of people */
    uint32_t nLevelingStat;
    int32_t nObjectNum;
    /* Eight places of 14168 bytes each begin at 1364 and make up 113344 of the structure's 116560
       bytes, even when there is no vehicle. */
    NonMotorObject stuObjects[8];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    char szBrightness[32];
    double dbPTS;
    uint8_t byReserved[1024];
} DEV_EVENT_ELEVATOR_WORK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELEVATOR_WORK_INFO, 116560, dbPTS, 115528);

/* ElevatorAlarm: an elevator that moves as it shouldn't. */
typedef struct DEV_EVENT_ELEVATOR_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szAlarmType[32];
    double dbPTS;
    double dbMaxAccel;
    double dbMaxSpeed;
    double dbSpeed;
    double dbAccel;
    char szUnderFloor[32]; /* between this floor and the next */
    char szUpFloor[32];
    int32_t nCurrentTemperature;
    uint32_t nPresetID;
    /* The two 32-bit members before it fill 1376 to 1384, so this double lies on a multiple of 8
       without a filler. A single one more or less would move it off. */
    double dbPeripheralData;
    int32_t nPeripheralAddress;
    uint8_t byReserved[1012];
} DEV_EVENT_ELEVATOR_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELEVATOR_ALARM_INFO, 2408, nPeripheralAddress, 1392);

/* When a door must have a certain state. */
typedef struct DoorStateAbnormalInfo {
    WeekSchedule stuDSTimeSection;
    uint32_t nDoorState;
    uint8_t byReserved[124];
} DoorStateAbnormalInfo;
DEVCODEC_LAYOUT(DoorStateAbnormalInfo, 1476, nDoorState, 1348);

/* When and for how long a door may be open. */
typedef struct OpenDoorAbnormalInfo {
    WeekSchedule stuODTimeSection;
    uint32_t nLongTime;
    /* Four bytes more than in DoorStateAbnormalInfo. Together the two structures take 1476 + 1480
       = 2956 bytes, which brings pstuObjects of the event below from 412 to 3368, a multiple of 8;
       with 124 here it would be 3364. */
    uint8_t byReserved[128];
} OpenDoorAbnormalInfo;
DEVCODEC_LAYOUT(OpenDoorAbnormalInfo, 1480, nLongTime, 1348);

/* DoorStateDetection */
typedef struct DEV_EVENT_DOOR_STATE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nRuleId;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    /* Only 20 bytes, whereas the member of the same name in ElevatorWorkInfo is a
       SCENE_IMAGE_INFO_EX of 788. Code that goes by the name has to handle both types. */
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    char szAlarmType[32];
    DoorStateAbnormalInfo stuDoorStateAbnormal;
    OpenDoorAbnormalInfo stuOpenDoorAbnormal;
    /* The objects lie outside the structure and their count follows the pointer. Whoever keeps a
       copy of the event has to copy them too if it is to outlive that memory. */
    KZ_MSG_OBJECT* pstuObjects;
    int32_t nObjectNum;
    uint8_t byReserved2[1012];
} DEV_EVENT_DOOR_STATE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DOOR_STATE_DETECTION_INFO, 4392, nObjectNum, 3376);

/* DoorStatus */
typedef struct DEV_EVENT_DOOR_STATUS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szSN[256];
    uint32_t emStatus; /* 0 unknown, 1 open, 2 close, 3 close always, 4 open always */
    /* stuRealUTC follows at once, at 448. In ElevatorAbnormal four reserved bytes stand between
       the two, so the pair can't be copied as one block from one event to the other. */
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    uint8_t byReserved[972];
} DEV_EVENT_DOOR_STATUS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DOOR_STATUS_INFO, 1456, stuRealUTC, 448);

/* ElevatorAbnormal */
typedef struct DEV_EVENT_ELEVATOR_ABNORMAL_INFO {
    int32_t nChannelID;
    /* At offset 4, where the other events here have nAction; this one has nAction only at 180,
       behind stuUTC. Reading it through another event's type would take the one for the other. */
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    uint32_t emClass;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    Point stuDirectionStart;
    Point stuDirectionEnd;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved1[4];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1932];
} DEV_EVENT_ELEVATOR_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELEVATOR_ABNORMAL_INFO, 2272, stuRealUTC, 304);

/* Like ElevatorWorkInfo up to the end of stuUTC. At 1108, however, comes nRuleId, where that
   structure and ElevatorAlarm have nEventID. */
typedef struct DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleId;
    char szName[128];
    char szClass[16];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint32_t nPresetID;
    uint32_t nTrappedTime;
    uint32_t nCurrentNumber;
    /* A device's 0 is 1 here and its 2 is 3. nElevatorWorkState of ElevatorWorkInfo keeps the
       device's number, so subtract one before comparing them, and leave out 0. */
    uint32_t emElevatorWorkState; /* 0 unknown, or one more than the device sends */
    char szElevatorFloor[32];
    Point stuDetectRegion[20];
    /* Here the count follows its array, unlike in the other events with a region. With nObjectNum
       it fills eight bytes, so that pstuObjects lies at 1416, a multiple of 8. */
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    ImageInfo stuSceneImage;
    uint8_t byReserved[1076];
} DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO, 2520, stuSceneImage, 1424);

#pragma pack(pop)

#endif
