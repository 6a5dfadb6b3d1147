#include "protocol/request/led_message.h"

namespace devcodec {

void PacketLedSchedule(json::Builder params, const LedSchedule& schedule) {
    params["index"] = schedule.index;
    for (const TimeSection& section : schedule.sections)
        if (section.enable > 0) PacketTimeSection(params["TimeSection"].append(), section);
}

bool ParseLedSections(json::Value params, std::vector<TimeSection>& sections) {
    sections.clear();
    const json::Value list = params["timeSection"];
    if (list.isNull() || !list.isArray()) return false;
    for (const json::Value text : list) {
        TimeSection section = {};
        if (!ParseTimeSectionText(text, section)) return false;
        sections.push_back(section);
    }
    return true;
}

void PacketLedAction(json::Builder params, std::int32_t action) {
    if (action >= 1 && action <= 9) params["action"] = action == 9 ? 255 : action - 1;
}

} // namespace devcodec
