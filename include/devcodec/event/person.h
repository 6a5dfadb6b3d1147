/* Persons that a camera saw: what they look like and wear, the ways they went, and who holds a fuel nozzle.
 *
 *   0x175  PersonFeature       DEV_EVENT_PERSON_FEATURE_INFO
 *   0x176  NonMotorFeature     DEV_EVENT_NON_MOTOR_FEATURE_INFO
 *   0x215  HumanTrait          DEV_EVENT_HUMAN_TRAIT_INFO
 *   0x216  KuHeadDetection     DEV_EVENT_KU_HEAD_DETECTION_INFO
 *   0x45d  RefuelingGunPerson  DEV_EVENT_REFUELING_GUN_PERSON_INFO
 *   0x4a5  PersonSpaceTrack    DEV_EVENT_PERSON_SPACE_TRACK_INFO */
#ifndef DEVCODEC_EVENT_PERSON_H
#define DEVCODEC_EVENT_PERSON_H

#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/listed_object.h>
#include <devcodec/non_motor.h>
#include <devcodec/person.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/statistics.h>

#pragma pack(push, 4)

/* Somebody on foot. Numbers from byAge to byGlasses are the device's own. */
typedef struct DEV_EVENT_PERSON_FEATURE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nAction;
    char szFilePath[260];
    int32_t emSex; /* 0 unknown, 1 male, 2 female */
    uint8_t byAge;
    uint8_t byCall;
    uint8_t byHat;
    uint8_t byBag;
    uint8_t byUmbrella;
    uint8_t byGlasses;
    uint8_t byReserved2[2];
    int32_t emEmotion; /* as emFeatures in devcodec/human.h */
    int32_t nUpperBodyColor[4];
    int32_t nLowerBodyColor[4];
    uint8_t byReserved3[256];
    Rect stuBoundingBox;
    char szImageFilePath[260];
    int32_t nImageWidth;
    int32_t nImageHeight;
    uint8_t byReserved4[256];
    int32_t nRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved5[1024];
} DEV_EVENT_PERSON_FEATURE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSON_FEATURE_INFO, 2368, dwSnapFlags, 1340);

/* Somebody who rides. */
typedef struct DEV_EVENT_NON_MOTOR_FEATURE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nAction;
    char szFilePath[260];
    char szPlateNumber[32];
    int32_t emSex; /* this and what follows as in DEV_EVENT_PERSON_FEATURE_INFO */
    uint8_t byAge;
    uint8_t byCall;
    uint8_t byHat;
    uint8_t byBag;
    uint8_t byUmbrella;
    uint8_t byGlasses;
    uint8_t byReserved2[2];
    int32_t emEmotion;
    int32_t nUpperBodyColor[4];
    int32_t nLowerBodyColor[4];
    uint8_t byReserved3[256];
    Rect stuBoundingBox;
    char szImageFilePath[260];
    int32_t nImageWidth;
    int32_t nImageHeight;
    uint8_t byReserved4[256];
    int32_t nRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved5[1024];
} DEV_EVENT_NON_MOTOR_FEATURE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NON_MOTOR_FEATURE_INFO, 2400, dwSnapFlags, 1372);

/* A place where the person was captured. */
typedef struct ObjTraceRect {
    int16_t nOriginalBoundingBox[4];
    double dbObjCaptureTime;
    uint8_t byReserved[96];
} ObjTraceRect;
DEVCODEC_LAYOUT(ObjTraceRect, 112, dbObjCaptureTime, 8);

typedef struct PortraitGatherInfo {
    uint32_t nInOutStatus;
    int32_t nObjTraceRectNum;
    ObjTraceRect stuObjTraceRects[64];
    uint8_t byReserved[256];
} PortraitGatherInfo;
DEVCODEC_LAYOUT(PortraitGatherInfo, 7432, stuObjTraceRects, 8);

/* Somebody with body and face. A second body may come along with the face.
 *
 * emCompliantDetails is what somebody wears as he should: 0 unknown, 1 mask, 2 helmet, 3 vest, 4 glasses, 5
 * the coat's colour, 6 the trousers' colour. emFeatureVersion and its like are numbered as in
 * devcodec/non_motor.h. */
