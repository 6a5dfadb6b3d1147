#include "support.h"

#include <devcodec/config/network_services.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(NetworkServices, ComeBackAsTheyWereSent) {
    expectRoundTrips<CFG_STP_INFO>("STP", {R"({"Enable": true})"});
    expectRoundTrips<CFG_TELNET_INFO>("Telnet", {R"({"Enable": false})"});
    expectRoundTrips<CFG_AIOAPP_CONFIG_INFO>("AIOAppConfig", {R"({"Address": "192.168.100.200"})"});
    expectRoundTrips<CFG_NET_COLLECTION_INFO>("NetCollection", {R"({"IP": "10.0.0.1", "Port": 9000})"});
    expectRoundTrips<CFG_ALARM_SLOT_BOND_INFO>(
        "AlarmSlotBond", {R"({"Type": "Comm", "Channel": 3})", R"({"Type": null, "Channel": 3})"});
}

TEST(NetworkServices, TellWhatLowRateRadioCanDo) {
    CFG_LOWRATEWPAN_CAPS caps = {7, 7};
    std::uint32_t returned = 0;
    const auto read = [&](const char* text) {
        return CLIENT_ParseData("LowRateWPAN.getCaps", text, &caps, sizeof caps, &returned);
    };
    EXPECT_EQ(
        read(R"({"result": true, "params": {"caps": {"MaxPageSize": 4000000000, "433GatewayCount": 2}}})"),
        1);
    EXPECT_EQ(returned, sizeof caps);
    EXPECT_EQ(caps.nMaxPageSize, 4000000000U);
    EXPECT_EQ(caps.n433GatewayCount, 2U);
    EXPECT_EQ(read(R"({"result": true, "params": {}})"), 1);
    EXPECT_EQ(caps.n433GatewayCount, 2U) << "as it was";
}

// What a table is missing: STP stays as it is, Telnet is off.
TEST(NetworkServices, MissingSwitches) {
    std::int32_t enabled = 1;
    EXPECT_EQ(CLIENT_ParseData("STP", reply("{}").c_str(), &enabled, sizeof enabled, nullptr), 1);
    EXPECT_EQ(enabled, 1);
    EXPECT_EQ(CLIENT_ParseData("STP", reply("null").c_str(), &enabled, sizeof enabled, nullptr), 1);
    EXPECT_EQ(CLIENT_ParseData("Telnet", reply("null").c_str(), &enabled, sizeof enabled, nullptr), 0);
    EXPECT_EQ(CLIENT_ParseData("Telnet", reply("{}").c_str(), &enabled, sizeof enabled, nullptr), 1);
    EXPECT_EQ(enabled, 0);
}

// One server is a table of its own, several are a list.
TEST(NetworkServices, CollectorsAreOneOrMore) {
    struct Case {
        const char* table;
        std::int32_t result;
        std::uint32_t records; // returned; 9 is what stood there before
    };
    const Case cases[] = {
        {R"({"Port": 1})", 1, 1},
        {R"([{"Port": 1}, {"Port": 2}, {"Port": 3}])", 1, 2},
        {"[]", 1, 0},
        {"null", 0, 0},
        {"5", 0, 9},
    };
    constexpr std::uint32_t size = sizeof(CFG_NET_COLLECTION_INFO);
    CFG_NET_COLLECTION_INFO servers[2] = {};
    for (const Case& c : cases) {
        std::uint32_t returned = 9 * size;
        EXPECT_EQ(
            CLIENT_ParseData("NetCollection", reply(c.table).c_str(), servers, sizeof servers, &returned),
            c.result)
            << c.table;
        EXPECT_EQ(returned, c.records * size) << c.table;
    }
    EXPECT_EQ(normal(pack("NetCollection", servers, 2)),
              normal(R"([{"IP": "", "Port": 1}, {"IP": "", "Port": 2}])"));
}

TEST(NetworkServices, SlotsAreBoundInAnyCase) {
    CFG_ALARM_SLOT_BOND_INFO slots[3] = {};
    ASSERT_EQ(CLIENT_ParseData(
                  "AlarmSlotBond",
                  reply(R"([{"Type": "comm"}, {"Type": "netCollection"}, {"Type": "Serial"}])").c_str(),
                  slots, sizeof slots, nullptr),
              1);
    EXPECT_THAT((std::array{slots[0].emType, slots[1].emType, slots[2].emType}), ElementsAre(1, 2, 0));
}

} // namespace
