/*
 * Tests the RTSP, multicast and RTMP settings in both directions. RTSP and multicast records carry
 * their own size in dwSize, which the caller sets and which tells how much of a structure may be
 * used, so that callers with shorter or longer structures are served too. Multicast is read into
 * four lists with fixed room but written from pointers and counts, and helpers turn one form into
 * the other. Many records are filled with marks before a call, to show what it overwrites and what
 * it leaves alone.
 */
#include "support.h"

#include <devcodec/config/streaming.h>

#include <array>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;
using testing::ElementsAreArray;

namespace {

const std::string rtspTable = R"({"Enable": true, "Port": 554, "RTP": {"StartPort": 20000, "EndPort": 40000},
                                  "RtspOverHttp": {"Enable": true, "Port": 80}})";

// Without dwSize, which belongs to the caller and is checked apart from the rest.
std::array<std::int32_t, 6> fields(const CFG_RTSP_INFO& r) {
    return {r.bEnable, r.nPort, r.nStartPort, r.nEndPort, r.bRtspOverHttpEnable, r.nRtspOverHttpPort};
}

TEST(Rtsp, ComesBackAsItWasSent) {
    // Twelve bytes reach over dwSize, bEnable and nPort. The sevens would show a field that
    // reading left out.
    CFG_RTSP_INFO rtsp{12, 7, 7, 7, 7, 7, 7}; // an earlier version; reading fills the whole record
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& text) {
        return CLIENT_ParseData("RTSP", text.c_str(), &rtsp, sizeof rtsp, &returned);
    };
    ASSERT_EQ(read(reply(rtspTable)), 1);
    EXPECT_EQ(returned, sizeof rtsp);
    EXPECT_EQ(rtsp.dwSize, 12U);
    EXPECT_THAT(fields(rtsp), ElementsAre(1, 554, 20000, 40000, 1, 80));

    // Writing does go by dwSize, unlike reading: the ports of RTP and RtspOverHttp lie behind byte
    // 12 and are written as 0, although the record holds their real values.
    EXPECT_EQ(normal(pack("RTSP", &rtsp)),
              normal(R"({"Enable": true, "Port": 554, "RTP": {"StartPort": 0, "EndPort": 0},
                         "RtspOverHttp": {"Enable": false, "Port": 0}})"));
    rtsp.dwSize = sizeof rtsp;
    EXPECT_EQ(normal(pack("RTSP", &rtsp)), normal(rtspTable));
}

TEST(Rtsp, NeedsNoResultButRespectsIt) {
    struct Case {
        std::string text;
        std::int32_t result;
        std::int32_t port;
    };
    // A missing result counts as success, a false one wins over the table beside it, and a true
    // one without params gives a record of zeros. The last text breaks off before its braces are
    // closed.
    const Case cases[] = {
        {R"({"result": false, "params": {"table": {"Port": 5}}})", 0, 0},
        {R"({"params": {"table": {"Port": 5}}})", 1, 5},
        {R"({"result": true})", 1, 0},
        {R"({"result": false, "error": {"code": 1}})", 0, 0},
        {R"({"result": true, "params": {"table": {"Port": 5})", 0, 0},
    };
    for (const Case& c : cases) {
        CFG_RTSP_INFO rtsp{sizeof rtsp, 7, 7, 7, 7, 7, 7};
        std::uint32_t returned = 7;
        EXPECT_EQ(CLIENT_ParseData("RTSP", c.text.c_str(), &rtsp, sizeof rtsp, &returned), c.result)
            << c.text;
        // After a failure the size keeps its old value, but the fields are zero and no longer 7. A
        // caller can't count on its earlier record.
        EXPECT_EQ(returned, c.result ? sizeof rtsp : 7) << c.text;
        EXPECT_THAT(fields(rtsp), ElementsAre(0, c.port, 0, 0, 0, 0)) << c.text;
    }
}

TEST(Rtsp, RefusesSizesThatCannotBeTrue) {
    CFG_RTSP_INFO rtsp{sizeof rtsp, 7, 7, 7, 7, 7, 7};
    // Too little room is noticed before anything is written, so the 7 stays, while a bad reply
    // clears the fields.
    EXPECT_EQ(CLIENT_ParseData("RTSP", reply(rtspTable).c_str(), &rtsp, sizeof rtsp - 1, nullptr), 0);
    EXPECT_EQ(rtsp.bEnable, 7);
    char text[256];
    // 0 and 3 end before dwSize itself does; 29 and the largest number reach past the 28 bytes of
    // the record.
    for (const std::uint32_t size : {0U, 3U, 29U, 0xFFFFFFFFU}) {
        rtsp.dwSize = size;
        EXPECT_EQ(CLIENT_PacketData("RTSP", &rtsp, sizeof rtsp, text, sizeof text), 0) << size;
    }
}

