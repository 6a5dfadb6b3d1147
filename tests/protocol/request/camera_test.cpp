#include "protocol/request/camera.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

const std::string deviceText = R"({"Enable": true, "Address": "camera-17.example.org", "Port": 37777,
    "ProtocolType": "Onvif", "UserName": "u", "Password": "p", "Name": "n", "VideoInputs": [{"Enable": true,
        "Name": "", "ControlID": "", "MainStreamUrl": "", "ExtraStreamUrl": "", "ServiceType": "UDP"}]})";

RemoteDeviceRecord device() {
    const json::Document text = json::Document::read(deviceText);
    RemoteDeviceRecord record;
    Reader(text.root()).object(self, record, remoteDevice);
    return record;
}

TEST(Cameras, AreSetAsTheyWereRead) {
    const std::string gate = R"({"Name": "Gate", "DeviceID": "d1", "ControlID": "c1", "Channel": 3,
        "UniqueChannel": 12, "Enable": true, "Type": "Output", "VideoStream": "Snapshot", "DeviceInfo": )" +
                             deviceText + "}";
    const std::string hall = R"({"Name": "Hall", "DeviceID": "", "ControlID": "", "Channel": 0,
        "UniqueChannel": 1, "Enable": false})";
    CReqMatrixGetCameraAll get;
    CReqMatrixSetCamera set;
    EXPECT_EQ(set.Serialize(), "");
    answer(get, R"({"camera": [null, )" + gate + ", " + hall + "]}");
    set.cameras = get.cameras;
    expectParams(set, "LogicDeviceManager.setCamera", R"({"cameras": [)" + gate + ", " + hall + "]}");

    // The same by way of an application.
    for (LogicCameraRecord& camera : set.cameras) {
        LogicCameraInfo info;
        RemoteDeviceVideoInputInfo input;
        versions::clear(info);
        versions::clear(input);
        info.stuDevice.pstuVideoInputs = &input;
        info.stuDevice.nMaxVideoInputs = 1;
        ConvertLogicCameraToInfo(camera, info);
        camera = {};
        ConvertLogicCameraFromInfo(info, camera);
    }
    const LogicCameraRecord& back = set.cameras[0];
    EXPECT_THAT((std::vector{back.name, back.deviceID, back.controlID, *back.type, *back.videoStream,
                             back.device->szAddress, *back.device->videoInputs.at(0).szServiceType}),
                ElementsAre("Gate", "d1", "c1", "Output", "Snapshot", "camera-17.example.org", "UDP"));
    EXPECT_THAT((std::vector{back.channel, back.uniqueChannel}), ElementsAre(3, 12));
    EXPECT_TRUE(back.enable);
    EXPECT_EQ(set.cameras[1].device.has_value(), false);

    answer(get, "{}");
    EXPECT_THAT(get.cameras, IsEmpty());
}

// An application changes a camera. What its fields and its array have no room for, and a password that the
// device doesn't tell, stay as they are.
TEST(Cameras, AreChangedByApplications) {
    const std::string input = R"({"Enable": true, "Name": ")" + std::string(70, 'n') + R"(", "ControlID": "",
        "MainStreamUrl": "", "ExtraStreamUrl": "", "ServiceType": "TCP",
        "OptionalMainUrls": ["1", "2", "3", "4", "5", "6", "7", "8", "9"]})";
    const auto text = [&](const char* id) {
        return R"({"Name": "Gate", "DeviceID": ")" + std::string(id) + R"(", "ControlID": "", "Channel": 3,
            "UniqueChannel": 12, "Enable": true, "DeviceInfo": {"Enable": true, "Address": "a", "Port": 1,
            "ProtocolType": "Onvif", "UserName": "u", "Name": "n", "DeviceClass": "IPC", "DeviceType": "IPC-1",
            "Definition": "High", "VideoInputChannels": 2, "AudioInputChannels": 0, "RtspPort": 554,
            "HttpPort": 80, "MachineAddress": "", "VendorAbbr": "", "SerialNo": ")" +
               std::string(60, 's') + R"(", "VideoInputs": [)" + input + ", " + input + "]}}";
    };
    CReqMatrixGetCameraAll get;
    answer(get, R"({"camera": [)" + text("d1") + "]}");
    LogicCameraInfo info;
    RemoteDeviceVideoInputInfo room;
    versions::clear(info);
    versions::clear(room);
    info.stuDevice.pstuVideoInputs = &room;
    info.stuDevice.nMaxVideoInputs = 1;
    ConvertLogicCameraToInfo(get.cameras.at(0), info);
    std::strcpy(info.szDeviceID, "d2");
    ConvertLogicCameraFromInfo(info, get.cameras[0]);
    CReqMatrixSetCamera set;
    set.cameras = get.cameras;
    expectParams(set, R"({"cameras": [)" + text("d2") + "]}");
}

