#include "protocol/request/door.h"

namespace devcodec {

namespace {

constexpr std::string_view openTypeNames[] = {"", "Remote", "Password", "Card", "Button"};
constexpr std::string_view passwordTypeNames[] = {"", "OpenDoor", "Alarm"};
constexpr std::string_view workModeNames[] = {"", "Normal", "ShutLock", "Unused", "OpenDoorContinue"};

constexpr std::string_view statusNames[] = {"", "Open", "Close", "Break", "CloseAlways", "OpenAlways"};
constexpr Words statuses{statusNames, {.anyCase = true}};
constexpr std::string_view alwaysStatusNames[] = {"", "Normal", "OpenAlways", "CloseAlways"};
constexpr Words alwaysStatuses{alwaysStatusNames, {.anyCase = true}};

constexpr auto liftCall = [](const Writer& io, const auto& r) {
    io.text("SrcFloor", r.srcFloor);
    io.text("DestFloor", r.destFloor);
    io.num("CallLiftCmd", r.command, Absent{-1});
    io.num("CallLiftAction", r.action, Absent{-1});
};

} // namespace

void CReqAccessControlOpenDoor::write(json::Builder params) const {
    const Writer io(params);
    io.num("DoorIndex", doorIndex);
    io.text("UserID", userID);
    io.word("Type", type, openTypeNames);
    if (direction == 1 || direction == 2) io.num("Direction", direction);
    io.num("RemoteCheckCode", remoteCheckCode, Absent{-1});
    io.text("ShortNumber", shortNumber);
    io.text("OperatorID", operatorID);
}

void CReqAccessControlGetDoorStatus::read(json::Value params) {
    readRecord(params["Info"], status, [](const Reader& io, DoorStatus& r) {
        io.word("status", r.emStatus, statuses);
        io.word("DoorAlwaysStatus", r.emAlwaysStatus, alwaysStatuses);
    });
}

void CReqAccessControlResetPassword::write(json::Builder params) const {
    const Writer io(params);
    io.text("user", user);
    io.text("newPassword", newPassword);
    io.word("type", type, passwordTypeNames);
}

void CReqAccessControlSetDoorWorkMode::write(json::Builder params) const {
    Writer(params).word({"mode", mode}, mode, workModeNames);
}

void CReqGetASGState::read(json::Value params) {
    readRecord(params, state, [](const Reader& io, TurnstileState& r) {
        io.nums("InfraredStateMask", r.nInfraredStateMask, r.nInfraredStateNum);
        r.emDoorWingState = GetJsonIntInRange(io.json["DoorWingState"], 1, 3, 0);
        r.emCanState = GetJsonIntInRange(io.json["CanState"], 0, 1, -1);
        io.num("EnterNum", r.nEnterNum);
        io.num("LeaveNum", r.nLeaveNum);
        io.as("BatteryState", r.emBatteryState, oneMore);
        io.num("MotorExceptionNum", r.nMotorExceptionNum);
        io.num("MotorRotationNum", r.nMotorRotationNum);
    });
}

void CReqAccessControlCallLift::write(json::Builder params) const {
    const Writer io(params);
    liftCall(io, *this);
    io.list("MultiFloor", floors,
            [](const Writer& item, const std::string& floor) { item.text("Floors", floor); });
}

void CReqAccessControlCallLiftEx::write(json::Builder params) const {
    const Writer io(params);
    liftCall(io, *this);
    io.text("UserID", userID);
    io.nums("CallLiftNo", lifts);
    io.num("LiftCaller", caller);
}

} // namespace devcodec
