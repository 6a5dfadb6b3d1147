/* The ground and what covers it: bare land, green belts, crops, and maps of all that lies there.
 *
 *   0x380  BarelandDetection     DEV_EVENT_BARELAND_DETECTION_INFO
 *   0x40d  GreenBelt             DEV_EVENT_GREEN_BELT_INFO
 *   0x49e  CropDetection         DEV_EVENT_CROP_DETECTION_INFO
 *   0x4a4  GroundThingDetection  DEV_EVENT_GROUND_THING_DETECTION_INFO
 *
 * emCropType: 0 unknown, 1 rice, 2 wheat, 3 corn, 4 rape, 5 potato, 6 soybean, 7 peanut, 8 sesame, 9
 * sugarcane, 10 beet, 11 cotton, 12 vegetables, 13 radish, 14 peas, 15 lettuce, 16 weeds, 17 wasteland, 18
 * other. emCropGrowthAttitude: 0 unknown, 1 growing, 2 mature, 3 seeding, 4 emerging, 5 grain filling, 6
 * podding, 7 flowering, 8 physiologically mature, 9 silking, 10 milk, 11 filling, 12 jointing, 13 trumpet, 14
 * dough, 15 tasseling, 16 booting, 17 heading, 18 tillering, 19 regreening, 20 fully headed, 21 yellow ripe.
 */
#ifndef DEVCODEC_EVENT_LAND_H
#define DEVCODEC_EVENT_LAND_H

#include <devcodec/event/common.h>
#include <devcodec/picture.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_BARELAND_DETECTION_INFO {
    char szName[128];
    char szClass[16];
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t nUTC;
    double dbPTS;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nRatio;
    uint32_t nSceneImageOffset;
    uint32_t nSceneImageLength;
    uint8_t byReserved1[64];
    int32_t nChannelID;
    int32_t nAction;
    DateTimeUtc stuUTC;
    ImageInfo stuOriginalImage;
    uint8_t byReserved2[44];
    int32_t nPresetID;
    uint8_t byReserved3[4];
    char szPresetName[64];
    uint8_t byReserved4[848];
} DEV_EVENT_BARELAND_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_BARELAND_DETECTION_INFO, 1280, szPresetName, 368);

typedef struct DEV_EVENT_GREEN_BELT_INFO {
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
    uint32_t nRatio;
    uint8_t byReserved1[4];
    EventImageItem* pstuImages;
    uint32_t nImageNum;
    uint8_t byReserved2[1012];
} DEV_EVENT_GREEN_BELT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GREEN_BELT_INFO, 1248, nImageNum, 232);

typedef struct DEV_EVENT_CROP_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint32_t nRuleID;
    char szName[128];
    char szClass[16];
    double dbPTS;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    uint32_t nEventID;
    uint32_t nPresetID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    uint32_t emCropType;
    uint32_t emCropGrowthAttitude;
    uint8_t byReserved[1024];
} DEV_EVENT_CROP_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_CROP_DETECTION_INFO, 3104, emCropGrowthAttitude, 2076);

typedef struct GroundMask {
    int32_t nWidth;
    int32_t nHeight;
    int32_t nDepth;
    int32_t nStride;
    uint64_t nDataOffset; /* of the mask itself, in the attachment */
    uint32_t nDataLength;
    uint8_t byReserved1[60];
    int32_t nRegionID;
    uint8_t byReserved2[60];
} GroundMask;
DEVCODEC_LAYOUT(GroundMask, 152, nRegionID, 88);

typedef struct GroundMapping {
    int32_t nPixelValue;
    int32_t nCoarseType;
    int32_t nSubType;
    uint8_t byReserved[60];
} GroundMapping;
DEVCODEC_LAYOUT(GroundMapping, 72, nSubType, 8);

typedef struct DEV_EVENT_GROUND_THING_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nMaskNum; /* as the device counts them, and never more than there is room for */
    int32_t nMappingNum;
    uint8_t byReserved1[4];
    GroundMask stuMasks[64];
    GroundMapping stuMappings[256];
    ImageInfo stuSceneImage;
    uint8_t byReserved2[52];
    int32_t nRuleID;
    uint8_t byReserved3[1020];
} DEV_EVENT_GROUND_THING_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_GROUND_THING_DETECTION_INFO, 30376, nRuleID, 29352);

#pragma pack(pop)

#endif
