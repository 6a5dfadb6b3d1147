// Pictures made of several, and the matrices that switch them.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/split.h"
#include "protocol/convert/whole.h"

#include <devcodec/config/composition.h>

#include <algorithm>

namespace devcodec::config {

namespace {

constexpr auto smallPicture = [](auto& io, auto& r) {
    io.text("DeviceID", r.szDeviceID);
    io.num("Channel", r.nChannel);
    io.flag("Audio", r.bAudio, Flag::one);
    io.as("Position", r.nPosition, intArray4);
};
constexpr auto pictureWindow = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.text("DeviceID", r.szDeviceID);
    io.num("Channel", r.nChannel);
    io.list("SmallPic", callers(r.pstuSmallPics, r.nMaxSmallPic), r.nRetSmallPic, smallPicture);
};

// The windows of each split mode. The arrays are the caller's on every level, so nothing is cleared as a
// whole; a plan that has no room for its windows isn't written, since the device would lose them.
constexpr std::string_view extendName = "Extend";
void readPlans(json::Value table, CFG_PICINPIC_INFO& r) {
    const auto plans = callers(r.pstuPlans, r.nMaxPlan);
    r.nRetPlan = 0;
    table.members([&](std::string_view name, json::Value windows) {
        if (r.nRetPlan == plans.size() || text::equalNoCase(name, extendName) || isSetting(windows)) return;
        CFG_PICINPIC_PLAN& plan = plans[r.nRetPlan++];
        plan.emSplitMode = static_cast<std::uint32_t>(SplitModeFromText(name));
        const Reader io(windows, Missing::cleared);
        io.list(self, callers(plan.pstuWindows, plan.nMaxWindow), plan.nRetWindow, pictureWindow);
    });
}
void writePlans(json::Builder to, const CFG_PICINPIC_INFO& r) {
    const Writer io(to);
    const auto plans = callers(r.pstuPlans, r.nMaxPlan);
    for (const CFG_PICINPIC_PLAN& plan : plans.first(itemsIn(r.nRetPlan, plans.size()))) {
        const std::string name = SplitModeToText(static_cast<std::int32_t>(plan.emSplitMode));
        const auto windows = callers(plan.pstuWindows, plan.nMaxWindow);
        if (!name.empty() && !windows.empty())
            io.list(std::string_view(name), windows, plan.nRetWindow, pictureWindow, Empty::written);
    }
}

// The first record is the table itself, the others are the items of its "Extend".
std::int32_t parsePictureInPicture(const Configuration& configuration, const char* text, void* output,
                                   std::uint32_t size, std::uint32_t* returned) {
    auto* records = static_cast<CFG_PICINPIC_INFO*>(output);
    const std::uint32_t room = size / sizeof *records;
    if (room == 0) return 0;
    if (returned) *returned = 0;
    const json::Document reply = readReply(text, configuration.reading.result, anObject);
    if (!reply.valid()) return 0;
    const json::Value table = reply["params"]["table"];
    if (table.isNull() || !table.isObject()) return 1;

    std::uint32_t filled = 0;
    const auto read = [&](json::Value from, CFG_PICINPIC_INFO& record) {
        if (!from.isObject() || callers(record.pstuPlans, record.nMaxPlan).empty()) return;
        readPlans(from, record);
        ++filled;
    };
    read(table, records[0]);
    const json::Value others = table[extendName];
    for (int i = 0; i < others.size(room - 1); ++i) read(others[i], records[i + 1]);
    if (returned) *returned = static_cast<std::uint32_t>(filled * sizeof *records);
    return 1;
}
std::int32_t packPictureInPicture(const Configuration&, const void* input, std::uint32_t inputSize,
                                  char* text, std::uint32_t size) {
    const std::span records(static_cast<const CFG_PICINPIC_INFO*>(input),
                            inputSize / sizeof(CFG_PICINPIC_INFO));
    if (records.empty() || size == 0) return 0;
    json::Document document;
    writePlans(document.build(), records[0]);
    for (std::size_t i = 1; i < records.size(); ++i)
        writePlans(document.build()[extendName][i - 1], records[i]);
    return writeOut(document.root(), text, size);
}

constexpr std::int32_t pictureInPictureMode = 1999;
constexpr auto composedChannel = []<class Io>(Io& io, auto& r) {
    const bool placed = Io::reading || r.emSplitMode == pictureInPictureMode;
    io.as("Split", r.emSplitMode, splitMode);
    io.nums("ChannelCombination", r.nChannelCombination, r.nChannelCombinationNum);
    io.list("Window", r.stuWindow, r.nWindowNum, [&](auto& window, auto& record) {
        window.num("Channel", record.nChannel);
        if (placed) window.as("Position", record.nPosition, intArray4);
        window.text("Type", record.szType, Empty::left);
        window.num("StreamType", record.nStreamType, Absent{-1});
    });
    // What is left of the plan before may begin like this one.
    if constexpr (Io::reading) std::ranges::fill(r.byReserved, std::uint8_t{});
    if (Io::reading || r.szPlanName[0]) whole(io, "PlanName", r.szPlanName, r.byReserved);
    io.nums("AudioSrc", r.nAudioSrc, r.nAudioSrcNum);
    io.text("AudioType", r.szAudioType, Empty::left);
};

constexpr auto lowerOutput = [](auto& io, auto& r) {
    io.nums("In", r.nIn, r.nInNum, Empty::null);
    io.text("Name", r.szName);
    io.as("Mode", r.emSplitMode, Settled{splitMode});
};
constexpr auto lowerMatrix = [](auto& io, auto& r) { io.list(self, r.stuOutput, r.nOutputNum, lowerOutput); };
constexpr auto lowerMatrices = [](auto& io, auto& r) {
    io.list(self, r.stuMatrix, r.nMatrixNum, lowerMatrix);
};

constexpr std::string_view inputFormatNames[] = {"VGA"};
constexpr auto inputSource = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.text("ControlID", r.szControlID);
    io.as("Active", r.bActive, numberedFlag);
    io.word("Format", r.emFormat, inputFormatNames, {.bothWays = true});
};
constexpr auto analogMatrix = []<class Io>(Io& io, auto& r) {
    io.text("Name", r.szName);
    io.text("Model", r.szModel);
    io.text("UserName", r.szUserName);
    io.text("PassWord", r.szPassword);
    io.num("InputChannelCount", r.nInputChannelCount);
    io.num("OutputChannelCount", r.nOutputChannelCount);
    io.text("Protocol", r.szProtocol);
    if (io.isSent("CommPort"))
        io.inside("CommPort", [&](auto& port) {
            port.num("PortIndex", r.nPortIndex);
            port.num("Address", r.nAddress);
            port.keeping().as("Attribute", r.stuAttribute, commAttribute);
        });
    listInRoom(io, "InputChannelSource", callers(r.pstuInputSources, r.nMaxInputSourceCount),
               r.nRetInputSourceCount, inputSource);
    if constexpr (!Io::reading) io.json["InputChannelSource"]; // null without an array
};
constexpr auto matrixProtocol = [](auto& io, auto& r) { io.text("Protocol", r.szProtocol); };

