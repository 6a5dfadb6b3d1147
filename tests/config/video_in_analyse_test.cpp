/*
 * Reads the rules of video analysis into bodies that lie in buffers of the caller, edits these as
 * an application would, and packs them again. The fixture holds one configuration and lends a
 * buffer to each of the first two type slots; this has to happen before reading, which puts the
 * bodies there. Several tests then move, rename or copy bodies and check which device rule each is
 * still taken for, seen by its Id and by settings that its body has no room for. The last three
 * tests need no configuration: they hand a template method and a class number to
 * CLIENT_ParseVideoInAnalyse.
 */
#include "config/rule/rules.h"

#include <devcodec/config/video_in_analyse.h>
#include <devcodec/rule/crowd.h>
#include <devcodec/rule/junction.h>
#include <devcodec/rule/movement.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

constexpr std::int32_t smokeLength = 343488; // shorter than the body in a list of rules

// An input with room for two rules of its first type, and for two and a half of its second.
class VideoIn : public testing::Test {
protected:
    VideoIn() {
        std::memset(static_cast<void*>(config.get()), 'x', sizeof *config); // what is left of another use
        // After the fill, pointers and capacities hold garbage too. Those that tell the parser
        // where it may write must be set before the first read: a capacity of 0 or a null buffer
        // means that there is no room.
        for (VideoInAnalyseRuleInfo& input : config->stuInputs) {
            input.stuGlobal.PeriodCapacity = input.stuGlobal.CalibrateGroupCapacity = 0;
            for (VideoInAnalyseRuleTypeInfo& type : input.stuRuleTypes) type.pRuleBuf = nullptr;
        }
        // Buffers belong to slots and not to named types. This works because the first test's
        // reply puts SmokeDetection into slot 0 and StayDetection into slot 1.
        offer(0, smoke.list);
        offer(1, stay.list);
    }
    // Lends a buffer to a slot of the first input. Just the pointer and the length are copied, so
    // the buffer has to outlive each later read and pack.
    void offer(int type, const RuleListBuffer& buffer) {
        config->stuInputs[0].stuRuleTypes[type].pRuleBuf = buffer.pRuleBuf;
        config->stuInputs[0].stuRuleTypes[type].nRuleLen = buffer.nRuleLen;
    }
    // Hands on the parser's own result, 1 or 0, so that tests can expect a refusal as well.
    // Successive reads go into the same configuration and meet what the last one left.
    std::int32_t read(const std::string& text, std::uint32_t* returned = nullptr) {
        return CLIENT_ParseData("VideoInAnalyseRule", text.c_str(), config.get(), sizeof *config, returned);
    }

    std::unique_ptr<VideoInAnalyseRuleConfig> config = record<VideoInAnalyseRuleConfig>();
    RuleBuffer smoke{2 * smokeLength};
    RuleBuffer stay{sizeof(StayDetectionRuleInfo) * 5 / 2};
};

