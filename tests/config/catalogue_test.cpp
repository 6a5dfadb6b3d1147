// What holds for every configuration, the ones to come included.
#include "config/catalogue.h"
#include "support.h"

#include <algorithm>
#include <map>
#include <set>
#include <string>
#include <vector>

using namespace devcodec;
using namespace devcodec::config;

namespace {

// Comparing neighbours finds a repeated name only where the two rows lie side by side. The loop
// below covers the rest: find() returns one pointer per name, so of two rows with the same name at
// least one would not get itself back.
TEST(Catalogue, HoldsEveryNameOnce) {
    const auto all = catalogue();
    EXPECT_EQ(std::adjacent_find(all.begin(), all.end(),
                                 [](auto* a, auto* b) { return text::equalNoCase(a->name, b->name); }),
              all.end());
    for (const Configuration* configuration : all) EXPECT_EQ(find(configuration->name), configuration);
}

TEST(Catalogue, FindsNamesInAnyCaseAndOnlyWhole) {
    ASSERT_NE(find("GPS"), nullptr);
    EXPECT_EQ(find("gps"), find("GPS"));
    // "GP" is the beginning of a name that exists, and "GPSx" goes on after one, so neither a
    // match on the first letters nor one that ignores the tail would pass. Blanks around a name
    // aren't trimmed.
    for (const char* name : {"", " GPS", "GPS ", "GPSx", "GP"}) EXPECT_EQ(find(name), nullptr) << name;
}

struct Outcome {
    std::int32_t result;
    std::uint32_t returned;
};
Outcome read(const Configuration& configuration, const std::string& reply) {
    // A row without a fixed record size gets 1 MiB to read into.
    const std::uint32_t size = configuration.record.size ? configuration.record.size : 1 << 20;
    // Elements of eight bytes keep the record aligned for 64-bit members, and the extra one rounds
    // up: 12 bytes need 12 / 8 + 1 = 2 elements. The vector starts zeroed, which is all the
    // preparation a row without a layout gets.
    std::vector<std::uint64_t> record(size / 8 + 1);
    if (!configuration.record.layout.empty()) versions::clear(record.data(), configuration.record.layout);
    std::uint32_t returned = 0;
    // The row's own function is called here directly, so a failure can't come from looking up the
    // name.
    const std::int32_t result =
        configuration.parse(configuration, reply.c_str(), record.data(), size, &returned);
    return {result, returned};
}
// Whether reading a reply gives records.
bool brings(const Configuration& configuration, const std::string& reply) {
    // Success alone isn't enough: a call may return nonzero and still report no bytes, and that
    // counts as bringing nothing.
    const Outcome outcome = read(configuration, reply);
    return outcome.result && outcome.returned > 0;
}
// Puts the table where the row looks for it. For a table of 7 that is {"result": true, "GPS": 7}
// if a row named GPS reads under its own name, and {"result": true, "params": {"table": 7}} if its
// source is "table".
std::string replyWith(const Configuration& configuration, const std::string& table) {
    const char* source = configuration.reading.source;
    return source == ownName
               ? R"({"result": true, ")" + std::string(configuration.name) + "\": " + table + "}"
               : R"({"result": true, "params": {")" + std::string(source) + "\": " + table + "}}";
}

