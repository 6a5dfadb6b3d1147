#include "protocol/convert/split_source_info.h"
#include "protocol/request/split_source.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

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
             std::strcpy(r.szAddress, "10.0.0");
             std::strcpy(r.szLongAddress, "10.0.0.7");
             r.nPort = 37777;
             r.emTransport = 7;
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
         R"({"Enable": true, "Device": null, "VideoChannel": 1, "VideoStream": "Main", "Interval": 0,
             "DeviceInfo": {
             "Enable": true, "Address": "10.0.0.7", "Port": 37777, "ProtocolType": "Vireo2", "UserName": "",
             "Password": "longer", "Name": "10.0.0.7", "SerialNo": "", "Definition": "Standard", "RtspPort": 554,
             "VideoInputChannels": 0, "AudioInputChannels": 0, "Hint": "Normal", "VideoInputs": [null,
                 {"Name": "", "MainStreamUrl": "rtsp://long", "ExtraStreamUrl": "", "ServiceType": "AUTO",
                  "Caption": "",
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

TEST(SplitSource, SourcesOfAllWindowsGoBackToTheirWindows) {
    const std::string sources =
        R"([null, {"Device": "cam1"}, null, {"Device": "cam3", "UniqueChannel": 5}, null, null])";
    CReqSplitGetSources all;
    answer(all, R"({"sources": )" + sources + "}");
    CReqSplitSetSources put;
    EXPECT_EQ(put.Serialize(), "");
    put.sources = all.sources;
    expectParams(put, "split.setSource", R"({"channel": 0, "window": -1, "source": )" + sources + "}");
    answer(all, R"({"sources": [null, null]})"); // this clears the screen
    put.sources = all.sources;
    expectParams(put, R"({"channel": 0, "window": -1, "source": [null, null]})");
    answer(all, R"({"sources": {}})");
    EXPECT_TRUE(all.sources.empty());

    CReqSplitGetSource one;
    one.object = 7;
    one.window = 3;
    expectParams(one, "split.getSource", R"({"window": 3})");
    answer(one, R"({"source": {"Device": "cam3"}})");
    EXPECT_FALSE(one.source.nUniqueChannel);
    CReqSplitSetSource set;
    set.channel = -1;
    set.source = one.source;
    expectParams(set, "split.setSource", R"({"channel": -1, "window": 0, "source": {"Device": "cam3"}})");
    answer(one, "{}");
    set.source = one.source;
    expectParams(set, R"({"channel": -1, "window": 0, "source": null})");
    set.window = -1; // one source is none for all windows
    EXPECT_EQ(set.Serialize(), "");
}

TEST(SplitSource, WindowsHaveSeveralInTurn) {
    CReqSplitGetWinSource get;
    get.window = 4;
    answer(get, R"({"source": [{"Device": "a"}, {"Device": "b"}]})");
    CReqSplitSetWinSource set;
    EXPECT_EQ(set.Serialize(), "");
    set.window = 4;
    set.sources = get.sources.at(0);
    expectParams(set, "split.setWinSource",
                 R"({"channel": 0, "window": 4, "source": [{"Device": "a"}, {"Device": "b"}]})");
    set.window = -1;
    EXPECT_EQ(set.Serialize(), "");

    get.window = -1;
    answer(get, R"({"source": [[{"Device": "a"}, {"Device": "b"}], [], null, [{"Device": "c"}]]})");
    EXPECT_THAT(get.sources, ElementsAre(SizeIs(2), IsEmpty(), IsEmpty(), SizeIs(1)));

    CReqSplitSetMulitWindowSource several;
    EXPECT_EQ(several.Serialize(), "");
    several.sources = {{3, get.sources[0][1]}, {5, {}}};
    expectParams(several, "split.setMultiWindowSource",
                 R"({"channel": 0, "window": [3, 5], "source": [{"Device": "b"}, null]})");
    several.mode = 9;
    several.group = 1;
    expectParams(several, R"({"channel": 0, "mode": "Split9", "group": 1, "window": [3, 5],
        "source": [{"Device": "b"}, null]})");

    CReqSetBackupSources backup;
    expectParams(backup, "windowManager.setBackupSources", R"({"source": null})");
    backup.sources = get.sources[3];
    expectParams(backup, R"({"source": [{"Device": "c"}]})");
}

TEST(SplitSource, EachPreparedSourceHasItsResult) {
    CReqSplitSetPrepullSrc request;
    request.window = 2;
    request.sources.resize(4);
    request.sources[0].szDevice = "a";
    expectParams(request, "split.setPrepullSource",
                 R"({"channel": 0, "window": 2, "source": [{"Device": "a"}, null, null, null]})");

    const auto is = [](std::int32_t success, std::int32_t code) {
        return AllOf(Field(&PrepullSourceResult::bSuccess, success),
                     Field(&PrepullSourceResult::nErrorCode, code));
    };
    answer(request,
           R"({"info": {"success": [2, 9, -1], "fail": [0, 1, 4], "code": [268632322, 123456789]}})");
    EXPECT_THAT(request.results,
                ElementsAre(is(0, static_cast<std::int32_t>(0x80000007)), is(0, -1), is(1, 0), is(0, -1)));

    // A refusal tells about them too.
    EXPECT_NE(request.Deserialize(R"({"result": false, "params": {"info": {"success": [3]}}})"), 0u);
    EXPECT_THAT(request.results, ElementsAre(is(0, -1), is(0, -1), is(0, -1), is(1, 0)));
    EXPECT_NE(request.Deserialize(R"({"params": {"info": {"success": [0]}}})"), 0u);
    answer(request, R"({"info": {"success": [-1, 1]}})");
    EXPECT_THAT(request.results, ElementsAre(is(0, -1), is(1, 0), is(0, -1), is(0, -1)));

    // A success that tells about none of them is no refusal of all.
    answer(request, "null");
    EXPECT_THAT(request.results, IsEmpty());
}

TEST(SplitSource, ChangesOfTheWindowsAskedForAreDelivered) {
    CReqAttachWindowSource attach;
    attach.session = 16;
    attach.window = 5;
    expectParams(attach, "windowManager.attachWindowSource", R"({"channel": 0, "window": 5, "proc": 16})");
    answer(attach, "null");
    const auto notify = [&](const std::string& list) {
        return attach.Deserialize(R"({"method": "client.notifyWindowSource", "params": {"list": )" + list +
                                  "}}");
    };
    const std::string list = R"([{"window": 3}, {"window": 5, "info": {"CameraChannel": 7, "Mode": "Replay",
        "StartTime": "2026-05-06 07:08:09"}}, {"window": 5, "info": {"Mode": "Tour"}}])";
    EXPECT_EQ(notify(list), 0u);
    ASSERT_EQ(attach.changes.size(), 2u);
    EXPECT_EQ(attach.changes[0].nCameraChannel, 7);
    EXPECT_EQ(attach.changes[0].stuStartTime.second, 9u);
    EXPECT_EQ(attach.changes[0].emMode, 1);
    EXPECT_EQ(attach.changes[1].emMode, 2);
    EXPECT_NE(notify("{}"), 0u);
    EXPECT_EQ(attach.changes.size(), 2u);
    attach.window = -1;
    EXPECT_EQ(notify(list), 0u);
    EXPECT_EQ(attach.changes.size(), 3u);
    EXPECT_EQ(notify("null"), 0u);
    EXPECT_TRUE(attach.changes.empty());

    expectParams(CReqDetachWindowSource(attach), "windowManager.detachWindowSource",
                 R"({"channel": 0, "window": -1, "proc": 16})");
}

TEST(SplitSource, OtherRequestsSendTheirParameters) {
    CReqSplitExchangeSource exchange;
    exchange.window2 = 4;
    EXPECT_EQ(exchange.Serialize(), "");
    exchange.window1 = 3;
    expectParams(exchange, "split.exchangeSource", R"({"channel": 0, "window1": 3, "window2": 4})");

    CReqSplitSetSourceAttribute attribute;
    attribute.window = 2;
    attribute.brightness = 200;
    attribute.contrast = 2;
    attribute.saturation = 3;
    attribute.EQ = 4;
    attribute.margin = {1, 2, 3, 4};
    expectParams(attribute, "split.setSourceAttribute", R"({"channel": 0, "window": 2, "Attribute": {
        "Brightness": 200, "Contrast": 2, "Saturation": 3, "EQ": 4, "Margin": [1, 2, 3, 4]}})");
}

} // namespace
