/* Vehicles in traffic and what stands around them: the traffic car and the common traffic information that
 * most traffic events carry, weights and measures, signal lights, construction sites, flow statistics.
 *
 * Texts end with a NUL and are in the local code page. What pointers lead to lives as long as the record.
 *
 * The longer lists of values, in the devices' own words:
 *
 * Plate colours: 0 Other, 1 Blue, 2 Yellow, 3 White, 4 Black, 5 YellowbottomBlackText,
 * 6 BluebottomWhiteText, 7 BlackBottomWhiteText, 8 ShadowGreen, 9 YellowGreen.
 *
 * Plate types: 0 Other, 1 Normal, 2 Yellow, 3 DoubleYellow, 4 Police, 5 Armed, 6 Military,
 * 7 DoubleMilitary, 8 SAR, 9 Trainning, 10 Personal, 11 Agri, 12 Embassy, 13 Moto, 14 Tractor,
 * 15 OfficialCar, 16 PersonalCar, 17 WarCar, 19 Civilaviation, 20 Black, 21 PureNewEnergyMicroCar,
 * 22 MixedNewEnergyMicroCar, 23 PureNewEnergyLargeCar, 24 MixedNewEnergyLargeCar, 25 Hongkong, 26 Makao,
 * 27 NewEnergy, 28 Emergency, 29 RiGang, 30 Private, 31 Transport, 32 Taxi, 33 Government, 34 ISF,
 * 35 Export, 36 Trailer, 37 UnderExpe, 38 TempTransport, 39 PublicTransport, 40 Askari, 41 EmiriGuard,
 * 42 UN, 43 Limousine, 44 Single, 45 Double, 46 Dangerous.
 *
 * Standard vehicle types: 0 unknown, 1 Motor, 2 Bus, 3 UnlicensedMotor, 4 LargeCar, 5 MicroCar,
 * 6 EmbassyCar, 7 MarginalCar, 8 AreaoutCar, 9 ForeignCar, 10 FarmTransmitCar, 11 Tractor, 12 Trailer,
 * 13 CoachCar, 14 TrialCar, 15 TemporaryEntryCar, 16 TemporaryEntryMotorcycle, 17 TemporarySteerCar,
 * 18 LargeTruck, 19 MidTruck, 20 MicroTruck, 21 Microbus, 22 SaloonCar, 23 Carriage, 24 MiniCarriage,
 * 25 SUV-MPV, 26 SUV, 27 MPV, 28 PassengerCar, 29 MotorBus, 30 MidPassengerCar, 31 MiniBus, 32 Pickup,
 * 33 OilTankTruck. */
#ifndef DEVCODEC_TRAFFIC_H
#define DEVCODEC_TRAFFIC_H

#include <devcodec/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

/* More of the traffic car. */
typedef struct NET_TRAFFICCAR_INFO_EXTERN {
    uint32_t nContainerNumber;
    int32_t nContainerTextNum;
    char szContainerText[8][64];
    int32_t bAverageSpeed; /* the device sent dbAverageSpeed */
    int32_t bSpaceOcpRatio;
    double dbAverageSpeed;
    double dbSpaceOcpRatio;
    uint32_t emContainerType;
    uint8_t byReserved1[4];
    char szProvince[64];
    char szPlateCode[16];
    char szCountry[20];
    uint8_t byReserved2[1916];
} NET_TRAFFICCAR_INFO_EXTERN;
DEVCODEC_LAYOUT(NET_TRAFFICCAR_INFO_EXTERN, 2568, szCountry, 632);

