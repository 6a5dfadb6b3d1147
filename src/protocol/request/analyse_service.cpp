#include "protocol/request/analyse_service.h"

#include "protocol/convert/ranges.h"
#include "protocol/convert/rule_words.h"

namespace devcodec {

namespace {

constexpr std::string_view matchTypeNames[] = {"", "AlgorithmShelf", "AlgorithmPartition"};

constexpr auto sceneCapacity = [](auto& io, auto& r) {
    io.word("Class", r.scene, AnalyseClassNames);
    io.num("Number", r.number);
    io.text("AlgorithmLib", r.algorithmLib);
};

constexpr auto featureMatch = [](const Reader& io, FeatureMatchCapacity& r) {
    io.word("Class", r.scene, AnalyseClassNames);
    for (const json::Value type : io.json["RepositoryType"])
        r.repositoryTypes.push_back(GetJsonIntInRange(type, 0, 3, -1));
    io.num("ComparePerSecond", r.comparePerSecond);
    io.num("FeatureCapacity", r.featureCapacity);
    io.num("FreeFeatureCapacity", r.freeFeatureCapacity);
};

constexpr auto remainResource = [](auto& io, auto& r) {
    io.list("RemainCapacity", r.remain, sceneCapacity);
    io.list("TotalCapacity", r.total, sceneCapacity);
    io.num("RemainDecodeCaps", r.remainDecodeCaps);
    io.num("RemainComputingCaps", r.remainComputingCaps);
    io.list("RemainPictureCapacity", r.remainPicture, sceneCapacity);
    io.list("TotalPictureCapacity", r.totalPicture, sceneCapacity);
    io.list("FeatureMatch", r.featureMatch, featureMatch);
};

constexpr auto enableInfo = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.flag("Enable", r.enable);
    io.word("AlgorithmClass", r.scene, AnalyseClassNames);
    io.as("State", r.state, oneMore);
    io.num("EnableRuleNum", r.enableRuleNum);
};

constexpr auto pollingItem = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.num("Channel", r.channel);
    io.text("GlobalType", r.globalType);
    io.texts("RulelType", r.ruleTypes); // spelled so by devices
    io.texts("GlobalTypeList", r.globalTypes);
};

constexpr auto sceneRules = [](auto& io, auto& r) {
    io.text("Class", r.scene);
    io.texts("Type", r.types);
};

constexpr auto channelState = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.list("IntelliInfo", r.open, sceneRules);
    io.list("IntelliClosedInfo", r.closed, sceneRules);
};

constexpr auto matchInfo = [](auto& io, auto& r) {
    io.word("MatchType", r.emMatchType, matchTypeNames);
    io.text("Info", r.szInfo);
};

constexpr auto versionInfo = [](auto& io, auto& r) {
    io.text("AlgType", r.type);
    io.text("FeatureVersion", r.featureVersion);
    io.text("AlgorithmVersion", r.algorithmVersion);
    io.num("Match", r.match);
};

} // namespace

void readAlgorithm(const Reader& io, AnalyseAlgorithm& r) {
    io.word("Class", r.scene, AnalyseClassNames);
    io.text("AlgorithmVersion", r.version);
    io.text("AlgorithmLibVersion", r.libVersion);
    io.word("AlgorithmVendor", r.vendor, AlgorithmVendorNames);
}

void CReqAttachRemainAnalyseResource::read(json::Value params) {
    readRecord(params, resource, remainResource);
}

void CReqAttachIntelliState::read(json::Value params) {
    onlyAlgorithmUpgrade = params["SupportOnlyAlgorithmUpgrade"].flag();
    readRecords(params["Algorithm"], algorithms, readAlgorithm);
}

void CAttachIntelliEnableInfo::read(json::Value params) {
    readRecords(params["Info"], infos, enableInfo);
    Reader(params).num("DevIntelliAnalysisState", analysisState);
}

void CSetPollingConfig::write(json::Builder params) const {
    Writer(params).list("Config", items, pollingItem, Empty::null);
}

void CGetAlgMatchInfo::read(json::Value params) { readRecord(params, info, matchInfo); }

void CReqGetChannelState::write(json::Builder params) const {
    params.makeObject();
    Writer(params).nums("Channel", channels);
}

void CReqGetChannelState::read(json::Value params) { readRecords(params["State"], states, channelState); }

void CReqGetIntelliInfo::write(json::Builder params) const {
    params["Channel"] = channel;
    params["AlgType"].text(type);
}

void CReqGetIntelliInfo::read(json::Value params) {
    readRecords(params["VersionInfo"], versions, versionInfo);
}

} // namespace devcodec
