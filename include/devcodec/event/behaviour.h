/* What people and things do before a camera: loitering, movement, following others, gathering crowds,
 * climbing, coming back too often.
 *
 *   0x6    StayDetection            DEV_EVENT_STAY_INFO
 *   0x7    WanderDetection          DEV_EVENT_WANDER_INFO
 *   0x9    MoveDetection            DEV_EVENT_MOVE_DETECTION_INFO
 *   0xa    TailDetection            DEV_EVENT_TAIL_INFO
 *   0xb    RioterDetection          DEV_EVENT_RIOTER_DETECTION_INFO
 *   0x112  RunDetection             DEV_EVENT_RUNDETECTION_INFO
 *   0x113  RetrogradeDetection      DEV_EVENT_RETROGRADEDETECTION_INFO
 *   0x128  ClimbDetection           DEV_EVENT_IVS_CLIMB_INFO
 *   0x174  NearDistanceDetection    DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO
 *   0x24a  DistanceDetection        DEV_EVENT_DISTANCE_DETECTION_INFO
 *   0x29a  WalkDetection            DEV_EVENT_WALK_DETECTION_INFO
 *   0x29b  BackToDetection          DEV_EVENT_BACK_TO_DETECTION_INFO
 *   0x35d  ScalperAlarm             DEV_EVENT_SCALPER_ALARM_INFO
 *   0x4eb  PedestrianPairDetection  DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_BEHAVIOUR_H
#define DEVCODEC_EVENT_BEHAVIOUR_H

#include <devcodec/boat.h>
#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/listed_object.h>
#include <devcodec/object.h>
#include <devcodec/person.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* What the event of somebody who stays is linked with. */
typedef struct StayLinkInfo {
    uint32_t nLinkObjectID;
    uint32_t nLinkEventID;
    uint32_t nSpeedValue;
    uint32_t nAlarmType;
    uint32_t nLongitude;
    uint32_t nLatitude;
    uint32_t nDistance;
    char szObjectType[16];
    DateTimeUtc stuLinkRealUTC;
    char szLinkTargetUUID[32];
    uint8_t byReserved[192];
} StayLinkInfo;
DEVCODEC_LAYOUT(StayLinkInfo, 304, szLinkTargetUUID, 80);

typedef struct DEV_EVENT_STAY_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    uint32_t nAreaID;
    int32_t bIsCompliant;
    int32_t nPosition[3]; /* of the camera: pan, tilt, zoom */
    uint8_t byReserved4[32];
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    ImageInfo stuSceneImage;
    uint8_t byReserved5[56];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    StayLinkInfo stuLinkInfo;
    uint8_t byReserved6[1020];
    BoatObjectInfo* pstuBoatObjects;
    uint32_t nBoatObjectNum;
    uint32_t nRuleID;
    uint8_t byReserved7[608];
} DEV_EVENT_STAY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_STAY_INFO, 25656, nRuleID, 25044);

typedef struct DEV_EVENT_WANDER_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    uint32_t nTrackNum;
    TrackPoints stuTracks[16];
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    uint16_t nPresetID;
    char szPresetName[64];
    char szEventLongID[52];
    uint8_t byReserved4[82];
    int32_t nPostion[3];
    uint8_t byReserved5[4];
    uint32_t nCurChannelHFOV;
    uint32_t nCurChannelVFOV;
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved8[1012];
    int32_t bSceneImage;
    uint8_t byReserved9[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t nRuleID;
    int32_t nSequence;
    int32_t nLane;
    uint32_t nFrameSequence;
    KZ_MSG_OBJECT_EX2* pstuObject;
    KZ_MSG_OBJECT_EX2* pstuVehicle;
    DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO* pstuTrafficCar;
    EVENT_COMM_INFO* pstuCommInfo;
    char szDetectRegionName[128];
    int32_t nViolationSnapSource;
    uint8_t byReserved10[212];
} DEV_EVENT_WANDER_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WANDER_INFO, 23552, nViolationSnapSource, 23336);

typedef struct DEV_EVENT_MOVE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nTrackNum;
    Point stuTrack[20];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    char szEventLongID[52];
    uint8_t byReserved4[80];
    uint32_t nAnimalNum;
    AnimalObjectInfo* pstuAnimals;
    uint32_t nObjectNum;
    uint8_t byReserved5[4];
    MsgObjectEx* pstuObjects;
    uint32_t nImageNum;
    uint8_t byReserved6[4];
    EventImageItem* pstuImages;
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved8[1012];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t nRuleID;
    uint8_t byReserved9[228];
} DEV_EVENT_MOVE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MOVE_DETECTION_INFO, 2976, nRuleID, 2744);

