/* The windows of a screen as requests exchange them with applications.
 *
 * Some numbers and texts outgrew their fields and have a "whole" one besides, which counts as long as the
 * other one holds what fits of it.
 *
 * Give every array, with room for all and a dwSize in each item, before a scene is read: what has no room is
 * missing when the scene is set again. */
#ifndef DEVCODEC_REQUEST_WINDOW_H
#define DEVCODEC_REQUEST_WINDOW_H

#include <devcodec/request/remote_device.h>
#include <devcodec/request/split_source.h>

typedef struct WindowColor {
    int32_t red;
    int32_t green;
    int32_t blue;
    int32_t alpha;
} WindowColor;
DEVCODEC_LAYOUT(WindowColor, 16, alpha, 12);

/* A text over a window. */
typedef struct WindowOsdInfo {
    uint32_t dwSize;
    int32_t bEnable;
    WindowColor stuFrontColor;
    WindowColor stuBackColor;
    Rect stuForegroundRect;
    Rect stuBackgroundRect;
    int32_t bIsRoll;
    uint8_t emRollMode; /* 0 L2R, 1 R2L, 2 T2B, 3 B2T */
    uint8_t nRollSpeed;
    uint8_t nFont;       /* its size */
    uint8_t emTextAlign; /* 0 Left, 1 Center, 2 Right */
    uint8_t emType;      /* 0 Text, 1 Icon, 2 Time, 3 Week, 4 Date, 5 DateWeek, 6 DateTime, 7 WeekTime,
                          * 8 DateWeekTime */
    uint8_t byReserved[3];
    char szContent[260]; /* counts while szLongContent is empty: change both */
    float fPitch;        /* the distance of lines */
    char szFontType[64];
    char szPattern[8]; /* of a time or a date */
    char szLongContent[1024];
    int32_t nWholeRollSpeed;
    uint32_t nWholeFont;
    char szWholePattern[64];
    uint8_t byGap[4];
    double dbWholePitch;
} WindowOsdInfo;
DEVCODEC_LAYOUT(WindowOsdInfo, 1528, dbWholePitch, 1520);

typedef struct WindowWaterMarkInfo {
    char szContent[1024];
    int32_t bEnable;
    uint32_t nFont;
    WindowColor stuFrontColor;
    uint32_t nRotationAngle;
    uint8_t byReserved[124];
} WindowWaterMarkInfo;
DEVCODEC_LAYOUT(WindowWaterMarkInfo, 1176, nRotationAngle, 1048);

typedef struct WindowSourceInfo {
    uint32_t dwSize;
    int32_t bEnable;
    char szDevice[128]; /* "Local", "Unique", "Remote", or the name of a device that the decoder knows */
    char szControlID[128];
    int32_t nVideoChannel;
    int32_t emVideoStream; /* -1 Auto, 0 Main, 1 to 3 Extra1 to Extra3, 5 Preview, 6 Multiplay */
    int32_t nAudioChannel;
    int32_t emAudioStream;  /* likewise */
    int32_t nUniqueChannel; /* for the device "Unique"; -1: none */
    int32_t bDeviceInfo;    /* stuDeviceInfo describes the device */
    RemoteDeviceInfo stuDeviceInfo;
    Rect stuSRect;       /* the part of the picture that is shown; all 0 for all of it */
    int32_t nInterval;   /* seconds that it is shown on a tour */
    int32_t bMapChannel; /* nMapChannel counts */
    int32_t nMapChannel;
    int32_t bRemoteChannel; /* nRemoteChannel counts */
    int32_t nRemoteChannel;
    char szConnectingMethod[16];                      /* "Pull", "TCP-Push", "UDP-Push" */
    char szPushStream[16];                            /* "Auto", "HIKVISION", "PS", "TS", "SVAC" */
    CascadeAuthenticatorInfo stuCascadeAuthenticator; /* counts with a user name */
} WindowSourceInfo;
DEVCODEC_LAYOUT(WindowSourceInfo, 2072, stuCascadeAuthenticator, 1764);

typedef struct WindowInfo {
    uint32_t dwSize;
    int32_t bEnable;
    int32_t nWindowID;
    char szControlID[128];
    Rect stuRect;
    int32_t bDirectable;
    int32_t nZorder;
    uint8_t byGap1[4];
    WindowSourceInfo stuSource; /* with bEnable 0 the window shows nothing; all 0: not sent */
    int32_t bLock;
    int32_t bDock;
    int32_t bMeetingMode;
    int32_t bAudioEnable;
    int32_t bTourEnable;
    int32_t nMaxOSD; /* what your array has room for */
    int32_t nRetOSD; /* what it holds */
    uint8_t byGap2[4];
    WindowOsdInfo* pstuOSD;           /* an array of yours, or null; each item with its dwSize */
    WindowWaterMarkInfo stuWaterMark; /* all 0: not sent. To take one away, clear bEnable alone */
} WindowInfo;
DEVCODEC_LAYOUT(WindowInfo, 3456, stuWaterMark, 2280);

/* All windows of a screen. */
typedef struct CollectionInfo {
    uint32_t dwSize;
    char szName[128]; /* on a monitor wall */
    char szControlID[128];
    int32_t emMode;          /* as in request/split.h */
    WindowInfo* pstuWindows; /* an array of yours, or null; each item with its dwSize */
    int32_t nMaxWindows;
    int32_t nRetWindows;
    int32_t nScreen;
    char szMode[32]; /* counts while it is what emMode means, which has no number for all */
    uint8_t byGap[4];
} CollectionInfo;
DEVCODEC_LAYOUT(CollectionInfo, 320, szMode, 284);

#endif
