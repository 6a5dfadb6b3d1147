// Pictures that a device took at a time, at a preset, for somebody or for another event.

#include "protocol/event/blocks.h"
#include "protocol/names/event_names.h"

#include <devcodec/event/snapshot.h>

namespace devcodec {

namespace {

void fillPicture(EventContext& ctx, json::Value data, DEV_EVENT_PIC_INFO_INFO& e) {
    readUsual(ctx, data, e);
    ParseTimeTextMs(data["Time"], e.stuTime);
    e.nType = GetEventCodeByName(data["Type"].str());
    e.nSpeedHighLine = data["SpeedHighLine"];
    e.nDisk = data["Disk"];
    e.nCluster = data["Cluster"];
    e.nPartition = data["Partition"];
    data["HappenAddress"].text(e.szHappenAddress);
    data["PicID"].text(e.szPicID);
    data["Plate"].text(e.szPlate);
}

void readReadings(json::Value item, SnapByTimeReadings& r) noexcept {
    r.nLiquidLevel = item["LiquidLevel"];
    r.nDistMeasure = item["DistMeasure"];
    r.nTemperature = item["Temperature"];
    r.nHumidity = item["Humidity"];
    r.nWaterFlow = item["WaterFlow"];
    r.bAlarmFlag = item["AlarmFlag"].flag();
}

void fillSnapByTime(EventContext& ctx, json::Value data, DEV_EVENT_SNAP_BY_TIME_INFO& e) {
    e.stuFileTime = ctx.source.stuFileInfo.stuFileTime;
    e.nLiquidLevel = data["LiquidLevel"];
    e.nDistMeasure = data["DistMeasure"];
    e.nTemperature = data["Temperature"];
    e.nHumidity = data["Humidity"];
    e.nDataArrayNum = readList<readReadings>(data["DataArray"], ctx.heap, e.stuDataArray);
    e.nChannel = data["Channel"];
    data["SerialNumber"].text(e.szSerialNumber);
    data["SubDeviceID"].text(e.szSubDeviceID);
    data["EventType"].text(e.szEventType);
    ParseTimeText(data["EventTime"], e.stuEventTime);
    e.pstuGPS = makeSent<ParseGpsStatus>(data["GPS"], ctx.heap);
}

void fillPreset(EventContext& ctx, json::Value data, DEV_EVENT_PTZ_PRESET_INFO& e) {
    constexpr ArrayReader<float, 3, Misfit::keeps, Longer::fits> readPosition;
    readUsual(ctx, data, e);
    readPosition(data["Position"], e.fPosition);
}

void fillPositionSnap(EventContext&, json::Value data, NET_DEV_EVENT_POSITION_SNAP_INFO& e) {
    data["Type"].text(e.szType);
    e.nPresetID = data["Preset"]["PresetID"];
    data["Preset"]["PresetName"].text(e.szPresetName);
    ParseGpsInfo(data["GPS"], e.stuGPS);
    ParseGpsInfo(data["PresetGPS"], e.stuPresetGPS);
    readList(data["Absposition"], e.nAbsolutePosition);
    data["OperationMileage"].text(e.szOperationMileage);
    data["UserData"].text(e.szUserData);
}

void fillTask(EventContext&, json::Value data, DEV_EVENT_SNAP_TASK_INFO& e) {
    data["CameraID"].text(e.szCameraID);
    e.nTaskID = data["TaskID"];
}

void fillVideoOut(EventContext&, json::Value data, NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO& e) {
    e.nHeight = data["Height"];
    e.nWidth = data["Width"];
}

void fillLinked(EventContext& ctx, json::Value data, DEV_EVENT_LINK_SD_INFO& e) {
    readUsual(ctx, data, e);
    e.pstuSrcInfo = makeSent<ParseEventSource>(data["SrcInfo"], ctx.heap);
    ParseTimeTextMs(data["StartTime"], e.stuStartTime);
    ParseTimeTextMs(data["EndTime"], e.stuEndTime);
}

const EventRow rows[] = {
    event<fillPicture>("PicInfo"),
    event<fillSnapByTime>("SnapByTime"),
    event<fillPreset>("PtzPreset"),
    event<fillLinked>("LinkSD"),
    event<readUsual<DEV_EVENT_SNAP_MANUAL_INFO>>("SnapManual"),
    event<fillTask>("SnapTask"),
    event<fillPositionSnap>("PositionSnap"),
    event<fillVideoOut>("VideoOutSnap"),
};

} // namespace

extern const EventFamily snapshot = {rows};

} // namespace devcodec
