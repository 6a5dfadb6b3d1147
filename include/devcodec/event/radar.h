/* Objects that cross a line or are in a region which a radar watches together with its camera.
 *
 *   0x294  RadarLineDetection    DEV_EVENT_RADAR_LINE_DETECTION_INFO
 *   0x295  RadarRegionDetection  DEV_EVENT_RADAR_REGION_DETECTION_INFO
 *
 * emAlarmType: 0 unknown, 1 alarm, 2 warning. */
#ifndef DEVCODEC_EVENT_RADAR_H
#define DEVCODEC_EVENT_RADAR_H

#include <devcodec/event/common.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct RadarTrajectoryPoint {
    int32_t nX;
    int32_t nY;
} RadarTrajectoryPoint;
DEVCODEC_LAYOUT(RadarTrajectoryPoint, 8, nY, 4);

/* What newer radars tell of the same point. */
typedef struct RadarTrajectoryExInfo {
    float fLongitude;
    float fLatitude;
    float fDistance;
    float fSpeed;
    uint8_t byReserved[256];
} RadarTrajectoryExInfo;
DEVCODEC_LAYOUT(RadarTrajectoryExInfo, 272, fSpeed, 12);

typedef struct RadarObjectInfo {
    uint32_t nObjectID;
    uint32_t emObjectType; /* 0 unknown, 1 human, 2 vehicle */
    int32_t nTypeInt;
    int32_t nPositionX;
    int32_t nPositionY;
    int32_t nRectX;
    int32_t nRectY;
    int32_t nRectWidth;
    int32_t nRectHeight;
    float fAzimuth;
    float fPitchAngle;
    int32_t nDistance;
    float fLongitude;
    float fLatitude;
    float fSpeed;
    int32_t nImageWidth;
    int32_t nImageHeight;
    char szFilePath[260];
    uint32_t nOffset;
    uint32_t nLength;
    char szArea[256];
    RadarTrajectoryPoint* pstuTrajectory;
    int32_t nTrajectoryNum;                      /* of both lists */
    int32_t nAlarmID;                            /* -1 none */
    RadarTrajectoryExInfo* pstuTrajectoryExInfo; /* null when the points tell only where they are */
    float fDistance;                             /* nDistance with its fraction */
    uint8_t byReserved[412];
} RadarObjectInfo;
DEVCODEC_LAYOUT(RadarObjectInfo, 1032, fDistance, 616);

typedef struct DEV_EVENT_RADAR_LINE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    int32_t nObjectNum;
    RadarObjectInfo stuObjects[100];
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    char szAlarmLevel[16];
    int32_t nAlarmChannel;
    SCENE_IMAGE_INFO_EX stuSceneImageEx[10];
    int32_t nSceneImageExNum;
    uint32_t emAlarmType;
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[2044];
} DEV_EVENT_RADAR_LINE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RADAR_LINE_DETECTION_INFO, 114312, stuRealUTC, 112232);

typedef struct RadarRFIDCard {
    char szCardId[24];
    uint8_t byReserved[128];
} RadarRFIDCard;
DEVCODEC_LAYOUT(RadarRFIDCard, 152, szCardId, 0);

typedef struct DEV_EVENT_RADAR_REGION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    int32_t nObjectNum;
    RadarObjectInfo stuObjects[100];
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t emAlarmType;
    char szAlarmLevel[16];
    int32_t nAlarmChannel;
    int32_t nRFIDCardNum;
    RadarRFIDCard stuRFIDCards[256];
    SCENE_IMAGE_INFO_EX stuSceneImageEx[10];
    int32_t nSceneImageExNum;
    int32_t nSpeed;
    int32_t nTrackID;
    int32_t nObjectType;
    int32_t nAlarmFlag;
    int32_t nLongitude;
    int32_t nLatitude;
    int32_t nUpDownGoing;
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[1020];
    int32_t nDistance;
    int32_t nAngle;
    char szTargetUUID[32];
    int32_t nLinkAlarmID;
    uint8_t byReserved3[956];
} DEV_EVENT_RADAR_REGION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RADAR_REGION_DETECTION_INFO, 153232, nLinkAlarmID, 152272);

#pragma pack(pop)

#endif
