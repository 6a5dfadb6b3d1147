// The compact text that devices read.

#include "utils/json/document.h"

#include <cmath>
#include <cstdio>
#include <utility>

namespace devcodec::json {

namespace {

void writeReal(std::string& out, double number) {
    if (!std::isfinite(number)) {
        out += "null"; // JSON has no word for it
        return;
    }
    char digits[40];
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

void writeValue(std::string& out, Value value) {
    const char* separator = " ";
    if (value.isNull()) {
        out += "null";
    } else if (value.isArray()) {
        out += '[';
        for (const Value item : value) {
            out += std::exchange(separator, ", ");
            writeValue(out, item);
        }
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

std::string writeFirstItem(std::string_view text) {
    const Document document = Document::read(text);
    if (!document.valid()) return {};
    const Value root = document.root();
    return write(root.isArray() ? root[0] : root);
}

} // namespace devcodec::json
