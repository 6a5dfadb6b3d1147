/* Objects that cross a line, a fence or a railing, and objects that enter, leave or stay in a region.
 *
 *   0x2    CrossLineDetection                         DEV_EVENT_CROSSLINE_INFO
 *   0x3    CrossRegionDetection                       DEV_EVENT_CROSSREGION_INFO
 *   0x114  InRegionDetection                          DEV_EVENT_INREGIONDETECTION_INFO
 *   0x11f  CrossFenceDetection                        DEV_EVENT_CROSSFENCEDETECTION_INFO
 *   0x151  CrossLineDetection with a list of objects  DEV_EVENT_CROSSLINE_INFO_EX
 *   0x30c  NonMotorEntrying                           DEV_EVENT_NON_MOTOR_ENTRYING_INFO
 *   0x34a  FireLineDetection                          DEV_EVENT_FIRE_LINE_DETECTION_INFO
 *   0x396  RegionDefenseDetection                     DEV_EVENT_REGION_DEFENSE_DETECTION_INFO
 *   0x43e  RailingPassDetection                       DEV_EVENT_RAILING_PASS_DETECTION_INFO
 *   0x4d6  CrossRegionSCart                           DEV_EVENT_CROSS_REGION_SCART_INFO
 *   0x4d7  CrossLineSCart                             DEV_EVENT_CROSS_LINE_SCART_INFO
 *
 * A crossed line has the code 0x151 when the device sends "Objects", or "Person" in its "Object", else 0x2:
 * applications need both. */
#ifndef DEVCODEC_EVENT_CROSSING_H
#define DEVCODEC_EVENT_CROSSING_H

#include <devcodec/boat.h>
#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_CROSSLINE_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    Point stuDetectLine[20];
    int32_t nDetectLineNum;
    Point stuTrack[20];
    int32_t nTrackNum;
    uint8_t byEventAction;
    uint8_t byDirection; /* 0 left to right or not told, 1 right to left */
    uint8_t byReserved2[1];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    int32_t nSignedPresetID; /* nPresetID as it was sent */
    uint8_t byReserved3[124];
    char szEventLongID[52];
    uint8_t byReserved4[80];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nHumanNum;
    uint8_t byReserved5[4];
    HumanWithAttributes stuHumans[100];
    uint32_t nRuleID;
    int32_t nLevel;        /* -1 unknown */
    int32_t nPosition[3];  /* of the camera: pan, tilt, zoom */
    uint32_t nVisibleHFOV; /* fields of view, horizontal and vertical */
    uint32_t nVisibleVFOV;
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    int32_t nImageNum;
    EventImageItem* pstuImages;
    int32_t nCarMirrorStatus; /* -1 unknown */
    int32_t nCarLightStatus;  /* -1 unknown */
    uint32_t nBoatObjectNum;
    BoatObjectInfo stuBoatObjects[100];
    uint32_t emUpDownGoing; /* 0 none, 1 up, 2 down, 3 unknown */
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved7[1012];
    int32_t nHumanImageIndexInData; /* blocks of the event's binary data; -1 unknown */
    int32_t nFaceImageIndexInData;
    int32_t nFaceSceneImageIndexInData;
    uint32_t nPresetID;
    char szPresetName[64];
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    int32_t nSceneType;
    int32_t nLoadingStatus;
    int32_t nLinkAlarmID;
    uint32_t nConfidence;
    char szLinkArea[256];
    char szObjectUUID[48];
    char szMachineID[256];
    char szMachineName[256];
    uint8_t byReserved8[1024];
} DEV_EVENT_CROSSLINE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROSSLINE_INFO, 40696, szMachineName, 39416);

