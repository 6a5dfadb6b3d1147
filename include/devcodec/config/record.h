/* When a recorder records, and the devices it records.
 *
 *   "Record"                 RecordConfigInfo, one a channel
 *   "HolidaySchedule"        HolidayScheduleConfigInfo, one a plan
 *   "VideoInDevGroup"        VideoInDevGroupConfigInfo, only read
 *   "DevRecordGroup"         DevRecordGroupConfigInfo, only read
 *   "recordManager.getCaps"  RecordManagerCaps, only read
 *
 * For "HolidaySchedule", "VideoInDevGroup" and "DevRecordGroup", the reply is {"HolidaySchedule": [...]} and
 * the like, without "params" and "table". */
#ifndef DEVCODEC_CONFIG_RECORD_H
#define DEVCODEC_CONFIG_RECORD_H

#include <devcodec/common.h>

typedef struct BackupLiveInfo {
    int32_t Enable;
    int32_t BackupRate;
    struct TimeSection TimeSection;
} BackupLiveInfo;
DEVCODEC_LAYOUT(BackupLiveInfo, 36, TimeSection, 8);

/* The enable of a section is a mask of the kinds of recording, in another order than the device's: 1 is its
 * 2, 2 its 4, 4 its 1, 8 its 16 and 16 its 8. In BackupLive it is the device's own number. */
typedef struct RecordConfigInfo {
    int32_t Channel;
    struct TimeSection TimeSection[7][6];
    int32_t PreRecord;
    int32_t Redundancy;
    int32_t Stream;         /* left as it is when the device has none; below 0 it isn't written */
    int32_t LayoutMark;     /* 3 after reading */
    int32_t HolidayPresent; /* the device has holidays; without it, they aren't written */
    int32_t HolidayEnable;
    struct TimeSection HolidayTimeSection[6];
    int32_t BackupLiveNum;
    BackupLiveInfo BackupLive[8];
    int32_t SaveVideo;
    int32_t SaveAudio;
    int32_t Enable;
    uint32_t MaxRecordTime;
    /* For a device with more than six sections a day, which would lose those that the tables above can't
     * hold. Before reading, set this to a table of yours with 24 sections a day, the holidays last, and the
     * capacity to 192. Before writing, set ExtTimeSectionsEnable: your table is written then, in place of
     * those above. Leave it off for a device with six sections a day. */
    struct TimeSection* ExtTimeSections;
    uint32_t ExtTimeSectionsEnable;
    int32_t ExtTimeSectionCapacity;
    int32_t ExtTimeSectionCount;
    char Format[4];
    uint8_t Reserved[1000];
} RecordConfigInfo;
DEVCODEC_LAYOUT(RecordConfigInfo, 2704, Reserved, 1704);

typedef struct HolidayScheduleConfigInfo {
    int32_t En;
    int32_t Chn;                /* from 0 */
    uint32_t MonthSchedule[12]; /* a bit a day */
    TimeSection TimeSectionGroup[6];
} HolidayScheduleConfigInfo;
DEVCODEC_LAYOUT(HolidayScheduleConfigInfo, 224, TimeSectionGroup, 56);

typedef struct VideoInDevInfo {
    char Name[128];
    char ID[128];
    char Type[128];
    int32_t TotalChan;
    int32_t TotalAlarmChan;
    char IP[256];
    int32_t Status;
} VideoInDevInfo;
DEVCODEC_LAYOUT(VideoInDevInfo, 652, Status, 648);

typedef struct VideoInDevGroupConfigInfo {
    uint32_t
        VideoInDevNum; /* devices with a name; each has its own place, so there may be empty ones between */
    VideoInDevInfo VideoInDev[256];
} VideoInDevGroupConfigInfo;
DEVCODEC_LAYOUT(VideoInDevGroupConfigInfo, 166916, VideoInDev, 4);

typedef struct DevRecordInfo {
    char DevName[128];
    char DevIP[256];
    char ChanID[128];
    char ChanName[128];
    char StoragePosition[128];
    int32_t Status;
} DevRecordInfo;
DEVCODEC_LAYOUT(DevRecordInfo, 772, Status, 768);

typedef struct DevRecordGroupConfigInfo {
    uint32_t DevRecordNum; /* as VideoInDevNum */
    DevRecordInfo DevRecord[256];
} DevRecordGroupConfigInfo;
DEVCODEC_LAYOUT(DevRecordGroupConfigInfo, 197636, DevRecord, 4);

typedef struct RecordManagerCaps {
    int32_t SupportHoliday;
    int32_t SupportExtraRecordMode;
    uint32_t MaxPreRecordTime;
    uint32_t MaxRemoteBitrate;
    uint32_t MaxRemoteRawBitrate;
    uint32_t MaxStreams;
    int32_t SupportRecordConfig;
} RecordManagerCaps;
DEVCODEC_LAYOUT(RecordManagerCaps, 28, SupportRecordConfig, 24);

#endif
