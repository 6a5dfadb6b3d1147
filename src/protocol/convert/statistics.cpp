#include "protocol/convert/statistics.h"

#include "protocol/convert/time.h"
#include "utils/names.h"

namespace devcodec {
namespace {

constexpr std::string_view ruleTypeNames[] = {"",
                                              "NumberStat",
                                              "ManNumDetection",
                                              "QueueDetection",
                                              "AnatomyTempDetect",
                                              "NumberStatCluster",
                                              "CustomerFlowNum",
                                              "CustomerFlowTime",
                                              "CustomerFlowBatch"};

template <class Count>
void readCount(json::Value from, Count& r) noexcept {
    r.nTotal = from["Total"];
    r.nHour = from["Hour"];
    r.nToday = from["Today"];
    r.nTotalInTimeSection = from["TotalInTimeSection"];
}

void readSubtotal(json::Value from, EventStatSubtotal& r) noexcept {
    readCount(from, r);
    r.nTotalNonMotor = from["TotalNonMotor"];
    r.nHourNonMotor = from["HourNonMotor"];
    r.nTodayNonMotor = from["TodayNonMotor"];
    r.nTotalPig = from["TotalPig"];
    r.nHourPig = from["HourPig"];
    r.nTodayPig = from["TodayPig"];
    r.nTotalPigInTimeSection = from["TotalPigInTimeSection"];
}

// Only of those who pass is the number signed.
void readPassed(json::Value from, EventStatCount& r) noexcept {
    r.nTotal = from["Total"].i32();
    r.nHour = from["Hour"].i32();
    r.nToday = from["Today"].i32();
    r.nTotalInTimeSection = from["TotalInTimeSection"].i32();
}

template <class Stay, std::size_t N>
std::int32_t readStays(json::Value from, Stay (&stays)[N]) noexcept {
    const std::int32_t count = from.isArray() ? from.size(N) : 0;
    for (std::int32_t i = 0; i < count; ++i) {
        ParseTimeText(from[i]["EnterTime"], stays[i].stuEnterTime);
        ParseTimeText(from[i]["ExitTime"], stays[i].stuExitTime);
        if constexpr (requires { stays[i].nManID; }) stays[i].nManID = from[i]["ManID"];
    }
    return count;
}

} // namespace

void ParseEventVideoStatSummary(json::Value summary, EventVideoStatSummary& r) noexcept {
    r.nChannel = summary["Channel"];
    summary["RuleName"].text(r.szRuleName);
    summary["RuleClass"].text(r.szRuleClass);
    const json::Value type = summary["RuleType"];
    r.emRuleType = type.isNull() ? 1 : static_cast<std::int32_t>(TextToEnum(type, ruleTypeNames));
    r.nPlanID = summary["PlanID"];
    r.nAreaID = summary["AreaID"];
    ParseRealSecondsTime(summary["UTC"], r.stuUTC);

    const json::Value inside = summary["InsideSubtotal"];
    r.nInsideTotal = inside["Total"];
    r.nInsideToday = inside["Today"];
    r.nManStayStatNum = readStays(inside["ManStayStat"], r.stuManStayStat);
    r.nInsideTotalNonMotor = inside["TotalNonMotor"];
    r.nInsideTodayNonMotor = inside["TodayNonMotor"];
    r.nNonMotorStayStatNum = readStays(inside["NonMotorStayStat"], r.stuNonMotorStayStat);
    r.nInsideTotalPig = inside["TotalPig"];
    r.nInsideTodayPig = inside["TodayPig"];
    r.nPigStayStatNum = readStays(inside["PigStayStat"], r.stuPigStayStat);

    readSubtotal(summary["EnteredSubtotal"], r.stuEnteredSubtotal);
    readSubtotal(summary["ExitedSubtotal"], r.stuExitedSubtotal);
    readPassed(summary["PassedSubtotal"], r.stuPassedSubtotal);
    readCount(summary["EnteredNoDupSubtotal"], r.stuEnteredNoDupSubtotal);
    readCount(summary["ExitedNoDupSubtotal"], r.stuExitedNoDupSubtotal);
    readCount(summary["EnteredDupSubtotal"], r.stuEnteredDupSubtotal);
    readCount(summary["ExitedDupSubtotal"], r.stuExitedDupSubtotal);
}

} // namespace devcodec
