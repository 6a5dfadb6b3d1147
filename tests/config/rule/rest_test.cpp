// What a device sends comes back although the fields can't hold it, while the application leaves them alone.

#include "config/rule/rules.h"
#include "protocol/names/event_names.h"

#include <devcodec/rule/counting.h>
#include <devcodec/rule/crossing.h>
#include <devcodec/rule/crowd.h>
#include <devcodec/rule/danger.h>
#include <devcodec/rule/guard.h>
#include <devcodec/rule/junction.h>
#include <devcodec/rule/movement.h>
#include <devcodec/rule/objects.h>
#include <devcodec/rule/stereo.h>
#include <devcodec/rule/vehicle.h>
#include <devcodec/rule/work_safety.h>

#include <algorithm>

using namespace devcodec;
using namespace devcodec::test;
using testing::HasSubstr;
using testing::Not;

namespace {

// Makes a list of a single rule, so the tests find it at index 0, in the fields as in the text.
// The members in "around" stand beside "Config", those in "config" inside it. Most tests below
// read a rule this way, change some fields or none, write it again and compare the text with what
// was sent.
RuleBuffer readRule(const std::string& type, const std::string& config, const std::string& around = "") {
    return readRules(listOf({rule(type, config, around)}));
}
// Writes the whole list and parses the result again, so a test can ask for members by name. It
// shows the fields as they are at the time of the call; after a change it has to be called again.
json::Document written(const RuleBuffer& rules) {
    return json::Document::read(pack("VideoAnalyseRule", &rules.list));
}

// All that a device sent stands where it was; the library may add to it.
void expectMembers(json::Value written, json::Value sent) {
    // Only the sent members are walked, so additional ones in the written text pass. Objects are
    // compared member by member at any depth, while lists and plain values must match as text: a
    // list of objects gets no such allowance for additions.
    sent.members([&](std::string_view name, json::Value member) {
        if (member.isObject())
            expectMembers(written[name], member);
        else
            EXPECT_EQ(json::write(written[name]), json::write(member)) << name;
    });
}

TEST(RuleRest, ComesBack) {
    // Neither value survives in the fields alone: the measure "New", for one, is read as 0, as the
    // next test shows.
    const std::string measures = R"("SizeFilter": {"MeasureMode": "New", "Type": "ByRatio"})";
    const struct {
        // Cases that need nothing beside "Config" leave the last member at its empty default.
        const char* type;
        std::string config;
        std::string around = "";
    } cases[] = {
        {"StayDetection", R"({"Newer": {"Limits": [1, 2.5]}})", R"("TrackEnable": true, "Newer": "yes")"},
        {"AnatomyTempDetect", R"({"HighThresholdTemp": 37.3, "HighAutoOffset": 0.5})"},
        {"HumanTrait", "{}", R"("RemoteEventHandler": {"RecordEnable": true, "RecordChannels": [0]})"},
        {"TrafficOverSpeed", R"({"OverSpeedMargin": [0, 10]})"},
        {"TrafficControl",
         R"({"VehicleSizes": ["Light-duty", "Medium", "Oversize", "Minisize", "Largesize"]})"},
        {"MoveDetection", R"({"TriggerSpeed": 2.5})"},
        {"DensityDetection", R"({"MinAlarmDensity": 300})"},
        {"FishStateDetection", R"({"Temperature": -0.5, "CameraDeep": 1.5})"},
        {"StereoNumberStat", R"({"Direction": "LeftToRight"})"},
        {"StayDetection", "{" + measures + "}"},
        {"CrossLineDetection", R"({"Direction": "Any", )" + measures + "}"},
        {"CrossRegionDetection", R"({"Direction": "Any"})"},
        {"CrossFenceDetection", R"({"Direction": "Any"})"},
        {"SpilledMaterialDetection", "{" + measures + "}"},
        {"PortraitDetection", R"({"Body": {)" + measures + "}}"},
        {"ObjectAppearDetection", "{" + measures + "}"},
        {"VideoAbnormalDetection", R"({"DetectType": ["Loss", "New", "Frozen"], "Threshold": [1, 2, 3]})"},
        {"ObjectAppearDetection",
         R"({"SizeFilter": {"MeasureMode": "Metric", "MinSize": [0.5, 1.2], "MaxSize": [9.5, 9.2],
             "NearMinSize": [0.5, 1.2], "NearMaxSize": [9.5, 9.2], "FarMinSize": [0.5, 1.2],
             "FarMaxSize": [9.5, 9.2]}, "NewerAndOff": false, "NewerAndNone": 0})"},
    };
    for (const auto& [type, config, around] : cases) {
        SCOPED_TRACE(type);
        // The same text is parsed on its own for comparison. It is kept in a variable because the
        // values taken from it are used during the whole walk.
        const json::Document sent = json::Document::read(rule(type, config, around));
        expectMembers(written(readRule(type, config, around)).root()[0], sent.root());
    }
}

