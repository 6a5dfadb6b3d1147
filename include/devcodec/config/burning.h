/* Burning recordings to discs, and the case that they belong to.
 *
 *   "BurnRecordFormat"            BurnRecordFormatConfigInfo
 *   "MultiBurn" (one a group)     MultiBurnConfigInfo
 *   "BurnPlan"                    BurnPlanConfigInfo
 *   "BurnManager.getCaps"         BurnManagerCaps
 *   "Judicature" (one a channel)  JudicatureConfigInfo
 *
 * A device with "ExChannels" in "Judicature" has the channels there: the first record is the first of them,
 * and is written as the main channel's settings too, the password among them. */
#ifndef DEVCODEC_CONFIG_BURNING_H
#define DEVCODEC_CONFIG_BURNING_H

#include <devcodec/common.h>

typedef struct BurnRecordFormatConfigInfo {
    char RecordPack[260];
} BurnRecordFormatConfigInfo;
DEVCODEC_LAYOUT(BurnRecordFormatConfigInfo, 260, RecordPack, 0);

typedef struct MultiBurnConfigInfo {
    int32_t Enable;
    int32_t DataCheck;
    char DataCheckSpeed[260];
} MultiBurnConfigInfo;
DEVCODEC_LAYOUT(MultiBurnConfigInfo, 268, DataCheckSpeed, 8);

typedef struct BurnPlanInfo {
    int32_t SessionId;
    int32_t DeviceCount;
    int32_t Devices[32];
    int32_t ChannelCount;
    int32_t Channels[32];
    uint32_t Recordpack; /* 1 KZAV, 2 PS, 3 ASF, 4 MP4, 5 TS */
    uint32_t Mode;       /* 1 Sync, 2 Turn, 3 Cycle */
    TimeRecord Starttime;
} BurnPlanInfo;
DEVCODEC_LAYOUT(BurnPlanInfo, 304, Starttime, 276);

typedef struct BurnPlanConfigInfo {
    int32_t PlanCount;
    BurnPlanInfo Plans[32];
} BurnPlanConfigInfo;
DEVCODEC_LAYOUT(BurnPlanConfigInfo, 9732, Plans, 4);

typedef struct BurnManagerCaps {
    int32_t SupportMultiBurn;
    int32_t MultiBurnGroups;
} BurnManagerCaps;
DEVCODEC_LAYOUT(BurnManagerCaps, 8, MultiBurnGroups, 4);

typedef struct JudicatureTextItem {
    char Text[256];
    int32_t OsdEnable;
} JudicatureTextItem;
DEVCODEC_LAYOUT(JudicatureTextItem, 260, OsdEnable, 256);

typedef struct CustomCaseInfo {
    char Title[128];
    char Text[256];
    int32_t OsdEnable;
} CustomCaseInfo;
DEVCODEC_LAYOUT(CustomCaseInfo, 388, OsdEnable, 384);

/* A record a channel. Written, the first one also stands for the main channel, its password included. */
typedef struct JudicatureConfigInfo {
    char DiskPassword[64];
    JudicatureTextItem CaseNo;
    JudicatureTextItem Title;
    JudicatureTextItem OfficialMan;
    JudicatureTextItem Position;
    JudicatureTextItem RelatedMan;
    JudicatureTextItem DiskNo;
    int32_t CustomCasePresent; /* with it, the items of CustomCase are written in place of the six above */
    int32_t CustomCaseNum;
    CustomCaseInfo CustomCase[16];
    int32_t DataCheckOsdEnable;
    int32_t AttachFileEn;
    char Password[64];
    int32_t PasswordLen;
    TimeRecord StartTime;
    int32_t Period;
} JudicatureConfigInfo;
DEVCODEC_LAYOUT(JudicatureConfigInfo, 7948, Period, 7944);

#endif
