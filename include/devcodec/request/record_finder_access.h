/* What devices at doors keep: cards, passwords, passages, alarms. With each kind of records stands the
 * condition by which it is searched: a field counts when the flag of its name is 1. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_ACCESS_H
#define DEVCODEC_REQUEST_RECORD_FINDER_ACCESS_H

#include <devcodec/access.h>
#include <devcodec/common.h>

typedef struct AccessCardCondition {
    uint32_t dwSize;
    char szCardNo[32];
    char szUserID[32];
    int32_t bIsValid;      /* whether the cards are valid */
    int32_t bCardNoEnable; /* 1: the fields above count */
    int32_t bUserIDEnable;
    int32_t bIsValidEnable;
} AccessCardCondition;
DEVCODEC_LAYOUT(AccessCardCondition, 84, bIsValidEnable, 80);

typedef struct AccessPasswordCondition {
    uint32_t dwSize;
    char szUserID[32];
} AccessPasswordCondition;
DEVCODEC_LAYOUT(AccessPasswordCondition, 36, szUserID, 4);

typedef struct AccessHolidayCondition {
    uint32_t dwSize;
    char szHolidayNo[32]; /* empty: any */
} AccessHolidayCondition;
DEVCODEC_LAYOUT(AccessHolidayCondition, 36, szHolidayNo, 4);

/* The order in which passages are given. */
typedef struct AccessEventOrder {
    int32_t emField;     /* 1 record number, 2 creation time */
    int32_t emOrderType; /* 1 rising, 2 falling */
    uint8_t byReserved[64];
} AccessEventOrder;
DEVCODEC_LAYOUT(AccessEventOrder, 72, emOrderType, 4);

typedef struct AccessEventCondition {
    uint32_t dwSize;
    int32_t bCardNo;
    char szCardNo[32];
    int32_t bCreateTime; /* the next two, which are local times, count */
    DateTime stuStartTime;
    DateTime stuEndTime;
    int32_t nOrderNum;
    AccessEventOrder stuOrders[6];
    int32_t bRealUTC; /* the next two, which are seconds since 1970, count before the times above */
    uint32_t nStartRealUTC;
    uint32_t nEndRealUTC;
    uint8_t byReserved1[40];
    int32_t bTime64; /* the next two, which are local times, count */
    DateTimeUtc64 stuStartTime64;
    DateTimeUtc64 stuEndTime64;
    int64_t nStartRealUTC64;
    int64_t nEndRealUTC64;
    int32_t bRealUTC64; /* the two above count before all others */
    uint8_t byReserved2[4];
} AccessEventCondition;
DEVCODEC_LAYOUT(AccessEventCondition, 688, bRealUTC64, 680);

typedef struct ResidentCardCondition {
    uint32_t dwSize;
    char szIC[32];
} ResidentCardCondition;
DEVCODEC_LAYOUT(ResidentCardCondition, 36, szIC, 4);

typedef struct AccessAlarmCondition {
    uint32_t dwSize;
    char szUserID[128]; /* empty: any */
    DateTime stuStartTime;
    DateTime stuEndTime;
    uint32_t nStartRealUTC;
    uint32_t nEndRealUTC;
    int32_t bRealUTC;
    int64_t nStartRealUTC64;
    int64_t nEndRealUTC64;
    int32_t bRealUTC64;
    uint8_t byReserved[28];
} AccessAlarmCondition;
DEVCODEC_LAYOUT(AccessAlarmCondition, 240, bRealUTC64, 208);

typedef struct DoorStatusLogCondition {
    uint32_t dwSize;
    int32_t emStatus;      /* 0 any, else as in DoorStatusLogRecord */
    DateTime stuStartTime; /* local times; both or none */
    DateTime stuEndTime;
    DateTimeUtc64 stuStartTime64;
    DateTimeUtc64 stuEndTime64;
    int32_t bTime64;
    uint8_t byReserved[4];
} DoorStatusLogCondition;
DEVCODEC_LAYOUT(DoorStatusLogCondition, 144, bTime64, 136);

