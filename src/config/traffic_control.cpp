// Roadside controllers, parking guidance, lamps, wipers, and the denoising of thermal cameras.

#include "config/configuration.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"
#include "protocol/convert/ranges.h"

#include <devcodec/config/traffic_control.h>

namespace devcodec {

template <>
inline constexpr bool versions::hasOneVersion<WorkStateConfigInfo> = true;

namespace config {

namespace {

constexpr auto workState = [](auto& io, auto& r) {
    io.num("State", r.State);
    io.num("MatchMode", r.MatchMode);
};

constexpr auto lanesReport = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable, Flag::one);
    io.num("Period", r.Period);
};

constexpr auto startupDelay = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("Delay", r.Delay);
};

// A word that the library doesn't know leaves the field as it is, and a number without a word isn't written.
constexpr auto knownWord = []<class Io>(Io& io, const char* key, auto& field, Names names) {
    const Words words(names, {.anyCase = true});
    if constexpr (Io::reading) {
        if (io.json[key].isNull())
            field = 0;
        else if (words.knows(io.json[key]))
            io.word(key, field, words);
    } else if (itemsIn(field, names.size()) < names.size() && field >= 0) {
        io.word(key, field, words);
    }
};
constexpr std::string_view controlModeNames[] = {"", "Import", "Export"};
constexpr std::string_view strobeModeNames[] = {"", "On", "Off", "Auto"};
constexpr std::string_view speedNames[] = {"", "Slow", "Normal", "Fast"};

constexpr auto controlUnit = []<class Io>(Io& io, auto& r) {
    knownWord(io, "WorkMode", r.WorkMode, controlModeNames);
    knownWord(io, "StrobeMode", r.StrobeMode, strobeModeNames);
    io.as("ForceOffline", r.ForceOffline, ownFlag);
    io.as("LoopSense", r.LoopSense, ownFlag);
    if (io.isSent("LED"))
        io.inside("LED", [&](auto& led) {
            knownWord(led, "Speed", r.Speed, speedNames);
            led.text("CustomData", r.CustomData);
        });
};

// A number from 0 to most. Others are read as 0 and not written.
template <std::uint32_t most>
constexpr auto choice = []<class Io>(Io& io, const char* key, auto& field) {
    if (Io::reading || field <= most) io.as(key, field, upTo<most>);
};

constexpr auto coil = [](auto& io, auto& r) {
    io.num("CoilID", r.CoilID);
    choice<3>(io, "TriggerMode", r.TriggerMode);
    choice<1>(io, "Type", r.Type);
    io.num("DelayFlashID", r.DelayFlashID);
    io.num("FlashSerialID", r.FlashSerialID);
    choice<7>(io, "RedDirection", r.RedDirection);
    io.num("NextTriggerTime", r.NextTriggerTime);
    io.num("DelayTriggerTime", r.DelayTriggerTime);
    choice<3>(io, "SnapTriggerMode", r.SnapTriggerMode);
};
constexpr auto ioLane = [](auto& io, auto& r) {
    io.num("LaneNumber", r.LaneNumber);
    io.num("CarScheme", r.CarScheme);
    choice<2>(io, "WorkMode", r.WorkMode);
    io.list("Coils", r.Coils, r.CoilCount, coil);
};
constexpr auto trafficIO = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.Enable);
    if constexpr (Io::reading) r.LaneCount = 0;
    io.list("Lanes", r.Lanes, r.LaneCount, ioLane);
};

constexpr auto screen = [](auto& io, auto& r) {
    io.as("ipAddr", r.ipAddr, ownText);
    io.num("port", r.port);
    io.as("authorization", r.authorization, ownText);
    io.as("deviceNo", r.deviceNo, ownText);
    io.as("enable", r.enable, ownFlag);
};
constexpr auto cell = [](auto& io, auto& r) {
    io.num("cellNumber", r.cellNumber);
    io.num("cellType", r.cellType);
};

constexpr std::string_view directionNames[] = {"",      "Left",      "UpLeft", "Up",      "UpRight",
                                               "Right", "DownRight", "Down",   "DownLeft"};
