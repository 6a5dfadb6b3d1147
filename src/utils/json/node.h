// How values lie in memory: flat, in a heap, and with members in a table, since a device's text is read once
// and asked for hundreds of names.
#pragma once

#include <cstdint>
#include <cstring>
#include <string_view>

namespace devcodec::json {

struct Member;

struct Node {
    enum Type : std::uint8_t { null, boolean, signedInteger, unsignedInteger, real, string, array, object };

    constexpr Node() noexcept = default;
    explicit Node(bool from) noexcept : type(boolean), integer(from) {}
    explicit Node(std::int64_t from) noexcept : type(signedInteger), integer(from) {}
    explicit Node(std::uint64_t from) noexcept
        : type(from >> 63 ? unsignedInteger : signedInteger), natural(from) {}
    explicit Node(double from) noexcept : type(real), number(from) {}
    explicit Node(std::string_view from) noexcept
        : type(string), size(static_cast<std::uint32_t>(from.size())), text(from.data()) {}

    Type type = null;
    bool sorted = false;    // an object without a table: its members lie in byte-wise order of their names
    std::uint32_t size = 0; // bytes of a string, items, members
    union {
        std::int64_t integer = 0; // also a boolean
        std::uint64_t natural;
        double number;
        const char* text;
        const Node* items;
        const Member* members;
    };
};

inline constexpr Node nullNode{};

// The first eight bytes of a name as a number, which tells most names apart: of two names that are equally
// long and no longer than that, it is the same only for the same name. The compiler knows it for a literal.
inline std::uint64_t headOf(std::string_view name) noexcept {
    const auto load = [name]<class Number>(std::size_t at, Number number) -> std::uint64_t {
        std::memcpy(&number, name.data() + at, sizeof number);
        return number;
    };
    const std::size_t size = name.size();
    if (size >= 8) return load(0, std::uint64_t{});
    if (size >= 4) return load(0, std::uint32_t{}) | load(size - 4, std::uint32_t{}) << 8 * (size - 4);
    if (size >= 2) return load(0, std::uint16_t{}) | load(size - 2, std::uint16_t{}) << 8 * (size - 2);
    return size ? load(0, std::uint8_t{}) : 0;
}

struct Name {
    Name() = default;
    explicit Name(std::string_view name) noexcept : head(headOf(name)), text(name) {}

    bool operator==(const Name& other) const noexcept { return head == other.head && text == other.text; }
    bool operator<(const Name& other) const noexcept { // byte-wise
        return head == other.head ? text < other.text
                                  : __builtin_bswap64(head) < __builtin_bswap64(other.head);
    }

    std::uint64_t head;
    std::string_view text;
};

// A member, and a slot of the table in which its object finds members by their heads: first is the first one
// that belongs into the slot, and next the one after this member in its own slot. Both count from 1.
struct Member {
    Name name;
    std::uint32_t first;
    std::uint32_t next;
    Node value;
};

// Lets the members of an object, whose names and values are there, be found by name. Of those with the same
// name the last one stays.
void makeFindable(Node& object, Member* members);

// The member of that name and its head; null when there is none, or no object.
const Node& member(const Node& object, std::string_view name, std::uint64_t head) noexcept;

} // namespace devcodec::json
