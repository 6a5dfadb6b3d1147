// Events of elevators and doors.

#include "protocol/convert/schedule.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/elevator.h>

namespace devcodec {

namespace {

void fillWorkInfo(EventContext& ctx, json::Value data, DEV_EVENT_ELEVATOR_WORK_INFO& e) {
    readUsual(ctx, data, e);
    data["ElevatorFloor"].text(e.szElevatorFloor);
    e.nElevatorWorkState = data["ElevatorWorkState"];
    e.nElevatorWorkSpeed = data["ElevatorWorkSpeed"];
    e.bIsCheckFloor = data["IsCheckFloor"].flag();
    e.fTemperature = data["Temperature"];
    data["TemperatureUnit"].text(e.szTemperatureUnit);
    e.nAlarmButtonStat = data["AlarmButtonStat"];
    e.nDoorState = data["DoorState"];
    e.nCurrentNumber = data["CurrentNumber"];
    e.nLevelingStat = data["LevelingStat"];
    e.nObjectNum = readList<ParseNonMotorObject>(data["Objects"], ctx.heap, e.stuObjects);
    data["Brightness"].text(e.szBrightness);
}

void fillAlarm(EventContext& ctx, json::Value data, DEV_EVENT_ELEVATOR_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    data["AlarmType"].text(e.szAlarmType);
    const json::Value readings = data["Data"];
    e.dbMaxAccel = readings["MaxAccel"];
    e.dbMaxSpeed = readings["MaxSpeed"];
    e.dbSpeed = readings["Speed"];
    e.dbAccel = readings["Accel"];
    readings["UnderFloor"].text(e.szUnderFloor);
    readings["UpFloor"].text(e.szUpFloor);
    e.nCurrentTemperature = readings["CurrentTemperature"];
    e.dbPeripheralData = readings["PeripheralData"];
    e.nPeripheralAddress = readings["PeripheralAddress"];
}

void fillDoorState(EventContext& ctx, json::Value data, DEV_EVENT_DOOR_STATE_DETECTION_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    data["AlarmType"].text(e.szAlarmType);
    const json::Value state = data["DoorStateAbnormal"], open = data["OpenDoorAbnormal"];
    ParseWeekSchedule(state["DSTimeSection"], e.stuDoorStateAbnormal.stuDSTimeSection);
    e.stuDoorStateAbnormal.nDoorState = state["DoorState"];
    ParseWeekSchedule(open["ODTimeSection"], e.stuOpenDoorAbnormal.stuODTimeSection);
    e.stuOpenDoorAbnormal.nLongTime = open["LongTime"];
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum);
}

constexpr std::string_view doorNames[] = {"", "Open", "Close", "CloseAlways", "OpenAlways"};

void fillDoorStatus(EventContext& ctx, json::Value data, DEV_EVENT_DOOR_STATUS_INFO& e) {
    readUsual(ctx, data, e);
    e.emStatus = TextToEnum(data["Status"], doorNames);
}

void fillAbnormal(EventContext& ctx, json::Value data, DEV_EVENT_ELEVATOR_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    ExactPoint(data["Direction"][0], e.stuDirectionStart);
    ExactPoint(data["Direction"][1], e.stuDirectionEnd);
}

void fillTrapped(EventContext& ctx, json::Value data, DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    e.nTrappedTime = data["TrappedTime"];
    e.nCurrentNumber = data["CurrentNumber"];
    e.emElevatorWorkState = plusOne(data["ElevatorWorkState"]);
    data["ElevatorFloor"].text(e.szElevatorFloor);
    e.pstuObjects = makeList<ParseMsgObject>(data["Objects"], ctx.heap, e.nObjectNum);
}

const EventRow rows[] = {
    event<fillAbnormal>("ElevatorAbnormal"),    event<fillDoorStatus>("DoorStatus"),
    event<fillDoorState>("DoorStateDetection"), event<fillTrapped>("TrappedInLiftDetection"),
    event<fillWorkInfo>("ElevatorWorkInfo"),    event<fillAlarm>("ElevatorAlarm"),
};

} // namespace

extern const EventFamily elevator = {rows};

} // namespace devcodec
