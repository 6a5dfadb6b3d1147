// The face board of a device: its LEDs, ink screen and card writer, its fans, power and temperatures. What
// else such boards tell is in face_board_status.h.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/face_board.h>

#include <string>
#include <vector>

namespace devcodec {

struct CReqFaceBoradInstance : Request<"faceBoard.factory.instance", createsObject | objectAlways> {};
struct CReqFaceBoardDestroy : Request<"faceBoard.destroy", objectAlways | resultRequired> {};

struct CReqSetLedMode : Request<"faceBoard.setLedMode", resultRequired> {
    std::uint32_t led = 0; // 1 Net, 2 Power, 3 Info, 4 Alarm
    std::int32_t mode = 0; // -1: not sent

    void write(json::Builder params) const override;
};

struct CReqFaceBoardGetInkScreenCaps : Listing<"faceBoard.getInkScreenCaps"> {
    FaceBoardInkScreenCaps caps = {}; // the reply

    void read(json::Value params) override;
};

struct CReqGetFaceBoardInkScreenConfig : Listing<"faceBoard.getInkScreenConfig"> {
    FaceBoardInkScreenConfig config = {}; // the reply

    bool complete(json::Value params) const override { // set again, nothing would blank the screen
        return params["name"].present() || params["type"].present() || params["text"].present();
    }
    void read(json::Value params) override;
};
struct CReqSetFaceBoardInkScreenConfig : Request<"faceBoard.setInkScreenConfig"> {
    FaceBoardInkScreenConfig config = {};

    void write(json::Builder params) const override;
};

struct CReqWriteFaceBoardCardInfo : Request<"faceBoard.writeCardInfo"> {
    std::int32_t writeType = 0;
    std::string content;
    std::int32_t errorCode = 0; // the reply: why a card was refused
    std::string errorMessage;

    void write(json::Builder params) const override {
        params["WriteType"] = writeType;
        params["Content"].text(content);
    }
    bool OnDeserialize(json::Value reply) override;
};

struct CReqGetFanSpeed : Request<"faceBoard.getFanSpeed", objectAlways | resultRequired> {
    std::vector<FaceBoardFanSpeed> fans; // the reply

    void read(json::Value params) override;
};
struct CReqGetTemperature : Request<"faceBoard.getTemperature", objectAlways | resultRequired> {
    std::vector<FaceBoardTemperature> temperatures; // the reply

    void read(json::Value params) override;
};
struct CReqGetPowerState : Request<"faceBoard.getPowerState", objectAlways | resultRequired> {
    std::vector<FaceBoardPowerItem> power; // the reply
    std::vector<FaceBoardBatteryItem> batteries;

    void read(json::Value params) override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field faceBoardInkScreenCaps[] = {u32, array(32 * 288, u8)};
inline constexpr Field faceBoardInkScreenConfig[] = {text(32), u32, array(252, u8), text(1024)};
inline constexpr Field faceBoardReading[] = {text(64), u32};
inline constexpr Field faceBoardFanSpeedResult[] = {2 * u32, array(16, record(faceBoardReading))};
inline constexpr Field faceBoardTemperatureResult[] = {2 * u32, array(256, record(faceBoardReading))};
inline constexpr Field faceBoardPowerItem[] = {3 * u32};
inline constexpr Field faceBoardBatteryItem[] = {12 * u32};
inline constexpr Field faceBoardPowerStateResult[] = {
    2 * u32,
    array(16, record(faceBoardPowerItem)),
    u32,
    array(16, record(faceBoardBatteryItem)),
};

template <>
inline constexpr Layout layoutOf<FaceBoardInkScreenCaps> = faceBoardInkScreenCaps;
template <>
inline constexpr Layout layoutOf<FaceBoardInkScreenConfig> = faceBoardInkScreenConfig;
template <>
inline constexpr Layout layoutOf<FaceBoardFanSpeed> = faceBoardReading;
template <>
inline constexpr Layout layoutOf<FaceBoardFanSpeedResult> = faceBoardFanSpeedResult;
template <>
inline constexpr Layout layoutOf<FaceBoardTemperature> = faceBoardReading;
template <>
inline constexpr Layout layoutOf<FaceBoardTemperatureResult> = faceBoardTemperatureResult;
template <>
inline constexpr Layout layoutOf<FaceBoardPowerItem> = faceBoardPowerItem;
template <>
inline constexpr Layout layoutOf<FaceBoardBatteryItem> = faceBoardBatteryItem;
template <>
inline constexpr Layout layoutOf<FaceBoardPowerStateResult> = faceBoardPowerStateResult;

} // namespace devcodec::versions
