/* Pictures that a device took at a time, at a preset, for somebody or for another event.
 *
 *   0x161  PicInfo       DEV_EVENT_PIC_INFO_INFO
 *   0x164  SnapByTime    DEV_EVENT_SNAP_BY_TIME_INFO
 *   0x165  PtzPreset     DEV_EVENT_PTZ_PRESET_INFO
 *   0x201  LinkSD        DEV_EVENT_LINK_SD_INFO
 *   0x205  SnapManual    DEV_EVENT_SNAP_MANUAL_INFO
 *   0x386  SnapTask      DEV_EVENT_SNAP_TASK_INFO
 *   0x447  PositionSnap  NET_DEV_EVENT_POSITION_SNAP_INFO
 *   0x481  VideoOutSnap  NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO */
#ifndef DEVCODEC_EVENT_SNAPSHOT_H
#define DEVCODEC_EVENT_SNAPSHOT_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* A picture of a vehicle, and where it lies on the device's disk. */
typedef struct DEV_EVENT_PIC_INFO_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    DateTimeUtc stuTime;
    uint32_t nType; /* the code of the picture's event; 0 unknown */
    int32_t nSpeed;
    int32_t nSpeedHighLine;
    int32_t nDisk;
    int32_t nCluster;
    int32_t nPartition;
    char szHappenAddress[128];
    char szPicID[32];
    char szPlate[16];
    uint8_t byReserved2[2000];
} DEV_EVENT_PIC_INFO_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PIC_INFO_INFO, 2420, szPlate, 404);

/* What the sensors of a sub-device read. */
typedef struct SnapByTimeReadings {
    uint32_t nLiquidLevel;
    uint32_t nDistMeasure;
    int32_t nTemperature;
    int32_t nHumidity;
    uint32_t nWaterFlow;
    int32_t bAlarmFlag;
    uint8_t byReserved[40];
} SnapByTimeReadings;
DEVCODEC_LAYOUT(SnapByTimeReadings, 64, bAlarmFlag, 20);

/* Devices also send it bare, for its pictures alone. */
typedef struct DEV_EVENT_SNAP_BY_TIME_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    DateTimeUtc stuFileTime;
    uint32_t nLiquidLevel;
    uint32_t nDistMeasure;
    int32_t nTemperature;
    int32_t nHumidity;
    uint32_t nDataArrayNum;
    SnapByTimeReadings stuDataArray[20];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    int32_t nChannel;
    char szSerialNumber[64];
    char szSubDeviceID[64];
    char szEventType[64];
    DateTime stuEventTime;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    NET_GPS_STATUS_INFO* pstuGPS; /* null when the device sent none */
    uint8_t byReserved2[472];
} DEV_EVENT_SNAP_BY_TIME_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SNAP_BY_TIME_INFO, 2272, pstuGPS, 1792);

/* A camera reached a preset. */
typedef struct DEV_EVENT_PTZ_PRESET_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved2[64];
    float fPosition[3];
    uint8_t byReserved3[32];
    int32_t nPresetID;
    uint8_t byReserved4[1024];
} DEV_EVENT_PTZ_PRESET_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PTZ_PRESET_INFO, 1320, nPresetID, 292);

/* Somebody asked for a picture. Devices also send it bare. */
typedef struct DEV_EVENT_SNAP_MANUAL_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    uint32_t dwSnapFlags;
    uint8_t byReserved3[1028];
} DEV_EVENT_SNAP_MANUAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SNAP_MANUAL_INFO, 1264, dwSnapFlags, 232);

/* Where a camera stood and looked; stuPresetGPS is the place that belongs to its preset. */
typedef struct NET_DEV_EVENT_POSITION_SNAP_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    EventInfoExtension stuExtension;
    char szType[64];
    int32_t nPresetID;
    char szPresetName[64];
    GpsInfo stuGPS;
    int32_t nAbsolutePosition[3];
    GpsInfo stuPresetGPS;
    char szOperationMileage[64];
    char szUserData[256];
    uint8_t byReserved2[664];
} NET_DEV_EVENT_POSITION_SNAP_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_POSITION_SNAP_INFO, 2320, szUserData, 1400);

/* A picture that a task asked for. */
typedef struct DEV_EVENT_SNAP_TASK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szCameraID[64];
    uint32_t nTaskID;
    uint8_t byReserved[1020];
} DEV_EVENT_SNAP_TASK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SNAP_TASK_INFO, 1272, nTaskID, 248);

/* A picture of what a video output shows. */
typedef struct NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nHeight;
    uint32_t nWidth;
    uint8_t byReserved[1020];
} NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO, 2136, nWidth, 1112);

/* A camera turned to where another one saw something. */
typedef struct DEV_EVENT_LINK_SD_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventSourceInfo* pstuSrcInfo; /* null when the device doesn't tell it */
    DateTimeUtc stuStartTime;     /* this and the next: up to the milliseconds */
    DateTimeUtc stuEndTime;
    int32_t nPresetID;
    uint8_t byReserved2[516];
} DEV_EVENT_LINK_SD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LINK_SD_INFO, 784, nPresetID, 264);

#pragma pack(pop)

#endif
