/* Events of city management: what a camera finds in a street, at a shop or a building. Waste has its own
 * file.
 *
 *   0x23b  BannerDetection             DEV_EVENT_BANNER_DETECTION_INFO
 *   0x246  ShopPresence                DEV_EVENT_SHOP_PRESENCE_INFO
 *   0x24e  FlowBusiness                DEV_EVENT_FLOW_BUSINESS_INFO
 *   0x250  CityNonMotorParking         DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO
 *   0x253  MaterialsStay               DEV_EVENT_MATERIALS_STAY_INFO
 *   0x25e  HoldUmbrella                DEV_EVENT_HOLD_UMBRELLA_INFO
 *   0x261  DoorFrontDirty              DEV_EVENT_DOOR_FRONT_DIRTY_INFO
 *   0x287  ShopWindowPost              DEV_EVENT_SHOP_WINDOW_POST_INFO
 *   0x288  ShopSignAbnormal            DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO
 *   0x28d  HighTossDetection           DEV_EVENT_HIGH_TOSS_DETECTION_INFO
 *   0x30f  BreakRuleBuildingDetection  DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO
 *   0x347  StreetSuncure               DEV_EVENT_STREET_SUNCURE_INFO
 *   0x348  OutdoorAD                   DEV_EVENT_OUTDOOR_AD_INFO
 *   0x349  HuddleMaterial              DEV_EVENT_HUDDLE_MATERIAL_INFO
 *   0x48e  IllegalADBoardDetection     DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO
 *
 * stuPosition is where the camera stood. The records behind pstuMosaicImage and pstuAdvanceImage are there
 * for every event; bMosaicImage and bAdvanceImage tell whether the device sent a picture. */
#ifndef DEVCODEC_EVENT_CITY_H
#define DEVCODEC_EVENT_CITY_H

#include <devcodec/event/common.h>
#include <devcodec/listed_object.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_SHOP_PRESENCE_INFO {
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
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved3[124];
    char szPresetName[64];
    int32_t nLevel;
    char szShopAddress[256];
    uint32_t nViolationDuration;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    char szSourceID[32];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nVehicleSpeed;
    double dbHeadingAngle;
    EventPosition stuPosition;
    int32_t nSecondEvaluation;
    uint8_t byReserved5[1164];
} DEV_EVENT_SHOP_PRESENCE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHOP_PRESENCE_INFO, 142232, nSecondEvaluation, 141064);

typedef struct DEV_EVENT_HOLD_UMBRELLA_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved2[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved3[3216];
} DEV_EVENT_HOLD_UMBRELLA_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HOLD_UMBRELLA_INFO, 143048, stuPosition, 139784);

typedef struct DEV_EVENT_DOOR_FRONT_DIRTY_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    char szShopAddress[256];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved2[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved3[3216];
} DEV_EVENT_DOOR_FRONT_DIRTY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_DOOR_FRONT_DIRTY_INFO, 143304, stuPosition, 140040);

typedef struct DEV_EVENT_STREET_SUNCURE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    char szShopAddress[64];
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved5[3152];
} DEV_EVENT_STREET_SUNCURE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_STREET_SUNCURE_INFO, 143056, stuPosition, 139856);

typedef struct DEV_EVENT_OUTDOOR_AD_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    char szShopAddress[64];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved2[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved3[3152];
} DEV_EVENT_OUTDOOR_AD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_OUTDOOR_AD_INFO, 143048, stuPosition, 139848);

typedef struct DEV_EVENT_HUDDLE_MATERIAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nObjectNum;
    uint32_t emClass;
    int32_t nPresetID;
    uint8_t byReserved1[124];
    char szPresetName[64];
    uint32_t nViolationDuration;
    char szSourceID[32];
    uint32_t dwSnapFlags;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint8_t byReserved2[4];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved3[4];
    SCENE_IMAGE_INFO_EX* pstuMosaicImage;
    int32_t bMosaicImage;
    uint8_t byReserved4[4];
    SCENE_IMAGE_INFO_EX* pstuAdvanceImage;
    int32_t bAdvanceImage;
    int32_t nVehicleSpeed;
    double dbHeadingAngle;
    EventPosition stuPosition;
    int32_t nSecondEvaluation;
    uint8_t byReserved5[3204];
} DEV_EVENT_HUDDLE_MATERIAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HUDDLE_MATERIAL_INFO, 143056, nSecondEvaluation, 139848);