TEST_F(VideoIn, RulesStandUnderTheirType) {
    // The three copies of this rule are one more than the buffer of slot 1 can take.
    const std::string stayRule =
        rule("StayDetection", R"({"MinDuration": 9, "SizeFilter": {"MeasureMode": "New"}})");
    const std::string smokeRule = rule("SmokeDetection");
    const std::string schedule = R"([["1 08:00:00-18:00:00"]])";
    ASSERT_EQ(
        read(reply(R"([{"Global": {"Scene": {"Type": "Normal"}}, "Module": [{"Sensitivity": 5}], "Rules": {
        "NoSuchRule": {"Enable": true},
        "StayDetection": {"Enable": true, "EventHandler": {"RecordEnable": true, "TimeSection": )" +
                   schedule + "}, \"Rule\": " + listOf({stayRule, stayRule, stayRule}) +
                   R"(}, "SmokeDetection": {"Enable": false, "Rule": )" + listOf({smokeRule, smokeRule}) +
                   "}}}]")),
        1);
    const VideoInAnalyseRuleInfo& input = config->stuInputs[0];
    EXPECT_EQ(config->nInputNum, 1U);
    EXPECT_STREQ(input.stuGlobal.Type, "Normal");
    EXPECT_EQ(input.stuModules.stuModules[0].nSensitivity, 5);
    // Three types were sent, but NoSuchRule is unknown and takes no slot. Had it taken one, the
    // buffers would no longer match their types.
    ASSERT_EQ(input.nRuleTypeNum, 2U);
    // The reply names StayDetection first, yet SmokeDetection comes first here, so the slots don't
    // follow the order of the text.
    EXPECT_EQ(input.stuRuleTypes[0].dwRuleType, 0xdU);
    EXPECT_EQ(input.stuRuleTypes[0].nBodyLen, smokeLength);
    EXPECT_EQ(input.stuRuleTypes[0].nRuleCount, 2U);
    // Bodies follow each other at steps of nBodyLen, and each begins with its name. The second
    // name is therefore found exactly smokeLength bytes into the buffer.
    EXPECT_STREQ(reinterpret_cast<char*>(smoke.bytes() + smokeLength), "Gate");
    EXPECT_EQ(input.stuRuleTypes[1].nRuleCount, 2U) << "as many as there is room for";
    EXPECT_EQ(input.stuRuleTypes[1].stuTimeSection.sections[0][0].beginHour, 8);
    EXPECT_EQ(reinterpret_cast<StayDetectionRuleInfo*>(stay.bytes())[1].nMinDuration, 9);

    const auto written = json::Document::read(pack("VideoInAnalyseRule", config.get()));
    const json::Value first = written.root()[0], rules = first["Rules"];
    EXPECT_EQ(first["Global"]["Scene"]["Type"].str(), "Normal");
    EXPECT_EQ(first["Module"][0]["Sensitivity"].i32(), 5);
    EXPECT_EQ(rules.size(), 2);
    const json::Value linked = rules["StayDetection"], single = rules["SmokeDetection"];
    EXPECT_TRUE(linked["Enable"].flag());
    EXPECT_TRUE(linked["EventHandler"]["RecordEnable"].flag());
    EXPECT_EQ(linked["EventHandler"]["TimeSection"][0][0].str(), "1 08:00:00-18:00:00");
    // Just the two rules that had room are written; the third was dropped while reading.
    EXPECT_EQ(linked["Rule"].size(), 2);
    EXPECT_EQ(linked["Rule"][1]["Config"]["MinDuration"].i32(), 9);
    EXPECT_EQ(linked["Rule"][1]["Config"]["SizeFilter"]["MeasureMode"].str(), "New") << "and unknown";
    EXPECT_TRUE(linked["Rule"][1]["EventHandler"].isNull()) << "the type's holds";
    // The opposite case: SmokeDetection came without an EventHandler for the whole type, so none
    // is written there, and the rule's own one is written below.
    EXPECT_TRUE(single["EventHandler"].isNull());
    EXPECT_EQ(single["Rule"].size(), 2);
    EXPECT_TRUE(single["Rule"][1]["EventHandler"]["RecordEnable"].flag());
}

TEST_F(VideoIn, BodiesPointToArraysOfTheCaller) {
    RuleBuffer rioters(2 * sizeof(RioterDetectionRuleInfo));
    std::memset(rioters.bytes(), 'x', 2 * sizeof(RioterDetectionRuleInfo)); // what is left of another type
    // Takes the place of the smaller smoke buffer in slot 0, which is the slot that the reply's
    // single type gets.
    offer(0, rioters.list);
    const std::string list = R"([{"Index": 4, "StayTime": 5}, {"Index": 6, "StayTime": 7}])";
    const auto table = [](const std::string& settings) {
        const std::string sent = rule("RioterDetection", settings);
        return reply(R"([{"Rules": {"RioterDetection": {"Rule": )" + listOf({sent, sent}) + "}}}]");
    };
    const std::string patrolled = table(R"({"PatrolLinkage": {"Preset": {"List": )" + list + "}}}");
    ASSERT_EQ(read(patrolled), 1);
    // Refers to bytes in the second body, so it shows the result of each later read without being
    // fetched again.
    auto& patrol = reinterpret_cast<RioterDetectionRuleInfo*>(rioters.bytes())[1].stuPatrolLinkage;
    // The fill left garbage where this pointer lies. The first read clears it instead of writing
    // presets to wherever it points.
    EXPECT_EQ(patrol.pstuPresetList, nullptr);

    PatrolPresetEntry presets[2] = {};
    // The array can be supplied only now, because the first read reset the pointer. The next read
    // finds the same type in the slot, keeps pointer and capacity, and fills in both presets.
    patrol.pstuPresetList = presets;
    patrol.nPresetListCapacity = 2;
    ASSERT_EQ(read(patrolled), 1);
    EXPECT_EQ(patrol.nPresetListNum, 2U);
    const auto written = json::Document::read(pack("VideoInAnalyseRule", config.get()));
    const json::Value rules = written.root()[0]["Rules"]["RioterDetection"]["Rule"];
    // The first body was given no array, so the presets are looked for in the second rule.
    EXPECT_EQ(json::write(rules[1]["Config"]["PatrolLinkage"]["Preset"]["List"]), normal(list));

    ASSERT_EQ(read(table("{}")), 1); // another device has no presets, and gets none
    // The pointer survives, and so does the array's old content, but none of those entries is
    // written any more.
    EXPECT_EQ(patrol.pstuPresetList, presets);
    EXPECT_THAT(pack("VideoInAnalyseRule", config.get()), testing::Not(testing::HasSubstr("StayTime")));
}

TEST_F(VideoIn, RulesThatCantBeWrittenAreNotLost) {
    ASSERT_EQ(read(reply(R"([{"Rules": {"TrafficNoPassing": {"Rule": [{"Name": "n"}]}}}])")), 1);
    EXPECT_EQ(config->stuInputs[0].stuRuleTypes[0].nRuleCount, 1U);
    char text[1 << 16];
    // The rule was read and counted, but it can't be turned back into text. The whole call fails
    // instead of yielding a table that silently lacks the rule.
    EXPECT_EQ(CLIENT_PacketData("VideoInAnalyseRule", config.get(), sizeof *config, text, sizeof text), 0);
}

// Bodies are shorter here than their structures. Who gives the whole structure has its last fields, too.
TEST_F(VideoIn, RulesKeepWhatTheirBodiesCantHold) {
    RuleBuffer slow(2 * sizeof(TrafficOverSpeedRuleInfo));
    offer(0, slow.list);
    const std::string limits =
        R"({"SpeedLimit": [40, 120], "SpeedLimitForSize": true, "SmallCarSpeedLimit": [70, 120],
        "BigCarSpeedLimit": [60, 100], "YellowSpeedLimit": [50, 90], "UnderSpeedMargin": 5, "OverSpeedMargin": 10,
        "BigCarUnderSpeedMargin": 6, "BigCarOverSpeedMargin": 11, "SnapMotorcycle": true, "SnapNoPlateMotor": 1})";
    // Both rules get the same Id 300 and the same limits, so just the name tells them apart.
    const auto table = [&](const std::string& name) {
        return R"({"Name": ")" + name + R"(", "Id": 300, "Class": "Traffic", "Config": )" + limits + "}";
    };
    ASSERT_EQ(read(reply(R"([{"Rules": {"TrafficUnderSpeed": {"Rule": )" + listOf({table("A"), table("B")}) +
                         "}}}]")),
              1);
    VideoInAnalyseRuleTypeInfo& type = config->stuInputs[0].stuRuleTypes[0];
    // Packs afresh on each call and so sees the latest edits. A pair of 300 and 120 means that the
    // rule was recognised as the device's; 0 and 0 means that it counts as new, without the Id and
    // without the limit that its body can't hold.
    const auto written = [&](int rule) {
        const auto text = json::Document::read(pack("VideoInAnalyseRule", config.get()));
        const json::Value sent = text.root()[0]["Rules"]["TrafficUnderSpeed"]["Rule"][rule];
        return std::pair(sent["Id"].i32(), sent["Config"]["SmallCarSpeedLimit"][1].i32());
    };
    const auto text = json::Document::read(pack("VideoInAnalyseRule", config.get()));
    const json::Value speed = text.root()[0]["Rules"]["TrafficUnderSpeed"]["Rule"][1]["Config"];
    // Goes through the limits by name and compares each with what the second rule writes,
    // including those that lie beyond the end of its body.
    json::Document::read(limits).root().members([&](std::string_view name, json::Value limit) {
        EXPECT_EQ(json::write(speed[name]), json::write(limit)) << name;
    });

    auto& first = *reinterpret_cast<TrafficOverSpeedRuleInfo*>(slow.bytes());
    // The second body starts nBodyLen bytes in, which is less than the size of the structure. The
    // two references therefore overlap, and fields of `first` beyond nBodyLen are really bytes of
    // `second`.
    auto& second = *reinterpret_cast<TrafficOverSpeedRuleInfo*>(slow.bytes() + type.nBodyLen);
    std::strcpy(second.szName, "C");
    EXPECT_EQ(written(1), std::pair(300, 120)) << "it was only renamed";
    std::strcpy(second.szName, "B");
    // Keeps the first body so that it can be put back after the edits that overwrite it.
    std::vector<std::byte> deleted(slow.bytes(), slow.bytes() + type.nBodyLen);
    // Copies just nBodyLen bytes. With the size of the structure, source and target would overlap,
    // which memcpy doesn't allow.
    std::memcpy(&first, &second, type.nBodyLen);
    type.nRuleCount = 1;
    EXPECT_EQ(written(0), std::pair(300, 120)) << "it took the place of another one";
    std::strcpy(first.szName, "C");
    EXPECT_EQ(written(0), std::pair(300, 120)) << "and was renamed";
    // The second body was never cleared, so raising the count brings it back. Both bodies now stem
    // from the same rule: the one still named "B" fits better, and the one named "C" counts as the
    // copy.
    type.nRuleCount = 2;
    EXPECT_EQ(written(0), std::pair(0, 0)) << "it was copied";
    std::ranges::copy(deleted, slow.bytes());

    // Applications copy a linkage, and its reserved bytes with it.
    std::memcpy(&second.stuEventHandler, &first.stuEventHandler, sizeof first.stuEventHandler);
    // Both bodies now carry the linkage of the first rule. It goes on identifying the first, while
    // the second no longer has anything that leads to its own Id and limits.
    EXPECT_EQ(written(0), std::pair(300, 120));
    EXPECT_EQ(written(1), std::pair(0, 0));

    // With a single rule and the full length, the last fields count as part of the body. They are
    // then taken from the structure and no longer from what was remembered.
    type.nRuleCount = 1;
    type.nBodyLen = sizeof(TrafficOverSpeedRuleInfo);
    // The structure has the upper limit first, the text has it second. So 110 at index 0 here
    // replaces the 120 at index 1 of the text, and the Id stays 300.
    first.nSmallCarSpeedLimit[0] = 110; // the upper one
    EXPECT_EQ(written(0), std::pair(300, 110));
}