// A blank record in place of what wasn't understood resets the device when it is written back.
TEST(Catalogue, RefusesTablesOfAnotherForm) {
    const std::string text = R"("text")", number = "7", texts = R"(["text", "text"])",
                      deep = R"([[[[{"A": 1}]]]])";
    // The values have to be the very strings that the loop below tries, since a form is skipped by
    // comparing text. "Language" is thus excused from the string alone and must still refuse the
    // number and both arrays.
    const std::map<std::string_view, std::string> ownForm = {
        // these are no records
        {"Language", text},
        {"magicBox.getDeviceClass", text},
        {"PoliceMap", texts},
        {"PtzAutoMovement", texts}, // of channels without movements
        {"masterSlaveTracker.factory.getCollect", number},
        {"videoDiagnosisServer.factory.getCollect", number},
        {"devVideoAnalyse.factory.getCollect", number},
        {"intelli.getVideoAnalyseDeviceChannels", number},
        {"system.listService", texts},
    };
    const std::set<std::string_view> exceptions = {
        // these read into arrays of the caller's own, which aren't there
        "AudioMatrixSilence",
        "CANFilter",
        "EncodeEncrypt",
        "FreeCombination",
        "ShortcutCall",
        "VideoAnalyseCalibrate",
        // these stand elsewhere in the reply
        "IVSFramRule",
        "ptz.factory.instance",
        "userManager.getActiveUserInfoAll",
    };
    for (const Configuration* configuration : catalogue()) {
        if (exceptions.contains(configuration->name)) continue;
        const auto own = ownForm.find(configuration->name);
        for (const std::string& table : {text, number, texts, deep}) {
            if (own != ownForm.end() && own->second == table) continue;
            EXPECT_FALSE(brings(*configuration, replyWith(*configuration, table)))
                << configuration->name << " of " << table;
        }
    }
}

TEST(Catalogue, TakesNoRefusalForASuccess) {
    const std::string refusal = R"({"result": false, "error": {"code": 1, "message": "no"}})";
    const std::set<std::string_view> exceptions = {"ptz.factory.instance"}; // tells whether there is one
    for (const Configuration* configuration : catalogue()) {
        if (exceptions.contains(configuration->name)) continue;
        EXPECT_EQ(read(*configuration, refusal).result, 0) << configuration->name;
    }
}

// Those whose row says tableOf().
TEST(Catalogue, RefusesWhatIsNoReply) {
    // Unlike the tests above, this one goes through CLIENT_ParseData, so the lookup by name and
    // the check of the size take part.
    for (const Configuration* row : catalogue())
        if (const Configuration& configuration = *row; configuration.reading.addsToReturned) {
            std::vector<std::uint64_t> output(configuration.record.size / 8 + 1);
            const auto read = [&](const std::string& text, std::uint32_t size) {
                return CLIENT_ParseData(std::string(configuration.name).c_str(), text.c_str(), output.data(),
                                        size, nullptr);
            };
            const std::uint32_t size = configuration.record.size;
            // In order: no text, a cut-off object, two values that aren't objects, an object
            // without a result, and a refusal. The last two offer both "table" and "caps", so that
            // a row finds its source whichever of them it reads.
            for (const char* text : {"", "{", "[]", "null", R"({"params": {"table": {}, "caps": {}}})",
                                     R"({"result": false, "params": {"table": {}, "caps": {}}})"})
                EXPECT_EQ(read(text, size), 0) << configuration.name << text;
            // A null table in a successful reply is accepted. The same reply with one byte less
            // room fails, which pins that failure on the size.
            EXPECT_EQ(read(R"({"result": true, "params": {"table": null, "caps": {}}})", size), 1)
                << configuration.name;
            EXPECT_EQ(read(R"({"result": true, "params": {"table": null, "caps": {}}})", size - 1), 0)
                << configuration.name;
        }
}

// Written back, a blank record would switch everything off.
TEST(Catalogue, ReadsNoBlankRecordFromATableOfAnotherType) {
    // 1 << 16 elements of eight bytes are the 1 << 19 bytes that the call below is told of.
    std::vector<std::uint64_t> output(1 << 16);
    const auto read = [&](const char* name, const char* table) {
        return CLIENT_ParseData(name, test::reply(table).c_str(), output.data(), 1 << 19, nullptr);
    };
    for (const char* name :
         {"WLan", "ParkSpaceOutLight", "VTOCallInfo", "Https", "HeatImagingThermometry", "CustomAudio"})
        for (const char* table : {"[]", R"([{"Enable": true}])", "5"})
            EXPECT_EQ(read(name, table), 0) << name << table;
    // Here the outer object is right and the array stands one level down, under the name of the
    // interface.
    EXPECT_EQ(read("WLan", R"({"eth2": [{"Enable": true, "SSID": "home"}]})"), 0);
    // The reverse case: these three refuse an object, even an empty one.
    for (const char* name : {"PoliceMap", "SceneSnapShotWithRule", "AudioMixChannel"})
        EXPECT_EQ(read(name, "{}"), 0) << name;
}

} // namespace
