// Rules that guard a place such as a cash machine, and the camera and the microphone there.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/guard.h>

namespace devcodec::config {

namespace {

constexpr auto guardedRegion = [](auto& io, auto& r) { regionRule(io, r, Empty::left); };

constexpr auto tail = [](auto& io, auto& r) {
    guardedRegion(io, r);
    io.num("Distance", r.nDistance);
};

constexpr auto videoAbnormal = []<class Io>(Io& io, auto& r) {
    regionRule(io, r);
    codes(io, "DetectType", r.byDetectType, r.nDetectTypeNum, VideoAbnormalTypeNames);
    io.nums("Threshold", r.nThreshold, r.nThresholdNum);
    if constexpr (Io::reading) {
        // Each type has its threshold. That of a type which is passed over must not become the next one's.
        const json::Value types = io.json["DetectType"], thresholds = io.json["Threshold"];
        if (r.nDetectTypeNum == r.nThresholdNum || types.size() != thresholds.size()) return;
        r.nThresholdNum = 0;
        for (int i = 0; i < types.size(std::size(r.nThreshold)); ++i)
            if (TextToEnumNoCase(types[i], VideoAbnormalTypeNames, UnknownWord::pastEnd) <
                std::size(VideoAbnormalTypeNames))
                r.nThreshold[r.nThresholdNum++] = thresholds[i];
    }
};

constexpr auto audioAbnormal = [](auto& io, auto& r) {
    io.num("Decibel", r.nDecibel);
    io.num("Frequency", r.nFrequency);
    io.num("MinDuration", r.nMinDuration);
};

const RuleType rows[] = {
    {"PasteDetection", body<PasteDetectionRuleInfo>(guardedRegion)},
    {"Preservation", body<PreservationRuleInfo>(guardedRegion)},
    {"TailDetection", body<TailDetectionRuleInfo>(tail)},
    {"VideoAbnormalDetection", body<VideoAbnormalDetectionRuleInfo>(videoAbnormal)},
    {"AudioAbnormalDetection", body<AudioAbnormalDetectionRuleInfo>(audioAbnormal)},
};

} // namespace

extern const RuleFamily guardRules = {rows};

} // namespace devcodec::config