/* The vehicle that a traffic event is about, and what it did wrong. */
typedef struct DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO {
    char szPlateNumber[32];
    char szPlateType[32];
    char szPlateColor[32];
    char szVehicleColor[32];
    int32_t nSpeed;
    char szEvent[64]; /* name of the event that took the picture */
    char szViolationCode[32];
    char szViolationDesc[64];
    int32_t nLowerSpeedLimit;
    int32_t nUpperSpeedLimit;
    int32_t nOverSpeedMargin;
    int32_t nUnderSpeedMargin;
    int32_t nLane;
    int32_t nVehicleSize; /* 1 light-duty, 2 medium, 4 oversize, 8 minisize, 16 largesize; -1 unknown */
    float fVehicleLength;
    int32_t nSnapshotMode;
    char szChannelName[32];
    char szMachineName[256];
    char szMachineGroup[256];
    char szRoadwayNo[64];
    char szDrivingDirection[3][256]; /* the direction, where from, where to */
    uint8_t byReserved1[4];
    char* pszDeviceAddress;
    char szVehicleSign[32];
    uint8_t byRedundance[8];
    uint8_t byReserved2[120];
    char* pszMachineAddress;
    float fActualShutter;
    uint8_t byActualGain;
    uint8_t byDirection; /* 8 unknown */
    uint8_t byReserved3[2];
    char* pszDetailedAddress;
    char szDefendCode[64];
    int32_t nTrafficBlackListID;
    uint32_t nVehicleColorRGB[4];
    DateTime stuUTC;
    int32_t nRecNo;
    char szCustomParkNo[33];
    uint8_t byReserved4[3];
    int32_t nDeckNo; /* this and the next three: of a stereo garage */
    int32_t nFreeDeckCount;
    int32_t nFullDeckCount;
    int32_t nTotalDeckCount;
    char szViolationName[64];
    int32_t nWeight;
    char szCustomRoadwayDirection[32];
    uint8_t byPhysicalLane;
    uint8_t byReserved5[3];
    uint32_t emMovingDirection;
    DateTime stuEleTagInfoUTC;
    Rect stuCarWindow;
    int32_t bTrustCar;
    DateTime stuWhiteListBeginTime;
    DateTime stuWhiteListCancelTime;
    int32_t bOpenGate;
    uint8_t byReserved6[48];
    uint32_t emCarType;  /* 0 unknown, 1 trusted, 2 suspicious, 3 normal */
    uint32_t emLaneType; /* 0 unknown, 1 normal, 2 non-motor, 3 light-duty, 4 bus, 5 emergency, 6 dangerous, 7
                            tidal */
    char szVehicleBrandYearText[64];
    char szCategory[32];
    int32_t bBlackListEnable;
    int32_t bIsBlackCar;
    DateTime stuBlackListBeginTime;
    DateTime stuBlackListCancelTime;
    uint32_t emControlledType; /* 0 other, 1 overdue check, 2 robbery, 3 breaking rules, 4 left an accident,
                                * 5 overdue parking, 6 counterfeit plate, 7 fake plate, 8 focal, 9 guarantee,
                                * 10 follow, 11 wanted, 12 suspicious, 13 stolen */
    uint32_t nControlledRouteID;
    uint8_t byReserved7[24];
    int32_t emFlowDirection;    /* 1 to 3; 0 unknown */
    int32_t emTollsVehicleType; /* 1 to 26; 0 unknown */
    uint32_t nAxleType;
    uint32_t nAxleCount;
    uint32_t nWheelNum;
    uint32_t nOriginalVehicleOffset; /* the original vehicle's picture in the event's binary data */
    uint32_t nOriginalVehicleLength;
    int32_t nOriginalVehicleIndexInData; /* -1 unknown */
    uint8_t byReserved8[60];
    uint32_t emSpecialCar; /* 0 none, 1 tank, 2 slot tank, 3 dregs, 4 concrete mixer, 5 taxi, 6 police,
                            * 7 ambulance, 8 general, 9 watering, 10 fire engine, 11 machineshop truck,
                            * 12 power lot, 13 suction sewage, 14 normal tank, 15 school bus, 16 excavator,
                            * 17 bulldozer, 18 crane, 19 pump truck, 20 poultry, 21 tractor */
    uint16_t wSubBrand;
    uint16_t wBrandYear;
    uint32_t emTrafficLightType; /* 0 unknown, 1 head, 2 round */
    uint32_t emPlateAttribute;   /* 0 unknown, 1 normal, 2 no plate, 3 partly covered, 4 covered */
    uint8_t byReserved9[4];
    NET_TRAFFICCAR_INFO_EXTERN* pstuTrafficCarInfoExtern;
    char szCarNoGroupType[64];
    uint32_t nOverShoot;
    uint8_t byReserved10[60];
} DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO, 2752, nOverShoot, 2688);

