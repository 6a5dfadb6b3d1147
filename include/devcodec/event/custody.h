/* Guards and the people they watch: beds, posts, patrols, the shooting range, and people in distress.
 *
 *   0x155  GetOutBedDetection           DEV_EVENT_GET_OUT_BED_DETECTION_INFO
 *   0x156  PatrolDetection              DEV_EVENT_PATROL_DETECTION_INFO
 *   0x157  OnDutyDetection              DEV_EVENT_ON_DUTY_DETECTION_INFO
 *   0x16a  ShootingScoreRecognition     DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO
 *   0x270  StayAloneDetection           DEV_EVENT_STAY_ALONE_DETECTION_INFO
 *   0x34c  DistressDetection            DEV_EVENT_DISTRESS_DETECTION_INFO
 *   0x4ea  AntiHangingSuicideDetection  DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_CUSTODY_H
#define DEVCODEC_EVENT_CUSTODY_H

#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/listed_object.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_GET_OUT_BED_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    uint8_t byReserved3[1028];
} DEV_EVENT_GET_OUT_BED_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GET_OUT_BED_DETECTION_INFO, 2040, dwSnapFlags, 1008);

typedef DEV_EVENT_GET_OUT_BED_DETECTION_INFO DEV_EVENT_PATROL_DETECTION_INFO;
typedef DEV_EVENT_GET_OUT_BED_DETECTION_INFO DEV_EVENT_ON_DUTY_DETECTION_INFO;

typedef struct DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint8_t byEventAction;
    uint8_t byReserved2;
    Point stuDetectRegion;
    uint8_t byReserved3[2];
    int32_t nBulletHoleNum;
    BulletHole stuBulletHoles[10];
    uint8_t byRepeat;
    uint8_t byReserved4[3];
    uint32_t dwSnapFlags;
    uint8_t byReserved5[1024];
} DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO, 7992, dwSnapFlags, 6964);

typedef struct DEV_EVENT_STAY_ALONE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    int32_t emClass;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    uint32_t nEventID;
    Rect stuBoundingBox;
    uint32_t nObjectID;
    char szSerialUUID[22];
    uint8_t byReserved1[230];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nImageInfoNum;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    HumanAttributesInfoEx* pstuHumanAttributesEx;
    HumanAttributesInfo stuHumanAttributes;
    ImageInfo stuHumanImage;
    uint8_t byReserved3[52];
    ImageInfo stuFaceImage;
    uint8_t byReserved4[52];
    ImageInfo stuFaceSceneImage;
    uint8_t byReserved5[52];
    FaceAttributesInfo stuFaceAttributes;
    uint8_t byReserved6[348];
} DEV_EVENT_STAY_ALONE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_STAY_ALONE_DETECTION_INFO, 2368, stuFaceAttributes, 1728);

typedef struct DEV_EVENT_DISTRESS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    int32_t emClass;
    EventFileInfo stuFileInfo;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nSequence;
    uint32_t nRuleID;
    KZ_MSG_OBJECT stuObject;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    uint32_t nPresetID;
    uint8_t byReserved[1028];
} DEV_EVENT_DISTRESS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DISTRESS_DETECTION_INFO, 2048, nPresetID, 1016);

typedef struct DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nEventID;
    uint32_t nPresetID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[32];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1020];
} DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO, 91016, nSceneImageIndexInData, 89992);

#pragma pack(pop)

#endif
