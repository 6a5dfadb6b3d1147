#include "support.h"

#include <devcodec/config/network.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Network, ComesBackAsItWasSent) {
    const std::string device = deviceFile("config/network.json");
    expectRoundTrip<CFG_NETWORK_INFO>("Network", device);

    const auto network = parse<CFG_NETWORK_INFO>("Network", device);
    EXPECT_EQ(network->nInterfaceNum, 2);
    const CFG_NETWORK_INTERFACE& eth0 = network->stuInterfaces[0];
    EXPECT_STREQ(eth0.szName, "eth0");
    EXPECT_STREQ(eth0.szDefGateway, "10.0.0.1");
    EXPECT_STREQ(eth0.szDnsServers[1], "10.0.0.4");
    EXPECT_THAT(
        (std::array{eth0.bEnable, eth0.bDnsAutoGet, eth0.emNetMode, eth0.emInterfaceType, eth0.nBonding}),
        ElementsAre(1, 0, 4, 2, 0));
    EXPECT_EQ(network->stuInterfaces[1].nBonding, -1);

    ASSERT_EQ(network->nBondNum, 1);
    const CFG_NETWORK_BOND_INTERFACE& bond0 = network->stuBonds[0];
    EXPECT_STREQ(bond0.szName, "bond0");
    EXPECT_STREQ(bond0.szMembers[1], "eth2");
    EXPECT_THAT((std::array{bond0.emBondMode, bond0.emLACP, bond0.nBonding}), ElementsAre(7, 2, 1));
    ASSERT_EQ(network->nBridgeNum, 1);
    EXPECT_STREQ(network->stuBridges[0].szName, "br0");
}

TEST(Network, TellsInterfacesByTheirNames) {
    const auto network = parse<CFG_NETWORK_INFO>("Network", R"({"brbond1": {"MTU": 1}, "bridge0": {"MTU": 2},
        "eth0": {}, "eth1": "x", "eth2": null, "eth3": [1], "wlan0": {"MTU": 3}})");
    EXPECT_THAT((std::array{network->nBondNum, network->nBridgeNum, network->nInterfaceNum}),
                ElementsAre(1, 1, 1));
    EXPECT_STREQ(network->stuBonds[0].szName, "brbond1");
    EXPECT_STREQ(network->stuBridges[0].szName, "bridge0");
    EXPECT_STREQ(network->stuInterfaces[0].szName, "wlan0");
}

TEST(Network, RefusesMoreInterfacesThanItHolds) {
    const auto interfaces = [](int count) {
        std::string table = R"({"Hostname": "x")";
        for (int i = 0; i < count; ++i) table += ", \"eth" + std::to_string(i) + R"(": {"MTU": 1})";
        return table + "}";
    };
    EXPECT_EQ(parse<CFG_NETWORK_INFO>("Network", interfaces(32))->nInterfaceNum, 32);

    const auto network = record<CFG_NETWORK_INFO>();
    std::uint32_t returned = 7;
    EXPECT_EQ(
        CLIENT_ParseData("Network", reply(interfaces(33)).c_str(), network.get(), sizeof *network, &returned),
        0);
    EXPECT_EQ(returned, 7U);
    EXPECT_EQ(CLIENT_ParseData("Network", reply("{}").c_str(), network.get(), sizeof *network - 1, &returned),
              0);
}

TEST(Network, ReadsAMissingTableAsEmpty) {
    const auto network = record<CFG_NETWORK_INFO>();
    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData("Network", R"({"result": true})", network.get(), sizeof *network, &returned),
              1);
    EXPECT_EQ(returned, sizeof *network);
}

TEST(Network, WritesWhatHasNoWordAsEmpty) {
    const auto network = record<CFG_NETWORK_INFO>();
    network->nInterfaceNum = 1;
    network->stuInterfaces[0].emNetMode = 7;
    std::strcpy(network->stuInterfaces[0].szDnsServers[1], "10.0.0.4");
    const auto text = devcodec::json::Document::read(pack("Network", network.get()));
    EXPECT_TRUE(text[""]["NetMode"].isString());
    EXPECT_EQ(text[""]["NetMode"].str(), "");
    EXPECT_TRUE(text[""]["DnsServers"].isNull()) << "the servers end at the first empty one";
}

} // namespace