typedef struct VtoCommonPasswordCondition {
    uint32_t dwSize;
    char szVTONumber[16];
    char szUserID[256];
} VtoCommonPasswordCondition;
DEVCODEC_LAYOUT(VtoCommonPasswordCondition, 276, szUserID, 20);

typedef struct ConsumptionCondition {
    uint32_t dwSize;
    int32_t bUserID;
    char szUserID[256];
    int32_t bCardNo;
    char szCardNo[32];
    int32_t bTime;
    DateTime stuStartTime;
    DateTime stuEndTime;
    char szTransactionSerialNumber[128]; /* empty: any */
    int32_t bCreateTime;                 /* seconds since 1970 */
    uint32_t nStartTime;
    uint32_t nEndTime;
    int32_t bCreateTime64;
    int64_t nStartTime64;
    int64_t nEndTime64;
} ConsumptionCondition;
DEVCODEC_LAYOUT(ConsumptionCondition, 512, nEndTime64, 504);

/* An application may attach one to a card, to get its floors with up to 7 letters. */
typedef struct ExtendedFloorList {
    int32_t nFloorNum;
    char szFloors[256][8];
} ExtendedFloorList;
DEVCODEC_LAYOUT(ExtendedFloorList, 2052, szFloors, 4);

typedef struct ConsumptionTimeSection {
    char szTime[20];
    uint8_t byReserved[14];
} ConsumptionTimeSection;
DEVCODEC_LAYOUT(ConsumptionTimeSection, 34, szTime, 0);

/* When a card opens a door. */
typedef struct DoorTimeSections {
    int32_t nDoor;
    int32_t nTimeSectionNum;
    uint32_t nTimeSections[128];
    uint8_t byReserved[504];
} DoorTimeSections;
DEVCODEC_LAYOUT(DoorTimeSections, 1024, nTimeSections, 8);

/* Somebody's card, and what it opens. Passwords are as the device sends them. */
typedef struct AccessCardRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    char szCardNo[32];
    char szUserID[32];
    int32_t nCardStatus;
    int32_t nCardType;
    char szPassword[64];
    int32_t nDoorNum;
    int32_t nDoors[32]; /* the first; all are in nDoorsEx */
    int32_t nTimeSectionNum;
    int32_t nTimeSections[32]; /* the first; all are in nTimeSectionsEx */
    int32_t nUseTime;
    DateTime stuValidDateStart;
    DateTime stuValidDateEnd;
    int32_t bIsValid;
    uint8_t byReserved1[24];
    int32_t bFirstEnter;
    char szCardName[64];
    char szVTOPosition[64];
    int32_t bHandicap;
    int32_t bFingerprintPacket; /* the next three are given */
    uint8_t byReserved2[4];
    int32_t nFingerprintPacketLength;
    int32_t nFingerprintPacketCount;
    uint8_t byReserved3[16];
    int32_t nFingerprintDuressIndex;
    uint8_t byReserved4[1020];
    int32_t nFaceDataNum;
    char szFaceData[20][2048];
    char szDynamicCheckCode[16];
    int32_t nRepeatEnterRouteNum;
    int32_t nRepeatEnterRoute[12];
    int32_t nRepeatEnterRouteTimeout;
    uint8_t byReserved5[4];
    int32_t nDoorNumEx;
    int32_t nDoorsEx[128];
    int32_t nTimeSectionNumEx;
    int32_t nTimeSectionsEx[128];
    char szCitizenIDNo[32];
    int32_t nSpecialDaysScheduleNum;
    uint32_t nSpecialDaysSchedule[128];
    uint32_t nUserType;
    int32_t nFloorNum;
    char szFloors[64][4]; /* one that is longer is empty here; see szWholeFloors */
    char szSection[64];
    int32_t nScore;
    char szCompanyName[200];
    uint32_t nSectionID;
    int32_t emSex; /* 0 unknown, 1 male, 2 female */
    char szRole[32];
    char szProjNo[32];
    char szProjName[64];
    char szBuilderName[64];
    char szBuilderID[32];
    char szBuilderType[32];
    char szBuilderTypeID[8];
    char szPictureID[64];
    char szContractID[16];
    char szWorkerTypeID[8];
    char szWorkerTypeName[32];
    int32_t bPersonStatus;
    int32_t nAuthority;
    char szCompanionName[120];
    char szCompanionCompany[200];
    DateTime stuTempAuthDateStart;
    DateTime stuTempAuthDateStop;
    int32_t bFloorsEx;
    int32_t nFloorNumEx;
    char szFloorsEx[512][4];
    char szSubUserID[32];
    char szPhoneNumber[32];
    char szPhotoPath[256];
    char szCause[64];
    char szCompanionCard[32];
    char szCitizenAddress[128];
    DateTime stuBirthday; /* year, month and day */
    int32_t bFloorsEx2;   /* the next one was filled */
    uint8_t byReserved6[4];
    ExtendedFloorList* pstuFloorsEx2; /* of the application; null: none */
    char szDefaultFloor[8];
    int32_t nUserTimeSectionNum;
    char szUserTimeSections[6][20];
    char szWorkClass[256];
    DateTime stuStartTimeInPeriodOfValidity;
    int32_t nTestItems;
    uint32_t nAuthOverdueTime;
    int32_t emGreenCNHealthStatus; /* this and emRentState: one more than the device's number; 0 unknown */
    int32_t emAllowPermitFlag;     /* 0 unknown */
    int32_t emRentState;
    int32_t nConsumptionTimeSectionNum;
    ConsumptionTimeSection stuConsumptionTimeSections[42];
    DoorTimeSections stuMultiTimeSections[128];
    int32_t nMultiTimeSectionNum;
    uint8_t byReserved7[4];
    DateTimeUtc64 stuCreateTime64;
    int32_t bCreateTime64;
    uint8_t byReserved8[4];
    int32_t nWholeFloorNum;
    char szWholeFloors[512][8];
    uint8_t byReserved9[4];
} AccessCardRecord;
DEVCODEC_LAYOUT(AccessCardRecord, 185360, szWholeFloors, 181260);

