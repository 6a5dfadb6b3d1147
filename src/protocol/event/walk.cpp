#include "protocol/event/walk.h"

#include "protocol/names/event_names.h"
#include "utils/log.h"
#include "utils/text.h"

#include <algorithm>
#include <exception>
#include <string>

namespace devcodec {

namespace {

constexpr int maxEvents = 128;

// Events that may come without "Data".
bool IsDataOptionalEvent(std::uint32_t code) noexcept {
    constexpr EventCode codes[] = {"VideoBlind",   "SnapByTime", "SnapManual",
                                   "VideoUnFocus", "WorkCheck",  "PersonPeccancy"};
    return std::find(std::begin(codes), std::end(codes), code) != std::end(codes);
}

std::uint32_t codeOf(json::Value event) {
    const std::uint32_t code = GetEventCodeByName(event["Code"].str());
    const json::Value data = event["Data"];
    const bool objects = code == EventCode("CrossLineDetection") &&
                         (data["Objects"].present() || data["Object"]["Person"].present());
    return objects ? crossLineObjects.code : code;
}

// An event without an action, or with one that is unknown, takes that of the event before it.
EventAction actionOf(json::Value event, EventAction before) noexcept {
    const std::string_view action = event["Action"].str();
    if (text::equalNoCase(action, "Pulse")) return pulse;
    if (text::equalNoCase(action, "Start")) return start;
    if (text::equalNoCase(action, "Stop")) return stop;
    return before;
}

// action is that of the event before, and becomes this one's.
ReadEvent readEvent(json::Value event, EventSource& source, EventAction& action, Heap& heap,
                    decltype(eventRow)& rowOf) {
    const std::uint32_t code = codeOf(event);
    const json::Value data = event["Data"];
    if (data.isNull() && !IsDataOptionalEvent(code)) {
        log::warn()("Event %s (code 0x%x) has no data", std::string(event["Code"].str()).c_str(), code);
        return {};
    }
    action = actionOf(event, action);
    readGroup(data, source.stuFileInfo); // also of events that the library doesn't know

    const EventRow* row = rowOf(code);
    if (!row) {
        log::warn()("Event %s is unknown here (code 0x%x)", std::string(event["Code"].str()).c_str(), code);
        return {};
    }

    EventContext ctx{source, heap, event, data, code, action};
    ctx.header.nChannelID = source.nChannelID;
    ParseEventHead(data, ctx.header);
    void* structure = heap.bytes(row->size);
    if (!structure || !row->fill(ctx, structure)) return {};
    return {row, structure};
}

// The same, and no failure of one event reaches the others.
ReadEvent tryToRead(json::Value event, EventSource& source, EventAction& action, Heap& heap,
                    decltype(eventRow)& rowOf) {
    try {
        return readEvent(event, source, action, heap, rowOf);
    } catch (const std::exception& failure) {
        log::error()("An event can't be read: %s", failure.what());
        return {};
    }
}

} // namespace

void walkEvents(json::Value events, EventSource& source, AnalyzerEventCallback callback,
                std::uintptr_t user) {
    EventAction action = pulse;
    source.stuNotifiedGroup = source.stuFileInfo;
    const int count = events.size(maxEvents);
    for (int i = 0; i < count; ++i) {
        Heap heap; // the event's structure and everything it points to
        const ReadEvent read = tryToRead(events[i], source, action, heap, eventRow);
        if (read.structure) callback(read.row->code, read.structure, read.row->size, 0, 0, user);
    }
}

ReadEvent readTaskEvent(json::Value event, std::uint32_t attachmentSize, Heap& heap) {
    EventSource source{.nChannelID = 0, .nAttachmentSize = attachmentSize};
    EventAction action = pulse;
    return tryToRead(event, source, action, heap, taskEventRow);
}

void DispatchAnalyzerEvents(json::Value text, AnalyzerEventCallback callback, std::uintptr_t user) {
    EventSource source;
    const json::Value event = text["Event"];
    walkEvents(event.present() ? event : text["EventList"], source, callback, user);
}

} // namespace devcodec
