// The state of a scene, whatever moves in it: a disturbed picture, fog, disasters, things on power lines
// and solar panels, sewage.

#include "protocol/convert/vehicle.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/scene_state.h>

namespace devcodec {

namespace {

// "Filckering" is what devices send.
constexpr std::string_view abnormalityNames[] = {
    "Loss",    "Frozen",       "Blind",          "SceneChange", "Dark",       "Light",      "Unbalance",
    "Noise",   "Striation",    "Blur",           "Contrast",    "Motion",     "Filckering", "Color",
    "UnFocus", "OverExposure", "DramaticChange", "SnowNoise",   "NoVideoData"};
constexpr std::string_view pictureStateNames[] = {
    "",          "Loss",    "Cover",        "Frozen",         "Light",      "Dark",     "SceneChange",
    "Striation", "Noise",   "Unbalance",    "Blur",           "Contrast",   "Motion",   "Filckering",
    "Color",     "UnFocus", "OverExposure", "DramaticChange", "BlackWhite", "SnowNoise"};
constexpr std::string_view staticModeNames[] = {"", "Indoor", "Outdoor"};
constexpr std::string_view fogLevelNames[] = {"", "No", "Blue", "Yellow", "Orange", "Red"};

std::uint8_t abnormality(json::Value type) noexcept {
    constexpr std::uint8_t blind = 2, notTold = 255;
    if (type.isNull()) return notTold;
    return type.str() == "Cover" ? blind : TextToEnum(type, abnormalityNames);
}

void fillVideoAbnormal(EventContext& ctx, json::Value data, DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emType = abnormality(data["Type"]);
    const json::Value project = data["ZUPK"], threshold = data["Threshold"];
    if (project.present() || threshold.present()) e.pstuZUPK = ctx.heap.make<ZUPKInfo>();
    if (!e.pstuZUPK) return;
    readProject(ctx, *e.pstuZUPK);
    e.pstuZUPK->nCount = project["Counts"]["Occlusion"];
    e.pstuZUPK->nThreshold = threshold;
}

void fillFog(EventContext& ctx, json::Value data, DEV_EVENT_FOG_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    readOwnGroup(data, e);
    e.emEventType = TextToEnum(data["EventType"], RealOrAlarmNames);
    e.emFogLevel = TextToEnum(data["Fog"]["FogLevel"], fogLevelNames);
}

void readForeignObject(json::Value object, ForeignObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emAction = TextToEnum(object["Action"], ObjectActionNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
}

void fillPowerLine(EventContext& ctx, json::Value data, DEV_EVENT_POWERLINE_FOREIGN_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nCount = data["Count"];
    e.pstuForeignObjects =
        makeList<readForeignObject>(data["ForeignMatterObjects"], ctx.heap, e.nForeignObjectNum);
}

void readPanelFeatures(json::Value vector, NET_PV_FEATURE_VECTOR& r) noexcept {
    r.nOffset = vector["Offset"];
    r.nLength = vector["Length"];
}

void fillSolarPanel(EventContext& ctx, json::Value data, DEV_EVENT_PV_FOREIGN_OBJECT_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    data["FeatureVersion"].text(e.szFeatureVersion);
    e.nFeatureVectorNum = readList<readPanelFeatures>(data["FeatureVector"], ctx.heap, e.stuFeatureVectors);
}

void fillSewage(EventContext& ctx, json::Value data, DEV_EVENT_SEWAGE_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nUTC = data["UTC"];
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
}

void fillVideoNormal(EventContext&, json::Value data, DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO& e) {
    e.emType = TextToEnum(data["Type"], pictureStateNames);
}

// clang-format off
constexpr std::string_view hiddenObjectNames[] = {
    "Unknown", "Human", "Vehicle", "Fire", "Smoke", "Plate", "HumanFace", "Container", "Animal", "TrafficLight",
    "PastePaper", "HumanHead", "Line", "Entity", "BulletHole", "FacePrivateData", "SimpleVehicle", "NonMotor",
    "SignalFlow", "Pedestrain", "DetailSnap", "XRayImage", "ShopPresence", "FlowBusiness", "WaterLevelRuler",
    "Boat", "Fruit", "BarCode", "Glove", "Ladder", "Curtain", "Fence", "Signboard", "ElectricBelt",
    "ParkingSpace", "RMB", "Key", "Seal", "ForeignCurrency", "WaterFloating", "FireLaneJams", "OCR", "Pram",
    "Luggage", "ForeignMatter", "Package", "RadarDetect", "Plane", "Bag", "Box", "HighTossCard", "Card",
    "EmptyRadar", "Wheel", "Water", "Bulk", "Roadcone", "FireExtinguisher", "Umbrella", "FishingRod",
    "HangingPackage", "TripCode", "UniForm"};
// clang-format on
static_assert(std::size(hiddenObjectNames) == 63);

void fillMosaic(EventContext& ctx, json::Value data, DEV_EVENT_MOSAIC_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.emObjectType = TextToEnum(data["ObjectType"], hiddenObjectNames);
    const json::Value plate = data["Plate"], image = data["ObjectImage"];
    e.bPlate = plate.present();
    ParsePlateText(plate, e.stuPlate);
    e.nObjectImageIndexInData = image.present() ? image["IndexInData"].u32() : -1;
}

void fillVideoStatic(EventContext&, json::Value data, DEV_EVENT_VIDEO_STATIC_INFO& e) {
    e.emMode = TextToEnumNoCase(data["Mode"], staticModeNames);
}

void fillLight(EventContext& ctx, json::Value data, DEV_EVENT_LIGHT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["Type"].text(e.szType);
    e.nCount = data["Count"];
}

// That it happened is all that these events tell.
template <class Event>
void fillBare(EventContext&, json::Value, Event&) {}

void fillChannelAbnormal(EventContext& ctx, json::Value data, DEV_EVENT_IVS_CHANNEL_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    data["Status"].text(e.szStatus);
}

void fillDisaster(EventContext& ctx, json::Value data, DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    data["ObjectType"].text(e.szObjectType);
    e.nPresetId = data["PresetId"];
}

// The event is for its objects: without memory for them there is none.
bool fillChange(EventContext& ctx, json::Value data, DEV_EVENT_CHANGE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    const json::Value objects = data["Objects"];
    e.pstuObjects = makeList<ParseMsgObject>(objects, ctx.heap, e.nObjectNum);
    return e.pstuObjects || !objects.isArray() || objects.size() == 0;
}

const EventRow rows[] = {
    event<fillVideoAbnormal>("VideoAbnormalDetection"),
    event<fillBare<DEV_EVENT_MULTI_SCENE_SWITCH_INFO>>("MultiSceneSwitch"),
    event<fillVideoStatic>("VideoStatic"),
    event<fillBare<DEV_EVENT_VIDEO_TIMING_INFO>>("VideoTiming"),
    event<fillBare<DEV_EVENT_SCENE_CHANGE_INFO>>("SceneChange"),
    event<readUsual<DEV_EVENT_VIDEO_UNFOCUS_INFO>>("VideoUnFocus"),
    event<fillFog>("FogDetection"),
    event<fillPowerLine>("PowerLineForeignDetection"),
    event<fillSewage>("SewageDetection"),
    event<fillVideoNormal>("VideoNormalDetection"),
    event<fillChange>("ChangeDetection"),
    event<fillLight>("LightDetection"),
    event<readUsual<DEV_EVENT_POWERLINE_CHANGE_INFO>>("PowerlineChange"),
    event<fillDisaster>("NaturalDisasterDetection"),
    event<fillMosaic>("Mosaic"),
    event<fillChannelAbnormal>("IVSChannelAbnormal"),
    event<readUsual<DEV_EVENT_FOREIGN_DETECTION_INFO>>("ForeignDetection"),
    event<fillSolarPanel>("PVForeignObjectDetect"),
    event<readUsual<DEV_EVENT_POWER_OBJECT_DETECTION_INFO>>("PowerObjectDetection"),
};

} // namespace

extern const EventFamily sceneState = {rows};

} // namespace devcodec