// Applications move rules and copy them and their linkages, but an ID stays with its rule.
TEST_F(VideoIn, RulesKeepTheirIds) {
    struct Rule {
        const char* name;
        int body, linkage; // which of the device's rules they are from
        int id;            // that the device gets back
    };
    // An Id comes back just where body and linkage stem from the same rule, and for one of two
    // copies. In the first case A is gone and B is now X, but body 1 with linkage 1 still gives 2.
    // With swapped linkages neither rule fits, and both get 0, since a wrong Id would overwrite
    // another rule.
    const struct {
        const char* edit;
        std::vector<const char*> names;
        std::vector<Rule> rules;
    } cases[] = {
        {"another one was deleted, and one renamed", {"A", "B", "C"}, {{"X", 1, 1, 2}, {"C", 2, 2, 3}}},
        {"the others were numbered anew", {"1", "2", "3"}, {{"1", 1, 1, 2}, {"2", 2, 2, 3}}},
        {"a copy was added", {"A", "B"}, {{"B", 1, 1, 2}, {"B", 1, 1, 0}}},
        {"and the copy renamed", {"A", "B"}, {{"B", 1, 1, 2}, {"X", 1, 1, 0}}},
        {"all have one's linkage, and it was renamed", {"A", "B"}, {{"A", 0, 1, 0}, {"X", 1, 1, 2}}},
        {"and all have the same name", {"A", "A"}, {{"A", 0, 1, 0}, {"A", 1, 1, 2}}},
        {"and it was deleted", {"A", "B"}, {{"A", 0, 1, 0}}},
        {"the linkages were swapped", {"A", "B"}, {{"A", 0, 1, 0}, {"B", 1, 0, 0}}},
    };
    RuleBuffer buffer(3 * sizeof(StayDetectionRuleInfo));
    offer(0, buffer.list);
    VideoInAnalyseRuleTypeInfo& type = config->stuInputs[0].stuRuleTypes[0];
    // Indexing by the structure presumes that a StayDetection body has its full size, unlike the
    // speed rules above, which need steps of nBodyLen.
    auto* bodies = reinterpret_cast<StayDetectionRuleInfo*>(buffer.bytes());
    for (const auto& [edit, names, rules] : cases) {
        std::vector<std::string> sent;
        for (const char* name : names) {
            // The number serves as the Id and as MinDuration. Bodies thus differ even in the case
            // where both rules are named "A".
            const std::string id = std::to_string(sent.size() + 1);
            sent.push_back(R"({"Name": ")" + std::string(name) + R"(", "Id": )" + id +
                           R"(, "Config": {"MinDuration": )" + id + "}}");
        }
        ASSERT_EQ(read(reply(R"([{"Rules": {"StayDetection": {"Rule": )" + listOf(sent) + "}}}]")), 1);
        // A copy of what the device sent. The loop below overwrites the bodies in place, so a body
        // that is used twice or moved must be taken from here.
        const std::vector<StayDetectionRuleInfo> device(bodies, bodies + names.size());
        type.nRuleCount = 0;
        for (const auto& [name, body, linkage, id] : rules) {
            // Copies the whole body first and then changes name and linkage; the other way round,
            // the copy would undo both. The count grows along with the bodies.
            StayDetectionRuleInfo& rule = bodies[type.nRuleCount++] = device[body];
            std::strcpy(rule.szName, name);
            rule.stuEventHandler = device[linkage].stuEventHandler;
        }
        const auto text = json::Document::read(pack("VideoInAnalyseRule", config.get()));
        const json::Value written = text.root()[0]["Rules"]["StayDetection"]["Rule"];
        for (std::size_t i = 0; i < rules.size(); ++i)
            EXPECT_EQ(written[i]["Id"].i32(), rules[i].id) << edit << ": " << i;
    }
}