// Whatever the fields say before and after: what the application sets counts, and what it sets back is the
// device's again.
TEST(RuleRest, GivesWayToWhatTheApplicationSets) {
    RuleBuffer rules = readRule("MoveDetection", R"({"TriggerSpeed": 2.5, "Newer": 1, "SizeFilter":
        {"MeasureMode": "New", "Type": "ByRatio", "MinSize": [1, 2], "Newer": 1}})");
    auto& body = rules.body<MoveDetectionRuleInfo>();
    // Captures the rules by reference and writes them anew at each call, so each expectation sees
    // the change made just before it.
    const auto config = [&] { return json::Document::read(writtenConfig(rules)); };
    // The field keeps the whole part of 2.5. As long as it says 2, the text says 2.5; set to 3 it
    // counts as changed, and the text says 3.
    EXPECT_EQ(body.nTriggerSpeed, 2);
    body.nTriggerSpeed = 3;
    EXPECT_EQ(config()["TriggerSpeed"].real(), 3);
    // A change to one member leaves the unknown ones beside it in place.
    EXPECT_EQ(config()["Newer"].i32(), 1);
    // Back at the value that was read, the field no longer differs from what was sent, so 2.5
    // returns, fraction included.
    body.nTriggerSpeed = 2;
    EXPECT_EQ(config()["TriggerSpeed"].real(), 2.5);

    // An unknown measure is 0 in the field, yet is written with its own text until the field
    // changes.
    EXPECT_EQ(body.stuSizeFilter.byMeasureMode, 0);
    EXPECT_EQ(config()["SizeFilter"]["MeasureMode"].str(), "New");
    body.stuSizeFilter.byMeasureMode = 1;
    // Here 0 is a change, not the value that was read, so "Type" is left out and the device's
    // "ByRatio" doesn't return.
    body.stuSizeFilter.abType = 0;
    EXPECT_EQ(config()["SizeFilter"]["MeasureMode"].str(), "Metric");
    EXPECT_FALSE(config()["SizeFilter"]["Type"].present());
    // Without the switch the object goes as a whole. Its unknown "Newer" must not bring it back.
    body.bSizeFilter = 0;
    EXPECT_FALSE(config()["SizeFilter"].present());
}

