/* How a road camera takes pictures of violations.
 *
 *   "TrafficSnapshot"     TrafficSnapshotInfo
 *   "TrafficSnapshotNew"  TrafficSnapshotList, whose records are the caller's own, or TrafficSnapshotNewInfo
 */
#ifndef DEVCODEC_CONFIG_TRAFFIC_SNAPSHOT_H
#define DEVCODEC_CONFIG_TRAFFIC_SNAPSHOT_H

#include <devcodec/linkage.h>

typedef struct BreakingSnapTimesInfo {
    int32_t nNormal;
    int32_t nRunRedLight;
    int32_t nOverLine;
    int32_t nOverYellowLine;
    int32_t nRetrograde;
    int32_t nUnderSpeed;
    int32_t nOverSpeed;
    int32_t nWrongRunningRoute;
    int32_t nYellowInRoute;
    int32_t nSpecialRetrograde;
    int32_t nTurnLeft;
    int32_t nTurnRight;
    int32_t nCrossLane;
    int32_t nUTurn;
    int32_t nParking;
    int32_t nWaitingArea;
    int32_t nWrongRoute;
    int32_t nParkingSpaceParking;
    int32_t nParkingSpaceNoParking;
    int32_t nRunYellowLight;
    int32_t nStay;
    int32_t nPedestrainPriority;
    int32_t nVehicleInBusRoute;
    int32_t nBacking;
    int32_t nOverStopLine;
    int32_t nParkingOnYellowBox;
    int32_t nRestrictedPlate;
    int32_t nNoPassing;
    int32_t nWithoutSafeBelt;
    int32_t nDriverSmoking;
    int32_t nDriverCalling;
    int32_t nPedestrianRunRedLight;
    int32_t nPassNotInOrder;
} BreakingSnapTimesInfo;
DEVCODEC_LAYOUT(BreakingSnapTimesInfo, 132, nPassNotInOrder, 128);

typedef struct TrafficCoilConfig {
    int32_t nDelayFlashID;
    int32_t nFlashSerialNum;
    int32_t nRedDirection;
    int32_t nTriggerMode;
    int32_t nFlashSerialNum2;
    int32_t nFlashSerialNum3;
} TrafficCoilConfig;
DEVCODEC_LAYOUT(TrafficCoilConfig, 24, nFlashSerialNum3, 20);

typedef struct TrafficCoilMapEntry {
    uint32_t nPhyCoilID;
    uint32_t nLogicCoilID;
} TrafficCoilMapEntry;
DEVCODEC_LAYOUT(TrafficCoilMapEntry, 8, nLogicCoilID, 4);

/* One lane. */
typedef struct TrafficDetectorInfo {
    int32_t nDetectBreaking;
    TrafficCoilConfig stuCoilConfig[3];
    int32_t nRoadwayNumber;
    int32_t nRoadwayDirection;
    int32_t nRedLightCardNum;
    int32_t nCoilsNumber;
    int32_t nOperationType;
    int32_t nCoilsDistance[3];
    int32_t nCoilsWidth;
    int32_t nSmallCarSpeedLimit[2];
    int32_t nBigCarSpeedLimit[2];
    int32_t nOverSpeedMargin;
    int32_t nBigCarOverSpeedMargin;
    int32_t nUnderSpeedMargin;
    int32_t nBigCarUnderSpeedMargin;
    uint8_t nSpeedLimitForSize;
    uint8_t nMaskRetrograde;
    uint8_t byReserved1[2];
    char szDrivingDirection1[3][256]; /* "Approach" or "Leave", where from, where to */
    int32_t nOverPercentage;
    int32_t nCarScheme;
    int32_t nSigScheme;
    int32_t nEnable;
    int32_t nYellowSpeedLimit[2];
    int32_t nRoadType;
    int32_t nSnapMode;
    int32_t nDelayMode;
    int32_t nDelayTime;
    int32_t nTriggerMode;
    int32_t nErrorRange;
    uint8_t byGap1[4];
    double dbSpeedCorrection;
    int32_t bDirection[2]; /* Obverse, Reverse */
    char szCustomParkNo[33];
    uint8_t byGap2[3];
    uint32_t nCoilsMapNum;
    TrafficCoilMapEntry stuCoilsMap[16];
} TrafficDetectorInfo;
DEVCODEC_LAYOUT(TrafficDetectorInfo, 1152, stuCoilsMap, 1024);

typedef struct OsdCustomizeSortElement {
    int32_t nNameType;
    char szName[256];
    char szPrefix[32];
    char szPostfix[32];
    int32_t nSeperaterCount;
} OsdCustomizeSortElement;
DEVCODEC_LAYOUT(OsdCustomizeSortElement, 328, nSeperaterCount, 324);

