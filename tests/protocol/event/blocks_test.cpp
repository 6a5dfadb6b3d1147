// What the frame does for every event: it fills fields by their names and types.

#include "protocol/event/blocks.h"
#include "protocol/event/events.h"

#include <filesystem>
#include <fstream>
#include <set>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// The structure of no device: whatever form a field can have that the frame tells apart.
struct Event {
    std::uint32_t nEventID;
    std::uint32_t nPTS;
    DateTimeUtc64 stuUTC;
    EventInfoExtension stuExtension;
    std::int32_t nGroupID;
    char szClass[16];
    // Filled from the same member as szClass: the text "Normal" is kept there and becomes 7 here.
    std::uint32_t emClass;
    std::uint16_t nLane;
    KZ_MSG_OBJECT_EX2 stuObject;
    std::int32_t nObjectNum;
    // Room for two, so that the three objects sent below show what happens to a surplus.
    KZ_MSG_OBJECT stuObjects[2];
    std::int32_t nDetectRegionNum;
    Point stuDetectRegion[4];
    NET_GPS_STATUS_INFO stuGPS;
    std::int32_t nSceneImageIndexInData;
    // This field and those after it get their values from fillOwn.
    std::int32_t nLevel;
    std::uint32_t nSide;
    std::int32_t emStates[3];
    std::uint32_t nStateNum;
    char szNames[2][8];
    std::uint32_t emWords[4];
};

// The position of a word is its number: "Two" gives 2. A word that isn't in the table gives 0, the
// position of the empty entry.
constexpr std::string_view wordNames[] = {"", "One", "Two"};

// Reads "Data" as the walk does.
struct Read {
    // Runs the given filler over the text. The head is parsed first, because the filler gets its
    // header through the context. Document, source and heap are returned together with the event,
    // so that what the filler may have left pointing into them stays valid during the checks.
    template <auto filler>
    static std::unique_ptr<Read> by(const std::string& data) {
        auto read = std::make_unique<Read>();
        read->document = json::Document::read(data);
        EventContext ctx{read->source, read->heap, {}, read->document.root()};
        ParseEventHead(ctx.data, ctx.header);
        event<filler>(0).fill(ctx, &read->e);
        return read;
    }
    json::Document document;
    EventSource source;
    Heap heap;
    // Starts out as zeros, so a field that nobody fills compares as 0.
    Event e = {};
};

TEST(EventFrame, FollowsTheTypesOfFields) {
    const auto read = Read::by<readUsual<Event>>(R"({
        "EventID": 4000000000, "PTS": 4294967298.5, "UTC": 5000000000, "UTCMS": 250, "RealUTC": 5000000001,
        "GroupID": 7, "Class": "Normal", "Lane": 3, "Object": {"ObjectID": 4}, "GPS": {"Mileage": 5},
        "Objects": [{"ObjectID": 5}, {"ObjectID": 6}, {"ObjectID": 7}], "DetectRegion": [[1, 2], [3], [5, 6]],
        "SceneImage": {"IndexInData": 8}})");
    const Event& e = read->e;
    // The event's number needs all 32 bits unsigned. PTS loses its fraction and what lies above 32
    // bits: 4294967298 - 4294967296 = 2.
    EXPECT_EQ(numbers(e.nEventID, e.nPTS), numbers(4000000000, 2));
    EXPECT_EQ(e.stuUTC.utc, 5000000000);
    // The time is kept in 64 bits, as 5000000000 seconds lead to the year 2128; the milliseconds
    // come from UTCMS.
    EXPECT_EQ(numbers(e.stuUTC.year, e.stuUTC.millisecond), numbers(2128, 250));
    EXPECT_EQ(e.stuExtension.stuRealUTC64.utc, 5000000001);
    EXPECT_EQ(e.stuExtension.stuRealUTC.utc, 705032705U); // its 32 bits, and their date
    EXPECT_EQ(e.stuExtension.stuRealUTC.year, 1992U);
    EXPECT_STREQ(e.szClass, "Normal");
    EXPECT_EQ(numbers(e.nGroupID, e.emClass, e.nLane), numbers(7, 7, 3));
    EXPECT_EQ(e.stuObject.nObjectID, 4U);
    // Three objects are sent, but the count says 2, the number of slots, so it can be used as a
    // loop limit.
    EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 6));
    // The usual reading drops the short point [3] and closes the gap, so two points are left.
    EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion), numbers(2, 1, 2, 5, 6, 0, 0, 0, 0));
    // IndexInData is nested in SceneImage, but it also reaches a plain field whose name joins the
    // two.
    EXPECT_EQ(numbers(e.stuGPS.nMileage, e.nSceneImageIndexInData), numbers(5, 8));
}

void fillOwn(EventContext& ctx, json::Value data, Event& e) {
    // Must come first: it fills what it knows by name, and the lines below overwrite some of that,
    // such as the region and its count.
    readUsual(ctx, data, e);
    e.nDetectRegionNum = readList<ExactPoint>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
    e.nLevel = numberOr(data["Level"], -1);
    e.nSide = plusOne(data["Side"]);
    // Numbers from 0 to 2 pass and others become -1, so the 3 in the test below turns into -1.
    e.nStateNum = readList<inRange<0, 2, -1>>(data["States"], e.emStates);
    readList(data["Names"], e.szNames);
    readList(data["Words"], e.emWords, wordNames);
}

