/* Faces that a camera found, and faces that it recognised.
 *
 *   0x1a   FaceDetection    DEV_EVENT_FACE_DETECTION_INFO
 *   0x117  FaceRecognition  DEV_EVENT_FACE_RECOGNITION_INFO
 *
 * What a face looks like is told as in FaceDataInfo of devcodec/human.h. emDetectStatus: 0 unknown, else one
 * more than the device's number, 0 to 2. */
#ifndef DEVCODEC_EVENT_FACE_H
#define DEVCODEC_EVENT_FACE_H

#include <devcodec/candidate.h>
#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct FaceDetectFace {
    int32_t nObjectID;
    char szObjectType[128];
    int32_t nRelativeID; /* of the object that the face belongs to */
    Rect stuBoundingBox;
    Point stuCenter;
} FaceDetectFace;
DEVCODEC_LAYOUT(FaceDetectFace, 156, stuCenter, 152);

typedef struct NET_FACE_INFO_EX {
    uint32_t emGlass; /* 1 to 4 as the device sends it, 0 unknown */
    uint32_t emHat;   /* 1 to 7 as the device sends it, 0 unknown */
    uint32_t emMask;
    uint8_t byReserved[1020];
} NET_FACE_INFO_EX;
DEVCODEC_LAYOUT(NET_FACE_INFO_EX, 1032, emMask, 8);

typedef struct FaceFeatureAlarm {
    char szAlarmMode[64];
    uint8_t byReserved[256];
} FaceFeatureAlarm;
DEVCODEC_LAYOUT(FaceFeatureAlarm, 320, szAlarmMode, 0);

typedef struct FaceDetectionExtInfo {
    char szFilePath[256];
    char szEventUUID[40];
    uint64_t nEventUUID;
    char szSourceID[32];
    char szElevatorFloor[32];
    uint8_t byReserved[912];
} FaceDetectionExtInfo;
DEVCODEC_LAYOUT(FaceDetectionExtInfo, 1280, szElevatorFloor, 336);

/* emEye, emMouth, emMask, emBeard, nAttractive and emGlass are those of the last face that tells them. */
typedef struct DEV_EVENT_FACE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    char szAddress[260];
    uint32_t nCount;
    uint32_t emSex;
    int32_t nAge;
    uint32_t nFeatureNum;
    uint32_t emFeatures[32];
    int32_t nFacesNum;
    FaceDetectFace stuFaces[10];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved3[128];
    uint32_t emEye;
    uint32_t emMouth;
    uint32_t emMask;
    uint32_t emBeard;
    int32_t nAttractive;
    char szUID[32];
    uint8_t byReserved4[4];
    FeatureVectorInfo stuFeatureVector;
    uint8_t byReserved5[88];
    char szFeatureVersion[32];
    uint32_t emDetectStatus;
    int32_t nAngle[3]; /* 999 each when the device can't tell */
    uint32_t nFaceQuality;
    double dbSpeed;
    int32_t nFaceAlignScore;
    int32_t nFaceClarity;
    uint32_t bTemp;
    uint8_t byReserved6[4];
    double dbTemp;
    int32_t emTempUnit;
    uint32_t bIsOverTemp;
    uint32_t bIsUnderTemp;
    uint8_t byReserved7[132];
    char szCameraID[64];
    EventResolution stuResolution;
    uint32_t nOriginalWidth;
    uint32_t nOriginalHeight;
    uint32_t emGlass;
    uint32_t emHat; /* as in NET_FACE_INFO_EX */
    uint8_t byReserved8[4];
    uint32_t bRealUTC;
    uint8_t byReserved9[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved10[12];
    DateTimeUtc64 stuRealUTC64;
    DateTimeUtc64 stuUTC64;
    uint8_t byReserved11[928];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved12[4];
    FaceFeatureAlarm* pstuFeatureAlarm;
    uint32_t nFeatureAlarmNum;
    char szGMIDNumber[64]; /* how to check that nobody changed the face's data: this and the next two */
    char szFaceKeyVersion[8];
    char szFaceDataHmac[256];
    uint8_t byReserved13[4];
    FaceDetectionExtInfo* pstuExtInfo;
    GpsInfo* pstuGPS;                 /* null when the device sent none */
    NET_FACE_INFO_EX* pstuFaceInfoEx; /* one for each of stuFaces; may be null */
    uint8_t byReserved14[24];
} DEV_EVENT_FACE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_DETECTION_INFO, 5088, pstuFaceInfoEx, 5056);

typedef struct FaceRecognitionInfoEx {
    char szGMIDNumber[64];
    char szFaceKeyVersion[16];
    char szFaceDataHmac[256];
    char szCameraType[32];
    uint32_t bFaceFgeEnable;
    uint8_t byReserved[2012];
} FaceRecognitionInfoEx;
DEVCODEC_LAYOUT(FaceRecognitionInfoEx, 2384, bFaceFgeEnable, 368);

