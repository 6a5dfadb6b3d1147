/*
 * Analysis rules are built in memory, written as JSON and compared with the exact text a device is
 * to receive. PacketTaskRules adds the outer frame with class, type, name and schedule, while a
 * rule's own write fills in its Config. Most tests call write directly and so see the Config
 * alone. Many cases put a number outside a name table next to a valid one, because fields differ
 * in whether they then give null, an empty string or no member at all.
 */
#include "protocol/names/event_names.h"
#include "protocol/request/task_rule/behaviour.h"
#include "protocol/request/task_rule/city.h"
#include "protocol/request/task_rule/clothing.h"
#include "protocol/request/task_rule/crossing.h"
#include "protocol/request/task_rule/features.h"
#include "protocol/request/task_rule/industry.h"
#include "protocol/request/task_rule/inspection.h"
#include "protocol/request/task_rule/models.h"
#include "protocol/request/task_rule/movement.h"
#include "protocol/request/task_rule/signal_light.h"
#include "protocol/request/task_rule/traffic.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// Sends a list through the outer frame. The state matters, because a running task is written with
// fewer members than a planned one.
std::string written(const TaskRules& list, TaskState state = TaskState::planned) {
    json::Document document;
    PacketTaskRules(document.build(), list, state);
    return json::write(document.root());
}

// Compares the Config of one rule without its frame. The type name is printed on failure, since
// the texts of different rules look much alike.
void expectConfig(const TaskRule& rule, const std::string& config) {
    json::Document document;
    rule.write(Writer(document.build()));
    EXPECT_EQ(json::write(document.root()), normal(config)) << rule.typeName();
}

TEST(TaskRules, HaveAFrame) {
    const auto climb = std::make_shared<rules::ClimbDetection>();
    // Scene 1 becomes the class "Normal"; the second rule below has no scene and gets an empty
    // class.
    climb->scene = 1;
    climb->name = "wall";
    climb->enable = false;
    climb->objectTypes = {"Human", "Vehicle"};
    climb->detectLine = {{1, -2}, {3, 4}};
    // Index 2 is the third day, so the two lists before it are written empty. The first number of
    // a period leads its text, followed by the start and end times: {1, 8, 0, 0, 12, 30, 0}
    // becomes "1 08:00:00-12:30:00".
    climb->schedule.emplace()[2] = {{1, 8, 0, 0, 12, 30, 0}, {1, 14, 0, 0, 18, 0, 0}};
    // The null pointer between the two rules is skipped without leaving a gap. Enable, ObjectTypes
    // and EventHandler are missing from the second rule because they were not set.
    EXPECT_EQ(written({climb, nullptr, std::make_shared<rules::IntelliDial>()}), normal(R"([
        {"Class": "Normal", "Type": "ClimbDetection", "Name": "wall", "Enable": false,
         "ObjectTypes": ["Human", "Vehicle"], "Config": {"DetectLine": [[1, -2], [3, 4]]},
         "EventHandler": {"TimeSection": [
             [], [], ["1 08:00:00-12:30:00", "1 14:00:00-18:00:00"], [], [], [], [], []]}},
        {"Class": "", "Type": "IntelliDial", "Name": "",
         "Config": {"DetectRegion": null, "KinfeOpenAngleThreshold": 0, "KinfeClossAngleThreshold": 0}}])"));
    // For a running task the same rule loses its name, its enable flag and its schedule.
    EXPECT_EQ(written({climb}, TaskState::running), normal(R"([
        {"Class": "Normal", "Type": "ClimbDetection", "ObjectTypes": ["Human", "Vehicle"],
         "Config": {"DetectLine": [[1, -2], [3, 4]]}}])"));
    // No rules at all gives null, not an empty array.
    EXPECT_EQ(written({}), "null\n");
}

