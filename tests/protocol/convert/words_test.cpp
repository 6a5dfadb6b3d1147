/*
 * Checks the conversions between words or numbers in JSON and the codes kept in structures. Most
 * tests read a small literal document and compare the code for each value, along with the fallback
 * for unknown input. Serial port settings and face database types are also written back, through
 * the value that Document::build returns. The fallback differs from function to function, being 0,
 * 255, a value the caller passes, or an untouched output with false returned.
 */
#include "protocol/convert/words.h"

#include <array>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

using namespace devcodec;
using testing::ElementsAre;

namespace {

// Starts with 9 in every member, so a member the parser fails to set cannot pass for a 0.
CommAttribute parsed(const char* text) {
    CommAttribute attribute{9, 9, 9, 9};
    const auto document = json::Document::read(text);
    ParseCommAttribute(document.root(), attribute);
    return attribute;
}

std::string written(const CommAttribute& attribute) {
    json::Document document;
    PacketCommAttribute(attribute, document.build());
    return json::write(document.root());
}

TEST(CommAttribute, BothWays) {
    const auto fields = [](const CommAttribute& a) {
        return std::array<int, 4>{a.byDataBit, a.byStopBit, a.byParity, a.byBaudRate};
    };
    // The JSON order is baud rate, data bits, parity, stop bits, unlike the order in fields. 9600
    // becomes 5, 8 becomes 3, "Mark" 3 and "2" 2.
    EXPECT_THAT(fields(parsed(R"([9600, 8, "Mark", "2"])")), ElementsAre(3, 2, 3, 5));
    // The unlisted rate 7 becomes 0 without spoiling its neighbours: 8 still gives 3 and "1.5"
    // gives 1.
    EXPECT_THAT(fields(parsed(R"([7, 8, "none", "1.5"])")), ElementsAre(3, 1, 0, 0));
    // A list of three, or an object with four members, is refused as a whole, so even the valid
    // 9600 is dropped.
    EXPECT_THAT(fields(parsed(R"([9600, 8, "Odd"])")), ElementsAre(0, 0, 0, 0));
    EXPECT_THAT(fields(parsed(R"({"a": 1, "b": 2, "c": 3, "d": 4})")), ElementsAre(0, 0, 0, 0));

    EXPECT_EQ(written({3, 0, 0, 5}), "[ 9600, 8, \"None\", \"1\" ]\n");
    // Rate code 10 has no number, but later elements are written, so null keeps its place. In the
    // next case the later codes have no text, and the list simply ends after the rate.
    EXPECT_EQ(written({3, 0, 0, 10}), "[ null, 8, \"None\", \"1\" ]\n");
    EXPECT_EQ(written({4, 3, 5, 9}), "[ 115200 ]\n");
}

TEST(CaptureSizes, InAnyCase) {
    struct Case {
        std::string_view name;
        std::uint32_t code;
        std::uint32_t codeEx;
    };
    // Letter case does not matter, but blanks do: "1600*1200" is known and "1600 * 1200" is not.
    // Unknown and empty names give 255 from both functions. The two codes are separate numberings,
    // as "1080p" with 18 and 28 shows.
    const Case cases[] = {
        {"D1", 0, 0},          {"704x480", 0, 2},       {"2cif", 2, 6},        {"1080p", 18, 28},
        {"960 * 480", 28, 40}, {"1920 * 1080", 18, 28}, {"1600*1200", 14, 24}, {"1600 * 1200", 255, 255},
        {"3840X2160", 49, 61}, {"4K", 255, 255},        {"", 255, 255},
    };
    for (const Case& c : cases) {
        EXPECT_EQ(CaptureSizeFromText(c.name), c.code) << c.name;
        EXPECT_EQ(CaptureSizeExFromText(c.name), c.codeEx) << c.name;
    }
}

TEST(EventWords, ToNumbers) {
    const auto document = json::Document::read(R"({"Action": "appear", "Plate": "BLUE", "Number": 1,
        "Car": "RED", "Category": "Passerby", "Other": "Truck", "DataType": "history"})");
    EXPECT_EQ(ParseObjectAction(document["Action"]), 1u);
    EXPECT_EQ(ParseObjectAction(document["Plate"]), 0u);
    EXPECT_EQ(ParsePlateColor(document["Plate"]), 1u);
    EXPECT_EQ(ParsePlateColor(document["Number"]), 0u);
    EXPECT_EQ(ParseVehicleColor(document["Car"]), 3u);
    EXPECT_EQ(ParseVehicleCategory(document["Category"]), 36u);
    EXPECT_EQ(ParseVehicleCategory(document["Other"]), 0u);
    // ParseStatDataType is handed the object and finds DataType in it, while the other parsers
    // here are handed the value itself.
    EXPECT_EQ(ParseStatDataType(document.root()), 2u);
    EXPECT_EQ(ParseStatDataType(document["Missing"]), 0u);
    // Any letter case is accepted for yes and no, giving 1 and 2; other words and numbers give 0.
    const auto answers = json::Document::read(R"(["YES", "no", "maybe", 1])");
    for (const int i : {0, 1, 2, 3})
        EXPECT_EQ(ParseYesNo(answers.root()[i]), (std::array{1u, 2u, 0u, 0u}[i]));

