// Cascades: devices that are connected to a superior one, in a tree.
#pragma once

#include "protocol/convert/remote_device_info.h"
#include "protocol/request/request.h"

#include <devcodec/request/cascade.h>

namespace devcodec {

struct CReqCascadeInstance : Request<"cascade.factory.instance", createsObject> {};
struct CReqCascadeDestroy : Request<"cascade.destroy", resultRequired> {};

struct CReqCascadeSearch : Request<"cascade.search", resultRequired> {
    std::optional<std::string> deviceSerialNo; // below that device
    std::optional<std::string> machineName;
    std::optional<std::string> machineAddress;
    std::optional<std::string> serialNo;
    std::optional<std::string> channelName;
    std::vector<RemoteDeviceRecord> devices; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqCascadeGetSuperiorList : Request<"cascade.getSuperiorList", resultRequired> {
    std::vector<RemoteDeviceRecord> devices; // the reply

    void read(json::Value params) override;
};

struct CascadeTreeNode {
    std::int32_t level = 0; // 0 for the root
    std::string path;       // the serial numbers from the root on, each after a full stop; at most 259 bytes
    RemoteDeviceRecord device;
};

struct CReqCascadeGetMatrixTree : Request<"cascade.getTree", resultRequired> {
    std::optional<std::string> deviceSerialNo; // below that device
    std::int32_t level = 0;                    // how deep
    std::vector<CascadeTreeNode> nodes;        // the reply: each device before those below it

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// The record is of the library's version; see ConvertRemoteDeviceToOld.
void CopyCascadeTreeNode(const CascadeTreeNode& node, CascadeTreeNodeInfo& info);

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field cascadeTreeNode[] = {u32, text(260), record(remoteDeviceInfo)};
template <>
inline constexpr Layout layoutOf<CascadeTreeNodeInfo> = cascadeTreeNode;

} // namespace devcodec::versions
