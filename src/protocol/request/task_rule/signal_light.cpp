/*
 * Writes the rules for lights along their inheritance, each level calling the write() of its base
 * and then adding its own member, except for SignalLightSkewDetection, which writes everything
 * itself.
 */
#include "protocol/request/task_rule/signal_light.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

void DarkLight::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("AlarmInterval", alarmInterval);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
}

void FaultyLight::write(const Writer& io) const {
    // The qualified name matters: a plain write(io) is a virtual call and would end up here again.
    DarkLight::write(io);
    io.num("AnomalySecond", anomalySecond);
}

void SignalLightOffDetection::write(const Writer& io) const {
    FaultyLight::write(io);
    io.text("LightColor", lightColor, Empty::left);
}

void SignalLightSkewDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("MinDuration", minDuration);
    io.num("AlarmInterval", alarmInterval);
    io.num("AnomalySecond", anomalySecond);
    // Null says that there is no filter; DarkLight leaves that case to io.as.
    sizeFilterOrNull(io, sizeFilter);
}

} // namespace devcodec::rules
