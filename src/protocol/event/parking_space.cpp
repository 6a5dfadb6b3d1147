// Marked parking spaces, and who stands in them.

#include "protocol/event/blocks.h"

#include <devcodec/event/parking_space.h>

namespace devcodec {

namespace {

// What the events share; the structure tells which of it an event has.
template <class Event>
void readSpace(EventContext& ctx, json::Value data, Event& e) {
    readTraffic(ctx, data, e);
    FeaturePicArea& area = e.stuFeaturePicArea;
    area.nPointNum = readList<ExactPoint>(data["ParkingInfo"]["FeaturePicArea"], ctx.heap, area.stuPoints);
    if constexpr (requires { e.szParkingNum; }) {
        data["ParkingNum"].text(e.szParkingNum);
        data["OptNum"].text(e.szOptNum);
        e.nAllParkingNoNum = readList(data["AllParkingNo"], e.szAllParkingNo);
        e.nRemainingParkingSpace = data["RemainingParkingSpace"];
        e.bParkingFault = isTrue(data["ParkingFault"]);
        e.nPresetNum = data["PresetNum"];
        e.nConfidence = data["Confidence"];
        e.byTextSource = data["TextSource"];
        e.nTriggerType = numberOr(data["TriggerType"], -1);
        e.pstuObjectEx2 = makeSent<ParseMsgObjectEx2>(data["Object"], ctx.heap);
        ParseImageInfo(data["ParkingImage"], e.stuParkingImage);
    }
}

void readVehicleStates(json::Value vehicle, DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO& e) {
    const auto state = [&](const char* name) { return GetJsonIntInRange(vehicle[name], 1, 2, 0); };
    e.emAcrossParking = state("AcrossParking");
    e.emParkingDirection = state("ParkingDirection");
    e.emForbidParkingStatus = state("ForbidParkingStatus");
    e.emSmallOccupyLarge = state("SmallOccupyLarge");
    e.emNonAllowListCar = state("NonAllowListCar");
    e.emNonNewEnergyCar = state("NonNewEnergyCar");
}

void fillSpaceParking(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO& e) {
    readSpace(ctx, data, e);
    readVehicleStates(data["Vehicle"], e);
    e.nParkingSpaceStatus = data["ParkingSpaceStatus"];
    e.emParkingSpaceType = GetJsonIntInRange(data["ParkingSpaceType"], 0, 1, -1);
    e.nParkingSpaceRemaining = data["ParkingSpaceRemaining"];

    const json::Value occupied = data["OccupiedWarning"], change = data["ParkingChangeInfo"];
    occupied["ParkingNo"].text(e.szOccupiedParkingNo);
    e.nOccupiedPlateNumberNum = readList(occupied["PlateNumber"], e.szOccupiedPlateNumber);
    change["PreParkingNo"].text(e.szPreParkingNo);
    change["AfterParkingNo"].text(e.szAfterParkingNo);
    e.nStrandTime = change["StrandTime"];

    const json::Value scene = data["GlobalScene"];
    if (scene.present()) e.nGlobalSceneIndexInData = indexInData(scene);
    e.nGlobalSceneLength = scene["Length"];
    e.nGlobalSceneOffset = scene["Offset"];
    e.nGlobalSceneWidth = scene["Width"];
    e.nGlobalSceneHeight = scene["Height"];
}

void readMatch(json::Value match, MatchParkingInfo& r) noexcept {
    match["ParkingNo"].text(r.szParkingNo);
    match["PlateNum"].text(r.szPlateNum);
    r.nSimilarity = match["Similarity"];
}

void fillSpaceNoParking(EventContext& ctx, json::Value data,
                        DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO& e) {
    readSpace(ctx, data, e);
    ParseImageInfo(data["GlobalScene"], e.stuGlobalScene);
    e.nMatchParkingInfoNum = readList<readMatch>(data["MatchParkingInfo"], ctx.heap, e.stuMatchParkingInfo);
}

// 1 for a status that the device doesn't tell, too.
std::int32_t status(json::Value value) noexcept {
    return static_cast<std::int32_t>(static_cast<std::uint32_t>(value.i32()) + 1);
}

void fillPreSnap(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO& e) {
    readUsual(ctx, data, e);
    e.nGroupID = static_cast<std::uint32_t>(data["GroupID"].i32()); // a negative one keeps its bits
    e.nParkingSpaceStatus = status(data["ParkingSpaceStatus"]);
    e.nCurrentParkingSpaceStatus = status(data["CurrentParkingSpaceStatus"]);
    e.nFeaturePicAreaNum =
        readList<ExactPoint>(data["ParkingInfo"]["FeaturePicArea"], ctx.heap, e.stuFeaturePicArea);
}

constexpr ArrayReader<std::int16_t, 2, Misfit::reads> readCorner;

void fillSpaceStatus(EventContext& ctx, json::Value data, DEV_EVENT_PARKING_SPACE_STATUS_INFO& e) {
    readGrouped(ctx, data, e);
    e.nParkingSpaceStatus = status(data["ParkingSpaceStatus"]);
    data["ParkingNum"].text(e.szParkingNum);
    data["Text"].text(e.szText);
    e.emCarDoorState = GetJsonIntInRange(data["CarDoorState"], 0, 2, 0);
    e.nWorkerNum = numberOr(data["WorkerNum"], -1);
    e.nBoxcarDetectRegionNum =
        readList<readCorner>(data["BoxcarDetectRegion"], ctx.heap, e.stuBoxcarDetectRegion);
    e.nLoadingRate = data["LoadingRate"];
    e.nUnLoadLength = data["UnLoadLength"];
    e.emPersonIntrudeStatus = GetJsonIntInRange(data["PersonIntrudeStatus"], 0, 1, -1);
}

void readManualSpace(json::Value space, ManualParkingSpace& r) noexcept {
    r.nStatus = space["Status"];
    space["PlateNumber"].text(r.szPlateNumber);
    space["ParkingNo"].text(r.szParkingNo);
}

void fillManualSnap(EventContext& ctx, json::Value data,
                    DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO& e) {
    readUsual(ctx, data, e);
    readGroup(data["TrafficCar"], e.stuFileInfo);
    data["SerialNo"].text(e.szSerialNo);
    e.nParkingNum = readList<readManualSpace>(data["ParkingInfo"], ctx.heap, e.stuParkingInfo);
}

const EventRow rows[] = {
    event<fillSpaceParking>("TrafficParkingSpaceParking"),
    event<fillSpaceNoParking>("TrafficParkingSpaceNoParking"),
    event<readSpace<DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO>>("TrafficParkingSpaceOverLine"),
    event<fillPreSnap>("TrafficVideoAnalysePreSnap"),
    event<fillSpaceStatus>("ParkingSpaceStatus"),
    event<fillManualSnap>("TrafficManualParkingSpaceSnap"),
};

} // namespace

extern const EventFamily parkingSpace = {rows};

} // namespace devcodec
