// What a device sends comes back although its field is too small, or its word unknown, while the application
// leaves the field alone.

#include "config/rule/rules.h"

#include <devcodec/rule/counting.h>
#include <devcodec/rule/movement.h>
#include <devcodec/rule/stereo.h>

#include <algorithm>

using namespace devcodec::test;
using testing::HasSubstr;
using testing::Not;

namespace {

// Checks that values which a body can't hold, such as a text longer than its field or a word
// without a number, are still written back as the device sent them. Each test parses a rule,
// perhaps changes the body or the header, and packs it again with this function. What was kept
// counts only as long as the field still has the value that reading gave it, so a change by the
// application wins. The kept part lies in reserved bytes, which may be overwritten or copied and
// must then not mislead the writer.
std::string sent(const RuleBuffer& rules) { return pack("VideoAnalyseRule", &rules.list); }

RuleBuffer readRule(const std::string& type, const std::string& config) {
    return readRules(listOf({rule(type, config)}));
}

TEST(WholeMembers, ComeBackFromEveryRecord) {
    // Longer than the fields that it is put into below, so that a plain copy of the field would
    // lose its end.
    const std::string longText(100, 'x');
    const std::string measures = R"({"MeasureMode": "New", "Type": "ByRatio"})";
    const struct {
        const char* type;
        std::string config;
        std::vector<std::string> values;
    } cases[] = {
        {"StereoNumberStat", R"({"Direction": "LeftToRight"})", {"LeftToRight"}},
        {"ObjectStateDetection",
         R"({"LinkGroup": [{"GroupID": "1"}, {"GroupID": ")" + longText +
             R"(", "GroupName": "停车场出入口车辆"}]})",
         {longText, "停车场出入口车辆"}},
        {"FaceCompare",
         R"({"LinkGroup": [{"GroupID": ")" + longText + R"(", "Color": "A green that is lighter than that"}],
             "StrangerMode": {"Color": "LightGreen"}})",
         {longText, "A green that is lighter than that", "LightGreen"}},
        {"ParkingLotStatusDetection",
         R"({"ParkingGroup": [{"ParkingArray": [{"Name": "二号停车场北侧残疾人专用车位"}]}]})",
         {"二号停车场北侧残疾人专用车位"}},
        {"ViolentThrowDetection", R"({"Regions": [{"RegionName": ")" + longText + R"("}]})", {longText}},
        {"GasStationVehicleDetection",
         R"({"Regions": [{"GasPumpNozzleInfo": [{"OilType": "92#汽油"}, {"OilType": "95#"}]}]})",
         {"92#汽油", "95#"}},
        {"StayDetection", R"({"SizeFilter": )" + measures + "}", {"New", "ByRatio"}},
        {"CrossLineDetection", R"({"Direction": "Any", "SizeFilter": )" + measures + "}", {"Any", "New"}},
        {"CrossRegionDetection", R"({"Direction": "Any"})", {"Any"}},
        {"CrossFenceDetection", R"({"Direction": "Any"})", {"Any"}},
        {"SpilledMaterialDetection", R"({"SizeFilter": )" + measures + "}", {"New", "ByRatio"}},
        {"PortraitDetection", R"({"Body": {"SizeFilter": )" + measures + "}}", {"New", "ByRatio"}},
        {"ObjectAppearDetection", R"({"SizeFilter": )" + measures + "}", {"New", "ByRatio"}},
    };
    // The quotes belong to what is searched for: "LeftToR" would not pass for "LeftToRight", nor a
    // longer text for its beginning.
    for (const auto& [type, config, values] : cases)
        for (const std::string& value : values)
            EXPECT_THAT(sent(readRule(type, config)), HasSubstr("\"" + value + "\"")) << type;
}

TEST(WholeMembers, GiveWayToWhatTheApplicationSets) {
    RuleBuffer rules = readRule("StereoNumberStat", R"({"Direction": "LeftToRight"})");
    auto& stereo = rules.body<StereoNumberStatRuleInfo>();
    // The field has room for 7 characters and the zero, so "LeftToRight" is cut to "LeftToR".
    EXPECT_STREQ(stereo.szDirection, "LeftToR");
    std::strcpy(stereo.szDirection, "Both");
    EXPECT_THAT(sent(rules), HasSubstr(R"("Direction" : "Both")"));

    // This assignment frees the former buffer, so `stereo` must not be used from here on.
    rules = readRule("StayDetection", R"({"SizeFilter": {"MeasureMode": "New", "Type": "ByRatio"}})");
    auto& filter = rules.body<StayDetectionRuleInfo>().stuSizeFilter;
    // The unknown word "New" leaves 0 in the field. Setting 1 then writes "Metric" instead of the
    // kept word.
    EXPECT_EQ(filter.byMeasureMode, 0);
    filter.byMeasureMode = 1;
    // Clearing this flag takes "Type" out of the text, so the kept "ByRatio" must not bring it
    // back.
    filter.abType = 0;
    EXPECT_THAT(sent(rules), HasSubstr(R"("MeasureMode" : "Metric")"));
    EXPECT_THAT(sent(rules), Not(HasSubstr("ByRatio")));
}

