/* The disks of a recorder, what they are joined to, and where recordings go.
 *
 *   "HardDiskTank"                               HardDiskTankConfigInfo
 *   "RaidGroup"                                  RaidGroupConfigInfo
 *   "Raid" (one a disk array)                    RaidConfigInfo
 *   "StoragePoolGroup"                           StoragePoolGroupConfigInfo, only read
 *   "StoragePositionGroup"                       StoragePositionGroupConfigInfo, only read
 *   "StorageGroup" (one a group)                 StorageGroupConfigInfo
 *   "StorageDevGroup" (one a group)              StorageDevGroupConfigInfo
 *   "RecordStoragePoint"                         RecordStoragePointConfigInfo or RecordStoragePointList
 *   "RecordToGroup" (one a channel)              RecordToGroupConfigInfo
 *   "MetaDataServer"                             MetaDataServerConfigInfo
 *   "RemoteStorageLimit"                         RemoteStorageLimitConfigInfo
 *   "SpecialDirectoryDefine"                     SpecialDirectoryDefineConfigInfo
 *   "FileManager.getCaps"                        FileManagerCaps
 *   "log.getCaps"                                LogCaps
 *   "IpsServer"                                  IpsServerConfigInfo, only read
 *
 * For "HardDiskTank", "RaidGroup", "StoragePoolGroup", "StoragePositionGroup" and "IpsServer", the reply is
 * {"RaidGroup": [...]} and the like, without "params" and "table".
 *
 * Where there is a dwSize, set it to the size of the structure. */
#ifndef DEVCODEC_CONFIG_DISKS_H
#define DEVCODEC_CONFIG_DISKS_H

#include <devcodec/common.h>

typedef struct HardDiskInfo {
    int32_t Chan;
    int32_t Capacity;
    uint8_t Status;
    uint8_t UsedSatus;
    uint8_t HotBack;
    uint8_t byReserved;
    char RaidName[128];
    char Type[32];
    int32_t Tank;
    int32_t RemainSpace;
} HardDiskInfo;
DEVCODEC_LAYOUT(HardDiskInfo, 180, RemainSpace, 176);

typedef struct HardDiskTankInfo {
    char Name[128];
    int32_t DiskCount;
    HardDiskInfo Disks[32];
} HardDiskTankInfo;
DEVCODEC_LAYOUT(HardDiskTankInfo, 5892, Disks, 132);

typedef struct HardDiskTankConfigInfo {
    int32_t TankCount;
    HardDiskTankInfo Tanks[16];
} HardDiskTankConfigInfo;
DEVCODEC_LAYOUT(HardDiskTankConfigInfo, 94276, Tanks, 4);

typedef struct RaidGroupInfo {
    char Name[128];
    uint8_t Type;
    uint8_t Status;
    uint8_t StatusCount;
    uint8_t byReserved;
    int32_t Members[256];
    uint32_t MemberCount;
    int32_t Capacity;
    int32_t Tank;
    int32_t RemainSpace;
    uint8_t StatusList[16];
} RaidGroupInfo;
DEVCODEC_LAYOUT(RaidGroupInfo, 1188, StatusList, 1172);

typedef struct RaidGroupConfigInfo {
    uint32_t GroupCount;
    RaidGroupInfo Groups[16];
} RaidGroupConfigInfo;
DEVCODEC_LAYOUT(RaidGroupConfigInfo, 19012, Groups, 4);

typedef struct RaidConfigInfo {
    uint32_t dwSize;
    char Name[64]; /* its name in the table; without one it isn't written */
    int32_t Level;
    int32_t MemberCount;
    char Members[32][260];
} RaidConfigInfo;
DEVCODEC_LAYOUT(RaidConfigInfo, 8396, Members, 76);

