/* Scenes that a camera tracks persons in, by presets.
 *
 *   "IntelliTrackScene"  IntelliTrackSceneInfo
 *
 * Set every dwSize, those of the scenes too, to the size of its structure before you read. */
#ifndef DEVCODEC_CONFIG_TRACKING_H
#define DEVCODEC_CONFIG_TRACKING_H

#include <devcodec/common.h>

typedef struct TrackSingleScene {
    uint32_t dwSize;
    int32_t nAlarmDelay;
    int32_t nPresetID;
} TrackSingleScene;
DEVCODEC_LAYOUT(TrackSingleScene, 12, nPresetID, 8);

typedef struct TrackTourPoint {
    uint32_t dwSize;
    int32_t nPresetID;
    int32_t nDuration;
} TrackTourPoint;
DEVCODEC_LAYOUT(TrackTourPoint, 12, nDuration, 8);

typedef struct TrackMultiScene {
    uint32_t dwSize;
    int32_t nAlarmDelay;
    int32_t nTourPathNum;
    TrackTourPoint stuTourPath[10];
    int32_t emPriorMode; /* 1 Detect, 2 Switch */
} TrackMultiScene;
DEVCODEC_LAYOUT(TrackMultiScene, 136, emPriorMode, 132);

typedef struct TrackFullScene {
    uint32_t dwSize;
    int32_t nAlarmDelay;
    int32_t nPresetID;
    int32_t nDuration;
} TrackFullScene;
DEVCODEC_LAYOUT(TrackFullScene, 16, nDuration, 12);

typedef struct TrackPositionLimit {
    uint32_t dwSize;
    uint32_t bEnable;
    int32_t nType;
    int32_t nTop;
    int32_t nBottom;
    int32_t nLeft;
    int32_t nRight;
} TrackPositionLimit;
DEVCODEC_LAYOUT(TrackPositionLimit, 28, nRight, 24);

typedef struct TrackSceneItem {
    uint32_t dwSize;
    int32_t nPresetID;
    char szName[128];
    int32_t nDuration;
    uint8_t byGap1[4];
    double dbMaxZoom;
    TrackPositionLimit stuPositionLimit;
    int32_t nRegression;
    int32_t emDirection; /* 1 Approach, 2 Leave, 3 Both, 4 EastToWest, 5 WestToEast, 6 SouthToNorth,
                            7 NorthToSouth, 8 Other */
    uint8_t byGap2[4];
} TrackSceneItem;
DEVCODEC_LAYOUT(TrackSceneItem, 192, emDirection, 184);

typedef struct IntelliTrackSceneInfo {
    uint32_t dwSize;
    uint32_t bEnable;
    int32_t nType;
    uint8_t byGap1[4];
    double dbMaxZoom;
    char szCategory[128];
    TrackSingleScene stuSingleScene;
    TrackMultiScene stuMultiScene;
    TrackFullScene stuFullScene;
    int32_t nSceneNum;
    TrackSceneItem stuScene[10];
    double dbCameraHeight;
    int32_t nIdleDelay;
    int32_t emTrackMode; /* 1 InDoor, 2 OutDoor, 3 Classroom */
} IntelliTrackSceneInfo;
DEVCODEC_LAYOUT(IntelliTrackSceneInfo, 2256, emTrackMode, 2252);

#endif
