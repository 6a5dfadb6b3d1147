// How values that were read lie in memory: flat, and with their members in a table, since a device's text is
// read once and asked for hundreds of names.
#pragma once

#include <cstdint>
#include <cstring>
#include <string_view>

namespace devcodec::json {

struct Member;

struct Node {
    enum Type : std::uint32_t { null, boolean, signedInteger, unsignedInteger, real, string, array, object };

    Type type = null;
    std::uint32_t size = 0; // bytes of a string, items, members
    union {
        std::int64_t integer = 0; // also a boolean
        std::uint64_t natural;
        double number;
        const char* text;
        const Node* items;
        const Member* members; // in byte-wise order of their names
    };
};

inline constexpr Node nullNode;

// A member, and a slot of the table in which its object finds members by their heads: first is the first one
// that belongs into the slot, and next the one after this member in its own slot. Both count from 1.
struct Member {
    std::uint64_t head; // of the name
    std::string_view name;
    std::uint32_t first;
    std::uint32_t next;
    Node value;
};

inline std::uint32_t slotOf(std::uint64_t head, std::uint32_t size) noexcept {
    return static_cast<std::uint32_t>((head * 0x9E3779B97F4A7C15 >> 32) * size >> 32);
}

// The first eight bytes of a name as a number, which tells most names apart: of two names that are equally
// long and no longer than that, it is the same only for the same name. The compiler knows it for a literal.
inline std::uint64_t headOf(std::string_view name) noexcept {
    const auto load = [name]<class Number>(std::size_t at, Number number) -> std::uint64_t {
        std::memcpy(&number, name.data() + at, sizeof number);
        return number;
    };
    const std::size_t size = name.size();
    if (size >= 8) return load(0, std::uint64_t{});
    if (size >= 4) return load(0, std::uint32_t{}) | load(size - 4, std::uint32_t{}) << 32;
    if (size >= 2) return load(0, std::uint16_t{}) | load(size - 2, std::uint16_t{}) << 16;
    return size ? load(0, std::uint8_t{}) : 0;
}

} // namespace devcodec::json
