/* Results of video diagnosis, and what was found of each fault that was looked for. */
#ifndef DEVCODEC_REQUEST_DIAGNOSIS_H
#define DEVCODEC_REQUEST_DIAGNOSIS_H

#include <devcodec/common.h>

/* A text in your own memory. */
typedef struct DiagnosisText {
    uint32_t dwSize;
    uint8_t byReserved1[4];
    char* pszText;
    uint32_t nLength; /* bytes that there is room for, with the NUL */
    uint8_t byReserved2[4];
} DiagnosisText;
DEVCODEC_LAYOUT(DiagnosisText, 24, nLength, 16);

/* emFailedCause: 1 Disconnect, 2 ChannelNotExist, 3 LoginOverTime, 4 NoVideo, 5 NoRight,
 * 6 PlatformLoginFailed, 7 PlatformDisconnect, 8 GetStreamOverTime, 9 NoEnoughStream, 10 DecodeStreamFailed,
 * 11 OffLine, 12 any other, 13 NotSD, 14 RtspProcessFailed, 15 PlayFailed, 16 SnapFailed,
 * 17 FullChannelLinks, 18 LicenseError, 19 AuthorizationError. */
typedef struct DiagnosisResultRecord {
    uint32_t dwSize;
    int32_t nChannel;
    DiagnosisText stuProject;
    DiagnosisText stuTask;
    DiagnosisText stuProfile;
    DiagnosisText stuDevice;
    DateTime stuStartTime;
    DateTime stuEndTime;
    int32_t nVideoChannel;
    int32_t emVideoStream; /* 0 unknown, 1 Main, 2 Extra1, 3 Extra2, 4 Extra3, 5 Snapshot, 6 Object, 7 Auto,
                            * 8 Preview, 9 None */
    int32_t emResultType;  /* 0 on a tour, 1 in real time, 2 otherwise */
    int32_t bSuccessed;
    int32_t emFailedCause;
    char szFailedCause[64]; /* the device's own word */
    char szResultAddress[128];
    int32_t nFrameRate;
    int32_t nFrameWidth;
    int32_t nFrameHeight;
    int32_t nBackPicNum;
    char szBackPicAddresses[8][128];
    char szResultAddressEx[256]; /* szResultAddress, with more room */
    DateTime stuStreamStartTime;
    DateTime stuStreamEndTime;
    uint8_t byReserved[4];
} DiagnosisResultRecord;
DEVCODEC_LAYOUT(DiagnosisResultRecord, 1712, stuStreamEndTime, 1684);

/* States: 1 normal, 2 warning, 3 abnormal; 0 unknown */

typedef struct DiagnosisStateDetail {
    uint32_t dwSize;
    int32_t nValue;
    int32_t emState;
    int32_t nDuration;
    char szPicUrl[256];
} DiagnosisStateDetail;
DEVCODEC_LAYOUT(DiagnosisStateDetail, 272, szPicUrl, 16);

typedef struct DiagnosisStateDetailNoValue {
    uint32_t dwSize;
    int32_t emState;
    int32_t nDuration;
    char szPicUrl[256];
} DiagnosisStateDetailNoValue;
DEVCODEC_LAYOUT(DiagnosisStateDetailNoValue, 268, szPicUrl, 12);

typedef struct DiagnosisStreamDetail {
    uint32_t dwSize;
    int32_t nSignal;
    int32_t nStream;
    int32_t nIFrame;
} DiagnosisStreamDetail;
DEVCODEC_LAYOUT(DiagnosisStreamDetail, 16, nIFrame, 12);

/* 1 normal, 2 doesn't obey, 3 doesn't move, 4 wasn't looked at; 0 unknown */
typedef struct DiagnosisPtzDetail {
    uint32_t dwSize;
    int32_t emUp;
    int32_t emDown;
    int32_t emLeft;
    int32_t emRight;
    int32_t emZoomWide;
    int32_t emZoomTele;
} DiagnosisPtzDetail;
DEVCODEC_LAYOUT(DiagnosisPtzDetail, 28, emZoomTele, 24);

typedef struct DiagnosisAlgorithmDetail {
    uint32_t dwSize;
    int32_t bFaceAlgorithm;
    int32_t nFaceAlgorithmValue;
    int32_t bHumanBodyAlgorithm;
    int32_t nHumanBodyAlgorithmValue;
    int32_t bVehicleAlgorithm;
    int32_t nVehicleAlgorithmValue;
    int32_t bPlateNumAlgorithm;
    int32_t nPlateNumAlgorithmValue;
} DiagnosisAlgorithmDetail;
DEVCODEC_LAYOUT(DiagnosisAlgorithmDetail, 36, nPlateNumAlgorithmValue, 32);

#endif
