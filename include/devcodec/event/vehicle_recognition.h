/* Vehicles that were recognised, by their electronic tags or with those of the device's lists that resemble
 * them, also at a gas station.
 *
 *   0x206  TrafficEleTagInfo           DEV_EVENT_TRAFFIC_ELE_TAG_INFO
 *   0x231  VehicleRecognition          DEV_EVENT_VEHICLE_RECOGNITION_INFO
 *   0x283  GasStationVehicleDetection  DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_VEHICLE_RECOGNITION_H
#define DEVCODEC_EVENT_VEHICLE_RECOGNITION_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TRAFFIC_ELE_TAG_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    RfidEleTagInfo stuRFIDEleTagInfo;
    int32_t nLinkChannelNum;
    int32_t nLinkChannels[16]; /* whose cameras see the vehicle */
    uint32_t nEventSource;
    uint8_t byReserved2[956];
} DEV_EVENT_TRAFFIC_ELE_TAG_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_ELE_TAG_INFO, 1512, nEventSource, 552);

/* A vehicle of the device's lists that resembles the one that was seen, and its owner.
 *
 * emDifferentAttributes tells where the two differ: 0 unknown, 1 country, 2 brand, 3 type, 4 colour, 5
 * plate's colour. */
typedef struct CarCandidateInfo {
    uint32_t nUID;
    char szGroupID[64];
    char szGroupName[128];
    char szPlateNumber[64];
    char szPlateCountry[4];
    uint32_t nPlateType;
    uint32_t nVehicleType;
    uint32_t nBrand;
    uint32_t nSerie;
    uint32_t nCarSeriesModelYearIndex;
    int32_t nVehicleColor[4];
    int32_t nPlateColor[4];
    char szOwnerName[64];
    uint32_t emSex;             /* 0 unknown, 1 male, 2 female */
    uint32_t emCertificateType; /* 0 unknown, 1 IC, 2 passport, 3 military, 4 another or none */
    char szOwnerID[32];
    char szCountry[4];
    char szProvince[64];
    char szCity[64];
    char szHomeAddress[128];
    char szEmail[32];
    char szPhoneNo[128];
    uint32_t nVehicleColorState;
    uint32_t nPlateColorState;
    char szUUID[64];
    DateTime stuModifyTime;
    DateTime stuRegisterStorageTime;
    uint8_t byReserved1[392];
    int32_t nDifferentAttributeNum;
    uint32_t emDifferentAttributes[16];
    uint32_t emGroupType; /* 0 unknown, 1 denied vehicles, 2 allowed ones */
    uint8_t byReserved2[508];
} CarCandidateInfo;
DEVCODEC_LAYOUT(CarCandidateInfo, 1932, emGroupType, 1420);

typedef struct VehicleSeatInfo {
    Rect stuFace;
    uint8_t bySunShade;
    uint8_t byDriverCalling;
    uint8_t byDriverSmoking;
    uint8_t bySafeBelt;
    uint8_t byReserved[32];
} VehicleSeatInfo;
DEVCODEC_LAYOUT(VehicleSeatInfo, 52, bySafeBelt, 19);

typedef struct VehicleCabinObject {
    uint32_t emType; /* 0 unknown, 1 inspection sign, 2 pendant, 3 paper box, 4 perfume box */
    Rect stuBoundingBox;
    uint8_t byReserved[32];
} VehicleCabinObject;
DEVCODEC_LAYOUT(VehicleCabinObject, 52, stuBoundingBox, 4);

typedef struct DEV_EVENT_VEHICLE_RECOGNITION_INFO {
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emVehicleAction; /* 0 unknown, 1 appeared, 2 disappeared */
    KZ_MSG_OBJECT stuObject;
    KZ_MSG_OBJECT stuVehicle;
    VehicleSeatInfo stuMainSeat;
    VehicleSeatInfo stuSlaveSeat;
    int32_t nCabinObjectNum;
    VehicleCabinObject stuCabinObjects[8];
    char szCountry[32];
    int32_t nCarCandidateNum;
    CarCandidateInfo stuCarCandidate[50];
    uint8_t byReserved1[4];
    EVENT_COMM_INFO stuCommInfo;
    int32_t nChannelID;
    int32_t nImageNum;
    EventImageItem* pstuImages;
    uint8_t byReserved2[304];
    char szSourceID[32];
    GpsInfo stuGPS;
    uint8_t byReserved3[640];
} DEV_EVENT_VEHICLE_RECOGNITION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VEHICLE_RECOGNITION_INFO, 101856, stuGPS, 101176);

typedef struct GasStationVehicleObject {
    uint32_t emAction; /* 0 unknown, 1 appear, 2 disappear, 3 stay */
    uint32_t nObjectID;
    uint32_t nImageOffset;
    uint32_t nImageLength;
    uint8_t byReserved1[4];
    int32_t nMainColor[4];
    uint32_t emCategory; /* a vehicle type as in rule/common.h */
    uint32_t nFrameSequence;
    uint32_t nCarLogoIndex;
    uint32_t nSubBrand;
    uint32_t nBrandYear;
    uint32_t nConfidence;
    Rect stuBoundingBox;
    char szText[128];
    uint32_t nSpeed;
    int32_t nDirection;
    char szRegionName[64];
    uint8_t byReserved2[448];
} GasStationVehicleObject;
DEVCODEC_LAYOUT(GasStationVehicleObject, 724, szRegionName, 212);

typedef struct GasStationPlate {
    uint32_t nObjectID;
    uint32_t nRelativeID;
    uint32_t nImageOffset;
    uint32_t nImageLength;
    uint8_t byReserved1[4];
    uint32_t emCategory; /* the plate's type and colour, as in devcodec/traffic.h */
    uint32_t emColor;
    uint32_t nConfidence;
    char szCountry[3];
    uint8_t byReserved2[1];
    char szText[128];
    uint8_t byReserved3[512];
} GasStationPlate;
DEVCODEC_LAYOUT(GasStationPlate, 676, szText, 36);

typedef struct DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    GasStationVehicleObject stuVehicle;
    GasStationPlate stuPlate;
    int32_t bIsGlobalScene;
    uint32_t nGlobalSceneOffset;
    uint32_t nGlobalSceneLength;
    uint8_t byReserved1[4];
    int32_t nCarCandidateNum;
    CarCandidateInfo stuCarCandidate[50];
    uint32_t nFuelingStartTime;
    uint32_t nFuelingEndTime;
    uint32_t nMoney;
    uint32_t nLitre;
    char szOilType[8];
    uint8_t byReserved2[132];
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    char szOilGunColor[32];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    char szOilGunDetectionType[32];
    uint8_t byReserved3[796];
} DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO, 101992, szOilGunDetectionType, 101164);

#pragma pack(pop)

#endif
