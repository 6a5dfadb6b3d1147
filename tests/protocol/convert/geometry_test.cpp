#include "protocol/convert/geometry.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

// What a reader gives for a device's text, over a record that held 7 everywhere: its result and the numbers.
template <class Number, std::size_t count, class Reader>
std::string read(const Reader& reader, const char* text) {
    Number record[count];
    for (Number& number : record) number = 7;
    const auto document = json::Document::read(text);
    std::string result = reader(document.root(), record) ? "true" : "false";
    for (const Number number : record) result.append(" ").append(std::to_string(number));
    return result;
}

template <class Writer, class Record>
std::string write(const Writer& writer, const Record& record, const char* before = "null") {
    auto document = json::Document::read(before);
    EXPECT_TRUE(writer(document.build(), record));
    return json::write(document.root());
}

TEST(Geometry, ReadsExactlyTheRightSize) {
    const auto intArray4 = read<std::int32_t, 4, decltype(ParseIntArray4)>;
    EXPECT_EQ(intArray4(ParseIntArray4, R"([-1, 3.9, "12", true])"), "true -1 3 0 1");
    for (const char* misfit :
         {"[1, 2, 3]", "[1, 2, 3, 4, 5]", "null", "[]", "5", R"({"a": 1, "b": 2, "c": 3, "d": 4})"}) {
        SCOPED_TRACE(misfit);
        EXPECT_EQ(intArray4(ParseIntArray4, misfit), "false 7 7 7 7");
        EXPECT_EQ((read<std::int32_t, 4>(ParseRect, misfit)), "false 0 0 0 0");
        EXPECT_EQ((read<std::uint16_t, 4>(ParseShortRect, misfit)), "false 0 0 0 0");
    }
    EXPECT_EQ((read<std::int32_t, 4>(ReadIntArray4, "[1, 2, 3, 4, 5]")), "true 1 2 3 4");
    EXPECT_EQ((read<std::int32_t, 4>(ReadIntArray4, "[1, 2, 3]")), "false 7 7 7 7");
    EXPECT_EQ((read<std::int32_t, 3>(ReadIntArray3, "[5]")), "false 5 0 0");
    EXPECT_EQ((read<std::int32_t, 3>(ReadIntArray3, "null")), "false 0 0 0");
}

TEST(Geometry, ConvertsItemsByTheKindOfNumber) {
    EXPECT_EQ((read<std::int16_t, 2>(ExactPoint, "[-5, 70000]")), "true -5 4464");
    EXPECT_EQ((read<std::uint16_t, 2>(ExactPointUnsigned, "[-5, 70000]")), "true 0 4464");
    EXPECT_EQ((read<std::uint16_t, 4>(ParseShortRect, "[-1, 0, 8191, 65535]")), "true 0 0 8191 65535");
    EXPECT_EQ((read<std::int16_t, 4>(ParseShortArray4, "[-1, 0, 8191, 65535]")), "true -1 0 8191 -1");
    EXPECT_EQ((read<std::uint32_t, 2>(ParseUIntArray2, "[-1, 4000000000]")), "true 0 4000000000");
    EXPECT_EQ((read<float, 2>(ParseFloatArray2, "[1.5, -2.5]")), "true 1.500000 -2.500000");
}

TEST(Geometry, WritesNumbersByTheirKind) {
    const Point point = {-5, 3};
    EXPECT_EQ(write(PacketPointSigned, point), "[ -5, 3 ]\n");
    EXPECT_EQ(write(PacketPoint, point), "[ 65531, 3 ]\n");
    EXPECT_EQ(write(PacketShortRect, ShortRect{1, 2, 3, 65535}), "[ 1, 2, 3, 65535 ]\n");
    EXPECT_EQ(write(PacketIntArray4, Rect{1, -2, 3, 4}), "[ 1, -2, 3, 4 ]\n");
    const std::uint32_t pair[2] = {4000000000, 1};
    EXPECT_EQ(write(PacketUIntArray2, pair), "[ 4000000000, 1 ]\n");
    EXPECT_EQ(write(PacketUIntArray2, pair, "[1, 2, 3]"), "[ 4000000000, 1, 3 ]\n");
    EXPECT_EQ(write(PacketPoint, point, "[1, 2, 3]"), "[ 65531, 3 ]\n");
}

TEST(Geometry, PassesOverItemsThatAreNoPoints) {
    const auto region =
        json::Document::read(R"([[1, -2], null, [3], 4, [5, 6, 7], {"a": 1, "b": 2}, [8, 9]])");
    IntPoint points[6] = {};
    ASSERT_EQ(ParsePointArray(region.root(), points), 2); // the last point stands past the sixth item
    json::Document written;
    PacketPointArray(written.build(), std::span(points).first(2));
    EXPECT_EQ(json::write(written.root()), "[ [ 1, -2 ], [ 5, 6 ] ]\n");
}

TEST(Geometry, PacksColorsFromRedUp) {
    std::uint32_t color = 7;
    EXPECT_FALSE(ParseRgbaColor(json::Document::read("[1, 2, 3]").root(), color));
    EXPECT_EQ(color, 7U);
    EXPECT_TRUE(ParseRgbaColor(json::Document::read("[255, 128, 0, 300]").root(), color));
    EXPECT_EQ(color, 0x2C0080FFU);
    EXPECT_EQ(write(PacketRgbaColor, 0x11223344U), "[ 68, 51, 34, 17 ]\n");
}

TEST(Geometry, LeavesRecordsOfAnotherSizeAlone) {
    const auto document = json::Document::read("[-1, 2]");
    IntArray2Sized size = {12, {7, 7}};
    EXPECT_TRUE(ParseIntArray2Sized(document.root(), size));
    EXPECT_EQ(size.values[0], -1);
    EXPECT_EQ(size.values[1], 2);
    EXPECT_EQ(write(PacketIntArray2Sized, size), "[ -1, 2 ]\n");
    EXPECT_EQ(write(PacketUIntArray2Sized, size), "[ 4294967295, 2 ]\n");

    IntArray2Sized other = {8, {7, 7}};
    EXPECT_FALSE(ParseIntArray2Sized(document.root(), other));
    EXPECT_EQ(other.values[0], 7);
    json::Document target;
    EXPECT_FALSE(PacketIntArray2Sized(target.build(), other));
    EXPECT_TRUE(target.root().isNull());
}

} // namespace
