/* What an inspection of power lines and substations finds: things that hang there, oil that leaks, broken
 * parts.
 *
 *   0x372  ElectricFaultDetect  DEV_EVENT_ELECTRICFAULTDETECT_INFO */
#ifndef DEVCODEC_EVENT_ELECTRIC_FAULT_H
#define DEVCODEC_EVENT_ELECTRIC_FAULT_H

#include <devcodec/event/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* A thing and its state, which is 0 when unknown:
 *
 *   stuAirborne       1 plastic bag, 2 textile, 3 kite
 *   stuDial           1 normal, 2 dim, 3 dial broken, 4 shell broken, 5 abnormal reading
 *   stuDoor           1 open, 2 closed
 *   stuRespirator     1 normal, 2 silica gel has another colour, 3 its barrel broken, 4 abnormal oil level,
 *                     5 normal oil level, 6 oil seal broken
 *   stuInsulator      1 normal, 2 broken, 3 dirty
 *   stuCoverPlate     1 normal, 2 broken
 *   stuPressingPlate  1 disconnected, 2 closed */
typedef struct ElectricFinding {
    uint32_t emState;
    Rect stuBoundingBox;
} ElectricFinding;
DEVCODEC_LAYOUT(ElectricFinding, 20, stuBoundingBox, 4);

typedef struct ElectricCorrosion {
    Rect stuBoundingBox;
    int32_t nConfidence;
    uint32_t emState; /* what rusts: 0 unknown, 1 joint, 2 lead, 3 ground lead, 4 junction box */
    uint8_t byReserved[120];
} ElectricCorrosion;
DEVCODEC_LAYOUT(ElectricCorrosion, 144, emState, 20);

typedef struct ElectricWear {
    Rect stuBoundingBox;
    uint32_t emState; /* 0 unknown, 1 work clothes, 2 helmet */
    uint8_t byReserved[60];
} ElectricWear;
DEVCODEC_LAYOUT(ElectricWear, 80, emState, 16);

typedef struct ElectricFaultObject {
    char szFaultType[32];
    ShortRect stuBoundingBox;
    uint32_t nObjectID;
    uint8_t byReserved[1020];
} ElectricFaultObject;
DEVCODEC_LAYOUT(ElectricFaultObject, 1064, nObjectID, 40);

typedef struct ElectricLeakageEx {
    uint32_t emState; /* 0 unknown, 1 oil on the ground, 2 oil at an interface */
    int32_t nConfidence;
    uint8_t byReserved[1020];
} ElectricLeakageEx;
DEVCODEC_LAYOUT(ElectricLeakageEx, 1028, nConfidence, 4);

typedef struct ElectricConfidence {
    int32_t nConfidence;
    uint8_t byReserved[1020];
} ElectricConfidence;
DEVCODEC_LAYOUT(ElectricConfidence, 1024, nConfidence, 0);

/* What some devices add to three of the lists, each item in the place that it has there. */
typedef struct ElectricDetectEx {
    ElectricLeakageEx stuLeakageDetectInfoEx[8];
    ElectricConfidence stuRespiratorDetectInfoEx[8];
    ElectricConfidence stuInsulatorDetectInfoEx[8];
    uint8_t byReserved[1024];
} ElectricDetectEx;
DEVCODEC_LAYOUT(ElectricDetectEx, 25632, stuInsulatorDetectInfoEx, 16416);

/* What the device looks for (emEnableRules): 0 unknown, 1 airborne things, 2 nests, 3 dials, 4 leakage, 5
 * doors, 6 respirators, 7 smoking, 8 insulators, 9 cover plates, 10 pressing plates, 11 corrosion. */
typedef struct DEV_EVENT_ELECTRICFAULTDETECT_INFO {
    uint32_t emClass;
    int32_t nChannelID;
    uint8_t byReserved1[4];
    uint32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nPresetID;
    uint32_t nUTCMS;
    uint32_t emEnableRules[16];
    int32_t nEnableRuleNum;
    int32_t nAirborneNum;
    ElectricFinding stuAirborne[8];
    Rect stuNest[8];
    int32_t nNestNum;
    int32_t nDialNum;
    ElectricFinding stuDial[8];
    Rect stuLeakage[8];
    int32_t nLeakageNum;
    int32_t nDoorNum;
    ElectricFinding stuDoor[8];
    ElectricFinding stuRespirator[8];
    int32_t nRespiratorNum;
    int32_t nSmokingNum;
    Rect stuSmoking[8];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    ElectricFinding stuInsulator[8];
    int32_t nInsulatorNum;
    int32_t nCoverPlateNum;
    ElectricFinding stuCoverPlate[8];
    ElectricFinding stuPressingPlate[8];
    int32_t nPressingPlateNum;
    int32_t nCorrosionNum;
    ElectricCorrosion stuCorrosion[8];
    ElectricWear stuWear[8];
    int32_t nWearNum;
    int32_t nFaultObjectNum;
    uint8_t byReserved3[4];
    ElectricFaultObject* pstuFaultObjects;
    ElectricDetectEx* pstuExtendDetectEx; /* null when the device adds nothing */
    uint8_t byReserved4[360];
} DEV_EVENT_ELECTRICFAULTDETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ELECTRICFAULTDETECT_INFO, 4064, pstuExtendDetectEx, 3696);

#pragma pack(pop)

#endif
