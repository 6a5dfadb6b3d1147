// The time and the language of a device.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/locales.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_LOCALES_INFO> = versions::locales;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_LANGUAGE_INFO> = versions::language;

namespace config {

namespace {

constexpr auto changeover = [](auto& io, auto& r) {
    io.num("Year", r.nYear);
    io.num("Month", r.nMonth);
    io.num("Week", r.nWeek);
    io.num("Day", r.nDay);
    io.num("Hour", r.nHour);
    io.num("Minute", r.nMinute);
};

constexpr auto locales = [](auto& io, auto& r) {
    io.text("TimeFormat", r.szTimeFormat);
    io.flag("DSTEnable", r.bDSTEnable);
    io.object("DSTStart", r.stuDSTStart, changeover);
    io.object("DSTEnd", r.stuDSTEnd, changeover);
    io.flag("WeekEnable", r.bWeekEnable);
    io.as("WorkDay", r.byWorkDay, natural);
};

constexpr Words languages{LanguageNames, {.anyCase = true, .empty = Empty::left}};
constexpr auto language = [](auto& io, auto& r) { io.word(self, r.emLanguage, languages); };

constexpr auto server = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
};

constexpr auto ntp = [](auto& io, auto& r) {
    server(io, r);
    io.as("UpdatePeriod", r.nUpdatePeriod, natural);
    io.num("TimeZone", r.nTimeZone);
    io.text("TimeZoneDesc", r.szTimeZoneDesc);
    io.list("ServerList", r.stuServerList, r.nServerNum, server);
    io.num("Tolerance", r.nTolerance);
};

constexpr Configuration rows[] = {
    {"Locales", codec<CFG_LOCALES_INFO>(locales), tableOver(Records::one, anObject), rootOf(Root::one)},
    {"Language", codec<CFG_LANGUAGE_INFO>(language), tableOver(Records::one, aText), rootOf(Root::one)},
    {"NTP", codec<CFG_NTP_INFO>(ntp), {.clear = Clear::nothing}, {.onlyOne = true}},
};

} // namespace

extern const Family localesTables = {rows};

} // namespace config

} // namespace devcodec
