#include "protocol/request/tracker.h"

namespace devcodec {

namespace {

constexpr std::string_view calibrateStateNames[] = {"", "Start", "Doing", "End", "LackScene"};
constexpr std::string_view roleNames[] = {"",           "Commander",     "Proposer",     "Judge",
                                          "HawkEye",    "MultiSensor",   "GlobalCamera", "NewCommander",
                                          "NewHawkEye", "GlobalCamera2", "CloseUp"};
constexpr std::string_view calibrationModeNames[] = {"", "Auto", "Manual"};
constexpr std::string_view sceneSplitNames[] = {"", "NoSplit", "HorizontalSplit"};
constexpr std::string_view supportModeNames[] = {"", "Link", "Indepent", "Default"};

constexpr auto pointPair = [](auto& io, auto& r) {
    io.as("masterPoint", r.stuMaster, Both{LoosePoint, PacketPointSigned});
    io.as("slavePoint", r.stuSlave, Both{LoosePoint, PacketPointSigned});
};

} // namespace

void CReqTrackerGetCalibratePoints::read(json::Value params) {
    readRecords(params["pointGroups"], pairs, pointPair);
}

void CReqCalibrateStatusAttach::read(json::Value params) {
    const Reader io(params);
    io.text("Mode", status.mode);
    io.word("State", status.state, calibrateStateNames);
    io.num("Progress", status.progress);
    io.num("Group", status.group);
    io.nums("FailedGroups", status.failedGroups);
}

void ParseMasterSlaveCaps(json::Value caps, MasterSlaveCaps& r) {
    r = {};
    const Reader io(caps);
    io.word("role", r.role, roleNames);
    io.words("CalibrationModes", r.calibrationModes, calibrationModeNames);
    io.num("CaliSceneCnt", r.sceneCount);
    io.word("CaliSceneSplit", r.sceneSplit, sceneSplitNames);
    io.inside("MasterSlaveTrack", [&](const Reader& track) {
        track.flag("Support", r.support);
        track.list("Master", r.masterChannels, groupChannel);
        track.list("Slaver", r.slaveChannels, groupChannel);
        track.word("SupportMode", r.supportMode, supportModeNames);
    });
}

} // namespace devcodec
