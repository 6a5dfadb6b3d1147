// Tills: what they sell, as receipt and picture show it, what lies on their scales, and what cards pay.

#include "protocol/convert/access.h"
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

template <class Image>
void readPlace(json::Value image, Image& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
}

void readWeighingImage(json::Value image, WeighingImageInfo& r) noexcept {
    readPlace(image, r);
    image["FilePath"].text(r.szFilePath);
}

void fillWeighing(EventContext& ctx, json::Value data, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nCandidateNum = readList<readCandidate>(data["Candidates"], ctx.heap, e.stuCandidates);
    readWeighingImage(data["ImageInfo"], e.stuImageInfo);
    readWeighingImage(data["FruitImage"], e.stuFruitImage);
}

void readConsumptionImage(json::Value image, ConsumptionImage& r) noexcept {
    r.emType = GetJsonIntInRange(image["Type"], 0, 5, -1);
    readPlace(image, r);
}

void fillConsumption(EventContext& ctx, json::Value data, DEV_EVENT_CONSUMPTION_EVENT_INFO& e) {
    e.nRecNo = data["RecNo"];
    e.nBlockId = data["BlockId"];
    e.emType = TextToEnum(data["Type"], PassDirectionNames);
    e.emStatus = GetJsonIntInRange(data["Status"], 0, 1, -1);
    e.emCardType = GetJsonIntInRange(data["CardType"], 0, 19, -1);
    e.emUserType = GetJsonIntInRange(data["UserType"], 0, 8, -1);
    e.nCardStatus = data["CardStatus"];
    e.emMethod = GetJsonIntInRange(data["Method"], 1, 48, 0);
    data["CardNo"].text(e.szCardNo);
    data["ReaderID"].text(e.szReaderID);
    data["UserID"].text(e.szUserID);
    e.nErrorCode = data["ErrorCode"];
    data["SnapURL"].text(e.szSnapURL);
    e.nSimilarity = data["Similarity"];
    e.emEventType = GetJsonIntInRange(data["EventType"], 0, 3, -1);
    e.nConsumptionAmount = data["ConsumptionAmount"];
    e.nRechargeAmount = data["RechargeAmount"];
    data["TransactionSerialNumber"].text(e.szTransactionSerialNumber);
    e.nImageInfoNum = readList<readConsumptionImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
    data["LastTransactionSerialNumber"].text(e.szLastTransactionSerialNumber);
}

const EventRow rows[] = {
    event<fillExchange>("POSExchange"),
    event<fillWeighing>("WeighingPlatformDetection"),
    event<fillConsumption>("ConsumptionEvent"),
};

} // namespace

extern const EventFamily pointOfSale = {rows};

} // namespace devcodec
