// Waste: what lies in the streets, the dustbins it belongs in, and how people bring it there.

#include "protocol/convert/rule_words.h"
#include "protocol/event/city.h"

#include <devcodec/event/waste.h>

namespace devcodec {

namespace {

void fillDumped(EventContext& ctx, json::Value data, DEV_EVENT_WASTE_DUMPED_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ExactPoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
}

void fillExposure(EventContext& ctx, json::Value data, DEV_EVENT_GARBAGE_EXPOSURE_INFO& e) {
    fillCity(ctx, data, e);
    readObjectsEx2(ctx, data, e);
}

void fillOverflow(EventContext& ctx, json::Value data, DEV_EVENT_DUSTBIN_OVERFLOW_INFO& e) {
    fillCity(ctx, data, e);
    e.nRuleID = data["RuleId"];
}

void fillUncovered(EventContext& ctx, json::Value data, DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
}

void fillNotPutBack(EventContext& ctx, json::Value data, DEV_EVENT_DUSTBIN_RETREAT_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nPictureType = data["PictureType"];
    e.nAlarmType = data["AlarmType"];
}

const EventRow rows[] = {
    event<fillDumped>("WasteDumped"),
    event<fillExposure>("GarbageExposure"),
    event<fillOverflow>("DustbinOverflow"),
    event<fillUncovered>("TrashWithoutCoverDetection"),
    event<readPlaced<ExactPoint, DEV_EVENT_DUSTBIN_DETECTION_INFO>>("DustbinDetection"),
    event<fillNotPutBack>("DustbinRetreat"),
    event<readPlaced<ExactPoint, DEV_EVENT_WASTE_MIXED_INVEST_INFO>>("WasteMixedInvest"),
    event<readPlaced<ExactPoint, DEV_EVENT_UNBROKEN_TRASH_BAG_INFO>>("UnbrokenTrashBag"),
    event<readPlaced<ExactPoint, DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>>("PersonCarryTrashBag"),
    event<readPlaced<LoosePointUnsigned, NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO>>("GarbagePlasticbag"),
};

} // namespace

extern const EventFamily waste = {rows};

} // namespace devcodec
