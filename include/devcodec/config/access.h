/* Doors: how they open, who opens them and when.
 *
 *   "AccessControl" (one a door)          AccessControlConfigInfo
 *   "AccessControlGeneral"                AccessControlGeneralConfigInfo
 *   "AccessDoorStatus" (one or several)   AccessDoorStatusConfigInfo
 *   "OpenDoorRoute" (one or several)      OpenDoorRouteConfigInfo
 *   "OpenDoorGroup" (one or several)      OpenDoorGroupConfigInfo
 *   "AccessTimeSchedule" (one a plan)     AccessTimeScheduleConfigInfo
 *   "AccessWorkMode" (one a door)         AccessWorkModeConfigInfo
 *   "AccessControlTextDisplay"            AccessControlTextDisplayConfigInfo
 *   "SmartHomeSceneList" (one a scene)    SmartHomeSceneListConfigInfo
 *   "AccessOEMSettings"                   AccessOEMSettingsConfigInfo
 *   "RecordFinder.getCaps"                RecordFinderCaps */
#ifndef DEVCODEC_CONFIG_ACCESS_H
#define DEVCODEC_CONFIG_ACCESS_H

#include <devcodec/common.h>

/* Opening methods: the device's number plus 1; 0 stands for none. */
typedef struct DoorTimeSectionInfo {
    int32_t Begin[3]; /* hour, minute, second */
    int32_t End[3];
    int32_t Method;
    uint32_t abOutDoorMethodEnable;
    int32_t OutDoorMethodEnable;
    uint32_t OutDoorMethod; /* written with abOutDoorMethodEnable only */
    uint8_t byReserved[36];
} DoorTimeSectionInfo;
DEVCODEC_LAYOUT(DoorTimeSectionInfo, 76, OutDoorMethod, 36);

typedef struct AccessControlConfigInfo {
    char Name[128];
    int32_t State; /* 0 Normal, 1 CloseAlways, 2 OpenAlways, 3 NoPersonNC, 4 NoPersonNO, 5 any other */
    int32_t Mode;  /* 0 HandProtected, 1 SafeRoom, 2 Other, -1 any other */
    uint32_t EnableMode;
    int32_t SnapshotEnable;

    /* What the device sent, and what is written. */
    uint8_t abMethod;
    uint8_t abUnlockHoldInterval;
    uint8_t abCloseTimeout;
    uint8_t abOpenAlwaysTime;
    uint8_t abCloseAlwaysTime;
    uint8_t abHolidayTime;
    uint8_t abBreakInAlarmEnable;
    uint8_t abRepeatEnterAlarm;
    uint8_t abDoorNotClosedAlarmEnable;
    uint8_t abDuressAlarmEnable;
    uint8_t abTimeSchedule;
    uint8_t abSensorEnable;
    uint8_t abFirstEnter;
    uint8_t abRemoteCheck;
    uint8_t abRemoteDetail;
    uint8_t abHandicap;
    uint8_t abCloseCheckSensor;
    uint8_t abAutoRemoteCheck;
    uint8_t abSpecialDaysOpenAlwaysTime;
    uint8_t abSpecialDaysCloseAlwaysTime;

    int32_t Method;
    int32_t UnlockHoldInterval;
    int32_t CloseTimeout;
    int32_t OpenAlwaysTime;
    int32_t CloseAlwaysTime;
    int32_t HolidayTime;
    int32_t BreakInAlarmEnable;
    int32_t RepeatEnterAlarm;
    int32_t DoorNotClosedAlarmEnable;
    int32_t DuressAlarmEnable;
    DoorTimeSectionInfo TimeSchedule[7][4];
    int32_t SensorEnable;
    int32_t FirstEnterEnable;
    int32_t FirstEnterStatus; /* 1 KeepOpen, 2 Normal */
    int32_t FirstEnterTime;
    int32_t RemoteCheck;
    int32_t RemoteTimeOut;
    int32_t RemoteTimeOutDoorStatus; /* 0 Close, 1 Open */
    int32_t HandicapUnlockHoldInterval;
    int32_t HandicapCloseTimeout;
    int32_t CloseCheckSensor;
    int32_t AutoRemoteCheckEnable;
    int32_t AutoRemoteCheckTime;
    int32_t LocalControlEnable;
    int32_t RemoteControlEnable;
    int32_t SensorDelay;
    int32_t HumanStatusSensitivity;
    int32_t DetectSensitivity;
    int32_t LockTongueEnable;
    int32_t ABLockRoute;
    int32_t DoorNotClosedReaderAlarmTime;
    int32_t Enable;
    char SN[32];
    int32_t CloseDuration;
    int32_t UnlockReloadInterval;
    int32_t AccessProtocol; /* 1 Local, 2 Vireo, 3 Remote */
    int32_t ProtocolType;   /* 0 to 3; -1 not set */
    char UDPAddress[64];
    int32_t UDPPort;
    uint32_t EntranceLockChannel;
    int32_t SnapshotUpload;
    uint32_t SnapUploadPos;
    int32_t CustomPasswordEnable;
    uint32_t RepeatEnterTime;
    uint32_t CardNoConvert;
    int32_t MaliciousAccessControlEnable;
    int32_t FakeLockedAlarmEnable;
    int32_t ReadCardState; /* 0, 1; -1 not set */
    int32_t HelmetEnable;
    uint32_t SpecialDaysOpenAlwaysTime;
    uint32_t SpecialDaysCloseAlwaysTime;
    uint32_t SensorType; /* the device's number plus 1; 0 not set */
    uint32_t AutoRemoteCheckHolidayScheduleID;
    uint8_t byReserved1[60];
    uint32_t abSpecialDaysAuthenticationTime;
    uint32_t SpecialDaysAuthenticationTime;
    uint32_t abOpenDoorGroupTimeOut;
    uint32_t OpenDoorGroupTimeOut;
    uint32_t FirstEnterHolidayScheduleID;
    uint8_t byReserved2[124];
    uint32_t abDoorNotClosedReaderAlarmType;
    uint32_t DoorNotClosedReaderAlarmType;
    uint32_t OmitAutoRemoteCheckHolidayScheduleID; /* before writing: leave it out */
    uint32_t OmitFirstEnterHolidayScheduleID;
    uint32_t abOutDoorMethodEnable;
    int32_t OutDoorMethodEnable;
    uint32_t OutDoorMethod;   /* written with abOutDoorMethodEnable only */
    uint32_t CardStoreFormat; /* the device's number plus 1; 0 not set */
    uint32_t RepeatCardEnterTime;
    uint32_t abAutoRemoteOutDoorCheck;
    int32_t AutoRemoteOutDoorCheckEnable;
    uint32_t AutoRemoteOutDoorCheckTime;
    uint32_t AutoRemoteOutDoorCheckHolidayScheduleID;
    uint8_t byReserved3[60];
    uint32_t abKWJDoors;
    uint32_t KWJDoorType;
    uint32_t KWJDeviceType;
    uint32_t KWJGuardMode;
    uint8_t byReserved4[752];
} AccessControlConfigInfo;
DEVCODEC_LAYOUT(AccessControlConfigInfo, 3672, KWJGuardMode, 2916);

