// Fire and smoke, objects in the lanes and passages of fire engines, and people who leave an area.

#include "protocol/convert/gps_status.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/fire_control.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readFireControl(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    if constexpr (requires { e.szPresetName; }) {
        if (e.nPresetID == 0) text::copy("", e.szPresetName); // of no preset
    }
    if constexpr (requires { e.nCount; }) e.nCount = data["Count"];
    if constexpr (requires { e.stuDetectRegion; })
        e.nDetectRegionNum = readList<ParsePoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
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
    readGroup(ctx, e);
    readUsual(ctx, data, e);
    e.emMoveState = TextToEnum(data["MoveState"], moveNames);
    e.emOilCapState = TextToEnum(data["OilCapState"], oilCapNames);
    e.bMisReport = data["MisReport"].flag();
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
    event<fillFireLane>(0x324),
    event<readUsual<DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO>>(0x491),
    event<fillFlame<DEV_EVENT_FLAME_EXTINGUISH_INFO>>(0x4b3),
    event<fillFlame<DEV_EVENT_FLAME_OVER_SIZE_INFO>>(0x4b4),
    event<fillFlame<DEV_EVENT_FLAME_UNDER_SIZE_INFO>>(0x4b5),
    event<fillBurning>(0x4df),
    event<fillFire>(0x1000001),
    event<readFireControl<DEV_EVENT_HYSMOG_DETECTION_INFO>>(0x1000002),
    event<fillInFirePassage>(0x1000003),
    event<fillOutFirePassage>(0x1000004),
    event<fillManLeaving>(0x1000005),
};

} // namespace

extern const EventFamily fireControl = {rows};

} // namespace devcodec
