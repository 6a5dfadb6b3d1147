/* Bicycles, motorcycles and tricycles with their riders, as traffic and intelligent events carry them.
 *
 * Words are positions in the device's lists, 0 when it sent none; states and confidences are as the device
 * sends them. Feature vectors and pictures are parts of the event's binary data.
 *
 * emCategory: 0 unknown, 1 Tricycle, 2 Motorcycle, 3 Non-Motor, 4 Bicycle, 5 DualTriWheelMotorcycle,
 * 6 LightMotorcycle, 7 EmbassyMotorcycle, 8 MarginalMotorcycle, 9 AreaoutMotorcycle, 10 ForeignMotorcycle,
 * 11 TrialMotorcycle, 12 CoachMotorcycle, 13 Passerby, 14 VanTricycle, 15 MannedConvertibleTricycle,
 * 16 NoMannedConvertibleTricycle, 17 Electricbike, 18 FourWheelerNonMotor, 19 Scooter, 20 PoliceMotorcycle.
 *
 * emColor, not numbered as in human.h: 0 unknown, 1 White, 2 Orange, 3 Pink, 4 Black, 5 Red, 6 Yellow,
 * 7 Gray, 8 Blue, 9 Green, 10 Purple, 11 Brown, 12 Silver, 13 Darkviolet, 14 Maroon, 15 Dimgray,
 * 16 Whitesmoke, 17 Darkorange, 18 Mistyrose, 19 Tomato, 20 Olive, 21 Gold, 22 Darkolivegreen, 23 Chartreuse,
 * 24 Greenyellow, 25 Forestgreen, 26 Seagreen, 27 Deepskyblue, 28 Cyan, 29 Other, 31 Fuchsia, 32 Lime,
 * 33 Navy, 34 Teal, 35 Aqua, 36 Orangered. */
#ifndef DEVCODEC_NON_MOTOR_H
#define DEVCODEC_NON_MOTOR_H

#include <devcodec/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* Features of a face, a body or a vehicle. Fields like emFeatureVersion tell which version of the analysis
 * made them, 0 for an unknown one:
 *
 *     1 1003001001001     39 1003001009002     96 1005001001001    125 1007001000002    157 1102000000239
 *     2 1003001002001     61 1003001001003     97 1006001001001    126 1008001000002    158 1102000000242
 *     3 1003001003001     62 1003001002003     98 2005001001003    151 1102001005000    159 1102000000244
 *     4 1003001004001     91 1005000000001     99 2006001001003    152 1102001008001    160 1102000000245
 *    31 1003001001002     92 1005001000001    121 1007000000001    153 1102002001003    181 1204002004002
 *    32 1003001002002     93 1006001000001    122 1007000000002    154 1102002039006    182 1204002005007
 *    33 1003001003002     94 1005001001000    123 1007001000001    155 1102002039007
 *    34 1003001004002     95 1006001001000    124 1008001000001    156 1102002039008 */
typedef struct FeatureVectorInfo {
    uint32_t nFeatureOffset;
    uint32_t nFeatureLength;
    int32_t bFeatureEnc; /* the vector is enciphered */
    uint8_t byReserved[28];
} FeatureVectorInfo;
DEVCODEC_LAYOUT(FeatureVectorInfo, 40, bFeatureEnc, 8);

/* The short form of a face's attributes. */
typedef struct FaceAttributesLite {
    uint32_t emSex; /* 0 unknown, 1 male, 2 female */
    int32_t nAge;
    uint8_t byReserved1[4];
    uint32_t emEye; /* this and the next three: the device's value plus 1; 0 when it sent none */
    uint32_t emMouth;
    uint32_t emMask;
    uint32_t emBeard;
    int32_t nAttractive;
    int32_t emGlass;
    uint32_t emEmotion; /* 0 unknown, 1 normal, 2 smile, 3 anger, 4 sadness, 5 disgust, 6 fear, 7 surprise,
                         * 8 neutral, 9 laugh, 10 happy, 11 confused, 12 scream, 13 calmness */
    Rect stuBoundingBox;
    uint8_t byReserved2[4];
    int32_t nStrabismus;
    int32_t nAngle[3]; /* 180 each when unknown */
    Point stuCenter;
    int32_t nComplexion;
} FaceAttributesLite;
DEVCODEC_LAYOUT(FaceAttributesLite, 84, nComplexion, 80);

