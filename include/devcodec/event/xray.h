/* Packages under X-ray: what a scanner found in them, and what came out when they were opened.
 *
 *   0x223  XRayDetection       DEV_EVENT_XRAY_DETECTION_INFO
 *   0x384  XRayUnpackingCheck  DEV_EVENT_XRAY_UNPACKING_CHECK_INFO
 *   0x44b  XRayDetectPackage   DEV_EVENT_XRAY_DETECT_PACKAGE_INFO
 *
 * Types and grades of items are those of devcodec/xray.h. Pictures lie in the attachment. */
#ifndef DEVCODEC_EVENT_XRAY_H
#define DEVCODEC_EVENT_XRAY_H

#include <devcodec/event/common.h>
#include <devcodec/xray.h>

#pragma pack(push, 4)

/* A picture of one of the scanner's views. */
typedef struct XRayViewImage {
    int32_t emViewType;  /* 0 to 3 as the device sends it; -1 unknown */
    int32_t emImageType; /* 0 to 2 as the device sends it; -1 unknown */
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[1024];
} XRayViewImage;
DEVCODEC_LAYOUT(XRayViewImage, 1040, nLength, 12);

typedef struct XRayCustomEntry {
    int32_t emViewType; /* 0 or 1 as the device sends it; -1 unknown */
    char szSerialNumber[128];
    uint8_t byReserved[124];
} XRayCustomEntry;
DEVCODEC_LAYOUT(XRayCustomEntry, 256, szSerialNumber, 4);

/* A picture that other cameras took of the package. */
typedef struct XRayRelatedImage {
    int32_t emImageType; /* 0 to 2 as the device sends it, in a XRayDetectPackage 0 or 1; -1 unknown */
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[64];
} XRayRelatedImage;
DEVCODEC_LAYOUT(XRayRelatedImage, 76, nLength, 8);

/* Bar codes that were read from one picture. */
typedef struct XRayBarCodeInfo {
    int32_t nCodeNum;
    char szCodes[32][128];
    uint32_t nImageOffset; /* the picture counts only with a code */
    uint32_t nImageLength;
    uint8_t byReserved[504];
} XRayBarCodeInfo;
DEVCODEC_LAYOUT(XRayBarCodeInfo, 4612, nImageLength, 4104);

typedef struct DEV_EVENT_XRAY_DETECTION_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t emClass;
    int32_t emGrade; /* of the whole package */
    uint8_t byReserved2[132];
    uint32_t nInsideNum;
    XRayInsideObject stuInside[32];
    uint32_t nSlaveViewInsideNum;
    XRayInsideObject stuSlaveViewInside[32]; /* here an item without a grade has 0 */
    int32_t nViewImageNum;
    XRayViewImage stuViewImages[8]; /* the whole attachment when the device names none */
    uint32_t nCustomInfoNum;
    XRayCustomEntry stuCustomInfo[4];
    char szPackageTag[32];
    int32_t emPackageModel; /* 0 or 1 as the device sends it; -1 unknown */
    uint32_t nRelatedImageNum;
    XRayRelatedImage stuRelatedImages[8];
    int32_t nBarCodeInfoNum;
    XRayBarCodeInfo stuBarCodeInfo[32];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    int32_t emJudgeRemotely; /* 0 or 1 as the device sends it; -1 unknown */
    int32_t nImageInfoNum;
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    uint64_t nCutTimeMS;
    uint8_t byReserved5[56];
    int32_t nInChannel; /* this and the next: -1 when only the other is known */
    int32_t nOutChannel;
    uint8_t byReserved6[32];
    uint32_t nInsideExNum; /* all items, also those that have no room above */
    uint32_t nSlaveViewInsideExNum;
    XRayInsideObject* pstuInside; /* in both lists an item without a grade has 0 */
    XRayInsideObject* pstuSlaveViewInside;
    WaybillInfo* pstuWaybillInfo;
    int32_t nWaybillInfoNum;
    ShortRect stuPosition[2];
    uint32_t nPositionNum;
    uint32_t nPackageID;
    char szUnpackingClientType[32];
    uint8_t byReserved7[164];
} DEV_EVENT_XRAY_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_XRAY_DETECTION_INFO, 168064, szUnpackingClientType, 167868);

/* A picture that shows something that the check was about. */
typedef struct XRayCheckImage {
    uint32_t nImageType;
    uint32_t nOffset;
    uint32_t nLength;
    uint8_t byReserved[128];
} XRayCheckImage;
DEVCODEC_LAYOUT(XRayCheckImage, 140, nLength, 8);

/* The device's own word for an item. */
typedef struct XRayItemName {
    char szName[32];
    uint8_t byReserved[256];
} XRayItemName;
DEVCODEC_LAYOUT(XRayItemName, 288, szName, 0);