typedef struct OsdCustomizeSortItem {
    OsdCustomizeSortElement stuElement[8];
    int32_t nElementNum;
} OsdCustomizeSortItem;
DEVCODEC_LAYOUT(OsdCustomizeSortItem, 2628, nElementNum, 2624);

typedef struct TrafficSnapshotOsdInfo {
    int32_t nHeight;
    int32_t emOSDPosition;   /* 1 TOP, 2 BOTTOM */
    int32_t emOSDAttrScheme; /* 1 Whole, with which the next four count, 2 Every Item */
    int32_t nPositionAsBlackRegion;
    int32_t nPosition[4];
    int32_t nNewLine;
    int32_t nLoneVehicle;
    OsdCustomizeSortItem stuOSDCustomizeSort[8];
    int32_t nOSDCustomizeSortNum;
    int32_t emRedLightTimeDisplay; /* 1 Last, 2 All */
    char cSeperater;
    uint8_t byReserved1[3];
    char szOSDOrder[256];
    int32_t emOSDContentScheme; /* 1 Mask, 2 CustomizeSort */
    int32_t nGeneral[8];
    int32_t nGeneralNum;
} TrafficSnapshotOsdInfo;
DEVCODEC_LAYOUT(TrafficSnapshotOsdInfo, 21372, nGeneralNum, 21368);

typedef struct TrafficSnapRadarInfo {
    int32_t nAngle;
    int32_t nAntiJammingValue;
    int32_t nComeInValue;
    int32_t nComeOutValue;
    int32_t nDelayTime;
    uint32_t nDetectBreaking;
    int32_t nDetectMode;
    int32_t nInstallMode;
    int32_t nLevel;
    int32_t nMultiTargetFilter;
    int32_t nWentEndValue;
    int32_t nWentInValue;
    int32_t nWentOutValue;
} TrafficSnapRadarInfo;
DEVCODEC_LAYOUT(TrafficSnapRadarInfo, 52, nWentOutValue, 48);

typedef struct TrafficSnapshotInfo {
    char szDeviceAddress[256];
    uint32_t nVideoTitleMask;
    int32_t nRedLightMargin;
    float fLongVehicleLengthLevel;
    float fLargeVehicleLengthLevel[2];
    float fMediumVehicleLengthLevel[2];
    float fSmallVehicleLengthLevel[2];
    float fMotoVehicleLengthLevel;
    BreakingSnapTimesInfo stuBreakingSnapTimes;
    uint8_t byGap1[4];
    TrafficDetectorInfo stuDetector[6];
    int32_t nCarType;
    int32_t nMaxSpeed;
    int32_t nFrameMode;
    int32_t nAdaptiveSpeed[2];
    EventHandlerInfo stuEventHandler;
    int32_t bCommonScheme; /* nCarScheme and nSigScheme of the first lane count for all lanes */
    uint32_t nVideoTitleMask1;
    uint32_t nMergeVideoTitleMask;
    uint32_t nMergeVideoTitleMask1;
    int32_t nTriggerSource;
    int32_t nSnapMode;
    int32_t nWorkMode;
    int32_t nCarThreShold;
    int32_t nSnapType;
    int32_t nCustomFrameInterval[3];
    int32_t nKeepAlive;
    TrafficSnapshotOsdInfo stuOSD;
    TrafficSnapshotOsdInfo stuMergeOSD;
    TimeRecord stuValidUntilTime;
    TrafficSnapRadarInfo stuRadar;
    char szRoadwayCode[128];
    uint32_t nVideoTitleMask2;
    uint32_t nMergeVideoTitleMask2;
    int32_t nParkType;
    uint32_t nCoilSpeedAdjustDelayFrameTime;
    int32_t nCoilSpeedAdjustEnable;
    uint32_t nSnapSigMinConfidence;
    int32_t nMixSnapSpeedSource; /* 1 or 2; 0: none */
    int32_t nSnapshotTitleFontSize[256];
    uint8_t byReserved[1028];
} TrafficSnapshotInfo;
DEVCODEC_LAYOUT(TrafficSnapshotInfo, 391616, nSnapshotTitleFontSize, 389564);

typedef struct TrafficSnapshotNewInfo {
    int32_t nRecordNum; /* may be more than there is room for */
    uint8_t byGap1[4];
    TrafficSnapshotInfo stuRecords[8];
} TrafficSnapshotNewInfo;
DEVCODEC_LAYOUT(TrafficSnapshotNewInfo, 3132936, stuRecords, 8);

typedef struct TrafficSnapshotList {
    TrafficSnapshotInfo* pstuRecords;
    int32_t nRecordNum; /* what your array has room for; lower it to delete the last items */
    int32_t nRetRecordNum;
} TrafficSnapshotList;
DEVCODEC_LAYOUT(TrafficSnapshotList, 16, nRetRecordNum, 12);

#endif