// Devices have it beside "Config" or in it, and a body has one field, beside it or in it, or none.
TEST(RuleRest, HoldsOneSwitchForTracking) {
    // "none" is an empty text, so it can be put in either place and adds no member there.
    const std::string none, on = R"("TrackEnable": true)", off = R"("TrackEnable": false)";
    for (const char* type : {"CrossLineDetection", "HighTossDetection", "NumberStat"})
        for (const auto& [beside, inside] :
             {std::pair(on, on), {on, none}, {none, on}, {off, on}, {on, off}, {off, none}, {none, off}}) {
            const RuleBuffer rules = readRule(type, "{" + inside + "}", beside);
            const json::Document text = written(rules);
            // Looks at one place. What was sent there must come back as it was. Where nothing was
            // sent, the switch may be missing or repeat the other place: with one side empty,
            // beside + inside is just the other text, so an added switch must be true for "on" and
            // false for "off".
            const auto expect = [&](json::Value object, const std::string& sent) {
                const json::Value is = object["TrackEnable"];
                if (sent == none)
                    EXPECT_TRUE(is.isNull() || is.flag() == (beside + inside == on))
                        << type << beside << inside;
                else
                    EXPECT_EQ(is.flag(), sent == on) << type << beside << inside;
            };
            expect(text.root()[0], beside);
            expect(text.root()[0]["Config"], inside);
        }
    // Sent as true in both places and turned off in the one field, it must not stay true in
    // either.
    RuleBuffer rules = readRule("CrossLineDetection", "{" + on + "}", on);
    rules.body<CrossLineDetectionRuleInfo>().bTrackEnable = 0;
    EXPECT_THAT(pack("VideoAnalyseRule", &rules.list), Not(HasSubstr(R"("TrackEnable" : true)")));
    // Sent only inside "Config", it is also written beside it once the application sets it.
    rules = readRule("CrossLineDetection", "{" + on + "}");
    rules.body<CrossLineDetectionRuleInfo>().bTrackEnable = 1;
    EXPECT_TRUE(written(rules).root()[0]["TrackEnable"].flag());
}

// "DetectType" and "Threshold" go by each other's places.
TEST(RuleRest, OfListsComesBackTogether) {
    // The unknown "New" stands once in the middle and once at the end, so the thresholds that
    // remain are 1 and 3 or 1 and 2.
    for (const char* types : {R"(["Loss", "New", "Frozen"])", R"(["Loss", "Frozen", "New"])"}) {
        RuleBuffer rules = readRule("VideoAbnormalDetection", std::string(R"({"DetectType": )") + types +
                                                                  R"(, "Threshold": [1, 2, 3]})");
        auto& body = rules.body<VideoAbnormalDetectionRuleInfo>();
        // The threshold of the unknown type is dropped along with it, which leaves two pairs. The
        // test stops here if that fails, since it goes on to change the second one.
        ASSERT_EQ(body.nThresholdNum, 2U);
        // A change elsewhere in the rule leaves both lists as the device sent them, with the third
        // threshold.
        body.nMinDuration = 9;
        EXPECT_THAT(writtenConfig(rules), HasSubstr("[ 1, 2, 3 ]"));
        // Now the fields count for both lists. If only the thresholds came from them, [1, 7] would
        // stand beside three types and the places would no longer match.
        body.nThreshold[1] = 7;
        EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("DetectType" : [ "Loss", "Frozen" ])"));
        EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("Threshold" : [ 1, 7 ])"));
    }

    // Where there is room for one of them only, neither comes back.
    std::string types, thresholds;
    // Thirty pairs that the fields don't take, then one that they do. Each piece ends with a
    // comma, so the last item can follow directly.
    for (int i = 0; i < 30; ++i) {
        types += "\"LensPollution\", ";
        thresholds += "30, ";
    }
    const RuleBuffer rules =
        readRule("VideoAbnormalDetection",
                 R"({"DetectType": [)" + types + R"("Loss"], "Threshold": [)" + thresholds + "39]}");
    // Both lists are down to the one known pair. A long list of types beside a single threshold
    // would give 39 to the wrong type.
    EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("DetectType" : [ "Loss" ])"));
    EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("Threshold" : [ 39 ])"));
}

