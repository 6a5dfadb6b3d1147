// Packages that break, fall or are opened.

#include "protocol/convert/listed_object.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/package.h>

namespace devcodec {

namespace {

void fillPackage(EventContext& ctx, json::Value data, DEV_EVENT_PACK_DETECTION_INFO& e) {
    // The group of the event before holds for this one as well, but not its numbers; the notification's do.
    EventFileInfo& group = ctx.source.stuFileInfo;
    const EventFileInfo own = ownGroup(ctx);
    const bool notified = own.nGroupID == group.nGroupID;
    group.byCountInGroup = notified ? own.byCountInGroup : data["CountInGroup"].i32();
    group.byIndexInGroup = notified ? own.byIndexInGroup : data["IndexInGroup"].i32();
    e.stuFileInfo = group;
    readUsual(ctx, data, e);
    e.nObjectNum = readList<ParsePackObject>(data["Objects"], ctx.heap, e.stuObjects);
}

const EventRow rows[] = {
    event<fillPackage>("PackBrokenDetection"),
    event<fillPackage>("PackLandDetection"),
    event<fillPackage>("PackOpenDetection"),
};

} // namespace

extern const EventFamily package = {rows};

} // namespace devcodec