/* A seat of the vehicle and who sits in it. */
typedef struct CommSeatInfo {
    int32_t bEnable;        /* the device told of this seat */
    uint32_t emType;        /* 0 unknown, 1 main, 2 slave */
    uint8_t byStatus[16];   /* [0] smoking, [1] calling; each 0 unknown, 1 yes, 2 no */
    uint32_t emSafeBelt;    /* 0 unknown, 1 with, 2 without */
    uint32_t emSunShade;    /* the same */
    uint32_t emCallingType; /* 0 unknown, 1 by the ear, 2 held in the hand */
    uint32_t nSafeBeltConf; /* confidences */
    uint32_t nPhoneConf;
    uint32_t nSmokeConf;
    uint32_t emGender; /* 0 unknown, 1 male, 2 female */
    uint8_t byReserved[4];
} CommSeatInfo;
DEVCODEC_LAYOUT(CommSeatInfo, 56, emGender, 48);

typedef struct CommAttachmentInfo {
    uint32_t emType; /* as in VehicleAttachment of object.h */
    Rect stuRect;
    uint32_t nConf;
    uint8_t byReserved[16];
} CommAttachmentInfo;
DEVCODEC_LAYOUT(CommAttachmentInfo, 40, nConf, 20);

/* A picture in the event's binary data. */
typedef struct CommPictureRef {
    uint32_t nOffset;
    uint32_t nLength;
    int32_t nIndexInData; /* -1 unknown */
} CommPictureRef;
DEVCODEC_LAYOUT(CommPictureRef, 12, nIndexInData, 8);

typedef struct CommExtraPlateInfo {
    uint32_t nImageOffset;
    uint32_t nImageLength;
    char szText[64];
    uint32_t emCategory; /* plate type */
    uint32_t emColor;
    uint32_t nArea[4];
    uint8_t byReserved[32];
} CommExtraPlateInfo;
DEVCODEC_LAYOUT(CommExtraPlateInfo, 128, nArea, 80);

/* A vehicle's electronic tag. */
typedef struct RfidEleTagInfo {
    char szCardID[16];
    int32_t nCardType;
    uint32_t nCardProvince;
    char szPlateNumber[32];
    char szProductionDate[16];
    uint32_t nCarType;
    int32_t nPower;
    int32_t nDisplacement;
    int32_t nAntennaID;
    uint32_t nPlateType;
    char szInspectionValidity[16];
    uint32_t nInspectionFlag;
    int32_t nMandatoryRetirement;
    uint32_t nCarColor;
    int32_t nApprovedCapacity;
    int32_t nApprovedTotalQuality;
    DateTimeUtc stuThroughTime;
    uint32_t nUseProperty;
    char szPlateCode[8];
    char szPlateSN[16];
    char szTID[64];
    uint8_t byReserved[40];
} RfidEleTagInfo;
DEVCODEC_LAYOUT(RfidEleTagInfo, 296, szTID, 192);

typedef struct CommSivNorkInfo {
    int32_t nPlateStatus;   /* -1 unknown */
    int32_t nDirectionType; /* -1 unknown */
    int32_t nLaneSpeedLimit;
    int32_t nRedLightLaneType; /* -1 unknown */
    char szSnapSpeed[32];
    char szRedLightOverTime[32];
    char szNoPassingTimeSection[256];
    char szVehicleText[32];
    char szVehicleSubText[32];
    uint8_t byReserved[512];
} CommSivNorkInfo;
DEVCODEC_LAYOUT(CommSivNorkInfo, 912, szVehicleSubText, 368);

typedef struct CommInfoExt {
    char szVehicleTypeByFunc[32]; /* the device's own words for the two types in EVENT_COMM_INFO */
    char szStandardVehicleType[32];
    char szRegionName[128];
    int32_t nRegionIndex;
    char szStationNumber[64];
    uint8_t byReserved[1852];
} CommInfoExt;
DEVCODEC_LAYOUT(CommInfoExt, 2112, szStationNumber, 196);

typedef struct CommLaneInfo {
    char szLaneType[32];
    char szLaneDirection[32];
    uint32_t nIndex;
    uint8_t byReserved[508];
} CommLaneInfo;
DEVCODEC_LAYOUT(CommLaneInfo, 576, nIndex, 64);

