// Schemes of a device's video analysis: sets of settings that are switched on and off as a whole, within a
// transaction.
#pragma once

#include "protocol/request/query.h"

#include <string>
#include <vector>

namespace devcodec {

struct AnalyseScheme {
    std::int32_t id = 0;
    bool enabled = false;
    std::string name;
    std::int32_t masterSlaveMode = 0; // 0 not told, else two more than the device's number
};

struct CReqGetSchemeInfo : Query<"intelliScheme.getSchemeInfo"> {
    std::int32_t scheme = 0;
    std::vector<AnalyseScheme> schemes; // the reply

    void write(json::Builder params) const override { params["schemeID"] = scheme; }
    void read(json::Value params) override;
};

struct CReqBeginTransaction : Query<"intelliScheme.beginTransaction"> {
    std::uint32_t transaction = 0; // the reply

    bool complete(json::Value params) const override { return params["transactionID"].present(); }
    void read(json::Value params) override { transaction = params["transactionID"]; }
};

struct CReqEndTransaction : Request<"intelliScheme.endTransaction"> {
    std::uint32_t transaction = 0;

    void write(json::Builder params) const override { params["transactionID"] = transaction; }
};

struct CReqSetScheme : Request<"intelliScheme.setScheme"> {
    std::int32_t scheme = 0;
    std::uint32_t transaction = 0;
    bool enable = false;

    void write(json::Builder params) const override {
        params["schemeID"] = scheme;
        params["transactionID"] = transaction;
        params["enable"] = enable;
    }
};

struct CReqModifyScheme : Request<"intelliScheme.modifyScheme"> {
    std::int32_t scheme = 0;
    std::string name;

    void write(json::Builder params) const override {
        params["Info"]["schemeID"] = scheme;
        params["Info"]["schemeName"].text(name);
    }
};

struct CReqDeleteScheme : Request<"intelliScheme.deleteScheme"> {
    std::int32_t scheme = 0;

    void write(json::Builder params) const override { params["schemeID"] = scheme; }
};

} // namespace devcodec
