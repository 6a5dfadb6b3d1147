// What a till sells, as it stands on the receipt and in the picture, and what lies on its scales.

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

void readCandidate(json::Value candidate, WeighingCandidate& r) noexcept {
    r.nSimilarity = candidate["Similarity"];
    r.emType = IntUpTo(candidate["Type"], 27);
}

void readWeighingImage(json::Value image, WeighingImageInfo& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
    image["FilePath"].text(r.szFilePath);
}

void fillWeighing(EventContext& ctx, json::Value data, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nCandidateNum = readList<readCandidate>(data["Candidates"], ctx.heap, e.stuCandidates);
    readWeighingImage(data["ImageInfo"], e.stuImageInfo);
    readWeighingImage(data["FruitImage"], e.stuFruitImage);
}

const EventRow rows[] = {
    event<fillExchange>(0x236),
    event<fillWeighing>(0x269),
};

} // namespace

extern const EventFamily pointOfSale = {rows};

} // namespace devcodec
