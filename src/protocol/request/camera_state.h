// The state of a device's cameras, their users, and the channels that there are for them. object is the
// device's manager of cameras; see camera.h.
#pragma once

#include "protocol/request/subscription.h"
#include "utils/versions.h"

#include <devcodec/request/camera.h>

#include <memory>
#include <optional>
#include <vector>

namespace devcodec {

// Each notification is about one camera.
struct CReqLogicDevAttach
    : Attach<"LogicDeviceManager.attachCameraState", "client.notifyCameraState", NamedBy::object> {
    std::vector<std::int32_t> channels; // none: all
    CameraStateNotifyInfo state = {};   // of the last notification

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
using CReqLogicDevDetach = Detach<"LogicDeviceManager.detachCameraState", CReqLogicDevAttach>;

struct CameraStateInfo {
    std::int32_t channel = -1;
    CameraState connectionState = CAMERA_STATE_UNKNOWN;
    std::optional<bool> capsState;
};

struct CReqLogicGetCameraState : Request<"LogicDeviceManager.getCameraState"> {
    std::vector<std::int32_t> uniqueChannels; // at least one; -1 is all of them
    std::vector<CameraStateInfo> states;      // the reply, of a refusal as well

    bool sendable() const override { return !uniqueChannels.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
    bool OnDeserialize(json::Value reply) override {
        return IREQ::OnDeserialize(reply) && reply["result"].flag();
    }
};

struct CameraUserEntry {
    std::uint32_t index = 0; // its place in the device's list
    std::string name;
    std::string password;
};

struct CReqMatrixGetCameraUsers : Request<"LogicDeviceManager.getCameraUsers", resultRequired> {
    std::uint32_t channelOffset = 0;
    std::uint32_t count = 0;            // of cameras
    std::vector<CameraUserEntry> users; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqLogicDeviceManagerModifyPassword : Request<"LogicDeviceManager.modifyPassword"> {
    std::int32_t uniqueChannel = 0;
    std::string userName;
    std::string password;
    std::string oldPassword;
    PasswordModifyResult result = {}; // the reply; a refusal tells how many attempts are left

    std::uint32_t Deserialize(std::string_view received) override;
    void write(json::Builder params) const override;
    bool OnDeserialize(json::Value reply) override;
};

// Totals that a device doesn't tell are the sums of the others.
void ParseChannelCountInfo(json::Value from, ChannelCountInfo& counts);

template <Method method>
struct ChannelCounts : Request<method, resultRequired> {
    ChannelCountInfo counts = {}; // the reply

    void read(json::Value params) override { ParseChannelCountInfo(params["channelCountInfo"], counts); }
};
using CReqLogicDevMgrGetVideoInChn = ChannelCounts<"LogicDeviceManager.getVideoInputChannels">;
using CReqLogicDevMgrGetVideoOutChn = ChannelCounts<"LogicDeviceManager.getVideoOutputChannels">;

struct CReqLogicDeviceGetVideoInputInfo : Request<"LogicDeviceManager.getVideoInputInfo"> {
    double bandWidthLimit = 0; // the reply
    double bandWidthLeft = 0;

    void write(json::Builder params) const override { params["Type"] = "VideoInputBandWidthInfo"; }
    bool complete(json::Value params) const override { return params["VideoInputBandWidthInfo"].present(); }
    void read(json::Value params) override;
};

struct CGetActiveChannelInfo : Request<"LogicDeviceManager.getActiveChannelInfo"> {
    std::unique_ptr<ActiveChannelInfo> info; // the reply; 1.5 MB

    void read(json::Value params) override;
};

struct CReqControlCameraSleep : Request<"LogicDeviceManager.controlCameraSleep", resultRequired> {
    std::int32_t uniqueChannel = 0;
    bool sleepAllowed = false;

    void write(json::Builder params) const override {
        params["UniqueChannel"] = uniqueChannel;
        params["IsSleepAllowed"] = sleepAllowed;
    }
};

struct CReqWakeUpCamera : Request<"LogicDeviceManager.wakeUpCamera", resultRequired> {
    std::int32_t uniqueChannel = 0;

    void write(json::Builder params) const override { params["uniqueChannel"] = uniqueChannel; }
};

// The channels by what they are for, and which of them are asked for, for the requests that have these in
// their "params".
enum ChannelInfoType { allChannels, inputChannels, outputChannels };
void ParseChannelInfo(json::Value params, ChannelInfoByType& channels);
void PacketChannelInfoType(json::Builder params, ChannelInfoType type);

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field cameraStateNotifyInfo[] = {2 * u32};
inline constexpr Field passwordModifyResult[] = {3 * u32};
inline constexpr Field channelCountInfo[] = {6 * u32};
inline constexpr Field channelCountPair[] = {2 * record(channelCountInfo)};
inline constexpr Field activeChannelInfo[] = {u32, array(sizeof ActiveChannelInfo::stuChannels, u8)};
// clang-format off
inline constexpr Field channelInfoByType[] = {
    u32, array(64, u32), u32, array(4, u32), u32, array(4, u32), u32, array(4, u32),
    u32, array(64, u32), u32, array(128, u8), u32, array(64, u32), u32, array(64, u32),
    u32, array(4092, u8), u32, array(128, u32), u32, array(128, u32), array(512, u8),
    u32, array(2048, u8), u32, array(2048, u8), u32,
};
// clang-format on

template <>
inline constexpr Layout layoutOf<CameraStateNotifyInfo> = cameraStateNotifyInfo;
template <>
inline constexpr Layout layoutOf<PasswordModifyResult> = passwordModifyResult;
template <>
inline constexpr Layout layoutOf<ChannelCountInfo> = channelCountInfo;
template <>
inline constexpr Layout layoutOf<ChannelCountPair> = channelCountPair;
template <>
inline constexpr Layout layoutOf<ActiveChannelInfo> = activeChannelInfo;
template <>
inline constexpr Layout layoutOf<ChannelInfoByType> = channelInfoByType;

static_assert(sizeOf(channelCountPair) == sizeof(ChannelCountPair));

} // namespace devcodec::versions