// Room for the lists, each with its dwSize and remains of an earlier reading.
std::unique_ptr<CFG_MULTICASTS_INFO> lists() {
    auto all = record<CFG_MULTICASTS_INFO>();
    for (auto* group : {&all->stuTS, &all->stuRTP, &all->stuKZII, &all->stuRTPAudio}) {
        group->dwSize = sizeof *group;
        // A count that no test sends, so a list that wasn't touched can be told from one that was
        // emptied.
        group->nCount = 9;
        for (CFG_MULTICAST_INFO& item : group->stuItems) {
            // The size has to be set after this, as the fill covers it too.
            std::memset(&item, 'x', sizeof item);
            item.dwSize = sizeof item;
        }
    }
    return all;
}

std::int32_t read(CFG_MULTICASTS_INFO& all, const std::string& text, std::uint32_t* returned = nullptr) {
    return CLIENT_ParseData("Multicast", text.c_str(), &all, sizeof all, returned);
}

// The lists that were read, ready for writing; their structures may be of any version.
template <class Group>
CFG_MULTICASTS_PACK_INFO arraysOf(Group& ts, Group& rtp, Group& kzii, Group& audio) {
    // The cast lets arrays of longer streams pass as the known type. Plain indexing would then
    // miss the second stream, so the writer must step by the dwSize in the streams.
    const auto streams = [](Group& group) { return reinterpret_cast<CFG_MULTICAST_INFO*>(group.stuItems); };
    // The pointers lead into the lists that were passed, which must outlive the result. The empty
    // braces zero the members between the pairs.
    return {sizeof(CFG_MULTICASTS_PACK_INFO),
            {},
            streams(ts),
            ts.nCount,
            {},
            streams(rtp),
            rtp.nCount,
            {},
            streams(kzii),
            kzii.nCount,
            {},
            streams(audio),
            audio.nCount,
            {}};
}
CFG_MULTICASTS_PACK_INFO arraysOf(CFG_MULTICASTS_INFO& all) {
    return arraysOf(all.stuTS, all.stuRTP, all.stuKZII, all.stuRTPAudio);
}

TEST(Multicast, ComesBackAsItWasSent) {
    const std::string device = deviceFile("config/multicast.json");
    const auto all = lists();
    std::uint32_t returned = 0;
    ASSERT_EQ(read(*all, reply(device), &returned), 1);
    EXPECT_EQ(returned, sizeof *all);
    EXPECT_THAT(
        (std::array{all->stuTS.nCount, all->stuRTP.nCount, all->stuKZII.nCount, all->stuRTPAudio.nCount}),
        ElementsAre(2, 1, 1, 1));

    const CFG_MULTICAST_INFO& stream = all->stuTS.stuItems[1];
    EXPECT_STREQ(stream.szMulticastAddr, "239.255.42.2");
    EXPECT_STREQ(stream.szLocalAddr, "10.0.0.2");
    // The last number is the type of the stream; 8 is the word Extra5.
    EXPECT_THAT((std::array{stream.bEnable, stream.nPort, stream.nChannel, stream.emStreamType}),
                ElementsAre(1, 36002, 3, 8));
    EXPECT_STREQ(all->stuRTPAudio.stuItems[0].szMulticastAddr, "239.255.42.5");

    const auto arrays = arraysOf(*all);
    EXPECT_EQ(normal(pack("Multicast", &arrays)), normal(device));
}

