// The only file that knows the JSON engine.

#include "utils/json/document.h"
#include "utils/text.h"

#include <cmath>
#include <cstdio>
#include <cstring>
#include <json/json.h>
#include <limits>
#include <utility>

namespace devcodec::json {

namespace {

// What a Value refers to when there is nothing to find, so that node_ can be followed without a
// check and lookups can be chained: a missing member's member is again null.
const ::Json::Value& nullNode() noexcept { return ::Json::Value::nullSingleton(); }

// 2^63 and 2^64 as reals: the first values past the signed and the unsigned 64-bit range.
constexpr double pastI64 = 9223372036854775808.0;
constexpr double pastU64 = 18446744073709551616.0;

// Cuts the fraction off a real that fits and gives 0 for others, since converting one out of range
// is undefined. Both bounds are exclusive: with below at -1 and past at 2^32, -0.9 becomes 0 and
// 4294967295.9 becomes 4294967295.
template <class T>
T truncated(double number, double below, double past) noexcept {
    return number > below && number < past ? static_cast<T>(number) : T{0}; // NaN compares false
}

} // namespace

Value::Value() noexcept : node_(&nullNode()) {}

Value Value::operator[](std::string_view name) const noexcept {
    if (node_->type() != ::Json::objectValue) return {};
    const ::Json::Value* found = node_->find(name.data(), name.data() + name.size());
    return found ? Value(*found) : Value();
}

Value Value::at(std::int64_t index) const noexcept {
    if (node_->type() != ::Json::arrayValue || index < 0 || index >= node_->size()) return {};
    return Value((*node_)[static_cast<::Json::ArrayIndex>(index)]);
}

bool Value::isNull() const noexcept { return node_->type() == ::Json::nullValue; }
bool Value::isBool() const noexcept { return node_->type() == ::Json::booleanValue; }
bool Value::isString() const noexcept { return node_->type() == ::Json::stringValue; }
bool Value::isReal() const noexcept { return node_->type() == ::Json::realValue; }
bool Value::isSigned() const noexcept { return node_->type() == ::Json::intValue; }
bool Value::isUnsigned() const noexcept { return node_->type() == ::Json::uintValue; }
bool Value::isNumber() const noexcept { return isInteger() || isReal(); }
// Null passes for an empty array and, below, for an empty object; code that must tell them apart
// asks isNull first, as writeValue does.
bool Value::isArray() const noexcept { return isNull() || node_->type() == ::Json::arrayValue; }
bool Value::isObject() const noexcept { return isNull() || node_->type() == ::Json::objectValue; }

int Value::size() const noexcept {
    const auto type = node_->type();
    return type == ::Json::arrayValue || type == ::Json::objectValue ? static_cast<int>(node_->size()) : 0;
}

// Signed integers keep their low 32 bits, so 4294967297 gives 1, whereas a real out of range gives
// 0. Strings, lists and null give 0 too.
std::int32_t Value::i32() const noexcept {
    switch (node_->type()) {
    case ::Json::intValue: return static_cast<std::int32_t>(node_->asLargestInt());
    case ::Json::uintValue: {
        const auto number = node_->asLargestUInt();
        return number < std::numeric_limits<std::int32_t>::max() ? static_cast<std::int32_t>(number) : 0;
    }
    case ::Json::realValue: return truncated<std::int32_t>(node_->asDouble(), -2147483649.0, 2147483648.0);
    case ::Json::booleanValue: return node_->asBool();
    default: return 0;
    }
}

std::uint32_t Value::u32() const noexcept {
    switch (node_->type()) {
    case ::Json::intValue: {
        const auto number = node_->asLargestInt();
        return number < 0 ? 0 : static_cast<std::uint32_t>(number);
    }
    case ::Json::uintValue: return static_cast<std::uint32_t>(node_->asLargestUInt());
    case ::Json::realValue: return truncated<std::uint32_t>(node_->asDouble(), -1.0, 4294967296.0);
    case ::Json::booleanValue: return node_->asBool();
    default: return 0;
    }
}

std::int64_t Value::i64() const noexcept {
    switch (node_->type()) {
    case ::Json::intValue: return node_->asLargestInt();
    case ::Json::uintValue: {
        const auto number = node_->asLargestUInt();
        return number <= static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max())
                   ? static_cast<std::int64_t>(number)
                   : 0;
    }
    case ::Json::realValue: {
        const double number = node_->asDouble();
        // Not left to truncated: -2^63 - 1 has no double of its own and rounds to -2^63, so an
        // exclusive lower bound would turn away the smallest valid number. The upper bound stays
        // exclusive, as 2^63 is already too large.
        return number >= -pastI64 && number < pastI64 ? static_cast<std::int64_t>(number) : 0;
    }
    case ::Json::booleanValue: return node_->asBool();
    default: return 0;
    }
}

