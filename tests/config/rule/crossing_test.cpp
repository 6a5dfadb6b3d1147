// Rules about what crosses a line, a fence or the border of a region.

#include "config/rule/rules.h"

#include <devcodec/rule/crossing.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Members for an object that the user opens and closes. It has both whole limits such as 20.0 and
// fractions such as 0.1, and a null list of boxes beside filled ones, so that these forms are
// tried together.
const std::string sizeLimits = R"("SizeFilter": {"MeasureMode": "Metric", "Type": "ByArea",
    "MinSize": [10.5, 20.0], "MaxSize": [100.0, 200.0],
    "CalibrateBoxs": [{"CenterPoint": [4096, 4097], "Ratio": 1.25}],
    "AreaCalibrateBoxs": [{"CenterPoint": [1, 2], "Ratio": 2.5}, {"CenterPoint": [3, 4], "Ratio": 3.5}],
    "RatioCalibrateBoxs": null, "BySize": true,
    "ByArea": true, "MinArea": 50.5, "MaxArea": 60.0, "MinAreaSize": [1.0, 2.0], "MaxAreaSize": [3.0, 4.0],
    "ByRatio": false, "MinRatio": 0.1, "MaxRatio": 0.9, "MinRatioSize": [5.0, 6.0], "MaxRatioSize": [7.0, 8.0]})";

// What lines and regions have in common.
const std::string crossing = sizeLimits + R"(, "TrackDuration": 20, "VehicleType": ["Bus", "Escort"],
    "FeatureEnable": true, "ObjectFilter": {"Type": ["Vehicle", "Human"]}, "Sensitivity": 5,
    "AbsoluteTime": [{"StartTime": "2026-01-02 03:04:05", "StopTime": "2027-01-02 03:04:05", "Enable": true}])";

// These members stand beside the config in the rule. The remote linkage has a schedule of its own,
// apart from the one in EventHandler.
const std::string around = R"("TrackEnable": true, "RemoteEventHandler": {"RecordEnable": false,
    "AlarmOutEnable": true, "AlarmOutChannels": [2], "TimeSection": )" +
                           ruleSchedule() + "}";

// Serves the line and the region rule, as a generic lambda: both bodies must keep these field
// names. The preset, the object types and the event handler are in neither crossing nor around, so
// expectRule has to supply them.
const auto expectCrossing = [](const auto& body) {
    EXPECT_EQ(body.bTrackEnable, 1);
    EXPECT_EQ(body.nPtzPresetId, 3);
    EXPECT_STREQ(body.szObjectTypes[1], "Vehicle");
    EXPECT_EQ(body.stuEventHandler.dwRecordChannels[1], 2U);
    EXPECT_EQ(body.stuTimeSection[6][9].beginHour, 9);
    EXPECT_EQ(body.stuRemoteEventHandler.bAlarmOutEnable, 1);
    EXPECT_EQ(body.stuRemoteTimeSection[6][9].beginSecond, 6);
    EXPECT_EQ(body.bSizeFilter, 1);
    EXPECT_EQ(body.nVehicleTypeNum, 2U);
    // Words become numbers: "Escort", the second vehicle type, is 57. In the object filter below,
    // "Vehicle" is 2.
    EXPECT_EQ(body.emVehicleType[1], 57);
    EXPECT_EQ(body.emObjectFilterTypes[0], 2U);
    // The stop time is sent as one string, "2027-01-02 03:04:05", and held in separate parts.
    EXPECT_EQ(body.stuAbsoluteTime[0].stuStopTime.year, 2027U);
};

