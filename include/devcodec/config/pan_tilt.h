/* Pan-tilt heads: their serial link, what they do when they get power, and the cameras that lead them.
 *
 *   "PtzDevice"          PtzDeviceConfig, one a channel
 *   "PowerUp"            PowerUpConfig, one a channel
 *   "MasterSlaveGroup"   MasterSlaveGroupConfig, an array of groups
 *   "MasterSlaveGlobal"  MasterSlaveGlobalConfig, one a channel */
#ifndef DEVCODEC_CONFIG_PAN_TILT_H
#define DEVCODEC_CONFIG_PAN_TILT_H

#include <devcodec/common.h>

typedef struct PtzDeviceConfig {
    CommAttribute Attribute;
    uint32_t Address;
    uint32_t Port;
    uint32_t CurrentMode; /* 0 software, 1 hardware */
    char ProtocolName[128];
} PtzDeviceConfig;
DEVCODEC_LAYOUT(PtzDeviceConfig, 144, ProtocolName, 16);

typedef struct PowerUpConfig {
    int32_t Enable;
    int32_t Function; /* -1 Auto, 1 Scan, 2 Preset, 3 Pattern, 4 Tour */
    int32_t ScanId;
    int32_t PresetId;
    int32_t PatternId;
    int32_t TourId;
} PowerUpConfig;
DEVCODEC_LAYOUT(PowerUpConfig, 24, TourId, 20);

typedef struct MasterSlaveMasterEntry {
    int32_t Channel;
    char Serial[48];
} MasterSlaveMasterEntry;
DEVCODEC_LAYOUT(MasterSlaveMasterEntry, 52, Serial, 4);

typedef struct MasterSlaveSlaveEntry {
    int32_t Channel;
    char Serial[48];
    int32_t RegionCount;
    IntPoint Region[20];
} MasterSlaveSlaveEntry;
DEVCODEC_LAYOUT(MasterSlaveSlaveEntry, 216, Region, 56);

/* Cameras that see the whole, and the heads that turn to what they find, each in its region. */
typedef struct MasterSlaveGroupConfig {
    char Name[64];
    int32_t Group;
    uint32_t MasterType; /* 1 FishEye, 2 Camera */
    int32_t MasterCount;
    MasterSlaveMasterEntry Masters[5];
    int32_t SlaveCount;
    MasterSlaveSlaveEntry Slaves[5];
} MasterSlaveGroupConfig;
DEVCODEC_LAYOUT(MasterSlaveGroupConfig, 1420, Slaves, 340);

typedef struct MasterSlaveGlobalConfig {
    uint32_t Enable;
    uint32_t AutoTrack;
    int32_t AutoTrackTime[2];
    int32_t LocateUnlockTime;
    int32_t PriorityAreaCount;
    int32_t PriorityAreas[8][4];
    uint32_t TrackZoomScale;
} MasterSlaveGlobalConfig;
DEVCODEC_LAYOUT(MasterSlaveGlobalConfig, 156, TrackZoomScale, 152);

#endif
