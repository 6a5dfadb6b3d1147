/* How a device is looked after: restarts, its connection, who may reach it, and what clients keep on it.
 *
 *   "AutoMaintain"      CFG_AUTO_MAINTAIN_INFO
 *   "DeviceKeepAlive"   CFG_DEVICE_KEEPALIVE_INFO
 *   "AccessFilter"      CFG_ACCESS_FILTER_INFO
 *   "ClientCustomData"  CFG_CLIENT_CUSTOM_DATA
 *
 * Where there is a dwSize, set it to the size of the structure. */
#ifndef DEVCODEC_CONFIG_MAINTENANCE_H
#define DEVCODEC_CONFIG_MAINTENANCE_H

#include <devcodec/common.h>

typedef struct CFG_AUTO_MAINTAIN_INFO {
    uint32_t dwSize;
    int32_t nAutoRebootDay;
    int32_t nAutoRebootHour;
    int32_t nAutoRebootMinute;
    int32_t nAutoShutdownDay;
    int32_t nAutoShutdownHour;
    int32_t nAutoShutdownMinute;
    int32_t nAutoStartUpDay;
    int32_t nAutoStartUpHour;
    int32_t nAutoStartUpMinute;
    int32_t bAutoRebootEnable;
    int32_t nAutoShutDelay;
} CFG_AUTO_MAINTAIN_INFO;
DEVCODEC_LAYOUT(CFG_AUTO_MAINTAIN_INFO, 48, nAutoShutDelay, 44);

typedef struct CFG_DEVICE_KEEPALIVE_INFO {
    int32_t bEnable;
    int32_t nInterval; /* with less than 10, writing gives 0 */
    int32_t nFailTimes;
    int32_t nWaitBootTime;
} CFG_DEVICE_KEEPALIVE_INFO;
DEVCODEC_LAYOUT(CFG_DEVICE_KEEPALIVE_INFO, 16, nWaitBootTime, 12);

typedef struct CFG_ACCESS_FILTER_INFO {
    uint32_t dwSize;
    int32_t bEnable;
    int32_t emType; /* the list that counts: 0 BannedList, 1 TrustList */
    int32_t nTrustListNum;
    char szTrustList[1024][96];
    int32_t nBannedListNum;
    char szBannedList[1024][96];
    int32_t bTrustEnable[1024]; /* a switch for each address */
    int32_t bBannedEnable[1024];
} CFG_ACCESS_FILTER_INFO;
DEVCODEC_LAYOUT(CFG_ACCESS_FILTER_INFO, 204820, bBannedEnable, 200724);

typedef struct CFG_CLIENT_CUSTOM_DATA {
    char szDescription[260];
    uint8_t byGap1[4];
    char* pData;      /* a text in a buffer of yours; with null it is neither read nor written */
    int32_t nDataLen; /* the size of the buffer; for writing, 0 lets the text end at its NUL */
    int32_t bBinary;  /* dwBinary counts */
    int32_t nBinaryNum;
    uint32_t dwBinary[128];
    uint8_t byGap2[4];
} CFG_CLIENT_CUSTOM_DATA;
DEVCODEC_LAYOUT(CFG_CLIENT_CUSTOM_DATA, 800, dwBinary, 284);

#endif
