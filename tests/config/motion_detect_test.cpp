#include "support.h"

#include <devcodec/config/motion_detect.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(MotionDetection, BothFormsOfAGridComeBack) {
    const std::string first =
        R"("Enable": true, "DetectVersion": "V1.0", "Level": 3, "VolumeRatio": 5, "Row": 2, "Col": 22,
        "Region": [5, 2097152], "MotionDetectWindow": [{"Threshold": 1, "Sensitive": 2, "Window": [0, 1, 2, 3]}])";
    const std::string second = R"("Enable": true, "DetectVersion": "V3.0", "MotionDetectWindow": [
        {"Id": 1, "Name": "Door", "Threshold": 5, "Sensitive": 6, "Region": [5, 0, 2097152]},
        {"Id": 2, "Name": "Gate", "Threshold": 7, "Sensitive": 80}])";
    const auto read = parse<MotionDetectInfo>("MotionDetect", "{" + first + "}");
    EXPECT_EQ(read->byRegion[0][0] + read->byRegion[0][2] + read->byRegion[1][21], 3);
    const auto regions = parse<MotionDetectInfo>("MotionDetect", "{" + second + "}");
    EXPECT_EQ(regions->stuRegionWindows[0].byRegion[0][21] + regions->stuRegionWindows[0].byRegion[0][19] +
                  regions->stuRegionWindows[0].byRegion[2][0],
              3);
    EXPECT_EQ(regions->stuRemoteEventHandler.abRecordEnable, 0) << "a linkage that the device lacks";
    for (const auto& [record, table] : {std::pair{read.get(), first}, std::pair{regions.get(), second}}) {
        const json::Document written = json::Document::read(pack("MotionDetect", record));
        const json::Document sent = json::Document::read("{" + table + "}");
        sent.root().members([&](std::string_view name, json::Value value) {
            EXPECT_EQ(json::write(written[name]), json::write(value)) << name;
        });
    }
}

// Windows without a cell, or no window at all, don't tell which form the camera speaks.
TEST(MotionDetection, TheFormStaysWithoutAGrid) {
    for (const std::string table : {R"([{"Id": 1, "Name": "Gate", "Threshold": 6, "Sensitive": 5}])", "[]"}) {
        const auto read = parse<MotionDetectInfo>(
            "MotionDetect", R"({"DetectVersion": "V3.0", "MotionDetectWindow": )" + table + "}");
        EXPECT_EQ(read->abRegionWindow, 1);
        const json::Document written = json::Document::read(pack("MotionDetect", read.get()));
        EXPECT_EQ(written["DetectVersion"].str(), "V3.0");
        EXPECT_TRUE(written["MotionDetectWindow"].present()) << "the last one was deleted";
        EXPECT_EQ(json::write(written["MotionDetectWindow"]), normal(table));
        EXPECT_TRUE(written["Region"].isNull() && written["Row"].isNull());
    }
}

TEST(MotionDetection, ThePicturesGridStaysBesideWindowsWithoutOne) {
    const std::string table =
        R"({"DetectVersion": "V3.0", "Level": 3, "Region": [1, 2, 3], "Row": 3, "Col": 22,
        "MotionDetectWindow": [{"Id": 1, "Name": "Gate", "Threshold": 1, "Sensitive": 2}]})";
    const auto read = parse<MotionDetectInfo>("MotionDetect", table);
    const json::Document written = json::Document::read(pack("MotionDetect", read.get()));
    json::Document::read(table).root().members([&](std::string_view name, json::Value value) {
        EXPECT_EQ(json::write(written[name]), json::write(value)) << name;
    });
}

} // namespace
