// What requests about monitor walls have in common: which wall they mean, which of its composite screens, and
// which output of that.
//
//     using CReqMonitorWallPowerOn = WallRequest<"monitorWall.powerOn", WallOutputs>;
//
// The wall is the instance in object; without one, a channel.
#pragma once

#include "protocol/request/request.h"

namespace devcodec {

class WallTarget : public IREQ {
public:
    std::int32_t channel = 0;

protected:
    using IREQ::IREQ;

    void OnSerialize(json::Builder request) const override {
        if (object == 0) request["params"]["channel"] = channel;
        IREQ::OnSerialize(request);
    }
};

class WallScreen : public WallTarget {
public:
    std::string compositeID;

protected:
    using WallTarget::WallTarget;

    void OnSerialize(json::Builder request) const override {
        request["params"]["compositeID"].text(compositeID);
        WallTarget::OnSerialize(request);
    }
};

class WallOutput : public WallScreen {
public:
    std::int32_t output = 0;

protected:
    using WallScreen::WallScreen;

    void OnSerialize(json::Builder request) const override {
        request["params"]["output"] = output;
        WallScreen::OnSerialize(request);
    }
};

class WallOutputs : public WallOutput { // all of them, unless output names one
protected:
    WallOutputs(std::string_view method, unsigned habits) noexcept : WallOutput(method, habits) {
        output = -1;
    }
};

template <Method method, class Target = WallTarget, unsigned habits = resultRequired>
using WallRequest = Request<method, habits, Target>;

} // namespace devcodec
