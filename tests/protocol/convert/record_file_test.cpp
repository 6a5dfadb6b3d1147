#include "protocol/convert/record_file.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

DateTime at(std::uint32_t hour, std::uint32_t minute = 0) { return {2026, 5, 6, hour, minute, 0}; }

RecordFileSource file(DateTime start, DateTime end) {
    RecordFileSource file;
    file.stuStart = start;
    file.stuEnd = end;
    return file;
}

TEST(RecordFile, HasATypeAfterItsEvents) {
    struct Case {
        std::vector<std::uint32_t> events, flags;
        bool wholeFile;
        int type;
    };
    const Case cases[] = {
        {{}, {14}, false, RECORD_FILE_REGULAR},        {{284, 285}, {}, false, RECORD_FILE_MOTION},
        {{2, 370, 284}, {}, false, RECORD_FILE_ALARM}, {{371}, {}, false, RECORD_FILE_POS},
        {{2}, {2}, false, RECORD_FILE_EVENT},          {{284, 285}, {1, 14}, false, RECORD_FILE_MARKED},
        {{284}, {14}, true, RECORD_FILE_WHOLE},
    };
    for (const Case& c : cases) {
        RecordFileSource source = file(at(10), at(11));
        source.events = c.events;
        source.flags = c.flags;
        source.bWholeFile = c.wholeFile;
        EXPECT_EQ(GetRecordFileType(source), c.type);

        RecordFileInfo info;
        RecordFileWindow window{at(0), at(23)};
        window.typeWanted = static_cast<std::uint32_t>(c.type) + 1;
        EXPECT_TRUE(ConvertRecordFile(source, window, info));
        EXPECT_EQ(info.byRecordFileType, c.type);
        ++window.typeWanted;
        EXPECT_FALSE(ConvertRecordFile(source, window, info));
    }
}

// Either pair of times, with the window from 10 to 11 o'clock.
TEST(RecordFile, LiesInTheWindow) {
    struct Case {
        DateTime start, end;
        bool clip, taken;
        DateTime clippedStart, clippedEnd;
    };
    const Case cases[] = {
        {at(9, 30), at(10, 30), true, true, at(10), at(10, 30)},
        {at(9, 30), at(10, 30), false, true, at(9, 30), at(10, 30)},
        {at(9), at(12), true, true, at(10), at(11)},
        {at(11, 30), at(12), true, false, {}, {}},
        {at(11), at(12), true, false, {}, {}},
    };
    for (const Case& c : cases) {
        RecordFileSource source = file(c.start, c.end);
        const RecordFileWindow window{at(10), at(11), c.clip};
        RecordFileInfoEx info;
        ASSERT_EQ(ConvertRecordFile(source, window, info), c.taken);
        if (c.taken) {
            EXPECT_TRUE(CompareTimes(info.stuInfo.stuStartTime, c.clippedStart) == 0);
            EXPECT_TRUE(CompareTimes(info.stuInfo.stuEndTime, c.clippedEnd) == 0);
        }

        source.nSourceKind = 1;
        source.stuRealStart = c.start;
        source.stuRealEnd = c.end;
        source.stuStart = source.stuEnd = at(1);
        ASSERT_EQ(ConvertRecordFile(source, window, info), c.taken);
        if (c.taken) {
            EXPECT_TRUE(CompareTimes(info.stuRealStartTime, c.clippedStart) == 0);
            EXPECT_TRUE(CompareTimes(info.stuRealEndTime, c.clippedEnd) == 0);
            EXPECT_EQ(info.stuInfo.stuStartTime.year, 0U);
        }
    }

    RecordFileInfo info;
    RecordFileSource whole = file(at(11), at(12));
    whole.bWholeFile = true;
    EXPECT_TRUE(ConvertRecordFile(whole, {at(10), at(11), true}, info));
    EXPECT_FALSE(ConvertRecordFile(file(at(10, 30), at(10, 20)), {at(10), at(11)}, info));
}

TEST(RecordFile, KeepsWhatTheDeviceSays) {
    RecordFileSource source = file(at(10), at(11));
    source.nChannel = 3;
    source.szFileName = "/mnt/" + std::string(200, 'f');
    source.nSize = std::uint64_t{5} << 30;
    source.events.assign(300, 2);
    source.flags.assign(200, 2);
    source.byValueA = 1;
    source.nValueC = 2;
    source.nValueD = 3;
    source.nValueE = 4;
    RecordFileInfoEx info;
    ASSERT_TRUE(ConvertRecordFile(source, {at(0), at(23)}, info));
    EXPECT_EQ(info.stuInfo.nChannel, 3U);
    EXPECT_EQ(info.stuInfo.szFileName, source.szFileName.substr(0, 123));
    EXPECT_EQ(info.stuInfo.nSizeKB, 5U << 20);
    EXPECT_EQ(info.stuInfo.byFlagTwo, 1);
    EXPECT_EQ(info.stuInfo.byValueA, 1);
    EXPECT_EQ(info.stuInfo.byValueB, 255);
    EXPECT_EQ(info.stuInfo.nValueC, 2U);
    EXPECT_EQ(info.stuInfo.nValueD, 3U);
    EXPECT_EQ(info.stuInfo.nValueE, 4U);
    EXPECT_EQ(info.nEventCount, 256U);
    EXPECT_EQ(info.nFlagCount, 128U);

    source.nSourceKind = 2;
    EXPECT_FALSE(ConvertRecordFile(source, {at(0), at(23)}, info));
}

} // namespace
