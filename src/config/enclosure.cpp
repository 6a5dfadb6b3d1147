// How long a vehicle may stand, and when it may be in which enclosure.

#include "config/configuration.h"

#include <devcodec/config/enclosure.h>

namespace devcodec::config {

namespace {

constexpr auto standingTime = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Upperlimit", r.nUpperlimit);
    io.num("Interval", r.nInterval);
};

constexpr auto enclosure = [](auto& io, auto& r) {
    io.num("EnclosureID", r.nEnclosureID);
    io.as("TimeSchedule", r.stuTimeSchedule, timeSections);
};

constexpr auto schedule = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        r.nEnclosureNum = 0;
    else if (r.nEnclosureNum == 0)
        return; // nothing to schedule: the version says nothing by itself
    io.list("Enclosure", r.stuEnclosures, r.nEnclosureNum, enclosure);
    if constexpr (Io::reading) {
        if (const json::Value single = io.json["Enclosure"]; single.present() && single.isObject()) {
            r.nEnclosureNum = 1;
            r.stuEnclosures[0] = {};
            io.object("Enclosure", r.stuEnclosures[0], enclosure);
        }
    }
    io.text("Version", r.szVersion);
};

constexpr Reading perChannel{.clear = Clear::nothing, .records = Records::perItem};

constexpr Configuration rows[] = {
    {"StandingTime", codec<CFG_STANDING_TIME_INFO>(standingTime), perChannel, {.root = Root::perSize}},
    {"EnclosureTimeSchedule",
     codec<CFG_ENCLOSURE_TIME_SCHEDULE_INFO>(schedule),
     perChannel,
     {.root = Root::perSize}},
};

} // namespace

extern const Family enclosureTables = {rows};

} // namespace devcodec::config
