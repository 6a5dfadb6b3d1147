/*
 * Checks the settings by which a device registers with servers: the DVRIP service with its list of
 * registrations, and a SIP platform. For each there is a round trip, followed by tests of the
 * cases that it can't show, such as lists that are too long, policies without a known name and
 * values of the wrong kind. The SIP record is filled with a pattern before each read, so that a
 * field the reader left alone differs from one it set to 0.
 */
#include "support.h"

#include <devcodec/config/registration.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// Registrations with the device IDs from first to last.
std::string registrations(int first, int last) {
    // The first server has an Enable and the second has none, so tables built from this carry both
    // forms.
    std::string list;
    for (int i = first; i <= last; ++i)
        list += (i > first ? ", " : "") + std::string(R"({"Enable": true, "DeviceID": ")") +
                std::to_string(i) +
                R"(", "Servers": [{"Port": 9500, "Address": "a.example", "Enable": false},
                                  {"Port": 9501, "Address": "b.example"}]})";
    return list;
}

// A fragment without braces, so that a test can put registrations behind it or close it as it is.
const std::string service = R"("TCPPort": 37777, "SSLPort": 37778, "UDPPort": 37779, "MaxConnections": 128,
    "MCASTEnable": true, "MCASTPort": 36666, "MCASTAddress": "239.255.1.1", "StreamPolicy": "Fluency",
    "RegisterServerVehicle": {"Enable": true, "RepeatEnable": false, "DeviceID": "Bus 7", "SendInterval": 9,
        "Address": "v.example", "Port": 81, "SendPolicy": "Event", "TestAddress": "t.example", "TestPort": 82})";

TEST(Dvrip, ComesBackAsItWasSent) {
    // RegisterServer and nine entries of RegisterServerEx fill the ten places exactly; more would
    // be cut and couldn't come back. The second table has no registrations at all.
    expectRoundTrips<CFG_DVRIP_INFO>("DVRIP",
                                     {"{" + service + R"(, "RegisterServer": )" + registrations(0, 0) +
                                          R"(, "RegisterServerEx": [)" + registrations(1, 9) + "]}",
                                      "{" + service + "}"});
}

TEST(Dvrip, FillsOneListOfRegistrations) {
    struct Case {
        std::string table;
        int count;
        const char* first;
        const char* last;
    };
    // RegisterServer goes first if it is there. Then 0 and 1 to 12 are cut after "9"; without it,
    // 1 to 12 are cut after "10".
    const Case cases[] = {
        {R"({"RegisterServer": )" + registrations(0, 0) + R"(, "RegisterServerEx": [)" +
             registrations(1, 12) + "]}",
         10, "0", "9"},
        {R"({"RegisterServerEx": [)" + registrations(1, 3) + "]}", 3, "1", "3"},
        {R"({"RegisterServerEx": [)" + registrations(1, 12) + "]}", 10, "1", "10"},
    };
    for (const Case& c : cases) {
        const auto read = parse<CFG_DVRIP_INFO>("DVRIP", c.table);
        ASSERT_EQ(read->nRegisterServerNum, c.count);
        EXPECT_STREQ(read->stuRegisterServers[0].szDeviceID, c.first);
        EXPECT_STREQ(read->stuRegisterServers[c.count - 1].szDeviceID, c.last);
    }
}

TEST(Dvrip, PoliciesKeepTheirHabits) {
    const auto read = parse<CFG_DVRIP_INFO>(
        "DVRIP", R"({"StreamPolicy": "quality", "RegisterServerVehicle": {"SendPolicy": "timing"}})");
    // The two policies differ: "quality" is found in small letters, while "timing" isn't found and
    // gives -1. A SendPolicy that wasn't sent gives 0, as the last check shows.
    EXPECT_EQ(read->emStreamPolicy, 2);
    EXPECT_EQ(read->stuRegisterServerVehicle.emSendPolicy, -1);
    // Neither 5 nor the -1 from above has a name to write, so both keys are left out.
    read->emStreamPolicy = 5;
    const auto text = json::Document::read(pack("DVRIP", read.get()));
    EXPECT_FALSE(text["RegisterServerVehicle"]["SendPolicy"].present());
    EXPECT_FALSE(text["StreamPolicy"].present());
    EXPECT_EQ(parse<CFG_DVRIP_INFO>("DVRIP", "{}")->stuRegisterServerVehicle.emSendPolicy, 0);
}

TEST(SipPlatform, ComesBackAsItWasSent) {
    const std::string table = R"({"Enable": true, "sipSvrId": "34020000002000000001", "domain": "3402000000",
        "sipSvrIp": "10.0.0.9", "deviceId": "34020000001110000001", "password": "p\u00e4ss", "localSipPort": 5060,
        "sipSvrPort": 65535, "sipRegExpires": 3600, "keepAliveCircle": 60, "maxTimeoutTimes": 3,
        "civilCode": "340200", "intervideoID": "iv", "channelSum": 2, "alarmInSum": 1,
        "channelInfo": [{"id": "c0", "alarmLevel": 1}, {"id": "c1", "alarmLevel": 2}],
        "alarmInfo": [{"id": "a0", "alarmLevel": 9}]})";
    expectRoundTrips<CFG_VSP_BRUK_INFO>("VSP_BRUK", {table});
}

// A record that was used before: numbers that don't fit and lists don't bring old values back.
TEST(SipPlatform, ReadsOverWhatIsThere) {
    auto platform = record<CFG_VSP_BRUK_INFO>();
    const auto read = [&](const std::string& table) {
        // With each byte at 1, an untouched field reads 0x0101 or 0x01010101, depending on its
        // size.
        std::memset(platform.get(), 1, sizeof *platform);
        return CLIENT_ParseData("VSP_BRUK", reply(table).c_str(), platform.get(), sizeof *platform, nullptr);
    };
    ASSERT_EQ(
        read(R"({"Enable": 1, "localSipPort": "5060", "sipSvrPort": 70000, "keepAliveCircle": 4294967297,
        "channelInfo": [null, {"id": 7}]})"),
        1);
    // A value of the wrong kind, like the number for Enable or the string for a port, leaves the
    // field alone. One that doesn't fit gives 0 and isn't wrapped: 70000 would be 4464 in 16 bits,
    // and 4294967297 would be 1 in 32.
    EXPECT_EQ(platform->bEnable, 0x01010101);
    EXPECT_EQ(platform->nLocalSipPort, 0x0101);
    EXPECT_EQ(platform->nSipSvrPort, 0);
    EXPECT_EQ(platform->nKeepAliveCircle, 0);
    EXPECT_EQ(platform->nAlarmInfoNum, 0);
    // null and an entry with a numeric id both count and keep their places, but come out empty.
    ASSERT_EQ(platform->nChannelInfoNum, 2);
    for (const CFG_VSP_BRUK_ITEM& item : {platform->stuChannelInfo[0], platform->stuChannelInfo[1]}) {
        EXPECT_STREQ(item.szID, "");
        EXPECT_EQ(item.nAlarmLevel, 0);
    }
    EXPECT_EQ(read("null"), 0);

    // The count is bounded when writing: 40 becomes 32, in the sum as well as in the list.
    platform->nAlarmInfoNum = 40;
    const auto text = json::Document::read(pack("VSP_BRUK", platform.get()));
    EXPECT_EQ(text["alarmInSum"].i32(), 32);
    EXPECT_EQ(text["alarmInfo"].size(), 32);
}

} // namespace
