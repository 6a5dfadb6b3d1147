// Fire, sparks and smoke, objects in the lanes and passages of fire engines, and people who leave an area.

#include "protocol/convert/gps_status.h"
#include "protocol/convert/rule_words.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/fire_control.h>

namespace devcodec {

namespace {

constexpr std::string_view smokeColorNames[] = {"", "White", "Black", "Red", "Yellow", "Other"};
constexpr std::string_view pictureNames[] = {"", "None", "Overview", "Detail"};

// What cameras see burn.
template <class Event>
void readBurning(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nSequence = GetJsonIntInRange(data["Sequence"], 0, 1, -1);
}

void fillFireDetection(EventContext& ctx, json::Value data, DEV_EVENT_FIRE_INFO& e) {
    readBurning(ctx, data, e);
    const json::Value position = data["Position"];
    e.bPosition = position.present();
    ReadIntArray3(position, e.nPosition);
    e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(data["Object"], ctx.heap);
}

void fillSmokeDetection(EventContext& ctx, json::Value data, DEV_EVENT_SMOKE_INFO& e) {
    readBurning(ctx, data, e);
    const json::Value position = data["Position"];
    // Some devices spell it so.
    ParseIntArray3(position.present() ? position : data["Postion"], e.nPosition);
    ParseGpsPositionSigned(data["GPS"], e.stuGPS);
    readGps(data, e.stuCustomGPS);
    e.nSmokeColorNum = readList(data["SmokeColor"], e.emSmokeColors, smokeColorNames);
    e.nPicturesLength = ctx.source.pictures->nLength;
}

void readFirePoint(json::Value fire, NET_FIREWARNING_INFO& r) noexcept {
    r.nPresetId = fire["PresetId"];
    ParseRect(fire["BoundingBox"], r.stuBoundingBox);
    r.emTemperatureUnit = TextToEnum(fire["TemperatureUnit"], TemperatureUnitNames);
    r.fTemperature = fire["Temperature"];
    r.nDistance = fire["Distance"];
    const json::Value gps = fire["GPS"];
    r.nLongitude = gps["Longitude"];
    r.nLatitude = gps["Latitude"];
    r.fAltitude = gps["Altitude"];
    r.dbAltitude = gps["Altitude"];
    ReadIntArray3(fire["Postion"], r.nPosition); // spelled so by devices
    r.nThermoHFOV = fire["ThermoHFOV"];
    r.nThermoVFOV = fire["ThermoVFOV"];
    r.nFSID = fire["FSID"];
    ParseGpsPosition(fire["FiringGPS"], r.stuFiringGPS);
    r.emFireType = GetJsonIntInRange(fire["FireType"], 0, 2, -1);
    r.nRawId = fire["RawId"];
}

void fillFireWarning(EventContext& ctx, json::Value data, DEV_EVENT_FIRE_WARNING_INFO& e) {
    e.nFSID = data["FSID"];
    e.emPicType = TextToEnum(data["PicType"], pictureNames);
    e.bIsLeaveFireDetect = data["IsLeaveFireDetect"].flag();
    e.pstuInfo = makeList<readFirePoint>(data["Info"], ctx.heap, e.nInfoNum);
}

// What the events of fire engines' ways share; the structure tells which of it an event has.
template <class Event>
void readFireControl(EventContext& ctx, json::Value data, Event& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    if constexpr (requires { e.szPresetName; }) {
        if (e.nPresetID == 0) text::copy("", e.szPresetName); // of no preset
    }
    if constexpr (requires { e.nCount; }) e.nCount = data["Count"];
}

void fillFire(EventContext& ctx, json::Value data, DEV_EVENT_HYFIRE_DETECTION_INFO& e) {
    readFireControl(ctx, data, e);
    ParseIntArray3(data["PtzPosition"], e.nPtzPosition);
    ParseFloatArray2(data["Distance"], e.fDistance);
}

void fillInFirePassage(EventContext& ctx, json::Value data, DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO& e) {
    readFireControl(ctx, data, e);
    e.emLevel = GetJsonIntInRange(data["Level"], 0, 2, -1);
}

void fillOutFirePassage(EventContext& ctx, json::Value data, DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO& e) {
    readFireControl(ctx, data, e);
    e.nAlarmNum = data["AlarmNum"];
    e.emPreAlarm = GetJsonIntInRange(data["PreAlarm"], 0, 1, -1);
    e.nParkingDuration = data["ParkingDuration"];
    ParseIntArray3(data["Position"], e.nPosition);
}

void fillManLeaving(EventContext& ctx, json::Value data, DEV_EVENT_MAN_LEAVING_DETECTION_INFO& e) {
    readFireControl(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.nDetectType = data["DetectType"];
    e.nPrevNumber = data["PrevNumber"];
    e.nCurrentNumber = data["CurrentNumber"];
    e.nManNum = readList<readMan>(data["ManList"], ctx.heap, e.stuManList);
}

constexpr std::string_view moveNames[] = {"", "Enter", "Leave"};
constexpr std::string_view oilCapNames[] = {"", "Open", "Close"};

void fillFireLane(EventContext& ctx, json::Value data, DEV_EVENT_FIRE_LANE_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    e.emMoveState = TextToEnum(data["MoveState"], moveNames);
    e.emOilCapState = TextToEnum(data["OilCapState"], oilCapNames);
}

// Doors and extinguishers number scenes as rules do.
template <class Event>
void readEquipment(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
}

void fillDoor(EventContext& ctx, json::Value data, DEV_EVENT_FIRE_DOOR_DETECTION_INFO& e) {
    readEquipment(ctx, data, e);
    e.emFireDoorStatus = GetJsonIntInRange(data["FireDoorStatus"], 1, 2, 0);
}

// clang-format off
constexpr std::string_view equipmentNames[] = {
    "", "ExtinguisherGeneral", "ExtinguisherHandpush", "SignboardGeneral", "SignboardStaticEletricity",
    "SignboardOilCap", "RoadCone", "CoverPlate", "OilCapOpen", "OilCapClose", "Motor"};
// clang-format on

void readCategory(json::Value category, FireExtinguisherCategory& r) noexcept {
    r.emCategory = TextToEnum(category["Category"], equipmentNames);
    r.nNum = category["Num"];
}

void fillExtinguisher(EventContext& ctx, json::Value data, DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO& e) {
    readEquipment(ctx, data, e);
    const json::Value info = data["ObjectInfo"];
    e.nAlertNum = info["AlertNum"];
    e.nCategoryNum = readList<readCategory>(info["CategoryInfo"], ctx.heap, e.stuCategories);
}

template <class Event>
void fillFlame(EventContext&, json::Value data, Event& e) {
    data["Name"].text(e.szEventName);
    e.nPresetId = data["PresetId"];
    e.nObjectId = data["ObjectId"];
    ParseGpsPosition(data["GPS"], e.stuGPS);
    ReadIntArray3(data["Position"], e.nPosition);
    e.nThermoHFOV = data["ThermoHFOV"];
    e.nThermoVFOV = data["ThermoVFOV"];
    data["LocaleTime"].text(e.szLocaleTime);
    if constexpr (requires { e.fTemperature; }) {
        ParseShortRect(data["BoundingBox"], e.stuBoundingBox);
        e.fTemperature = data["Temperature"];
    }
}

void fillBurning(EventContext&, json::Value data, DEV_EVENT_BURNING_WARNING_INFO& e) {
    e.nPositionNum = readList(data["Position"], e.nPosition);
}

const EventRow rows[] = {
    event<fillFireDetection>("FireDetection"),
    event<fillSmokeDetection>("SmokeDetection"),
    event<readUsual<DEV_EVENT_ELECTROSPARK_INFO>>("ElectroSparkDetection"),
    event<fillFireWarning>("FireWarning"),
    event<fillFireLane>("FireLaneDetection"),
    event<fillDoor>("FireDoorDetection"),
    event<fillExtinguisher>("FireExtinguisherDetection"),
    event<readUsual<DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO>>("FireAwayFromManDetection"),
    event<fillFlame<DEV_EVENT_FLAME_EXTINGUISH_INFO>>("FlameExtinguish"),
    event<fillFlame<DEV_EVENT_FLAME_OVER_SIZE_INFO>>("FlameOverSize"),
    event<fillFlame<DEV_EVENT_FLAME_UNDER_SIZE_INFO>>("FlameUnderSize"),
    event<fillBurning>("BurningWarning"),
    event<fillFire>("HYFireDetection"),
    event<readFireControl<DEV_EVENT_HYSMOG_DETECTION_INFO>>("HYSmogDetection"),
    event<fillInFirePassage>("InFirePassageDetection"),
    event<fillOutFirePassage>("OutFirePassageDetection"),
    event<fillManLeaving>("ManLeavingDetection"),
};

} // namespace

extern const EventFamily fireControl = {rows};

} // namespace devcodec
