/*
 * Checks the requests for the picture attributes of a wall's outputs and for the wall's tour
 * status. Names of attributes are turned into mask bits when read, and numbered attributes are
 * turned into names when written, depending on the output type.
 */
#include "protocol/request/wall_control.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(WallControl, AttributesOfOutputs) {
    CReqMonitorWallGetAttrCaps get;
    EXPECT_EQ(get.Serialize(), "");
    get.compositeID = "c";
    expectParams(get, R"({"channel": 0, "compositeID": "c", "output": 0})");
    answer(get, R"({"attributeCaps": {"Video": ["Contrast", "Denoise", "brightness"], "MENU": []}})");
    // Contrast and Denoise set bits 1 and 4, which makes 0x12. The lower-case "brightness" is not
    // recognised.
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_VIDEO].dwMask, 0x12U);
    // An empty list still means the type is supported. DVI, which is not mentioned, is not.
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_MENU].bSupport, 1U);
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_MENU].dwMask, 0U);
    EXPECT_EQ(get.caps.stuTypes[WALL_ATTRIBUTE_DVI].bSupport, 0U);

    struct Case {
        std::uint32_t type;
        std::vector<WallAttribute> attributes;
        const char* sent;
    };
    // Attributes without a name for the type are dropped: of four, VGA sends number 8 alone.
    // Number 32 is dropped there but sent for MENU. Type 7 goes out as Video, with null for its
    // attributes.
    for (const Case& c :
         {Case{WALL_ATTRIBUTE_VGA,
               {{8, 30}, {3, 5}, {0, 6}, {32, 7}},
               R"("type": "VGA", "attribute": {"VerPosition": 30})"},
          Case{WALL_ATTRIBUTE_MENU, {{32, 1}}, R"("type": "MENU", "attribute": {"FactoryMenu": 1})"},
          Case{7, {{1, 1}}, R"("type": "Video", "attribute": null)"}}) {
        CReqMonitorWallSetAttribute set;
        EXPECT_EQ(set.Serialize(), "");
        set.compositeID = "c";
        set.output = 2;
        set.type = c.type;
        set.attributes = c.attributes;
        expectParams(set, std::string(R"({"channel": 0, "compositeID": "c", "output": 2, )") + c.sent + "}");
    }
}

TEST(WallControl, StatusAndTour) {
    CReqMonitorWallGetStatus get;
    answer(get, R"({"status": "TOUR", "info": {"interval": 30, "name": "t", "group": ["a", "b"]}})");
    EXPECT_EQ(get.status, 1U);
    EXPECT_EQ(get.interval, 30);
    EXPECT_EQ(get.tour, "t");
    EXPECT_THAT(get.collections, ElementsAre("a", "b"));
    // The second answer has no info, so the interval, name and collections of the tour must be
    // cleared.
    answer(get, R"({"status": "Normal"})");
    EXPECT_EQ(get.status, 2U);
    EXPECT_TRUE(get.interval == 0 && get.tour.empty() && get.collections.empty());
}

} // namespace