// A camera that turns has rules of the same name and settings for several presets.
TEST_F(VideoIn, RulesOfOtherPresetsAndObjectsAreNoCopies) {
    RuleBuffer buffer(2 * sizeof(StayDetectionRuleInfo));
    offer(0, buffer.list);
    auto* bodies = reinterpret_cast<StayDetectionRuleInfo*>(buffer.bytes());
    // Each round adds one member to the second rule. Name and settings are otherwise the same, so
    // that member alone tells the two bodies apart.
    for (const std::string differs : {R"("PtzPresetId": 2)", R"("ObjectTypes": ["Vehicle"])"}) {
        const std::string rules = R"([{"Name": "A", "Id": 1}, {"Name": "A", "Id": 2, )" + differs + "}]";
        ASSERT_EQ(read(reply(R"([{"Rules": {"StayDetection": {"Rule": )" + rules + "}}}]")), 1);
        // Now both bodies have the linkage of rule 2. Body 0 lacks the differing member and so
        // gets Id 0, while body 1 keeps its 2.
        bodies[0].stuEventHandler = bodies[1].stuEventHandler;
        const auto text = json::Document::read(pack("VideoInAnalyseRule", config.get()));
        const json::Value written = text.root()[0]["Rules"]["StayDetection"]["Rule"];
        EXPECT_EQ(written[0]["Id"].i32(), 0) << differs;
        EXPECT_EQ(written[1]["Id"].i32(), 2) << differs;
    }
}

