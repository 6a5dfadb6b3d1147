#include "protocol/request/analyse_task_params.h"

namespace devcodec {

namespace {

constexpr auto isdRule = [](const Reader& io, IsdRule& r) {
    io.text("ISDRuleType", r.type);
    r.config = json::write(io.json["ISDRuleConfig"]);
};

} // namespace

bool PacketFaceGroupMatch(json::Builder params, const FaceGroupMatch& r) {
    if (r.groups.empty() || r.similarities.empty()) return false;
    const Writer io(params);
    io.flag("action", r.add);
    io.texts("groupID", r.groups);
    io.nums("similary", r.similarities); // spelled so by devices
    return true;
}

std::vector<std::uint32_t> ParseTaskErrorCodes(json::Value params) {
    std::vector<std::uint32_t> codes;
    for (const json::Value info : params["Info"]) Reader(info).as("ErrorCode", codes.emplace_back(), oneMore);
    return codes;
}

void PacketAlgorithmInfo(json::Builder params, const AlgorithmInfo& r) {
    Writer(params).inside("Info", [&](const Writer& io) {
        io.text("Version", r.version, Empty::left);
        io.text("Type", r.type, Empty::left);
        io.texts("RuleTypes", r.rules);
        for (std::size_t i = 0; i < r.subTypes.size(); ++i)
            Writer(io.json["RuleTypesExtend"][i]).texts("SubType", r.subTypes[i]);
    });
}

void ParseIsdScheme(json::Value params, IsdScheme& r) {
    r = {};
    const Reader info(params["Info"]);
    const Reader data(info.json["Data"]);
    info.text("Message", r.message);
    r.global = json::write(data.json["ISDGlobal"]);
    r.module = json::write(data.json["ISDModule"]);
    data.list("ISDRules", r.rules, isdRule);
    data.text("SchemaVersion", r.schemaVersion);
}

void ParseAnalyseTaskStates(json::Value params, std::vector<AnalyseTaskState>& states) {
    readRecords(params["Tasks"], states, readTaskState);
}

void PacketPushPictureByRuleTask(json::Builder task, const PushPictureByRuleTask& r) {
    const Writer io(task);
    io.json["SourceType"] = "PushPictureFileByRule";
    io.flag("IsStart", r.start);
    io.text("TaskUserData", r.userData);
    io.flag("IsRemoteVLMTask", r.remoteVisionModel);
    io.inside("PushPictureFileByRule", [&](const Writer& source) {
        source.num("AnalysisType", r.analysisType);
        source.num("FileCnt", r.fileCount);
        source.object("AlgorithmContent", r.content, [](auto& content, auto& c) {
            content.num("Similarity", c.similarity);
            content.num("AuxSimilarity", c.auxSimilarity);
            content.text("AlarmContent", c.alarm);
            content.texts("NegativeContent", c.negative);
        });
    });
}

} // namespace devcodec
