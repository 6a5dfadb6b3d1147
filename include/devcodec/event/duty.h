/* People at their posts: who leaves, sleeps, walks around or plays with a phone, and whether the work is
 * done as it should be.
 *
 *   0x129  LeaveDetection     DEV_EVENT_LEAVE_DETECTION_INFO
 *   0x29e  SleepDetect        DEV_EVENT_SLEEP_DETECT_INFO
 *   0x29f  WalkAroundDetect   DEV_EVENT_WALK_AROUND_DETECT_INFO
 *   0x300  PlayMobilephone    DEV_EVENT_PLAY_MOBILEPHONE_INFO
 *   0x46c  WorkCheck          NET_DEV_EVENT_WORK_CHECK_INFO
 *   0x46d  PersonPeccancy     NET_DEV_EVENT_PERSON_PECCANCY_INFO
 *   0x4f4  SOPBehaviorDetect  DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO */
#ifndef DEVCODEC_EVENT_DUTY_H
#define DEVCODEC_EVENT_DUTY_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* These plain structures carry what a device reports about people at work; nothing here fills or
   frees them. Their layout is fixed: packing is 4, so some reserved bytes are there to put a
   double or a pointer on a multiple of 8 by hand, and the DEVCODEC_LAYOUT line after a structure
   gives its size and the offset of a late member. Regions and object lists lie inside the
   structure with a count beside them, while pictures hang on pointers to memory outside it. The
   order of the first members differs between events, so pick the type by the event's code before
   reading more than nChannelID. */
typedef struct DEV_EVENT_LEAVE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    /* szName ends at 132; these bytes bring dbPTS to 136, which packing of 4 wouldn't do. Events
       with nAction in front of the name get there without a filler. */
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved2[2];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved3[124];
    int32_t emTriggerMode; /* 0 unknown, 1 nobody is there, 2 somebody leaves, 3 nothing changes, 4 too few or
                            * too many, 5 nobody moves, 6 somebody lies on the table */
    uint32_t nState;
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    char szUserName[32];
    /* A plain copy of the structure duplicates only this address, so both copies then depend on
       the same memory. */
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
    ZUPKInfo* pstuZUPK; /* null when the device sends neither its members nor a threshold */
    uint8_t byReserved7[48];
} DEV_EVENT_LEAVE_DETECTION_INFO;
/* The numbers add up only with pointers of 8 bytes: 3056 + 8 for pstuZUPK + 48 reserved = 3112. */
DEVCODEC_LAYOUT(DEV_EVENT_LEAVE_DETECTION_INFO, 3112, pstuZUPK, 3056);

typedef struct DEV_EVENT_SLEEP_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    /* All 128 places exist whatever nObjectNum says. At 692 bytes each they take 88576 of the
       91520 bytes, which is a lot for a small stack. */
    KZ_MSG_OBJECT stuObjects[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nRuleTypeNum;
    char szRuleType[16][32];
    /* szRuleType ends at 90212; these four bytes move the pointer to 90216, a multiple of 8. */
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    int32_t bMisReport;
    char szSourceID[32];
    /* A new member has to be paid for from here: a uint32_t in front leaves 184 bytes, and the
       size stays 91520. */
    uint8_t byReserved5[188];
} DEV_EVENT_SLEEP_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SLEEP_DETECT_INFO, 91520, szSourceID, 91300);

typedef struct DEV_EVENT_WALK_AROUND_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nImageInfoNum;
    uint8_t byReserved1[4];
    /* The items have another type than the pstuImages of the other events, and their count stands
       before the pointer, so a loop over pictures can't be shared as it is. */
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved2[224];
} DEV_EVENT_WALK_AROUND_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WALK_AROUND_DETECT_INFO, 89936, pstuImageInfo, 89704);

typedef struct DEV_EVENT_PLAY_MOBILEPHONE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    GpsInfo stuGPS;
    char szVideoPath[256];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nRelatingVideoNum;
    /* Unlike the pictures, these items lie in the structure itself and are copied with it. An
       index must stay below 16. */
    EventRelatingVideo stuRelatingVideos[16];
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[1020];
    char szSourceID[32];
    uint8_t byReserved3[984];
} DEV_EVENT_PLAY_MOBILEPHONE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PLAY_MOBILEPHONE_INFO, 98232, szSourceID, 97216);

/* Devices also send these two bare. */
typedef struct NET_DEV_EVENT_WORK_CHECK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved[1020];
} NET_DEV_EVENT_WORK_CHECK_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_WORK_CHECK_INFO, 2128, stuUTC, 1072);

/* Both names mean one type: a change for one event changes the other, and C++ can't overload on
   them. Only the event's code, 0x46c or 0x46d, tells them apart. */
typedef NET_DEV_EVENT_WORK_CHECK_INFO NET_DEV_EVENT_PERSON_PECCANCY_INFO;

/* A step of a procedure that workers have to follow. */
typedef struct NET_SOP_OBJECT_INFO {
    uint32_t nStepID;
    char szStepName[256];
    char szProcessName[256];
    uint32_t nProcessID;
    ShortRect stuBoundingBox;
    int32_t nSampleType;
    uint8_t byReserved[516];
} NET_SOP_OBJECT_INFO;
DEVCODEC_LAYOUT(NET_SOP_OBJECT_INFO, 1048, nSampleType, 528);

typedef struct DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    /* This time takes 40 bytes, not the 36 of DateTimeUtc in WorkCheck, so members behind it don't
       match that structure even though both begin alike. */
    DateTimeUtc64 stuUTC;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nSequence;
    uint32_t nFrameSequence;
    uint32_t nAlarmID;
    uint32_t nAlgID;
    char szAlgName[128];
    int32_t nSceneImageIndexInData;
    int32_t nObjectNum;
    NET_SOP_OBJECT_INFO stuObjectInfos[16];
    /* It stands behind the list instead of near the start: 1448 + 16 * 1048 = 18216. */
    uint32_t nEventID;
    uint8_t byReserved2[1020];
} DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO, 19240, nEventID, 18216);

#pragma pack(pop)

#endif
