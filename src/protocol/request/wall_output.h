// The outputs of a monitor wall, which are its screens: their power, display modes, signals and pictures, and
// the lines that control them.
#pragma once

#include "protocol/convert/wall_scene.h"
#include "protocol/request/query.h"
#include "protocol/request/wall.h"
#include "utils/versions.h"

#include <devcodec/request/monitor_wall.h>
#include <devcodec/request/wall_control.h>

#include <vector>

namespace devcodec {

inline constexpr std::string_view DisplayModeNames[] = {"Standard", "Highlight", "Saving"};

struct CReqMonitorWallGetDispMode : WallRequest<"monitorWall.getDisplayMode", WallOutput> {
    std::vector<std::vector<std::uint32_t>> modes; // the reply: of DisplayModeNames, for each output

    void read(json::Value params) override;
};
struct CReqMonitorWallSetDispMode : WallRequest<"monitorWall.setDisplayMode", WallOutput> {
    std::uint32_t mode = 0; // of DisplayModeNames

    void write(json::Builder params) const override;
};

using CReqMonitorWallPowerOn = WallRequest<"monitorWall.powerOn", WallOutputs>;
using CReqMonitorWallPowerOff = WallRequest<"monitorWall.powerOff", WallOutputs>;

struct CReqMonitorWallGetPowerSchedule : WallRequest<"monitorWall.getPowerSchedule", WallScreen> {
    PowerSchedule schedule = {}; // the reply

    bool complete(json::Value params) const override { return hasDays(params["powerSchedule"]); }
    void read(json::Value params) override;
};
struct CReqMonitorWallSetPowerSchedule : WallRequest<"monitorWall.setPowerSchedule", WallScreen> {
    PowerSchedule schedule = {};

    void write(json::Builder params) const override;
};

// Lets the screens adjust their picture by themselves.
struct CReqMonitorWallAutoAdjust : WallRequest<"monitorWall.autoAdjust", WallScreen> {
    std::vector<std::int32_t> outputs; // at least one

    bool sendable() const override { return !compositeID.empty() && !outputs.empty(); }
    void write(json::Builder params) const override { Writer(params).nums("outputs", outputs); }
};

struct CReqMonitorWallSetBackLight : WallRequest<"monitorWall.setBackLight", WallOutput> {
    std::int32_t mode = 0;

    bool sendable() const override { return !compositeID.empty(); }
    void write(json::Builder params) const override { params["mode"] = mode; }
};

inline constexpr std::string_view DisplaySignalNames[] = {"",     "Video", "VGA", "YPbPr",
                                                          "HDMI", "DVI",   "SDI", "CVBS"};
struct CReqMonitorWallSwitchDisplaySignal : WallRequest<"monitorWall.switchDisplaySignalType", WallOutput> {
    std::int32_t signal = 0; // of DisplaySignalNames
    std::int32_t index = 0;

    void write(json::Builder params) const override {
        params["signal"] = EnumToText(signal, DisplaySignalNames);
        params["index"] = index;
    }
};

// Brightness and the like.
struct CReqMonitorWallGetAttrCaps : WallRequest<"monitorWall.getAttributeCaps", WallOutput> {
    WallAttributeCaps caps = {}; // the reply

    bool sendable() const override { return !compositeID.empty(); }
    bool complete(json::Value params) const override { return params["attributeCaps"].present(); }
    void read(json::Value params) override;
};

struct WallAttribute {
    std::uint32_t attribute = 0; // one bit, as in WallAttributeCaps
    std::int32_t value = 0;
};
struct CReqMonitorWallSetAttribute : WallRequest<"monitorWall.setAttribute", WallOutput> {
    std::uint32_t type = WALL_ATTRIBUTE_VIDEO;
    std::vector<WallAttribute> attributes; // those that the type doesn't have are not sent

    bool sendable() const override { return !compositeID.empty(); }
    void write(json::Builder params) const override;
};

// A device that feeds an input of a screen.
struct ScreenInPortDevice {
    std::string type;
    std::string address;
    std::string device;
    std::int32_t outputChannel = 0;
};
struct ScreenInPort {
    std::vector<ScreenInPortDevice> devices;
};

// The serial line to the screens, and what they can show. What has no value isn't sent: the device keeps it.
// The three lists are always sent, null when empty: read them before.
struct ScreenControlParams {
    std::optional<std::int32_t> portIndex;
    std::optional<CommAttribute> attribute; // none, too, for a line that it can't hold as it is
    std::optional<std::string> protocol;
    std::vector<std::string> screenCodes;
    std::vector<std::string> resolutions; // as the device names them
    std::vector<ScreenInPort> inPorts;
};

struct CReqMonitorWallGetScreenControlParams : WallRequest<"monitorWall.getScreenControlParams", WallScreen> {
    ScreenControlParams screen; // the reply

    bool complete(json::Value params) const override { return params["screenParams"].size() > 0; }
    void read(json::Value params) override;
};
struct CReqMonitorWallSetScreenControlParams : WallRequest<"monitorWall.setScreenControlParams", WallScreen> {
    ScreenControlParams screen;

    void write(json::Builder params) const override;
};

namespace versions {
inline constexpr Field powerSchedule[] = {array(8 * 6 * 7, u32)};
inline constexpr Field wallAttributeCaps[] = {array(10, u32)};
template <>
inline constexpr Layout layoutOf<PowerSchedule> = powerSchedule;
template <>
inline constexpr Layout layoutOf<WallAttributeCaps> = wallAttributeCaps;
} // namespace versions

} // namespace devcodec
