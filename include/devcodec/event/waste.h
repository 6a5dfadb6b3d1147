/* Waste: what lies in the streets, the dustbins it belongs in, and how people bring it there.
 *
 *   0x247  WasteDumped                 DEV_EVENT_WASTE_DUMPED_INFO
 *   0x25f  GarbageExposure             DEV_EVENT_GARBAGE_EXPOSURE_INFO
 *   0x260  DustbinOverflow             DEV_EVENT_DUSTBIN_OVERFLOW_INFO
 *   0x373  TrashWithoutCoverDetection  DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO
 *   0x397  DustbinDetection            DEV_EVENT_DUSTBIN_DETECTION_INFO
 *   0x416  DustbinRetreat              DEV_EVENT_DUSTBIN_RETREAT_INFO
 *   0x425  WasteMixedInvest            DEV_EVENT_WASTE_MIXED_INVEST_INFO
 *   0x426  UnbrokenTrashBag            DEV_EVENT_UNBROKEN_TRASH_BAG_INFO
 *   0x427  PersonCarryTrashBag         DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO
 *   0x459  GarbagePlasticbag           NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO
 *
 * stuPosition is where the camera stood. The records behind pstuMosaicImage and pstuAdvanceImage are there
 * for every event; bMosaicImage and bAdvanceImage tell whether the device sent a picture. */
#ifndef DEVCODEC_EVENT_WASTE_H
#define DEVCODEC_EVENT_WASTE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_WASTE_DUMPED_INFO {
    int32_t nChannelID;
    char szName[128];
    /* 4 + 128 = 132, and these 4 bytes bring dbPTS to 136, a multiple of 8. With packing at 4 the
       compiler wouldn't leave that gap by itself, so it has to be written out. */
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    /* Here the count stands before the points, in DEV_EVENT_GARBAGE_EXPOSURE_INFO after them. Copy
       such fields by name, not as one block. */
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved3[124];
    char szPresetName[64];
    int32_t nLevel;
    uint32_t nImageInfoNum;
    /* Brings the pointer below from 1484 to 1488, a multiple of 8. */
    uint8_t byReserved4[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved5[504];
} DEV_EVENT_WASTE_DUMPED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WASTE_DUMPED_INFO, 2000, pstuImageInfo, 1488);

/* The 200 objects lie inside the struct and take 200 * 692 = 138400 of its 143056 bytes. That is a
   heavy load for a thread's stack, and an assignment copies all of them, whatever nObjectNum says. */
typedef struct DEV_EVENT_GARBAGE_EXPOSURE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved5[4];
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved6[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nVehicleSpeed;
    double dbHeadingAngle;
    EventPosition stuPosition;
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    /* Test this for null even when nObjectNum isn't 0; stuObjects, being part of the struct, can
       still be read then. An object takes 2772 bytes in this form, so 200 of them come to 554400
       bytes outside the struct. */
    KZ_MSG_OBJECT_EX2* pstuObjectsEx2; /* nObjectNum, or null when memory was out */
    uint8_t byReserved7[2128];
} DEV_EVENT_GARBAGE_EXPOSURE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GARBAGE_EXPOSURE_INFO, 143056, pstuObjectsEx2, 140920);

/* As large as DEV_EVENT_GARBAGE_EXPOSURE_INFO, but laid out differently: szRuleName moves what
   follows by 128 bytes, so that pstuMosaicImage lies at 140952 and not at 140824. A cast from one
   to the other would compile and then read the wrong fields, and comparing sizes wouldn't reveal
   it. */
typedef struct DEV_EVENT_DUSTBIN_OVERFLOW_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint32_t nRuleID;
    char szRuleName[128];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved5[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved6[2024];
} DEV_EVENT_DUSTBIN_OVERFLOW_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DUSTBIN_OVERFLOW_INFO, 143056, stuPosition, 140984);