constexpr std::string_view positionNames[] = {"", "Left", "Right"};
constexpr std::string_view rollNames[] = {"", "Disable", "Enable"};
constexpr auto arrow = [](auto& io, auto& r) {
    io.word("Direction", r.Direction, directionNames, {.anyCase = true});
    io.word("Position", r.Position, positionNames, {.anyCase = true});
    io.word("Roll", r.Roll, rollNames, {.anyCase = true});
};
constexpr auto guideScreen = [](auto& io, auto& r) {
    io.bytes("Text", r.Text);
    io.list("Arrow", r.Arrow, r.ArrowCount, arrow);
};

constexpr std::string_view lampModeNames[] = {"", "Timing", "Brightness", "SpaceState", "ICRCut"};
constexpr auto lamp = []<class Io>(Io& io, auto& r) {
    io.num("LightMask", r.LightMask);
    io.num("Brightness", r.Brightness);
    io.num("PreValue", r.PreValue);
    if constexpr (Io::reading) {
        if (const json::Value mode = io.json["Mode"]; mode.present())
            r.Mode = GetJsonIntInRange(mode, 0, 2, -1);
    } else if (r.Mode >= 0 && r.Mode <= 2) {
        io.num("Mode", r.Mode);
    }
    io.word("AutoMode", r.AutoMode, lampModeNames);
    io.as("TimeSchedule", r.TimeSchedule, weekSchedule);
    io.num("CarPassBrightness", r.CarPassBrightness);
};
constexpr auto lamps = [](auto& io, auto& r) { io.list(self, r.Lamps, r.LampCount, lamp); };

constexpr std::string_view controlTypeNames[] = {"", "TrafficTrustList", "AllSnapCar", "Order"};
constexpr std::string_view snapCarNames[] = {"", "Plate", "NoPlate"};
constexpr auto strobe = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable, Flag::one);
    io.words("ControlType", r.ControlType, r.ControlTypeCount, {controlTypeNames, {.anyCase = true}});
    io.object("EventHandler", r.EventHandler, linkage);
    io.object("EventHandlerClose", r.EventHandlerClose, linkage);
    io.words("AllSnapCar", r.AllSnapCar, r.AllSnapCarCount, snapCarNames);
    io.flag("FlowCarEnable", r.FlowCarEnable, Flag::one);
};

constexpr std::string_view announcedNames[] = {"", "Tips", "Plate"};
constexpr auto broadcast = [](auto& io, auto& r) {
    io.words("Enable", r.Enable, r.EnableCount, {announcedNames, {.anyCase = true}}, Empty::null);
    io.text("NormalCar", r.NormalCar);
    io.text("TrustCar", r.TrustCar);
    io.text("SuspiciousCar", r.SuspiciousCar);
};
constexpr auto broadcasts = [](auto& io, auto& r) {
    io.list(self, r.Broadcasts, r.BroadcastCount, broadcast);
};

constexpr std::string_view brushModeNames[] = {"Unknown", "Manual", "Timing", "Auto", "Tour", "Cycle"};
constexpr Both enableMode{
    [](json::Value sent, auto& mode) {
        mode = static_cast<std::uint32_t>(GetJsonIntInRange(sent, 0, 1, -1) + 1);
    },
    [](json::Builder to, const auto& mode) { to = static_cast<std::int32_t>(mode) - 1; }};
constexpr auto brushMode = []<class Io>(Io& io, auto& r) {
    io.word("Mode", r.Mode, brushModeNames, {.anyCase = true, .bothWays = true});
    if (Io::reading || r.EnableMode == 1 || r.EnableMode == 2) io.as("EnableMode", r.EnableMode, enableMode);
    if constexpr (Io::reading)
        r.Port = GetJsonIntInRange(io.json["Port"], INT32_MIN, INT32_MAX, -2);
    else
        io.num("Port", r.Port, Absent{-2});
    io.num("Sensitivity", r.Sensitivity);
};

