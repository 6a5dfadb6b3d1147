// What people and things do before a camera: loitering, movement, following others, gathering crowds,
// climbing, coming back too often.

#include "protocol/convert/boat.h"
#include "protocol/convert/human.h"
#include "protocol/convert/listed_object.h"
#include "protocol/convert/person.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/behaviour.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readBehaviour(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    if constexpr (requires { e.nPresetID; }) e.nPresetID = data["PresetID"].i32();
}

void fillStayDetection(EventContext& ctx, json::Value data, DEV_EVENT_STAY_INFO& e) {
    readBehaviour(ctx, data, e);
    e.nAreaID = data["AreaID"];
    e.bIsCompliant = data["IsCompliant"].flag();
    ReadIntArray3(data["Position"], e.nPosition);
    readLinkInfo(data["LinkInfo"], e.stuLinkInfo);
    e.pstuBoatObjects = makeList<ParseBoatObject>(data["BoatObjects"], ctx.heap, e.nBoatObjectNum);
}

void fillWanderDetection(EventContext& ctx, json::Value data, DEV_EVENT_WANDER_INFO& e) {
    readBehaviour(ctx, data, e);
    e.nTrackNum = readTaken<readTrack>(data["Tracks"], e.stuTracks);
    ParseIntArray3(data["Postion"], e.nPostion); // spelled so by devices
    e.pstuObject = makeAlways<ParseMsgObjectEx2>(data["Object"], ctx.heap);
    e.pstuVehicle = makeAlways<ParseMsgObjectEx2>(data["Vehicle"], ctx.heap);
    e.pstuTrafficCar = makeAlways<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
    e.pstuCommInfo = makeAlways<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap);
}

void fillMoveDetection(EventContext& ctx, json::Value data, DEV_EVENT_MOVE_DETECTION_INFO& e) {
    readBehaviour(ctx, data, e);
    if (const json::Value track = data["Track"]; track.isArray() && track.size() >= 2)
        e.nTrackNum = readList<LongPoint>(track, ctx.heap, e.stuTrack);
    e.pstuObjects = makeList<ParseMsgObjectEx>(data["Objects"], ctx.heap, e.nObjectNum);
    e.pstuAnimals = makeList<ParseAnimalObject>(data["Animals"], ctx.heap, e.nAnimalNum);
}

constexpr std::string_view runNames[] = {"FastRun", "AbruptSpeedup", "AbruptSlowdown"};

void fillRunDetection(EventContext& ctx, json::Value data, DEV_EVENT_RUNDETECTION_INFO& e) {
    readBehaviour(ctx, data, e);
    e.dbSpeed = data["Speed"];
    e.dbTriggerSpeed = data["TriggerSpeed"];
    e.emType = TextToEnumNoCase(data["Type"], runNames);
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
}

void fillClimbDetection(EventContext& ctx, json::Value data, DEV_EVENT_IVS_CLIMB_INFO& e) {
    readBehaviour(ctx, data, e);
    e.nDetectLineNum = ParsePointArray16(data["DetectLine"], e.stuDetectLine);
}

void fillRetrogradeDetection(EventContext& ctx, json::Value data, DEV_EVENT_RETROGRADEDETECTION_INFO& e) {
    readBehaviour(ctx, data, e);
    e.nTrackNum = ParsePointArray16(data["Track"], e.stuTrack);
    e.nDirectionNum = ParsePointArray16(data["Direction"], e.stuDirection);
}

void fillScalperAlarm(EventContext& ctx, json::Value data, DEV_EVENT_SCALPER_ALARM_INFO& e) {
    readBehaviour(ctx, data, e);
    e.bIsGlobalScene = isTrue(data["IsGlobalScene"]);
    ParseDetectedImageInfo(data["ImageInfo"], e.stuImageInfo);
    readSent<ParsePersonInfoEx>(data["Person"], ctx.heap, e.stuPerson);
    readSent<ParseFaceDataEx>(data["Face"], ctx.heap, e.stuFaceData);
    e.nSimilarity = data["Similarity"];
    e.nAppearTimes = data["AppearTimes"];
    data["UID"].text(e.szUID);
    data["FeatureVersion"].text(e.szFeatureVersion);
}

const EventRow rows[] = {
    event<fillStayDetection>("StayDetection"),
    event<fillWanderDetection>("WanderDetection"),
    event<fillMoveDetection>("MoveDetection"),
    event<readUsual<DEV_EVENT_TAIL_INFO>>("TailDetection"),
    event<readBehaviour<DEV_EVENT_RIOTER_DETECTION_INFO>>("RioterDetection"),
    event<fillRunDetection>("RunDetection"),
    event<fillRetrogradeDetection>("RetrogradeDetection"),
    event<fillClimbDetection>("ClimbDetection"),
    event<readUsual<DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO>>("NearDistanceDetection"),
    event<readUsual<DEV_EVENT_DISTANCE_DETECTION_INFO>>("DistanceDetection"),
    event<readUsual<DEV_EVENT_WALK_DETECTION_INFO>>("WalkDetection"),
    event<readUsual<DEV_EVENT_BACK_TO_DETECTION_INFO>>("BackToDetection"),
    event<fillScalperAlarm>("ScalperAlarm"),
    event<readPlaced<DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO>>("PedestrianPairDetection"),
};

} // namespace

extern const EventFamily behaviour = {rows};

} // namespace devcodec
