// Crowds: where they are, how dense they are, and how their people stand or lie.

#include "protocol/event/blocks.h"

#include <devcodec/event/crowd.h>

namespace devcodec {

namespace {

constexpr std::string_view triggerModeNames[] = {"", "Adaptive", "Custom"};
constexpr std::string_view postureNames[] = {"Unknown", "Lying", "Upright", "Bend", "SitGround", "SitChair"};

void fillDensity(EventContext& ctx, json::Value data, DEV_EVENT_DENSITYDETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nUnit = data["Unit"];
    e.nValue = data["Value"];
}

void readCrowd(json::Value crowd, CrowdInfo& r) noexcept {
    ExactPoint(crowd["Center"], r.stuCenter);
    r.nRadius = crowd["Radius"];
}

void readCorners(json::Value crowd, CrowdRectInfo& r) noexcept {
    for (int i = 0; i < 2; ++i) ExactPoint(crowd["Rect"][i], r.stuRect[i]);
}

template <class Region>
void readPeople(json::Value region, Region& r) noexcept {
    r.nRegionID = region["RegionID"];
    r.nPeopleNum = region["PeopleNum"];
    region["Name"].text(r.szName);
    region["Name"].text(r.szNameEx);
}

void readRegion(json::Value region, CrowdRegionInfo& r) noexcept {
    readPeople(region, r);
    r.nDetectRegionNum = ParsePointArray16(region["DetectRegion"], r.stuDetectRegion);
}

void fillCrowd(EventContext& ctx, json::Value data, DEV_EVENT_CROWD_DETECTION_INFO& e) {
    Heap& heap = ctx.heap;
    e.nAlarmMask = data["AlarmMask"].u32() & 3;
    e.nCrowdNum = readList<readCrowd>(data["CrowdList"], heap, e.stuCrowdList);
    e.nRegionNum = readList<readRegion>(data["RegionList"], heap, e.stuRegionList);
    e.nCrowdRectNum = readList<readCorners>(data["CrowdRectList"], heap, e.stuCrowdRectList);
    e.nGlobalPeopleNum = data["GlobalPeopleNum"];
    ParseEventLongID(data["Extension"], e.szEventLongID);
    e.pstuObjectRects =
        makeList<ParseShortRect, std::int32_t, ShortRect>(data["ObjectRects"], heap, e.nObjectRectNum);
}

void fillLevel(EventContext& ctx, json::Value data, DEV_EVENT_CROWD_LEVEL_DETECTION_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.emTriggerMode = TextToEnum(data["TriggerMode"], triggerModeNames);
    e.nCrowdDetectNum = data["CrowdDetectNum"];
    e.nCrowdRankResult = data["CrowdRankResult"];
    data["CrowdGroupName"].text(e.szCrowdGroupName);
}

void fillPoseException(EventContext& ctx, json::Value data, DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nPostureTypeNum = readList(data["PostureType"], e.emPostureType, postureNames);
}

void readPostureRegion(json::Value region, NET_CROWD_POSTURE_REGION& r) noexcept {
    readPeople(region, r);
    r.nRuleID = region["RuleID"];
    r.nDetectRegionNum = readList<ExactPointUnsigned>(region["DetectRegion"], r.stuDetectRegion);
}

void fillCrowdPosture(EventContext& ctx, json::Value data, DEV_EVENT_CROWD_POSTURE_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    data["TriggerMode"].text(e.szTriggerMode);
    data["GroupName"].text(e.szGroupName);
    e.nRankResult = data["RankResult"];
    e.nDetectNum = data["DetectNum"];
    e.nPixelPercent = data["PixelPercent"];
    e.nObjectRectNum = readList<ParseShortRect>(data["ObjectRects"], ctx.heap, e.stuObjectRects);
    e.bEventOnlyForReview = data["EventOnlyForReview"].flag();
    e.nRegionNum = readList<readPostureRegion>(data["RegionList"], ctx.heap, e.stuRegionList);
}

void fillVehiclePosture(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_POSTURE_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    data["TriggerMode"].text(e.szTriggerMode);
    data["VehicleGroupName"].text(e.szVehicleGroupName);
    e.nVehicleRankResult = data["VehicleRankResult"];
    e.nVehicleDetectNum = data["VehicleDetectNum"];
}

const EventRow rows[] = {
    event<fillDensity>("DensityDetection"),           event<fillCrowd>("CrowdDetection"),
    event<fillLevel>("CrowdLevelDetection"),          event<fillPoseException>("PoseExceptionNumDetection"),
    event<fillCrowdPosture>("CrowdPostureDetection"), event<fillVehiclePosture>("VehiclePostureDetection"),
};

} // namespace

extern const EventFamily crowd = {rows};

} // namespace devcodec
