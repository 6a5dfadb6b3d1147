// Temperatures that thermal cameras measure: of a region, of its hottest or coldest spot, of a person.

#include "protocol/convert/temperature.h"

#include "protocol/convert/human.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/temperature.h>

#include <algorithm>

namespace devcodec {

namespace {

// A spot that is hotter or colder than it should be.
template <class Event>
void readSpot(json::Value data, Event& e) {
    e.emTemperatureUnit = TextToEnum(data["TemperatureUnit"], TemperatureUnitNames);
    e.fThreshold = data["Threshold"];
}

void fillHotSpot(EventContext&, json::Value data, DEV_EVENT_HOT_SPOT_WARNING_INFO& e) {
    readSpot(data, e);
    ExactPoint(data["Point"], e.stuPoint);
    e.fHotSpotValue = data["HotSpotValue"];
}

void fillColdSpot(EventContext&, json::Value data, NET_DEV_EVENT_COLD_SPOT_WARNING_INFO& e) {
    readSpot(data, e);
    LoosePointUnsigned(data["Point"], e.stuPoint);
    e.fColdSpotValue = data["ColdSpotValue"];
}

// The points of a region in one list: x, y, x, y ...
int readFlatPoints(json::Value list, Point (&points)[20]) noexcept {
    const int count = list.isArray() ? std::min<int>(list.size() / 2, std::size(points)) : 0;
    for (int i = 0; i < count; ++i) points[i] = {list[2 * i], list[2 * i + 1]};
    return count;
}

// What the measurements of a region share; the structure tells which of it an event has.
template <class Event>
void readMeasurement(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nChannel = data["Channel"];
    e.emResult = TextToEnum(data["Result"], TemperatureResultNames);
    e.fValue = data["Value"];
    e.emTemperatureUnit = TextToEnum(data["TemperatureUnit"], TemperatureUnitNames);
    e.emAlarmCondition = TextToEnum(data["AlarmCondition"], TemperatureConditionNames);
    if constexpr (requires { e.fThreshold; }) {
        e.nCoordinateNum = readFlatPoints(data["Coordinate"], e.stuCoordinates);
        e.fThreshold = data["Threshold"];
        e.nSlopePeriod = data["SlopePeriod"];
        e.fSlopeMutation = data["SlopeMutation"];
        e.nSequenceNum = data["SequenceNum"];
        e.fMaxValue = data["MaxValue"];
        e.fMinValue = data["MinValue"];
        ParseIntArray2(data["HotPoint"], e.stuHotPoint);
        ParseIntArray2(data["ColdPoint"], e.stuColdPoint);
        ParseTimeText(data["LocaleTime"], e.stuLocaleTime);
    }
}

void fillHeatImaging(EventContext& ctx, json::Value data, DEV_EVENT_HEAT_IMAGING_TEMPER_INFO& e) {
    readMeasurement(ctx, data, e);
    data["Name"].text(e.szShortName);
    e.nNameNum = 1;
    ExactPoint(data["Coordinate"], e.stuCoordinate);
    e.nIndex = ctx.event["Index"];
    e.stuFileTime = ctx.source.stuFileInfo.stuFileTime;
}

void fillPreHeatImaging(EventContext& ctx, json::Value data, DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO& e) {
    readMeasurement(ctx, data, e);
    e.nCoordinateNum = readList<LoosePointUnsigned>(data["Coordinate"], ctx.heap, e.stuCoordinates);
}

void fillDifference(EventContext& ctx, json::Value data, DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.nIndex = ctx.event["Index"];
    e.nChannel = data["Channel"];
    e.emAlarmCondition = TextToEnum(data["AlarmCondition"], TemperatureConditionNames);
    data["TemperatureUnit"].text(e.szTemperatureUnit);
    e.nRuleId1 = data["RuleId1"];
    e.nRuleId2 = data["RuleId2"];
    e.fDiffValue = data["DiffValue"];
}

void readManTemp(json::Value man, ManTempInfo& r) noexcept {
    r.nObjectID = man["ObjectID"];
    ParseRect(man["BoundingBox"], r.stuBoundingBox);
    r.dbHighTemp = man["HighTemp"];
    r.nTempUnit = man["TempUnit"];
    r.bIsOverTemp = man["IsOverTemp"].flag();
    r.bIsUnderTemp = man["IsUnderTemp"].flag();
    r.nOffset = man["Offset"];
    r.nLength = man["Length"];
    r.emIsMask = GetJsonIntInRange(man["IsMask"], 1, 2, 0);
    ParseRect(man["TherBoundingBox"], r.stuTherBoundingBox);
    r.nAge = man["Age"];
    r.emSex = TextToEnum(man["Sex"], HumanSexNames);
    r.nIndexInData = indexInData(man);
}

void fillAnatomyTemp(EventContext& ctx, json::Value data, DEV_EVENT_ANATOMY_TEMP_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    readManTemp(data["ManTempInfo"], e.stuManTempInfo);
    ParseImageInfo(data["VisSceneImage"], e.stuVisSceneImage);
    ParseImageInfo(data["ThermalSceneImage"], e.stuThermalSceneImage);
    e.nEventRelevanceID = data["EventRelevanceID"];
    e.bIsFaceRecognition = data["IsFaceRecognition"].flag();
}

const EventRow rows[] = {
    event<fillHotSpot>("HotSpotWarning"),
    event<fillAnatomyTemp>("AnatomyTempDetect"),
    event<fillHeatImaging>("HeatImagingTemper"),
    event<fillColdSpot>("ColdSpotWarning"),
    event<readMeasurement<DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO>>("HeatImagingTemperInfo"),
    event<fillPreHeatImaging>("PreHeatImagingTemper"),
    event<fillDifference>("BetweenRulesTemperDiffAlarm"),
    event<readUsual<DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO>>("InfraredTemperatureDetection"),
};

} // namespace

extern const EventFamily temperature = {rows};

} // namespace devcodec
