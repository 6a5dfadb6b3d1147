/* People with their clothes, bodies and faces, as events and replies carry them.
 *
 * Words are positions in the device's lists, 0 when it sent none; states and confidences are as the device
 * sends them.
 *
 * Colours: 0 unknown, 1 white, 2 orange, 3 pink, 4 black, 5 red, 6 yellow, 7 grey, 8 blue, 9 green, 10
 * purple, 11 brown, 12 dark orange, 13 other, 14 silver, 15 dark violet, 16 maroon, 17 dim grey, 18 white
 * smoke, 19 misty rose, 20 tomato, 21 olive, 22 gold, 23 dark olive green, 24 chartreuse, 25 green yellow, 26
 * forest green, 27 sea green, 28 deep sky blue, 29 cyan, 30 light green, 31 fuchsia, 32 lime, 33 navy, 34
 * teal, 35 aqua, 36 orange red. */
#ifndef DEVCODEC_HUMAN_H
#define DEVCODEC_HUMAN_H

#include <devcodec/common.h>

#pragma pack(push, 4)

typedef struct FaceAttributesInfo {
    uint32_t emSex; /* 0 unknown, 1 man, 2 woman */
    int32_t nAge;   /* -1 unknown */
    uint32_t nFeatureNum;
    uint32_t emFeatures[32]; /* 0 unknown, 1 glasses, 2 smile, 3 anger, 4 sadness, 5 disgust, 6 fear, 7
                              * surprise, 8 neutral, 9 laugh, 10 no glasses, 11 happy, 12 confused, 13 scream,
                              * 14 sunglasses, 15 calmness */
    uint8_t byReserved1[4];
    uint32_t emEye; /* this and the next three: the device's value plus 1; 0 when it sent none */
    uint32_t emMouth;
    uint32_t emMask;
    uint32_t emBeard;
    uint32_t nAttractive; /* 0 to 100 */
    Rect stuBoundingBox;
    int32_t nAngle[3]; /* 999 each when "HumanTrait" has a face without them, 0 in other events */
    uint32_t nFaceQuality;
    int32_t nFaceAlignScore; /* -1 unknown */
    int32_t nFaceClarity;    /* -1 unknown */
    Point stuCenter;
    uint32_t emGlass; /* the device's 0, 2, 1, 3, 4 */
    int32_t nFaceDetectConf;
    uint32_t nOriginalWidth; /* of the picture in which the face was found */
    uint32_t nOriginalHeight;
    uint32_t nAngleStatus[3];
    uint32_t nIlluminationScore;
    uint8_t byLeftEyeCoverConf;
    uint8_t byLeftCheekCoverConf;
    uint8_t byMouthCoverConf;
    uint8_t byRightEyeCoverConf;
    uint8_t byRightCheekCoverConf;
    uint8_t byChinCoverConf;
    uint8_t byIsCompleteFace;
    uint8_t bySaturationScore;
    uint8_t byBrowCoverConf;
    uint8_t byNoseCoverConf;
    uint8_t byReserved2[2];
    uint32_t nAgeSeg;  /* 2 to 60 */
    int32_t nObjectID; /* only in DEV_EVENT_HUMAN_TRAIT_INFO */
    uint8_t byReserved3[32];
} FaceAttributesInfo;
DEVCODEC_LAYOUT(FaceAttributesInfo, 292, nObjectID, 256);

/* How well a face can be seen: scores and confidences as the device sends them. */
typedef struct FaceDataExInfo {
    int32_t nIlluminationScore;
    int32_t nLeftEyeCoverConf;
    int32_t nLeftCheekCoverConf;
    int32_t nMouthCoverConf;
    int32_t nRightEyeCoverConf;
    int32_t nRightCheekCoverConf;
    int32_t nChinCoverConf;
    int32_t nBrowCoverConf;
    int32_t nNoseCoverConf;
    uint8_t byReserved[1020];
} FaceDataExInfo;
DEVCODEC_LAYOUT(FaceDataExInfo, 1056, nNoseCoverConf, 32);

/* The face that an event recognised. */
typedef struct FaceDataInfo {
    uint32_t emSex; /* this and what follows to nAttractive as in FaceAttributesInfo */
    int32_t nAge;
    uint32_t nFeatureNum;
    uint32_t emFeatures[32];
    uint8_t byReserved1[4];
    uint32_t emEye;
    uint32_t emMouth;
    uint32_t emMask;
    uint32_t emBeard;
    int32_t nAttractive; /* 0 to 100, -1 unknown */
    uint8_t byReserved2[4];
    int32_t nAngle[3];
    uint32_t nFaceQuality;
    int32_t nFaceAlignScore; /* -1 unknown */
    int32_t nFaceClarity;    /* -1 unknown */
    double dbTemp;
    int32_t bTemp;      /* the device sent dbTemp */
    int32_t emTempUnit; /* 0 to 2 as the device sends it; -1 another */
    int32_t bIsOverTemp;
    int32_t bIsUnderTemp;
    int32_t nOriginalWidth; /* of the picture in which the face was found */
    int32_t nOriginalHeight;
    uint32_t emGlass; /* 1 to 4 as the device sends it, 0 unknown */
    int32_t nMultiFace;
    float fRatio;
    int32_t nEyesDist;
    int32_t nPitchAngle;
    int32_t nYawAngle;
    int32_t nRollAngle;
    uint8_t byReserved3[4];
    FaceDataExInfo* pstuFaceDataEx;
} FaceDataInfo;
DEVCODEC_LAYOUT(FaceDataInfo, 264, pstuFaceDataEx, 256);

