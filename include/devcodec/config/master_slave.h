/* Master-slave tracking: a fixed camera chooses what a dome looks at.
 *
 *   "MasterSlaveTrackerGlobal"               CFG_MASTERSLAVE_TRACKER_GLOBAL
 *   "CalibrateMatrix"                        CFG_CALIBRATE_MATRIX, one a dome;
 *                                            or one CFG_CALIBRATE_MATRIX_LIST
 *   "capsManager.get&MasterSlaveTracker"     CFG_MASTERSLAVE_TRACKER_CAPS, only read
 *   "masterSlaveTracker.factory.getCollect"  CFG_MASTERSLAVE_COLLECT, only read
 *
 * Set dwSize to the size of the structure. */
#ifndef DEVCODEC_CONFIG_MASTER_SLAVE_H
#define DEVCODEC_CONFIG_MASTER_SLAVE_H

#include <devcodec/common.h>

typedef struct CFG_MASTERSLAVE_CAMERA_TYPE {
    char szType[64];
    char szSceneType[64];
} CFG_MASTERSLAVE_CAMERA_TYPE;
DEVCODEC_LAYOUT(CFG_MASTERSLAVE_CAMERA_TYPE, 128, szSceneType, 64);

typedef struct CFG_MASTERSLAVE_CAMERA_LIST {
    uint32_t nCameraNum;
    CFG_MASTERSLAVE_CAMERA_TYPE stuCameraType[64];
} CFG_MASTERSLAVE_CAMERA_LIST;
DEVCODEC_LAYOUT(CFG_MASTERSLAVE_CAMERA_LIST, 8196, stuCameraType, 4);

typedef struct CFG_MASTERSLAVE_TRACKER_GLOBAL {
    uint32_t dwSize;
    float fMaxZoom; /* whole numbers, as all but the times */
    float fMinZoom;
    float fExpectMultiple;
    float fPollTrackTime;
    float fSelectPointTrackTime;
    float fManualSelectObjectTrackTime;
    float fExpectMultipleEngleX;
    float fExpectMultipleEngleY;
    float fTargetFaceSize[2];
    float fMinFocus;
    float fMaxFocus;
    int32_t emZoomType; /* 0 StationaryExpectMultiple, 1 IVSAdaptive, 2 ExpectMultipleAdaptive, -1 unknown */
    int32_t emTrackingMode; /* 0 AlarmTrack, 1 ManualSelectObjectTrack, 2 AutomaticSelectObjectTrack, 3
                               SelectPointTrack, 4 MixTrack, 5 SlaveCameraSelfControl */
    CFG_MASTERSLAVE_CAMERA_LIST stuCamera;
    CFG_MASTERSLAVE_CAMERA_LIST stuDome;
    int32_t nTrackZoomLevel;
    int32_t bReturnPtzPreset;
} CFG_MASTERSLAVE_TRACKER_GLOBAL;
DEVCODEC_LAYOUT(CFG_MASTERSLAVE_TRACKER_GLOBAL, 16460, bReturnPtzPreset, 16456);

/* Maps the master's picture onto the positions of a dome. */
typedef struct CFG_CALIBRATE_MATRIX {
    char szSlaveSN[128];
    uint32_t nMatrixNum;
    uint32_t nMatrix[8]; /* signed numbers */
} CFG_CALIBRATE_MATRIX;
DEVCODEC_LAYOUT(CFG_CALIBRATE_MATRIX, 164, nMatrix, 132);

typedef struct CFG_CALIBRATE_POINT_PAIR {
    int32_t nMasterPoint[2];
    float fSlavePoint[3];
} CFG_CALIBRATE_POINT_PAIR;
DEVCODEC_LAYOUT(CFG_CALIBRATE_POINT_PAIR, 20, fSlavePoint, 8);

/* A matrix with what it was made from. */
typedef struct CFG_CALIBRATE_MATRIX_EX {
    char szMasterSN[128];
    char szSlaveSN[128];
    uint32_t nMatrixNum;
    uint32_t nMatrix[32]; /* likewise */
    uint32_t nPointPairNum;
    CFG_CALIBRATE_POINT_PAIR stuPointPair[10];
    int32_t bExpectRatio; /* fExpectRatio is there */
    float fExpectRatio[2];
} CFG_CALIBRATE_MATRIX_EX;
DEVCODEC_LAYOUT(CFG_CALIBRATE_MATRIX_EX, 604, fExpectRatio, 596);

typedef struct CFG_CALIBRATE_MATRIX_LIST {
    uint32_t nMaxMatrixNum; /* what pstuMatrix has room for */
    uint32_t nRetMatrixNum; /* how many it holds */
    CFG_CALIBRATE_MATRIX_EX* pstuMatrix;
} CFG_CALIBRATE_MATRIX_LIST;
DEVCODEC_LAYOUT(CFG_CALIBRATE_MATRIX_LIST, 16, pstuMatrix, 8);

typedef struct CFG_MASTERSLAVE_TRACKER_CAPS {
    uint32_t dwSize;
    uint8_t bSupportTrackingMode[6]; /* by emTrackingMode */
    uint8_t byGap1[2];
    CFG_MASTERSLAVE_CAMERA_LIST stuCamera;
    CFG_MASTERSLAVE_CAMERA_LIST stuDome;
} CFG_MASTERSLAVE_TRACKER_CAPS;
DEVCODEC_LAYOUT(CFG_MASTERSLAVE_TRACKER_CAPS, 16404, stuDome, 8208);

typedef struct CFG_MASTERSLAVE_COLLECT {
    uint32_t dwSize;
    int32_t nChannels;
} CFG_MASTERSLAVE_COLLECT;
DEVCODEC_LAYOUT(CFG_MASTERSLAVE_COLLECT, 8, nChannels, 4);

#endif
