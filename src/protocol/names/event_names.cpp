#include "protocol/names/event_names.h"

#include "protocol/names/alarm_table.h"
#include "protocol/names/event_code.h"

namespace devcodec {

namespace {

constexpr NameTable events(eventRows);
constexpr NameTable alarms(alarmRows);

// Where the name that a code is written with is not the one that is read.
constexpr CodedName writtenRows[] = {
    {0x1ff, "Traffic*"}, {0x232, "All"}, {0x322, "TrafficReaRendAccident"}, {0x33a, "TruckNotCleanForKVLO"},
    {0x4ed, "All"},
};
constexpr NameTable written(writtenRows);

// The same for rules and requests only.
constexpr CodedName ruleRows[] = {
    {0x10e, "TrafficYellowInRoute"}, {0x22c, "CrowdDistriMap"}, {0x23c, "NormalFightDetection"},
    {0x369, "ObjectPlacement"},      {0x371, "IntelliDial"},    {0x372, "DefectDetection"},
};
constexpr NameTable rules(ruleRows);

// Alarm names that are read, but not written, for these codes.
constexpr CodedName readAlarmRows[] = {
    {0x2143, "GPSStatus"},    {0x2178, "AudioAnomaly"}, {0x31d7, "TrafficPictureAnalyse"},
    {0x348b, "AlarmCutLine"}, {0x3513, "LoginFailure"},
};
constexpr NameTable readAlarms(readAlarmRows);

} // namespace

std::uint32_t GetEventCodeByName(std::string_view name) noexcept { return events.code(name, 0); }

std::string_view GetEventName(std::uint32_t code) noexcept {
    return written.name(code, events.name(code, "All"));
}

std::string_view GetEventNameByCode(std::uint32_t code) noexcept {
    return rules.name(code, GetEventName(code));
}

std::string_view GetEventFilterName(std::uint32_t code) noexcept {
    if (code == crossLineObjects) return "CrossLineDetection";
    const std::string_view name = GetEventName(code);
    return name == "All" ? events.name(code, "All") : name;
}

std::uint32_t GetRuleTypeByName(std::string_view name) noexcept {
    return rules.code(name, GetEventCodeByName(name));
}

std::uint32_t GetAlarmCodeByName(std::string_view name) noexcept {
    return readAlarms.code(name, alarms.code(name, 0U));
}

std::string_view GetAlarmName(std::uint32_t code) noexcept { return alarms.name(code); }

} // namespace devcodec