/* The same event from a device that lists its objects. */
typedef struct DEV_EVENT_CROSSLINE_INFO_EX {
    uint32_t dwSize;
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    float fPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    MsgObjectEx stuObject;
    EventFileInfo stuFileInfo;
    Point stuDetectLine[20];
    int32_t nDetectLineNum;
    Point stuTrack[20];
    int32_t nTrackNum;
    uint8_t byEventAction;
    uint8_t byDirection; /* 0 left to right or not told, 1 right to left */
    uint8_t byReserved2[1];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t nObjectNum;
    MsgObjectEx* pstuObjects;
    uint32_t emClass;
    int32_t nSignedPresetID;
    uint8_t byReserved3[124];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nHumanNum;
    uint8_t byReserved4[4];
    HumanWithAttributes stuHumans[100];
    uint32_t nRuleID;
    int32_t nLevel;        /* -1 unknown */
    int32_t nPosition[3];  /* of the camera: pan, tilt, zoom */
    uint32_t nVisibleHFOV; /* fields of view, horizontal and vertical */
    uint32_t nVisibleVFOV;
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    int32_t nImageNum;
    EventImageItem* pstuImages;
    int32_t nCarMirrorStatus; /* -1 unknown */
    int32_t nCarLightStatus;  /* -1 unknown */
    uint32_t nBoatObjectNum;
    BoatObjectInfo stuBoatObjects[100];
    uint32_t emUpDownGoing; /* 0 none, 1 up, 2 down, 3 unknown */
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved6[1012];
    int32_t nHumanImageIndexInData; /* blocks of the event's binary data; -1 unknown */
    int32_t nFaceImageIndexInData;
    int32_t nFaceSceneImageIndexInData;
    uint32_t nPresetID;
    char szPresetName[64];
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    int32_t nSceneType;
    int32_t nLoadingStatus;
    int32_t nLinkAlarmID;
    uint32_t nConfidence;
    char szLinkArea[256];
    char szObjectUUID[48];
    char szMachineID[256];
    char szMachineName[256];
    uint8_t byReserved7[1024];
} DEV_EVENT_CROSSLINE_INFO_EX;
DEVCODEC_LAYOUT(DEV_EVENT_CROSSLINE_INFO_EX, 40592, szMachineName, 39312);

typedef struct DEV_EVENT_CROSSREGION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    Point stuTrack[20];
    uint32_t nTrackNum;
    uint8_t byEventAction;
    uint8_t byDirection;  /* 0 enter or not told, 1 leave, 2 appear, 3 disappear */
    uint8_t byActionType; /* 0 appear or not told, 1 disappear, 2 inside, 3 cross */
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    int32_t nCargoChannelNum;
    float fCargoChannelInfo[8];
    uint8_t byReserved2[40];
    char szEventLongID[52];
    uint8_t byReserved3[80];
    uint32_t nRuleID;
    int32_t nPosition[3];  /* of the camera: pan, tilt, zoom */
    uint32_t nVisibleHFOV; /* fields of view, horizontal and vertical */
    uint32_t nVisibleVFOV;
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    char szRealEventType[32];
    uint8_t byReserved4[4];
    AisFuseObjectInfo* pstuAisFuseObjects; /* nBoatObjectNum; null when there are none */
    int32_t emEventType; /* 0 unknown, 1 boats at large, 2 one boat, 3 AIS, 4 boats with AIS */
    char szLinkTargetUUID[128];
    int32_t emReviewMode; /* 0 unknown, 1 tracking, 2 video */
    int32_t nVehicleCount;
    int32_t nHumanImageIndexInData; /* blocks of the event's binary data; -1 unknown */
    int32_t nFaceImageIndexInData;
    int32_t nFaceSceneImageIndexInData;
    uint8_t byReserved5[4];
    uint32_t nPresetID;
    char szPresetName[64];
    int32_t bMisReport;
    int32_t nSecondEvaluation;
    uint8_t byReserved6[24];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    uint32_t nTracksNum;
    TrackPoints stuTracks[16];
    uint32_t emClass;
    int32_t nSignedPresetID; /* nPresetID as it was sent */
    uint8_t byReserved7[124];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nHumanNum;
    uint8_t byReserved8[4];
    HumanWithAttributes stuHumans[100];
    KZ_MSG_OBJECT stuVehicle;
    int32_t emTriggerType; /* 0 to 2 as the device sends it; -1 unknown */
    int32_t nMark;
    int32_t nSource;
    int32_t nFrameSequence;
    int32_t nSequence; /* 0 or 1; -1 unknown */
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO stuTrafficCar;
    EVENT_COMM_INFO stuCommInfo;
    int32_t nAbsPosition[3];
    uint8_t byReserved9[52];
    int32_t nHFovValue;
    uint8_t byReserved10[4];
    double dbFocusPosition;
    uint32_t nBoatObjectNum;
    BoatObjectInfo stuBoatObjects[100];
    int32_t nImageNum;
    EventImageItem* pstuImages;
    int32_t bRealUTC;
    uint8_t byReserved11[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved12[1012];
    KZ_MSG_OBJECT_EX2* pstuObjectEx2;
    KZ_MSG_OBJECT_EX2* pstuObjectsEx2; /* nObjectNum, or null when memory was out */
    KZ_MSG_OBJECT_EX2* pstuVehicleEx2;
    GpsInfo stuGPS;
    int32_t nSceneType;
    int32_t nLoadingStatus;
    int32_t nLinkAlarmID;
    uint32_t nConfidence;
    char szLinkArea[256];
    char szObjectUUID[48];
    ZUPKInfo* pstuZUPK; /* null when the device sent none */
    char szMachineID[256];
    char szMachineName[256];
    uint8_t byReserved13[184];
} DEV_EVENT_CROSSREGION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROSSREGION_INFO, 58264, szMachineName, 57824);

