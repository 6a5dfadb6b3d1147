#include "support.h"

#include <devcodec/config/pan_tilt.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(PanTilts, ComeBackAsTheyWereSent) {
    const std::string line = R"({"Attribute": [115200, 7, "Even", "2"], "Address": 17, "Port": 37777,
                                 "ProtocolName": "Gerät", "CurrentMode": )";
    expectRoundTrips<PtzDeviceConfig>("PtzDevice", {line + R"("hardware"})", line + R"("software"})"});
    const auto device = parse<PtzDeviceConfig>("PtzDevice", line + R"("hardware"})");
    EXPECT_THAT((std::array{device->Address, device->Port, device->CurrentMode}), ElementsAre(17, 37777, 1));
    EXPECT_EQ(device->Attribute.byBaudRate, 9);

    struct Case {
        const char* word;
        std::int32_t function;
    };
    for (const Case& c : {Case{"Auto", -1}, Case{"", 0}, Case{"Scan", 1}, Case{"Tour", 4}}) {
        const std::string table = R"({"Enable": true, "ScanId": 1, "PresetId": 2, "PatternId": 3, "TourId": 4,
                                      "Function": ")" +
                                  std::string(c.word) + "\"}";
        expectRoundTrips<PowerUpConfig>("PowerUp", {table});
        EXPECT_EQ(parse<PowerUpConfig>("PowerUp", table)->Function, c.function);
    }
    EXPECT_EQ(parse<PowerUpConfig>("PowerUp", R"({"Function": "auto"})")->Function, 0);

    expectRoundTrips<MasterSlaveGlobalConfig>(
        "MasterSlaveGlobal",
        {R"({"Enable": true, "AutoTrack": false, "AutoTrackTime": [10, 20], "LocateUnlockTime": 30,
             "PriorityArea": [[1, 2, 3, 4], [5, 6, 7, 8]], "TrackZoomScale": 4000000000})",
         R"({"Enable": false, "AutoTrack": true, "AutoTrackTime": [0, 0], "LocateUnlockTime": 0,
             "TrackZoomScale": 1})"});
}

const std::string masters = R"([{"Channel": 1, "Serial": "m1"}, {"Channel": 2, "Serial": "m2"}])";
const std::string slaves = R"([{"Channel": 3, "Serial": "s3", "Region": [[1, 2], [3, -4]]},
                               {"Channel": 4, "Serial": "s4", "Region": null},
                               {"Channel": 5, "Serial": "s5", "Region": [[5, 6]]}])";

std::string group(const std::string& type) {
    return R"({"Name": "Hof", "Group": 7, "MasterType": "Camera", "Type": )" + type + R"(, "Master": )" +
           masters + R"(, "Slaver": )" + slaves + "}";
}

TEST(MasterSlaveGroups, AreAlwaysAList) {
    expectRoundTrips("MasterSlaveGroup",
                     {"[" + group("23") + ", " + group("23") + "]", "[" + group("23") + "]"},
                     usedRecords<MasterSlaveGroupConfig>(2));
    const auto single = parse<MasterSlaveGroupConfig>("MasterSlaveGroup", group("23"));
    EXPECT_EQ(normal(pack("MasterSlaveGroup", single.get())), normal("[" + group("23") + "]"));
    EXPECT_EQ(single->MasterType, 2U);
    EXPECT_EQ(single->Slaves[0].Region[1].ny, -4);
}

TEST(MasterSlaveGroups, HaveAsManyMembersAsTheirTypeTells) {
    struct Case {
        std::string type;
        std::int32_t masters, slaves;
        std::int32_t written;
    };
    for (const Case& c :
         {Case{"10", 1, 0, 10}, Case{"null", 2, 3, 23}, Case{"-15", 2, 3, 23}, Case{"97", 5, 5, 55}}) {
        const auto read = parse<MasterSlaveGroupConfig>("MasterSlaveGroup", group(c.type));
        EXPECT_THAT((std::array{read->MasterCount, read->SlaveCount}), ElementsAre(c.masters, c.slaves))
            << c.type;
        EXPECT_EQ(read->Masters[1].Channel, c.masters > 1 ? 2 : 0) << c.type;
        const auto text = devcodec::json::Document::read(pack("MasterSlaveGroup", read.get()));
        EXPECT_EQ(text.root()[0]["Type"].i32(), c.written) << c.type;
    }
}

} // namespace
