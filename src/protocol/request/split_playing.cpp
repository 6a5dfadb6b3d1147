#include "protocol/request/split_playing.h"

namespace devcodec {

namespace {

constexpr std::int32_t forceOne = 2;

std::int32_t audioModeOf(json::Value word) noexcept {
    return static_cast<std::int32_t>(TextToEnum(word, AudioOutputModeNames));
}

} // namespace

void CReqSplitGetAudioOutput::read(json::Value params) {
    mode = audioModeOf(params["mode"]);
    window = params["window"];
}

void CReqSplitGetAudioOutputEx::read(json::Value params) {
    mode = audioModeOf(params["mode"]);
    windows.clear();
    Reader(params).nums("window", windows);
    window = mode == forceOne && !windows.empty() ? windows.front() : 0;
}

void CReqSplitAttachTour::read(json::Value params) {
    const json::Value info = params["info"];
    window = info["window"];
    status = TextToEnum(info["status"], TourStatusNames);
    source = {};
    Reader(info).object("source", source, splitSource);
}

void PacketSplitComposite(json::Builder to, const std::optional<std::string>& composite,
                          std::int32_t channel) {
    to["composite"];
    to["channel"];
    if (composite)
        to["composite"].text(*composite);
    else
        to["channel"] = channel;
}

void PacketSplitWindow(json::Builder to, std::int32_t window) { to["window"] = window; }

void PacketSplitWindow(json::Builder to, std::int32_t window, const Rect& area) {
    to["window"] = window;
    PacketIntArray4(to["rect"], area);
}

void PacketSplitWindow(json::Builder to, const SplitWindowOperation& operation) {
    to["window"] = operation.window;
    to["info"]["Operation"] = operation.operation;
    to["info"]["Flag"] = operation.flag;
    to["info"]["ZDelta"] = operation.wheelDelta;
    PacketPointSigned(to["info"]["Point"], operation.point);
}

} // namespace devcodec
