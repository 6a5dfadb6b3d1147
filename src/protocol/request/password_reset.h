// Whom a device helps when its password is lost.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/password_reset.h>

namespace devcodec {

inline constexpr auto resetContact = [](auto& io, auto& r) {
    io.num("mode", r.nMode);
    io.text("contact", r.szContact);
};

struct CReqSetContactForResetPasswd : Request<"PasswdFind.setContact", resultRequired> {
    ResetContact contact = {};

    void write(json::Builder params) const override {
        const Writer io(params);
        resetContact(io, contact);
    }
};
struct CReqGetContactForResetPasswd : Query<"PasswdFind.getContact"> {
    std::int32_t mode = 0;
    ResetContact contact = {}; // the reply

    void write(json::Builder params) const override { params["mode"] = mode; }
    bool complete(json::Value params) const override {
        return params["contact"].present() || params["mode"].present();
    }
    void read(json::Value params) override { readRecord(params, contact, resetContact); }
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field resetContact[] = {u32, text(256)};

template <>
inline constexpr Layout layoutOf<ResetContact> = resetContact;

} // namespace devcodec::versions
