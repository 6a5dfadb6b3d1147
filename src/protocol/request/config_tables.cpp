#include "protocol/request/config_tables.h"

namespace devcodec {

// Setting all channels to nothing would cut off every remote device.
bool CReqConfigRemoteChannel::sendable() const {
    return channel <= UINT16_MAX && (direction_ == get || channel >= 0 || !channels.empty());
}

void CReqConfigRemoteChannel::write(json::Builder params) const {
    params["name"] = "RemoteChannel";
    if (channel >= 0) params["channel"] = channel;
    if (direction_ == get) return;
    const Writer table(params["table"]);
    if (channel < 0)
        table.list(self, channels, remoteChannel);
    else if (const auto found = channels.find(static_cast<std::uint16_t>(channel)); found != channels.end())
        table.object(self, found->second, remoteChannel);
}

void CReqConfigRemoteChannel::read(json::Value params) {
    if (direction_ == set) return;
    channels.clear();
    const Reader table(params["table"]);
    if (channel < 0)
        table.list(self, channels, remoteChannel);
    else if (table.json.present() && table.json.isObject())
        table.object(self, channels[static_cast<std::uint16_t>(channel)], remoteChannel);
}

void CReqConfigRemoteDevice::write(json::Builder params) const {
    params["name"].text(device.empty() ? "RemoteDevice" : "RemoteDevice." + device);
}

// A device that was asked for by its name comes alone or in a table as well.
void CReqConfigRemoteDevice::read(json::Value params) {
    devices.clear();
    const Reader table(params["table"]);
    if (!table.json["Address"].isString()) {
        table.named(self, devices, &RemoteDeviceRecord::szID, remoteDevice);
        return;
    }
    devices.emplace_back().szID = device;
    table.object(self, devices.back(), remoteDevice);
}

void CReqConfigMonitorWall::read(json::Value params) {
    blocks.clear();
    for (const json::Value wall : params["table"]) {
        if (wall["Enable"].present() && !wall["Enable"].flag()) continue;
        for (const json::Value block : wall["Blocks"])
            blocks.push_back({wall["Name"].text(), block["CompositeID"].text()});
    }
}

} // namespace devcodec
