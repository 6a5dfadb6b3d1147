#include "support.h"

#include <devcodec/config/audio.h>
#include <devcodec/config/composition.h>
#include <devcodec/config/lights.h>
#include <devcodec/config/record_backup.h>
#include <devcodec/config/video_output.h>
#include <devcodec/config/video_widget.h>

using namespace devcodec::test;

namespace {

TEST(VideoOutput, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_VIDEO_OUT_INFO>("VideoOut", {R"({"Margin": [1, 2, 3, 4], "Color": {"Brightness": 5,
        "Contrast": 6, "Saturation": 7, "Hue": 8}, "Mode": {"Width": 1920, "Height": 1080, "BPP": 32,
        "Format": "HDMI", "RefreshRate": 60, "ScanFormat": "INTERLACE"}, "IQIMode": true})"});
    for (const char* table : {R"({"Mode": {"Format": "hdmi"}})", "{}"}) {
        auto unknown = usedRecords<CFG_VIDEO_OUT_INFO>();
        ASSERT_EQ(
            CLIENT_ParseData("VideoOut", reply(table).c_str(), unknown.data(), sizeof unknown[0], nullptr),
            1);
        EXPECT_EQ(unknown[0].emFormat, -1) << table;
        EXPECT_THAT(pack("VideoOut", unknown.data()), testing::HasSubstr("\"Auto\""));
    }
    expectRoundTrips<CFG_CHANNEL_TITLE_INFO>(
        "ChannelTitle", {R"([{"Name": "a", "SerialNo": 1}, {"Name": "b", "SerialNo": 2}])"},
        usedRecords<CFG_CHANNEL_TITLE_INFO>(2));
    expectRoundTrips<CFG_VIDEO_OUTPUT_TITLE>("VideoOutputTitle", {R"({"Name": "a"})", R"({"Name": ""})"});
    expectRoundTrips<CFG_RECORD_MODE_INFO>("RecordMode",
                                           {R"({"Mode": 1, "ModeExtra1": 2, "ModeExtra2": 3})"});
    expectRoundTrips<CFG_VIDEO_IN_INFO>("VideoIn",
                                        {R"({"Type": "t", "ID": "i", "Name": "n", "Manufacturer": "m",
        "Model": "o", "Address": "a", "CivilCode": "c", "Owner": "w", "Parental": true, "Enable": true,
        "RegisterWay": "DigitalDoubleCertificate", "Secrecy": false, "UpperDevice": {"Device": "d",
        "OutputChannel": 1}, "RemoteName": "r", "SignalType": "NORVA", "LineType": "TP17"})"});
    const auto alone = parse<CFG_VIDEO_IN_INFO>("VideoIn", "{}", 'x'); // under no device, whatever was there
    EXPECT_STREQ(alone->szUpperDevice, "");
    EXPECT_EQ(alone->nUpperOutputChannel, 0);
}

TEST(RecordDownloadSpeed, OneOrAList) {
    std::uint32_t speeds[3] = {0, 0, 9};
    CFG_RECORD_DOWNLOAD_SPEED_INFO info = {sizeof info, 2, speeds, 0, {}};
    const auto read = [&](const char* table) {
        return CLIENT_ParseData("RecordDownloadSpeed", reply(table).c_str(), &info, sizeof info, nullptr);
    };
    ASSERT_EQ(read("[1, 2, 4, 8]"), 1);
    EXPECT_EQ(info.nSpeedNum, 4U);
    EXPECT_THAT(speeds, testing::ElementsAre(1, 2, 9));
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "[ 1, 2 ]\n");
    ASSERT_EQ(read("5"), 1);
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "5\n");
    info.nMaxSpeedNum = 0; // only reading needs the room
    info.nSpeedNum = 3;
    EXPECT_EQ(pack("RecordDownloadSpeed", &info), "[ 5, 2, 9 ]\n");
    info.nMaxSpeedNum = 2;
    EXPECT_EQ(read("1.5"), 0);
    EXPECT_EQ(read("\"5\""), 0);
}

