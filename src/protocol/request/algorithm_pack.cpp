#include "protocol/request/algorithm_pack.h"

#include "protocol/convert/ranges.h"

namespace devcodec {

namespace {

constexpr auto algorithmValue = [](auto& io, auto& r) {
    io.num("Key", r.key);
    io.text("Value", r.value);
};

constexpr auto algorithmAttribute = [](auto& io, auto& r) {
    io.num("AttrID", r.id);
    io.text("AttrName", r.name);
    io.list("AttrMap", r.values, algorithmValue);
};

constexpr auto algorithmObject = [](auto& io, auto& r) {
    io.num("Key", r.key);
    io.text("Label", r.label);
    io.list("Attribute", r.attributes, algorithmAttribute);
};

constexpr auto algorithmTemplate = [](auto& io, auto& r) {
    io.text("Name", r.name);
    io.text("Type", r.type);
    io.text("AlgoID", r.id);
    io.inside("UserData", [&](auto& data) { data.num("AlarmId", r.alarm); });
    io.list("Objects", r.objects, algorithmObject, Empty::null);
};

constexpr std::int32_t otherFailure = 65535;

constexpr auto packImport = [](const Reader& io, AlgorithmPackImport& r) {
    const json::Value code = io.json["FailedCode"];
    io.num("TaskID", r.task);
    io.text("State", r.state);
    io.num("Progress", r.progress);
    r.failedCode = code.i32() == otherFailure ? 11 : GetJsonIntInRange(code, 0, 10, -1);
};

} // namespace

void CImportByUrl::write(json::Builder params) const {
    const Writer io(params);
    io.text("Url", url);
    io.text("CheckSum", checkSum);
    io.text("AlgoPackName", name);
    io.word("AlgoSolution", solution, AISolutionTypeNames);
    io.list("AlgoTemplateCfg", templates, algorithmTemplate, Empty::null);
}

void CAttachImportResult::write(json::Builder params) const {
    Writer(params).nums("TaskID", tasks, Empty::written);
}

void CAttachImportResult::read(json::Value params) { readRecords(params["Infos"], imports, packImport); }

} // namespace devcodec
