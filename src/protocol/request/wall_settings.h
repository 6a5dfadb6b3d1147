// The settings of a monitor wall as a whole: its lock, its colours and what stands over its windows. Those of
// single screens are in wall_output.h.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/wall.h"
#include "utils/versions.h"

#include <devcodec/request/monitor_wall.h>

#include <vector>

namespace devcodec {

// A locked wall takes no changes.
struct CReqMonitorWallLock : WallRequest<"monitorWall.lock"> {
    bool lock = false;

    void write(json::Builder params) const override { params["lock"] = lock; }
};
struct CReqMonitorWallGetLockStatus : Query<"monitorWall.getLockStatus", WallTarget> {
    bool locked = false; // the reply

    bool complete(json::Value params) const override { return params["lock"].present(); }
    void read(json::Value params) override { locked = params["lock"].flag(); }
};

// Lets the outputs of a composite screen change their pictures at the same moment.
struct CReqMonitorWallSetVsync : WallRequest<"monitorWall.setVsync"> {
    std::string compositeID;

    void write(json::Builder params) const override { params["CompositeID"].text(compositeID); }
};

struct CReqMonitorWallGetBackgroundColor : WallRequest<"monitorWall.getBackgroundColor"> {
    BackgroundColor color = {}; // the reply
    bool hasScreen = false;     // which of its two the device told
    bool hasWindow = false;

    bool complete(json::Value params) const override;
    void read(json::Value params) override;
};
struct CReqMonitorWallSetBackgroundColor : WallRequest<"monitorWall.setBackgroundColor"> {
    BackgroundColor color = {};
    bool hasScreen = true; // which of its two are sent: the device keeps the other
    bool hasWindow = true;

    bool sendable() const override { return hasScreen || hasWindow; }
    void write(json::Builder params) const override;
};

struct CReqMonitorWallGetTVInfo : WallRequest<"monitorWall.getTvInfo"> {
    TvInfo info = {}; // the reply

    bool complete(json::Value params) const override { return params["info"].size() > 0; }
    void read(json::Value params) override;
};
struct CReqMonitorWallSetTVInfo : WallRequest<"monitorWall.setTvInfo"> {
    TvInfo info = {};

    void write(json::Builder params) const override;
};

// Addresses that take the place of others in the sources of a wall.
struct UrlReplaceItem {
    std::string oldUrl;
    std::string newUrl;
};
using UrlReplaceList = std::vector<UrlReplaceItem>;

// Writes the member "Urls"; false, and nothing written, for an empty list.
bool PacketUrlReplaceList(const UrlReplaceList& urls, json::Builder target);

namespace versions {
inline constexpr Field backgroundColor[] = {2 * array(4, u32)};
inline constexpr Field tvInfo[] = {4 * u32, text(32)};
template <>
inline constexpr Layout layoutOf<BackgroundColor> = backgroundColor;
template <>
inline constexpr Layout layoutOf<TvInfo> = tvInfo;
} // namespace versions

} // namespace devcodec
