#include "support.h"

#include <devcodec/config/master_slave.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

const char* const tracker = R"({"MaxZoom": 30, "MinZoom": 1, "ExpectMultiple": 4, "PollTrackTime": 2.5,
    "SelectPointTrackTime": 3.5, "ManualSelectObjectTrackTime": 4.5, "ExpectMultipleEngleX": -5,
    "ExpectMultipleEngleY": 6, "TargetFaceSize": [7, 8], "MinFocus": 9, "MaxFocus": 10, "ZoomType": "IVSAdaptive",
    "TrackingMode": "MixTrack", "CameraInfo": {"Camera": [{"Type": "Fisheye", "SceneType": "H\u00f6f"}, {"Type": "b",
    "SceneType": ""}], "Dome": [{"Type": "SD", "SceneType": "c"}]}, "TrackZoomLevel": -11, "ReturnPtzPreset": true})";

TEST(MasterSlave, TrackerComesBackAsItWasSent) {
    const auto r = record<CFG_MASTERSLAVE_TRACKER_GLOBAL>();
    std::memset(r.get(), 'x', sizeof *r);
    r->dwSize = sizeof *r;
    const auto read = [&](const char* table) {
        std::uint32_t returned = 0;
        EXPECT_EQ(
            CLIENT_ParseData("MasterSlaveTrackerGlobal", reply(table).c_str(), r.get(), sizeof *r, &returned),
            1);
        EXPECT_EQ(returned, r->dwSize);
    };
    read(tracker);
    EXPECT_THAT(
        (std::array{r->fMaxZoom, r->fMinZoom, r->fExpectMultiple, r->fPollTrackTime, r->fSelectPointTrackTime,
                    r->fManualSelectObjectTrackTime, r->fExpectMultipleEngleX, r->fExpectMultipleEngleY,
                    r->fTargetFaceSize[1], r->fMinFocus, r->fMaxFocus}),
        ElementsAre(30, 1, 4, 2.5, 3.5, 4.5, -5, 6, 8, 9, 10));
    EXPECT_THAT((std::array{r->emZoomType, r->emTrackingMode, r->nTrackZoomLevel, r->bReturnPtzPreset}),
                ElementsAre(1, 4, -11, 1));
    EXPECT_STREQ(r->stuDome.stuCameraType[0].szType, "SD");
    EXPECT_EQ(normal(pack("MasterSlaveTrackerGlobal", r.get())), normal(tracker));

    read(R"({"MaxZoom": 12.9, "ZoomType": "New", "CameraInfo": {"Dome": []}})");
    EXPECT_EQ(r->fMaxZoom, 12);
    EXPECT_EQ(r->emZoomType, -1);
    EXPECT_EQ(r->stuCamera.nCameraNum, 0U) << "left by the other reading";
    const auto text = devcodec::json::Document::read(pack("MasterSlaveTrackerGlobal", r.get()));
    EXPECT_TRUE(text["ZoomType"].isNull());

    // An older application's record ends before the cameras.
    r->dwSize = offsetof(CFG_MASTERSLAVE_TRACKER_GLOBAL, stuCamera);
    r->stuCamera.nCameraNum = 99;
    read(tracker);
    EXPECT_EQ(r->emTrackingMode, 4);
    EXPECT_EQ(r->stuCamera.nCameraNum, 99U);
}

