#include "protocol/request/parking.h"

namespace devcodec {

namespace {

constexpr std::string_view orderStateNames[] = {"", "Free", "Ordered"};
constexpr std::string_view parkStatusNames[] = {"", "CarPass", "Normal"};
constexpr std::string_view lightColorNames[] = {"",       "Red",   "Yellow", "Green", "Blue",
                                                "Purple", "White", "Pink",   "Cyan"};

constexpr auto orderState = [](auto& io, auto& r) {
    io.num("Lane", r.dwLane);
    io.word("State", r.emState, orderStateNames);
};

constexpr auto parkInfo = [](auto& io, auto& r) {
    io.text("PlateNumber", r.szPlateNumber);
    io.num("ParkTime", r.dwParkTime);
    io.text("MasterofCar", r.szMasterofCar);
    io.text("UserType", r.szUserType);
    io.num("RemainDay", r.dwRemainDay);
    io.text("ParkCharge", r.szParkCharge);
    io.num("RemainSpace", r.dwRemainSpace);
    io.num("PassEnable", r.dwPassEnable);
    io.as("InTime", r.stuInTime, timeText);
    io.as("OutTime", r.stuOutTime, timeText);
    io.word("Status", r.emStatus, parkStatusNames);
    io.text("Custom", r.szCustom);
    io.text("SubUserType", r.szSubUserType);
    io.text("Remarks", r.szRemarks);
    io.text("Resource", r.szResource);
    io.num("ParkTimeout", r.dwParkTimeout);
    io.num("Channel", r.dwChannel);
};

constexpr auto light = [](auto& io, auto& r) {
    if (r.state < 0 || r.state > 4) return false;
    io.word("Color", r.color, lightColorNames);
    io.num("State", r.state);
    io.num("KeepTime", r.keepTime);
    io.word("ColorEx", r.colorEx, lightColorNames);
    return true;
};

} // namespace

void CReqSetOrderState::write(json::Builder params) const {
    Writer(params).list("state", states, orderState);
}

void CReqSetParkInfo::write(json::Builder params) const {
    const Writer io(params);
    parkInfo(io, info);
}

void CReqRemoveParkingCarInfo::write(json::Builder params) const {
    const Writer io(params);
    io.text("ParkingNo", parkingNo);
    io.texts("PlateNumber", plateNumbers);
}

bool PacketParkingLightPlan(json::Builder params, const ParkingLightPlan& plan) {
    if (plan.physicalLane > 255) return false;
    const Writer io(params);
    if (plan.physicalLane >= 0) io.num("PhysicalLane", plan.physicalLane);
    io.text("CustomParkNo", plan.customParkNo);
    io.list("LightPlan", plan.lights, light);
    io.num("Channel", plan.channel);
    return true;
}

} // namespace devcodec
