// What the terminal of a vehicle reports: ignition, accidents, calls for help, open doors, fuel, fire.

#include "protocol/event/blocks.h"

#include <devcodec/event/vehicle_terminal.h>

namespace devcodec {

namespace {

constexpr std::string_view dataTypeNames[] = {"", "Realtime", "History"};

std::uint8_t onOrOff(json::Value status) noexcept {
    if (status.isNull()) return 0;
    return status.str() == "On" ? 1 : 2;
}

void fillIgnition(EventContext&, json::Value data, DEV_EVENT_VEHICLE_ACC_INFO& e) {
    ParseGpsStatus(data["GPS"], e.stuGPS);
    e.emStatus = onOrOff(data["Status"]);
    e.byConstantElectricStatus = onOrOff(data["ConstantElectricStatus"]);
}

void fillAccident(EventContext&, json::Value data, DEV_EVENT_VEHICLE_TURNOVER_INFO& e) {
    ParseGpsStatus(data["GPS"], e.stuGPS);
}

void fillFlowRate(EventContext&, json::Value data, DEV_EVENT_OIL4G_FLOW_RATE_INFO& e) {
    e.nFlowRate = data["FlowRate"];
}

void fillEmergency(EventContext& ctx, json::Value data, DEV_EVENT_EMERGENCY_INFO& e) {
    e.nID = data["ID"];
    ParseGpsStatus(data["GPS"], e.stuGPS);
    data["IMEI"].text(e.szIMEI);
    e.nDistance = data["Distance"];
    data["PlateNumber"].text(e.szPlateNumber);
    data["ReplyNumber"].text(e.szReplyNumber);
    e.nImageInfoNum = readList<ParseImageInfoWithId>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
}

void fillPeripheral(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    e.emPeripheralType = data["PeripheralType"].str() == "CAN";
    e.emAlarmType = GetJsonIntInRange(data["AlarmType"], 1, 7, 0);
    e.dbSpeed = data["Speed"];
    e.dbDistance = data["Distance"];
}

void fillDoor(EventContext& ctx, json::Value data, DEV_EVENT_DOOR_NOT_CLOSED_INFO& e) {
    readUsual(ctx, data, e);
    ParseUtcSeconds(data["RealUTC"], e.stuRealUTC); // to the second
    e.nOpenTimeOut = data["OpenTimeOut"];
    e.nACK = data["ACK"];
}

void fillState(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_STATE_INFO& e) {
    readUsual(ctx, data, e);
    e.nACK = data["ACK"];
    data["Status"].text(e.szStatus);
    data["TaskID"].text(e.szTaskID);
    e.nOilTankage = data["OilTankage"];
    e.nCurrentFuel = data["CurrentFuel"];
    e.nConsumptionOil = data["ConsumptionOil"];
    e.nTotalUsedFuel = data["TotalUsedFuel"];
    e.nTotalDistance = data["TotalDistance"];
    e.nServiceDistance = data["ServiceDistance"];
    if (const json::Value flag = data["AlarmFlag"]; flag.present())
        e.nAlarmFlag = GetJsonIntInRange(flag, 0, 2, -1);
    e.nCurrentGear = numberOr<std::uint32_t>(data["CurrentGear"], -1);
    e.emCoverStatus = GetJsonIntInRange(data["CoverStatus"], 1, 2, 0);
    e.emLiftStatus = GetJsonIntInRange(data["LiftStatus"], 1, 2, 0);
    e.emLoadStatus = GetJsonIntInRange(data["LoadStatus"], 1, 2, 0);
}

void fillPyrotechnic(EventContext& ctx, json::Value data, NET_DEV_EVENT_PYROTECHNIC_DETECTION_INFO& e) {
    readSent<ParseVehicleGpsAlarm>(data["DeviceStatus"], ctx.heap, e.stuDeviceStatus);
    e.nAlarmLevel = data["AlarmLevel"];
}

void fillStolenFuel(EventContext& ctx, json::Value data, DEV_EVENT_STEAL_OIL_INFO& e) {
    readUsual(ctx, data, e);
    e.bEventConfirm = data["EventConfirm"].flag();
    e.emDataType = TextToEnum(data["DataType"], dataTypeNames);
    data["CarNo"].text(e.szCarNo);
    e.nCurOil = data["CurOil"];
    e.nOilTankage = data["OilTankage"];
    e.nOilDecreased = data["OilDecreased"];
    e.nTimeZone = data["TimeZone"];
    e.nDSTTune = data["DSTTune"];
    data["VideoPath"].text(e.szVideoPath); // the event's own, not the notification's
}

const EventRow rows[] = {
    event<fillIgnition>("VehicleACC"),
    event<fillAccident>("VehicleTurnover"),  // turned over
    event<fillAccident>("VehicleCollision"), // collided
    event<fillFlowRate>("Oil4GFlowRate"),
    event<readUsual<DEV_EVENT_ACC_OFF_SNAP_INFO>>("AccOffSnap"),
    event<readUsual<DEV_EVENT_NOT_CLEAR_CAR_INFO>>("NotClearCar"),
    event<readUsual<DEV_EVENT_SOS_ALERT_INFO>>("SOSAlert"),
    event<readUsual<DEV_EVENT_OVER_LOAD_INFO>>("OverLoad"),
    event<readUsual<DEV_EVENT_NON_WORKING_TIME_INFO>>("NonWorkingTime"),
    event<readUsual<DEV_EVENT_DRIVING_WITHOUT_CARD_INFO>>("DrivingWithoutCard"),
    event<fillEmergency>("Emergency"),
    event<fillDoor>("DoorNotClosed"),
    event<fillPeripheral>("VehiclePeripheralAlarm"),
    event<fillState>("VehicleState"),
    event<fillPyrotechnic>("_PyrotechnicDetection_"),
    event<fillStolenFuel>("StealOil"),
};

} // namespace

extern const EventFamily vehicleTerminal = {rows};

} // namespace devcodec
