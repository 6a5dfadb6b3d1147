#include "protocol/convert/time.h"

#include <algorithm>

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

std::int32_t in31Bits(std::int64_t seconds) noexcept {
    return seconds >= 0 && seconds <= INT32_MAX ? static_cast<std::int32_t>(seconds) : 0;
}

} // namespace

bool PacketPackedTimeText(json::Builder text, std::uint32_t packed) {
    const std::uint32_t fields[] = {packed >> 26,        packed >> 22 & 0x0F, packed >> 17 & 0x1F,
                                    packed >> 12 & 0x1F, packed >> 6 & 0x3F,  packed & 0x3F};
    return TimeWriter<6>{"%d-%02d-%02d %02d:%02d:%02d"}(text, fields);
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
    time.millisecond = milliseconds > 0 && milliseconds < 1000 ? static_cast<std::uint32_t>(milliseconds) : 0;
    return true;
}

void SplitDateTimeText(std::string_view text, DateTimeUtc& time) noexcept {
    const std::size_t space = text.rfind(' ');
    const bool onlyTime = space == text.npos && text.find(':') != text.npos;
    const std::string_view date = onlyTime ? std::string_view() : text.substr(0, space);
    time.year = time.month = time.day = time.hour = time.minute = time.second = 0;
    scan(date, "%d-%d-%d", time.year, time.month, time.day);
    scan(text.substr(date.size()), "%d:%d:%d", time.hour, time.minute, time.second);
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

std::int32_t DateTimeToUtcSeconds(const DateTime& utc) noexcept {
    std::tm calendar = calendarOf(utc);
    return in31Bits(timegm(&calendar));
}

} // namespace devcodec
