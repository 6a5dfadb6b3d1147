// Packs of algorithms that a device fetches and installs.
#pragma once

#include "protocol/request/analyse_caps.h"

namespace devcodec {

// What an algorithm finds: its objects, their attributes, and the values that these have.
struct AlgorithmValue {
    std::uint32_t key = 0;
    std::string value;
};
struct AlgorithmAttribute {
    std::uint32_t id = 0;
    std::string name;
    std::vector<AlgorithmValue> values;
};
struct AlgorithmObject {
    std::uint32_t key = 0;
    std::string label;
    std::vector<AlgorithmAttribute> attributes;
};
struct AlgorithmTemplate {
    std::string name;
    std::string type;
    std::string id;
    std::int32_t alarm = 0;
    std::vector<AlgorithmObject> objects;
};

struct CImportByUrl : Query<"AlgoPackManager.importByUrl"> {
    std::string url;
    std::string checkSum;
    std::string name;
    std::int32_t solution = 0; // of AISolutionTypeNames
    std::vector<AlgorithmTemplate> templates;
    std::uint32_t task = 0; // the reply

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["TaskID"].present(); }
    void read(json::Value params) override { task = params["TaskID"]; }
};

struct CCancelImport : Request<"AlgoPackManager.cancelImport", resultRequired> {
    std::uint32_t task = 0;

    void write(json::Builder params) const override { params["TaskID"] = task; }
};

struct AlgorithmPackImport {
    std::uint32_t task = 0;
    std::string state;
    std::uint32_t progress = 0;
    std::int32_t failedCode = -1; // 0 to 10, 11 another failure, -1 not told
};

struct CAttachImportResult : Attach<"AlgoPackManager.attachImportResult", "client.notifyAlgoPackResult"> {
    std::vector<std::uint32_t> tasks;         // that are followed; none: all
    std::vector<AlgorithmPackImport> imports; // of the last notification

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
using CDetachImportResult = Detach<"AlgoPackManager.detachImportResult", CAttachImportResult>;

} // namespace devcodec
