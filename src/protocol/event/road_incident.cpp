// What blocks a road: accidents, jams, construction sites, things that lie on it.

#include "protocol/convert/listed_object.h"
#include "protocol/convert/traffic.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/road_incident.h>

namespace devcodec {

namespace {

void readAttributes(json::Value data, DEV_EVENT_ATTRIBUTE_INFO& r) noexcept {
    data["AttributeGroupType"].text(r.szAttributeGroupType);
    data["AttributeType"].text(r.szAttributeType);
}

void readAccident(json::Value accident, NET_TRAFFIC_ACCIDENT_INFO& r) noexcept {
    r.nAccidentType = accident["AccidentType"];
}

void fillAccident(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICACCIDENT_INFO& e) {
    refreshGroup(ctx, e);
    readUsual(ctx, data, e);
    data["TrafficCar"]["MachineName"].text(e.szMachineName);
    data["TrafficCar"]["RoadwayNo"].text(e.szRoadwayNo);
    e.pstuCommInfo = makeSent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap);
    e.pstuAccidentInfo = makeSent<readAccident>(data["AccidentInfo"], ctx.heap);
    if (data["AttributeGroupType"].present() || data["AttributeType"].present())
        e.pstuAttributeInfo = makeSent<readAttributes>(data, ctx.heap);
}

void fillJam(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICJAM_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    readCarGroup(data["TrafficCar"], e.stuFileInfo);
    e.pstuVehicle = makeSent<ParseMsgObjectEx2>(data["Vehicle"], ctx.heap);
    ParseUtcSeconds(data["StartJaming"], e.stuStartJaming);
    e.nAlarmInterval = data["AlarmInterval"];
    e.byJamLength = data["JamLenght"].i32(); // devices spell it so
    e.nJamRealLength = data["JamRealLength"];
    e.bJamRegionFlag = data["JamRegionFlag"].present();
    e.nJamRegionFlag = data["JamRegionFlag"];
    e.nRoadStatus = data["RoadStatus"];
    data["DetectRegionName"].text(e.szDetectRegionName);
    e.nViolationSnapSource = data["ViolationSnapSource"];
    ParseEventLongID(data["Extension"], e.szEventLongID);
}

template <class Event>
void readBlockade(EventContext& ctx, json::Value data, Event& e) {
    readGroup(ctx, e);
    readUsual(ctx, data, e);
    ParseRect(data["Object"]["BoundingBox"], e.stuBoundingBox);
}

void fillRoadBlock(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO& e) {
    readBlockade(ctx, data, e);
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum, 100);
    e.pstuRoadcones = makeList<ParseTrackedObject>(data["RoadconeList"], ctx.heap, e.nRoadconeNum, 100);
}

void fillConstruction(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO& e) {
    readBlockade(ctx, data, e);
    const json::Value objects = data["ConsteructionList"]; // devices spell it so
    e.pstuConstructions = makeList<ParseConstructionObject>(objects, ctx.heap, e.nConstructionNum, 100);
}

void fillForeignObject(EventContext& ctx, json::Value data,
                       DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO& e) {
    readUsual(ctx, data, e);
    data["ObjectType"].text(e.szObjectType);
    data["DetectRegionName"].text(e.szDetectRegionName);
    e.nViolationSnapSource = data["ViolationSnapSource"];
}

const EventRow rows[] = {
    event<fillAccident>(0x16),
    event<fillJam>(0x1b),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_IDLE_INFO>>(0x12f),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO>>(0x163),
    event<fillRoadBlock>(0x271),
    event<fillConstruction>(0x272),
    event<fillForeignObject>(0x33b),
    event<readUsual<DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO>>(0x35e),
};

} // namespace

extern const EventFamily roadIncident = {rows};

} // namespace devcodec
