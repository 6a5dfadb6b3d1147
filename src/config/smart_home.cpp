// Smart homes: ventilators, lamps, curtains, floor heating and scenes.

#include "config/configuration.h"

#include <devcodec/config/smart_home.h>

namespace devcodec::config {

namespace {

constexpr auto address = [](auto& io, auto& r) {
    io.inside("Comm", [&](auto& line) { line.nums("Address", r.Address, r.AddressCount, Empty::null); });
};
constexpr auto device = [](auto& io, auto& r) {
    io.text("DeviceID", r.DeviceID);
    io.text("Name", r.Name);
    io.text("Brand", r.Brand);
    address(io, r);
};

constexpr std::string_view stateNames[] = {"Close", "Open"};
constexpr Words states{stateNames, {.unknown = std::size(stateNames)}};
constexpr std::string_view lightTypeNames[] = {"", "CommLight", "LevelLight"};
constexpr std::string_view sceneNames[] = {"", "AtHome", "LeaveHome", "InSleeping"};

constexpr auto freshAir = []<class Io>(Io& io, auto& r) {
    device(io, r.Device);
    io.num("Mode", r.Mode, Absent{-1});
    for (std::size_t i = 0; i < std::size(r.MotorSpeed); ++i)
        if (Io::reading || r.MotorSpeed[i] != -1)
            Io(io.json["MotorSpeed"][i]).num(self, r.MotorSpeed[i], Default{-1});
};

constexpr auto light = [](auto& io, auto& r) {
    device(io, r.Device);
    io.num("PosID", r.PosID);
    io.as("Point", r.Point, intArray2);
    io.word("State", r.State, states);
    io.num("Range", r.Range);
    io.word("Type", r.Type, lightTypeNames);
};

constexpr auto curtain = []<class Io>(Io& io, auto& r) {
    device(io, r.Device);
    io.num("PosID", r.PosID);
    io.as("Point", r.Point, intArray2);
    io.word("State", r.State, states);
    if constexpr (!Io::reading) io.json["Type"] = "Curtain";
};

constexpr auto groundHeat = [](auto& io, auto& r) {
    device(io, r.Device);
    io.word("State", r.State, states);
    io.num("Range", r.Range);
};

constexpr auto scene = [](auto& io, auto& r) {
    io.num("SceneID", r.SceneID);
    io.text("Brand", r.Brand);
    io.word("Name", r.Name, sceneNames);
    address(io, r);
};
constexpr auto scenes = [](auto& io, auto& r) {
    io.num("CurrentProfileID", r.CurrentProfileID);
    io.list("Profiles", r.Profiles, r.ProfileCount, scene, Empty::null);
};

constexpr Reading each = tableOf(Records::nested);
constexpr Writing list = rootOf(Root::array);

constexpr Configuration rows[] = {
    {"FreshAir", codec<FreshAirConfig>(freshAir), each, list},
    {"Light", codec<LightConfig>(light), each, list},
    {"Curtain", codec<CurtainConfig>(curtain), each, list},
    {"GroundHeat", codec<GroundHeatConfig>(groundHeat), each, list},
    {"SceneMode", codec<SceneModeConfig>(scenes), each, rootOf(Root::perRecord)},
};

} // namespace

extern const Family smartHomeTables = {rows};

} // namespace devcodec::config
