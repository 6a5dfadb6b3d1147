/* Persons of a device's face databases, as events and replies carry them and as applications send them.
 *
 * Persons have a type: 1 normal, 2 suspicion, 3 thief, 4 VIP, 5 fate check, 6 staff; or their own one, in
 * szCustomType, when byIsCustomType is 1. Words are positions in the device's lists, 0 when it sent none. */
#ifndef DEVCODEC_PERSON_H
#define DEVCODEC_PERSON_H

#include <devcodec/common.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct PersonInfo {
    char szCustomType[16];
    uint16_t wYear; /* of birth */
    uint8_t byMonth;
    uint8_t byDay;
    char szID[32]; /* of the certificate */
    uint8_t bImportantRank;
    uint8_t bySex; /* 0 unknown, 1 male, 2 female */
    uint16_t wFacePicNum;
    PicInfo stuFacePicInfo[48];
    uint8_t byType;
    uint8_t byIDType; /* 0 unknown, 1 IC, 2 passport, 3 military */
    uint8_t byGlasses;
    uint8_t byAge;
    char szProvince[64];
    char szCity[64];
    char szPersonName[64];
    char szUID[32]; /* the person in the database */
    char szCountry[3];
    uint8_t byIsCustomType;
    char* pszComment; /* these four may be null; their sizes are below */
    char* pszGroupID;
    char* pszGroupName;
    char* pszFeatureValue;
    uint8_t byGroupIDLen;
    uint8_t byGroupNameLen;
    uint8_t byFeatureValueLen;
    uint8_t byCommentLen;
    uint32_t emEmotion; /* as emFeatures in human.h */
} PersonInfo;
DEVCODEC_LAYOUT(PersonInfo, 2248, emEmotion, 2244);

/* When and where a passer-by was seen. */
typedef struct CustomPasserbyInfo {
    int32_t nStorageAddrChannel;
    int32_t nStoragePresetID;
    DateTime stuStorageTime;
    DateTime stuLastAppearTime;
    int32_t nLastAppearAddrChannel;
    int32_t nLastAppearPresetID;
    uint32_t nOccurrenceNumber;
} CustomPasserbyInfo;
DEVCODEC_LAYOUT(CustomPasserbyInfo, 68, nOccurrenceNumber, 64);

typedef struct CustomExamineeInfo {
    char szExamineeNumber[64];
    char szExamineeRoomNumber[64];
    char szExamineeSeatNumber[64];
} CustomExamineeInfo;
DEVCODEC_LAYOUT(CustomExamineeInfo, 192, szExamineeSeatNumber, 128);

typedef struct HouseInfo {
    uint32_t nHousePayState;
    uint32_t nFloor;
    char szHouseNo[64];
    char szUnitNo[64];
    char szVillageName[128];
    char szBuildingNo[64];
    uint8_t byReserved[696];
} HouseInfo;
DEVCODEC_LAYOUT(HouseInfo, 1024, szBuildingNo, 264);

/* The houses of a resident: a few old ones, and any number of new ones. */
typedef struct CustomResidentsInfo {
    HouseInfo stuHouse[8];
    int32_t nHouseNum;
    uint32_t nMaxHouseNewNum; /* what pstuHouseNew has room for */
    HouseInfo* pstuHouseNew;  /* may be null */
    int32_t nRetHouseNewNum;  /* what it holds */
} CustomResidentsInfo;
DEVCODEC_LAYOUT(CustomResidentsInfo, 8212, nRetHouseNewNum, 8208);

typedef struct PersonInfoEx2 {
    char szComment[104]; /* for one too long for PersonInfoEx; sent unless it is empty */
    DateTime stuAppointmentStartTime;
    DateTime stuAppointmentEndTime;
    char szAllowFloors[32];
    char szNameEx[128];
    char szIDEx[128];
    int32_t bModifyTime; /* stuModifyTime is given */
    int32_t bRegisterStorageTime;
    DateTime stuModifyTime;
    DateTime stuRegisterStorageTime;
    char szAllowFloorsEx[64]; /* for more than szAllowFloors holds; sent unless it is empty */
    char szUID2[64];
    uint32_t nUIDType; /* 1: szUID2 counts */
    uint8_t byReserved[548];
} PersonInfoEx2;
DEVCODEC_LAYOUT(PersonInfoEx2, 1176, nUIDType, 624);

typedef struct CustomPersonInfo {
    char szPersonInfo[64];
    uint8_t byReserved[124];
} CustomPersonInfo;
DEVCODEC_LAYOUT(CustomPersonInfo, 188, szPersonInfo, 0);