TEST(CrossingRules, ComeBackAsTheyWereSent) {
    // "RightToLeft" becomes 1 and "BottomRightVertex" 9. The third point has an x of -1, which
    // must keep its sign, as must the correlation time of -4.
    expectRule<CrossLineDetectionRuleInfo>(
        "CrossLineDetection",
        "{" + crossing + R"(, "Direction": "RightToLeft", "DetectLine": [[0, 8191], [100, 200], [-1, 5]],
            "TriggerPosition": ["ForeGround", "BottomRightVertex"], "CorrelationTime": -4})",
        around, [](const auto& body) {
            expectCrossing(body);
            EXPECT_EQ(body.emDirection, 1);
            EXPECT_EQ(body.nDetectLineNum, 3U);
            EXPECT_EQ(body.stuDetectLine[2].nx, -1);
            EXPECT_EQ(body.byTriggerPosition[1], 9);
            EXPECT_EQ(body.nCorrelationTime, -4);
        });
    expectRule<CrossRegionDetectionRuleInfo>(
        "CrossRegionDetection",
        "{" + crossing + R"(, "Direction": "Both", "DetectRegion": [[0, 0], [0, 10], [10, 0]],
            "Action": ["Cross", "Appear"], "MinTargets": 1, "MaxTargets": 2, "MinDuration": 3,
            "ReportInterval": 4, "AlarmType": "Shield"})",
        around, [](const auto& body) {
            expectCrossing(body);
            EXPECT_EQ(body.emDirection, 2);
            // "Cross" is 3 and "Appear" is 0, so the second entry looks like the unused ones
            // behind it. The count of actions is what tells them apart.
            EXPECT_THAT(body.byAction, ElementsAre(3, 0, 0, 0));
            EXPECT_EQ(body.nReportInterval, 4);
            EXPECT_EQ(body.emAlarmType, 3);
        });
    // The fence rule takes the size limits without the rest of crossing, and TrackEnable is sent
    // as false. It has two lines, each with its own points; the lower one has just one.
    expectRule<CrossFenceDetectionRuleInfo>(
        "CrossFenceDetection",
        "{" + sizeLimits + R"(, "Direction": "LeftToRight", "UpstairsLine": [[1, 2], [3, 4]],
            "DownstairsLine": [[5, 6]], "TriggerPosition": ["Center"], "TrackDuration": 20})",
        R"("TrackEnable": false)", [](const auto& body) {
            EXPECT_EQ(body.stuDownstairsLine[0].ny, 6);
            EXPECT_EQ(body.stuSizeFilter.byMeasureMode, 1);
            EXPECT_EQ(body.stuSizeFilter.stuAreaCalibrateBoxs[1].fRatio, 3.5F);
            // EXPECT_EQ takes its arguments by reference, so it gets a local copy here and not the
            // member itself. The comparison is exact: 0.1 that had passed through a float would be
            // about 0.1000000015 and would differ.
            const double ratio = body.stuSizeFilter.dbMinRatio;
            EXPECT_EQ(ratio, 0.1);
        });
}

TEST(CrossingRules, WatchSpilledLoadsAndRadarTargets) {
    const std::string size =
        R"("SizeFilter": {"BySize": true, "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
                                               "RatioCalibrateBoxs": null})";
    // The object is left open, so that each rule below can add its own members and the closing
    // brace.
    const std::string line = "{" + size + R"(, "DetectLine": [[1, 2], [3, 4]])";
    const std::string radar = R"("ObjectFilter": {"Type": ["Vehicle", "Human"], "MoveSpeedFilter":
                                 {"Enable": true, "SpeedLimitType": "SpeedAbove", "SpeedValue": 30}})";
    expectRules({
        {"ClimbDetection", line + R"(, "MinDuration": 4000000000})"},
        {"SpilledMaterialDetection", line + R"(, "Direction": "Both"})"},
        {"SpilledMaterialDetection", line + "}"}, // without a direction
        {"RadarLineDetection", line + "," + radar + R"(, "Direction": "RightToLeft"})"},
    });
    // The numbers of words depend on the rule. "Leave" is 2 here but 1 for CrossRegionDetection,
    // and "Cross" is 4 here but 3 there, so the tables of the two rules can't be exchanged.
    expectRule<RadarRegionDetectionRuleInfo>(
        "RadarRegionDetection",
        "{" + size + "," + radar +
            R"(, "DetectRegion": [[1, 2]], "Direction": "Leave", "AlarmType": "Warning",
            "Action": ["Cross", "Appear"]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.emDirection, 2);
            EXPECT_EQ(body.emAction[0], 4);
            EXPECT_EQ(body.stuObjectFilter.emType[0], 2);
            EXPECT_EQ(body.stuObjectFilter.stuMoveSpeedFilter.nSpeedValue, 30);
        });
}

