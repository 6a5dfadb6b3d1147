// What tests of requests share: looking at the text that a device gets, and answering it.
#pragma once

#include "protocol/request/request.h"
#include "support.h"

namespace devcodec::test {

// The request's text is this JSON, whatever the order of its members.
inline void expectSent(const IREQ& request, const std::string& text) {
    EXPECT_EQ(request.Serialize(), normal(text));
}

// The same for "params" alone.
inline void expectParams(const IREQ& request, const std::string& params) {
    const json::Document sent = json::Document::read(request.Serialize());
    EXPECT_EQ(json::write(sent["params"]), normal(params));
}

// Answers with a success and these "params".
inline void answer(IREQ& request, const std::string& params) {
    EXPECT_EQ(request.Deserialize(R"({"result": true, "params": )" + params + "}"), 0u) << params;
}

} // namespace devcodec::test
