// Guards and the people they watch: beds, posts, patrols, the shooting range, and people in distress.

#include "protocol/convert/human.h"
#include "protocol/convert/listed_object.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/custody.h>

namespace devcodec {

namespace {

// Beds, patrols and posts have one structure.
void fillWatched(EventContext& ctx, json::Value data, DEV_EVENT_GET_OUT_BED_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
}

void fillShooting(EventContext& ctx, json::Value data, DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO& e) {
    LoosePoint(data["DetectRegion"], e.stuDetectRegion);
    e.nBulletHoleNum = readList<ParseBulletHole>(data["BulletHoles"], ctx.heap, e.stuBulletHoles);
}

void fillStayAlone(EventContext& ctx, json::Value data, DEV_EVENT_STAY_ALONE_DETECTION_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    const json::Value human = data["Human"], attributes = data["HumanAttributes"];
    ParseIntArray4(human["BoundingBox"], e.stuBoundingBox);
    e.nObjectID = human["ObjectID"];
    human["SerialUUID"].text(e.szSerialUUID);
    readSent<ParseHumanAttributes>(attributes, ctx.heap, e.stuHumanAttributes);
    e.pstuHumanAttributesEx = makeAlways<ParseHumanAttributesEx>(attributes, ctx.heap);
    ParseFaceAttributes(data["FaceAttributes"], e.stuFaceAttributes);
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);
    ParseImageInfo(data["FaceImage"], e.stuFaceImage);
    ParseImageInfo(data["FaceSceneImage"], e.stuFaceSceneImage);
}

void fillDistress(EventContext& ctx, json::Value data, DEV_EVENT_DISTRESS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
}

const EventRow rows[] = {
    event<fillWatched>("GetOutBedDetection"),
    event<fillWatched>("PatrolDetection"),
    event<fillWatched>("OnDutyDetection"),
    event<fillShooting>("ShootingScoreRecognition"),
    event<fillStayAlone>("StayAloneDetection"),
    event<fillDistress>("DistressDetection"),
    event<readUsual<DEV_EVENT_ANTI_HANGING_SUICIDE_DETECTION_INFO>>("AntiHangingSuicideDetection"),
};

} // namespace

extern const EventFamily custody = {rows};

} // namespace devcodec
