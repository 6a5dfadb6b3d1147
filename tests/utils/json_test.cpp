#include "utils/heap.h"
#include "utils/json/document.h"
#include "utils/json/reader.h"

#include <cstdio>
#include <gtest/gtest.h>
#include <limits>
#include <locale>
#include <pthread.h>

using namespace devcodec;

namespace {

TEST(JsonValue, ConvertsLeniently) {
    struct Case {
        const char* text;
        std::int32_t i32;
        std::uint32_t u32;
        std::int64_t i64;
        double real;
        bool flag;
        const char* str;
    };
    const Case cases[] = {
        {"null", 0, 0, 0, 0, false, ""},
        {"true", 1, 1, 1, 1, true, "true"},
        {"false", 0, 0, 0, 0, false, "false"},
        {"-1", -1, 0, -1, -1, true, ""},
        {"4294967295", -1, 4294967295U, 4294967295, 4294967295.0, true, ""},
        {"4294967298", 2, 2, 4294967298, 4294967298.0, true, ""},
        {"-9223372036854775808", 0, 0, INT64_MIN, -9223372036854775808.0, true, ""},
        {"9223372036854775807", -1, 4294967295U, INT64_MAX, 9223372036854775807.0, true, ""},
        {"9223372036854775808", 0, 0, 0, 9223372036854775808.0, true, ""},
        {"2.9", 2, 2, 2, 2.9, true, ""},
        {"-2.9", -2, 0, -2, -2.9, true, ""},
        {"3e9", 0, 3000000000U, 3000000000, 3e9, true, ""},
        {"1e300", 0, 0, 0, 1e300, true, ""},
        {"\"12\"", 0, 0, 0, 0, true, "12"},
        {"\"\"", 0, 0, 0, 0, false, ""},
        {"[ 0 ]", 0, 0, 0, 0, true, ""},
        {"{}", 0, 0, 0, 0, false, ""},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        const auto document = json::Document::read(c.text);
        ASSERT_TRUE(document.valid());
        const json::Value value = document.root();
        EXPECT_EQ(value.i32(), c.i32);
        EXPECT_EQ(value.u32(), c.u32);
        EXPECT_EQ(value.i64(), c.i64);
        EXPECT_EQ(value.real(), c.real);
        EXPECT_EQ(value.flag(), c.flag);
        EXPECT_EQ(value.str(), c.str);
    }
    EXPECT_EQ(json::Document::read("1e300").root().real32(), 0.0F);
}

TEST(JsonValue, ReadsWhatIsNotThereAsNull) {
    const auto document = json::Document::read(R"({"List": [1, 2], "Name": "x"})");
    const json::Value root = document.root();
    EXPECT_EQ(root["List"][1].i32(), 2);
    EXPECT_TRUE(root["List"][2].isNull());
    EXPECT_TRUE(root["List"][-1].isNull());
    EXPECT_TRUE(root["List"]["Name"].isNull());
    EXPECT_TRUE(root["Name"][0]["deeper"].isNull());
    EXPECT_TRUE(root["Missing"].isArray() && root["Missing"].isObject());
    EXPECT_FALSE(root["Name"].isArray());
}

// What the strict reader refuses, the lenient one reads or refuses; for the rest they must give the same.
TEST(JsonDocument, ReadsOddTextsWhicheverReaderTakesThem) {
    using namespace std::string_view_literals;
    constexpr std::string_view refused;
    struct Case {
        std::string_view text;
        bool strict; // the strict reader takes it
        std::string_view read;
    };
    const Case cases[] = {
        {" 12 ", true, "12"},
        {"[ -0, -0.0, 1e2, 5e-324 ]", true,
         "[ 0, -0.000000000000000, 100.0000000000000, 4.940656458412465e-324 ]"},
        {"[ 18446744073709551615, -9223372036854775808 ]", true,
         "[ 18446744073709551615, -9223372036854775808 ]"},
        {"18446744073709551616", false, "1.844674407370955e+19"},
        {"[ 1e999, 1 ]", false, "[ 0.000000000000000, 1 ]"},
        {"[ 01, 1. ]", false, "[ 1, 1.000000000000000 ]"},
        {R"({ "b" : 1, "a" : 2, "b" : [  ], "c" : { "a" : 3, "a" : null } })", true,
         R"({ "a" : 2, "b" : [  ], "c" : { "a" : null } })"},
        {R"({ "\u0061\u0000" : "\ud83d\ude00 \/", "a" : "\u00e9" })", true,
         "{ \"a\" : \"\u00e9\", \"a\\u0000\" : \"\U0001F600 \\/\" }"},
        {R"("\udc00")", false, "\"\xED\xB0\x80\""},
        {"\"\xC4\xE3\"", false, "\"\xC4\xE3\""}, // another code page
        {"[ { \"a\tb\" : 1.5 }, \"\\\"\x1f\" ]", false, R"([ { "a\tb" : 1.500000000000000 }, "\"\u001F" ])"},
        {"/* a */ [ 1, // b\n 2 ]", false, "[ 1, 2 ]"},
        {"[ 1, ]", false, "[ 1 ]"},
        {"[ 1, , 2 ]", false, refused},
        {"\xEF\xBB\xBF{}", false, "{  }"},
        {"[ 1 ] and so on", false, "[ 1 ]"},
        {"[ 1 ]\0]"sv, false, "[ 1 ]"},
        {"{ \"a\" : 1", false, refused},
        {"{ \"a\" 1 }", false, refused},
        {"{ a : 1 }", false, refused},
        {"{ 1.5 : 1 }", false, refused},
        {"True", false, refused},
        {" ", false, refused},
        {{}, false, refused},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        const auto written = [](const json::Node* root) {
            std::string text = root ? json::write(json::Value(*root)) : "";
            if (root) text.pop_back(); // the line feed
            return text;
        };
        Heap heap;
        const json::Node* strict = json::readStrictly(c.text, c.text.size(), heap);
        EXPECT_TRUE(strict || !c.strict); // newer ones take more
        if (strict) {
            EXPECT_EQ(written(strict), c.read);
        }
        EXPECT_EQ(written(json::readLeniently(c.text, heap)), c.read);
        EXPECT_EQ(json::Document::read(c.text).valid(), c.read != refused);
    }
}

