/*
 * Checks the copying of records between callers and the library when both were built with
 * different versions of a structure. Each record starts with its size in dwSize, and a layout
 * lists the fields behind it, so that a copy can find its way on both sides even if inner records
 * differ in length. toCaller and fromCaller are the two directions, and clear prepares a record by
 * zeroing it and setting its sizes. Many cases give wrong sizes on purpose, since the memory
 * handed in has to bound every copy.
 */
#include "protocol/convert/layouts.h"
#include "utils/versions.h"

#include <cstring>
#include <gtest/gtest.h>
#include <random>
#include <string_view>
#include <vector>

using namespace devcodec;

namespace {

// Without padding this takes 4 + 4 + 256 = 264 bytes, the size that the cases below vary.
struct Title {
    std::uint32_t dwSize;
    std::uint32_t nSerialNo;
    char szName[256];
};

// Two versions of one record: the later one's windows have grown by a name.
struct Window {
    std::uint32_t dwSize;
    std::int32_t nChannel;
    char szName[8];
};
// The windows take 16 bytes each, so dScale stands at 56, stuMain at 64 and nDelay at 80. With
// reserved the size is 88, a multiple of 8 as the double demands.
struct Wall {
    std::uint32_t dwSize;
    std::uint32_t nCount;
    Window stuWindows[3];
    double dScale;
    Window stuMain;
    std::int32_t nDelay;
    std::uint32_t reserved;
};

struct OldWindow {
    std::uint32_t dwSize;
    std::int32_t nChannel;
};
// With windows of 8 bytes dScale stands at 32, stuMain at 40 and nDelay at 48, and the size is 56.
// No padding is left, which lets a test compare whole records with memcmp.
struct OldWall {
    std::uint32_t dwSize;
    std::uint32_t nCount;
    OldWindow stuWindows[3];
    double dScale;
    OldWindow stuMain;
    std::int32_t nDelay;
    std::uint32_t reserved;
};

} // namespace

namespace devcodec::versions {

// A layout doesn't mention dwSize, because every record begins with it; the first u32 here is
// nChannel. Order and types must match the structure.
constexpr Field window[] = {u32, text(8)};
constexpr Field wall[] = {u32, array(3, record(window)), u64, record(window), u32};

// These specialisations let calls such as clear(record) find the layout by type. They must come
// before the first use of that type.
template <>
inline constexpr Layout layoutOf<Title> = channelTitle;
template <>
inline constexpr Layout layoutOf<Wall> = wall;

} // namespace devcodec::versions

