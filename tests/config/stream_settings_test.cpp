/*
 * Covers the settings around video streams: encoding plans, encryption, snapshots, watermarks and
 * regions. Most settings are parsed and written again, and the texts are compared in a normal
 * form. The encryption list is special in that its entries lie in an array of the caller, so its
 * test follows one array through several calls. Where a text can't come back as it was, the tests
 * look at the fields or at the words that are written instead.
 */
#include "support.h"

#include <devcodec/config/stream_settings.h>

using namespace devcodec::test;

namespace {

TEST(Streams, AdaptAsTheDeviceSaid) {
    // The null before the plan must come back too, since a plan belongs to its place in the list.
    expectRoundTrips<CFG_ENCODE_PLAN>("EncodePlan",
                                      {R"([null, {"ExpectTime": 5, "BitRate": 1024, "Resolution": "1080"}])"},
                                      usedRecords<CFG_ENCODE_PLAN>(2));
    // One record is filled and the other two are zero. The empty ones at the end are dropped
    // instead of being written as null. The 18 comes out as the resolution 1080.
    const CFG_ENCODE_PLAN room[3] = {{1, 5, 18, 1024}};
    EXPECT_EQ(normal(pack("EncodePlan", room, 3)),
              normal(R"([{"ExpectTime": 5, "BitRate": 1024, "Resolution": "1080"}])"));
    expectRoundTrips<CFG_COMPRESS_PLAY>("CompressPlay",
                                        {R"({"Enable": true, "Resolution": "960H", "BitRate": 512})"});
    expectRoundTrips<CFG_ENCODE_ADAPT>("EncodeAdapt", {R"([{"Policy": "Quality", "FluencyMode": "Slow"},
        {"Policy": "None", "FluencyMode": "Sync"}])"},
                                       usedRecords<CFG_ENCODE_ADAPT>(2));
    expectRoundTrips<CFG_SMART_ENCODE>("SmartEncode", {R"({"Enable": true})", R"({"Enable": false})"});
}

TEST(Streams, AResolutionHasSeveralNames) {
    // Pairs of the name that is read and the name that is written. Several names may share one
    // number, so 2cif comes back as BCIF, and an unknown name comes back empty.
    const std::pair<const char*, const char*> names[] = {
        {"2cif", "BCIF"}, {"1280x960", "1_3M"}, {"UXGA", "UXGA"}, {"unheard of", ""}};
    for (const auto& [read, written] : names) {
        const auto play =
            parse<CFG_COMPRESS_PLAY>("CompressPlay", R"({"Resolution": ")" + std::string(read) + "\"}");
        // The quotes make the whole name match. Without them the empty one would be found in any
        // text.
        EXPECT_THAT(pack("CompressPlay", play.get()), testing::HasSubstr('"' + std::string(written) + '"'));
    }
}

TEST(StreamEncryption, ListsLieInTheCallersArray) {
    // The caller provides the array and says in nMaxItem how many entries fit; parsing reports in
    // nRetItem how many it filled. Both info and items must stay alive until the last call that
    // uses them.
    CFG_ENCODE_ENCRYPT_ITEM items[3] = {};
    CFG_ENCODE_ENCRYPT_INFO info = {};
    info.pstuItems = items;
    info.nMaxItem = 3;
    const std::string table =
        R"([{"EncryptEnable": true, "Type": "AES", "Mode": "CBC", "Length": 256,
        "Key": "0123456789abcdef0123456789abcdef", "Time": "2026-05-06 07:08:09"}])";
    const std::string text = R"({"result": true, "params": {"channel": 4, "table": )" + table + "}}";
    ASSERT_EQ(CLIENT_ParseData("EncodeEncrypt", text.c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nChannel, 4);
    EXPECT_EQ(info.nRetItem, 1);
    EXPECT_STREQ(items[0].szKey, "0123456789abcdef0123456789abcdef");
    EXPECT_EQ(normal(pack("EncodeEncrypt", &info)), normal(table));
    // The key fills 32 characters, so this overwrites the zero behind it. The writer has to stop
    // by length and not look for an end.
    items[0].szKey[32] = 'x';
    EXPECT_EQ(normal(pack("EncodeEncrypt", &info)), normal(table)) << "a key has 32 characters at most";

    ASSERT_EQ(CLIENT_ParseData("EncodeEncrypt", reply(R"([{"Type": "DES", "Key": "other"}])").c_str(), &info,
                               sizeof info, nullptr),
              1);
    EXPECT_STREQ(items[0].szKey, "other") << "and not the key of the device before";
    EXPECT_EQ(pack("EncodeEncrypt", &info).find("Time"), std::string::npos) << "none was told";

    ASSERT_EQ(CLIENT_ParseData("EncodeEncrypt", reply("[]").c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(normal(pack("EncodeEncrypt", &info)), normal("[]"));
    // Nothing but the items changes, yet three entries are written now instead of none. So the
    // contents of the array count as well, and nMaxItem says how many there are.
    std::memset(items, 0, sizeof items);
    EXPECT_EQ(devcodec::json::Document::read(pack("EncodeEncrypt", &info)).root().size(), 3)
        << "all are switched off";

    // One entry is claimed in an array without any room, which writing must refuse.
    info.nMaxItem = 0;
    info.nRetItem = 1;
    char written[1024];
    EXPECT_EQ(CLIENT_PacketData("EncodeEncrypt", &info, sizeof info, written, sizeof written), 0)
        << "the room was forgotten";
}

TEST(StreamEncryption, RecordersOfEachChannel) {
    const std::string entries = R"([{"Enable": true, "MatchNvrEnable": false, "NvrAddress": "10.0.0.1",
        "MatchPort": 1, "TalkPort": 2, "DevID": "d"}])";
    // A channel without any doesn't hide the others.
    const std::string channels = "[null, " + entries + ", " + entries + "]";
    // One record for each channel, the null one included.
    auto records = usedRecords<CFG_NVR_ENCRYPT_INFO>(3);
    expectRoundTrips<CFG_NVR_ENCRYPT_INFO>("NvrEncrypt", {channels}, records);
    expectRoundTrips<CFG_NVR_ENCRYPT_INFO>("NvrEncrypt", {entries});
    std::uint32_t returned = 0;
    // Room for two records fails although just two channels have entries, because the null channel
    // needs a record as well.
    EXPECT_EQ(CLIENT_ParseData("NvrEncrypt", reply(channels).c_str(), records.data(), 2 * sizeof records[0],
                               &returned),
              0)
        << "there is no room for all of them";

    auto one = parse<CFG_NVR_ENCRYPT_INFO>("NvrEncrypt", entries);
    // With the channel that parsing gave, the bare list of entries is written, as shown above.
    // With -1 the list of channels is written around it.
    one->nChannel = -1;
    EXPECT_EQ(normal(pack("NvrEncrypt", one.get())), normal("[" + entries + "]"));
}