// Reserved bytes may hold anything, also what was read for another field.
TEST(WholeMembers, CountOnlyWithTheirMark) {
    RuleBuffer rules = readRule("StereoNumberStat", R"({"Direction": "LeftToRight"})");
    // One changed letter in the kept bytes is enough to make them invalid. The writer then falls
    // back to the field, which has the cut word.
    auto& bytes = rules.body<StereoNumberStatRuleInfo>().byReserved2;
    *std::ranges::find(bytes, 'R') = 'r';
    EXPECT_THAT(sent(rules), HasSubstr(R"("Direction" : "LeftToR")"));
    // Bytes that look like the start of JSON are not taken for kept text either.
    std::ranges::fill(bytes, '{');
    EXPECT_THAT(sent(rules), HasSubstr(R"("Direction" : "LeftToR")"));

    // One linkage for all rules doesn't give them one measure.
    rules = readRules(listOf({rule("StayDetection", R"({"SizeFilter": {"MeasureMode": "New"}})"),
                              rule("StayDetection", R"({"SizeFilter": {"MeasureMode": "Pixel"}})")}));
    // The copy brings along whatever the first rule's linkage holds, yet each rule must go on
    // writing its own measure.
    rules.body<StayDetectionRuleInfo>(1).stuEventHandler =
        rules.body<StayDetectionRuleInfo>(0).stuEventHandler;
    EXPECT_THAT(sent(rules), HasSubstr(R"("MeasureMode" : "New")"));
    EXPECT_THAT(sent(rules), HasSubstr(R"("MeasureMode" : "Pixel")"));
}

TEST(WholeMembers, HoldWhichRuleItIs) {
    RuleBuffer rules = readRules(R"([{"Type": "StayDetection", "Id": 44, "Class": "Normal"},
                                     {"Type": "StayDetection", "Id": 300, "Class": "ParkMonitor"}])");
    // 300 is cut to 300 - 256 = 44, the same as the first rule's Id, and "ParkMonitor" gives 0
    // just like "Normal". The two headers look alike, but each rule has to be written with what
    // was sent for it.
    EXPECT_EQ(rules.header(1).stuIdentity.nRuleId, 44);
    EXPECT_EQ(rules.header(1).stuIdentity.nClassIndex, 0U);
    // Packs anew at each call, so it also sees the changes made to the header further down.
    const auto second = [&] { return devcodec::json::Document::read(sent(rules)); };
    EXPECT_EQ(second().root()[0]["Id"].i32(), 44);
    EXPECT_EQ(second().root()[1]["Id"].i32(), 300);
    EXPECT_EQ(second().root()[1]["Class"].str(), "ParkMonitor");
    // The new number wins over the kept 300, and class 2 is written as "Traffic" in place of the
    // kept name.
    rules.header(1).stuIdentity.nRuleId = 45;
    rules.header(1).stuIdentity.nClassIndex = 2;
    EXPECT_EQ(second().root()[1]["Id"].i32(), 45);
    EXPECT_EQ(second().root()[1]["Class"].str(), "Traffic");
}

// A device that sent a switch learns that it was turned off. One that didn't may not know it.
TEST(WholeMembers, TellWhatWasSent) {
    for (const std::string state : {"true", "false"}) {
        RuleBuffer rules = readRule("NumberStat", R"({"AttrEnable": )" + state + "}");
        EXPECT_THAT(sent(rules), HasSubstr(R"("AttrEnable" : )" + state));
        auto& enable = rules.body<NumberStatRuleInfo>().bAttrEnable;
        // The switch is turned the other way. The member must stay in the text, since the device
        // sent it, but with the new state.
        enable = !enable;
        EXPECT_THAT(sent(rules), Not(HasSubstr(R"("AttrEnable" : )" + state)));
        EXPECT_THAT(sent(rules), HasSubstr(R"("AttrEnable" : )"));
    }
    RuleBuffer rules = readRule("NumberStat", "{}");
    // The device sent no switch, so an untouched field writes none. Turning it on below is a wish
    // of the application and is written all the same.
    EXPECT_THAT(sent(rules), Not(HasSubstr("AttrEnable")));
    rules.body<NumberStatRuleInfo>().bAttrEnable = 1;
    EXPECT_THAT(sent(rules), HasSubstr(R"("AttrEnable" : true)"));
}

} // namespace