// Items of lists are known wherever they stand, and by their texts when they were changed.
TEST(RuleRest, OfAnItemComesBackWithTheItem) {
    RuleBuffer rules = readRule("ObjectStateDetection", R"({"LinkGroup": [{"GroupID": "1", "Newer": 1},
        {"GroupID": "2", "Newer": 2}, {"GroupID": "3", "Newer": 3}]})");
    auto& body = rules.body<ObjectStateDetectionRuleInfo>();
    // Collects the unknown member of each group in the order written; a group without it counts as
    // 0.
    const auto newer = [&] {
        const json::Document config = json::Document::read(writtenConfig(rules));
        std::vector<int> all;
        for (const json::Value group : config["LinkGroup"]) all.push_back(group["Newer"].i32());
        return all;
    };
    EXPECT_THAT(newer(), testing::ElementsAre(1, 2, 3));
    // Moves the second and third groups down by one, as an application does to remove the first.
    // What belongs to them has to follow them to their new places.
    body.stuLinkGroup[0] = body.stuLinkGroup[1]; // the first one goes
    body.stuLinkGroup[1] = body.stuLinkGroup[2];
    // The switch differs from what was read, but the ID "3" still names the group.
    body.stuLinkGroup[1].bEnable = 1;
    body.nLinkGroupNum = 2;
    EXPECT_THAT(newer(), testing::ElementsAre(2, 3));
    // No group was sent with the ID "7", so this one counts as new and gets nothing, while its
    // neighbour keeps its 3.
    std::strcpy(body.stuLinkGroup[0].szGroupID, "7");
    EXPECT_THAT(newer(), testing::ElementsAre(0, 3));

    // Where texts are the same, what wasn't changed is known by all that it holds.
    rules = readRule("ConveyerBeltDetection", R"({"AlarmLevelThreshold": [
        {"AlarmRuleType": "NonLoad", "MinThreshold": 0.5, "MaxThreshold": 10, "AlarmLevel": 1},
        {"AlarmRuleType": "NonLoad", "MinThreshold": 10.5, "MaxThreshold": 20, "AlarmLevel": 2}]})");
    auto& levels = rules.body<ConveyerBeltDetectionRuleInfo>().stuAlarmLevelThreshold;
    // Both items are "NonLoad", so the text can't tell them apart. The first is as it was read and
    // claims its own 0.5; the second is the one with the new maximum.
    levels[1].nMaxThreshold = 30;
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"MinThreshold\" : 0.5"));
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"MaxThreshold\" : 30"));

    // Or by its numbers, when only something else was changed.
    rules = readRule("CrowdDetection", R"({"PeopleStatRegions": [
        {"Name": "Hall", "PeopleNumLimit": 10, "Region": [[1, 2]], "Newer": 1},
        {"Name": "Hall", "PeopleNumLimit": 20, "Region": [[3, 4]], "Newer": 2}]})");
    auto& crowd = rules.body<CrowdDetectionRuleInfo>();
    // Both regions are called "Hall" and this one no longer equals what was read. The limits, 10
    // and 20, still say which is which.
    crowd.stuPeopleStatRegions[0].stuRegion[0].nx = 5;
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"Newer\" : 1"));
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"Newer\" : 2"));
    // With the second region gone, the first must keep its own member and not take the other's.
    crowd.nPeopleStatRegionsNum = 1;
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"Newer\" : 1"));

    // Places that aren't in use are all the same, and don't stand in the way of the others.
    rules = readRule("ViolentThrowDetection", R"({"Regions": [{"RegionName": "Gate", "NewerAndOff": false},
        {"RegionName": "", "Newer": 1}, {"RegionName": "", "Newer": 1}]})");
    // Changes only the region with a name. The two after it are equal in all they hold, and each
    // must still get its "Newer" back, which is why the pattern asks for it twice.
    rules.body<ViolentThrowDetectionRuleInfo>().stuRegions[0].nDetectRegionNum = 1;
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"NewerAndOff\" : false"));
    EXPECT_THAT(writtenConfig(rules), testing::ContainsRegex("\"Newer\" : 1.*\"Newer\" : 1"));

    // The items of a long list leave room for what the rule itself has.
    std::string groups = R"({"GroupID": "0", "Newer": false})";
    // Twenty groups in all, each with an unknown member, compete with the single one that the rule
    // itself has.
    for (int i = 1; i < 20; ++i) groups += R"(, {"GroupID": ")" + std::to_string(i) + R"(", "Newer": false})";
    rules = readRule("FaceCompare", R"({"NewerAndOff": false, "LinkGroup": [)" + groups + "]}");
    EXPECT_THAT(writtenConfig(rules), HasSubstr("\"NewerAndOff\" : false"));

    // One that is added with the same texts has nothing yet, wherever it stands.
    rules = readRule("ConveyerBeltDetection", R"({"AlarmLevelThreshold": [
        {"AlarmRuleType": "NonLoad", "MinThreshold": 0.5, "MaxThreshold": 10}]})");
    auto& belt = rules.body<ConveyerBeltDetectionRuleInfo>();
    // The copy is equal to the item that was read, down to the last field, until the loop below
    // makes them differ.
    belt.stuAlarmLevelThreshold[1] = belt.stuAlarmLevelThreshold[0];
    belt.nAlarmLevelThresholdNum = 2;
    // Each turn makes the other of the two the added one: its maximum is 5, while the item at
    // !added holds 10 as it was read. So the 0.5 must go with the 10, first at place 0 and then at
    // place 1, and the one with 5 has a minimum of 0.
    for (const int added : {1, 0}) {
        belt.stuAlarmLevelThreshold[added].nMaxThreshold = 5;
        belt.stuAlarmLevelThreshold[!added].nMaxThreshold = 10;
        const json::Document config = json::Document::read(writtenConfig(rules));
        EXPECT_EQ(config["AlarmLevelThreshold"][added]["MinThreshold"].real(), 0);
        EXPECT_EQ(config["AlarmLevelThreshold"][!added]["MinThreshold"].real(), 0.5);
    }
}

