/* Money: the counters, cabinets and cash machines of banks, and the goods that are kept there.
 *
 *   0x220  InstallCardReader              DEV_EVENT_INSTALL_CARD_READER_INFO
 *   0x301  FinanceContrabandDetect        DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO
 *   0x302  FinanceCashTransaction         DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO
 *   0x33d  GoodsDetection                 DEV_EVENT_GOODS_DETECTION_INFO
 *   0x38b  PersonnelCoexistence           DEV_EVENT_PERSONNEL_COEXISTENCE_INFO
 *   0x38d  CashBoxState                   DEV_EVENT_CASH_BOX_STATE_INFO
 *   0x433  FinancialCabinetAlarmEvent     DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO
 *   0x465  ATMSmashDetection              DEV_EVENT_ATM_SMASH_DETECTION_INFO
 *   0x4de  ProxyCustomerCustodyDetection  DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_FINANCE_H
#define DEVCODEC_EVENT_FINANCE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

/* Somebody fixes a card reader to a cash machine. */
typedef struct DEV_EVENT_INSTALL_CARD_READER_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved2[1024];
} DEV_EVENT_INSTALL_CARD_READER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INSTALL_CARD_READER_INFO, 1208, nEventID, 180);

typedef struct DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nHumanDetectRegionNum;
    Point stuHumanDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved2[1012];
} DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO, 90016, nImageInfoNum, 89000);

typedef struct DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nHumanDetectRegionNum;
    Point stuHumanDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved[216];
} DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO, 90008, pstuImageInfo, 89784);

typedef struct DEV_EVENT_GOODS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t nPresetID;
    EventFileInfo stuFileInfo;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t bSceneImage;
    int32_t emObjectType; /* 0 unknown, 1 banknotes, 2 key, 3 seal, 4 card */
    int32_t bMisReport;
    uint8_t byReserved[1020];
} DEV_EVENT_GOODS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GOODS_DETECTION_INFO, 2056, bMisReport, 1032);

/* What a sensor of a cabinet measures. */
typedef struct CabinetSensorInfo {
    double dbValue;
    char szUnit[8];
    uint8_t byReserved[256];
} CabinetSensorInfo;
DEVCODEC_LAYOUT(CabinetSensorInfo, 272, szUnit, 8);

typedef struct DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szUserID[32];
    char szAlarmType[32];
    uint32_t nBatteryVoltage;
    uint32_t nBatteryPercent;
    uint8_t byReserved1[256];
    CabinetSensorInfo stuTemperature;
    CabinetSensorInfo stuHumidity;
    uint8_t byReserved2[1024];
    uint32_t nAlarmLevel;
    uint8_t byReserved3[1020];
} DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO, 3104, nAlarmLevel, 2080);

typedef struct DEV_EVENT_PERSONNEL_COEXISTENCE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szClass[16];
    uint32_t nUTCMS;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t nRuleID;
    uint8_t byReserved2[1020];
} DEV_EVENT_PERSONNEL_COEXISTENCE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PERSONNEL_COEXISTENCE_INFO, 89880, nRuleID, 88856);

typedef struct DEV_EVENT_CASH_BOX_STATE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szClass[16];
    uint32_t nRuleID;
    uint32_t nUTCMS;
    uint32_t nState;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    ImageInfo stuSceneImage;
    uint8_t byReserved[1076];
} DEV_EVENT_CASH_BOX_STATE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CASH_BOX_STATE_INFO, 89888, stuSceneImage, 88792);

typedef struct DEV_EVENT_ATM_SMASH_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    int32_t nEventID;
    uint32_t nPresetID;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    ImageInfoWithId stuSceneImage;
    uint8_t byReserved[1028];
} DEV_EVENT_ATM_SMASH_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ATM_SMASH_DETECTION_INFO, 25328, stuSceneImage, 23512);

typedef struct DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    Point stuDetectRegion[20];
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    uint32_t nPresetID;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1024];
} DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO, 357232, nSceneImageIndexInData, 356204);

#pragma pack(pop)

#endif
