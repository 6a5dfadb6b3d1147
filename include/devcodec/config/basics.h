/* Small settings of a device: door station, working hours, position, lighting and Wi-Fi search.
 *
 *   "VTOBasicInfo"        CFG_VTO_BASIC_INFO
 *   "WorkTime"            CFG_WORK_TIME_INFO
 *   "GPSLocationVersion"  CFG_GPS_LOCATION_VERSION_INFO
 *   "LightingSchedule"    CFG_LIGHTING_SCHEDULE_INFO, one a channel
 *   "AroudWifiSearch"     CFG_AROUND_WIFI_SEARCH_INFO, one a channel
 *   "GPS"                 CFG_GPS_INFO */
#ifndef DEVCODEC_CONFIG_BASICS_H
#define DEVCODEC_CONFIG_BASICS_H

#include <devcodec/common.h>

typedef struct CFG_VTO_BASIC_INFO {
    char szNumber[32];
    int32_t nDeviceType; /* 1 to 7, 0 when unknown */
    int32_t nType;       /* 1 or 2, 0 when unknown */
    char szAnalogVersion[64];
    int32_t bFaceDetect;
    int32_t nPosition;
} CFG_VTO_BASIC_INFO;
DEVCODEC_LAYOUT(CFG_VTO_BASIC_INFO, 112, nPosition, 108);

typedef struct CFG_TIME_OF_DAY {
    uint32_t nHour;
    uint32_t nMinute;
    uint32_t nSecond;
} CFG_TIME_OF_DAY;
DEVCODEC_LAYOUT(CFG_TIME_OF_DAY, 12, nSecond, 8);

typedef struct CFG_WORK_TIME_INFO {
    int32_t bEnable;
    CFG_TIME_OF_DAY stuWorkTimeStart;
    CFG_TIME_OF_DAY stuWorkTimeEnd;
    uint32_t nOutTimeStart;
    uint32_t nOutTimeEnd;
} CFG_WORK_TIME_INFO;
DEVCODEC_LAYOUT(CFG_WORK_TIME_INFO, 36, nOutTimeEnd, 32);

typedef struct CFG_GPS_LOCATION_VERSION_INFO {
    uint32_t nVersion;
} CFG_GPS_LOCATION_VERSION_INFO;
DEVCODEC_LAYOUT(CFG_GPS_LOCATION_VERSION_INFO, 4, nVersion, 0);

typedef struct CFG_LIGHTING_SCHEDULE_INFO {
    WeekSchedule stuTimeSchedule;
} CFG_LIGHTING_SCHEDULE_INFO;
DEVCODEC_LAYOUT(CFG_LIGHTING_SCHEDULE_INFO, 1348, stuTimeSchedule, 0);

typedef struct CFG_AROUND_WIFI_SEARCH_INFO {
    int32_t bEnable;
    int32_t nPeriod;
    int32_t bOptimizNotification;
} CFG_AROUND_WIFI_SEARCH_INFO;
DEVCODEC_LAYOUT(CFG_AROUND_WIFI_SEARCH_INFO, 12, bOptimizNotification, 8);

typedef struct CFG_GPS_MODULE {
    int32_t bEnable;
    int32_t nSampleInterval;
    int32_t nNotifyInterval;
    int32_t bSyncTime;
    uint32_t emCurMode; /* 1 GPS, 2 BEIDOU, 3 GLONASS, 4 MIX */
    uint32_t nSupportModesNum;
    uint32_t emSupportModes[5];
    char szCurModule[64];
    int32_t bShowLocation;
    int32_t nSaveDays;
    uint32_t nTransferPlatformNum;
    uint32_t emTransferPlatform[3]; /* 1 JVQ, 2 JTBB */
} CFG_GPS_MODULE;
DEVCODEC_LAYOUT(CFG_GPS_MODULE, 132, emTransferPlatform, 120);

typedef struct CFG_GPS_INFO {
    uint32_t nModuleNum;
    CFG_GPS_MODULE stuModules[16];
} CFG_GPS_INFO;
DEVCODEC_LAYOUT(CFG_GPS_INFO, 2116, stuModules, 4);

#endif
