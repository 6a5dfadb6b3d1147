/* Recorded files, as a search for them and their lists give them back. */
#ifndef DEVCODEC_REQUEST_RECORD_FILE_H
#define DEVCODEC_REQUEST_RECORD_FILE_H

#include <devcodec/common.h>

/* Why a file was recorded, after its events and flags. */
enum RecordFileType {
    RECORD_FILE_REGULAR = 0,
    RECORD_FILE_ALARM = 1,  /* AlarmLocal, AlarmIPC */
    RECORD_FILE_MOTION = 2, /* VideoMotion */
    RECORD_FILE_MARKED = 3, /* any event, with flag 14 */
    RECORD_FILE_WHOLE = 4,  /* a whole file, whatever is in it */
    RECORD_FILE_EVENT = 5,  /* any other event */
    RECORD_FILE_POS = 19    /* Pos */
};

typedef struct RecordFileInfo {
    uint32_t nChannel;
    char szFileName[124];
    uint32_t nValueE; /* the values A to E are the device's own, and mean something only to it */
    uint32_t nSizeKB;
    DateTime stuStartTime;
    DateTime stuEndTime;
    uint32_t nValueD;
    uint32_t nValueC;
    uint8_t byRecordFileType; /* RecordFileType */
    uint8_t byFlagTwo;        /* flag 2 is set */
    uint8_t byValueA;
    uint8_t byValueB;
} RecordFileInfo;
DEVCODEC_LAYOUT(RecordFileInfo, 196, byValueB, 195);

typedef struct RecordFileInfoEx {
    RecordFileInfo stuInfo;
    uint8_t byReserved[4];
    uint32_t nEvents[256]; /* codes of intelligent events */
    uint32_t nEventCount;
    uint32_t nFlags[128];
    uint32_t nFlagCount;
    uint32_t nSourceKind; /* 0: the times are in stuInfo; 1: they are the real ones below */
    DateTime stuRealStartTime;
    DateTime stuRealEndTime;
} RecordFileInfoEx;
DEVCODEC_LAYOUT(RecordFileInfoEx, 1796, stuRealEndTime, 1772);

/* A recorded file as the device itself lists it. */
typedef struct RecordFileItem {
    int32_t nChannel;
    char szFilePath[260];
    DateTime stuStartTime;
    DateTime stuEndTime;
    char szVideoStream[8];
    uint32_t nCutLength;
    uint32_t nLength;
    uint32_t nHighLength;
    int32_t nUTCOffset;
    char szFileState[16];
    char szType[8];
    char szWorkDir[256];
} RecordFileItem;
DEVCODEC_LAYOUT(RecordFileItem, 616, szWorkDir, 360);

typedef struct NET_EMERGENCY_FILE_INFO_EXTERN {
    char szUid[32];
    char szUserName[32];
    char szVideoResolution[32];
    int32_t nVideoKeyEncryptionKeyIdsNum;
    char szVideoKeyEncryptionKeyIds[8][64]; /* of the keys that encipher the video */
    char szCaseCode[64];
    char szMd5[64];
    uint8_t byReserved[508];
} NET_EMERGENCY_FILE_INFO_EXTERN;
DEVCODEC_LAYOUT(NET_EMERGENCY_FILE_INFO_EXTERN, 1248, szMd5, 676);

/* A file that was recorded in an emergency, such as by a body camera. */
typedef struct NET_EMERGENCY_FILE_INFO {
    char szUniqueID[128];
    char szOriginalDeviceID[128]; /* the device that recorded it */
    int32_t emFormat;             /* 1 to 3; 0 unknown */
    int32_t emFileType;           /* 0 unknown, 1 dav, 2 mp4, 3 aac, 4 mp3, 5 jpg */
    char szFileName[260];
    char szFilePath[260];
    DateTime stuStartTime;
    DateTime stuEndTime;
    uint32_t nLength;
    DateTime stuStartTimeRealUTC;
    DateTime stuEndTimeRealUTC;
    int32_t emFlags[64]; /* 0 none, 1 timing, 2 event, 3 marked, 4 card, 5 tag, 6 restricted */
    uint8_t byReserved1[4];
    NET_EMERGENCY_FILE_INFO_EXTERN* pstuExtern;
    uint8_t byReserved2[16];
    char szRemark[64];
    uint8_t byReserved3[120];
} NET_EMERGENCY_FILE_INFO;
DEVCODEC_LAYOUT(NET_EMERGENCY_FILE_INFO, 1352, szRemark, 1168);

/* An alert that led to a recording. */
typedef struct CaseAlertInfo {
    uint32_t nAlertTime;
    int32_t nAlertLevel;
    char szAlertDataID[64];
    char szAlertAddress[256];
    char szAlertContent[256];
    char szAlertPerson[64];
    char szAlertTel[32];
    char szFileName[64];
    char szVideoKeyEncryptionKeyIds[8][64]; /* of the keys that encipher the video */
    int32_t nVideoKeyEncryptionKeyIdsNum;
    char szTerminalSn[64]; /* this and the next eight: as in CaseRecordInfo, with more room */
    char szUid[64];
    char szUserName[64];
    char szGroupId[64];
    char szVtrNumber[64];
    char szBopmNumber[64];
    char szCaseCode[64];
    char szCaseType[64];
    char szAdditionalInfo[64];
    uint8_t byReserved[444];
} CaseAlertInfo;
DEVCODEC_LAYOUT(CaseAlertInfo, 2280, szAdditionalInfo, 1772);

/* A recording that belongs to a case, on its way to a server. */
typedef struct CaseRecordInfo {
    char szTerminalSn[32];
    char szUid[32];
    char szUserName[32];
    char szGroupId[32];
    char szVtrNumber[32];
    char szBopmNumber[32];
    char szCaseCode[32];
    char szCaseType[32];
    char szAdditionalInfo[32];
    char szMd5[64];
    char szReserveA[256];
    char szReserveB[256];
    char szReserveC[256];
    uint32_t nRecordStartTime;
    uint32_t nEventTime;
    uint32_t nRecordStartUTC;
    uint32_t nRecordEndUTC;
    uint32_t nUploadStartUTC;
    uint32_t nUploadEndUTC;
    uint32_t nFileLength;
    uint32_t nRecNo;
    char szFileType[32];
    char szVideoResolution[32];
    char szRecordType[32];
    char szLocalPath[256];
    char szFtpUrl[256];
    char szUploadState[32];
    char szLongitude[32];
    char szLatitude[32];
    CaseAlertInfo* pstuAlert;
} CaseRecordInfo;
DEVCODEC_LAYOUT(CaseRecordInfo, 1864, pstuAlert, 1856);

#endif
