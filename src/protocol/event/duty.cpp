// People at their posts: who leaves, sleeps, walks around or plays with a phone, and whether the work is
// done as it should be.

#include "protocol/event/blocks.h"

#include <devcodec/event/duty.h>

namespace devcodec {

namespace {

constexpr std::string_view triggerNames[] = {"",         "NoPerson", "Leave", "Static", "OutPersonLimit",
                                             "NoMoving", "OnTable"};

void fillLeave(EventContext& ctx, json::Value data, DEV_EVENT_LEAVE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emTriggerMode = TextToEnum(data["TriggerMode"], triggerNames);
    e.nState = data["State"];

    const json::Value project = data["ZUPK"], threshold = data["Threshold"];
    if (project.present() || threshold.present()) e.pstuZUPK = ctx.heap.make<ZUPKInfo>();
    if (!e.pstuZUPK) return;
    constexpr std::int32_t leavePost = 100;
    readProject(ctx, *e.pstuZUPK);
    e.pstuZUPK->nEventType = project.present() ? leavePost : 0;
    e.pstuZUPK->nCount = project["Counts"]["PersonNum"];
    e.pstuZUPK->nThreshold = threshold;
}

void fillSleep(EventContext& ctx, json::Value data, DEV_EVENT_SLEEP_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nRuleTypeNum = readList(data["RuleType"], e.szRuleType);
}

void readStep(json::Value step, NET_SOP_OBJECT_INFO& r) noexcept {
    r.nStepID = step["StepID"];
    step["StepName"].text(r.szStepName);
    step["ProcessName"].text(r.szProcessName);
    r.nProcessID = step["ProcessID"];
    ParseShortRect(step["BoundingBox"], r.stuBoundingBox);
    r.nSampleType = step["SampleType"];
}

void fillProcedure(EventContext& ctx, json::Value data, DEV_EVENT_SOP_BEHAVIOR_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nAlarmID = data["AlarmID"];
    e.nAlgID = data["AlgID"];
    data["AlgName"].text(e.szAlgName);
    e.nObjectNum = readList<readStep>(data["ObjectInfos"], ctx.heap, e.stuObjectInfos);
}

const EventRow rows[] = {
    event<fillLeave>("LeaveDetection"),
    event<fillSleep>("SleepDetect"),
    event<readUsual<DEV_EVENT_WALK_AROUND_DETECT_INFO>>("WalkAroundDetect"),
    event<readUsual<DEV_EVENT_PLAY_MOBILEPHONE_INFO>>("PlayMobilephone"),
    event<readUsual<NET_DEV_EVENT_WORK_CHECK_INFO>>("WorkCheck"),
    event<readUsual<NET_DEV_EVENT_PERSON_PECCANCY_INFO>>("PersonPeccancy"),
    event<fillProcedure>("SOPBehaviorDetect"),
};

} // namespace

extern const EventFamily duty = {rows};

} // namespace devcodec