// Reserved bytes may hold anything, also what was read for a rule of another type.
TEST(RuleRest, CountsOnlyWithItsMark) {
    RuleBuffer rules = readRule("StereoNumberStat", R"({"Direction": "LeftToRight"})");
    // One changed byte is enough for the kept text not to be used. What is left is the field,
    // which holds "LeftToR", the first seven characters.
    auto& bytes = rules.header().stuIdentity.byReserved2;
    *std::ranges::find(bytes, 'R') = 'r';
    EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("Direction" : "LeftToR")"));
    // The same result when the bytes are overwritten from end to end: what can't be recognised is
    // passed over and the fields are written.
    std::ranges::fill(bytes, '[');
    EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("Direction" : "LeftToR")"));

    rules = readRule("StayDetection", R"({"Newer": 1})");
    EXPECT_THAT(writtenConfig(rules), HasSubstr("Newer"));
    // The bytes are untouched, but now belong to a rule of another type, so the unknown member
    // isn't written for it.
    rules.header().dwRuleType = GetEventCodeByName("LeftDetection");
    EXPECT_THAT(writtenConfig(rules), Not(HasSubstr("Newer")));

    // One linkage for all rules doesn't give them one measure.
    rules = readRules(listOf({rule("StayDetection", R"({"SizeFilter": {"MeasureMode": "New"}})"),
                              rule("StayDetection", R"({"SizeFilter": {"MeasureMode": "Pixel"}})")}));
    // Copies the linkage of the first rule over that of the second, so the two are equal there
    // while their measures differ.
    rules.body<StayDetectionRuleInfo>(1).stuEventHandler =
        rules.body<StayDetectionRuleInfo>(0).stuEventHandler;
    // Returns a string of its own, as the document it is taken from is gone when the statement
    // ends.
    const auto measure = [&](int i) {
        return std::string(written(rules).root()[i]["Config"]["SizeFilter"]["MeasureMode"].str());
    };
    EXPECT_EQ(measure(0), "New");
    EXPECT_EQ(measure(1), "Pixel");
}

