#include "utils/json/document.h"

#include <gtest/gtest.h>
#include <locale>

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

TEST(JsonDocument, RefusesWhatIsNotJson) {
    for (const std::string& text : {std::string(), std::string("{"), std::string("nonsense"),
                                    std::string(100000, '['), R"({"a" 1})" + std::string()})
        EXPECT_FALSE(json::Document::read(text).valid()) << text.substr(0, 20);
    EXPECT_TRUE(json::Document::read("// a comment\n{ \"a\" : 1 }").valid());
}

struct DecimalComma : std::numpunct<char> {
    char do_decimal_point() const override { return ','; }
    char do_thousands_sep() const override { return '.'; }
    std::string do_grouping() const override { return "\3"; }
};

TEST(JsonDocument, ReadsRealsWhateverTheApplicationsLocale) {
    const std::locale before = std::locale::global(std::locale(std::locale(), new DecimalComma));
    const auto document = json::Document::read(
        R"(/* 1.5 */ {"a": 1.5, "b": [-2.25e2, 7, 1e999], "c": "1.5 \" 2.5", "d": 1234567})");
    const std::string text = json::write(document.root());
    std::locale::global(before);
    ASSERT_TRUE(document.valid());
    EXPECT_EQ(document["a"].real(), 1.5);
    EXPECT_EQ(document["b"][0].i32(), -225);
    EXPECT_EQ(document["b"][1].i32(), 7);
    EXPECT_EQ(document["b"][2].i32(), 0);
    EXPECT_EQ(document["c"].str(), "1.5 \" 2.5");
    EXPECT_EQ(text, "{ \"a\" : 1.500000000000000, \"b\" : [ -225.0000000000000, 7, 0.000000000000000 ], "
                    "\"c\" : \"1.5 \\\" 2.5\", \"d\" : 1234567 }\n");
}

TEST(JsonDocument, ReadsWhatStandsBesideARealThatIsTooLarge) {
    const auto document = json::Document::read(R"({"a": 1e999, "b": 1.5, "c": -1E400, "d": 1e-999})");
    ASSERT_TRUE(document.valid());
    EXPECT_EQ(document["a"].real(), 0);
    EXPECT_EQ(document["b"].real(), 1.5);
    EXPECT_EQ(document["c"].real(), 0);
    EXPECT_EQ(document["d"].real(), 0);
    EXPECT_FALSE(json::Document::read(R"({"a": 1e999, "b": 1.2.3})").valid());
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

TEST(JsonWrite, TakesTheFirstItemOfAText) {
    EXPECT_EQ(json::writeFirstItem(R"([{"a": 1}, {"a": 2}])"), "{ \"a\" : 1 }\n");
    EXPECT_EQ(json::writeFirstItem(R"({"a": 1})"), "{ \"a\" : 1 }\n");
    EXPECT_EQ(json::writeFirstItem("[{]"), "");
}

} // namespace