TEST(TaskRules, ShareAModule) {
    json::Document document;
    // The empty region stays as null so that the one after it keeps its index. The size filter is
    // written although nothing in it was set.
    PacketTaskModule(document.build(), {.excludeRegion = {{}, {{1, 2}, {3, 4}}}});
    EXPECT_EQ(json::write(document.root()), normal(R"({
        "SizeFilter": {"CalibrateBoxs": null, "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null},
        "ExcludeRegion": [null, [[1, 2], [3, 4]]]})"));
}

TEST(TaskRules, AreKnownByTheNamesTheyAreSentWith) {
    // The name a rule is sent with must lead back to its event number, or an event the device
    // reports under that name could not be matched to the rule.
    EXPECT_EQ(GetRuleTypeByName(rules::IntelliDial().typeName()), 0x371U);
    EXPECT_EQ(GetRuleTypeByName(rules::DefectDetection().typeName()), 0x372U);
    EXPECT_EQ(GetRuleTypeByName(rules::ObjectPlacement().typeName()), 0x369U);
    EXPECT_EQ(GetRuleTypeByName(rules::SignalLightNotBrightEnoughDetection().typeName()), 0x41aU);
    // Several names may share a number: this one gives 0x372, just as DefectDetection does.
    EXPECT_EQ(GetRuleTypeByName("ElectricFaultDetect"), 0x372U) << "and by the others";
}

TEST(TaskRules, Crossing) {
    rules::CrossRegionDetection region;
    // Direction 3 leaves no member in the text here, whereas the same number gives "Both" for the
    // fence below.
    region.direction = 3;
    // Number 7 has no action name and becomes null, which keeps "Cross" in third place.
    region.action = {0, 7, 3};
    // In this list 0 becomes an empty string, not null as an unknown action does.
    region.vehicleType = {0, 3};
    region.objectFilter = {1, 2};
    region.sensitivity = -1;
    // The ab flag decides whether a size is written. With abMinSize alone set, MinSize appears as
    // a pair and the other sizes stay out.
    region.sizeFilter.emplace().abMinSize = 1;
    region.sizeFilter->fMinSize[0] = 0.5F;
    expectConfig(region, R"({
        "Action": ["Appear", null, "Cross"], "VehicleType": ["", "Bus"],
        "ObjectFilter": {"Type": ["Human", "Vehicle"]}, "Sensitivity": -1,
        "MinTargets": 0, "MaxTargets": 0, "MinDuration": 0, "ReportInterval": 0, "TrackDuration": 0,
        "SizeFilter": {"MinSize": [0.5, 0.0], "CalibrateBoxs": null, "AreaCalibrateBoxs": null,
                       "RatioCalibrateBoxs": null}})");

    rules::CrossFenceDetection fence;
    fence.upstairsLine = {{1, 2}};
    // Zero is a real position here, "Center", while 12 lies outside the names and gives null.
    fence.triggerPosition = {0, 12, 3};
    fence.direction = 3;
    expectConfig(fence, R"({
        "UpstairsLine": [[1, 2]], "TriggerPosition": ["Center", null, "RightCenter"], "Direction": "Both",
        "TrackDuration": 0, "Sensitivity": 0, "SizeFilter": null})");
}

TEST(TaskRules, NumbersKeepTheirSigns) {
    rules::TrafficOverSpeed speed;
    speed.speedLimit = {60, 120};
    // A lane of -1 must come out as -1 and not as a large unsigned number.
    speed.laneNumber = -1;
    speed.snapMotorcycle = true;
    expectConfig(speed, R"({
        "SpeedLimit": [60, 120], "LaneNumber": -1, "SnapMotorcycle": true, "MinDuration": 0,
        "YellowSpeedLimit": [0, 0], "SpeedLimitForSize": false, "SmallCarSpeedLimit": [0, 0],
        "BigCarSpeedLimit": [0, 0], "OverSpeedMargin": [0, 0], "BigCarOverSpeedMargin": [0, 0],
        "UnderSpeedMargin": [0, 0], "BigCarUnderSpeedMargin": [0, 0], "VoiceBroadcastEnable": false})");

    rules::BreakRuleBuildingDetection building;
    // An empty region in the middle is held open by null, but the one at the end is dropped, so
    // four regions become three entries.
    building.excludeRegion = {{{1, 2}}, {}, {{-3, 4}, {5, 6}}, {}};
    // The largest 32-bit value must not turn into -1, and the interval below no longer fits into
    // 32 bits, so it has to be written from a wider type.
    building.minDuration = UINT32_MAX;
    building.reportInterval = 5'000'000'000;
    expectConfig(building, R"({
        "DetectRegion": null, "ExcludeRegion": [[[1, 2]], null, [[-3, 4], [5, 6]]],
        "MinDuration": 4294967295, "Sensitivity": 0, "ReportInterval": 5000000000})");
}

