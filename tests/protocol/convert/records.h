// What tests of the records of events and replies share.
#pragma once

#include "support.h"
#include "utils/heap.h"

#include <devcodec/common.h>

#include <array>

namespace devcodec::test {

// The JSON that a record is written as; normal() of support.h makes a device's own text comparable with it.
template <class Record>
std::string written(void (*packet)(json::Builder, const Record&), const Record& record) {
    json::Document document;
    packet(document.build(), record);
    return json::write(document.root());
}

// Reads a record as events do: it is zeroed before, and what it points to lives in a heap.
class Records : public testing::Test {
protected:
    template <class Record>
    Record read(void (*parse)(json::Value, Heap&, Record&) noexcept, const json::Document& text) {
        EXPECT_TRUE(text.valid());
        Record record{};
        parse(text.root(), heap_, record);
        return record;
    }
    template <class Record>
    Record read(void (*parse)(json::Value, Record&) noexcept, const json::Document& text) {
        EXPECT_TRUE(text.valid());
        Record record{};
        parse(text.root(), record);
        return record;
    }

    // Reads a device's text, and expects that the record is written as the same one.
    template <class Record>
    void expectSame(void (*parse)(json::Value, Record&) noexcept,
                    void (*packet)(json::Builder, const Record&), const std::string& json) {
        EXPECT_EQ(written(packet, read(parse, json::Document::read(json))), normal(json));
    }

    Heap heap_;
};

// Several numbers at once, whatever their types: EXPECT_EQ(numbers(e.nLane, e.stuBoundingBox), numbers(7, 1,
// 2, 3, 4)). Tests of many records compile twice as fast with it as with ElementsAre.
using Numbers = std::vector<double>;
inline void append(Numbers& all, double number) { all.push_back(number); }
inline void append(Numbers& all, const Point& p) { all.insert(all.end(), {double(p.nx), double(p.ny)}); }
inline void append(Numbers& all, const Rect& r) {
    for (const std::int32_t side : {r.left, r.top, r.right, r.bottom}) all.push_back(side);
}
template <class Item, std::size_t size>
void append(Numbers& all, const Item (&items)[size]) {
    for (const Item& item : items) append(all, item);
}
template <class... Item>
Numbers numbers(const Item&... items) {
    Numbers all;
    (append(all, items), ...);
    return all;
}

inline json::Document deviceJson(std::string_view json) { return json::Document::read(json); }

// For comparisons with ElementsAre.
inline std::array<std::int32_t, 4> sides(const Rect& r) { return {r.left, r.top, r.right, r.bottom}; }
inline std::array<int, 2> xy(const Point& p) { return {p.nx, p.ny}; }

} // namespace devcodec::test
