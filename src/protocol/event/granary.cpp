// Granaries: who moves grain, and how high it lies.

#include "protocol/event/blocks.h"

#include <devcodec/event/granary.h>

namespace devcodec {

namespace {

void fillGrainHeight(EventContext& ctx, json::Value data, DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.fValue = data["Value"];
}

const EventRow rows[] = {
    event<readPlaced<DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO>>("GranaryTransActionDetection"),
    event<fillGrainHeight>("GrainHeightDetection"),
};

} // namespace

extern const EventFamily granary = {rows};

} // namespace devcodec
