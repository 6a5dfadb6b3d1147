/* Alarm linkage: what a device does when an event fires. Alarms, detections and rules carry it.
 *
 * A field is named after its member of the device's "EventHandler". An ab... field tells whether the device
 * sent the member, and a member is written only when its ab... field is set; a field without one is always
 * written, unless it says otherwise.
 *
 * Of a channel mask, bit n % 32 of word n / 32 stands for channel n, from 0 to 511. */
#ifndef DEVCODEC_LINKAGE_H
#define DEVCODEC_LINKAGE_H

#include <devcodec/common.h>

typedef struct EventHandlerPtzLink {
    int32_t emType;     /* 0 none, 1 preset, 2 tour, 3 pattern, 4 zoom, 5 a single scene, 6 quick focus */
    int32_t nValues[4]; /* its number and parameters */
} EventHandlerPtzLink;
DEVCODEC_LAYOUT(EventHandlerPtzLink, 20, nValues, 4);

/* A text over the picture. */
typedef struct EventHandlerTitle {
    char szText[64];
    int32_t nPoint[2];      /* x, y */
    float fSize[2];         /* width, height */
    int32_t nFrontColor[4]; /* red, green, blue, alpha */
    int32_t nBackColor[4];
} EventHandlerTitle;
DEVCODEC_LAYOUT(EventHandlerTitle, 112, nBackColor, 96);

typedef struct EventHandlerMonitorTour {
    int32_t bEnable;
    int32_t nSplit; /* the split mode, as in request/split.h */
    int32_t nChannels[256];
    uint32_t nChannelNum;
} EventHandlerMonitorTour;
DEVCODEC_LAYOUT(EventHandlerMonitorTour, 1036, nChannelNum, 1032);

typedef struct LightingLinkInfo {
    int32_t bEnable;
    int32_t emFilckerLightType; /* 1 white, 2 red and blue */
    int32_t emLightLinkType;    /* 0 flicker, 1 keep lighting */
    float fFilckerIntevalTime;
    int32_t nFilckerTimes;
    uint32_t nLightDuration;
    uint32_t nLightBright;
    TimeSection stuWhiteLightTimeSection[8][6];
    int32_t bWLTimeSectionEnable;
    int32_t bEventUpAuto;
    uint8_t byReserved[124];
} LightingLinkInfo;
DEVCODEC_LAYOUT(LightingLinkInfo, 1504, bEventUpAuto, 1376);