TEST(Multicast, KnowsEveryStreamType) {
    const std::vector<std::string> words = {"Main",   "Extra1", "Extra2",  "Extra3",  "Snapshot",
                                            "Object", "Extra4", "Extra5",  "Extra6",  "Extra7",
                                            "Extra8", "Extra9", "Extra10", "Extra11", "Extra12"};
    std::string streams;
    // A comma follows the last word as well, so the text behind it must go on with another stream.
    for (const std::string& word : words) streams += R"({"StreamType": ")" + word + R"("}, )";
    const auto all = lists();
    ASSERT_EQ(
        read(*all, reply(R"({"RTP": [)" + streams +
                         R"({"StreamType": "eXTRA2"}, {"StreamType": "Auto"}, {"StreamType": ""}, {}]})")),
        1);
    std::vector<std::int32_t> types;
    for (int i = 0; i < all->stuRTP.nCount; ++i) types.push_back(all->stuRTP.stuItems[i].emStreamType);
    // The words aren't numbered without gaps: Extra4 is 7 and not 6, and Extra8 is 14. Case
    // doesn't matter, so eXTRA2 gives 2, while an unknown, empty or missing word gives 0.
    EXPECT_THAT(types, ElementsAre(0, 1, 2, 3, 4, 5, 7, 8, 9, 10, 14, 15, 16, 17, 18, 2, 0, 0, 0));

    // The last four of the 19 streams get numbers without a word, two from the gaps and two from
    // outside the range. They are written as Main, which is why four more are expected.
    all->stuRTP.stuItems[15].emStreamType = 6;
    all->stuRTP.stuItems[16].emStreamType = 11;
    all->stuRTP.stuItems[17].emStreamType = -1;
    all->stuRTP.stuItems[18].emStreamType = 19;
    const auto arrays = arraysOf(*all);
    const auto text = json::Document::read(pack("Multicast", &arrays));
    std::vector<std::string> written;
    for (const json::Value stream : text["RTP"]) written.emplace_back(stream["StreamType"].str());
    auto expected = words;
    expected.insert(expected.end(), 4, "Main");
    EXPECT_THAT(written, ElementsAreArray(expected));
}

TEST(Multicast, FillsOnlyListsWithTheirSize) {
    std::string streams = R"([{"Port": 1})";
    // 300 streams for a list with room for 256. The rest is dropped, and reading still succeeds.
    for (int i = 2; i <= 300; ++i) streams += R"(, {"Port": )" + std::to_string(i) + "}";
    streams += "]";
    const auto all = lists();
    // A list whose size is missing or four bytes short is skipped: its count stays 9 and its
    // streams keep their old bytes. That isn't an error, in contrast to a size that is too large.
    all->stuRTP.dwSize = 0;
    all->stuKZII.dwSize = sizeof all->stuKZII - 4;
    all->stuTS.stuItems[1].dwSize = 0; // the streams needn't have theirs
    ASSERT_EQ(read(*all, reply(R"({"TS": )" + streams +
                               R"(, "RTP": [{}], "KZII": [{}], "RTPAudio": {"Port": 1}})")),
              1);
    // The last list is 0 and not 9: it has its size, but the reply holds an object where a list is
    // due.
    EXPECT_THAT(
        (std::array{all->stuTS.nCount, all->stuRTP.nCount, all->stuKZII.nCount, all->stuRTPAudio.nCount}),
        ElementsAre(256, 9, 9, 0));
    EXPECT_EQ(all->stuTS.stuItems[1].dwSize, 0U);
    EXPECT_EQ(all->stuTS.stuItems[1].nPort, 2);
    EXPECT_EQ(all->stuTS.stuItems[255].nPort, 256);
    EXPECT_EQ(all->stuRTP.stuItems[0].szLocalAddr[0], 'x');
}

TEST(Multicast, LeavesEmptyListsBehindAFailure) {
    // The first text breaks off before its braces are closed, the second is complete but has a
    // false result. The stream in them must not be taken in either case.
    for (const char* text : {R"({"result": true, "params": {"table": {"TS": [{"Port": 1}]})",
                             R"({"result": false, "params": {"table": {"TS": [{"Port": 1}]}}})"}) {
        const auto all = lists();
        std::uint32_t returned = 7;
        EXPECT_EQ(read(*all, text, &returned), 0) << text;
        EXPECT_EQ(returned, 7U) << text;
        // The counts were 9. A caller who overlooks the failure finds no old streams.
        EXPECT_THAT((std::array{all->stuTS.nCount, all->stuRTPAudio.nCount}), ElementsAre(0, 0)) << text;
    }
}

