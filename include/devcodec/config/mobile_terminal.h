/* Devices that move: in vehicles, and with the police.
 *
 *   "Vehicle"        VehicleConfig, one a channel
 *   "IdlingTime"     IdlingTimeConfig, one a channel
 *   "CarDiverState"  CarDiverStateConfig, one a channel
 *   "DeviceInfo"     DeviceInfoConfig, one a channel, only read
 *   "PoliceMap"      PoliceMapConfig */
#ifndef DEVCODEC_CONFIG_MOBILE_TERMINAL_H
#define DEVCODEC_CONFIG_MOBILE_TERMINAL_H

#include <devcodec/common.h>

typedef struct VehicleConfig {
    char PlateNumber[32];
} VehicleConfig;
DEVCODEC_LAYOUT(VehicleConfig, 32, PlateNumber, 0);

/* From when on a vehicle stands with its engine running. */
typedef struct IdlingTimeConfig {
    int32_t IdlingTimeThreshold;
    int32_t SpeedThreshold;
} IdlingTimeConfig;
DEVCODEC_LAYOUT(IdlingTimeConfig, 8, SpeedThreshold, 4);

typedef struct CarDiverStateConfig {
    int32_t AccelerationThreshold;
    int32_t DecelerationThreshold;
} CarDiverStateConfig;
DEVCODEC_LAYOUT(CarDiverStateConfig, 8, DecelerationThreshold, 4);

typedef struct DeviceInfoConfig {
    char Serial[64];
    char Mode[64];
    char Resolution[16];
    char CameraID[16];
} DeviceInfoConfig;
DEVCODEC_LAYOUT(DeviceInfoConfig, 160, CameraID, 144);

typedef struct PoliceMapConfig {
    char Items[64][32];
    int32_t ItemNum;
} PoliceMapConfig;
DEVCODEC_LAYOUT(PoliceMapConfig, 2052, ItemNum, 2048);

#endif