// The requests that add cameras: what they send, and what became of each camera.
TEST(Cameras, AreAddedOneByOne) {
    CReqLogicDeviceManagerAdd add;
    EXPECT_EQ(add.Serialize(), "");
    add.cameras.resize(2);
    add.cameras[0].deviceID = "d1";
    add.cameras[0].name = "Gate";
    add.cameras[0].device = device();
    expectParams(add, "LogicDeviceManager.addCamera", R"({"cameras": [
        {"deviceID": "d1", "channel": 0, "Name": "Gate", "DeviceInfo": {"Enable": 1, "Port": 37777, "UserName": "u",
            "Address": "camera-17.example.org", "Name": "n", "Password": "p", "ProtocolType": "Onvif"}},
        {"deviceID": "", "channel": 0, "DeviceInfo": {"Enable": 0, "Port": 0}}]})");
    answer(add, R"({"cameras": [{"deviceID": "d1", "channel": 1, "uniqueChannel": 2, "failedCode": 3}]})");
    ASSERT_EQ(add.results.size(), 1U);
    const CameraAddResult& added = add.results[0];
    EXPECT_STREQ(added.szDeviceID, "d1");
    EXPECT_THAT((std::vector{added.nChannel, added.nUniqueChannel, added.nFailedCode}), ElementsAre(1, 2, 3));
    EXPECT_EQ(added.dwSize, sizeof added);
}

TEST(Cameras, AreAddedByTheirDevice) {
    ReqLogicByDeviceManagerAdd add;
    add.deviceID = "d1";
    add.device = device();
    EXPECT_EQ(add.Serialize(), "");
    add.cameras = {{12, 3}, {13, 4}};
    expectParams(add, "LogicDeviceManager.addCameraByDevice",
                 R"({"DeviceID": "d1", "DeviceInfo": )" + deviceText + R"(,
        "cameras": [{"uniqueChannel": 12, "channel": 3}, {"uniqueChannel": 13, "channel": 4}]})");
    answer(add, R"({"deviceID": "d2", "cameras": [{"uniqueChannel": 12, "failedCode": 5}]})");
    EXPECT_EQ(add.addedDeviceID, "d2");
    ASSERT_EQ(add.results.size(), 1U);
    EXPECT_EQ(add.results[0].nUniqueChannel, 12);
    EXPECT_EQ(add.results[0].nFailedCode, 5);
    answer(add, "{}");
    EXPECT_EQ(add.addedDeviceID, "");
    EXPECT_THAT(add.results, IsEmpty());
}

TEST(Cameras, AreAddedInGroups) {
    ReqLogicByGroupManagerAdd add;
    EXPECT_EQ(add.Serialize(), "");
    add.groups = {{"d1", device(), {{12, -1}}}, {"d2", device(), {}}};
    expectParams(add, "LogicDeviceManager.addCameraByGroup",
                 R"({"group": [{"DeviceID": "d1", "cameras": [{"uniqueChannel": 12, "channel": 4294967295}],
        "DeviceInfo": )" +
                     deviceText + R"(}, {"DeviceID": "d2", "cameras": null, "DeviceInfo": )" + deviceText +
                     "}]}");
    answer(add,
           R"({"group": [{"deviceID": "d1", "cameras": [{"uniqueChannel": 12, "failedCode": 5}, {}]}]})");
    ASSERT_EQ(add.results.size(), 1U);
    EXPECT_EQ(add.results[0].deviceID, "d1");
    ASSERT_EQ(add.results[0].cameras.size(), 2U);
    EXPECT_EQ(add.results[0].cameras[0].nFailedCode, 5);
}

TEST(Cameras, StandInGroups) {
    const json::Document text =
        json::Document::read(R"({"group": [{"DeviceID": "d1", "DeviceInfo": {"Port": 5},
        "Cameras": [{"UniqueChannel": 12, "Type": "Output"}]}]})");
    const std::vector<CameraGroup> groups = ParseCameraGroupList(text.root());
    ASSERT_EQ(groups.size(), 1U);
    EXPECT_EQ(groups[0].device.nPort, 5);
    EXPECT_EQ(groups[0].cameras.at(0).type, "Output");

    json::Document sent;
    PacketCameraGroupChannels(sent.build(), {{"d1", {1, -1}}});
    PacketCameraTypeCondition(sent.build(), "Remote");
    EXPECT_EQ(json::write(sent.root()), normal(R"({"condition": {"Type": "Remote"},
        "group": [{"DeviceID": "d1", "uniqueChannels": [1, -1]}]})"));
}

} // namespace