TEST_F(VideoIn, RulesThatDontLieInTheirBufferAreNoEmptyList) {
    // This buffer has room for two and a half bodies, which makes a count of 3 impossible below.
    offer(0, stay.list);
    VideoInAnalyseRuleTypeInfo& type = config->stuInputs[0].stuRuleTypes[0];
    ASSERT_EQ(read(reply(R"([{"Rules": {"StayDetection": {"Rule": [{"Name": "a"}]}}}])")), 1);
    std::vector<char> text(1 << 16);
    const auto result = [&] {
        return CLIENT_PacketData("VideoInAnalyseRule", config.get(), sizeof *config, text.data(), 1 << 16);
    };
    // Succeeds before any edit, so the failures that follow come from the changed count and
    // length.
    EXPECT_EQ(result(), 1);
    type.nRuleCount = 3;
    EXPECT_EQ(result(), 0);
    type.nRuleCount = 1;
    // A count of 1 without a length describes no body. Written as an empty list, it would tell the
    // device to drop its rules.
    type.nBodyLen = 0;
    EXPECT_EQ(result(), 0);
}

TEST_F(VideoIn, HoldsThreeInputs) {
    std::uint32_t returned = 0;
    // Five inputs are sent and three are kept. The two others are dropped without an error, and
    // the size returned is that of the whole structure.
    ASSERT_EQ(read(reply("[{}, {}, {}, {}, {}]"), &returned), 1);
    EXPECT_EQ(returned, sizeof *config);
    EXPECT_EQ(config->nInputNum, 3U);
    const auto written = json::Document::read(pack("VideoInAnalyseRule", config.get()));
    EXPECT_EQ(written.root().size(), 3);
    // An input without rules writes an empty array, although rules otherwise stand in an object by
    // type.
    EXPECT_EQ(json::write(written.root()[2]["Rules"]), normal("[]"));

    // Refused are a single object instead of a list of inputs, lists in place of inputs, and an
    // error from the device.
    for (const std::string& refused :
         {reply("{}"), reply(R"([[{"Rules": {}}], []])"), std::string(R"({"result": false, "error": {}})")})
        EXPECT_EQ(read(refused), 0) << refused;
    // A refusal doesn't leave the three inputs of the earlier read in place.
    EXPECT_EQ(config->nInputNum, 0U);
    // Without a table the call still succeeds, but it returns 0 bytes. Callers have to look at the
    // size as well as at the result.
    EXPECT_EQ(read("{}", &returned), 1);
    EXPECT_EQ(returned, 0U);
}

