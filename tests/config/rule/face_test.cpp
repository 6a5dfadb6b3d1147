// Rules that find faces and people, tell what they look like, and compare them with known ones.

#include "config/rule/rules.h"

#include <devcodec/rule/face.h>

using namespace devcodec::test;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

namespace {

// Unlike the region texts of other tests, this is a bare member without an opening brace. The
// tests here join such pieces with commas and add both braces themselves.
const std::string region = R"("DetectRegion": [[1, 2], [3, 4]])";
const std::string size = R"("SizeFilter": {"BySize": true, "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
                                           "RatioCalibrateBoxs": null})";
const std::string beauty = R"("FaceBeautification": {"Enable": true, "BeautyLevel": 1, "ModelType": 2,
    "EeLevel": 3, "BlackEdge": 4, "WhiteEdge": 5, "Brightness": 6, "Saturation": 7})";

// A linkage as it is written, whose week has six sections a day.
std::string linkage(int latch) {
    // The inner list is one day of six equal sections, and the outer one repeats it for seven
    // days. Only the latch differs between two linkages, so that is the number to check when
    // asking which linkage was read.
    std::vector<std::string> days(7, listOf(std::vector<std::string>(6, R"("1 01:00:00-02:00:00")")));
    return R"("EventHandler": {"RecordEnable": true, "AlarmOutEnable": false, "RecordLatch": )" +
           std::to_string(latch) + R"(, "TimeSection": )" + listOf(days) + "}";
}

// The linkage appears twice, in a group and in the stranger mode. The latches 10 and 20, like the
// colors and the two Show members, differ so that one can't pass for the other.
const std::string comparison =
    R"("LinkGroup": [{"Enable": true, "GroupID": "7", "Similarity": 80, "Color": "Red", "ShowTitle": true,
                      "ShowPlate": false, )" +
    linkage(10) +
    R"(}], "StrangerMode": {"Enable": true, "Color": "Green", "ShowTitle": false, "ShowPlate": true, )" +
    linkage(20) + "}";

// Some words are kept as text and others as numbers, and the same member name may be treated
// differently by two rules. The checks below pin down which is which.
TEST(FaceRules, ComeBackAsTheyWereSent) {
    expectRule<FaceDetectionRuleInfo>("FaceDetection",
                                      "{" + region + "," + size + "," + beauty +
                                          R"(, "MinDuration": 1, "Sensitivity": 2, "ReportInterval": -3,
            "HumanFaceTypes": ["Normal", "HideEye"], "FeatureEnable": true, "FeatureList": ["Sex", "Mask"]})",
                                      "", [](const auto& body) {
                                          // The kinds of faces are text in this rule, whereas
                                          // HumanTrait below keeps them as numbers.
                                          EXPECT_STREQ(body.szHumanFaceTypes[1], "HideEye");
                                          // "Mask" is 7 and keeps the second place.
                                          EXPECT_EQ(body.emFeatureList[1], 7);
                                          EXPECT_EQ(body.stuFaceBeautification.Saturation, 7U);
                                      });
    // 200 would not survive in a signed byte, nor -4 in an unsigned field. "Cheek" is expected as
    // 4 in the first place.
    expectRule<FaceRecognitionRuleInfo>(
        "FaceRecognition",
        R"({"Similarity": 200, "Accuracy": 2, "Mode": "Area", "Important": 3, "Areas": ["Cheek", "Eyebrow"],
            "MaxCandidate": -4})",
        "", [](const auto& body) { EXPECT_EQ(body.byAreas[0], 4); });
    expectRule<FaceAnalysisRuleInfo>("FaceAnalysis",
                                     "{" + region + "," + size + "," + beauty + "," + comparison +
                                         R"(, "Sensitivity": 1, "FeatureEnable": true,
            "FeatureList": ["Beard"], "FeatureFilter": true, "MinQuality": 4000000000, "RecognizeDistance": 2,
            "FaceFgeEnable": true})",
                                     "", [](const auto& body) {
                                         EXPECT_STREQ(body.stuLinkGroup[0].szColor, "Red");
                                         EXPECT_EQ(body.stuLinkGroup[0].stuEventHandler.nRecordLatch, 10);
                                         // 20 was sent only with the stranger mode, 10 only with
                                         // the group, so these two lines show that each linkage
                                         // went to its own struct.
                                         EXPECT_EQ(body.stuStrangerMode.stuEventHandler.nRecordLatch, 20);
                                     });
    // No single fields are checked for these two. FaceCompare gets the comparison alone, without a
    // region or a size filter.
    expectRules({
        {"FaceCompare", "{" + comparison + "}"},
        {"FaceAttribute",
         "{" + region + "," + size + R"(, "MinDuration": 1, "TriggerTargets": 2, "Sensitivity": 3,
            "ReportInterval": 4000000000, "FeatureList": ["Sex"]})"},
    });
}

