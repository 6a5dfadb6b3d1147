// Events of city management: street vending, shops with their goods, signs and advertising, buildings that
// break the rules, and what is thrown out of them.

#include "protocol/event/city.h"

#include "protocol/convert/listed_object.h"
#include "protocol/convert/words.h"

#include <devcodec/event/city.h>

namespace devcodec {

namespace {

void fillShopPresence(EventContext& ctx, json::Value data, DEV_EVENT_SHOP_PRESENCE_INFO& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readTaken<ExactPoint>(data["DetectRegion"], e.stuDetectRegion);
    e.nLevel = data["Level"];
    pairObjects(data, e);
}

void fillCityNonMotorParking(EventContext& ctx, json::Value data, DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO& e) {
    readCity(ctx, data, e);
    e.nAlarmNum = data["AlarmNum"];
    e.nNoMotorNum = data["NoMotorNum"];
}

void fillBanner(EventContext& ctx, json::Value data, DEV_EVENT_BANNER_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    e.nCount = wholeNumber(data["Count"]);
    e.nPresetID = wholeNumber(data["PresetID"]);
}

// As the result of an analysis task, which has its group of pictures to itself.
void fillBannerResult(EventContext& ctx, json::Value data, DEV_EVENT_BANNER_DETECTION_INFO& e) {
    fillBanner(ctx, data, e);
    e.stuFileInfo.byCountInGroup = numberOr(data["CountInGroup"], 1);
    e.stuFileInfo.byPictureType = data["PictureType"];
    e.nDetectRegionNum = readList<ExactPoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void readTossed(json::Value object, HighTossObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emAction = TextToEnum(object["Action"], ObjectActionNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    r.nConfidence = object["Confidence"];
    r.emObjectType = TextToEnum(object["ObjectType"], ObjectTypeNames);
    LongPoint(object["Center"], r.stuCenter);
    ParseImageInfoWithPath(object["Image"], r.stuImage);
    ParseHighTossStartPoint(object["StartPoint"], r.stuStartPoint);
}

void fillHighToss(EventContext& ctx, json::Value data, DEV_EVENT_HIGH_TOSS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<readTossed>(data["Objects"], ctx.heap, e.stuObjects);
    ParseImageInfoWithPath(data["ImageInfo"], e.stuImageInfo);
    e.bIsGlobalScene = data["IsGlobalScene"].flag();
}

void fillBuilding(EventContext& ctx, json::Value data, DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value camera = data["CameraPtz"];
    ParseIntArray3(camera["Position"], e.nPosition);
    e.nAngelH = camera["AngelH"];
    e.nAngelV = camera["AngelV"];
    ParseIntArray4(data["BoundingBox"], e.stuBoundingBox);
    readObjectsEx2(ctx, data, e);
}

void fillAdvertisingBoard(EventContext& ctx, json::Value data, DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nCount = data["Count"];
}

const EventRow rows[] = {
    event<fillBanner>("BannerDetection"),
    event<fillShopPresence>("ShopPresence"),
    event<readCity<DEV_EVENT_FLOW_BUSINESS_INFO>>("FlowBusiness"),
    event<fillCityNonMotorParking>("CityNonMotorParking"),
    event<readCity<DEV_EVENT_MATERIALS_STAY_INFO>>("MaterialsStay"),
    event<fillCity<DEV_EVENT_HOLD_UMBRELLA_INFO>>("HoldUmbrella"),
    event<fillCity<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>>("DoorFrontDirty"),
    event<fillCity<DEV_EVENT_SHOP_WINDOW_POST_INFO>>("ShopWindowPost"),
    event<fillCity<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>>("ShopSignAbnormal"),
    event<fillHighToss>("HighTossDetection"),
    event<fillBuilding>("BreakRuleBuildingDetection"),
    event<fillCity<DEV_EVENT_STREET_SUNCURE_INFO>>("StreetSuncure"),
    event<fillCity<DEV_EVENT_OUTDOOR_AD_INFO>>("OutdoorAD"),
    event<fillCity<DEV_EVENT_HUDDLE_MATERIAL_INFO>>("HuddleMaterial"),
    event<fillAdvertisingBoard>("IllegalADBoardDetection"),
};
const EventRow taskRows[] = {event<fillBannerResult>("BannerDetection")};

} // namespace

extern const EventFamily city = {rows};
extern const EventFamily cityTasks = {taskRows};

} // namespace devcodec
