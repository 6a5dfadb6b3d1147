#include "protocol/request/wall_settings.h"

namespace devcodec {

namespace {

constexpr auto backgroundColor = [](auto& io, auto& r) {
    io.as("screen", r.nScreen, intArray4);
    io.as("window", r.nWindow, intArray4);
};

constexpr Both onOff{[](json::Value word, std::uint32_t& flag) { flag = word.str() == "On"; },
                     [](json::Builder to, const std::uint32_t& flag) {
                         if (flag)
                             to = "On";
                         else
                             to = "Off";
                     }};
constexpr auto tvInfo = [](auto& io, auto& r) {
    io.inside("info", [&](auto& info) {
        info.as("decodeChannel", r.bDecodeChannel, onOff);
        info.as("controlID", r.bControlID, onOff);
        info.as("cameraID", r.bCameraID, onOff);
        info.text("mapping", r.szMapping, Empty::left);
    });
};

} // namespace

void CReqMonitorWallGetBackgroundColor::read(json::Value params) {
    readRecord(params, color, backgroundColor);
}
void CReqMonitorWallSetBackgroundColor::write(json::Builder params) const {
    Writer io(params);
    backgroundColor(io, color);
}

void CReqMonitorWallGetTVInfo::read(json::Value params) { readRecord(params, info, tvInfo); }
void CReqMonitorWallSetTVInfo::write(json::Builder params) const {
    Writer io(params);
    tvInfo(io, info);
}

bool PacketUrlReplaceList(const UrlReplaceList& urls, json::Builder target) {
    Writer(target).list("Urls", urls, [](auto& io, auto& r) {
        io.text("OldUrl", r.oldUrl);
        io.text("NewUrl", r.newUrl);
    });
    return !urls.empty();
}

} // namespace devcodec
