// The rules of an analyse task: what a device looks for in the task's pictures.
//
//     const auto line = std::make_shared<rules::CrossLineDetection>();
//     line->scene = 1; // "Normal"
//     line->name = "Gate";
//     line->detectLine = {{0, 4000}, {8000, 4000}};
//     PacketTaskRules(task["Rules"], {line});
//
// Each type of rule is a class, which has the members of the rule's "Config" as fields. The classes lie by
// subject in the files beside this one:
//
//     struct ClimbDetection : RuleOf<"ClimbDetection"> {
//         std::vector<IntPoint> detectLine;
//
//         void write(const Writer& io) const override;
//     };
//
// Types with the same members share them: using SmokeDetection = RuleOf<"SmokeDetection", Burning>. members.h
// has what recurs where they are written.
#pragma once

#include "protocol/convert/rule_words.h"
#include "protocol/convert/size_filter.h"
#include "protocol/convert/words.h"
#include "protocol/convert/writer.h"
#include "protocol/names/event_code.h"

#include <devcodec/common.h>

#include <array>
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace devcodec {

struct TaskRule {
    virtual ~TaskRule() = default;

    std::int32_t scene = 0; // of AnalyseClassNames
    std::string name;
    std::optional<bool> enable;
    std::vector<std::string> objectTypes; // what it looks for; usually of ObjectTypeNames

    // When it is at work: the sections of each weekday, and of holidays.
    std::optional<std::array<std::vector<TimeSection>, 8>> schedule;

    virtual std::uint32_t code() const noexcept = 0; // of the events that it raises
    std::string_view typeName() const noexcept;

    virtual void write(const Writer& config) const = 0;
};

using TaskRules = std::vector<std::shared_ptr<const TaskRule>>;

// A running task takes other rules without their names, switches and schedules.
enum class TaskState { planned, running };

void PacketTaskRules(json::Builder list, const TaskRules& rules, TaskState state = TaskState::planned);

// What a task says about all its rules: how large objects must be, and where nothing is looked for.
struct TaskModule {
    RuleSizeFilter sizeFilter = {};
    std::vector<std::vector<IntPoint>> excludeRegion;
};
void PacketTaskModule(json::Builder module, const TaskModule& record);

namespace rules {

template <EventCode type, class Fields = TaskRule>
struct RuleOf : Fields {
    std::uint32_t code() const noexcept override { return type; }
};

} // namespace rules

} // namespace devcodec
