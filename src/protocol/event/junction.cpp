// Vehicles that pass a junction, with all that its cameras and sensors know of them, and the scale beside it.

#include "protocol/convert/traffic.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/junction.h>

namespace devcodec {

namespace {

// Devices spell the U-turn so.
constexpr std::string_view breakingNames[] = {"RunRedLight", "WrongLane",   "Retrograde", "U-Trun",
                                              "TrafficJam",  "TrafficIdle", "Overline"};
constexpr std::string_view vehicleDirectionNames[] = {"", "Head", "Tail"};
constexpr std::string_view junctionDirectionNames[] = {"", "Obverse", "Reverse"};

void readRider(json::Value features, DEV_EVENT_TRAFFIC_JUNCTION_INFO& e) {
    e.byNonMotorFeature = features.present();
    e.byBag = features["Bag"];
    e.byUmbrella = features["Umbrella"];
    e.byCarrierBag = features["CarrierBag"];
    e.byHat = features["Hat"];
    e.byHelmet = features["Helmet"];
    e.bySex = TextToEnum(features["Sex"], SexNames);
    e.byAge = features["Age"];
    ParseIntArray4(features["UpperBodyColor"], e.nUpperBodyColor);
    ParseIntArray4(features["LowerBodyColor"], e.nLowerBodyColor);
    e.byUpClothes = features["UpClothes"];
    e.byDownClothes = features["DownClothes"];
}

// What the junction's sensors measured, and where the vehicle's features are.
void readSensors(json::Value data, JunctionCommExtra& sensors) {
    const json::Value features = data["CbirFeature"];
    ParseJunctionCommInfo(data["Custom"], sensors);
    sensors.nFeatureOffset = features["Offset"];
    sensors.nFeatureLength = features["Length"];
    sensors.bFeatureEnc = features["FeatureEnc"].flag();
    sensors.nVehicleHeadDirection = data["VehicleHeadDirection"];
}

void readVehicleExtra(json::Value vehicle, DEV_EVENT_TRAFFIC_JUNCTION_INFO& e) {
    if (!text::equalNoCase(vehicle["ObjectType"].str(), "Vehicle")) return;
    const json::Value extra = vehicle["VehicleExtra"];
    e.nMuckHide = wholeNumber(extra["MuckHide"]);
    e.nCarryType = wholeNumber(extra["CarryType"]);
    e.nHumanNum = extra["HumanNum"];
    e.nVehicleHeading = extra["Direction"];
}

void readExcludedRegion(json::Value region, Heap& heap, TrackPoints& r) noexcept {
    r.nPointNum = readList<LoosePointUnsigned>(region, heap, r.stuPoints);
}

void readExtension(EventContext& ctx, json::Value data, TrafficJunctionInfoEx& r) {
    r.nRuleID = data["RuleID"];
    r.byDSTTune = data["DSTTune"];
    r.byTimeZone = data["TimeZone"];
    r.byConfidence = data["Confidence"];
    r.nMark = data["Mark"];
    r.nFrameSequence = data["FrameSequence"];
    if (const json::Value line = data["Direction"]; line.size() == 2)
        readList<ExactPoint>(line, ctx.heap, r.stuDirection);
    r.nExcludeRegionNum = readList<readExcludedRegion>(data["ExcludeRegion"], ctx.heap, r.stuExcludeRegion);
    r.nDetectRegionNum = ParsePointArray16(data["DetectRegionEx"], r.stuDetectRegion);
    r.nViolationSnapSource = data["ViolationSnapSource"];
    data["EventUUIDStr"].text(r.szEventUUIDStr);
    readProject(ctx, r);
    r.nVehicleNum = data["ZUPK"]["Counts"]["VehicleNum"];
}

void readJunction(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_JUNCTION_INFO& e) {
    readTraffic(ctx, data, e);
    readVehicleExtra(data["Vehicle"], e);
    readSensors(data, e.stuCustom);
    readRider(data["NonMotorFeature"], e);
    const json::Value object = data["Object"], objects = data["Objects"], sceneClass = data["Class"];
    e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(object, ctx.heap);
    e.pstObjects = makeList<ParseMsgObject>(objects, ctx.heap, e.nObjectNum);
    int extended = 0;
    e.pstuObjectsEx2 = makeList<ParseMsgObjectEx2>(objects, ctx.heap, extended, e.nObjectNum);
    constexpr std::uint32_t traffic = 6;
    if (sceneClass.present()) e.emClass = ParseSceneClass(sceneClass);
    if (sceneClass.present() && e.emClass == 0) e.emClass = traffic;

    e.dwBreakingRule = readBits(data["Breaking"], breakingNames);
    readRedLightTime(data, e.stuRedLightUTC);
    e.byLightState = data["LightState"].i32();
    e.byMainSeat = ParseSafeBeltState(data["MainSeat"]);
    e.bySlaveSeat = ParseSafeBeltState(data["SlaveSeat"]);
    e.byOpenStrobeState = ParseOpenStrobeState(data["OpenStrobeState"]);
    e.byVehicleDirection = TextToEnumNoCase(data["VehicleDirection"], vehicleDirectionNames);
    e.byJunctionDirection = TextToEnumNoCase(data["JunctionDirection"], junctionDirectionNames);
    e.emVehiclePosture = GetJsonIntInRange(data["VehiclePosture"], 0, 3, 0);
    e.emCarDrivingDirection = GetJsonIntInRange(data["CarDrivingDirection"], 0, 2, 0);
    e.emVehicleAction = IntUpTo(data["VehicleAction"], 2);
    e.nVehicleSignConfidence = data["VehicleSignConfidence"];
    e.nCategoryConfidence = data["CategoryConfidence"];

    const json::Value plates = data["PlateInfo"];
    plates["FrontPlateNumber"].text(e.szFrontPlateNumber);
    e.emFrontPlateColor = TextToEnum(plates["FrontPlateColor"], PlateGroundNames);
    plates["BackPlateNumber"].text(e.szBackPlateNumber);
    e.emBackPlateColor = TextToEnum(plates["BackPlateColor"], PlateGroundNames);
    e.nCardNum = readList<readCard>(data["CardInfo"], ctx.heap, e.stuCardInfo);

    e.byTextSource = data["TextSource"];
    e.nTriggerType = wholeNumber(data["TriggerType"]);
    e.nDetectMode = data["DetectMode"];
    e.nAlarmCompliance = data["AlarmCompliance"];
    e.nDirectionStatsResult = data["DirectionStatsResult"];
    data["SerialNo"].text(e.szSerialNo);
    data["FeatureVersion"].text(e.szFeatureVersion);
    e.nEventUUID = data["EventUUID"];
    text::copy(text::field(ctx.source.pictures->szRecordFile), e.szRecordFile);

    e.pstuTrafficJunctionInfoEx = ctx.heap.make<TrafficJunctionInfoEx>();
    if (e.pstuTrafficJunctionInfoEx) readExtension(ctx, data, *e.pstuTrafficJunctionInfoEx);
}

void fillJunction(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_JUNCTION_INFO& e) {
    readJunction(ctx, data, e);
    e.nTransferModeEx = e.nTransferMode;
}

void fillCarWeight(EventContext& ctx, json::Value data, DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO& e) {
    readSent<ParseCarWeightInfo>(data["CarWeightInfo"], ctx.heap, e.stuCarWeightInfo);
    DEV_EVENT_TRAFFIC_JUNCTION_INFO& junction = e.stuJunctionInfo;
    shareItems(ctx, junction);
    readJunction(ctx, data, junction);
    // A scale's event has the pictures only in stuImages, and neither a real time nor a long id.
    junction.pstuImageInfo = nullptr;
    junction.nImageInfoNum = 0;
    junction.bRealUTC = 0;
    junction.stuRealUTC = {};
    junction.nTransferMode = 0;
    text::copy("", junction.szEventLongID);
}

const EventRow rows[] = {
    event<fillJunction>("TrafficJunction"),
    event<fillCarWeight>("MLVTrafficCarWeight"),
};

} // namespace

extern const EventFamily junction = {rows};

} // namespace devcodec