/* What the device knows about the vehicle besides its plate. */
typedef struct EVENT_COMM_INFO {
    uint32_t emNTPCheckTime; /* 0 unknown, 1 disabled, 2 successful, 3 failed */
    int32_t nDriversNum;
    MsgObjectEx* pstDriversInfo;
    char* szFilePath;  /* char[260], of the event's pictures; null when the notification named none */
    char* szFTPPath;   /* char[256] */
    char* szVideoPath; /* char[256] */
    CommSeatInfo stuSeat[8];
    uint32_t nAttachmentNum;
    CommAttachmentInfo stuAttachment[8];
    uint32_t nAnnualInspectionNum;
    int32_t nAnnualInspection[8][4]; /* of inspection stickers, as the device sends it */
    float fHC;                       /* exhaust and weather */
    float fNO;
    float fCO;
    float fCO2;
    float fLightObscuration;
    int32_t nOriginalPicturesNum;
    CommPictureRef stuOriginalPictures[6];
    float fTemperature;
    uint32_t nHumidity;
    float fPressure;
    float fWindForce;
    uint32_t nWindDirection;
    float fRoadGradient;
    float fAcceleration;
    RfidEleTagInfo stuRFIDEleTagInfo;
    CommPictureRef stuBinarizedPlate;
    CommPictureRef stuVehicleBody;
    uint32_t emVehicleTypeInTollStation; /* 0 unknown, 1 car of class 1, 2 truck of class 1, 3 car 2, 4 truck
                                            2, 5 car 3, 6 truck 3, 7 car 4, 8 truck 4, 9 car 5, 10 truck 5 */
    uint32_t emSnapCategory;             /* 0 motor or not told, 1 non-motor */
    int32_t nRegionCode;
    uint32_t emVehicleTypeByFunc; /* as emSpecialCar of the traffic car */
    uint32_t emStandardVehicleType;
    uint32_t nExtraPlateNumberNum;
    char szExtraPlateNumber[3][32];
    uint32_t emOverseaVehicleCategory; /* 0 unknown, 1 motorcycle, 2 light goods, 3 company, 4 private,
                                        * 5 taxi, 6 trailer, 7 engineering plant, 8 very heavy goods,
                                        * 9 heavy goods, 10 public bus, 11 private bus, 12 special */
    char szProvince[64];
    float fCoordinateX; /* from the radar */
    float fCoordinateY;
    float fAccelerationX;
    float fAccelerationY;
    uint8_t byReserved1[16];
    double dbLongitude;
    double dbLatitude;
    uint8_t byReserved2[24];
    CommExtraPlateInfo stuExtraPlates[2];
    uint32_t nExtraPlatesNum;
    uint32_t nPlateRecogniseConf; /* confidences and marks as the device sends them */
    uint32_t nVecPostureConf;
    uint32_t nVecColorConf;
    uint32_t nSpecialVehConf;
    uint32_t nIsLargeAngle;
    uint32_t nIsRelatedPlate;
    uint32_t nDetectConf;
    uint32_t nClarity;
    uint32_t nCompleteScore;
    uint32_t nQeScore;
    float fSpeedFloat;
    double dbHeadingAngle;
    uint32_t nDriverNum;
    char szSEMotorVehicleType_i[64];
    uint8_t byReserved3[4];
    CommSivNorkInfo* pstuSivNorkInfo; /* null when the device sent none */
    uint32_t emRegionType;            /* 0 unknown, 1 normal, 2 emergency, 3 overtaking, 4 diversion strip */
    uint32_t emRegionDirection;       /* 0 none, 1 approach, 2 leave, 3 both, 4 unknown */
    CommInfoExt* pstuCommInfo;
    CommLaneInfo* pstuLaneInfos;
    int32_t nLaneInfosNum;
    uint8_t byReserved4[8];
    char szCountry[20];
} EVENT_COMM_INFO;
DEVCODEC_LAYOUT(EVENT_COMM_INFO, 2096, szCountry, 2076);

/* The text of a detected plate. */
typedef struct PlateTextInfo {
    uint32_t nObjectID;
    char szText[128];
} PlateTextInfo;
DEVCODEC_LAYOUT(PlateTextInfo, 132, szText, 4);

/* A vehicle's front and back plates. */
typedef struct PlatePairInfo {
    char szFrontPlateNumber[32];
    uint32_t emFrontPlateColor;
    char szBackPlateNumber[32];
    uint32_t emBackPlateColor;
} PlatePairInfo;
DEVCODEC_LAYOUT(PlatePairInfo, 72, emBackPlateColor, 68);