// The shortest first, and no byte more than there is room for.
TEST(RuleRest, IsAsMuchAsThereIsRoomFor) {
    // A short member, then thirty with forty characters each, more than is expected to fit.
    std::string members = R"("a": 1.5)";
    for (int i = 10; i < 40; ++i)
        members.append(", \"long").append(std::to_string(i)).append("\": \"").append(40, 'x').append("\"");
    // A name of 200 control characters. Each is one byte when read but six characters in the text,
    // so its size depends on the form in which it is counted. "z" is sent after it and must still
    // come back.
    std::string controls = ", \"";
    for (int i = 0; i < 200; ++i) controls += "\\u0001";
    const std::string config = "{" + members + controls + R"(": 1, "z": 2.5})";
    const RuleBuffer rules = readRule("StayDetection", config, R"("TrackEnable": true)");
    const json::Document text = written(rules);
    EXPECT_TRUE(text.root()[0]["TrackEnable"].flag());
    EXPECT_EQ(text.root()[0]["Config"]["a"].real(), 1.5);
    EXPECT_EQ(text.root()[0]["Config"]["z"].real(), 2.5);
    // Some of the long members are there too: room that the short ones leave is used.
    EXPECT_THAT(json::write(text.root()), HasSubstr(R"("long)"));
    EXPECT_EQ(text.root()[0]["Config"]["MinDuration"].i32(), 0);
}

TEST(RuleRest, HoldsWhichRuleItIs) {
    RuleBuffer rules = readRules(R"([{"Type": "StayDetection", "Id": 44, "Class": "Normal"},
                                     {"Type": "StayDetection", "Id": 300, "Class": "ParkMonitor"}])");
    RuleIdentity& second = rules.header(1).stuIdentity;
    // 300 doesn't fit the field, which holds 300 - 256 = 44, the same as the first rule's. The
    // fields alone couldn't tell these two IDs apart.
    EXPECT_EQ(second.nRuleId, 44);
    EXPECT_EQ(second.nClassIndex, 0U);
    EXPECT_EQ(written(rules).root()[0]["Id"].i32(), 44);
    // As long as the field says 44, the second rule is written with the 300 that was sent, and the
    // first with its own 44.
    EXPECT_EQ(written(rules).root()[1]["Id"].i32(), 300);
    EXPECT_EQ(written(rules).root()[1]["Class"].str(), "ParkMonitor");
    // Once changed, the fields decide for both members: 45 is written as it is, and class 2 as
    // "Traffic".
    second.nRuleId = 45;
    second.nClassIndex = 2;
    EXPECT_EQ(written(rules).root()[1]["Id"].i32(), 45);
    EXPECT_EQ(written(rules).root()[1]["Class"].str(), "Traffic");
}

// Texts in items of lists are kept by the items: a change to one leaves those of all others, however long.
TEST(WholeMembers, StayWithTheirItem) {
    // Put into items at different depths: in a list, in a list within a list, and beside an object
    // with a text of its own.
    const std::string longText(100, 'x');
    const struct {
        const char* type;
        std::string config;
        std::vector<std::string> values;
    } cases[] = {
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
    };
    for (const auto& [type, config, values] : cases) {
        RuleBuffer rules = readRule(type, config);
        // The quotes are part of what is looked for, so a text that was cut short doesn't match.
        for (const std::string& value : values)
            EXPECT_THAT(fieldsAlone(rules), HasSubstr("\"" + value + "\"")) << type;
    }
}

// A device that sent a switch learns that it was turned off. One that didn't may not know it.
TEST(WholeMembers, TellWhatWasSent) {
    for (const std::string state : {"true", "false"}) {
        RuleBuffer rules = readRule("NumberStat", R"({"AttrEnable": )" + state + "}");
        EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("AttrEnable" : )" + state));
        auto& enable = rules.body<NumberStatRuleInfo>().bAttrEnable;
        // Turns over whatever was read, through a reference into the body. The member must still
        // be written, only with the other value: leaving it out would tell the device nothing.
        enable = !enable;
        EXPECT_THAT(writtenConfig(rules), Not(HasSubstr(R"("AttrEnable" : )" + state)));
        EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("AttrEnable" : )"));
    }
    // The other half: not sent and still 0, the switch isn't mentioned; set by the application, it
    // is.
    RuleBuffer rules = readRule("NumberStat", "{}");
    EXPECT_THAT(writtenConfig(rules), Not(HasSubstr("AttrEnable")));
    rules.body<NumberStatRuleInfo>().bAttrEnable = 1;
    EXPECT_THAT(writtenConfig(rules), HasSubstr(R"("AttrEnable" : true)"));
}

} // namespace
