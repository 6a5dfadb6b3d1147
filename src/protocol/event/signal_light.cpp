// Traffic lights and LED screens that fail, as a camera sees them.

#include "protocol/convert/traffic.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/signal_light.h>

namespace devcodec {

namespace {

template <class Event>
void fillFault(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ReadPointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    data["ChannelId"].text(e.szChannelId);
}

template <class Event>
void fillLightFault(EventContext& ctx, json::Value data, Event& e) {
    fillFault(ctx, data, e);
    readSent<ParseSignalLightInfo>(data["LightInfo"], ctx.heap, e.stuLightInfo);
}

void fillSingleLamp(EventContext& ctx, json::Value data,
                    DEV_EVENT_SIGNAL_LIGHT_SINGLE_LAMP_ALWAYS_ON_INFO& e) {
    fillLightFault(ctx, data, e);
    e.stuSceneImage.nIndexInData = indexInData(data["SceneImage"]);
}

void fillSkew(EventContext& ctx, json::Value data, DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO& e) {
    fillFault(ctx, data, e);
    e.nDetectRegionNum = readList<ParsePointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    ParseSignalLightSkewObject(data["Object"], e.stuObject);
    e.stuSceneImage.nIndexInData = indexInData(data["SceneImage"]);
}

const EventRow rows[] = {
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO>>(0x418),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO>>(0x419),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO>>(0x41a),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO>>(0x41b),
    event<fillFault<NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO>>(0x41c),
    event<fillFault<NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO>>(0x41d),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO>>(0x41e),
    event<fillSkew>(0x4c5),
    event<fillSingleLamp>(0x4e1),
};

} // namespace

extern const EventFamily signalLight = {rows};

} // namespace devcodec
