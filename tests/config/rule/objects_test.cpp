// Rules that watch objects in a region.

#include "config/rule/rules.h"

#include <devcodec/rule/objects.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Members shared by the rules below, with the outer brace left open so that each test can append
// its own and close it. The numbers nearly all differ, so a value that lands in its neighbour's
// field shows up. "AreaCalibrateBoxs" is sent empty beside two filled lists.
const std::string object = R"({"MinDuration": 1, "ReportInterval": 2, "Sensitivity": 3,
    "DetectRegion": [[4, 5], [6, 7]], "SizeFilter": {"Type": "ByWidth", "MeasureMode": "Metric", "BySize": true,
    "MinSize": [1, 2], "MaxSize": [3, 4], "NearMinSize": [5, 6], "NearMaxSize": [7, 8], "FarMinSize": [9, 10],
    "FarMaxSize": [11, 12], "CalibrateBoxs": [{"CenterPoint": [13, 14], "Ratio": 1.5}],
    "ByArea": true, "MinArea": 2.5, "MaxArea": 3.5, "MinAreaSize": [15, 16], "MaxAreaSize": [17, 18],
    "AreaCalibrateBoxs": [], "ByRatio": false, "MinRatio": 4.5, "MaxRatio": 5.5, "MinRatioSize": [19, 20],
    "MaxRatioSize": [21, 22], "RatioCalibrateBoxs": [{"CenterPoint": [23, 24], "Ratio": 0.5}]})";
// Still without its closing brace; whatever is appended must start with a comma and end with one.
const std::string recognised = object + R"(, "DetectMode": 8, "AlgId": 9, "AlgName": "Bags", "AlarmId": 10)";

TEST(ObjectRules, ComeBackAsTheyWereSent) {
    // Both types are read into the same body, so one check serves them.
    for (const char* type : {"ObjectAppearDetection", "ObjectDisappearDetection"})
        expectRule<ObjectAppearDetectionRuleInfo>(
            type,
            recognised + R"(, "FilterObjectList": ["NonMotor", "Human"], "MovingTargetFilterEnable": true})",
            "", [](const auto& body) {
                // Each check picks a value that sits behind others: 7 is the second half of the
                // second point, 11 the first half of "FarMaxSize", 24 the second half of a centre.
                EXPECT_EQ(body.stuDetectRegion[1].ny, 7U);
                EXPECT_EQ(body.emFilterObjectList[0], 3);
                const ObjectSizeFilter& size = body.stuSizeFilter;
                EXPECT_EQ(size.emType, 3);
                EXPECT_EQ(size.stuFarMaxSize.nx, 11U);
                EXPECT_EQ(size.stuRatioCalibrateBoxs[0].stuCenterPoint.ny, 24U);
                const double ratio = size.dbMaxRatio;
                EXPECT_EQ(ratio, 5.5);
            });
    // The second group has neither an ID nor a name, and a negative similarity; it has to come
    // back like the full one before it.
    expectRule<ObjectStateDetectionRuleInfo>(
        "ObjectStateDetection",
        recognised +
            R"(, "LinkGroup": [{"GroupID": "7", "GroupName": "Open", "Enable": true, "Similarity": 80},
                                        {"Enable": false, "Similarity": -1}]})",
        "", [](const auto& body) { EXPECT_STREQ(body.stuLinkGroup[0].szGroupName, "Open"); });
}

// These go through readRules and are checked field by field; nothing is written back here.
TEST(ObjectRules, AreOnlyReadForWhatIsPutDownOrTakenAway) {
    for (const char* type : {"ObjectRemoval", "ObjectPlacement"}) {
        RuleBuffer rules = readRules(listOf({rule(type, object + R"(, "ObjTypes": ["Bag", "Public"],
                "SubObjTypes": {"Bag": ["Suitcase", "Handbag"], "Public": "Bench", "Transport": ["Trolley"]}})")}));
        const auto& body = rules.body<ObjectRemovalRuleInfo>();
        EXPECT_EQ(body.nDetectRegionNum, 2U);
        // The switch isn't a member of its own in the text: it says that "SizeFilter" was sent.
        EXPECT_EQ(body.bSizeFilter, 1);
        EXPECT_STREQ(body.szObjTypes[1], "Public");
        EXPECT_STREQ(body.szBag[1], "Handbag");
        EXPECT_STREQ(body.szTransport[0], "Trolley");
        // "Public" is sent as a single text and not as a list, so nothing is counted for it, while
        // the lists beside it are read.
        EXPECT_EQ(body.nPublicNum, 0U);
    }
}

} // namespace
