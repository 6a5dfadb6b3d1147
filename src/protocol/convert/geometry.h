// Points, rectangles, colours and other short arrays of numbers: [x, y], [left, top, right, bottom].
//
// Each name below is one row: what its items are, and how many. The record can be any that consists of just
// these numbers:
//
//     ParseRect(data["BoundingBox"], object.stuBoundingBox);
//     PacketPoint(config["DetectRegion"][i], rule.stuDetectRegion[i]);
#pragma once

#include "protocol/convert/numbers.h"
#include "utils/json/document.h"

#include <devcodec/common.h>

#include <span>

namespace devcodec {

// What becomes of the record when the value is not an array of exactly the right size.
enum class Misfit {
    keeps,  // it stays as it was
    clears, // it becomes all zero
    reads,  // it takes the items that there are, and 0 for the others
};

// Whether the first items of a longer array will do.
enum class Longer { misfits, fits };

// Gives false for an array of another size and for everything that is not an array.
template <class Number, std::size_t count, Misfit misfit = Misfit::keeps, Longer longer = Longer::misfits>
struct ArrayReader {
    using Numbers = Number[count];

    template <RecordOf<Number, count> Record>
    bool operator()(json::Value array, Record& record) const noexcept {
        const std::size_t size = array.isArray() ? array.size() : 0;
        const bool fits = size == count || (longer == Longer::fits && size > count);
        if (!fits && misfit == Misfit::keeps) return false;
        Numbers numbers = {};
        if (fits || misfit == Misfit::reads)
            for (std::size_t i = 0; i < count; ++i) numbers[i] = array[i];
        std::memcpy(&record, numbers, sizeof numbers);
        return fits;
    }
};

inline constexpr ArrayReader<std::int32_t, 2> ParseIntArray2;
inline constexpr ArrayReader<std::int32_t, 3> ParseIntArray3;
inline constexpr ArrayReader<std::int32_t, 3, Misfit::reads> ReadIntArray3;
inline constexpr ArrayReader<std::int32_t, 4> ParseIntArray4;
inline constexpr ArrayReader<std::int32_t, 4, Misfit::clears> ParseRect;
inline constexpr ArrayReader<std::uint32_t, 2> ParseUIntArray2;
inline constexpr ArrayReader<std::uint32_t, 4, Misfit::clears> ParseUIntArray4;
inline constexpr ArrayReader<std::int16_t, 4> ParseShortArray4;
inline constexpr ArrayReader<std::uint16_t, 4, Misfit::clears> ParseShortRect;
inline constexpr ArrayReader<float, 2> ParseFloatArray2;

// A point in a picture, in 16 bits. What becomes of an array that isn't two numbers:
//
//                                      [1, 2, 3]           [1]
//     ExactPoint, ExactPointUnsigned   stays as it was     stays as it was
//     LongPoint                        (1, 2)              stays as it was
//     LoosePoint, LoosePointUnsigned   (1, 2)              (1, 0)
inline constexpr ArrayReader<std::int16_t, 2> ExactPoint;
inline constexpr ArrayReader<std::uint16_t, 2> ExactPointUnsigned;
inline constexpr ArrayReader<std::int16_t, 2, Misfit::keeps, Longer::fits> LongPoint;
inline constexpr ArrayReader<std::int16_t, 2, Misfit::reads> LoosePoint;
inline constexpr ArrayReader<std::uint16_t, 2, Misfit::reads> LoosePointUnsigned;

// Objects have their places in arrays that may be longer.
inline constexpr ArrayReader<std::int32_t, 4, Misfit::keeps, Longer::fits> ReadIntArray4;

// What becomes of further items that the target already holds.
enum class Rest { stays, goes };

template <class Number, std::size_t count, Rest rest = Rest::stays>
struct ArrayWriter {
    using Numbers = Number[count];

    template <RecordOf<Number, count> Record>
    bool operator()(json::Builder array, const Record& record) const {
        Numbers numbers;
        std::memcpy(numbers, &record, sizeof numbers);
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
inline constexpr ArrayWriter<std::uint16_t, 2, Rest::goes> PacketPoint;
inline constexpr ArrayWriter<std::int16_t, 2, Rest::goes> PacketPointSigned;
inline constexpr ArrayWriter<std::uint16_t, 4> PacketShortRect;
inline constexpr ArrayWriter<float, 2> PacketFloatArray2;

// IntArray2Sized and IntArray4Sized.
inline constexpr Sized ParseIntArray2Sized{ParseIntArray2};
inline constexpr Sized ParseIntArray4Sized{ParseIntArray4};
inline constexpr Sized PacketIntArray2Sized{PacketIntArray2};
inline constexpr Sized PacketUIntArray2Sized{PacketUIntArray2};
inline constexpr Sized PacketIntArray4Sized{PacketIntArray4};

// Lines and regions: [[x, y], ...]. Reading passes over items that are no points, and gives how many points
// there are; without points, nothing is written.
int ParsePointArray(json::Value array, std::span<IntPoint> points) noexcept;
void PacketPointArray(json::Builder array, std::span<const IntPoint> points);

// A colour as one word, red in its lowest byte: [red, green, blue, alpha].
bool ParseRgbaColor(json::Value array, std::uint32_t& color) noexcept;
bool PacketRgbaColor(json::Builder array, std::uint32_t color);

} // namespace devcodec
