// The monitor walls of a device: making and removing them, switching them on and off, and what they can do.
#pragma once

#include "protocol/convert/wall_scene.h"
#include "protocol/request/query.h"
#include "utils/versions.h"

#include <devcodec/request/monitor_wall.h>

#include <array>
#include <vector>

namespace devcodec {

// Makes the object by which other requests can name a wall.
struct CReqMonitorWallIntance : Request<"monitorWall.factory.instance", createsObject> {
    std::uint32_t channel = UINT32_MAX;

    void write(json::Builder params) const override { params["channel"] = channel; }
};
struct CReqMonitorWallDestroy : Request<"monitorWall.destroy", objectAlways | resultRequired> {};

struct CReqMonitorWallManagerInstance : Request<"monitorWallManager.factory.instance", createsObject> {};
struct CReqMonitorWallManagerDestroy : Request<"monitorWallManager.destroy", objectAlways | resultRequired> {
};

struct CReqMonitorWallManagerAddMonitorWall : Request<"monitorWallManager.addMonitorWall", resultRequired> {
    WallRecord wall;
    std::uint32_t channel = 0; // the reply: of the new wall

    void write(json::Builder params) const override {
        Writer(params).object("monitorWall", wall, wallRecord);
    }
    bool complete(json::Value params) const override { return params["channel"].present(); }
    void read(json::Value params) override { channel = params["channel"]; }
};
struct CReqMonitorWallManagerRemove : Request<"monitorWallManager.remove", resultRequired> {
    std::vector<std::string> names; // at least one

    bool sendable() const override { return !names.empty(); }
    void write(json::Builder params) const override { Writer(params).texts("names", names); }
};

struct CReqMonitorWallIsNameExist : Request<"monitorWallManager.isNameExist", resultRequired> {
    std::string name;
    bool exist = false; // the reply

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override { params["name"].text(name); }
    bool complete(json::Value params) const override { return params["exist"].present(); }
    void read(json::Value params) override { exist = params["exist"].flag(); }
};
struct CReqMonitorWallReName : Request<"monitorWallManager.rename", resultRequired> {
    std::uint32_t channel = 0;
    std::string newName;

    bool sendable() const override { return !newName.empty(); }
    void write(json::Builder params) const override {
        params["channel"] = channel;
        params["newName"].text(newName);
    }
};

struct MonitorWallEnableItem {
    std::string name;
    bool enable = false;
};
struct CReqMonitorWallManagerGetEnable : Request<"monitorWallManager.getEnable", resultRequired> {
    std::vector<std::string> names;           // none: all walls
    std::vector<MonitorWallEnableItem> walls; // the reply

    void write(json::Builder params) const override { Writer(params).texts("names", names, Empty::null); }
    bool complete(json::Value params) const override {
        return params["names"].size() == params["enable"].size();
    }
    void read(json::Value params) override;
};
struct CReqMonitorWallManagerSetEnable : Request<"monitorWallManager.setEnable", resultRequired> {
    std::vector<MonitorWallEnableItem> walls; // at least one

    bool sendable() const override { return !walls.empty(); }
    void write(json::Builder params) const override;
};

// The layouts that a screen of these channels could have.
struct CReqMonitorWallManagerGetCompositeCaps
    : Request<"monitorWallManager.getCompositeCaps", resultRequired> {
    std::vector<std::int32_t> channels;   // at least one
    std::array<std::int32_t, 2> layout{}; // both from 1 on
    CompositeCaps caps = {};              // the reply

    bool sendable() const override { return !channels.empty() && layout[0] > 0 && layout[1] > 0; }
    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["caps"].present(); }
    void read(json::Value params) override;
};

struct CReqMonitorWallManagerGetCaps : Request<"monitorWallManager.getCaps", resultRequired> {
    MonitorWallManagerCaps caps = {}; // the reply

    bool complete(json::Value params) const override { return params["caps"].present(); }
    void read(json::Value params) override;
};

namespace versions {
inline constexpr Field compositeCaps[] = {u32, array(64, u32), u32};
inline constexpr Field monitorWallManagerCaps[] = {
    4 * u32,
    // time, text and font of what is written over a wall, then the rest of it
    2 * u32, array(32, u32), 3 * u32, array(32, u32),              //
    4 * u32, array(32, u32), u32, array(32, u32), 2 * u32,         //
    u32, array(32, u32), array(2, u32), 2 * u32,                   //
    u32, array(32, u32), 2 * u32, array(32, u32), array(256, u32), //
    // backgrounds
    u32, array(32, u32), text(64), 2 * u32, 2 * text(64), u32, array(256, u32),
    // redundancy
    u32, array(255, u32),
    // windows
    6 * u32, 2 * u32, array(8, u32), array(64, u32), 2 * u32, array(8, u32), array(64, u32), array(256, u32),
    2 * u32};
template <>
inline constexpr Layout layoutOf<CompositeCaps> = compositeCaps;
template <>
inline constexpr Layout layoutOf<MonitorWallManagerCaps> = monitorWallManagerCaps;
} // namespace versions

} // namespace devcodec
