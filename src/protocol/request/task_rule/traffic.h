// Rules about road traffic and the weather on roads.
#pragma once

#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

// Speeds from the least that is allowed to the most.
struct SpeedRange {
    std::int32_t least = 0;
    std::int32_t most = 0;
};

struct TrafficAccident : RuleOf<"TrafficAccident"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t laneNumber = 0;
    std::uint32_t minDuration = 0;
    std::int32_t zoomEnable = 0;
    std::uint32_t zoomStayTime = 0;
    std::uint32_t vehicleDelayTime = 0;
    std::uint32_t personDelayTime = 0;
    std::uint32_t maxDelayTime = 0;
    std::uint32_t vehicleNumberThreshold = 0;
    std::uint32_t wanderTime = 0;
    std::uint32_t repeatTime = 0;
    std::int32_t relateHuman = 0;

    void write(const Writer& io) const override;
};

struct TrafficJam : RuleOf<"TrafficJam"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t jamLineMargin = 0;
    std::uint32_t jamLineMarginEnd = 0;
    std::int32_t laneNumber = 0;
    std::uint32_t delay = 0;
    std::uint32_t interval = 0;
    std::uint32_t sensitivity = 0;
    std::uint32_t reportTimes = 0;
    std::uint32_t vehicleNumberThreshold = 0;
    bool zoomEnable = false;
    std::optional<RuleSizeFilter> sizeFilter;
    std::uint32_t discontinuousTimeThreshold = 0;

    void write(const Writer& io) const override;
};

struct TrafficRetrograde : RuleOf<"TrafficRetrograde"> {
    std::vector<IntPoint> detectRegion;
    IntPoint direction[2] = {};
    std::int32_t minDuration = 0;
    std::uint32_t laneNumber = 0;
    bool legal = false;
    std::uint32_t positionDistinctness = 0;
    std::uint32_t sensitivity = 0;
    bool zoomEnable = false;
    bool snapMotorcycle = false;
    std::uint32_t snapNonMotor = 0;
    std::uint32_t snapNoPlateMotor = 0;
    std::int32_t snapPlateMotor = 0;
    std::uint32_t snapBicycle = 0;
    std::uint32_t durationTime = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    std::uint32_t reverseDisplacement = 0;

    void write(const Writer& io) const override;
};

struct SpeedLimits : TaskRule {
    SpeedRange speedLimit;
    std::int32_t minDuration = 0;
    bool snapMotorcycle = false;
    SpeedRange yellowSpeedLimit;
    std::int32_t laneNumber = 0;
    bool speedLimitForSize = false;
    SpeedRange smallCarSpeedLimit;
    SpeedRange bigCarSpeedLimit;
    SpeedRange overSpeedMargin;
    SpeedRange bigCarOverSpeedMargin;
    SpeedRange underSpeedMargin;
    SpeedRange bigCarUnderSpeedMargin;
    bool voiceBroadcastEnable = false;

    void write(const Writer& io) const override;
};
using TrafficOverSpeed = RuleOf<"TrafficOverSpeed", SpeedLimits>;
using TrafficUnderSpeed = RuleOf<"TrafficUnderSpeed", SpeedLimits>;

struct TrafficParking : RuleOf<"TrafficParking"> {
    std::vector<IntPoint> detectRegion;
    std::uint32_t laneNumber = 0;
    std::uint32_t delay = 0;
    std::uint32_t reportTimes = 0;
    std::uint32_t parkingAllowedTime = 0;
    std::uint32_t sensitivity = 0;
    std::uint32_t parkingNumThreshold = 0;
    bool zoomEnable = false;
    bool snapMotorcycle = false;
    std::uint32_t dectRegionNumber = 0;
    std::uint32_t shadeSnap = 0;
    std::uint32_t controlMoreAlerts = 0;
    std::uint32_t reduceUnderreporting = 0;

    void write(const Writer& io) const override;
};

struct TrafficCrossLane : RuleOf<"TrafficCrossLane"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t laneNumber = 0;
    IntPoint direction[2] = {};
    std::uint32_t sensitivity = 0;
    bool areaTrigEnable = false;
    bool continueCrossLaneEnable = false;
    bool zoomEnable = false;
    bool snapMotorcycle = false;
    std::uint32_t delayTime = 0;
    std::optional<RuleSizeFilter> sizeFilter;
    bool snapNoPlateMotor = false;

    void write(const Writer& io) const override;
};

struct TrafficOverYellowLine : RuleOf<"TrafficOverYellowLine"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t laneNumber = 0;
    bool areaTrigEnable = false;
    std::uint32_t sensitivity = 0;
    bool snapMotorcycle = false;
    std::uint32_t delayTime = 0;

    void write(const Writer& io) const override;
};

struct TrafficFlowStat : RuleOf<"TrafficFlowStat"> {
    std::vector<IntPoint> detectRegion;
    std::vector<IntPoint> detectLine;
    std::int32_t laneNumber = 0;
    std::uint32_t period = 0;

    void write(const Writer& io) const override;
};

struct TrafficBacking : RuleOf<"TrafficBacking"> {
    std::vector<IntPoint> detectRegion;
    std::int32_t laneNumber = 0;
    IntPoint direction[2] = {};
    std::uint32_t sensitivity = 0;
    std::int32_t areaTrigEnable = 0;
    std::int32_t continueCrossLaneEnable = 0;
    std::int32_t zoomEnable = 0;
    std::int32_t snapMotorcycle = 0;
    std::uint32_t delayTime = 0;
    RuleSizeFilter sizeFilter = {};
    std::int32_t snapNoPlateMotor = 0;

    void write(const Writer& io) const override;
};

struct RoadIntruder : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::int32_t laneNumber = 0;
    std::int32_t minDuration = 0;
    std::int32_t interval = 0;
    bool snapMotorcycle = false;
    bool zoomEnable = false;
    std::uint32_t repeatAlarmTime = 0;
    std::uint32_t snapObjectType = 0;
    std::uint32_t delayTime = 0;
    std::uint32_t sensitivity = 0;

    void write(const Writer& io) const override;
};
using TrafficPedestrain = RuleOf<"TrafficPedestrain", RoadIntruder>;
using TrafficThrow = RuleOf<"TrafficThrow", RoadIntruder>;

struct RoadObstacle : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t sensitivity = 0;
    std::int32_t laneNumber = 0;
    bool zoomEnable = false;
    std::uint32_t repeatAlarmTime = 0;

    void write(const Writer& io) const override;
};
using TrafficRoadBlock = RuleOf<"TrafficRoadBlock", RoadObstacle>;
using TrafficRoadConstruction = RuleOf<"TrafficRoadConstruction", RoadObstacle>;

struct RoadWeather : TaskRule {
    std::vector<IntPoint> detectRegion;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    std::uint32_t confidence = 0;
    std::uint32_t disarmAlarmSnapFlag = 0;
    std::uint32_t disappearThresholdSecond = 0;

    void write(const Writer& io) const override;
};
using TrafficRainDetection = RuleOf<"TrafficRainDetection", RoadWeather>;
using TrafficSnowDetection = RuleOf<"TrafficSnowDetection", RoadWeather>;
using TrafficFogDetection = RuleOf<"TrafficFogDetection", RoadWeather>;

} // namespace devcodec::rules
