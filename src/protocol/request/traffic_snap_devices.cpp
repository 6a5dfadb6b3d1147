#include "protocol/request/traffic_snap_devices.h"

namespace devcodec {

namespace {

// A number from 0 to most; -1 for any other and when there is none.
std::int32_t state(const Reader& io, std::string_view name, std::int32_t most) noexcept {
    return GetJsonIntInRange(io.json[name], 0, most, -1);
}

void readMaker(const Reader& io, auto& r) {
    io.text("SerialNo", r.szSerialNo);
    io.text("Vendor", r.szVendor);
    io.text("Type", r.szType);
}

constexpr auto point = [](const Reader& io, Point& r) { ExactPoint(io.json, r); };

constexpr auto parkScreen = [](const Reader& io, ParkScreenInfo& r) {
    r.nWorkingState = state(io, "WokingState", 2);
    io.num("FaultType", r.nFaultType);
    io.num("FaultScreenNo", r.nFaultScreenNo);
    io.num("EnvBrightness", r.nEnvBrightness);
    io.num("Temperature", r.dbTemperature);
    io.num("RunTimes", r.nRunTimes);
    io.num("CommPort", r.nCommPort);
    io.text("Version", r.szVersion);
    io.text("LastSelfCheckFinishTime", r.szLastSelfCheckFinishTime);
};

constexpr auto parkingLock = [](const Reader& io, ParkingLockInfo& r) {
    io.text("Type", r.szType);
    io.num("WokingState", r.nWorkingState, Default{-1});
    io.num("CommPort", r.nCommPort);
    io.text("Address", r.szAddress);
    io.num("RunningState", r.nRunningState, Default{-1});
    io.text("Key", r.szKey);
};

} // namespace

// Devices do write "WokingState".

void readSnapDevice(const Reader& io, RadarDeviceInfo& r) {
    const Reader radar(io.json["RadarInfo"]);
    if (radar.json.isNull()) return;
    readMaker(radar, r);
    r.nWorkingState = state(radar, "WokingState", 2);
    r.nMatchState = state(radar, "MatchState", 2);
    radar.list("FalseAlarmPointInfo", r.stuFalseAlarmPoints, r.nFalseAlarmPointNum, point);
    radar.num("RelayWorkCount", r.nRelayWorkCount);
    r.nRunningState = state(radar, "RunningState", 1);
    radar.num("CommPort", r.nCommPort);
}

void readSnapDevice(const Reader& io, StrobeDeviceInfo& r) {
    const Reader strobe(io.json["StrobeInfo"]);
    if (strobe.json.isNull()) return;
    readMaker(strobe, r);
    r.nWorkingState = state(strobe, "WokingState", 2);
    r.nFalseCode = GetJsonIntInRange(strobe.json["FalseCode"], 1, 31, 0);
    strobe.num("RunningTimes", r.nRunningTimes);
    r.nRunningState = state(strobe, "RunningState", 4);
    r.nStrobeActionReason = GetJsonIntInRange(strobe.json["StrobeActionReason"], 0, 15, 0);
    r.nHeavyCurrentRelayState = state(strobe, "HeavyCurrentRelayState", 255);
    r.nSignalRelay1State = state(strobe, "SignalRelay1State", 255);
    r.nSignalRelay2State = state(strobe, "SignalRelay2State", 255);
    r.nGroundSenseInState = state(strobe, "GroundSenseInState", 255);
    r.nStrobeInState = state(strobe, "StrobeInState", 255);
    r.nRailState = state(strobe, "RailState", 255);
    strobe.num("CommPort", r.nCommPort);
}

void readSnapDevice(const Reader& io, ParkScreenDeviceInfo& r) {
    io.list("ParkScreen", r.stuScreens, r.nScreenNum, parkScreen);
}

void readSnapDevice(const Reader& io, TrafficSnapDeviceInfo& r) {
    io.list("ParkingLocksInfo", r.stuParkingLocks, r.nParkingLockNum, parkingLock);
    io.inside("NetRGLightSigDetector", [&](const Reader& detector) {
        detector.num("DeviceState", r.nDetectorDeviceState);
        detector.num("WokingState", r.nDetectorWorkingState);
    });
}

} // namespace devcodec
