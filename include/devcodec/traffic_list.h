/* An entry of the lists of plates that traffic and parking devices keep: vehicles that may pass, and vehicles
 * that are looked for.
 *
 * Texts end with a NUL and are in the local code page. Types and colours of plates are numbered as in
 * traffic.h. */
#ifndef DEVCODEC_TRAFFIC_LIST_H
#define DEVCODEC_TRAFFIC_LIST_H

#include <devcodec/common.h>

/* What an entry allows. */
typedef struct TrafficListAuthority {
    uint32_t dwSize;
    uint32_t emType;  /* 0 nothing is said, 1 opening the gate */
    uint32_t bEnable; /* whether it is allowed */
} TrafficListAuthority;
DEVCODEC_LAYOUT(TrafficListAuthority, 12, bEnable, 8);

typedef struct TrafficListRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szMasterOfCar[16]; /* as far as it fits; the whole name is in szMasterOfCarEx */
    char szPlateNumber[32];
    int32_t emPlateType;
    int32_t emPlateColor;
    int32_t emVehicleType;  /* 0 unknown, 1 Motor, 2 Non-Motor, 3 Bus, 4 Bicycle, 5 Motorcycle,
                             * 6 UnlicensedMotor, 7 LargeCar, 8 MicroCar, 9 EmbassyCar, 10 MarginalCar,
                             * 11 AreaoutCar, 12 ForeignCar, 13 DualTriWheelMotorcycle, 14 LightMotorcycle,
                             * 15 EmbassyMotorcycle, 16 MarginalMotorcycle, 17 AreaoutMotorcycle,
                             * 18 ForeignMotorcycle, 19 FarmTransmitCar, 20 Tractor, 21 Trailer, 22 CoachCar,
                             * 23 CoachMotorcycle, 24 TrialCar, 25 TrialMotorcycle, 26 TemporaryEntryCar,
                             * 27 TemporaryEntryMotorcycle, 28 TemporarySteerCar, 29 PassengerCar,
                             * 30 LargeTruck, 31 MidTruck, 32 SaloonCar, 33 Microbus, 34 MicroTruck,
                             * 35 Tricycle, 36 Passerby */
    int32_t emVehicleColor; /* 0 other, 1 white, 2 black, 3 red, 4 yellow, 5 gray, 6 blue, 7 green, 8 pink,
                             * 9 purple, 10 brown */
    DateTime stuBeginTime;
    DateTime stuCancelTime;

    /* Of a vehicle that may pass. */
    int32_t nAuthorityNum; /* how many say something; they keep their places in the device's list */
    TrafficListAuthority stuAuthorityList[16];

    /* Of a vehicle that is looked for. */
    int32_t emControlledType; /* as in traffic.h */
    uint32_t nControlledRouteID;

    uint32_t nLocation; /* these three: of a vehicle that may pass */
    int32_t bLocation;
    char szCustomParkNo[32];
    char szProvince[64];
    char szMasterOfCarEx[64];
    uint8_t byReserved[4];
    char szOwnerRemark[128];
    char szDepartMent[128]; /* these three: of a vehicle that may pass */
    char szCardID[32];
    char szTelephoneNumber[20];
} TrafficListRecord;
DEVCODEC_LAYOUT(TrafficListRecord, 804, szTelephoneNumber, 784);

#endif
