// Rules about people and objects that move, stay or are left behind in a region.

#include "config/rule/rules.h"

#include <devcodec/rule/movement.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Another object without its closing brace. BySize is false here, which sets apart a filter that
// says "no" from one that says nothing.
const std::string shared = R"({"DetectRegion": [[0, 0], [0, 8191], [8191, 8191]],
    "TriggerPosition": ["BottomCenter"], "SizeFilter": {"BySize": false, "CalibrateBoxs": null,
    "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null})";

TEST(MovementRules, ComeBackAsTheyWereSent) {
    // These checks hold for what the shared text and the helpers supply, so they fit only rules
    // whose config starts with that text.
    const auto expectShared = [](const auto& body) {
        EXPECT_EQ(body.nPtzPresetId, 3);
        EXPECT_EQ(body.stuTimeSection[6][9].endHour, 19);
        EXPECT_EQ(body.nDetectRegionNum, 3);
        EXPECT_EQ(body.stuDetectRegion[1].ny, 8191);
        // "BottomCenter" is held as 4.
        EXPECT_EQ(body.byTriggerPosition[0], 4);
        // BySize was sent as false, yet this flag is 1: it records that the member was present,
        // not its value.
        EXPECT_EQ(body.stuSizeFilter.abBySize, 1);
    };
    // "TrackEnable" is passed beside the config, and still it is the body's own bTrackEnable that
    // must be set.
    expectRule<MoveDetectionRuleInfo>(
        "MoveDetection",
        shared + R"(, "Sensitivity": 200, "MinDuration": 1, "TriggerSpeed": 2, "TrackDuration": 3,
            "DetectType": ["AbruptSlowdown", "FastMove"]})",
        R"("TrackEnable": true)", [&](const auto& body) {
            expectShared(body);
            EXPECT_EQ(body.bTrackEnable, 1);
            EXPECT_EQ(body.nSensitivity, 200);
            EXPECT_EQ(body.nTriggerSpeed, 2);
            // "AbruptSlowdown" is 2 and "FastMove" is 0, the same as the two unused places after
            // it. Code that reads this list needs its count and can't stop at the first zero.
            EXPECT_THAT(body.byDetectType, ElementsAre(2, 0, 0, 0));
        });
    expectRule<RunDetectionRuleInfo>(
        "RunDetection",
        shared + R"(, "Sensitivity": 9, "MinDuration": 1, "TriggerSpeed": 2, "DetectType": ["FastRun"]})",
        R"("TrackEnable": true)", [&](const auto& body) {
            expectShared(body);
            EXPECT_EQ(body.nMinDuration, 1);
            // The count must be 1 and not 0, since the value of a listed kind may itself be zero.
            EXPECT_EQ(body.nDetectTypeNum, 1U);
        });
    expectRule<RetrogradeDetectionRuleInfo>("RetrogradeDetection",
                                            shared + R"(, "Sensitivity": 9, "Direction": [[1, 2], [3, 4]]})",
                                            "", [&](const auto& body) {
                                                expectShared(body);
                                                EXPECT_EQ(body.stuDirection[1].nx, 3);
                                            });
    // Both types share a struct in which ReportInterval is signed, hence the -5. LeftDetection
    // below has a member of the same name that is unsigned.
    for (const char* type : {"StayDetection", "WanderDetection"})
        expectRule<StayDetectionRuleInfo>(
            type,
            shared +
                R"(, "MinDuration": 1, "TriggerTargetsNumber": 2, "ReportInterval": -5, "TrackDuration": 4})",
            R"("TrackEnable": false)", [&](const auto& body) {
                expectShared(body);
                EXPECT_EQ(body.nTriggerTargetsNumber, 2);
                EXPECT_EQ(body.nReportInterval, -5);
            });
    // Three types, each with tracking off and on, make six runs. Trying false as well shows that
    // it is written as false and not left out.
    for (const char* type : {"LeftDetection", "TakenAwayDetection", "ParkingDetection"})
        for (const char* track : {R"("TrackEnable": false)", R"("TrackEnable": true)"})
            expectRule<LeftDetectionRuleInfo>(
                type, shared + R"(, "MinDuration": 1, "ReportInterval": 4000000000, "TrackDuration": 4})",
                track, [&](const auto& body) {
                    expectShared(body);
                    // 4000000000 would turn negative in the signed field that the stay rules use.
                    EXPECT_EQ(body.nReportInterval, 4000000000U);
                });
    // A rule without any config must be written with null in its place, not with an empty object
    // or made-up members.
    RuleBuffer withoutConfig = readRules(listOf({rule("KuTrack")}));
    EXPECT_EQ(fieldsAlone(withoutConfig), normal("null"));
    // Both rules run without a size filter and with one, as the member is optional. The text
    // begins with its own comma, so the empty one leaves the config valid. It is made a
    // std::string below because two char pointers can't be joined with +.
    for (const char* filter : {"", R"(, "SizeFilter": {"BySize": true, "CalibrateBoxs": null,
             "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null})"})
        expectRules({
            {"ArticleDetection", R"({"DetectRegion": [[1, 2]], "Action": ["TakenAway", ""],
                "TriggerPosition": null, "MinDuration": 3, "TrackDuration": 4, "ReportInterval": 4000000000,
                "Sensitivity": -5)" + std::string(filter) +
                                     "}"},
            {"AnythingDetect", R"({"Sensitivity": -5, "snapObjRectEnable": 1)" + std::string(filter) + "}"},
        });
}

} // namespace