/* Doors of which only one opens at a time. */
typedef struct ABLockDoorGroup {
    uint32_t DoorCount;
    int32_t Doors[8];
} ABLockDoorGroup;
DEVCODEC_LAYOUT(ABLockDoorGroup, 36, Doors, 4);

/* The same with room for more doors. */
typedef struct ABLockDoorGroupEx {
    uint32_t DoorCount;
    uint32_t Doors[32];
    uint8_t byReserved[68];
} ABLockDoorGroupEx;
DEVCODEC_LAYOUT(ABLockDoorGroupEx, 200, Doors, 4);

typedef struct ABLockInfoEx {
    int32_t Enable;
    uint32_t GroupCount;
    ABLockDoorGroupEx Groups[8];
} ABLockInfoEx;
DEVCODEC_LAYOUT(ABLockInfoEx, 1608, Groups, 8);

typedef struct AccessVoiceInfo {
    uint32_t VoiceID;
    char VoiceName[128];
    char FileName[128];
    uint32_t AsgSetVoiceDirection; /* the device's number plus 1; 0 not set */
    uint8_t byReserved[1020];
} AccessVoiceInfo;
DEVCODEC_LAYOUT(AccessVoiceInfo, 1284, AsgSetVoiceDirection, 260);

typedef struct AccessControlGeneralConfigInfo {
    char SoundOpenDoor[256];
    char SoundCloseDoor[256];
    char SoundInUsed[256];
    char SoundNotInUsed[256];
    char SoundNotClosed[256];
    char SoundWaiting[256];
    int32_t UnlockReloadInterval;
    int32_t UnlockHoldInterval;
    uint8_t abProjectPassword;
    uint8_t abAccessProperty;
    uint8_t abABLock;
    char ProjectPassword[64];
    uint8_t byGap1;
    int32_t AccessProperty; /* 1 bidirect, 2 unidirect */
    int32_t ABLockEnable;
    uint32_t ABLockGroupCount;
    ABLockDoorGroup ABLockGroups[8];
    char DuressPassword[64]; /* written with DuressEnable only */
    int32_t DuressEnable;
    int32_t CustomPasswordEnable;
    char CommonPassword[64]; /* not written with CustomPasswordEnable */
    uint32_t PeakTimeSection;
    int32_t PeakState;
    uint32_t RemoteAuthTimeOut;
    uint8_t PublicFloor[64];
    uint32_t PublicFloorCount;
    int32_t PassMode;
    uint32_t OpenDoorSpeed;
    uint32_t PassTimeOut;
    uint32_t CloseDelayTime;
    uint32_t SecurityLevel;
    int32_t SecondOpenEnable;
    int32_t MemoryModeEnable;
    int32_t CollisionMode;
    uint32_t VolumeLevel;
    int32_t DirectionAfterPowerOff;
    int32_t WorkMode;
    int32_t StartUpMode;
    int32_t MasterWingAngleAdjust;
    int32_t SlaveWingAngleAdjust;
    int32_t GateType;
    int32_t ChannelWidth;
    uint32_t SecondOpenTimeSec;
    uint32_t MemoryModeTimeSec;
    uint32_t WorkModeTimeSec;
    int32_t ClearPassNum;
    uint8_t byReserved1[112];
    uint32_t CurrentVoiceID;
    AccessVoiceInfo VoiceList[16];
    uint32_t VoiceCount;
    uint8_t byReserved2[1024];
    int32_t SensorType; /* the device's number itself, unlike that of a door; -1 not set */
    uint32_t FloorOffset;
    int32_t ButtonExitEnable;
    int32_t CustomMethodEnable;
    int32_t Method; /* as SensorType */
    int32_t CheckSensorBeforeLock;
    int32_t UnlockRecordUpload;
    uint32_t CheckSensorTime;
    char SendCardPassword[64];
    int32_t RecordEnable;
    int32_t CallLiftEnable;
    char CallLiftType[32];
    int32_t SnapshotUpload;
    int32_t AutoSnapshot;
    char OpenDoorCommand[32];
    char OpenDoorSecondCommand[32];
    int32_t AccessProtocol;       /* 1 Local, 2 Vireo, 3 Remote, 4 Private */
    int32_t AccessProtocolSecond; /* 1 Local, 2 Private */
    uint32_t EntranceLockChannel;
    int32_t UnlockRecordTypeCount;
    int32_t UnlockRecordType[32]; /* 1 Password, 2 Button, 3 FingerPrint, 4 QRCode, 5 Card, 6 Remote,
                                     7 BlueTooth, 8 Face, 9 DTMF, 10 QRCodeEx, 11 CustomPassword */
    char ICKeyValue[2][32];
    int32_t ICKeyValueCount;
    int32_t ICKeyEnable;
    uint32_t UseABLockInfoEx; /* set by reading into your record below: that one is written then, not
                                 ABLockEnable and ABLockGroups */
    uint8_t byGap2[4];
    ABLockInfoEx* pstuABLockInfoEx; /* yours, with room for more doors, or null */
    uint8_t byReserved3[688];
} AccessControlGeneralConfigInfo;
DEVCODEC_LAYOUT(AccessControlGeneralConfigInfo, 25024, pstuABLockInfoEx, 24328);

