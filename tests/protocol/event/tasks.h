// Events as the results of analysis tasks bring them.
#pragma once

#include "protocol/event/events.h"
#include "protocol/event/walk.h"

namespace devcodec::test {

// Fills the structure straight from the event's row in the task table, without going through
// deliver. A wrong code or a failed fill ends the check before look is called.
template <class Event>
void expectTaskResult(const std::string& name, std::uint32_t code, const std::string& members,
                      const std::function<void(const Event&)>& look) {
    SCOPED_TRACE(name);
    const json::Document document = deviceJson(event(name, members));
    Heap heap;
    EventSource source;
    EventContext ctx{source, heap, document.root(), document.root()["Data"], code, start};
    ctx.header.nChannelID = 0;
    // The head has to be parsed before the row fills the structure, as the row gets the header
    // through the same context.
    ParseEventHead(ctx.data, ctx.header);
    const EventRow* row = taskEventRow(code);
    ASSERT_TRUE(row);
    // The memory is allocated by the row's size and then read as Event, so the two must agree
    // before the cast.
    ASSERT_EQ(row->size, sizeof(Event));
    void* structure = heap.bytes(row->size);
    ASSERT_TRUE(row->fill(ctx, structure));
    look(*static_cast<const Event*>(structure));
}

// The same for an event that no live text has.
template <class Event>
void expectTaskEvent(const std::string& name, std::uint32_t code, const std::string& members,
                     const std::function<void(const Event&)>& look) {
    EXPECT_THAT(deliver(events(event(name, members))), testing::IsEmpty());
    expectTaskResult(name, code, members, look);
}

} // namespace devcodec::test
