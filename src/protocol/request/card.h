// How an access controller reads cards and QR codes.
#pragma once

#include "protocol/request/query.h"

#include <string>

namespace devcodec {

struct CGetDeviceCardParam : Query<"accessControlManager.getDeviceCardParam"> {
    std::uint32_t cardParam = 0; // the reply

    bool complete(json::Value params) const override { return params["CardParam"].present(); }
    void read(json::Value params) override { cardParam = params["CardParam"]; }
};
struct CSetDeviceCardParam : Request<"accessControlManager.setDeviceCardParam"> {
    std::uint32_t cardParam = 0;

    void write(json::Builder params) const override { params["CardParam"] = cardParam; }
};

struct ReqAccessCTLManagerSetQRDecodeInfo : Request<"accessControlManager.setQRCodeDecodeInfo"> {
    std::uint32_t cipher = 0; // 1 AES-256
    std::string key;

    void write(json::Builder params) const override {
        params["cipher"] = std::string_view(cipher == 1 ? "AES-256" : "");
        params["key"].text(key);
    }
};

} // namespace devcodec
