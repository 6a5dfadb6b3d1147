// What requests about split screens have in common: which one they mean.
//
// That is the instance in object; without one, a composite screen; without that, an output channel.
#pragma once

#include "protocol/request/request.h"

namespace devcodec {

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

// The same with one of its windows.
template <class Channel>
class SplitWindow : public SplitTarget<Channel> {
public:
    std::int32_t window = 0;

protected:
    using SplitTarget<Channel>::SplitTarget;

    void OnSerialize(json::Builder request) const override {
        request["params"]["window"] = window;
        SplitTarget<Channel>::OnSerialize(request);
    }
};

template <Method method, class Channel = std::uint32_t>
using SplitRequest = Request<method, resultRequired, SplitTarget<Channel>>;
template <Method method, class Channel = std::uint32_t>
using SplitWindowRequest = Request<method, resultRequired, SplitWindow<Channel>>;

} // namespace devcodec
