// Steelworks and furnaces: fire, ladles and the torpedo cars that carry iron, and scrap that is delivered.

#include "protocol/event/blocks.h"

#include <devcodec/event/steelworks.h>

namespace devcodec {

namespace {

constexpr std::string_view crossNames[] = {"", "null", "Enter", "Leave", "Both"};

// Points and boxes whose arrays may be shorter or longer.
constexpr ArrayReader<std::int16_t, 2, Misfit::reads> readPoint;
constexpr ArrayReader<std::uint16_t, 2, Misfit::keeps, Longer::fits> readWholePoint;
constexpr ArrayReader<std::uint32_t, 2, Misfit::reads> readLargePoint;
constexpr ArrayReader<std::uint32_t, 4, Misfit::reads> readBox;

void fillFire(EventContext& ctx, json::Value data, DEV_EVENT_SILICON_FIRE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<ParseMsgObjectEx2>(data["Object"], ctx.heap, e.stuObject);
    e.nDetectRegionNum = readList<readWholePoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillPutter(EventContext& ctx, json::Value data, DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    e.nDetectRegionNum = readList<readPoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillHangingLadle(EventContext& ctx, json::Value data, DEV_EVENT_LADLE_HANGING_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nLadleHangingState = data["LadleHangingState"];
    if (data["SceneImage"].isNull()) e.stuSceneImage = {};
}

// Most numbers of this event count only when they come as integers.
std::uint32_t wholeUnsigned(json::Value value) noexcept { return value.isSigned() ? value.u32() : 0; }

void fillTorpedo(EventContext& ctx, json::Value data, DEV_EVENT_TORPEDO_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nUTCMS = wholeUnsigned(data["UTCMS"]);
    e.nEventID = static_cast<std::uint32_t>(wholeNumber(data["EventID"])); // it may be written with a sign
    e.nPresetID = wholeUnsigned(data["PresetID"]);
    e.nSequence = wholeNumber(data["Sequence"]);
    readList<readLargePoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    const json::Value torpedo = data["TorpedoInfo"];
    torpedo["TorpedoNumber"].text(e.szTorpedoNumber);
    e.fTemp = torpedo["Temp"];
    e.nTempUnit = wholeNumber(torpedo["TempUnit"]);
    e.bIsOverTemp = isTrue(torpedo["IsOverTemp"]);
    readBox(torpedo["BoundingBox"], e.stuBoundingBox);
    e.nAlarmState = torpedo["AlarmState"];
}

void readScrapImage(json::Value image, ScrapsteelImageInfo& r) noexcept {
    r.nIndexInData = indexInData(image);
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
    image["ImageID"].text(r.szImageID);
}

void readStatistics(json::Value kind, ScrapsteelStatisticsInfo& r) noexcept {
    r.nType = kind["Type"];
    r.nSubType = kind["SubType"];
    r.nNum = kind["Num"];
    r.fNumRatio = kind["NumRatio"];
    r.fAreaRatio = kind["AreaRatio"];
    r.nArea = kind["Area"];
}

// Here a region is an object.
template <class Event>
void fillDangerousScrap(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    const json::Value region = data["DetectRegion"];
    e.nDetectRegionNum = readList<readPoint>(region["value"], ctx.heap, e.stuDetectRegion);
    e.emCross = TextToEnum(region["cross"], crossNames);
    readScrapImage(data["OrgImage"], e.stuOrgImage);
    readScrapImage(data["RenderImage"], e.stuRenderImage);
}

void fillScrap(EventContext& ctx, json::Value data, DEV_EVENT_SCRAPSTEEL_DETECT_INFO& e) {
    fillDangerousScrap(ctx, data, e);
    data["PlateNum"].text(e.szPlateNum);
    data["PlateChannelCode"].text(e.szPlateChannelCode);
    const json::Value result = data["ScrapsteelResult"];
    e.nScrapsteelState = result["ScrapsteelState"];
    e.nScrapsteelType = result["ScrapsteelType"];
    e.fConsistConfidence = result["ConsistConfidence"];
    e.fSimilarity = result["Similarity"];
    e.nStatisticNum = readList<readStatistics>(result["Statistics"], ctx.heap, e.stuStatistics);
}

const EventRow rows[] = {
    event<fillFire>("SiliconFireDetection"),
    event<readPlaced<ExactPoint, DEV_EVENT_LADLE_NO_DETECTION_INFO>>("LadleNoDetection"),
    event<fillScrap>("ScrapsteelDetect"),
    event<fillPutter>("SiliconFirePutterDetection"),
    event<fillTorpedo>("TorpedoDetect"),
    event<fillDangerousScrap<DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO>>("ScrapsteelDangerDetect"),
    event<fillHangingLadle>("LadleHangingDetection"),
};

} // namespace

extern const EventFamily steelworks = {rows};

} // namespace devcodec
