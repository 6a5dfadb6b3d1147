// Dates and times as devices write them, texts in a few fixed forms and seconds since 1970, and reckoning
// with them.
//
// Each name of a text form is one row: its pattern. The record is one of the DateTime family, or any that
// consists of just the pattern's numbers:
//
//     ParseTimeText(data["StartTime"], r.stuStartTime);
//     e.UTC = MakeDateTimeUtc(data["UTC"]);
#pragma once

#include "protocol/convert/numbers.h"
#include "utils/json/document.h"
#include "utils/scan.h"

#include <devcodec/common.h>

#include <compare>
#include <ctime>
#include <string>

namespace devcodec {

// How many numbers, from the year on, a record of the DateTime family begins with.
template <class Record>
inline constexpr std::size_t calendarNumbers = 0;
template <>
inline constexpr std::size_t calendarNumbers<DateTime> = 6;
template <>
inline constexpr std::size_t calendarNumbers<DateTimeUtc> = 7;
template <>
inline constexpr std::size_t calendarNumbers<DateTimeUtc64> = 7;

template <class Record, std::size_t count>
concept TimeOf = count <= calendarNumbers<Record> || RecordOf<Record, std::int32_t, count>;

// True when the text gives every number. The numbers before a mismatch are stored, the others stay as they
// were; nothing is checked against the calendar. A value that is not a text changes nothing. The text may
// also be given as it is, without its JSON value.
template <std::size_t count>
struct TimeReader {
    using Numbers = std::int32_t[count];
    std::string_view pattern;

    template <TimeOf<count> Record>
    bool operator()(std::string_view text, Record& record) const noexcept {
        Numbers numbers;
        std::memcpy(numbers, &record, sizeof numbers);
        const bool all = scan(text, pattern, numbers);
        std::memcpy(&record, numbers, sizeof numbers);
        return all;
    }
    template <TimeOf<count> Record>
    bool operator()(json::Value text, Record& record) const noexcept {
        return (*this)(text.str(), record);
    }
};

template <std::size_t count>
struct TimeWriter {
    using Numbers = std::int32_t[count];
    std::string_view pattern;

