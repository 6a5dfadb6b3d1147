/* Algorithms that are loaded onto a device, and tasks that are put together of them.
 *
 *   0x39d  OpenIntelli             DEV_EVENT_OPEN_INTELLI_INFO
 *   0x4c2  TargetProportion        NET_DEV_EVENT_TARGET_PROPORTION_INFO
 *   0x4c3  OpenAlgArrange          NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO
 *   0x4c9  IntelliTaskCustomEvent  DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO
 *
 * An OpenIntelli event brings the event of a rule with it, in pstuOpenData. The type of the rule tells its
 * structure. For CrossLineDetection, CrossRegionDetection, StayDetection, WanderDetection, AnythingDetect,
 * GenealAttitude, TargetProportion and OpenAlgArrange it is that of the event of the same name, and for the
 * others:
 *
 *   ObjectNumDetection  DEV_EVENT_OBJECT_NUM_DETECTION_INFO
 *   CrossLineStat       NET_DEV_EVENT_CROSSLINE_STAT_INFO
 *   RegionNumStat       NET_DEV_EVENT_REGIONNUM_STAT_INFO
 *   AudioMutation       NET_DEV_EVENT_AUDIO_MUTATION_INFO
 *   AudioSample         NET_DEV_EVENT_AUDIO_SAMPLE_INFO
 *
 * Its channel and its action are 0: those of the event around it count. */
#ifndef DEVCODEC_EVENT_OPEN_ALGORITHM_H
#define DEVCODEC_EVENT_OPEN_ALGORITHM_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct OpenIntelliAttributeInfo {
    char szAttrTypeName[128];
    char szAttrValueName[128];
} OpenIntelliAttributeInfo;
DEVCODEC_LAYOUT(OpenIntelliAttributeInfo, 256, szAttrValueName, 128);

typedef struct OpenIntelliObjectInfo {
    int32_t nObjectId;
    Rect stuBoundingBox;
    char szObjectTypeName[128];
    int32_t nAttributeNum;
    OpenIntelliAttributeInfo stuAttributes[128];
} OpenIntelliObjectInfo;
DEVCODEC_LAYOUT(OpenIntelliObjectInfo, 32920, stuAttributes, 152);

typedef struct DEV_EVENT_OPEN_INTELLI_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szOpenCode[32];
    char szOpenName[128];
    char szRuleType[32];
    void* pstuOpenData; /* null for a type that the library doesn't know */
    int32_t nObjectNum;
    OpenIntelliObjectInfo stuObjects[100];
    int32_t nAlarmId;
    uint8_t byReserved1[512];
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
    char szCameraID[64];
    uint8_t byReserved2[472];
} DEV_EVENT_OPEN_INTELLI_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OPEN_INTELLI_INFO, 3293752, szCameraID, 3293216);

/* Objects of one kind were counted. */
typedef struct DEV_EVENT_OBJECT_NUM_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint32_t nAreaID;
    uint32_t nPresetID;
    int32_t nNumber;
    SCENE_IMAGE_INFO_EX stuImage;
    int32_t nThreshold;
    int32_t nProjectEventType; /* the project's number for the event */
    int32_t nBlackBucketNum;
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    int32_t nMaterialBagNum;
    uint8_t byReserved[628];
} DEV_EVENT_OBJECT_NUM_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OBJECT_NUM_DETECTION_INFO, 2032, nMaterialBagNum, 1400);

typedef struct StatAttrMapInfo {
    int32_t nAttrTypeID;
    int32_t nValueID;
    char szAttrType[32];
    char szValue[32];
    uint8_t byReserved[128];
} StatAttrMapInfo;
DEVCODEC_LAYOUT(StatAttrMapInfo, 200, szValue, 40);

/* How many objects have these attributes. */
typedef struct StatAttributeInfo {
    int32_t nNumber;
    int32_t nAttrMapNum;
    StatAttrMapInfo stuAttrMap[20];
    uint8_t byReserved[128];
} StatAttributeInfo;
DEVCODEC_LAYOUT(StatAttributeInfo, 4136, stuAttrMap, 8);

