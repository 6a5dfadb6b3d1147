#include "protocol/convert/schedule.h"

#include <algorithm>

namespace devcodec {

bool ParseTimeSectionInGroup(json::Value text, TimeSection& section) noexcept {
    // Unlike a section on its own, one in a list may have more than two digits.
    constexpr TimeReader<7> readSection{"%d %d:%d:%d-%d:%d:%d"};
    if (readSection(text, section)) return true;
    section = {};
    return false;
}

bool ParseTimeSectionGroup(json::Value texts, std::span<TimeSection> sections) noexcept {
    bool all = true;
    const int count = texts.size(sections.size());
    for (int i = 0; i < count; ++i)
        if (!ParseTimeSectionInGroup(texts[i], sections[static_cast<std::size_t>(i)])) all = false;
    // What was deleted on the device doesn't come back from a table that was used before.
    if (texts.present() && texts.isArray())
        std::ranges::fill(sections.subspan(static_cast<std::size_t>(count)), TimeSection{});
    return all;
}

bool PacketTimeSectionGroup(json::Builder texts, std::span<const TimeSection> sections) {
    for (std::size_t i = 0; i < sections.size(); ++i) PacketTimeSection(texts[i], sections[i]);
    return !sections.empty();
}

bool ParseWeekSchedule(json::Value rows, WeekSchedule& schedule) noexcept {
    schedule = {};
    const bool all = ParseTimeSectionTable(rows, schedule.sections);
    schedule.bEightRows = rows.isArray() && rows.size() >= 8;
    return all && rows.size() >= 7;
}

bool PacketWeekSchedule(json::Builder rows, const WeekSchedule& schedule) {
    const int days = schedule.bEightRows ? 8 : 7;
    for (int day = 0; day < days; ++day) PacketTimeSectionGroup(rows[day], schedule.sections[day]);
    return true;
}

} // namespace devcodec
