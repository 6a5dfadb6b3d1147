/* Who somebody is: identity cards and tags that were read, and faces that were compared with the card's
 * picture.
 *
 *   0x160  CitizenIDCard          DEV_EVENT_CITIZEN_ID_CARD_INFO
 *   0x162  NetPlayCheck           DEV_EVENT_NET_PLAY_CHECK_INFO
 *   0x166  RFIDInfo               DEV_EVENT_RFID_INFO_INFO
 *   0x209  CitizenPictureCompare  DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO
 *
 * emSex: 0 unknown, 1 male, 2 female, 3 not told. nEthnicity is the card's own number. A card with bEndless
 * has no stuEnd. */
#ifndef DEVCODEC_EVENT_IDENTITY_H
#define DEVCODEC_EVENT_IDENTITY_H

#include <devcodec/access.h>
#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_CITIZEN_ID_CARD_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szCitizen[64];
    int32_t emSex;
    int32_t nEthnicity;
    DateTime stuBirth;
    char szAddress[256];
    char szNumber[64];
    char szAuthority[256];
    DateTime stuStart;
    uint32_t bEndless;
    DateTime stuEnd;
    uint8_t byReserved2[1024];
} DEV_EVENT_CITIZEN_ID_CARD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CITIZEN_ID_CARD_INFO, 1944, stuEnd, 896);

/* Somebody who plays in an internet cafe. */
typedef struct DEV_EVENT_NET_PLAY_CHECK_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    DateTimeUtc stuFileTime;
    char szIC[32];
    char szNetBarName[32];
    char szNetBarID[32];
    char szAddress[64];
} DEV_EVENT_NET_PLAY_CHECK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NET_PLAY_CHECK_INFO, 380, szAddress, 316);

typedef struct DEV_EVENT_RFID_INFO_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nState; /* 0 start, 1 anything else */
    uint32_t nRFIDNum;
    char szRFID[10][12];
    uint8_t byReserved2[1024];
} DEV_EVENT_RFID_INFO_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RFID_INFO_INFO, 1336, szRFID, 192);

typedef struct CitizenImageInfo {
    uint32_t nOffset;
    uint32_t nLength;
    uint16_t nWidth;
    uint16_t nHeight;
    uint8_t byReserved[256];
} CitizenImageInfo;
DEVCODEC_LAYOUT(CitizenImageInfo, 268, nHeight, 10);

typedef struct CitizenImageInfoEx {
    int32_t nType; /* 0 or 1; -1 another */
    uint32_t nOffset;
    uint32_t nLength;
    uint16_t nWidth;
    uint16_t nHeight;
    uint8_t byReserved[64];
} CitizenImageInfoEx;
DEVCODEC_LAYOUT(CitizenImageInfoEx, 80, nHeight, 14);

typedef struct CitizenCardNumbers {
    int32_t nCardNoNum;
    char szCardNo[5][64];
    uint8_t byReserved[1024];
} CitizenCardNumbers;
DEVCODEC_LAYOUT(CitizenCardNumbers, 1348, szCardNo, 4);

typedef struct CitizenFingerprints {
    int32_t nFingerprintNum;
    char szFingerprints[8][2048];
    uint8_t byReserved[1024];
} CitizenFingerprints;
DEVCODEC_LAYOUT(CitizenFingerprints, 17412, szFingerprints, 4);

typedef struct DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    double dbPTS;
    char szName[128];
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t bCompareResult; /* it is the same person */
    uint8_t bySimilarity;
    uint8_t byThreshold;
    uint8_t byReserved1;
    int32_t emSex;
    uint32_t nEthnicity;
    char szCitizen[64];
    char szAddress[256];
    char szNumber[64];
    char szAuthority[256];
    DateTime stuBirth;
    DateTime stuStart;
    int32_t bEndless;
    DateTime stuEnd;
    CitizenImageInfo stuImageInfo[2];
    char szCardNo[32];
    char szCellPhone[20];
    char szEventLongID[52];
    uint8_t byReserved2[80];
    CitizenImageInfoEx stuImageInfoEx[6];
    char szCallNumber[20];
    int32_t emMethod; /* how the door was opened: one more than the device's number; 1 when it tells none */
    uint32_t nEventGroupID;
    uint32_t nEventType;
    char szUserID[32];
    char szBuildingNumber[16];
    char szBuildingUnitNumber[16];
    char szBuildingRoomNumber[16];
    uint32_t nFaceIndex;
    int32_t emMask;          /* one more than the device's 1 or 2; 0 for anything else */
    int32_t bManTemperature; /* stuManTemperature counts */
    ManTemperatureInfo stuManTemperature;
    uint8_t byReserved3[4];
    double dbOilMass;
    int32_t nScore;
    uint8_t byReserved4[4];
    CitizenCardNumbers* pstuCardNumbers; /* this and the next are there for every event */
    CitizenFingerprints* pstuFingerprints;
    char szIDPhysicalNumber[20];
    int32_t emCardType; /* one more than the device's number; 0 when it gives none */
    int32_t nCardTypeNum;
    int32_t emCardTypes[5];
    uint32_t nVisitorNumber;
    char szTrafficPlate[32];
    char szRespondentsName[32];
    char szStudentNum[32];
    uint8_t byReserved5[4];
    DateTimeUtc64 stuUTC64;
    uint8_t byReserved6[1024];
} DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO, 3760, stuUTC64, 2696);

#pragma pack(pop)

#endif