/* What became of the items of one kind. */
typedef struct XRayUnpackingResult {
    char szContrabandClass[64];
    uint32_t nContrabandNumber;
    int32_t nProcessMode; /* -1 unknown */
    uint32_t emContrabandClass;
    uint8_t byReserved[252];
} XRayUnpackingResult;
DEVCODEC_LAYOUT(XRayUnpackingResult, 328, emContrabandClass, 72);

typedef struct XRayCheckInfo {
    uint32_t nUTC;
    uint32_t nUTCMS;
    char szPackageTag[32];
    XRayCheckImage stuRelatedImages[64];
    int32_t nRelatedImageNum;
    uint32_t nAlarmTime;
    char szCitizenName[128]; /* whose package it is */
    uint32_t emSex;          /* 0 unknown, 1 male, 2 female */
    char szCitizenIDNo[20];
    uint32_t nAge;
    uint8_t byReserved1[1024];
    int32_t nContrabandClassNum;
    int32_t emProcessMode; /* 0 to 5 as the device sends it; -1 unknown */
    char szChecker[128];
    char szAlarmLocation[256];
    uint32_t emContrabandClass[64];
    uint8_t byReserved2[512];
    XRayItemName stuCustomContrabandClass[64]; /* the words that emContrabandClass has 0 for */
    char szClientType[32];
    int32_t nOfflineMark; /* -1 unknown */
    int32_t nUnpackingResultNum;
    uint8_t byReserved3[4];
    XRayUnpackingResult* pstuUnpackingResult;
    uint8_t byReserved4[208];
} XRayCheckInfo;
DEVCODEC_LAYOUT(XRayCheckInfo, 30040, pstuUnpackingResult, 29824);

typedef struct DEV_EVENT_XRAY_UNPACKING_CHECK_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    XRayCheckInfo stuCheckInfo;
    uint32_t nEventID;
    uint8_t byReserved[1028];
} DEV_EVENT_XRAY_UNPACKING_CHECK_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_XRAY_UNPACKING_CHECK_INFO, 31232, nEventID, 30200);

/* A picture of a package, in the attachment or on the device. */
typedef struct XRayPackageImage {
    int32_t emType; /* 0 unknown, 1 energy, 2 colour, 3 colour overlay, 4 visible light */
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWorkDirID;
    char szPath[128];
    uint32_t nFileID;
    uint32_t nWidth;
    uint32_t nHeight;
    uint32_t nXOffset; /* this and the next: only in a channel's own pictures */
    uint32_t nYOffset;
    uint8_t byReserved[128];
} XRayPackageImage;
DEVCODEC_LAYOUT(XRayPackageImage, 292, nYOffset, 160);

typedef struct XRayBackground {
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nWidth;
    uint32_t nHeight;
} XRayBackground;
DEVCODEC_LAYOUT(XRayBackground, 16, nHeight, 12);

typedef struct XRayPackageObject {
    uint32_t nID;
    Rect stuBoundingBox;
    int32_t emGrade;
    uint32_t nSimilarity;
    int32_t emType;
    int32_t emSubType;
    int32_t emGroupType;
    uint8_t byReserved[128];
} XRayPackageObject;
DEVCODEC_LAYOUT(XRayPackageObject, 168, emGroupType, 36);

/* A package as one of the scanner's channels shows it. */
typedef struct XRayChannelInfo {
    uint32_t nChannel;
    uint32_t nImageNum;
    XRayPackageImage stuImageList[16];
    XRayBackground stuBackground;
    uint8_t byReserved1[128];
    uint32_t nInsideNum;
    XRayPackageObject stuInside[16];
    uint8_t byReserved2[4];
    Rect stuAppearRect;
    uint64_t nAppearTimeMS;
    uint64_t nAppearUTCTimeMS;
    uint8_t byReserved3[128];
    uint8_t byPartFlag; /* the device's value plus 1; 0 when it sent none */
    uint8_t byReserved4[255];
} XRayChannelInfo;
DEVCODEC_LAYOUT(XRayChannelInfo, 7936, byPartFlag, 7680);

typedef struct DEV_EVENT_XRAY_DETECT_PACKAGE_INFO {
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nChannelID;
    uint32_t nEventID;
    int32_t emClass;
    uint32_t nPackageID;
    char szModelName[512];
    uint8_t byReserved1[4];
    XRayChannelInfo stuChannelInfo[32];
    uint32_t nChannelInfoNum;
    uint32_t nRelatedImageNum;
    XRayRelatedImage stuRelatedImages[32];
    XRayPackageImage stuAllChannelImages[16]; /* all channels in one picture */
    uint32_t nAllChannelImageNum;
    uint8_t byReserved2[260];
    int32_t bRealUTC;
    uint8_t byReserved3[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved4[1020];
    uint32_t nAction;
    uint32_t nUTCMS;
    uint8_t byReserved5[1016];
} DEV_EVENT_XRAY_DETECT_PACKAGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_XRAY_DETECT_PACKAGE_INFO, 264120, nUTCMS, 263100);

#pragma pack(pop)

#endif
