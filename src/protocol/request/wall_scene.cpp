#include "protocol/request/wall_scene.h"

#include "protocol/convert/words.h"
#include "protocol/names/split_words.h"

namespace devcodec {

namespace {

constexpr std::string_view stateNames[] = {"", "Idle", "Play", "Monitor", "Tour"};
constexpr std::string_view compressionNames[] = {"", "H.264", "MPEG4", "MJPEG", "SVAC", "HIK", "H.265"};

} // namespace

void CReqMonitorWallSetScene::write(json::Builder params) const {
    Writer(params).object("infos", scene, wallScene);
    if (scene.screens.empty()) params["infos"]["Blocks"] = json::Value(); // the member is always there
}

void CReqMonitorWallGetSceneWindows::read(json::Value params) {
    screens.clear();
    params["infos"]["Blocks"].members([&](std::string_view name, json::Value block) {
        const json::Value windows = block["CompositeScene"]["Windows"];
        screens.push_back({text::toLocal(name), static_cast<std::uint32_t>(windows.size())});
    });
}

void CReqMonitorWallAttachTour::read(json::Value params) {
    const json::Value info = params["info"];
    name = info["name"].text();
    status = TextToEnumNoCase(info["status"], TourStatusNames);
    scene = {};
    Reader(info).object("detail", scene, wallScene);
}

void CReqMonitorWallGetStatus::read(json::Value params) {
    const json::Value info = params["info"];
    status = TextToEnumNoCase(params["status"], WallStatusNames);
    tour = info["name"].text();
    interval = info["interval"];
    collections.clear();
    Reader(info).texts("group", collections);
}

void CReqMonitorWallGetWindowInfo::read(json::Value params) {
    constexpr auto status = [](auto& io, auto& r) {
        io.flag("Enable", r.bEnable);
        io.word("State", r.emState, stateNames);
        io.num("Netflow", r.nNetflow);
        io.num("Bitrate", r.nBitrate);
        io.num("Frame", r.nFrame);
        io.num("RealTimeFrame", r.nRealTimeFrame);
        io.word("Compression", r.emCompression, compressionNames);
        const std::string_view resolution = io.json["Resolution"].str();
        r.emResolution = CaptureSizeFromText(resolution);
        r.emResolutionEx = CaptureSizeExFromText(resolution);
    };
    readRecords(params["info"], windows, status, most);
}

} // namespace devcodec
