// The code of an event, or of a type of rules, by its name in event_table.h. Any other name doesn't compile.
#pragma once

#include "protocol/names/event_table.h"

namespace devcodec {

struct EventCode {
    template <std::size_t size>
    consteval EventCode(const char (&name)[size]) : code(find(name)) {}
    constexpr EventCode(std::uint32_t number) noexcept : code(number) {} // the few that have no name there
    constexpr operator std::uint32_t() const noexcept { return code; }

    std::uint32_t code;

private:
    static consteval std::uint32_t find(std::string_view name) {
        for (const CodedName& row : eventRows)
            if (row.name == name) return row.code;
        throw "event_table.h has no such name";
    }
};

// Crossing a line comes in two forms: with a list of objects it has a structure, and a code, of its own.
// Devices call both "CrossLineDetection".
inline constexpr EventCode crossLineObjects = 0x151U;

} // namespace devcodec
