/* What the bodies of rules share (rule/list.h tells where they lie).
 *
 * Every body begins with szName and bEnable. szObjectTypes are the kinds of objects that the rule watches,
 * stuEventHandler is what the device does when the rule fires, and stuTimeSection, a row for each day, when
 * it does so; the first seven days of the linkage's own schedule are not written.
 *
 * byTriggerPosition tells which points of an object count for a line or a region: 0 its centre, 1 left, 2
 * top, 3 right, 4 bottom, 5 its foreground, and the corners 6 top left, 7 top right, 8 bottom left, 9 bottom
 * right. stuSizeFilter is in use when bSizeFilter is set.
 *
 * What the fields can't hold, such as fractions, words that the library doesn't know and members of newer
 * devices, stands in reserved bytes, as far as there is room. The device gets it back while you leave the
 * field alone: so an unknown word can't be changed to none, or to the one that it reads as. A list of words
 * or numbers is one field. An item with members is known by its texts and words; where it has none, or
 * another item has the same, by its numbers and switches. Change what it is known by, and the device gets
 * only what the item's fields say.
 *
 * Clear byReserved2 of the header to drop all this, and a rule with its header before you make another one
 * there.
 *
 * Vehicle types: 1 Unknown, 2 Motor, 3 Bus, 4 UnlicensedMotor, 5 LargeCar, 6 MicroCar, 7 EmbassyCar,
 * 8 MarginalCar, 9 AreaoutCar, 10 ForeignCar, 11 FarmTransmitCar, 12 Tractor, 13 Trailer, 14 CoachCar,
 * 15 TrialCar, 16 TemporaryEntryCar, 17 TemporaryEntryMotorcycle, 18 TemporarySteerCar, 19 LargeTruck,
 * 20 MidTruck, 21 MicroTruck, 22 Microbus, 23 SaloonCar, 24 Carriage, 25 MiniCarriage, 26 SUV-MPV, 27 SUV,
 * 28 MPV, 29 PassengerCar, 30 MotorBus, 31 MidPassengerCar, 32 MiniBus, 33 Pickup, 34 OilTankTruck,
 * 35 TankCar, 36 SlotTankCar, 37 DregsCar, 38 ConcreteMixerTruck, 39 Taxi, 40 Police, 41 Ambulance,
 * 42 General, 43 WateringCar, 44 FireEngine, 45 MachineshopTruck, 46 PowerLotVehicle,
 * 47 SuctionSewageTruck, 48 NormalTankTrunk, 49 SchoolBus, 50 Excavator, 51 Bulldozer, 52 Crane,
 * 53 PumpTruck, 54 Forklift, 55 Electricbike, 56 Non-Motor, 57 Escort. */
#ifndef DEVCODEC_RULE_COMMON_H
#define DEVCODEC_RULE_COMMON_H

#include <devcodec/linkage.h>

#pragma pack(push, 4)

/* A point, or a size as width and height, with room to grow. */
typedef struct ObjectRulePoint {
    uint32_t nx;
    uint32_t ny;
    uint8_t byReserved[32];
} ObjectRulePoint;
DEVCODEC_LAYOUT(ObjectRulePoint, 40, ny, 4);

/* How large an object looks at one place of the picture. */
typedef struct CalibrateBox {
    IntPoint stuCenterPoint;
    float fRatio;
} CalibrateBox;
DEVCODEC_LAYOUT(CalibrateBox, 12, fRatio, 8);

/* How large an object must be to count. An ab... field tells whether the device sent the member; only then it
 * is written. */
typedef struct RuleSizeFilter {
    int32_t nCalibrateBoxNum;
    CalibrateBox stuCalibrateBoxs[10];
    uint8_t abMeasureMode;
    uint8_t byMeasureMode; /* 0 pixels, 1 metres, 2 calibrated pixels */
    uint8_t abType;
    uint8_t byType; /* 0 by length, 1 by area, 2 by width and height, 3 by ratio (in analyse modules) */
    uint8_t bWholeNumbers; /* yours: the sizes below are written without fractions */
    uint8_t byReserved1;
    uint8_t abMinSize;
    uint8_t abMaxSize;
    float fMinSize[2]; /* width, height; so are all sizes */
    float fMaxSize[2];

    uint8_t abByArea; /* without it, the four limits below are written, but not read again */
    uint8_t abMinArea;
    uint8_t abMaxArea;
    uint8_t abMinAreaSize;
    uint8_t abMaxAreaSize;
    uint8_t bByArea;
    uint8_t byReserved2[2];
    float fMinArea;
    float fMaxArea;
    float fMinAreaSize[2];
    float fMaxAreaSize[2];

    uint8_t abByRatio; /* like abByArea */
    uint8_t abMinRatio;
    uint8_t abMaxRatio;
    uint8_t abMinRatioSize;
    uint8_t abMaxRatioSize;
    uint8_t bByRatio;
    uint8_t byReserved3[6];
    double dbMinRatio; /* width to height */
    double dbMaxRatio;
    float fMinRatioSize[2];
    float fMaxRatioSize[2];

    int32_t nAreaCalibrateBoxNum;
    CalibrateBox stuAreaCalibrateBoxs[10];
    int32_t nRatioCalibrateBoxNum;
    CalibrateBox stuRatioCalibrateBoxs[10];
    uint8_t abBySize;
    uint8_t bBySize;
    uint8_t byReserved4[6];
} RuleSizeFilter;
DEVCODEC_LAYOUT(RuleSizeFilter, 480, bBySize, 473);

/* Known faces or vehicles that a rule looks for, and what the device does when it finds one. */
typedef struct RuleLinkGroup {
    int32_t bEnable;
    char szGroupID[64];
    uint8_t nSimilarity; /* how alike it must be */
    char szColor[32];
    uint8_t byGap[3];
    int32_t bShowTitle;
    int32_t bShowPlate;
    uint8_t byReserved[512];
    EventHandlerInfo stuEventHandler;
} RuleLinkGroup;
DEVCODEC_LAYOUT(RuleLinkGroup, 339792, stuEventHandler, 624);

#pragma pack(pop)

#endif
