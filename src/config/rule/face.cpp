// Rules that find faces and people, tell what they look like, and compare them with known ones.

#include "config/rule/members.h"
#include "protocol/convert/face_beautification.h"

#include <devcodec/rule/face.h>

#include <algorithm>

namespace devcodec::config {

namespace {

constexpr std::string_view modeNames[] = {"Normal", "Area", "Auto"};
constexpr std::string_view areaNames[] = {"Eyebrow", "Eye", "Nose", "Mouth", "Cheek", "Eyebrow "};

constexpr auto features = [](auto& io, auto& r) {
    codes(io, "FeatureList", r.emFeatureList, r.nFeatureListNum, RuleFaceFeatureNames, Empty::left,
          Wording{});
};

// Only features that are recognised can leave faces out.
constexpr auto filteredFeatures = []<class Io>(Io& io, auto& r) {
    features(io, r);
    io.num("MinQuality", r.nMinQuality);
    if constexpr (Io::reading)
        io.flag("FeatureFilter", r.bFeatureFilter);
    else
        io.json["FeatureFilter"] = r.bFeatureFilter == 1 && r.bFeatureEnable == 1;
};

constexpr auto detection = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    sizeFilter(io, r, Empty::left);
    io.texts("HumanFaceTypes", r.szHumanFaceTypes, r.nHumanFaceTypeNum);
    io.flag("FeatureEnable", r.bFeatureEnable);
    features(io, r);
    io.object("FaceBeautification", r.stuFaceBeautification, faceBeautification);
};

constexpr auto recognition = []<class Io>(Io& io, auto& r) {
    io.num("Similarity", r.nSimilarity);
    io.num("Accuracy", r.nAccuracy);
    if constexpr (!Io::reading)
        io.word("Mode", r.byMode, modeNames, anyCase);
    else if (const json::Value mode = io.json["Mode"]; mode.present())
        r.byMode = static_cast<std::uint8_t>(TextToEnumNoCase(mode, modeNames, UnknownWord::pastEnd));
    io.num("Important", r.nImportant);
    codes(io, "Areas", r.byAreas, r.nAreasNum, areaNames);
    if constexpr (Io::reading) // some devices end the first word with a blank
        std::ranges::replace(r.byAreas, std::uint8_t{std::size(areaNames) - 1}, std::uint8_t{0});
    io.num("MaxCandidate", r.nMaxCandidate);
};

constexpr auto comparison = [](auto& io, auto& r) {
    io.list("LinkGroup", r.stuLinkGroup, r.nLinkGroupNum, linkGroup);
    io.object("StrangerMode", r.stuStrangerMode, linkGroup);
};

constexpr auto analysis = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    sizeFilter(io, r, Empty::left);
    comparison(io, r);
    io.flag("FeatureEnable", r.bFeatureEnable);
    filteredFeatures(io, r);
    io.object("FaceBeautification", r.stuFaceBeautification, faceBeautification);
    io.num("RecognizeDistance", r.nRecognizeDistance);
    io.flag("FaceFgeEnable", r.bFaceFgeEnable);
};

constexpr auto attributes = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    sizeFilter(io, r, Empty::left);
    io.num("TriggerTargets", r.nTriggerTargets);
    features(io, r);
};

constexpr auto humanTrait = []<class Io>(Io& io, auto& r) {
    usualNumbers(io, r);
    sizeFilter(io, r);
    io.num("TriggerTargets", r.nTriggerTargets);
    io.words("HumanFaceTypes", r.emHumanFaceTypes, r.nHumanFaceTypeNum, RuleFaceTypeNames);
    io.flag("FeatureEnable", r.bFeatureEnable, Flag::one);
    filteredFeatures(io, r);
    if constexpr (Io::reading) r.bFeatureFilter = r.bFeatureFilter && r.bFeatureEnable;
    io.rule.inside("RemoteEventHandler",
                   [&](auto& handler) { handler.as("TimeSection", r.stuRemoteTimeSection, timeSections); });
};

constexpr auto portraitTarget = [](auto& io, auto& r, const char* enable) {
    io.flag(enable, r.bEnable);
    io.flag("SnapEnable", r.bSnapEnable);
    io.num("Sensitivity", r.nSensitivity);
    io.num("MinQuality", r.nMinQuality);
    io.flag("FeatureEnable", r.bFeatureEnable);
    io.flag("FeatureFilter", r.bFeatureFilter);
    features(io, r);
    sizeFilter(io, r);
};

constexpr auto portrait = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.inside("Face", [&](auto& face) { portraitTarget(face, r.stuFace, "FaceEnable"); });
    io.inside("Body", [&](auto& body) { portraitTarget(body, r.stuBody, "BodyEnable"); });
    io.num("TriggerTargets", r.nTriggerTargets);
    io.flag("FilterUnAliveEnable", r.bFilterUnAliveEnable);
    io.num("SnapThreshold", r.nSnapThreshold);
    io.num("LiveSensitivity", r.nLiveSensitivity);
};

const RuleType rows[] = {
    {"FaceDetection", body<FaceDetectionRuleInfo>(detection)},
    {"FaceRecognition", body<FaceRecognitionRuleInfo>(recognition)},
    {"HumanTrait", body<HumanTraitRuleInfo>(humanTrait)},
    {"FaceAnalysis", body<FaceAnalysisRuleInfo>(analysis)},
    {"FaceAttribute", body<FaceAttributeRuleInfo>(attributes)},
    {"FaceCompare", body<FaceCompareRuleInfo>(comparison)},
    {"PortraitDetection", body<PortraitDetectionRuleInfo>(portrait)},
};

} // namespace

extern const RuleFamily faceRules = {rows};

} // namespace devcodec::config
