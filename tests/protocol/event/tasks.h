// Events that only the results of analysis tasks bring. Here they are read as such a result is.
#pragma once

#include "protocol/event/events.h"
#include "protocol/event/walk.h"

namespace devcodec::test {

template <class Event>
void expectTaskEvent(const std::string& name, std::uint32_t code, const std::string& members,
                     const std::function<void(const Event&)>& look) {
    SCOPED_TRACE(name);
    const std::string whole = event(name, members);
    EXPECT_THAT(deliver(events(whole)), testing::IsEmpty()); // a live text doesn't have it

    const json::Document document = text(whole);
    Heap heap;
    EventSource source;
    EventContext ctx{source, heap, document.root(), document.root()["Data"], code, start};
    ctx.header.nChannelID = 0;
    ParseEventHead(ctx.data, ctx.header);
    const EventRow* row = taskEventRow(code);
    ASSERT_TRUE(row);
    ASSERT_EQ(row->size, sizeof(Event));
    void* structure = heap.bytes(row->size);
    ASSERT_TRUE(row->fill(ctx, structure));
    look(*static_cast<const Event*>(structure));
}

} // namespace devcodec::test