// The strict reader needs room behind a text, or has to copy it.
TEST(JsonDocument, ReadsATextWithinLargerMemory) {
    std::string memory = R"({"Name": "x", "Number": 12.5})";
    memory.resize(memory.size() + 100);
    const auto document = json::Document::read(memory);
    EXPECT_EQ(document["Name"].str(), "x");
    EXPECT_EQ(document["Number"].real(), 12.5);
}

// The lenient reader's engine takes fifty times as much memory as the text has.
TEST(JsonDocument, BoundsWhatATextCanTake) {
    std::string text(18'000'000, ',');
    for (std::size_t i = 1; i < text.size(); i += 2) text[i] = '0';
    text.front() = '[';
    EXPECT_THROW(json::Document::read(text + ",]"), std::bad_alloc);
}

// Applications give small stacks to their threads, and a device chooses how deep its texts are nested.
TEST(JsonDocument, FitsIntoSmallStacks) {
    const auto nested = [](int depth) { return std::string(depth, '[') + std::string(depth, ']'); };
    const auto read = [&] {
        for (const std::string end : {"", ","}) { // the lenient reader takes what follows
            EXPECT_EQ(json::write(json::Document::read(nested(100) + end).root()).size(), 99 * 4 + 4 + 1);
            for (const int depth : {101, 102, 990, 100000})
                EXPECT_FALSE(json::Document::read(nested(depth) + end).valid()) << depth;
        }
    };
    pthread_attr_t small;
    pthread_attr_init(&small);
    pthread_attr_setstacksize(&small, 512 << 10);
    pthread_t thread;
    const auto run = [](void* work) -> void* { return (*static_cast<decltype(read)*>(work))(), nullptr; };
    ASSERT_EQ(pthread_create(&thread, &small, run, const_cast<void*>(static_cast<const void*>(&read))), 0);
    pthread_join(thread, nullptr);
    pthread_attr_destroy(&small);
}

// They share their place in the table of members. A text of a megabyte must not take minutes.
TEST(JsonDocument, FindsMembersWhoseNamesBeginAlike) {
    constexpr int count = 50000;
    std::string text = "{";
    for (int i = count; i >= 0; --i)
        text += "\"Channel" + std::to_string(i % count) + "\":" + std::to_string(i) + ",";
    text.back() = '}';
    const auto document = json::Document::read(text);
    const json::Value root = document.root();
    EXPECT_EQ(root.size(), count);
    for (int i = 0; i < count; ++i) ASSERT_EQ(root["Channel" + std::to_string(i)].i32(), i);
    EXPECT_TRUE(root["Channel"].isNull());

    json::Document built;
    const json::Builder builder = built.build();
    for (int i = count; i-- > 0;) builder["Channel" + std::to_string(i)] = i;
    EXPECT_EQ(json::write(built.root()), json::write(root));
}

struct DecimalComma : std::numpunct<char> {
    char do_decimal_point() const override { return ','; }
    char do_thousands_sep() const override { return '.'; }
    std::string do_grouping() const override { return "\3"; }
};

TEST(JsonDocument, ReadsRealsWhateverTheApplicationsLocale) {
    const std::locale before = std::locale::global(std::locale(std::locale(), new DecimalComma));
    const auto document =
        json::Document::read(R"(/* 1.5 */ {"a": 1.5, "b": [-2.25e2, 7, 1e999], "d": 1234567, )"
                             "\"c\": \"é\t1.5 \\\" 2.5\"}");
    const std::string text = json::write(document.root());
    std::locale::global(before);
    ASSERT_TRUE(document.valid());
    EXPECT_EQ(document["a"].real(), 1.5);
    EXPECT_EQ(document["b"][0].i32(), -225);
    EXPECT_EQ(document["b"][1].i32(), 7);
    EXPECT_EQ(document["b"][2].i32(), 0);
    EXPECT_EQ(document["c"].str(), "é\t1.5 \" 2.5");
    EXPECT_EQ(text, "{ \"a\" : 1.500000000000000, \"b\" : [ -225.0000000000000, 7, 0.000000000000000 ], "
                    "\"c\" : \"é\\t1.5 \\\" 2.5\", \"d\" : 1234567 }\n");
}

