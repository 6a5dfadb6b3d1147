/* Safety at work: what people wear, whether enough of them are there, and what they keep away from.
 *
 *   0x26e  WorkClothesDetection          DEV_EVENT_WORK_CLOTHES_DETECTION_INFO
 *   0x274  WorkStatDetection             DEV_EVENT_WORK_STAT_DETECTION_INFO
 *   0x29d  SmartKitchenClothesDetection  DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO
 *   0x382  TouchElectrostaticBall        DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO
 *   0x383  OxygenCylinderDetection       DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO
 *   0x410  PersonTransDetection          DEV_EVENT_PERSON_TRANS_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_WORK_SAFETY_H
#define DEVCODEC_EVENT_WORK_SAFETY_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* Something that is worn, and whether it is as the rules want it: states as the device sends them. */
typedef struct WornItem {
    int32_t nHas;   /* 0 unknown */
    int32_t nLegal; /* 0 or 1; 2 unknown */
} WornItem;
DEVCODEC_LAYOUT(WornItem, 8, nLegal, 4);

/* Something that is worn, and its colour, as in devcodec/human.h. */
typedef struct ColoredItem {
    int32_t nHas; /* 0 unknown */
    int32_t emColor;
} ColoredItem;
DEVCODEC_LAYOUT(ColoredItem, 8, emColor, 4);

/* Sample clothes that resemble those that were seen. */
typedef struct WorkClothesLinkGroupInfo {
    char szGroupID[128];
    char szFeatureName[128];
    uint32_t nSimilarity;
    int32_t nSampleAttributes;
    char szGroupName[128];
    uint8_t byReserved[512];
} WorkClothesLinkGroupInfo;
DEVCODEC_LAYOUT(WorkClothesLinkGroupInfo, 904, szGroupName, 264);

typedef struct EmployeeClothesInfo {
    char szLinkGroupName[128];
    char szLinkGroupID[128];
    WorkClothesLinkGroupInfo stuLinkGroups[16];
    int32_t nLinkGroupNum;
    int32_t nCutoutPolicy;
    uint8_t byReserved[128];
} EmployeeClothesInfo;
DEVCODEC_LAYOUT(EmployeeClothesInfo, 14856, nCutoutPolicy, 14724);

typedef struct ShoesExInfo {
    char szLinkGroupName[128];
    char szLinkGroupID[128];
    uint32_t nCutoutPolicy; /* the device's number plus 1; 0 when it sent none */
    uint8_t byReserved[508];
} ShoesExInfo;
DEVCODEC_LAYOUT(ShoesExInfo, 768, nCutoutPolicy, 256);

/* States are as the device sends them, colours as in devcodec/human.h. A flag from bHelmet on tells
 * whether the device said anything of the item; without it the item counts for nothing. */
