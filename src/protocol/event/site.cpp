// What stands and moves on a site: piled-up material, gas tanks, machines, trucks, people among them, texts
// on what is there.

#include "protocol/event/blocks.h"

#include <devcodec/event/site.h>

namespace devcodec {

namespace {

void fillDeposit(EventContext& ctx, json::Value data, DEV_EVENT_DEPOSIT_DETECTION_INFO& e) {
    endGroup(ctx, e);
    e.nDetectRegionNum = readList<ExactPoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    data["RegionName"].text(e.szRegionName);
    e.nStackThreshold = data["StackThreshold"];
    e.nGridState = data["GridState"];
    ParseImageInfo(data["ImageInfo"], e.stuImageInfo);
    ParseImageInfo(data["DepositImageInfo"], e.stuDepositImageInfo);
    e.nMaskInfoOffset = data["MaskInfo"]["Offset"];
    e.nMaskInfoLength = data["MaskInfo"]["Length"];
    e.emSceneType = GetJsonIntInRange(data["SceneType"], 0, 1, -1);
}

void fillText(EventContext& ctx, json::Value data, DEV_EVENT_OCR_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["Content"].text(e.szContent);
    const json::Value alarm = data["Alarm"];
    e.emDetectType = GetJsonIntInRange(alarm["DetectType"], 0, 2, 0);
    e.emTriggerType = GetJsonIntInRange(alarm["TriggerType"], 0, 2, -1);
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum);
    e.nBackColorNum = readList(data["BackColor"], e.nBackColor);
}

void fillGasTank(EventContext& ctx, json::Value data, DEV_EVENT_GAS_TANK_DETECTION_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    pairObjects(data, e);
    e.nCount = data["Count"];
    e.emLevel = GetJsonIntInRange(data["Level"], 0, 2, -1);
}

void readEquipment(json::Value machine, MotionEquipmentInfo& r) noexcept {
    ParseUIntArray4(machine["Rect"], r.nRect);
    r.nIndexInData = indexInData(machine["Image"]);
    r.emMotionStatus = GetJsonIntInRange(machine["MotionStatus"], 1, 2, 0);
    r.nAlarmRegionId = machine["AlarmRegionId"];
}

void fillEquipment(EventContext& ctx, json::Value data, DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO& e) {
    readUsual(ctx, data, e);
    e.nEquipmentNum = readList<readEquipment>(data["Object"], ctx.heap, e.stuEquipment);
    e.nAlgId = data["AlgId"];
    data["AlgName"].text(e.szAlgName);
    e.nAlarmType = data["AlarmType"];
}

void fillGateHeight(EventContext& ctx, json::Value data, NET_DEV_EVENT_GATE_HEIGHT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.fGateHeight = data["GateHeight"];
}

void fillUncoveredTruck(EventContext& ctx, json::Value data, DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["Vehicle"]["PlateNumber"].text(e.szPlateNumber);
    ParseIntArray4(data["Vehicle"]["BoundingBox"], e.stuBoundingBox);
}

void fillDirtyTruck(EventContext& ctx, json::Value data, DEV_EVENT_TRUCK_NOT_CLEAN_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
}

const EventRow rows[] = {
    event<fillDeposit>("DepositDetection"),
    event<readUsual<DEV_EVENT_MAN_CAR_COEXISTENCE_INFO>>("ManCarCoexistence"),
    event<fillUncoveredTruck>("DregsUncoveredDetection"),
    event<fillText>("OCRDetection"),
    event<fillGasTank>("GasTankDetection"),
    event<fillGateHeight>("GateHeightDetection"),
    event<fillDirtyTruck>("TruckNotCleanForKVLO"),
    event<fillEquipment>("SmartMotionEquipment"),
};

} // namespace

extern const EventFamily site = {rows};

} // namespace devcodec
