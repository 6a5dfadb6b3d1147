/* Where a device keeps its recordings, and how its disks are. */
#ifndef DEVCODEC_STORAGE_H
#define DEVCODEC_STORAGE_H

#include <devcodec/layout.h>

/* Where recordings of one kind go. Numbers are -1 when the device gives none. */
typedef struct StoragePoint {
    int32_t nLocal;
    int32_t bFTP;
    char szRealtimeCompress[64];
    char szRedundant[64];
    char szRemote[64];
    int32_t bAutoSync;
    int32_t nAutoSyncRange;
    int32_t bLocalForEmergency; /* on the device while the other places can't be reached */
    int32_t nCompressBefore;
    int32_t bCustom;
    int32_t emOrder; /* 0 unknown, 1 ascending, 2 descending */
    int32_t bUSB;
} StoragePoint;
DEVCODEC_LAYOUT(StoragePoint, 228, bUSB, 224);

/* One of the values by which a disk tells its health. */
typedef struct DiskSmartAttribute {
    int32_t nID;
    int32_t nCurrent;
    char szName[64];
    int32_t nWorst;
    int32_t nThreshold;
    char szRaw[32];
    int32_t nPredict;
    int32_t nSync; /* -1 unknown */
} DiskSmartAttribute;
DEVCODEC_LAYOUT(DiskSmartAttribute, 120, nSync, 116);

#endif
