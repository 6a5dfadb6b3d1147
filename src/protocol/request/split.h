// What requests about split screens have in common: which one they mean.
//
// That is the instance in object; without one, a composite screen; without that, an output channel.
#pragma once

#include "protocol/convert/member.h"
#include "protocol/names/split_words.h"
#include "protocol/request/request.h"

namespace devcodec {

// The stream that a window shows, as a number: io.as("VideoStream", r.emVideoStream, streamType).
inline constexpr Both streamType{
    [](json::Value word, std::int32_t& type) { type = StreamTypeFromText(word.str()); },
    [](json::Builder word, std::int32_t type) { word = StreamTypeToText(type); }};

// Channels go to the device with the sign of their type.
template <class Channel>
class SplitTarget : public IREQ {
public:
    Channel channel = 0;
    std::string compositeID;

protected:
    using IREQ::IREQ;

    void OnSerialize(json::Builder request) const override {
        const json::Builder params = request["params"];
        if (object == 0 && compositeID.empty()) params["channel"] = channel;
        if (object == 0 && !compositeID.empty()) params["compositeID"].text(compositeID);
        IREQ::OnSerialize(request);
    }
};

template <Method method, class Channel = std::uint32_t>
using SplitRequest = Request<method, resultRequired, SplitTarget<Channel>>;

} // namespace devcodec
