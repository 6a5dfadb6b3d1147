// How values that were read lie in memory: flat and sorted, since a device's text is read once and asked for
// hundreds of names.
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

struct Member {
    std::uint64_t head; // of the name
    std::string_view name;
    Node value;
};

// The first eight bytes of a name as a number that sorts like the name. Most names are told apart by it.
inline std::uint64_t headOf(std::string_view name) noexcept {
    std::uint64_t head = 0;
    std::memcpy(&head, name.data(), name.size() < 8 ? name.size() : 8);
    return __builtin_bswap64(head);
}

} // namespace devcodec::json
