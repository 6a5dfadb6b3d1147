/* Rules that watch objects in a region: whether they appear, disappear or change, and what is put down there
 * or taken away.
 *
 *   0x45f  ObjectAppearDetection     ObjectAppearDetectionRuleInfo
 *   0x460  ObjectDisappearDetection  ObjectAppearDetectionRuleInfo
 *   0x461  ObjectStateDetection      ObjectStateDetectionRuleInfo
 *   0x4e7  ObjectRemoval             ObjectRemovalRuleInfo, only read
 *   0x4e8  ObjectPlacement           ObjectRemovalRuleInfo, only read
 *
 * A list that holds one of the last two can't be written. */
#ifndef DEVCODEC_RULE_OBJECTS_H
#define DEVCODEC_RULE_OBJECTS_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

/* How large an object looks at one place of the picture. */
typedef struct ObjectCalibrateBox {
    ObjectRulePoint stuCenterPoint;
    double dbRatio;
    uint8_t byReserved[256];
} ObjectCalibrateBox;
DEVCODEC_LAYOUT(ObjectCalibrateBox, 304, dbRatio, 40);

/* How large an object must be to count; every member is written. */
typedef struct ObjectSizeFilter {
    int32_t emMeasureMode; /* 1 pixels, 2 metres, 3 calibrated pixels */
    int32_t bBySize;
    int32_t bByArea;
    int32_t emType; /* 1 by length, 2 by width and height, 3 by width */
    ObjectRulePoint stuMinSize;
    ObjectRulePoint stuMaxSize;
    double dbMinArea;
    double dbMaxArea;
    ObjectRulePoint stuMinAreaSize;
    ObjectRulePoint stuMaxAreaSize;
    double dbMinRatio;
    double dbMaxRatio;
    ObjectRulePoint stuMinRatioSize;
    ObjectRulePoint stuMaxRatioSize;
    int32_t bByRatio;
    uint32_t nCalibrateBoxNum;
    ObjectCalibrateBox stuCalibrateBoxs[10];
    ObjectCalibrateBox stuAreaCalibrateBoxs[10];
    uint32_t nAreaCalibrateBoxNum;
    uint32_t nRatioCalibrateBoxNum;
    ObjectCalibrateBox stuRatioCalibrateBoxs[10];
    ObjectRulePoint stuNearMinSize;
    ObjectRulePoint stuNearMaxSize;
    ObjectRulePoint stuFarMinSize;
    ObjectRulePoint stuFarMaxSize;
    uint8_t byReserved[1024];
} ObjectSizeFilter;
DEVCODEC_LAYOUT(ObjectSizeFilter, 10608, stuFarMaxSize, 9544);

typedef struct ObjectAppearDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nDetectMode;
    int32_t nSensitivity;
    uint32_t nDetectRegionNum;
    ObjectRulePoint stuDetectRegion[20];
    int32_t emFilterObjectList[16]; /* 1 people, 2 vehicles, 3 vehicles without a motor */
    uint32_t nFilterObjectListNum;
    int32_t bMovingTargetFilterEnable;
    ObjectSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nAlgId; /* the algorithm that recognises the object */
    char szAlgName[128];
    uint32_t nAlarmId;
    uint8_t byReserved[4092];
} ObjectAppearDetectionRuleInfo;
DEVCODEC_LAYOUT(ObjectAppearDetectionRuleInfo, 359048, nAlarmId, 354952);

typedef struct ObjectStateLinkGroup {
    char szGroupID[64];
    char szGroupName[20];
    int32_t bEnable;
    int32_t nSimilarity;
    uint8_t byReserved[1020];
} ObjectStateLinkGroup;
DEVCODEC_LAYOUT(ObjectStateLinkGroup, 1112, nSimilarity, 88);

typedef struct ObjectStateDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    int32_t nSensitivity;
    uint32_t nDetectMode;
    uint32_t nDetectRegionNum;
    ObjectRulePoint stuDetectRegion[20];
    ObjectSizeFilter stuSizeFilter;
    int32_t bSizeFilter;
    uint32_t nAlgId;
    char szAlgName[128];
    uint32_t nAlarmId;
    uint32_t nLinkGroupNum;
    ObjectStateLinkGroup stuLinkGroup[64];
    uint8_t byReserved[4096];
} ObjectStateDetectionRuleInfo;
DEVCODEC_LAYOUT(ObjectStateDetectionRuleInfo, 430152, stuLinkGroup, 354888);

typedef struct ObjectRemovalRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nMinDuration;
    uint32_t nReportInterval;
    uint32_t nSensitivity;
    ObjectRulePoint stuDetectRegion[20];
    ObjectSizeFilter stuSizeFilter;
    uint32_t nDetectRegionNum;
    int32_t bSizeFilter;
    char szNonMotor[64][32]; /* kinds of objects that are meant, by what they are */
    char szBag[64][32];
    char szTransport[64][32];
    char szElectronic[64][32];
    char szPublic[64][32];
    uint32_t nNonMotorNum;
    uint32_t nBagNum;
    uint32_t nTransportNum;
    uint32_t nElectronicNum;
    uint32_t nPublicNum;
    uint8_t byReserved1[252];
    char szObjTypes[32][64];
    uint32_t nObjTypesNum;
    uint8_t byReserved2[4092];
} ObjectRemovalRuleInfo;
DEVCODEC_LAYOUT(ObjectRemovalRuleInfo, 371400, nObjTypesNum, 367304);

#pragma pack(pop)

#endif
