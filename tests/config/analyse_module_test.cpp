/*
 * Checks how tables of video analysis modules are read into VideoAnalyseModuleConfig and written
 * back as JSON. The first test sends a table with many settings through both directions. The
 * second reads odd input, looks at single fields and then packs the same record, so its written
 * text depends on what the reading kept. The last sends more modules than the count goes up to.
 */
#include "support.h"

#include <devcodec/config/analyse_module.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

// Spliced into the three box lists of SizeFilter and the first one of ObjectFilter, so a change
// here changes all four.
const std::string boxes = R"([{"CenterPoint": [1, 2], "Ratio": 0.5}])";

// All that a module can have.
const std::string whole =
    R"({"Type": "FaceRecognitionAnalyse", "ObjectType": "T\u00fcr", "PtzPresetId": -1, "SnapShot": true,
    "Sensitivity": 200, "AntiDisturbance": true, "Backlight": false, "Shadow": true,
    "ContourAssistantTrack": false, "MotorcycleAsMotor": true, "Backgroud": "Highlight", "Accuracy": 1,
    "MovingStep": 2, "ScalingFactor": 3, "DetectBalance": -4, "PlateAnalyseMode": 5, "DetectLineMode": 6,
    "DetectRegion": [[0, 0], [8191, 0], [0, 8191]], "TrackRegion": [[1, 2]], "DetectLine": [[3, 4], [5, 6]],
    "ExcludeRegion": [[[1, 2], [3, 4]], [[5, 6]]],
    "SpecialDetectRegion": [{"SpecialRegion": [[1, 2]], "Property": ["RegularBlink", "Highlight"]}],
    "SizeFilter": {"MeasureMode": "CalibratedPixel", "Type": "ByRatio", "MinSize": [1.0, 2.0],
        "MaxSize": [3.0, 4.0], "BySize": false, "ByArea": true, "MinArea": 5.5, "MaxArea": 6.5,
        "MinAreaSize": [7.0, 8.0], "MaxAreaSize": [9.0, 10.0], "ByRatio": true, "MinRatio": 0.1,
        "MaxRatio": 0.2, "MinRatioSize": [11.0, 12.0], "MaxRatioSize": [13.0, 14.0],
        "CalibrateBoxs": )" +
    boxes + R"(, "AreaCalibrateBoxs": )" + boxes + R"(, "RatioCalibrateBoxs": )" + boxes + R"(},
    "ObjectFilter": [{"ObjectType": "Human", "SizeFilter": {"Type": "ByRatio", "CalibrateBoxs": )" +
    boxes + R"(, "AreaCalibrateBoxs": null, "RatioCalibrateBoxs": null}}],
    "ObjectImageSize": {"Width": 64.0, "Height": 48.5},
    "LengthFilter": {"MeasureMode": "Metric", "Type": "ByHeight", "DetectType": 1, "MinLen": 2, "MaxLen": 3},
    "DetectSensitivity": {"LowSensitivity": 10, "HighSensitivity": 90},
    "Attributes": ["Helm\u00e9t", "Vest"], "Category": ["Bus", "Tractor", "MixedNewEnergyLargeCar"]})";

TEST(AnalyseModules, ComeBackAsTheyWereSent) {
    // Both names use the same record type, so a setting has to work under either of them.
    for (const char* name : {"VideoAnalyseModule", "RemoteVideoAnalyseModule"})
        expectRoundTrips<VideoAnalyseModuleConfig>(name, {"[" + whole + ", " + whole + "]", "[]"});
}

TEST(AnalyseModules, HoldWhatTheDeviceSent) {
    // The null in front counts as a module and keeps its place, which is why the count is 2 and
    // the settings are found at index 1.
    const auto read = parse<VideoAnalyseModuleConfig>("VideoAnalyseModule", R"([null, {
        "Type": "FaceRecognitionAnalyse", "DetectRegion": [[1, 2], [3], [5, 6]], "ObjectImageSize": {"Width": 5},
        "Category": ["tractor", 7, "Bus"], "SizeFilter": {"Type": "byratio", "MeasureMode": "pixel",
        "MinArea": 5}, "LengthFilter": {"MeasureMode": "Pixel"},
        "SpecialDetectRegion": [{"Property": ["irregularblink", "Steady"]}]}])");
    EXPECT_EQ(read->nModuleNum, 2);
    const VideoAnalyseModuleInfo& module = read->stuModules[1];
    EXPECT_STREQ(module.szModuleType, "FaceRecognitionAnalyse");
    // No setting of its own carries the short type: it is Type without the ending "Analyse".
    EXPECT_STREQ(module.szShortType, "FaceRecognition");
    EXPECT_EQ(module.nDetectRegionNum, 2U) << "what is no point is passed over";
    // [3] has one number instead of two, so [5, 6] moves up from the third place to index 1.
    EXPECT_EQ(module.stuDetectRegion[1].nx, 5);
    // Width came without Height, and half a size doesn't count as one; packing therefore leaves
    // ObjectImageSize out below.
    EXPECT_EQ(module.abObjectImageSize, 0U);
    // Categories keep their places, unlike points: the 7 becomes 0 at index 1 and "Bus" stays at
    // index 2. Case doesn't matter, as "tractor" still gives 54.
    EXPECT_EQ(module.emCategory[0], 54U);
    EXPECT_EQ(module.emCategory[1], 0U);
    EXPECT_EQ(module.emCategory[2], 3U);
    EXPECT_EQ(module.byType, 3);
    // The flag is needed because "pixel" is itself 0, which would otherwise look like a mode that
    // wasn't sent.
    EXPECT_EQ(module.abMeasureMode, 1);
    EXPECT_EQ(module.byMeasureMode, 0);
    EXPECT_EQ(module.abMinArea, 0) << "the device doesn't say whether the area counts";
    // "Pixel" is 1 here but 0 in the size filter, so the two modes can't share one table of names.
    EXPECT_EQ(module.emLengthFilterMeasureMode, 1);

    const auto written = json::Document::read(pack("VideoAnalyseModule", read.get()));
    const json::Value second = written.root()[1];
    EXPECT_TRUE(second["ObjectImageSize"].isNull());
    EXPECT_TRUE(second["Accuracy"].isNull());
    // Names are written in their usual spelling whatever case was sent, and the 0 becomes an empty
    // string so that "Bus" stays third.
    EXPECT_EQ(json::write(second["Category"]), normal(R"(["Tractor", "", "Bus"])"));
    // An unknown property leaves no gap, unlike a category: "Steady" is gone and the list has one
    // name.
    EXPECT_EQ(json::write(second["SpecialDetectRegion"][0]["Property"]), normal(R"(["IrregularBlink"])"));
}

TEST(AnalyseModules, AreReadUpToSixteenAndNeverCutWhenWritten) {
    // One module here and 19 from the loop make 20, of which 16 are counted.
    std::string table = "[{}";
    for (int i = 1; i < 20; ++i) table += ", {}";
    const auto read = parse<VideoAnalyseModuleConfig>("VideoAnalyseModule", table + "]");
    EXPECT_EQ(read->nModuleNum, 16);
    read->nModuleNum = 17;
    char text[64];
    EXPECT_EQ(CLIENT_PacketData("VideoAnalyseModule", read.get(), sizeof *read, text, sizeof text), 0);
}

} // namespace
