#include "protocol/request/net_app.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(NetApp, WirelessNetworksAreJoined) {
    CReqControlWifiConnectByWps wps;
    wps.type = 1;
    wps.ssid = "Lab";
    wps.apPin = "1234";
    wps.wlanPin = "5678";
    expectSent(wps, R"({"id": 0, "method": "netApp.connectByWps", "object": 0, "session": 0,
        "params": {"info": {"Type": 1, "SSID": "Lab", "ApPin": "1234", "WLanPin": "5678"}}})");
    answer(wps, R"({"info": {"WLanPin": "12345678901234567890"}})");
    EXPECT_EQ(wps.deviceWlanPin, "12345678901234567890");
    answer(wps, "null");
    EXPECT_EQ(wps.deviceWlanPin, "");
}

TEST(NetApp, InterfacesAreListed) {
    CReqNetInterfaces request;
    answer(request, R"({"netInterface": [{"Valid": true, "Virtual": true, "Speed": 1000, "DHCP": "Success",
        "Name": "eth0", "Type": "Ethernet", "PhysicalAddress": "00:11", "ApSSID": "Lab", "ConnStatus": "Connected",
        "SupportedModes": ["b", "bgn"], "SupportLongPoE": true, "NetCardName": "net", "ModuleName": "module",
        "IMEI": "1", "ICCID": "2", "IMSI": "3"}, {}]})");
    ASSERT_EQ(request.interfaces.size(), 2u);
    const NetInterfaceInfo& first = request.interfaces[0];
    EXPECT_EQ(first.dwSize, sizeof first);
    EXPECT_EQ(first.bValid + first.bVirtual + first.bSupportLongPoE, 3);
    EXPECT_EQ(first.nSpeed, 1000);
    EXPECT_EQ(first.emDhcpState, 2);
    EXPECT_STREQ(first.szName, "eth0");
    EXPECT_STREQ(first.szConnStatus, "Connected");
    EXPECT_EQ(first.nSupportedModeNum, 2u);
    EXPECT_STREQ(first.szSupportedModes[1], "bgn");
    EXPECT_STREQ(first.szIMSI, "3");
    EXPECT_EQ(request.interfaces[1].emDhcpState, -1);

    std::string many = "{}";
    for (int i = 1; i < 70; ++i) many += ", {}";
    answer(request, R"({"netInterface": [)" + many + "]}");
    EXPECT_EQ(request.interfaces.size(), 64u);
    answer(request, "{}");
    EXPECT_TRUE(request.interfaces.empty());
}