TEST(MasterSlave, MatricesComeBackInBothForms) {
    const std::string first = R"({"SlaveSN": "S\u00fc1", "Matrix": [1, -2, 2147483647]})";
    const std::string second = R"({"SlaveSN": "S2"})";
    CFG_CALIBRATE_MATRIX domes[2];
    std::memset(domes, 'x', sizeof domes);
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& table, void* output, std::size_t size) {
        return CLIENT_ParseData("CalibrateMatrix", reply(table).c_str(), output,
                                static_cast<std::uint32_t>(size), &returned);
    };
    ASSERT_EQ(read("[" + first + ", " + second + ", {}]", domes, sizeof domes), 1);
    EXPECT_EQ(returned, sizeof domes);
    EXPECT_EQ(normal(pack("CalibrateMatrix", domes, 2)), normal("[" + first + ", " + second + "]"));
    ASSERT_EQ(read(second, domes, sizeof domes), 1);
    EXPECT_EQ(returned, sizeof domes[0]);
    EXPECT_EQ(normal(pack("CalibrateMatrix", domes)), normal(second));

    const std::string table = R"([{"MasterSN": "M", "SlaveSN": "S", "Matrix": [3, -4], "pointPair": [
        {"masterPoint": [-1, 8191], "slavePoint": [0.5, -1.5, 2.0]}], "ExpectRatio": [0.25, 4.0]},
        {"MasterSN": "", "SlaveSN": "T"}])";
    CFG_CALIBRATE_MATRIX_EX matrices[3];
    std::memset(matrices, 'x', sizeof matrices);
    CFG_CALIBRATE_MATRIX_LIST list = {3, 9, matrices};
    ASSERT_EQ(read(table, &list, sizeof list), 1);
    EXPECT_EQ(list.nRetMatrixNum, 2U);
    EXPECT_EQ(returned, sizeof list);
    EXPECT_STREQ(matrices[0].szMasterSN, "M");
    EXPECT_THAT(matrices[0].stuPointPair[0].fSlavePoint, ElementsAre(0.5, -1.5, 2));
    EXPECT_EQ(normal(pack("CalibrateMatrix", &list)), normal(table));

    ASSERT_EQ(read("null", &list, sizeof list), 1);
    EXPECT_EQ(list.nRetMatrixNum, 0U);
    list.pstuMatrix = nullptr;
    EXPECT_EQ(read(table, &list, sizeof list), 0);
}

TEST(MasterSlave, CapabilitiesHaveAnEntryForEachSceneOfACamera) {
    std::string scenes = "\"S0\"";
    for (int i = 1; i < 100; ++i) scenes += ", \"S" + std::to_string(i) + "\"";
    const std::string text =
        R"({"params": {"caps": {"SupportedTrackingMode": ["MixTrack", "AlarmTrack", "New", 3],
        "SupportedCameraInfo": {"Camera": [{"Type": "A", "SceneType": ["S1", "S2"]}, {"Type": "B"},
        {"Type": "C", "SceneType": []}], "Dome": [{"Type": "D", "SceneType": [)" +
        scenes + "]}]}}}}";
    const auto r = record<CFG_MASTERSLAVE_TRACKER_CAPS>();
    r->dwSize = sizeof *r;
    ASSERT_EQ(
        CLIENT_ParseData("capsManager.get&MasterSlaveTracker", text.c_str(), r.get(), sizeof *r, nullptr), 1);
    EXPECT_THAT(r->bSupportTrackingMode, ElementsAre(1, 0, 0, 0, 1, 0));
    ASSERT_EQ(r->stuCamera.nCameraNum, 3U);
    const auto& cameras = r->stuCamera.stuCameraType;
    EXPECT_STREQ(cameras[1].szType, "A");
    EXPECT_STREQ(cameras[1].szSceneType, "S2");
    EXPECT_STREQ(cameras[2].szType, "B");
    EXPECT_STREQ(cameras[2].szSceneType, "");
    EXPECT_EQ(r->stuDome.nCameraNum, 64U);
    EXPECT_STREQ(r->stuDome.stuCameraType[63].szSceneType, "S63");
}

TEST(MasterSlave, CollectionTellsItsChannels) {
    CFG_MASTERSLAVE_COLLECT collect = {sizeof collect, 7};
    const auto read = [&](const char* text) {
        return CLIENT_ParseData("masterSlaveTracker.factory.getCollect", text, &collect, sizeof collect,
                                nullptr);
    };
    EXPECT_EQ(read(R"({"result": false, "params": {"channels": 4}})"), 0);
    EXPECT_EQ(collect.nChannels, 7);
    EXPECT_EQ(read(R"({"params": {"channels": 4}})"), 1);
    EXPECT_EQ(collect.nChannels, 4);
}

} // namespace
