// Rules about rivers and other waters.

#include "config/rule/members.h"

#include <devcodec/rule/water.h>

namespace devcodec::config {

namespace {

constexpr auto floatingObject = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("AlarmThreshold", r.fAlarmThreshold);
    io.num("AlarmInterval", r.nAlarmInterval);
    io.flag("DataUpload", r.bDataUpload);
    io.num("UpdateInterval", r.nUpdateInterval);
};

constexpr auto waterLevel = [](auto& io, auto& r) {
    io.points("BaseLine", r.stuBaseLine, r.nBaseLineNum);
    io.num("BaseLevel", r.fBaseLevel);
    io.num("HighLevel", r.fHighLevel);
    io.num("LowLevel", r.fLowLevel);
    io.num("AlarmInterval", r.nAlarmInterval);
    io.flag("DataUpload", r.bDataUpload, Flag::one);
    io.num("UploadInterval", r.nUploadInterval);
};

const RuleType rows[] = {
    {"FloatingObjectDetection", body<FloatingObjectDetectionRuleInfo>(floatingObject)},
    {"WaterLevelDetection", body<WaterLevelDetectionRuleInfo>(waterLevel)},
};

} // namespace

extern const RuleFamily waterRules = {rows};

} // namespace devcodec::config