TEST(Audio, ComesBackAsItWasSent) {
    expectRoundTrips<CFG_AUDIO_INPUT_INFO>("AudioInput", {R"({"AudioSource": "Mic"})"});
    expectRoundTrips<CFG_AUDIO_INPUT_VOLUME>("AudioInputVolume", {"[10, -5]"});
    expectRoundTrips<CFG_AUDIO_OUTPUT_VOLUME>("AudioOutputVolume", {"[1]"});
    expectRoundTrips<CFG_AUDIO_MIX_VOLUME>("AudioMixVolume", {"[2, 3]"});
    expectRoundTrips<CFG_AUDIO_MATRIX_INFO>(
        "AudioMatrixConfig", {R"([null, [null, {"InputChannel": [1, 2]}, {"InputChannel": null}]])"});
}

TEST(Audio, SilencedChannelsNameTheirOutput) {
    CFG_AUDIO_MATRIX_SILENCE silences[2] = {};
    CFG_AUDIO_MATRIX_SILENCE_INFO info = {2, 0, silences};
    const std::string table =
        R"([null, [null, null, null, {"InputChannel": [1]}, null, null, null, {"InputChannel": [2, 3]}]])";
    ASSERT_EQ(CLIENT_ParseData("AudioMatrixSilence", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nRetSilenceNum, 2);
    EXPECT_EQ(silences[1].nMatrix, 1);
    EXPECT_EQ(silences[1].nOutput, 7);
    EXPECT_EQ(normal(pack("AudioMatrixSilence", &info)), normal(table));
    silences[0].nOutput = 8;
    char text[1024];
    EXPECT_EQ(CLIENT_PacketData("AudioMatrixSilence", &info, sizeof info, text, sizeof text), 0);
    EXPECT_EQ(CLIENT_ParseData("AudioMatrixSilence", reply("[[5]]").c_str(), &info, sizeof info, nullptr), 0);
}

TEST(Audio, LinkageHasItsPropertiesInTheCallersArray) {
    CFG_AUDIO_SPIRIT_PROPERTY properties[2] = {};
    CFG_AUDIO_SPIRIT_INFO info = {};
    info.pstuProperty = properties;
    info.nPropertyNum = 2;
    const std::string table = R"({"Enable": true, "AudioLimit": 1, "DelayTime": 2,
        "Property": [{"Channel": 3, "Priority": 4, "Preset": 5}], "Linkage": {"LowerMatrix": {"Out": [6]}}})";
    ASSERT_EQ(CLIENT_ParseData("AudioSpirit", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nPropertyNum, 1);
    EXPECT_EQ(normal(pack("AudioSpirit", &info)), normal(table));
}

TEST(PictureInPicture, PlansWithoutWindowsOrPicturesHideNoOthers) {
    CFG_PICINPIC_SMALLPIC pictures[2] = {};
    CFG_PICINPIC_WINDOW windows[3] = {};
    windows[0].nMaxSmallPic = 2;
    windows[0].pstuSmallPics = pictures;
    CFG_PICINPIC_PLAN plans[3] = {{0, 2, 0, {}, windows}, {0, 1, 0, {}, windows + 2}, {0, 0, 0, {}, nullptr}};
    CFG_PICINPIC_INFO records[2] = {{1, 7, plans}, {2, 0, plans + 1}};
    const std::string small = R"({"DeviceID": "s", "Channel": 3, "Audio": true, "Position": [1, 2, 3, 4]})";
    const std::string table = R"({"Split4": [{"Enable": true, "DeviceID": "d", "Channel": 1, "SmallPic": [)" +
                              small + R"(]}, {"Enable": false, "DeviceID": "", "Channel": 0}],
        "Extend": [{"PIP1": [{"Enable": true, "DeviceID": "e", "Channel": 5}]}]})";
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("PicInPic", reply(table).c_str(), records, sizeof records, &returned), 1);
    EXPECT_EQ(returned, sizeof records);
    EXPECT_EQ(records[0].nRetPlan, 1U);
    EXPECT_EQ(plans[1].emSplitMode, 1001U);
    EXPECT_EQ(normal(pack("PicInPic", records, 2)), normal(table));
}

