// What a device can encode, and how it should for a recording to last.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/encode.h>

#include <string>
#include <vector>

namespace devcodec {

struct CReqEncodeInstance : Request<"encode.factory.instance", createsObject> {};
struct CReqEncodeDestroy : Request<"encode.destroy"> {};

struct CReqEncodeGetWholeState : Query<"encode.getWholeState"> {
    std::int32_t state = 0; // the reply

    bool complete(json::Value params) const override { return params["state"].present(); }
    void read(json::Value params) override { state = params["state"]; }
};

struct CReqEncodeGetCfgCaps : Query<"encode.getConfigCaps"> {
    std::int32_t channel = 0;
    std::int32_t stream = 0;         // 0 Main, 1 Extra1, 2 Extra2, 3 Extra3, 4 Snapshot; others aren't sent
    std::string config;              // JSON: what can be done beside these settings
    std::uint32_t videoStandard = 0; // "D1" has 576 lines, with 1 it has 480
    EncodeCaps caps = {};            // the reply

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return capsIn(params).present(); }
    void read(json::Value params) override;

private:
    json::Value capsIn(json::Value params) const noexcept;
};

struct CReqEncodePlan : Query<"encode.getEncodePlan"> {
    std::uint32_t channel = 0;
    std::uint32_t expectTime = 0;
    std::uint32_t capacity = 0;
    EncodePlan plan = {}; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqEncodePlanByResolution : Query<"encode.getEncodePlanByResolution"> {
    std::uint32_t channel = 0;
    std::uint32_t resolution = 0; // as in EncodePlan
    std::uint32_t bitRate = 0;
    std::uint32_t capacity = 0;
    std::uint32_t expectTime = 0; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override { expectTime = params["ExpectTime"]; }
};

// Params of further requests

struct EncodePolicy {
    std::string compression;
    std::int32_t policy = 0;
    bool enable = false;
    std::int32_t width = 0;
    std::int32_t height = 0;
    float fps = 0;
};
struct EncodePolicies {
    std::int32_t channel = 0;
    std::vector<EncodePolicy> policies;
};
inline constexpr auto encodePolicy = [](auto& io, auto& r) {
    io.text("Compression", r.compression);
    io.num("Policy", r.policy);
    io.flag("Enable", r.enable);
    io.num("Width", r.width);
    io.num("Height", r.height);
    io.num("FPS", r.fps);
};
inline constexpr auto encodePolicies = [](auto& io, auto& r) {
    io.num("channel", r.channel);
    io.list("config", r.policies, encodePolicy);
};

inline constexpr auto channelList = [](auto& io, auto& channels) { io.nums("Channels", channels); };
inline constexpr auto bitrateList = [](auto& io, auto& bitrates) { io.nums("Bitrate", bitrates); };

// False when there are no capabilities.
inline bool ParseCapsList(json::Value params, std::vector<std::int32_t>& caps) {
    Reader(params).nums("caps", caps);
    return params["caps"].present();
}

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field encodeFormatCaps[] = {
    array(64, u32),
    2 * u32,
    array(64, u32),
    array(64, u32),
    3 * u32,
    array(4, u8),
    4 * u32,
    array(16 * 64, u32),
    u32,
    array(16, u32),
    2 * u32,
    2 * array(10 * 1032 / 4, u32),
};
inline constexpr Field encodeCaps[] = {
    2 * array(3, record(encodeFormatCaps)),
    array(2, record(encodeFormatCaps)),
    3 * u32,
};
inline constexpr Field encodePlan[] = {u32, array(64, u32), 2 * u32};

template <>
inline constexpr Layout layoutOf<EncodeFormatCaps> = encodeFormatCaps;
template <>
inline constexpr Layout layoutOf<EncodeCaps> = encodeCaps;
template <>
inline constexpr Layout layoutOf<EncodePlan> = encodePlan;

} // namespace devcodec::versions
