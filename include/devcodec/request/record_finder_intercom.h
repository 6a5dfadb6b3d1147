/* What door stations and indoor stations keep: calls, contacts, accounts, announcements. With them stand the
 * conditions by which they are searched: a field counts when the flag of its name is 1. */
#ifndef DEVCODEC_REQUEST_RECORD_FINDER_INTERCOM_H
#define DEVCODEC_REQUEST_RECORD_FINDER_INTERCOM_H

#include <devcodec/common.h>

typedef struct CallLogCondition {
    uint32_t dwSize;
    int32_t bCallType; /* 1: the next two count */
    int32_t nCallTypeCount;
    int32_t emCallType[16]; /* as in CallLogRecord */
    int32_t bEndState;
    int32_t nEndStateCount;
    int32_t emEndState[16]; /* likewise */
    int32_t bCreateTime;
    DateTime stuStartTime; /* UTC */
    DateTime stuEndTime;
} CallLogCondition;
DEVCODEC_LAYOUT(CallLogCondition, 200, stuEndTime, 176);

typedef struct UserStateCondition {
    uint32_t dwSize;
    int32_t bUserID;
    char szUserID[32];
    int32_t bOnline;
    int32_t nOnline;
    int32_t bVideoTalkState;
    int32_t emVideoTalkState; /* as in UserStateRecord */
} UserStateCondition;
DEVCODEC_LAYOUT(UserStateCondition, 56, emVideoTalkState, 52);

typedef struct TalkContactCondition {
    uint32_t dwSize;
    int32_t bVTShortNumber;
    char szVTShortNumber[32];
    int32_t bVTLongNumber;
    char szVTLongNumber[64];
} TalkContactCondition;
DEVCODEC_LAYOUT(TalkContactCondition, 108, szVTLongNumber, 44);

typedef struct VideoCallCondition {
    uint32_t dwSize;
    uint32_t nCallUTC;      /* seconds since 1970; 0 any */
    int32_t emHandleMethod; /* 0 any */
    char szUUID[64];        /* empty: any */
    int32_t bCallUTC64;
    int64_t nCallUTC64;
} VideoCallCondition;
DEVCODEC_LAYOUT(VideoCallCondition, 88, nCallUTC64, 80);

typedef struct CallLogRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    int32_t emCallType; /* 0 unknown, 1 incoming, 2 outgoing */
    int32_t emEndState; /* 0 unknown, 1 missed, 2 received */
    char szPeerNumber[64];
    int32_t emPeerType; /* 0 unknown, 1 door station, 2 indoor station, 3 management station */
    char szLocalNumber[64];
    int32_t nTalkTime;
    int32_t nMessageTime;
    char szPicturePath[128];
    int32_t emOfflineCall; /* 0 or 1; 255 another, -1 not told */
    DateTimeUtc stuCreateTimeRealUTC;
    int32_t nReadFlag;
    DateTimeUtc64 stuCreateTimeRealUTC64;
    DateTimeUtc64 stuCreateTime64;
    int32_t bCreateTime64;
    int32_t bCreateTimeRealUTC64;
} CallLogRecord;
DEVCODEC_LAYOUT(CallLogRecord, 440, bCreateTimeRealUTC64, 436);

/* A user or a station, and whether it can be called. */
typedef struct UserStateRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    char szUserID[32];
    int32_t nOnline;
    char szAddress[64];
    int32_t nPort;
    int32_t emVideoTalkState; /* one more than the device's number; 0 unknown */
    DateTime stuOnlineTime;
    DateTime stuOfflineTime;
    int32_t emDevType;      /* 0 unknown, 1 DigitVTH, 2 AnalogVTH, 3 DigitVTO, 4 AnalogVTO */
    int32_t emSupportLock;  /* 0 unknown, 1 yes, 2 no */
    int32_t emMonitorState; /* 3 unknown */
} UserStateRecord;
DEVCODEC_LAYOUT(UserStateRecord, 200, emMonitorState, 196);

