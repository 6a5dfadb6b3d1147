/*
 * Writes a task's rules as a JSON list. Each entry gets the shared members, then Config from the
 * rule's virtual write(), and in a planned task also name, switch and schedule. The type's name is
 * looked up from code(), so a rule needs no name of its own.
 */
#include "protocol/request/task_rule/rule.h"

#include "protocol/names/event_names.h"
#include "protocol/request/task_rule/members.h"

namespace devcodec {

std::string_view TaskRule::typeName() const noexcept { return GetEventNameByCode(code()); }

void PacketTaskRules(json::Builder list, const TaskRules& rules, TaskState state) {
    for (const auto& rule : rules) {
        // Skipped before append(), so a null rule leaves no gap in the list.
        if (!rule) continue;
        const Writer io(list.append());
        io.word("Class", rule->scene, AnalyseClassNames);
        io.json["Type"] = rule->typeName();
        io.texts("ObjectTypes", rule->objectTypes);
        rule->write(Writer(io.json["Config"]));
        if (state == TaskState::running) continue;

        io.text("Name", rule->name);
        io.flag("Enable", rule->enable);
        for (std::size_t day = 0; rule->schedule && day < rule->schedule->size(); ++day) {
            const json::Builder sections = io.json["EventHandler"]["TimeSection"][day];
            // Makes a day without sections an empty array, so the later days keep their index.
            sections.makeArray();
            PacketTimeSectionGroup(sections, (*rule->schedule)[day]);
        }
    }
}

void PacketTaskModule(json::Builder module, const TaskModule& record) {
    const Writer io(module);
    io.as("SizeFilter", record.sizeFilter, ruleSizeFilter);
    rules::excludeRegions(io, record.excludeRegion);
}

} // namespace devcodec
