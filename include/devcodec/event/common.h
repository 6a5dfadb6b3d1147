/* What event structures have in common: the picture group, the pictures, and their place in the attachment.
 *
 * Most event structures hold the same items under the same names: nChannelID, szName, dbPTS, stuUTC,
 * nEventID, nAction or byEventAction (0 pulse, 1 start, 2 stop), nSourceIndex, szSourceDevice, nCount.
 * stuRealUTC counts only with bRealUTC.
 *
 * Live texts don't tell the camera: nChannelID is -1 in nearly all events, so hand the camera's number in as
 * user. Nor do they list pictures: stuImages, pstuImages and pstuImageInfo stay empty. Where the event's
 * pictures are stands in its scene image (stuSceneImage, pstuSceneImage) and at its object (stPicInfo).
 *
 * Two more items are set only when pictures came with the event. dwSnapFlags, else 0, tells why these were
 * taken, as a sum: 1 for any reason, 2 Timing, 4 Manual, 8 Marked, 16 Event, 32 Mosaic, 64 Cutout, 128 Task.
 * nTransferMode, else -1, tells how they were sent: 0 Realtime, 1 Offline, 2 OfflineOver, 3 OfflineBreak,
 * 4 ManualUpload.
 *
 * emClass is the kind of scene that the device watches, 0 when it doesn't say. Rules have other numbers,
 * which are in rule/list.h, and so have the few events that say "as in rules".
 *
 *    6 Traffic          29 HumanDetect             48 TrafficPark            67 ForeignDetection
 *    7 Normal           30 FaceAnalysis            49 OperateMonitor         68 PanoramaTraffic
 *    8 Prison           31 XRayDetection           50 IntelliRetail          69 ConveyorBlock
 *    9 ATM              32 StereoNumber            51 ClassroomAnalyse       70 KitchenAnimal
 *   11 FaceDetection    33 CrowdDistriMap          52 FeatureAbstract        71 AllSeeingEye
 *   12 FaceRecognition  34 ObjectDetect            53 FaceBodyDetect         72 IntelliFireControl
 *   13 NumberStat       35 FaceAttribute           54 FaceBodyAnalyse        73 ConveyerBelt
 *   14 HeatMap          36 FaceCompare             55 VehiclesDistri         74 IntelliLogistics
 *   15 VideoDiagnosis   37 StereoBehavior          56 IntelliBreed           75 SmokeFire
 *   18 VehicleAnalyse   38 IntelliCityMgr          57 IntelliPrison          76 ObjectMonitor
 *   20 SDFaceDetect     39 ProtectiveCabin         58 ElectricDetect         77 IntelliParking
 *   21 HeatMapPlan      40 AirplaneDetect          59 RadarDetect            78 FireControl
 *   22 NumberStatPlan   41 CrowdPosture            60 ParkingSpace           79 AnimalDetection
 *   23 ATMFD            42 PhoneCallDetect         61 IntelliFinance         80 FireControlMonitor
 *   24 Highway          43 SmokeDetection          62 CrowdAbnormal          81 FishMonitor
 *   25 City             44 BoatDetection           63 AnatomyTempDetect      82 ShopTruckDetect
 *   26 KuTrack          45 SmokingDetect           64 WeatherMonitor         83 CustomerFlow
 *   27 SCR              46 WaterMonitor            65 ElevatorAccessControl  84 Cluster
 *   28 StereoVision     47 GenerateGraphDetection  66 BreakRuleBuilding      85 GasColor */
#ifndef DEVCODEC_EVENT_COMMON_H
#define DEVCODEC_EVENT_COMMON_H

#include <devcodec/common.h>

#pragma pack(push, 4)

/* The second head of newer events, between nAction and stuUTC. */
typedef struct EventInfoExtension {
    int32_t bRealUTC; /* stuRealUTC was given */
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    int32_t bIsEventsTypeValid;
    uint32_t szEventsType; /* a number all the same */
    int32_t nTransferMode; /* set where pstuExtension leads; in stuExtension always 0 */
    DateTimeUtc64 stuRealUTC64;
    uint8_t byReserved2[968];
} EventInfoExtension;
DEVCODEC_LAYOUT(EventInfoExtension, 1064, stuRealUTC64, 56);

