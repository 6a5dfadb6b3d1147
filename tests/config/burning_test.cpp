/*
 * Checks the settings for burning discs: the record format, burning to several discs, burn plans
 * and the discs of court cases. A case has either the fixed items under Case or a list of its own
 * under CustomCase, and the test puts one channel of each kind side by side to see that they don't
 * mix.
 */
#include "support.h"

#include <devcodec/config/burning.h>

using namespace devcodec::test;

namespace {

TEST(Burning, ComesBackAsItWasSent) {
    expectRoundTrips<BurnRecordFormatConfigInfo>("BurnRecordFormat", {R"({"RecordPack": "PS"})"});
    // The record is filled with 'x' beforehand, and a format that isn't told leaves it as it was.
    EXPECT_EQ(parse<BurnRecordFormatConfigInfo>("BurnRecordFormat", "{}", 'x')->RecordPack[0], 'x');
    expectRoundTrips<MultiBurnConfigInfo>(
        "MultiBurn", {R"([{"Enable": true, "DataCheck": false, "DataCheckSpeed": "8X"}])"});
    // The second plan has no devices or channels, and spells the unknown pack in capitals but the
    // unknown mode not.
    expectRoundTrips<BurnPlanConfigInfo>(
        "BurnPlan", {R"([{"SessionId": 1, "Devices": [2, 3], "Channels": [4], "Recordpack": "MP4",
        "Mode": "Cycle", "Starttime": "2026-05-06 07:08:09"}])",
                     R"([{"SessionId": 2, "Recordpack": "UNKNOWN", "Mode": "Unknown",
        "Starttime": "2026-05-06 07:08:10"}])"});
}

TEST(Burning, CasesHaveItemsOfTheirOwnOrTheUsualOnes) {
    // Ends with a comma because Case or CustomCase always follows.
    const std::string head =
        R"("DiskPassword": "d", "Password": "p", "PasswordLen": 1, "DataCheck": {"OsdEnable": true},
        "AttachFileEn": false, "StartTime": "2026-05-06 07:08:09", "Period": 60, )";
    const std::string item = R"({"Text": "x", "OsdEnable": true})";
    const std::string usual = "{" + head + R"("Case": {"CaseNo": )" + item + R"(, "Title": )" + item +
                              R"(, "OfficialMan": )" + item + R"(, "Position": )" + item +
                              R"(, "RelatedMan": )" + item + R"(, "DiskNo": )" + item + "}}";
    const std::string custom =
        "{" + head + R"("CustomCase": [{"Title": "t", "Text": "x", "OsdEnable": false}]})";
    // One record for each entry of ExChannels: the usual items go to the first, the custom ones to
    // the second.
    std::vector<JudicatureConfigInfo> records(2);
    ASSERT_EQ(CLIENT_ParseData("Judicature",
                               reply(R"({"ExChannels": [)" + usual + ", " + custom + "]}").c_str(),
                               records.data(), 2 * sizeof records[0], nullptr),
              1);
    const devcodec::json::Document written =
        devcodec::json::Document::read(pack("Judicature", records.data(), 2));
    // Comparing the whole channel also shows that neither kind of case brings an empty table of
    // the other with it.
    EXPECT_EQ(devcodec::json::write(written["ExChannels"][0]), normal(usual));
    EXPECT_EQ(devcodec::json::write(written["ExChannels"][1]), normal(custom));
    EXPECT_EQ(written["PasswordLen"].i32(), 1) << "the first channel stands at the root too";

    const auto blank = parse<JudicatureConfigInfo>("Judicature", "{}");
    // With month and day still 0 this is no real date, but it is written with its zeros and not
    // left out.
    blank->StartTime.nYear = 2026;
    EXPECT_THAT(pack("Judicature", blank.get()), testing::HasSubstr("2026-00-00"));
}

} // namespace