// Wraps the parameters like an answer of the device, without a "result" member, and passes the
// size of the output on, so that tests can also claim too small a one.
std::int32_t propose(const char* method, std::uint32_t kind, const std::string& params, void* output,
                     std::size_t size) {
    const std::string text = R"({"params": )" + params + "}";
    return CLIENT_ParseVideoInAnalyse(method, kind, text.c_str(), static_cast<std::uint32_t>(text.size()),
                                      output, static_cast<std::uint32_t>(size));
}

TEST(VideoInProposals, OfAScene) {
    constexpr const char* method = "VideoInAnalyse.getTemplateGlobal";
    const auto scene = record<VideoInAnalyseTemplateGlobal>();
    ASSERT_EQ(propose(method, 4, R"({"CalibrateArea": [{"Type": "Any"}], "Scene": {"Type": "FaceDetection",
        "PtzPresetId": 3, "Detail": {"CameraHeight": 2.5, "FaceAngleUp": 7}}})",
                      scene.get(), sizeof *scene),
              1);
    EXPECT_EQ(scene->stuCalibrateArea.Areas[0].Type, 4);
    EXPECT_EQ(scene->nClassIndex, 4U);
    EXPECT_EQ(scene->nPtzPresetId, 3);
    EXPECT_EQ(scene->stuDetail.Face.CameraHeight, 2.5);
    EXPECT_EQ(scene->stuDetail.Face.FaceAngleUp, 7);
    // One byte less than the structure is enough for a refusal.
    EXPECT_EQ(propose(method, 4, "{}", scene.get(), sizeof *scene - 1), 0);
}