namespace {

// The span covers the whole object whatever its dwSize says, and tests shorten it to imitate less
// memory. It refers to the record, which must outlive it.
template <class Record>
std::span<std::byte> bytes(Record& record) {
    return std::as_writable_bytes(std::span(&record, 1));
}

TEST(Versions, CopyOnlyWhatBothRecordsHold) {
    struct Case {
        const char* what;
        std::uint32_t source, destination;
        std::size_t memory; // behind the destination, whatever its dwSize says
        std::uint32_t number;
        std::string_view name;
    };
    // The smallest of both sizes and the memory decides what is copied. A text that doesn't fit
    // whole is left alone, as with 263 bytes, while one that an old source lacks is emptied in the
    // destination.
    const Case cases[] = {
        {"equal versions", 264, 264, 264, 7, "Gate"},
        {"an old caller", 264, 8, 264, 7, "before"},
        {"a text cut by its dwSize", 264, 263, 264, 7, "before"},
        {"an old source", 8, 264, 264, 7, ""},
        {"a newer caller", 264, 300, 264, 7, "Gate"},
        {"a dwSize past the memory", 264, 0xFFFFFFFF, 8, 7, "before"},
        {"no memory behind the dwSize", 264, 264, 4, 1, "before"},
        {"no dwSize", 264, 0, 264, 1, "before"},
        {"a dwSize below itself", 264, 3, 264, 1, "before"},
        {"a source without dwSize", 0, 264, 264, 1, "before"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.what);
        Title source{c.source, 7, "Gate"};
        Title destination{c.destination, 1, "before"};
        // A size below 4 can't even cover dwSize itself, so the copy is refused and changes
        // nothing.
        const bool usable = c.source >= 4 && c.destination >= 4;
        EXPECT_EQ(versions::toCaller(source, bytes(destination).first(c.memory)), usable);
        // The destination's own size stays as the caller set it, even when it is wrong.
        EXPECT_EQ(destination.dwSize, c.destination);
        EXPECT_EQ(destination.nSerialNo, c.number);
        EXPECT_EQ(std::string_view(destination.szName), c.name);
    }
}

TEST(Versions, EndTextsInsideTheirFields) {
    Title caller{sizeof(Title), 0, ""};
    std::memset(caller.szName, 'x', sizeof caller.szName);
    Title record;
    EXPECT_TRUE(versions::fromCaller(bytes(caller), record));
    // All 256 characters were filled, so the last one gives way to the NUL.
    EXPECT_EQ(std::string_view(record.szName, 256), std::string(255, 'x') + '\0');

    std::strcpy(caller.szName, "ab"); // what lies behind the NUL isn't the caller's text
    EXPECT_TRUE(versions::fromCaller(bytes(caller), record));
    EXPECT_EQ(std::string_view(record.szName, 256), "ab" + std::string(254, '\0'));
}

TEST(Versions, FollowTheCallersInnerSizes) {
    // Each old window is 8 bytes long, and that inner size is the step through the caller's array:
    // the third window is read at 24 but lands at 40 in the new record.
    OldWall old{sizeof(OldWall), 2, {{8, 10}, {8, 11}, {8, 12}}, 1.5, {8, 13}, 14, 0};
    Wall record;
    ASSERT_TRUE(versions::fromCaller(bytes(old), record));
    // The record gets the sizes of its own version, not those of the caller.
    EXPECT_EQ(record.dwSize, sizeof(Wall));
    EXPECT_EQ(record.stuWindows[2].dwSize, sizeof(Window));
    EXPECT_EQ(record.stuWindows[2].nChannel, 12);
    EXPECT_EQ(record.dScale, 1.5);
    EXPECT_EQ(record.stuMain.nChannel, 13);
    EXPECT_EQ(record.nDelay, 14);

    // Old windows have no place for a name, so it must vanish and not run into the next window.
    std::strcpy(record.stuWindows[0].szName, "unknown");
    record.stuWindows[1].nChannel = 21;
    record.dScale = 2.5;
    record.stuMain.nChannel = 23;
    record.nDelay = 24;
    ASSERT_TRUE(versions::toCaller(record, bytes(old)));
    const OldWall expected{sizeof(OldWall), 2, {{8, 10}, {8, 21}, {8, 12}}, 2.5, {8, 23}, 24, 0};
    EXPECT_EQ(std::memcmp(&old, &expected, sizeof old), 0);
}

TEST(Versions, FillAnArrayWhoseStrideIsRightOrForgotten) {
    struct Case {
        const char* what;
        std::uint32_t dwSize, stride;
        std::int32_t channel, delay; // of the last window, and behind the array
    };
    // A stride of 0 counts as forgotten, and the window's own 16 bytes are used. With 3 or
    // 0x80000000 the last window isn't written, yet the field behind the array still is. In the
    // last case the record ends at byte 55, one short of the array's end, so neither is written.
    const Case cases[] = {
        {"right", sizeof(Wall), sizeof(Window), 5, 6},
        {"forgotten", sizeof(Wall), 0, 5, 6},
        {"below itself", sizeof(Wall), 3, -1, 6},
        {"past the record", sizeof(Wall), 0x80000000, -1, 6},
        {"record ends inside the array", offsetof(Wall, dScale) - 1, sizeof(Window), -1, -1},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.what);
        Wall record;
        versions::clear(record);
        record.nCount = 3;
        record.stuWindows[2].nChannel = 5;
        record.nDelay = 6;

        Wall caller;
        versions::clear(caller);
        caller.dwSize = c.dwSize;
        caller.stuWindows[0].dwSize = c.stride;
        // The -1 marks what the copy doesn't reach.
        caller.stuWindows[2].nChannel = caller.nDelay = -1;
        EXPECT_TRUE(versions::toCaller(record, bytes(caller)));
        EXPECT_EQ(caller.nCount, 3u);
        EXPECT_EQ(caller.stuWindows[2].nChannel, c.channel);
        EXPECT_EQ(caller.nDelay, c.delay);
    }
}

TEST(Versions, CutAnInnerRecordWhereTheOuterEnds) {
    Wall record;
    versions::clear(record);
    record.stuMain.nChannel = 5;
    std::strcpy(record.stuMain.szName, "new");

    Wall caller;
    versions::clear(caller);
    // The name starts at 72, so the record ends at 76 in the middle of it. nChannel still fits and
    // is copied, but the name isn't, not even in part.
    caller.dwSize = offsetof(Wall, stuMain.szName) + 4;
    std::strcpy(caller.stuMain.szName, "old");
    EXPECT_TRUE(versions::toCaller(record, bytes(caller)));
    EXPECT_EQ(caller.stuMain.nChannel, 5);
    EXPECT_STREQ(caller.stuMain.szName, "old");
}

