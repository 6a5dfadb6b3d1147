// Lists of rules and schemes of lists, with buffers and texts as good and as bad as they come.

#include "config/rule/rule_list.h"
#include "config/rule/rules.h"
#include "config/rule/type.h"
#include "protocol/names/event_names.h"

#include <devcodec/rule/city_parking.h>

using namespace devcodec;
using namespace devcodec::test;
using config::GetAlarmTypeSize;
using config::GetRuleBufferSize;
using testing::Each;

namespace {

// Checks how lists of rules get from a device's text into a caller's buffer and back, and how
// schemes, which are lists of such lists, do the same. In the buffer the records lie one behind
// another, each a CFG_RULE_INFO followed by nBodyLen bytes of body, while a RuleListBuffer holds
// the pointer, the room and the count. A reader first needs the size for its table, then parses
// into a buffer of that size. Many tests fill memory with 0x55 or set a count to 9 before a call,
// which tells what the call wrote from what it left alone.
constexpr std::size_t headerSize = sizeof(CFG_RULE_INFO);
// Whole records of StayDetection (type 6) and CrossLineDetection (type 2). The body sizes are
// plain numbers and not sizeof, so a changed struct layout makes these tests fail instead of
// moving along with it.
constexpr std::size_t staySize = headerSize + 344000, lineSize = headerSize + 689688;
// What a 32-bit field reads as after its bytes were filled with 0x55.
constexpr std::uint32_t untouched = 0x55555555;

// Takes the bare table, without the reply around it that parseTable adds.
std::size_t neededFor(const std::string& table) {
    return GetRuleBufferSize(json::Document::read(table).root());
}

// The size passed here is that of the RuleListBuffer itself. The room for the rules is what its
// nRuleLen says.
std::int32_t parseTable(RuleListBuffer& list, const std::string& table) {
    return CLIENT_ParseData("RemoteVideoAnalyseRule", reply(table).c_str(), &list, sizeof list, nullptr);
}

// The size of `text` is the room for the result, including its terminating zero.
std::int32_t packList(const RuleListBuffer& list, std::vector<char>& text) {
    return CLIENT_PacketData("AudioAnalyseRule", &list, sizeof list, text.data(),
                             static_cast<std::uint32_t>(text.size()));
}

// Whatever its own fields are, a rule keeps what all rules have.
TEST(RuleTypes, AllKeepWhatRulesShare) {
    int types = 0;
    // Walks through the codes instead of a list of names, so a newly added type below 0x2000 is
    // tested without a change here.
    for (std::uint32_t code = 0; code < 0x2000; ++code) {
        const config::RuleType* type = config::findRuleType(code);
        if (!type) continue;
        ++types;
        const std::string name(GetEventNameByCode(code));
        // Neither "Newer" nor, for many bodies, "TrackEnable" needs a field of its own: both are
        // expected back for each type that can be written.
        const std::string table = listOf({rule(name, R"({"Newer": 1.5})", R"("TrackEnable": true)")});
        RuleBuffer rules = readRules(table, neededFor(table));
        ASSERT_EQ(rules.list.nRuleCount, 1) << name;
        EXPECT_EQ(rules.header().dwRuleType, code) << name;
        EXPECT_EQ(rules.header().nBodyLen, static_cast<std::int32_t>(GetAlarmTypeSize(code))) << name;
        // A type with a refusal can be read but not written, so there is no text to compare.
        if (type->refusal) continue;
        const auto sent = json::Document::read(table),
                   written = json::Document::read(pack("VideoAnalyseRule", &rules.list));
        const bool audio = name == "AudioAbnormalDetection"; // which has neither a preset nor objects
        // For the audio rule "Id" is simply compared again in place of the two members that it
        // lacks.
        for (const char* member : {"Type", "Name", "Enable", "Id", "Class", "EventHandler",
                                   audio ? "Id" : "PtzPresetId", audio ? "Id" : "ObjectTypes"})
            EXPECT_EQ(json::write(written.root()[0][member]), json::write(sent.root()[0][member])) << name;
        EXPECT_TRUE(written.root()[0]["TrackEnable"].flag()) << name;
        EXPECT_EQ(written.root()[0]["Config"]["Newer"].real(), 1.5) << name;
    }
    // Without a lower limit the test would pass even if no type were found and nothing compared.
    EXPECT_GE(types, 197);
}

TEST(RuleTypes, HaveTheSizesOfTheirBodies) {
    // Size 0 stands for a code that is no rule type, such as 0, 1 or 0xFFFFFFFF. Type 1256 has a
    // size although it can't be written, because its body is still read.
    const std::pair<std::uint32_t, std::uint32_t> sizes[] = {
        {2, 689688},    {3, 689704}, {13, 343500}, {263, 343380}, {273, 132}, {303, 343500},  {663, 7516356},
        {1256, 371400}, {0, 0},      {1, 0},       {17, 0},       {1170, 0},  {0xFFFFFFFF, 0}};
    for (const auto& [code, size] : sizes) EXPECT_EQ(GetAlarmTypeSize(code), size) << code;
}

// A body made up for this test. It starts with fields that rules share and then has nPresets
// directly before nPresetNum, so that two offsets are enough to mark the caller's part.
struct PatrolRule {
    char szName[128];
    std::int32_t bEnable;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    std::uint32_t nPresets[2]; // where the caller has an array, and how much it holds
    std::uint32_t nPresetNum;
};

TEST(RuleTypes, LeaveWhatIsTheCallersOwn) {
    constexpr auto patrol = [](auto& io, auto& r) { io.num("PresetNum", r.nPresetNum); };
    // The two offsets mark the bytes from nPresets up to, but not including, nPresetNum. Parsing
    // has to leave these alone and may clear what lies around them.
    const config::RuleType type{11, config::body<PatrolRule>(patrol, {offsetof(PatrolRule, nPresets),
                                                                      offsetof(PatrolRule, nPresetNum)})};
    const auto text = json::Document::read(R"({"Name": "Gate", "Enable": true})");
    const auto memory = std::make_unique<std::byte[]>(headerSize + sizeof(PatrolRule));
    std::memset(memory.get(), 0x55, headerSize + sizeof(PatrolRule));
    auto& body = *reinterpret_cast<PatrolRule*>(memory.get() + headerSize);

    config::ParseRuleBody(type, text.root(), &body, sizeof body);
    EXPECT_STREQ(body.szName, "Gate");
    // The text has no schedule and no PresetNum, so these zeros come from clearing the body: the
    // 0x55 bytes are gone both before and after the caller's part.
    EXPECT_EQ(body.stuTimeSection[6][9].endSecond, 0);
    EXPECT_THAT(body.nPresets, Each(untouched));
    EXPECT_EQ(body.nPresetNum, 0U);
}

TEST(RuleList, HoldsOneRecordForEachRuleThatItKnows) {
    const std::string table =
        R"([{"Type": "StayDetection", "Id": 300, "Class": "KuTrack"}, {"Type": "Juggling"}, {},
        null, {"Type": "TrafficNoPassing"}, {"Type": "CrossLineDetection", "Class": "kutrack", "Enable": "false"}])";
    const std::size_t needed = neededFor(table);
    // Of the six entries two become records. The other four (an unknown type, an empty object,
    // null and TrafficNoPassing) still count with the size of a header each.
    EXPECT_EQ(needed, staySize + lineSize + 4 * headerSize);

    RuleBuffer rules(needed);
    std::memset(rules.bytes(), 0x55, needed);
    EXPECT_EQ(parseTable(rules.list, table), 1);
    ASSERT_EQ(rules.list.nRuleCount, 2);
    EXPECT_EQ(rules.header(0).dwRuleType, 6U);
    // The Id is kept in one byte here: 300 - 256 = 44.
    EXPECT_EQ(rules.header(0).stuIdentity.nRuleId, 44);
    EXPECT_EQ(rules.header(0).stuIdentity.nClassIndex, 23U);
    EXPECT_EQ(rules.header(1).dwRuleType, 2U);
    // Class names are compared with their case: "KuTrack" is 23, but "kutrack" is not found and
    // gives 0.
    EXPECT_EQ(rules.header(1).stuIdentity.nClassIndex, 0U);
    // The second record follows the first without a gap for the skipped entries. That leaves four
    // headers' worth of bytes at the end, which must be cleared of their 0x55.
    EXPECT_THAT(std::vector(rules.record(2), rules.bytes() + needed), Each(std::byte{0}));

    // One byte too few refuses the whole table, although the two records alone would fit. Neither
    // the count nor the buffer changes.
    RuleBuffer small(needed - 1);
    std::memset(small.bytes(), 0x55, needed - 1);
    small.list.nRuleCount = 9;
    EXPECT_EQ(parseTable(small.list, table), 0);
    EXPECT_EQ(small.list.nRuleCount, 9);
    EXPECT_EQ(small.header().dwRuleType, untouched);
}

