// The pictures that a device takes of events.

#include "config/configuration.h"
#include "protocol/names/event_names.h"

#include <devcodec/config/event_snapshot.h>

namespace devcodec::config {

namespace {

constexpr auto mosaic = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("PicCompressRate", r.PicCompressRate);
    io.flag("UploadNormalSnap", r.UploadNormalSnap);
};

// Rules go by the names of their events, and those whose events have none by their own.
constexpr Both ruleType{[](json::Value name, std::uint32_t& code) {
                            code = GetEventCodeByName(name.str());
                            if (code == 0) code = GetRuleTypeByName(name.str());
                        },
                        [](json::Builder name, std::uint32_t code) {
                            const std::string_view event = GetEventFilterName(code);
                            name = event == "All" ? GetEventNameByCode(code) : event;
                        }};

constexpr std::string_view snapShotTypeNames[] = {"", "Near", "Far"};
constexpr auto snapShotType = [](auto& io, auto& type) { io.word(self, type, snapShotTypeNames); };

constexpr auto snapShotRule = [](auto& io, auto& r) {
    io.as("RuleType", r.RuleType, ruleType);
    io.num("RepeatInterval", r.RepeatInterval);
    io.list("SnapShotType", r.SnapShotType, snapShotType);
    io.nums("SingleInterval", r.SingleInterval);
};
constexpr auto preset = [](auto& io, auto& r) {
    io.num("PresetID", r.PresetID);
    io.list("SnapShotWithRule", r.Rules, r.RuleCount, snapShotRule);
};
constexpr auto presets = [](auto& io, auto& r) { io.list(self, r.Presets, r.PresetCount, preset); };

constexpr auto fireWarning = [](auto& io, auto& r) {
    io.flag("VisualOverviewEnable", r.VisualOverviewEnable);
    io.flag("VisualDetailEnable", r.VisualDetailEnable);
    io.num("ThermoSnapTimes", r.ThermoSnapTimes);
};

constexpr Configuration rows[] = {
    {"TrafficSnapMosaic", codec<TrafficSnapMosaicConfig>(mosaic), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"SceneSnapShotWithRule", codec<SceneSnapShotWithRuleConfig>(presets), tableOf(anArray),
     rootOf(Root::one)},
    {"FireWarningExt", codec<FireWarningExtConfig>(fireWarning), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family eventSnapshotTables = {rows};

} // namespace devcodec::config