TEST(Versions, FindWhatStandsBehindAnInnerRecordOfNoTrueSize) {
    Wall caller;
    versions::clear(caller);
    caller.nDelay = 6;
    // None of these sizes can be true: two are below 4, and the others reach past the end of the
    // outer record. The layout's own 16 bytes are then assumed, so nDelay is still found at 80.
    for (const std::uint32_t size : {0U, 3U, std::uint32_t{sizeof(Wall)}, 0xFFFFFFFFU}) {
        caller.stuMain.dwSize = size;
        Wall record;
        EXPECT_TRUE(versions::fromCaller(bytes(caller), record));
        EXPECT_EQ(record.nDelay, 6) << size;
    }
}

TEST(Versions, ClearSetsEveryInnerSize) {
    // The fill is nonzero, so any word that clear leaves untouched would raise the count below.
    std::vector<std::uint32_t> record(versions::sizeOf(versions::eventHandler) / 4, 0xAAAAAAAA);
    versions::clear(record.data(), versions::eventHandler);
    EXPECT_EQ(record.front(), 580292u);
    // Only sizes may differ from zero afterwards: the record's own and those of its inner records,
    // 1515 words in all.
    EXPECT_EQ(record.size() - std::count(record.begin(), record.end(), 0u),
              1u + 42 + 1024 + 2 * 32 * 5 + 128);
}

TEST(Versions, GiveTheStrideOnlyWhenItCanBeTrue) {
    // The size must be at least 4 and at most the 264 bytes of memory, so 265 already gives 0.
    // Three bytes of memory can't hold a dwSize at all.
    const std::pair<std::uint32_t, std::uint32_t> cases[] = {{0, 0},     {3, 0},   {4, 4},         {17, 17},
                                                             {264, 264}, {265, 0}, {0xFFFFFFFF, 0}};
    for (const auto& [dwSize, expected] : cases) {
        Title title{dwSize, 0, ""};
        EXPECT_EQ(versions::stride(bytes(title)), expected) << dwSize;
        EXPECT_EQ(versions::stride(bytes(title).first(3)), 0u);
    }
}

// Whatever a caller's sizes say, nothing outside the memory handed in is touched, aligned or not. The
// sanitizers of a debug build watch the reads.
TEST(Versions, StayInsideTheMemoryHandedIn) {
    // The fixed seed makes every run go through the same cases, so a failure can be repeated.
    std::mt19937 random(1);
    const versions::Layout layouts[] = {
        versions::wall,        versions::videoColor,  versions::intelliTrackScene,
        versions::videoWidget, versions::monitorTour, versions::threeArrays};
    const std::uint32_t lies[] = {0, 3, 4, 5, 8, 16, 20, 64, 0x7FFFFFFF, 0xFFFFFFFF};
    for (const versions::Layout layout : layouts) {
        std::vector<std::byte> record(versions::sizeOf(layout));
        for (int round = 0; round < 300; ++round) {
            versions::clear(record.data(), layout);
            // Any length from nothing up to the full record may occur, including ends in the
            // middle of a field.
            const std::size_t size = random() % (record.size() + 1);
            std::vector<std::byte> caller(record.begin(), record.begin() + size);
            // About one word in eight is replaced, wherever it stands, so inner sizes are hit as
            // well as ordinary fields.
            for (std::size_t at = 0; at + 4 <= size; at += 4)
                if (random() % 8 == 0) std::memcpy(&caller[at], &lies[random() % std::size(lies)], 4);

            const std::size_t offset = random() % 4;
            // The 64 bytes behind the caller's part keep their 0xEE unless a copy writes too far.
            // The offset of 0 to 3 makes the record start at unaligned addresses.
            std::vector<std::byte> memory(offset + size + 64, std::byte{0xEE});
            std::copy(caller.begin(), caller.end(), memory.begin() + offset);
            versions::copy(record, std::span(memory).subspan(offset, size), layout);
            EXPECT_TRUE(std::all_of(memory.begin() + offset + size, memory.end(),
                                    [](std::byte b) { return b == std::byte{0xEE}; }));

            versions::copy(caller, record, layout); // the vector ends where the caller's memory does
            // Whatever size the caller claimed, the record still holds its own full size.
            EXPECT_EQ(versions::stride(record), record.size());
        }
    }
}

} // namespace
