// Calls of intercoms.

#include "protocol/event/blocks.h"

#include <devcodec/event/intercom.h>

#include <bit>

namespace devcodec {

namespace {

constexpr std::string_view actionNames[] = {"", "Invite", "Hangup"};
constexpr std::string_view hangupReasonNames[] = {"", "AnswerByVTH", "RefuseByVTH", "HangupByVTO"};

void fillTalkAction(EventContext&, json::Value data, DEV_EVENT_DO_TALK_ACTION_INFO& e) {
    data["CallID"].text(e.szCallID);
    e.emTalkAction = TextToEnum(data["Action"], actionNames);
    const std::uint32_t sources = data["CallSrcMask"].u32() & 7;
    e.emCallSource = sources ? std::countr_zero(sources) + 1 : 0;
    e.emHangupReason = TextToEnum(data["HangupReason"], hangupReasonNames);
}

const EventRow rows[] = {event<fillTalkAction>("_DoTalkAction_")};

} // namespace

extern const EventFamily intercom = {rows};

} // namespace devcodec