typedef struct HumanAttributesInfo {
    int32_t emCoatColor;
    int32_t emCoatType; /* 0 to 2 */
    int32_t emTrousersColor;
    int32_t emTrousersType; /* 0 to 3 */
    int32_t emHasHat;       /* 0 to 2 */
    int32_t emHasBag;       /* 0 to 2 */
    Rect stuBoundingBox;
    uint32_t nAge;
    int32_t emSex; /* 0 unknown, 1 man, 2 woman */
    uint32_t nAngle;
    uint32_t nHasUmbrella;
    uint32_t nBag;
    uint32_t nUpperPattern;
    uint32_t nHairStyle;
    uint32_t nCap;
    Point stuCenter;
    uint32_t nHasVest;
    int32_t emHasBadge;        /* 0 to 2 */
    int32_t emHasBabyCarriage; /* 0 to 2 */
    int32_t emIsErrorDetect;   /* this and the next two: 0 or 1; -1 unknown */
    int32_t emHasHead;
    int32_t emHasDownBody;
    uint32_t nAngleConf;
    uint32_t nUpColorConf;
    uint32_t nDownColorConf;
    uint32_t nGenderConf;
    uint32_t nAgeConf;
    uint32_t nHatTypeConf;
    uint32_t nUpTypeConf;
    uint32_t nDownTypeConf;
    uint32_t nHairTypeConf;
    uint32_t nHasHeadConf;
    uint32_t nHasDownBodyConf;
    uint32_t nUniformStyleConf;
    uint8_t byCoatType; /* as sent, also when emCoatType doesn't know it */
    uint8_t byReserved[3];
} HumanAttributesInfo;
DEVCODEC_LAYOUT(HumanAttributesInfo, 152, byCoatType, 148);

/* Attributes that newer devices add. */
typedef struct HumanAttributesInfoEx {
    int32_t emRainCoat; /* 0 to 2 */
    int32_t emMaskColor;
    uint32_t nQeScore;
    uint32_t nIntegrality;
    int32_t emExtRecordSource; /* 0 to 6; -1 unknown */
    int32_t emCapColor;
    int32_t emUniformStyle; /* 0 to 10 */
    uint32_t nHumanClarity;
    uint32_t nHumanCompleteScore;
    int32_t bIsRelatedFace; /* the person's face was found as well */
    int32_t emCoatStyle;    /* 0 to 3 */
    int32_t emShoesType;    /* 0 to 8 */
    int32_t emShoesColor;
    int32_t nAgeSeg; /* 2 to 60 */
    int32_t nMask;   /* -1 unknown */
    uint32_t nHumanState;
    uint32_t nTrunk;
    uint8_t byReserved[976];
} HumanAttributesInfoEx;
DEVCODEC_LAYOUT(HumanAttributesInfoEx, 1044, nTrunk, 64);

/* One person of an event's list. */
typedef struct HumanWithAttributes {
    uint32_t nObjectID;
    int32_t emUniformStyle; /* 0 or 1 */
    Rect stuBoundingBox;
    Rect stuOriginalBoundingBox; /* in the original picture */
    uint64_t nQueueDuration;
    HumanAttributesInfo* pstuHumanAttributes; /* null, like the others, when the device sent none */
    HumanAttributesInfoEx* pstuHumanAttributesEx;
    FaceAttributesInfo* pstuFaceAttributes;
    uint8_t byReserved[96];
} HumanWithAttributes;
DEVCODEC_LAYOUT(HumanWithAttributes, 168, pstuFaceAttributes, 64);

/* The face and the body of a person that was detected with both. Their colours are the first twelve of those
 * above, and 12 other. */
typedef struct FaceBodyFaceAttributes {
    int32_t emSex; /* 0 unknown, 1 man, 2 woman */
    uint32_t nAge;
    int32_t nGlasses;
    int32_t emBeard; /* this and the next: the device's value plus 1; 0 when it sent none */
    int32_t emMask;
    int32_t emEmotion; /* the device's value plus 1; 1 when it sent none */
    uint8_t byReserved1[4];
    DateTimeUtc stuSnapTime; /* up to the milliseconds */
    int32_t nLiveness;
    uint8_t byReserved2[1020];
} FaceBodyFaceAttributes;
DEVCODEC_LAYOUT(FaceBodyFaceAttributes, 1088, nLiveness, 64);

typedef struct FaceBodyHumanAttributes {
    int32_t emSex; /* 0 unknown, 1 man, 2 woman */
    uint32_t nAgeGroup;
    uint32_t nCoatType;
    uint32_t nTrousersType;
    uint32_t nAngle;
    uint32_t nUpperPattern;
    int32_t emTrousersColor;
    uint32_t nUmbrella;
    int32_t emUmbrellaColor;
    uint32_t nHold;
    uint32_t nTrousersPattern;
    uint32_t nHatType;
    int32_t emHatColor;
    uint32_t nUpperType;
    int32_t emCoatColor;
    uint32_t nHairStyle;
    int32_t emHairColor;
    uint32_t nShoesType;
    int32_t emShoesColor;
    uint32_t nBag;
    int32_t emBagColor;
    uint32_t nMask;
    int32_t emMaskColor;
    DateTimeUtc stuSnapTime; /* up to the milliseconds */
    uint8_t byReserved[1024];
} FaceBodyHumanAttributes;
DEVCODEC_LAYOUT(FaceBodyHumanAttributes, 1152, stuSnapTime, 92);

#pragma pack(pop)

#endif
