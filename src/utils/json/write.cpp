// The compact text that devices read.

#include "utils/json/document.h"

#include <array>
#include <charconv>
#include <cmath>
#include <iterator>
#include <utility>

namespace devcodec::json {

namespace {

template <class Number>
void writeInteger(std::string& out, Number number) {
    // The longest 64-bit numbers, such as -9223372036854775808, take 20 characters. to_chars
    // writes no NUL, so the length comes from the pointer it returns.
    char digits[24];
    out.append(digits, std::to_chars(digits, std::end(digits), number).ptr);
}

// As "%#.16g" does in every locale. A point at the end gets a 0 behind it.
void writeReal(std::string& out, double number) {
    if (!std::isfinite(number)) {
        out += "null"; // JSON has no word for it
        return;
    }
    // Zeroed, because strtod and atoi below need a NUL behind the digits and to_chars writes none.
    char digits[40] = {};
    const auto convert = [&](std::chars_format format, int decimals) {
        return std::string_view(digits,
                                std::to_chars(digits, std::end(digits), number, format, decimals).ptr);
    };
    std::string_view text = convert(std::chars_format::scientific, 15);
    if (std::isinf(std::strtod(digits, nullptr))) // the largest ones, rounded up
        return void(out += convert(std::chars_format::scientific, 16));
    // The exponent is taken from the rounded text, not from the number: 9.9999999999999999 has
    // become 1.000000000000000e+01 and counts as 1.
    const int exponent = std::atoi(text.data() + text.find('e') + 1);
    // Keeps 16 significant digits in either form: 0.1 has exponent -1, gets 16 decimals and reads
    // 0.1000000000000000. This overwrites the buffer that `text` views, so the exponent must be
    // known before.
    if (exponent >= -4 && exponent < 16) text = convert(std::chars_format::fixed, 15 - exponent);
    out += text;
    // With exponent 15 no decimals are left and to_chars writes no point: 1234567890123456 becomes
    // 1234567890123456.0.
    if (exponent == 15) out += ".0";
}

// The fewest digits that read as the same number, and as a real.
void writeShortReal(std::string& out, double number) {
    if (!std::isfinite(number)) return writeReal(out, number);
    char digits[40];
    const std::string_view text(digits, std::to_chars(digits, std::end(digits), number).ptr);
    out += text;
    // Without this 3.0 would be written as 3 and read back as an integer. 1e+22 has its "e" and
    // stays.
    if (text.find_first_of(".e") == text.npos) out += ".0";
}

// Whether a byte stands in a text as it is.
constexpr auto plain = [] {
    std::array<bool, 256> bytes{};
    // Bytes from 0x80 up are plain, so UTF-8 sequences pass unchanged.
    for (int c = 0x20; c < 256; ++c) bytes[c] = c != '"' && c != '\\' && c != '/';
    return bytes;
}();

void writeEscaped(std::string& out, char c) {
    constexpr std::string_view characters = "\"\\/\b\f\n\r\t", letters = "\"\\/bfnrt";
    out += '\\';
    if (const std::size_t i = characters.find(c); i != characters.npos)
        out += letters[i];
    else
        ((out += "u00") += "01"[c >> 4]) += "0123456789ABCDEF"[c & 0xF];
}

// Copies runs of plain bytes in one piece: for a/b it appends a, then the escaped slash, and the b
// after the loop.
void writeString(std::string& out, std::string_view text) {
    out += '"';
    auto written = text.begin();
    for (auto c = text.begin(); c != text.end(); ++c) {
        if (plain[static_cast<unsigned char>(*c)]) continue;
        out.append(written, c);
        writeEscaped(out, *c);
        written = c + 1;
    }
    out.append(written, text.end());
    out += '"';
}

// The separator is handed out once as the opening blank and from then on as the comma. The long
// form gives [ 1, 2 ] and, with two blanks, [  ] for an empty array; the short one gives [1,2] and
// [].
template <bool isShort>
void writeValue(std::string& out, Value value) {
    constexpr const char* next = isShort ? "," : ", ";
    const char* separator = isShort ? "" : " ";
    // Must be the first test, because null also passes as an array and as an object.
    if (value.isNull()) {
        out += "null";
    } else if (value.isArray()) {
        out += '[';
        for (const Value item : value) {
            out += std::exchange(separator, next);
            writeValue<isShort>(out, item);
        }
        out += isShort ? "]" : value.size() ? " ]" : "  ]";
    } else if (value.isObject()) {
        out += '{';
        value.members([&](std::string_view name, Value member) {
            out += std::exchange(separator, next);
            writeString(out, name);
            out += isShort ? ":" : " : ";
            writeValue<isShort>(out, member);
        });
        out += isShort ? "}" : value.size() ? " }" : "  }";
    } else if (value.isString()) {
        writeString(out, value.str());
    } else if (value.isReal()) {
        isShort ? writeShortReal(out, value.real()) : writeReal(out, value.real());
    } else if (value.isBool()) {
        out += value.str();
    } else {
        value.isSigned() ? writeInteger(out, value.i64()) : writeInteger(out, value.u64());
    }
}

} // namespace

std::string write(Value value) {
    std::string out;
    writeValue<false>(out, value);
    out += '\n';
    return out;
}

std::string writeShort(Value value) {
    std::string out;
    writeValue<true>(out, value);
    return out;
}

// A text that can't be read gives an empty string. An empty array gives null and a newline, since
// its missing first item reads as the null value. The document has to live until the text is
// written, as the values only view it.
std::string writeFirstItem(std::string_view text) {
    const Document document = Document::read(text);
    if (!document.valid()) return {};
    const Value root = document.root();
    return write(root.isArray() ? root[0] : root);
}

} // namespace devcodec::json
