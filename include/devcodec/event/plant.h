/* Plants: valves, discharge ports, tanks, sprays, material that flows or not, and loads that hang from
 * cranes.
 *
 *   0x37d  ValveAbnormal                DEV_EVENT_VALVE_ABNORMAL_INFO
 *   0x37e  DischargePortAbnormal        DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO
 *   0x388  SprayDetect                  DEV_EVENT_SPRAY_DETECT_INFO
 *   0x39e  CraneLoadStayDetection       DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO
 *   0x412  TankCapacityDetection        DEV_EVENT_TANK_CAPACITY_DETECTION_INFO
 *   0x413  TankDumpingDetection         DEV_EVENT_TANK_DUMPING_DETECTION_INFO
 *   0x414  TankOverflowDetection        DEV_EVENT_TANK_OVERFLOW_DETECTION_INFO
 *   0x495  MaterialFlowStatusDetection  DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_PLANT_H
#define DEVCODEC_EVENT_PLANT_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_VALVE_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nUTCMS;
    uint32_t nSequence;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved[1028];
} DEV_EVENT_VALVE_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VALVE_ABNORMAL_INFO, 2016, stuSceneImage, 200);

typedef struct DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    uint32_t nRuleID;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nUTCMS;
    uint32_t nSequence;
    ImageInfo stuSceneImage;
    uint8_t byReserved[1076];
} DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO, 1296, stuSceneImage, 200);

typedef struct DEV_EVENT_SPRAY_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szClass[16];
    uint32_t nRuleId;
    uint32_t nUTCMS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nEventType;
    int32_t nFluidType;
    uint32_t nPresetID;
    uint8_t byReserved[1024];
} DEV_EVENT_SPRAY_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SPRAY_DETECT_INFO, 1256, nPresetID, 228);

typedef struct DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint8_t byReserved1[4];
    KZ_MSG_OBJECT_EX2 stuObject;
    uint8_t byReserved2[4];
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[32];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t emDetectObject; /* 0 unknown, 1 hanging package */
    char szType[16];
    ImageInfo stuSceneImage; /* only nLength and nIndexInData */
    uint8_t byReserved3[1076];
} DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO, 92904, stuSceneImage, 91808);

typedef struct DEV_EVENT_TANK_DUMPING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nObjectID;
    uint32_t nRuleID;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nCurrentRatio;
    uint8_t byReserved[1024];
} DEV_EVENT_TANK_DUMPING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TANK_DUMPING_DETECTION_INFO, 1248, nCurrentRatio, 220);

typedef DEV_EVENT_TANK_DUMPING_DETECTION_INFO DEV_EVENT_TANK_OVERFLOW_DETECTION_INFO;

typedef struct DEV_EVENT_TANK_CAPACITY_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nObjectID;
    uint32_t nRuleID;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nCurrentRatio;
    uint32_t emTankStatus; /* 0 unknown, 1 discharging, 2 charging, 3 idle */
    uint8_t byReserved[1020];
} DEV_EVENT_TANK_CAPACITY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TANK_CAPACITY_DETECTION_INFO, 1248, emTankStatus, 224);

typedef struct DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    char szUserName[32];
    int32_t nState;
    uint8_t byReserved2[4];
    double dbPTS;
    uint8_t byReserved3[1024];
} DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO, 3208, dbPTS, 2176);

#pragma pack(pop)

#endif
