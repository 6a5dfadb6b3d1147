#include "support.h"

#include <devcodec/config/ptz.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Ptz, ComesBackAsItWasSent) {
    for (const char before : {'\0', 'x'}) {
        expectRoundTrip<CFG_PTZ_INFO>("Ptz", R"({"Enable": true, "Port": 4001, "ProtocolName": "PELC\u00d6",
            "Address": 8, "NumberInMatrixs": 3, "PTZType": 1, "Attribute": [9600, 8, "Even", "1.5"],
            "Homing": [5, 6], "ControlMode": "Coaxial"})",
                                      before);
        expectRoundTrip<CFG_PTZ_TOUR_GROUP>("PtzTour", R"([{"Enable": true, "Name": "Gate",
            "Presets": [[1, 2, 3, true], [4, -5, 6, false]]}, {"Enable": false, "Name": "Empty"}])",
                                            before);
        expectRoundTrip<CFG_IDLE_MOTION_INFO>("IdleMotion", R"({"Enable": true, "Timer": 1, "PresetId": 2,
            "ScanId": 3, "TourId": 4, "PatternId": 5, "Function": "AutoPanGroup", "Second": 6})",
                                              before);
    }
}

TEST(Ptz, ReadsWhatADeviceLeavesOutOrSaysOtherwise) {
    struct Case {
        const char* table;
        int typeValid, type, homing, controlMode, baudRate;
    };
    for (const Case& c : {Case{"{}", 0, 0, -1, 0, 0},
                          {R"({"PTZType": 7, "Homing": []})", 1, 1, 0, 0, 0},
                          {R"({"PTZType": -2, "ControlMode": "coaxial"})", 1, 0, -1, 1, 0},
                          {R"({"ControlMode": "USB", "Attribute": [9600, 8]})", 0, 0, -1, 0, 0}}) {
        const auto r = parse<CFG_PTZ_INFO>("Ptz", c.table);
        EXPECT_THAT((std::array<int, 5>{r->bPTZTypeValid, r->nPTZType, r->nHoming[0], r->emControlMode,
                                        r->stuAttribute.byBaudRate}),
                    ElementsAre(c.typeValid, c.type, c.homing, c.controlMode, c.baudRate))
            << c.table;
    }

    CFG_PTZ_INFO head = {};
    head.nHoming[0] = -5;
    head.emControlMode = 2;
    const auto text = devcodec::json::Document::read(pack("Ptz", &head));
    EXPECT_EQ(text["Homing"][0].i32(), -1);
    for (const char* member : {"PTZType", "NumberInMatrixs", "ControlMode"})
        EXPECT_TRUE(text[member].isNull()) << member;
}

TEST(Ptz, IdleMotionKeepsWhatTheDeviceLeavesOut) {
    CFG_IDLE_MOTION_INFO motions[2] = {};
    motions[1].nTimer = 30;
    motions[1].emFunction = 4;
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("IdleMotion", reply(R"([{}, {"Function": "tour"}, {}])").c_str(), motions,
                               sizeof motions, &returned),
              1);
    EXPECT_EQ(returned, sizeof motions);
    EXPECT_EQ(motions[1].nTimer, 30);
    EXPECT_EQ(motions[1].emFunction, 3);
}

// The caller's array of presets, with its list.
struct Presets {
    explicit Presets(std::uint32_t room) {
        std::memset(presets, 'x', sizeof presets);
        list = {room, 9, presets};
    }
    std::int32_t read(const std::string& text) {
        return CLIENT_ParseData("PtzPreset", text.c_str(), &list, sizeof list, nullptr);
    }
    CFG_PTZ_PRESET_INFO presets[8];
    CFG_PTZ_PRESET_LIST list;
};

