/* What cameras watch in the wards of a hospital, and what patients think of it.
 *
 *   0x452  HospitalTalkControl  NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO
 *   0x483  HospitalAppraise     DEV_EVENT_HOSPITAL_APPRAISE_INFO
 *   0x4bd  InfusionDetection    DEV_EVENT_INFUSION_DETECTION_INFO */
#ifndef DEVCODEC_EVENT_HOSPITAL_H
#define DEVCODEC_EVENT_HOSPITAL_H

#include <devcodec/access.h>
#include <devcodec/event/common.h>

#pragma pack(push, 4)

/* Somebody wants to talk to a patient. The numbers are the device's own. */
typedef struct NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    char szCitizenName[128];
    char szCitizenIDNo[20];
    char szPatientIdentity[20];
    uint32_t nMode;
    uint32_t nStatus;
    uint32_t nCardType;
    uint32_t nImageInfoNum;
    AccessPassImage stuImageInfo[6];
    uint8_t byReserved[1028];
} NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO;
DEVCODEC_LAYOUT(NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO, 2800, stuImageInfo, 1292);

/* A bag or a bottle, and how much of it is left. */
typedef struct InfusionObject {
    uint32_t nObjectID;
    uint32_t nRelativeID;
    char szObjectType[32];
    char szCategory[32];
    int32_t nCategoryType;
    int32_t nRemainPercent;
    ShortRect stuBoundingBox;
    int32_t nImageIndexInData;
    uint8_t byReserved[124];
} InfusionObject;
DEVCODEC_LAYOUT(InfusionObject, 216, nImageIndexInData, 88);

typedef struct DEV_EVENT_INFUSION_DETECTION_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nEventID;
    char szName[128];
    char szClass[128];
    double dbPTS;
    int32_t nRuleID;
    int32_t nObjectNum;
    InfusionObject stuObjects[32];
    NET_IMAGE_INFO_EX3* pstuImageInfo;
    int32_t nImageInfoNum;
    uint8_t byReserved[1020];
} DEV_EVENT_INFUSION_DETECTION_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_INFUSION_DETECTION_INFO, 9328, nImageInfoNum, 8304);

/* A question that a patient answered. */
typedef struct HospitalAppraisal {
    char szAppraiseID[64];
    char szAppraiseQuestion[512];
    int32_t nTotalScore;
    int32_t nEvaluationScore;
    uint8_t byReserved[64];
} HospitalAppraisal;
DEVCODEC_LAYOUT(HospitalAppraisal, 648, nEvaluationScore, 580);

typedef struct DEV_EVENT_HOSPITAL_APPRAISE_INFO {
    int32_t nChannelID;
    int32_t nAction;
    EventInfoExtension stuExtension;
    DateTimeUtc stuUTC;
    int32_t nStatus; /* one more than the number that the device sends; 0 when it sends none */
    char szDevID[64];
    char szAppraiseRequestID[128];
    DateTime stuAppraiseUTC;
    DateTime stuDeliveryUTC;
    char szTemplateID[128];
    int32_t nAppraiseNum;
    HospitalAppraisal stuAppraiseLists[32];
    uint8_t byReserved[1020];
} DEV_EVENT_HOSPITAL_APPRAISE_INFO;
DEVCODEC_LAYOUT(DEV_EVENT_HOSPITAL_APPRAISE_INFO, 23240, stuAppraiseLists, 1484);

#pragma pack(pop)

#endif
