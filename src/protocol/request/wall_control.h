// The pictures of a monitor wall's outputs, and whether the wall is on a tour.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/wall.h"

#include <devcodec/request/wall_control.h>

namespace devcodec {

struct CReqMonitorWallGetAttrCaps : WallRequest<"monitorWall.getAttributeCaps", WallOutput> {
    WallAttributeCaps caps = {}; // the reply

    bool sendable() const override { return !compositeID.empty(); }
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

inline constexpr std::string_view WallStatusNames[] = {"", "tour", "normal"};
struct CReqMonitorWallGetStatus : WallRequest<"monitorWall.getStatus"> {
    std::uint32_t status = 0; // the reply: of WallStatusNames
    std::string tour;         // its name
    std::int32_t interval = 0;
    std::vector<std::string> collections; // that it shows

    void read(json::Value params) override;
};

namespace versions {
inline constexpr Field wallAttributeCaps[] = {array(10, u32)};
template <>
inline constexpr Layout layoutOf<WallAttributeCaps> = wallAttributeCaps;
} // namespace versions

} // namespace devcodec