typedef struct DEV_EVENT_TAIL_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[132];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved6[476];
} DEV_EVENT_TAIL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TAIL_INFO, 2968, nImageInfoNum, 2488);

typedef struct DEV_EVENT_RIOTER_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    char szEventLongID[52];
    uint8_t byReserved4[80];
    char szSourceID[32];
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint32_t nFirstImageWidth;
    uint32_t nFirstImageHeight;
    uint8_t byReserved7[1012];
    int32_t bSceneImage;
    uint8_t byReserved8[4];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint32_t nRuleID;
    uint8_t byReserved9[316];
} DEV_EVENT_RIOTER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RIOTER_DETECTION_INFO, 22072, nRuleID, 21752);

typedef struct DEV_EVENT_RUNDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved2[4];
    double dbSpeed;
    double dbTriggerSpeed;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nTrackNum;
    Point stuTrack[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t emType; /* 0 fast running or not told, 1 abrupt speed-up, 2 abrupt slow-down */
    uint8_t byReserved3;
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved4[132];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved5[4];
    int32_t bRealUTC;
    uint8_t byReserved6[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved7[1028];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved8[592];
} DEV_EVENT_RUNDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RUNDETECTION_INFO, 3208, pstuSceneImage, 0xa30);

typedef struct DEV_EVENT_RETROGRADEDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nTrackNum;
    Point stuTrack[20];
    int32_t nDirectionNum;
    Point stuDirection[20];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[132];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1628];
} DEV_EVENT_RETROGRADEDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_RETROGRADEDETECTION_INFO, 3272, stuRealUTC, 1608);

typedef struct DEV_EVENT_IVS_CLIMB_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    EventFileInfo stuFileInfo;
    EventResolution stuResolution;
    uint32_t nDetectLineNum;
    Point stuDetectLine[20];
    uint8_t byEventAction;
    uint8_t byRepeat;
    uint8_t byReserved2[2];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[132];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint32_t nImageInfoNum;
    uint8_t byReserved4[4];
    ImageInfo stuSceneImage;
    uint8_t byReserved5[860];
} DEV_EVENT_IVS_CLIMB_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_IVS_CLIMB_INFO, 2048, stuSceneImage, 1168);

typedef struct DEV_EVENT_DISTANCE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szSourceID[32];
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1028];
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved6[968];
} DEV_EVENT_DISTANCE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DISTANCE_DETECTION_INFO, 3192, pstuSceneImage, 2216);

typedef struct DEV_EVENT_WALK_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    DateTimeUtc stuUTC;
    double dbPTS;
    int32_t nEventID;
    int32_t nPresetID;
    uint8_t byReserved[1024];
} DEV_EVENT_WALK_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WALK_DETECTION_INFO, 1216, nPresetID, 188);

typedef struct DEV_EVENT_BACK_TO_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    DateTimeUtc stuUTC;
    double dbPTS;
    int32_t nEventID;
    int32_t nPresetID;
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[2044];
} DEV_EVENT_BACK_TO_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BACK_TO_DETECTION_INFO, 2280, stuRealUTC, 200);

typedef struct DEV_EVENT_SCALPER_ALARM_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nAction;
    int32_t nEventID;
    uint32_t nSequence;
    uint32_t nRuleID;
    DateTimeUtc stuUTC;
    int32_t bIsGlobalScene;
    DetectedImageInfo stuImageInfo;
    uint8_t byReserved1[512];
    KZ_MSG_OBJECT stuObject;
    uint8_t byReserved2[4];
    PersonInfoEx stuPerson;
    uint32_t nSimilarity;
    uint32_t emClass;
    FaceDataInfo stuFaceData;
    uint8_t byReserved3[32];
    uint32_t nAppearTimes;
    char szUID[32];
    char szFeatureVersion[32];
    uint8_t byReserved4[1028];
} DEV_EVENT_SCALPER_ALARM_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SCALPER_ALARM_INFO, 7784, szFeatureVersion, 6724);

typedef struct DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint32_t emClass;
    uint8_t byReserved2[2176];
} DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO, 2368, emClass, 188);

typedef struct DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nPresetID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    int32_t nSceneImageIndexInData;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    int32_t nObjectNum;
    uint8_t byReserved[1020];
} DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO, 279608, nObjectNum, 278584);

#pragma pack(pop)

#endif
