// Shelves of shops: how full they are, and the cigarettes on them.

#include "protocol/event/blocks.h"

#include <devcodec/event/shelf.h>

namespace devcodec {

namespace {

void fillShelf(EventContext& ctx, json::Value data, DEV_EVENT_INTELLI_SHELF_INFO& e) {
    readUsual(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.nPercent = data["Percent"];
}

void readCigarettes(json::Value item, CigaretteCaseInfo& r) noexcept {
    item["CigaretteType"].text(r.szCigaretteType);
    r.nCigaretteNum = item["CigaretteNum"];
}

void fillCigarettes(EventContext& ctx, json::Value data, NET_DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.stuUTC = MakeDateTimeUtc(data["UTC"].u32());
    e.nCigaretteCaseNum = readList<readCigarettes>(data["CigaretteCase"], ctx.heap, e.stuCigaretteCases);
}

const EventRow rows[] = {
    event<fillShelf>("IntelliShelf"),
    event<fillCigarettes>("CigaretteCaseDetection"),
};

} // namespace

extern const EventFamily shelf = {rows};

} // namespace devcodec
