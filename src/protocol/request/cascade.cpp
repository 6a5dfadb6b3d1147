#include "protocol/request/cascade.h"

namespace devcodec {

void CReqCascadeSearch::write(json::Builder params) const {
    const Writer io(params);
    io.text("deviceSerialNo", deviceSerialNo);
    const Writer condition(params["condition"]);
    condition.text("machineName", machineName);
    condition.text("machineAddress", machineAddress);
    condition.text("serialNo", serialNo);
    condition.text("channelName", channelName);
}

void CReqCascadeSearch::read(json::Value params) {
    devices.clear();
    Reader(params).list("devices", devices, remoteDevice);
}

void CReqCascadeGetSuperiorList::read(json::Value params) {
    devices.clear();
    Reader(params).list("devices", devices, remoteDevice);
}

void CReqCascadeGetMatrixTree::write(json::Builder params) const {
    const Writer io(params);
    io.text("deviceSerialNo", deviceSerialNo);
    io.num("level", level);
}

namespace {

// A path goes on below its own device only, and a long one ends where applications have no more room for it.
void readTree(json::Value from, std::int32_t level, std::string path, std::vector<CascadeTreeNode>& nodes) {
    if (const json::Value device = from["device"]; device.present() && device.isObject()) {
        if (!Quota::take(sizeof(CascadeTreeNode))) return;
        CascadeTreeNode& node = nodes.emplace_back();
        node.level = level;
        Reader(device).object(self, node.device, remoteDevice);
        char field[sizeof CascadeTreeNodeInfo::szPath];
        toPlain(field, path + "." + node.device.szSerialNo.value_or(""));
        path = node.path = text::field(field);
    }
    for (const json::Value child : from["children"]) readTree(child, level + 1, path, nodes);
}

} // namespace

void CReqCascadeGetMatrixTree::read(json::Value params) {
    nodes.clear();
    readTree(params, 0, {}, nodes);
}

void CopyCascadeTreeNode(const CascadeTreeNode& node, CascadeTreeNodeInfo& info) {
    info.nLevel = node.level;
    toPlain(info.szPath, node.path);
    ConvertRemoteDeviceToOld(node.device, info.stuDevice);
}

} // namespace devcodec
