#include "protocol/request/wall_settings.h"

namespace devcodec {

namespace {

constexpr auto backgroundColor = [](auto& io, auto& r) {
    io.as({"screen", r.hasScreen}, r.color.nScreen, intArray4);
    io.as({"window", r.hasWindow}, r.color.nWindow, intArray4);
};
bool isColor(json::Value color) noexcept { return color.isArray() && color.size() == 4; }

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

bool CReqMonitorWallGetBackgroundColor::complete(json::Value params) const {
    return isColor(params["screen"]) || isColor(params["window"]);
}
void CReqMonitorWallGetBackgroundColor::read(json::Value params) {
    versions::clear(color);
    Reader io(params);
    backgroundColor(io, *this);
    hasScreen = isColor(params["screen"]);
    hasWindow = isColor(params["window"]);
}
void CReqMonitorWallSetBackgroundColor::write(json::Builder params) const {
    Writer io(params);
    backgroundColor(io, *this);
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
