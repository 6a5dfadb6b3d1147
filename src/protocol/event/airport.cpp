// The apron of an airport: airplanes at their stands, and the vehicles that serve them.

#include "protocol/event/blocks.h"

#include <devcodec/event/airport.h>

namespace devcodec {

namespace {

constexpr std::string_view airplaneStateNames[] = {
    "",         "Enter",     "Leave",      "ChockOn", "ChockOff",  "NearBridge", "LeaveBridge",
    "OpenDoor", "CloseDoor", "FuelStart",  "FuelEnd", "FoodStart", "FoodEnd",    "BeltStart",
    "BeltEnd",  "TractorIn", "TractorOut", "GuideIn", "GuideOut"};
constexpr std::string_view vehicleTypeNames[] = {"", "Tanker", "ConveyorCar", "TrailerCar"};
constexpr std::string_view vehicleActionNames[] = {"",         "EnterRegion", "LeaveRegion", "StartWork",
                                                   "OverWork", "StartRefuel", "OverRefuel"};

void readLine(json::Value line, Heap& heap, AirportLine& r) noexcept {
    readList<ExactPoint>(line, heap, r.stuPoints);
}

void fillAirplane(EventContext& ctx, json::Value data, DEV_EVENT_AIRPLANE_DETECT_INFO& e) {
    readGrouped(ctx, data, e);
    readLine(data["GuideLine"], ctx.heap, e.stuGuideLine);
    e.nStopLineNum = readList<readLine>(data["StopLine"], ctx.heap, e.stuStopLines);
    e.nAirPlaneID = data["AirPlaneID"];
    readLine(data["AirPlaneStopLine"], ctx.heap, e.stuAirPlaneStopLine);
    ParseIntArray4(data["Rect"], e.stuRect);
    e.emAirPlaneState = TextToEnum(data["AirPlaneState"], airplaneStateNames);
}

void readVehicle(json::Value vehicle, AirportVehicleObject& r) noexcept {
    r.nObjectID = vehicle["ObjectID"];
    r.emVehicleType = TextToEnum(vehicle["VehicleType"], vehicleTypeNames);
    ParseRect(vehicle["Rect"], r.stuRect);
    r.emAction = TextToEnum(vehicle["Action"], vehicleActionNames);
}

void fillVehicles(EventContext& ctx, json::Value data, DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nVehicleObjectNum = readList<readVehicle>(data["VehicleObject"], ctx.heap, e.stuVehicleObject);
}

const EventRow rows[] = {
    event<fillAirplane>("AirplaneDetect"),
    event<fillVehicles>("AirportVehicleDetect"),
};

} // namespace

extern const EventFamily airport = {rows};

} // namespace devcodec