typedef struct DEV_EVENT_WORK_CLOTHES_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t emClass;
    uint32_t nRuleID;
    uint32_t nObjectID;
    uint32_t nGroupID;
    uint32_t nCountInGroup;
    uint32_t nIndexInGroup;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    ImageInfo stuHumanImage;
    uint8_t byReserved2[52];
    int32_t emHasHelmet; /* 0 to 3 */
    int32_t emHelmetColor;
    uint32_t nHelmetFlag;
    uint32_t nReportFlag;    /* 0xFFFFFFFF unknown */
    int32_t nHasLegalHelmet; /* 2 unknown */
    int32_t nIsCompliant;
    uint8_t byReserved3[1008];
    int32_t emHasClothes; /* 0 to 2, as the next but one */
    int32_t emClothesColor;
    int32_t emHasLegalClothes;
    int32_t nLinkGroupNum;
    WorkClothesLinkGroupInfo* pstuLinkGroups;
    int32_t emTrousersColor;
    uint8_t byReserved4[4];
    uint32_t nCutoutPolicy; /* the device's number plus 1; 0 when it sent none */
    char szLinkGroupName[128];
    char szLinkGroupID[128];
    int32_t nUpClothesType;
    int32_t nDownClothesType;
    uint8_t byReserved5[732];
    ColoredItem stuWorkPants; /* nHas: 0 to 2 */
    uint8_t byReserved6[1024];
    int32_t nAlarmType;
    char szSourceID[32];
    int32_t emType; /* what the event is about: 0 unknown, 1 helmet, 2 clothes, 3 work pants, 4 protective
                     * suit, 5 shoe covers, 6 safety rope, 7 normal hat, 8 mask, 9 apron, 10 gloves, 11 boots,
                     * 12 no hat, 13 professional helmet, 14 fireproof clothes, 15 uniform, 16 multimeter, 17
                     * breathing mask, 18 glasses, 19 vest, 20 wrist guard, 21 safety shoes, 22 hood, 23
                     * safety belt, 24 shoes, 25 armband, 26 hair, 27 dress code, 28 employee clothes */
    EventImageItem stuImages[32];
    int32_t nImageNum;
    WornItem stuNormalHat; /* nHas of this and the next six: 1 or 2 */
    WornItem stuMask;
    WornItem stuApron;
    WornItem stuGlove;
    WornItem stuBoot;
    WornItem stuShoesCover;
    WornItem stuNoHat;
    ColoredItem stuProhelmet; /* nHas: 1 to 3 */
    uint8_t byReserved7[132];
    int32_t bRealUTC;
    uint8_t byReserved8[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved9[1020];
    ColoredItem stuFireProofClothes; /* nHas: 1 to 3 */
    uint8_t byReserved10[128];
    KZ_MSG_OBJECT_EX2* pstuObjects;
    uint32_t nObjectNum;
    int32_t emGlassesType;     /* 0 to 6; -1 another */
    int32_t nGlassesLegalMask; /* 2 unknown */
    uint8_t byReserved11[64];
    int32_t nHasLegalBreathingMask;
    int32_t nHasBreathingMask;
    uint8_t byReserved12[56];
    ColoredItem stuProtectiveSuit;
    uint8_t byReserved13[24];
    ColoredItem stuUniform;
    uint8_t byReserved14[24];
    int32_t nSafetyRopeCompliant; /* 2 unknown */
    int32_t emHasSafetyRope;      /* 1 or 2; 0 unknown */
    uint8_t byReserved15[24];
    WornItem stuSafeBelt;
    uint8_t byReserved16[24];
    WornItem stuVest;
    uint8_t byReserved17[24];
    WornItem stuSafetyShoes;
    uint8_t byReserved18[24];
    WornItem stuWristGuard;
    uint8_t byReserved19[24];
    uint32_t nLegalAlarmType; /* the device's number plus 1; 0 when it sent none */
    uint8_t bHelmet;
    uint8_t bClothes;
    uint8_t bWorkPants;
    uint8_t bNormalHat;
    uint8_t bMask;
    uint8_t bApron;
    uint8_t bGlove;
    uint8_t bBoot;
    uint8_t bShoesCover;
    uint8_t bNoHat;
    uint8_t bProhelmet;
    uint8_t bGlasses;
    uint8_t bFireProofClothes;
    uint8_t bProtectiveSuit;
    uint8_t bUniform;
    uint8_t bBreathingMask;
    uint8_t bSafeBelt;
    uint8_t bVest;
    uint8_t bSafetyShoes;
    uint8_t bWristGuard;
    uint8_t bSafetyRope;
    uint8_t bArmband;
    uint8_t bShoes;
    uint8_t byReserved20;
    int32_t nPresetID;
    char szPresetName[64];
    uint8_t byReserved21[4];
    EmployeeClothesInfo* pstuEmployeeClothes; /* null, like pstuShoesEx, when the device sent none */
    int32_t nSecondEvaluation;
    WornItem stuArmband;
    uint8_t byReserved22[28];
    char szShoesColor[16];  /* the device's word */
    int16_t nHasLegalShoes; /* 2 unknown */
    int16_t nShoesType;
    int16_t nHasShoes;
    uint8_t byReserved23[2];
    ShoesExInfo* pstuShoesEx;
    uint8_t byReserved24[16];
    int32_t nHairStyle;
    int32_t nHasLegalHair; /* 2 unknown */
    uint8_t byReserved25[24];
    int32_t nHasLegalHood; /* 2 unknown */
    int32_t nHasHood;
    uint8_t byReserved26[24];
    uint8_t bHair;
    uint8_t bHood;
    uint8_t byReserved27[70];
} DEV_EVENT_WORK_CLOTHES_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WORK_CLOTHES_DETECTION_INFO, 14296, bHood, 14225);

typedef struct DEV_EVENT_WORK_STAT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t emClass;
    uint32_t nRuleID;
    uint32_t nObjectID;
    uint32_t nActionNum;
    uint32_t emActions[32]; /* 0 unknown, 1 no worker, 2 single worker, 3 no red vest */
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t emType; /* 0 unknown, 1 no worker, 2 single worker, 3 no work leader, 4 hand disinfection, 5 foot
                        dip, 6 shoes change */
    uint8_t byReserved2[4];
    KZ_MSG_OBJECT_EX2* pstuObjects;
    uint32_t nObjectNum;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved3[1000];
} DEV_EVENT_WORK_STAT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WORK_STAT_DETECTION_INFO, 1432, pstuImageInfo, 424);

/* Somebody who goes up or down stairs without having touched the ball that discharges people. */
typedef struct DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    Point stuUpstairsLine[20];
    int32_t nUpstairsLineNum;
    Point stuDownstairsLine[20];
    int32_t nDownstairsLineNum;
    uint8_t byReserved3[1028];
} DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO, 2232, nDownstairsLineNum, 1200);

/* Somebody near an oxygen cylinder. */
typedef struct DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[1076];
} DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO, 1976, stuSceneImage, 880);

/* People who are transported against the rules. */
typedef struct DEV_EVENT_PERSON_TRANS_DETECTION_INFO {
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
    int32_t nEventID;
    int32_t nViolationNum;
    char szViolation[10][32]; /* in the device's words */
    uint8_t byReserved[1028];
} DEV_EVENT_PERSON_TRANS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSON_TRANS_DETECTION_INFO, 1568, szViolation, 220);

typedef struct DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    char szClassAlias[16];
    ImageInfo stuHumanImage;
    uint8_t byReserved1[52];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    ImageInfo stuFaceImage;
    uint8_t byReserved3[52];
    uint32_t nObjectID;
    int32_t emHasMask; /* this and the next two are 0 to 2 as the device sends them */
    int32_t emHasChefHat;
    int32_t emHasChefClothes;
    uint32_t emChefClothesColor; /* as emColor in devcodec/non_motor.h */
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved4[1024];
} DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO, 10176, nImageNum, 9148);

#pragma pack(pop)

#endif
