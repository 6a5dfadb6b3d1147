/* How persons behave who are watched: fights, phone calls, smoking, missing helmets, who stands, rises or
 * throws things, pupils in class.
 *
 *   0xe    FightDetection               DEV_EVENT_FIGHT_INFO
 *   0x11e  PrisonerRiseDetection        DEV_EVENT_PRISONERRISEDETECTION_INFO
 *   0x177  TumbleDetection              DEV_EVENT_TUMBLE_DETECTION_INFO
 *   0x20d  ManStandDetection            DEV_EVENT_MANSTAND_DETECTION_INFO
 *   0x25a  PhoneCallDetect              DEV_EVENT_PHONECALL_DETECT_INFO
 *   0x25b  SmokingDetect                DEV_EVENT_SMOKING_DETECT_INFO
 *   0x266  HelmetDetection              DEV_EVENT_HELMET_DETECTION_INFO
 *   0x26a  ClassroomBehavior            DEV_EVENT_CLASSROOM_BEHAVIOR_INFO
 *   0x27d  ViolentThrowDetection        DEV_EVENT_VIOLENT_THROW_DETECTION_INFO
 *   0x385  GeneralAttitudeDetection     DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO
 *   0x405  GestureDetection             DEV_EVENT_GESTURE_DETECTION_INFO
 *   0x4ac  PrisonerStandRiseDetection   DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO
 *   0x4ad  PrisonerKeyPeoRiseDetection  DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO
 *   0x4c6  PublicSecurityAbnormal       DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO
 *   0x4ce  CarryMobilephone             DEV_EVENT_CARRY_MOBILEPHONE_INFO */
#ifndef DEVCODEC_EVENT_CONDUCT_H
#define DEVCODEC_EVENT_CONDUCT_H

#include <devcodec/event/common.h>
#include <devcodec/human.h>
#include <devcodec/non_motor.h>
#include <devcodec/object.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_FIGHT_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[16];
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
    char szEventLongID[52];
    uint8_t byReserved4[80];
    char szSourceID[32];
    uint32_t emActionType; /* 0 unknown, 1 drastic motion, 2 single fight, 3 fight of several */
    ImageInfo stuSceneImage;
    uint8_t byReserved5[56];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved6[4];
    int32_t bRealUTC;
    uint8_t byReserved7[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved8[1020];
    int32_t nHumanImageIndexInData; /* blocks of the event's binary data; -1 unknown */
    int32_t nFaceImageIndexInData;
    int32_t nFaceSceneImageIndexInData;
    uint8_t byReserved9[4];
    HumanAttributesInfo* pstuHumanAttributes; /* null when the device sent none, like the next two */
    HumanAttributesInfoEx* pstuHumanAttributesEx;
    FaceAttributesInfo* pstuFaceAttributes;
    uint8_t byReserved10[208];
} DEV_EVENT_FIGHT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_FIGHT_INFO, 13368, pstuFaceAttributes, 13152);

typedef struct DEV_EVENT_PRISONERRISEDETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    EventFileInfo stuFileInfo;
    uint8_t byReserved2[4];
    double dbInitialUTC;
    uint8_t byEventAction;
    uint8_t byReserved3[2];
    uint8_t byRepeat;
    uint32_t dwSnapFlags;
    int32_t nSourceIndex;
    char szSourceDevice[260];
    uint32_t nCount;
    uint32_t emClass;
    uint8_t byReserved4[128];
    char szSerialUUID[22];
    uint8_t byReserved5[2];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved6[4];
    ImageInfo stuSceneImage;
    uint8_t byReserved7[556];
} DEV_EVENT_PRISONERRISEDETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PRISONERRISEDETECTION_INFO, 2040, stuSceneImage, 1464);

typedef struct DEV_EVENT_PHONECALL_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    uint32_t nRuleID;
    uint32_t nObjectNum;
    KZ_MSG_OBJECT stuObjects[128];
    uint32_t nSerialUUIDNum;
    char szSerialUUID[128][22];
    int32_t bSceneImage;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    char szUserName[32];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved2[4];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    char szSourceID[32];
    uint8_t byReserved5[160];
} DEV_EVENT_PHONECALL_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PHONECALL_DETECT_INFO, 94608, szSourceID, 94416);

typedef struct DEV_EVENT_SMOKING_DETECT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTCMS;
    KZ_MSG_OBJECT stuObject;
    int32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    uint32_t emClass;
    uint32_t nPresetID;
    uint8_t byReserved1[124];
    char szSerialUUID[22];
    uint8_t byReserved2[2];
    ImageInfo stuSceneImage;
    uint8_t byReserved3[52];
    char szUserName[32];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    char szSourceID[32];
    uint8_t byReserved6[992];
} DEV_EVENT_SMOKING_DETECT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_SMOKING_DETECT_INFO, 12032, szSourceID, 11008);

typedef struct DEV_EVENT_HELMET_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t emClass;
    int32_t nEventID;
    uint32_t nRuleID;
    int32_t nObjectID;
    EventFileInfo stuFileInfo;
    int32_t emHelmetEventType; /* 1 for the device's 0, or when it sends none; 0 for any other */
    ImageInfo stuHumanImage;
    uint8_t byReserved1[52];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[56];
} DEV_EVENT_HELMET_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HELMET_DETECTION_INFO, 392, stuSceneImage, 316);

