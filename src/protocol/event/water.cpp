// Rivers and other waters: their levels, speeds and colours, ships, what floats on them, is drained into them
// or lies on their banks, and who wades or fishes there.

#include "protocol/event/blocks.h"

#include <devcodec/event/water.h>

namespace devcodec {

namespace {

constexpr std::string_view sceneNames[] = {"", "Nomal", "Bubble"}; // spelled so
constexpr std::string_view directionNames[] = {"", "Enter", "Leave", "Appear", "Disappear"};
constexpr std::string_view actionNames[] = {"", "Inside", "Cross", "Appear", "Disappear"};
constexpr std::string_view rulerColorNames[] = {"Other", "Blue", "Red"};

// clang-format off
constexpr std::string_view waterColorNames[] = {
    "", "Black", "Red", "Green", "Yellow", "Silver", "Gray", "White", "Maroon", "Purple", "Fuchsia", "Lime",
    "Olive", "Navy", "Blue", "Teal", "Aqua", "Orange", "Pink", "Brown", "Darkviolet", "Dimgray", "Whitesmoke",
    "Darkorange", "Mistyrose", "Tomato", "Gold", "Darkolivegreen", "Chartreuse", "Greenyellow", "Forestgreen",
    "Seagreen", "Deepskyblue", "Cyan", "Lightgreen", "Orangered"};
// clang-format on
static_assert(std::size(waterColorNames) == 36);

constexpr ArrayReader<float, 3, Misfit::reads> readPlace;

// Where the picture's mask lies in the event's binary data.
template <class Event>
void readMask(json::Value mask, Event& e) {
    e.nMaskColNum = mask["ColNum"];
    e.nMaskOffset = mask["Offset"];
    e.nMaskLength = mask["Length"];
}

// What events of things on the water share.
template <class Event>
void readOnWater(EventContext& ctx, json::Value data, Event& e) {
    endGroup(ctx, e);
    readPlaced<LoosePoint>(ctx, data, e);
    e.nRepeat = ctx.source.pictures->nRepeat;
}

void fillFloating(EventContext& ctx, json::Value data, DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO& e) {
    readOnWater(ctx, data, e);
    e.bExistFloatingObject = data["ExistFloatingObject"].flag();
    e.emEventType = TextToEnum(data["EventType"], RealOrAlarmNames);
    e.fCurrentRatio = data["CurrentRatio"];
    e.fAlarmThreshold = data["AlarmThreshold"];
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
    readMask(data["Mask"], e);
    e.emDetectSenceType = TextToEnum(data["DetectSenceType"], sceneNames);
}

void readWake(json::Value track, Heap& heap, TrackPoints& r) noexcept {
    r.nPointNum = readList<LoosePoint>(track, heap, r.stuPoints);
}

void fillShip(EventContext& ctx, json::Value data, DEV_EVENT_SHIP_DETECTION_INFO& e) {
    readOnWater(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    e.emDirection = TextToEnum(data["Direction"], directionNames);
    e.emAction = TextToEnum(data["Action"], actionNames);
    e.nTrackPointNum = readList<LoosePoint>(data["Track"], ctx.heap, e.stuTrack);
    e.nTrackNum = readList<readWake>(data["Tracks"], ctx.heap, e.stuTracks);
    e.bExistShip = data["ExistShip"].flag();
}

void fillLevel(EventContext& ctx, json::Value data, DEV_EVENT_WATER_LEVEL_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    data["ObjectUUID"].text(e.szObjectUUID);
    e.emEventType = TextToEnum(data["EventType"], RealOrAlarmNames);
    e.nStatus = data["Status"];
    const json::Value ruler = data["WaterRuler"];
    e.emRulerColor = TextToEnum(ruler["RulerColor"], rulerColorNames);
    ruler["RulerNum"].text(e.szRulerNum);
    e.fWaterLevel = ruler["WaterLevel"];
    e.fHighLevel = ruler["HighLevel"];
    e.fLowLevel = ruler["LowLevel"];
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
    e.bManual = data["Manual"].flag();
    data["ChannelName"].text(e.szChannelName);
    e.nDetectMethod = data["DetectMethod"];
}

void readSpeed(json::Value speed, WaterSpeedInfo& r) noexcept {
    r.fSpeed = speed["Speed"];
    r.fDistance = speed["Distance"];
    LoosePointUnsigned(speed["StartPoint"], r.stuStartPoint);
    LoosePointUnsigned(speed["EndPoint"], r.stuEndPoint);
    readPlace(speed["PhysicalCoordinates"], r.fPhysicalCoordinates);
}

void fillWaterSpeed(EventContext& ctx, json::Value data, DEV_EVENT_WATER_SPEED_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emEventType = TextToEnum(data["EventType"], RealOrAlarmNames);
    e.nWaterSpeedNum = readList<readSpeed>(data["WaterSpeed"], ctx.heap, e.stuWaterSpeeds);
    e.emStatus = GetJsonIntInRange(data["Status"], 1, 3, 0);
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
    e.fWaterFlowValue = data["WaterFlow"]["Value"];
    e.fSecSpeedValue = data["WaterFlow"]["SecSpeedValue"];
    e.fWaterLevel = data["WaterLevel"];
}

void fillColor(EventContext& ctx, json::Value data, DEV_EVENT_WATER_COLOR_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nUTC = data["UTC"];
    e.emWaterColor = TextToEnum(data["WaterColor"], waterColorNames);
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
}

void fillWading(EventContext& ctx, json::Value data, DEV_EVENT_WADING_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.pstuFullRegion =
        makeList<ExactPointUnsigned, std::int32_t, Point>(data["DetectRegion"], ctx.heap, e.nFullRegionNum);
    e.fAlarmRatio = data["AlarmRatio"];
    data["AlarmStatus"].text(e.szAlarmStatus);
}

void fillStage(EventContext& ctx, json::Value data, DEV_EVENT_WATER_STAGE_MONITOR_INFO& e) {
    readUsual(ctx, data, e);
    const std::int32_t scene = data["SceneType"];
    e.emSceneType = scene >= 0 && scene <= 4 ? scene : 0;
    e.dbMark = data["Mark"];
    ExactPoint(data["CrossPoint"], e.stuCrossPoint);
    readMask(data["Mask"], e);
}

const EventRow rows[] = {
    event<fillFloating>("FloatingObjectDetection"),
    event<fillShip>("ShipDetection"),
    event<fillLevel>("WaterLevelDetection"),
    event<fillColor>("WaterColorDetection"),
    event<fillWaterSpeed>("WaterSpeedDetection"),
    event<readPlaced<ExactPoint, DEV_EVENT_FISHING_DETECTION_INFO>>("FishingDetection"),
    event<readUsual<DEV_EVENT_DRAINING_DETECTION_INFO>>("DrainingDetection"),
    event<fillWading>("WadingDetection"),
    event<readPlaced<DEV_EVENT_RIVERSIDE_GARBAGE_DETECTION_INFO>>("RiversideGarbageDetection"),
};
const EventRow taskRows[] = {event<fillStage>("WaterStageMonitor")};

} // namespace

extern const EventFamily water = {rows};
extern const EventFamily waterTasks = {taskRows};

} // namespace devcodec
