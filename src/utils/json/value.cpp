// Looking into values that were read, and the lenient conversions.

#include "utils/json/value.h"

#include "utils/heap.h"
#include "utils/json/node.h"
#include "utils/text.h"

#include <bit>
#include <cmath>
#include <cstring>
#include <limits>

static_assert(std::endian::native == std::endian::little, "headOf turns the bytes around");

namespace devcodec::json {

namespace {

constexpr Node nullNode;

// 2^63 and 2^64 as reals: the first values past the signed and the unsigned 64-bit range.
constexpr double pastI64 = 9223372036854775808.0;
constexpr double pastU64 = 18446744073709551616.0;

template <class T>
T truncated(double number, double below, double past) noexcept {
    return number > below && number < past ? static_cast<T>(number) : T{0}; // NaN compares false
}

} // namespace

Value::Value() noexcept : node_(&nullNode) {}

Value Value::operator[](std::string_view name) const noexcept {
    if (node_->type != Node::object) return {};
    const std::uint64_t head = headOf(name);
    const Member* member = node_->members;
    const Member* const end = member + node_->size;
    for (std::size_t left = node_->size; left > 0;) {
        const std::size_t half = left / 2;
        const bool after = member[half].head < head;
        member += after ? left - half : 0;
        left = half;
    }
    for (; member != end && member->head == head; ++member)
        if (member->name == name) return Value(member->value);
    return {};
}

Value Value::at(std::int64_t index) const noexcept {
    return node_->type == Node::array && index >= 0 && index < node_->size ? Value(node_->items[index])
                                                                           : Value();
}

bool Value::isNull() const noexcept { return node_->type == Node::null; }
bool Value::isBool() const noexcept { return node_->type == Node::boolean; }
bool Value::isString() const noexcept { return node_->type == Node::string; }
bool Value::isReal() const noexcept { return node_->type == Node::real; }
bool Value::isSigned() const noexcept { return node_->type == Node::signedInteger; }
bool Value::isUnsigned() const noexcept { return node_->type == Node::unsignedInteger; }
bool Value::isNumber() const noexcept { return isInteger() || isReal(); }
bool Value::isArray() const noexcept { return isNull() || node_->type == Node::array; }
bool Value::isObject() const noexcept { return isNull() || node_->type == Node::object; }

int Value::size() const noexcept {
    return node_->type == Node::array || node_->type == Node::object ? static_cast<int>(node_->size) : 0;
}

std::int32_t Value::i32() const noexcept {
    switch (node_->type) {
    case Node::signedInteger:
    case Node::boolean: return static_cast<std::int32_t>(node_->integer);
    case Node::unsignedInteger:
        return node_->natural < std::numeric_limits<std::int32_t>::max()
                   ? static_cast<std::int32_t>(node_->natural)
                   : 0;
    case Node::real: return truncated<std::int32_t>(node_->number, -2147483649.0, 2147483648.0);
    default: return 0;
    }
}

std::uint32_t Value::u32() const noexcept {
    switch (node_->type) {
    case Node::signedInteger:
    case Node::boolean: return node_->integer < 0 ? 0 : static_cast<std::uint32_t>(node_->integer);
    case Node::unsignedInteger: return static_cast<std::uint32_t>(node_->natural);
    case Node::real: return truncated<std::uint32_t>(node_->number, -1.0, 4294967296.0);
    default: return 0;
    }
}

std::int64_t Value::i64() const noexcept {
    switch (node_->type) {
    case Node::signedInteger:
    case Node::boolean: return node_->integer;
    case Node::unsignedInteger:
        return node_->natural <= static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max())
                   ? static_cast<std::int64_t>(node_->natural)
                   : 0;
    case Node::real:
        return node_->number >= -pastI64 && node_->number < pastI64 ? static_cast<std::int64_t>(node_->number)
                                                                    : 0;
    default: return 0;
    }
}

std::uint64_t Value::u64() const noexcept {
    switch (node_->type) {
    case Node::signedInteger:
    case Node::boolean: return node_->integer < 0 ? 0 : static_cast<std::uint64_t>(node_->integer);
    case Node::unsignedInteger: return node_->natural;
    case Node::real: return truncated<std::uint64_t>(node_->number, -1.0, pastU64);
    default: return 0;
    }
}

double Value::real() const noexcept {
    switch (node_->type) {
    case Node::signedInteger:
    case Node::boolean: return static_cast<double>(node_->integer);
    case Node::unsignedInteger: return static_cast<double>(node_->natural);
    case Node::real: return node_->number;
    default: return 0;
    }
}

float Value::real32() const noexcept {
    const double number = real();
    return std::fabs(number) <= std::numeric_limits<float>::max() ? static_cast<float>(number) : 0.0F;
}

bool Value::flag() const noexcept {
    switch (node_->type) {
    case Node::null: return false;
    case Node::real: return node_->number != 0;
    case Node::string:
    case Node::array:
    case Node::object: return node_->size != 0;
    default: return node_->integer != 0;
    }
}

std::string_view Value::str() const noexcept {
    if (isString()) return {node_->text, node_->size};
    if (isBool()) return node_->integer ? "true" : "false";
    return {};
}

bool Value::text(char* field, std::size_t size) const noexcept {
    if (!isString()) return std::memset(field, 0, size), false;
    text::toLocal(str(), field, size);
    return true;
}

char* Value::text(Heap& heap) const noexcept { return isString() ? text::toLocal(str(), heap) : nullptr; }

bool Value::bytes(char* field, std::size_t size) const noexcept {
    if (!isString()) return std::memset(field, 0, size), false;
    text::copy(str(), field, size);
    return true;
}

void Value::eachMember(void* context, void (*visit)(void*, std::string_view, Value)) const {
    if (node_->type != Node::object) return;
    for (std::uint32_t i = 0; i < node_->size; ++i)
        visit(context, node_->members[i].name, Value(node_->members[i].value));
}

} // namespace devcodec::json
