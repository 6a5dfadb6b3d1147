/* Drivers, as a camera in their vehicle sees them: who they are, whether they are tired or distracted, wear a
 * belt and hold the wheel.
 *
 *   0x207  TiredPhysiological              DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO
 *   0x20a  TrafficDriverLowerHead          DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO
 *   0x20b  TrafficDriverLookAround         DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO
 *   0x20c  TrafficDriverLeavePost          DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO
 *   0x210  TrafficDriverYawn               DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO
 *   0x26c  TrafficDriverAbnormal           DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO
 *   0x26d  TrafficDriverChange             DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO
 *   0x275  InfraredBlock                   DEV_EVENT_INFRARED_BLOCK_INFO
 *   0x343  HandsOffSteeringWheelDetection  DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO
 *   0x400  TrafficDriverNobelt             DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO
 *   0x43b  TrafficDriverIdentified         DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO
 *   0x448  DriverMismatchCertificate       NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO
 *   0x449  DriverMismatchVehicle           NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO
 *   0x44a  CertificateMismatchVehicle      NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO */
#ifndef DEVCODEC_EVENT_DRIVER_H
#define DEVCODEC_EVENT_DRIVER_H

#include <devcodec/event/common.h>
#include <devcodec/gps_status.h>
#include <devcodec/scene.h>

#pragma pack(push, 4)

typedef struct DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    int32_t nAction;
    uint8_t byReserved2[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byReserved3[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved4[724];
} DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO, 8144, nImageInfoNum, 7416);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO {
    int32_t nChannelID;
    char szName[128];
    uint8_t byReserved1[4];
    double dbPTS;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[724];
} DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO, 8136, nImageInfoNum, 7408);
typedef DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO;
typedef DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO;
typedef DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO;
typedef DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO DEV_EVENT_INFRARED_BLOCK_INFO;

typedef struct DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    NET_GPS_STATUS_INFO stuGPS;
    DateTimeUtc stuUTC;
    char szVideoPath[256];
    char szDriverID[32];
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved2[724];
} DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO, 1848, nImageInfoNum, 1120);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    DateTimeUtc stuUTC;
    char szDriverID[32];
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    char szVideoPath[256];
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    uint8_t byReserved2[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved3[756];
} DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO, 8168, nImageInfoNum, 7408);

typedef struct DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    char szClass[16];
    double dbPTS;
    DateTimeUtc stuUTC;
    uint32_t nUTCMS;
    int32_t nEventID;
    uint32_t nHandsOffState;
    uint32_t nAlarmFlag;
    uint32_t nReportFlag;
    uint32_t nPhoneAlarmFlag;
    uint32_t nPhoneReportFlag;
    uint32_t nNobeltFlag;
    uint32_t nNobeltReportFlag;
    uint32_t nPhoneLocalFlag;
    SCENE_IMAGE_INFO_EX stuImage;
    SCENE_IMAGE_INFO_EX stuOtherImages[16];
    int32_t nOtherImageNum;
    int32_t nRelatingVideoNum;
    EventRelatingVideo stuRelatingVideos[16];
    char szVideoPath[256];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO* pstuGPS; /* all zero when the device sends none */
    uint8_t byReserved2[744];
} DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO, 20808, pstuGPS, 20056);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    NET_GPS_STATUS_INFO stuGPS;
    DateTimeUtc stuUTC;
    char szPrevDriverID[32];
    char szCurDriverID[32];
    char szVideoPath[256];
    uint8_t byReserved1[4];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved2[756];
} DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO, 1912, nImageInfoNum, 1152);

typedef struct DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO {
    int32_t nChannelID;
    int32_t nAction;
    char szName[128];
    double dbPTS;
    int32_t nEventID;
    DateTimeUtc stuUTC;
    int32_t bRealUTC;
    uint8_t byReserved1[4];
    DateTimeUtc stuRealUTC;
    uint8_t byReserved2[1020];
    uint32_t nUTCMS;
    uint32_t dwSnapFlags;
    NET_GPS_STATUS_INFO stuGPS;
    char szDriverID[32];
    uint8_t byReserved3[1024];
} DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO, 3088, szDriverID, 2032);

/* Whom the face, the card and the vehicle belong to, where two of them don't agree. */
typedef struct MismatchDriverInfo {
    char szFaceID[32];
    char szOrganization[32];
    uint8_t byReserved[256];
} MismatchDriverInfo;
DEVCODEC_LAYOUT(MismatchDriverInfo, 320, szOrganization, 32);

typedef struct MismatchCardInfo {
    char szCardID[32];
    char szOrganization[32];
    uint8_t byReserved[256];
} MismatchCardInfo;
DEVCODEC_LAYOUT(MismatchCardInfo, 320, szOrganization, 32);

typedef struct MismatchVehicleInfo {
    char szOrganization[32];
    uint8_t byReserved[256];
} MismatchVehicleInfo;
DEVCODEC_LAYOUT(MismatchVehicleInfo, 288, szOrganization, 0);

typedef struct NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    MismatchDriverInfo stuDriverInfo;
    MismatchCardInfo stuCardInfo;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO, 3552, stuCardInfo, 2208);

typedef struct NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    MismatchDriverInfo stuDriverInfo;
    MismatchVehicleInfo stuVehicleInfo;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO, 3520, stuVehicleInfo, 2208);

typedef struct NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    uint8_t byReserved1[4];
    NET_GPS_STATUS_INFO stuGPS;
    MismatchCardInfo stuCardInfo;
    MismatchVehicleInfo stuVehicleInfo;
    uint8_t byReserved2[1024];
} NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO, 3520, stuVehicleInfo, 2208);

#pragma pack(pop)

#endif
