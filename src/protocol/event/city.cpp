// Events of city management: waste, street vending, goods and advertising before shops.

#include "protocol/event/blocks.h"

#include <devcodec/event/city.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readCity(EventContext& ctx, json::Value data, Event& e) {
    readGroup(ctx, e);
    readUsual(ctx, data, e);
    if constexpr (requires { e.szShopAddress; }) data["ShopAddress"].text(e.szShopAddress);
    if constexpr (requires { e.nVehicleSpeed; }) {
        e.nVehicleSpeed = data["VehicleSpeed"];
        e.dbHeadingAngle = data["HeadingAngle"];
    }
    if constexpr (requires { e.stuPosition; }) readPosition(data, e.stuPosition);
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
}

void fillShopPresence(EventContext& ctx, json::Value data, DEV_EVENT_SHOP_PRESENCE_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ParsePoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
    pairObjects(data, e);
}

void fillWasteDumped(EventContext& ctx, json::Value data, DEV_EVENT_WASTE_DUMPED_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ParsePoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
}

void fillCityNonMotorParking(EventContext& ctx, json::Value data, DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO& e) {
    readCity(ctx, data, e);
    e.nAlarmNum = data["AlarmNum"];
    e.nNoMotorNum = data["NoMotorNum"];
}

void fillBanner(EventContext& ctx, json::Value data, DEV_EVENT_BANNER_DETECTION_INFO& e) {
    readGroup<std::int32_t>(ctx, e);
    readUsual(ctx, data, e);
    e.nCount = wholeNumber(data["Count"]);
    e.nPresetID = wholeNumber(data["PresetID"]);
    data["Extension"]["EventLongID"].text(e.szEventLongID);
}

void fillTrashBag(EventContext& ctx, json::Value data, DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO& e) {
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ParsePoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillPlasticBag(EventContext& ctx, json::Value data, NET_DEV_EVENT_GARBAGE_PLASTICBAG_INFO& e) {
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ReadPointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillAdvertisingBoard(EventContext& ctx, json::Value data, DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nCount = data["Count"];
}

const EventRow rows[] = {
    event<fillBanner>(0x23b),
    event<fillShopPresence>(0x246),
    event<fillWasteDumped>(0x247),
    event<readCity<DEV_EVENT_FLOW_BUSINESS_INFO>>(0x24e),
    event<fillCityNonMotorParking>(0x250),
    event<readCity<DEV_EVENT_MATERIALS_STAY_INFO>>(0x253),
    event<fillCity<DEV_EVENT_HOLD_UMBRELLA_INFO>>(0x25e),
    event<fillGarbageExposure>(0x25f),
    event<fillDustbinOverflow>(0x260),
    event<fillCity<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>>(0x261),
    event<fillCity<DEV_EVENT_STREET_SUNCURE_INFO>>(0x347),
    event<fillCity<DEV_EVENT_OUTDOOR_AD_INFO>>(0x348),
    event<fillCity<DEV_EVENT_HUDDLE_MATERIAL_INFO>>(0x349),
    event<fillTrashBag>(0x427),
    event<fillPlasticBag>(0x459),
    event<fillAdvertisingBoard>(0x48e),
};

} // namespace

extern const EventFamily city = {rows};

} // namespace devcodec
