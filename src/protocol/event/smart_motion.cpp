// People or vehicles that move, and the regions of a window in which they do.

#include "protocol/event/blocks.h"

#include <devcodec/event/smart_motion.h>

namespace devcodec {

namespace {

constexpr std::string_view humanID = "HumanID", vehicleID = "VehicleID";

template <const std::string_view& id>
void readMoving(json::Value object, SmartMotionObject& r) noexcept {
    r.nObjectID = object[id];
    ParseIntArray4(object["Rect"], r.stuRect);
}

template <const std::string_view& id>
void fillMotion(EventContext& ctx, json::Value data, DEV_EVENT_SMART_MOTION_HUMAN_INFO& e) {
    e.nObjectNum = readList<readMoving<id>>(data["object"], ctx.heap, e.stuObjects);

    // A region is told in two lists.
    const json::Value windows = data["WindowId"], names = data["RegionName"];
    if (!windows.isArray() || !names.isArray()) return;
    e.nRegionNum = std::min(windows.size(std::size(e.stuRegions)), names.size());
    for (int i = 0; i < e.nRegionNum; ++i) {
        e.stuRegions[i].nWindowId = windows[i];
        names[i].text(e.stuRegions[i].szRegionName);
    }
}

const EventRow rows[] = {
    event<fillMotion<humanID>>("SmartMotionHuman"),
    event<fillMotion<vehicleID>>("SmartMotionVehicle"),
};

} // namespace

extern const EventFamily smartMotion = {rows};

} // namespace devcodec