TEST(TaskRules, Xray) {
    rules::XRayDetectionByObject xray;
    // Direction and scheme are sent one lower than they are held: 2 becomes 1 and 13 becomes 12.
    // View type 2 leaves no member.
    xray.direction = 2;
    xray.scheme = 13;
    xray.viewType = 2;
    // Item 1 is sent as "Knife". The second object is all defaults and is still written in full,
    // with an empty name.
    xray.objects = {{.item = 1, .enable = true, .grade = -1, .uploadEnable = true, .uploadSimilarity = 80},
                    {}};
    expectConfig(xray, R"({
        "Sensitivity": 0, "Direction": 1, "Scheme": 12, "Objects": [
            {"Name": "Knife", "Enable": true, "Grade": -1, "Upload": {"Enable": true, "Similarity": 80}},
            {"Name": "", "Enable": false, "Grade": 0, "Upload": {"Enable": false, "Similarity": 0}}]})");
    // One step further, both numbers are out of range, with different results: direction 3 is left
    // out and scheme 14 becomes 0. View type 1 does appear, and an empty object list leaves no
    // member.
    xray.direction = 3;
    xray.scheme = 14;
    xray.viewType = 1;
    xray.objects.clear();
    expectConfig(xray, R"({"Sensitivity": 0, "Scheme": 0, "ViewType": 1})");
}

TEST(TaskRules, Inspection) {
    rules::ElectricCurtainDetection curtain;
    // A condition without exist gets no Description. In a colour pair, an unknown first number
    // gives null and an unknown second one an empty string, so {-1, 5} becomes [null, "Red"] and
    // {0, 12} becomes ["!=", ""].
    curtain.detectCond = {{}, {true, rules::CurtainColor{-1, 5}}, {true, rules::CurtainColor{0, 12}}};
    expectConfig(curtain, R"({"SizeFilter": null, "DetectCond": [
        {"Exist": false}, {"Exist": true, "Description": {"Color": [null, "Red"]}},
        {"Exist": true, "Description": {"Color": ["!=", ""]}}]})");

    rules::PicCompareDetection compare;
    // An empty name is sent as null in this list, in contrast to the empty strings elsewhere.
    compare.objectFilterType = {"", "Car"};
    expectConfig(compare, R"({"DetectRegion": null, "MinDuration": 0, "ReportInterval": 0, "Sensitivity": 0,
                              "ObjectFilterType": [null, "Car"]})");
}

TEST(TaskRules, WorkClothes) {
    rules::WorkClothesDetection work;
    work.ruleType = {1, 7};
    // The reference points into the vector, so no further description may be added while it is in
    // use.
    rules::ClothesDescription& worn = work.workClothesDescription.emplace_back();
    worn.alarmTime = 5;
    worn.helmet.emplace().color = 13;
    // Colour 31 has no name and gives an empty string, while 13 in the line above is the named
    // colour "Other".
    worn.helmet->colors = {true, {1, 31}};
    worn.workClothes.emplace().detail.emplace().multiType = {2};
    worn.workClothes->linkGroup.emplace_back().cutoutPolicy = 2;
    worn.noHat.emplace().alarmType = 2;
    json::Document document;
    work.write(Writer(document.build()));
    // The full text would be long, so single parts are picked out of the document and compared.
    const json::Value description = document["WorkClothesDescription"][0];
    EXPECT_EQ(json::write(description["Helmet"]), normal(R"({
        "Enable": false, "Weared": false, "DetectColor": false, "Color": "Other",
        "DetectMultiColor": true, "MultiColor": ["White", ""]})"));
    EXPECT_EQ(json::write(description["NoHat"]), normal(R"({
        "Enable": false, "MinDuration": 0, "ReportInterval": 0, "Sensitivity": 0, "AlarmType": 2,
        "AlarmOrder": 0})"));
    const json::Value clothes = description["WorkClothes"];
    EXPECT_EQ(json::write(clothes["MultiType"]), normal(R"(["ShortSleeve"])"));
    EXPECT_EQ(clothes["LinkGroup"][0]["CutoutPolicy"].i32(), 2);
    // Clothing that was never set must be absent, because an empty block would still look like a
    // setting.
    EXPECT_FALSE(description["WorkVest"].present());
    // The rule types 1 and 7 are sent by name.
    EXPECT_EQ(json::write(document["RuleType"]), normal(R"(["Helmet", "NoHat"])"));
}

