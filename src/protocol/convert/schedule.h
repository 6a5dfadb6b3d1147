// Schedules: a day is a list of section texts, a table has one such list for each day.
//
//     ParseTimeSectionTable(handler["TimeSection"], r.stuTimeSection);   // TimeSection[7][6], [7][10], ...
//
// A field takes as many days and sections as it holds. Days that aren't sent stay as they were.
// A text that cannot be read leaves its own section zero and makes the result false.
#pragma once

#include "protocol/convert/time.h"
#include "utils/json/document.h"

#include <devcodec/common.h>

#include <span>

namespace devcodec {

bool ParseTimeSectionGroup(json::Value texts, std::span<TimeSection> sections) noexcept;
bool PacketTimeSectionGroup(json::Builder texts, std::span<const TimeSection> sections);

// The same for records that hold more than their section, which is stuSection; nothing else is touched.
bool ParseTimeSectionInGroup(json::Value text, TimeSection& section) noexcept;
template <class Record, std::size_t count>
requires requires(Record r) { r.stuSection; }
bool ParseTimeSectionGroup(json::Value texts, Record (&records)[count]) noexcept {
    bool all = true;
    for (int i = 0; i < texts.size(count); ++i)
        if (!ParseTimeSectionInGroup(texts[i], records[i].stuSection)) all = false;
    return all;
}
template <class Record, std::size_t count>
requires requires(Record r) { r.stuSection; }
bool PacketTimeSectionGroup(json::Builder texts, const Record (&records)[count]) {
    for (std::size_t i = 0; i < count; ++i) PacketTimeSection(texts[i], records[i].stuSection);
    return true;
}

// Also false when there is no table at all.
template <std::size_t days, std::size_t sections>
bool ParseTimeSectionTable(json::Value rows, TimeSection (&table)[days][sections]) noexcept {
    bool all = rows.isArray() && rows.size() > 0;
    for (int day = 0; day < rows.size(days); ++day)
        if (!ParseTimeSectionGroup(rows[day], table[day])) all = false;
    return all;
}

template <std::size_t days, std::size_t sections>
bool PacketTimeSectionTable(json::Builder rows, const TimeSection (&table)[days][sections]) {
    for (std::size_t day = 0; day < days; ++day) PacketTimeSectionGroup(rows[day], table[day]);
    return true;
}

// The schedule is cleared first. Fewer than seven days are read as well, but give false.
bool ParseWeekSchedule(json::Value rows, WeekSchedule& schedule) noexcept;
bool PacketWeekSchedule(json::Builder rows, const WeekSchedule& schedule);

} // namespace devcodec
