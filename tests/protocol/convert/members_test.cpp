// What descriptions can say beyond one member for one field.

#include "protocol/convert/members.h"
#include "support.h"

#include <cmath>

using namespace devcodec;

namespace {

constexpr CodedName streamRows[] = {{0, "Main"}, {1, "Extra1"}, {1, "Extra"}, {0xFFFFFFFF, "Auto"}};
constexpr Words streams{streamRows, {.anyCase = true, .unknown = -1, .bothWays = true}};

constexpr std::string_view kindNames[] = {"", "Face", "Human"};
constexpr Words kinds{kindNames, {.onlyKnown = true}};

template <class Record, class Members>
std::string written(const Members& members, const Record& record) {
    json::Document document;
    Writer out(document.build());
    members(out, record);
    return json::write(document.root());
}

template <class Record, class Members>
std::string rewritten(const Members& members, const std::string& text, Record& record) {
    const json::Document read = json::Document::read(text);
    Reader in(read.root());
    members(in, record);
    return written(members, record);
}

TEST(Members, WordsBringTheirHabits) {
    struct Record {
        std::int32_t stream = 7;
        std::uint8_t kinds[2] = {};
        std::int32_t kindNum = 0;
    };
    const auto members = [](auto& io, auto& r) {
        io.word("Stream", r.stream, streams);
        io.words("Kinds", r.kinds, r.kindNum, kinds);
    };
    struct Case {
        const char* text;
        std::int32_t stream;
        const char* written;
    };
    for (const Case& c : {Case{R"({"Stream": "extra"})", 1, "Extra1"},
                          Case{R"({"Stream": "New"})", -1, "Auto"}, Case{"{}", -1, "Auto"}}) {
        Record record;
        EXPECT_EQ(rewritten(members, c.text, record),
                  "{ \"Stream\" : \"" + std::string(c.written) + "\" }\n");
        EXPECT_EQ(record.stream, c.stream);
    }
    Record record;
    EXPECT_EQ(rewritten(members, R"({"Kinds": ["Dog", "Human", "Cat", "Face", "Face"]})", record),
              "{ \"Kinds\" : [ \"Human\", \"Face\" ], \"Stream\" : \"Auto\" }\n");
}

TEST(Members, NumbersHaveTheDevicesType) {
    struct Record {
        float zoom;
        std::uint32_t index;
        float size[2];
        std::uint32_t matrix[3];
        std::int32_t matrixNum;
        std::int32_t homing;
    };
    const auto members = []<class Io>(Io& io, auto& r) {
        io.template num<std::int32_t>("Zoom", r.zoom);
        io.template num<std::int32_t>("Index", r.index);
        io.template nums<std::int32_t>("Size", r.size);
        io.template nums<std::int32_t>("Matrix", r.matrix, r.matrixNum);
        io.flag("Homing", r.homing, Flag::number);
    };
    Record record = {};
    EXPECT_EQ(
        rewritten(members, R"({"Zoom": 12.9, "Index": -1, "Size": [3, 4.5], "Matrix": [5, -6],
                                     "Homing": true})",
                  record),
        "{ \"Homing\" : 1, \"Index\" : -1, \"Matrix\" : [ 5, -6 ], \"Size\" : [ 3, 4 ], \"Zoom\" : 12 }\n");
    EXPECT_EQ(record.matrix[1], 0xFFFFFFFA);

    record = {3e9F, 0, {NAN, -2.9F}, {}, 0, 2};
    EXPECT_EQ(written(members, record),
              "{ \"Homing\" : 1, \"Index\" : 0, \"Size\" : [ 0, -2 ], \"Zoom\" : 0 }\n");
}

struct Window {
    char name[8];
    std::int32_t number;
};
constexpr auto evenWindow = [](auto& io, auto& r) {
    io.num("N", r.number);
    return r.number % 2 == 0;
};

TEST(Members, ListsGoOnWithoutWhatIsRefused) {
    struct Record {
        Window windows[2];
        std::int32_t count;
    };
    const auto members = [](auto& io, auto& r) { io.list("W", r.windows, r.count, evenWindow); };
    Record record = {};
    EXPECT_EQ(rewritten(members, R"({"W": [{"N": 1}, {"N": 2}, {"N": 3}]})", record),
              "{ \"W\" : [ { \"N\" : 2 } ] }\n");
    EXPECT_EQ(record.count, 1);
    EXPECT_EQ(record.windows[1].number, 0) << "left by a refused item";
    EXPECT_EQ(rewritten(members, R"({"W": {"N": 2}})", record), "null\n") << "no list";

    record = {{{"", 1}, {"", 4}}, 2};
    EXPECT_EQ(written(members, record), "{ \"W\" : [ { \"N\" : 4 } ] }\n");
}

