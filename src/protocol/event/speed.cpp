// Vehicles that drive too fast, too slowly or at another speed than the rest, at one place or over a stretch
// of road, and alarms of radars.

#include "protocol/event/blocks.h"
#include "utils/log.h"

#include <devcodec/event/speed.h>

namespace devcodec {

namespace {

void readRegion(json::Value region, NET_REGION_INFO& r) noexcept {
    ParseTimeText(region["DriveInTime"], r.stuDriveInTime);
    ParseTimeText(region["DriveOutTime"], r.stuDriveOutTime);
    region["Name"].text(r.szName);
    region["Code"].text(r.szCode);
    r.nDistance = region["Distance"];
    r.nThroughTime = region["ThroughTime"];
    r.nDriveInSpeed = region["DriveInSpeed"];
    r.nDriveOutSpeed = region["DriveOutSpeed"];
    region["DriveInAddr"].text(r.szDriveInAddr);
    region["DriveOutAddr"].text(r.szDriveOutAddr);
    const json::Value limits = region["SpeedLimit"];
    if (!ParseIntArray2(limits, r.nSpeedLimit) && limits.present() && limits.isArray())
        log::info()("A speed limit has %d numbers, not two", limits.size());
}

void fillOverSpeed(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_OVERSPEED_INFO& e) {
    readTraffic(ctx, data, e);
    readSpeedLimit(data, e);
    e.nSpeedingPercentage = data["SpeedingPercentage"];
    readRegion(data["Custom"]["RegionInfo"], e.stuRegionInfo);
}

void fillUnderSpeed(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_UNDERSPEED_INFO& e) {
    readTraffic(ctx, data, e);
    readSpeedLimit(data, e);
    e.nUnderSpeedingPercentage = data["UnderSpeedingPercentage"];
    e.pstuRegionInfo = ctx.heap.make<NET_REGION_INFO>();
    if (e.pstuRegionInfo) data["Custom"]["RegionInfo"]["Name"].text(e.pstuRegionInfo->szName);
}

void fillRadarLimit(EventContext& ctx, json::Value data, DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    data["Address"].text(e.szAddress);
}

void fillRadarAlarm(EventContext& ctx, json::Value data, DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.nAlarmFlag = data["AlarmFlag"];
    e.nUpDownGoing = numberOr(data["UpDownGoing"], -1);
    const json::Value tracked = data["TrackObject"];
    e.nTrackID = tracked["TrackID"];
    e.nSpeed = tracked["Speed"];
    e.nLongitude = tracked["Longitude"];
    e.nLatitude = tracked["Latitude"];
    tracked["TargetUUID"].text(e.szTargetUUID);
}

void fillRacing(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO& e) {
    readGrouped(ctx, data, e);
    readOwnGroup(data, e);
    readWholeLane(data, e);
}

void fillSpeedDrop(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO& e) {
    readUsual(ctx, data, e);
    e.nPictureType = ctx.source.stuFileInfo.byPictureType;
}

void fillZebraCrossing(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO& e) {
    readUsual(ctx, data, e);
    e.nPedestrianDetected = data["PedestrianDetected"];
    e.nDriverStatus = data["DriverStatus"];
}

const EventRow rows[] = {
    event<fillOverSpeed>("TrafficOverSpeed"),
    event<fillUnderSpeed>("TrafficUnderSpeed"),
    event<fillRadarLimit>("RadarSpeedLimitAlarm"),
    event<fillRacing>("TrafficVehicleRacing"),
    event<fillSpeedDrop>("TrafficSpeedDropSharply"),
    event<fillZebraCrossing>("TrafficZebraCrossingSpeedy"),
    event<fillRadarAlarm>("LinkAgeRadarAlarm"),
    event<readUsual<DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO>>("TrafficSpeedDiffPrewarning"),
    event<readBesideGroup<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>>("TrafficDangerousSpeed"),
};

} // namespace

extern const EventFamily speed = {rows};

} // namespace devcodec
