// What an application's version of a record has, for descriptions that write one: a member of a field that
// the application doesn't know would be written as 0, and the device would lose its setting.
#pragma once

#include <cstdint>

namespace devcodec {

// The fields before this one must be the same in all versions. Arrays and texts count as a whole.
bool hasField(const auto& record, const auto& field) noexcept {
    return reinterpret_cast<std::uintptr_t>(&field + 1) <=
           reinterpret_cast<std::uintptr_t>(&record) + record.dwSize;
}

} // namespace devcodec
