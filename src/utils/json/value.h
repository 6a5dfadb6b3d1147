// One JSON value as the rest of the library reads it.
//
// A Value is a view of a node inside a Document: two words at most to copy, never null, valid as long as the
// document lives. Nothing here throws. A missing member, a wrong type or an index past the end reads as the
// null value, and every conversion of a value that doesn't fit gives 0, false or the empty text. So device
// texts are read straight through:
//
//     e.nPresetID = data["PresetID"];             // the field's own type chooses the conversion
//     e.bMisReport = data["MisReport"].flag();
//     data["Name"].text(e.szName);                // bounded, terminated, in the local code page
//
// The conversions:
//  - Integers: a number in the stored 64 bits keeps its low 32 bits for a signed field; an unsigned field
//    takes 0 for a negative one. A real is truncated when it lies in the target's range and gives 0 outside.
//    true is 1; texts, null, arrays and objects are 0.
//  - Texts: strings as they are, "true" and "false" for booleans, "" for all else.
//  - Flags: false for null; numbers compare with 0; a non-empty string, array or object is true.
#pragma once

#include "utils/json/node.h"

#include <concepts>
#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>
#include <type_traits>

namespace devcodec {
class Heap;
}

namespace devcodec::json {

template <class T>
concept Number = std::is_arithmetic_v<T> && !std::same_as<T, bool>;

class Value {
public:
    Value() noexcept : node_(&nullNode) {} // the null value
    explicit Value(const Node& node) noexcept : node_(&node) {}

    [[gnu::always_inline]] Value operator[](std::string_view name) const noexcept {
        return Value(json::member(*node_, name, headOf(name)));
    }
    // A literal would also do for the index of an array that this converts to.
    [[gnu::always_inline]] Value operator[](const char* name) const noexcept {
        return (*this)[std::string_view(name)];
    }
    template <std::integral Index>
    Value operator[](Index index) const noexcept {
        return at(static_cast<std::int64_t>(index));
    }

    // Exact type tests. A missing value is null, and null passes as an empty array and as an empty object.
    bool isNull() const noexcept { return node_->type == Node::null; }
    bool present() const noexcept { return !isNull(); }
    bool isBool() const noexcept { return node_->type == Node::boolean; }
    bool isString() const noexcept { return node_->type == Node::string; }
    bool isNumber() const noexcept { return isInteger() || isReal(); }
    bool isReal() const noexcept { return node_->type == Node::real; }
    bool isInteger() const noexcept { return isSigned() || isUnsigned(); }
    bool isSigned() const noexcept { return node_->type == Node::signedInteger; }     // fits 64 signed bits
    bool isUnsigned() const noexcept { return node_->type == Node::unsignedInteger; } // is above them
    bool isArray() const noexcept { return isNull() || node_->type == Node::array; }
    bool isObject() const noexcept { return isNull() || node_->type == Node::object; }

    // Items of an array or members of an object; 0 for every other type.
    int size() const noexcept {
        return node_->type == Node::array || node_->type == Node::object ? static_cast<int>(node_->size) : 0;
    }
    // The size, cut at what an array of the caller holds.
    int size(std::size_t capacity) const noexcept {
        const auto n = static_cast<std::size_t>(size());
        return static_cast<int>(n < capacity ? n : capacity);
    }

    std::int32_t i32() const noexcept { return i32(*node_); }
    std::uint32_t u32() const noexcept { return u32(*node_); }
    std::int64_t i64() const noexcept { return i64(*node_); }
    std::uint64_t u64() const noexcept { return u64(*node_); }
    double real() const noexcept { return real(*node_); }
    float real32() const noexcept; // 0 when a float cannot hold it
    bool flag() const noexcept { return flag(*node_); }

    // Assigning to a number converts by the number's type; 8 and 16 bits keep the low bits of the 32.
    template <Number T>
    operator T() const noexcept {
        if constexpr (std::same_as<T, double>)
            return real();
        else if constexpr (std::same_as<T, float>)
            return real32();
        else if constexpr (sizeof(T) == 8)
            return static_cast<T>(std::is_signed_v<T> ? i64() : static_cast<std::int64_t>(u64()));
        else if constexpr (std::is_signed_v<T>)
            return static_cast<T>(i32());
        else
            return static_cast<T>(u32());
    }

    // The text itself, in UTF-8; it lives as long as the document.
    std::string_view str() const noexcept { return str(*node_); }

    // Fills a whole field: the text in the local code page, cut after its last whole character, then NULs.
    // Gives false, with the field all NUL, when the value is not a string.
    bool text(char* field, std::size_t size) const noexcept { return text(*node_, field, size); }
    template <std::size_t N>
    bool text(char (&field)[N]) const noexcept {
        return text(field, N);
    }
    // The same as long as the text is: as a string, or in memory of the heap; a null pointer when the value
    // is not a string.
    std::string text() const;
    char* text(Heap& heap) const noexcept;
    // The same without conversion: the text's own bytes.
    bool bytes(char* field, std::size_t size) const noexcept;
    template <std::size_t N>
    bool bytes(char (&field)[N]) const noexcept {
        return bytes(field, N);
    }

    // for (json::Value item : value): the items of an array; nothing for any other type.
    class Items {
    public:
        Items(const Value& array, int index) noexcept : array_(array), index_(index) {}
        Value operator*() const noexcept { return array_.at(index_); }
        Items& operator++() noexcept { return ++index_, *this; }
        bool operator!=(const Items& other) const noexcept { return index_ != other.index_; }

    private:
        const Value& array_;
        int index_;
    };
    Items begin() const noexcept { return {*this, 0}; }
    Items end() const noexcept { return {*this, isArray() ? size() : 0}; }

    // Calls visit(name, value) for each member of an object, in byte-wise order of the names.
    template <class Visit>
    void members(Visit&& visit) const {
        eachMember(&visit, [](void* context, std::string_view name, Value value) {
            (*static_cast<std::remove_reference_t<Visit>*>(context))(name, value);
        });
    }

private:
    friend class Builder;
    Value at(std::int64_t index) const noexcept {
        return node_->type == Node::array && index >= 0 && index < node_->size ? Value(node_->items[index])
                                                                               : Value();
    }

    // Taking the node itself, these let a Value live in a register.
    static std::int32_t i32(const Node&) noexcept;
    static std::uint32_t u32(const Node&) noexcept;
    static std::int64_t i64(const Node&) noexcept;
    static std::uint64_t u64(const Node&) noexcept;
    static double real(const Node&) noexcept;
    static bool flag(const Node&) noexcept;
    static std::string_view str(const Node&) noexcept;
    static bool text(const Node&, char* field, std::size_t size) noexcept;
    void eachMember(void* context, void (*visit)(void*, std::string_view, Value)) const;

    const Node* node_;
};

} // namespace devcodec::json