TEST(VideoInProposals, OfAModule) {
    constexpr const char* method = "VideoInAnalyse.getTemplateModule";
    const auto module = record<VideoAnalyseModuleInfo>();
    const std::string params = R"({"Traffic": {"Sensitivity": 8}})";
    // Counts that the parameters don't mention have to be reset, or regions of the earlier class
    // would seem to belong to this one.
    module->nExcludeRegionNum = module->nDetectRegionNum = 1; // of another class
    EXPECT_EQ(propose(method, 2, params, module.get(), sizeof *module), 1);
    EXPECT_EQ(module->nSensitivity, 8);
    EXPECT_EQ(module->nExcludeRegionNum + module->nDetectRegionNum, 0U);
    // The same parameters are refused for each of these class numbers; just 2 goes with "Traffic"
    // here.
    for (const std::uint32_t other : {0U, 1U, 105U, 0xFFFFFFFFU})
        EXPECT_EQ(propose(method, other, params, module.get(), sizeof *module), 0) << other;
    // Method names are matched with their case, so this spelling is refused although the class
    // fits.
    EXPECT_EQ(propose("VideoInAnalyse.gettemplatemodule", 2, params, module.get(), sizeof *module), 0);
}

TEST(VideoInProposals, OfRules) {
    // In this list a CFG_RULE_INFO header stands before each body, so the room for a rule is the
    // sum of both sizes.
    RuleBuffer rules(4 * (sizeof(CFG_RULE_INFO) + sizeof(StayDetectionRuleInfo)));
    const std::string params = R"({"Normal": {"a": {"Type": "StayDetection", "Id": 7, "Name": "first"},
        "b": {"Type": "NoSuchRule", "Class": "Normal"},
        "c": {"Type": "StayDetection", "Class": "Traffic", "Name": "last"}}})";
    ASSERT_EQ(propose("VideoInAnalyse.getTemplateRule", 1, params, &rules.list, sizeof rules.list), 1);
    // The rule of unknown type is left out, and "c" moves up to index 1. Fatal, because the lines
    // below look into both rules.
    ASSERT_EQ(rules.list.nRuleCount, 2);
    // Rule "a" names no class and gets 0, although it stands under "Normal" and class 1 was asked
    // for. Rule "c" gets 2 from its own "Traffic".
    EXPECT_EQ(rules.header(0).stuIdentity.nClassIndex, 0U);
    EXPECT_EQ(rules.header(0).stuIdentity.nRuleId, 0) << "a rule of the device may have this ID";
    EXPECT_STREQ(rules.body<StayDetectionRuleInfo>(0).szName, "first");
    EXPECT_EQ(rules.header(1).stuIdentity.nClassIndex, 2U);
    EXPECT_STREQ(rules.body<StayDetectionRuleInfo>(1).szName, "last");
    rules.list.nRuleLen = 100;
    EXPECT_EQ(propose("VideoInAnalyse.getTemplateRule", 1, params, &rules.list, sizeof rules.list), 0);
    // Too short a buffer refuses the call and leaves the old count as it was.
    EXPECT_EQ(rules.list.nRuleCount, 2);
}

} // namespace
