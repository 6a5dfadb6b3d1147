// Smart homes: the devices that one controls, and what became of its scenes and authorisations.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/smart_home.h>

#include <optional>
#include <string>
#include <vector>

namespace devcodec {

struct CReqSmartHomeInstance : Request<"SmartHomeManager.factory.instance", createsObject> {};
struct CReqSmartHomeDestroy : Request<"SmartHomeManager.destroy"> {};

struct CReqSmartHomeGetDeviceList : Listing<"SmartHomeManager.getDeviceList"> {
    std::vector<SmartHomeDevice> devices; // the reply

    void write(json::Builder params) const override { params["Type"] = "All"; }
    void read(json::Value params) override;
};

struct CReqConfirmSceneChangeResult : Request<"SmartHomeManager.confirmSceneChangeResult"> {
    std::string sceneID;
    bool changed = false;

    void write(json::Builder params) const override {
        params["SceneID"].text(sceneID);
        params["Result"] = changed ? 0 : 1;
    }
};

struct CReqConfirmAuthorizedResult : Request<"SmartHomeManager.confirmAuthorizedResult"> {
    std::int32_t triggerResult = 0;
    std::optional<std::string> qrCode;
    bool isTest = false;
    std::uint32_t timeout = 0;
    std::uint32_t expiryTime = 0;

    void write(json::Builder params) const override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field smartHomeDevice[] = {u32, 2 * text(128)};

template <>
inline constexpr Layout layoutOf<SmartHomeDevice> = smartHomeDevice;

} // namespace devcodec::versions
