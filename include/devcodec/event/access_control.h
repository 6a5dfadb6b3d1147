/* Who passes a door or a gate, who is not let through or has to ask, and the users that the device lets pass.
 *
 *   0x204  AccessControl           DEV_EVENT_ACCESS_CONTROL_INFO
 *   0x438  RemoteApproval          NET_DEV_EVENT_REMOTE_APPROVAL_INFO
 *   0x441  UserManagerForQmSDK     DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO
 *   0x45a  DoorStatusForBox        NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO
 *   0x4ef  Duress                  DEV_EVENT_DURESS_INFO
 *   0x4f0  MaliciousAccessControl  DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO
 *   0x4f1  AccessControlBlacklist  DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO
 *   0x4f2  RepeatEnter             DEV_EVENT_REPEAT_ENTER_INFO */
#ifndef DEVCODEC_EVENT_ACCESS_CONTROL_H
#define DEVCODEC_EVENT_ACCESS_CONTROL_H

#include <devcodec/access.h>
#include <devcodec/event/common.h>
#include <devcodec/object.h>

#pragma pack(push, 4)

typedef struct AccessControlImage {
    int32_t nType; /* -1 unknown */
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
    Rect stuBoundingBox;
    uint8_t byReserved[48];
} AccessControlImage;
DEVCODEC_LAYOUT(AccessControlImage, 84, stuBoundingBox, 20);

/* Somebody who works on a building site. */
typedef struct CustomWorkerInfo {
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
    uint8_t byReserved[256];
} CustomWorkerInfo;
DEVCODEC_LAYOUT(CustomWorkerInfo, 648, bPersonStatus, 388);

/* A test for static electricity before the door. */
typedef struct AccessTestResult {
    uint32_t nHandValue;
    uint32_t nLeftFootValue;
    uint32_t nRightFootValue;
    int32_t emESDResult; /* 0 to 6 as the device sends it; -1 another */
    uint8_t byReserved[128];
} AccessTestResult;
DEVCODEC_LAYOUT(AccessTestResult, 144, emESDResult, 12);

typedef struct VaccineInfo {
    int32_t nVaccinateFlag;
    char szVaccineName[128];
    int32_t nVaccinateDateNum;
    char szVaccinateDate[8][32];
    uint8_t byReserved[1024];
} VaccineInfo;
DEVCODEC_LAYOUT(VaccineInfo, 1416, szVaccinateDate, 136);

typedef struct TravelInfo {
    int32_t emTravelCodeColor; /* 0 unknown, 1 red, 2 green, 3 yellow, 4 orange */
    int32_t nPassingCityNum;
    char szPassingCity[16][128];
    uint8_t byReserved[1024];
} TravelInfo;
DEVCODEC_LAYOUT(TravelInfo, 3080, szPassingCity, 8);

/* A test for a virus. Results here and in AntigenInfo: -1 when the test has none. */
typedef struct HSJCInfo {
    char szHSJCReportDate[32];
    int32_t nHSJCExpiresIn;
    int32_t nHSJCResult;
    uint8_t byReserved[1024];
} HSJCInfo;
DEVCODEC_LAYOUT(HSJCInfo, 1064, nHSJCResult, 36);

typedef struct AntigenInfo {
    char szAntigenReportDate[32];
    int32_t nAntigenStatus;
    int32_t nAntigenExpiresIn;
    uint8_t byReserved[256];
} AntigenInfo;
DEVCODEC_LAYOUT(AntigenInfo, 296, nAntigenExpiresIn, 36);

typedef struct PlaceInfo {
    char szLocationName[256];
    char szLocationAddress[256];
    char szLocationType[256];
} PlaceInfo;
DEVCODEC_LAYOUT(PlaceInfo, 768, szLocationType, 512);

typedef struct ButtonControlInfo {
    int32_t nOperate;
    uint32_t nDoorIndex;
    uint8_t byReserved[56];
} ButtonControlInfo;
DEVCODEC_LAYOUT(ButtonControlInfo, 64, nDoorIndex, 4);

typedef struct NET_EVENT_ACCESS_CTL_INFO_EX {
    char szAttendanceMode[256];
    char szGPSInfo[64];
    char szUUID[256];
    char szExternUser[4][32];
    int32_t nExternUserNum;
    uint32_t nPwdType;
    uint8_t byReserved[1592];
} NET_EVENT_ACCESS_CTL_INFO_EX;
DEVCODEC_LAYOUT(NET_EVENT_ACCESS_CTL_INFO_EX, 2304, nPwdType, 708);

