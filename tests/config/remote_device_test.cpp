/*
 * Checks the table of remote devices, an object whose keys are the device names and whose values
 * fill an array of records. Each record starts with its own size and points to an array of video
 * inputs that the caller provides, so size, pointer and room have to be set before a read. The
 * tests cover records with old content, records of shorter and longer sizes, and tables that hold
 * no device.
 */
#include "support.h"

#include <devcodec/remote_device.h>

#include <algorithm>
#include <cstddef>

using namespace devcodec;

namespace {

// Holds a value for each field that the size test below names as missing. Left and Right differ in
// their fields, so mixed up inputs would show.
const char* const gate = R"({"Enable": true, "Address": "10.0.0.7", "Port": 37777, "ProtocolType": "Onvif",
    "UserName": "admin", "Password": "s3cret", "SerialNo": "1F00", "DeviceClass": "IPC", "DeviceType": "IPC-1",
    "Name": "Gate", "MachineAddress": "North", "MachineGroup": "A", "Definition": "High",
    "VideoInputChannels": 2, "AudioInputChannels": 1, "RtspPort": 554, "Vendor": "Sony", "HttpPort": 80,
    "GB28181": {"Port": 5060, "DeviceNo": "34020000"}, "LoginType": 1, "Version": "2.1", "PoE": true,
    "PoEPort": 3, "Mac": "00:11:22:33:44:55", "Encryption": true,
    "VideoInputs": [
        {"Name": "Left", "Enable": true, "ControlID": "c1", "MainStreamUrl": "rtsp://m", "ExtraStreamUrl": "rtsp://e",
         "ServiceType": "MCAST"},
        {"Name": "Right", "Enable": false, "ControlID": "", "MainStreamUrl": "", "ExtraStreamUrl": "",
         "ServiceType": "AUTO"}]})";

// A record that was used before is as good as a cleared one, and the caller's arrays stay the caller's.
TEST(RemoteDevices, ComeBackFromRecordsThatWereUsedBefore) {
    RemoteDeviceConfigVideoInput inputs[2][2];
    RemoteDeviceConfigInfo devices[2];
    // The fill makes garbage of the pointers and sizes too, so the loop has to set these three
    // fields before the first read.
    std::memset(inputs, 'x', sizeof inputs);
    std::memset(devices, 'x', sizeof devices);
    for (int i = 0; i < 2; ++i) {
        devices[i].dwSize = sizeof devices[i];
        devices[i].pstuVideoInputs = inputs[i];
        devices[i].nMaxVideoInputs = 2;
    }
    // Neither null nor the number 2 is a device, so two records are filled. They are sorted by
    // name, with capitals before small letters: "Gate" comes before "north", although it was sent
    // last.
    const std::string table =
        std::string(R"({"north": )") + gate + R"(, "gone": null, "Version": 2, "Gate": )" + gate + "}";
    std::uint32_t returned = 0;
    ASSERT_EQ(
        CLIENT_ParseData("RemoteDevice", test::reply(table).c_str(), devices, sizeof devices, &returned), 1);
    EXPECT_EQ(returned, sizeof devices);
    EXPECT_STREQ(devices[0].szID, "Gate");
    EXPECT_STREQ(devices[1].szID, "north");
    EXPECT_EQ(devices[1].pstuVideoInputs, inputs[1]);
    EXPECT_EQ(devices[1].nRetVideoInputs, 2);
    // MCAST is 2 and AUTO is -1; the -1 is a value like the others and is written as AUTO again.
    EXPECT_EQ(inputs[0][0].emServiceType, 2);
    EXPECT_EQ(inputs[1][1].emServiceType, -1);
    EXPECT_EQ(test::normal(test::pack("RemoteDevice", devices, 2)),
              test::normal(std::string(R"({"Gate": )") + gate + R"(, "north": )" + gate + "}"));
    // The writer goes by nRetVideoInputs, which is still 2, and not by the room: both inputs are
    // written.
    devices[0].nMaxVideoInputs = 0; // as in a record that an application made itself
    EXPECT_EQ(test::normal(test::pack("RemoteDevice", devices)),
              test::normal(std::string(R"({"Gate": )") + gate + "}"));
    // The next read needs the room again.
    devices[0].nMaxVideoInputs = 2;

    // A device without inputs doesn't show those of the one before it.
    ASSERT_EQ(CLIENT_ParseData("RemoteDevice", test::reply(R"({"a": {}})").c_str(), devices, sizeof devices,
                               &returned),
              1);
    // One record was filled, so returned is the size of one; devices[1] isn't part of the result.
    EXPECT_EQ(returned, sizeof devices[0]);
    EXPECT_EQ(devices[0].nRetVideoInputs, 0);
    EXPECT_STREQ(devices[0].szPassword, "");
}

