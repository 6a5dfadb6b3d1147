// A request to a device: a method name, its parameters and its reply.
//
//     // Raises a window above the others.
//     struct CReqSplitSetTopWindow : Request<"split.setTopWindow", resultRequired> {
//         std::int32_t window = 0;
//         std::vector<SplitWindowZorder> zorders; // the reply: how the windows lie now
//
//         void write(json::Builder params) const override { params["window"] = window; }
//         void read(json::Value params) override;
//     };
//
// What goes in and what comes out are plain members; texts are in the local code page. Everything around the
// parameters is written and read here. Using a request:
//
//     CReqSplitSetTopWindow raise;
//     raise.session = session;
//     raise.id = platform::NextSequence();
//     raise.window = 2;
//     const std::string reply = send(raise.Serialize());
//     if (const std::uint32_t error = raise.Deserialize(reply)) return error;
//     show(raise.zorders);
//
// Requests that are followed by notifications are in subscription.h.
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
    createsObject = 2,  // the reply's "result" is the id of a new object, which then stands in object
    resultRequired = 4, // "result" must be true, and a reply is read only then
};

class IREQ {
public:
    virtual ~IREQ() = default;

    std::uint32_t session = 0;
    std::uint32_t id = 0;
    std::uint32_t object = 0; // the device's object that is called; 0: none
    std::string target;

    // The text for the device; empty when the members make no request.
    std::string Serialize() const;

    // Reads what the device sent back, up to its first NUL. Gives 0, or the library's code for what went
    // wrong.
    virtual std::uint32_t Deserialize(std::string_view received);

protected:
    explicit IREQ(std::string_view method, unsigned habits = 0) noexcept : method_(method), habits_(habits) {}

    // The "params" of the request and of its reply. Without write() they are null.
    virtual void write(json::Builder) const {}
    virtual void read(json::Value) {}

    // The whole texts, for the few requests that say more than their "params". False: there is no request,
    // or the reply is of no use.
    virtual bool OnSerialize(json::Builder request) const;
    virtual bool OnDeserialize(json::Value reply);

    std::string_view method_; // a literal

private:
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
