// What the drivers do around the records, seen through a configuration of one number a record.

#include "config/catalogue.h"
#include "support.h"

#include <algorithm>

using namespace devcodec;
using namespace devcodec::config;

namespace {

struct Item {
    std::int32_t number;
};
constexpr auto item = [](auto& io, auto& r) { io.num("N", r.number); };

struct Parsed {
    std::int32_t result;
    std::vector<std::int32_t> numbers; // of an output for three records that held 7, 7, 7
    std::uint32_t returned;            // of a word that held 100

    bool operator==(const Parsed&) const = default;
};
void PrintTo(const Parsed& p, std::ostream* out) {
    *out << p.result << " " << testing::PrintToString(p.numbers) << " " << p.returned;
}

Parsed parsed(const Reading& reading, const char* text) {
    const Configuration configuration{"Test", codec<Item>(item), reading};
    Parsed p{0, {7, 7, 7}, 100};
    p.result = parseRecords(configuration, text, p.numbers.data(), 12, &p.returned);
    return p;
}

TEST(ParseRecords, FollowsTheRowsChoices) {
    const std::string two = test::reply(R"([{"N": 1}, {"N": 2}])");
    const std::string one = test::reply(R"({"N": 1})");
    struct Case {
        const char* what;
        Reading reading;
        std::string text;
        Parsed expected;
    };
    const Case cases[] = {
        {"one record", {}, one, {1, {1, 0, 0}, 4}},
        {"an array where one record is expected", {}, two, {0, {0, 0, 0}, 100}},
        {"a record an item", {.records = Records::perItem}, two, {1, {1, 2, 0}, 8}},
        {"an empty array", {.records = Records::perItem}, test::reply("[]"), {1, {0, 0, 0}, 0}},
        {"null items take no record",
         {.records = Records::perSent},
         test::reply(R"([null, {"N": 1}, null, {"N": 2}])"),
         {1, {1, 2, 0}, 8}},
        {"no items where some must be sent",
         {.records = Records::perSent},
         test::reply("[]"),
         {0, {0, 0, 0}, 100}},
        {"more than fit", {.records = Records::perItem}, test::reply("[{}, {}, {}, {}]"), {1, {0, 0, 0}, 12}},
        {"a number is no table", {.records = Records::perItem}, test::reply("5"), {0, {0, 0, 0}, 100}},
        {"no table but a success",
         {.types = anArray, .otherType = NoTable::noRecord},
         one,
         {1, {0, 0, 0}, 0}},
        {"and no word of it", {.types = aText, .otherType = NoTable::passedOver}, one, {1, {0, 0, 0}, 100}},
        {"not JSON", {}, "{", {0, {0, 0, 0}, 100}},
        {"refused", {}, R"({"result": false, "params": {"table": {"N": 1}}})", {0, {0, 0, 0}, 100}},
        {"no result", {.result = Result::notFalse}, R"({"params": {"table": {"N": 1}}})", {1, {1, 0, 0}, 4}},
        {"result ignored",
         {.result = Result::ignored},
         R"({"result": false, "params": {"table": {"N": 1}}})",
         {1, {1, 0, 0}, 4}},
        {"no table", {}, R"({"result": true})", {0, {0, 0, 0}, 100}},
        {"no table, no record", {.noTable = NoTable::noRecord}, R"({"result": true})", {1, {0, 0, 0}, 0}},
        {"no table, a record", {.noTable = NoTable::emptyRecord}, R"({"result": true})", {1, {0, 0, 0}, 4}},
        {"nothing cleared", {.clear = Clear::nothing}, one, {1, {1, 7, 7}, 4}},
        {"first record cleared", {.clear = Clear::first}, test::reply("{}"), {1, {0, 7, 7}, 4}},
        {"size added", tableOf(Records::nested), two, {1, {1, 2, 0}, 108}},
        {"null item keeps its place",
         tableOf(Records::nested),
         test::reply(R"([null, {"N": 2}])"),
         {1, {0, 2, 0}, 104}},
        {"and counts where the size tells the last record",
         {.records = Records::nested},
         test::reply(R"([null, {"N": 2}, null])"),
         {1, {0, 2, 0}, 8}},
        {"one record of a table", tableOf(Records::nested), one, {1, {1, 0, 0}, 104}},
        {"an array without records", tableOf(Records::nested), test::reply("[]"), {1, {0, 0, 0}, 100}},
        {"an array in place of an object", tableOf(anObject), two, {0, {0, 0, 0}, 100}},
        {"no table, no size added", tableOf(Records::nested), R"({"result": true})", {1, {0, 0, 0}, 100}},
        {"no table, the caller's record",
         {.clear = Clear::nothing, .noTable = NoTable::keptRecord},
         R"({"result": true})",
         {1, {7, 7, 7}, 4}},
    };
    for (const Case& c : cases) EXPECT_EQ(parsed(c.reading, c.text.c_str()), c.expected) << c.what;

    std::int32_t small = 7;
    EXPECT_EQ(parseRecords({"Test", codec<Item>(item)}, one.c_str(), &small, 3, nullptr), 0);
    EXPECT_EQ(small, 7);
    EXPECT_EQ(parseRecords({"Test", codec<Item>(item)}, one.c_str(), &small, 4, nullptr), 1);
}

TEST(PackRecords, FollowsTheRowsChoices) {
    const Item items[] = {{1}, {2}, {0}};
    struct Case {
        const char* what;
        Writing writing;
        std::uint32_t inputSize;
        std::uint32_t textSize;
        std::int32_t result;
        std::string text; // of a buffer that held "xxx..."
    };
    const std::string one = "{ \"N\" : 1 }\n";
    const std::string two = "[ { \"N\" : 1 }, { \"N\" : 2 } ]\n";
    const Case cases[] = {
        {"one record", {}, 8, 64, 1, one},
        {"several", {.root = Root::perRecord}, 8, 64, 1, two},
        {"one of several", {.root = Root::perRecord}, 7, 64, 1, one},
        {"one in a larger input", {.root = Root::perSize}, 7, 64, 1, "[ { \"N\" : 1 } ]\n"},
        {"one in an input of its size", {.root = Root::perSize}, 4, 64, 1, one},
        {"as many as are filled", {.root = Root::perFilled}, 12, 64, 1, two},
        {"always an array", {.root = Root::array}, 4, 64, 1, "[ { \"N\" : 1 } ]\n"},
        {"exactly one record", {.onlyOne = true}, 4, 64, 1, one},
        {"a little more", {.onlyOne = true}, 5, 64, 0, "xxx"},
        {"no record", {}, 3, 64, 0, "xxx"},
        {"no record is null", rootOf(Root::perRecord), 3, 64, 1, "null\n"},
        {"room for the NUL", {}, 4, 13, 1, one},
        {"the line feed gives way", {}, 4, 12, 1, one.substr(0, 11)},
        {"too long", {}, 4, 11, 0, ""},
        {"no buffer", {}, 4, 0, 0, "xxx"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.what);
        char text[65] = {};
        std::memset(text, 'x', 64);
        const Configuration configuration{"Test", codec<Item>(item), {}, c.writing};
        EXPECT_EQ(packRecords(configuration, items, c.inputSize, text, c.textSize), c.result);
        EXPECT_EQ(std::string(text).substr(0, c.text == "xxx" ? 3 : std::string::npos), c.text);
        EXPECT_EQ(std::string(text + c.textSize), std::string(64 - c.textSize, 'x'))
            << "written past the end";
    }
}

TEST(Drivers, FailWhenADescriptionRefuses) {
    const auto even = [](auto& io, auto& r) {
        io.num("N", r.number);
        return r.number % 2 == 0;
    };
    const Configuration configuration{
        "Test", codec<Item>(even), {.records = Records::perItem}, {.root = Root::perRecord}};
    Item items[] = {{2}, {3}};
    char text[64];
    EXPECT_EQ(packRecords(configuration, items, 4, text, sizeof text), 1);
    EXPECT_EQ(packRecords(configuration, items, 8, text, sizeof text), 0);
    EXPECT_STREQ(text, "") << "of the call before";
    EXPECT_EQ(parseRecords(configuration, test::reply(R"([{"N": 4}])").c_str(), items, 8, nullptr), 1);
    EXPECT_EQ(parseRecords(configuration, test::reply(R"([{"N": 4}, {"N": 5}])").c_str(), items, 8, nullptr),
              0);
}

struct Version2 {
    std::uint32_t dwSize;
    std::int32_t number;
    std::int32_t later;
};
constexpr auto version2 = [](auto& io, auto& r) {
    io.num("N", r.number);
    io.num("Later", r.later);
};

constexpr versions::Field version2Fields[] = {2 * versions::u32};

} // namespace

