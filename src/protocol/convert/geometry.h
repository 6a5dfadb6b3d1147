// Points, rectangles, colours and other short arrays of numbers: [x, y], [left, top, right, bottom].
//
// Each name below is one row: what the items are read as or written from, and how many there are. The record
// can be any that consists of just these numbers: a Rect, an int32_t[4], a structure of four int32_t.
//
//     ParseRect(data["BoundingBox"], object.stuBoundingBox);
//     PacketPoint(rule["DetectRegion"][i], r.stuDetectRegion[i]);
#pragma once

#include "utils/json/document.h"

#include <devcodec/common.h>

#include <array>
#include <cstring>
#include <type_traits>

namespace devcodec {

template <class Record, class Number, std::size_t count>
concept RecordOf = std::is_trivially_copyable_v<Record> && sizeof(Record) == count * sizeof(Number) &&
                   alignof(Record) == alignof(Number);

// What becomes of the record when the value is not an array of exactly the right size.
enum class Misfit {
    keeps,  // it stays as it was
    clears, // it becomes all zero
    reads,  // it takes the items that there are, and 0 for the others
};

// Gives false for an array of another size and for everything that is not an array.
template <class Number, std::size_t count, Misfit misfit = Misfit::keeps>
struct ArrayReader {
    template <RecordOf<Number, count> Record>
    bool operator()(json::Value array, Record& record) const noexcept {
        const bool fits = array.isArray() && array.size() == static_cast<int>(count);
        if (!fits && misfit == Misfit::keeps) return false;
        std::array<Number, count> numbers{};
        if (fits || misfit == Misfit::reads)
            for (std::size_t i = 0; i < count; ++i) numbers[i] = array[i];
        std::memcpy(&record, numbers.data(), sizeof record);
        return fits;
    }
};

inline constexpr ArrayReader<std::int32_t, 2> ParseIntArray2;
inline constexpr ArrayReader<std::int32_t, 3> ParseIntArray3;
inline constexpr ArrayReader<std::int32_t, 4> ParseIntArray4;
inline constexpr ArrayReader<std::uint32_t, 2> ParseUIntArray2;
inline constexpr ArrayReader<std::uint32_t, 4, Misfit::clears> ParseUIntArray4;
inline constexpr ArrayReader<std::int16_t, 4> ParseShortArray4;
inline constexpr ArrayReader<float, 2> ParseFloatArray2;
inline constexpr ArrayReader<std::int16_t, 2> ParsePoint;
inline constexpr ArrayReader<std::uint16_t, 2> ParsePointUnsigned;
inline constexpr ArrayReader<std::int32_t, 4, Misfit::clears> ParseRect;
inline constexpr ArrayReader<std::uint16_t, 4, Misfit::clears> ParseShortRect;
inline constexpr ArrayReader<std::int32_t, 3, Misfit::reads> ReadIntArray3;

// What becomes of further items that the target already holds.
enum class Rest { stays, goes };

template <class Number, std::size_t count, Rest rest = Rest::stays>
struct ArrayWriter {
    template <RecordOf<Number, count> Record>
    bool operator()(json::Builder array, const Record& record) const {
        std::array<Number, count> numbers;
        std::memcpy(numbers.data(), &record, sizeof record);
        if (rest == Rest::goes) array.makeArray();
        for (std::size_t i = 0; i < count; ++i) array[i] = numbers[i];
        return true;
    }
};

inline constexpr ArrayWriter<std::int32_t, 2> PacketIntArray2;
inline constexpr ArrayWriter<std::int32_t, 2, Rest::goes> PacketIntArray2Resized;
inline constexpr ArrayWriter<std::int32_t, 3> PacketIntArray3;
inline constexpr ArrayWriter<std::int32_t, 4> PacketIntArray4;
inline constexpr ArrayWriter<std::uint32_t, 2> PacketUIntArray2;
inline constexpr ArrayWriter<std::uint32_t, 4> PacketUIntArray4;
inline constexpr ArrayWriter<float, 2> PacketFloatArray2;
inline constexpr ArrayWriter<std::uint16_t, 2, Rest::goes> PacketPoint;
inline constexpr ArrayWriter<std::int16_t, 2, Rest::goes> PacketPointSigned;
inline constexpr ArrayWriter<std::uint16_t, 4> PacketShortRect;

// The same for records that start with their dwSize: a wrong one gives false, with nothing read or written.
template <class Number, std::size_t count>
struct SizedArrayReader {
    template <RecordOf<Number, count + 1> Record>
    bool operator()(json::Value array, Record& record) const noexcept {
        Number numbers[count];
        if (record.dwSize != sizeof record || !ArrayReader<Number, count>()(array, numbers)) return false;
        std::memcpy(reinterpret_cast<char*>(&record) + sizeof record.dwSize, numbers, sizeof numbers);
        return true;
    }
};

template <class Number, std::size_t count>
struct SizedArrayWriter {
    template <RecordOf<Number, count + 1> Record>
    bool operator()(json::Builder array, const Record& record) const {
        if (record.dwSize != sizeof record) return false;
        Number numbers[count];
        std::memcpy(numbers, reinterpret_cast<const char*>(&record) + sizeof record.dwSize, sizeof numbers);
        return ArrayWriter<Number, count>()(array, numbers);
    }
};

inline constexpr SizedArrayReader<std::int32_t, 2> ParseIntArray2Sized;
inline constexpr SizedArrayReader<std::int32_t, 4> ParseIntArray4Sized;
inline constexpr SizedArrayWriter<std::int32_t, 2> PacketIntArray2Sized;
inline constexpr SizedArrayWriter<std::uint32_t, 2> PacketUIntArray2Sized;
inline constexpr SizedArrayWriter<std::int32_t, 4> PacketIntArray4Sized;

// A colour as one word, red in its lowest byte: [red, green, blue, alpha].
bool ParseRgbaColor(json::Value array, std::uint32_t& color) noexcept;
bool PacketRgbaColor(json::Builder array, std::uint32_t color);

} // namespace devcodec
