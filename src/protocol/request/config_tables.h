// Single configurations as requests read and write them.
//
//     CReqConfigRemoteDevice request(ConfigTable::get);
#pragma once

#include "protocol/convert/remote_device.h"
#include "protocol/request/request.h"

namespace devcodec {

class ConfigTable : public IREQ {
public:
    enum Direction { get, set };

    explicit ConfigTable(Direction direction) noexcept
        : IREQ(direction == get ? "configManager.getConfig" : "configManager.setConfig",
               objectAlways | resultRequired),
          direction_(direction) {}

protected:
    // Those that only read have nothing to set.
    bool sendable() const override { return direction_ == get; }

    const Direction direction_;
};

// Which channels of remote devices feed the channels here.
struct CReqConfigRemoteChannel : ConfigTable {
    using ConfigTable::ConfigTable;

    std::int32_t channel = 0;                             // below 0: all
    std::map<std::uint16_t, RemoteChannelEntry> channels; // the reply, or what is set

    bool sendable() const override;
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqConfigRemoteDevice : ConfigTable {
    using ConfigTable::ConfigTable;

    std::string device;                      // empty: all
    std::vector<RemoteDeviceRecord> devices; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// The composite screens of the monitor walls that are switched on.
struct CReqConfigMonitorWall : ConfigTable {
    using ConfigTable::ConfigTable;

    struct Block {
        std::string wall;
        std::string compositeID;
    };
    std::vector<Block> blocks; // the reply

    void write(json::Builder params) const override { params["name"] = "MonitorWall"; }
    void read(json::Value params) override;
};

} // namespace devcodec