template <>
inline constexpr versions::Layout versions::layoutOf<Version2> = version2Fields;

namespace {

TEST(Drivers, KeepToTheCallersVersion) {
    const Configuration configuration{
        "Test", codec<Version2>(version2), {.records = Records::perItem}, {.root = Root::perRecord}};
    std::uint32_t records[] = {8, 0, 8, 0, 99}; // two of an earlier version, and what lies behind them
    std::uint32_t returned = 0;
    const std::string text = test::reply(R"([{"N": 1, "Later": 5}, {"N": 2, "Later": 6}])");
    EXPECT_EQ(parseRecords(configuration, text.c_str(), records, 16, &returned), 1);
    EXPECT_EQ(returned, 16U);
    EXPECT_THAT(records, testing::ElementsAre(8, 1, 8, 2, 99));

    char out[128];
    EXPECT_EQ(packRecords(configuration, records, 16, out, sizeof out), 1);
    EXPECT_STREQ(out, "[ { \"Later\" : 0, \"N\" : 1 }, { \"Later\" : 0, \"N\" : 2 } ]\n");

    for (const std::uint32_t lie : {0U, 3U, 17U, 0xFFFFFFFFU}) {
        records[0] = lie;
        EXPECT_EQ(parseRecords(configuration, text.c_str(), records, 16, &returned), 0) << lie;
        EXPECT_EQ(packRecords(configuration, records, 16, out, sizeof out), 0) << lie;
    }

    // Where blank records at the end aren't written, one with something in it but without its size isn't
    // blank, and the first is written all the same.
    const Configuration filled{"Test", codec<Version2>(version2), {}, {.root = Root::perFilled}};
    std::uint32_t last[] = {8, 1, 0, 2};
    EXPECT_EQ(packRecords(filled, last, 16, out, sizeof out), 0);
    last[1] = last[3] = 0;
    EXPECT_EQ(packRecords(filled, last, 16, out, sizeof out), 1);
    EXPECT_STREQ(out, "{ \"Later\" : 0, \"N\" : 0 }\n");
}

TEST(Exports, RefuseMissingArguments) {
    char text[64];
    std::int32_t number = 0;
    EXPECT_EQ(CLIENT_ParseData(nullptr, "{}", &number, 4, nullptr), 0);
    EXPECT_EQ(CLIENT_ParseData("GPSLocationVersion", nullptr, &number, 4, nullptr), 0);
    EXPECT_EQ(CLIENT_ParseData("GPSLocationVersion", "{}", nullptr, 4, nullptr), 0);
    EXPECT_EQ(
        CLIENT_ParseData("GPSLocationVersion", test::reply(R"({"Version": 1})").c_str(), &number, 0, nullptr),
        0);
    EXPECT_EQ(CLIENT_PacketData("GPSLocationVersion", nullptr, 4, text, sizeof text), 0);
    EXPECT_EQ(CLIENT_PacketData("GPSLocationVersion", &number, 4, nullptr, 64), 0);
    EXPECT_EQ(CLIENT_PacketData("Unheard", &number, 4, text, sizeof text), 0);
}

} // namespace
