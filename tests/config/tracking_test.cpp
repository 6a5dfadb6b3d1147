#include "support.h"

#include <devcodec/config/tracking.h>

using namespace devcodec::test;

namespace {

TEST(TrackScenes, ComeBackAsTheyWereSent) {
    auto scenes = record<IntelliTrackSceneInfo>();
    scenes->dwSize = sizeof *scenes;
    scenes->stuSingleScene.dwSize = sizeof scenes->stuSingleScene;
    scenes->stuMultiScene.dwSize = sizeof scenes->stuMultiScene;
    for (auto& point : scenes->stuMultiScene.stuTourPath) point.dwSize = sizeof point;
    scenes->stuFullScene.dwSize = sizeof scenes->stuFullScene;
    for (auto& item : scenes->stuScene) {
        item.dwSize = sizeof item;
        item.stuPositionLimit.dwSize = sizeof item.stuPositionLimit;
    }
    const std::string table =
        R"({"Enable": true, "Type": 1, "MaxZoom": 2.5, "CameraHeight": 3.5, "IdleDelay": 4,
        "TrackMode": "Classroom", "Category": "c", "SingleScene": {"AlarmDelay": 5, "PresetID": 6},
        "MultiScene": {"AlarmDelay": 7, "PriorMode": "Switch", "TourPath": [{"PresetID": 8, "Duration": 9}]},
        "FullScene": {"AlarmDelay": 10, "PresetID": 11, "Duration": 12}, "Scene": [{"Direction": "Other",
        "PresetID": 13, "Name": "n", "Duration": 14, "MaxZoom": 1.5, "PositionLimit": {"Enable": true, "Type": 15,
        "Top": 16, "Bottom": 17, "Left": 18, "Right": 19}, "Regression": 20}]})";
    ASSERT_EQ(
        CLIENT_ParseData("IntelliTrackScene", reply(table).c_str(), scenes.get(), sizeof *scenes, nullptr),
        1);
    EXPECT_EQ(normal(pack("IntelliTrackScene", scenes.get())), normal(table));
}

} // namespace