TEST(SnapInfo, ListsAreTexts) {
    // The lists are numbers joined by colons in one text. This table too lies directly under its
    // own name.
    const auto read = [](const std::string& members, CFG_SNAP_INFO& info) {
        const std::string text = R"({"SnapInfo": {"Chn": 1, )" + members + "}}";
        return CLIENT_ParseData("SnapInfo", text.c_str(), &info, sizeof info, nullptr);
    };
    CFG_SNAP_INFO info = {};
    ASSERT_EQ(
        read(R"("Size": "0 : 2:7", "FPS": "25:", "Quality": "1:6", "Mode": "0:1:33", "Format": "3")", info),
        1);
    // Channels count from 1 in the text and from 0 in the record.
    EXPECT_EQ(info.nChannel, 0);
    EXPECT_EQ(info.nSizeNum, 3);
    // Spaces around a number do no harm: "0 : 2:7" gives 0, 2 and 7.
    EXPECT_EQ(info.nSizes[1], 2);
    // The colon at the end of "25:" opens a second entry, which is empty and reads as 0.
    EXPECT_EQ(info.nFPSNum, 2);
    EXPECT_EQ(info.nFPS[1], 0);
    // Modes become bits: 0 and 1 give 1 + 2 = 3. The single format 3 gives 1 << 3 = 8.
    EXPECT_EQ(info.dwModeMask, 3U) << "there is no bit for 33";
    EXPECT_EQ(info.dwFormatMask, 8U);
    // A number where a text is due fails the whole call. The valid Size isn't kept, nor are the
    // three sizes of the call before.
    EXPECT_EQ(read(R"("Size": "1", "Quality": 5)", info), 0);
    EXPECT_EQ(info.nSizeNum, 0);
}

TEST(Streams, MarksAndRegions) {
    CFG_WATERMARK_INFO mark = {};
    const std::string text = R"({"WaterMark": {"Chn": 3, "En": 1, "Stream": 2, "Key": 9, "String": "s"}})";
    ASSERT_EQ(CLIENT_ParseData("WaterMark", text.c_str(), &mark, sizeof mark, nullptr), 1);
    // Chn 3 is channel 2 in the record, and writing has to add the one again.
    EXPECT_EQ(mark.nChannel, 2);
    EXPECT_EQ(normal(pack("WaterMark", &mark)), normal(text));
    EXPECT_EQ(CLIENT_ParseData("WaterMark", reply(R"({"En": 1})").c_str(), &mark, sizeof mark, nullptr), 0)
        << "it isn't under its own name";
    // An empty table is taken where one with members was refused just before.
    EXPECT_EQ(CLIENT_ParseData("WaterMark", reply("{}").c_str(), &mark, sizeof mark, nullptr), 1);

    // The common end of two tables, closing brace included. DynamicTrack is put before it once as
    // a number and once as a boolean, and must come back in the type it had.
    const std::string rest = R"(, "DynamicDelayTime": 3, "Extra1": true, "Extra2": false, "Extra3": false,
        "Main": true, "Quality": 200, "Regions": [[0, 0, 100, 100], [1, 2, 3, 4]], "Snapshot": false})";
    expectRoundTrips<CFG_VIDEO_ENCODE_ROI>(
        "VideoEncodeROI", {R"({"DynamicTrack": 2)" + rest, R"({"DynamicTrack": true)" + rest});
}

} // namespace
