// How a device is looked after: restarts, its connection, who may reach it, and what clients keep on it.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"
#include "utils/has_field.h"

#include <devcodec/config/maintenance.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_AUTO_MAINTAIN_INFO> = versions::autoMaintain;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_ACCESS_FILTER_INFO> = versions::accessFilter;

namespace config {

namespace {

constexpr auto autoMaintain = [](auto& io, auto& r) {
    io.num("AutoRebootDay", r.nAutoRebootDay);
    io.num("AutoRebootHour", r.nAutoRebootHour);
    io.num("AutoRebootMinute", r.nAutoRebootMinute);
    io.num("AutoShutdownDay", r.nAutoShutdownDay);
    io.num("AutoShutdownHour", r.nAutoShutdownHour);
    io.num("AutoShutdownMinute", r.nAutoShutdownMinute);
    io.num("AutoStartUpDay", r.nAutoStartUpDay);
    io.num("AutoStartUpHour", r.nAutoStartUpHour);
    io.num("AutoStartUpMinute", r.nAutoStartUpMinute);
    if (hasField(r, r.bAutoRebootEnable)) io.flag("AutoRebootEnable", r.bAutoRebootEnable);
    if (hasField(r, r.nAutoShutDelay)) io.num("AutoShutDelay", r.nAutoShutDelay);
};

// Intervals below 10 are never sent to a device.
constexpr auto keepAlive = []<class Io>(Io& io, auto& r) {
    if (!Io::reading && r.nInterval < 10) return false;
    io.flag("Enable", r.bEnable);
    io.num("Interval", r.nInterval);
    io.num("FailTimes", r.nFailTimes);
    io.num("WaitBootTime", r.nWaitBootTime);
    return true;
};

constexpr Both filterType{[](json::Value word, std::int32_t& trust) { trust = word.str() == "TrustList"; },
                          [](json::Builder word, std::int32_t trust) {
                              word = std::string_view(trust ? "TrustList" : "BannedList");
                          }};

// Each address of a list has a switch; a device may tell more of them.
constexpr auto addresses = [](auto& io, auto& r, const char* list, auto& texts, auto& count,
                              const char* enable, auto& switches) {
    io.texts(list, texts, count, Empty::written);
    auto switchCount = count;
    if (hasField(r, switches)) io.flags(enable, switches, switchCount);
};

constexpr auto accessFilter = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.as("Type", r.emType, filterType);
    addresses(io, r, "TrustList", r.szTrustList, r.nTrustListNum, "TrustEnable", r.bTrustEnable);
    addresses(io, r, "BannedList", r.szBannedList, r.nBannedListNum, "BannedEnable", r.bBannedEnable);
};

constexpr auto clientCustomData = []<class Io>(Io& io, auto& r) {
    io.text("Description", r.szDescription);
    if (r.pData) {
        const auto data = callers(r.pData, r.nDataLen);
        if constexpr (Io::reading)
            io.json["Data"].text(data.data(), data.size());
        else
            io.json["Data"].text(data.empty() ? std::string_view(r.pData)
                                              : text::field(data.data(), data.size()));
    }
    // Devices may write the numbers with a sign, and the record keeps their bits.
    io.template nums<std::conditional_t<Io::reading, std::int32_t, std::uint32_t>>(
        {"Binary", r.bBinary}, r.dwBinary, r.nBinaryNum, Empty::written);
    if constexpr (Io::reading) r.bBinary = r.bBinary && io.json["Binary"].isArray();
};

constexpr Configuration rows[] = {
    {"AutoMaintain", codec<CFG_AUTO_MAINTAIN_INFO>(autoMaintain), tableOver(Records::one, anObject),
     rootOf(Root::one)},
    {"DeviceKeepAlive",
     codec<CFG_DEVICE_KEEPALIVE_INFO>(keepAlive),
     {.clear = Clear::nothing, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"AccessFilter", codec<CFG_ACCESS_FILTER_INFO>(accessFilter), tableOver(Records::one, anObject),
     rootOf(Root::one)},
    {"ClientCustomData",
     codec<CFG_CLIENT_CUSTOM_DATA>(clientCustomData),
     {.clear = Clear::members, .noTable = NoTable::emptyRecord, .types = anObject},
     {.onlyOne = true}},
};

} // namespace

extern const Family maintenanceTables = {rows};

} // namespace config

} // namespace devcodec