TEST(JsonDocument, ReadsWhatStandsBesideARealThatIsTooLarge) {
    const auto document = json::Document::read(R"({"a": 1e999, "b": 1.5, "c": -1E400, "d": 1e-999})");
    ASSERT_TRUE(document.valid());
    EXPECT_EQ(document["a"].real(), 0);
    EXPECT_EQ(document["b"].real(), 1.5);
    EXPECT_EQ(document["c"].real(), 0);
    EXPECT_EQ(document["d"].real(), 0);
    EXPECT_FALSE(json::Document::read(R"({"a": 1e999, "b": 1.2.3})").valid());
    EXPECT_EQ(json::Document::read("[" + std::string(400, '9') + ", 1]").root()[1].i32(), 1);
}

// An application's text would go out in the wrong code page.
static_assert(!std::is_assignable_v<const json::Builder&, std::string>);
static_assert(!std::is_assignable_v<const json::Builder&, const int*>);

TEST(JsonWrite, MatchesWhatDevicesRead) {
    json::Document document;
    const json::Builder root = document.build();
    root["b"][2] = 1.5;
    root["b"][0] = 7U;
    root["a"]["path"] = "a/b\"\n\x01";
    root["c"].makeArray();
    root["d"].makeObject();
    root["e"] = true;
    root["f"] = UINT64_MAX;
    EXPECT_EQ(json::write(document.root()),
              "{ \"a\" : { \"path\" : \"a\\/b\\\"\\n\\u0001\" }, \"b\" : [ 7, null, 1.500000000000000 ], "
              "\"c\" : [  ], \"d\" : {  }, \"e\" : true, \"f\" : 18446744073709551615 }\n");
}

TEST(JsonWrite, MakesShortTextsThatReadTheSame) {
    const std::string text = R"({"a":[9.2,8191.0,1e+300,-1],"b":{"c":"d \"e\"","f":null},"g":[],"h":{}})";
    EXPECT_EQ(json::writeShort(json::Document::read(text).root()), text);
}

TEST(JsonWrite, TakesTheFirstItemOfAText) {
    EXPECT_EQ(json::writeFirstItem(R"([{"a": 1}, {"a": 2}])"), "{ \"a\" : 1 }\n");
    EXPECT_EQ(json::writeFirstItem(R"({"a": 1})"), "{ \"a\" : 1 }\n");
    EXPECT_EQ(json::writeFirstItem("[{]"), "");
}

TEST(JsonWrite, WritesRealsWithSixteenDigits) {
    for (const double number : {0.0, -0.5, 1e-4, 9.9999999999999999e-5, 123.456, 999999999999999.9, 1e16,
                                -1.7e300, 5e-324, 0.1 + 0.2}) {
        char expected[40];
        std::snprintf(expected, sizeof expected, "%#.16g\n", number);
        json::Document document;
        document.build() = number;
        EXPECT_EQ(json::write(document.root()), expected);
    }
    json::Document document;
    document.build()[0] = 1.7e15; // a point needs a digit behind it
    document.build()[1] = std::numeric_limits<double>::infinity();
    EXPECT_EQ(json::write(document.root()), "[ 1700000000000000.0, null ]\n");
}

TEST(JsonBuilder, StaysWhereItIsWhileOthersComeAndGo) {
    json::Document document;
    const json::Builder root = document.build(), first = root["m"], item = root["list"][1];
    for (const char* name : {"a", "z", "k", "b"}) root[name] = 1;
    for (int i = 0; i < 100; ++i) root["list"].append() = i;
    root.remove("k");
    root["null"];
    root.removeNull("null");
    root.removeNull("a");
    root["list"].shorten(3);
    first["x"] = 2;
    item = json::Word("y");
    json::Document moved = std::move(document);
    moved.build()["b"][0] = moved["m"];
    EXPECT_EQ(json::write(moved.root()),
              "{ \"a\" : 1, \"b\" : [ { \"x\" : 2 } ], \"list\" : [ null, \"y\", 0 ], "
              "\"m\" : { \"x\" : 2 }, \"z\" : 1 }\n");
}

TEST(JsonBuilder, TakesNoMemoryForAnIndexFromOutside) {
    json::Document document;
    const json::Builder root = document.build();
    root[1000] = 1;
    EXPECT_THROW(root[4000000000] = 1, std::exception);
    EXPECT_EQ(document.root().size(), 1001);
}

// A text that was read can be built on.
TEST(JsonBuilder, GoesOnWithWhatWasRead) {
    json::Document document = json::Document::read(R"({"b": [1, "x", 2.5, true, null], "a": {}})");
    document.build()["b"].append() = 18446744073709551615U;
    EXPECT_EQ(
        json::write(document.root()),
        "{ \"a\" : {  }, \"b\" : [ 1, \"x\", 2.500000000000000, true, null, 18446744073709551615 ] }\n");
}

} // namespace
