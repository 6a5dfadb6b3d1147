/* People who walk through a security gate: what it found on them and where, their faces, who they may be.
 *
 *   0x26f  SecurityGatePersonAlarm  DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO */
#ifndef DEVCODEC_EVENT_SECURITY_GATE_H
#define DEVCODEC_EVENT_SECURITY_GATE_H

#include <devcodec/event/common.h>

#pragma pack(push, 4)

typedef struct SecurityGateImage {
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[24];
} SecurityGateImage;
DEVCODEC_LAYOUT(SecurityGateImage, 32, nLength, 4);

typedef struct SecurityGateFace {
    int32_t emSex; /* 0 man or not told, 1 woman, 2 unknown */
    uint32_t nAge;
    int32_t emEmotion; /* 0 to 11 as the device sends it; -1 unknown */
    int32_t emGlass;   /* 0 to 2; -1 unknown */
    uint32_t emMask;   /* this, emBeard, emMouth and emEye: one more than the device's number */
    uint32_t emBeard;
    uint32_t nAttractive;
    uint8_t byReserved1[4];
    uint32_t emMouth;
    uint32_t emEye;
    float fTemperature;
    int32_t emTempUnit; /* 0 to 2; -1 unknown */
    int32_t emTempType; /* 0 to 3; -1 unknown */
    uint8_t byReserved2[1028];
} SecurityGateFace;
DEVCODEC_LAYOUT(SecurityGateFace, 1080, emTempType, 48);

/* Somebody from the database whom the face may belong to. */
typedef struct SecurityGateCandidate {
    char szUID[32];
    char szGroupID[64];
    int32_t emSex; /* 0 unknown, 1 male, 2 female */
    char szName[64];
    uint32_t nBirthday[3]; /* year, month, day */
    uint8_t byReserved1[12];
    char szCountry[3];
    char szProvince[64];
    char szCity[64];
    char szHomeAddress[128];
    uint8_t byReserved2[1];
    int32_t emCertificateType; /* 0 unknown, 1 IC, 2 passport, 3 military, 4 student, 5 police, 6 lawyer */
    char szID[32];
    char szExamineeNumber[64];
    char szExamineeRoomNumber[64];
    char szExamineeSeatNumber[64];
    uint8_t byReserved3[828];
    uint32_t nSimilarity;
    uint8_t byReserved4[260];
} SecurityGateCandidate;
DEVCODEC_LAYOUT(SecurityGateCandidate, 1768, nSimilarity, 1504);

typedef struct SecurityGateAlarmItem {
    uint32_t nPosition;
    uint32_t nObjectType;
    uint8_t byReserved[128];
} SecurityGateAlarmItem;
DEVCODEC_LAYOUT(SecurityGateAlarmItem, 136, nObjectType, 4);

/* The lists of positions and alarms are there twice: the fields with Ex have room for the lists of larger
 * gates. */
typedef struct DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    uint32_t emDirection; /* this and the next: the device's value plus 1; 0 when it sent none */
    uint32_t emLevel;
    int32_t nChannelIn;
    int32_t nChannelOut;
    SecurityGateImage stuSceneImage;
    uint8_t byReserved2[32];
    uint32_t nPositionNum;
    int32_t emPosition[18]; /* 0 to 17 as the device sends it; -1 unknown */
    SecurityGateImage stuFaceImage;
    SecurityGateFace stuFaceInfo;
    int32_t nCandidateNum;
    SecurityGateCandidate stuCandidates[50]; /* only with a face */
    uint32_t nDoorRegion;
    int32_t nAlarmPositionNum;
    uint32_t nAlarmPosition[18];
    uint32_t nPositionExNum;
    int32_t emPositionEx[128];
    int32_t nAlarmPositionExNum;
    uint32_t nAlarmPositionEx[128];
    int32_t nAlarmInfoNum;
    SecurityGateAlarmItem stuAlarmInfo[32];
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    uint32_t nPartitionRow;
    uint32_t nPartitionColumn;
    SecurityGateImage stuCandidateImages[16];
    int32_t nCandidateImageNum;
    int32_t nAlarmInfoExNum;
    SecurityGateAlarmItem stuAlarmInfoEx[128];
    uint8_t byReserved6[504];
} DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO, 114832, stuAlarmInfoEx, 96920);

#pragma pack(pop)

#endif
