#include "protocol/convert/network.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::HasSubstr;
using testing::Not;

namespace {

using Networks = Records;

TEST_F(Networks, AddressesComeBackAsTheyWere) {
    expectSame(ParseIPv4Block, PacketIPv4Block,
               R"({"IPAddress": "10.0.0.2", "SubnetMask": "255.0.0.0", "DefaultGateway": "10.0.0.1",
                   "DhcpEnable": true, "EnableDhcpReservedIP": false, "DnsAutoGet": true,
                   "DnsServerEnable": false, "DnsServers": ["10.0.0.3", "10.0.0.4"]})");
    expectSame(ParseIPv4Block, PacketIPv4Block,
               R"({"IPAddress": "", "SubnetMask": "", "DefaultGateway": "", "DhcpEnable": false,
                   "EnableDhcpReservedIP": true, "DnsAutoGet": false, "DnsServerEnable": true,
                   "DnsServers": null})");
    expectSame(ParseIPv6Block, PacketIPv6Block,
               R"({"LinkLocalAddress": "fe80::1", "GlobalAddress": "2001:db8::1", "IPAddress": "2001:db8::2",
                   "Prefix": 64, "DhcpEnable": false, "DefaultGateway": "2001:db8::3", "DnsServerEnable": true,
                   "DnsServers": ["2001:db8::4"]})");
    EXPECT_TRUE(read(ParseIPv6Block, deviceJson(R"({"bDnsServerEnable": true})")).bDnsServerEnable);
}

const std::string sim = R"("AuthMode": "CHAP", "UserName": "u", "Password": "p", "DailNumber": "*99#",
                           "PIN": "1234")";
std::string network(const std::string& apn, const std::string& apn2) {
    std::string days;
    for (int day = 0; day < 7; ++day) {
        days += day ? ", [" : "[";
        for (int i = 0; i < 6; ++i) days += std::string(i ? ", " : "") + R"("1 00:00:00-23:59:59")";
        days += "]";
    }
    return R"({"Enable": true, "KeepAlive": 1, "APN": )" + apn + ", " + sim + R"(, "AutoDial": true,
        "TimeSection": [)" +
           days + R"(], "3GFluxTactic": 0, "3GFluxUp": 2, "3GFlux": 3,
        "Day3GFluxTactic": "ByTime", "Day3GFluxUp": 4, "Day3GFluxUse": 5, "Day3GFluxAction": "3GNetDown",
        "WorkMode": "NR", "Activate": true, "CardNum": "6", "IMEI": "7", "ICCID": "8", "SIMCfg": 9,
        "SIM2": {"APN": )" +
           apn2 + ", " + sim + R"(, "RoamingEnable": true}})";
}

TEST_F(Networks, AreMobile) {
    const std::string device = network(R"("CMNET")", R"("private.net")");
    const auto r = read(ParseMobileNetwork, deviceJson(device));
    EXPECT_EQ(written(PacketMobileNetwork, r), normal(device));
    EXPECT_EQ(
        numbers(r.emAPN, r.stuSIM2.emAPN, r.em3GFluxTactic, r.emWorkMode, r.stuTimeSection[6][5].endHour),
        numbers(2, 0, 1, 9, 23));
    EXPECT_STREQ(r.szAPN, "CMNET");

    const auto unknown =
        read(ParseMobileNetwork, deviceJson(R"({"Index": 1, "3GFluxTactic": 2, "WorkMode": "New"})"));
    EXPECT_EQ(numbers(unknown.nIndex, unknown.emAPN, unknown.em3GFluxTactic, unknown.emWorkMode),
              numbers(1, -1, 0, 0));
    const std::string left = written(PacketMobileNetwork, unknown);
    for (const char* member : {"Index", "APN", "AuthMode", "FluxTactic", "FluxAction"})
        EXPECT_THAT(left, Not(HasSubstr(member)));
    EXPECT_THAT(left, HasSubstr(R"("WorkMode" : "")"));
    EXPECT_EQ(read(ParseMobileNetwork, deviceJson("null")).emAPN, 0);
}

} // namespace
