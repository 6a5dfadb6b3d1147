// A request to a device: a method name, its parameters and its reply.
//
//     struct CReqConfigGetMemberNames : Request<"configManager.getMemberNames", resultRequired> {
//         std::string name;
//         std::vector<std::string> names; // the reply
//
//         void write(json::Builder params) const override { params["name"].text(name); }
//         void read(json::Value params) override {
//             names.clear();
//             for (const json::Value name : params["names"]) names.push_back(name.text());
//         }
//     };
//
// Inputs and outputs are plain members, texts are in the local code page. What stands around the parameters
// is written and read here. A record that is both sent and received has one description of its members
// (protocol/convert/members.h): Writer(params).object("Info", info, members), and the same with a Reader.
//
// Whoever holds the connection needs no more than an IREQ:
//
//     CReqConfigGetMemberNames list;
//     list.session = session;
//     list.id = platform::NextSequence();
//     list.name = "RemoteDevice";
//     const std::string reply = send(list.Serialize());
//     if (const std::uint32_t error = list.Deserialize(reply)) return error;
//     show(list.names);
//
// Requests that notifications follow are in subscription.h.
#pragma once

#include "utils/json/document.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <string_view>

namespace devcodec {

// What some requests do otherwise than the others; joined by |.
enum RequestHabits : unsigned {
    objectAlways = 1,   // "object" is sent even when it is 0
    createsObject = 2,  // "result" is the id of a new object, which then stands in object
    resultRequired = 4, // "result" must be true: a reply without it is a refusal, and no refusal is read
    paramsRequired = 8, // a reply without "params" is of no use
};

class IREQ {
public:
    virtual ~IREQ() = default;

    std::uint32_t session = 0;
    std::uint32_t id = 0;
    std::uint32_t object = 0; // the device's object that is called; 0: none
    std::string target;

    // The text to send; empty when the inputs make no request.
    [[nodiscard]] std::string Serialize() const;

    // Reads the text that came back, up to its first NUL. Gives 0, or the library's code for what went wrong.
    // A request for data overrides it, to take what lies behind the text.
    [[nodiscard]] virtual std::uint32_t Deserialize(std::string_view received);

protected:
    explicit IREQ(std::string_view method, unsigned habits = 0) noexcept : method_(method), habits_(habits) {}

    // "params" as they are sent (null when nothing is written) and as they come back.
    virtual void write(json::Builder /*params*/) const {}
    virtual void read(json::Value /*params*/) {}

    // Whether the inputs make a request, and whether the params hold what was asked for: others are not sent,
    // or not read.
    virtual bool sendable() const { return true; }
    virtual bool complete(json::Value /*params*/) const { return true; }

    // The whole texts, for what a family of requests has in common and for the few that say more in them. An
    // override goes on with that of its own base, which need not be IREQ. False: the reply is of no use.
    virtual void OnSerialize(json::Builder request) const;
    virtual bool OnDeserialize(json::Value reply);

    std::string_view method_; // a literal

private:
    bool accepts(json::Value reply) noexcept;

    unsigned habits_;
};

// A method's name as a template argument.
template <std::size_t size>
struct Method {
    char name[size];

    consteval Method(const char (&text)[size]) noexcept { std::copy_n(text, size, name); }
    constexpr operator std::string_view() const noexcept { return {name, size - 1}; }
};

// Base is IREQ, or what a family of requests has in common.
template <Method method, unsigned habits = 0, class Base = IREQ>
struct Request : Base {
    Request() noexcept : Base(method, habits) {}
};

} // namespace devcodec
