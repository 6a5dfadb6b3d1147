/* What models find in a picture: things that they have learnt, or that were described to them in words.
 *
 *   0x33f  AnythingDetect            DEV_EVENT_ANYTHING_DETECT_INFO
 *   0x4ba  VisionLangModelDetection  DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO
 *   0x4ee  VisionUnderstanding       DEV_EVENT_VISION_UNDERSTANDING_INFO */
#ifndef DEVCODEC_EVENT_VISION_MODEL_H
#define DEVCODEC_EVENT_VISION_MODEL_H

#include <devcodec/event/common.h>
#include <devcodec/listed_object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* Objects and pictures hang on pointers, each with its own count: nObjectNum goes with
   pstuObjects, nImageInfoNum with pstuImageInfo. Copying the struct copies only the addresses, so
   both copies then refer to the same arrays. */
typedef struct DEV_EVENT_ANYTHING_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    uint32_t nRuleID;
    uint32_t nPresetID;
    EventFileInfo stuFileInfo;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nObjectNum;
    AnythingObject* pstuObjects;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved[1012];
} DEV_EVENT_ANYTHING_DETECT_INFO;
/* nImageInfoNum lies at 1048, and 1048 + 4 + 1012 reserved bytes = 2064. The room for a new field
   has to come out of byReserved, or the size changes. */
DEVCODEC_LAYOUT(DEV_EVENT_ANYTHING_DETECT_INFO, 2064, nImageInfoNum, 1048);

/* The features of a picture or an object, in the event's binary data. */
typedef struct NET_FEATURE_VECTOR_INFO {
    /* Only the place and length stand here, so the record is of no use once the binary data is
       gone. Check the range against the size of that data before reading. */
    uint32_t nOffset;
    uint32_t nLength;
    char szFeatureVersion[32];
    int32_t bFeatureEnc; /* encrypted */
    uint8_t byReserved[252];
} NET_FEATURE_VECTOR_INFO;
DEVCODEC_LAYOUT(NET_FEATURE_VECTOR_INFO, 296, bFeatureEnc, 40);

typedef struct NET_VISION_LANG_MODEL_OBJECT {
    ShortRect stuBoundingBox;
    char szObjectType[32];
    uint32_t nObjectId;
    uint32_t nSimilarity;
    int32_t nAlarmStatus; /* -1 unknown */
    /* How many of the 8 places below are in use. The unused ones still count in the size: 56 + 8 *
       296 + 1024 = 3448. */
    int32_t nFeatureVectorNum;
    NET_FEATURE_VECTOR_INFO stuFeatureVectors[8];
    uint8_t byReserved[1024];
} NET_VISION_LANG_MODEL_OBJECT;
DEVCODEC_LAYOUT(NET_VISION_LANG_MODEL_OBJECT, 3448, stuFeatureVectors, 56);

/* Something that was described to the model in words. */
typedef struct DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nSequence;
    double dbPTS;
    uint32_t nFrameSequence;
    int32_t nAlarmId;
    char szAlgId[32];
    char szAlgName[128];
    uint32_t nRuleID;
    int32_t nFeatureVectorNum;
    NET_FEATURE_VECTOR_INFO stuFeatureVectors[8];
    ImageInfoWithPath stuImage; /* without szFilePath */
    uint8_t byReserved1[512];
    /* Counted by nObjectsNum. Each object brings its own feature vectors, apart from those of the
       event above. */
    NET_VISION_LANG_MODEL_OBJECT* pstuObjects;
    int32_t nObjectsNum;
    ShortRect stuOriginalBoundingBox;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nSecondEvaluation;
    char szAlgNameEx[256]; /* szAlgName with more room */
    uint8_t byReserved2[724];
} DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO, 5648, szAlgNameEx, 4668);

typedef struct NET_VISION_OBJECT_ATTRIBUTE {
    char szKey[128];
    char szValue[256];
    uint8_t byReserved[512];
} NET_VISION_OBJECT_ATTRIBUTE;
DEVCODEC_LAYOUT(NET_VISION_OBJECT_ATTRIBUTE, 896, szValue, 128);

typedef struct NET_VISION_UNDERSTANDING_OBJECT {
    char szName[260];
    /* At most 32 attributes fit. At 896 bytes each they take 28672 of the object's 29448 bytes,
       however few are in use. */
    int32_t nAttributeNum;
    NET_VISION_OBJECT_ATTRIBUTE stuAttributes[32];
    uint8_t byReserved[512];
} NET_VISION_UNDERSTANDING_OBJECT;
DEVCODEC_LAYOUT(NET_VISION_UNDERSTANDING_OBJECT, 29448, stuAttributes, 264);

/* The model's answer about a picture. */
typedef struct DEV_EVENT_VISION_UNDERSTANDING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    /* Not the DateTimeUtc of the other two events here, so code written for their times doesn't
       fit this member. */
    DateTimeUtc64 stuUTC;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint32_t nSequence;
    uint32_t nFrameSequence;
    int32_t nAlarmId;
    uint32_t nRuleID;
    char szAlgId[32];
    char szAlgName[128];
    double dbPTS;
    ShortRect stuOriginalBoundingBox;
    char szAlgResult[4096];
    int32_t nImageIndexInData;
    int32_t nObjectsNum;
    NET_VISION_UNDERSTANDING_OBJECT* pstuObjects;
    uint8_t byReserved[1008];
} DEV_EVENT_VISION_UNDERSTANDING_INFO;
/* The pointer takes 8 bytes: 5584 + 8 + 1008 = 6600. The numbers hold only where pointers are 64
   bits wide. */
DEVCODEC_LAYOUT(DEV_EVENT_VISION_UNDERSTANDING_INFO, 6600, pstuObjects, 5584);

#pragma pack(pop)

#endif