typedef struct DEV_EVENT_HUMAN_TRAIT_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nEventID;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    uint32_t emClass;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    ImageInfo stuHumanImage;
    uint8_t byReserved1[52];
    ImageInfo stuFaceImage;
    uint8_t byReserved2[52];
    uint32_t emDetectObject; /* one more than the device's number, 0 to 2; 0 when it gives none */
    HumanAttributesInfo stuHumanAttributes;
    ImageInfo stuSceneImage;
    uint8_t byReserved3[52];
    FaceAttributesInfo stuFaceAttributes;
    ImageInfo stuFaceSceneImage;
    uint8_t byReserved4[52];
    char szEventLongID[52];
    uint8_t byReserved5[80];
    char szAdditionalCode[36];
    uint8_t byReserved6[32];
    FeatureVectorInfo stuFeatureVector;
    uint32_t emFeatureVersion;
    FeatureVectorInfo stuFaceFeatureVector;
    uint32_t emFaceFeatureVersion;
    uint32_t nCompliantMark;
    int32_t nCompliantDetailsNum;
    uint32_t emCompliantDetails[32];
    int32_t nHumanPostureTypeNum;
    uint32_t emHumanPostureTypes[32]; /* 0 unknown, 1 that of the body along with the face */
    ImageInfo stuAlongWithFaceHumanImage;
    uint8_t byReserved7[52];
    ImageInfo stuAlongWithFaceHumanSceneImage;
    uint8_t byReserved8[52];
    HumanAttributesInfo stuAlongWithFaceHumanAttributes;
    uint32_t bCompliantMode; /* the device sent nCompliantMode */
    FeatureVectorInfo stuAlongWithFaceHumanFeatureVector;
    uint32_t emAlongWithFaceHumanFeatureVersion;
    uint32_t nCompliantMode;
    uint32_t nAlarmCompliance;
    uint32_t nStartSequence;
    uint32_t nEndSequence;
    uint32_t nImageLightType; /* 0 or 1 */
    HumanAttributesInfoEx stuHumanAttributesEx;
    HumanAttributesInfoEx stuAlongWithFaceHumanAttributesEx;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    char szObjectUUID[48];
    char szFeatureVersion[32];
    char szFaceFeatureVersion[32];
    char szAlongWithFaceHumanFeatureVersion[32];
    uint8_t byReserved9[4];
    uint32_t bRealUTC;
    uint8_t byReserved10[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved11[1020];
    char szSerialUUID[22];
    uint8_t byReserved12[2];
    NET_IMAGE_INFO_EX3* pstuImagesEx; /* nImageNum too, but null when there is no memory for them */
    uint32_t nDetectMode;
    int32_t nStaffType;
    char szRoomId[8];
    int64_t nUniqueID;
    PortraitGatherInfo* pstuPortraitGather; /* null, like the statistics, when the device sent none */
    uint32_t nDirectionStatsResult;
    uint32_t nObjectID;
    char szEventUUID[40];
    uint64_t nEventUUID;
    char szSourceID[32];
    char szGMIDNumber[64];
    char szFaceKeyVersion[16];
    char szFaceDataHmac[256];
    EventVideoStatSummary* pstuVideoStatSummary;
    char szCameraType[32];
    char szEventUUIDStr[32];
    uint8_t byReserved13[320];
} DEV_EVENT_HUMAN_TRAIT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HUMAN_TRAIT_INFO, 14744, szEventUUIDStr, 14392);

typedef struct DEV_EVENT_KU_HEAD_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved[1024];
} DEV_EVENT_KU_HEAD_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_KU_HEAD_DETECTION_INFO, 1208, nEventID, 180);

typedef struct PersonSpaceTrackCandidate {
    PersonInfoEx stuPerson;
    int32_t nSimilarity;
    uint8_t byReserved[1020];
} PersonSpaceTrackCandidate;
DEVCODEC_LAYOUT(PersonSpaceTrackCandidate, 5736, nSimilarity, 4712);

/* A camera that sees the person now. */
typedef struct PersonSpaceTrackChannel {
    char szChannelCode[32];
    int32_t nCameraId;
    int32_t nObjectID;
    uint8_t byReserved[16];
} PersonSpaceTrackChannel;
DEVCODEC_LAYOUT(PersonSpaceTrackChannel, 56, nObjectID, 36);

typedef struct PersonSpaceTrackObject {
    int32_t nObjectID;
    int32_t nFusionId;
    double dbTrackPoint[3]; /* on the map */
    int32_t nCameraId;
    int32_t nCandidateNum;
    PersonSpaceTrackCandidate stuCandidates[4];
    ImageInfo stuFaceImage;
    uint8_t byReserved1[52];
    ImageInfo stuHumanImage;
    uint8_t byReserved2[52];
    char szChannelCode[32];
    DateTime stuTime; /* UTC */
    int32_t nActionType;
    int32_t nActiveChannelNum;
    PersonSpaceTrackChannel stuActiveChannels[16];
    uint8_t byReserved3[120];
} PersonSpaceTrackObject;
DEVCODEC_LAYOUT(PersonSpaceTrackObject, 24208, stuActiveChannels, 23192);

/* The ways of persons on a map, put together from what several cameras see. */
typedef struct DEV_EVENT_PERSON_SPACE_TRACK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nMapID;
    char szName[128];
    PersonSpaceTrackObject stuObjects[8];
    int32_t nObjectNum; /* as the device counts them, at most 8 */
    uint8_t byReserved[1020];
} DEV_EVENT_PERSON_SPACE_TRACK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSON_SPACE_TRACK_INFO, 195928, nObjectNum, 194904);

typedef struct DEV_EVENT_REFUELING_GUN_PERSON_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    int64_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    LivestockObjectInfo stuObjects[8];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szUserName[32];
    uint32_t nPresetID;
    int32_t nType;
    int32_t nSex;
    int32_t nAgeSeg;
    uint8_t byReserved[1028];
} DEV_EVENT_REFUELING_GUN_PERSON_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_REFUELING_GUN_PERSON_INFO, 17952, nAgeSeg, 16920);

#pragma pack(pop)

#endif
