/* Where an application takes the records that a search found. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_H
#define DEVCODEC_REQUEST_RECORD_FINDER_H

#include <devcodec/layout.h>

typedef struct RecordFinderOutput {
    uint32_t dwSize;
    uint8_t byReserved[4];
    void* pRecordList; /* the application's array; every record in it has its dwSize set */
    int32_t nMaxRecordNum;
    int32_t nRetRecordNum; /* how many were given */
} RecordFinderOutput;
DEVCODEC_LAYOUT(RecordFinderOutput, 24, nRetRecordNum, 20);

#endif
