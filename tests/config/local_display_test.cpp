#include "support.h"

#include <devcodec/config/local_display.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(TouchScreen, HasThreePointsOrNone) {
    expectRoundTrips<TSPointConfig>(
        "TSPoint", {R"({"Display": [1, 2, 3, 4, 5, 4000000000], "Screen": [11, 12, 13, 14, 15, 16]})"});
    const auto points =
        parse<TSPointConfig>("TSPoint", R"({"Display": [1, 2, 3, 4], "Screen": [1, 2, 3, 4, 5, 6]})");
    EXPECT_EQ(points->Display[0][0], 0U);
    EXPECT_EQ(points->Screen[2][0], 5U);
}

// Room for two modes with two combinations of three windows, and remains of an earlier reading.
struct Room {
    std::int32_t windows[2][2][3];
    FreeCombinationItem items[2][2];
    FreeCombinationMode modes[2];
    FreeCombinationConfig config = {2, 9, modes};

    Room() {
        std::memset(windows, 'x', sizeof windows);
        for (int m = 0; m < 2; ++m) {
            modes[m] = {7, 2, 9, {}, items[m]};
            for (int i = 0; i < 2; ++i) items[m][i] = {3, 9, windows[m][i]};
        }
    }
    std::int32_t read(const std::string& table) {
        std::uint32_t returned = 0;
        return CLIENT_ParseData("FreeCombination", reply(table).c_str(), &config, sizeof config, &returned);
    }
};

TEST(FreeCombinations, FillTheCallersArraysAsFarAsTheyReach) {
    Room room;
    const std::string fits =
        R"({"PIP2": [{"Combination": [-7, 8]}], "Split16": [{"Combination": []}, {"Combination": [6]}]})";
    for (const std::string& table : {fits, std::string(R"({"Split9": []})"), fits}) {
        ASSERT_EQ(room.read(table), 1);
        EXPECT_EQ(normal(pack("FreeCombination", &room.config)), normal(table));
    }
    EXPECT_EQ(room.modes[0].SplitMode, 1002U);
    EXPECT_EQ(room.modes[1].SplitMode, 16U);

    ASSERT_EQ(
        room.read(
            R"({"Split1": [{"Combination": [1, 2, 3, 4]}, {}, {"Combination": [5]}], "Split4": [], "Split9": []})"),
        1);
    EXPECT_EQ(normal(pack("FreeCombination", &room.config)),
              normal(R"({"Split1": [{"Combination": [1, 2, 3]}, {"Combination": []}], "Split4": []})"));

    room.config.ModeCapacity = 0;
    EXPECT_EQ(room.read(fits), 1);
    EXPECT_EQ(room.config.ModeNum, 2) << "left as it was";
}

TEST(FreeCombinations, GoOnAfterAModeWithoutAName) {
    Room room;
    ASSERT_EQ(room.read(R"({"Split4": [{"Combination": [1]}], "Split9": [{"Combination": [2]}]})"), 1);
    room.modes[0].SplitMode = 0xFFFFFFFF;
    EXPECT_EQ(normal(pack("FreeCombination", &room.config)), normal(R"({"Split9": [{"Combination": [2]}]})"));
}

} // namespace
