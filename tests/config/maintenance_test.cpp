#include "support.h"

#include <devcodec/config/maintenance.h>

#include <cstddef>

using namespace devcodec;
using namespace devcodec::test;
using testing::AnyOf;
using testing::HasSubstr;
using testing::Not;

namespace {

TEST(Maintenance, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_AUTO_MAINTAIN_INFO>(
        "AutoMaintain",
        {R"({"AutoRebootDay": 1, "AutoRebootHour": 2, "AutoRebootMinute": 3, "AutoShutdownDay": 4,
             "AutoShutdownHour": 5, "AutoShutdownMinute": 6, "AutoStartUpDay": -1, "AutoStartUpHour": 8,
             "AutoStartUpMinute": 9, "AutoRebootEnable": true, "AutoShutDelay": 11})",
         R"({"AutoRebootDay": 0, "AutoRebootHour": 0, "AutoRebootMinute": 0, "AutoShutdownDay": 0,
             "AutoShutdownHour": 0, "AutoShutdownMinute": 0, "AutoStartUpDay": 0, "AutoStartUpHour": 0,
             "AutoStartUpMinute": 0, "AutoRebootEnable": false, "AutoShutDelay": 0})"});
    expectRoundTrips<CFG_DEVICE_KEEPALIVE_INFO>(
        "DeviceKeepAlive", {R"({"Enable": true, "Interval": 10, "FailTimes": 3, "WaitBootTime": 60})",
                            R"({"Enable": false, "Interval": 30, "FailTimes": 0, "WaitBootTime": 0})"});
    expectRoundTrips<CFG_ACCESS_FILTER_INFO>(
        "AccessFilter",
        {R"({"Enable": true, "Type": "TrustList", "TrustList": ["10.0.0.1", "10.0.0.2"],
             "BannedList": ["192.168.0.1-192.168.0.9"], "TrustEnable": [false, true], "BannedEnable": [true]})",
         R"({"Enable": false, "Type": "BannedList", "TrustList": ["10.0.0.3"], "BannedList": [],
             "TrustEnable": [false]})"});
}

TEST(Maintenance, IntervalsBelowTenAreNotWritten) {
    const CFG_DEVICE_KEEPALIVE_INFO keepAlive{1, 9, 3, 60};
    char text[256];
    EXPECT_EQ(CLIENT_PacketData("DeviceKeepAlive", &keepAlive, sizeof keepAlive, text, sizeof text), 0);
    EXPECT_EQ(parse<CFG_DEVICE_KEEPALIVE_INFO>("DeviceKeepAlive", R"({"Interval": 9})")->nInterval, 9);
}

TEST(AccessFilter, HoldsAThousandAddresses) {
    std::string addresses = R"("10.0.0.1")";
    for (int i = 0; i < 1500; ++i) addresses += R"(, "10.0.0.2")";
    auto filter = usedRecords<CFG_ACCESS_FILTER_INFO>();
    const std::string device =
        reply(R"({"Type": "trustlist", "TrustList": [)" + addresses + R"(], "TrustEnable": [true, true]})");
    ASSERT_EQ(CLIENT_ParseData("AccessFilter", device.c_str(), filter.data(), sizeof filter[0], nullptr), 1);
    EXPECT_EQ(filter[0].emType, 0);
    EXPECT_EQ(filter[0].nTrustListNum, 1024);
    EXPECT_STREQ(filter[0].szTrustList[1023], "10.0.0.2");
    EXPECT_EQ(filter[0].bTrustEnable[1], 1);
    EXPECT_EQ(filter[0].bTrustEnable[2], 0);
    EXPECT_EQ(CLIENT_ParseData("AccessFilter", reply("[]").c_str(), filter.data(), sizeof filter[0], nullptr),
              0);
}

// What the application's version of the record ends before isn't written: as 0 it would switch it off.
TEST(Maintenance, KeepsWhatAnEarlierVersionLacks) {
    const auto written = []<class Record>(const char* name, std::size_t end, const char* table, Record r) {
        r.dwSize = static_cast<std::uint32_t>(end);
        EXPECT_EQ(CLIENT_ParseData(name, reply(table).c_str(), &r, r.dwSize, nullptr), 1);
        return normal(pack(name, &r));
    };
    EXPECT_EQ(
        written("AccessFilter", offsetof(CFG_ACCESS_FILTER_INFO, bTrustEnable),
                R"({"Enable": true, "Type": "TrustList", "TrustList": ["10.0.0.1"], "TrustEnable": [true],
                          "BannedList": ["10.0.0.2"], "BannedEnable": [true]})",
                CFG_ACCESS_FILTER_INFO{}),
        normal(R"({"Enable": true, "Type": "TrustList", "TrustList": ["10.0.0.1"],
                         "BannedList": ["10.0.0.2"]})"));
    const std::string maintain = written(
        "AutoMaintain", offsetof(CFG_AUTO_MAINTAIN_INFO, bAutoRebootEnable),
        R"({"AutoRebootHour": 2, "AutoRebootEnable": true, "AutoShutDelay": 3})", CFG_AUTO_MAINTAIN_INFO{});
    EXPECT_THAT(maintain, HasSubstr(R"("AutoRebootHour" : 2)"));
    EXPECT_THAT(maintain, Not(AnyOf(HasSubstr("AutoRebootEnable"), HasSubstr("AutoShutDelay"))));
}

TEST(ClientCustomData, KeepsItsTextInTheCallersBuffer) {
    char buffer[8];
    auto data = usedRecords<CFG_CLIENT_CUSTOM_DATA>();
    data[0].pData = buffer;
    data[0].nDataLen = sizeof buffer;
    expectRoundTrips("ClientCustomData",
                     {R"({"Description": "Büro", "Data": "Text", "Binary": [1, 4294967295]})",
                      R"({"Description": "", "Data": "", "Binary": []})",
                      R"({"Description": "x", "Data": ""})"},
                     data);

    data[0].nDataLen = 4;
    const auto read = [&](const char* table) {
        return CLIENT_ParseData("ClientCustomData", reply(table).c_str(), data.data(), sizeof data[0],
                                nullptr);
    };
    std::memset(buffer, 'x', sizeof buffer);
    ASSERT_EQ(read(R"({"Data": "longer", "Binary": "none"})"), 1);
    EXPECT_EQ(std::string(buffer, sizeof buffer), std::string("lon\0xxxx", 8));
    EXPECT_EQ(data[0].bBinary, 0);

    ASSERT_EQ(read(R"({"Data": "longer", "Binary": [-1]})"), 1);
    EXPECT_EQ(data[0].dwBinary[0], 4294967295U) << "as some devices write it";

    data[0].nDataLen = 0;
    EXPECT_EQ(json::Document::read(pack("ClientCustomData", data.data()))["Data"].str(), "lon");
    ASSERT_EQ(read(R"({"Data": "no room"})"), 1);
    EXPECT_STREQ(buffer, "lon");

    data[0].pData = nullptr;
    ASSERT_EQ(read(R"({"Data": "no buffer"})"), 1);
    EXPECT_EQ(normal(pack("ClientCustomData", data.data())), normal(R"({"Description": ""})"));
}

} // namespace
