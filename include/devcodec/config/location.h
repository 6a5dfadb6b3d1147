/* Where a device stands, and which places its pictures show.
 *
 *   "DevLocation"        DevLocationConfig, one a channel
 *   "LocationCalibrate"  LocationCalibrateConfig, one a channel */
#ifndef DEVCODEC_CONFIG_LOCATION_H
#define DEVCODEC_CONFIG_LOCATION_H

#include <devcodec/common.h>

typedef struct DevLocationConfig {
    uint32_t Longitude;
    uint32_t Latitude;
    double Altitude;
    int32_t Enable;
    float SurfaceHeight;
} DevLocationConfig;
DEVCODEC_LAYOUT(DevLocationConfig, 24, SurfaceHeight, 20);

typedef struct CalibratePoint {
    uint32_t Height;
    uint32_t Width;
    float Position[3];
    uint32_t Location[2];
    uint32_t HFOV;
    uint32_t VFOV;
} CalibratePoint;
DEVCODEC_LAYOUT(CalibratePoint, 36, VFOV, 32);

typedef struct LocationCalibrateInfo {
    uint32_t ID;
    char Name[128];
    int32_t Enable;
    uint32_t Longitude;
    uint32_t Latitude;
    double Altitude;
    CalibratePoint CalibrateInfo[5][2];
    int32_t CalibrateInfoNum;
    uint8_t byGap1[4];
} LocationCalibrateInfo;
DEVCODEC_LAYOUT(LocationCalibrateInfo, 520, CalibrateInfoNum, 512);

/* Points of the map in the pictures of a camera with a visual and a thermal lens. */
typedef struct LocationCalibrateConfig {
    uint32_t VisualMaxHFOV;
    uint32_t VisualMaxVFOV;
    uint32_t ThermoMaxHFOV;
    uint32_t ThermoMaxVFOV;
    LocationCalibrateInfo Info[64];
    int32_t InfoNum;
    uint8_t byGap1[4];
} LocationCalibrateConfig;
DEVCODEC_LAYOUT(LocationCalibrateConfig, 33304, InfoNum, 33296);

#endif