    template <TimeOf<count> Record>
    bool operator()(json::Builder text, const Record& record) const {
        Numbers numbers;
        std::memcpy(numbers, &record, sizeof numbers);
        char buffer[128];
        text = print(buffer, pattern, numbers);
        return true;
    }
};

// DateTime
inline constexpr TimeReader<6> ParseTimeText{"%04d-%02d-%02d %02d:%02d:%02d"};
inline constexpr TimeWriter<6> PacketTimeText{ParseTimeText.pattern};
inline constexpr TimeReader<6> ParseCompactTimeText{"%04d%02d%02d %02d%02d%02d"};
inline constexpr TimeWriter<6> PacketCompactTimeText{ParseCompactTimeText.pattern};
inline constexpr TimeReader<6> ParseIsoTimeText{"%04d-%02d-%02dT%02d:%02d:%02dZ"};
inline constexpr TimeWriter<6> PacketIsoTimeText{ParseIsoTimeText.pattern};
inline constexpr TimeReader<6> ParseSlashedTimeText{"%04d/%02d/%02d %02d:%02d:%02d"};
inline constexpr TimeWriter<6> PacketDashedTimeText{"%04d-%02d-%02d-%02d-%02d-%02d"};

// The first seven numbers of a DateTimeUtc; 5 milliseconds are written as ".5".
inline constexpr TimeReader<7> ParseTimeTextMs{"%04d-%02d-%02d %02d:%02d:%02d.%d"};
inline constexpr TimeWriter<7> PacketTimeTextMs{ParseTimeTextMs.pattern};

// Year, month, day
inline constexpr TimeReader<3> ParseDateText{"%04d-%02d-%02d"};
inline constexpr TimeWriter<3> PacketDateText{ParseDateText.pattern};

// Hour, minute, second; a range is two of them.
inline constexpr TimeReader<3> ParseTimeOfDayText{"%02d:%02d:%02d"};
inline constexpr TimeWriter<3> PacketTimeOfDayText{ParseTimeOfDayText.pattern};
inline constexpr TimeReader<6> ParseTimeRangeText{"%02d:%02d:%02d-%02d:%02d:%02d"};
inline constexpr TimeWriter<6> PacketTimeRangeText{ParseTimeRangeText.pattern};

// TimeSection
inline constexpr TimeReader<7> ParseTimeSectionText{"%d %02d:%02d:%02d-%02d:%02d:%02d"};
inline constexpr TimeWriter<7> PacketTimeSection{ParseTimeSectionText.pattern};

// The same behind a dwSize: TimeSectionEx, TimeRecord.
inline constexpr Sized ParseTimeSectionEx{ParseTimeSectionText};
inline constexpr Sized PacketTimeSectionEx{PacketTimeSection};
inline constexpr Sized ParseTimeRecord{ParseTimeText};
inline constexpr Sized FormatTimeRecord{PacketTimeText};

// One word: second in its lowest 6 bits, then minute (6), hour (5), day (5), month (4) and year (6), counted
// from 2000. Its text holds the year as the word does, "26-05-06 07:08:09"; one without six numbers changes
// nothing.
std::uint32_t PackDateTimeWord(const DateTime& time) noexcept;
DateTime UnpackDateTimeWord(std::uint32_t packed) noexcept; // hour 24 becomes 23:59:59
bool PacketPackedTimeText(json::Builder text, std::uint32_t packed);
bool ParsePackedTimeText(std::string_view text, std::uint32_t& packed) noexcept;

// "8:0:0-17:30:0" into the last six of seven bytes. A text without six numbers changes nothing.
bool ParseSectionTimeText(std::string_view text, std::uint8_t (&section)[7]) noexcept;

// "2026-5-6 7:8:9"
std::string FormatDateTimeNoPad(const DateTime& time);

// "StartTime", "StopTime" and "Enable"; a missing member leaves its field as it was.
void ParseAbsoluteTime(json::Value item, AbsoluteTime& time) noexcept;
void PacketAbsoluteTime(json::Builder item, const AbsoluteTime& time);

// A number of seconds with a fraction, into the first seven numbers of a DateTimeUtc.
bool ParseRealSecondsTime(json::Value seconds, DateTimeUtc& time) noexcept;

// A date with "-", a time with ":", or both, whatever stands between and behind them: "2026-05-06T07:08:09Z".
// What is missing is 0.
void SplitDateTimeText(std::string_view text, DateTime& time) noexcept;
void SplitDateTimeText(std::string_view text, DateTimeUtc& time) noexcept; // its first six numbers

// Seconds since 1970 to the UTC calendar. They are taken in 64 bits, so that the unsigned 32 bits of devices
// last until 2106; a negative number gives year 1899, month 0 and 0xFFFFFFFF in the other calendar fields.
std::tm UtcSecondsToTm(std::int64_t seconds) noexcept;
DateTime MakeDateTime(std::int64_t seconds) noexcept;
DateTimeUtc MakeDateTimeUtc(std::int64_t seconds) noexcept;
DateTimeUtc64 MakeDateTimeUtc64(std::int64_t seconds) noexcept;

// The same from a device's number, cut to 32 bits without a sign, or to 64 for the record that holds them.
// Gives false, and leaves the record alone, when there is none.
bool ParseUtcSeconds(json::Value seconds, DateTime& time) noexcept;
bool ParseUtcSeconds(json::Value seconds, DateTimeUtc& time) noexcept;
bool ParseUtcSeconds(json::Value seconds, DateTimeUtc64& time) noexcept;
// For the few times that may be negative: cut to 32 bits, and 2106 is the end all the same.
std::int64_t SignedUtcSeconds(json::Value seconds) noexcept;

// And back, from a local time or from UTC; fields past their range carry over (month 13 is the next January).
// Times before 1970 give 0, and those that don't fit 31 bits give 0 in the 32-bit forms.
std::int64_t DateTimeToSeconds64(const DateTime& local) noexcept;
std::int64_t DateTimeToSeconds64(const DateTimeUtc64& local) noexcept;
std::uint32_t DateTimeToSeconds(const DateTime& local) noexcept;
std::int32_t DateTimeToUtcSeconds(const DateTime& utc) noexcept;

// CompareTimes(a, b) < 0: a is earlier. Nothing is checked against the calendar.
std::strong_ordering CompareTimes(const DateTime& a, const DateTime& b) noexcept;

// Both ends of a range have a date.
bool IsTimeRangeSet(const DateTime& begin, const DateTime& end) noexcept;

DateTime AddSecondsToDateTime(const DateTime& time, std::uint32_t seconds) noexcept;

// From the first time to the second, which are both local or both UTC.
std::int64_t LocalSecondsBetween(const DateTime& from, const DateTime& to) noexcept;
std::int64_t UtcSecondsBetween(const DateTime& from, const DateTime& to) noexcept;

// The local time now, to the millisecond, and the seconds since a local "2026-05-06 07:08:09".
DateTimeUtc GetLocalDateTime() noexcept;
std::int64_t SecondsSinceTimeText(std::string_view text) noexcept;

} // namespace devcodec