/* What a scale and its axle sensors say of a vehicle. */
typedef struct CarWeightInfo {
    uint32_t nAxleNum;
    uint32_t nMaxDistance;
    uint32_t nAxleWeightInfo[8];
    uint32_t nAxleLengthInfo[7]; /* from each axle to the next */
    uint32_t nOverWeight;
    uint32_t nTotalWeight;
    uint32_t nAxisType;
    uint32_t nSpeed;
    uint32_t nWeightTime;
    uint8_t byReserved[496];
} CarWeightInfo;
DEVCODEC_LAYOUT(CarWeightInfo, 584, nWeightTime, 84);

/* What a weigh station says of one vehicle. */
typedef struct WeightStateInfo {
    uint32_t nLane;
    uint32_t nVehicleID;
    uint32_t nAxisType;
    uint32_t nAxisNum;
    uint32_t nSpeed;
    uint32_t nDrivingDirection;
    int32_t nWeight;
    int32_t nAcceleration;
    uint32_t nOverloadFlag;
    uint32_t emWorkMode; /* the device's value plus 1; 0 when it sent none */
    uint32_t nAxisWeightsNum;
    int32_t nAxisWeights[6];
    uint32_t nAxisGroupWeightsNum;
    int32_t nAxisGroupWeights[2];
    uint8_t byReserved[256];
} WeightStateInfo;
DEVCODEC_LAYOUT(WeightStateInfo, 336, nAxisGroupWeights, 72);

/* A vehicle as a radar measures it. */
typedef struct RadarVehicleInfo {
    uint32_t nVehId;
    uint32_t nVehLength;
    uint32_t nVehWidth;
    uint32_t nVehHeight;
    uint32_t nVehVolume;
    uint32_t nLane;
    int32_t emDir; /* 0 or 1 as the device sends it; 2 unknown */
    char szTime[32];
    uint32_t nRailingHigh;
    uint32_t nVehSpeed;
    uint32_t emVehType; /* 0 to 9 */
    uint32_t nAxisNum;
    uint32_t nAxisType;
    uint8_t byReserved[260];
} RadarVehicleInfo;
DEVCODEC_LAYOUT(RadarVehicleInfo, 340, nAxisType, 76);

/* What a junction's own sensors say of a vehicle, with the place of its features and where it heads. */
typedef struct JunctionCommExtra {
    uint32_t nRough; /* weights: gross, tare, net */
    uint32_t nTare;
    uint32_t nNet;
    uint8_t byReserved[28];
    uint32_t nFeatureOffset; /* the vehicle's features in the event's binary data */
    uint32_t nFeatureLength;
    uint32_t nVehicleHeadDirection;
    uint32_t nAvailableSpaceNum; /* free parking spaces */
    uint64_t nABSTime;           /* this and the next two: from the radar */
    uint32_t nVehicleID;
    uint32_t nOBUMAC;
    float fLeftTemperature;
    float fRightTemperature;
    float fHeadTemperature;
    int32_t emTemperatureUnit; /* 0 centigrade, 1 Fahrenheit, -1 unknown */
    int32_t bFeatureEnc;       /* the features are encrypted */
    uint32_t nRadarTriggerLineNo;
} JunctionCommExtra;
DEVCODEC_LAYOUT(JunctionCommExtra, 96, nRadarTriggerLineNo, 92);

/* A non-motor vehicle that resembles a searched one. */
typedef struct CandidateNonMotorInfo {
    char szUID[64];
    Rect stuBoundingBox;
    uint32_t nHelmet;
    char szCapColor[16];
    char szCategory[32];
    char szColor[16];
    uint32_t nBasket;
    uint32_t nStoragebox;
    uint32_t nNumOfCycling;
    ImageFileBrief stuImage;
} CandidateNonMotorInfo;
DEVCODEC_LAYOUT(CandidateNonMotorInfo, 432, stuImage, 160);

typedef struct SignalLightInfo {
    int32_t bState;
    uint32_t nDirection;
    uint32_t nColor;
    int32_t nLightID;
    int32_t emLightDirection; /* 0 to 9; -1 unknown */
} SignalLightInfo;
DEVCODEC_LAYOUT(SignalLightInfo, 20, emLightDirection, 16);

