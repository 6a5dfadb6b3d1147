/* Intercoms: door stations, the indoor stations that they call, and management stations.
 *
 *   "Building"               CFG_BUILDING_INFO
 *   "BuildingExternal"       CFG_BUILDING_EXTERNAL_INFO
 *   "DevList"                CFG_DEV_LIST
 *   "VTOCall"                CFG_VTO_CALL_INFO
 *   "DialRule"               CFG_DIAL_RULE_INFO
 *   "VTNoAnswerForward"      CFG_VT_NOANSWER_FORWARD_INFO
 *   "VTSCallInfo"            TimeSection, in which the management station takes calls
 *   "ShortcutCall"           CFG_SHORTCUT_CALL_LIST
 *   "VideoTalkPhoneGeneral"  CFG_VT_PHONE_GENERAL_INFO
 *   "VideoTalkPhoneBasic"    CFG_VT_PHONE_BASIC_INFO */
#ifndef DEVCODEC_CONFIG_INTERCOM_H
#define DEVCODEC_CONFIG_INTERCOM_H

#include <devcodec/common.h>

/* Where a door station stands, and how rooms are numbered there. */
typedef struct CFG_BUILDING_INFO {
    char szIssueNumber[16];
    char szSectionNumber[16];
    char szBuildingNumber[16];
    char szBuildingUnitNumber[16];
    char szSectionUnitNumber[16];
    int32_t nUnitFloorNumber;
    int32_t nFloorPerRoomNumber;
    int32_t bCreateRoom;
    int32_t emSystemType; /* 1 or 2, 0 unknown */
    int32_t bEnableSection;
    int32_t nBuildingNumBit;
    int32_t nTotalRoomNumber;
    char szBuildingName[64];
} CFG_BUILDING_INFO;
DEVCODEC_LAYOUT(CFG_BUILDING_INFO, 172, szBuildingName, 108);

/* A building outside, with the number that each of its parts begins at. */
typedef struct CFG_BUILDING_EXTERNAL_INFO {
    int32_t nFloorCount;
    int32_t nRoomCount;
    int32_t nBeginNumberCount;
    char szBeginNumbers[128][16];
    int32_t nTotalBuildingNumber;
    int32_t nBuildingPerUnitNumber;
} CFG_BUILDING_EXTERNAL_INFO;
DEVCODEC_LAYOUT(CFG_BUILDING_EXTERNAL_INFO, 2068, nBuildingPerUnitNumber, 2064);

typedef struct CFG_DEV_LIST_ITEM {
    char szDevType[128];
    char szDevName[128];
    char szIP[256];
    int32_t nPort;
    char szUserName[64];
    char szPassWord[64];
    char szDevID[128];
    char szParentID[128]; /* the szDevID of the device that it belongs to */
} CFG_DEV_LIST_ITEM;
DEVCODEC_LAYOUT(CFG_DEV_LIST_ITEM, 900, szParentID, 772);

/* The devices of an intercom system. */
typedef struct CFG_DEV_LIST {
    CFG_DEV_LIST_ITEM* pstuDevList; /* your array */
    uint32_t nMaxCount;             /* what your array has room for; lower it to delete the last items */
    uint32_t nRetCount;             /* how many devices there are, also when your array holds fewer */
} CFG_DEV_LIST;
DEVCODEC_LAYOUT(CFG_DEV_LIST, 16, nRetCount, 12);

/* The numbers of indoor stations (VTH), door stations (VTO) and management stations (VTS). */
typedef struct CFG_VTO_CALL_INFO {
    int32_t bAreaEnable;
    char szAreaNumber[32];
    int32_t bMiddleNumberCallEnable;
    char szVTHMiddleNumberPrefix[16];
    char szVTHLongNumberPrefix[32];
    char szVTOShortNumber[16];
    char szVTOMiddleNumberPrefix[16];
    char szVTOLongNumberPrefix[32];
    char szVTSLongNumber[32];
    char szVillaCallVTHNum[32];
} CFG_VTO_CALL_INFO;
DEVCODEC_LAYOUT(CFG_VTO_CALL_INFO, 216, szVillaCallVTHNum, 184);

/* Which parts of a room's number are dialled. */
typedef struct CFG_DIAL_RULE_INFO {
    int32_t bBuildingModeEnable;
    int32_t bUnitModeEnable;
    int32_t bExtentionModeEnable;
    char chSeperator; /* between the parts */
    uint8_t byReserved[3];
} CFG_DIAL_RULE_INFO;
DEVCODEC_LAYOUT(CFG_DIAL_RULE_INFO, 16, chSeperator, 12);

