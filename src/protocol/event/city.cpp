// Events of city management: waste, street vending, goods and advertising before shops.

#include "protocol/event/blocks.h"
#include "protocol/event/families.h"

#include <devcodec/event/city.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readCity(EventContext& ctx, json::Value data, Event& e) {
    readGroup(ctx, e);
    e.emClass = ParseSceneClass(data["Class"]);
    e.nPresetID = data["PresetID"];
    data["PresetName"].text(e.szPresetName);
    if constexpr (requires { e.stuObjects; })
        e.nObjectNum = readList<ParseMsgObject>(data["Objects"], ctx.heap, e.stuObjects);
    if constexpr (requires { e.nViolationDuration; }) e.nViolationDuration = data["ViolationDuration"];
    if constexpr (requires { e.szSourceID; }) data["SourceID"].text(e.szSourceID);
    if constexpr (requires { e.szShopAddress; }) data["ShopAddress"].text(e.szShopAddress);
    readScenePictures(ctx, e);
    if constexpr (requires { e.nVehicleSpeed; }) {
        e.nVehicleSpeed = data["VehicleSpeed"];
        e.dbHeadingAngle = data["HeadingAngle"];
    }
    if constexpr (requires { e.stuPosition; }) readPosition(data, e.stuPosition);
    if constexpr (requires { e.nSecondEvaluation; }) e.nSecondEvaluation = data["SecondEvaluation"];
}

// Seven events, whose structures differ in little but their order.
template <class Event>
void fillCity(EventContext& ctx, json::Value data, Event& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readList<ParsePoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillGarbageExposure(EventContext& ctx, json::Value data, DEV_EVENT_GARBAGE_EXPOSURE_INFO& e) {
    fillCity(ctx, data, e);
    e.bMisReport = data["MisReport"].flag();
    // Of nObjectNum too, but null when there is no memory for them.
    int extended = 0;
    e.pstuObjectsEx2 = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, extended, e.nObjectNum);
}

void fillDustbinOverflow(EventContext& ctx, json::Value data, DEV_EVENT_DUSTBIN_OVERFLOW_INFO& e) {
    fillCity(ctx, data, e);
    e.nRuleID = data["RuleId"];
    data["RuleName"].text(e.szRuleName);
}

void fillShopPresence(EventContext& ctx, json::Value data, DEV_EVENT_SHOP_PRESENCE_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ParsePoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
    // A single object is in the list as well, and the first of a list stands alone as well.
    const json::Value object = data["Object"];
    readSent<ParseMsgObject>(object, ctx.heap, e.stuObject);
    if (object.isNull()) {
        e.stuObject = e.stuObjects[0];
    } else if (data["Objects"].isNull()) {
        e.stuObjects[0] = e.stuObject;
        e.nObjectNum = 1;
    }
}

void fillWasteDumped(EventContext& ctx, json::Value data, DEV_EVENT_WASTE_DUMPED_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ParsePoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
    readSent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
}

void fillFlowBusiness(EventContext& ctx, json::Value data, DEV_EVENT_FLOW_BUSINESS_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
}

void fillMaterialsStay(EventContext& ctx, json::Value data, DEV_EVENT_MATERIALS_STAY_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
}

void fillCityNonMotorParking(EventContext& ctx, json::Value data, DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
    e.nAlarmNum = data["AlarmNum"];
    e.nNoMotorNum = data["NoMotorNum"];
}

const EventRow rows[] = {
    event<fillShopPresence>(0x246),
    event<fillWasteDumped>(0x247),
    event<fillFlowBusiness>(0x24e),
    event<fillCityNonMotorParking>(0x250),
    event<fillMaterialsStay>(0x253),
    event<fillCity<DEV_EVENT_HOLD_UMBRELLA_INFO>>(0x25e),
    event<fillGarbageExposure>(0x25f),
    event<fillDustbinOverflow>(0x260),
    event<fillCity<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>>(0x261),
    event<fillCity<DEV_EVENT_STREET_SUNCURE_INFO>>(0x347),
    event<fillCity<DEV_EVENT_OUTDOOR_AD_INFO>>(0x348),
    event<fillCity<DEV_EVENT_HUDDLE_MATERIAL_INFO>>(0x349),
};

} // namespace

const EventFamily city = {rows};

} // namespace devcodec
