// All events that the library delivers, as families: each is a file that ends with its rows.

#include "protocol/event/families.h"
#include "protocol/event/walk.h"

namespace devcodec {

namespace {

// Devices send these, and there is nothing to hand on: CameraCoverdDetection, CameraMovedDetection and
// VideoBadDetection.
bool passOver(EventContext&, void*) { return false; }
const EventRow silentRows[] = {{0x11, 1, passOver}, {0x12, 1, passOver}, {0x14, 1, passOver}};
const EventFamily silent = {silentRows};

const EventFamily* const families[] = {
    &awaited, &silent, &behaviour, &city, &crossing, &fireControl, &junction, &junctionViolation,
};

// Two runs of codes, each a plain array: the index is the code.
struct Index {
    static constexpr std::uint32_t ends = 0x500;
    static constexpr std::uint32_t secondStarts = 0x1000000;
    static constexpr std::uint32_t secondSize = 0x10;

    const EventRow* rows[ends + secondSize] = {};

    const EventRow** at(std::uint32_t code) noexcept {
        if (code < ends) return &rows[code];
        if (code - secondStarts < secondSize) return &rows[ends + code - secondStarts];
        return nullptr;
    }

    Index() {
        for (const EventFamily* family : families)
            for (const EventRow& row : family->rows) *at(row.code) = &row;
    }
};

} // namespace

const EventRow* eventRow(std::uint32_t code) noexcept {
    static Index index;
    const EventRow* const* row = index.at(code);
    return row ? *row : nullptr;
}

} // namespace devcodec
