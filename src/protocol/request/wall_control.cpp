#include "protocol/request/wall_control.h"

#include <bit>

namespace devcodec {

namespace {

constexpr std::string_view pictureNames[] = {"Brightness", "Contrast", "Saturation", "Shapeness", "Denoise"};
constexpr std::string_view signalNames[] = {"Brightness", "Contrast", "HorPosition", "VerPosition", "Clock"};
constexpr std::string_view menuNames[] = {"Menu", "Up", "Down", "Left", "Right", "FactoryMenu"};

struct AttributeType {
    std::string_view name;
    Names attributes;
};
constexpr AttributeType types[] = {
    {"Video", pictureNames}, {"YPbPr", pictureNames}, {"VGA", signalNames},
    {"DVI", signalNames},    {"MENU", menuNames},
};
static_assert(std::size(types) == std::size(WallAttributeCaps{}.stuTypes));

} // namespace

void CReqMonitorWallGetAttrCaps::read(json::Value params) {
    versions::clear(caps);
    for (std::size_t type = 0; type < std::size(types); ++type) {
        const json::Value offered = params["attributeCaps"][types[type].name];
        caps.stuTypes[type].bSupport = offered.present();
        for (const json::Value name : offered)
            if (const auto bit = TextToEnum(name, types[type].attributes, UnknownWord::pastEnd);
                bit < types[type].attributes.size())
                caps.stuTypes[type].dwMask |= 1U << bit;
    }
}

void CReqMonitorWallSetAttribute::write(json::Builder params) const {
    const bool known = type < std::size(types);
    params["type"] = types[known ? type : 0].name;
    const json::Builder values = params["attribute"];
    for (const WallAttribute& item : attributes) {
        const auto bit = static_cast<std::size_t>(std::countr_zero(item.attribute));
        if (known && std::has_single_bit(item.attribute) && bit < types[type].attributes.size())
            values[types[type].attributes[bit]] = item.value;
    }
}

void CReqMonitorWallGetStatus::read(json::Value params) {
    const json::Value info = params["info"];
    status = TextToEnumNoCase(params["status"], WallStatusNames);
    tour = info["name"].text();
    interval = info["interval"];
    collections.clear();
    Reader(info).texts("group", collections);
}

} // namespace devcodec
