#include "support.h"

#include <devcodec/config/nas.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

const std::string server = R"({"Enable": true, "Name": "Archiv", "Protocol": "NFS", "Address": "nas.example",
    "Port": 2049, "UserName": "nvr", "Password": "s3cret", "Directory": "/B\u00fcro", "CharacterEncoding": "GB2312",
    "TimeOut": 30, "StreamID": 2, "UpdateTime": "2026-05-06 07:08:09.250", "CloudProtocol": "Dropbox",
    "SubDirectory": "a/b"})";

TEST(Nas, ComesBackAsItWasSent) {
    expectRoundTrips<NASConfigInfo>("NAS", {"[" + server + ", " + server + "]", "[]"});
    EXPECT_EQ(parse<NASConfigInfo>("NAS", "[null, " + server + "]")->ServerCount, 1U);
}

TEST(Nas, NeedsAResultForATable) {
    const auto nas = record<NASConfigInfo>();
    const std::string text = R"({"params": {"table": [)" + server + "]}}";
    EXPECT_EQ(CLIENT_ParseData("NAS", text.c_str(), nas.get(), sizeof *nas, nullptr), 0);
}

// Older devices have one server in the root of the text, with times for each channel.
TEST(Nas, OlderDevicesGetTheirOwnForm) {
    const std::string none =
        R"({"En0": 0, "Time0": "00:00:00-00:00:00", "En1": 0, "Time1": "00:00:00-00:00:00"})";
    const std::string busy =
        R"({"En0": 1, "Time0": "08:01:02-18:03:04", "En1": 7, "Time1": "19:00:00-20:00:00"})";
    const auto week = [](const std::string& day, const std::string& saturday) {
        return "[" + day + ", " + day + ", " + day + ", " + day + ", " + day + ", " + day + ", " + saturday +
               "]";
    };
    const std::string older = R"({"NAS": {"En": 1, "Version": 2, "Protocol": 3, "Address": "nas.example",
        "Port": 2049, "UserName": "nvr", "Password": "s3cret", "Directory": "/B\u00fcro", "FileLen": 64,
        "Interval": 5, "ChnTime": [)" +
                              week(none, none) + ", " + week(none, busy) + "]}}";
    const auto nas = record<NASConfigInfo>();
    std::memset(nas.get(), 1, sizeof *nas);
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("NAS", older.c_str(), nas.get(), sizeof *nas, &returned), 1);
    EXPECT_EQ(returned, sizeof *nas);
    EXPECT_EQ(nas->Format, 0U);
    EXPECT_STREQ(nas->NasRoot.szAddress, "nas.example");
    EXPECT_EQ(nas->NasRoot.stuChnTime[1][6][0].endSecond, 4);
    EXPECT_EQ(normal(pack("NAS", nas.get())), normal(older));

    nas->NasRoot.nChannelCount = 1;
    EXPECT_EQ(json::Document::read(pack("NAS", nas.get()))["NAS"]["ChnTime"].size(), 1);
}

} // namespace