typedef struct DEV_EVENT_INREGIONDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    int32_t nTrackNum;
    TrackPoints stuTracks[16];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[1016];
} DEV_EVENT_INREGIONDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INREGIONDETECTION_INFO, 13760, dwSnapFlags, 12740);

typedef struct DEV_EVENT_CROSSFENCEDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nUpstairsLineNum;
    Point stuUpstairsLine[20];
    int32_t nDownstairsLineNum;
    Point stuDownstairsLine[20];
    int32_t nTrackNum;
    Point stuTrack[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byDirection; /* 0 left to right or not told, 1 right to left */
    uint8_t byReserved2[1];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved3[124];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    uint32_t nRuleID;
    uint8_t byReserved6[612];
} DEV_EVENT_CROSSFENCEDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROSSFENCEDETECTION_INFO, 11968, nRuleID, 11352);

/* Somebody or something that passes a railing. */
typedef struct RailingObject {
    char szObjectType[16];
    ShortRect stuBoundingBox;
    uint32_t nObjectID;
    uint8_t byReserved[516];
} RailingObject;
DEVCODEC_LAYOUT(RailingObject, 544, nObjectID, 24);

typedef struct DEV_EVENT_RAILING_PASS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    uint32_t nRuleID;
    DateTimeUtc stuUTC;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nCount;
    double dbPTS;
    uint32_t nUTCMS;
    uint32_t nEventID;
    Point stuDetectLine[2];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    RailingObject stuObjects[100];
    uint8_t byReserved[1024];
} DEV_EVENT_RAILING_PASS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RAILING_PASS_DETECTION_INFO, 56808, stuObjects, 1384);

typedef struct DEV_EVENT_FIRE_LINE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    int32_t emClass;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nSequence;
    uint32_t nRuleID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    ImageInfo stuSceneImage;
    uint8_t byReserved[1076];
} DEV_EVENT_FIRE_LINE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIRE_LINE_DETECTION_INFO, 23440, stuSceneImage, 22344);

typedef struct DEV_EVENT_REGION_DEFENSE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint8_t byReserved2[1028];
} DEV_EVENT_REGION_DEFENSE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_REGION_DEFENSE_DETECTION_INFO, 1248, nEventID, 216);

typedef struct DEV_EVENT_CROSS_REGION_SCART_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szEventName[96];
    char szClass[32];
    uint8_t byReserved[1028];
} DEV_EVENT_CROSS_REGION_SCART_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROSS_REGION_SCART_INFO, 2264, szClass, 1204);

typedef DEV_EVENT_CROSS_REGION_SCART_INFO DEV_EVENT_CROSS_LINE_SCART_INFO;

typedef struct DEV_EVENT_NON_MOTOR_ENTRYING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nRuleID;
    int32_t nSequence;
    uint32_t emClass;
    int32_t nObjectNum;
    NonMotorObject stuObjects[8];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    NonMotorObject* pstuObject;
    uint8_t byReserved[1016];
} DEV_EVENT_NON_MOTOR_ENTRYING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NON_MOTOR_ENTRYING_INFO, 124064, pstuObject, 123040);

#pragma pack(pop)

#endif
