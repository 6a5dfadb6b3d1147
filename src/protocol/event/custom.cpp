// What apps on a device tell in their own way.

#include "protocol/event/blocks.h"

#include <devcodec/event/custom.h>

namespace devcodec {

namespace {

void fillCustom(EventContext& ctx, json::Value data, DEV_EVENT_KZOP_CUSTOM_INFO& e) {
    readUsual(ctx, data, e);
    e.nSourceIndex = data["SourceIndex"]; // 0 when there is none
    const json::Value app = data["AppInfo"];
    app["AppName"].text(e.szAppName);
    app["AppVersion"].text(e.szAppVersion);
    data["CustomData"].text(e.szCustomData);
}

const EventRow rows[] = {
    event<fillCustom>("KzopCustom"),
    event<fillCustom>("KzopCustomOnce"),
};

} // namespace

extern const EventFamily custom = {rows};

} // namespace devcodec
