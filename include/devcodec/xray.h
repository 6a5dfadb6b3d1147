/* What X-ray scanners find in packages, and the waybills that come with them.
 *
 * The grade of danger goes from 0 to 2, and is -1 when the device gives none.
 *
 * Items: 0 unknown, 1 Knife, 2 BottleLiquid, 3 Gun, 4 Umbrella, 5 Phone, 6 Notebook, 7 Powerbank, 8 Shoes,
 * 9 Rod, 10 Metal, 11 Explosive, 12 ContainerSpray, 13 ExplosiveFireworks, 14 Lighter, 15 Stick,
 * 16 Brassknuckle, 17 Handcuffs, 18 Ivory, 19 Book, 20 CD, 21 Hammers, 22 Pliers, 23 Axe, 24 Screwdriver,
 * 25 Wrench, 26 Electricshockstick, 27 Thermos, 28 GlassBottles, 29 PlasticBottle, 30 IgnitionOil,
 * 31 NailPolish, 32 BluntInstrument, 33 Scissors, 34 Electronic, 35 Pistol, 36 FoldingKnife, 37 SharpKnife,
 * 38 KitchenKnife, 39 UtilityKnife, 40 Fireworks, 41 Firecracker, 42 Powder, 43 ImpenetrableMaterials,
 * 44 Cigarette, 45 Battery, 46 GunParts, 47 Match, 48 GunGrip, 49 GunMagazine, 50 GunSleeve, 51 GunBarrel,
 * 52 Bullet, 53 Grenade, 54 CeramicSheet, 55 GlassSheet, 56 IpadBase, 57 SlingShot, 58 Drug,
 * 59 ExplosivePackage, 60 CellBattery, 61 LeadBattery, 62 MetalLighter, 63 CosmeticBottle, 64 ContainerCan,
 * 65 AirBottle, 66 SquareKnife, 67 WalkieTalkie, 68 Router, 69 Microphone, 70 UnmannedAerialVehicle,
 * 71 ElectricalRelay, 72 Detonator, 73 BlastingFuse, 74 ExplosiveFluid, 75 NailGun, 76 Nail, 77 DryBattery,
 * 78 LithiumBattery, 79 Saw, 80 TableKnife, 81 PlasticCutter, 82 Bolt, 83 CrossBow, 84 Shaver,
 * 85 ElectricToothbrush, 86 OilDrum, 87 SafeLiquid, 88 SuspectedLiquid, 89 DangerousLiquid,
 * 90 BulletproofVest, 91 ControlledKnife, 92 BoxedBeverage, 93 BaggedBeverage, 94 GlassGlue, 95 ToiletWater,
 * 96 WineBottle, 97 MakeupPressureCan, 98 Shovel, 99 BatteryGroup. */
#ifndef DEVCODEC_XRAY_H
#define DEVCODEC_XRAY_H

#include <devcodec/common.h>

#pragma pack(push, 4)

/* An item in a package, as one of the scanner's two views shows it. */
typedef struct XRayInsideObject {
    int32_t emGrade;
    int32_t emType;
    uint32_t nSimilarity;
    Rect stuBoundingBox;
    char szType[32]; /* the device's own word, which emType may not know */
    uint32_t nCommonObjectType;
    uint32_t nCommonGrade; /* the device's value plus 1; 0 when it sent none */
    uint8_t byReserved[68];
} XRayInsideObject;
DEVCODEC_LAYOUT(XRayInsideObject, 136, nCommonGrade, 64);

/* Where a picture lies in the attachment. */
typedef struct XRayImageInfo {
    int32_t nOffset;
    int32_t nLength;
    uint8_t byReserved[8];
} XRayImageInfo;
DEVCODEC_LAYOUT(XRayImageInfo, 16, nLength, 4);