// What the application's version of the record ends before isn't written: as 0 it would change the device.
TEST(RemoteDevices, KeepWhatAnEarlierVersionLacks) {
    const std::string table = std::string(R"({"Gate": )") + gate + "}";
    // Each case has a record size and the keys that lie past it. A field counts if it lies within
    // the size: 8 bytes from nHttpPort on take in the port but not yet GB28181. A size above the
    // known one loses nothing.
    const struct {
        std::size_t end;
        std::vector<const char*> missing;
    } versions[] = {
        {offsetof(RemoteDeviceConfigInfo, nHttpPort),
         {"HttpPort", "GB28181", "LoginType", "Version", "PoE", "PoEPort", "Mac", "Encryption"}},
        {offsetof(RemoteDeviceConfigInfo, nHttpPort) + 8, // a gap behind the port
         {"GB28181", "LoginType", "Version", "PoE", "PoEPort", "Mac", "Encryption"}},
        {offsetof(RemoteDeviceConfigInfo, bPoE), {"PoE", "PoEPort", "Mac", "Encryption"}},
        {sizeof(RemoteDeviceConfigInfo), {}},
        {sizeof(RemoteDeviceConfigInfo) + 8, {}},
    };
    for (const auto& version : versions) {
        RemoteDeviceConfigVideoInput inputs[2];
        RemoteDeviceConfigInfo devices[2] = {}; // the second is room for a later version
        devices[0].dwSize = static_cast<std::uint32_t>(version.end);
        devices[0].pstuVideoInputs = inputs;
        devices[0].nMaxVideoInputs = 2;
        // The size given to the call is that of the record, so a shorter record is also a shorter
        // buffer.
        ASSERT_EQ(
            CLIENT_ParseData("RemoteDevice", test::reply(table).c_str(), devices, devices[0].dwSize, nullptr),
            1);
        std::vector<char> text(1 << 16);
        ASSERT_EQ(CLIENT_PacketData("RemoteDevice", devices, devices[0].dwSize, text.data(), 1 << 16), 1);

        const json::Document sent = json::Document::read(gate), written = json::Document::read(text.data());
        // Goes through the keys that were sent, so a field that is lost without being listed as
        // missing fails as well. A listed one has to read as null, the value of a key that isn't
        // there.
        sent.root().members([&](std::string_view name, json::Value value) {
            const bool missing = std::ranges::count(version.missing, name) > 0;
            EXPECT_EQ(json::write(written["Gate"][name]), json::write(missing ? json::Value() : value))
                << version.end << name;
        });
    }
}

TEST(RemoteDevices, AreATableOfNames) {
    RemoteDeviceConfigInfo device = {};
    device.dwSize = sizeof device;
    // Starts at 100, so the 0 below must come from a call. A list is refused, as it has no names,
    // while null succeeds with no device.
    std::uint32_t returned = 100;
    EXPECT_EQ(CLIENT_ParseData("RemoteDevice", test::reply("[]").c_str(), &device, sizeof device, &returned),
              0);
    EXPECT_EQ(
        CLIENT_ParseData("RemoteDevice", test::reply("null").c_str(), &device, sizeof device, &returned), 1);
    EXPECT_EQ(returned, 0U);
    EXPECT_EQ(test::pack("RemoteDevice", &device), "null\n") << "a device without a name is none";
}

} // namespace
