#include "protocol/request/traffic_snap_lanes.h"

#include "protocol/convert/traffic_flow.h"

namespace devcodec {

namespace {

constexpr std::string_view directions[] = {"", "Straight", "Left", "Right", "UTurn"};
constexpr std::string_view lights[] = {"", "Red", "Green", "Yellow"};
constexpr std::string_view sizes[] = {"", "Small", "Big"};
constexpr std::string_view actions[] = {"", "Enter", "Leave"};
constexpr Wording anyCase{.anyCase = true};

constexpr auto laneState = [](const Reader& io, LaneStateInfo& r) {
    io.num("LaneNumber", r.nLaneNumber);
    io.words("Direction", r.emDirections, r.nDirectionNum, directions);
    io.word("JamState", r.emJamState, JamStateNames);
    io.inside("Flow", [&](const Reader& flow) {
        flow.num("LargeVehicle", r.nLargeVehicles);
        flow.num("MediumVehicle", r.nMediumVehicles);
        flow.num("SmallVehicle", r.nSmallVehicles);
        flow.num("Moto", r.nMotos);
    });
};

constexpr auto laneLight = [](const Reader& io, LaneLightInfo& r) {
    io.word("Straight", r.emStraight, lights);
    io.word("Left", r.emLeft, lights);
    io.word("Right", r.emRight, lights);
    io.word("UTurn", r.emUTurn, lights);
};

constexpr auto lanesState = [](const Reader& io, LanesStateInfo& r) {
    io.list("LaneInfo", r.stuLanes, r.nLaneNum, laneState);
    io.object("LightInfo", r.stuLight, laneLight);
};

constexpr auto carPass = [](const Reader& io, CarPassInfo& r) {
    io.num("ID", r.nID);
    io.num("LaneNumber", r.nLaneNumber);
    io.num("RoadwayNumber", r.nRoadwayNumber);
    io.num("Speed", r.nSpeed);
    io.word("Size", r.emSize, {sizes, anyCase});
    io.word("Action", r.emAction, {actions, anyCase});
    ParseTimeTextMs(io.json["Time"], r.stuTime);
};

} // namespace

void CReqTrafficSnapQueryLaneInfo::read(json::Value params) {
    readRecord(params["state"], state, lanesState);
}
void CAttachLanesState::read(json::Value params) { readRecord(params["state"], state, lanesState); }
void CAttachCarPassInfo::read(json::Value params) { readObjects(params["info"], cars, carPass); }

} // namespace devcodec
