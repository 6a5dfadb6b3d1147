#include "protocol/request/config_tables.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// What was read is set again: all channels, and a single one.
TEST(ConfigTables, RemoteChannelsKeepTheirPlaces) {
    const std::pair<std::int32_t, std::string> tables[] = {
        {-1, R"("table": [null, {"Enable": true, "Device": "cam1", "Channel": 3}, null,
                          {"Enable": false, "Device": "cam2", "Channel": 0}])"},
        {2, R"("channel": 2, "table": {"Enable": true, "Device": "cam1", "Channel": 3})"},
        {2, R"("channel": 2, "table": null)"},
    };
    for (const auto& [channel, table] : tables) {
        CReqConfigRemoteChannel get(ConfigTable::get);
        get.channel = channel;
        expectParams(get, channel < 0 ? R"({"name": "RemoteChannel"})"
                                      : R"({"name": "RemoteChannel", "channel": 2})");
        answer(get, "{" + table + "}");
        CReqConfigRemoteChannel set(ConfigTable::set);
        set.channel = channel;
        set.channels = get.channels;
        expectParams(set, R"({"name": "RemoteChannel", )" + table + "}");
    }
}

TEST(ConfigTables, RemoteChannelsAreNotCutOffUnasked) {
    CReqConfigRemoteChannel set(ConfigTable::set);
    set.channel = -1;
    EXPECT_EQ(set.Serialize(), "");
    set.channels[1].szDevice = "cam1";
    expectSent(set, R"({"id": 0, "method": "configManager.setConfig", "object": 0, "session": 0, "params": {
        "name": "RemoteChannel", "table": [null, {"Enable": false, "Device": "cam1", "Channel": 0}]}})");
}

TEST(ConfigTables, RemoteDevicesComeAloneOrInATable) {
    CReqConfigRemoteDevice request(ConfigTable::get);
    expectParams(request, R"({"name": "RemoteDevice"})");
    answer(request, R"({"table": {"b": {"Address": "10.0.0.8"}, "a": {"Address": "10.0.0.7"}, "c": null}})");
    ASSERT_EQ(request.devices.size(), 2U);
    EXPECT_EQ(request.devices[0].szID, "a");
    EXPECT_EQ(request.devices[1].szAddress, "10.0.0.8");

    request.device = "cam1";
    expectParams(request, R"({"name": "RemoteDevice.cam1"})");
    for (const char* table :
         {R"({"cam1": {"Address": "10.0.0.9"}})", R"({"Address": "10.0.0.9", "Port": 5})"}) {
        answer(request, std::string(R"({"table": )") + table + "}");
        ASSERT_EQ(request.devices.size(), 1U) << table;
        EXPECT_EQ(request.devices[0].szID, "cam1");
        EXPECT_EQ(request.devices[0].szAddress, "10.0.0.9");
    }
    answer(request, R"({"table": null})");
    EXPECT_THAT(request.devices, IsEmpty());
    EXPECT_EQ(CReqConfigRemoteDevice(ConfigTable::set).Serialize(), "");
}

TEST(ConfigTables, WallsThatAreOnHaveBlocks) {
    CReqConfigMonitorWall request(ConfigTable::get);
    expectParams(request, R"({"name": "MonitorWall"})");
    answer(request, R"({"table": [{"Name": "off", "Enable": false, "Blocks": [{"CompositeID": "x"}]}, null,
        {"Name": "hall", "Blocks": [{"CompositeID": "left"}, {"CompositeID": "right"}]}]})");
    ASSERT_EQ(request.blocks.size(), 2U);
    EXPECT_EQ(request.blocks[1].wall, "hall");
    EXPECT_EQ(request.blocks[1].compositeID, "right");
}

} // namespace