    constexpr std::string_view names[] = {"maybe", "no"};
    // The result is the position in names, or the last argument when nothing matches, as it must
    // be for an empty list.
    EXPECT_EQ(FindTextIndex(answers.root()[1], names, -1), 1);
    EXPECT_EQ(FindTextIndex(answers.root()[0], names, -1), -1);
    EXPECT_EQ(FindTextIndex(answers.root()[2], {}, 5), 5);

    EXPECT_EQ(SafeBeltStateFromText("WithoutSafeBelt"), 2u);
    EXPECT_EQ(SafeBeltStateFromText("withsafebelt"), 0u);
    EXPECT_EQ(StorageFailureTypeFromText("ControllerOrOtherError"), 17u);
    EXPECT_EQ(RaidFailureTypeFromText("RaidDegraded"), 2u);
}

TEST(FaceDbType, IsLeftAloneWhenUnknown) {
    json::Document document;
    document.build() = "old";
    // Types on both sides of the valid range must return false and leave "old" in the document.
    for (const int type : {0, 6, -1}) EXPECT_FALSE(PacketFaceDbType(document.build(), type));
    EXPECT_EQ(document.root().str(), "old");
    std::uint32_t read = 7;
    EXPECT_FALSE(ParseFaceDbType(document.root(), read));
    EXPECT_FALSE(ParseFaceDbType({}, read));
    EXPECT_EQ(read, 7u);

    EXPECT_TRUE(PacketFaceDbType(document.build(), 5));
    EXPECT_EQ(document.root().str(), "PasserbyDB");
    // Reading ignores letter case, although "PasserbyDB" is the spelling written above.
    EXPECT_TRUE(ParseFaceDbType(json::Document::read(R"(["passerbydb"])").root()[0], read));
    EXPECT_EQ(read, 5u);
}

TEST(LogTypes, AreListedOnce) {
    const auto document =
        json::Document::read(R"(["SystemLog", "Config", 5, "System", "RecordLog", "Log", "Account"])");
    std::uint32_t types[10];
    const int all = ParseLogTypeList(document.root(), types);
    // Seven elements give five types, in the order of the list; the number 5 adds none. Only the
    // first all entries of types are set, so the span must stop there.
    EXPECT_THAT(std::span(types, all), ElementsAre(7, 2, 1, 5, 6));
    // Room for four yields three types although five are available, so the result may be shorter
    // than the room and callers must go by the returned count.
    const int some = ParseLogTypeList(document.root(), std::span(types, 4));
    EXPECT_THAT(std::span(types, some), ElementsAre(7, 2, 1));
    EXPECT_EQ(ParseLogTypeList({}, types), 0);
}

} // namespace
