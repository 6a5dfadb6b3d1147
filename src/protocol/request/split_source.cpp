#include "protocol/request/split_source.h"

#include "protocol/names/error_codes.h"
#include "protocol/names/split_mode.h"

#include <utility>

namespace devcodec {

namespace {

constexpr auto windowChange = [](auto& io, auto& r) {
    constexpr std::string_view modeNames[] = {"Display", "Replay"};
    io.num("window", r.nWindow);
    io.inside("info", [&](auto& info) {
        info.num("CameraChannel", r.nCameraChannel);
        info.as("StartTime", r.stuStartTime, timeText);
        info.word("Mode", r.emMode, Words(modeNames, {.unknown = 2}));
    });
};

} // namespace

void CReqSplitGetSource::read(json::Value params) {
    source = {};
    Reader(params).object("source", source, splitSource);
}

void CReqSplitGetSources::read(json::Value params) {
    sources.clear();
    const json::Value list = params["sources"];
    Reader(list).list(self, sources, splitSource);
    const int windows = list.isArray() ? list.size(std::size_t{UINT16_MAX} + 1) : 0;
    if (windows > 0) sources.try_emplace(static_cast<std::uint16_t>(windows - 1));
}

void CReqSplitGetWinSource::read(json::Value params) {
    sources.clear();
    const auto readWindow = [&](json::Value list) {
        Reader(list).list(self, sources.emplace_back(), splitSource);
    };
    if (window >= 0) return readWindow(params["source"]);
    for (const json::Value list : params["source"]) readWindow(list);
}

void CReqSplitSetMulitWindowSource::write(json::Builder params) const {
    if (mode) {
        params["mode"].text(SplitModeToText(*mode));
        params["group"] = group;
    }
    for (std::size_t i = 0; i < sources.size(); ++i) {
        params["window"][i] = sources[i].window;
        Writer(params["source"][i]).object(self, sources[i].source, splitSource);
    }
}

void CReqSplitSetPrepullSrc::read(json::Value params) {
    results.clear();
    const json::Value info = params["info"];
    if (info["success"].size() == 0 && info["fail"].size() == 0) return;
    results.assign(sources.size(), {sizeof(PrepullSourceResult), 0, -1});
    const auto tell = [&](std::int64_t place, std::int32_t success, std::int32_t code) {
        if (place >= 0 && std::cmp_less(place, results.size()))
            results[static_cast<std::size_t>(place)] = {sizeof(PrepullSourceResult), success, code};
    };
    for (const json::Value place : info["success"]) tell(place, 1, 0);
    for (int i = 0; info["fail"].isArray() && i < info["fail"].size(); ++i) {
        const auto code = MapDeviceErrorCode(info["code"][i]);
        tell(info["fail"][i], 0, static_cast<std::int32_t>(code.value_or(UINT32_MAX)));
    }
}

void CReqSplitSetSourceAttribute::write(json::Builder params) const {
    const json::Builder attribute = params["Attribute"];
    attribute["Brightness"] = std::int32_t{brightness};
    attribute["Contrast"] = std::int32_t{contrast};
    attribute["Saturation"] = std::int32_t{saturation};
    attribute["EQ"] = std::int32_t{EQ};
    PacketIntArray4(attribute["Margin"], margin);
}

void CReqAttachWindowSource::read(json::Value params) {
    changes.clear();
    for (const json::Value item : params["list"]) {
        WindowSourceNotifyInfo change = {};
        Reader io(item);
        windowChange(io, change);
        if (window == -1 || change.nWindow == window) changes.push_back(change);
    }
}

} // namespace devcodec