TEST(Members, FixedRowsAreAlwaysWhole) {
    struct Record {
        Window windows[2];
        std::int32_t streams[2];
    };
    const auto members = [](auto& io, auto& r) {
        io.list("W", r.windows, [](auto& item, auto& window) { item.num("N", window.number); });
        io.list("S", r.streams, [](auto& item, auto& stream) { item.word(self, stream, streams); });
    };
    Record record = {{{"", 7}, {"old", 8}}, {}};
    EXPECT_EQ(rewritten(members, R"({"W": [{"N": 1}], "S": ["Extra1", "New", "Main"]})", record),
              "{ \"S\" : [ \"Extra1\", \"Auto\" ], \"W\" : [ { \"N\" : 1 }, { \"N\" : 0 } ] }\n");
}

TEST(Members, ObjectsHoldRecordsUnderTheirNames) {
    struct Record {
        Window* windows;
        std::int32_t most;
        std::int32_t count;
    };
    const auto number = [](auto& io, auto& r) { io.num(self, r.number); };
    const auto members = [&](auto& io, auto& r) {
        io.named(self, callers(r.windows, r.most), r.count, &Window::name, number);
    };
    Window windows[3] = {{"old", 1}, {"old", 2}, {"old", 3}};
    Record record{windows, 2, 9};
    EXPECT_EQ(rewritten(members, R"({"c": 3, "b": null, "a": 1, "d": 4})", record),
              "{ \"a\" : 1, \"c\" : 3 }\n");
    EXPECT_EQ(record.count, 2);
    EXPECT_STREQ(windows[2].name, "old");

    windows[0].name[0] = '\0';
    EXPECT_EQ(written(members, record), "{ \"c\" : 3 }\n") << "one has no name";
    record = {nullptr, 2, 9};
    EXPECT_EQ(rewritten(members, R"({"c": 3})", record), "null\n");
    EXPECT_EQ(record.count, 0);
}

TEST(Members, AreLeftOutWhenTheySayNothing) {
    struct Record {
        std::int32_t mask;
        std::uint32_t grade;
        std::int32_t floor;
        std::uint8_t hat;
        char name[4];
    };
    const auto members = [](auto& io, auto& r) {
        io.as({"Mask", r.mask}, r.mask, oneMore);
        io.as({"Grade", r.grade}, r.grade, oneMore);
        io.num({"Floor", r.floor}, r.floor);
        io.as("Hat", r.hat, upTo<2>);
        io.text("Name", r.name, Empty::left);
    };
    struct Case {
        const char* text;
        const char* written;
    };
    for (const Case& c :
         {Case{R"({"Mask": 0, "Grade": 2, "Floor": -3, "Hat": 2, "Name": "Bob"})",
               R"({"Mask": 0, "Grade": 2, "Floor": -3, "Hat": 2, "Name": "Bob"})"},
          Case{R"({"Mask": -1, "Grade": null, "Floor": 0, "Hat": 3, "Name": ""})", R"({"Hat": 0})"},
          Case{R"({"Mask": 2147483647})", R"({"Mask": 2147483647, "Hat": 0})"}}) {
        Record record{};
        EXPECT_EQ(rewritten(members, c.text, record), test::normal(c.written)) << c.text;
    }
}

