#include "config/statistics.h"

#include "config/configuration.h"
#include "protocol/convert/time.h"
#include "utils/names.h"

namespace devcodec {

namespace {

constexpr std::string_view ruleTypeNames[] = {"", "NumberStat", "ManNumDetection"};

NET_VIDEOSTAT_SUBTOTAL subtotal(json::Value from) noexcept {
    return {from["Total"], from["Today"], from["ThisMonth"], from["ThisYear"], from["MaxDaily"]};
}

NET_VIDEOSTAT_PIG_SUBTOTAL pigSubtotal(json::Value from) noexcept {
    return {from["TotalPig"], from["HourPig"], from["TodayPig"], from["TotalPigInTimeSection"]};
}

NET_VIDEOSTAT_INSIDE_STAT insideStat(json::Value from) noexcept {
    return {from["Total"], from["Today"], from["ThisMonth"], from["ThisYear"]};
}

void read(json::Value from, NET_MAN_STAY_INFO& stay) noexcept {
    ParseTimeTextMs(from["EnterTime"], stay.stuEnterTime);
    ParseTimeTextMs(from["ExitTime"], stay.stuExitTime);
}

void read(json::Value from, NET_PIG_STAY_INFO& stay) noexcept {
    stay.stuEnterTime.dwSize = stay.stuExitTime.dwSize = sizeof(TimeRecord);
    ParseTimeRecord(from["EnterTime"], stay.stuEnterTime);
    ParseTimeRecord(from["ExitTime"], stay.stuExitTime);
}

template <class Stay, std::size_t N>
std::int32_t readStays(json::Value from, Stay (&stays)[N]) noexcept {
    const std::int32_t count = from.isArray() ? from.size(N) : 0;
    for (std::int32_t i = 0; i < count; ++i) read(from[i], stays[i]);
    return count;
}

} // namespace

bool ParseVideoStatSummary(json::Value summary, NET_VIDEOSTAT_SUMMARY& r) noexcept {
    if (summary.isNull()) return false;
    r.nChannel = summary["Channel"];
    summary["RuleName"].text(r.szRuleName);
    const json::Value type = summary["RuleType"];
    r.emRuleType = type.isNull() ? 1 : static_cast<std::int32_t>(TextToEnum(type, ruleTypeNames));
    ParseRealSecondsTime(summary["UTC"], r.stuUTC);

    const json::Value entered = summary["EnteredSubtotal"];
    r.stuEnteredSubtotal = subtotal(entered);
    r.stuEnteredPigSubtotal = pigSubtotal(entered);
    r.nEnteredTotalInTimeSection = entered["TotalInTimeSection"];

    const json::Value exited = summary["ExitedSubtotal"];
    r.stuExitedSubtotal = subtotal(exited);
    r.stuExitedPigSubtotal = pigSubtotal(exited);
    r.nExitedTotalInTimeSection = exited["TotalInTimeSection"];

    const json::Value inside = summary["InsideSubtotal"];
    r.stuAvgInside = insideStat(summary["AvgInside"]);
    r.stuMaxInside = insideStat(summary["MaxInside"]);
    r.nInsideTotal = inside["Total"];
    r.nInsideTotalPig = inside["TotalPig"];
    r.nInsideTodayPig = inside["TodayPig"];
    r.nManStayStatNum = readStays(inside["ManStayStat"], r.stuManStayStat);
    r.nPigStayStatNum = readStays(inside["PigStayStat"], r.stuPigStayStat);
    return true;
}

template <>
inline constexpr bool versions::hasOneVersion<NET_VIDEOSTAT_SUMMARY> = true;

namespace config {

namespace {

// Some devices wrap the summary once more. The caller's dwSize stays as it is.
constexpr auto summary = [](auto& io, NET_VIDEOSTAT_SUMMARY& r) {
    const std::uint32_t size = r.dwSize;
    r = {};
    r.dwSize = size;
    const json::Value wrapped = io.json["VideoStatSummary"];
    ParseVideoStatSummary(wrapped.present() ? wrapped : io.json, r);
};

constexpr Configuration rows[] = {
    {"videoStatServer.getSummary",
     readOnly<NET_VIDEOSTAT_SUMMARY>(summary),
     {.clear = Clear::members, .result = Result::notFalse, .source = "summary"}},
};

} // namespace

extern const Family statisticsTables = {rows};

} // namespace config

} // namespace devcodec