/* Whom the face resembles is told twice: stuCandidatesEx has more about the same persons. */
typedef struct DEV_EVENT_FACE_RECOGNITION_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nEventID;
    DateTimeUtc stuUTC;
    KZ_MSG_OBJECT stuObject;
    int32_t nCandidateNum;
    uint8_t byReserved1[4];
    FaceCandidate stuCandidates[50];
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved2[2];
    uint32_t bGlobalScene;
    PicInfo stuImageInfo;
    char szAddress[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[132];
    FaceDataInfo stuFaceData;
    uint8_t byReserved4[32];
    char szUID[32];
    FeatureVectorInfo stuFeatureVector;
    uint8_t byReserved5[88];
    char szFeatureVersion[32];
    uint32_t emDetectStatus;
    char szSourceID[32];
    char szPasserbyUID[32];
    char szPasserbyGroupID[64];
    char szPasserbyGroupName[128];
    uint8_t byReserved6[128];
    uint32_t nStayTime;
    GpsInfo stuCustomGPS;
    char szCameraID[64];
    EventResolution stuResolution;
    int32_t nPerFlag; /* -1 unknown */
    uint8_t byReserved7[360];
    int32_t nCandidateExNum;
    uint8_t byReserved8[4];
    FaceCandidateEx stuCandidatesEx[50];
    char szSerialUUID[22];
    uint8_t byReserved9[2];
    GpsInfo stuGPS; /* the same as stuCustomGPS */
    char szPresetName[64];
    uint32_t nPresetNumber;
    uint8_t byReserved10[260];
    char szPlateNumber[64];
    uint32_t bIsAlarm;
    uint32_t nStayEvent; /* this and the next: one more than the device's number; 0 when it gives none */
    uint32_t nWanderEvent;
    uint8_t byReserved11[1012];
    uint32_t bDuplicateRemove;
    uint32_t nAbTrainCondition;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    char szObjectUUID[48];
    uint8_t byReserved12[256];
    uint32_t nMode;
    ImageInfo stuThumImage;
    uint8_t byReserved13[52];
    ImageInfo stuHumanImage;
    uint8_t byReserved14[52];
    char szVideoPath[256];
    uint32_t bHighFrequencyAlarm; /* the person came too often */
    char szFrequencyAlarmName[32];
    uint8_t byReserved15[4];
    double dbPTS;
    char szSubCode[32];
    int32_t nRegionCode;
    DateTimeUtc stuRealUTC;
    char szEventUUID[40];
    uint64_t nEventUUID;
    uint32_t bRealUTC;
    int32_t nRecognitionType; /* -1 unknown */
    FaceRecognitionInfoEx* pstuInfoEx;
    DateTimeUtc64 stuRealUTC64;
    DateTimeUtc64 stuUTC64;
    uint8_t byReserved16[56];
} DEV_EVENT_FACE_RECOGNITION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_RECOGNITION_INFO, 465904, stuUTC64, 465808);

/* Two older layouts of the same event. The library's functions give the one above. */
typedef struct DEV_EVENT_FACE_RECOGNITION_INFO_V1 {
    int32_t nChannelID;
    char szName[128];
    int32_t nEventID;
    DateTimeUtc stuUTC;
    KZ_MSG_OBJECT stuObject;
    int32_t nCandidateNum;
    uint8_t byReserved1[4];
    FaceCandidateEx* pstuCandidates; /* all of them */
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved2[2];
    uint32_t bGlobalScene;
    PicInfo stuImageInfo;
    char szAddress[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[132];
    FaceDataInfo stuFaceData;
    uint8_t byReserved4[32];
    char szUID[32];
    FeatureVectorInfo stuFeatureVector;
    uint8_t byReserved5[88];
    char szFeatureVersion[32];
    uint32_t emDetectStatus;
    char szSourceID[32];
    char szPasserbyUID[32];
    char szPasserbyGroupID[64];
    char szPasserbyGroupName[128];
    uint8_t byReserved6[128];
    uint32_t nStayTime;
    GpsInfo stuCustomGPS;
    char szCameraID[64];
    EventResolution stuResolution;
    int32_t nPerFlag; /* -1 unknown */
    uint8_t byReserved7[360];
    char szSerialUUID[22];
    uint8_t byReserved8[2];
    GpsInfo stuGPS; /* the same as stuCustomGPS */
    char szPresetName[64];
    uint32_t nPresetNumber;
    uint8_t byReserved9[260];
    char szPlateNumber[64];
    uint32_t bIsAlarm;
    uint32_t nStayEvent; /* this and the next: one more than the device's number; 0 when it gives none */
    uint32_t nWanderEvent;
    uint8_t byReserved10[1012];
    uint32_t bDuplicateRemove;
    uint32_t nAbTrainCondition;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    char szObjectUUID[48];
    uint8_t byReserved11[256];
    uint32_t nMode;
    ImageInfo stuThumImage;
    uint8_t byReserved12[52];
    ImageInfo stuHumanImage;
    uint8_t byReserved13[52];
    char szVideoPath[256];
    uint32_t bHighFrequencyAlarm; /* the person came too often */
    char szFrequencyAlarmName[32];
    uint8_t byReserved14[4];
    double dbPTS;
    char szSubCode[32];
    int32_t nRegionCode;
    DateTimeUtc stuRealUTC;
    char szEventUUID[40];
    uint64_t nEventUUID;
    uint32_t bRealUTC;
    int32_t nRecognitionType; /* -1 unknown */
    FaceRecognitionInfoEx* pstuInfoEx;
    DateTimeUtc64 stuRealUTC64;
    DateTimeUtc64 stuUTC64;
    uint8_t byReserved15[56];
} DEV_EVENT_FACE_RECOGNITION_INFO_V1;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_RECOGNITION_INFO_V1, 13904, stuUTC64, 13808);

typedef struct DEV_EVENT_FACE_RECOGNITION_INFO_V2 {
    int32_t nChannelID;
    char szName[128];
    int32_t nEventID;
    DateTimeUtc stuUTC;
    int32_t nCandidateNum;
    FaceCandidateEx* pstuCandidates;
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved[10244];
} DEV_EVENT_FACE_RECOGNITION_INFO_V2;
DEVCODEC_LAYOUT(DEV_EVENT_FACE_RECOGNITION_INFO_V2, 11120, stuObject, 184);

#pragma pack(pop)

#endif