typedef struct DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nAlarmNum;
    int32_t nNoMotorNum;
    char szPresetName[64];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t nViolationDuration;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    char szSourceID[32];
    uint32_t dwSnapFlags;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    int32_t nSecondEvaluation;
    uint8_t byReserved6[892];
} DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO, 141008, nSecondEvaluation, 140112);

typedef struct DEV_EVENT_FLOW_BUSINESS_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szPresetName[64];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t nViolationDuration;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    char szSourceID[32];
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    int32_t nSecondEvaluation;
    EventPosition stuPosition;
    uint8_t byReserved2[1984];
} DEV_EVENT_FLOW_BUSINESS_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FLOW_BUSINESS_INFO, 141000, stuPosition, 138968);

typedef struct DEV_EVENT_MATERIALS_STAY_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    EventFileInfo stuFileInfo;
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    char szPresetName[64];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved2[4216];
} DEV_EVENT_MATERIALS_STAY_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MATERIALS_STAY_INFO, 4600, nPresetID, 380);

typedef struct DEV_EVENT_BANNER_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nEventID;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nAction;
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[32];
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nCount;
    int32_t nPresetID;
    char szEventLongID[52];
    uint8_t byReserved1[84];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX* pstuSceneImage;
    uint8_t byReserved2[1008];
} DEV_EVENT_BANNER_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BANNER_DETECTION_INFO, 23640, pstuSceneImage, 22624);

typedef struct DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    char szName[128];
    char szClass[32];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nCount;
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[64];
    uint8_t byReserved[1028];
} DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO, 47488, stuObjects, 2172);

typedef struct DEV_EVENT_SHOP_WINDOW_POST_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved1[4];
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nPresetID;
    char szPresetName[64];
    char szShopAddress[256];
    uint32_t nViolationDuration;
    uint32_t dwSnapFlags;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    int32_t nSecondEvaluation;
    uint8_t byReserved2[1008];
} DEV_EVENT_SHOP_WINDOW_POST_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHOP_WINDOW_POST_INFO, 140080, nSecondEvaluation, 139068);

typedef struct DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint8_t byReserved1[4];
    uint32_t emClass;
    EventFileInfo stuFileInfo;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[200];
    uint32_t nPresetID;
    char szPresetName[64];
    char szShopAddress[256];
    uint32_t nViolationDuration;
    uint32_t dwSnapFlags;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    int32_t nSecondEvaluation;
    uint8_t byReserved2[1008];
} DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO, 140080, nSecondEvaluation, 139068);

/* Something that was thrown from a height. */
typedef struct HighTossObject {
    uint32_t nObjectID;
    uint32_t emAction; /* as nAction in devcodec/object.h */
    Rect stuBoundingBox;
    uint32_t nConfidence;
    uint32_t emObjectType; /* as in devcodec/listed_object.h */
    Point stuCenter;
    ImageInfoWithPath stuImage;
    uint8_t byReserved1[248];
    HighTossStartPoint stuStartPoint;
    uint8_t byReserved2[1432];
} HighTossObject;
DEVCODEC_LAYOUT(HighTossObject, 2080, stuStartPoint, 564);

typedef struct DEV_EVENT_HIGH_TOSS_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nRuleID;
    uint32_t emClass;
    HighTossObject stuObjects[50];
    int32_t nObjectNum;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nFrameSequence;
    int32_t nGroupID;
    int32_t nIndexInGroup;
    int32_t nCountInGroup;
    ImageInfoWithPath stuImageInfo;
    uint8_t byReserved1[248];
    int32_t bIsGlobalScene;
    int32_t nMark;
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved2[372];
} DEV_EVENT_HIGH_TOSS_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HIGH_TOSS_DETECTION_INFO, 105216, nImageNum, 104840);

typedef struct DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t emClass;
    ImageInfo stuSceneImage;
    uint8_t byReserved1[52];
    int32_t nEventID;
    uint8_t byReserved2[4];
    int32_t nPosition[3];
    uint8_t byReserved3[32];
    uint32_t nAngelH;
    uint32_t nAngelV;
    uint8_t byReserved4[60];
    Rect stuBoundingBox;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved5[4];
    uint32_t nPresetID;
    char szPresetName[64];
    KZ_MSG_OBJECT_EX2* pstuObjectsEx2;
    uint8_t byReserved6[800];
} DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO, 89864, pstuObjectsEx2, 89056);

#pragma pack(pop)

#endif