std::uint64_t Value::u64() const noexcept {
    switch (node_->type()) {
    case ::Json::intValue: {
        const auto number = node_->asLargestInt();
        return number < 0 ? 0 : static_cast<std::uint64_t>(number);
    }
    case ::Json::uintValue: return node_->asLargestUInt();
    case ::Json::realValue: return truncated<std::uint64_t>(node_->asDouble(), -1.0, pastU64);
    case ::Json::booleanValue: return node_->asBool();
    default: return 0;
    }
}

double Value::real() const noexcept {
    switch (node_->type()) {
    case ::Json::intValue:
    case ::Json::uintValue:
    case ::Json::realValue:
    case ::Json::booleanValue: return node_->asDouble();
    default: return 0;
    }
}

float Value::real32() const noexcept {
    const double number = real();
    // The test comes before the cast, as a double past the range of float has no defined
    // conversion. NaN fails it as well, so 1e39, infinity and NaN give 0.
    return std::fabs(number) <= std::numeric_limits<float>::max() ? static_cast<float>(number) : 0.0F;
}

bool Value::flag() const noexcept {
    switch (node_->type()) {
    case ::Json::booleanValue: return node_->asBool();
    case ::Json::intValue: return node_->asLargestInt() != 0;
    case ::Json::uintValue: return node_->asLargestUInt() != 0;
    case ::Json::realValue: return node_->asDouble() != 0;
    case ::Json::stringValue: return !str().empty();
    default: return size() != 0;
    }
}

// For a string, a view into the node that lasts no longer than its content. The length comes from
// getString, so NULs inside a text are kept. Numbers give an empty view, but booleans their word,
// which writeValue uses.
std::string_view Value::str() const noexcept {
    if (isBool()) return node_->asBool() ? "true" : "false";
    const char* begin = nullptr;
    const char* end = nullptr;
    if (!isString() || !node_->getString(&begin, &end)) return {};
    return {begin, static_cast<std::size_t>(end - begin)};
}

