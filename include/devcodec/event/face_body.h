/* Persons who were seen with face and body, and the features that were drawn from faces.
 *
 *   0x276  FeatureAbstract  DEV_EVENT_FEATURE_ABSTRACT_INFO (only as the result of an analysis task)
 *   0x281  FaceBodyDetect   DEV_EVENT_FACE_BODY_DETECT_INFO
 *   0x282  FaceBodyAnalyse  DEV_EVENT_FACE_BODY_ANALYSE_INFO */
#ifndef DEVCODEC_EVENT_FACE_BODY_H
#define DEVCODEC_EVENT_FACE_BODY_H

#include <devcodec/candidate.h>
#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/listed_object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct FaceFeatureInfo {
    char szFeatureVersion[32];
    int32_t emFeatureErrCode; /* 0 to 25 as the device sends it; 1 unknown */
    uint32_t nOffset;         /* of the feature in the attachment */
    uint32_t nLength;
    uint8_t byReserved1[120];
    int32_t nAngle[3]; /* pitch, yaw and roll of the face; 999 unknown */
    uint32_t nFaceQuality;
    int32_t nFaceAlignScore; /* -1 unknown */
    uint8_t byReserved2[1004];
} FaceFeatureInfo;
DEVCODEC_LAYOUT(FaceFeatureInfo, 1188, nFaceAlignScore, 180);

typedef struct DEV_EVENT_FEATURE_ABSTRACT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    int32_t emClass;
    int32_t nFeatureVectorNum;
    FaceFeatureInfo stuFeatureVectors[10];
    uint8_t byReserved[1024];
} DEV_EVENT_FEATURE_ABSTRACT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FEATURE_ABSTRACT_INFO, 12920, stuFeatureVectors, 16);

typedef struct DEV_EVENT_FACE_BODY_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t emClass;
    uint32_t nEventID;
    uint32_t nObjectID;
    uint32_t nRuleID;
    uint32_t nSequence;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    FaceBodyFaceAttributes stuFaceAttributes;
    FaceBodyHumanAttributes stuHumanAttributes;
    ImageInfoWithPath stuBodyImage;
    uint8_t byReserved2[248];
    ImageInfoWithPath stuFaceImage;
    uint8_t byReserved3[248];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved4[248];
    FaceBodyObject stuFaceObject;
    uint8_t byReserved5[1024];
    FaceBodyObject stuHumanObject;
    uint8_t byReserved6[1024];
} DEV_EVENT_FACE_BODY_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_BODY_DETECT_INFO, 6424, stuHumanObject, 5232);

/* The same with the persons of a database whom the face may belong to. */
typedef struct DEV_EVENT_FACE_BODY_ANALYSE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t emClass;
    uint32_t nEventID;
    uint32_t nObjectID;
    uint32_t nRuleID;
    uint32_t nSequence;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    FaceBodyFaceAttributes stuFaceAttributes;
    FaceBodyHumanAttributes stuHumanAttributes;
    ImageInfoWithPath stuBodyImage;
    uint8_t byReserved2[248];
    ImageInfoWithPath stuFaceImage;
    uint8_t byReserved3[248];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved4[248];
    FaceBodyObject stuFaceObject;
    uint8_t byReserved5[1024];
    FaceBodyObject stuHumanObject;
    uint8_t byReserved6[1024];
    FaceCandidateEx stuCandidates[50];
    int32_t nCandidateNum;
    uint8_t byReserved7[4];
} DEV_EVENT_FACE_BODY_ANALYSE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_BODY_ANALYSE_INFO, 325232, nCandidateNum, 325224);

#pragma pack(pop)

#endif