TEST(Composition, ComesBackAsItWasSent) {
    for (const char* name : {"ComposeChannel", "ComposeLinkage"})
        expectRoundTrips<CFG_COMPOSE_CHANNEL_INFO>(name, {R"({"Split": "PIPn", "ChannelCombination": [1, 2],
            "Window": [{"Channel": 3, "Position": [1, 2, 3, 4], "Type": "t", "StreamType": 1},
            {"Channel": 4, "Position": [5, 6, 7, 8]}], "PlanName": "p", "AudioSrc": [5], "AudioType": "a"})",
                                                          R"({"Split": "Split4"})"});
    expectRoundTrips<CFG_LOWER_MATRIX_INFO>(
        "LowerMatrix",
        {R"([null, [{"Name": "n", "Mode": "Split9", "In": [1, 2]}, {"Name": "", "Mode": "Split1",
        "In": null}]])"});
    const auto modeless = parse<CFG_LOWER_MATRIX_INFO>("LowerMatrix", R"([[{"Name": "n"}]])");
    EXPECT_THAT(pack("LowerMatrix", modeless.get()), testing::HasSubstr("\"Split1\""));
    expectRoundTrips<CFG_ANALOG_MATRIX_PROTOCOL>("AnalogMatrixProtocol", {R"({"a": {"Protocol": "p"}})"});

    CFG_ANALOG_MATRIX_INPUT_SOURCE sources[2] = {};
    CFG_ANALOG_MATRIX_INFO matrix = {};
    matrix.pstuInputSources = sources;
    matrix.nMaxInputSourceCount = 2;
    const std::string table = R"({"m": {"Name": "n", "Model": "o", "UserName": "u", "PassWord": "p",
        "InputChannelCount": 1, "OutputChannelCount": 2, "Protocol": "q", "CommPort": {"PortIndex": 3,
        "Address": 4, "Attribute": [9600, 8, "None", "1"]}, "InputChannelSource": [{"Name": "s", "ControlID": "c",
        "Active": true, "Format": "VGA"}]}})";
    ASSERT_EQ(CLIENT_ParseData("AnalogMatrix", reply(table).c_str(), &matrix, sizeof matrix, nullptr), 1);
    EXPECT_EQ(matrix.nRetInputSourceCount, 1);
    matrix.nMaxInputSourceCount = matrix.nRetInputSourceCount;
    EXPECT_EQ(normal(pack("AnalogMatrix", &matrix)), normal(table));

    const std::string other = reply(R"({"o": {"CommPort": {"Address": 5}}})");
    ASSERT_EQ(CLIENT_ParseData("AnalogMatrix", other.c_str(), &matrix, sizeof matrix, nullptr), 1);
    EXPECT_EQ(matrix.nPortIndex, 0) << "of the matrix before";
}

TEST(Lights, ComeBackAsTheyWereSent) {
    expectRoundTrips<CFG_FLOODLIGHT_INFO>("Floodlight", {R"({"Mode": "Open"})", "null"});
    expectRoundTrips<CFG_AIR_FAN_INFO>("AirFan", {R"({"Mode": "Linkage"})"});
    expectRoundTrips<CFG_LIGHT_GLOBAL_INFO>("LightGlobal", {R"([{"Enable": true}, {"Enable": false}])"});
}

TEST(DoorStations, KeepLongPasswords) {
    const std::string password(100, 'p');
    const std::string table = R"({"a": {"Enable": true, "Address": "10.0.0.1", "Port": 1, "Type": "Vto",
        "MiddleNumber": "2", "MachineAddress": "m", "Username": "u", "Password": ")" +
                              password + R"(", "RingFile": "r", "RingVolume": 3, "LockNumber": 4}})";
    expectRoundTrips<CFG_VTO_INFO>("VTOInfo", {table});
    auto stations = parse<CFG_VTO_INFO>("VTOInfo", table);
    stations->stuVTO[0].bCredentialsEx = 0;
    std::strcpy(stations->stuVTO[0].szPassword, "short");
    EXPECT_THAT(pack("VTOInfo", stations.get()), testing::HasSubstr("\"short\""));
}