TEST(EventFrame, LetsAnEventReplaceWhatItRead) {
    const auto read = Read::by<fillOwn>(R"({"DetectRegion": [[1, 2], [3], [5, 6]], "Side": 0,
        "States": [2, 3, 0, 1], "Names": ["a", 1, "c"], "Words": ["Two", "Three", "One"]})");
    const Event& e = read->e;
    // ExactPoint keeps the place of the short point as 0, 0, so the count is 3, where the usual
    // reading of the same region gives 2.
    EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion), numbers(3, 1, 2, 0, 0, 5, 6, 0, 0));
    // Level is missing and gets its default of -1; Side is sent as 0 and stored one higher.
    EXPECT_EQ(numbers(e.nLevel, e.nSide), numbers(-1, 1));
    // Four states are sent for three slots: the last is dropped and the count is 3.
    EXPECT_EQ(numbers(e.nStateNum, e.emStates), numbers(3, 2, -1, 0));
    // The 1 is no text and leaves the second name empty; "c" finds no slot.
    EXPECT_EQ(std::string(e.szNames[0]) + e.szNames[1], "a");
    // "Three" is not in the table and gives 0, the same as the fourth slot, for which nothing was
    // sent.
    EXPECT_EQ(numbers(e.emWords), numbers(2, 0, 1, 0));
}

TEST(EventFrame, TakesOnlyArraysForLists) {
    // Each object holds a value that would be valid inside an array, so a reader that also walked
    // the members of objects would count 1.
    const auto read =
        Read::by<fillOwn>(R"({"Objects": {"a": {}}, "DetectRegion": {"a": [1, 2]}, "States": {"a": 1}})");
    EXPECT_EQ(numbers(read->e.nObjectNum, read->e.nDetectRegionNum, read->e.nStateNum), numbers(0, 0, 0));
}

TEST(EventFrame, HandsOnTheVideosThatBelongToAnEvent) {
    const auto pictures = std::make_unique<PictureInfoBlock>();
    pictures->nRelatingVideoCount = 2;
    text::copy("/b.dav", pictures->stuRelatingVideos[1].szVideoPath);
    EventSource source;
    // The source holds a plain pointer, so the pictures must live until shareItems is done.
    source.pictures = pictures.get();
    Heap heap;
    // A structure made up on the spot will do, since the fields are found by their names.
    struct {
        std::int32_t nRelatingVideoNum;
        EventRelatingVideo stuRelatingVideos[16];
    } e = {};
    shareItems(EventContext{source, heap, {}, {}}, e);
    EXPECT_EQ(e.nRelatingVideoNum, 2);
    EXPECT_STREQ(e.stuRelatingVideos[1].szVideoPath, "/b.dav");
}

// Splits a file into its identifiers, each kept once. Comments and strings are not told apart from
// code, so a name mentioned there counts as well.
std::set<std::string> words(const std::filesystem::path& file) {
    std::ifstream stream(file);
    std::set<std::string> words;
    std::string word;
    for (char c = 0; stream.get(c);) {
        // isalnum is undefined for negative values, which a plain char can have, hence the cast.
        if (std::isalnum(static_cast<unsigned char>(c)) || c == '_') {
            word += c;
        } else if (!word.empty()) {
            // Takes the finished word and leaves an empty one for the next.
            words.insert(std::exchange(word, {}));
        }
    }
    return words;
}

// The frame passes over a field whose name is misspelt, and nobody would notice: but then no line names it.
TEST(EventFrame, KnowsEveryFieldOfAStructureUnlessItsFamilyDoes) {
    namespace fs = std::filesystem;
    // The test data lies two directories below the top, from which the sources and headers are
    // found.
    const fs::path top = fs::path(TEST_DATA_DIR).parent_path().parent_path(),
                   code = top / "src/protocol/event";
    // Gathers the names that the shared code mentions, which are accepted for every family.
    std::set<std::string> frame = words(code / "event.h");
    frame.merge(words(code / "blocks.h"));
    frame.merge(words(code / "city.h"));
    frame.merge(words(top / "src/protocol/convert/face.h"));
    frame.merge(words(top / "src/protocol/convert/traffic_flow.h"));
    for (const fs::directory_entry& header : fs::directory_iterator(top / "include/devcodec/event")) {
        if (header.path().stem() == "common") continue;
        // Each header needs a source of the same name: airport.h is compared with the words of
        // airport.cpp.
        const std::set<std::string> family = words(code / header.path().stem() += ".cpp");
        std::ifstream stream(header.path());
        for (std::string line; std::getline(stream, line);) {
            // "    int32_t nLane;", perhaps with a size and a comment
            if (!line.starts_with("    ")) continue;
            // The name lies between the last space before the first bracket or semicolon and that
            // sign: "    char szClass[16];" gives szClass.
            const std::size_t end = line.find_first_of("[;"), start = line.rfind(' ', end) + 1;
            const std::string name = line.substr(start, end - start);
            // Lines with neither sign declare no field, and reserved bytes are not meant to be
            // filled.
            if (end == line.npos || name.starts_with("byReserved")) continue;
            EXPECT_TRUE(frame.count(name) || family.count(name))
                << header.path().filename() << ": nobody fills " << name;
        }
    }
}

} // namespace