// A body without anything, as applications make them.
TEST(CrossingRules, AreWrittenFromAnEmptyBody) {
    // The buffer needs room for the rule's header and its body together. The type and the body's
    // length in the header must match the struct used below, as they tell the writer what the body
    // is.
    RuleBuffer rules(sizeof(CFG_RULE_INFO) + sizeof(CrossLineDetectionRuleInfo));
    rules.list.nRuleCount = 1;
    rules.header().dwRuleType = 2;
    rules.header().nBodyLen = sizeof(CrossLineDetectionRuleInfo);
    // Packs the list anew at each call and takes the config of the first rule.
    const auto config = [&] {
        const auto text = devcodec::json::Document::read(pack("VideoAnalyseRule", &rules.list));
        return devcodec::json::write(text.root()[0]["Config"]);
    };
    // What zeros turn into: direction 0 is a real one, "LeftToRight", while the size filter and
    // trigger positions become null and the absolute times an empty list. DetectLine and
    // VehicleType don't appear at all when their counts are 0.
    EXPECT_EQ(config(), normal(R"({"AbsoluteTime": [], "CorrelationTime": 0, "Direction": "LeftToRight",
        "FeatureEnable": false, "Sensitivity": 0, "SizeFilter": null, "TrackDuration": 0,
        "TriggerPosition": null})"));

    auto& body = rules.body<CrossLineDetectionRuleInfo>();
    body.emDirection = 3; // no such direction
    // A count far beyond the array. Writing stops at the 20 points that the field holds, so that
    // nothing behind it is read.
    body.nDetectLineNum = 0xFFFFFFFF;
    // Just the middle one is set. The zeros around it are written as "Center", and 99, which has
    // no word, as null, so the three places are kept.
    body.nTriggerPositionNum = 3;
    body.byTriggerPosition[1] = 99;
    // Here 3 is "Bus", while both the untouched 0 and the unknown 99 become empty strings. Unknown
    // trigger positions turn into null instead.
    body.nVehicleTypeNum = 3;
    body.emVehicleType[0] = 3;
    body.emVehicleType[2] = 99;
    body.bSizeFilter = 1;
    // With this flag sizes are written as whole numbers: 12.9 loses its fraction and becomes 12,
    // and -1 becomes 4294967295, its unsigned 32-bit form.
    body.stuSizeFilter.bWholeNumbers = 1;
    // Marks the smallest size as present. The limits whose flags stay 0 are left out of the
    // written filter.
    body.stuSizeFilter.abMinSize = 1;
    body.stuSizeFilter.fMinSize[0] = 12.9F;
    body.stuSizeFilter.fMinSize[1] = -1;
    // A negative count of boxes gives null, as a count of 0 does for the other two lists.
    body.stuSizeFilter.nCalibrateBoxNum = -1;
    // Turns the schedule of EventHandler into null. The remote linkage isn't touched by it and
    // still gets an array.
    body.bNoTimeSection = 1;
    const auto text = devcodec::json::Document::read(pack("VideoAnalyseRule", &rules.list));
    const auto written = text.root()[0];
    EXPECT_TRUE(written["Config"]["Direction"].isNull());
    EXPECT_EQ(written["Config"]["DetectLine"].size(), 20);
    EXPECT_EQ(devcodec::json::write(written["Config"]["TriggerPosition"]),
              normal(R"(["Center", null, "Center"])"));
    EXPECT_EQ(devcodec::json::write(written["Config"]["VehicleType"]), normal(R"(["Bus", "", ""])"));
    EXPECT_EQ(devcodec::json::write(written["Config"]["SizeFilter"]),
              normal(R"({"MinSize": [12, 4294967295], "AreaCalibrateBoxs": null, "CalibrateBoxs": null,
                         "RatioCalibrateBoxs": null})"));
    EXPECT_TRUE(written["EventHandler"]["TimeSection"].isNull());
    EXPECT_TRUE(written["RemoteEventHandler"]["TimeSection"].isArray());
}

