/*
 * Checks the conversions between calendar records, texts, packed words and seconds since 1970.
 * Text tests parse into records that hold known values, then write them out again, so one string
 * shows both what was read and what was left alone. Tests of seconds compare calendar fields at
 * the limits of 32 and 64 bits. Those that depend on local time run in LocalTime, which sets the
 * time zone of the process for each test.
 */
#include "protocol/convert/time.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

using namespace devcodec;

namespace {

// Builds the string value directly, so the text needs no JSON quotes. The document is returned
// whole because its root is what the parsers read.
json::Document textValue(const char* text) {
    json::Document document;
    document.build().text(text);
    return document;
}

template <class Writer, class Record>
std::string textOf(const Writer& writer, const Record& record) {
    json::Document document;
    EXPECT_TRUE(writer(document.build(), record));
    return std::string(document.root().str());
}

// As a plain function this wins over the template below for a DateTime; the records with
// milliseconds go to the template.
std::string textOf(const DateTime& time) { return textOf(PacketTimeText, time); }

template <class Time>
std::string textOf(const Time& time) {
    return textOf(PacketTimeTextMs, time);
}

TEST(TimeText, EachFormReadsWhatItWrites) {
    const DateTime time = {2026, 5, 6, 7, 8, 9};
    const auto both = [&](const auto& writer, const auto& reader, const char* text) {
        SCOPED_TRACE(text);
        EXPECT_EQ(textOf(writer, time), text);
        DateTime read{};
        EXPECT_TRUE(reader(textValue(text).root(), read));
        // Comparing all bytes with a record that began as zeros also shows that nothing beyond the
        // six fields was changed.
        EXPECT_EQ(std::memcmp(&read, &time, sizeof time), 0);
    };
    both(PacketTimeText, ParseTimeText, "2026-05-06 07:08:09");
    both(PacketCompactTimeText, ParseCompactTimeText, "20260506 070809");
    both(PacketIsoTimeText, ParseIsoTimeText, "2026-05-06T07:08:09Z");
    EXPECT_EQ(textOf(PacketDashedTimeText, time), "2026-05-06-07-08-09");

    DateTime slashed{};
    EXPECT_TRUE(ParseSlashedTimeText("2026/05/06 07:08:09", slashed));
    EXPECT_EQ(textOf(slashed), "2026-05-06 07:08:09");
    // A date text replaces year, month and day and leaves the 07:08:09 of the earlier parse.
    EXPECT_TRUE(ParseDateText("2027-1-2", slashed));
    EXPECT_EQ(textOf(slashed), "2027-01-02 07:08:09");
    EXPECT_EQ(textOf(PacketDateText, slashed), "2027-01-02");

    DateTimeUtc utc{};
    EXPECT_TRUE(ParseTimeTextMs("2026-05-06 07:08:09.5", utc));
    // The digits after the point are a number of milliseconds and not a decimal fraction: ".5" is
    // 5, not 500, and is written back without zeros.
    EXPECT_EQ(utc.millisecond, 5U);
    EXPECT_EQ(textOf(utc), "2026-05-06 07:08:09.5");

    std::int32_t range[6] = {};
    EXPECT_TRUE(ParseTimeRangeText("08:00:00-17:30:5", range));
    EXPECT_EQ(textOf(PacketTimeRangeText, range), "08:00:00-17:30:05");
    // From the lowest bit up, the word has 6 bits for the second, 6 for the minute, 5 for the
    // hour, 5 for the day, 4 for the month and 6 for the years since 2000.
    EXPECT_EQ(textOf(PacketPackedTimeText, 26U << 26 | 5 << 22 | 6 << 17 | 7 << 12 | 8 << 6 | 9),
              "26-05-06 07:08:09");
}

TEST(TimeText, KeepsWhatTheTextDoesNotReach) {
    // Fields are stored as they are read, and what follows the first mismatch keeps its old value.
    // The year takes four digits at most, so "20260-05-06" gives 2026 and then stops at the 0
    // where a dash is due. A number isn't taken for a text.
    const char* const cases[][2] = {
        {R"("2026-05-06")", "2026-05-06 04:05:06"},
        {R"("20260-05-06 07:08:09")", "2026-02-03 04:05:06"},
        {R"("")", "2001-02-03 04:05:06"},
        {"20260506", "2001-02-03 04:05:06"},
        {"null", "2001-02-03 04:05:06"},
    };
    for (const auto& [text, left] : cases) {
        SCOPED_TRACE(text);
        DateTime time = {2001, 2, 3, 4, 5, 6};
        EXPECT_FALSE(ParseTimeText(json::Document::read(text).root(), time));
        EXPECT_EQ(textOf(time), left);
    }
}

TEST(TimeText, ReadsAndWritesSections) {
    TimeSection section = {7, 7, 7, 7, 7, 7, 7};
    EXPECT_FALSE(ParseTimeSectionText(textValue("").root(), section));
    // The hour ends after two digits: 1 and 10 are stored, the 8 is no colon, and the other fields
    // keep their sevens.
    EXPECT_FALSE(ParseTimeSectionText(textValue("1 108:00:00-18:00:00").root(), section));
    EXPECT_EQ(textOf(PacketTimeSection, section), "1 10:07:07-07:07:07");
    // The leading number may be negative, the hour may be 24, and words after the section are
    // ignored.
    EXPECT_TRUE(ParseTimeSectionText(textValue("-1 8:0:0-24:0:0 daily").root(), section));
    EXPECT_EQ(textOf(PacketTimeSection, section), "-1 08:00:00-24:00:00");

    TimeSectionEx sized = {sizeof(TimeSectionEx), {}};
    EXPECT_TRUE(ParseTimeSectionEx(textValue("1 08:00:00-17:30:00").root(), sized));
    EXPECT_EQ(textOf(PacketTimeSectionEx, sized), "1 08:00:00-17:30:00");
}

TEST(TimeText, LeavesRecordsOfAnotherSizeAlone) {
    const auto value = textValue("2026-3-5 7:8:9");
    TimeRecord time = {sizeof(TimeRecord), 1, 1, 1, 1, 1, 1};
    EXPECT_TRUE(ParseTimeRecord(value.root(), time));
    EXPECT_EQ(textOf(FormatTimeRecord, time), "2026-03-05 07:08:09");
    // A size that differs from the record's own stops both directions: the parser leaves the
    // fields alone and the writer leaves the target null.
    time = {sizeof(TimeRecord) + 4, 1, 1, 1, 1, 1, 1};
    EXPECT_FALSE(ParseTimeRecord(value.root(), time));
    EXPECT_EQ(time.nYear, 1);
    json::Document target;
    EXPECT_FALSE(FormatTimeRecord(target.build(), time));
    EXPECT_TRUE(target.root().isNull());
}

TEST(TimeText, ReadsAndWritesAbsoluteTimes) {
    const auto item = json::Document::read(R"({"StartTime": "2026-01-02 03:04:05", "Enable": true})");
    // The item has no StopTime, so the one set here must survive the parse and be written.
    AbsoluteTime time = {{}, {2027, 1, 1, 0, 0, 0}, 0, {}};
    ParseAbsoluteTime(item.root(), time);
    json::Document written;
    PacketAbsoluteTime(written.build(), time);
    EXPECT_EQ(json::write(written.root()), "{ \"Enable\" : true, \"StartTime\" : \"2026-01-02 03:04:05\", "
                                           "\"StopTime\" : \"2027-01-01 00:00:00\" }\n");
}

TEST(TimeText, SplitsDateAndTime) {
    const char* cases[][2] = {{"2026-05-06 07:08:09", "2026-05-06 07:08:09"},
                              {"2026-5-6  7:8:9", "2026-05-06 07:08:09"},
                              {"2026-05-06T07:08:09Z", "2026-05-06 07:08:09"},
                              {"2026-05-06 07:08:09 +02:00", "2026-05-06 07:08:09"},
                              {"2026-05-06", "2026-05-06 00:00:00"},
                              {":08:09", "0000-00-00 00:00:00"},
                              {"07:08:09", "0000-00-00 07:08:09"},
                              {"", "0000-00-00 00:00:00"}};
    for (const auto& [text, expected] : cases) {
        // Unlike ParseTimeText, the split sets missing calendar fields to zero, so no 1 may
        // remain. Milliseconds and utc are not its business and keep their 5 and 6. A zone after
        // the time is ignored and doesn't shift the hour.
        DateTimeUtc time = {1, 1, 1, 1, 1, 1, 5, 6, 0};
        SplitDateTimeText(text, time);
        EXPECT_EQ(textOf(time), std::string(expected) + ".5") << text;
        EXPECT_EQ(time.utc, 6U);
    }
}

TEST(PackedTime, HoldsATimeInOneWord) {
    const DateTime time = {2026, 5, 6, 7, 8, 9};
    const std::uint32_t word = PackDateTimeWord(time);
    EXPECT_EQ(textOf(PacketPackedTimeText, word), "26-05-06 07:08:09");
    EXPECT_EQ(textOf(UnpackDateTimeWord(word)), "2026-05-06 07:08:09");

    std::uint32_t read = 7;
    // All six numbers are needed before the word is changed, so it stays 7 here.
    EXPECT_FALSE(ParsePackedTimeText("26-5-6 7:8", read));
    EXPECT_EQ(read, 7U);
    EXPECT_TRUE(ParsePackedTimeText("26-5-6 7:8:9", read));
    EXPECT_EQ(read, word);

    // Hour 24 fits into the five bits of the word, but unpacking turns the end of the day into its
    // last second.
    const std::uint32_t midnight = PackDateTimeWord({2026, 5, 6, 24, 0, 0});
    EXPECT_EQ(textOf(UnpackDateTimeWord(midnight)), "2026-05-06 23:59:59");
}

TEST(TimeText, ReadsAndWritesWithoutZeros) {
    EXPECT_EQ(FormatDateTimeNoPad({2026, 5, 6, 7, 8, 9}), "2026-5-6 7:8:9");
    // The first element isn't part of the text: the six numbers go into the elements after it, and
    // an incomplete text changes none of them.
    std::uint8_t section[7] = {1};
    EXPECT_FALSE(ParseSectionTimeText("8:0:0-17:30", section));
    EXPECT_EQ(section[1], 0);
    EXPECT_TRUE(ParseSectionTimeText("8:0:0-17:30:05", section));
    EXPECT_THAT(section, testing::ElementsAre(1, 8, 0, 0, 17, 30, 5));
}

TEST(Times, AreCompared) {
    const DateTime early = {2025, 12, 31, 23, 59, 59}, late = {2026, 1, 1, 0, 0, 0};
    EXPECT_TRUE(CompareTimes(early, late) < 0);
    EXPECT_TRUE(CompareTimes(late, late) == 0);
    EXPECT_TRUE(IsTimeRangeSet(early, late));
    // A day of 0 makes the time unset, whatever its year says.
    EXPECT_FALSE(IsTimeRangeSet({2026, 1, 0, 0, 0, 0}, late));
    // The result is the second time minus the first, so it is negative when they are in reverse
    // order.
    EXPECT_EQ(UtcSecondsBetween(late, early), -1);
    // The century has 36525 days of 86400 seconds, more than a signed 32-bit number holds.
    EXPECT_EQ(UtcSecondsBetween({2000, 1, 1, 0, 0, 0}, {2100, 1, 1, 0, 0, 0}), 3155760000);
}

TEST(Times, CarryWhatIsAdded) {
    struct Case {
        DateTime time;
        std::uint32_t seconds;
        const char* sum;
    };
    // Leap days follow the full rule: 2020 has one, 2019 and 1900 have none. In the fifth case 30
    // + 4294967290 is past 32 bits, so the sum needs a wider type. A month of 13 is carried into
    // the next year even when nothing is added.
    const Case cases[] = {
        {{2020, 2, 28, 23, 59, 30}, 60, "2020-02-29 00:00:30"},
        {{2019, 2, 28, 23, 59, 30}, 60, "2019-03-01 00:00:30"},
        {{1900, 2, 28, 0, 0, 0}, 86400, "1900-03-01 00:00:00"},
        {{2020, 12, 31, 23, 0, 0}, 3600, "2021-01-01 00:00:00"},
        {{2020, 1, 1, 0, 0, 30}, 4294967290, "2156-02-07 06:28:40"},
        {{2020, 13, 1, 0, 0, 0}, 0, "2021-01-01 00:00:00"},
    };
    for (const Case& c : cases) EXPECT_EQ(textOf(AddSecondsToDateTime(c.time, c.seconds)), c.sum);
}

TEST(UtcTime, TurnsSecondsIntoTheCalendar) {
    EXPECT_EQ(textOf(MakeDateTime(0)), "1970-01-01 00:00:00");
    EXPECT_EQ(textOf(MakeDateTime(951782400)), "2000-02-29 00:00:00");

    const DateTimeUtc utc = MakeDateTimeUtc(4294967295);
    EXPECT_EQ(textOf(utc), "2106-02-07 06:28:15.0");
    EXPECT_EQ(utc.utc, 4294967295U);

    const DateTimeUtc64 utc64 = MakeDateTimeUtc64(32535216000);
    EXPECT_EQ(textOf(utc64), "3001-01-01 00:00:00.0");
    EXPECT_EQ(utc64.utc, 32535216000);

    // The year is 2147483647 + 1900, as the C library counts years from 1900 in an int.
    EXPECT_EQ(MakeDateTime(67768036191676799).year, 2147485547U); // the last year that fits

    // Seconds without a calendar time give what a std::tm full of -1 would: year 1900 - 1, month
    // -1 + 1, and -1 as an unsigned number for the rest. Times before 1970 are among them.
    for (const std::int64_t outside : {std::int64_t{-1}, INT64_MIN, INT64_MAX}) {
        const DateTimeUtc failed = MakeDateTimeUtc(outside);
        EXPECT_EQ(failed.year, 1899U);
        EXPECT_EQ(failed.month, 0U);
        EXPECT_EQ(failed.day, UINT32_MAX);
        EXPECT_EQ(failed.second, UINT32_MAX);
    }
}

TEST(UtcTime, IsCutToTheBitsOfItsRecord) {
    const struct {
        const char* seconds;
        std::uint32_t year, year64, yearSigned;
    } cases[] = {{"1700000000", 2023, 2023, 2023},
                 {"4294967295", 2106, 2106, 2106},
                 {"4294967296", 1970, 2106, 1970},
                 {"-1", 1970, 1899, 1899},
                 {"\"1\"", 1970, 1970, 1970}};
    for (const auto& c : cases) {
        const auto seconds = json::Document::read(c.seconds);
        DateTimeUtc time = {};
        DateTimeUtc64 time64 = {};
        EXPECT_TRUE(ParseUtcSeconds(seconds.root(), time));
        EXPECT_TRUE(ParseUtcSeconds(seconds.root(), time64));
        EXPECT_EQ(time.year, c.year) << c.seconds;
        EXPECT_EQ(time64.year, c.year64) << c.seconds;
        EXPECT_EQ(MakeDateTime(SignedUtcSeconds(seconds.root())).year, c.yearSigned) << c.seconds;
    }
    DateTime time = {1, 1, 1, 1, 1, 1};
    // A missing value is the case that returns false, and it leaves the record alone.
    EXPECT_FALSE(ParseUtcSeconds(json::Value(), time));
    EXPECT_EQ(time.year, 1U);
}

TEST(UtcTime, ReadsSecondsWithAFraction) {
    // The fraction is cut to whole milliseconds and not rounded, so .9999 gives 999; .001 is one
    // millisecond and is written as ".1". Numbers too large for a time and null count as zero
    // seconds, and the parser still returns true.
    const char* const cases[][2] = {
        {"1778051289.25", "2026-05-06 07:08:09.250"}, {"1778051289.123", "2026-05-06 07:08:09.123"},
        {"1778051289.001", "2026-05-06 07:08:09.1"},  {"1778051289.9999", "2026-05-06 07:08:09.999"},
        {"1778051289", "2026-05-06 07:08:09.0"},      {"-1.5", "1900-01-00 00:00:00.0"},
        {"1e300", "1970-01-01 00:00:00.0"},           {"null", "1970-01-01 00:00:00.0"},
    };
    for (const auto& [seconds, text] : cases) {
        SCOPED_TRACE(seconds);
        DateTimeUtc time{};
        EXPECT_TRUE(ParseRealSecondsTime(json::Document::read(seconds).root(), time));
        EXPECT_EQ(textOf(time), text);
    }
}

// Runs in the zone of Berlin: UTC+1, and UTC+2 in summer.
class LocalTime : public testing::Test {
protected:
    // In this notation the offset counts westwards, so -1 is one hour east of UTC. Summer time
    // runs from the last Sunday in March to the last one in October.
    void SetUp() override { setZone("CET-1CEST,M3.5.0,M10.5.0/3"); }
    void TearDown() override { setZone(nullptr); }

private:
    static void setZone(const char* zone) {
        if (zone)
            setenv("TZ", zone, 1);
        else
            unsetenv("TZ");
        // The C library takes up a changed TZ here; without the call, conversions could go on in
        // the old zone.
        tzset();
    }
};

TEST_F(LocalTime, TurnsTheCalendarIntoSeconds) {
    // Both are midnight UTC on the first of their month, at 01:00 in winter and 02:00 in summer.
    const DateTime winter = {2026, 1, 1, 1, 0, 0}, summer = {2026, 7, 1, 2, 0, 0};
    EXPECT_EQ(DateTimeToSeconds(winter), 1767225600U);
    EXPECT_EQ(DateTimeToSeconds64(winter), 1767225600);
    EXPECT_EQ(DateTimeToSeconds(summer), 1782864000U);
    // This conversion takes the fields as UTC, so the result is later by the zone's offset: one
    // hour in winter, two in summer.
    EXPECT_EQ(DateTimeToUtcSeconds(winter), 1767225600 + 3600);
    EXPECT_EQ(DateTimeToUtcSeconds(summer), 1782864000 + 7200);
    EXPECT_EQ(DateTimeToUtcSeconds({2025, 13, 1, 1, 0, 0}), 1767225600 + 3600);

    const DateTime late = {2040, 1, 1, 1, 0, 0};
    // 2208988800 is above 2147483647, the largest signed 32-bit number. The narrow function
    // answers 0 from there on; the one with 64 bits gives the value, but has 0 for times before
    // 1970.
    EXPECT_EQ(DateTimeToSeconds(late), 0U);
    EXPECT_EQ(DateTimeToSeconds64(late), 2208988800);
    EXPECT_EQ(DateTimeToSeconds64(DateTime{1969, 1, 1, 0, 0, 0}), 0);
    EXPECT_EQ(DateTimeToUtcSeconds({0, 0, 0, 0, 0, 0}), 0);
}

TEST_F(LocalTime, CountsTheHourThatSummerTakes) {
    // Clocks go from 02:00 to 03:00 that night, so three hours on the clock are two that pass.
    EXPECT_EQ(LocalSecondsBetween({2026, 3, 29, 1, 0, 0}, {2026, 3, 29, 4, 0, 0}), 2 * 3600);

    const DateTimeUtc now = GetLocalDateTime();
    json::Document text;
    PacketTimeText(text.build(), DateTime{now.year, now.month, now.day, now.hour, now.minute, now.second});
    const std::int64_t since = SecondsSinceTimeText(text.root().str());
    // Some seconds may go by between the two readings of the clock, so a range is accepted. An
    // error in the zone would be off by an hour or more.
    EXPECT_TRUE(since >= 0 && since < 60) << since;
    EXPECT_LT(now.millisecond, 1000U);
}

} // namespace
