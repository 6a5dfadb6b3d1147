/* The state of a road: its surface and fittings, what floods or buries it, and the weather.
 *
 *   0x39a  RoadConditionsDetection    DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO
 *   0x40e  RoadDamage                 DEV_EVENT_ROAD_DAMAGE_INFO
 *   0x46a  WaterloggedDetection       DEV_EVENT_WATERLOGGED_DETECTION_INFO
 *   0x49b  TrafficRainDetection       DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO
 *   0x49c  TrafficSnowDetection       DEV_EVENT_TRAFFIC_SNOW_DETECTION_INFO
 *   0x49d  TrafficFogDetection        DEV_EVENT_TRAFFIC_FOG_DETECTION_INFO
 *   0x4c8  TrafficFacilitiesAbnormal  DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO
 *   0x4ca  RoadSurfaceCollapse        DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO
 *   0x4cc  HighwayDisasterDetection   DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO
 *   0x4ec  Manhole                    DEV_EVENT_MANHOLE_INFO */
#ifndef DEVCODEC_EVENT_ROAD_CONDITION_H
#define DEVCODEC_EVENT_ROAD_CONDITION_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t emRoadLevel; /* 0 to 6 as the device sends it; -1 unknown */
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szVideoPath[256];
    float fDamageArea;
    float fDamageLength;
    int32_t nPileID;
    int32_t nPileDistance;
    char szPileName[128];
    char szLineName[128];
    char szRoadAttribute[128];
    uint8_t byReserved2[368];
} DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO, 2008, szRoadAttribute, 1512);

/* How large a damage is that was measured. */
typedef struct RoadDamageSize {
    float fArea;
    float fHeight;
    float fWidth;
    uint8_t byReserved1[252];
    uint32_t nObjectID;
    uint8_t byReserved2[1020];
} RoadDamageSize;
DEVCODEC_LAYOUT(RoadDamageSize, 1288, nObjectID, 264);

typedef struct DEV_EVENT_ROAD_DAMAGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT_EX2* pstuObjects;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nCalibrateObjectNum;
    RoadDamageSize* pstuCalibrateObjects;
    uint8_t byReserved[904];
} DEV_EVENT_ROAD_DAMAGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_DAMAGE_INFO, 1240, pstuCalibrateObjects, 328);

typedef struct DEV_EVENT_WATERLOGGED_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[16];
    double dbPTS;
    KZ_MSG_OBJECT stuObjects[100];
    int32_t nObjectNum;
    uint32_t nEventID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t nPresetID;
    int32_t nAlarmLevel;
    uint32_t nAlarmRatio;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1012];
} DEV_EVENT_WATERLOGGED_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WATERLOGGED_DETECTION_INFO, 71592, nSceneImageIndexInData, 70576);

typedef struct DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t nEventID;
    uint8_t byReserved2[1024];
} DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO, 3072, nEventID, 2044);
typedef DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO DEV_EVENT_TRAFFIC_SNOW_DETECTION_INFO;
typedef DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO DEV_EVENT_TRAFFIC_FOG_DETECTION_INFO;

typedef struct NET_FACILITY_OBJECT_INFO {
    ShortRect stuBoundingBox;
    int32_t nObjectID;
    uint8_t byReserved[260];
} NET_FACILITY_OBJECT_INFO;
DEVCODEC_LAYOUT(NET_FACILITY_OBJECT_INFO, 272, nObjectID, 8);

typedef struct DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[32];
    double dbPTS;
    uint32_t nEventID;
    int32_t nPresetID;
    NET_FACILITY_OBJECT_INFO stuObjects[16];
    int32_t nObjectNum;
    uint32_t nPictureType; /* one more than the device's number; 0 when it gives none */
    uint32_t nRuleID;
    int32_t nSceneImageIndexInData;
    char szPresetName[64];
    uint8_t byReserved[1024];
} DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO, 6752, szPresetName, 5664);

typedef struct NET_COLLAPSE_OBJECT_INFO {
    ShortRect stuBoundingBox;
    int32_t nObjectID;
    uint8_t byReserved[252];
} NET_COLLAPSE_OBJECT_INFO;
DEVCODEC_LAYOUT(NET_COLLAPSE_OBJECT_INFO, 264, nObjectID, 8);

typedef struct DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[32];
    double dbPTS;
    uint32_t nEventID;
    int32_t nPresetID;
    int32_t nPictureType; /* the device's number; -1 when it gives none */
    int32_t nObjectNum;
    NET_COLLAPSE_OBJECT_INFO stuObjects[16];
    char szPresetName[64];
    uint32_t nRuleID;
    int32_t nSceneImageIndexInData;
    int32_t nImageInfoNum;
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved2[1016];
} DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO, 6632, pstuImageInfo, 5608);

typedef struct DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[16];
    uint32_t nEventID;
    uint32_t nRuleID;
    uint32_t nSequence;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nDisasterRegionNum;
    Point stuDisasterRegion[30];
    int32_t nPresetId;
    char szObjectType[32];
    uint8_t byReserved1[4];
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    double dbPTS;
    uint8_t byReserved2[1024];
} DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO, 2568, dbPTS, 1536);

typedef struct DEV_EVENT_MANHOLE_INFO {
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
    int32_t nEventID;
    int32_t nSceneImageIndexInData;
    int32_t nObjectImageIndexInData;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nPictureType;
    char szPresetName[64];
    char szSourceID[32];
    KZ_MSG_OBJECT_EX2 stuObjects[64];
    int32_t nObjectNum;
    uint8_t byReserved[1020];
} DEV_EVENT_MANHOLE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MANHOLE_INFO, 179920, nObjectNum, 178896);

#pragma pack(pop)

#endif