// A week of empty sections would never let the rule fire.
TEST(CrossingRules, KeepALinkageWithoutASchedule) {
    for (const char* type : {"CrossLineDetection", "CrossRegionDetection"}) {
        // Reads a rule and writes it again, then returns how many days each schedule has:
        // EventHandler first, RemoteEventHandler second. A null schedule counts as 0 and a full
        // week as 7.
        const auto written = [&](const std::string& linkages) {
            RuleBuffer rules = readRules(R"([{"Type": ")" + std::string(type) + "\", " + linkages + "}]");
            const auto text = devcodec::json::Document::read(pack("VideoAnalyseRule", &rules.list));
            return std::pair(text.root()[0]["EventHandler"]["TimeSection"].size(),
                             text.root()[0]["RemoteEventHandler"]["TimeSection"].size());
        };
        const std::string none = R"({"RecordEnable": true, "TimeSection": null})";
        const std::string week = R"({"TimeSection": )" + ruleSchedule() + "}";
        // Each linkage must remember by itself that it had no schedule. Trying both orders shows
        // that a null in one neither clears the week of the other nor is filled from it.
        EXPECT_EQ(written(R"("EventHandler": )" + none + R"(, "RemoteEventHandler": )" + week),
                  std::pair(0, 7));
        EXPECT_EQ(written(R"("EventHandler": )" + week + R"(, "RemoteEventHandler": )" + none),
                  std::pair(7, 0));
    }
}

// Lists that are longer than their fields, and items that are nothing.
TEST(CrossingRules, KeepWhatFitsOfADevicesLists) {
    // The limit applies to items before the unusable ones are dropped: of the first 20, null and
    // [5] fall away and 18 remain. The first point kept is therefore [1, 2].
    std::vector<std::string> points(30, "[3, 4]");
    points[0] = "null";
    points[1] = "[5]";
    points[2] = "[1, 2]";
    // The field has room for four actions, so the first four items are looked at. Null and "Fly"
    // are dropped, "cross" gives 3 and "Inside" 2. "Appear" is fifth and isn't reached; as it is
    // 0, the array would look the same with it, and the count of 2 is what proves it.
    const std::string config = R"({"Direction": "LEAVE", "Action": [null, "cross", "Fly", "Inside", "Appear"],
        "SizeFilter": {"MinSize": [10], "MinArea": 5, "MeasureMode": "metric", "Type": "ByWeight",
            "CalibrateBoxs": [null, {"CenterPoint": [1, 2, 3], "Ratio": 2}, {"CenterPoint": [4]}, null]},
        "DetectRegion": )" + listOf(points) +
                               "}";
    RuleBuffer rules = readRules(listOf({rule("CrossRegionDetection", config)}));
    const auto& body = rules.body<CrossRegionDetectionRuleInfo>();
    EXPECT_EQ(body.nDetectRegionNum, 18U); // of the first 20 items
    EXPECT_EQ(body.stuDetectRegion[0].ny, 2);
    EXPECT_EQ(body.emDirection, 1);
    EXPECT_EQ(body.nActionNum, 2U);
    EXPECT_THAT(body.byAction, ElementsAre(3, 2, 0, 0));
    EXPECT_EQ(body.stuSizeFilter.byMeasureMode, 1);
    // The flag says that a Type was sent, even though "ByWeight" is unknown and leaves the value
    // at 0.
    EXPECT_EQ(body.stuSizeFilter.abType, 1);
    EXPECT_EQ(body.stuSizeFilter.byType, 0);
    // A size with one number instead of two is marked as present, but its 10 isn't taken.
    EXPECT_EQ(body.stuSizeFilter.abMinSize, 1);
    EXPECT_EQ(body.stuSizeFilter.fMinSize[0], 0);
    EXPECT_EQ(body.stuSizeFilter.abMinArea, 0);
    // Null boxes are dropped, while boxes with an odd center are kept. Of [1, 2, 3] the first two
    // numbers count, and [4] is too short to give a point, so its x stays 0.
    EXPECT_EQ(body.stuSizeFilter.nCalibrateBoxNum, 2);
    EXPECT_EQ(body.stuSizeFilter.stuCalibrateBoxs[0].stuCenterPoint.ny, 2);
    EXPECT_EQ(body.stuSizeFilter.stuCalibrateBoxs[1].stuCenterPoint.nx, 0);
}

} // namespace
