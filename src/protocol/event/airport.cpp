// The apron of an airport.

#include "protocol/event/blocks.h"

#include <devcodec/event/airport.h>

namespace devcodec {

namespace {

constexpr std::string_view airplaneStateNames[] = {
    "",         "Enter",     "Leave",      "ChockOn", "ChockOff",  "NearBridge", "LeaveBridge",
    "OpenDoor", "CloseDoor", "FuelStart",  "FuelEnd", "FoodStart", "FoodEnd",    "BeltStart",
    "BeltEnd",  "TractorIn", "TractorOut", "GuideIn", "GuideOut"};

void readLine(json::Value line, Heap& heap, AirportLine& r) noexcept {
    readList<ParsePoint>(line, heap, r.stuPoints);
}

void fillAirplane(EventContext& ctx, json::Value data, DEV_EVENT_AIRPLANE_DETECT_INFO& e) {
    readGroup(ctx, e);
    readUsual(ctx, data, e);
    readLine(data["GuideLine"], ctx.heap, e.stuGuideLine);
    e.nStopLineNum = readList<readLine>(data["StopLine"], ctx.heap, e.stuStopLines);
    e.nAirPlaneID = data["AirPlaneID"];
    readLine(data["AirPlaneStopLine"], ctx.heap, e.stuAirPlaneStopLine);
    ParseIntArray4(data["Rect"], e.stuRect);
    e.emAirPlaneState = TextToEnum(data["AirPlaneState"], airplaneStateNames);
}

const EventRow rows[] = {event<fillAirplane>(0x259)};

} // namespace

extern const EventFamily airport = {rows};

} // namespace devcodec