// Both structures as a later version may have them.
struct LaterStream {
    // The known part comes first, so its fields keep their offsets and a pointer to the longer
    // stream can be used as one to the known stream.
    CFG_MULTICAST_INFO known;
    std::int32_t later;
};
struct LaterGroup {
    std::uint32_t dwSize;
    // 256 longer streams push nCount further back than in the known structure. Its place therefore
    // has to be worked out from the sizes and can't be taken from the known type.
    LaterStream stuItems[256];
    std::int32_t nCount;
    std::int32_t later;
};
struct LaterLists {
    std::uint32_t dwSize;
    LaterGroup groups[4];
};

TEST(Multicast, ServesALaterVersion) {
    const std::string device = deviceFile("config/multicast.json");
    const auto all = record<LaterLists>();
    for (LaterGroup& group : all->groups) {
        group.dwSize = sizeof group;
        group.later = 5;
        for (LaterStream& stream : group.stuItems) {
            // The size of the longer structure, not of the known part; it is the distance from one
            // stream to the next.
            stream.known.dwSize = sizeof stream;
            stream.later = 6;
        }
    }
    ASSERT_EQ(CLIENT_ParseData("Multicast", reply(device).c_str(), all.get(), sizeof *all, nullptr), 1);
    // The fields that the reader doesn't know must keep the caller's values.
    for (const LaterGroup& group : all->groups) {
        EXPECT_EQ(group.later, 5);
        EXPECT_EQ(group.stuItems[1].later, 6);
    }
    auto& groups = all->groups;
    struct {
        CFG_MULTICASTS_PACK_INFO known;
        std::int64_t later;
    } arrays{arraysOf(groups[0], groups[1], groups[2], groups[3]), 7};
    // arraysOf put in the size of the known part, so the longer one must be set afterwards.
    arrays.known.dwSize = sizeof arrays;
    EXPECT_EQ(normal(pack("Multicast", &arrays)), normal(device));
}

TEST(Multicast, WritesWhatAnEarlierVersionHolds) {
    const auto all = lists();
    ASSERT_EQ(read(*all, reply(deviceFile("config/multicast.json"))), 1);

    auto arrays = arraysOf(*all);
    // The pointer of the last pair is inside this size and its count is not. Half a pair is no
    // list, so three remain.
    arrays.dwSize = offsetof(CFG_MULTICASTS_PACK_INFO, nRTPAudioNum); // ends inside the last pair
    auto text = json::Document::read(pack("Multicast", &arrays));
    EXPECT_EQ(text.root().size(), 3);
    EXPECT_TRUE(text["RTPAudio"].isNull());

    // Streams without the last two fields, one close behind the other.
    constexpr std::uint32_t size = offsetof(CFG_MULTICAST_INFO, nChannel);
    // Two full structures give more room than the two short streams need.
    std::vector<CFG_MULTICAST_INFO> earlier(2);
    for (std::size_t i = 0; i < 2; ++i) {
        // The second stream starts at size and not at sizeof(CFG_MULTICAST_INFO), as in an array
        // of the shorter type.
        std::byte* item = reinterpret_cast<std::byte*>(earlier.data()) + i * size;
        std::memcpy(item, &all->stuTS.stuItems[i], size);
        // The copy brought the full size along. Left as it was, it would lead the writer past the
        // start of the second stream.
        std::memcpy(item, &size, sizeof size);
    }
    // Drops the pointers to the other lists, so that just TS is written.
    arrays = {};
    arrays.dwSize = sizeof arrays;
    arrays.pstuTS = earlier.data();
    arrays.nTSNum = 2;
    text = json::Document::read(pack("Multicast", &arrays));
    EXPECT_EQ(text["TS"][1]["LocalAddr"].str(), "10.0.0.2");
    // The device sent channel 3 and type 8 for this stream. Both lie behind its size, so they are
    // written as 0 and Main.
    EXPECT_EQ(text["TS"][1]["Channel"].i32(), 0);
    EXPECT_EQ(text["TS"][1]["StreamType"].str(), "Main");
}

TEST(Multicast, WritesNoEmptyList) {
    CFG_MULTICAST_INFO stream{};
    CFG_MULTICASTS_PACK_INFO arrays{};
    arrays.dwSize = sizeof arrays;
    // Three ways for a list to be empty: a pointer with a count of 0, a count without a pointer,
    // and a negative count.
    arrays.pstuTS = &stream;
    arrays.nRTPNum = 3;
    arrays.pstuKZII = &stream;
    arrays.nKZIINum = -1;
    EXPECT_EQ(pack("Multicast", &arrays), "null\n");
}