// Bodies have up to 7.5 MB. A short text of 32 such rules must not take a second and a quarter of a gigabyte.
TEST(RuleList, TouchesOnlyWhatItFills) {
    const std::string table =
        R"([{"Type": "ParkingLotStatusDetection", "EventHandler": {"MonitorTour": [{}]}}])";
    RuleBuffer rules(neededFor(table));
    auto& body = *reinterpret_cast<ParkingLotStatusDetectionRuleInfo*>(rules.bytes() + headerSize);
    // The text fills one MonitorTour and no ParkingGroup, so the last element of each array is out
    // of its reach. Clearing the whole body would wipe the marks set here.
    std::uint32_t& lastTour = std::end(body.stuEventHandler.stuMonitorTour)[-1].nChannelNum;
    std::uint32_t& lastGroup = std::end(body.stuParkingGroup)[-1].nParkingArrayNum;
    lastTour = lastGroup = untouched;
    EXPECT_TRUE(config::PraseRuleInfo(json::Document::read(table).root(), rules.list, config::From::event));
    EXPECT_EQ(rules.list.nRuleCount, 1);
    EXPECT_EQ(lastTour, untouched);
    EXPECT_EQ(lastGroup, untouched);
}

TEST(RuleList, EndsAfter32Rules) {
    const std::string table = listOf(std::vector<std::string>(40, R"({"Type": "StayDetection"})"));
    // Both the size and the parser stop at 32, so the last eight of the 40 rules are dropped
    // without an error.
    EXPECT_EQ(neededFor(table), 32 * staySize);
    RuleBuffer rules(32 * staySize);
    EXPECT_EQ(parseTable(rules.list, table), 1);
    EXPECT_EQ(rules.list.nRuleCount, 32);
}

