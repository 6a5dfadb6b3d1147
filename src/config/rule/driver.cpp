// Rules of cameras in vehicles: what happens on the road ahead, and what the driver does.

#include "config/rule/members.h"

#include <devcodec/rule/driver.h>

namespace devcodec::config {

namespace {

// What all warnings share. A record has fields for some of it.
constexpr auto warning = [](auto& io, auto& r) {
    // The one member that isn't tested for, so a record handed to warning must have bEnable.
    io.flag("Enable", r.bEnable, Flag::one);
    // These tests are settled at compile time for each record type. A record without the field
    // gets no code for that member, so it is neither read nor written. Giving a record a field of
    // one of these names is enough to have it carried.
    if constexpr (requires { r.bVoiceBroadcastEnable; })
        io.flag("VoiceBroadcastEnable", r.bVoiceBroadcastEnable, Flag::one);
    if constexpr (requires { r.nSensitivity; }) io.num("Sensitivity", r.nSensitivity);
    // Some records keep the sensitivity as a whole number and others as a fraction, under one
    // member name. A record should have only one of the two fields, or the member would be handled
    // twice.
    if constexpr (requires { r.fSensitivity; }) io.num("Sensitivity", r.fSensitivity);
    if constexpr (requires { r.nAlarmInterval; }) io.num("AlarmInterval", r.nAlarmInterval);
    if constexpr (requires { r.nAlarmSpeed; }) io.num("AlarmSpeed", r.nAlarmSpeed);
    if constexpr (requires { r.nAlarmReportSpeed; }) io.num("AlarmReportSpeed", r.nAlarmReportSpeed);
};

// The pattern for the warnings that follow: the shared members first, then the times of this one,
// all in the same JSON object.
constexpr auto fatigue = [](auto& io, auto& r) {
    warning(io, r);
    io.num("EyesClosedTime", r.nEyesClosedTime);
    io.num("YawningTime", r.nYawningTime);
};

constexpr auto distraction = [](auto& io, auto& r) {
    warning(io, r);
    io.num("BowDownTime", r.nBowDownTime);
    io.num("GlanceRightAndLeftTime", r.nGlanceRightAndLeftTime);
};

// Adds a single time, as do the lambdas down to noBelt. They stay apart because both the member
// and the field have a different name in each.
constexpr auto calling = [](auto& io, auto& r) {
    warning(io, r);
    io.num("CallingTime", r.nCallingTime);
};

constexpr auto leaving = [](auto& io, auto& r) {
    warning(io, r);
    io.num("LeaveTime", r.nLeaveTime);
};

constexpr auto infraredBlocking = [](auto& io, auto& r) {
    warning(io, r);
    io.num("InfraredBlockingTime", r.nInfraredBlockingTime);
};

constexpr auto smoking = [](auto& io, auto& r) {
    warning(io, r);
    io.num("SmokingTime", r.nSmokingTime);
};

constexpr auto cameraOcclusion = [](auto& io, auto& r) {
    warning(io, r);
    io.num("CameraOcclusionTime", r.nCameraOcclusionTime);
};

constexpr auto noBelt = [](auto& io, auto& r) {
    warning(io, r);
    io.num("NobeltTime", r.nNobeltTime);
};

// Works on the rule's own record and not on that of a warning; three rules below call it with
// their r.
constexpr auto pictures = [](auto& io, auto& r) {
    io.num("PicNums", r.nPicNums);
    io.num("PicInterval", r.nPicInterval);
};

constexpr auto driveAssistant = [](auto& io, auto& r) {
    io.num("WorkMode", r.nWorkMode);
    // These warnings have no members of their own, so warning itself is passed for each. What they
    // carry then depends only on the fields of their records.
    io.object("PressLineCfg", r.stuPressLineCfg, warning);
    io.object("ForwardCollideCfg", r.stuForwardCollideCfg, warning);
    io.object("TooCloseCfg", r.stuTooCloseCfg, warning);
    io.object("PedestrianOnZebraCfg", r.stuPedestrianOnZebraCfg, warning);
    io.object("TrafficLightStateCfg", r.stuTrafficLightStateCfg, warning);
    io.object("FrontCarGoCfg", r.stuFrontCarGoCfg, warning);
    io.object("PedestrianOnZebraDiscourtesyCfg", r.stuPedestrianOnZebraDiscourtesyCfg, warning);
    io.object("SpeedLimitPlateCfg", r.stuSpeedLimitPlateCfg, warning);
    pictures(io, r);
};

constexpr auto driveAction = [](auto& io, auto& r) {
    // Sensitivity and AlarmSpeed here belong to the rule as a whole. A warning below may have
    // members of the same names, but in its own nested object, so they don't collide.
    io.num("Sensitivity", r.nSensitivity);
    io.num("WorkMode", r.nWorkMode);
    io.num("AlarmSpeed", r.nAlarmSpeed);
    io.num("GradeSpeed", r.nGradeSpeed);
    io.object("FatigueCfg", r.stuFatigueCfg, fatigue);
    io.object("DistractCfg", r.stuDistractCfg, distraction);
    io.object("CallingCfg", r.stuCallingCfg, calling);
    io.object("LeaveCfg", r.stuLeaveCfg, leaving);
    io.object("InfraredBlockingCfg", r.stuInfraredBlockingCfg, infraredBlocking);
    io.object("SmokingCfg", r.stuSmokingCfg, smoking);
    io.object("CameraOcclusionCfg", r.stuCameraOcclusionCfg, cameraOcclusion);
    // This and the next one have nothing beyond the shared members, so they need no lambda of
    // their own.
    io.object("IdentityAnomalyCfg", r.stuIdentityAnomalyCfg, warning);
    io.object("SubstitutionDrivingCfg", r.stuSubstitutionDrivingCfg, warning);
    io.object("NobeltCfg", r.stuNobeltCfg, noBelt);
    pictures(io, r);
};

// Has no nested warnings: speeds and picture settings are members of the rule directly, and the
// rest comes from usualNumbers.
constexpr auto handsOff = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("WorkMode", r.nWorkMode);
    // The string is the key in the JSON and has to stay letter for letter as it is, here and in
    // blindSpot.
    io.num("Postion", r.nPostion);
    io.num("AlarmSpeed", r.nAlarmSpeed);
    io.num("AlarmReportSpeed", r.nAlarmReportSpeed);
    pictures(io, r);
    // A single region without a count in the record, so it goes through as with region and not
    // through io.points.
    io.as("DetectRegion", r.stuDetectRegion, region);
};

// An entry in the JSON is an object with the one member Line, while the entry in the record is the
// points themselves; hence r is passed whole.
constexpr auto alarmLine = [](auto& io, auto& r) { io.as("Line", r, region); };

constexpr auto blindSpot = [](auto& io, auto& r) {
    io.num("Sensitivity", r.nSensitivity);
    io.num("WorkMode", r.nWorkMode);
    io.num("Postion", r.nPostion);
    // Without lines the member is written as null, which is neither an empty list nor a missing
    // member.
    io.list("AlarmLines", r.stuAlarmLines, r.nAlarmLinesNum, alarmLine, Empty::null);
    io.as("DetectRegion", r.stuDetectRegion, region);
};

const RuleType rows[] = {
    {"DriveAssistant", body<DriveAssistantRuleInfo>(driveAssistant)},
    {"DriveActionAnalyse", body<DriveActionAnalyseRuleInfo>(driveAction)},
    {"HandsOffSteeringWheelDetection", body<HandsOffSteeringWheelDetectionRuleInfo>(handsOff)},
    {"BlindSpotDetection", body<BlindSpotDetectionRuleInfo>(blindSpot)},
};

} // namespace

// The word extern keeps the family visible to other source files, as a const is otherwise internal
// to its own. It stands below rows, since objects in one file are initialised from top to bottom.
extern const RuleFamily driverRules = {rows};

} // namespace devcodec::config