typedef struct AccessDoorStatusConfigInfo {
    uint32_t DoorStatus[7][4];
} AccessDoorStatusConfigInfo;
DEVCODEC_LAYOUT(AccessDoorStatusConfigInfo, 112, DoorStatus, 0);

/* The doors of one route, by the readers at them. */
typedef struct DoorListInfo {
    uint32_t DoorCount;
    char ReaderID[8][32];
    uint32_t ResetTime;
} DoorListInfo;
DEVCODEC_LAYOUT(DoorListInfo, 264, ResetTime, 260);

typedef struct OpenDoorRouteConfigInfo {
    uint32_t DoorListCount;
    DoorListInfo DoorList[16];
    int32_t TimeSections;
    uint32_t ResetTime;
    uint32_t HolidayScheduleID;
    uint32_t ClearFlag; /* of the first record, before writing: all routes are taken off the device */
    uint32_t OmitHolidayScheduleID; /* before writing: leaves it out */
    uint8_t byReserved[1012];
} OpenDoorRouteConfigInfo;
DEVCODEC_LAYOUT(OpenDoorRouteConfigInfo, 5260, OmitHolidayScheduleID, 4244);

/* Methods: 0 none, 1 Card, 2 Password, 3 Fingerprint, 4 C|P|F, 5 Face */
typedef struct OpenDoorGroupDetail {
    char UserID[32];
    int32_t Method;
    uint32_t MethodExCount;
    int32_t MethodEx[4];
    int32_t CombineMethod; /* as Method of the doors; 0 not set */
    uint8_t byReserved[1020];
} OpenDoorGroupDetail;
DEVCODEC_LAYOUT(OpenDoorGroupDetail, 1080, CombineMethod, 56);