constexpr Reading namedOrNone{.clear = Clear::members,
                              .noTable = NoTable::noRecord,
                              .records = Records::named,
                              .types = anObject,
                              .otherType = NoTable::noRecord};
constexpr Codec composed = codec<CFG_COMPOSE_CHANNEL_INFO>(composedChannel);
constexpr Reading composedTable{.clear = Clear::members, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {.name = "PicInPic", .parse = parsePictureInPicture, .pack = packPictureInPicture},
    {"ComposeChannel", composed, composedTable, rootOf(Root::one)},
    {"ComposeLinkage", composed, composedTable, rootOf(Root::one)},
    {"LowerMatrix",
     codec<CFG_LOWER_MATRIX_INFO>(lowerMatrices),
     {.clear = Clear::first, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"AnalogMatrix", keyedBy<&CFG_ANALOG_MATRIX_INFO::szID>(codec<CFG_ANALOG_MATRIX_INFO>(analogMatrix)),
     namedOrNone, rootOf(Root::named)},
    {"AnalogMatrixProtocol",
     keyedBy<&CFG_ANALOG_MATRIX_PROTOCOL::szName>(codec<CFG_ANALOG_MATRIX_PROTOCOL>(matrixProtocol)),
     namedOrNone, rootOf(Root::named)},
};

} // namespace

extern const Family compositionTables = {rows};

} // namespace devcodec::config