/* A passage, or an attempt. Texts whose names end with Ex are the same as those without, with more room.
 *
 * emOpenMethod is one more than the device's number, two more for its 8 and 9, and 0 for its 10 and 16 and
 * when it tells none.
 *
 * emHatColor is as in devcodec/human.h up to 11, brown; -1 is transparent. */
typedef struct DEV_EVENT_ACCESS_CONTROL_INFO {
    int32_t nChannelID; /* the door */
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    int32_t emDirection; /* 0 unknown, 1 entry, 2 exit */
    int32_t bStatus;     /* the door opened, or the device tells nothing */
    int32_t emCardType;  /* 0 to 8, 19 and 255 as the device sends them; -1 another */
    int32_t emOpenMethod;
    char szCardNo[32];
    char szPassword[64];
    char szReaderID[32];
    char szUserID[64];
    char szSnapURL[128];
    int32_t nErrorCode;
    int32_t nRecNo;
    int32_t nNumbers; /* how many pictures were taken */
    uint8_t byRepeat;
    uint8_t byReserved2[3];
    uint32_t dwSnapFlags;
    int32_t nAttendanceState;
    char szClassNumber[32];
    char szPhoneNumber[16];
    char szCardName[64];
    uint32_t nSimilarity;
    AccessControlImage stuImageInfo[6];
    int32_t nImageInfoNum;
    char szCitizenIDNo[20];
    uint32_t nEventGroupID;
    int32_t nCompanionCardNum;
    char szCompanionCards[6][32];
    CustomWorkerInfo stuCustomWorkerInfo;
    int32_t emReadCardState; /* 0 or 1; -1 unknown */
    char szSN[32];
    int32_t nHatType;
    int32_t emHatColor;
    int32_t emLiftCaller;    /* 1 to 3; 0 unknown */
    int32_t bManTemperature; /* stuManTemperature counts */
    ManTemperatureInfo stuManTemperature;
    char szCitizenName[256];
    int32_t nCompanionNum;
    AccessCompanion stuCompanions[12];
    int32_t emMask; /* one more than the device's number; 0 unknown */
    uint32_t nFaceIndex;
    int32_t bClassNumberEx; /* szClassNumberEx is given */
    char szClassNumberEx[512];
    char szSubUserID[64];
    char szStudentNum[64];
    int32_t emUserType; /* 0 to 5; -1 unknown */
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    char szQRCode[512];
    char szCompanyName[200];
    int32_t nScore;
    int32_t emFaceCheck;       /* 0 to 2; -1 unknown */
    int32_t emQRCodeIsExpired; /* 1 or 2; 0 unknown */
    int32_t emQRCodeState;     /* 0 unknown, 1 cleared, 2 not cleared */
    DateTime stuQRCodeValidTo;
    uint32_t nBlockId;
    char szSection[64];
    char szWorkClass[256];
    int32_t emTestItems; /* 0 to 4 as the device sends it; -1 another */
    AccessTestResult stuTestResult;
    char szDeviceID[128];
    char szUserUniqueID[128];
    int32_t bCardNameEx; /* szCardNameEx is given */
    char szCardNameEx[128];
    int32_t nHSJCResult; /* -1 unknown */
    VaccineInfo stuVaccineInfo;
    TravelInfo stuTravelInfo;
    char szTrafficPlate[32];
    char szQRCodeEx[2048];
    char szRecordUrl[128];
    HSJCInfo stuHSJCInfo;
    AntigenInfo stuAntigenInfo;
    char szHealthGreenStatus[20];
    char szCitizenIDAddress[108];
    uint32_t nCitizenIDEthnicity;
    DateTime stuCitizenIDBirth;
    EventInfoExtension stuExtension;
    int32_t nAge;
    char szCheckOutType[32];
    char szCheckOutCause[512];
    PlaceInfo stuPlaceInfo;
    char szCallLiftFloor[16];
    uint32_t nRedScarfResult; /* one more than the device's number, but 255 stays; 0 for none */
    uint8_t byReserved3[60];
    int32_t nRemoteQRCodeType; /* -1 unknown */
    ButtonControlInfo stuButtonControlInfo;
    int32_t nPassResult;
    int32_t emCustomerPWDType; /* one more than the device's number; 0 when it gives none */
    NET_EVENT_ACCESS_CTL_INFO_EX* pstuInfoEx;
    char szOperatorID[36];
    uint8_t byReserved4[4];
    uint64_t nAKID;
    char szBTCardNo[32];
    int32_t nOperationMode; /* -1 unknown */
    char szTransmissionUuid[64];
    int32_t nAliveFlag;
    uint32_t nButtonCheck;
    uint8_t byReserved5[84];
} DEV_EVENT_ACCESS_CONTROL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ACCESS_CONTROL_INFO, 21952, nButtonCheck, 21864);