typedef struct TalkContactRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    char szFirstName[32];
    char szFamilyName[32];
    char szVTShortNumber[16];
    char szVTMiddleNumber[32];
    char szVTLongNumber[64];
    char szVTNetAddress[40];
    char szVTOPosition[64];
    int32_t emVTSlaveBindMode; /* one more than the device's number; 0 unknown */
    uint8_t byReserved1[64];
    char szVTSlaveAddress[64];
    char szNickname[64];
    char szNotes[64];
    int32_t emType;         /* 0 unknown, 1 indoor station, 2 door station, 3 management station */
    int32_t emRegisterType; /* 0 unknown, 1 public, 2 local */
    char szVTHPassword[64];
    char szVTOBuilding[64];
    char szVTOUnit[64];
    char szGroupNumber[64];
    int32_t nVTSlaveId;
    int32_t nVTSlavePort;
    int32_t nMemberNameNum;
    char szMemberNames[10][15];
    uint8_t byReserved2[6];
    int32_t bNicknameEx; /* szNicknameEx is given */
    char szNicknameEx[256];
    DateTimeUtc64 stuCreateTime64;
    int32_t bCreateTime64;
    uint8_t byReserved3[4];
} TalkContactRecord;
DEVCODEC_LAYOUT(TalkContactRecord, 1312, bCreateTime64, 1304);

typedef struct VideoCallRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szVideoUrlSrc[1024];
    char szVideoUrlDst[1024];
    char szActiveCallName[128];
    char szPassiveCallName[128];
    uint32_t nCallUTC;
    uint32_t nHandleUTC;
    int32_t nHandleMethod;
    uint32_t nDuringCallTime;
    char szUUID[64];
} VideoCallRecord;
DEVCODEC_LAYOUT(VideoCallRecord, 2392, szUUID, 2328);

typedef struct SipAccountRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szSipServer[64];
    char szUserName[64];
    char szPassword[64];
    char szURL[128];
    char szAuthType[32];
} SipAccountRecord;
DEVCODEC_LAYOUT(SipAccountRecord, 360, szAuthType, 328);

/* A device with its stream, and the login that it takes. */
typedef struct DeviceListRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    char szDeviceNumber[32];
    char szDeviceName[64];
    char szURL[128];
    char szUserName[64];
    char szPassword[64];
    int32_t nDisplay;
    uint32_t nUTC;
    int64_t nUTC64;
    int32_t bUTC64;
    uint8_t byReserved[4];
} DeviceListRecord;
DEVCODEC_LAYOUT(DeviceListRecord, 384, bUTC64, 376);

typedef struct RingGroupRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    int32_t nTimeRinging;
    int32_t nPrefix;
    int32_t nAccount1;
    int32_t nAccount2;
    char szReplace[128];
    char szReplace2[128];
    int32_t nGroupTime;
} RingGroupRecord;
DEVCODEC_LAYOUT(RingGroupRecord, 284, nGroupTime, 280);

/* What residents are told. */
typedef struct AnnouncementRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    DateTime stuIssueTime;
    char szTitle[64];    /* as far as it fits; the whole text is in szTitleEx */
    char szContent[256]; /* as far as it fits; the whole text is in szContentEx */
    char szUser[16];
    DateTime stuExpirTime;
    int32_t emState;    /* 3 unknown */
    int32_t emReadFlag; /* 0 unread, 1 read, 2 unknown */
    uint32_t nBackgroundPicture;
    int32_t bTextsEx; /* the next two count */
    char szTitleEx[256];
    char szContentEx[1024];
    DateTimeUtc stuCreateTimeRealUTC;
    DateTime stuIssueTimeRealUTC;
    DateTime stuExpirTimeRealUTC;
    char szType[16];
} AnnouncementRecord;
DEVCODEC_LAYOUT(AnnouncementRecord, 1812, szType, 1796);

typedef struct AlarmLogRecord {
    uint32_t dwSize;
    int32_t nRecNo;
    DateTime stuCreateTime;
    int32_t nChannel;
    int32_t emSenseMethod; /* as in event/local_alarm.h; -1 unknown */
    char szRoomNumber[32];
    int32_t emReadFlag; /* 0 unread, 1 read, 2 unknown */
    char szNotes[128];
    int32_t bCreateTime64;
    DateTimeUtc64 stuCreateTime64;
} AlarmLogRecord;
DEVCODEC_LAYOUT(AlarmLogRecord, 248, stuCreateTime64, 208);

#endif
