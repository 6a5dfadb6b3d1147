#include "support.h"

#include <devcodec/config/web_access.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(WebAccess, ComesBackAsItWasSent) {
    const std::string table = R"({"Enable": true, "Port": 443, "RootCertificate": {"Path": "/ca"},
        "ServerCertificate": {"Country": "DE", "State": "s", "Locatity": "München", "Organization": "o",
                              "OrganizationUnit": "ou", "CommonName": "cn", "Email": "e", "Name": "n", "Path": "p",
                              "UsefulLife": 10}})";
    expectRoundTrips<HttpsConfig>("Https", {table});
    const auto https = parse<HttpsConfig>("Https", table);
    EXPECT_THAT((std::array{https->RootCertificatePath, https->Locality, https->OrganizationUnit,
                            https->CommonName, https->Name, https->Path}),
                ElementsAre(testing::StrEq("/ca"), testing::StrEq("München"), testing::StrEq("ou"),
                            testing::StrEq("cn"), testing::StrEq("n"), testing::StrEq("p")));
    expectRoundTrips<DropBoxTokenConfig>("DropBoxToken", {R"({"Key": "t-ö", "KeyValid": true})"});
}

std::string service(int i) {
    return R"({"Enable": true, "ServiceName": "Dienst-ü", "ServiceType": "SNMPService", "Protocol": "UDP",
               "InnerPort": )" +
           std::to_string(i) + R"(, "OuterPort": 4000000000})";
}
std::string upnp(const std::string& table) {
    return R"({"Enable": true, "StartDeviceDiscover": false, "Mode": "Auto", "MapTable": )" + table + "}";
}

class PortMapping : public testing::Test {
protected:
    std::string readAndPack(const std::string& table) {
        std::uint32_t returned = 0;
        EXPECT_EQ(CLIENT_ParseData("UPnP", reply(table).c_str(), &config, sizeof config, &returned), 1);
        EXPECT_EQ(returned, sizeof config);
        return normal(pack("UPnP", &config));
    }

    std::vector<UPnPMapEntry> entries = usedRecords<UPnPMapEntry>(2);
    UPnPConfig config{7, 7, 7, 2, 7, {}, entries.data()};
};

TEST_F(PortMapping, FillsTheCallersListAsFarAsItReaches) {
    const std::string two = upnp("[" + service(1) + ", " + service(2) + "]");
    EXPECT_EQ(readAndPack(upnp("[" + service(1) + ", " + service(2) + ", " + service(3) + "]")), normal(two));
    EXPECT_THAT((std::array{config.Mode, config.MapTableMax, config.MapTableCount, entries[1].ServiceType,
                            entries[1].Protocol}),
                ElementsAre(1, 2, 2, 4, 1));
    EXPECT_EQ(readAndPack(upnp("null")), normal(upnp("null")));
    EXPECT_EQ(readAndPack(upnp("[" + service(4) + "]")), normal(upnp("[" + service(4) + "]")));

    config.MapTableMax = 0; // a caller that only writes need not say what its list has room for
    EXPECT_EQ(normal(pack("UPnP", &config)), normal(upnp("[" + service(4) + "]")));
    config.MapTableMax = 5;
    config.MapTable = nullptr;
    EXPECT_EQ(readAndPack(two), normal(upnp("null")));
    EXPECT_EQ(config.MapTableCount, 2);
}

TEST_F(PortMapping, LeavesAloneWhatTheDeviceDoesNotSay) {
    entries[0] = {1, "mine", 3, 1, 80, 81};
    readAndPack(R"({"Mode": "auto", "MapTable": [{"ServiceType": "webservice", "OuterPort": 9}]})");
    EXPECT_EQ(config.Mode, -1);
    EXPECT_STREQ(entries[0].ServiceName, "mine");
    EXPECT_THAT((std::array{entries[0].ServiceType, entries[0].Protocol}), ElementsAre(-1, 1));
    EXPECT_THAT((std::array{entries[0].InnerPort, entries[0].OuterPort}), ElementsAre(80, 9));
}

} // namespace