TEST(PtzPresets, StandWhereTheHeadStands) {
    struct Case {
        const char* position;
        int pan, tilt, zoom;
        const char* written;
    };
    const Case cases[] = {
        {"[0.5, -0.5, 1.0]", 900, 900, 128, "[0.5, -0.5, 1.0]"},
        {"[-0.5, 0.5, 0]", 2700, -900, 0, "[-0.5, 0.5, 0]"},
        {"[-1.0, 1.0, 0.5]", 1800, -1800, 64, "[-1.0, 1.0, 0.5]"},
        {"[0.25, 1.5, 0.25]", 450, 0, 32, "[0.25, -0.0, 0.25]"}, // the tilt is out of range
        {"[0.5, 0.5]", 0, 0, 0, "[0.0, -0.0, 0]"},
        {"[-0.49944445, 0, 0]", 2701, 0, 0,
         "[-0.4994444444444445, -0.0, 0]"}, // from a device that keeps 32 bits
    };
    std::string sent, written;
    for (const Case& c : cases) {
        const std::string start =
            std::string(sent.empty() ? "[" : ",") + R"({"Enable": true, "Name": "T\u00fcr", "Position": )";
        sent += start + c.position + "}";
        written += start + c.written + "}";
    }
    Presets p(7);
    ASSERT_EQ(p.read(reply(sent + "]")), 1);
    ASSERT_EQ(p.list.nRetPresetNum, std::size(cases));
    for (std::size_t i = 0; i < std::size(cases); ++i)
        EXPECT_THAT((std::array{p.presets[i].nPan, p.presets[i].nTilt, p.presets[i].nZoom}),
                    ElementsAre(cases[i].pan, cases[i].tilt, cases[i].zoom))
            << cases[i].position;
    EXPECT_EQ(p.presets[std::size(cases)].szName[0], 0) << "nothing of another device";
    EXPECT_EQ(normal(pack("PtzPreset", &p.list)), normal(written + "]"));

    p.presets[0].nPan = 4000;
    p.list.nRetPresetNum = 1;
    EXPECT_EQ(devcodec::json::Document::read(pack("PtzPreset", &p.list)).root()[0]["Position"][0].real(), 0);
}

TEST(PtzPresets, StayInsideTheCallersArray) {
    Presets p(2);
    EXPECT_EQ(p.read(reply("[{}, {}, {}]")), 1);
    EXPECT_EQ(p.list.nRetPresetNum, 2U);
    EXPECT_EQ(p.presets[2].nPan, p.presets[3].nPan);

    EXPECT_EQ(p.read(R"({"result": true, "params": {}})"), 1);
    EXPECT_EQ(p.list.nRetPresetNum, 0U);
    EXPECT_EQ(p.read("no JSON"), 0);
    EXPECT_EQ(p.read(R"({"result": false, "params": {"table": [{}]}})"), 0);

    char text[1000];
    p.list.nRetPresetNum = 3;
    EXPECT_EQ(CLIENT_PacketData("PtzPreset", &p.list, sizeof p.list, text, sizeof text), 0);
    p.list = {2, 2, nullptr};
    EXPECT_EQ(CLIENT_PacketData("PtzPreset", &p.list, sizeof p.list, text, sizeof text), 0);
    EXPECT_EQ(p.read(reply("[{}]")), 0);
}

const char* const movement = R"({"Enable": true, "TimeSection": [
    ["1 00:00:00-23:59:59", "0 01:02:03-04:05:06", "0 00:00:00-00:00:00", "0 00:00:00-00:00:00",
     "0 00:00:00-00:00:00", "0 00:00:00-00:00:00"], @, @, @, @, @, @],
    "Function": "Preset", "TourId": 1, "PatternId": 2, "PresetId": 3, "ScanId": 4,
    "AutoHoming": {"Enable": 1, "Time": 5}, "SnapshotEnable": 1, "SnapshotDelayTime": 6,
    "EnableSpecialTime": true, "SpecialTime": ["08:00", "\u00fc"]})";

std::string movements(const std::string& table) {
    std::string day = "[";
    for (int i = 0; i < 6; ++i) day += (i ? ", " : "") + std::string(R"("0 00:00:00-00:00:00")");
    std::string text;
    for (const char c : table) text += c == 'M' ? movement : std::string(1, c);
    for (std::size_t at; (at = text.find('@')) != text.npos;) text.replace(at, 1, day + "]");
    return text;
}

