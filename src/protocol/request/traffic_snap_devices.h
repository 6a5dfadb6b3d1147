// The devices that belong to a traffic camera: one kind is asked for at a time.
#pragma once

#include "protocol/request/traffic_snap.h"

namespace devcodec {

void readSnapDevice(const Reader& io, RadarDeviceInfo& r);
void readSnapDevice(const Reader& io, StrobeDeviceInfo& r);
void readSnapDevice(const Reader& io, ParkScreenDeviceInfo& r);
void readSnapDevice(const Reader& io, TrafficSnapDeviceInfo& r);

template <Method type, class Info>
struct SnapDeviceRequest : Request<"trafficSnap.getDeviceInfo", resultRequired> {
    Info info = {}; // the reply

    void write(json::Builder params) const override { params["type"][0] = std::string_view(type); }
    void read(json::Value params) override {
        readRecord(params["info"], info, [](const Reader& io, Info& r) { readSnapDevice(io, r); });
    }
};

using CReqTrafficSnapRadarInfo = SnapDeviceRequest<"Radar", RadarDeviceInfo>;
using CReqTrafficSnapStrobeInfo = SnapDeviceRequest<"Strobe", StrobeDeviceInfo>;
using CReqTrafficSnapParkScreenInfo = SnapDeviceRequest<"ParkScreen", ParkScreenDeviceInfo>;

inline constexpr std::string_view SnapDeviceTypeNames[] = {"", "ParkingLock", "NetRGLightSigDetector"};
struct CReqGetTrafficSnapDeviceInfo : SnapDeviceRequest<"", TrafficSnapDeviceInfo> {
    std::int32_t deviceType = 0; // of SnapDeviceTypeNames

    void write(json::Builder params) const override {
        params["type"][0] = EnumToText(deviceType, SnapDeviceTypeNames);
    }
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field radarDevice[] = {text(128),      2 * text(32), 2 * u32,
                                        array(64, u32), 4 * u32,      array(1020, u8)};
inline constexpr Field strobeDevice[] = {text(128), 2 * text(32), 12 * u32, array(1020, u8)};
inline constexpr Field parkScreenDevice[] = {u32, array(2 * sizeof(ParkScreenInfo) / 8, u64)};
inline constexpr Field trafficSnapDevice[] = {u32, array(8 * sizeof(ParkingLockInfo), u8), 2 * u32,
                                              array(1024, u8)};

template <>
inline constexpr Layout layoutOf<RadarDeviceInfo> = radarDevice;
template <>
inline constexpr Layout layoutOf<StrobeDeviceInfo> = strobeDevice;
template <>
inline constexpr Layout layoutOf<ParkScreenDeviceInfo> = parkScreenDevice;
template <>
inline constexpr Layout layoutOf<TrafficSnapDeviceInfo> = trafficSnapDevice;

} // namespace devcodec::versions