typedef struct OpenDoorGroupInfo {
    int32_t Count;
    uint32_t DetailCount;
    OpenDoorGroupDetail Detail[64];
    uint32_t UseDetailBuffer; /* 1: the users are in DetailBuffer instead */
    uint32_t DetailBufferCapacity;
    OpenDoorGroupDetail* DetailBuffer; /* an array of yours, or null */
} OpenDoorGroupInfo;
DEVCODEC_LAYOUT(OpenDoorGroupInfo, 69144, DetailBuffer, 69136);

typedef struct OpenDoorGroupConfigInfo {
    uint32_t GroupCount;
    uint8_t byGap1[4];
    OpenDoorGroupInfo Group[4];
    uint32_t GroupListCapacity;
    uint32_t GroupListCount;
    OpenDoorGroupInfo* GroupList; /* an array of yours for all groups, the first four again, or null; it is
                                     written in place of Group */
    uint8_t byReserved[2048];
} OpenDoorGroupConfigInfo;
DEVCODEC_LAYOUT(OpenDoorGroupConfigInfo, 278648, GroupList, 276592);

typedef struct AccessTimeScheduleConfigInfo {
    TimeSection TimeSchedule[7][4];
    int32_t Enable;
    char Name[128];
    int32_t ConsumptionTimes[7][4];
    int32_t ConsumptionStrategyNum;
    char ConsumptionStrategy[42][34];
    uint32_t TimeScheduleExEnable; /* set it to write TimeScheduleEx instead of TimeSchedule, or sections are
                                      lost */
    TimeSection TimeScheduleEx[7][6];
    uint32_t ConsumptionTimesExEnable; /* the same for ConsumptionTimesEx */
    int32_t ConsumptionTimesEx[8][6];
    uint32_t ExtTimeSectionsEnable; /* the same for ExtTimeSections, which alone hold an eighth day; leave
                                       TimeScheduleExEnable 0 then, it comes first */
    int32_t ExtTimeSectionCapacity;
    int32_t ExtTimeSectionCount;
    TimeSection* ExtTimeSections;    /* an array of yours, ten for each day, or null */
    uint32_t DaySectionCountsEnable; /* set it with ExtTimeSectionsEnable */
    uint32_t DaySectionCounts[8];
    uint8_t byReserved[772];
} AccessTimeScheduleConfigInfo;
DEVCODEC_LAYOUT(AccessTimeScheduleConfigInfo, 4664, DaySectionCounts, 3860);

typedef struct AccessWorkModeConfigInfo {
    int32_t Mode; /* 1 Normal, 2 Clean, 3 Decoration, 4 Unused, 5 Outstanding */
} AccessWorkModeConfigInfo;
DEVCODEC_LAYOUT(AccessWorkModeConfigInfo, 4, Mode, 0);

typedef struct AccessControlTextDisplayConfigInfo {
    char OpenSucceed[32];
    char OpenFailed[32];
    uint32_t OpenDoorTipType; /* the device's number plus 1; 0 not set */
    uint8_t byReserved[1020];
} AccessControlTextDisplayConfigInfo;
DEVCODEC_LAYOUT(AccessControlTextDisplayConfigInfo, 1088, OpenDoorTipType, 64);

typedef struct SmartHomeSceneListConfigInfo {
    uint32_t nReserved;
    char SceneID[32];
    char Name[128];
} SmartHomeSceneListConfigInfo;
DEVCODEC_LAYOUT(SmartHomeSceneListConfigInfo, 164, Name, 36);

typedef struct AccessOEMSettingsConfigInfo {
    char Corporation[32];
    uint32_t SuiteNumber;
    char zoneno[8];
    char brno[8];
    int32_t eGuardArea; /* 1 to 16 */
    uint8_t byReserved1[4];
    int32_t eGuardType; /* 1 or 2 */
    uint8_t byReserved2[1];
    char corpId[12];
    char deviceType[8];
    char lstModTime[20];
    char lstModUser[12];
    uint8_t byGap1[3];
    int32_t goldService;
    uint8_t byReserved3[1152];
} AccessOEMSettingsConfigInfo;
DEVCODEC_LAYOUT(AccessOEMSettingsConfigInfo, 1276, goldService, 120);

typedef struct RecordFinderCaps {
    int32_t MaxPageSize;
    int32_t SupportRealUTC;
} RecordFinderCaps;
DEVCODEC_LAYOUT(RecordFinderCaps, 8, SupportRealUTC, 4);

#endif
