/*
 * Turns rules about things that linger, move or vanish into JSON settings. Each write() gets a
 * Writer that already stands at the place for them, such as Config in PacketTaskRules, and adds
 * its fields there; name, switch and schedule are left to the caller. Fields that hold numbers for
 * words are looked up in name tables on the way.
 */
#include "protocol/request/task_rule/movement.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

void LeftObject::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    // Two cases are kept apart: an empty list is sent as null, while a number without a word
    // leaves an empty place in the list, so that the entries after it don't shift.
    io.words("TriggerPosition", triggerPosition, {TriggerPositionNames, ifKnown}, Empty::null);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.num("Sensitivity", sensitivity);
}

void Staying::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.words("TriggerPosition", triggerPosition, {TriggerPositionNames, ifKnown}, Empty::null);
    io.num("TriggerTargetsNumber", triggerTargetsNumber);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("TrackDuration", trackDuration);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.text("RuleType", ruleType);
    io.word("DetectObject", detectObject, StayObjectNames);
    io.num("Sensitivity", sensitivity);
}

void MoveDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.words("TriggerPosition", triggerPosition, {TriggerPositionNames, ifKnown}, Empty::null);
    io.num("TriggerSpeed", triggerSpeed);
    io.num("Sensitivity", sensitivity);
    io.num("MinDuration", minDuration);
    io.num("TrackDuration", trackDuration);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    // Without ifKnown and Empty::null, unlike TriggerPosition above, so the Writer's defaults
    // decide about unknown numbers and an empty list.
    io.words("DetectType", detectType, MoveTypeNames);
}

void LeaveDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("Sensitivity", sensitivity);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.nums("PersonLimit", personLimit);
}

void ArticleDetection::write(const Writer& io) const {
    io.num("MinDuration", minDuration);
    io.points("DetectRegion", detectRegion);
    io.num("Sensitivity", sensitivity);
    io.words("Action", action, ArticleActionNames);
}

void ObjectPlacement::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    // Free texts, passed on without a table. They are separate from the objectTypes of TaskRule,
    // which PacketTaskRules writes outside Config.
    io.texts("ObjTypes", objTypes);
}

void ObjectChange::write(const Writer& io) const {
    io.num("MinDuration", minDuration);
    io.num("RepeatAlarmTime", repeatAlarmTime);
    io.num("Sensitivity", sensitivity);
    io.num({"DetectMode", detectMode}, detectMode);
    // The one type in this file that leaves out an empty region; the others send null.
    io.points("DetectRegion", detectRegion, Empty::left);
    io.words("FilterObjectList", filterObjectList, FilterObjectNames);
    io.flag("MovingTargetFilterEnable", movingTargetFilterEnable);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.num("AlgId", algId);
    io.text("AlgName", algName);
    io.num("AlarmId", alarmId);
}

} // namespace devcodec::rules
