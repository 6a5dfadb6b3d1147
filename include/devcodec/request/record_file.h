/* Recorded files, as a search for them gives them back. */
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

#endif