TEST(FaceRules, KeepFacesAndBodiesApart) {
    // The two halves are alike but for the name of the member that turns them on and the
    // sensitivity. "FaceEnable" and "BodyEnable" both end up in a field called bEnable, so the
    // name must be chosen by the half that is being read or written.
    const auto target = [](const char* enable, int sensitivity) {
        return "{" + size +
               R"(, "SnapEnable": true, "MinQuality": 1, "FeatureEnable": true, "FeatureFilter": true,
            "FeatureList": ["Sex"], ")" +
               enable + R"(": true, "Sensitivity": )" + std::to_string(sensitivity) + "}";
    };
    expectRule<PortraitDetectionRuleInfo>("PortraitDetection",
                                          R"({"Face": )" + target("FaceEnable", 2) + R"(, "Body": )" +
                                              target("BodyEnable", 3) + R"(,
            "MinDuration": 1, "TriggerTargets": 2, "ReportInterval": 3, "FilterUnAliveEnable": true,
            "SnapThreshold": 4, "LiveSensitivity": 5})",
                                          "", [](const auto& body) {
                                              EXPECT_EQ(body.stuFace.bEnable, 1);
                                              // Sensitivity 3 belongs to the body and 2 to the
                                              // face, so a mix-up of the halves fails here.
                                              EXPECT_EQ(body.stuBody.nSensitivity, 3U);
                                          });
}

TEST(FaceRules, HaveAScheduleOfASecondLinkage) {
    // Eight days this time, not the seven of the linkage above.
    std::vector<std::string> days(8, listOf(std::vector<std::string>(6, R"("1 01:00:00-02:00:00")")));
    // RemoteEventHandler is passed as the third argument, so it stands beside the config and not
    // in it, though its sections end up in the same struct.
    expectRule<HumanTraitRuleInfo>(
        "HumanTrait",
        "{" + size + R"(, "MinDuration": 1, "TriggerTargets": 2, "Sensitivity": 4000000000, "MinQuality": 3,
            "HumanFaceTypes": ["HelmetFace", "Normal"], "FeatureEnable": true, "FeatureFilter": true,
            "FeatureList": ["Age"]})",
        R"("RemoteEventHandler": {"TimeSection": )" + listOf(days) + "}", [](const auto& body) {
            EXPECT_EQ(body.emHumanFaceTypes[0], 7);
            // The last section of the eighth day: an array or a loop with room for only seven days
            // would not get this far. The hour 2 is the end of 01:00:00-02:00:00.
            EXPECT_EQ(body.stuRemoteTimeSection[7][5].endHour, 2);
        });
}

// What the library doesn't know must not come back as the first word that it does.
TEST(FaceRules, PassOverUnknownWords) {
    RuleBuffer rules = readRules(
        listOf({rule("FaceRecognition", R"({"Mode": "Half", "Areas": ["Chin", "nose", null, "Eyebrow "]})"),
                rule("FaceDetection", R"({"FeatureList": ["Hat", "Age"]})")}));
    // Two of the four entries count. The list checked next therefore holds the values 2 and 0, and
    // the zeros after them are merely unused places. Zero is a real value here, so the count alone
    // tells where the list ends.
    EXPECT_EQ(rules.body<FaceRecognitionRuleInfo>(0).nAreasNum, 2U);
    EXPECT_THAT(rules.body<FaceRecognitionRuleInfo>(0).byAreas, ElementsAre(2, 0, 0, 0, 0, 0, 0, 0));
    // One of the two words counts, and it is at index 0, so the entries close up and leave no gap.
    EXPECT_EQ(rules.body<FaceDetectionRuleInfo>(1).nFeatureListNum, 1U);
    EXPECT_EQ(rules.body<FaceDetectionRuleInfo>(1).emFeatureList[0], 2);
    // An unknown mode is left out altogether. The search is for a part of the text, so adding a
    // member such as "ModelType" to what is written here would make it fail too.
    EXPECT_THAT(fieldsAlone(rules), Not(HasSubstr("Mode")));
}

} // namespace
