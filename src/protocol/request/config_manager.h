// The device's manager of configurations.
#pragma once

#include "protocol/request/request.h"

#include <vector>

namespace devcodec {

// What a change of a configuration leads to, or why there was none.
enum ConfigOption : std::uint32_t {
    needRestart = 1, // of the device's software
    needReboot = 2,
    writeFileError = 4,
    capsNotSupport = 8,
    validateFailed = 16,
};

struct CReqConfigDelete : Request<"configManager.deleteConfig", objectAlways> {
    std::string name;
    std::uint32_t options = 0; // the reply, of a refusal as well: ConfigOption bits

    void write(json::Builder params) const override { params["name"].text(name); }
    void read(json::Value params) override;
};

struct CReqConfigGetMemberNames : Request<"configManager.getMemberNames", objectAlways | resultRequired> {
    std::string name;
    std::vector<std::string> names; // the reply

    void write(json::Builder params) const override { params["name"].text(name); }
    void read(json::Value params) override;
};

} // namespace devcodec
