#include "protocol/request/wall_output.h"

#include "protocol/names/split_words.h"

#include <bit>

namespace devcodec {

namespace {

constexpr auto inPortDevice = [](auto& io, auto& r) {
    io.text("Type", r.type);
    io.text("Address", r.address);
    io.inside("Connection", [&](auto& connection) {
        connection.text("Device", r.device);
        connection.num("OutputChannel", r.outputChannel);
    });
};
// A port without devices is null, and keeps its place.
constexpr Both inPorts{[](json::Value list, std::vector<ScreenInPort>& ports) {
                           for (const json::Value port : list)
                               Reader(port).list(self, ports.emplace_back().devices, inPortDevice);
                       },
                       [](json::Builder to, const std::vector<ScreenInPort>& ports) {
                           for (std::size_t i = 0; i < ports.size(); ++i)
                               Writer(to[i]).list(self, ports[i].devices, inPortDevice);
                       }};
// What isn't known of a line reads as something else: sent back, that would cut off the screens.
bool isWhole(const CommAttribute& read, json::Value sent) {
    json::Document back;
    PacketCommAttribute(read, back.build());
    return json::write(back.root()) == json::write(sent);
}

constexpr auto screenControl = []<class Io>(Io& io, auto& r) {
    io.inside("CommPort", [&](auto& port) {
        port.num("PortIndex", r.portIndex);
        port.as("Attribute", r.attribute, commAttribute);
        if constexpr (Io::reading)
            if (r.attribute && !isWhole(*r.attribute, port.json["Attribute"])) r.attribute.reset();
        port.text("Protocol", r.protocol);
        port.texts("ScreenCode", r.screenCodes, Empty::null);
    });
    io.texts("VideoOutputResolution", r.resolutions, Empty::null);
    io.as("ScreenInPorts", r.inPorts, inPorts);
};

constexpr std::string_view pictureNames[] = {"Brightness", "Contrast", "Saturation", "Shapeness", "Denoise"};
constexpr std::string_view signalNames[] = {"Brightness", "Contrast", "HorPosition", "VerPosition", "Clock"};
constexpr std::string_view menuNames[] = {"Menu", "Up", "Down", "Left", "Right", "FactoryMenu"};

struct AttributeType {
    std::string_view name;
    Names attributes;
};
constexpr AttributeType types[] = {
    {"Video", pictureNames}, {"YPbPr", pictureNames}, {"VGA", signalNames},
    {"DVI", signalNames},    {"MENU", menuNames},
};
static_assert(std::size(types) == std::size(WallAttributeCaps{}.stuTypes));

} // namespace

void CReqMonitorWallGetDispMode::read(json::Value params) {
    modes.clear();
    for (const json::Value offered : params["Mode"]) {
        std::vector<std::uint32_t>& known = modes.emplace_back();
        for (const json::Value mode : offered) known.push_back(TextToEnum(mode, DisplayModeNames));
    }
}

void CReqMonitorWallSetDispMode::write(json::Builder params) const {
    params["Mode"] = wordOf(mode, DisplayModeNames);
}

void CReqMonitorWallGetPowerSchedule::read(json::Value params) {
    schedule = {};
    Reader io(params);
    powerSchedule(io, "powerSchedule", schedule);
}

void CReqMonitorWallSetPowerSchedule::write(json::Builder params) const {
    Writer io(params);
    powerSchedule(io, "powerSchedule", schedule);
}

void CReqMonitorWallGetAttrCaps::read(json::Value params) {
    versions::clear(caps);
    for (std::size_t type = 0; type < std::size(types); ++type) {
        const json::Value offered = params["attributeCaps"][types[type].name];
        caps.stuTypes[type].bSupport = offered.present();
        for (const json::Value name : offered)
            if (const auto bit = TextToEnum(name, types[type].attributes, UnknownWord::pastEnd);
                bit < types[type].attributes.size())
                caps.stuTypes[type].dwMask |= 1U << bit;
    }
}

void CReqMonitorWallSetAttribute::write(json::Builder params) const {
    const bool known = type < std::size(types);
    params["type"] = types[known ? type : 0].name;
    const json::Builder values = params["attribute"];
    for (const WallAttribute& item : attributes) {
        const auto bit = static_cast<std::size_t>(std::countr_zero(item.attribute));
        if (known && std::has_single_bit(item.attribute) && bit < types[type].attributes.size())
            values[types[type].attributes[bit]] = item.value;
    }
}

void CReqMonitorWallGetScreenControlParams::read(json::Value params) {
    screen = {};
    Reader(params).object("screenParams", screen, screenControl);
}

void CReqMonitorWallSetScreenControlParams::write(json::Builder params) const {
    Writer(params).object("screenParams", screen, screenControl);
}

} // namespace devcodec