TEST(Multicast, RefusesSizesThatCannotBeTrue) {
    const auto all = lists();
    const std::string device = reply(R"({"TS": [{}]})");
    EXPECT_EQ(CLIENT_ParseData("Multicast", device.c_str(), all.get(), sizeof *all - 1, nullptr), 0);
    // Four bytes more than the structure has, and the largest number. Either fails the whole call.
    for (const std::uint32_t size : {static_cast<std::uint32_t>(sizeof all->stuKZII + 4), 0xFFFFFFFFU}) {
        all->stuKZII.dwSize = size;
        EXPECT_EQ(read(*all, device), 0) << size;
        // TS is valid and comes first in the record, yet it still has its 9: the sizes are checked
        // before a list is changed.
        EXPECT_EQ(all->stuTS.nCount, 9) << size;
    }

    std::vector<CFG_MULTICAST_INFO> streams(2);
    CFG_MULTICASTS_PACK_INFO arrays{};
    arrays.pstuTS = streams.data();
    arrays.nTSNum = 2;
    char text[1024];
    // Sets the three sizes anew for a call: the one of the arrays, then those of the two streams.
    const auto written = [&](std::uint32_t arraysSize, std::uint32_t first, std::uint32_t second) {
        arrays.dwSize = arraysSize;
        streams[0].dwSize = first;
        streams[1].dwSize = second;
        return CLIENT_PacketData("Multicast", &arrays, sizeof arrays, text, sizeof text);
    };
    constexpr std::uint32_t size = sizeof(CFG_MULTICAST_INFO);
    EXPECT_EQ(written(sizeof arrays, size, size), 1);
    EXPECT_EQ(written(sizeof arrays, size, 0xFFFFFFFF), 1) << "a stream ends where the next one begins";
    // 3 is too small to hold even the dwSize of the stream.
    EXPECT_EQ(written(sizeof arrays, size, 3), 0);
    // Here a size of 0 is refused in a stream, whereas reading filled a stream that had none.
    EXPECT_EQ(written(sizeof arrays, 0, size), 0);
    EXPECT_EQ(written(sizeof arrays, 3, size), 0);
    EXPECT_EQ(written(0, size, size), 0);
    // The arrays claim one byte more than the call says is there.
    EXPECT_EQ(written(sizeof arrays + 1, size, size), 0);
}

TEST(Rtmp, ComesBackAsItWasSent) {
    // StartChannel is above the largest signed 32-bit number, and CustomPath holds its umlaut as a
    // JSON escape.
    expectRoundTrips<CFG_RTMP_INFO>("RTMP", {R"({"Enable": true, "Address": "rtmp.example", "Port": 1935,
        "MainChannels": [0, 2, 5], "ExtraChannels": [1], "CustomPath": "/T\u00fcr", "StreamPath": "/live",
        "StartChannel": 4000000000})"});
}

// Members of another type than theirs leave the caller's fields alone; lists and the first channel never do.
TEST(Rtmp, TakesMembersInTheirOwnType) {
    CFG_RTMP_INFO rtmp = {};
    rtmp.nPort = 7;
    // Marks for two members that the reply below doesn't have. Both must become 0, while nPort
    // keeps its 7.
    rtmp.nExtraChannelNum = rtmp.nStartChannel = 7;
    std::string channels = "0";
    // Channels 0 to 1999, far more than the 1024 that are kept. As each number equals its place,
    // the last one kept is 1023.
    for (int i = 1; i < 2000; ++i) channels += ", " + std::to_string(i);
    const auto read = [&](const std::string& table) {
        return CLIENT_ParseData("RTMP", reply(table).c_str(), &rtmp, sizeof rtmp, nullptr);
    };
    // Port comes as a text and not as a number. It is passed over, and the call still succeeds.
    ASSERT_EQ(read(R"({"Port": "1935", "MainChannels": [)" + channels + "]}"), 1);
    EXPECT_EQ(rtmp.nPort, 7);
    EXPECT_EQ(rtmp.nMainChannelNum, 1024U);
    EXPECT_EQ(rtmp.nMainChannels[1023], 1023);
    EXPECT_EQ(rtmp.nExtraChannelNum, 0U);
    EXPECT_EQ(rtmp.nStartChannel, 0U);
    EXPECT_EQ(read("{}"), 0) << "an empty table says nothing";
}

} // namespace