typedef struct CFG_VT_NOANSWER_FORWARD_GROUP {
    char szRoomNumber[32];
    int32_t nForwardNumberNum;
    char szForwardNumbers[8][64];
    uint8_t byReserved[1536];
} CFG_VT_NOANSWER_FORWARD_GROUP;
DEVCODEC_LAYOUT(CFG_VT_NOANSWER_FORWARD_GROUP, 2084, szForwardNumbers, 36);

/* Whom to call when nobody answers in a room. */
typedef struct CFG_VT_NOANSWER_FORWARD_INFO {
    int32_t bEnable;
    int32_t nGroupNum; /* how many the device has: may be more than stuGroups holds */
    CFG_VT_NOANSWER_FORWARD_GROUP stuGroups[32];
} CFG_VT_NOANSWER_FORWARD_INFO;
DEVCODEC_LAYOUT(CFG_VT_NOANSWER_FORWARD_INFO, 66696, stuGroups, 8);

typedef struct CFG_SHORTCUT_CALL_ITEM {
    char szCallNumber[64];
    int32_t emPositionType; /* 1 Supermarket, 2 Restaurant, 3 Hospital, 4 Manager, 5 Custom, 6 Fruitstore,
                               0 unknown */
} CFG_SHORTCUT_CALL_ITEM;
DEVCODEC_LAYOUT(CFG_SHORTCUT_CALL_ITEM, 68, emPositionType, 64);

/* The numbers that an indoor station offers. */
typedef struct CFG_SHORTCUT_CALL_LIST {
    int32_t nMaxCount; /* how many your array holds */
    uint8_t byReserved1[4];
    CFG_SHORTCUT_CALL_ITEM* pstuShortcutCall; /* your array */
    int32_t nRetCount;                        /* how many were read or are to be written */
    uint8_t byReserved2[4];
} CFG_SHORTCUT_CALL_LIST;
DEVCODEC_LAYOUT(CFG_SHORTCUT_CALL_LIST, 24, nRetCount, 16);

typedef struct CFG_VT_PHONE_TIME_LIMIT {
    int32_t nMaxRingingTime;
    int32_t nMaxConnectingTime;
    uint32_t nMaxLeaveWordTime;
} CFG_VT_PHONE_TIME_LIMIT;
DEVCODEC_LAYOUT(CFG_VT_PHONE_TIME_LIMIT, 12, nMaxLeaveWordTime, 8);

/* An indoor station: tones, limits and what it keeps. */
typedef struct CFG_VT_PHONE_GENERAL_INFO {
    char szRingFile[260];
    int32_t nRingVolume;
    int32_t nTalkVolume;
    TimeRecord stuDisableRingStartTime; /* do not disturb from here ... */
    TimeRecord stuDisableRingEndTime;   /* ... to here */
    CFG_VT_PHONE_TIME_LIMIT stuTimeLimit[3];
    int32_t nMaxMonitorTime;
    int32_t nMaxRecordTime;
    int32_t bSnapEnable;
    int32_t bRingSoundEnable;
    char szVthRingFile[128];
    uint32_t nVthRingVolume;
    int32_t bLeaveMsgSoundEnable;
    int32_t bSilenceEnable;
    uint32_t nMaxMonitorIPCTime;
    uint32_t nReviseTime;
    int32_t bTalkRecordUpload;
    uint32_t nSnapShotCount;
    int32_t bRemoteControl;
    int32_t bLeaveMessageEnable;
    int32_t bLeaveMessageUpload;
    int32_t bLocalVideoEnable;
    int32_t bPublishInfoOverlayingEnable;
} CFG_VT_PHONE_GENERAL_INFO;
DEVCODEC_LAYOUT(CFG_VT_PHONE_GENERAL_INFO, 552, bPublishInfoOverlayingEnable, 548);

/* An indoor station: what becomes of calls. */
typedef struct CFG_VT_PHONE_BASIC_INFO {
    int32_t bAlarmOutputEnable;
    int32_t bNoAnswerTransferPlatformEnable;
    int32_t bEachCallEnable;
    int32_t bAutoAnswerEnable; /* calls from the numbers below are answered by themselves */
    int32_t nInviteNumberCount;
    char szInviteNumbers[16][16];
    int32_t bVTOCallSoundEnable;
    char szVTOCallSound[128];
    int32_t bEnableCall;
} CFG_VT_PHONE_BASIC_INFO;
DEVCODEC_LAYOUT(CFG_VT_PHONE_BASIC_INFO, 412, bEnableCall, 408);

#endif
