#include "protocol/request/analyse_caps.h"

#include "protocol/convert/rule_words.h"
#include "protocol/names/event_names.h"

namespace devcodec {

namespace {

constexpr std::string_view groupNames[] = {
    "", // scenes and capacities
    "Algorithm",
    "TotalCapacity",
    "SupportOnlyAlgorithmUpgrade",
    "PlatformInfo",
    "SupportAlgorithmURLUpgrade",
    "SupporAnalyseTaskManager", // spelled so by devices
    "SupportFeatureDB",
    "SupportUpgradeAIType",
    "Storage",
    "BuildInfo",
    "SupportUnloadOilLocalFunc",
    "AISolutionList",
    "IntelligentStaticCapability",
    "MultiChannelMode",
};
constexpr std::string_view partitionNames[] = {"", "Partition", "File", "KZOP"};
constexpr std::string_view fileSystemNames[] = {"", "ext4", "squashfs", "ubifs"};

constexpr auto capacity = [](const Reader& io, AnalyseCapacity& r) {
    io.word("Class", r.scene, AnalyseClassNames);
    for (const json::Value rule : io.json["Type"]) r.rules.push_back(GetRuleTypeByName(rule.str()));
    io.num("Number", r.number);
    io.num("NeedResources", r.needResources);
};

constexpr auto sdk = [](auto& io, auto& r) {
    io.num("ApiVersion", r.apiVersion);
    io.num("Compiler", r.compiler);
    io.text("Name", r.name);
    io.text("SdkVersion", r.version);
};

constexpr auto model = [](auto& io, auto& r) {
    io.text("Name", r.name);
    io.text("Version", r.version);
};

constexpr auto upgradeType = [](auto& io, auto& r) {
    io.list("SdkInfo", r.sdks, sdk);
    io.list("ModelInfo", r.models, model);
};

constexpr auto partition = [](auto& io, auto& r) {
    io.word("Type", r.type, partitionNames);
    io.num("Addr", r.address);
    io.num("Size", r.size);
    io.word("Fstype", r.fileSystem, fileSystemNames);
    io.num("Block", r.block);
};

constexpr auto buildInfo = [](auto& io, auto& r) {
    io.inside("Svn", [&](auto& svn) {
        svn.text("Addr", r.szSvnAddr);
        svn.num("Revision", r.nSvnRevision);
    });
    io.text("PackName", r.szPackName);
};

constexpr auto solution = [](auto& io, auto& r) {
    io.text("AMCC", r.amcc);
    io.word("SolutionType", r.type, AISolutionTypeNames);
};

constexpr auto platformInfo = [](auto& io, auto& r) {
    io.text("Platform", r.szPlatform);
    io.text("Engine", r.szEngine);
    io.text("EngineVersion", r.szEngineVersion);
};

constexpr auto staticCaps = [](auto& io, auto& r) {
    io.flag("SupportMatchTwoFace", r.bSupportMatchTwoFace);
    io.flag("SupportContentSearch", r.bSupportContentSearch);
    io.flag("SupportImageSearch", r.bSupportImageSearch);
    io.flag("SupportPartialRetrievalSearch", r.bSupportPartialRetrievalSearch);
    io.flag("SupportSearchEnhancement", r.bSupportSearchEnhancement);
    io.flag("SupportQualityDetect", r.bSupportQualityDetect);
    io.flag("SupportAnalyseTaskManager", r.bSupportAnalyseTaskManager);
    io.flag("SupportSecondEvaluation", r.bSupportSecondEvaluation);
    io.flag("SupportTextDefinedAlarms", r.bSupportTextDefinedAlarms);
    io.flag("SupportMoreAccurate", r.bSupportMoreAccurate);
    io.flag("SupportRegisterFaceGroup", r.bSupportRegisterFaceGroup);
    io.flag("SupportStrangerGroup", r.bSupportStrangerGroup);
    io.flag("SupportAccurateNumberStat", r.bSupportAccurateNumberStat);
    io.flag("SupportIntelliTaskFlow", r.bSupportIntelliTaskFlow);
    io.num("SearchObjectTypeMask", r.dwSearchObjectTypeMask);
    io.num("SupportDetectObjectTypeMask", r.dwSupportDetectObjectTypeMask);
};

constexpr auto channelMode = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.text("Type", r.type);
    io.texts("RuleTypes", r.rules);
};
constexpr auto composedMode = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.text("SceneType", r.type);
    io.texts("RuleTypes", r.rules);
};

// The place of a channel in its group counts, also when nothing is said of it.
constexpr auto channelModes = [](const Reader& io, std::vector<ChannelMode>& r) {
    readRecords(io.json, r, channelMode);
};

constexpr auto composedChannels = [](const Reader& io, ComposedChannels& r) {
    io.inside("CompChannel", [&](auto& channels) {
        channels.nums("MasterChannel", r.masters);
        channels.nums("SlaveChannel", r.slaves);
    });
    io.text("CompName", r.name);
    io.text("CompType", r.type);
    readRecords(io.json["CompList"], r.channels, composedMode);
};

constexpr auto analyseCaps = [](const Reader& io, AnalyseCaps& r) {
    io.words("SupportedScene", r.scenes, AnalyseClassNames);
    io.list("TotalCapacity", r.capacities, capacity);
    io.list("Algorithm", r.algorithms, readAlgorithm);
    io.num("TotalDecodeCaps", r.totalDecodeCaps);
    io.num("TotalComputingCaps", r.totalComputingCaps);
    io.num("SingleTaskComputingCaps", r.singleTaskComputingCaps);
    io.flag("SupportOnlyAlgorithmUpgrade", r.onlyAlgorithmUpgrade);
    io.list("SupportUpgradeAIType", r.upgrades, upgradeType);
    readRecords(io.json["Storage"], r.storage, partition);
    readRecord(io.json["BuildInfo"], r.buildInfo, buildInfo);
    readRecord(io.json["PlatformInfo"], r.platform, platformInfo);
    io.flag("SupportAlgorithmURLUpgrade", r.urlUpgrade);
    io.flag("SupporAnalyseTaskManager", r.taskManager);
    io.flag("SupportFeatureDB", r.featureDatabase);
    io.flag("SupportUnloadOilLocalFunc", r.unloadOil);
    io.list("AISolutionList", r.solutions, solution);
    readRecord(io.json["IntelligentStaticCapability"], r.staticCaps, staticCaps);
    io.inside("MultiChannelMode", [&](auto& modes) {
        readRecords(modes.json["IndepMode"], r.independent, channelModes);
        readRecords(modes.json["CompMode"], r.composed, channelModes);
        readRecords(modes.json["CompModeEx"], r.composedEx, composedChannels);
    });
};

} // namespace

void CReqAnalyseGetCaps::write(json::Builder params) const {
    const json::Builder name = params["capsName"]; // null for the scenes
    if (group != AnalyseCapsGroup::scenes) name = EnumToText(static_cast<int>(group), groupNames);
}

void CReqAnalyseGetCaps::read(json::Value params) { readRecord(params["caps"], caps, analyseCaps); }

void CReqAttachAISolutionList::read(json::Value params) {
    readRecords(params["AISolutionList"], solutions, solution);
}

} // namespace devcodec
