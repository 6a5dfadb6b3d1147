/*
 * Decodes one talk event per table row and checks that the words for the action and the hang-up
 * reason, and the bits of the source mask, end as numbers in the structure.
 */
#include "protocol/event/events.h"

#include <devcodec/event/intercom.h>

using namespace devcodec::test;

namespace {

TEST(IntercomEvents, TellHowACallGoes) {
    const struct {
        std::string data;
        // The expected source equals the mask's two low bits in each row: 6 gives 2, 5 gives 1 and
        // 8 gives 0.
        int action, source, reason;
    } cases[] = {
        {R"("Action": "Invite", "CallSrcMask": 6)", 1, 2, 0},
        {R"("Action": "Hangup", "CallSrcMask": 8, "HangupReason": "HangupByVTO")", 2, 0, 3},
        {R"("Action": "Answer", "CallSrcMask": 5)", 0, 1, 0},
    };
    for (const auto& c : cases) {
        using Event = DEV_EVENT_DO_TALK_ACTION_INFO;
        const std::string members = R"({"CallID": "0815", )" + c.data + "}";
        expectEvent<Event>("_DoTalkAction_", 0x323, members, [&](const Event& e) {
            EXPECT_STREQ(e.szCallID, "0815");
            EXPECT_EQ(numbers(e.emTalkAction, e.emCallSource, e.emHangupReason),
                      numbers(c.action, c.source, c.reason));
        });
    }
}

} // namespace
