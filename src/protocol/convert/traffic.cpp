/*
 * Copies JSON objects into fixed records, one function for each kind, with the record as the only
 * result: none of them reports a failure. The signal light, construction and junction parsers
 * stand alone. The flow statistics are layered: ParseTrafficFlowStatInfo hands its own item to
 * ParseTrafficFlowRecord, which passes it on to ReadTrafficCounts for the plain counts.
 */
#include "protocol/convert/traffic.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/time.h"
#include "protocol/convert/traffic_flow.h"
#include "utils/names.h"

#include <iterator>

namespace devcodec {

void ParseSignalLightInfo(json::Value light, SignalLightInfo& r) noexcept {
    r.bState = light["State"].flag();
    r.nDirection = light["Direction"];
    r.nColor = light["Color"];
    r.nLightID = light["LightID"];
    const json::Value direction = light["LightDirection"];
    // A missing direction skips the call, so the field stays as it arrived, 0 in a zeroed record,
    // and not the -1 passed here as the fallback.
    if (direction.present()) r.emLightDirection = GetJsonIntInRange(direction, 0, 9, -1);
}

void ParseSignalLightSkewObject(json::Value object, SignalLightSkewObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    ParseShortRect(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    object["Action"].text(r.szAction);
}

void ParseConstructionObject(json::Value object, ConstructionObject& r) noexcept {
    object["Alarmtype"].text(r.szAlarmtype);
    r.nObjectID = object["ObjectID"];
    ExactPointUnsigned(object["Center"], r.stuCenter);
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    object["Action"].text(r.szAction);
    object["ObjectType"].text(r.szObjectType);
    object["Category"].text(r.szCategory);
}

void ParseJunctionCommInfo(json::Value custom, JunctionCommExtra& r) noexcept {
    const json::Value weight = custom["WeighInfo"];
    r.nRough = weight["Rough"];
    r.nTare = weight["Tare"];
    r.nNet = weight["Net"];

    const json::Value radar = custom["RadarFreeStream"];
    r.nABSTime = radar["ABSTime"];
    r.nVehicleID = radar["VehicleID"];
    r.nOBUMAC = radar["OBUMAC"];

    r.nAvailableSpaceNum = custom["AvailableSpaceNum"];
    r.nRadarTriggerLineNo = custom["RadarTriggerLineNo"];

    if (const json::Value temperature = custom["MeasureTemper"]; temperature.present()) {
        r.fLeftTemperature = temperature["LeftTemperature"];
        r.fRightTemperature = temperature["RightTemperature"];
        r.fHeadTemperature = temperature["HeadTemperature"];
        const std::string_view unit = temperature["TemperatureUnit"].str();
        // The words must match exactly, case included; a missing or other word gives -1. Without
        // "MeasureTemper" the unit isn't written at all and stays 0 in a zeroed record.
        r.emTemperatureUnit = unit == "Centigrade" ? 0 : unit == "Fahrenheit" ? 1 : -1;
    }
}

void ParseVehicleTypeFlow(json::Value types, VehicleTypeFlow& r) noexcept { ReadVehicleTypes(types, r); }

void ParseTrafficFlowRecord(json::Value item, TrafficFlowRecord& r) noexcept {
    item["MachineAddress"].text(r.szMachineAddress);
    item["MachineName"].text(r.szMachineName);
    item["Channel"].text(r.szChannel);
    const json::Value driving = item["DrivingDirection"];
    driving[0].bytes(r.szDrivingDirection[0]); // the device's own word, in ASCII
    driving[1].text(r.szDrivingDirection[1]);
    driving[2].text(r.szDrivingDirection[2]);
    r.nLane = item["Lane"];
    ParseUtcSeconds(item["UTC"], r.stuUTC);
    // Stored after the seconds, since that parse may write the whole time, this field included. It
    // is stored even when "UTC" held no number.
    r.stuUTC.millisecond = item["UTCMS"];
    r.nPeriod = item["Period"];
    ReadTrafficCounts(item, r);
    const json::Value types = item["VehicleTypeFlow"];
    // ReadVehicleTypes can't serve here: it fills nPassengerCar and nLargeTruck, while these
    // fields carry the longer names.
    r.nPassengerCarVehicles = types["PassengerCarVehicles"];
    r.nLargeTruckVehicles = types["LargeTruckVehicles"];

    const json::Value state = item["State"];
    // -1 keeps a state that was not sent apart from a state of 0.
    r.nState = state.present() ? state.i32() : -1;
}

void ParseTrafficFlowStatInfo(json::Value item, TrafficFlowStatInfo& r) noexcept {
    ParseTrafficFlowRecord(item, r.stuFlowRecord);
    r.dBackOfQueue = item["BackOfQueue"];
    r.emRank = TextToEnum(item["Rank"], RoadRankNames);
    // The nested record has taken the same member already, with -1 for a missing one; this copy
    // has no such fallback.
    r.nState = item["State"];
}

} // namespace devcodec
