/*
 * Reads tables of home devices and scenes into records and compares what is written from them with
 * the text that came in. The device kinds share their first members, so their tables are put
 * together from that common part and the members of one kind. Further tests parse small tables and
 * look at single fields, to pin the numbers that stand for something that wasn't sent.
 */
#include "support.h"

#include <devcodec/config/smart_home.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// The tables of a home's devices of one kind, of which each has these members and some of its own.
std::vector<std::string> homes(const std::string& own, const std::string& others) {
    // Ends inside an open object and behind a comma, so at least one member of the device's kind
    // must follow. The same holds for bare.
    const std::string device =
        R"({"DeviceID": "d-7", "Name": "Küche", "Brand": "b", "Comm": {"Address": [3, -1, 9]}, )";
    const std::string bare = R"({"DeviceID": "", "Name": "", "Brand": "", "Comm": {"Address": null}, )";
    // The first table has a filled device before a bare one, the second just the bare one.
    return {"[" + device + own + "}, " + bare + others + "}]", "[" + bare + others + "}]"};
}

TEST(SmartHome, ComesBackAsItWasSent) {
    expectRoundTrips("FreshAir", homes(R"("Mode": 4, "MotorSpeed": [50, 60])", R"("MotorSpeed": [null, 5])"),
                     usedRecords<FreshAirConfig>(2));
    // Mode 0 is a value of its own, while the second device has no Mode at all. A list of one
    // speed must not come back with two.
    expectRoundTrips("FreshAir", homes(R"("Mode": 0, "MotorSpeed": [0])", R"("Mode": 1)"),
                     usedRecords<FreshAirConfig>(2));
    expectRoundTrips(
        "Light",
        homes(R"("PosID": 5, "Point": [6, -7], "State": "Open", "Range": 80, "Type": "LevelLight")",
              R"("PosID": 0, "Point": [0, 0], "State": "Close", "Range": 0, "Type": "")"),
        usedRecords<LightConfig>(2));
    expectRoundTrips("Curtain",
                     homes(R"("PosID": 5, "Point": [6, -7], "State": "Open", "Type": "Curtain")",
                           R"("PosID": 1, "Point": [2, 3], "State": "", "Type": "Curtain")"),
                     usedRecords<CurtainConfig>(2));
    expectRoundTrips("GroundHeat",
                     homes(R"("State": "Open", "Range": 22)", R"("State": "Close", "Range": 0)"),
                     usedRecords<GroundHeatConfig>(2));
    expectRoundTrips<SceneModeConfig>("SceneMode", {R"({"CurrentProfileID": 2, "Profiles": [
                              {"SceneID": 1, "Brand": "ä1", "Name": "InSleeping", "Comm": {"Address": [1, 2]}},
                              {"SceneID": 2, "Brand": "b2", "Name": "AtHome", "Comm": {"Address": null}}]})",
                                                    R"({"CurrentProfileID": 1, "Profiles": null})"});
}

TEST(SmartHome, TellsWhatIsNotSet) {
    // Null gives -1, and so does a speed behind the end of the list.
    const auto air = parse<FreshAirConfig>("FreshAir", R"([{"Mode": null, "MotorSpeed": [7]}])");
    EXPECT_EQ(air->Mode, -1);
    EXPECT_THAT(air->MotorSpeed, ElementsAre(7, -1));
    EXPECT_THAT(parse<FreshAirConfig>("FreshAir", "[{}]")->MotorSpeed, ElementsAre(-1, -1));
    // Case counts in these words: open isn't Open and gives 2, the number that GroundHeat has for
    // a missing State.
    EXPECT_EQ(parse<LightConfig>("Light", R"([{"State": "open"}])")->State, 2U);
    EXPECT_EQ(parse<GroundHeatConfig>("GroundHeat", "[{}]")->State, 2U);
}

TEST(SmartHome, MayHaveNoDevices) {
    LightConfig light;
    std::uint32_t returned = 0;
    // An empty list is a success that fills no record. Just the returned size of 0 tells the
    // caller that light holds nothing to use.
    EXPECT_EQ(CLIENT_ParseData("Light", reply("[]").c_str(), &light, sizeof light, &returned), 1);
    EXPECT_EQ(returned, 0U);
}

} // namespace