/* A passage, or an attempt. Words and numbers are those of DEV_EVENT_ACCESS_CONTROL_INFO in
 * event/access_control.h. */
typedef struct AccessEventRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szCardNo[32];
    char szPassword[64];
    DateTime stuCreateTime;
    int32_t nStatus;
    int32_t emMethod;
    int32_t nDoor;
    char szUserID[32]; /* as far as it fits; the whole one is in szUserIDEx */
    char szURL[260];   /* of the picture */
    char szReaderID[32];
    int32_t nCardType;
    int32_t nErrorCode;
    char szRecordURL[128];
    int32_t nNumbers; /* how many pictures were taken */
    int32_t nAttendanceState;
    int32_t emDirection; /* 0 unknown, 1 entry, 2 exit */
    char szClassNumber[32];
    char szPhoneNumber[16];
    char szCardName[64];
    char szSN[32];

    /* The identity card that was read. Dates have year, month and day. */
    int32_t bCitizenIDResult; /* the card belongs to who showed it */
    char szCitizenIDName[30];
    uint8_t byRedScarfResult;
    uint8_t byReserved1;
    int32_t emCitizenIDSex; /* 0 unknown, 1 male, 2 female, 3 not told */
    int32_t nCitizenIDEthnicity;
    DateTime stuCitizenIDBirth;
    char szCitizenIDAddress[108];
    char szCitizenIDAuthority[48];
    DateTime stuCitizenIDStart;
    DateTime stuCitizenIDEnd;
    int32_t bCitizenIDEndless;
    char szSnapFaceURL[128];
    char szCitizenPictureURL[128];
    char szCitizenIDNo[20];

    /* Who passed. */
    int32_t emSex; /* 0 unknown, 1 male, 2 female */
    char szRole[32];
    char szProjNo[32];
    char szProjName[64];
    char szBuilderName[64];
    char szBuilderID[32];
    char szBuilderType[32];
    char szBuilderTypeID[8];
    char szPictureID[64];
    char szContractID[16];
    char szWorkerTypeID[8];
    char szWorkerTypeName[32];
    int32_t bPersonStatus;
    int32_t nHatType;
    int32_t emHatColor;
    float fCurrentTemperature;
    int32_t emTemperatureUnit; /* -1 unknown */
    int32_t bIsOverTemperature;
    uint8_t byReserved2[260];
    int32_t nCompanionNum;
    AccessCompanion stuCompanions[12];
    int32_t emMask;
    uint32_t nFaceIndex;
    int32_t nScore;
    int32_t nLiftNo;
    char szQRCode[512];
    int32_t emFaceCheck;
    int32_t emQRCodeIsExpired;
    int32_t emQRCodeState; /* 0 unknown, 1 cleared, 2 not cleared */
    DateTime stuQRCodeValidTo;
    int32_t emLiftCaller;
    uint32_t nBlockId;
    char szSection[64];
    char szWorkClass[256];
    int32_t emTestItems; /* this and emESDResult: -1 unknown */
    uint32_t nHandValue;
    uint32_t nLeftFootValue;
    uint32_t nRightFootValue;
    int32_t emESDResult;
    uint8_t byReserved3[128];
    int32_t bCardNameEx; /* szCardNameEx is given */
    char szCardNameEx[128];
    int32_t nHSJCResult;
    int32_t nVaccinateFlag;
    char szVaccineName[128];
    int32_t nVaccinateDateNum;
    char szVaccinateDate[8][32];
    int32_t emTravelCodeColor; /* 0 unknown, 1 red, 2 green, 3 yellow, 4 orange */
    int32_t nPassingCityNum;
    char szPassingCity[16][128];
    char szTrafficPlate[32];
    char szRecordLocalUrl[128];
    char szHSJCReportDate[32];
    int32_t nHSJCExpiresIn;
    char szAntigenReportDate[32];
    int32_t nAntigenStatus;
    int32_t nAntigenExpiresIn;
    char szCheckOutType[32];
    char szCheckOutCause[512];
    int32_t nCreateTimeRealUTC; /* seconds since 1970, as far as they fit */
    uint8_t byReserved4[20];
    char szLocationName[256];
    char szLocationAddress[256];
    char szLocationType[256];
    int32_t nPassResult;
    int32_t emCustomerPWDType; /* 0 unknown */
    char szUserIDEx[128];
    char szRoomNumber[32];
    uint8_t byReserved5[4];
    uint64_t nAKID;
    char szBTCardNo[32];
    int32_t nOperationMode;
    int32_t nAliveFlag;
    char szGPSInfo[64];
    char szOperatorID[36];
    int32_t bCreateTime64;
    DateTimeUtc64 stuCreateTime64;
    int64_t nCreateTimeRealUTC64;
    int32_t bCreateTimeRealUTC64;
    uint8_t byReserved6[4];
} AccessEventRecord;
DEVCODEC_LAYOUT(AccessEventRecord, 12840, bCreateTimeRealUTC64, 12832);

