// Pan-tilt heads: their serial link, what they do when they get power, and the cameras that lead them.

#include "config/configuration.h"

#include <devcodec/config/pan_tilt.h>

namespace devcodec::config {

namespace {

// Converts four pan-tilt tables between the device's JSON and the application's records, with one
// generic lambda per table that serves both directions. The rows at the end pair each table name
// with its lambda and with the way its records are laid out. Two of the lambdas, master and slave,
// handle single list items for group. Only group branches on the direction, since "Type" is worked
// out from the two counts when writing and cuts the two lists when reading.
constexpr std::string_view controlModeNames[] = {"software", "hardware"};

constexpr auto ptzDevice = [](auto& io, auto& r) {
    io.as("Attribute", r.Attribute, commAttribute);
    io.num("Address", r.Address);
    io.num("Port", r.Port);
    io.word("CurrentMode", r.CurrentMode, controlModeNames);
    io.text("ProtocolName", r.ProtocolName);
};

// The codes are spelled out because they aren't positions in the list: "Auto" has all 32 bits set
// and "Scan" starts at 1.
constexpr CodedName functionNames[] = {
    {0xFFFFFFFF, "Auto"}, {1, "Scan"}, {2, "Preset"}, {3, "Pattern"}, {4, "Tour"}};

constexpr auto powerUp = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.word("Function", r.Function, functionNames);
    io.num("ScanId", r.ScanId);
    io.num("PresetId", r.PresetId);
    io.num("PatternId", r.PatternId);
    io.num("TourId", r.TourId);
};

constexpr std::string_view masterTypeNames[] = {"", "FishEye", "Camera"};

constexpr auto master = [](auto& io, auto& r) {
    io.num("Channel", r.Channel);
    io.text("Serial", r.Serial);
};
constexpr auto slave = [](auto& io, auto& r) {
    io.num("Channel", r.Channel);
    io.text("Serial", r.Serial);
    io.list("Region", r.Region, r.RegionCount, intArray2, Empty::null);
};

// The first so many records; the others go.
constexpr auto cut = [](auto& records, std::int32_t& count, std::int32_t first) {
    // The wanted number is held to the size of the array before it is stored, so the loop below
    // can't start past the end.
    count = static_cast<std::int32_t>(itemsIn(first, std::size(records)));
    // Clears what the list had already put there, so no record lies behind the shortened count.
    for (std::size_t i = static_cast<std::size_t>(count); i < std::size(records); ++i) records[i] = {};
};

// "Type" is how many masters and slaves there are, in two digits: 23 is two masters and three slaves. Without
// it the lists tell.
constexpr auto group = []<class Io>(Io& io, auto& r) {
    io.text("Name", r.Name);
    io.num("Group", r.Group);
    io.word("MasterType", r.MasterType, masterTypeNames);
    // Both lists come before "Type", because reading it cuts the records and counts that they have
    // just filled.
    io.list("Master", r.Masters, r.MasterCount, master);
    io.list("Slaver", r.Slaves, r.SlaveCount, slave);
    if constexpr (!Io::reading) {
        // Slaves have one digit, so the scheme holds for at most nine: two masters and ten slaves
        // would make 30, which reads back as three masters and none.
        const std::size_t type =
            itemsIn(r.MasterCount, std::size(r.Masters)) * 10 + itemsIn(r.SlaveCount, std::size(r.Slaves));
        io.json["Type"] = static_cast<std::int32_t>(type);
    } else if (const std::int32_t type = io.json["Type"]; type > 0) {
        // A type of 23 keeps 23 / 10 = 2 masters and 23 % 10 = 3 slaves. A type of 3 keeps no
        // masters at all.
        cut(r.Masters, r.MasterCount, type / 10);
        cut(r.Slaves, r.SlaveCount, type % 10);
    }
};

constexpr auto tracking = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.flag("AutoTrack", r.AutoTrack);
    io.nums("AutoTrackTime", r.AutoTrackTime);
    io.num("LocateUnlockTime", r.LocateUnlockTime);
    io.list("PriorityArea", r.PriorityAreas, r.PriorityAreaCount, rect);
    io.num("TrackZoomScale", r.TrackZoomScale);
};

constexpr Configuration rows[] = {
    {"PtzDevice", codec<PtzDeviceConfig>(ptzDevice), tableOf(Records::nested), rootOf(Root::perRecord)},
    {"PowerUp", codec<PowerUpConfig>(powerUp), tableOf(Records::nested), rootOf(Root::perRecord)},
    {"MasterSlaveGroup", codec<MasterSlaveGroupConfig>(group), tableOf(Records::nested), rootOf(Root::array)},
    {"MasterSlaveGlobal", codec<MasterSlaveGlobalConfig>(tracking), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family panTiltTables = {rows};

} // namespace devcodec::config
