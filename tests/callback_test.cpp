// Data that stand under fixed members of one text, as an application receives them.

#include "protocol/event/events.h"

#include <devcodec/callback.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

constexpr std::uint32_t wasteDumped = 0x247, materialsStay = 0x253;

// Without look, a test sees just the codes and the result.
Delivered receiveData(const std::string& text, const std::function<void(const Delivery&)>& look = {}) {
    return receive(CLIENT_ParseDataByCallback, text, look);
}

// The one structure of a text.
template <class Record>
void expectData(CallbackDataType type, const std::string& text, std::size_t records,
                const std::function<void(const Record*)>& look) {
    const auto delivered = receiveData(text, [&](const Delivery& got) {
        // The size comes first because look reads that many records behind the pointer. A failed
        // ASSERT leaves only this lambda, so the checks of codes and result below still run.
        ASSERT_EQ(got.size, records * sizeof(Record));
        look(static_cast<const Record*>(got.structure));
    });
    // Exactly one code is expected. This also catches a text that delivers nothing, for which look
    // would have had nothing to check.
    EXPECT_THAT(delivered.codes, ElementsAre(type));
    EXPECT_EQ(delivered.result, 1);
}

// Writes a JSON array of equal items: list(3, "0") is "[0, 0, 0]". The first item is written
// before the loop, so items must be at least 1; 0 would give one item as well.
std::string list(int items, const std::string& item) {
    std::string text = "[" + item;
    for (int i = 1; i < items; ++i) text += ", " + item;
    return text + "]";
}

// The text names its members from last to first, so an order taken from the text would fail. The
// rules are expected ahead of the rest, which follow by name: "Event" before "EventList",
// "TrafficFlowStat" before "TrafficFlowStatInfo". "Ptz" and the lower-case "objectlist" deliver
// nothing. The two items of "Event" arrive as two deliveries, while the two of "ObjectList" share
// one.
TEST(DataByCallback, ComesInTheOrderOfItsNames) {
    const std::string text =
        R"({"VideoSynopsisAnalyseRule": {}, "VideoStatSummary": {}, "VideoAnalyseRule": [{}],
        "TrafficFlowStatInfo": [{}], "TrafficFlowStat": {}, "Ptz": {}, "objectlist": [{}], "ObjectList": [{}, {}], "EventList": [)" +
        event("WasteDumped", "{}") + R"(], "Event": [)" + event("MaterialsStay", "{}") + "," +
        event("MaterialsStay", "{}") + "]}";
    const auto delivered = receiveData(text);
    EXPECT_EQ(delivered.result, 1);
    EXPECT_THAT(delivered.codes, ElementsAre(CALLBACK_DATA_RULES, materialsStay, materialsStay, wasteDumped,
                                             CALLBACK_DATA_OBJECTS, CALLBACK_DATA_TRAFFIC_FLOW_SETTINGS,
                                             CALLBACK_DATA_TRAFFIC_FLOW, CALLBACK_DATA_STATISTICS,
                                             CALLBACK_DATA_SYNOPSIS_RULE));
}

TEST(DataByCallback, HoldsWhatTheDeviceSent) {
    expectData<NET_VIDEOSTAT_SUMMARY>(
        CALLBACK_DATA_STATISTICS,
        R"({"VideoStatSummary": {"Channel": 2, "RuleName": "Gate", "EnteredSubtotal": {"Total": 10}}})", 1,
        [](const auto* summary) {
            EXPECT_EQ(summary->dwSize, sizeof *summary);
            EXPECT_EQ(summary->nChannel, 2);
            EXPECT_STREQ(summary->szRuleName, "Gate");
            EXPECT_EQ(summary->stuEnteredSubtotal.nTotal, 10);
        });
    expectData<KZ_MSG_OBJECT>(
        CALLBACK_DATA_OBJECTS,
        R"({"ObjectList": [{"ObjectID": 1}, null, {"ObjectID": 3, "Image": {"FilePath": "/a.jpg"}}]})", 3,
        [](const auto* objects) {
            EXPECT_EQ(objects[0].nObjectID, 1);
            // The null between the objects keeps its place, so the third object is still at index
            // 2. Its record isn't merely zeros: the color has a value although none was sent.
            EXPECT_EQ(objects[1].rgbaMainColor, 0xFEFEFC00U);
            EXPECT_EQ(objects[2].nObjectID, 3);
            EXPECT_STREQ(objects[2].stPicInfo.pszFilePath, "/a.jpg");
        });
    expectData<TrafficFlowStatInfo>(CALLBACK_DATA_TRAFFIC_FLOW,
                                    R"({"TrafficFlowStatInfo": [{"Lane": 1, "Rank": "Trunk"}, {"Lane": 2}]})",
                                    2, [](const auto* lanes) {
                                        // A rank is sent as a word and arrives as a number, here
                                        // "Trunk" as 2.
                                        EXPECT_EQ(lanes[0].emRank, 2);
                                        EXPECT_EQ(lanes[1].stuFlowRecord.nLane, 2);
                                    });
    expectData<TrafficFlowStatConfig>(CALLBACK_DATA_TRAFFIC_FLOW_SETTINGS,
                                      R"({"TrafficFlowStat": {"Period": 5, "Config": )" +
                                          list(10, R"({"StatName": "Lane"})") + "}}",
                                      1, [](const auto* config) {
                                          EXPECT_EQ(config->nPeriod, 5);
                                          // Ten items are split: the structure itself takes the
                                          // first eight, and the other two lie behind
                                          // pstuExConfig. So stuConfig[7] is the eighth item and
                                          // pstuExConfig[1] the tenth.
                                          EXPECT_EQ(config->nConfigNum, 8);
                                          EXPECT_EQ(config->nExConfigNum, 2U);
                                          EXPECT_STREQ(config->stuConfig[7].szStatName, "Lane");
                                          EXPECT_STREQ(config->pstuExConfig[1].szStatName, "Lane");
                                      });
    // A null here still delivers one structure, with no items and no extra array.
    // "VideoStatSummary" differs: its null delivers nothing, as the table of the last test shows.
    expectData<TrafficFlowStatConfig>(CALLBACK_DATA_TRAFFIC_FLOW_SETTINGS, R"({"TrafficFlowStat": null})", 1,
                                      [](const auto* config) {
                                          EXPECT_EQ(config->nConfigNum, 0);
                                          EXPECT_EQ(config->pstuExConfig, nullptr);
                                      });
}

