// Rules about junctions, gates and toll gates.

#include "config/rule/rules.h"

#include <devcodec/rule/junction.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(JunctionRules, ComeBackAsTheyWereSent) {
    // A week of seven days with six sections each. The check of [6][5] below looks at the very
    // last one, and its minute 30 comes from the end, 17:30, as the start has 00.
    std::vector<std::string> days(7, listOf(std::vector<std::string>(6, R"("1 08:00:00-17:30:00")")));
    expectRule<TrafficControlRuleInfo>(
        "TrafficControl",
        R"({"DetectLine": [[1, 2], [-3, 4]], "VehicleSizes": ["Light-duty", "Medium"], "PlateTypes": ["Yellow"],
            "PlateNumber": "Even", "TimeSchedule": )" +
            listOf(days) + "}",
        "", [](const auto& body) {
            // Coordinates are signed: -3 must not turn into a large positive number.
            EXPECT_EQ(body.stuDetectLine[1].nx, -3);
            EXPECT_EQ(body.stuTimeSchedule[6][5].endMinute, 30);
            EXPECT_STREQ(body.szVehicleSizes[1], "Medium");
            EXPECT_EQ(body.nPlateTypesNum, 1);
            // "Even" is 1. The sizes of vehicles, checked above, stay text instead.
            EXPECT_EQ(body.emPlateNumber, 1);
            EXPECT_EQ(body.nPtzPresetId, 3);
        });
    // The three lines have coordinates of their own, so that PreLine, MiddleLine and PostLine
    // can't be exchanged unnoticed.
    expectRule<TrafficJunctionRuleInfo>(
        "TrafficJunction",
        R"({"Lane": 1, "Direction": 2, "PreLine": [[1, 2], [3, 4]], "MiddleLine": [[5, 6]], "PostLine": [[7, 8]],
            "FlowLimit": 3, "SpeedLimit": [30, 80], "TriggerMode": ["Line", "Lampe\u00e9"]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.stuPostLine[0].ny, 8);
            // This rule keeps the two limits in the order sent. TrafficGate and TrafficOverSpeed
            // below hold them the other way round, so code can't be shared between them without
            // minding the order.
            EXPECT_THAT(body.nSpeedLimit, ElementsAre(30, 80));
            // In the raw string of the config the escape is plain text for the JSON reader to
            // decode. In this ordinary literal the compiler turns it into the letter, so the two
            // match only if the reader decodes it to the same bytes.
            EXPECT_STREQ(body.szTriggerMode[1], "Lampe\u00e9");
        });
    expectRule<TrafficGateRuleInfo>(
        "TrafficGate",
        R"({"Lane": 1, "Direction": 2, "DetectLine1": [[1, 2]], "DetectLine2": [[3, 4]], "LeftLine": [[5, 6]],
            "RightLine": [[7, 8]], "SpeedWeight": 3, "MetricDistance": 12.5, "SpeedLimit": [30, 80],
            "TriggerMode": ["Lampe\u00e9"]})",
        "", [](const auto& body) {
            const double distance = body.dbMetricDistance;
            EXPECT_EQ(distance, 12.5);
            // The pair is turned round: [30, 80] is held as {80, 30}, and must be turned back when
            // it is written, or the config would not come back as it was sent.
            EXPECT_THAT(body.nSpeedLimit, ElementsAre(80, 30));
            EXPECT_EQ(body.stuRightLine[0].nx, 7);
            EXPECT_STREQ(body.szTriggerMode[0], "Lampe\u00e9");
        });
    expectRule<TrafficTollGateRuleInfo>(
        "TrafficTollGate",
        R"({"LaneNumber": 4000000000, "Direction": ["Reverse", "Obverse"], "DetectLine": [[1, 2]]})", "",
        [](const auto& body) {
            EXPECT_EQ(body.nLaneNumber, 4000000000U);
            // "Reverse" is 2 and "Obverse" is 1, kept in the order sent and not sorted.
            EXPECT_THAT(body.byDirection, ElementsAre(2, 1));
        });
    for (const char* type : {"TrafficRunRedLight", "TrafficPedestrianRunRedLight"})
        expectRule<TrafficRunRedLightRuleInfo>(
            type,
            R"({"LaneNumber": 1, "Direction": 2, "PreLine": [[1, 2]], "MiddleLine": null, "PostLine": [[3, 4]]})",
            "", [](const auto& body) {
                EXPECT_EQ(body.nDirection, 2);
                // A null line is read as a line of no points, and the line after it is still read.
                EXPECT_EQ(body.nMiddleLineNum, 0U);
                EXPECT_EQ(body.stuPostLine[0].nx, 3);
            });
    // Four pairs of limits go through the same exchange of places, each with numbers of its own.
    // For example, [61, 121] for small cars is held as {121, 61}.
    for (const char* type : {"TrafficOverSpeed", "TrafficUnderSpeed"})
        expectRule<TrafficOverSpeedRuleInfo>(
            type,
            R"({"LaneNumber": 1, "MinDuration": 2, "SpeedLimit": [60, 4000000000], "SpeedLimitForSize": true,
                "SmallCarSpeedLimit": [61, 121], "BigCarSpeedLimit": [62, 122], "YellowSpeedLimit": [63, 123],
                "BigCarUnderSpeedMargin": 3, "BigCarOverSpeedMargin": 4, "UnderSpeedMargin": 5,
                "OverSpeedMargin": 6, "SnapMotorcycle": true, "SnapNoPlateMotor": 2})",
            "", [](const auto& body) {
                // The larger limit comes first and needs an unsigned field, since 4000000000 is
                // beyond the signed 32-bit range.
                EXPECT_THAT(body.nSpeedLimit, ElementsAre(4000000000U, 60));
                EXPECT_THAT(body.nSmallCarSpeedLimit, ElementsAre(121, 61));
                EXPECT_THAT(body.nBigCarSpeedLimit, ElementsAre(122, 62));
                EXPECT_THAT(body.nYellowSpeedLimit, ElementsAre(123, 63));
                EXPECT_EQ(body.nBigCarOverSpeedMargin, 4);
                EXPECT_EQ(body.nSnapNoPlateMotor, 2);
            });
    expectRule<TrafficSpeedChangeDetectionRuleInfo>(
        "TrafficSpeedChangeDetection", R"({"LaneNumber": 1, "MinDuration": 2, "SpeedThreshold": 3})", "",
        [](const auto& body) { EXPECT_EQ(body.nSpeedThreshold, 3); });
}