TEST(TaskRules, LinkagesOfFaces) {
    const auto record = std::make_shared<rules::Linkage>();
    // The ab fields say that a setting is present and the b field holds its value, so both are
    // needed before RecordEnable is written as true.
    record->handler.abRecordEnable = 1;
    record->handler.bRecordEnable = 1;
    record->handler.abPtzLink = 1;
    record->handler.nPtzLinkNum = 1;
    // The link type 6 is sent by name at the head of a flat array, followed by its four numbers.
    record->handler.stuPtzLink[0] = {6, {1, 2, 3, 4}};
    record->reboot = 1;
    rules::FaceCompare faces;
    rules::LinkGroup& known = faces.linkGroup.emplace_back();
    // A similarity above 100 is passed on unchanged.
    known.similarity = 200;
    known.eventHandler = record;
    json::Document document;
    faces.write(Writer(document.build()));
    const json::Value group = document["LinkGroup"][0], handler = group["EventHandler"];
    EXPECT_EQ(group["Similarity"].i32(), 200);
    EXPECT_TRUE(handler["RecordEnable"].flag());
    EXPECT_EQ(handler["Reboot"].i32(), 1);
    EXPECT_EQ(json::write(handler["PtzLink"]), normal(R"([["QuickFocus", 1, 2, 3, 4]])"));
    // The mode for strangers was not touched, yet it is written with a complete handler. Its
    // unused periods are filled with zero times, where the schedule of a rule's frame leaves empty
    // lists.
    const json::Value strangers = document["StrangerMode"];
    EXPECT_EQ(strangers["EventHandler"]["TimeSection"][6][5].str(), "0 00:00:00-00:00:00");
}

