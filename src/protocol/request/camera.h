// The cameras that a device shows: their list, and adding to it. What state they are in is in camera_state.h.
//
// object is the device's manager of cameras, made with CReqLogicDevMngerIns.
#pragma once

#include "protocol/convert/remote_device_info.h"
#include "protocol/request/request.h"

#include <devcodec/request/camera.h>

namespace devcodec {

struct CReqLogicDevMngerIns : Request<"LogicDeviceManager.factory.instance", createsObject> {};
struct CReqLogicDevDestroy : Request<"LogicDeviceManager.destroy", objectAlways | resultRequired> {};

// What a device tells of a camera, it gets back.
struct LogicCameraRecord {
    std::string name;
    std::string deviceID; // the device that it belongs to
    std::string controlID;
    std::int32_t channel = 0;       // of that device
    std::int32_t uniqueChannel = 0; // of this one
    bool enable = false;
    std::optional<std::string> type;        // "Local", "Remote", "Compose", "Matrix", "Cascade", ...
    std::optional<std::string> videoStream; // "Main", "Extra1", ..., "Auto", "Preview", "Snapshot", ...
    std::optional<RemoteDeviceRecord> device;
};
inline constexpr auto logicCamera = [](auto& io, auto& r) {
    io.text("Name", r.name);
    io.text("DeviceID", r.deviceID);
    io.text("ControlID", r.controlID);
    io.num("Channel", r.channel);
    io.num("UniqueChannel", r.uniqueChannel);
    io.flag("Enable", r.enable);
    io.text("Type", r.type);
    io.text("VideoStream", r.videoStream);
    io.object("DeviceInfo", r.device, remoteDevice);
};

// The record of applications is of the library's version; see ConvertRemoteDeviceToOld.
void ConvertLogicCameraToInfo(const LogicCameraRecord& camera, LogicCameraInfo& info);
void ConvertLogicCameraFromInfo(const LogicCameraInfo& info, LogicCameraRecord& camera);

struct CReqMatrixGetCameraAll : Request<"LogicDeviceManager.getCameraAll", resultRequired> {
    std::vector<LogicCameraRecord> cameras; // the reply

    void read(json::Value params) override;
};

struct CReqMatrixSetCamera : Request<"LogicDeviceManager.setCamera", resultRequired> {
    std::vector<LogicCameraRecord> cameras; // at least one

    bool sendable() const override { return !cameras.empty(); }
    void write(json::Builder params) const override;
};

// Cameras of any devices, each with what is needed to reach it.
struct CReqLogicDeviceManagerAdd : Request<"LogicDeviceManager.addCamera", resultRequired> {
    struct Camera {
        std::string deviceID;
        std::int32_t channel = 0;
        std::string name;
        RemoteDeviceRecord device; // its address, port, login, protocol and name
    };
    std::vector<Camera> cameras;          // at least one
    std::vector<CameraAddResult> results; // the reply

    bool sendable() const override { return !cameras.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CameraChannel {
    std::int32_t uniqueChannel = 0; // where it is shown
    std::int32_t channel = 0;       // on its device
};

// Channels of one device.
struct ReqLogicByDeviceManagerAdd : Request<"LogicDeviceManager.addCameraByDevice", resultRequired> {
    std::string deviceID;
    RemoteDeviceRecord device;
    std::vector<CameraChannel> cameras; // at least one

    std::string addedDeviceID; // the reply
    std::vector<CameraChannelResult> results;

    bool sendable() const override { return !cameras.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// Channels of several devices, each a group.
struct ReqLogicByGroupManagerAdd : Request<"LogicDeviceManager.addCameraByGroup", resultRequired> {
    struct Group {
        std::string deviceID;
        RemoteDeviceRecord device;
        std::vector<CameraChannel> cameras;
    };
    struct Result {
        std::string deviceID;
        std::vector<CameraChannelResult> cameras;
    };
    std::vector<Group> groups;   // at least one
    std::vector<Result> results; // the reply

    bool sendable() const override { return !groups.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// Groups as the device lists them, as it is told them by their channels, and a condition for their cameras'
// type, for the requests that have these in their "params".
struct CameraGroup {
    std::string deviceID;
    RemoteDeviceRecord device;
    std::vector<LogicCameraRecord> cameras;
};
struct CameraGroupChannels {
    std::string deviceID;
    std::vector<std::int32_t> channels;
};
std::vector<CameraGroup> ParseCameraGroupList(json::Value params);
void PacketCameraGroupChannels(json::Builder params, const std::vector<CameraGroupChannels>& groups);
void PacketCameraTypeCondition(json::Builder params, const std::string& type);

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field logicCameraInfo[] = {3 * text(128), 3 * u32, record(remoteDeviceInfo), 4 * u32};
inline constexpr Field cameraAddResult[] = {text(128), 3 * u32};
inline constexpr Field cameraChannelResult[] = {2 * u32};

template <>
inline constexpr Layout layoutOf<LogicCameraInfo> = logicCameraInfo;
template <>
inline constexpr Layout layoutOf<CameraAddResult> = cameraAddResult;
template <>
inline constexpr Layout layoutOf<CameraChannelResult> = cameraChannelResult;

} // namespace devcodec::versions