typedef struct SignalLightSkewObject {
    uint32_t nObjectID;
    ShortRect stuBoundingBox;
    ShortRect stuOriginalBoundingBox;
    char szAction[16];
} SignalLightSkewObject;
DEVCODEC_LAYOUT(SignalLightSkewObject, 36, szAction, 20);

/* A cone, barrier or worker of a construction site. */
typedef struct ConstructionObject {
    char szAlarmtype[32];
    uint32_t nObjectID;
    Point stuCenter;
    ShortRect stuBoundingBox;
    char szAction[16];
    char szObjectType[32];
    char szCategory[32];
    uint8_t byReserved[128];
} ConstructionObject;
DEVCODEC_LAYOUT(ConstructionObject, 256, szCategory, 96);

/* Vehicles by type. */
typedef struct VehicleTypeFlow {
    int32_t nShovelLoader;
    int32_t nPoultry;
    int32_t nEscort;
    int32_t nPumpTruck;
    int32_t nCrane;
    int32_t nBulldozer;
    int32_t nExcavator;
    int32_t nNoMannedConvertibleTricycle;
    int32_t nMannedConvertibleTricycle;
    int32_t nVanTricycle;
    int32_t nBicycle;
    int32_t nSchoolBus;
    int32_t nTwocycle;
    int32_t nNormalTankTrunk;
    int32_t nSuctionSewageTruck;
    int32_t nPowerLotVehicle;
    int32_t nMachineshopTruck;
    int32_t nTractor;
    int32_t nFireEngine;
    int32_t nWateringCar;
    int32_t nAmbulance;
    int32_t nPolice;
    int32_t nTaxi;
    int32_t nSlotTankCar;
    int32_t nDregsCar;
    int32_t nConcreteMixerTruck;
    int32_t nTrailer;
    int32_t nElectricbike;
    int32_t nPassengerCar;
    int32_t nLargeTruck;
    int32_t nMidTruck;
    int32_t nSaloonCar;
    int32_t nMicrobus;
    int32_t nMicroTruck;
    int32_t nTricycle;
    int32_t nMotorcycle;
    int32_t nPasserby;
    int32_t nBus;
    int32_t nMPV;
    int32_t nMidPassengerCar;
    int32_t nMiniCarriage;
    int32_t nOilTankTruck;
    int32_t nPickup;
    int32_t nSUV;
    int32_t nSuvMpv;
    int32_t nTankCar;
    int32_t nUnknown;
} VehicleTypeFlow;
DEVCODEC_LAYOUT(VehicleTypeFlow, 188, nUnknown, 184);

typedef struct TrafficFlowRecord {
    char szMachineAddress[256];
    char szMachineName[256];
    char szDrivingDirection[3][32]; /* the direction, where from, where to */
    int32_t nLane;
    DateTimeUtc stuUTC;
    int32_t nPeriod;
    int32_t nVehicles;
    float fAverageSpeed;
    float fAverageLength;
    float fTimeOccupyRatio;
    float fSpaceOccupyRatio;
    float fSpaceHeadway;
    float fTimeHeadway;
    float fDensity;
    int32_t nOverSpeedVehicles;
    int32_t nUnderSpeedVehicles;
    int32_t nLargeVehicles;
    int32_t nMediumVehicles;
    int32_t nSmallVehicles;
    int32_t nMotoVehicles;
    int32_t nLongVehicles;
    char szChannel[64];
    int32_t nPassengerCarVehicles;
    int32_t nLargeTruckVehicles;
    int32_t nState; /* -1 unknown */
    uint8_t byReserved[1012];
} TrafficFlowRecord;
DEVCODEC_LAYOUT(TrafficFlowRecord, 1800, nState, 784);

typedef struct TrafficFlowStatInfo {
    TrafficFlowRecord stuFlowRecord;
    double dBackOfQueue;
    int32_t emRank; /* of the road: 0 unknown, 1 rapid, 2 trunk, 3 secondary trunk, 4 branch */
    int32_t nState;
    uint8_t byReserved[1024];
} TrafficFlowStatInfo;
DEVCODEC_LAYOUT(TrafficFlowStatInfo, 2840, nState, 1812);

#pragma pack(pop)

#endif