/* What somebody opens doors with. Passwords are as the device sends them. */
typedef struct AccessPasswordRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    char szUserID[32];
    char szOpenDoorPassword[64];
    char szAlarmPassword[64]; /* opens and raises an alarm */
    int32_t nDoorNum;
    int32_t nDoors[32]; /* the first; all are in nDoorsEx */
    char szVTOPosition[64];
    int32_t nTimeSectionNum;
    int32_t nTimeSections[32]; /* the first; all are in nTimeSectionsEx */
    uint8_t byReserved[4];
    int32_t nDoorNumEx;
    int32_t nDoorsEx[128];
    int32_t nTimeSectionNumEx;
    int32_t nTimeSectionsEx[128];
    DateTime stuValidDateStart;
    DateTime stuValidDateEnd;
    int32_t nValidCounts;
    char szCitizenIDNo[20];
    int32_t bCreateTime64;
    DateTimeUtc64 stuCreateTime64;
} AccessPasswordRecord;
DEVCODEC_LAYOUT(AccessPasswordRecord, 1672, stuCreateTime64, 1632);

/* A password that a door station takes from everybody. */
typedef struct VtoCommonPasswordRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    DateTime stuCreateTime;
    char szUserID[256];
    char szCommonPassword[128];
    char szVTONumber[16];
    int32_t nDoorNum;
    uint32_t nDoors[128];
    DateTime stuValidFrom;
    DateTime stuValidTo;
    uint32_t nUseTimes;
    uint32_t nLeftTimes;
    int32_t bCreateTime64;
    DateTimeUtc64 stuCreateTime64;
} VtoCommonPasswordRecord;
DEVCODEC_LAYOUT(VtoCommonPasswordRecord, 1048, stuCreateTime64, 1008);