// Where a device says too little, or what the library doesn't know, the fields don't say something else.
TEST(JunctionRules, InventNothing) {
    // Reads a single rule, writes it again from its fields, reads that text once more and returns
    // the one member as text. What comes back is thus what the fields hold, not what the device
    // said, and normal gives the expected text the same form.
    const auto rewritten = [](const std::string& type, const std::string& config, const char* member) {
        RuleBuffer rules = readRules(listOf({rule(type, config)}));
        return devcodec::json::write(devcodec::json::Document::read(fieldsAlone(rules))[member]);
    };
    // A missing number and an unknown one, "Prime" in the next line, both end as null and not as
    // one of the known words.
    EXPECT_EQ(rewritten("TrafficControl", "{}", "PlateNumber"), normal("null"));
    EXPECT_EQ(rewritten("TrafficControl", R"({"PlateNumber": "Prime"})", "PlateNumber"), normal("null"));
    // Case doesn't matter when reading, but the word is written in the library's own spelling:
    // "odd" comes back as "Odd".
    EXPECT_EQ(rewritten("TrafficControl", R"({"PlateNumber": "odd"})", "PlateNumber"), normal(R"("Odd")"));
    // An unknown direction before a known one leaves null, so that "Reverse" stays second. At the
    // end of the list, as in the next check, nothing follows whose place could change, and it is
    // dropped.
    EXPECT_EQ(rewritten("TrafficTollGate", R"({"Direction": ["Upwards", "Reverse"]})", "Direction"),
              normal(R"([null, "Reverse"])"));
    EXPECT_EQ(rewritten("TrafficTollGate", R"({"Direction": ["Reverse", "Upwards"]})", "Direction"),
              normal(R"(["Reverse"])"));
    // One number is not a pair, so neither limit is taken: the result is [0, 0] and not [30, 0] or
    // [0, 30].
    EXPECT_EQ(rewritten("TrafficGate", R"({"SpeedLimit": [30]})", "SpeedLimit"), normal("[0, 0]"));
    // There is room for two limits, so a third number is ignored and the first two stay.
    EXPECT_EQ(rewritten("TrafficJunction", R"({"SpeedLimit": [30, 80, 0]})", "SpeedLimit"),
              normal("[30, 80]"));
    // [3] lacks its second coordinate, so the point is left out and [5, 6] moves up. Filling in a
    // zero would invent a point that the device never sent.
    EXPECT_EQ(rewritten("TrafficJunction", R"({"PreLine": [[1, 2], [3], [5, 6]]})", "PreLine"),
              normal("[[1, 2], [5, 6]]"));
}

} // namespace
