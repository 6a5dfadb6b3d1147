// Tours of split views on a recorder's own screen, and on its spot output.

#include "config/configuration.h"

#include <devcodec/config/split_tour.h>

namespace devcodec::config {

namespace {

constexpr auto view = [](auto& io, auto& r) {
    io.num("ViewMode", r.nViewMode);
    io.num("ViewParam", r.nViewParam);
};

// Both outputs say the same in words of their own.
constexpr auto tours = [](auto& io, auto& r, const char* modes, const char* list, const char* queue) {
    io.nums(modes, r.bySupportSplit, r.nSupportSplitNum);
    io.list(list, r.stuTourInfo, r.nTourInfoNum, [&](auto& item, auto& tour) {
        item.flag("Enable", tour.bEnable, Flag::number);
        item.num("TourPeriod ", tour.nTourPeriod); // as some devices write it; the right one counts
        item.num("TourPeriod", tour.nTourPeriod);
        item.list(queue, tour.stuQueue, tour.nQueueNum, view);
    });
};
constexpr auto splitTour = [](auto& io, auto& r) {
    tours(io, r, "SupportSplit", "SplitTourInfo", "SplitTourQueue");
};
constexpr auto spotMatrix = [](auto& io, auto& r) {
    tours(io, r, "SpotSupportMatrix", "SpotMatrixInfo", "TourQueue");
};

constexpr Reading ownMember{.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"SplitTour", codec<CFG_SPLIT_TOUR_INFO>(splitTour), ownMember, {.underOwnName = true}},
    {"SpotMatrix", codec<CFG_SPLIT_TOUR_INFO>(spotMatrix), ownMember, {.underOwnName = true}},
};

} // namespace

extern const Family splitTourTables = {rows};

} // namespace devcodec::config