typedef struct StoragePoolInfo {
    char Name[128];
    uint32_t MemberCount;
    char Members[16][128];
    int32_t Used;
    int32_t Capacity;
    int32_t Status;
    int32_t Tank;
} StoragePoolInfo;
DEVCODEC_LAYOUT(StoragePoolInfo, 2196, Tank, 2192);

typedef struct StoragePoolGroupConfigInfo {
    uint32_t PoolCount;
    StoragePoolInfo Pools[16];
} StoragePoolGroupConfigInfo;
DEVCODEC_LAYOUT(StoragePoolGroupConfigInfo, 35140, Pools, 4);

typedef struct StoragePositionInfo {
    char Name[128];
    char StoragePoolName[128];
    int32_t Used;
    int32_t Capacity;
    uint8_t Status;
    uint8_t byGap1[3];
} StoragePositionInfo;
DEVCODEC_LAYOUT(StoragePositionInfo, 268, Status, 264);

typedef struct StoragePositionGroupConfigInfo {
    uint32_t PositionCount;
    StoragePositionInfo Positions[16];
} StoragePositionGroupConfigInfo;
DEVCODEC_LAYOUT(StoragePositionGroupConfigInfo, 4292, Positions, 4);

typedef struct StorageGroupChannelInfo {
    uint32_t dwSize;
    int32_t MaxPictures;
    char Path[32];
} StorageGroupChannelInfo;
DEVCODEC_LAYOUT(StorageGroupChannelInfo, 40, Path, 8);

typedef struct StorageGroupConfigInfo {
    uint32_t dwSize;
    char Name[64];
    char Memo[128];
    int32_t FileHoldTime;
    int32_t OverWrite;
    char RecordPathRule[260];
    char PicturePathRule[260];
    StorageGroupChannelInfo Channels[1024];
    uint32_t ChannelCount;
    char CustomName[64];
    char SubDevices[16][64];
    uint32_t SubDeviceCount;
} StorageGroupConfigInfo;
DEVCODEC_LAYOUT(StorageGroupConfigInfo, 42780, SubDeviceCount, 42776);

typedef struct StorageDevGroupConfigInfo {
    char Name[32];
    uint8_t* Members; /* an array of yours, or null */
    uint32_t MaxMembers;
    uint32_t MemberCount; /* all that the device has; more than MaxMembers are refused when writing */
    int32_t Index;
    uint8_t byGap1[4];
} StorageDevGroupConfigInfo;
DEVCODEC_LAYOUT(StorageDevGroupConfigInfo, 56, Index, 48);

/* Where one kind of recording goes: 0 TimingRecord, 1 ManualRecord, 2 VideoDetectRecord, 3 AlarmRecord,
 * 4 CardRecord, 5 EventRecord, 6 TimingSnapShot, 7 ManualSnapShot, 8 VideoDetectSnapShot, 9 AlarmSnapShot,
 * 10 CardSnapShot, 11 EventSnapShot, 12 TimingExtra1Record */
typedef struct RecordStoragePointInfo {
    uint32_t dwSize;
    uint32_t Kind;
    uint8_t Local;
    char RealtimeCompress[256];
    char Redundant[256];
    char Remote[256];
    uint8_t byGap1[3];
    int32_t AutoSync;
    uint32_t AutoSyncRange;
    uint32_t LocalForEmergency;
    uint32_t CompressBefore;
} RecordStoragePointInfo;
DEVCODEC_LAYOUT(RecordStoragePointInfo, 796, CompressBefore, 792);

/* One channel. */
typedef struct RecordStoragePointConfigInfo {
    int32_t PointCount;
    RecordStoragePointInfo Points[32];
} RecordStoragePointConfigInfo;
DEVCODEC_LAYOUT(RecordStoragePointConfigInfo, 25476, Points, 4);

/* Several channels, which are told from one by the size that is handed in. */
typedef struct RecordStoragePointList {
    uint32_t dwSize;
    int32_t ListCount;    /* what your array has room for; lower it to delete the last items */
    int32_t RetListCount; /* what was read */
    uint8_t byGap1[4];
    RecordStoragePointConfigInfo* Lists;
} RecordStoragePointList;
DEVCODEC_LAYOUT(RecordStoragePointList, 24, Lists, 16);

