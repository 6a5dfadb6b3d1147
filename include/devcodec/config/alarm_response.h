/* What a device does when an alarm or one of its sensors calls for it.
 *
 *   "AlarmBell"               CFG_ALARM_BELL_INFO, one a bell
 *   "PhoneEventNotify"        CFG_PHONE_EVENT_NOTIFY_INFO
 *   "IOT_InfraredDetect"      CFG_IOT_INFRARED_DETECT_INFO, one a channel
 *   "IOT_RecordHandle"        CFG_IOT_RECORD_HANDLE_INFO, one a channel
 *   "IOT_SnapHandle"          CFG_IOT_SNAP_HANDLE_INFO, one a channel
 *   "EmergencyRecordForPull"  CFG_EMERGENCY_RECORD_FOR_PULL_INFO */
#ifndef DEVCODEC_CONFIG_ALARM_RESPONSE_H
#define DEVCODEC_CONFIG_ALARM_RESPONSE_H

#include <devcodec/common.h>

typedef struct CFG_ALARM_BELL_INFO {
    int32_t nDelay;
    int32_t bEnable;
} CFG_ALARM_BELL_INFO;
DEVCODEC_LAYOUT(CFG_ALARM_BELL_INFO, 8, bEnable, 4);

typedef struct CFG_PHONE_EVENT_NOTIFY_INFO {
    int32_t bEnable;
    int32_t nContactsNum;
    char szContacts[100][32]; /* numbers to call */
} CFG_PHONE_EVENT_NOTIFY_INFO;
DEVCODEC_LAYOUT(CFG_PHONE_EVENT_NOTIFY_INFO, 3208, szContacts, 8);

typedef struct CFG_IOT_INFRARED_DETECT_INFO {
    int32_t bEnable[8]; /* by zone */
    int32_t nDetectRadius;
} CFG_IOT_INFRARED_DETECT_INFO;
DEVCODEC_LAYOUT(CFG_IOT_INFRARED_DETECT_INFO, 36, nDetectRadius, 32);

typedef struct CFG_IOT_RECORD_HANDLE_INFO {
    int32_t bEnable;
    int32_t nRecordTime;
} CFG_IOT_RECORD_HANDLE_INFO;
DEVCODEC_LAYOUT(CFG_IOT_RECORD_HANDLE_INFO, 8, nRecordTime, 4);

typedef struct CFG_IOT_SNAP_HANDLE_INFO {
    int32_t bEnable;
    int32_t nSnapNum;
} CFG_IOT_SNAP_HANDLE_INFO;
DEVCODEC_LAYOUT(CFG_IOT_SNAP_HANDLE_INFO, 8, nSnapNum, 4);

/* Whether an emergency recording of a stream may be fetched. */
typedef struct CFG_EMERGENCY_RECORD_STREAM {
    char szName[128]; /* such as "Main"; must not be empty */
    int32_t bEnable;
    int32_t nMaxTime;
} CFG_EMERGENCY_RECORD_STREAM;
DEVCODEC_LAYOUT(CFG_EMERGENCY_RECORD_STREAM, 136, nMaxTime, 132);

typedef struct CFG_EMERGENCY_RECORD_FOR_PULL_INFO {
    uint32_t nStreamNum;
    CFG_EMERGENCY_RECORD_STREAM stuStreams[8];
} CFG_EMERGENCY_RECORD_FOR_PULL_INFO;
DEVCODEC_LAYOUT(CFG_EMERGENCY_RECORD_FOR_PULL_INFO, 1092, stuStreams, 4);

#endif
