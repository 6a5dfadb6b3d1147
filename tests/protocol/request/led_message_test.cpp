#include "protocol/request/led_message.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(LedMessage, ContentAndSchedulesGoBothWays) {
    expectKept<LedContent>(ledContent, R"({"content": {"Cmd": 1, "MsgId": 2, "Effect": 3, "Speed": 4,
                                                       "Duration": 5, "Text": "Full"}})");

    json::Document sent;
    PacketLedSchedule(sent.build(), {3, {{}, {1, 8, 0, 0, 12, 30, 0}, {}, {1, 13, 0, 0, 17, 0, 0}}});
    EXPECT_EQ(json::write(sent.root()), normal(R"({"index": 3, "TimeSection": [
        "1 08:00:00-12:30:00", "1 13:00:00-17:00:00"]})"));
    json::Document never;
    PacketLedSchedule(never.build(), {3, {{}}});
    EXPECT_EQ(json::write(never.root()), normal(R"({"index": 3})"));

    std::vector<TimeSection> sections;
    EXPECT_FALSE(ParseLedSections(json::Value(), sections));
    const auto parse = [&](const char* text) {
        return ParseLedSections(json::Document::read(text).root(), sections);
    };
    EXPECT_TRUE(parse(R"({"timeSection": ["1 08:00:00-12:30:00"]})"));
    EXPECT_FALSE(parse(R"({"timeSection": ["1 08:00:00-12:30:00", "0 00:00:00-00:00:00", "never"]})"));
    ASSERT_EQ(sections.size(), 2u);
    EXPECT_EQ(sections[0].endMinute, 30);

    for (const auto& [action, text] :
         {std::pair(0, "{}"), {1, R"({"action": 0})"}, {9, R"({"action": 255})"}, {10, "{}"}}) {
        json::Document params;
        params.build().makeObject();
        PacketLedAction(params.build(), action);
        EXPECT_EQ(json::write(params.root()), normal(text));
    }
}

} // namespace