TEST(VideoWidget, ComesBackAsItWasSent) {
    const std::string widget = R"("EncodeBlend": true, "EncodeBlendExtra1": false, "EncodeBlendExtra2": true,
        "EncodeBlendExtra3": false, "EncodeBlendSnapshot": true, "PreviewBlend": true,
        "FrontColor": [1, 2, 3, 4], "BackColor": [5, 6, 7, 8], "Rect": [9, 10, 11, 12])";
    const std::string table =
        "{\"GPSTitle\": {" + widget + "}, \"CarNoTitle\": {" + widget +
        "}, \"ChannelTitle\": {\"ChannelName\": \"c\", " + widget +
        "}, \"TimeTitle\": {\"ShowWeek\": true, " + widget + "}, \"Covers\": [{" + widget +
        "}], \"CustomTitle\": [{\"Text\": \"t\", \"TitleType\": \"y\", \"TextAlign\": 16, "
        "\"Update\": true, " +
        widget + R"(}], "SensorInfo": [{"PreviewBlend": true, "EncodeBlend": true,
        "Rect": [1, 2, 3, 4], "Description": [{"ID": 1, "DevID": "d", "PointID": "p", "Text": "x"}]}],
        "FontSizeScale": 1.5, "FontSize": 1, "FontSizeExtra1": 2, "FontSizeExtra2": 3, "FontSizeExtra3": 4,
        "FontSizeSnapshot": 5, "FontSizeMergeSnapshot": 6, "FontSolutionSnapshot": "simkai"})";
    auto widgets = record<CFG_VIDEO_WIDGET_INFO>();
    widgets->dwSize = sizeof *widgets; // sizes inside that the application forgets cost no setting
    ASSERT_EQ(CLIENT_ParseData("VideoWidget", reply(table).c_str(), widgets.get(), sizeof *widgets, nullptr),
              1);
    EXPECT_EQ(widgets->stuCustomTitles[0].emTextAlign, 3);
    EXPECT_EQ(normal(pack("VideoWidget", widgets.get())), normal(table));

    widgets->dwSize = 0;
    char text[16];
    EXPECT_EQ(CLIENT_PacketData("VideoWidget", widgets.get(), sizeof *widgets, text, sizeof text), 0);
}

TEST(RecordBackup, DevicesLieInTheCallersArray) {
    RemoteDeviceConfigInfo devices[3] = {};
    for (auto& device : devices) device.dwSize = sizeof device;
    CFG_RECORD_BACKUP_RESTORE_INFO info = {sizeof info, 0, devices, 3, 0};
    const std::string table =
        R"({"BitrateLimit": 4000000000, "BackupDevices": {"b": {"Address": "x"}, "a": {"Port": 5}, "c": null}})";
    ASSERT_EQ(CLIENT_ParseData("RecordBackupRestore", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nRetDeviceCount, 2);
    EXPECT_STREQ(devices[0].szID, "a");
    EXPECT_STREQ(devices[1].szAddress, "x");
    const devcodec::json::Document written =
        devcodec::json::Document::read(pack("RecordBackupRestore", &info));
    EXPECT_EQ(written["BitrateLimit"].u32(), 4000000000U);
    EXPECT_EQ(written["BackupDevices"].size(), 2);
    EXPECT_EQ(written["BackupDevices"]["a"]["Port"].i32(), 5);

    const std::string none = reply(R"({"BitrateLimit": 1})");
    ASSERT_EQ(CLIENT_ParseData("RecordBackupRestore", none.c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(normal(pack("RecordBackupRestore", &info)), normal(R"({"BitrateLimit": 1})"))
        << "all were deleted";
}

} // namespace