typedef struct XRayPackageInfo {
    char szPackageTag[32];
    int32_t nMainViewInsideNum;
    XRayInsideObject stuMainViewInside[32];
    int32_t nSlaveViewInsideNum;
    XRayInsideObject stuSlaveViewInside[32];
    int32_t nImageInfoNum;
    XRayImageInfo stuImageInfo[32];
    uint8_t byReserved1[12];
    char szInspectorID[32];
    int32_t nMainViewInsideExNum; /* all items, also those that have no room above */
    int32_t nSlaveViewInsideExNum;
    XRayInsideObject* pstuMainViewInsideEx;
    XRayInsideObject* pstuSlaveViewInsideEx;
    int32_t bUseInsideEx; /* set it to have these two sent instead of those above */
    uint8_t byReserved2[4];
    char szClientType[32];
} XRayPackageInfo;
DEVCODEC_LAYOUT(XRayPackageInfo, 9368, szClientType, 9336);

/* An item in the record of an inspection. */
typedef struct XRayViewObject {
    int32_t emType;
    int32_t emGrade;
    uint32_t nSimilarity;
    char szType[32]; /* the device's own word, if emType doesn't know it */
    uint32_t nCommonObjectType;
    int32_t nCommonGrade; /* -1 when the device sent none */
    uint8_t byReserved[92];
} XRayViewObject;
DEVCODEC_LAYOUT(XRayViewObject, 144, nCommonGrade, 48);

typedef struct XRayViewInfo {
    int32_t emViewType; /* 0 to 3 */
    uint32_t nEnergyLength;
    char szEnergyPath[128];
    uint32_t nColorLength;
    char szColorPath[128];
    uint32_t nColorOverlayLength;
    char szColorOverlayPath[128];
    XRayViewObject stuObjects[32];
    int32_t nObjectNum;
    uint32_t nVisibleLightLength;
    char szVisibleLightPath[128];
    uint8_t byReserved[892];
} XRayViewInfo;
DEVCODEC_LAYOUT(XRayViewInfo, 6036, szVisibleLightPath, 5016);

/* An inspection: who looked at a package, and its two views. */
typedef struct XRayViewRecord {
    DateTime stuTime;
    int32_t nChannelIn;
    int32_t nChannelOut;
    char szUser[128];
    XRayViewInfo stuViewInfo[2];
} XRayViewRecord;
DEVCODEC_LAYOUT(XRayViewRecord, 12232, stuViewInfo, 160);

typedef struct WaybillImage {
    int32_t nType; /* -1 when the device gives none */
    int32_t nOffset;
    int32_t nLength;
    uint8_t byReserved[244];
} WaybillImage;
DEVCODEC_LAYOUT(WaybillImage, 256, nLength, 8);

/* Somebody's identity card. */
typedef struct WaybillIdCard {
    char szNumber[32];
    int32_t nGender; /* -1 when the device gives none */
    int32_t nImageNum;
    WaybillImage stuImages[8];
    char szName[32];
    char szNation[32];
    char szBirthDate[32];
    char szAddress[256];
    uint8_t byReserved[260];
} WaybillIdCard;
DEVCODEC_LAYOUT(WaybillIdCard, 2700, szAddress, 2184);

typedef struct WaybillGoods {
    int32_t nType; /* of the picture; -1 when the device gives none */
    int32_t nOffset;
    int32_t nLength;
    int32_t nQuantity;
    char szAgent[32];
    char szGoodsName[32];
    char szGoodsType[32];
    char szFlightNumber[32];
    char szDeparture[32];
    char szArrival[32];
    char szFlightDate[32];
    float fWeight;
    uint8_t byReserved[260];
} WaybillGoods;
DEVCODEC_LAYOUT(WaybillGoods, 504, fWeight, 240);

typedef struct WaybillInfo {
    char szNumber[256];
    int32_t nIdCardNum;
    WaybillIdCard stuIdCards[16];
    int32_t nGoodsNum;
    WaybillGoods stuGoods[16];
    uint8_t byReserved[1024];
} WaybillInfo;
DEVCODEC_LAYOUT(WaybillInfo, 52552, stuGoods, 43464);

#pragma pack(pop)

#endif
