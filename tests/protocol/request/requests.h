// What tests of requests share: looking at the text that a device gets, and answering it.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/request.h"
#include "support.h"

namespace devcodec::test {

// An input named like a member of IREQ would hide it, and whoever sends the request would set the wrong one.
template <class R>
constexpr bool hidesNothing = std::same_as<decltype(&R::session), decltype(&IREQ::session)>&& std::same_as<
    decltype(&R::id), decltype(&IREQ::id)>&& std::same_as<decltype(&R::object), decltype(&IREQ::object)>&&
    std::same_as<decltype(&R::target), decltype(&IREQ::target)>;

// The request's text is this JSON, whatever the order of its members.
template <class R>
void expectSent(const R& request, const std::string& text) {
    static_assert(hidesNothing<R>);
    EXPECT_EQ(request.Serialize(), normal(text));
}

// The same for "params" alone.
template <class R>
void expectParams(const R& request, const std::string& params) {
    static_assert(hidesNothing<R>);
    const json::Document sent = json::Document::read(request.Serialize());
    EXPECT_EQ(json::write(sent["params"]), normal(params));
}

// Where a test meets a request first, it looks at the method, too.
template <class R>
void expectParams(const R& request, const std::string& method, const std::string& params) {
    EXPECT_EQ(json::Document::read(request.Serialize())["method"].text(), method);
    expectParams(request, params);
}

// Answers with a success and these "params".
inline void answer(IREQ& request, const std::string& params) {
    EXPECT_EQ(request.Deserialize(R"({"result": true, "params": )" + params + "}"), 0u) << params;
}

// The same success is none without what was asked for.
inline void expectRefused(IREQ& request, const std::string& params) {
    EXPECT_NE(request.Deserialize(R"({"result": true, "params": )" + params + "}"), 0u) << params;
}

// A record that a request reads is sent back by another without a loss: this text is both. Gives the record
// in between.
template <class Record, class Members>
Record expectKept(const Members& members, const std::string& text) {
    Record record = {};
    const json::Document received = json::Document::read(text);
    Reader in(received.root());
    describe(members, in, record);

    json::Document sent;
    Writer out(sent.build());
    describe(members, out, std::as_const(record));
    EXPECT_EQ(json::write(sent.root()), normal(text));
    return record;
}

} // namespace devcodec::test