TEST(RuleList, IsEmptyWithoutRulesButNotForARefusalOrAnotherForm) {
    const std::string rulesAtRoot = R"({"VideoAnalyseRule": [{"Type": "StayDetection"}]})";
    // A count of 9 is the one set before the call, so it means that nothing was touched. The table
    // 0 is taken as an empty list while 7 is refused, and IVSFramRule looks for its rules at the
    // root, so it finds none in the usual reply.
    const struct {
        const char* name;
        std::string text;
        std::int32_t result;
        std::int32_t count;
    } cases[] = {
        {"VideoAnalyseRule", reply("[]"), 1, 0},
        {"VideoAnalyseRule", reply("[null, [], {}]"), 1, 0},
        {"VideoAnalyseRule", reply("0"), 1, 0},
        {"VideoAnalyseRule", reply("7"), 0, 9},
        {"VideoAnalyseRule", reply(R"({"Type": "StayDetection"})"), 0, 9},
        {"VideoAnalyseRule", reply(R"([[{"Type": "StayDetection"}], [{"Type": "StayDetection"}]])"), 0, 9},
        {"VideoAnalyseRule", "{}", 1, 0},
        {"VideoAnalyseRule", R"({"params": {"table": [{"Type": "StayDetection"}]}})", 1, 1},
        {"VideoAnalyseRule", R"({"result": false, "error": {"code": 5}})", 0, 9},
        {"VideoAnalyseRule", "no JSON", 0, 9},
        {"IVSFramRule", rulesAtRoot, 1, 1},
        {"IVSFramRule", reply(R"([{"Type": "StayDetection"}])"), 1, 0},
        {"IVSFramRule", R"({"result": false})", 0, 9},
    };
    for (const auto& [name, text, result, count] : cases) {
        RuleBuffer rules(staySize);
        rules.list.nRuleCount = 9;
        rules.header().dwRuleType = untouched;
        EXPECT_EQ(CLIENT_ParseData(name, text.c_str(), &rules.list, sizeof rules.list, nullptr), result)
            << text;
        EXPECT_EQ(rules.list.nRuleCount, count) << text;
        // A refusal leaves the mark in the header. Otherwise one StayDetection gives 1 * 6 = 6,
        // and an empty list gives 0 because the buffer is cleared even then.
        EXPECT_EQ(rules.header().dwRuleType, result == 0 ? untouched : count * 6U) << text;
    }
}

