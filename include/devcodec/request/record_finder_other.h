/* Small records that devices keep: sales, measurements, police cards, accounts. With them stand the
 * conditions by which they are searched. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_OTHER_H
#define DEVCODEC_REQUEST_RECORD_FINDER_OTHER_H

#include <devcodec/common.h>

typedef struct BurnCaseCondition {
    uint32_t dwSize;
    DateTime stuStartTime;
    DateTime stuEndTime;
} BurnCaseCondition;
DEVCODEC_LAYOUT(BurnCaseCondition, 52, stuEndTime, 28);

typedef struct SaleNoticeCondition {
    uint32_t dwSize;
    int32_t bID;
    char szID[64];
} SaleNoticeCondition;
DEVCODEC_LAYOUT(SaleNoticeCondition, 72, szID, 8);

typedef struct PowerLogCondition {
    uint32_t dwSize;
    DateTime stuStartTime; /* UTC */
    DateTime stuEndTime;
    uint32_t nID; /* 0xFFFFFFFF any */
    int32_t bID;
    int32_t bStatus;
    uint8_t byStatus; /* 255 any */
    uint8_t byReserved[7];
    DateTimeUtc64 stuStartTime64; /* local time */
    DateTimeUtc64 stuEndTime64;
    int32_t bStartTime64;
    int32_t bEndTime64;
} PowerLogCondition;
DEVCODEC_LAYOUT(PowerLogCondition, 160, bEndTime64, 156);

/* Times are seconds since 1970. */
typedef struct AppEventCondition {
    uint32_t dwSize;
    int32_t bChannel;
    int32_t nChannel;
    int32_t bCreateTime;
    uint32_t nStartTime;
    uint32_t nEndTime;
    int32_t emCodeMatch; /* 2 only the first type of events, 3 all but the first type; any other: all */
    int32_t bCreateTime64;
    int64_t nStartTime64;
    int64_t nEndTime64;
} AppEventCondition;
DEVCODEC_LAYOUT(AppEventCondition, 48, nEndTime64, 40);

typedef struct UserAccountCondition {
    uint32_t dwSize;
    char szUserName[128];
} UserAccountCondition;
DEVCODEC_LAYOUT(UserAccountCondition, 132, szUserName, 4);

/* Times are seconds since 1970. */
typedef struct PoliceCardCondition {
    uint32_t dwSize;
    uint32_t nStartTime;
    uint32_t nEndTime;
    int32_t bTime64;
    int64_t nStartTime64;
    int64_t nEndTime64;
} PoliceCardCondition;
DEVCODEC_LAYOUT(PoliceCardCondition, 32, nEndTime64, 24);

typedef struct PoliceCardExCondition {
    uint32_t dwSize;
    uint32_t nStartTime;
    uint32_t nEndTime;
    int32_t bTime64;
    int64_t nStartTime64;
    int64_t nEndTime64;
} PoliceCardExCondition;
DEVCODEC_LAYOUT(PoliceCardExCondition, 32, nEndTime64, 24);

/* A case whose interviews were recorded to disc. Lists end at the first empty text. */
typedef struct BurnCaseRecord {
    uint32_t dwSize;
    int32_t nChannel;
    DateTime stuStartTime;
    DateTime stuEndTime;
    int32_t nNo;
    int32_t nNum;
    int32_t nDiscNum;
    char szName[128];
    char szPlace[128];
    char szPolice[32][32];
    char szSuspect[32][32];
    char szMemo[256];
    char szVideoName[128];
    char szClonePerson[32];
} BurnCaseRecord;
DEVCODEC_LAYOUT(BurnCaseRecord, 2788, szClonePerson, 2756);

typedef struct SaleNoticeRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuSaleTime;
    char szName[128];
    int32_t emSource; /* 0 unknown, 1 supermarket, 2 restaurant, 3 fruit store */
    char szURL[256];
    float fPrice;
    char szID[64];
    int32_t emBargain; /* 0 unknown, 1 yes, 2 no */
} SaleNoticeRecord;
DEVCODEC_LAYOUT(SaleNoticeRecord, 492, emBargain, 488);

/* A circuit or a sensor that was measured. */
typedef struct PowerLogRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    DateTime stuTime;
    uint32_t nID; /* with 1 in its top byte: a sensor */
    uint8_t byStatus;
    uint8_t byExceptionCode;
    uint8_t bySwitchOn;
    uint8_t byReserved1;
    int32_t nPowerVoltage;
    int32_t nPowerCurrent;
    int32_t nPowerValue;
    uint8_t byReserved2[4];
    double dbActualValue;
    char szName[128];
    int32_t emSenseMethod; /* of a sensor, as in event/local_alarm.h; -1 unknown */
    int32_t emUnit;        /* of a sensor: 0 Centigrade, 1 Fahrenheit, 2 m/s, 3 percent; -1 unknown */
    DateTimeUtc64 stuTime64;
    int32_t bTime64;
    uint8_t byReserved3[4];
} PowerLogRecord;
DEVCODEC_LAYOUT(PowerLogRecord, 248, bTime64, 240);

/* What was sent to an application on a phone.
 *
 * emCode counts the device's codes: 1 to 8 are 0x13090000 to 0x13090007, 9 to 11 end with 21 to 23, 12 to 17
 * with 41 to 46, 18 with 5f, 19 to 22 with 61 to 64, 23 and 24 with 81 and 82, 25 with ff; 0 is another. */
typedef struct AppEventRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    uint32_t nCreateTime;
    int32_t emServerType; /* 0 unknown, 1 Apple, 2 Android, 3 VIREO_CLOUD */
    char szEventName[30];
    uint8_t byReserved1[2];
    int32_t emCode;
    int32_t nChannel;
    char szAppRegisterID[256];
    char szAppID[256];
    char szDevName[64];
    int64_t nCreateTime64;
    int32_t bCreateTime64;
    uint8_t byReserved2[4];
} AppEventRecord;
DEVCODEC_LAYOUT(AppEventRecord, 648, bCreateTime64, 640);

/* Whose card a device was bound to. */
typedef struct PoliceCardRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    uint32_t nCreateTime;
    char szSerial[32];
    char szPoliceID[64];
    char szCardID[32];
} PoliceCardRecord;
DEVCODEC_LAYOUT(PoliceCardRecord, 140, szCardID, 108);

typedef struct PoliceCardExRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    uint32_t nCreateTime;
    char szSerial[32];
    char szPoliceID[64];
    char szCardID[32];
    uint8_t byReserved[4];
    int64_t nCreateTime64;
} PoliceCardExRecord;
DEVCODEC_LAYOUT(PoliceCardExRecord, 152, nCreateTime64, 144);

/* A device's software that was changed. */
typedef struct VersionChangeRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    char szState[32];
    char szSerial[32];
    char szPreviousVersion[64];
    char szCurrentVersion[64];
    char szPoliceID[64];
    uint64_t nStartTime;
    int64_t nStartTimeSigned;
} VersionChangeRecord;
DEVCODEC_LAYOUT(VersionChangeRecord, 280, nStartTimeSigned, 272);

typedef struct UserAccountRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szUserName[128];
    char szUserPassword[128];
    char szMac[32];
    char szNote[128];
} UserAccountRecord;
DEVCODEC_LAYOUT(UserAccountRecord, 424, szNote, 296);

#endif
