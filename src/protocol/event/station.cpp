// Stations: passengers with prams or big baggage or without a ticket, and how long a tram is.

#include "protocol/event/blocks.h"

#include <devcodec/event/station.h>

namespace devcodec {

namespace {

void fillTram(EventContext& ctx, json::Value data, DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nCarSections = data["CarSections"];
}

void fillPassenger(EventContext& ctx, json::Value data, DEV_EVENT_PRAM_DETECTION_INFO& e) {
    readPlaced<LongPoint>(ctx, data, e);
}

const EventRow rows[] = {
    event<fillTram>("TramCarSectionsDetection"),
    event<fillPassenger>("PramDetection"),
    event<fillPassenger>("BigBaggageDetection"),
    event<fillPassenger>("TicketEvadeDetection"),
};

} // namespace

extern const EventFamily station = {rows};

} // namespace devcodec
