// What a till sells, as it stands on the receipt and in the picture.

#include "protocol/event/blocks.h"

#include <devcodec/event/point_of_sale.h>

namespace devcodec {

namespace {

void fillExchange(EventContext& ctx, json::Value data, DEV_EVENT_POS_EXCHANGE_INFO& e) {
    data["DealNum"].text(e.szDealNum);
    data["CardID"].text(e.szCardID);
    e.pstuItems = makeList<ParseGoodsInfo>(data["ItemList"], ctx.heap, e.nItemNum);
    ParseRect(data["Rect"], e.stuRect);
    ParseRect(data["FrontColor"], e.nFrontColor);
    e.nFontSize = data["FontSize"];
}

const EventRow rows[] = {event<fillExchange>(0x236)};

} // namespace

extern const EventFamily pointOfSale = {rows};

} // namespace devcodec
