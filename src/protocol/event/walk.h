// The road of live events: from a device's text to one structure after the other.
#pragma once

#include "protocol/event/event.h"
#include "utils/json/document.h"

#include <devcodec/devcodec.h>

namespace devcodec {

// Reads the events in a device's text, at most 128, and hands each to the callback before it reads the next.
// An event that can't be read, or for which memory is out, is dropped with a log line, and no other.
void walkEvents(json::Value events, EventSource& source, AnalyzerEventCallback callback, std::uintptr_t user);

// The events of a whole text: its "Event", or else its "EventList".
void DispatchAnalyzerEvents(json::Value text, AnalyzerEventCallback callback, std::uintptr_t user);

// An event in the heap in which its reader put it. structure is null when there is none: the event can't be
// read, or is dropped.
struct ReadEvent {
    const EventRow* row = nullptr;
    void* structure = nullptr;
};

// An event among the results of an analysis task.
ReadEvent readTaskEvent(json::Value event, std::uint32_t attachmentSize, Heap& heap);

// The row of an event code; null for a code that no event has.
const EventRow* eventRow(std::uint32_t code) noexcept;

// The same for the results of analysis tasks: some are events that devices never send live, others tell more
// there.
const EventRow* taskEventRow(std::uint32_t code) noexcept;

} // namespace devcodec
