/* What stands and moves on a site: piled-up material, gas tanks, machines, trucks, people among them, texts
 * on what is there.
 *
 *   0x267  DepositDetection         DEV_EVENT_DEPOSIT_DETECTION_INFO
 *   0x28c  ManCarCoexistence        DEV_EVENT_MAN_CAR_COEXISTENCE_INFO
 *   0x299  DregsUncoveredDetection  DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO
 *   0x399  OCRDetection             DEV_EVENT_OCR_DETECTION_INFO
 *   0x42d  GasTankDetection         DEV_EVENT_GAS_TANK_DETECTION_INFO
 *   0x476  GateHeightDetection      NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO
 *   0x492  TruckNotCleanForKVLO     DEV_EVENT_TRUCK_NOT_CLEAN_INFO
 *   0x4bf  SmartMotionEquipment     DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO */
#ifndef DEVCODEC_EVENT_SITE_H
#define DEVCODEC_EVENT_SITE_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_DEPOSIT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    EventFileInfo stuFileInfo;
    int32_t nEventID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szRegionName[64];
    uint32_t nStackThreshold;
    uint32_t nGridState;
    ImageInfo stuImageInfo;
    uint8_t byReserved1[44];
    ImageInfo stuDepositImageInfo;
    uint8_t byReserved2[1068];
    uint32_t nMaskInfoOffset;
    uint32_t nMaskInfoLength;
    uint8_t byReserved3[1016];
    int32_t emSceneType; /* 0 or 1 as the device sends it; -1 unknown */
    uint8_t byReserved4[4];
} DEV_EVENT_DEPOSIT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DEPOSIT_DETECTION_INFO, 2568, emSceneType, 2560);

typedef struct DEV_EVENT_OCR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleId;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    double dbPTS;
    int32_t nEventID;
    uint32_t nPresetID;
    char szContent[256];   /* the text that was read */
    int32_t emDetectType;  /* 0 to 2 as the device sends it */
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    uint8_t byReserved1[16];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved2[52];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT_EX2* pstuObjects;
    int32_t nBackColor[50];
    int32_t nBackColorNum;
    uint8_t byReserved3[804];
} DEV_EVENT_OCR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OCR_DETECTION_INFO, 10288, nBackColorNum, 9480);

typedef struct DEV_EVENT_GAS_TANK_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[128];
    int32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    uint32_t nUTCMS;
    uint32_t nEventID;
    KZ_MSG_OBJECT_EX2 stuObject;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nCount;
    int32_t emLevel; /* 0 to 2 as the device sends it; -1 unknown */
    uint32_t nPresetID;
    char szPresetName[64];
    NET_GPS_STATUS_INFO stuGPS;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[1076];
} DEV_EVENT_GAS_TANK_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GAS_TANK_DETECTION_INFO, 282344, stuSceneImage, 281248);

/* A machine and whether it moves. */
typedef struct MotionEquipmentInfo {
    uint32_t nRect[4];
    int32_t nIndexInData; /* which binary block holds its picture; -1 unknown */
    uint8_t byReserved1[124];
    uint32_t emMotionStatus; /* 1 or 2 as the device sends it; 0 unknown */
    uint32_t nAlarmRegionId;
    uint8_t byReserved2[256];
} MotionEquipmentInfo;
DEVCODEC_LAYOUT(MotionEquipmentInfo, 408, nAlarmRegionId, 148);

typedef struct DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEquipmentNum;
    MotionEquipmentInfo stuEquipment[64];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved1[252];
    uint32_t nEventID;
    uint32_t nAlgId;
    char szAlgName[128];
    uint32_t nAlarmId;
    uint32_t nAlarmType;
    uint8_t byReserved2[880];
} DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO, 28504, nAlarmType, 27620);

typedef struct NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    float fGateHeight;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[8];
    ImageInfoWithId stuSceneImage;
    uint8_t byReserved[1028];
} NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO, 8624, stuSceneImage, 6808);

typedef struct DEV_EVENT_TRUCK_NOT_CLEAN_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    KZ_MSG_OBJECT stuObject;
    uint32_t nSequence;
    uint8_t byReserved[1020];
} DEV_EVENT_TRUCK_NOT_CLEAN_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRUCK_NOT_CLEAN_INFO, 3768, nSequence, 2744);

typedef struct DEV_EVENT_MAN_CAR_COEXISTENCE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    uint32_t emClass;
    uint32_t dwSnapFlags;
    ImageInfo stuSceneImage;
    uint8_t byReserved[564];
} DEV_EVENT_MAN_CAR_COEXISTENCE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MAN_CAR_COEXISTENCE_INFO, 784, stuSceneImage, 200);

typedef struct DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szPlateNumber[64];
    Rect stuBoundingBox;
    uint8_t byReserved1[512];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[940];
} DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO, 1888, nImageInfoNum, 944);

#pragma pack(pop)

#endif
