/* The state of a scene, whatever moves in it: a disturbed picture, fog, disasters, things on power lines
 * and solar panels, sewage.
 *
 *   0x13   VideoAbnormalDetection     DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO
 *   0x135  MultiSceneSwitch           DEV_EVENT_MULTI_SCENE_SWITCH_INFO
 *   0x15d  VideoStatic                DEV_EVENT_VIDEO_STATIC_INFO
 *   0x15e  VideoTiming                DEV_EVENT_VIDEO_TIMING_INFO
 *   0x16d  SceneChange                DEV_EVENT_SCENE_CHANGE_INFO
 *   0x256  VideoUnFocus               DEV_EVENT_VIDEO_UNFOCUS_INFO
 *   0x308  FogDetection               DEV_EVENT_FOG_DETECTION_INFO
 *   0x318  PowerLineForeignDetection  DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO
 *   0x362  SewageDetection            DEV_EVENT_SEWAGE_DETECTION_INFO
 *   0x365  VideoNormalDetection       DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO
 *   0x420  ChangeDetection            DEV_EVENT_CHANGE_DETECTION_INFO
 *   0x463  LightDetection             DEV_EVENT_LIGHT_DETECTION_INFO
 *   0x48d  PowerlineChange            DEV_EVENT_POWERLINE_CHANGE_INFO
 *   0x4ae  NaturalDisasterDetection   DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO
 *   0x4b2  Mosaic                     DEV_EVENT_MOSAIC_INFO
 *   0x4cf  IVSChannelAbnormal         DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO
 *   0x4dc  ForeignDetection           DEV_EVENT_FOREIGN_DETECTION_INFO
 *   0x4e9  PVForeignObjectDetect      DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO
 *   0x4f3  PowerObjectDetection       DEV_EVENT_POWER_OBJECT_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_SCENE_STATE_H
#define DEVCODEC_EVENT_SCENE_STATE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>
#include <devcodec/traffic.h>

#pragma pack(push, 4)

/* Something that hangs on a power line. */
typedef struct ForeignObject {
    uint32_t nObjectID;
    uint32_t emAction; /* as nAction in devcodec/object.h */
    Rect stuBoundingBox;
    uint8_t byReserved[256];
} ForeignObject;
DEVCODEC_LAYOUT(ForeignObject, 280, stuBoundingBox, 8);

/* emType: 0 loss or a kind that the library doesn't know, 1 frozen, 2 blind or covered, 3 scene change, 4
 * dark, 5 light, 6 unbalance, 7 noise, 8 striation, 9 blur, 10 contrast, 11 motion, 12 flickering, 13 colour,
 * 14 out of focus, 15 over-exposure, 16 dramatic change, 17 snow noise, 18 no video data; 255 when the device
 * doesn't tell it. */
typedef struct DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t emType;
    uint8_t byReserved2;
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved3[128];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved4[4];
    int32_t bRealUTC;
    uint8_t byReserved5[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved6[1020];
    ZUPKInfo* pstuZUPK; /* null when the device sends neither its members nor a threshold */
    uint8_t byReserved7[1016];
} DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO, 12224, pstuZUPK, 11200);

typedef struct DEV_EVENT_FOG_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t emClass;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nPresetID;
    char szPresetName[128];
    uint32_t emEventType; /* 0 unknown, 1 real, 2 alarm */
    uint32_t emFogLevel;  /* 0 unknown, 1 no, 2 blue, 3 yellow, 4 orange, 5 red */
    uint8_t byReserved1[508];
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[1028];
} DEV_EVENT_FOG_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FOG_DETECTION_INFO, 1920, stuFileInfo, 0x350);

typedef struct DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t emClass;
    int32_t nRuleID;
    int32_t nCount;
    int32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nForeignObjectNum;
    uint8_t byReserved1[4];
    ForeignObject* pstuForeignObjects;
    uint8_t byReserved2[1032];
} DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO, 1328, pstuForeignObjects, 288);

typedef struct DEV_EVENT_SEWAGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    int32_t emClass;
    char szName[128];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    uint32_t nUTC;
    uint32_t nUTCMS;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nPresetID;
    ImageInfo stuOriginalImage;
    uint8_t byReserved2[44];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[1068];
} DEV_EVENT_SEWAGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SEWAGE_DETECTION_INFO, 1416, stuSceneImage, 328);

/* emType is what the event says of the picture: 0 unknown, 1 loss, 2 cover, 3 frozen, 4 light, 5 dark, 6
 * scene change, 7 striation, 8 noise, 9 unbalance, 10 blur, 11 contrast, 12 motion, 13 flickering, 14 colour,
 * 15 out of focus, 16 over-exposure, 17 dramatic change, 18 black and white, 19 snow noise. */
typedef struct DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    int32_t nEventID;
    DateTimeUtc stuUTC;
    double dbPTS;
    uint32_t emType;
    uint8_t byReserved[260];
} DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO, 320, emType, 56);

/* The camera turned to another of its scenes. */
typedef struct DEV_EVENT_MULTI_SCENE_SWITCH_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byEventAction;
    uint8_t byReserved2[1031];
} DEV_EVENT_MULTI_SCENE_SWITCH_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MULTI_SCENE_SWITCH_INFO, 1216, byEventAction, 184);

/* Nothing moves in the picture. */
typedef struct DEV_EVENT_VIDEO_STATIC_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t emMode; /* 0 unknown, 1 indoor, 2 outdoor */
    uint8_t byEventAction;
    uint8_t byReserved2[1027];
} DEV_EVENT_VIDEO_STATIC_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_STATIC_INFO, 1216, byEventAction, 188);

