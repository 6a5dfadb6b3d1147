/* Recorded pictures of faces that were recognized, as a search for them gives them back. */
#ifndef DEVCODEC_REQUEST_MEDIA_FILE_H
#define DEVCODEC_REQUEST_MEDIA_FILE_H

#include <devcodec/candidate.h>
#include <devcodec/object.h>

#pragma pack(push, 4)

typedef struct MediaFilePicture {
    uint32_t dwSize;
    uint32_t dwFileLenth;
    char szFilePath[260];
} MediaFilePicture;
DEVCODEC_LAYOUT(MediaFilePicture, 268, szFilePath, 8);

typedef struct MediaFilePictures {
    uint32_t dwSize;
    int32_t nFileCount;
    MediaFilePicture stFiles[48];
} MediaFilePictures;
DEVCODEC_LAYOUT(MediaFilePictures, 12872, stFiles, 8);

/* Words as in FaceAttributesLite of devcodec/non_motor.h. */
typedef struct FaceInfoObject {
    HumanImageBrief stuImageInfo;
    int32_t emSex;
    uint32_t nAge;
    int32_t emEmotion;
    int32_t emEye;
    int32_t emMouth;
    int32_t emMask;
    int32_t emBeard;
    int32_t nAttractive;
} FaceInfoObject;
DEVCODEC_LAYOUT(FaceInfoObject, 304, nAttractive, 300);

typedef struct MediaFileFaceRecognition {
    int32_t bGlobalScenePic; /* stGlobalScenePic counts */
    MediaFilePicture stGlobalScenePic;
    MediaFilePicture stObjectPic;
    KZ_MSG_OBJECT stuObject;
    int32_t nCandidateNum; /* of all three arrays */
    FaceInfoObject stuFaceInfoObject;
    int32_t bUseCandidatesEx; /* stuCandidatesEx counts, not stuCandidates */
    FaceCandidate stuCandidates[50];
    MediaFilePictures stuCandidatesPic[50];
    FaceCandidateEx stuCandidatesEx[50];
    DateTime stTime;
    char szAddress[260];
    int32_t nChannelId;
    Point stuFaceCenter;
    int32_t bRealUTC; /* the next two times count */
    int32_t nRecNo;
    DateTime stuStartTimeRealUTC;
    DateTime stuEndTimeRealUTC;
    uint8_t byReserved[9828];
} MediaFileFaceRecognition;
DEVCODEC_LAYOUT(MediaFileFaceRecognition, 1107320, stuEndTimeRealUTC, 1097468);

typedef struct MediaFileResult {
    uint32_t dwSize;
    int32_t nRetNum;
    MediaFileFaceRecognition* pstuMediaFileInfo;
} MediaFileResult;
DEVCODEC_LAYOUT(MediaFileResult, 16, pstuMediaFileInfo, 8);

#pragma pack(pop)

#endif
