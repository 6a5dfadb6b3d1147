// Subscriptions: a request that attaches and then reads every notification, and one that detaches.
//
//     struct CReqAttachIntelliState : Attach<"intelli.attachState", "client.notifyState"> {
//         IntelliStateInfo state = {};
//
//         void read(json::Value params) override; // of a notification
//     };
//     using CReqDetachIntelliState = Detach<"intelli.detachState", CReqAttachIntelliState>;
//
// What both send besides stands in a base of its own, as SplitTarget in split.h, which the detaching request
// takes over.
//
// The attaching request stays as long as the subscription. Its Deserialize takes the reply and then each
// notification; notified tells which it was. The detaching one is made from it, so it means the same object
// and names the subscription as the device knows it:
//
//     CReqDetachIntelliState detach(attach);
//
// Where a device's notifications have no name of their own, Attach<"...", ""> takes any.
#pragma once

#include "protocol/request/request.h"

namespace devcodec {

// What names a subscription: the "SID" of the device's reply, or a "proc" that both requests send. A device
// knows one that has no name by the session.
enum class NamedBy { SID, session, id, sessionXorId, object, nothing };

template <Method method, Method notification, NamedBy by = NamedBy::SID, class Base = IREQ>
class Attach : public Base {
public:
    using Target = Base;
    static constexpr NamedBy namedBy = by;

    Attach() noexcept : Base(method) {}

    std::int64_t SID = 0;
    bool notified = false; // the last text was a notification, not the reply

    // The number that names the subscription, with whatever sign and size it has.
    std::int64_t number() const noexcept {
        switch (by) {
        case NamedBy::SID:
        case NamedBy::nothing: break;
        case NamedBy::session: return this->session;
        case NamedBy::id: return this->id;
        case NamedBy::sessionXorId: return this->session ^ this->id;
        case NamedBy::object: return this->object;
        }
        return SID;
    }

protected:
    void OnSerialize(json::Builder request) const override {
        if (by != NamedBy::SID && by != NamedBy::nothing) request["params"]["proc"] = number();
        Base::OnSerialize(request);
    }

    bool OnDeserialize(json::Value text) override {
        const json::Value result = text["result"];
        notified = result.isNull();
        if (notified ? !isMine(text["method"].str()) : !result.flag()) return false;
        if (const json::Value given = text["params"]["SID"]; given.present()) SID = given;
        return !notified || Base::OnDeserialize(text);
    }

private:
    static constexpr bool isMine(std::string_view name) noexcept {
        constexpr std::string_view expected = notification;
        return expected.empty() ? !name.empty() : name == expected;
    }
};

template <Method method, class Attached>
class Detach : public Attached::Target {
public:
    explicit Detach(const Attached& attached) : Attached::Target(attached), number_(attached.number()) {
        this->method_ = method;
        this->id = 0; // this is another request
    }

protected:
    void OnSerialize(json::Builder request) const override {
        if (Attached::namedBy != NamedBy::nothing)
            request["params"][Attached::namedBy == NamedBy::SID ? "SID" : "proc"] = number_;
        Attached::Target::OnSerialize(request);
    }

private:
    std::int64_t number_;
};

} // namespace devcodec
