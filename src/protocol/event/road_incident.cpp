// What blocks a road: accidents, jams, construction sites, people and things on it.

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

// What is told of a vehicle and its road where there is no record of the vehicle.
template <class Event>
void readIncident(json::Value data, Heap& heap, Event& e) {
    const json::Value car = data["TrafficCar"];
    car["MachineName"].text(e.szMachineName);
    car["RoadwayNo"].text(e.szRoadwayNo);
    if constexpr (requires { e.pstuAttributeInfo; }) {
        if (data["AttributeGroupType"].present() || data["AttributeType"].present())
            e.pstuAttributeInfo = makeSent<readAttributes>(data, heap);
    }
}

void fillAccident(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICACCIDENT_INFO& e) {
    readUsual(ctx, data, e);
    readIncident(data, ctx.heap, e);
    e.pstuCommInfo = makeSent<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap);
    e.pstuAccidentInfo = makeSent<readAccident>(data["AccidentInfo"], ctx.heap);
}

// What an analysis task found tells the vehicle as well.
void fillAccidentResult(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICACCIDENT_INFO& e) {
    fillAccident(ctx, data, e);
    data["TrafficCar"]["PlateNumber"].text(e.szPlateNumber);
    data["TrafficCar"]["Category"].text(e.szCategory);
}

void fillPedestrian(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PEDESTRAIN_INFO& e) {
    readGrouped(ctx, data, e);
    readIncident(data, ctx.heap, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    ParseVehicleCategoryText(data["Vehicle"], e.szCategory);
    e.pstuVehicle = makeSent<ParseMsgObject>(data["Vehicle"], ctx.heap);
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum, 100);
    e.pstuHumanList = makeList<ParseTrackedObject>(data["HumanList"], ctx.heap, e.nHumanNum, 100);
}

void fillThrow(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_THROW_INFO& e) {
    readGrouped(ctx, data, e);
    readIncident(data, ctx.heap, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    data["TrafficCar"]["PlateNumber"].text(e.szPlateNumber);
    data["TrafficCar"]["Category"].text(e.szCategory);
}

void fillJam(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFICJAM_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    readGroup(data["TrafficCar"], e.stuFileInfo);
    e.pstuVehicle = makeSent<ParseMsgObjectEx2>(data["Vehicle"], ctx.heap);
    ParseUtcSeconds(data["StartJaming"], e.stuStartJaming);
    e.byJamLength = data["JamLenght"].i32(); // devices spell it so
    e.nJamRealLength = data["JamRealLength"];
    e.bJamRegionFlag = data["JamRegionFlag"].present();
    e.nJamRegionFlag = data["JamRegionFlag"];
    e.nRoadStatus = data["RoadStatus"];
}

void fillObstacle(EventContext& ctx, json::Value data, DEV_EVENT_ROAD_CONSTRUCTION_INFO& e) {
    constexpr ArrayReader<std::int32_t, 4, Misfit::reads> readBox;
    readUsual(ctx, data, e);
    readBox(data["BoundingBox"], e.stuBoundingBox);
}

template <class Event>
void readBlockade(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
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
}

void fillRoadAlert(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO& e) {
    readGrouped(ctx, data, e);
    readOwnGroup(data, e);
    readWholeLane(data, e);
}

constexpr std::string_view lineDirectionNames[] = {"", "LeftToRight", "RightToLeft", "Any"};

void fillSpilled(EventContext& ctx, json::Value data, DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    e.nRepeat = ctx.source.pictures->nRepeat;
    e.nDetectLineNum = ParsePointArray16(data["DetectLine"], e.stuDetectLine);
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
    e.emDirection = TextToEnum(data["Direction"], lineDirectionNames);
}

const EventRow rows[] = {
    event<fillAccident>("TrafficAccident"),
    event<fillJam>("TrafficJam"),
    event<fillPedestrian>("TrafficPedestrain"),
    event<fillThrow>("TrafficThrow"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_IDLE_INFO>>("TrafficIdle"),
    event<readTrafficUnshared<DEV_EVENT_TRAFFIC_JAM_FORBID_INTO_INFO>>("TrafficJamForbidInto"),
    event<fillObstacle>("RoadConstruction"),
    event<fillObstacle>("RoadBlock"),
    event<fillSpilled>("SpilledMaterialDetection"),
    event<fillRoadBlock>("TrafficRoadBlock"),
    event<fillConstruction>("TrafficRoadConstruction"),
    event<fillRoadAlert>("TrafficRoadAlert"),
    event<readGrouped<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>>("TrafficRearendAccident"),
    event<fillForeignObject>("RoadOccupationByForeignObject"),
    event<readUsual<DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO>>("RoadObstacleDetection"),
    event<readUsual<DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO>>("TrafficIntersectionCongestion"),
    event<readTriggered<DEV_EVENT_FOREIGN_OBJECT_OCCUPY_SPACE_INFO>>("ForeignObjectOccupySpace"),
};
const EventRow taskRows[] = {event<fillAccidentResult>("TrafficAccident")};

} // namespace

extern const EventFamily roadIncident = {rows};
extern const EventFamily roadIncidentTasks = {taskRows};

} // namespace devcodec
