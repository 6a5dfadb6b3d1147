#include "protocol/event/single.h"

#include "protocol/event/blocks.h"
#include "protocol/event/walk.h"
#include "protocol/names/error_codes.h"
#include "protocol/names/event_names.h"
#include "utils/names.h"

#include <algorithm>
#include <cstring>

namespace devcodec {

namespace {

constexpr EventCode parkingLimit = "ParkingLimitDetection",
                    parkingStatusChange = "ParkingStatusChangeDetection";
constexpr EventCode singleEvents[] = {"ManStandDetection", "ManNumDetection", "WriteOnTheBoardDetection",
                                      parkingLimit, parkingStatusChange};

constexpr std::string_view actionNames[] = {"Pulse", "Start", "Stop"}; // another word is 3

const EventRow* singleRow(std::uint32_t code) noexcept {
    if (std::ranges::find(singleEvents, code, &EventCode::code) == std::end(singleEvents)) return nullptr;
    return eventRow(code == parkingStatusChange ? parkingLimit.code : code); // they are alike
}

} // namespace

std::uint32_t ParseSingleEvent(json::Value event, std::uint32_t code, Heap& heap, std::span<std::byte> buffer,
                               std::uint32_t& filled) {
    if (buffer.empty()) return error::badParameter;
    const json::Value data = event["Data"], action = event["Action"];
    if (GetEventCodeByName(event["Code"].str()) != code || data.isNull()) return error::badReply;
    const EventRow* row = singleRow(code);
    if (!row) return error::notSupported;

    EventSource source;
    source.nChannelID = event["Index"];
    EventContext ctx{source, heap, event, data, code};
    if (action.present())
        ctx.action = static_cast<EventAction>(TextToEnum(action, actionNames, UnknownWord::pastEnd));
    ctx.header.nChannelID = source.nChannelID;
    ParseEventHead(data, ctx.header);

    void* structure = heap.bytes(row->size);
    if (!structure) return error::outOfMemory;
    const bool read = row->fill(ctx, structure);
    filled = static_cast<std::uint32_t>(std::min<std::size_t>(buffer.size(), row->size));
    std::memcpy(buffer.data(), structure, filled);
    return read ? 0 : error::badReply;
}

std::uint32_t ParseEventPictureList(json::Value images, std::span<EventImageItem> pictures) noexcept {
    const int count = images.isArray() ? images.size(pictures.size()) : 0;
    for (int i = 0; i < count; ++i) readImageItem(images[i], pictures[i]);
    return static_cast<std::uint32_t>(count);
}

} // namespace devcodec