TEST(NetApp, StatesAreRead) {
    CReqNetAppInstance instance;
    EXPECT_NE(instance.Deserialize(R"({"result": 0})"), 0u);
    EXPECT_EQ(instance.Deserialize(R"({"result": 9})"), 0u);
    EXPECT_EQ(instance.object, 9u);

    CReqGetPingStatus ping;
    ping.address = "camera-17.example.org";
    expectParams(ping, "netApp.getPingStatus", R"({"info": {"Address": "camera-17.example.org"}})");
    answer(ping, R"({"status": {"AveDelay": 12, "LossRate": 0.5}})");
    EXPECT_EQ(ping.status.fAveDelay, 12.0f);
    EXPECT_EQ(ping.status.fLossRate, 0.5f);
    EXPECT_NE(ping.Deserialize(R"({"result": true})"), 0u);
    EXPECT_NE(ping.Deserialize(R"({"result": true, "params": {}})"), 0u); // not a ping without any loss

    CReqNetAppGetNetResourceStat resources;
    answer(resources, R"({"IPChanneIn": 3, "NetRemain": "320 Mbps", "NetCapability": 2.5})");
    EXPECT_THAT(resources.stat.bIsText, ElementsAre(0, 1, 1, 1, 1, 1, 1));
    EXPECT_EQ(resources.stat.nNumbers[0], 3);
    EXPECT_STREQ(resources.stat.szTexts[1], "320 Mbps");
    EXPECT_STREQ(resources.stat.szTexts[2], "");

    CReqNetAppGetMobileRSSI signal;
    signal.modem = 1;
    expectParams(signal, "netApp.getMobileRSSI", R"({"name": "3G"})");
    signal.modem = 7;
    expectParams(signal, R"({"name": ""})");
    expectRefused(signal, "{}"); // 0 dBm would be the best signal there is
    answer(signal, R"({"info": {"WorkMode": "NOService", "TD-SCDMA": 1, "WCDMA": 2, "CDMA1x": 3, "EDGE": 4,
        "EVDO": 5, "TD-LTE": 6, "FDD-LTE": 7, "NR": 8, "RSSI": -9, "SINR": 10, "SignalLevel": 11, "BAND": "B41",
        "ARFCN": 12, "BandWidth": 13, "PCI": 14, "V2X_SINR": 15, "V2X_RSRP": 16, "CELLID": "17", "PLMN": 18,
        "TAC": "19", "RSRP": -20, "CSQ_RSSI": 21}})");
    const MobileRssiInfo& info = signal.info;
    EXPECT_EQ(info.emWorkMode, 10u);
    EXPECT_THAT((std::vector{info.nTdScdma, info.nWcdma, info.nCdma1x, info.nEdge, info.nEvdo, info.nTdLte,
                             info.nFddLte, info.nNr}),
                ElementsAre(1, 2, 3, 4, 5, 6, 7, 8));
    EXPECT_THAT((std::vector{info.nRssi, info.nSinr, info.nSignalLevel, info.nArfcn, info.nBandWidth,
                             info.nPci, info.nV2xSinr, info.nV2xRsrp, info.nPlmn, info.nRsrp}),
                ElementsAre(-9, 10, 11, 12, 13, 14, 15, 16, 18, -20));
    EXPECT_STREQ(info.szBand, "B41");
    EXPECT_STREQ(info.szCellId, "17");
    EXPECT_STREQ(info.szTac, "19");
    EXPECT_EQ(info.nCsqRssi, 21u);
    answer(signal, R"({"info": {}})");
    EXPECT_EQ(info.nRssi, 0);
    EXPECT_EQ(info.nCsqRssi, 99u);
}

TEST(NetApp, NetworksAreTold) {
    const auto infos = expectKept<std::vector<NetInfo>>(
        netInfos, R"({"NetInfos": [{"Names": "eth0", "PhysicalAddress": "00:11", "IPv4Address": "192.0.2.1",
            "SubnetMask": "255.255.255.0", "DefaultGateway": "192.0.2.254", "MTU": 1500, "DhcpEnable": true,
            "DnsAutoGet": false, "Media": 1}]})");
    EXPECT_EQ(infos.size(), 1u);
    expectKept<std::vector<WlanDevice>>(wlanDevices, R"({"wlanDevice": [
        {"SSID": "Lab", "Strength": 80, "AuthMode": 1, "EncrAlgr": 2, "Encryption": "WPA2"}]})");
    const auto status = expectKept<MobileNetworkStatus>(mobileNetworkStatus, R"({
        "IPAddress": "192.0.2.1", "SubnetMask": "255.0.0.0", "DefaultGateway": "192.0.2.254",
        "DnsServers": ["192.0.2.2", "192.0.2.3"], "IPv6Address": "2001:db8::1", "IPv6DefaultGateway": "2001:db8::2",
        "IPv6Prefix": 64, "IPv6DnsServers": ["2001:db8::3"], "IPv6LinkLocalAddress": "fe80::1", "Vendor": "Vireo",
        "Network": "EVDO", "State": "dialing"})");
    EXPECT_EQ(status.network, 14u);
    EXPECT_EQ(status.state, 2u);
    expectKept<std::uint32_t>(netInterfaceName, R"({"Name": "eth2"})");

    json::Document scan;
    Writer io(scan.build());
    const WlanScan everything;
    wlanScan(io, everything);
    EXPECT_EQ(json::write(scan.root()), normal(R"({"Name": "eth2"})"));
}

} // namespace
