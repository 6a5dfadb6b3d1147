#include "utils/versions.h"

#include <cstring>

namespace devcodec::versions {

namespace {

// The dwSize at the start of a record; 0 when it isn't set or can't be true.
std::uint32_t declaredSize(std::span<const std::byte> record) noexcept {
    std::uint32_t size = 0;
    if (record.size() >= sizeof size) std::memcpy(&size, record.data(), sizeof size);
    return size >= sizeof size ? size : 0;
}

// The items of one field, as far as the record around them reaches.
template <class Byte>
struct Items {
    std::span<Byte> memory;
    std::uint64_t size; // of each, which is also their distance
    bool complete;      // the record holds them all, and tells their size

    std::span<Byte> operator[](std::uint64_t i) const noexcept {
        return memory.subspan(i * size, std::min(size, memory.size() - i * size));
    }
};

// One side of a copy: a record of some version, stepped through field by field.
template <class Byte>
class Version {
public:
    explicit Version(std::span<Byte> memory) noexcept
        : record_(memory.first(std::min<std::size_t>(memory.size(), declaredSize(memory)))) {}

    bool usable() const noexcept { return !record_.empty(); }

    Items<Byte> next(const Field& field) noexcept {
        const std::uint64_t start = aligned(end_, field.alignment);
        const auto memory = record_.subspan(std::min<std::uint64_t>(start, record_.size()));
        const std::uint64_t told = field.kind == Field::Kind::record ? declaredSize(memory) : field.size;
        const bool complete = told != 0 && told * field.count <= memory.size();
        const std::uint64_t size = complete ? told : field.size;
        end_ = start + size * field.count;
        return {memory, size, complete};
    }

private:
    std::span<Byte> record_;
    std::uint64_t end_ = sizeof(std::uint32_t); // of the last field
};

using Source = Version<const std::byte>;
using Destination = Version<std::byte>;

enum class Copied { all, own };

void copyFields(Source source, Destination destination, Layout layout, Copied copied) noexcept;

void copyItems(const Field& field, const Items<const std::byte>& source, const Items<std::byte>& destination,
               Copied copied) noexcept {
    if (copied == Copied::own && !field.own && field.kind != Field::Kind::record) return;
    const bool complete = source.complete && destination.complete;
    switch (field.kind) {
    case Field::Kind::number:
        if (complete) std::memcpy(destination.memory.data(), source.memory.data(), field.bytes());
        break;
    case Field::Kind::text:
        if (!destination.complete) break;
        std::memset(destination.memory.data(), 0, field.bytes());
        for (std::uint32_t i = 0; complete && i < field.count; ++i) {
            const auto* text = reinterpret_cast<const char*>(source[i].data());
            std::memcpy(destination[i].data(), text, strnlen(text, field.size - 1));
        }
        break;
    case Field::Kind::record:
        if (field.count > 1 && !complete) break; // a single record may be cut by the one around it
        for (std::uint32_t i = 0; i < field.count; ++i)
            copyFields(Source(source[i]), Destination(destination[i]), {field.fields, field.fieldCount},
                       copied);
        break;
    }
}

void copyFields(Source source, Destination destination, Layout layout, Copied copied) noexcept {
    if (!source.usable() || !destination.usable()) return;
    for (const Field& field : layout)
        for (std::uint32_t i = 0; i < field.repeat; ++i)
            copyItems(field, source.next(field), destination.next(field), copied);
}

// Sets every dwSize that is 0 in a record and its parts. Ends at a part of another version, and gives false:
// what lies behind it isn't where it is in the library's.
bool declareSizes(std::byte* record, std::uint32_t size, Layout layout) noexcept {
    std::uint32_t told = 0;
    std::memcpy(&told, record, sizeof told);
    if (told == 0) std::memcpy(record, &size, sizeof size);
    if (told != 0 && told != size) return false;
    std::uint64_t end = sizeof size;
    for (const Field& field : layout) {
        std::byte* item = record + aligned(end, field.alignment);
        const std::uint64_t count = std::uint64_t{field.count} * field.repeat;
        end = aligned(end, field.alignment) + field.bytes() * field.repeat;
        if (field.kind != Field::Kind::record) continue;
        for (std::uint64_t i = 0; i < count; ++i, item += field.size)
            if (!declareSizes(item, field.size, {field.fields, field.fieldCount})) return false;
    }
    return true;
}

} // namespace

std::uint32_t stride(std::span<const std::byte> records) noexcept {
    const std::uint32_t size = declaredSize(records);
    return size <= records.size() ? size : 0;
}

bool copy(std::span<const std::byte> source, std::span<std::byte> destination, Layout layout) noexcept {
    const Source from(source);
    const Destination to(destination);
    copyFields(from, to, layout, Copied::all);
    return from.usable() && to.usable();
}

void setForgottenSizes(std::span<std::byte> caller, Layout layout) noexcept {
    if (declaredSize(caller) == sizeOf(layout) && caller.size() >= sizeOf(layout))
        declareSizes(caller.data(), sizeOf(layout), layout);
}

void copyOwn(std::span<std::byte> caller, std::span<std::byte> record, Layout layout) noexcept {
    setForgottenSizes(caller, layout);
    copyFields(Source(caller), Destination(record), layout, Copied::own);
}

void clear(void* record, Layout layout) noexcept {
    std::memset(record, 0, sizeOf(layout));
    declareSizes(static_cast<std::byte*>(record), sizeOf(layout), layout);
}

} // namespace devcodec::versions
