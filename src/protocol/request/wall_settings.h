// The settings of a monitor wall as a whole.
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

    void read(json::Value params) override { locked = params["lock"].flag(); }
};

// Lets the outputs of a composite screen change their pictures at the same moment.
struct CReqMonitorWallSetVsync : WallRequest<"monitorWall.setVsync"> {
    std::string compositeID;

    void write(json::Builder params) const override { params["CompositeID"].text(compositeID); }
};

struct CReqMonitorWallGetBackgroundColor : WallRequest<"monitorWall.getBackgroundColor"> {
    BackgroundColor color = {}; // the reply

    void read(json::Value params) override;
};
struct CReqMonitorWallSetBackgroundColor : WallRequest<"monitorWall.setBackgroundColor"> {
    BackgroundColor color = {};

    void write(json::Builder params) const override;
};

struct CReqMonitorWallGetTVInfo : WallRequest<"monitorWall.getTvInfo"> {
    TvInfo info = {}; // the reply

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