constexpr auto rainBrush = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("SpeedRate", r.nSpeedRate);
    io.as("TimeSchedule", r.stuTimeSchedule, timeSections);
    io.num("Interval", r.nInterval);
    io.flag("ProtectEnable", r.bProtectEnable);
    io.num("ProtectTime", r.nProtectTime);
    io.inside("RainBrushTour", [&](auto& tour) {
        tour.num("Times", r.nTimes);
        tour.num("Period", r.nPeriod);
    });
    io.inside("RainBrushCycle", [&](auto& cycle) {
        cycle.text("Unit", r.szUnit);
        cycle.num("CycleLength", r.nCycleLength);
        cycle.num("RunTime", r.nRunTime);
        cycle.num("CycleInterval", r.nCycleInterval);
        cycle.num("SelfCleanTimes", r.nSelfCleanTimes);
        cycle.text("FirstRunTime", r.szFirstRunTime);
    });
    io.num("SelfCleanRunTime", r.nSelfCleanRunTime);
};

constexpr auto denoise = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("DenoiseValue", r.DenoiseValue);
};
constexpr auto denoises = [](auto& io, auto& r) { io.list(self, r.Items, denoise); };

// An empty list tells of no channel.
std::int32_t parseDenoises(const Configuration& configuration, const char* text, void* output,
                           std::uint32_t size, std::uint32_t* returned) {
    const json::Document reply = readReply(text, configuration.reading.result, anything);
    const json::Value table = reply["params"]["table"];
    if (size >= configuration.record.size && table.present() && table.isArray() && table.size() == 0)
        return 1;
    return parseRecords(configuration, text, output, size, returned);
}

constexpr Reading kept{.clear = Clear::members};
constexpr Reading list{.clear = Clear::members, .types = anArray};
constexpr Reading each{
    .noTable = NoTable::refusedAsEmpty, .records = Records::perSent, .otherType = NoTable::refusedAsEmpty};

// An input that isn't a whole number of records holds others than these.
std::int32_t packWhole(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                       char* text, std::uint32_t size) {
    return inputSize % configuration.record.size ? 0
                                                 : packRecords(configuration, input, inputSize, text, size);
}

constexpr Configuration rows[] = {
    {"WorkState", codec<WorkStateConfigInfo>(workState), each, {.onlyOne = true}},
    {"LanesStateReport", codec<LanesStateReportConfigInfo>(lanesReport), merged(kept)},
    {"AutoStartupDelay",
     codec<AutoStartupDelayConfigInfo>(startupDelay),
     {.result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"ECKConfig",
     codec<ECKConfigConfigInfo>(controlUnit),
     {.clear = Clear::nothing, .noTable = NoTable::refusedAsEmpty, .types = anObject}},
    {"TrafficIO", codec<TrafficIOConfigInfo>(trafficIO), merged(kept)},
    {"ParkingSpaceScreen",
     codec<ParkingSpaceScreenConfigInfo>(screen),
     each,
     {.root = Root::array},
     parseRecords,
     packWhole},
    {"ParkingSpaceCellStatus",
     codec<ParkingSpaceCellStatusConfigInfo>(cell),
     each,
     {.root = Root::array},
     parseRecords,
     packWhole},
    {"GuideScreen",
     codec<GuideScreenConfigInfo>(guideScreen),
     {.clear = Clear::members, .noTable = NoTable::refusedAsEmpty, .types = anObject}},
    {"ConstantLamp", codec<ConstantLampConfigInfo>(lamps), merged(list)},
    {"TrafficStrobe",
     codec<TrafficStrobeConfigInfo>(strobe),
     {.clear = Clear::nothing, .records = Records::perItem},
     {.root = Root::perSize}},
    {"TrafficVoiceBroadcast", codec<TrafficVoiceBroadcastConfigInfo>(broadcasts), merged(list)},
    {"RainBrushMode", codec<RainBrushModeConfigInfo>(brushMode), each, {.root = Root::perSize}},
    {"RainBrush",
     codec<RainBrushInfo>(rainBrush),
     {.result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"ThermDenoise",
     codec<ThermDenoiseConfigInfo>(denoises),
     {.clear = Clear::nothing, .records = Records::nested, .depth = 1, .allOrNone = true, .types = anArray},
     {.root = Root::perRecord},
     parseDenoises},
};

} // namespace

extern const Family trafficControlTables = {rows};

} // namespace config

} // namespace devcodec