typedef struct RecordToGroupConfigInfo {
    int32_t Channel; /* counted from 0; devices count from 1 */
    int32_t Enable;
    char GroupName[32];
    int32_t Index;
} RecordToGroupConfigInfo;
DEVCODEC_LAYOUT(RecordToGroupConfigInfo, 44, Index, 40);

typedef struct MetaDataServerConfigInfo {
    uint32_t dwSize;
    int32_t Enable;
    char Address[256];
    int32_t Port;
    char UserName[64];
    char Password[64];
    char DeviceID[32];
} MetaDataServerConfigInfo;
DEVCODEC_LAYOUT(MetaDataServerConfigInfo, 428, DeviceID, 396);

/* The enable of a section is a mask of the kinds of recording, in another order than the device's: 1 is its
 * 2, 2 its 4 and 4 its 1. There are no others. */
typedef struct RemoteStorageLimitGroupInfo {
    char Name[128];
    int32_t FileLength;
    int32_t Interval;
    TimeSection (*Channels)[7][2]; /* an array of yours with a week for each channel, or null */
    uint32_t MaxChannels;          /* what Channels has room for; limits writing too, unless it is 0 */
    uint32_t ChannelCount;
} RemoteStorageLimitGroupInfo;
DEVCODEC_LAYOUT(RemoteStorageLimitGroupInfo, 152, ChannelCount, 148);

typedef struct RemoteStorageLimitConfigInfo {
    RemoteStorageLimitGroupInfo Groups[16];
    uint32_t GroupCount;
    uint8_t byGap1[4];
} RemoteStorageLimitConfigInfo;
DEVCODEC_LAYOUT(RemoteStorageLimitConfigInfo, 2440, GroupCount, 2432);

typedef struct SpecialDirectoryDefineConfigInfo {
    char BackgroudImageDirectory[260];
    char WindowIconDirectory[260];
    char EventVoiceDirectory[260];
} SpecialDirectoryDefineConfigInfo;
DEVCODEC_LAYOUT(SpecialDirectoryDefineConfigInfo, 780, EventVoiceDirectory, 520);

typedef struct FileManagerCaps {
    int32_t MaxUploadFileSize;
} FileManagerCaps;
DEVCODEC_LAYOUT(FileManagerCaps, 4, MaxUploadFileSize, 0);

typedef struct LogCaps {
    int32_t MaxSize;
    int32_t MaxPageSize;
    int32_t SupportStartNo;
    int32_t SupportTypeFilter;
    int32_t SupportTimeFilter;
    int32_t SupportRealUTC;
} LogCaps;
DEVCODEC_LAYOUT(LogCaps, 24, SupportRealUTC, 20);

typedef struct IpsServerConfigInfo {
    uint32_t SupportServerNum;
    char SupportServer[16][128];
    uint32_t SvrSuppSubServerNum;
    char SvrSuppSubServer[16][128];
    uint8_t CMSStatus;
    uint8_t DMSStatus;
    uint8_t MTSStatus;
    uint8_t SSStatus;
    uint8_t RMSStatus;
    uint8_t DBRStatus;
    uint8_t SvrdStatus;
    uint8_t DataBaseStatus;
    uint8_t DataBasedStatus;
    uint8_t NtpServerStatus;
    uint8_t NtpServerdStatus;
    uint8_t VireoIIStatus;
    uint8_t VireoIIdStatus;
    uint8_t SambaStatus;
    uint8_t NfsStatus;
    uint8_t FtpStatus;
    uint8_t iScsiStatus;
    uint8_t byGap1[3];
} IpsServerConfigInfo;
DEVCODEC_LAYOUT(IpsServerConfigInfo, 4124, iScsiStatus, 4120);

#endif
