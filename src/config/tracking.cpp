// Scenes that a camera tracks persons in.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"
#include "protocol/convert/members.h"

#include <devcodec/config/tracking.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<IntelliTrackSceneInfo> = versions::intelliTrackScene;

namespace config {

namespace {

constexpr std::string_view trackModeNames[] = {"", "InDoor", "OutDoor", "Classroom"};
constexpr std::string_view priorModeNames[] = {"", "Detect", "Switch"};
constexpr std::string_view directionNames[] = {
    "", "Approach", "Leave", "Both", "EastToWest", "WestToEast", "SouthToNorth", "NorthToSouth", "Other"};
constexpr Wording orNothing{.empty = Empty::left};

constexpr auto tourPoint = [](auto& io, auto& r) {
    io.num("PresetID", r.nPresetID);
    io.num("Duration", r.nDuration);
};
constexpr auto singleScene = [](auto& io, auto& r) {
    io.num("AlarmDelay", r.nAlarmDelay);
    io.num("PresetID", r.nPresetID);
};
constexpr auto multiScene = [](auto& io, auto& r) {
    io.num("AlarmDelay", r.nAlarmDelay);
    io.word("PriorMode", r.emPriorMode, priorModeNames, orNothing);
    io.list("TourPath", r.stuTourPath, r.nTourPathNum, tourPoint, Empty::written);
};
constexpr auto fullScene = [](auto& io, auto& r) {
    singleScene(io, r);
    io.num("Duration", r.nDuration);
};
constexpr auto positionLimit = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Type", r.nType);
    io.num("Top", r.nTop);
    io.num("Bottom", r.nBottom);
    io.num("Left", r.nLeft);
    io.num("Right", r.nRight);
};
constexpr auto sceneItem = [](auto& io, auto& r) {
    io.word("Direction", r.emDirection, directionNames, orNothing);
    io.num("PresetID", r.nPresetID);
    io.text("Name", r.szName);
    io.num("Duration", r.nDuration);
    io.num("MaxZoom", r.dbMaxZoom);
    io.object("PositionLimit", r.stuPositionLimit, positionLimit);
    io.num("Regression", r.nRegression);
};
constexpr auto trackScene = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Type", r.nType);
    io.num("MaxZoom", r.dbMaxZoom);
    io.num("CameraHeight", r.dbCameraHeight);
    io.num("IdleDelay", r.nIdleDelay);
    io.word("TrackMode", r.emTrackMode, trackModeNames, orNothing);
    io.text("Category", r.szCategory);
    io.object("SingleScene", r.stuSingleScene, singleScene);
    io.object("MultiScene", r.stuMultiScene, multiScene);
    io.object("FullScene", r.stuFullScene, fullScene);
    io.list("Scene", r.stuScene, r.nSceneNum, sceneItem, Empty::written);
};

constexpr Configuration rows[] = {
    {"IntelliTrackScene",
     codec<IntelliTrackSceneInfo>(trackScene),
     {.result = Result::notFalse, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family trackingTables = {rows};

} // namespace config

} // namespace devcodec