TEST(RuleList, NeedsABufferForItsRules) {
    const std::string stay = R"([{"Type": "StayDetection"}])";
    RuleBuffer rules(staySize);
    RuleListBuffer list = {};
    // An empty table needs no room, so it is accepted without a buffer and, further down, with a
    // negative length.
    EXPECT_EQ(parseTable(list, "[]"), 1);
    EXPECT_EQ(parseTable(list, stay), 0);
    list.nRuleLen = staySize;
    EXPECT_EQ(parseTable(list, stay), 0); // without a buffer
    list = rules.list;
    list.nRuleLen = -1;
    EXPECT_EQ(parseTable(list, stay), 0);
    EXPECT_EQ(parseTable(list, "[]"), 1);
    // 23 is one byte less than a RuleListBuffer has, so not even the pointer and the count can be
    // relied on.
    EXPECT_EQ(CLIENT_ParseData("VideoAnalyseRule", reply(stay).c_str(), &rules.list, 23, nullptr), 0);
}

// Counts and sizes of a caller that are not true; the buffer ends where it says.
TEST(RuleList, IsNotWrittenPastItsBuffer) {
    const std::string table = listOf({rule("StayDetection"), rule("CrossLineDetection")});
    RuleBuffer rules = readRules(table, staySize + lineSize);
    std::vector<char> text(1 << 16);
    // The untouched list must be written first. Otherwise the refusals below could have another
    // cause than the field that was changed.
    EXPECT_EQ(packList(rules.list, text), 1);

    // After a refusal the whole text buffer has to be zero, not just its first character, so that
    // no half-written list stays behind.
    const auto refused = [&](const char* why) {
        text.assign(1 << 16, 'x');
        EXPECT_EQ(packList(rules.list, text), 0) << why;
        EXPECT_THAT(text, Each('\0')) << why;
    };
    // Changes one field, expects the refusal and puts the old value back, so each case starts from
    // the same good list.
    const auto with = [&](const char* why, auto& field, auto value) {
        const auto before = std::exchange(field, value);
        refused(why);
        field = before;
    };
    with("a rule too many", rules.list.nRuleCount, 3);
    with("the last byte is missing", rules.list.nRuleLen, rules.list.nRuleLen - 1);
    with("nothing but a header", rules.list.nRuleLen, std::int32_t{headerSize});
    with("no size", rules.list.nRuleLen, -1);
    // The right length is 344000. A longer body is no error in itself, as the end of this test
    // shows, but here a second record follows it.
    for (const std::int32_t length : {-1, 0, 343996, 344001, 344004, 0x7FFFFFFF})
        with("a body of another size", rules.header(0).nBodyLen, length);
    // This is 4 bytes more than the 689688 of CrossLineDetection, and the buffer ends exactly
    // behind that record.
    with("a body past the end", rules.header(1).nBodyLen, 689692);
    with("an unknown type", rules.header(1).dwRuleType, 273U);
    // The 371400 bytes of type 1256 would fit into this body, so its length is not the reason for
    // the refusal.
    with("a type that is only read", rules.header(1).dwRuleType, 1256U);

    // A newer application's body may be longer.
    rules.list.nRuleCount = 1;
    // With a count of 1 the 8 extra bytes still lie within nRuleLen, since the second record's
    // memory follows.
    rules.header(0).nBodyLen += 8;
    EXPECT_EQ(packList(rules.list, text), 1);
}

TEST(RuleList, FitsATextOfItsOwnLength) {
    RuleListBuffer list = {};
    // An empty list is "[  ]" and a line feed. With the terminating zero that takes 6 bytes, so 5
    // are enough only without the line feed, and 4 have no room for the zero.
    std::vector<char> text(5, 'x');
    EXPECT_EQ(packList(list, text), 1);
    EXPECT_STREQ(text.data(), "[  ]"); // the line feed gives way
    text.resize(4);
    EXPECT_EQ(packList(list, text), 0);
    EXPECT_STREQ(text.data(), "");

    // A negative count is refused, and so is a rule in a list that has no buffer.
    for (const std::int32_t count : {-1, 1}) {
        list.nRuleCount = count;
        text.assign(16, 'x');
        EXPECT_EQ(packList(list, text), 0);
    }
}

