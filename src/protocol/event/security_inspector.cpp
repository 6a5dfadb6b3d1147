// Inspectors at a security check who don't pay attention.

#include "protocol/event/blocks.h"

#include <devcodec/event/security_inspector.h>

namespace devcodec {

namespace {

void readImage(json::Value image, SecurityInspectorImage& r) noexcept {
    r.nType = GetJsonIntInRange(image["Type"], 0, 1, -1);
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
}

void fillInspector(EventContext& ctx, json::Value data, DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO& e) {
    readUsual(ctx, data, e);
    if (data["UTC"].isNull()) e.stuUTC = {}; // no milliseconds without a time
    e.nImageInfoNum = readList<readImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
}

const EventRow rows[] = {
    event<fillInspector>("SecurityInspectorLookAround"),
    event<fillInspector>("SecurityInspectorLowerHead"),
    event<fillInspector>("SecurityInspectorTired"),
    event<fillInspector>("SecurityInspectorYawn"),
};

} // namespace

extern const EventFamily securityInspector = {rows};

} // namespace devcodec
