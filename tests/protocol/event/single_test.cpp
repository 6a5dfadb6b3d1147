#include "protocol/event/events.h"
#include "protocol/event/single.h"
#include "protocol/names/error_codes.h"

#include <devcodec/event/parking_lot.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

using Event = DEV_EVENT_PARKING_LIMIT_DETECTION_INFO;
constexpr std::uint32_t statusChange = 0x370;

struct Single {
    std::uint32_t error, filled;
};
Single parse(const std::string& json, std::uint32_t code, std::span<std::byte> buffer) {
    const auto document = deviceJson(json);
    Heap heap;
    std::uint32_t filled = 0;
    const std::uint32_t error = ParseSingleEvent(document.root(), code, heap, buffer, filled);
    return {error, filled};
}

TEST(SingleEvents, FillTheBufferAsFarAsItReaches) {
    const std::string parking =
        event("ParkingStatusChangeDetection", R"({"Name": "Lot", "PTS": 4, "EventID": 5})",
              R"(, "Index": 3, "Action": "Stop")");
    Event e = {};
    const Single whole = parse(parking, statusChange, std::as_writable_bytes(std::span(&e, 1)));
    EXPECT_EQ(numbers(whole.error, whole.filled), numbers(0, sizeof e));
    EXPECT_EQ(numbers(e.nChannelID, e.nAction, double{e.dbPTS}, e.nEventID), numbers(3, 2, 4, 5));
    EXPECT_STREQ(e.szName, "Lot");

    std::array<std::byte, 101> part = {};
    const Single first = parse(parking, statusChange, std::span(part).first(100));
    EXPECT_EQ(numbers(first.error, first.filled), numbers(0, 100));
    EXPECT_EQ(std::memcmp(part.data(), &e, 100), 0);
    EXPECT_EQ(part[100], std::byte{0});
}

TEST(SingleEvents, TellWhyThereIsNone) {
    std::array<std::byte, 8> buffer;
    const std::string parking = event("ParkingLimitDetection", "{}");
    EXPECT_EQ(parse(parking, 0x36f, {}).error, error::badParameter);
    EXPECT_EQ(parse(parking, statusChange, buffer).error, error::badReply);
    EXPECT_EQ(parse(event("ParkingLimitDetection", "null"), 0x36f, buffer).error, error::badReply);
    EXPECT_EQ(parse(event("WasteDumped", "{}"), 0x247, buffer).error, error::notSupported);
}

TEST(SingleEvents, PicturesAreReadAsFarAsThereIsRoom) {
    const json::Document list = json::Document::read(
        R"([{"Type": "GlobalScene", "Offset": 3, "Length": 4, "Path": "/a"}, {"Type": "other", "Offset": 5}, {}])");
    EventImageItem pictures[2] = {};
    EXPECT_EQ(ParseEventPictureList(list.root(), pictures), 2U);
    EXPECT_EQ(numbers(pictures[0].nTypeIndex, pictures[0].nOffset, pictures[0].nLength), numbers(2, 3, 4));
    EXPECT_STREQ(pictures[0].szPath, "/a");
    EXPECT_EQ(numbers(pictures[1].nTypeIndex, pictures[1].nOffset), numbers(0, 5));
    EXPECT_EQ(ParseEventPictureList(list.root(), {}), 0U);
}

} // namespace