// The 23 bytes added to the size are less than one more list and must not be read as one. The text
// is cut at its terminating zero afterwards, which drops the x's behind it.
std::int32_t packSchemes(const std::vector<RuleListBuffer>& schemes, std::string& text) {
    text.assign(1 << 16, 'x');
    const auto size = static_cast<std::uint32_t>(schemes.size() * sizeof schemes[0] + 23);
    const std::int32_t result =
        CLIENT_PacketIntelliSchemeData("videoanalyserule", schemes.data(), size, text.data(), 1 << 16);
    text = text.c_str();
    return result;
}

TEST(RuleSchemes, ComeBackAsTheyWereSent) {
    const std::string first = listOf({rule("StayDetection")}), second = listOf({rule("CrossLineDetection")});
    RuleBuffer one(staySize), two(lineSize), three(0);
    // These are copies of the lists, but their pointers still lead into the three buffers, which
    // therefore have to outlive them.
    std::vector<RuleListBuffer> schemes = {one.list, two.list, three.list};
    schemes[2].nRuleCount = 9;
    const auto parseSchemes = [&](const std::string& table) {
        std::uint32_t returned = 9;
        const std::int32_t result = CLIENT_ParseIntelliSchemeData(
            "videoanalyserule", reply(table).c_str(), schemes.data(),
            static_cast<std::uint32_t>(schemes.size() * sizeof schemes[0]), &returned);
        return std::pair(result, returned);
    };
    // Two lists of 24 bytes were filled, which makes 48. The third scheme got no list from the
    // device and keeps its 9.
    EXPECT_EQ(parseSchemes(listOf({first, second})), std::pair(1, 48U));
    EXPECT_EQ(schemes[0].nRuleCount, 1);
    EXPECT_EQ(schemes[1].nRuleCount, 1);
    EXPECT_EQ(schemes[2].nRuleCount, 9);

    std::string text;
    schemes[2].nRuleCount = 0;
    EXPECT_EQ(packSchemes(schemes, text), 1);
    const auto written = json::Document::read(text);
    // The empty third list at the end is left out.
    EXPECT_EQ(written.root().size(), 2);
    EXPECT_EQ(json::write(written.root()[1]), normal(pack("VideoAnalyseRule", &schemes[1])));
    std::swap(schemes[0], schemes[2]); // an empty list keeps its place before another one
    EXPECT_EQ(packSchemes(schemes, text), 1);
    EXPECT_TRUE(json::Document::read(text).root()[0].isNull());

    // The second list doesn't fit: no count changes.
    schemes = {one.list, one.list};
    // CrossLineDetection needs more than the room of a StayDetection, and the first list must not
    // be changed when only the second one fails.
    EXPECT_EQ(parseSchemes(listOf({first, second})).first, 0);
    EXPECT_EQ(schemes[0].nRuleCount, 0);
    // A table without lists is refused too, but it sets the returned size to 0.
    EXPECT_EQ(parseSchemes("[]"), std::pair(0, 0U));
    for (const std::string& otherForm : {first, std::string(R"({"a": [], "b": []})")})
        EXPECT_EQ(parseSchemes(otherForm).first, 0) << otherForm;
}

TEST(RuleSchemes, AreRefusedWhenNoListIsSound) {
    std::string text;
    RuleListBuffer bad = {};
    bad.nRuleCount = 3;
    EXPECT_EQ(packSchemes({bad}, text), 0);
    // One sound list is enough for success, and the bad one beside it leaves no rule in the text.
    EXPECT_EQ(packSchemes({bad, {}}, text), 1);
    EXPECT_EQ(text, "[  ]\n");
    std::uint32_t returned = 9;
    EXPECT_EQ(
        CLIENT_ParseIntelliSchemeData("AudioAnalyseRule", reply("[[]]").c_str(), &bad, sizeof bad, &returned),
        0);
    EXPECT_EQ(CLIENT_ParseIntelliSchemeData("VideoAnalyseRule", R"({"result": false})", &bad, sizeof bad,
                                            &returned),
              0);
    EXPECT_EQ(CLIENT_ParseIntelliSchemeData("VideoAnalyseRule", reply("[[]]").c_str(), &bad, 23, &returned),
              0);
    // The three refused calls (another name, a device's error, a size below one list) change
    // neither the list nor the returned size.
    EXPECT_EQ(bad.nRuleCount, 3);
    EXPECT_EQ(returned, 9U);
}

} // namespace