/* Somebody asks that cabins be opened, which another person has to approve. */
typedef struct NET_DEV_EVENT_REMOTE_APPROVAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    uint8_t byReserved1[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nApprovalNo;
    int32_t nType; /* -1 unknown */
    int32_t nTimeout;
    int32_t nCabinNum;
    int32_t nCabinList[32];
    char szAccessorID[64];
    char szAccessorName[64];
    char szReviewerID[64];
    char szReviewerName[64];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved2[508];
} NET_DEV_EVENT_REMOTE_APPROVAL_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_REMOTE_APPROVAL_INFO, 9800, nImageNum, 9288);

/* A user was added, changed or deleted on the device. */
typedef struct DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    int32_t bRealUTC;
    uint8_t byReserved2[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved3[1020];
    char szUserID[9]; /* the whole of it is in szUserIDEx */
    uint8_t byReserved4[7];
    char szUserName[64];
    int32_t nUserType; /* -1 unknown */
    int32_t nUseTime;
    int32_t nAuthority;
    int32_t nTimeSectionNum;
    uint32_t nTimeSections[64];
    DateTime stuValidTo;
    uint32_t nSpecialDaysSchedule[64];
    int32_t nSpecialDaysScheduleNum;
    int32_t nType;
    char szPassword[9];
    uint8_t byReserved5[7];
    char szFaceList[5][2048];
    int32_t nFaceNum;
    int32_t nCardNum;
    char szCardList[5][32];
    char szFingerList[5][256];
    int32_t nFingerNum;
    int32_t bDelAllUser;
    DateTime stuValidFrom;
    char szSN[32];
    uint32_t nUserCount; /* this and the next three: what the device holds */
    uint32_t nFingerCount;
    uint32_t nFaceCount;
    uint32_t nCardCount;
    AccessPassImage stuImageInfo[5];
    int32_t nImageInfoNum;
    char szUserIDEx[40];
    uint8_t byReserved6[532];
} DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO, 14512, szUserIDEx, 13940);

/* A door of a cabinet. */
typedef struct BoxDoorStatus {
    int32_t nNumber;
    int32_t nStatus; /* the device's own */
    uint8_t byReserved[64];
} BoxDoorStatus;
DEVCODEC_LAYOUT(BoxDoorStatus, 72, nStatus, 4);

typedef struct NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    BoxDoorStatus stuDoorStatus[256];
    int32_t nDoorStatusNum;
    uint8_t byReserved[1024];
} NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO, 20568, nDoorStatusNum, 19540);

/* Somebody was forced to open the door. */
typedef struct DEV_EVENT_DURESS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc64 stuUTC;
    int32_t nImageInfoNum;
    AccessPassImage stuImageInfo[6];
    char szName[128];
    char szCardNo[32];
    char szSN[32];
    char szUserID[64];
    char szUserName[128];
    uint8_t byReserved[1020];
} DEV_EVENT_DURESS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DURESS_INFO, 3000, szUserName, 1852);

/* Somebody tried to get through again and again. */
typedef struct DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc64 stuUTC;
    int32_t nImageInfoNum;
    AccessPassImage stuImageInfo[6];
    char szMethod[32];
    char szSN[32];
    char szName[128];
    char szUserID[64];
    char szDirection[32];
    char szUserName[64];
    uint8_t byReserved[1020];
} DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO, 2968, szUserName, 1884);

/* Somebody on the block list came. */
typedef struct DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc64 stuUTC;
    int32_t nImageInfoNum;
    AccessPassImage stuImageInfo[6];
    char szName[128];
    char szUserID[64];
    char szCardNo[32];
    char szUserName[64];
    char szCitizenIDNo[20];
    uint8_t byReserved[1024];
} DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO, 2928, szCitizenIDNo, 1884);

/* Somebody came in who was in already. */
typedef struct DEV_EVENT_REPEAT_ENTER_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc64 stuUTC;
    int32_t nImageInfoNum;
    AccessPassImage stuImageInfo[6];
    char szName[128];
    char szUserID[64];
    char szCardNo[32];
    char szReaderID[64];
    char szUserName[64];
    char szType[16];
    uint8_t byReserved[1020];
} DEV_EVENT_REPEAT_ENTER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_REPEAT_ENTER_INFO, 2984, szType, 1948);

#pragma pack(pop)

#endif