TEST(DataByCallback, HoldsRulesInOneBuffer) {
    const std::string stay = R"({"Type": "StayDetection", "Id": 7, "Class": "Normal"})";
    expectData<RuleListBuffer>(
        CALLBACK_DATA_RULES, R"({"VideoAnalyseRule": [)" + stay + R"(, {"Type": "Juggling"}, )" + stay + "]}",
        1, [](const auto* rules) {
            // Three rules are sent, but "Juggling" is left out and not counted. The count must
            // hold before the buffer is read as a rule, hence ASSERT.
            ASSERT_EQ(rules->nRuleCount, 2);
            const auto* rule = static_cast<const CFG_RULE_INFO*>(rules->pRuleBuf);
            EXPECT_EQ(rule->dwRuleType, 6U);
            EXPECT_EQ(rule->stuIdentity.nRuleId, 7);
            // A rule takes up its CFG_RULE_INFO and nBodyLen bytes. Both rules come from the same
            // text, so twice the length of the first is the least that the buffer must have.
            EXPECT_GE(rules->nRuleLen, 2 * (rule->nBodyLen + static_cast<std::int32_t>(sizeof *rule)));
        });
    // An empty list is delivered too, as a structure with count 0 and no buffer, yet the call
    // gives 0. That is why this case doesn't go through expectData, which insists on 1.
    const auto none = receiveData(R"({"VideoAnalyseRule": []})", [](const Delivery& got) {
        ASSERT_EQ(got.size, sizeof(RuleListBuffer));
        const auto& rules = *static_cast<const RuleListBuffer*>(got.structure);
        EXPECT_EQ(rules.nRuleCount, 0);
        EXPECT_EQ(rules.pRuleBuf, nullptr);
    });
    EXPECT_THAT(none.codes, ElementsAre(CALLBACK_DATA_RULES));
    EXPECT_EQ(none.result, 0);
}

TEST(DataByCallback, HoldsTheDetailsOfSynopsisRulesAsText) {
    expectData<VideoSynopsisRule>(CALLBACK_DATA_SYNOPSIS_RULE, R"({"VideoSynopsisAnalyseRule": {"Density": 7,
        "DetailRule": [{"Name": "Gate"}]}})",
                                  1, [](const auto* rule) {
                                      EXPECT_EQ(rule->dwSize, sizeof *rule);
                                      EXPECT_EQ(rule->byDensity, 7);
                                      // The array sent as "DetailRule" comes back as text, wrapped
                                      // in "params" and "table". Both sides pass through normal
                                      // before they are compared.
                                      EXPECT_EQ(normal(rule->szDetailRule),
                                                normal(R"({"params": {"table": [{"Name": "Gate"}]}})"));
                                  });
}

TEST(DataByCallback, TellsWhetherTheLastMemberWasRead) {
    // The items are mere zeros, so the text stays small, at 4800 characters for the list. It is
    // their number that asks for too much memory.
    const std::string tooMany = R"("TrafficFlowStat": {"Config": )" + list(1600, "0") + "}"; // over 1 GiB
    struct Case {
        std::string text;
        std::int32_t result;
        std::vector<std::uint32_t> codes;
    };
    // The result and the deliveries are separate matters. An empty "ObjectList" gives 1 and
    // delivers nothing, while an empty "TrafficFlowStatInfo" gives 1 and delivers a structure. In
    // the last three cases the oversized member fails: alone it gives 0, with "VideoStatSummary"
    // read after it the result is 1 again, and with "ObjectList" read before it the result is 0
    // although the objects were delivered.
    const Case cases[] = {
        {"", 0, {}},
        {"{", 0, {}},
        {"[{}]", 0, {}},
        {R"({"Ptz": 1, "event": []})", 0, {}},
        {R"({"Event": []})", 1, {}},
        {R"({"ObjectList": []})", 1, {}},
        {R"({"ObjectList": {"ObjectID": 1}})", 1, {}},
        {R"({"TrafficFlowStatInfo": {}})", 1, {}},
        {R"({"TrafficFlowStatInfo": []})", 1, {CALLBACK_DATA_TRAFFIC_FLOW}},
        {R"({"VideoStatSummary": null})", 1, {}},
        {"{" + tooMany + "}", 0, {}},
        {"{" + tooMany + R"(, "VideoStatSummary": {}})", 1, {CALLBACK_DATA_STATISTICS}},
        {R"({"ObjectList": [{}], )" + tooMany + "}", 0, {CALLBACK_DATA_OBJECTS}},
    };
    for (const Case& c : cases) {
        const auto delivered = receiveData(c.text);
        // The message shows just the start of the text, since the oversized cases run to thousands
        // of characters.
        EXPECT_EQ(delivered.result, c.result) << c.text.substr(0, 80);
        EXPECT_EQ(delivered.codes, c.codes) << c.text.substr(0, 80);
    }
}

} // namespace
