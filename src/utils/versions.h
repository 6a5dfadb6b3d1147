// Records that exist in several versions, and the one routine that copies between them.
//
// Such a record begins with dwSize, its size in bytes as the application was compiled; newer versions only
// append fields. The library works on a record of its own version and moves it to or from the caller's:
//
//     const auto stride = versions::stride(output);   // 0: the caller's dwSize can't be true
//     versions::clear(record);                        // then the record is filled
//     versions::toCaller(record, output.subspan(i * stride, stride));
//
//     versions::fromCaller(input.subspan(i * stride, stride), record);   // the way back, clears by itself
//
// For that a record needs the list of its fields. The list reads like the record, dwSize left out, and is
// named once beside the record's codec, where its size is checked against the structure:
//
//     constexpr Field channelTitle[] = {u32, text(256)};
//     template <> inline constexpr Layout layoutOf<CFG_CHANNEL_TITLE_INFO> = channelTitle;
//
// Only what both versions hold is copied, and no dwSize is ever written. A caller's record reaches as far as
// its dwSize says and never past the memory handed in.
//
// A record inside a record has a dwSize of its own, and an array of them takes the first one's as its stride.
// The fields behind them are looked for where that version ends, since that is where the caller's compiler
// put them. An inner dwSize below 4 leaves that record, or the whole array, alone. There, and where it
// reaches past the record around it, the library's size tells where the next field is.
//
// Applications forget inner sizes. In a record of the library's version the place of each part is known, so
// before it is filled, those that are 0 are set.
#pragma once

#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <span>
#include <type_traits>

namespace devcodec::versions {

struct Field {
    enum class Kind : std::uint8_t { number, text, record };

    Kind kind;
    bool own = false; // the caller's: reading hands it back as it was
    std::uint32_t alignment;
    std::uint32_t size;            // of one item, in the library's version
    std::uint32_t count = 1;       // items of an array, which is copied whole or not at all
    std::uint32_t repeat = 1;      // equal fields in a row, each copied by itself
    const Field* fields = nullptr; // of a record
    std::size_t fieldCount = 0;

    constexpr std::uint64_t bytes() const noexcept { return std::uint64_t{size} * count; }
};

using Layout = std::span<const Field>;

constexpr std::uint64_t aligned(std::uint64_t offset, std::uint32_t alignment) noexcept {
    return (offset + alignment - 1) & ~(std::uint64_t{alignment} - 1);
}

constexpr std::uint32_t alignmentOf(Layout layout) noexcept {
    std::uint32_t alignment = alignof(std::uint32_t);
    for (const Field& field : layout) alignment = std::max(alignment, field.alignment);
    return alignment;
}

// The size of the library's version.
constexpr std::uint32_t sizeOf(Layout layout) noexcept {
    std::uint64_t end = sizeof(std::uint32_t);
    for (const Field& field : layout) end = aligned(end, field.alignment) + field.bytes() * field.repeat;
    return static_cast<std::uint32_t>(aligned(end, alignmentOf(layout)));
}

// What a list is made of. A number may be signed; u64 is also a double or an address, which is copied itself,
// not what it points to.
inline constexpr Field u8{Field::Kind::number, false, 1, 1};
inline constexpr Field u32{Field::Kind::number, false, 4, 4};
inline constexpr Field u64{Field::Kind::number, false, 8, 8};

// The pointer to an array of the caller's own, own(u64), and its capacity, own(u32).
constexpr Field own(Field field) noexcept {
    field.own = true;
    return field;
}

constexpr Field text(std::uint32_t size) noexcept { return {Field::Kind::text, false, 1, size}; }

constexpr Field record(Layout layout) noexcept { // with its own dwSize
    return {Field::Kind::record, false,        alignmentOf(layout), sizeOf(layout), 1, 1,
            layout.data(),       layout.size()};
}

// array(4, u32) is one field of four numbers, 4 * u32 four fields.
constexpr Field array(std::uint32_t count, Field item) noexcept {
    item.count = count;
    return item;
}

constexpr Field operator*(std::uint32_t repeat, Field field) noexcept {
    field.repeat = repeat;
    return field;
}

// The distance between the caller's records: the first one's dwSize, or 0 when that is below 4 or more than
// there is memory.
std::uint32_t stride(std::span<const std::byte> records) noexcept;

// Copies what both versions hold. A text that only the destination holds becomes empty. False when a dwSize
// is below 4; nothing is copied then.
bool copy(std::span<const std::byte> source, std::span<std::byte> destination, Layout layout) noexcept;

// The same for the fields that are the caller's own, and no others: they are brought into a cleared record
// before it is filled. Inner sizes that the caller forgot are set.
void copyOwn(std::span<std::byte> caller, std::span<std::byte> record, Layout layout) noexcept;

void setForgottenSizes(std::span<std::byte> caller, Layout layout) noexcept;

// Makes an empty record of the library's version, sizeOf(layout) bytes: zeros, and every dwSize set.
void clear(void* record, Layout layout) noexcept;

// The same for typed records of the library's version.
template <class Record>
inline constexpr Layout layoutOf = {};

// A few records begin with a dwSize that says nothing: there is but one version of them.
template <class Record>
inline constexpr bool hasOneVersion = false;

template <class Record>
constexpr bool isDescribed() noexcept {
    if constexpr (requires(Record r) { r.dwSize; })
        return hasOneVersion<Record> || sizeOf(layoutOf<Record>) == sizeof(Record);
    return true;
}

template <class Record>
constexpr Layout checkedLayout() noexcept {
    static_assert(std::is_trivially_copyable_v<Record>);
    static_assert(sizeOf(layoutOf<Record>) == sizeof(Record), "layoutOf doesn't list this record's fields");
    return layoutOf<Record>;
}

template <class Record>
void clear(Record& record) noexcept {
    clear(&record, checkedLayout<Record>());
}

template <class Record>
bool toCaller(const Record& record, std::span<std::byte> caller) noexcept {
    setForgottenSizes(caller, checkedLayout<Record>());
    return copy(std::as_bytes(std::span(&record, 1)), caller, checkedLayout<Record>());
}

template <class Record>
bool fromCaller(std::span<const std::byte> caller, Record& record) noexcept {
    clear(record);
    return copy(caller, std::as_writable_bytes(std::span(&record, 1)), checkedLayout<Record>());
}

} // namespace devcodec::versions