// One channel is a list of movements, several are a list of such lists.
TEST(PtzAutoMovement, TellsChannelsFromMovements) {
    struct Case {
        const char* table;
        int channels;
        std::array<unsigned, 2> movements;
    };
    auto channels = std::make_unique<CFG_PTZ_AUTO_MOVEMENT_CHANNEL[]>(2);
    for (const Case& c : {Case{"[M, M]", 1, {2, 99}},
                          {"[[M], [M, M]]", 2, {1, 2}},
                          {R"([[M], "none"])", 2, {1, 0}},
                          {R"(["none", [M]])", 2, {0, 1}},
                          {R"(["none", "none"])", 2, {0, 0}}}) {
        std::memset(channels.get(), 'x', 2 * sizeof channels[0]);
        channels[1].nMovementNum = 99;
        CFG_PTZ_AUTO_MOVEMENT_LIST list = {channels.get(), 2, 0};
        const std::string table = movements(c.table);
        ASSERT_EQ(CLIENT_ParseData("PtzAutoMovement", reply(table).c_str(), &list, sizeof list, nullptr), 1);
        EXPECT_EQ(list.nChannelNum, c.channels) << c.table;
        EXPECT_EQ((std::array{channels[0].nMovementNum, channels[1].nMovementNum}), c.movements) << c.table;
        EXPECT_EQ(normal(pack("PtzAutoMovement", &list)), normal(table));
    }
}

TEST(PtzAutoMovement, RefusesWhatItCannotHoldOrTell) {
    auto channels = std::make_unique<CFG_PTZ_AUTO_MOVEMENT_CHANNEL[]>(2);
    CFG_PTZ_AUTO_MOVEMENT_LIST list = {channels.get(), 2, 0};
    const auto read = [&](const char* table) {
        return CLIENT_ParseData("PtzAutoMovement", reply(table).c_str(), &list, sizeof list, nullptr);
    };
    char text[1000];
    const auto write = [&] {
        return CLIENT_PacketData("PtzAutoMovement", &list, sizeof list, text, sizeof text);
    };

    EXPECT_EQ(read("[]"), 0);
    EXPECT_EQ(read("{}"), 0);
    EXPECT_EQ(read("[5]"), 0);
    EXPECT_EQ(read(R"([[[{"Enable": true}]]])"), 0);
    list.nChannelNum = 0;
    EXPECT_EQ(write(), 0) << "no channel";
    EXPECT_EQ(read(R"([[{}], [{"Function": "preset"}, {"Function": "New"}], [{}]])"), 1);
    EXPECT_EQ(list.nChannelNum, 3);
    EXPECT_EQ(channels[1].stuMovements[0].emFunction, 2);
    EXPECT_EQ(channels[1].stuMovements[1].emFunction, 4);
    EXPECT_EQ(write(), 0) << "the third channel is missing";

    list.nChannelNum = 1;
    for (const unsigned count : {0, 33}) {
        channels[0].nMovementNum = count;
        EXPECT_EQ(write(), 0) << count;
    }
    list.pstuChannels = nullptr;
    EXPECT_EQ(write(), 0);
    EXPECT_EQ(read("[{}]"), 0);
}

TEST(PtzReplies, TellInstancesAndProtocols) {
    CFG_PTZ_INSTANCE_RESULT instance = {7};
    for (const auto& [text, made] :
         {std::pair{R"({"result": 4294967296})", 1}, {R"({"result": false})", 0}, {"{}", 0}}) {
        std::uint32_t returned = 0;
        EXPECT_EQ(CLIENT_ParseData("ptz.factory.instance", text, &instance, sizeof instance, &returned), 1);
        EXPECT_EQ(returned, sizeof instance);
        EXPECT_EQ(instance.bResult, made) << text;
    }

    std::string names;
    for (int i = 0; i < 40; ++i) names += (i ? ", \"P" : "\"P") + std::to_string(i) + "\"";
    const std::string info =
        R"({"result": true, "params": {"info": {"RS": [)" + names + R"(], "Coaxial": ["A", null, "C"]}}})";
    const auto r = record<CFG_PTZ_PROTOCOL_LIST>();
    ASSERT_EQ(CLIENT_ParseData("ptz.getProtocol", info.c_str(), r.get(), sizeof *r, nullptr), 1);
    EXPECT_EQ(r->nRSProtocolNum, 40U);
    EXPECT_STREQ(r->szRSProtocols[31], "P31");
    EXPECT_EQ(r->nCoaxialProtocolNum, 3U);
    EXPECT_STREQ(r->szCoaxialProtocols[2], "C");
    for (const char* refused : {"{}", R"({"result": 1})"})
        EXPECT_EQ(CLIENT_ParseData("ptz.getProtocol", refused, r.get(), sizeof *r, nullptr), 0) << refused;
}

} // namespace
