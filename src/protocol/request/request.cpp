#include "protocol/request/request.h"

#include "protocol/names/error_codes.h"
#include "utils/json/reader.h"
#include "utils/quota.h"

#include <new>

namespace devcodec {

std::string IREQ::Serialize() const {
    if (!sendable()) return {};
    json::Document document;
    const json::Builder request = document.build();
    OnSerialize(request);
    request["method"] = method_;
    request["session"] = session;
    request["id"] = id;
    if (habits_ & objectAlways || (object != 0 && !(habits_ & createsObject))) request["object"] = object;
    if (!target.empty()) request["target"].text(target);
    try {
        return json::write(document.root());
    } catch (const json::TooDeep&) { // an application's own JSON, or rules within rules
        return {};
    }
}

std::uint32_t IREQ::Deserialize(std::string_view received) try {
    const json::Document document = json::Document::read(received);
    if (!document.valid()) return error::badReply;

    const Quota quota(received.size());
    const json::Value reply = document.root();
    const bool accepted = accepts(reply);
    const bool readable = (accepted || !(habits_ & resultRequired)) && OnDeserialize(reply);
    if (!accepted) return ParseReplyErrorCode(reply);
    if (quota.exceeded()) return error::outOfMemory;
    return readable ? 0 : error::badReply;
} catch (const std::bad_alloc&) {
    return error::outOfMemory;
}

bool IREQ::accepts(json::Value reply) noexcept {
    const json::Value result = reply["result"];
    if (habits_ & createsObject) {
        object = result;
        return object != 0;
    }
    if (result.isNull() && reply["error"].present()) return false;
    return result.flag() || !(result.isBool() || habits_ & resultRequired);
}

void IREQ::OnSerialize(json::Builder request) const { write(request["params"]); }

bool IREQ::OnDeserialize(json::Value reply) {
    const json::Value params = reply["params"];
    if ((habits_ & paramsRequired && params.isNull()) || !complete(params)) return false;
    read(params);
    return true;
}

} // namespace devcodec