typedef struct DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t emClass; /* as in rules: see rule/list.h */
    uint32_t nRuleID;
    uint32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nPresetID;
    uint8_t byReserved1[4];
    /* Counts stuObjects, which has 128 places here, while other events in this header have 200 or
       64. Take the limit from the array itself; one borrowed from another event could run past the
       end or drop objects. */
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    /* The items lie in the struct itself, where the other events that use EventImageItem have a
       pointer to them. There is no separate array to keep alive, but also no room for more than
       32. */
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO, 99312, nImageNum, 98284);

typedef struct DEV_EVENT_DUSTBIN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    /* These are the larger objects, 2772 bytes each against 692 for KZ_MSG_OBJECT. The 64 take
       177408 bytes, nearly the whole struct. */
    KZ_MSG_OBJECT_EX2 stuObjects[64];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved[1020];
} DEV_EVENT_DUSTBIN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DUSTBIN_DETECTION_INFO, 178848, nImageNum, 177824);

/* Up to nObjectNum the fields lie as in DEV_EVENT_DUSTBIN_DETECTION_INFO. From stuObjects, at 220,
   the two part: the objects here are of the smaller type, so 64 of them take 44288 bytes, and each
   later field has another offset. */
typedef struct DEV_EVENT_DUSTBIN_RETREAT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    char szPresetName[64];
    uint32_t nViolationDuration;
    uint32_t nPictureType;
    char szSourceID[32];
    uint32_t nRuleId;
    char szRuleName[128];
    int32_t nAlarmType;
    /* nAlarmType ends at 44836, and these 4 bytes bring pstuImages to 44840, a multiple of 8. A
       new field may take their place but mustn't move the pointer. */
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved2[1004];
} DEV_EVENT_DUSTBIN_RETREAT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DUSTBIN_RETREAT_INFO, 45856, nImageNum, 44848);

typedef struct DEV_EVENT_WASTE_MIXED_INVEST_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleId;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint32_t nPresetID;
    char szPresetName[64];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    KZ_MSG_OBJECT stuObjects[64];
    char szSourceID[32];
    char szRuleName[128];
    /* Together with nViolationDuration this fills 44824 to 44832, where pstuImages begins on a
       multiple of 8. */
    uint8_t byReserved1[4];
    uint32_t nViolationDuration;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved2[500];
} DEV_EVENT_WASTE_MIXED_INVEST_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WASTE_MIXED_INVEST_INFO, 45344, nImageNum, 44840);

/* Another name for the same type, so a change to the struct above changes both events. The
   compiler can't tell them apart either: overloads for the two would clash, and only the event
   code says which one a record belongs to. */
typedef DEV_EVENT_WASTE_MIXED_INVEST_INFO DEV_EVENT_UNBROKEN_TRASH_BAG_INFO;

/* The offsets are those of DEV_EVENT_WASTE_MIXED_INVEST_INFO, but this is a type of its own, not
   another name for it. A pointer to one doesn't convert to the other without a cast, and a field
   added to one has to be added to the other by hand if they are to stay alike. */
typedef struct DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleId;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint32_t nPresetID;
    char szPresetName[64];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    KZ_MSG_OBJECT stuObjects[64];
    char szSourceID[32];
    char szRuleName[128];
    uint8_t byReserved1[4];
    uint32_t nViolationDuration;
    EventImageItem* pstuImages;
    /* Signed here, unsigned in DEV_EVENT_WASTE_MIXED_INVEST_INFO. Code shared by the two has to
       mind comparisons that mix signs. */
    int32_t nImageNum;
    uint8_t byReserved2[500];
} DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO, 45344, nImageNum, 44840);

/* stuExtension takes 1064 bytes near the front, so szName begins at 1072, while in the other
   events of this header it begins at 4 or 8. Code that expects the name near the start of a record
   doesn't work for this one. The struct has no fields for pictures. */
typedef struct NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    char szPresetName[64];
    char szSourceID[32];
    uint8_t byReserved[1024];
} NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO;
/* 45720 + 32 + 1024 = 46776; there is no pointer in the fields after the objects, so none of these
   bytes depend on its width. */
DEVCODEC_LAYOUT(NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO, 46776, szSourceID, 45720);

#pragma pack(pop)

#endif
