// Looking into values that were read, and the lenient conversions.

#include "utils/json/value.h"

#include "utils/heap.h"
#include "utils/json/node.h"
#include "utils/text.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <limits>
#include <span>
#include <vector>

namespace devcodec::json {

namespace {

// 2^63 and 2^64 as reals: the first values past the signed and the unsigned 64-bit range.
constexpr double pastI64 = 9223372036854775808.0;
constexpr double pastU64 = 18446744073709551616.0;

// Both bounds lie outside the range, because the cast drops the fraction: with -1.0 as `below`,
// -0.5 still gives 0 for an unsigned type. The test has to come first, since casting a real that
// doesn't fit is undefined behaviour.
template <class T>
T truncated(double number, double below, double past) noexcept {
    return number > below && number < past ? static_cast<T>(number) : T{0}; // NaN compares false
}

} // namespace

// A signed integer keeps its low 32 bits, so 4294967297 gives 1, but a real of the same size gives
// 0.
std::int32_t Value::i32(const Node& node) noexcept {
    switch (node.type) {
    case Node::signedInteger:
    case Node::boolean: return static_cast<std::int32_t>(node.integer);
    case Node::unsignedInteger:
        return node.natural < std::numeric_limits<std::int32_t>::max()
                   ? static_cast<std::int32_t>(node.natural)
                   : 0;
    case Node::real: return truncated<std::int32_t>(node.number, -2147483649.0, 2147483648.0);
    default: return 0;
    }
}

// A negative number gives 0 instead of wrapping: -1 doesn't become 4294967295. Larger ones keep
// their low 32 bits.
std::uint32_t Value::u32(const Node& node) noexcept {
    switch (node.type) {
    case Node::signedInteger:
    case Node::boolean: return node.integer < 0 ? 0 : static_cast<std::uint32_t>(node.integer);
    case Node::unsignedInteger: return static_cast<std::uint32_t>(node.natural);
    case Node::real: return truncated<std::uint32_t>(node.number, -1.0, 4294967296.0);
    default: return 0;
    }
}

std::int64_t Value::i64(const Node& node) noexcept {
    switch (node.type) {
    case Node::signedInteger:
    case Node::boolean: return node.integer;
    case Node::unsignedInteger:
        return node.natural <= static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max())
                   ? static_cast<std::int64_t>(node.natural)
                   : 0;
    case Node::real:
        // The lower bound is inclusive here, unlike in truncated: -2^63 itself fits, and the next
        // whole number below it has no double of its own that could serve as an exclusive bound.
        return node.number >= -pastI64 && node.number < pastI64 ? static_cast<std::int64_t>(node.number) : 0;
    default: return 0;
    }
}

std::uint64_t Value::u64(const Node& node) noexcept {
    switch (node.type) {
    case Node::signedInteger:
    case Node::boolean: return node.integer < 0 ? 0 : static_cast<std::uint64_t>(node.integer);
    case Node::unsignedInteger: return node.natural;
    case Node::real: return truncated<std::uint64_t>(node.number, -1.0, pastU64);
    default: return 0;
    }
}

// Integers beyond 2^53 may be rounded: 9007199254740993 reads as 9007199254740992.
double Value::real(const Node& node) noexcept {
    switch (node.type) {
    case Node::signedInteger:
    case Node::boolean: return static_cast<double>(node.integer);
    case Node::unsignedInteger: return static_cast<double>(node.natural);
    case Node::real: return node.number;
    default: return 0;
    }
}

float Value::real32() const noexcept {
    const double number = real();
    // Checked before narrowing, so 1e39 gives 0 and not infinity. NaN fails the comparison and
    // gives 0 as well.
    return std::fabs(number) <= std::numeric_limits<float>::max() ? static_cast<float>(number) : 0.0F;
}

// A string counts by its length alone, so "false" and "0" are both true. Booleans and both kinds
// of integers end in the default case.
bool Value::flag(const Node& node) noexcept {
    switch (node.type) {
    case Node::null: return false;
    case Node::real: return node.number != 0;
    case Node::string:
    case Node::array:
    case Node::object: return node.size != 0;
    default: return node.integer != 0;
    }
}

std::string_view Value::str(const Node& node) noexcept {
    if (node.type == Node::string) return {node.text, node.size};
    if (node.type == Node::boolean) return node.integer ? "true" : "false";
    return {};
}

// Only real strings count: a boolean clears the field and gives false, although the overload that
// returns a std::string gives "true" or "false" for it. A failed read overwrites whatever the
// field held before.
bool Value::text(const Node& node, char* field, std::size_t size) noexcept {
    if (node.type != Node::string) return std::memset(field, 0, size), false;
    text::toLocal({node.text, node.size}, field, size);
    return true;
}

std::string Value::text() const { return text::toLocal(str()); }

// The type is tested first, so that an empty string is converted like any other and only a value
// of another type gives the null pointer.
char* Value::text(Heap& heap) const noexcept { return isString() ? text::toLocal(str(), heap) : nullptr; }

bool Value::bytes(char* field, std::size_t size) const noexcept {
    if (!isString()) return std::memset(field, 0, size), false;
    text::copy(str(), field, size);
    return true;
}

void Value::eachMember(void* context, void (*visit)(void*, std::string_view, Value)) const {
    if (node_->type != Node::object) return;
    const std::span members(node_->members, node_->size);
    // Members that already lie in order are visited in place, without memory of their own.
    if (node_->sorted) {
        for (const Member& member : members) visit(context, member.name.text, Value(member.value));
        return;
    }
    // Pointers are sorted instead of the members, so the node stays as it is for others who read
    // it. This allocates and may throw, which is why the method isn't noexcept.
    std::vector<const Member*> sorted(members.size());
    std::ranges::transform(members, sorted.begin(), [](const Member& member) { return &member; });
    std::ranges::sort(sorted, [](const Member* a, const Member* b) { return a->name < b->name; });
    for (const Member* member : sorted) visit(context, member->name.text, Value(member->value));
}

} // namespace devcodec::json
