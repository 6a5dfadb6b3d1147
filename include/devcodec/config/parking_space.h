/* Parking spaces: who may use them, and the lights that show which are free.
 *
 *   "ParkingSpaceAccessFilter"  ParkingSpaceAccessFilterConfig
 *   "ParkingSpaceLightGroup"    ParkingSpaceLightGroupConfig
 *   "ParkSpaceOutLight"         ParkSpaceOutLightConfig */
#ifndef DEVCODEC_CONFIG_PARKING_SPACE_H
#define DEVCODEC_CONFIG_PARKING_SPACE_H

#include <devcodec/common.h>

typedef struct ParkingSpaceAccessFilterConfig {
    int32_t Enable;
    int32_t TrustCount;
    char TrustList[1024][96]; /* in UTF-8; once it is written, it counts in place of a "BannedList" */
} ParkingSpaceAccessFilterConfig;
DEVCODEC_LAYOUT(ParkingSpaceAccessFilterConfig, 98312, TrustList, 8);

typedef struct ParkingLightGroup {
    int32_t Enable;
    int32_t Lanes[64]; /* 1 or 0, -1 for any other number */
    int32_t LaneCount;
    int32_t AcceptNetCtrl;
} ParkingLightGroup;
DEVCODEC_LAYOUT(ParkingLightGroup, 268, AcceptNetCtrl, 264);

/* The first groups stand in both arrays. They are written from the first one, and those that it has no room
 * for from the second. */
typedef struct ParkingSpaceLightGroupConfig {
    int32_t GroupCount;
    ParkingLightGroup Groups[8];
    ParkingLightGroup GroupsEx[16];
    int32_t GroupCountEx;
    int32_t UseGroupsEx; /* yours: write all groups from the second array */
    uint8_t byReserved[508];
} ParkingSpaceLightGroupConfig;
DEVCODEC_LAYOUT(ParkingSpaceLightGroupConfig, 6952, UseGroupsEx, 6440);

typedef struct LightColourBlock {
    int32_t Red;
    int32_t Yellow;
    int32_t Blue;
    int32_t Green;
    int32_t Purple;
    int32_t White;
    int32_t nReserved[2];
} LightColourBlock;
DEVCODEC_LAYOUT(LightColourBlock, 32, nReserved, 24);

typedef struct ParkSpaceLights {
    LightColourBlock SpaceFree;
    LightColourBlock SpaceFull;
    LightColourBlock SpaceOrder; /* reserved spaces */
} ParkSpaceLights;
DEVCODEC_LAYOUT(ParkSpaceLights, 96, SpaceOrder, 64);

/* How the lights outside show the state of the spaces. */
typedef struct ParkSpaceOutLightConfig {
    ParkSpaceLights NormalSpace;
    ParkSpaceLights SpecialSpace;
} ParkSpaceOutLightConfig;
DEVCODEC_LAYOUT(ParkSpaceOutLightConfig, 192, SpecialSpace, 96);

#endif
