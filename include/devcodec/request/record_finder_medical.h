/* What devices in wards and clinics keep: patients, tasks, notices. With them stand the conditions by which
 * they are searched. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_MEDICAL_H
#define DEVCODEC_REQUEST_RECORD_FINDER_MEDICAL_H

#include <devcodec/common.h>

typedef struct ClinicNoticeCondition {
    uint32_t dwSize;
    int32_t bID;
    char szID[64];
} ClinicNoticeCondition;
DEVCODEC_LAYOUT(ClinicNoticeCondition, 72, szID, 8);

typedef struct InpatientCondition {
    uint32_t dwSize;
    char szID[32];
    int32_t emType; /* 0 any */
    char szDeviceCode[64];
    int32_t bIgnoreID;   /* szID doesn't count */
    int32_t bDeviceCode; /* szDeviceCode counts */
} InpatientCondition;
DEVCODEC_LAYOUT(InpatientCondition, 112, bDeviceCode, 108);

typedef struct WardDeviceCondition {
    uint32_t dwSize;
    char szDeviceCode[64];
} WardDeviceCondition;
DEVCODEC_LAYOUT(WardDeviceCondition, 68, szDeviceCode, 4);

typedef struct NursingTaskCondition {
    uint32_t dwSize;
    char szID[64]; /* empty: any */
} NursingTaskCondition;
DEVCODEC_LAYOUT(NursingTaskCondition, 68, szID, 4);

typedef struct ClinicNoticeRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuStartTime;
    DateTime stuEndTime;
    char szHospital[128];
    int32_t emOffice; /* 0 unknown, 1 digestion, 2 stomatology */
    char szOfficeNumber[64];
    char szDoctorName[128];
    char szID[64];
} ClinicNoticeRecord;
DEVCODEC_LAYOUT(ClinicNoticeRecord, 444, szID, 380);

/* Sex, type and level are numbers of the hospital's own. */
typedef struct InpatientRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    char szID[32];
    int32_t nDoctorIDNum;
    char szDoctorID[5][32];
    char szCitizenID[64];
    char szName[64];
    int32_t nSex;
    uint32_t nAge;
    int32_t nType;
    char szRoomNumber[16]; /* these two as far as they fit; the whole texts are in szRoomNumberEx and
                              szBedNumberEx */
    char szBedNumber[8];
    int32_t nLevel;
    DateTimeUtc stuInUTC;
    DateTimeUtc stuOutUTC;
    char szAdviceInfo[4096];
    char szExpenseInfo[4096];
    char szSurgeryInfo[4096];
    char szDeviceCode[64];
    char szIntro[4096];
    int32_t nCareLabelNum;
    char szCareLabels[50][64];
    char szRoomNumberEx[64];
    uint8_t byReserved1[4];
    int32_t nDietLabelNum;
    char szDietLabels[10][64];
    char szDiagnosisInfo[512];
    char szAllergyInfo[512];
    char szUserLabelColor[32];
    char szUserTypeName[64];
    char szAgeStr[128];
    char szBedNumberEx[64];
    uint8_t byReserved2[4];
    char szUserOrder[64];
    char szUserQrcode[2048];
    int32_t nUserCardNum;
    char szUserCards[16][32];
    char szDepartmentName[128];
    char szLevelName[64];
    char szLevelBgColor[16];
    char szLevelFontColor[16];
    char szLevelLightColor[16];
    char szAbilityLevel[64];
    char szDietType[64];
    DateTimeUtc64 stuInUTC64;
    DateTimeUtc64 stuOutUTC64;
    int32_t bInUTC64;
    int32_t bOutUTC64;
} InpatientRecord;
DEVCODEC_LAYOUT(InpatientRecord, 25208, bOutUTC64, 25204);

/* A device by which patients call. The password is the one of its login. */
typedef struct WardDeviceRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    char szDeviceCode[64];
    char szDeviceName[128];
    char szCallNumber[32];
    char szRoomNumber[16]; /* these two as far as they fit; the whole texts are in szRoomNumberEx and
                              szBedNumberEx */
    char szBedNumber[8];
    int32_t nDeviceType;
    char szAddress[24];
    char szUserName[33];
    uint8_t byReserved1[3];
    char szPassword[33];
    uint8_t byReserved2[3];
    int32_t nHostCodeNum;
    char szHostCode[10][64];
    int32_t nOnlineStatus;
    uint8_t byReserved3[4];
    char szRoomNumberEx[64];
    char szDeviceOrder[128];
    char szDeviceColorLabel[128];
    char szBedNumberEx[64];
    uint8_t byReserved4[4];
    int32_t emDeviceLevel; /* one more than the device's number; 0 not told */
} WardDeviceRecord;
DEVCODEC_LAYOUT(WardDeviceRecord, 1400, emDeviceLevel, 1396);

typedef struct NursingTaskRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szID[64];
    char szPatientID[64];
    char szStaffID[64];
    char szProjectID[64];
    char szProjectName[256];
    char szTaskStandard[64];
    char szFrequencyUnit[64];
    char szMeasurementUnit[64];
    int32_t nTaskStatus;
    int32_t nDeadlineUTC; /* seconds since 1970, as far as they fit */
    int32_t nTaskType;
    int32_t bDeadlineUTC64;
    int64_t nDeadlineUTC64;
} NursingTaskRecord;
DEVCODEC_LAYOUT(NursingTaskRecord, 736, nDeadlineUTC64, 728);

#endif
