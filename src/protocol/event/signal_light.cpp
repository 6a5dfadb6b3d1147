// Traffic lights, lane indicators and LED screens that fail, as a camera or their own controller sees it.

#include "protocol/convert/traffic.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/signal_light.h>

namespace devcodec {

namespace {

void fillTrafficLight(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO& e) {
    constexpr const char* masks[] = {"StraightLightMask", "TurnLeftLightMask", "TurnRightLightMask",
                                     "U-TurnLightMask"};
    constexpr const char* types[] = {"StraightLightFaultType", "TurnLeftLightFaultType",
                                     "TurnRightLightFaultType", "U-TurnLightFaultType"};
    const json::Value states = data["FaultStates"], faults = data["FaultType"];
    for (int way = 0; way < 4; ++way) {
        readFlags(states[masks[way]], e.bFaultStates[way]);
        readFlags(faults[types[way]], e.bFaultTypes[way]);
        if (faults.present()) e.nFaultTypes[way] = numberOr<std::uint32_t>(faults[types[way]], -1);
    }
    if (faults.present())
        e.nHorizontalPedestrainFaultType =
            numberOr<std::uint32_t>(faults["HorizontalPedestrainFaultType"], -1); // spelled so
    e.emDetectSource = GetJsonIntInRange(data["DetectSource"], 1, 2, 0);
    e.pstuCommInfo = makeSent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap);
}

void readLaneIndicator(json::Value indicator, LaneIndicatorFault& r) noexcept {
    r.emLightDirection = GetJsonIntInRange(indicator["LightDirection"], 1, 5, 0);
    r.emLightState = GetJsonIntInRange(indicator["LightState"], 1, 2, 0);
    r.emFaultType = GetJsonIntInRange(indicator["FaultType"], 1, 4, 0);
}

void fillLaneIndicator(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO& e) {
    e.nLaneIndicatorNum =
        readList<readLaneIndicator>(data["LaneIndicatorInfo"], ctx.heap, e.stuLaneIndicators);
}

template <class Event>
void fillFault(EventContext& ctx, json::Value data, Event& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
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
    e.nDetectRegionNum = readList<ExactPointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    ParseSignalLightSkewObject(data["Object"], e.stuObject);
    e.stuSceneImage.nIndexInData = indexInData(data["SceneImage"]);
}

const EventRow rows[] = {
    event<fillTrafficLight>("TrafficLightFault"),
    event<fillLaneIndicator>("TrafficLaneIndicatorFault"),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO>>("SignalLightOnDetection"),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO>>(
        "SignalLightFlashYellowDetection"),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO>>(
        "SignalLightNotBrightEnoughDetection"),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO>>("SignalLightBlockingDetection"),
    event<fillFault<NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO>>("SingleColorLightAlwaysOnDetection"),
    event<fillFault<NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO>>("LEDScreenNotLightUpDetection"),
    event<fillLightFault<NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO>>("SignalLightOffDetection"),
    event<fillSkew>("SignalLightSkewDetection"),
    event<fillSingleLamp>("SignalLightSingleLampAlwaysOn"),
};

} // namespace

extern const EventFamily signalLight = {rows};

} // namespace devcodec