/* Days on which doors keep other hours. */
typedef struct AccessHolidayRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    int32_t nDoorNum;
    int32_t nDoors[32];
    DateTime stuDateStart;
    DateTime stuDateEnd;
    int32_t bEnable;
    char szHolidayNo[32];
    char szName[128];
} AccessHolidayRecord;
DEVCODEC_LAYOUT(AccessHolidayRecord, 352, szName, 224);

typedef struct ResidentCardRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szResidentName[32];
    char szCardNo[32];
    DateTime stuValidDateStart;
    DateTime stuValidDateEnd;
    char szIC[32];
} ResidentCardRecord;
DEVCODEC_LAYOUT(ResidentCardRecord, 152, szIC, 120);

typedef struct AccessQRCodeRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szQRCode[128];
    uint32_t nLeftTimes;
    DateTime stuValidDateStart;
    DateTime stuValidDateEnd;
    char szRoomNumber[16];
    char szUserID[32];
} AccessQRCodeRecord;
DEVCODEC_LAYOUT(AccessQRCodeRecord, 236, szUserID, 204);

typedef struct AccessAlarmRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szUserID[128];
    int32_t
        emEventCode; /* 0 unknown, 1 DoorNotClosed, 2 BreakIn, 3 RepeatEnter, 4 Duress, 5 AlarmLocal, 6
                        ChassisIntruded, 7 MaliciousAccessControl, 8 AccessControlBlacklist, 9 ModuleLost, 10
                        LostAdapter, 11 BatteryLowPower, 12 BatteryLostPower, 13 LostAdapterLostBattery */
    int32_t nDevAddrs;
    int32_t nIndexNum;
    int32_t emMethod; /* 0 unknown, 1 password, 2 fingerprint, 3 card */
    DateTime stuTime;
    char szReaderID[32];
    DateTimeUtc stuCreateTimeRealUTC;
    uint8_t byReserved[4];
    DateTimeUtc64 stuCreateTimeRealUTC64;
} AccessAlarmRecord;
DEVCODEC_LAYOUT(AccessAlarmRecord, 288, stuCreateTimeRealUTC64, 248);

typedef struct DoorStatusLogRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    DateTime stuCreateTime;
    int32_t emStatus; /* 0 unknown, 1 open, 2 closed, 3 kept closed, 4 kept open */
    char szURL[256];  /* of the picture */
    uint32_t nDoorIndex;
    DateTimeUtc64 stuCreateTime64;
} DoorStatusLogRecord;
DEVCODEC_LAYOUT(DoorStatusLogRecord, 336, stuCreateTime64, 296);

/* A card that was used to pass, to pay, or was recharged. */
typedef struct ConsumptionRecord {
    uint32_t dwSize;
    uint32_t nRecNo;
    uint32_t nBlockId;
    DateTime stuCreateTime;
    char szCardNo[16];
    char szCardName[128];
    int32_t emCardType; /* -1 unknown */
    char szUserID[12];
    int32_t emType;   /* 0 unknown, 1 entry, 2 exit */
    int32_t nStatus;  /* -1 unknown */
    int32_t emMethod; /* 0 unknown */
    uint32_t nDoor;
    char szReaderID[32];
    uint32_t nErrorCode;
    uint32_t nSimilarity;
    char szSnapFaceURL[128];
    int32_t emRecordType; /* -1 unknown */
    uint32_t nConsumptionAmount;
    uint32_t nRechargeAmount;
    char szTransactionSerialNumber[128];
    DateTimeUtc64 stuCreateTime64;
    int32_t bCreateTime64;
    uint8_t byReserved[4];
} ConsumptionRecord;
DEVCODEC_LAYOUT(ConsumptionRecord, 568, bCreateTime64, 560);

#endif
