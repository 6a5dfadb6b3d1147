// Tables of words that carry numbers of their own, searched both ways without walking them.
//
//     constexpr CodedName resolutionRows[] = {{2, "BCIF"}, {2, "2CIF"}, {3, "CIF"}}; // in order of codes
//     constexpr NameTable resolutions(resolutionRows, Letters::anyCase);
//
//     resolutions.code("cif", 255)         3, and 255 for a word that no row has
//     resolutions.name(2, "Original")      "BCIF": where a word or a code stands twice, its first row counts
//
// Rows may hold more than that: find() gives the whole row of a name. The compiler builds the table, so it is
// there before anything runs and needs no lock.
#pragma once

#include "utils/names.h"
#include "utils/text.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cstddef>
#include <cstdint>
#include <string_view>

namespace devcodec {

enum class Letters { exact, anyCase }; // anyCase folds ASCII letters only

template <class Row, std::size_t N>
class NameTable {
public:
    consteval explicit NameTable(const Row (&rows)[N], Letters letters = Letters::exact)
        : rows_(rows), letters_(letters) {
        if constexpr (requires { rows->code; }) {
            if (!std::ranges::is_sorted(rows, {}, &Row::code))
                throw "the rows must stand in order of their codes";
        }
        for (std::size_t row = 0; row < N; ++row) {
            std::size_t slot = firstSlot(rows[row].name);
            while (slots_[slot] != 0) slot = next(slot);
            slots_[slot] = static_cast<std::uint16_t>(row + 1);
        }
    }

    // The first row with this name, or a null pointer.
    const Row* find(std::string_view name) const noexcept {
        for (std::size_t slot = firstSlot(name); slots_[slot] != 0; slot = next(slot)) {
            const Row& row = rows_[slots_[slot] - 1];
            if (letters_ == Letters::exact ? row.name == name : text::equalNoCase(row.name, name))
                return &row;
        }
        return nullptr;
    }

    template <class Code>
    Code code(std::string_view name, Code unknown) const noexcept {
        const Row* row = find(name);
        return row ? static_cast<Code>(row->code) : unknown;
    }

    std::string_view name(std::uint32_t code, std::string_view unknown = {}) const noexcept {
        const Row* row = std::ranges::lower_bound(rows_, rows_ + N, code, {}, &Row::code);
        return row != rows_ + N && row->code == code ? row->name : unknown;
    }

private:
    // From a name's hash on, the first free slot holds its row's number plus one. Half of them stay free.
    static constexpr std::size_t slotCount = std::bit_ceil(2 * N);
    static_assert(N < 0xFFFF);

    static constexpr std::size_t firstSlot(std::string_view name) noexcept {
        std::uint32_t hash = 2166136261; // FNV-1a, blind to the case of letters
        for (const char c : name) hash = (hash ^ static_cast<std::uint8_t>(c | 0x20)) * 16777619;
        return hash % slotCount;
    }
    static constexpr std::size_t next(std::size_t slot) noexcept { return (slot + 1) % slotCount; }

    const Row* rows_;
    Letters letters_;
    std::array<std::uint16_t, slotCount> slots_{};
};

} // namespace devcodec
