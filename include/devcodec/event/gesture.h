/* What people do with head and hands: postures and gestures, heads that are raised, a board that is written
 * on, parcels handed through a window, and phones that may not take pictures.
 *
 *   0x29c  WriteOnTheBoardDetection       DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO
 *   0x38c  GenealAttitude                 DEV_EVENT_GENEAL_ATTITUDE_INFO
 *   0x406  HeadLiftDetection              DEV_EVENT_HEAD_LIFT_DETECTION_INFO
 *   0x423  PassWindowDelivery             DEV_EVENT_PASS_WINDOW_DELIVERY_INFO
 *   0x45c  PhotographDetection            DEV_EVENT_PHOTOGRAPH_DETECTION_INFO
 *   0x471  PhoneSecurityStickerDetection  DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO
 *
 * emAttitudeType: 0 unknown, 1 one hand, 2 akimbo, 3 hands on the head, 4 hands on the chest, 5 hitting a
 * wall, 6 bending, 7 sitting, 8 standing, 9 sitting down, 10 standing up, 11 on the table, 12 looking back,
 * 13 handing over, 14 gazing around, 15 peeping with hands down, 16 picking up, 17 hand up, 18 writing, 19
 * waving, 20 "ok", 21 "victory", 22 "good", 23 asking for help, 24 touching an exhibit, 25 any action, 26
 * inspecting arms. */
#ifndef DEVCODEC_EVENT_GESTURE_H
#define DEVCODEC_EVENT_GESTURE_H

#include <devcodec/event/common.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass;
    DateTimeUtc stuUTC;
    double dbPTS;
    int32_t nEventID;
    int32_t nPresetID;
    uint8_t byReserved[1024];
} DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO, 1216, nPresetID, 188);

typedef struct DEV_EVENT_GENEAL_ATTITUDE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szClass[16];
    uint32_t nUTCMS;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    uint32_t emAttitudeType;
    uint32_t nRuleID;
    int32_t nImageInfoNum;
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t bRealUTC;
    DateTimeUtc stuRealUTC;
    char szAlgorithmName[64];
    char szAlarmID[32];
    char szActionName[64];
    uint32_t nPersonAction;
    uint8_t byReserved3[4];
    char szSourceID[32];
    uint8_t byReserved4[768];
} DEV_EVENT_GENEAL_ATTITUDE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GENEAL_ATTITUDE_INFO, 89888, szSourceID, 89088);

typedef struct DEV_EVENT_HEAD_LIFT_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    uint32_t emClass; /* as in rules: see rule/list.h */
    uint32_t nUTCMS;
    uint32_t nEventID;
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nPresetID;
    uint32_t nFaceCount;
    uint32_t nHumanCount;
    uint8_t byReserved2[1024];
} DEV_EVENT_HEAD_LIFT_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HEAD_LIFT_DETECTION_INFO, 1232, nHumanCount, 204);

typedef struct DEV_EVENT_PASS_WINDOW_DELIVERY_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    uint32_t nDetectRegionNum;
    uint32_t nDeliveryRegionNum;
    Point stuDetectRegion[20];
    Point stuDeliveryRegion[20];
    uint8_t byReserved1[16];
    int32_t nSceneImageIndexInData;
    uint8_t byReserved2[1076];
} DEV_EVENT_PASS_WINDOW_DELIVERY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PASS_WINDOW_DELIVERY_INFO, 90064, nSceneImageIndexInData, 88984);

typedef struct DEV_EVENT_PHOTOGRAPH_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    char szName[128];
    char szClass[16];
    uint32_t nRuleID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    uint32_t nPresetID;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint8_t byReserved1[4];
    int32_t nObjectNum;
    KZ_MSG_OBJECT* pstuObjects;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    char szDriverID[32];
    GpsInfo stuGPS;
    uint8_t byReserved2[1028];
} DEV_EVENT_PHOTOGRAPH_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PHOTOGRAPH_DETECTION_INFO, 3272, stuGPS, 2204);

typedef struct DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    uint32_t nRuleID;
    ImageInfoWithId stuSceneImage;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint8_t byReserved[1024];
} DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO, 25312, nDetectRegionNum, 24284);

#pragma pack(pop)

#endif
