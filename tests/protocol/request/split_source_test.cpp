#include "protocol/request/split_source_info.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(SplitSource, GoesBackAsItCame) {
    const char* const sources[] = {
        R"({"Enable": true, "Device": "Local", "VideoChannel": 3, "VideoStream": "Auto", "AudioChannel": 3,
            "AudioStream": "Extra1", "MapChannel": 1})",
        R"({"Enable": true, "Device": "Local/MediaFile/a.dav"})",
        R"({"Enable": true, "Device": "Unique", "UniqueChannel": 12})",
        R"({"Enable": false, "Device": "cam1", "VideoChannel": 0, "VideoStream": "Main", "RemoteChannel": 2,
            "Interval": 30, "SRect": [1, 2, 3, 4], "ControlID": "c1",
            "CascadeAuthenticator": {"UserName": "u", "PassWord": "p", "SerialNo": "1F"}})",
        R"({"Enable": true, "Device": "Remote", "VideoChannel": 1, "DeviceInfo": {"Enable": true,
            "Address": "10.0.0.7", "Port": 37777, "ProtocolType": "Onvif", "UserName": "u", "Name": "n",
            "VideoInputs": [null, {"Enable": true, "Name": "", "ControlID": "", "MainStreamUrl": "rtsp://m",
                "ExtraStreamUrl": "", "Encrypt": {"Level": "IFrame256", "Algorithm": "AES", "Exchange": "PSK",
                    "Unvarnished": false, "PSK": "k"}}]}})",
        R"({"Enable": true, "ConnectingMethod": "UDP-Push", "PushStream": "TS"})",
        "null",
    };
    for (const char* source : sources) expectKept<SplitSourceRecord>(splitSource, source);
}

struct SourceCase {
    void (*describe)(SplitSourceInfo&);
    const char* text;
};

TEST(SplitSource, IsMadeOfWhatAnApplicationDescribes) {
    const SourceCase cases[] = {
        {[](SplitSourceInfo& r) {
             r.emConnectingMethod = 1;
             r.emTransport = 2;
             r.nPort = 5;
         },
         R"({"Enable": true, "ConnectingMethod": "TCP-Push"})"},
        {[](SplitSourceInfo& r) {
             r.emConnectingMethod = 1;
             r.emTransport = 1;
             r.emPushStream = 3;
         },
         R"({"Enable": true, "ConnectingMethod": "UDP-Push", "PushStream": "TS"})"},
        {[](SplitSourceInfo& r) {
             r.emConnectingMethod = 1;
             r.emPushStream = 5;
         },
         R"({"Enable": true, "ConnectingMethod": "TCP-Push"})"},
        {[](SplitSourceInfo& r) {
             std::strcpy(r.szDevice, "cam1");
             std::strcpy(r.szAddress, "10.0.0.7");
             std::strcpy(r.stuCascadeAuthenticator.szUserName, "u");
             r.nVideoChannel = 20000000;
             r.emVideoStream = -1;
             r.stuSRect.right = 8192;
         },
         R"({"Enable": true, "Device": "cam1", "VideoChannel": 20000000, "VideoStream": "Auto", "Interval": 0,
             "SRect": [0, 0, 8192, 0],
             "CascadeAuthenticator": {"UserName": "u", "PassWord": "", "SerialNo": ""}})"},
        {[](SplitSourceInfo& r) {
             std::strcpy(r.szDevice, "Unique");
             r.nUniqueChannel = 12;
         },
         R"({"Enable": true, "Device": "Unique", "UniqueChannel": 12, "VideoChannel": 0, "VideoStream": "Main",
             "Interval": 0})"},
        {[](SplitSourceInfo&) {}, "null"},
        {[](SplitSourceInfo& r) {
             std::strcpy(r.szAddress, "10.0.0.7");
             std::strcpy(r.szPassword, "short");
             std::strcpy(r.szLongPassword, "longer");
             r.nVideoChannel = 1;
             r.emDefinition = 2;
             r.nRtspPort = 554;
             r.nOptionalMainUrlNum = 12;
             std::strcpy(r.szOptionalMainUrls[7], "rtsp://8");
             r.emLevel = 4;
             r.bLongUrls = 1;
             std::strcpy(r.szMainStreamUrl, "rtsp://short");
             std::strcpy(r.szLongMainStreamUrl, "rtsp://long");
         },
         R"({"Enable": true, "VideoChannel": 1, "VideoStream": "Main", "Interval": 0, "DeviceInfo": {
             "Enable": true, "Address": "10.0.0.7", "Port": 0, "ProtocolType": "Vireo2", "UserName": "",
             "Password": "longer", "Name": "10.0.0.7", "SerialNo": "", "Definition": "Standard", "RtspPort": 554,
             "VideoInputChannels": 0, "AudioInputChannels": 0, "Hint": "Normal", "VideoInputs": [null,
                 {"Name": "", "MainStreamUrl": "rtsp://long", "ExtraStreamUrl": "", "ServiceType": "TCP",
                  "OptionalMainUrls": ["", "", "", "", "", "", "", "rtsp://8"],
                  "Encrypt": {"Level": "IAXFrame", "Algorithm": "", "Exchange": "", "Unvarnished": false,
                      "PSK": ""}}]}})"},
    };
    for (const SourceCase& c : cases) {
        const auto info = record<SplitSourceInfo>();
        versions::clear(*info);
        info->bEnable = 1;
        c.describe(*info);
        json::Document sent;
        Writer(sent.build()).object(self, sourceOf(*info), splitSource);
        EXPECT_EQ(json::write(sent.root()), normal(c.text));
    }
}

// Each channel below it would take memory, here and in the device.
TEST(SplitSource, HasNoChannelThatNoDeviceHas) {
    const auto info = record<SplitSourceInfo>();
    std::strcpy(info->szAddress, "10.0.0.7");
    info->nVideoChannel = 65536;
    EXPECT_EQ(sourceOf(*info), std::nullopt);
    info->nVideoChannel = -1;
    EXPECT_TRUE(sourceOf(*info)->deviceInfo->videoInputs.empty());
}

} // namespace
