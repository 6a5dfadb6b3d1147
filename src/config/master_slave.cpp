// Master-slave tracking: a fixed camera chooses what a dome looks at.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"

#include <devcodec/config/master_slave.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MASTERSLAVE_TRACKER_GLOBAL> =
    versions::masterSlaveTrackerGlobal;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MASTERSLAVE_TRACKER_CAPS> =
    versions::masterSlaveTrackerCaps;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MASTERSLAVE_COLLECT> = versions::masterSlaveCollect;

namespace config {

namespace {

constexpr std::string_view zoomTypeNames[] = {"StationaryExpectMultiple", "IVSAdaptive",
                                              "ExpectMultipleAdaptive"};
constexpr std::string_view trackingModeNames[] = {
    "AlarmTrack", "ManualSelectObjectTrack", "AutomaticSelectObjectTrack", "SelectPointTrack",
    "MixTrack",   "SlaveCameraSelfControl"};

constexpr auto cameraType = [](auto& io, auto& r) {
    io.text("Type", r.szType);
    io.text("SceneType", r.szSceneType);
};

constexpr auto tracker = [](auto& io, auto& r) {
    const auto whole = [&](const char* key, auto& field) { io.template num<std::int32_t>(key, field); };
    whole("MaxZoom", r.fMaxZoom);
    whole("MinZoom", r.fMinZoom);
    whole("ExpectMultiple", r.fExpectMultiple);
    io.num("PollTrackTime", r.fPollTrackTime);
    io.num("SelectPointTrackTime", r.fSelectPointTrackTime);
    io.num("ManualSelectObjectTrackTime", r.fManualSelectObjectTrackTime);
    whole("ExpectMultipleEngleX", r.fExpectMultipleEngleX);
    whole("ExpectMultipleEngleY", r.fExpectMultipleEngleY);
    io.template nums<std::int32_t>("TargetFaceSize", r.fTargetFaceSize);
    whole("MinFocus", r.fMinFocus);
    whole("MaxFocus", r.fMaxFocus);
    io.word("ZoomType", r.emZoomType, zoomTypeNames, {.unknown = -1, .empty = Empty::left});
    io.word("TrackingMode", r.emTrackingMode, trackingModeNames, {.empty = Empty::left});
    io.inside("CameraInfo", [&](auto& cameras) {
        const auto list = [&](const char* key, auto& side) {
            cameras.list(key, side.stuCameraType, side.nCameraNum, cameraType, Empty::null);
        };
        list("Camera", r.stuCamera);
        list("Dome", r.stuDome);
    });
    io.num("TrackZoomLevel", r.nTrackZoomLevel);
    io.flag("ReturnPtzPreset", r.bReturnPtzPreset);
};

// Each camera comes with all its types of scenes, and the record has an entry for each of them.
void readCameras(json::Value cameras, CFG_MASTERSLAVE_CAMERA_LIST& r) {
    for (const json::Value camera : cameras) {
        const json::Value scenes = camera["SceneType"];
        const int entries = scenes.isNull() ? 1 : scenes.isArray() ? scenes.size() : 0;
        for (int i = 0; i < entries && r.nCameraNum < std::size(r.stuCameraType); ++i) {
            auto& entry = r.stuCameraType[r.nCameraNum++];
            camera["Type"].text(entry.szType);
            scenes[i].text(entry.szSceneType);
        }
    }
}

constexpr auto trackerCaps = [](const Reader& io, CFG_MASTERSLAVE_TRACKER_CAPS& r) {
    for (const json::Value mode : io.json["SupportedTrackingMode"]) {
        const std::uint32_t known = TextToEnum(mode, trackingModeNames, UnknownWord::pastEnd);
        if (known < std::size(r.bSupportTrackingMode)) r.bSupportTrackingMode[known] = 1;
    }
    readCameras(io.json["SupportedCameraInfo"]["Camera"], r.stuCamera);
    readCameras(io.json["SupportedCameraInfo"]["Dome"], r.stuDome);
};

constexpr auto collect = [](auto& io, auto& r) { io.num(self, r.nChannels); };

// Its numbers may be negative, and the record keeps their bits.
constexpr auto matrix = [](auto& io, auto& r) {
    io.text("SlaveSN", r.szSlaveSN);
    io.template nums<std::int32_t>("Matrix", r.nMatrix, r.nMatrixNum);
};

constexpr auto pointPair = [](auto& io, auto& r) {
    io.nums("masterPoint", r.nMasterPoint);
    io.nums("slavePoint", r.fSlavePoint);
};
constexpr auto matrixWithPoints = [](auto& io, auto& r) {
    io.text("MasterSN", r.szMasterSN);
    matrix(io, r);
    io.list("pointPair", r.stuPointPair, r.nPointPairNum, pointPair);
    io.nums({"ExpectRatio", r.bExpectRatio}, r.fExpectRatio);
};
constexpr auto matrices = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.nRetMatrixNum = 0;
    io.list(self, callers(r.pstuMatrix, r.nMaxMatrixNum), r.nRetMatrixNum, matrixWithPoints);
    return r.pstuMatrix != nullptr;
};

// The size of the caller's buffer tells which records it holds.
constexpr Configuration matrixList = {"CalibrateMatrix",
                                      codec<CFG_CALIBRATE_MATRIX_LIST>(matrices),
                                      {.clear = Clear::members, .noTable = NoTable::emptyRecord}};
constexpr Configuration plainMatrices = {"CalibrateMatrix",
                                         codec<CFG_CALIBRATE_MATRIX>(matrix),
                                         {.clear = Clear::members, .records = Records::perItem},
                                         rootOf(Root::perSize)};
const Configuration& matricesIn(std::uint32_t size) {
    return size == sizeof(CFG_CALIBRATE_MATRIX_LIST) ? matrixList : plainMatrices;
}

std::int32_t parseMatrices(const Configuration&, const char* text, void* output, std::uint32_t size,
                           std::uint32_t* returned) {
    return parseRecords(matricesIn(size), text, output, size, returned);
}
std::int32_t packMatrices(const Configuration&, const void* input, std::uint32_t inputSize, char* text,
                          std::uint32_t size) {
    return packRecords(matricesIn(inputSize), input, inputSize, text, size);
}

constexpr Configuration rows[] = {
    {"MasterSlaveTrackerGlobal", codec<CFG_MASTERSLAVE_TRACKER_GLOBAL>(tracker)},
    {.name = "CalibrateMatrix", .parse = parseMatrices, .pack = packMatrices},
    {"capsManager.get&MasterSlaveTracker",
     readOnly<CFG_MASTERSLAVE_TRACKER_CAPS>(trackerCaps),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord}},
    {"masterSlaveTracker.factory.getCollect",
     readOnly<CFG_MASTERSLAVE_COLLECT>(collect),
     {.result = Result::notFalse, .source = "channels", .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family masterSlaveTables = {rows};

} // namespace config

} // namespace devcodec