typedef struct EventResolution {
    uint16_t nWidth;
    uint16_t nHeight;
} EventResolution;
DEVCODEC_LAYOUT(EventResolution, 4, nHeight, 2);

/* The group of pictures that an event belongs to. */
typedef struct EventFileInfo {
    uint8_t byCountInGroup;
    uint8_t byIndexInGroup;
    uint8_t byFileTag; /* 1 ATMBeforePaste, 2 ATMAfterPaste */
    uint8_t byPictureType;
    DateTimeUtc stuFileTime;
    uint32_t nGroupID;
} EventFileInfo;
DEVCODEC_LAYOUT(EventFileInfo, 44, nGroupID, 40);

/* One picture of an event, in the attachment or on the device. nTypeIndex says what it shows: 0 unknown,
 * 1 SceneImage, 2 GlobalScene, 3 ThumImage, 4 FaceSceneImage, 5 FaceImage, 6 HumanImage,
 * 7 AlongWithFaceHumanImage, 8 AlongWithFaceHumanSceneImage, 9 ParkingImage, 10 BinarizedPlate,
 * 11 DepositImageInfo, 12 ImageInfo, 13 Plate, 14 VehicleBody, 15 DriverFace, 16 CodriverFace,
 * 17 NonMotorFace, 18 NonMotorBody, 19 Feature, 20 HeatMap. */
typedef struct EventImageItem {
    uint32_t nTypeIndex;
    uint32_t nOffset;
    uint32_t nLength;
    uint32_t nReserved;
    char szPath[256];
} EventImageItem;
DEVCODEC_LAYOUT(EventImageItem, 272, szPath, 16);

typedef struct NET_IMAGE_INFO_EX3 {
    uint32_t nTypeIndex; /* as in EventImageItem */
    uint32_t nOffset;
    uint32_t nLength;
    int32_t nEncryptFlag;
    char szPath[256];
    char szEncryptKey[128];
    char szEncryptLKey[256];
    uint32_t nWidth;
    uint32_t nHeight;
    char szUploadFilePath[260];
    uint8_t byReserved[500];
} NET_IMAGE_INFO_EX3;
DEVCODEC_LAYOUT(NET_IMAGE_INFO_EX3, 1424, szUploadFilePath, 664);

/* A video that belongs to an event besides its own. */
typedef struct EventRelatingVideo {
    char szVideoPath[256];
    uint8_t byReserved[128];
} EventRelatingVideo;
DEVCODEC_LAYOUT(EventRelatingVideo, 384, szVideoPath, 0);

/* The way of an object through the picture. */
typedef struct TrackPoints {
    uint32_t nPointNum;
    Point stuPoints[20];
} TrackPoints;
DEVCODEC_LAYOUT(TrackPoints, 84, stuPoints, 4);

/* Where the camera stood: each is degrees, minutes and seconds. */
typedef struct EventPosition {
    double dbLongitude[3];
    double dbLatitude[3];
} EventPosition;
DEVCODEC_LAYOUT(EventPosition, 48, dbLatitude, 24);

/* A card that was read at a lane or a gate. */
typedef struct EventCardInfo {
    char szCardNumber[36];
    uint8_t byReserved[32];
} EventCardInfo;
DEVCODEC_LAYOUT(EventCardInfo, 68, szCardNumber, 0);

/* A person that was counted in an area. */
typedef struct EventManInfo {
    Rect stuBoundingBox;
    int32_t nStature;
    uint8_t byReserved[128];
} EventManInfo;
DEVCODEC_LAYOUT(EventManInfo, 148, nStature, 16);

/* What the devices of a project add to a few events, and what the notification says of the camera. */
typedef struct ZUPKInfo {
    int32_t nEventType; /* the project's number for the event: 100 leaving a post, 120 crossing a region */
    int32_t nCount;     /* people in the picture, or things that cover it */
    char szExtraInfo[256];
    char szCameraChannelId[64];
    char szCameraDeviceId[64];
    uint8_t byReserved1[128];
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
    char szCameraID[64];
    int32_t nThreshold;
    uint8_t byReserved2[2044];
} ZUPKInfo;
DEVCODEC_LAYOUT(ZUPKInfo, 3120, nThreshold, 1072);

#pragma pack(pop)

#endif