TEST(TaskRules, FilterByFeatures) {
    // With the filter disabled, Compliant holds its two plain members and no CompliantFormat.
    rules::VehicleDetect vehicles;
    expectConfig(vehicles, R"({
        "SnapThreshold": 0, "Compliant": {"CompliantType": 0, "CompliantEnable": false},
        "FeatureExtractEnable": false, "SizeFilter": null})");

    rules::CompliantFilter filter;
    // Enabling the filter is enough to bring in the format. Of all its groups just Boat appears,
    // since the others were not set.
    filter.compliantEnable = true;
    json::Document document;
    PacketCompliantFilter(document.build(), filter);
    EXPECT_EQ(json::write(document["CompliantFormat"]),
              normal(R"({"Boat": {"BoatType": {"Enable": false}}})"));

    rules::HumanFeatures& human = filter.format.human.emplace();
    human.age.enable = true;
    human.age.showList = {3};
    human.age.desc = {{3, {60, 99}}};
    // How an unknown number is sent depends on the feature: sex 0 gives null and coat colour 0 an
    // empty string, while in the vest list -1 gives null and 0 stays a number.
    human.sex = {true, {0, 2}};
    human.coatColor = {true, {0, 13}};
    human.vest = {true, {-1, 0}};
    human.glasses.enable = true;
    // The list is filled but the feature is off, so it must not be sent.
    human.mask = {false, {1}};
    filter.format.nonMotor.emplace().numOfCyclingEnable = true;
    // A single count is written under ShowList as a bare number, not as an array.
    filter.format.nonMotor->numOfCycling = 3;
    filter.format.vehicle.emplace().plateColor = {true, {0, 1}};
    PacketCompliantFilter(document.build(), filter);
    // Taken after the second write, so that it sees the groups added since the first.
    const json::Value format = document["CompliantFormat"];
    // Looks at one feature at a time, which lets a failure name the feature concerned.
    const auto expect = [&](const char* kind, const char* feature, const char* text) {
        EXPECT_EQ(json::write(format[kind][feature]), normal(text)) << feature;
    };
    expect("Human", "Age", R"({"Enable": true, "ShowList": ["Elderly"],
                               "Desc": [{"Name": "Elderly", "Range": [60, 99]}]})");
    expect("Human", "Sex", R"({"Enable": true, "ShowList": [null, "Female"]})");
    expect("Human", "CoatColor", R"({"Enable": true, "ShowList": ["", "Other"]})");
    expect("Human", "Vest", R"({"Enable": true, "ShowList": [null, 0]})");
    expect("Human", "Glasses", R"({"Enable": true, "HasGlasses": false})");
    expect("Human", "Mask", R"({"Enable": false})");
    expect("NonMotor", "NumOfCycling", R"({"Enable": true, "ShowList": 3})");
    expect("Vehicle", "PlateColor", R"({"Enable": true, "ShowList": ["", "Blue"]})");
}

// Each type writes these by lines of its own.
template <class... Rules>
void expectShared() {
    // Takes each rule by its own type, because the fields are found at compile time. A rule
    // lacking a field skips that step, and one with none of the three leaves the set empty and
    // expects nothing.
    const auto expect = []<class Rule>(Rule rule) {
        std::vector<const char*> set;
        if constexpr (requires { rule.excludeRegion; }) {
            rule.excludeRegion = {{{1, 2}}};
            set.push_back("ExcludeRegion");
        }
        // Asks for emplace and not merely for the field, so a size filter that is not optional is
        // passed over.
        if constexpr (requires { rule.sizeFilter.emplace(); }) {
            // One flag makes the filter hold something; an unset filter may be written as null,
            // which would prove nothing.
            rule.sizeFilter.emplace().abType = 1;
            set.push_back("SizeFilter");
        }
        if constexpr (requires { rule.maxReportInterval; }) {
            rule.maxReportInterval = 5;
            set.push_back("MaxReportInterval");
        }
        json::Document config;
        rule.write(Writer(config.build()));
        // The member must have content. Being present is not enough, since empty values are often
        // written as null.
        for (const char* name : set)
            EXPECT_TRUE(HoldsAnything(config[name])) << name << " of " << rule.typeName();
    };
    (expect(Rules()), ...);
}

TEST(TaskRules, SendWhatManyShare) {
    using namespace rules;
    // This list is kept by hand: a new rule with one of these fields is covered once its name is
    // added.
    expectShared<SleepDetect, FinanceCashTransaction, RegionNumStat, ShopPresence, FlowBusiness,
                 CityNonMotorParking, BreakRuleBuildingDetection, HuddleMaterial, GarbageExposure,
                 CrossLineDetection, CrossRegionDetection, CrossFenceDetection, HumanTrait, FaceAnalysis,
                 NonMotorDetect, VehicleDetect, FaceAttribute, FireExtinguisherDetection,
                 ElectricCurtainDetection, ElectricFenceDetection, ElectricSignboardDetection,
                 ElectricBeltDetection, DefectDetection, PicCompareDetection, ElectricGloveDetection,
                 IntelliDial, MoveDetection, LeaveDetection, ObjectPlacement, LeftDetection, StayDetection,
                 ObjectAppearDetection, SignalLightSkewDetection, SignalLightBlockingDetection, TrafficJam,
                 TrafficRetrograde, TrafficCrossLane>();
}

