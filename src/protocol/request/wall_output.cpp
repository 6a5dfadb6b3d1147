#include "protocol/request/wall_output.h"

#include "protocol/names/split_words.h"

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
constexpr auto screenControl = []<class Io>(Io& io, auto& r) {
    io.inside("CommPort", [&](auto& port) {
        port.num("PortIndex", r.portIndex);
        port.as("Attribute", r.attribute, commAttribute);
        if constexpr (Io::reading) // an unknown speed reads as the first one
            if (r.attribute && BaudRates[r.attribute->byBaudRate] != port.json["Attribute"][0].i32())
                r.attribute.reset();
        port.text("Protocol", r.protocol);
        port.texts("ScreenCode", r.screenCodes, Empty::null);
    });
    io.texts("VideoOutputResolution", r.resolutions, Empty::null);
    io.as("ScreenInPorts", r.inPorts, inPorts);
};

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
    readRecord(params, schedule,
               [](auto& io, auto& r) { io.as("powerSchedule", r.stuSchedule, timeSections); });
}

void CReqMonitorWallSetPowerSchedule::write(json::Builder params) const {
    Writer(params).as("powerSchedule", schedule.stuSchedule, timeSections);
}

void CReqMonitorWallGetScreenControlParams::read(json::Value params) {
    screen = {};
    Reader(params).object("screenParams", screen, screenControl);
}

void CReqMonitorWallSetScreenControlParams::write(json::Builder params) const {
    Writer(params).object("screenParams", screen, screenControl);
}

} // namespace devcodec
