#include "protocol/convert/time.h"

#include <algorithm>
#include <tuple>

namespace devcodec {
namespace {

template <class Record>
Record calendarRecord(const std::tm& calendar) noexcept {
    Record record{};
    record.year = static_cast<std::uint32_t>(calendar.tm_year) + 1900;
    record.month = static_cast<std::uint32_t>(calendar.tm_mon) + 1;
    record.day = static_cast<std::uint32_t>(calendar.tm_mday);
    record.hour = static_cast<std::uint32_t>(calendar.tm_hour);
    record.minute = static_cast<std::uint32_t>(calendar.tm_min);
    record.second = static_cast<std::uint32_t>(calendar.tm_sec);
    return record;
}

std::tm calendarOf(const DateTime& time) noexcept {
    std::tm calendar{};
    calendar.tm_year = static_cast<int>(time.year - 1900);
    calendar.tm_mon = static_cast<int>(time.month - 1);
    calendar.tm_mday = static_cast<int>(time.day);
    calendar.tm_hour = static_cast<int>(time.hour);
    calendar.tm_min = static_cast<int>(time.minute);
    calendar.tm_sec = static_cast<int>(time.second);
    return calendar;
}

// The numbers as they stand in the word.
DateTime packedFields(std::uint32_t packed) noexcept {
    return {packed >> 26,        packed >> 22 & 0x0F, packed >> 17 & 0x1F,
            packed >> 12 & 0x1F, packed >> 6 & 0x3F,  packed & 0x3F};
}

constexpr TimeReader<6> anyDigits{"%d-%d-%d %d:%d:%d"};

std::int32_t in31Bits(std::int64_t seconds) noexcept {
    return seconds >= 0 && seconds <= INT32_MAX ? static_cast<std::int32_t>(seconds) : 0;
}

// Of a UTC time, also before 1970.
std::int64_t utcSeconds(const DateTime& utc) noexcept {
    std::tm calendar = calendarOf(utc);
    return timegm(&calendar);
}

std::timespec clockTime() noexcept { // std::time may still tell the second before
    std::timespec now{};
    std::timespec_get(&now, TIME_UTC);
    return now;
}

} // namespace

std::uint32_t PackDateTimeWord(const DateTime& time) noexcept {
    return (time.year - 2000) << 26 | (time.month & 0x0F) << 22 | (time.day & 0x1F) << 17 |
           (time.hour & 0x1F) << 12 | (time.minute & 0x3F) << 6 | (time.second & 0x3F);
}

DateTime UnpackDateTimeWord(std::uint32_t packed) noexcept {
    DateTime time = packedFields(packed);
    time.year += 2000;
    if (time.hour == 24) time.hour = 23, time.minute = time.second = 59;
    return time;
}

bool PacketPackedTimeText(json::Builder text, std::uint32_t packed) {
    return TimeWriter<6>{"%d-%02d-%02d %02d:%02d:%02d"}(text, packedFields(packed));
}

bool ParsePackedTimeText(std::string_view text, std::uint32_t& packed) noexcept {
    DateTime time{};
    if (!anyDigits(text, time)) return false;
    time.year += 2000;
    packed = PackDateTimeWord(time);
    return true;
}

bool ParseSectionTimeText(std::string_view text, std::uint8_t (&section)[7]) noexcept {
    std::int32_t numbers[6] = {};
    if (!TimeReader<6>{"%d:%d:%d-%d:%d:%d"}(text, numbers)) return false;
    std::transform(numbers, numbers + 6, section + 1,
                   [](auto number) { return static_cast<std::uint8_t>(number); });
    return true;
}

std::string FormatDateTimeNoPad(const DateTime& time) {
    std::int32_t numbers[6];
    std::memcpy(numbers, &time, sizeof numbers);
    char buffer[128];
    return std::string(print(buffer, anyDigits.pattern, numbers));
}

void ParseAbsoluteTime(json::Value item, AbsoluteTime& time) noexcept {
    ParseTimeText(item["StartTime"], time.stuStartTime);
    ParseTimeText(item["StopTime"], time.stuStopTime);
    if (const json::Value enable = item["Enable"]; enable.present()) time.bEnable = enable.flag();
}

void PacketAbsoluteTime(json::Builder item, const AbsoluteTime& time) {
    PacketTimeText(item["StartTime"], time.stuStartTime);
    PacketTimeText(item["StopTime"], time.stuStopTime);
    item["Enable"] = time.bEnable != 0;
}

bool ParseRealSecondsTime(json::Value seconds, DateTimeUtc& time) noexcept {
    const std::int64_t whole = seconds.i64();
    const double milliseconds = (seconds.real() - static_cast<double>(whole)) * 1000;
    const auto calendar = calendarRecord<DateTime>(whole < 0 ? std::tm{} : UtcSecondsToTm(whole));
    std::memcpy(&time, &calendar, sizeof calendar);
    const bool inside = milliseconds > 0 && milliseconds < 1000; // a real lies just below half of all of them
    time.millisecond =
        inside ? std::min<std::uint32_t>(static_cast<std::uint32_t>(milliseconds + 0.5), 999) : 0;
    return true;
}

void SplitDateTimeText(std::string_view text, DateTime& time) noexcept {
    std::size_t timeStarts = std::min(text.find(':'), text.size());
    if (timeStarts < text.size())
        while (timeStarts > 0 && text[timeStarts - 1] >= '0' && text[timeStarts - 1] <= '9') --timeStarts;
    time = {};
    scan(text.substr(0, timeStarts), "%d-%d-%d", time.year, time.month, time.day);
    scan(text.substr(timeStarts), "%d:%d:%d", time.hour, time.minute, time.second);
}

void SplitDateTimeText(std::string_view text, DateTimeUtc& time) noexcept {
    DateTime calendar;
    SplitDateTimeText(text, calendar);
    std::memcpy(&time, &calendar, sizeof calendar);
}

std::tm UtcSecondsToTm(std::int64_t seconds) noexcept {
    std::tm calendar{};
    const std::time_t time = seconds;
    if (seconds < 0 || !gmtime_r(&time, &calendar)) {
        calendar.tm_year = calendar.tm_mon = calendar.tm_mday = -1;
        calendar.tm_hour = calendar.tm_min = calendar.tm_sec = -1;
        calendar.tm_wday = calendar.tm_yday = calendar.tm_isdst = -1;
    }
    return calendar;
}

DateTime MakeDateTime(std::int64_t seconds) noexcept {
    return calendarRecord<DateTime>(UtcSecondsToTm(seconds));
}

DateTimeUtc MakeDateTimeUtc(std::int64_t seconds) noexcept {
    auto time = calendarRecord<DateTimeUtc>(UtcSecondsToTm(seconds));
    time.utc = static_cast<std::uint32_t>(seconds);
    return time;
}

DateTimeUtc64 MakeDateTimeUtc64(std::int64_t seconds) noexcept {
    auto time = calendarRecord<DateTimeUtc64>(UtcSecondsToTm(seconds));
    time.utc = seconds;
    return time;
}

bool ParseUtcSeconds(json::Value seconds, DateTime& time) noexcept {
    if (seconds.present()) time = MakeDateTime(seconds.u32());
    return seconds.present();
}

bool ParseUtcSeconds(json::Value seconds, DateTimeUtc& time) noexcept {
    if (seconds.present()) time = MakeDateTimeUtc(seconds.u32());
    return seconds.present();
}

bool ParseUtcSeconds(json::Value seconds, DateTimeUtc64& time) noexcept {
    if (seconds.present()) time = MakeDateTimeUtc64(seconds.i64());
    return seconds.present();
}

std::int64_t SignedUtcSeconds(json::Value seconds) noexcept {
    return seconds.real() < 0 ? seconds.i32() : std::int64_t{seconds.u32()};
}

std::int64_t DateTimeToSeconds64(const DateTime& local) noexcept {
    std::tm calendar = calendarOf(local);
    calendar.tm_isdst = -1; // the zone's own rules decide
    return std::max<std::int64_t>(std::mktime(&calendar), 0);
}

std::int64_t DateTimeToSeconds64(const DateTimeUtc64& local) noexcept {
    return DateTimeToSeconds64(
        DateTime{local.year, local.month, local.day, local.hour, local.minute, local.second});
}

std::uint32_t DateTimeToSeconds(const DateTime& local) noexcept {
    return static_cast<std::uint32_t>(in31Bits(DateTimeToSeconds64(local)));
}

std::int32_t DateTimeToUtcSeconds(const DateTime& utc) noexcept { return in31Bits(utcSeconds(utc)); }

std::strong_ordering CompareTimes(const DateTime& a, const DateTime& b) noexcept {
    return std::tie(a.year, a.month, a.day, a.hour, a.minute, a.second) <=>
           std::tie(b.year, b.month, b.day, b.hour, b.minute, b.second);
}

bool IsTimeRangeSet(const DateTime& begin, const DateTime& end) noexcept {
    return begin.year && begin.month && begin.day && end.year && end.month && end.day;
}

DateTime AddSecondsToDateTime(const DateTime& time, std::uint32_t seconds) noexcept {
    const std::time_t sum = utcSeconds(time) + std::int64_t{seconds};
    std::tm calendar{};
    gmtime_r(&sum, &calendar);
    return calendarRecord<DateTime>(calendar);
}

std::int64_t LocalSecondsBetween(const DateTime& from, const DateTime& to) noexcept {
    return DateTimeToSeconds64(to) - DateTimeToSeconds64(from);
}

std::int64_t UtcSecondsBetween(const DateTime& from, const DateTime& to) noexcept {
    return utcSeconds(to) - utcSeconds(from);
}

DateTimeUtc GetLocalDateTime() noexcept {
    const std::timespec now = clockTime();
    std::tm calendar{};
    localtime_r(&now.tv_sec, &calendar);
    auto time = calendarRecord<DateTimeUtc>(calendar);
    time.millisecond = static_cast<std::uint32_t>(now.tv_nsec / 1'000'000);
    return time;
}

std::int64_t SecondsSinceTimeText(std::string_view text) noexcept {
    DateTime time{};
    ParseTimeText(text, time);
    return clockTime().tv_sec - DateTimeToSeconds64(time);
}

} // namespace devcodec
