/* Shelves of shops: how full they are, and the cigarettes on them.
 *
 *   0x277  IntelliShelf            DEV_EVENT_INTELLI_SHELF_INFO
 *   0x450  CigaretteCaseDetection  NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_SHELF_H
#define DEVCODEC_EVENT_SHELF_H

#include <devcodec/event/common.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_INTELLI_SHELF_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nEventID;
    int32_t emClass;
    uint32_t nAreaID;
    uint32_t nPresetID;
    int32_t nPercent;
    SCENE_IMAGE_INFO_EX stuSceneImage;
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint8_t byReserved[1016];
} DEV_EVENT_INTELLI_SHELF_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INTELLI_SHELF_INFO, 2016, pstuImageInfo, 992);

typedef struct CigaretteCaseInfo {
    char szCigaretteType[128];
    uint32_t nCigaretteNum;
    uint8_t byReserved[1020];
} CigaretteCaseInfo;
DEVCODEC_LAYOUT(CigaretteCaseInfo, 1152, nCigaretteNum, 128);

typedef struct NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC; /* in whole seconds */
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    int32_t emClass;
    uint32_t nUTCMS;
    uint32_t nEventID;
    int32_t nGroupID;
    int32_t nCountInGroup;
    int32_t nIndexInGroup;
    int32_t nCigaretteCaseNum;
    CigaretteCaseInfo stuCigaretteCases[50];
    uint8_t byReserved2[1028];
} NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO, 59904, stuCigaretteCases, 1276);

#pragma pack(pop)

#endif
