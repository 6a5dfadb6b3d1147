/*
 * Checks focus and zoom settings, which are lists with one entry for a scene. A shared template
 * reads a reply over stray bytes, writes it back, then tries replies without a table and malformed
 * ones. A last test fills a record by hand to see which values writing leaves out or refuses.
 */
#include "support.h"

#include <devcodec/config/lens.h>

using namespace devcodec::test;

namespace {

// Needs a record with an nChannelIndex, which is taken from the reply itself and not from the
// table.
template <class Record>
void expectScenes(const char* name, const std::string& table) {
    const auto r = record<Record>();
    std::memset(r.get(), 'x', sizeof *r);
    const std::string text = R"({"result": true, "channel": 3, "params": {"table": )" + table + "}}";
    ASSERT_EQ(CLIENT_ParseData(name, text.c_str(), r.get(), sizeof *r, nullptr), 1) << name;
    EXPECT_EQ(r->nChannelIndex, 3) << name;
    EXPECT_EQ(normal(pack(name, r.get())), normal(table));

    // Uses the same record again: a reply without a table must drop the scenes just read, so that
    // null is written.
    ASSERT_EQ(CLIENT_ParseData(name, R"({"result": true, "channel": 2, "params": {}})", r.get(), sizeof *r,
                               nullptr),
              1);
    EXPECT_EQ(r->nChannelIndex, 2) << name;
    EXPECT_EQ(pack(name, r.get()), "null\n");
    // A reply without a result is refused, and so is a table that is an object instead of a list.
    for (const char* refused :
         {R"({"channel": 2, "params": {"table": []}})", R"({"result": true, "params": {"table": {}}})"})
        EXPECT_EQ(CLIENT_ParseData(name, refused, r.get(), sizeof *r, nullptr), 0) << name << refused;
}

TEST(Lens, SettingsOfScenesComeBackAsTheyWereSent) {
    expectScenes<CFG_VIDEO_IN_FOCUS>("VideoInFocus", R"([
        {"Mode": 1, "Sensitivity": 2, "IRCorrection": 3, "FocusLimitSelectMode": "Auto", "FocusLimit": 4},
        {"Mode": 5, "Sensitivity": 6, "IRCorrection": 7, "FocusLimitSelectMode": "Manual", "FocusLimit": 8},
        {"Mode": 0, "Sensitivity": 0, "IRCorrection": 0, "FocusLimit": 0}])");
    expectScenes<CFG_VIDEO_IN_ZOOM>("VideoInZoom", R"([
        {"Speed": 1, "DigitalZoom": true, "ZoomLimit": 10, "Name": "Day"},
        {"Speed": 2, "DigitalZoom": false, "ZoomLimit": 0, "Name": "Custom"}])");
}

TEST(Lens, CountsAndNumbersThatCannotBeTrueAreNotWritten) {
    CFG_VIDEO_IN_ZOOM zoom = {};
    zoom.nVideoInZoomRealNum = 1;
    // The speed of -1 is left out of the text, and the 9, which stands for no known name, is
    // written as an empty one.
    zoom.stVideoInZoomUnit[0] = {-1, 0, 5, 9};
    EXPECT_EQ(normal(pack("VideoInZoom", &zoom)),
              normal(R"([{"DigitalZoom": false, "ZoomLimit": 5, "Name": ""}])"));
    // The buffer is large enough for this many short entries, so it is the count that is refused.
    zoom.nVideoInZoomRealNum = 33;
    char text[10000];
    EXPECT_EQ(CLIENT_PacketData("VideoInZoom", &zoom, sizeof zoom, text, sizeof text), 0);
}

} // namespace