bool Value::text(char* field, std::size_t size) const noexcept {
    // The whole field is cleared, so a caller that ignores the result finds an empty text and
    // nothing from before.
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

// The context goes to visit untouched, which lets a plain function pointer serve a callable with
// state. The library keeps members sorted by name, so they come in that order and not in that of
// the text.
void Value::eachMember(void* context, void (*visit)(void*, std::string_view, Value)) const {
    if (node_->type() != ::Json::objectValue) return;
    for (auto member = node_->begin(); member != node_->end(); ++member) {
        const char* end = nullptr;
        const char* name = member.memberName(&end);
        visit(context, {name, static_cast<std::size_t>(end - name)}, Value(*member));
    }
}

// Building ------------------------------------------------------------------------------------------------

Builder Builder::operator[](std::string_view name) const {
    // Whatever stood here is dropped unless it is an object already. demand then adds a null
    // member if the name is missing, so merely asking for a name creates it.
    if (node_->type() != ::Json::objectValue) makeObject();
    return Builder(*node_->demand(name.data(), name.data() + name.size()));
}

Builder Builder::at(std::uint32_t index) const {
    if (node_->type() != ::Json::arrayValue) makeArray();
    // An index behind the end makes a new null item there, and the size becomes index + 1.
    return Builder((*node_)[index]);
}

// The size is the index behind the last item. The type is asked first because an object has a size
// too: one with three members would get its first item at index 3.
Builder Builder::append() const { return at(node_->type() == ::Json::arrayValue ? node_->size() : 0); }

void Builder::operator=(std::int32_t number) const { *node_ = ::Json::Value(number); }
void Builder::operator=(std::uint32_t number) const { *node_ = ::Json::Value(number); }
void Builder::operator=(std::int64_t number) const { *node_ = ::Json::Value(::Json::Int64{number}); }
void Builder::operator=(std::uint64_t number) const { *node_ = ::Json::Value(::Json::UInt64{number}); }
void Builder::operator=(double number) const { *node_ = ::Json::Value(number); }
void Builder::operator=(bool flag) const { *node_ = ::Json::Value(flag); }
// A default string_view holds a null pointer, so an empty text is taken from a literal instead of
// from its data.
void Builder::operator=(std::string_view utf8) const {
    *node_ = utf8.empty() ? ::Json::Value("") : ::Json::Value(utf8.data(), utf8.data() + utf8.size());
}
// The copy is complete before the old content goes, so a value can be replaced by one of its own
// members.
void Builder::operator=(Value copied) const { *node_ = ::Json::Value(*copied.node_); }

void Builder::text(const char* field, std::size_t size) const {
    *this = std::string_view(text::toUtf8(text::field(field, size)));
}

void Builder::makeObject() const { *node_ = ::Json::Value(::Json::objectValue); }
void Builder::makeArray() const { *node_ = ::Json::Value(::Json::arrayValue); }

// Documents -----------------------------------------------------------------------------------------------

Document::Document() : node_(std::make_unique<::Json::Value>()) {}
Document::Document(std::unique_ptr<::Json::Value> node) noexcept : node_(std::move(node)) {}
Document::Document(Document&&) noexcept = default;
Document& Document::operator=(Document&&) noexcept = default;
Document::~Document() = default;

Document Document::invalid() noexcept { return Document(nullptr); }

Value Document::root() const noexcept { return node_ ? Value(*node_) : Value(); }
Builder Document::build() noexcept { return Builder(*node_); }

Document Document::read(std::string_view text) {
    static const ::Json::CharReaderBuilder settings = [] {
        ::Json::CharReaderBuilder builder;
        // Comments in the text are then skipped instead of being stored with the values.
        builder["collectComments"] = false;
        return builder;
    }();
    const std::unique_ptr<::Json::CharReader> reader(settings.newCharReader());
    auto node = std::make_unique<::Json::Value>();
    try {
        if (reader->parse(text.data(), text.data() + text.size(), node.get(), nullptr))
            return Document(std::move(node));
    } catch (const ::Json::Exception&) {
        // nested deeper than the reader takes
    }
    return Document(nullptr);
}

// Writing -------------------------------------------------------------------------------------------------

namespace {

void writeReal(std::string& out, double number) {
    if (!std::isfinite(number)) {
        out += "null"; // JSON has no word for it
        return;
    }
    char digits[40];
    // The # keeps the decimal point and trailing zeros, so that a whole number still reads back as
    // a real: 2 is written as 2.000000000000000, with 16 significant digits. Long results, such as
    // -1.234567890123456e-308, fit well into 40 characters.
    const int length = std::snprintf(digits, sizeof digits, "%#.16g", number);
    for (int i = 0; i < length; ++i) out += digits[i] == ',' ? '.' : digits[i]; // a locale's decimal comma
}

void writeString(std::string& out, std::string_view text) {
    out += '"';
    for (const char c : text) {
        switch (c) {
        case '"': out += "\\\""; break;
        case '\\': out += "\\\\"; break;
        case '/': out += "\\/"; break;
        case '\b': out += "\\b"; break;
        case '\f': out += "\\f"; break;
        case '\n': out += "\\n"; break;
        case '\r': out += "\\r"; break;
        case '\t': out += "\\t"; break;
        default:
            // Without the cast, bytes of 0x80 and more would be negative where char is signed, and
            // UTF-8 text would be escaped byte by byte. As it is, they pass unchanged.
            if (static_cast<unsigned char>(c) < 0x20) {
                char escaped[8];
                std::snprintf(escaped, sizeof escaped, "\\u%04X", static_cast<unsigned>(c));
                out += escaped;
            } else {
                out += c;
            }
        }
    }
    out += '"';
}

// The order of the tests matters: null comes first because isArray and isObject accept it too, and
// what is left at the end can only be an integer.
void writeValue(std::string& out, Value value) {
    const char* separator = " ";
    if (value.isNull()) {
        out += "null";
    } else if (value.isArray()) {
        out += '[';
        for (const Value item : value) {
            // The first item gets a blank before it, later ones a comma and a blank: 1 and 2 give
            // [ 1, 2 ].
            out += std::exchange(separator, ", ");
            writeValue(out, item);
        }
        // An empty list has had no separator and comes out with two blanks between its brackets.
        out += value.size() ? " ]" : "  ]";
    } else if (value.isObject()) {
        out += '{';
        value.members([&](std::string_view name, Value member) {
            out += std::exchange(separator, ", ");
            writeString(out, name);
            out += " : ";
            writeValue(out, member);
        });
        out += value.size() ? " }" : "  }";
    } else if (value.isString()) {
        writeString(out, value.str());
    } else if (value.isReal()) {
        writeReal(out, value.real());
    } else if (value.isBool()) {
        out += value.str();
    } else {
        // Numbers from 2^63 on must go through u64, as i64 gives 0 for them.
        out += value.isSigned() ? std::to_string(value.i64()) : std::to_string(value.u64());
    }
}

} // namespace

std::string write(Value value) {
    std::string out;
    writeValue(out, value);
    out += '\n';
    return out;
}

} // namespace devcodec::json
