// What cameras watch in the wards of a hospital.

#include "protocol/event/blocks.h"

#include <devcodec/event/hospital.h>

namespace devcodec {

namespace {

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

const EventRow rows[] = {
    event<fillInfusion>(0x4bd),
};

} // namespace

extern const EventFamily hospital = {rows};

} // namespace devcodec
