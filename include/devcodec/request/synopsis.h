/* What the requests about video synopsis exchange: the files that are condensed, how, and what came of it. */
#ifndef DEVCODEC_REQUEST_SYNOPSIS_H
#define DEVCODEC_REQUEST_SYNOPSIS_H

#include <devcodec/object.h>
#include <devcodec/synopsis.h>

/* A line of a known length, by which the device learns how large things are. */
typedef struct SynopsisStaffLine {
    Point stuStart;
    Point stuEnd;
    float fLength;
    uint32_t emType; /* 1 horizontal, 2 vertical, 3 any, 4 cross; others are the device's own numbers */
} SynopsisStaffLine;
DEVCODEC_LAYOUT(SynopsisStaffLine, 16, emType, 12);

typedef struct SynopsisCalibrateArea {
    uint8_t byReserved[88];
    int32_t nPointNum;
    Point stuPoints[20];
    int32_t nStaffNum;
    SynopsisStaffLine stuStaffs[20];
    uint32_t emType; /* 1 ground, 2 horizontal, 3 vertical, 4 any */
} SynopsisCalibrateArea;
DEVCODEC_LAYOUT(SynopsisCalibrateArea, 500, emType, 496);

typedef struct SynopsisGlobalInfo {
    uint32_t dwSize;
    char szSceneType[16];
    uint8_t byReserved[324];
    uint32_t dwCalibrateAreaNum;
    SynopsisCalibrateArea stuCalibrateAreas[10];
    int32_t nJitter;
    uint32_t bDejitter;
    uint32_t bLongSceneType; /* the type is in szLongSceneType */
    char szLongSceneType[128];
} SynopsisGlobalInfo;
DEVCODEC_LAYOUT(SynopsisGlobalInfo, 5488, szLongSceneType, 5360);

typedef struct SynopsisExcludeRegion {
    int32_t nPointNum;
    Point stuPoints[20];
} SynopsisExcludeRegion;
DEVCODEC_LAYOUT(SynopsisExcludeRegion, 84, stuPoints, 4);

typedef struct SynopsisModuleInfo {
    uint32_t dwSize;
    uint8_t bySensitivity;
    uint8_t byReserved[3];
    int32_t nDetectPointNum;
    Point stuDetectPoints[16];
    int32_t nExcludeRegionNum;
    SynopsisExcludeRegion stuExcludeRegions[10];
} SynopsisModuleInfo;
DEVCODEC_LAYOUT(SynopsisModuleInfo, 920, stuExcludeRegions, 80);

/* The times and the size are only told by devices. */
typedef struct SynopsisLocalFile {
    uint32_t dwSize;
    char szFilePath[260];
    DateTime stuStartTime;
    DateTime stuEndTime;
    uint32_t dwFileSize;
} SynopsisLocalFile;
DEVCODEC_LAYOUT(SynopsisLocalFile, 316, dwFileSize, 312);

typedef struct SynopsisRemoteFile {
    uint32_t dwSize;
    char szAddress[260];
    uint32_t dwPort;
    char szUserName[16];
    char szPassword[16];
    uint8_t byProtocol; /* the version of the devices' own protocol: 2 or 3 */
    uint8_t byReserved[3];
    char szFilePath[260];  /* protocol 3 */
    int32_t nStartCluster; /* what follows: protocol 2 */
    int32_t nDriveNo;
    DateTime stuStartTime;
    DateTime stuEndTime;
    int32_t nChannel;
    int32_t emStreamType; /* 1 main, 2 first extra, 3 second extra */
} SynopsisRemoteFile;
DEVCODEC_LAYOUT(SynopsisRemoteFile, 628, emStreamType, 624);

typedef struct SynopsisFileSource {
    uint32_t dwSize;
    uint32_t bLocal; /* stuLocal, else stuRemote */
    SynopsisLocalFile stuLocal;
    SynopsisRemoteFile stuRemote;
} SynopsisFileSource;
DEVCODEC_LAYOUT(SynopsisFileSource, 952, stuRemote, 324);

typedef struct SynopsisTaskInfo {
    uint32_t dwSize;
    uint32_t dwRecNo;
    SynopsisModuleInfo stuModule;
    VideoSynopsisRule stuRule;
    SynopsisGlobalInfo stuGlobal;
    DateTime stuCreateTime; /* UTC */
    char szCurrentState[64];
    char szCreateUserID[16];
    uint32_t dwProgress;
    char szLocalFilePath[260];
    uint32_t dwObjectNum;
    SynopsisFileSource stuSourceFile;
    SynopsisFileSource stuSynopsisFile;
    char szFailedCode[128];
    char szName[64];
    uint8_t byReserved[4];
} SynopsisTaskInfo;
DEVCODEC_LAYOUT(SynopsisTaskInfo, 13568, byReserved, 13564);

typedef struct SynopsisObjectInfo {
    uint32_t dwSize;
    uint32_t dwTaskID;
    KZ_MSG_OBJECT stuObject;
    SynopsisFileSource stuSnapshotFile;
    uint32_t dwSnapshotSize;
    uint32_t dwDirection;
    KZ_MSG_OBJECT_EX2 stuObjectEx;
} SynopsisObjectInfo;
DEVCODEC_LAYOUT(SynopsisObjectInfo, 4432, stuObjectEx, 1660);

/* An object that a running task found. */
typedef struct SynopsisObjectNotice {
    uint32_t dwSize;
    uint32_t dwTaskID;
    KZ_MSG_OBJECT_EX2 stuObject;
} SynopsisObjectNotice;
DEVCODEC_LAYOUT(SynopsisObjectNotice, 2780, stuObject, 8);

/* How far a task is. */
typedef struct SynopsisSourceState {
    uint32_t dwSize;
    uint32_t dwTaskID;
    uint32_t dwObjectNum;
    uint32_t dwProgress;
    char szState[64];
    uint32_t dwProgressOfCurrentState;
    char szFailedCode[128];
    char szPicPath[512];
    int32_t nMaxTime;
    int32_t nMinTime;
    char szVideoPath[512];
} SynopsisSourceState;
DEVCODEC_LAYOUT(SynopsisSourceState, 1244, szVideoPath, 732);

#endif