typedef struct EventHandlerInfo {
    uint8_t abRecordChannels;
    uint8_t abRecordEnable; /* set by reading, whatever the device sent */
    uint8_t abRecordLatch;
    uint8_t abAlarmOutChannels;
    uint8_t abAlarmOutEnable; /* set by reading, whatever the device sent */
    uint8_t abAlarmOutLatch;
    uint8_t abExAlarmOutChannels;
    uint8_t abExAlarmOutEnable;
    uint8_t abPtzLinkEnable;
    uint8_t abTourChannels;
    uint8_t abTourEnable;
    uint8_t abSnapshotChannels;
    uint8_t abSnapshotEnable;
    uint8_t abSnapshotPeriod;
    uint8_t abSnapshotTimes;
    uint8_t abTipEnable;
    uint8_t abMailEnable;
    uint8_t abMessageEnable;
    uint8_t abBeepEnable;
    uint8_t abVoiceEnable;
    uint8_t abMatrixChannels;
    uint8_t abMatrixEnable;
    uint8_t abDejitter;
    uint8_t abLogEnable;
    uint8_t abDelay;
    uint8_t abOnVideoMessageEn;
    uint8_t abMMSEnable;
    uint8_t abMessageToNetEnable;
    uint8_t abTourSplit;
    uint8_t abSnapshotTitleEnable;
    uint8_t byReserved1[2];
    uint8_t abPtzLink;
    uint8_t abSnapshotTitle;
    uint8_t abMailDetail;
    uint8_t abVideoTitleEnable;
    uint8_t abVideoTitle;
    uint8_t abMonitorTour;
    uint8_t abDB;
    uint8_t abJpegSummary;
    uint8_t abFlashEnable;
    uint8_t abFlashLatch;
    uint8_t byReserved2[2];

    int32_t nSDKRecordChannel;   /* only read */
    int32_t nSDKAlarmOutChannel; /* only read */
    uint32_t dwRecordChannels[16];
    int32_t bRecordEnable;
    int32_t nRecordLatch;
    uint32_t dwAlarmOutChannels[16];
    int32_t bAlarmOutEnable;
    int32_t nAlarmOutLatch;
    uint32_t dwExAlarmOutChannels[16];
    int32_t bExAlarmOutEnable;
    uint32_t dwReserved3[512];
    int32_t bPtzLinkEnable;
    uint32_t dwTourChannels[16];
    int32_t bTourEnable;
    uint32_t dwSnapshotChannels[16];
    int32_t bSnapshotEnable;
    int32_t nSnapshotPeriod;
    int32_t nSnapshotTimes;
    int32_t bTipEnable;
    int32_t bMailEnable;
    int32_t bMessageEnable;
    int32_t bBeepEnable;
    int32_t bVoiceEnable;
    uint32_t dwMatrixChannels[16];
    int32_t bMatrixEnable;
    int32_t nDejitter;
    int32_t bLogEnable;
    int32_t nDelay;
    int32_t bOnVideoMessageEn; /* only written */
    int32_t bMMSEnable;
    int32_t bMessageToNetEnable;
    int32_t emTourSplit; /* only read: 0 for one window, 1 for eight */
    int32_t bSnapshotTitleEnable;

    uint32_t nPtzLinkNum;
    EventHandlerPtzLink stuPtzLink[256];
    uint32_t nSnapshotTitleNum;
    EventHandlerTitle stuSnapshotTitle[256];
    int32_t emMailAttachmentType; /* these three are "MailDetail"; 0 picture, 1 video */
    int32_t nMailMaxSize;
    int32_t nMailMaxTimeLength;
    int32_t bVideoTitleEnable;
    uint32_t nVideoTitleNum;
    EventHandlerTitle stuVideoTitle[256];
    uint32_t nMonitorTourNum;
    EventHandlerMonitorTour stuMonitorTour[256];
    uint32_t nDBNum;
    char szDB[64][64];
    char szJpegSummary[1024]; /* UTF-8 */
    int32_t bFlashEnable;
    int32_t nFlashLatch;

    uint8_t abAudioFileName;
    uint8_t abAlarmBellEnable;
    uint8_t abAccessControlEnable;
    uint8_t abAccessControls;
    char szAudioFileName[260]; /* a voice prompt */
    int32_t bAlarmBellEnable;
    int32_t bAccessControlEnable;
    uint32_t nAccessControlNum;
    int32_t emAccessControls[8]; /* 1 automatic, 2 open, 3 close, 4 always open, 5 always closed */

    uint8_t abTalkback;
    uint8_t byReserved4[3];
    int32_t bCallEnable;
    int32_t emCaller;       /* 0 the device */
    int32_t emCallProtocol; /* 0 cellular */

    uint8_t abPSTNAlarmServer;
    uint8_t byReserved5[3];
    int32_t bNeedReport;
    uint32_t nDestinationNum;
    uint8_t byDestination[8];

    WeekSchedule stuTimeSection; /* a schedule beside the linkage is written in place of its first 7 days */

    uint8_t abAlarmBellLatch;
    uint8_t abScheduleID;
    int16_t nScheduleID;
    int32_t nAlarmBellLatch;
    uint8_t abPlayTimes;
    uint8_t abLinkTime;
    uint8_t byReserved6[2];
    uint32_t nPlayTimes; /* of the voice prompt */
    uint32_t nLinkTime;
    uint8_t abAlarmOutTime;
    uint8_t byReserved7[3];
    int32_t nAlarmOutTime;
    uint8_t abBeepTime;
    uint8_t byReserved8[3];
    int32_t nBeepTime;
    LightingLinkInfo stuLightingLink;
    int32_t abLightingLink;
    uint8_t byReserved[508];
} EventHandlerInfo;
DEVCODEC_LAYOUT(EventHandlerInfo, 339168, abLightingLink, 338656);

