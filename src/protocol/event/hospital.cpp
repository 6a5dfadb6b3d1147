// What cameras watch in the wards of a hospital, and what patients think of it.

#include "protocol/convert/access.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/hospital.h>

namespace devcodec {

namespace {

void fillTalk(EventContext& ctx, json::Value data, NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO& e) {
    e.stuUTC = MakeDateTimeUtc(data["UTC"].u32());
    data["CitizenName"].text(e.szCitizenName);
    data["CitizenIDNo"].text(e.szCitizenIDNo);
    data["PatientIdentity"].text(e.szPatientIdentity);
    e.nMode = data["Mode"];
    e.nStatus = data["Status"];
    e.nCardType = data["CardType"];
    e.nImageInfoNum = readList<ParseAccessPassImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
}

void readInfusion(json::Value object, InfusionObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.nRelativeID = object["RelativeID"];
    object["ObjectType"].text(r.szObjectType);
    object["Category"].text(r.szCategory);
    r.nCategoryType = object["CategoryType"];
    r.nRemainPercent = object["RemainPercent"];
    ParseShortArray4(object["BoundingBox"], r.stuBoundingBox);
    r.nImageIndexInData = indexInData(object["Image"]);
}

void fillInfusion(EventContext& ctx, json::Value data, DEV_EVENT_INFUSION_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<readInfusion>(data["Objects"], ctx.heap, e.stuObjects);
}

void readAppraisal(json::Value item, HospitalAppraisal& r) noexcept {
    item["AppraiseID"].text(r.szAppraiseID);
    item["AppraiseQuestion"].text(r.szAppraiseQuestion);
    r.nTotalScore = item["TotalScore"];
    r.nEvaluationScore = item["EvaluationScore"];
}

void fillAppraisals(EventContext& ctx, json::Value data, DEV_EVENT_HOSPITAL_APPRAISE_INFO& e) {
    e.nStatus = plusOne<std::int32_t>(data["Status"]);
    data["DevID"].text(e.szDevID);
    data["AppraiseRequestID"].text(e.szAppraiseRequestID);
    e.stuAppraiseUTC = MakeDateTime(data["AppraiseUTC"].u32());
    e.stuDeliveryUTC = MakeDateTime(data["DeliveryUTC"].u32());
    data["TemplateID"].text(e.szTemplateID);
    e.nAppraiseNum = readList<readAppraisal>(data["AppraiseLists"], ctx.heap, e.stuAppraiseLists);
}

const EventRow rows[] = {
    event<fillTalk>("HospitalTalkControl"),
    event<fillAppraisals>("HospitalAppraise"),
    event<fillInfusion>("InfusionDetection"),
};

} // namespace

extern const EventFamily hospital = {rows};

} // namespace devcodec
