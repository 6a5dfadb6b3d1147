// What the converters of numbers share: reals cut to integers, and records that consist of numbers.
#pragma once

#include <cstddef>
#include <cstdint>
#include <cstring>
#include <limits>
#include <type_traits>

namespace devcodec {

// The whole part of a real; 0 when a number of 32 bits or less doesn't hold it.
template <class Number>
Number truncated(double real) noexcept {
    static_assert(sizeof(Number) <= 4);
    constexpr double below = std::numeric_limits<Number>::min() - 1.0,
                     past = std::numeric_limits<Number>::max() + 1.0;
    return real > below && real < past ? static_cast<Number>(real) : Number{0};
}

// A number in another type; a real that the type doesn't hold gives 0.
template <class To, class From>
To converted(From number) noexcept {
    if constexpr (std::is_floating_point_v<From> && std::is_integral_v<To>)
        return truncated<To>(number);
    else
        return static_cast<To>(number);
}

// Any record that is nothing but so many numbers of one type: a Rect is four int32_t, and so is an
// int32_t[4].
template <class Record, class Number, std::size_t count>
concept RecordOf = std::is_trivially_copyable_v<Record> && sizeof(Record) == count * sizeof(Number) &&
                   alignof(Record) == alignof(Number);

// The same converter for a record that has its dwSize before the numbers. A wrong dwSize gives false, with
// nothing read or written.
template <class Plain>
struct Sized {
    Plain plain;

    template <class Json, class Record>
    bool operator()(Json json, Record& record) const {
        typename Plain::Numbers numbers;
        static_assert(sizeof record == sizeof record.dwSize + sizeof numbers);
        if (record.dwSize != sizeof record) return false;
        std::memcpy(numbers, reinterpret_cast<const char*>(&record) + sizeof record.dwSize, sizeof numbers);
        const bool done = plain(json, numbers);
        if constexpr (!std::is_const_v<Record>)
            std::memcpy(reinterpret_cast<char*>(&record) + sizeof record.dwSize, numbers, sizeof numbers);
        return done;
    }
};
template <class Plain>
Sized(Plain) -> Sized<Plain>;

} // namespace devcodec