/* How many objects are of this type. */
typedef struct StatDetailInfo {
    char szType[32];
    int32_t nTypeID;
    int32_t nNumber;
    StatAttributeInfo stuAttributes[1024];
    int32_t nAttributeNum;
    uint8_t byReserved[124];
} StatDetailInfo;
DEVCODEC_LAYOUT(StatDetailInfo, 4235432, nAttributeNum, 4235304);

/* Objects that crossed a line, or that are in a region. */
typedef struct NET_DEV_EVENT_CROSSLINE_STAT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nUTCMS;
    uint32_t nRuleID;
    uint32_t nAreaID;
    uint32_t emDirection; /* 0 unknown, 1 left to right, 2 right to left, 3 both */
    int32_t nNumber;
    int32_t nStatDetailNum;
    StatDetailInfo stuStatDetails[16];
    uint8_t byReserved[1024];
} NET_DEV_EVENT_CROSSLINE_STAT_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CROSSLINE_STAT_INFO, 67769224, stuStatDetails, 1288);

typedef NET_DEV_EVENT_CROSSLINE_STAT_INFO NET_DEV_EVENT_REGIONNUM_STAT_INFO;

/* A sudden sound. */
typedef struct NET_DEV_EVENT_AUDIO_MUTATION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szSoundName[32];
    DateTime stuStartTime;
    uint32_t nACK;
    int32_t nGroupID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t emType; /* 0 unknown, 1 cry, 2 alarm, 3 gunshot, 4 explosion, 5 scream, 6 breaking glass */
    float fMaxEnergyValue;
    float fMinEnergyValue;
    float fAverageEnergyValue;
    uint8_t byReserved[1008];
} NET_DEV_EVENT_AUDIO_MUTATION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_AUDIO_MUTATION_INFO, 2208, fAverageEnergyValue, 1196);

/* Where a recorded sound can be heard and fetched. */
typedef struct NET_DEV_EVENT_AUDIO_SAMPLE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    uint32_t nEventID;
    DateTime stuStartTime;
    DateTime stuEndTime;
    char szAudioRtsp[128];
    char szAudioDownload[128];
    uint8_t byReserved[1028];
} NET_DEV_EVENT_AUDIO_SAMPLE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_AUDIO_SAMPLE_INFO, 2408, szAudioDownload, 1252);

/* Objects take a part of the picture. */
typedef struct NET_DEV_EVENT_TARGET_PROPORTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    float fRatio;
    uint32_t nLevel;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    ImageInfoWithPath stuSceneImage; /* only nIndexInData */
    uint8_t byReserved1[512];
    double dbPTS;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_TARGET_PROPORTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_TARGET_PROPORTION_INFO, 357912, dbPTS, 356880);

/* What several algorithms found together. */
typedef struct NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    ImageInfoWithPath stuSceneImage; /* only nIndexInData */
    uint8_t byReserved1[512];
    double dbPTS;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO, 357904, dbPTS, 356872);

typedef struct NET_INTELLI_TASK_NODE_DETAIL {
    char szName[256];
    int32_t bOccur;
    uint8_t byReserved[1020];
} NET_INTELLI_TASK_NODE_DETAIL;
DEVCODEC_LAYOUT(NET_INTELLI_TASK_NODE_DETAIL, 1280, bOccur, 256);

/* One step of a task, and the event that belongs to it. */
typedef struct NET_INTELLI_TASK_LINK_NODE {
    char szClass[64];
    char szCode[64];
    uint64_t nEventUUID;
    uint32_t nUTC;
    int32_t nSceneImageIndexInData;
    uint32_t nChannel;
    uint8_t byReserved1[4];
    NET_INTELLI_TASK_NODE_DETAIL* pstuDetail;
    uint8_t byReserved2[248];
} NET_INTELLI_TASK_LINK_NODE;
DEVCODEC_LAYOUT(NET_INTELLI_TASK_LINK_NODE, 408, pstuDetail, 152);

typedef struct DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nAlarmID;
    char szName[128];
    char szFlowID[64];
    NET_INTELLI_TASK_LINK_NODE stuLinkNodes[32];
    int32_t nLinkNodeNum;
    uint8_t byReserved1[4];
    char szFlowName[256];
    uint8_t byReserved2[512];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[1020];
} DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INTELLI_TASK_CUSTOM_EVENT_INFO, 16168, nImageInfoNum, 15144);

#pragma pack(pop)

#endif