/* Fields as in PersonInfo where no comment says else. */
typedef struct PersonInfoEx {
    char szPersonName[64];
    uint16_t wYear;
    uint8_t byMonth;
    uint8_t byDay;
    uint8_t bImportantRank;
    uint8_t bySex;
    char szID[32];
    uint16_t wFacePicNum;
    PicInfo stuFacePicInfo[48];
    uint8_t byType;
    uint8_t byIDType;
    uint8_t byGlasses;
    uint8_t byAge; /* only read */
    char szProvince[64];
    char szCity[64];
    char szUID[32];
    char szCountry[3];
    uint8_t byIsCustomType;
    char szCustomType[16];
    char szComment[100];
    char szGroupID[64];
    char szGroupName[128];
    uint32_t emEmotion; /* only read */
    char szHomeAddress[128];
    uint32_t emGlassesType; /* 0 unknown, 1 sunglasses, 2 glasses */
    uint8_t byReserved1[4];
    int32_t emEye; /* this and the next three: the device's value plus 1; 0 when it sent none */
    int32_t emMouth;
    int32_t emMask;
    int32_t emBeard;
    int32_t nAttractive; /* -1 unknown */
    int32_t emFeatureState;
    uint32_t bAgeRange;     /* search for persons of the ages in nAgeRange, */
    int32_t nAgeRange[2];   /* from the first to the second, */
    uint32_t nEmotionNum;   /* and with any of these emotions */
    int32_t emEmotions[32]; /* as emFeatures in human.h, but 0 stands for every one */
    uint32_t nCustomPersonInfoNum;
    CustomPersonInfo stuCustomPersonInfo[4];
    uint32_t emGroupAttribute; /* 0 unknown, 1 normal, 2 black list, 3 white list, 4 VIP, 5 staff, 6 leader */
    DateTime stuEffectiveTime;
    int32_t nFeatureErrCode;
    uint32_t nPersonImageInfoNum;
    PersonImageInfoEx stuPersonImageInfo[6]; /* the first of stuFacePicInfo with more about them; with any
                                                here, the others aren't sent */
    uint32_t nFeatureOffset;                 /* where the features lie in the data, with bFeatureValueInfo */
    uint32_t nFeatureLength;
    uint8_t byReserved2[128];
    uint32_t bFrozenStatus;
    uint8_t byReserved3[4];
    int32_t emFrequencyAlarmType; /* of a person who came too often: 0 or 1; -1 unknown */
    int32_t nFrequencyTimes;
    uint8_t byReserved4[128];
    char szUUID[64];
    CustomPasserbyInfo* pstuCustomPasserbyInfo; /* null, like the next two, when there is none */
    CustomExamineeInfo* pstuCustomExamineeInfo;
    CustomResidentsInfo* pstuCustomResidentsInfo;
    char szRecordId[64];
    PersonInfoEx2* pstuPersonInfoEx2; /* may be null in what you send */
    uint32_t bFeatureValueInfo;
    uint8_t byReserved5[4];
    char* pszFeatureValue; /* may be null */
    uint32_t nFeatureValueLen;
    uint8_t byReserved6[76];
} PersonInfoEx;
DEVCODEC_LAYOUT(PersonInfoEx, 4712, nFeatureValueLen, 4632);

/* The vehicle that a person is searched with. */
typedef struct VehicleAttribute {
    int32_t nVehicleColorNum;
    int32_t emVehicleColors[32]; /* as emColor in non_motor.h */
    int32_t nCategoryNum;
    int32_t emCategories[32]; /* as emVehicleType in traffic_list.h */
    char szVehicleSign[64];
    uint32_t nSubBrand;
    uint32_t nBrandYear;
    int32_t nFurniture;
    int32_t nPendant;
    int32_t nAnnualInspection;
    int32_t nSunShade;
    uint8_t byReserved[256];
} VehicleAttribute;
DEVCODEC_LAYOUT(VehicleAttribute, 608, nSunShade, 348);

/* A person that is sent with its pictures. */
typedef struct PersonWithImages {
    int32_t bPersonInfo; /* stuPersonInfo counts */
    uint8_t byReserved1[4];
    PersonInfoEx stuPersonInfo;
    uint32_t nImageNum;
    uint8_t byReserved2[4];
    PersonImageInfoEx stuImages[48];
    uint32_t nBoundingBoxNum;
    Rect stuBoundingBoxes[48];
    uint32_t nTrafficCarAttributeNum;
    VehicleAttribute stuTrafficCarAttributes[48];
} PersonWithImages;
DEVCODEC_LAYOUT(PersonWithImages, 39296, stuTrafficCarAttributes, 10112);

/* Somebody with a ticket. */
typedef struct PassengerInfo {
    uint8_t byReserved1[56];
    uint32_t nFlag;
    uint8_t byReserved2[4];
    char szName[256];
    char szCitizenID[32];
    DateTime stuDepartureTime;
    char szDestination[256];
    char szScheduleID[64];
} PassengerInfo;
DEVCODEC_LAYOUT(PassengerInfo, 696, szScheduleID, 632);

#pragma pack(pop)

#endif