TEST(TaskRules, HoldOtherRules) {
    const auto fire = std::make_shared<rules::FireDetection>();
    fire->minDuration = 3;
    fire->sceneType = 3;
    rules::SecondEvaluationDetection second;
    second.ruleTypes.resize(2);
    // The first entry holds a whole rule, which supplies both its Type and its AnalyseConfig. The
    // second has just a type name, so it is sent without AnalyseConfig and with its own settings.
    second.ruleTypes[0].rule = fire;
    second.ruleTypes[1].type = "Other";
    second.ruleTypes[1].subType = {"a"};
    second.ruleTypes[1].boundingBox = {1, 2, 3, 4};
    json::Document document;
    second.write(Writer(document.build()));
    const json::Value first = document["RuleTypes"][0], other = document["RuleTypes"][1];
    EXPECT_EQ(first["Type"].str(), "FireDetection");
    EXPECT_EQ(json::write(first["AnalyseConfig"]), normal(R"({
        "DetectRegion": null, "MinDuration": 3, "RepeatAlarmTime": 0, "SceneType": "Tunnel",
        "Sensitivity": 0})"));
    EXPECT_EQ(json::write(other), normal(R"({
        "Type": "Other", "TimeOut": 0, "Mode": 0, "FilterEnable": false, "Enable": false,
        "SnapObjRectEnable": false, "SubType": ["a"], "EventPreRecordTime": 0, "EventAftRecordTime": 0,
        "VideoEvalutionParam": {"BoundingBox": [1, 2, 3, 4], "AlarmFrameId": 0}})"));

    rules::OpenIntelli open;
    // The rule type decides whether the configuration is sent. It is written for StayDetection,
    // and after the change to CrossLineDetection it stays out although ruleConfig is still filled.
    open.ruleType = "StayDetection";
    open.ruleConfig.emplace().areaID = 1;
    open.write(Writer(document.build()));
    EXPECT_EQ(document["RuleConfig"]["AreaID"].i32(), 1);
    open.ruleType = "CrossLineDetection";
    expectConfig(open, R"({"AlgoPackId": 0, "Type": "", "RuleType": "CrossLineDetection"})");
}

TEST(TaskRules, Models) {
    rules::MicroModelCorrectionDetection correction;
    // Without rules this list is an empty array, where many others give null or no member.
    expectConfig(correction, R"({"RuleTypes": []})");
    rules::CorrectedRule& rule = correction.ruleTypes.emplace_back();
    // The model has a path but its first text is empty, so Path is the single member written for
    // it.
    rule.objectTypeInfo = {{"Helmet", {{"", "/m"}}}};
    expectConfig(correction, R"({"RuleTypes": [{
        "Type": "", "TimeOut": 0, "FilterEnable": false, "Enable": false, "SnapObjRectEnable": false,
        "ObjectTypeInfo": [{"ObjectType": "Helmet", "MicroModelInfo": [{"Path": "/m"}]}],
        "AlgTypeInfo": []}]})");

    rules::Mosaic mosaic;
    // Types 0 and 9 are both sent as "Unknow". A target without mode or object IDs leaves those
    // members out.
    mosaic.mosaicTargetInformation = {{}, {3, 1, {7, 8}}, {9, {}, {}}};
    // The times come as pairs of UTC and UTCMS, so {{5, 6}, {7, 8}} is one span from start to end.
    mosaic.mosaicAreaInformation = {{{1, 2, 3, 4}, {{{5, 6}, {7, 8}}}}};
    expectConfig(mosaic, R"({
        "MosaicTargetInformation": [
            {"MosaicTargetType": "Unknow"}, {"MosaicTargetType": "Human", "MosaicMode": 1, "ObjectIDs": [7, 8]},
            {"MosaicTargetType": "Unknow"}],
        "MosaicAreaInformation": [{"MosaicArea": [1, 2, 3, 4], "MosaicTime": [
            {"StartTimeStamp": {"UTC": 5, "UTCMS": 6}, "EndTimeStamp": {"UTC": 7, "UTCMS": 8}}]}],
        "VideoStartTime": {"UTC": 0, "UTCMS": 0}})");
}

} // namespace
