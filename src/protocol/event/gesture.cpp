// What people do with head and hands: postures and gestures, heads that are raised, a board that is written
// on, parcels handed through a window, and phones that may not take pictures.

#include "protocol/convert/human.h"
#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/gesture.h>

namespace devcodec {

namespace {

void fillAttitude(EventContext& ctx, json::Value data, DEV_EVENT_GENEAL_ATTITUDE_INFO& e) {
    readUsual(ctx, data, e);
    e.emAttitudeType = TextToEnum(data["AttitudeType"], AttitudeNames);
    data["AlgorithmName"].text(e.szAlgorithmName);
    data["AlarmID"].text(e.szAlarmID);
    data["ActionName"].text(e.szActionName);
    e.nPersonAction = data["PersonAction"];
}

void fillHeadLift(EventContext& ctx, json::Value data, DEV_EVENT_HEAD_LIFT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
    e.nFaceCount = data["FaceCount"];
    e.nHumanCount = data["HumanCount"];
}

void fillDelivery(EventContext& ctx, json::Value data, DEV_EVENT_PASS_WINDOW_DELIVERY_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nDeliveryRegionNum = readList<ExactPoint>(data["DeliveryRegion"], ctx.heap, e.stuDeliveryRegion);
}

void fillPhotograph(EventContext& ctx, json::Value data, DEV_EVENT_PHOTOGRAPH_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum);
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>>("WriteOnTheBoardDetection"),
    event<fillAttitude>("GenealAttitude"),
    event<fillHeadLift>("HeadLiftDetection"),
    event<fillDelivery>("PassWindowDelivery"),
    event<fillPhotograph>("PhotographDetection"),
    event<readUsual<DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO>>("PhoneSecurityStickerDetection"),
};

} // namespace

extern const EventFamily gesture = {rows};

} // namespace devcodec
