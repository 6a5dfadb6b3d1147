/*
 * Checks how the section texts of a device's schedule get into fixed-size records and back out.
 * The parse tests put sevens into records beforehand, so a seven found afterwards is something the
 * parser left alone and a zero is something it cleared. The writing checks build a new document
 * and compare its text or its shape.
 */
#include "protocol/convert/schedule.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

// A row for each day of a device's schedule, with the day's number as its first hour.
std::string rows(int days, const char* lastRow = nullptr) {
    std::string text = "[";
    for (int day = 1; day <= days; ++day) {
        if (day > 1) text += ',';
        if (day == days && lastRow)
            text += lastRow;
        else
            text.append("[\"1 0").append(std::to_string(day)).append(":00:00-24:00:00\"]");
    }
    return text + "]";
}

TEST(Schedule, WeeksHaveSevenOrEightDays) {
    struct Case {
        std::string text;
        bool complete;
        int eightRows;
        int lastHour; // of the eighth day
    };
    // Seven rows are enough for true, and an eighth sets bEightRows. A ninth is dropped, so the
    // last hour stays 8; an eighth row that is no list still counts but leaves hour 0. An object
    // with eight members gives no rows.
    const Case cases[] = {
        {rows(6), false, 0, 0},
        {rows(7), true, 0, 0},
        {rows(8), true, 1, 8},
        {rows(9), true, 1, 8},
        {rows(8, "5"), true, 1, 0},
        {"[]", false, 0, 0},
        {"null", false, 0, 0},
        {R"({"1": 1, "2": 2, "3": 3, "4": 4, "5": 5, "6": 6, "7": 7, "8": 8})", false, 0, 0},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        WeekSchedule schedule = {7, {{{7, 7, 7, 7, 7, 7, 7}, {7, 7, 7, 7, 7, 7, 7}}}};
        EXPECT_EQ(ParseWeekSchedule(json::Document::read(c.text).root(), schedule), c.complete);
        EXPECT_EQ(schedule.bEightRows, c.eightRows);
        EXPECT_EQ(schedule.sections[7][0].beginHour, c.lastHour);
        // No row has a second section, so its sevens must be cleared even when the value is null.
        EXPECT_EQ(schedule.sections[0][1].enable, 0);
    }
}

// What a day doesn't have any more is gone; a day of another form is none.
TEST(Schedule, OneBadTextCostsOnlyItsOwnSection) {
    const auto document = json::Document::read(
        R"([["1 8:0:0-9:0:0", "1 08:00", "1 100:0:0-11:0:0", "1 0:0:0-1:0:0"], "no day", [], [6, "1 5:0:0-6:0:0"]])");
    TimeSection table[4][3];
    for (auto& day : table)
        for (TimeSection& section : day) section = {7, 7, 7, 7, 7, 7, 7};
    EXPECT_FALSE(ParseTimeSectionTable(document.root(), table));

    // A bad text or a number costs its own slot, and the fourth text of the first day has no slot.
    // The second day is a string, not a list, and keeps its sevens.
    const int beginHours[4][3] = {{8, 0, 100}, {7, 7, 7}, {0, 0, 0}, {0, 5, 0}};
    for (int day = 0; day < 4; ++day)
        for (int i = 0; i < 3; ++i)
            EXPECT_EQ(table[day][i].beginHour, beginHours[day][i]) << day << ", " << i;
    EXPECT_EQ(table[0][1].enable, 0);
}

TEST(Schedule, FindsSectionsInLargerRecords) {
    struct Titled {
        TimeSection stuSection;
        char szTitle[80];
    } records[3] = {{{}, "early"}, {{}, "late"}, {{7, 7, 7, 7, 7, 7, 7}, "unsent"}};
    const auto texts = json::Document::read(R"(["1 6:0:0-14:0:0", "1 14:0:0-22:0:0"])");
    // Two texts for three records still give true: the third section and all titles stay as they
    // were.
    EXPECT_TRUE(ParseTimeSectionGroup(texts.root(), records));
    EXPECT_EQ(records[1].stuSection.endHour, 22);
    EXPECT_STREQ(records[1].szTitle, "late");

    json::Document written;
    EXPECT_TRUE(PacketTimeSectionGroup(written.build(), records));
    EXPECT_EQ(json::write(written.root()),
              "[ \"1 06:00:00-14:00:00\", \"1 14:00:00-22:00:00\", \"7 07:07:07-07:07:07\" ]\n");
}

TEST(Schedule, WritesAsManyDaysAsItHas) {
    WeekSchedule schedule{};
    for (const int days : {7, 8}) {
        // The flag alone decides between seven and eight days; unused sections are written too, as
        // zeros.
        schedule.bEightRows = days == 8;
        json::Document written;
        EXPECT_TRUE(PacketWeekSchedule(written.build(), schedule));
        EXPECT_EQ(written.root().size(), days);
        EXPECT_EQ(written.root()[days - 1].size(), 6);
        EXPECT_EQ(written.root()[0][5].str(), "0 00:00:00-00:00:00");
    }
}

} // namespace