/* The device reports by time. */
typedef struct DEV_EVENT_VIDEO_TIMING_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[8];
    int32_t nPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byEventAction;
    uint8_t byReserved2[1027];
} DEV_EVENT_VIDEO_TIMING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_TIMING_INFO, 1212, byEventAction, 184);

/* The camera was moved, or what it sees. */
typedef struct DEV_EVENT_SCENE_CHANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byRepeat;
    uint8_t byReserved1[3];
    uint32_t dwSnapFlags;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[2044];
} DEV_EVENT_SCENE_CHANGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SCENE_CHANGE_INFO, 2200, stuRealUTC, 120);

typedef struct DEV_EVENT_VIDEO_UNFOCUS_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    uint8_t byReserved[4096];
} DEV_EVENT_VIDEO_UNFOCUS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIDEO_UNFOCUS_INFO, 4280, nAction, 180);

/* The features of an object, in the event's binary data. */
typedef struct NET_PV_FEATURE_VECTOR {
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[128];
} NET_PV_FEATURE_VECTOR;
DEVCODEC_LAYOUT(NET_PV_FEATURE_VECTOR, 136, nLength, 4);

/* Things that lie on solar panels. */
typedef struct DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szFeatureVersion[32];
    int32_t nFeatureVectorNum;
    NET_PV_FEATURE_VECTOR stuFeatureVectors[128];
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    int32_t nObjectNum;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1024];
} DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO, 374400, nSceneImageIndexInData, 373372);

/* A channel that can't be analysed. */
typedef struct DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    double dbPTS;
    char szName[128];
    char szClass[16];
    char szStatus[32];
    uint8_t byReserved[1024];
} DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO, 2320, szStatus, 1264);

/* emObjectType: 0 unknown, 1 Human, 2 Vehicle, 3 Fire, 4 Smoke, 5 Plate, 6 HumanFace, 7 Container, 8 Animal,
 * 9 TrafficLight, 10 PastePaper, 11 HumanHead, 12 Line, 13 Entity, 14 BulletHole, 15 FacePrivateData,
 * 16 SimpleVehicle, 17 NonMotor, 18 SignalFlow, 19 Pedestrain, 20 DetailSnap, 21 XRayImage, 22 ShopPresence,
 * 23 FlowBusiness, 24 WaterLevelRuler, 25 Boat, 26 Fruit, 27 BarCode, 28 Glove, 29 Ladder, 30 Curtain,
 * 31 Fence, 32 Signboard, 33 ElectricBelt, 34 ParkingSpace, 35 RMB, 36 Key, 37 Seal, 38 ForeignCurrency,
 * 39 WaterFloating, 40 FireLaneJams, 41 OCR, 42 Pram, 43 Luggage, 44 ForeignMatter, 45 Package,
 * 46 RadarDetect, 47 Plane, 48 Bag, 49 Box, 50 HighTossCard, 51 Card, 52 EmptyRadar, 53 Wheel, 54 Water,
 * 55 Bulk, 56 Roadcone, 57 FireExtinguisher, 58 Umbrella, 59 FishingRod, 60 HangingPackage, 61 TripCode,
 * 62 UniForm. */
typedef struct DEV_EVENT_MOSAIC_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t nObjectID;
    uint32_t emObjectType;
    PlateTextInfo stuPlate;
    uint8_t byReserved2[10108];
    int32_t bPlate;
    int32_t nObjectImageIndexInData; /* -1 without a picture */
    uint8_t byReserved3[1016];
} DEV_EVENT_MOSAIC_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MOSAIC_INFO, 12608, nObjectImageIndexInData, 11588);

typedef struct DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nRuleID;
    double dbPTS;
    uint32_t nSequence;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szObjectType[32];
    int32_t nPresetId;
    uint8_t byReserved[1020];
} DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO, 2424, nPresetId, 1400);

typedef struct DEV_EVENT_CHANGE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nEventID;
    KZ_MSG_OBJECT* pstuObjects;
    int32_t nObjectNum;
    uint8_t byReserved[1020];
} DEV_EVENT_CHANGE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CHANGE_DETECTION_INFO, 1248, nObjectNum, 224);

typedef struct DEV_EVENT_POWERLINE_CHANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    int32_t nEventID;
    uint8_t byReserved[1028];
} DEV_EVENT_POWERLINE_CHANGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_POWERLINE_CHANGE_INFO, 2320, nEventID, 1288);

typedef struct DEV_EVENT_FOREIGN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1028];
} DEV_EVENT_FOREIGN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FOREIGN_DETECTION_INFO, 2336, nSceneImageIndexInData, 1304);

typedef struct DEV_EVENT_POWER_OBJECT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc64 stuUTC;
    char szName[128];
    char szClass[128];
    uint32_t nRuleID;
    int32_t nGroupID;
    uint32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nSequence;
    uint32_t nEventID;
    double dbPTS;
    int32_t nPresetID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[100];
    ImageInfo stuSceneImage;
    uint8_t byReserved[1076];
} DEV_EVENT_POWER_OBJECT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_POWER_OBJECT_DETECTION_INFO, 279704, stuSceneImage, 278608);

typedef struct DEV_EVENT_LIGHT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    char szType[64];
    int32_t nCount;
    int32_t nPresetID;
    ImageInfoWithId stuSceneImage;
    uint8_t byReserved2[1028];
} DEV_EVENT_LIGHT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_LIGHT_DETECTION_INFO, 3168, stuSceneImage, 1352);

#pragma pack(pop)

#endif
