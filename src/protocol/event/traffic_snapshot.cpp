// Vehicles that pass a gate, a scale or a fuel pump, and pictures that a road camera was told to take.

#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_snapshot.h>

namespace devcodec {

namespace {

constexpr std::string_view fuelNames[] = {"",   "98#", "97#",  "95#",  "93#",  "90#", "10#",
                                          "5#", "0#",  "-10#", "-20#", "-35#", "-50#"};
constexpr std::string_view vehicleDirectionNames[] = {"", "Head", "Tail", "VehBodySide"};

// Devices spell one of them in two ways.
constexpr CodedName violationNames[] = {{0x1, "Retrograde"},         {0x2, "Overline"},
                                        {0x4, "Overspeed"},          {0x8, "UnderSpeed"},
                                        {0x8, "Underpeed"},          {0x10, "RunRedLight"},
                                        {0x20, "Passing"},           {0x40, "OverYellowLine"},
                                        {0x80, "WrongRunningRoute"}, {0x100, "YellowVehicleInRoute"}};
constexpr Words violations{violationNames, {.anyCase = true}};

// The gate's own fields for the traffic car, in place of its record.
void readGateCar(json::Value car, Heap& heap, DEV_EVENT_TRAFFICGATE_INFO& e) {
    shareTrafficCar(car, e.stuObject, e.stuVehicle, e.stuFileInfo);
    if (const json::Value plate = car["PlateNumber"]; plate.present()) plate.text(e.stuObject.szText);

    e.nLane = numberOr(car["Lane"], e.nLane);
    e.nSpeedUpperLimit = numberOr(car["UpperSpeedLimit"], e.nSpeedUpperLimit);
    e.nSpeedLowerLimit = numberOr(car["LowerSpeedLimit"], e.nSpeedLowerLimit);
    e.nOverSpeedMargin = car["OverSpeedMargin"];
    e.nUnderSpeedMargin = car["UnderSpeedMargin"];
    car["ViolationCode"].text(e.szViolationCode);
    car["ViolationDesc"].text(e.szViolationDesc);
    car["DefendCode"].text(e.szDefendCode);
    e.nTrafficBlackListID = car["TrafficBlackListID"];

    const json::Value size = car["VehicleSize"];
    if (size.present())
        size.text(e.szVehicleSize);
    else
        text::copy(text::field(e.stuVehicle.szObjectSubType), e.szVehicleSize);
    e.byVehicleLength = car["VehicleLength"].i32();
    constexpr std::int32_t noDirection = 8;
    e.byDirection = numberOr(car["Direction"], noDirection);
    ParseDrivingDirection(car["DrivingDirection"], e.szDrivingDirection);
    car["RoadwayNo"].text(e.szRoadwayNo);

    car["MachineName"].text(e.szMachineName);
    car["MachineAddress"].text(e.szMachineAddress);
    car["MachineGroup"].text(e.szMachineGroup);
    e.pszDeviceAddress = car["DeviceAddress"].text(heap);
    e.bySnapshotMode = car["SnapshotMode"].i32();
    e.fActualShutter = car["ActualShutter"];
    e.byActualGain = car["ActualGain"].i32();
    readList(car["Redundance"], e.byRedundance);
}

void fillGate(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICGATE_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    if (const json::Value times = data["SnapTimes"]; times.present())
        e.stuFileInfo.byCountInGroup = times.i32();
    readSpeedLimit(data, e);
    for (const json::Value violation : data["Breaking"]) e.dwBreakingRule |= violations.code(violation);
    if (const json::Value car = data["TrafficCar"]; car.present()) readGateCar(car, ctx.heap, e);

    e.byOpenStrobeState = ParseOpenStrobeState(data["OpenStrobeState"]);
    e.emVehicleDirection = TextToEnum(data["VehicleDirection"], vehicleDirectionNames);
    e.bySpeedingPercentage = data["SpeedingPercentage"].i32();
    e.byUnderSpeedingPercentage = data["UnderSpeedingPercentage"].i32();
    e.byLightState = data["LightState"].i32();
    readRedLightTime(data, e.stuRedLightUTC);
    e.byRedLightMargin = data["RedLightMargin"].i32();
    e.byCardNum = readList<readCard>(data["CardInfo"], ctx.heap, e.stuCardInfo);
    data["ManualSnap"]["SerialNo"].text(e.szSerialNo);
    data["SnapFlag"].text(e.szSnapFlag);
    text::copy(text::field(ctx.source.pictures->szFilePath), e.szFilePath);
}

bool readSignal(json::Value signal, CarWaySignal& r) noexcept {
    r.wSpeed = signal["Speed"].i32();
    r.wCarLength = signal["CarLength"].i32();
    r.fRedTime = signal["RedTime"];
    r.fCapTime = signal["CapTime"];
    r.bySigSequence = signal["SigSequence"].i32();
    r.byType = signal["Type"].i32();
    r.byDirection = signal["Direction"].i32();
    r.byLightColor = signal["LightColor"].i32();
    signal["SnapFlag"].text(r.szSnapFlag);
    return signal.present();
}

void fillSnapshot(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICSNAP_INFO& e) {
    readUsual(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    const json::Value lanes = data["CarWayInfo"];
    for (int i = 0; i < lanes.size(std::size(e.stuCarWayInfo)); ++i) {
        CarWayInfo& lane = e.stuCarWayInfo[e.byCarWayInfoNum];
        lane.bySigInfoNum = readTaken<readSignal>(lanes[i]["SigInfo"], lane.stuSigInfo);
        if (lane.bySigInfoNum == 0) continue;
        lane.byCarWayID = i;
        ++e.byCarWayInfoNum;
    }
}

void readParkingPlace(json::Value place, ManualSnapParkingInfo& r) noexcept {
    r.nChannel = numberOr<std::uint32_t>(place["Channel"], -1);
    r.nStatus = place["Status"];
    place["PlateNumber"].text(r.szPlateNumber);
    place["ParkingNo"].text(r.szParkingNo);
}

void fillManualSnap(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_MANUALSNAP_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(data["Object"], ctx.heap);
    data["SerialNo"].text(e.szSerialNo);
    e.byOpenStrobeState = ParseOpenStrobeState(data["OpenStrobeState"]);
    e.emVehicleDirection = TextToEnum(data["VehicleDirection"], vehicleDirectionNames);
    const json::Value weight = data["Custom"]["WeighInfo"];
    e.nRough = weight["Rough"];
    e.nTare = weight["Tare"];
    e.nNet = weight["Net"];
    e.nParkingInfoNum = readList<readParkingPlace>(data["ParkingInfo"], ctx.heap, e.stuParkingInfo);
}

void readSnapTime(json::Value seconds, json::Value milliseconds, DateTimeUtc& time) {
    time = MakeDateTimeUtc(seconds.u32());
    time.millisecond = milliseconds;
}

void fillComparePlate(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO& e) {
    readUsual(ctx, data, e);
    ParseFrontBackPlates(data["PlateInfo"], e.stuPlateInfo);
    const json::Value times = data["SnapTimeInfo"];
    if (times.isNull()) return;
    readSnapTime(times["FrontUTC"], times["FrontUTCMS"], e.stuFrontSnapTime);
    readSnapTime(times["BackUTC"], times["BackUTCMS"], e.stuBackSnapTime);
}

constexpr std::string_view junctionDirectionNames[] = {"", "Obverse", "Reverse"};
constexpr std::string_view barrierNames[] = {"", "Close", "Auto", "Manual"};
// clang-format off
constexpr std::string_view plateColorNames[] = {
    "Unknown", "Other", "Blue", "Yellow", "White", "Black", "Red", "Green", "ShadowGreen", "YellowGreen",
    "YellowbottomBlackText", "BluebottomWhiteText", "BlackBottomWhiteText"};
// clang-format on

void fillMeasurement(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO& e) {
    readGrouped(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    e.emTriggerOccur = GetJsonIntInRange(data["TriggerOccur"], 0, 1, -1);
    e.stuRedLightUTC = MakeDateTimeUtc(data["RedLightUTC"].u32());
    constexpr std::int32_t lightStates[] = {0, 3, 1, 2};
    e.emLightState = lightStates[IntUpTo(data["LightState"], 3)];
    readCard(data["CardInfo"], e.stuCardInfo);
    e.emJunctionDirection = TextToEnum(data["JunctionDirection"], junctionDirectionNames);
    e.emOpenStrobeState = TextToEnum(data["OpenStrobeState"], barrierNames);
    e.emVehicleDirection = TextToEnum(data["VehicleDirection"], vehicleDirectionNames);
    e.emMainSeat = SafeBeltStateFromText(data["MainSeat"].str());
    e.emSlaveSeat = SafeBeltStateFromText(data["SlaveSeat"].str());
    e.nDistanceHead = data["DistanceHead"];
    e.nDistanceTail = data["DistanceTail"];

    const json::Value plates = data["PlateInfo"];
    plates["FrontPlateNumber"].text(e.szFrontPlateNumber);
    e.emFrontPlateColor = TextToEnum(plates["FrontPlateColor"], plateColorNames);
    plates["BackPlateNumber"].text(e.szBackPlateNumber);
    e.emBackPlateColor = TextToEnum(plates["BackPlateColor"], plateColorNames);
    readSent<ParseCarWeightInfo>(data["CarWeightInfo"], ctx.heap, e.stuCarWeightInfo);
    readSent<ParseRadarVehicleInfo>(data["RadarInfo"], ctx.heap, e.stuRadarInfo);
}

void fillFuelling(EventContext&, json::Value data, DEV_EVENT_TRAFFIC_FCC_INFO& e) {
    e.nTriggerID = data["TriggerID"];
    e.nNum = data["Num"];
    e.nLitre = data["Litre"];
    e.emType = TextToEnum(data["Type"], fuelNames);
    e.nMoney = data["Money"];
    data["Text"].text(e.szText);
    data["Time"].text(e.szTime);
    const json::Value image = data["Object"]["Image"];
    e.nImageOffset = image["Offset"].i32();
    e.nImageLength = image["Length"].i32();
    e.nImageWidth = image["Width"].i32();
    e.nImageHeight = image["Height"].i32();
}

void fillOversized(EventContext&, json::Value data, DEV_EVENT_TRANSFINITE_INFO& e) {
    data["Text"].text(e.szText);
    data["Time"].text(e.szTime);
    e.dbLong = data["Long"];
    e.dbWidth = data["Width"];
    e.dbHeight = data["Height"];
    data["ViolationCode"].text(e.szViolationCode);
    data["Describe"].text(e.szDescribe);
}

void fillWeights(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_WEIGHT_STAT_INFO& e) {
    data["Name"].text(e.szEventName);
    e.nWeightStateNum = readList<ParseWeightState>(data["WeightStates"], ctx.heap, e.stuWeightStates);
}

const EventRow rows[] = {
    event<fillGate>("TrafficGate"),
    event<fillSnapshot>("TrafficSnapshot"),
    event<fillManualSnap>("TrafficManualSnap"),
    event<fillComparePlate>("TrafficComparePlate"),
    event<fillFuelling>("TrafficFcc"),
    event<fillOversized>("Transfinite"),
    event<fillMeasurement>("TrafficCarMeasurement"),
    event<readGrouped<DEV_EVENT_CAR_DRIVING_IN_INFO>>("CarDrivingIn"),
    event<readGrouped<DEV_EVENT_CAR_DRIVING_OUT_INFO>>("CarDrivingOut"),
    event<fillWeights>("TrafficWeightStat"),
};

} // namespace

extern const EventFamily trafficSnapshot = {rows};

} // namespace devcodec