/* The short linkage of an alarm subsystem: only its outputs. */
typedef struct AlarmOutLinkInfo {
    int32_t bAlarmOutEnable;
    int32_t bAlarmBellEnable;
    int32_t nAlarmOutChannelNum;
    int32_t nAlarmOutChannels[256];
} AlarmOutLinkInfo;
DEVCODEC_LAYOUT(AlarmOutLinkInfo, 1036, nAlarmOutChannels, 12);

/* The linkage of records that exist in several versions: fewer members, longer lists. Set every dwSize, those
 * of the parts too, to the size of its record. */

typedef struct EventHandlerPtzLinkEx {
    uint32_t dwSize;
    int32_t emType; /* as in EventHandlerPtzLink */
    int32_t nValues[4];
} EventHandlerPtzLinkEx;
DEVCODEC_LAYOUT(EventHandlerPtzLinkEx, 24, nValues, 8);

typedef struct EventHandlerTitleEx {
    uint32_t dwSize;
    char szText[64];
    IntArray2Sized stuPoint;
    IntArray2Sized stuSize; /* unsigned */
    IntArray4Sized stuFrontColor;
    IntArray4Sized stuBackColor;
} EventHandlerTitleEx;
DEVCODEC_LAYOUT(EventHandlerTitleEx, 132, stuBackColor, 112);

typedef struct EventHandlerMonitorTourEx {
    uint32_t dwSize;
    int32_t bEnable;
    int32_t nSplit;
    int32_t nChannels[1024];
    uint32_t nChannelNum;
} EventHandlerMonitorTourEx;
DEVCODEC_LAYOUT(EventHandlerMonitorTourEx, 4112, nChannelNum, 4108);

typedef struct EventHandlerInfoEx {
    uint32_t dwSize;
    TimeSectionEx stuTimeSection[7][6];
    int32_t bRecordEnable;
    int32_t bRecordChannels[1024]; /* one for each channel */
    int32_t abRecordLatch;
    int32_t nRecordLatch;
    int32_t bAlarmOutEnable;
    int32_t bAlarmOutChannels[1024];
    int32_t abAlarmOutLatch;
    int32_t nAlarmOutLatch;
    int32_t bExAlarmOutEnable;
    int32_t bExAlarmOutChannels[1024];
    int32_t bPtzLinkEnable;
    uint32_t nPtzLinkNum;
    EventHandlerPtzLinkEx stuPtzLink[1024];
    int32_t bSnapshotEnable;
    int32_t bSnapshotChannels[1024];
    int32_t abSnapshotPeriod;
    int32_t nSnapshotPeriod;
    uint32_t dwReserved1[2];
    int32_t bSnapshotTitleEnable;
    uint32_t nSnapshotTitleNum;
    EventHandlerTitleEx stuSnapshotTitle[32];
    int32_t bTipEnable;
    int32_t bMailEnable;
    int32_t bMessageEnable;
    int32_t bBeepEnable;
    int32_t bVoiceEnable;
    int32_t abDejitter;
    int32_t nDejitter;
    int32_t bLogEnable;
    int32_t abDelay;
    int32_t nDelay;
    int32_t bVideoTitleEnable;
    uint32_t nVideoTitleNum;
    EventHandlerTitleEx stuVideoTitle[32];
    int32_t bMMSEnable;
    uint32_t nMonitorTourNum;
    EventHandlerMonitorTourEx stuMonitorTour[128];
    uint32_t nDBNum;
    char szDB[64][32];
    uint32_t dwReserved2;
    char szJpegSummary[1024]; /* UTF-8 */
} EventHandlerInfoEx;
DEVCODEC_LAYOUT(EventHandlerInfoEx, 580292, szJpegSummary, 579268);

#endif
