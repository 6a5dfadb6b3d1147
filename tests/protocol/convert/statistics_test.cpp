/*
 * Checks how a device's counts of people, vehicles and pigs passing through an area are read into
 * one large record. Each test hands JSON text to summary() and compares groups of fields as lists
 * of numbers. Between them they cover the mapping of the members, the treatment of negative counts
 * and short times, and the limit on the lists of stays.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/statistics.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// The parser fills a record that already exists, so one is made first and handed over to the test.
std::unique_ptr<EventVideoStatSummary> summary(const std::string& json) {
    auto r = record<EventVideoStatSummary>();
    ParseEventVideoStatSummary(deviceJson(json).root(), *r);
    return r;
}

TEST(EventStatistics, TellWhoCameAndLeft) {
    const auto r = summary(R"({
        "Channel": 1, "RuleName": "gate", "RuleClass": "shop", "RuleType": "QueueDetection", "UTC": 86400.25,
        "PlanID": 2, "AreaID": 3,
        "EnteredSubtotal": {"Total": 11, "Hour": 12, "Today": 13, "TotalInTimeSection": 14,
            "TotalNonMotor": 15, "HourNonMotor": 16, "TodayNonMotor": 17, "TotalPig": 18, "HourPig": 19,
            "TodayPig": 20, "TotalPigInTimeSection": 21},
        "ExitedSubtotal": {"Total": -5, "Hour": 22},
        "InsideSubtotal": {"Total": 31, "Today": 32, "TotalNonMotor": 33, "TodayNonMotor": 34, "TotalPig": 35,
            "TodayPig": 36,
            "ManStayStat": [{"EnterTime": "2026-05-06 07:08:09", "ExitTime": "2026-05-06", "ManID": 37}],
            "NonMotorStayStat": [{"ExitTime": "2026-05-06 07:08:10"}, {}],
            "PigStayStat": [{"EnterTime": "2026-05-06 07:08:11"}]},
        "PassedSubtotal": {"Total": -5, "Hour": 41, "Today": 42, "TotalInTimeSection": 43},
        "EnteredNoDupSubtotal": {"Total": 44}, "ExitedNoDupSubtotal": {"Hour": 45},
        "EnteredDupSubtotal": {"Today": 46}, "ExitedDupSubtotal": {"TotalInTimeSection": 47}})");
    EXPECT_STREQ(r->szRuleName, "gate");
    EXPECT_STREQ(r->szRuleClass, "shop");
    // 86400.25 seconds are one day and a quarter of a second after the start of 1970, hence day 2
    // and 250 milliseconds.
    EXPECT_EQ(
        numbers(r->nChannel, r->emRuleType, r->stuUTC.day, r->stuUTC.millisecond, r->nPlanID, r->nAreaID),
        numbers(1, 3, 2, 250, 2, 3));
    const EventStatSubtotal& entered = r->stuEnteredSubtotal;
    EXPECT_EQ(numbers(entered.nTotal, entered.nHour, entered.nToday, entered.nTotalInTimeSection,
                      entered.nTotalNonMotor, entered.nHourNonMotor, entered.nTodayNonMotor,
                      entered.nTotalPig, entered.nHourPig, entered.nTodayPig, entered.nTotalPigInTimeSection),
              numbers(11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21));
    // A negative total becomes 0 in this kind of subtotal, unlike in the passed one below.
    EXPECT_EQ(numbers(r->stuExitedSubtotal.nTotal, r->stuExitedSubtotal.nHour), numbers(0, 22));

    EXPECT_EQ(numbers(r->nInsideTotal, r->nInsideToday, r->nInsideTotalNonMotor, r->nInsideTodayNonMotor,
                      r->nInsideTotalPig, r->nInsideTodayPig),
              numbers(31, 32, 33, 34, 35, 36));
    // An empty object in a list counts as a stay, so the second list has two.
    EXPECT_EQ(numbers(r->nManStayStatNum, r->nNonMotorStayStatNum, r->nPigStayStatNum), numbers(1, 2, 1));
    const ManStayInfo& man = r->stuManStayStat[0];
    // The exit time is a date without a time: its day is read and its hour stays 0.
    EXPECT_EQ(numbers(man.stuEnterTime.second, man.stuExitTime.day, man.stuExitTime.hour, man.nManID),
              numbers(9, 6, 0, 37));
    EXPECT_EQ(numbers(r->stuNonMotorStayStat[0].stuExitTime.second, r->stuPigStayStat[0].stuEnterTime.second),
              numbers(10, 11));

    const EventStatCount& passed = r->stuPassedSubtotal;
    // EventStatCount wraps a negative total into 32 bits instead of making it 0: 4294967296 - 5 =
    // 4294967291.
    EXPECT_EQ(numbers(passed.nTotal, passed.nHour, passed.nToday, passed.nTotalInTimeSection),
              numbers(4294967291, 41, 42, 43));
    EXPECT_EQ(numbers(r->stuEnteredNoDupSubtotal.nTotal, r->stuExitedNoDupSubtotal.nHour,
                      r->stuEnteredDupSubtotal.nToday, r->stuExitedDupSubtotal.nTotalInTimeSection),
              numbers(44, 45, 46, 47));
}

TEST(EventStatistics, HoldAsManyStaysAsThereIsRoomFor) {
    // Makes 40 empty stays, the first one without a comma before it.
    std::string stays = "{}";
    for (int i = 1; i < 40; ++i) stays += ", {}";
    const auto r = summary(R"({"RuleType": "New", "InsideSubtotal": {"ManStayStat": [)" + stays +
                           R"(], "PigStayStat": {"ExitTime": "2026-05-06 07:08:09"}}})");
    // The count stops at 32 of the 40 stays, so it can serve as a bound for the array. A single
    // object in place of a list gives no stays, and a rule type without a match gives 0.
    EXPECT_EQ(numbers(r->nManStayStatNum, r->nPigStayStatNum, r->emRuleType), numbers(32, 0, 0));
    // A missing rule type gives 1, which keeps it apart from the 0 of an unknown one.
    EXPECT_EQ(summary("{}")->emRuleType, 1);
}

} // namespace