TEST(Members, FlagsMasksAndNumbersKeepTheirTypes) {
    struct Record {
        std::int32_t doors[3];
        std::int32_t lamps[3];
        std::int32_t lampNum;
        std::uint32_t days;
        std::uint8_t level;
        std::int32_t port;
        std::int32_t enable;
        char name[4];
        TimeRecord since;
    };
    const auto members = [](auto& io, auto& r) {
        io.flags("Doors", r.doors);
        io.flags("Lamps", r.lamps, r.lampNum);
        io.mask("Days", r.days);
        io.as("Level", r.level, natural);
        io.as("Port", r.port, ownNumber);
        io.as("Enable", r.enable, ownFlag);
        io.as("Name", r.name, ownText);
        io.as("Since", r.since, timeRecord);
    };
    struct Case {
        const char* text;
        const char* written;
    };
    const Case cases[] = {
        {R"({"Doors": [true, false, true], "Lamps": [false, true], "Days": [1, 31], "Level": 255, "Port": -5,
             "Enable": true, "Name": "long", "Since": "2026-05-06 07:08:09"})",
         R"({"Doors": [true, false, true], "Lamps": [false, true], "Days": [1, 31], "Level": 255, "Port": -5,
             "Enable": true, "Name": "lon", "Since": "2026-05-06 07:08:09"})"},
        {R"({"Doors": [2], "Lamps": [0, 1, 0, 1], "Days": [32, -1, 0], "Level": 256, "Port": "5", "Enable": 1,
             "Name": 5, "Since": "yesterday"})",
         R"({"Doors": [true, false, false], "Lamps": [false, true, false], "Days": [0], "Level": 0, "Port": 7,
             "Enable": false, "Name": "old", "Since": "0000-00-00 00:00:00"})"},
        {R"({"Days": [], "Lamps": [], "Level": -1, "Port": 5.0, "Enable": "true"})",
         R"({"Doors": [true, true, true], "Level": 0, "Port": 7, "Enable": false,
             "Name": "old", "Since": null})"},
        {R"({"Port": 4294967301})", R"({"Doors": [true, true, true], "Lamps": [true, true, true],
             "Days": [0, 1, 2, 3, 4, 5, 6, 7], "Level": 9, "Port": 0, "Enable": false, "Name": "old", "Since": null})"},
    };
    for (const Case& c : cases) {
        Record record{{1, 1, 1}, {1, 1, 1}, 3, 0xFF, 9, 7, 0, "old", {}};
        EXPECT_EQ(rewritten(members, c.text, record), test::normal(c.written)) << c.text;
    }
}

TEST(Members, RecordsOfCppNeedNoCounts) {
    struct Camera {
        std::string name;
        std::vector<std::int32_t> channels;
        std::optional<std::int32_t> delay;
        std::optional<std::string> note;
        std::optional<std::int32_t> stream;
    };
    struct Group {
        bool enable = false;
        std::vector<Camera> cameras;
        std::vector<Camera> named;
        std::vector<std::string> labels;
        std::vector<std::int32_t> streams;
        std::map<std::uint16_t, Camera> placed;
    };
    const auto camera = [](auto& io, auto& r) {
        io.text("Name", r.name);
        io.nums("Channels", r.channels);
        io.num("Delay", r.delay);
        io.text("Note", r.note);
        io.word("Stream", r.stream, streams);
    };
    const auto channels = [](auto& io, auto& r) { io.nums("Channels", r.channels, Empty::written); };
    const auto members = [&](auto& io, auto& r) {
        io.flag("Enable", r.enable);
        io.list("Cameras", r.cameras, camera);
        io.named("Named", r.named, &Camera::name, channels);
        io.texts("Labels", r.labels);
        io.words("Streams", r.streams, streams);
        io.list("Placed", r.placed, camera);
    };
    const std::string text =
        R"({"Cameras": [{"Name": "a", "Channels": [1, 2], "Delay": 0}, {"Name": "b", "Note": "", "Stream": "Main"}],
        "Enable": true, "Labels": ["x", ""], "Named": {"left": {"Channels": []}}, "Streams": ["Main", "Extra1"],
        "Placed": [null, null, {"Name": "c"}, null, {"Name": "e"}]})";
    Group group;
    EXPECT_EQ(rewritten(members, text, group), test::normal(text));
    EXPECT_EQ(group.cameras[1].delay, std::nullopt);
    EXPECT_EQ(group.placed.size(), 2U);

    Group other; // scalars make no records, so that a short text can't ask for much memory
    rewritten(members, R"({"Cameras": [0, null, "", {}], "Named": {"a": 0, "b": {}}, "Placed": [0, {}]})",
              other);
    EXPECT_EQ(other.cameras.size(), 1U);
    EXPECT_EQ(other.named.size(), 1U);
    EXPECT_EQ(other.placed.size(), 1U);
}

#pragma pack(push, 4)
struct Packed {
    std::int32_t number;
    double distance;
};
#pragma pack(pop)

TEST(Members, ReachEightBytesInPackedRecords) {
    Packed record = {};
    const auto members = [](auto& io, auto& r) { io.num("D", unaligned(r, &Packed::distance)); };
    EXPECT_EQ(rewritten(members, R"({"D": 2.5})", record), "{ \"D\" : 2.500000000000000 }\n");
    EXPECT_EQ(unaligned(record, &Packed::distance).get(), 2.5);
}

} // namespace
