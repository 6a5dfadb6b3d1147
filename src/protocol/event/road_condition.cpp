// The state of a road: its surface and fittings, what floods or buries it, and the weather.

#include "protocol/event/blocks.h"

#include <devcodec/event/road_condition.h>

namespace devcodec {

namespace {

void fillSurface(EventContext& ctx, json::Value data, DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseGpsStatus>(data["GPS"], ctx.heap, e.stuGPS);
    e.emRoadLevel = GetJsonIntInRange(data["RoadLevel"], 0, 6, -1);
    e.fDamageArea = data["DamageArea"];
    e.fDamageLength = data["DamageLength"];
    e.nPileID = data["PileID"];
    e.nPileDistance = data["PileDistance"];
    data["PileName"].text(e.szPileName);
    data["LineName"].text(e.szLineName);
    data["RoadAttribute"].text(e.szRoadAttribute);
}

void readDamageSize(json::Value object, RoadDamageSize& r) noexcept {
    r.nObjectID = object["ObjectID"];
    const json::Value size = object["CalibrateResult"];
    r.fArea = size["Area"];
    r.fHeight = size["Height"];
    r.fWidth = size["Width"];
}

void fillDamage(EventContext& ctx, json::Value data, DEV_EVENT_ROAD_DAMAGE_INFO& e) {
    constexpr std::size_t most = 64;
    readUsual(ctx, data, e);
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum, most);
    e.pstuCalibrateObjects =
        makeList<readDamageSize>(data["CalibrateObjects"], ctx.heap, e.nCalibrateObjectNum, most);
}

void fillWaterlogged(EventContext& ctx, json::Value data, DEV_EVENT_WATERLOGGED_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nAlarmRatio = data["AlarmRatio"];
}

template <class Object>
void readDamage(json::Value object, Object& r) noexcept {
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    r.nObjectID = object["ObjectID"];
}

void fillFacilities(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<readDamage<NET_FACILITY_OBJECT_INFO>>(data["Objects"], ctx.heap, e.stuObjects);
    e.nPictureType = plusOne(data["PictureType"]);
}

void fillCollapse(EventContext& ctx, json::Value data, DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<readDamage<NET_COLLAPSE_OBJECT_INFO>>(data["Objects"], ctx.heap, e.stuObjects);
    e.nPictureType = numberOr<std::uint32_t>(data["PictureType"], -1);
}

void fillDisaster(EventContext& ctx, json::Value data, DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nDisasterRegionNum =
        readList<ExactPointUnsigned>(data["DisasterRegion"], ctx.heap, e.stuDisasterRegion);
    e.nPresetId = data["PresetId"];
    data["ObjectType"].text(e.szObjectType);
}

void fillManhole(EventContext& ctx, json::Value data, DEV_EVENT_MANHOLE_INFO& e) {
    readPlaced(ctx, data, e);
    e.nObjectImageIndexInData = indexInData(data["ObjectImage"]);
    e.nPictureType = data["PictureType"];
}

// Rain, snow and fog have the same structure.
void fillWeather(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
}

const EventRow rows[] = {
    event<fillSurface>("RoadConditionsDetection"),      event<fillDamage>("RoadDamage"),
    event<fillWaterlogged>("WaterloggedDetection"),     event<fillWeather>("TrafficRainDetection"),
    event<fillWeather>("TrafficSnowDetection"),         event<fillWeather>("TrafficFogDetection"),
    event<fillFacilities>("TrafficFacilitiesAbnormal"), event<fillCollapse>("RoadSurfaceCollapse"),
    event<fillDisaster>("HighwayDisasterDetection"),    event<fillManhole>("Manhole"),
};

} // namespace

extern const EventFamily roadCondition = {rows};

} // namespace devcodec
