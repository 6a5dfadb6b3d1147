/* Smart homes: each table is an array of the home's devices of one kind.
 *
 *   "FreshAir"    FreshAirConfig
 *   "Light"       LightConfig
 *   "Curtain"     CurtainConfig
 *   "GroundHeat"  GroundHeatConfig
 *   "SceneMode"   SceneModeConfig */
#ifndef DEVCODEC_CONFIG_SMART_HOME_H
#define DEVCODEC_CONFIG_SMART_HOME_H

#include <devcodec/common.h>

/* What the records of all devices begin with. */
typedef struct SmartHomeDeviceHead {
    char DeviceID[48];
    char Name[64];
    char Brand[64];
    uint32_t AddressCount;
    int32_t Address[16];
} SmartHomeDeviceHead;
DEVCODEC_LAYOUT(SmartHomeDeviceHead, 244, Address, 180);

typedef struct FreshAirConfig {
    SmartHomeDeviceHead Device;
    int32_t Mode;          /* -1 not set */
    int32_t MotorSpeed[2]; /* -1 not set */
} FreshAirConfig;
DEVCODEC_LAYOUT(FreshAirConfig, 256, MotorSpeed, 248);

typedef struct LightConfig {
    SmartHomeDeviceHead Device;
    int32_t PosID;
    int32_t Point[2];
    uint32_t State; /* 0 Close, 1 Open, 2 unknown */
    int32_t Range;
    uint32_t Type; /* 1 CommLight, 2 LevelLight */
} LightConfig;
DEVCODEC_LAYOUT(LightConfig, 268, Type, 264);

typedef struct CurtainConfig {
    SmartHomeDeviceHead Device;
    int32_t PosID;
    int32_t Point[2];
    uint32_t State; /* 0 Close, 1 Open, 2 unknown */
} CurtainConfig;
DEVCODEC_LAYOUT(CurtainConfig, 260, State, 256);

typedef struct GroundHeatConfig {
    SmartHomeDeviceHead Device;
    uint32_t State; /* 0 Close, 1 Open, 2 unknown */
    int32_t Range;
} GroundHeatConfig;
DEVCODEC_LAYOUT(GroundHeatConfig, 252, Range, 248);

typedef struct SceneProfile {
    int32_t SceneID;
    char Brand[64];
    uint32_t Name; /* 1 AtHome, 2 LeaveHome, 3 InSleeping */
    uint32_t AddressCount;
    int32_t Address[16];
} SceneProfile;
DEVCODEC_LAYOUT(SceneProfile, 140, Address, 76);

typedef struct SceneModeConfig {
    int32_t CurrentProfileID;
    uint32_t ProfileCount;
    SceneProfile Profiles[54];
} SceneModeConfig;
DEVCODEC_LAYOUT(SceneModeConfig, 7568, Profiles, 8);

#endif
