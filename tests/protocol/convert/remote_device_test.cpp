/*
 * Checks that the tables remoteDevice and remoteVideoInput read a device's JSON and write it back
 * without loss. Reader and Writer use the same table for both directions, so a key that is missing
 * from it shows up in the text. The cases cover a full device, one that tells very little, and the
 * keys whose writing depends on other fields or on how they were read.
 */
#include "protocol/convert/remote_device.h"
#include "protocol/request/requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(RemoteDevice, GoesBackAsItCame) {
    const auto device = expectKept<RemoteDeviceRecord>(remoteDevice, R"({
        "Enable": true, "Address": "camera-17.north.example.org", "Port": 37777, "ProtocolType": "Onvif-2",
        "UserName": "a-login-name-of-more-than-31-letters", "Password": "p", "SerialNo": "1F00", "Name": "Gate",
        "DeviceClass": "IPC", "DeviceType": "IPC-1", "MachineAddress": "North", "MachineGroup": "A",
        "Definition": "High", "VideoInputChannels": 3, "AudioInputChannels": 1, "RtspPort": 554, "HttpPort": 80,
        "HttpsPort": 443, "Vendor": "Private", "VendorAbbr": "PR", "LoginType": 1, "Version": "2.1",
        "GB28181": {"Port": 5060, "DeviceNo": "34020000"}, "PoE": true, "PoEPort": 3, "Encryption": false,
        "Mac": "00:11:22:33:44:55", "SoftwareVersion": "3.2", "ActivationTime": "2024-05-06 07:08:09",
        "Hint": "Alarm", "AutoRegisteID": "r1",
        "VideoInputs": [null, {"Name": "Left", "Enable": true, "ControlID": "c1", "MainStreamUrl": "rtsp://m",
            "ExtraStreamUrl": "rtsp://e", "ServiceType": "QUIC", "OptionalMainUrls": ["rtsp://m2", "rtsp://m3"],
            "OptionalExtraUrls": ["rtsp://e2"], "Caption": "left", "SdpData": "v=0",
            "Encrypt": {"Level": "IAXFrame", "Algorithm": "AES", "Exchange": "PSK", "Unvarnished": true,
                "PSK": "k"}}]})");
    // The null input before it keeps its place in the list, so this one is still at index 1.
    // Closing the gap would move it to another channel.
    EXPECT_EQ(device.videoInputs.at(1).szMainStreamUrl, "rtsp://m");

    // What a device doesn't tell isn't set, its password least of all.
    expectKept<RemoteDeviceRecord>(remoteDevice, R"({"Enable": false, "Address": "", "Port": 0,
        "ProtocolType": "", "UserName": "", "Name": ""})");

    // An empty list goes back, too: what an application emptied is emptied on the device.
    expectKept<RemoteDeviceRecord>(remoteDevice, R"({"Enable": false, "Address": "", "Port": 0,
        "ProtocolType": "", "UserName": "", "Name": "", "VideoInputs": []})");
    // Here the empty lists are written, while keys that the text lacks, such as Caption, stay
    // away.
    expectKept<RemoteVideoInput>(remoteVideoInput, R"({"Name": "", "MainStreamUrl": "", "ExtraStreamUrl": "",
        "OptionalMainUrls": [], "OptionalExtraUrls": []})");
}

TEST(RemoteDevice, HasAnEncryptedLoginWhileItHasNoPassword) {
    auto device = expectKept<RemoteDeviceRecord>(remoteDevice, R"({"Enable": true, "Address": "a", "Port": 1,
        "ProtocolType": "Onvif", "UserName": "", "Name": "", "Password": "", "EncryptedUserName": "eu",
        "TagUserName": "tu", "EncrypedPassword": "ep", "TagPassword": "tp"})");
    // An empty password left room for the encrypted one. As soon as a plain one is set, the old
    // encrypted password must not go along, or the device would be told two different ones.
    device.szPassword = "new";
    json::Document sent;
    Writer(sent.build()).object(self, device, remoteDevice);
    EXPECT_EQ(sent["Password"].str(), "new");
    EXPECT_TRUE(sent["EncrypedPassword"].isNull());
}

TEST(RemoteDevice, KeysOfStreamsAreReadUnderBothSpellings) {
    // The key is "level" here and "Level" in the first test. The record has one field for both,
    // but it has to remember the spelling, since the device gets back the one that it used.
    const json::Document text = json::Document::read(R"({"Encrypt": {"level": "None", "PSK": "k"}})");
    RemoteVideoInput input;
    Reader(text.root()).object(self, input, remoteVideoInput);
    EXPECT_EQ(input.encrypt->szLevel, "None");
    json::Document sent;
    Writer(sent.build()).object(self, input, remoteVideoInput);
    EXPECT_EQ(sent["Encrypt"]["level"].str(), "None");
    EXPECT_TRUE(sent["Encrypt"]["Level"].isNull());
}

} // namespace
