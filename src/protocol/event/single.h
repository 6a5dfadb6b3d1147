// An event by itself, for callers that ask for one instead of waiting for a callback.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/event/common.h>

#include <cstddef>
#include <cstdint>
#include <span>

namespace devcodec {

// Fills the buffer with the event's structure, or with the first bytes of it, and tells how many there are;
// what they point to lives in the heap. Gives 0 or an error code of protocol/names/error_codes.h.
//
// Five events can be had so: ManStandDetection, ManNumDetection, WriteOnTheBoardDetection,
// ParkingLimitDetection and ParkingStatusChangeDetection. The last has no other way to arrive.
std::uint32_t ParseSingleEvent(json::Value event, std::uint32_t code, Heap& heap, std::span<std::byte> buffer,
                               std::uint32_t& filled);

// The "Image" list of a notification, as far as there is room for its pictures. Gives how many were read.
std::uint32_t ParseEventPictureList(json::Value images, std::span<EventImageItem> pictures) noexcept;

} // namespace devcodec
