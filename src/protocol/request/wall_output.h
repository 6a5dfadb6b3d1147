// The outputs of a monitor wall: their display modes, their power, and the lines that control the screens.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/query.h"
#include "protocol/request/wall.h"
#include "utils/versions.h"

#include <devcodec/request/monitor_wall.h>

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
struct ScreenControlParams {
    std::optional<std::int32_t> portIndex;
    std::optional<CommAttribute> attribute; // none, too, for a speed that it has no place for
    std::optional<std::string> protocol;
    std::vector<std::string> screenCodes;
    std::vector<std::string> resolutions; // as the device names them
    std::vector<ScreenInPort> inPorts;
};

struct CReqMonitorWallGetScreenControlParams : WallRequest<"monitorWall.getScreenControlParams", WallScreen> {
    ScreenControlParams screen; // the reply

    void read(json::Value params) override;
};
struct CReqMonitorWallSetScreenControlParams : WallRequest<"monitorWall.setScreenControlParams", WallScreen> {
    ScreenControlParams screen;

    void write(json::Builder params) const override;
};

namespace versions {
inline constexpr Field powerSchedule[] = {array(8 * 6 * 7, u32)};
template <>
inline constexpr Layout layoutOf<PowerSchedule> = powerSchedule;
} // namespace versions

} // namespace devcodec
