/*
 * Parses replies with the summary of a people and pig count and checks the fields of the record.
 * The helper puts marks into the record before the call, so the tests can tell what the reader
 * replaces from what it leaves to the caller. Besides a full summary from a device file, there are
 * a nearly empty one for the defaults and replies that must be refused.
 */
#include "support.h"

#include <devcodec/config/statistics.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

struct Summary {
    std::int32_t result;
    std::unique_ptr<NET_VIDEOSTAT_SUMMARY> record;
};

Summary parseReply(const std::string& text) {
    Summary summary{0, record<NET_VIDEOSTAT_SUMMARY>()};
    // Two marks with opposite fates: a successful call must keep dwSize and must replace
    // nInsideTotal, even if the reply has no such member.
    summary.record->dwSize = 4711;
    summary.record->nInsideTotal = 99;
    summary.result = CLIENT_ParseData("videoStatServer.getSummary", text.c_str(), summary.record.get(),
                                      sizeof *summary.record, nullptr);
    return summary;
}

TEST(VideoStatSummary, ReadsEveryCount) {
    const std::string summary = deviceFile("config/video_stat_summary.json");
    // The summary may lie directly under its member or one level deeper in VideoStatSummary; both
    // must give the same record. Neither reply has a result, which is no reason to refuse it here.
    for (const std::string& wrapped : {summary, R"({"VideoStatSummary": )" + summary + "}"}) {
        const auto [result, r] = parseReply(R"({"params": {"summary": )" + wrapped + "}}");
        ASSERT_EQ(result, 1);
        EXPECT_EQ(r->dwSize, 4711U) << "the caller's";
        EXPECT_EQ(r->nChannel, 2);
        EXPECT_STREQ(r->szRuleName, "Tor");
        EXPECT_EQ(r->emRuleType, 2);
        EXPECT_EQ(r->stuUTC.year, 2024U);
        EXPECT_EQ(r->stuUTC.second, 9U);
        EXPECT_EQ(r->stuUTC.millisecond, 250U);

        // The pointer walks from nTotal over the fields behind it, so the check also depends on
        // these five lying next to each other in this order.
        const std::int32_t* entered = &r->stuEnteredSubtotal.nTotal;
        EXPECT_THAT(std::vector(entered, entered + 5), ElementsAre(11, 12, 13, 14, 15));
        const std::int32_t* exited = &r->stuExitedSubtotal.nTotal;
        EXPECT_THAT(std::vector(exited, exited + 5), ElementsAre(21, 22, 23, 24, 25));
        // Eight numbers from a structure of four: the walk goes on into the neighbour, whose
        // values start at 41.
        const std::int32_t* inside = &r->stuAvgInside.nTotal; // and stuMaxInside
        EXPECT_THAT(std::vector(inside, inside + 8), ElementsAre(31, 32, 33, 34, 41, 42, 43, 44));
        const std::uint32_t* pigs = &r->stuEnteredPigSubtotal.nTotalPig; // and stuExitedPigSubtotal
        EXPECT_THAT(std::vector(pigs, pigs + 8), ElementsAre(16, 17, 18, 19, 26, 27, 28, 29));
        EXPECT_EQ(r->nEnteredTotalInTimeSection, 20U);
        EXPECT_EQ(r->nExitedTotalInTimeSection, 30U);
        EXPECT_EQ(r->nInsideTotal, 51U);
        EXPECT_EQ(r->nInsideTotalPig, 52U);
        EXPECT_EQ(r->nInsideTodayPig, 53U);

        ASSERT_EQ(r->nManStayStatNum, 1);
        EXPECT_EQ(r->stuManStayStat[0].stuEnterTime.millisecond, 120U);
        EXPECT_EQ(r->stuManStayStat[0].stuExitTime.hour, 8U);
        ASSERT_EQ(r->nPigStayStatNum, 2);
        // This nested size is filled in by the reader, unlike the dwSize of the whole record.
        EXPECT_EQ(r->stuPigStayStat[0].stuEnterTime.dwSize, sizeof(TimeRecord));
        EXPECT_EQ(r->stuPigStayStat[1].stuEnterTime.nSecond, 9);
        EXPECT_EQ(r->stuPigStayStat[1].stuExitTime.nMonth, 6);
    }
}

TEST(VideoStatSummary, TakesARuleForANumberStatUnlessToldOtherwise) {
    const auto [result, r] = parseReply(R"({"result": true, "params": {"summary": {"Channel": 1}}})");
    EXPECT_EQ(result, 1);
    // The reply has no RuleType, and the default is 1.
    EXPECT_EQ(r->emRuleType, 1);
    EXPECT_EQ(r->stuUTC.year, 1970U);
    EXPECT_EQ(r->nInsideTotal, 0U) << "nothing of an earlier call stays";
    // The default is for a missing member. A RuleType that is there but in lower case gives 0.
    EXPECT_EQ(parseReply(R"({"params": {"summary": {"RuleType": "numberstat"}}})").record->emRuleType, 0);
}

TEST(VideoStatSummary, RefusesRepliesWithoutOne) {
    // The fourth text shows that a true result isn't enough: with a null summary there is nothing
    // to read.
    for (const char* text :
         {"", "{", R"({"result": true})", R"({"result": true, "params": {"summary": null}})",
          R"({"result": false, "params": {"summary": {"Channel": 1}}})"})
        EXPECT_EQ(parseReply(text).result, 0) << text;
}

} // namespace
