// What events of city management share, about streets and shops as well as about waste.
#pragma once

#include "protocol/event/blocks.h"

namespace devcodec {

// The structure tells which of it an event has.
template <class Event>
void readCity(EventContext& ctx, json::Value data, Event& e) {
    endGroup(ctx, e);
    readUsual(ctx, data, e);
    if constexpr (requires { e.szShopAddress; }) data["ShopAddress"].text(e.szShopAddress);
    if constexpr (requires { e.nVehicleSpeed; }) {
        e.nVehicleSpeed = data["VehicleSpeed"];
        e.dbHeadingAngle = data["HeadingAngle"];
    }
    if constexpr (requires { e.stuPosition; }) readPosition(data, e.stuPosition);
}

// Many events, whose structures differ in little but their order.
template <class Event>
void fillCity(EventContext& ctx, json::Value data, Event& e) {
    readCity(ctx, data, e);
    e.nDetectRegionNum = readList<ExactPoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

// The objects of stuObjects once more, with all that is known of them. They are of nObjectNum too, but null
// when there is no memory for them.
template <class Event>
void readObjectsEx2(EventContext& ctx, json::Value data, Event& e) {
    int extended = 0;
    e.pstuObjectsEx2 = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, extended, e.nObjectNum);
}

} // namespace devcodec
