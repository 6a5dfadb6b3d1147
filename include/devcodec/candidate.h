/* What a face database gives for a face, a body or a vehicle that was seen: the person, and when, where and
 * how it was seen. */
#ifndef DEVCODEC_CANDIDATE_H
#define DEVCODEC_CANDIDATE_H

#include <devcodec/common.h>
#include <devcodec/person.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct FaceCandidate {
    PersonInfo stPersonInfo;
    uint8_t bySimilarity;
    uint8_t byRange;
    uint8_t byReserved[2];
    DateTime stTime;
    char szAddress[260];
    int32_t bIsHit;
    CandidateImageInfo stuSceneImage;
    int32_t nChannelID;
    char szChannelString[32];
} FaceCandidate;
DEVCODEC_LAYOUT(FaceCandidate, 2664, szChannelString, 2632);

/* A person's body. Colours and states are as in human.h. */
typedef struct CandidateHuman {
    uint32_t emCoatColor;
    uint32_t emCoatType; /* 0 to 2 */
    uint32_t emTrousersColor;
    uint32_t emTrousersType; /* 0 to 3 */
    uint32_t emHasHat;       /* 0 to 2 */
    uint32_t emHasBag;       /* 0 to 2 */
    Rect stuBoundingBox;
    uint32_t nAge;
    uint32_t emSex; /* 0 unknown, 1 man, 2 woman */
    uint32_t nAngle;
    uint32_t emHasUmbrella;
    uint32_t emBag;
    uint32_t emUpperPattern;
    uint32_t emHairStyle;
    uint32_t emCap;
    uint32_t emHasBackBag;
    uint32_t emCarrierBag;
    uint32_t emShoulderBag;
    uint32_t emMessengerBag;
    HumanImageBrief stuImage;
    HumanImageBrief stuFaceImage;
    char szUID[64]; /* the person in the database */
    uint32_t nObjectID;
} CandidateHuman;
DEVCODEC_LAYOUT(CandidateHuman, 700, nObjectID, 696);

typedef struct CandidateVehicle {
    char szUID[64]; /* the vehicle in the database */
    Rect stuBoundingBox;
    char szPlateNumber[32];
    char szPlateType[32];
    char szPlateColor[32];
    char szVehicleColor[32];
    char szCategory[32];
    char szSpecialCar[32];
    char szVehicleSign[64];
    uint32_t nSubBrand;
    uint32_t nBrandYear;
    uint32_t nFurnitureCount;
    uint32_t nPendantCount;
    uint32_t nAnnualInspectionCount;
    int32_t nAnnualInspectionShape;
    int32_t emSunShade; /* 0 unknown, 1 with, 2 without */
    int32_t emSlaveSeatSunShade;
    int32_t nCardCount;
    int32_t emSafeBelt; /* 0 unknown, 1 with, 2 without */
    int32_t nCalling;
    int32_t nPlayPhone;
    int32_t nSmoking;
    int32_t nSlaveSeatPeople;
    int32_t emSlaveSeatSafeBelt;
    int32_t nHoldBaby;
    int32_t nSunroof;
    int32_t nLuggageRack;
    int32_t nVehicleCollision;
    int32_t nVehiclePrint;
    int32_t nBackupTire;
    int32_t nTrunk;
    int32_t nPlateAttribute;
    int32_t nMuskHide;
    ImageFileBrief stuImage;
    uint8_t byReserved[256];
    int32_t nPressParkingStatus;
} CandidateVehicle;
DEVCODEC_LAYOUT(CandidateVehicle, 964, nPressParkingStatus, 960);

/* The candidate of newer events. */
typedef struct FaceCandidateEx {
    PersonInfoEx stPersonInfo;
    uint8_t bySimilarity;
    uint8_t byRange;
    uint8_t byReserved1[2];
    DateTime stTime;
    char szAddress[260];
    int32_t bIsHit;
    CandidateImageInfo stuSceneImage;
    int32_t nChannelID;
    char szSceneImagePath[256]; /* the path of stuSceneImage with more room */
    CandidateHuman stuHuman;
    uint8_t byReserved2[188];
    char szChannelString[32];
    DateTime stuTimeRealUTC; /* counts with bRealUTC */
    int32_t bRealUTC;
    int32_t nTaskID;
    char szSourceID[32];
    uint32_t nSimilarity2;
    uint8_t byReserved3[4];
    CandidateVehicle* pstuTrafficCar; /* null when there is none */
    uint8_t byReserved4[24];
} FaceCandidateEx;
DEVCODEC_LAYOUT(FaceCandidateEx, 6376, pstuTrafficCar, 6344);

/* A candidate that can also be a vehicle. */
typedef struct FaceCandidateEx2 {
    FaceCandidateEx stuCandidate;
    int32_t nSimilarity2Ex;
    int32_t nTaskIDEx;
    CandidateNonMotorInfo stuNonMotor;
    uint8_t byReserved[512];
    CandidateVehicle stuTrafficCar;
} FaceCandidateEx2;
DEVCODEC_LAYOUT(FaceCandidateEx2, 8292, stuTrafficCar, 7328);

#pragma pack(pop)

#endif