typedef struct DEV_EVENT_CLASSROOM_BEHAVIOR_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t emClass;
    uint32_t nRuleID;
    uint32_t nObjectID;
    uint32_t nSequence;
    int32_t emClassroomAction; /* 0 unknown, 1 plays with the phone, 2 hand up, 3 listens, 4 reads or writes,
                                * 5 lies on the table, 6 turns round */
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    uint32_t nPresetID;
    char szPresetName[64];
    char szSerialUUID[22];
    uint8_t byReserved1[2];
    Rect stuBoundingBox;
    ImageInfo stuSceneImage;
    uint8_t byReserved2[44];
    ImageInfo stuFaceImage;
    uint8_t byReserved3[44];
    FaceAttributesLite stuFaceAttributes;
    uint8_t byReserved4[44];
    EventImageItem stuImages[32];
    int32_t nImageNum;
    uint8_t byReserved5[1028];
} DEV_EVENT_CLASSROOM_BEHAVIOR_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CLASSROOM_BEHAVIOR_INFO, 10432, nImageNum, 9400);

typedef struct StandingManInfo {
    Point stuCenter;
    char szSerialUUID[22];
    uint8_t byReserved1[2];
    Rect stuBoundingBox;
    uint8_t byReserved2[92];
} StandingManInfo;
DEVCODEC_LAYOUT(StandingManInfo, 136, stuBoundingBox, 28);

typedef struct DEV_EVENT_MANSTAND_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint32_t nManNum;
    StandingManInfo stuManList[64];
    uint32_t emClass;
    uint8_t byReserved2[2180];
} DEV_EVENT_MANSTAND_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_MANSTAND_DETECTION_INFO, 11080, emClass, 8896);

typedef struct DEV_EVENT_VIOLENT_THROW_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    EventFileInfo stuFileInfo;
    int32_t nFrameSequence;
    char szRegionName[64];
    ImageInfoWithPath stuSceneImage;
    uint8_t byReserved1[508];
    EventImageItem stuImages[32];
    uint32_t nImageNum;
    uint8_t byReserved2[1024];
} DEV_EVENT_VIOLENT_THROW_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_VIOLENT_THROW_DETECTION_INFO, 10816, nImageNum, 9788);

typedef struct DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO {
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
    int32_t nCount;
    double dbPTS;
    KZ_MSG_OBJECT stuObject;
    Point stuDetectRegion[20];
    uint32_t nDetectRegionNum;
    uint8_t byReserved[1024];
} DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO, 3080, nDetectRegionNum, 2052);

typedef DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO;

typedef struct DEV_EVENT_TUMBLE_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    int32_t nAction;
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    uint32_t nUTCMS;
    int32_t emClass;
    uint32_t nObjectID;
    char szObjectType[16];
    Rect stuBoundingBox;
    char szSerialUUID[22];
    uint8_t byReserved1[2];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[56];
    EventImageItem* pstuImages;
    int32_t nImageNum;
    uint8_t byReserved3[4];
    int32_t bRealUTC;
    uint8_t byReserved4[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved5[1020];
    uint32_t nDetectRegionNum;
    Point stuDetectRegion[20];
    int32_t nHumanImageIndexInData;
    int32_t nFaceImageIndexInData;
    int32_t nFaceSceneImageIndexInData;
    HumanAttributesInfo* pstuHumanAttributes;
    HumanAttributesInfoEx* pstuHumanAttributesEx;
    FaceAttributesInfo* pstuFaceAttributes;
    uint8_t byReserved6[800];
} DEV_EVENT_TUMBLE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TUMBLE_DETECTION_INFO, 2328, pstuFaceAttributes, 1520);

typedef struct DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nObjectID;
    char szObjectType[16];
    char szAttitudeType[16];
    Rect stuBoundingBox;
    char szSerialUUID[22];
    uint8_t byReserved1[1022];
    uint32_t nSceneImageOffset;
    uint32_t nSceneImageLength;
    uint8_t byReserved2[1152];
} DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO, 2440, nSceneImageLength, 1284);

typedef struct DEV_EVENT_GESTURE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    char szGestureType[32];
    uint32_t nGestureCount;
    uint8_t byReserved1[256];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint8_t byReserved2[1028];
} DEV_EVENT_GESTURE_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GESTURE_DETECTION_INFO, 1536, nIndexInGroup, 504);

typedef struct DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[32];
    double dbPTS;
    uint32_t nEventID;
    int32_t nHumanNum;
    HumanWithAttributes stuHumans[100];
    char szPublicSecurityAbnormalType[32];
    int32_t nSceneImageIndexInData;
    int32_t nHumanImageIndexInData;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved[1020];
} DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO, 19160, nImageInfoNum, 18136);

typedef struct DEV_EVENT_CARRY_MOBILEPHONE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    char szName[128];
    char szClass[32];
    uint32_t nEventID;
    uint32_t nRuleID;
    double dbPTS;
    Point stuDetectRegion[20];
    int32_t nDetectRegionNum;
    int32_t nObjectNum;
    KZ_MSG_OBJECT_EX2 stuObjects[128];
    uint32_t nPresetID;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nSceneImageIndexInData;
    uint8_t byReserved[1028];
} DEV_EVENT_CARRY_MOBILEPHONE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CARRY_MOBILEPHONE_INFO, 357248, nSceneImageIndexInData, 356216);

#pragma pack(pop)

#endif
