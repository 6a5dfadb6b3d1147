// The device's manager of configurations. What it says about single configurations is in config_tables.h.
#pragma once

#include "protocol/request/subscription.h"
#include "utils/versions.h"

#include <devcodec/request/config_manager.h>

#include <optional>
#include <vector>

namespace devcodec {

struct CReqConfigInstance : Request<"configManager.factory.instance", createsObject> {};
struct CReqConfigDestroy : Request<"configManager.destroy", objectAlways | resultRequired> {};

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

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override { params["name"].text(name); }
    void read(json::Value params) override;
};

// Sets these configurations back to the device's defaults, or all but these. Without a name neither is sent:
// the device could take that for all of them.
template <Method method>
struct ConfigRestore : Request<method> {
    std::vector<std::string> names;

    bool sendable() const override { return !names.empty(); }
    void write(json::Builder params) const override {
        for (const std::string& name : names) params["names"].append().text(name);
    }
};
using CReqConfigRestore = ConfigRestore<"configManager.restore">;
using CReqConfigRestoreExcept = ConfigRestore<"configManager.restoreExcept">;

// Notifications tell that the configuration changed, and no more.
class ConfigWatch : public IREQ {
public:
    std::string name;

protected:
    using IREQ::IREQ;

    void OnSerialize(json::Builder request) const override {
        const json::Builder watched = request["params"]["name"];
        if (!name.empty()) watched.text(name);
        IREQ::OnSerialize(request);
    }
};
using ReqAttachConfigChange =
    Attach<"configManager.attach", "client.notifyConfigChange", NamedBy::sessionXorId, ConfigWatch>;
using ReqDetachConfigChange = Detach<"configManager.detach", ReqAttachConfigChange>;

// Many configurations in one file.
struct ConfigPack {
    std::int32_t type = 0;
    std::string password;

    void write(json::Builder params) const {
        params["Type"] = type;
        params["Password"].text(password);
    }
};
struct CReqConfigPackExport : Request<"configManager.exportPackConfig", resultRequired> {
    std::optional<ConfigPack> pack;
    std::int32_t length = 0; // the reply

    void write(json::Builder params) const override {
        if (pack) pack->write(params);
    }
    void read(json::Value params) override { length = params["length"]; }
};
struct CReqConfigPackImport : Request<"configManager.importPackConfig"> {
    std::optional<ConfigPack> pack;
    std::int32_t length = 0;

    void write(json::Builder params) const override {
        params["length"] = length;
        if (pack) pack->write(params);
    }
};

struct CReqGetMediaEncryptConfig : Request<"configManager.getConfig", resultRequired> {
    MediaEncryptInfo info = {}; // the reply

    void write(json::Builder params) const override { params["name"] = "MediaEncrypt"; }
    void read(json::Value params) override;
};

struct CReqGetConfigManagerCaps : Request<"configManager.getCaps"> {
    ConfigManagerCaps caps = {}; // the reply

    void read(json::Value params) override;
};

struct CReqConfigGetMemberNames : Request<"configManager.getMemberNames", objectAlways | resultRequired> {
    std::string name;
    std::vector<std::string> names; // the reply

    void write(json::Builder params) const override { params["name"].text(name); }
    void read(json::Value params) override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field mediaEncrypt[] = {4 * u32};
inline constexpr Field configManagerCaps[] = {3 * u32};

template <>
inline constexpr Layout layoutOf<MediaEncryptInfo> = mediaEncrypt;
template <>
inline constexpr Layout layoutOf<ConfigManagerCaps> = configManagerCaps;

} // namespace devcodec::versions
