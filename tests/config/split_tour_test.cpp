/*
 * Reads and writes the split tours of two outputs that share one record type and differ in the
 * words of their texts. The texts are therefore kept as patterns, into which the words of an
 * output are put before parsing. One test compares whole texts, the other looks at places, counts
 * and the choice between two spellings of a member.
 */
#include "support.h"

#include <devcodec/config/split_tour.h>

#include <regex>

using namespace devcodec::test;

namespace {

struct Output {
    const char *name, *modes, *tours, *queue;
};
constexpr Output outputs[] = {{"SplitTour", "SupportSplit", "SplitTourInfo", "SplitTourQueue"},
                              {"SpotMatrix", "SpotSupportMatrix", "SpotMatrixInfo", "TourQueue"}};

// A text with the words of an output in place of <modes>, <tours> and <queue>.
std::string textOf(const Output& output, std::string members) {
    // The text is a private copy, so the replacements can build on one another. Their order
    // doesn't matter, as none of the words contains a placeholder.
    members = std::regex_replace(members, std::regex("<modes>"), output.modes);
    members = std::regex_replace(members, std::regex("<tours>"), output.tours);
    members = std::regex_replace(members, std::regex("<queue>"), output.queue);
    return "{\"" + std::string(output.name) + "\": {" + members + "}}";
}

TEST(SplitTours, ComeBackAsTheyWereSent) {
    for (const Output& output : outputs) {
        // TourPeriod is sent twice, once with a space at the end of its name, and both spellings
        // must be written. The second tour has no queue and must not gain one.
        const std::string text = textOf(output, R"("<modes>": [1, 4, 255], "<tours>": [
            {"Enable": 1, "TourPeriod": 15, "TourPeriod ": 15, "<queue>": [{"ViewMode": -1, "ViewParam": 4000000000},
                                                                     {"ViewMode": 2, "ViewParam": 3}]},
            {"Enable": 0, "TourPeriod": 16, "TourPeriod ": 16}])");
        const auto r = record<CFG_SPLIT_TOUR_INFO>();
        // A field that parsing leaves alone would keep these bytes and spoil the text that is
        // written.
        std::memset(r.get(), 'x', sizeof *r);
        std::uint32_t returned = 0;
        ASSERT_EQ(CLIENT_ParseData(output.name, text.c_str(), r.get(), sizeof *r, &returned), 1);
        EXPECT_EQ(returned, sizeof *r);
        EXPECT_EQ(normal(pack(output.name, r.get())), normal(text));
    }
}

TEST(SplitTours, KeepTheirPlaces) {
    for (const Output& output : outputs) {
        CFG_SPLIT_TOUR_INFO r;
        const auto read = [&](const std::string& text) {
            return CLIENT_ParseData(output.name, text.c_str(), &r, sizeof r, nullptr);
        };
        // Five tours are sent and four are counted. The null in front still takes a place, so the
        // tour with 30 is number 1.
        ASSERT_EQ(read(textOf(output, R"("<modes>": [1, null, 4], "<tours>": [null, {"TourPeriod ": 30},
            {"TourPeriod": 10, "TourPeriod ": 30}, {}, {}])")),
                  1);
        EXPECT_EQ(r.nSupportSplitNum, 3U) << "the last one would be lost with a smaller count";
        EXPECT_EQ(r.bySupportSplit[2], 4);
        EXPECT_EQ(r.nTourInfoNum, 4U);
        EXPECT_EQ(r.stuTourInfo[1].nTourPeriod, 30);
        // With both spellings present, the one without the space wins: 10, not 30. The tour before
        // has just the other one, which is then used.
        EXPECT_EQ(r.stuTourInfo[2].nTourPeriod, 10);

        // A text without the output's own member succeeds but empties the record that was filled
        // above.
        EXPECT_EQ(read(R"({"Other": {}})"), 1);
        EXPECT_EQ(r.nSupportSplitNum, 0U);
        EXPECT_EQ(pack(output.name, &r), "null\n");
        EXPECT_EQ(read("no JSON"), 0);
    }
}

} // namespace
