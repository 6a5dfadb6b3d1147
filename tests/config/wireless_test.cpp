#include "support.h"

#include <devcodec/config/wireless.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

std::string network(const std::string& words, const std::string& login) {
    return R"({"Enable": true, "SSID": "Büro", "ConnectEnable": false, "LinkEnable": true, "KeyID": 2, "KeyFlag": true,
               "Keys": ["a", "", "c", "d"], )" +
           words + R"(, "EAP": {)" + login +
           R"(, "Identity": "i", "AnonymousID": "n", "Password": "p", "CaCert": "c",
                                            "UserCert": "u"},
               "Network": {"IPAddress": "10.0.0.1", "SubnetMask": "255.0.0.0", "DefaultGateway": "10.0.0.2",
                           "DhcpEnable": true, "DnsServers": ["", "9.9.9.9"]}})";
}

TEST(Wireless, ComesBackAsItWasSent) {
    const std::string eth2 =
        network(R"("LinkMode": "Infrastructure", "Encryption": "WPA2-PSK-AES", "KeyType": "ASCII",
                                        "Authentication": "WPA/WPA-PSK/WPA2/WPA2-PSK", "DataEncryption": "TKIP+AES")",
                R"("Method": "TTLS", "AuthType": "GTC")");
    const std::string wlan0 = network(R"("LinkMode": "Auto", "Encryption": "Off", "KeyType": "Hex",
                                         "Authentication": "UnKnown", "DataEncryption": "NONE")",
                                      R"("Method": "PEAP", "AuthType": "")");
    const std::string both = R"({"eth2": )" + eth2 + R"(, "wlan0": )" + wlan0 + "}";
    expectRoundTrips<WLanConfig>("WLan", {both, R"({"eth3": )" + wlan0 + "}"});
    expectRoundTrips<G3G4AutoChangeConfig>("G3G4AutoChange", {R"({"Enable": true})", R"({"Enable": false})"});

    const auto read = parse<WLanConfig>("WLan", R"({"Mode": 1, )" + both.substr(1)); // no interface
    ASSERT_EQ(read->Count, 2);
    const WLanInterfaceConfig& first = read->Interfaces[0];
    EXPECT_STREQ(first.Name, "eth2");
    EXPECT_THAT((std::array{first.LinkMode, first.Encryption, first.Authentication, first.DataEncryption,
                            first.KeyType, first.EapMethod, first.EapAuthType}),
                ElementsAre(2, 11, 12, 5, 1, 3, 5));
    EXPECT_STREQ(first.Keys[2], "c");
    EXPECT_STREQ(first.DnsServers[1], "9.9.9.9");
}

TEST(Wireless, HasWordsForWhatItDoesNotKnow) {
    const auto read =
        parse<WLanConfig>("WLan", R"({"a": {"LinkMode": "auto", "Encryption": "WPA3"}, "b": {}})");
    for (const WLanInterfaceConfig& r : {read->Interfaces[0], read->Interfaces[1]})
        EXPECT_THAT((std::array{r.LinkMode, r.Encryption, r.Authentication, r.DataEncryption, r.KeyType}),
                    ElementsAre(3, 13, 0, 0, 2));
}

TEST(Wireless, TakesTheFirstInterfacesByName) {
    const auto read =
        parse<WLanConfig>("WLan", R"({"w10": {}, "w9": {}, "w8": {}, "w7": {}, "w6": {}, "w5": {},
                                                    "w4": {}, "w3": {}, "w2": {}, "w1": {}})");
    EXPECT_EQ(read->Count, 8);
    EXPECT_STREQ(read->Interfaces[1].Name, "w10");
    EXPECT_STREQ(read->Interfaces[7].Name, "w7");
}

} // namespace
