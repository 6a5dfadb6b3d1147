/*
 * Checks the records that tell a device which remote cameras and platforms to connect to. After
 * the round trips, one test follows cameras whose number is part of their key, with gaps between
 * them, and another compares how two records number the same protocol and stream names. The gate
 * text serves as the camera wherever a complete one is needed.
 */
#include "support.h"

#include <devcodec/config/remote_camera.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

const std::string gate =
    R"({"Address": "10.0.0.1", "MachineAddress": "Tür", "UserName": "Jörg", "Password": "größe",
    "Port": 8000, "ProtocolType": "Onvif", "StreamType": "Extra1", "Channel": 2, "IpcRely": "NVR", "SSLEncrypt": true})";

TEST(RemoteCameras, ComeBackAsTheyWereSent) {
    expectRoundTrips<CFG_VTH_REMOTE_IPC_INFO>(
        "VTHRemoteIPCInfo",
        {R"({"Ipc00": )" + gate + R"(, "Ipc01": )" + gate + "}", R"({"Ipc00": )" + gate + "}"});
    expectRoundTrips<VspPxowrfConfig>("VSP_PXOWRF",
                                      {R"({"Enable": true, "ServerIP": "1.2.3.4", "ServerPort": 5060,
                                                         "DeviceID": "d1", "UserName": "Käte"})"});
    expectRoundTrips<CheckCodeConfig>(
        "CheckCode", {R"({"Enable": true, "Code": ["a1", "", "ß3"]})", R"({"Enable": false, "Code": []})"});
    // Ends after a comma, so each use has to add the stream, the protocol and the closing brace.
    // The table is sent as a list of two and as a single object.
    const std::string login =
        R"({"Enable": true, "Address": "a", "Port": 80, "UserName": "u", "Password": "p", "Channel": 5, )";
    expectRoundTrips("PlatformMonitorIPC",
                     {"[" + login + R"("StreamType": "Extra1", "ProtocolType": "Vireo3"}, )" + login +
                          R"("StreamType": "Main", "ProtocolType": "Onvif"}])",
                      login + R"("StreamType": "Extra1", "ProtocolType": "Onvif"})"},
                     usedRecords<PlatformMonitorIpcConfig>(2));
}

TEST(RemoteCameras, StayAtTheirNumbers) {
    // The digits of the key are the index, so Ipc10 goes to entry 10 and the number of entries is
    // 11, the highest index plus one. Ipc12 is null and Ipc1 has one digit; neither raises the
    // number or fills an entry.
    const auto cameras =
        parse<CFG_VTH_REMOTE_IPC_INFO>("VTHRemoteIPCInfo", R"({"Ipc03": )" + gate + R"(, "Ipc10": )" + gate +
                                                               R"(, "Ipc12": null, "Ipc1": {}})");
    EXPECT_EQ(cameras->nRemoteIPCNum, 11);
    EXPECT_STREQ(cameras->stuEntries[0].Address, "");
    const RemoteIpcEntry& camera = cameras->stuEntries[10];
    EXPECT_STREQ(camera.Password, "größe");
    EXPECT_THAT(
        (std::array{camera.Port, camera.ProtocolType, camera.StreamType, camera.Channel, camera.IpcRely}),
        ElementsAre(8000, 3, 2, 2, 2));
    // Entries without a camera are left out, so each camera gets back the key it came with.
    const auto written = json::Document::read(pack("VTHRemoteIPCInfo", cameras.get()));
    EXPECT_EQ(json::write(written["Ipc03"]), normal(gate));
    EXPECT_EQ(json::write(written["Ipc10"]), normal(gate));
    EXPECT_EQ(written.root().size(), 2) << "the numbers between them stay free";

    // nRemoteIPCNum is still 11; that the entries are empty is enough to leave them out.
    cameras->stuEntries[3] = cameras->stuEntries[10] = {};
    EXPECT_EQ(pack("VTHRemoteIPCInfo", cameras.get()), "{  }\n") << "all were taken away";
}

TEST(RemoteCameras, AndPlatformsHaveNumbersOfTheirOwn) {
    // The same names, but different numbers in each record: Onvif is 3 for a camera and 1 for a
    // platform. They must not share a table of names.
    struct Case {
        std::string protocol, stream;
        std::int32_t camera[2], platform[2];
    };
    // The spelling in capitals or small letters doesn't matter. A name that isn't known, like
    // Extra2, or an empty one gives 0 for a camera; for a platform the protocol gives 0 and the
    // stream 1, the same as Main.
    for (const Case& c : {Case{"onvif", "EXTRA1", {3, 2}, {1, 2}}, Case{"Vireo3", "main", {2, 1}, {0, 1}},
                          Case{"HIKVISION", "Extra2", {1, 0}, {0, 1}}, Case{"", "", {0, 0}, {0, 1}}}) {
        const std::string table =
            R"({"ProtocolType": ")" + c.protocol + R"(", "StreamType": ")" + c.stream + "\"}";
        const auto cameras =
            parse<CFG_VTH_REMOTE_IPC_INFO>("VTHRemoteIPCInfo", R"({"Ipc00": )" + table + "}");
        EXPECT_EQ(cameras->stuEntries[0].ProtocolType, c.camera[0]) << c.protocol;
        EXPECT_EQ(cameras->stuEntries[0].StreamType, c.camera[1]) << c.stream;
        const auto platform = parse<PlatformMonitorIpcConfig>("PlatformMonitorIPC", table);
        EXPECT_EQ(platform->ProtocolType, c.platform[0]) << c.protocol;
        EXPECT_EQ(platform->StreamType, c.platform[1]) << c.stream;
    }
}

} // namespace
