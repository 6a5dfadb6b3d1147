// What an application's version of a record has, for descriptions that write one: a member of a field that
// the application doesn't know would be written as 0, and the device would lose its setting.
#pragma once

#include <cstdint>

namespace devcodec {

// True for a record without a dwSize, or whose dwSize isn't set. The fields before this one must be the same
// in all versions. Arrays and texts count as a whole.
bool hasField(const auto& record, const auto& field) noexcept {
    if constexpr (requires { record.dwSize; }) {
        const auto end =
            reinterpret_cast<std::uintptr_t>(&field + 1) - reinterpret_cast<std::uintptr_t>(&record);
        return record.dwSize == 0 || end <= record.dwSize;
    }
    return true;
}

} // namespace devcodec