typedef struct NonMotorRider {
    int32_t bFeatureValid;
    int32_t emSex; /* as in FaceAttributesLite */
    int32_t nAge;
    int32_t nHelmet;
    int32_t nCall;
    int32_t nBag;
    int32_t nCarrierBag;
    int32_t nUmbrella;
    int32_t nGlasses;
    int32_t nMask;
    int32_t emEmotion; /* as in FaceAttributesLite */
    int32_t nUpClothes;
    int32_t nDownClothes;
    int32_t emUpperBodyColor; /* this and the next as emColor */
    int32_t emLowerBodyColor;
    int32_t bFaceImage;
    ImageInfo stuFaceImage;
    uint8_t byReserved1[44];
    int32_t bFaceAttributes;
    FaceAttributesLite stuFaceAttributes;
    uint8_t byReserved2[44];
    int32_t emHasHat;
    int32_t emCap;
    int32_t emHairStyle;
    FeatureVectorInfo stuFaceFeatureVector;
    int32_t emFaceFeatureVersion;
    FeatureVectorInfo stuHumanFeatureVector;
    int32_t emHumanFeatureVersion;
    uint32_t nAgeConf;
    uint32_t nUpColorConf;
    uint32_t nDownColorConf;
    uint32_t nUpTypeConf;
    uint32_t nDownTypeConf;
    uint32_t nHatTypeConf;
    uint32_t nHairTypeConf;
    uint32_t nUpperPattern;
    uint32_t nUpClothesType; /* nUpClothes again, 0 when negative */
    uint32_t nUniformStyle;
    uint32_t nRainCoat;
    int32_t emCoatStyle;
    int32_t nAgeSeg; /* 2 to 60 */
    uint32_t nShoulderBag;
    uint32_t nMessengerBag;
    int32_t bNewUpClothes;
    int32_t nNewUpClothes;
    int32_t bNewDownClothes;
    int32_t nNewDownClothes;
    ShortRect stuHumanRect;
    uint8_t byReserved3[132];
} NonMotorRider;
DEVCODEC_LAYOUT(NonMotorRider, 576, stuHumanRect, 436);

typedef struct NonMotorPlate {
    char szText[128];
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox; /* in the original picture */
    ImageInfo stuPlateImage;
    uint8_t byReserved1[508];
    int32_t emPlateColor; /* 0 unknown, 1 other, 2 blue, 3 yellow, 4 white, 5 black, 6 red, 7 green,
                           * 8 shadow green, 9 yellow green */
    uint8_t byReserved2[132];
} NonMotorPlate;
DEVCODEC_LAYOUT(NonMotorPlate, 824, emPlateColor, 688);

typedef struct NonMotorObject {
    uint32_t nObjectID;
    int32_t emCategory;
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox; /* in the original picture */
    uint32_t nMainColor[4];
    int32_t emColor;
    int32_t bImage;
    ImageInfoWithPath stuImage;
    uint8_t byReserved1[508];
    int32_t nNumOfCycling; /* riders; never more than fit into the list */
    NonMotorRider stuRiderList[16];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    ImageInfo stuFaceSceneImage;
    uint8_t byReserved3[52];
    int32_t nNumOfFace;
    float fSpeed;
    FeatureVectorInfo stuFeatureVector;
    int32_t emFeatureVersion;
    NonMotorPlate stuPlate;
    Point stuCenter;
    uint8_t byReserved4[44];
    uint32_t nCategoryConf;
    char szFeatureVersion[32];
    int32_t emNonMotorAngle; /* 1 to 3 */
    int32_t emBasket;        /* 1 or 2 */
    int32_t emStoragebox;    /* 1 to 4 */
    uint32_t nCompleteScore;
    uint32_t nClarityScore;
    uint32_t nStartSequence; /* frame numbers */
    uint32_t nEndSequence;
    int32_t bIsErrorDetect;
    uint32_t nImageLightType;
    uint32_t nAbsScore;
    int32_t emRainShedType; /* 0 to 4; -1 when the device sent none */
    char szSerialUUID[22];
    uint8_t byReserved5[2];
    uint32_t nHumanFeatureExtractSingle;
    ImageInfo stuHumanImage;
    uint8_t byReserved6[52];
    int32_t bVehicleHumanAssociation;
    uint8_t byReserved7[2844];
} NonMotorObject;
DEVCODEC_LAYOUT(NonMotorObject, 14168, bVehicleHumanAssociation, 11320);

#pragma pack(pop)

#endif
