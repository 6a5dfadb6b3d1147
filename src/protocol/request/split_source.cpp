#include "protocol/request/split_source.h"

#include "protocol/names/error_codes.h"
#include "protocol/names/split_mode.h"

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
    Reader(params).list("sources", sources, splitSource);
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
    results.assign(sources.size(), {sizeof(PrepullSourceResult), 0, -1});
    const json::Value info = params["info"];
    for (const std::uint32_t place : info["success"])
        if (place < results.size()) results[place] = {sizeof(PrepullSourceResult), 1, 0};
    for (int i = 0; info["fail"].isArray() && i < info["fail"].size(); ++i) {
        const std::uint32_t place = info["fail"][i];
        if (place >= results.size()) continue;
        const auto code = MapDeviceErrorCode(info["code"][i]);
        results[place] = {sizeof(PrepullSourceResult), 0,
                          static_cast<std::int32_t>(code.value_or(UINT32_MAX))};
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
