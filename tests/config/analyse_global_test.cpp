/*
 * Tests the largest tables of video analysis: scenes with their lanes, lights, parking spaces and
 * calibrated areas, and the list of camera positions. The tables are put together from shared
 * pieces of text, parsed into one big buffer and packed again for comparison. As the buffer
 * outlives each test, the tests also check that nothing of an earlier table shines through.
 * Periods, calibrated groups and regions lie in arrays of the caller, whose pointers have to be
 * valid or null before a parse.
 */
#include "support.h"

#include <devcodec/config/analyse_global.h>

using namespace devcodec::test;

namespace {

const std::string lane = R"({"Number": 1, "RoadwayNumber": 2, "DrivingDirection": ["Leave", "north", "south"],
    "Direction": ["Straight", "TurnLeft"], "LeftLine": [[1, 2], [3, 4]], "LeftLineType": "Yellow",
    "RightLine": [[5, 6]], "RightLineType": "WhiteSolid", "StopLine": [[7, 8]], "TrafficLightNumber": 3,
    "DetectLine": [[9, 10]], "Rank": "Trunk"})";
// The text stops inside the first light attribute. Whoever uses it adds further members or closes
// the attribute, its list and the group.
const std::string lights = R"({"Number": 1, "Area": [1, 2, 3, 4], "Direction": "Vertical",
    "ExternalDetection": true, "SwingDetection": false, "LightAttribute": [{"Enable": true, "YellowTime": 3,
    "Types": ["Red"], "Direction": ["Left"])";
// This one is left open too, so that a member can be added before the closing brace.
const std::string parkingSpace =
    R"({"Number": 1, "Area": [[1, 2]], "ShieldArea": [[[3, 4]], [[5, 6], [7, 8]]],
    "CustomParkNo": "A1")";
// These are bare members without braces. LevelSeparate is written out with four entries, as blank
// ones are packed as well and would otherwise be missing from the expected text.
const std::string traffic =
    R"("CameraHeight": 5.5, "CameraDistance": 20.0, "NearDetectPoint": [1, 2],
    "FarDetectPoint": [3, 4], "NearDistance": 5, "FarDistance": 6, "Type": "road", "PlateHints": ["A"],
    "Lanes": [)" +
    lane + R"(], "YellowPlateLetter": true, "HangingWordPlate": false, "NonStdPolicePlate": true,
    "Judgment": "Both", "ReportMode": "plate", "PlateMatch": 7, "LeftDivisionLine": [[1, 1]],
    "RightDivisionLine": [[2, 2]], "CompatibleModeOfTrafficRule": "NewTrafficRule", "AdjustLightColor":
    {"Mode": 1, "Enable": true, "Level": 2, "VideoEnable": true, "LevelSeparate": [
    {"Type": "Video", "Time": "Day", "Level": 1}, {"Type": "Picture", "Time": "Night", "Level": 2},
    {"Type": "", "Time": "", "Level": 0}, {"Type": "", "Time": "", "Level": 0}]})";
const std::string settings =
    traffic + R"(, "LightGroups": [)" + lights + "}]}], \"ParkingSpace\": [" + parkingSpace + "}]";
// The first area has SpaceType 0 and the second has none, and both have to come back that way; the
// record must tell a 0 from nothing.
const std::string statistics =
    R"("ParkingSpaceChangeEnable": true, "ParkingStatistics": {"StatisticsMode": "Area",
    "AreaMode": [{"Name": "n", "Area": [[1, 2]], "Count": 3, "SpaceType": 0}, {"Name": "", "Count": 0}],
    "SpaceMode": [{"ParkNo": "p", "Coordinate": [4, 5], "SpaceType": 2}], "ConfidenceFilter": 6})";
const std::string period = R"({"Day": ["06:00:00", "18:00:00"], "Night": ["18:00:01", "05:59:59"],
    "SwitchMode": "ByPos", "Longitude": -12, "Latitude": 34})";
const std::string area = R"({"Line": [[1, 2], [3, 4]], "Length": 1.5, "Method": "Lane", "Area": [[5, 6]],
    "Staffs": [{"Start": [1, 2], "End": [3, 4], "Length": 2.5, "Type": "Cross"}], "Type": "Any"})";

// Builds one channel: the details go into the Detail of its scene, while groups are added beside
// the scene, after the calibrated area. Groups must therefore start with a comma, or be empty.
std::string element(const std::string& details, const std::string& groups = "") {
    return R"({"TimePeriod": )" + period +
           R"(, "Scene": {"Type": "City", "TypeList": ["Traffic"], "Depth": "Far",
        "PtzPresetId": 3, "Jitter": 4, "Dejitter": true, "CustomData": "AAEC", "Staffs": [{"Start": [1, 2],
        "End": [3, 4], "Length": 0.5}], "Detail": {)" +
           details + "}}, \"CalibrateArea\": [" + area + "]" + groups + "}";
}

// One buffer for all tests: a channel has 7 MB.
VideoAnalyseGlobalInfoEx& channel() {
    // The buffer is made on the first call, zeroed, and then kept, so a test finds what the one
    // before it left, pointers included. There are two records because one test parses a list of
    // two channels.
    static const auto record = std::make_unique<VideoAnalyseGlobalInfoEx[]>(2);
    return record[0];
}

// Parses a table into the records, packs the same records and returns the text in the form used
// for comparing. The returned size must cover the full count of records. Callers that only want
// the parse ignore the text.
template <class Record>
std::string comesBack(const char* name, const std::string& table, Record* records, std::size_t count = 1) {
    std::uint32_t returned = 0;
    const auto size = static_cast<std::uint32_t>(count * sizeof(Record));
    EXPECT_EQ(CLIENT_ParseData(name, reply(table).c_str(), records, size, &returned), 1);
    EXPECT_EQ(returned, size);
    return normal(pack(name, records, count));
}

TEST(AnalyseScene, OfTraffic) {
    auto& global = channel().Global;
    // This overwrites the pointers as well, so they have to be set to null afterwards and before
    // the parse, also the one in each scene.
    std::memset(static_cast<void*>(&global), 'x', sizeof global); // what is left of another use
    global.Periods = nullptr;
    global.CalibrateGroups = nullptr;
    global.Regions = nullptr;
    for (VideoAnalyseSceneInfo& scene : global.Scenes) scene.Regions = nullptr;
    const std::string table = element(settings + ", " + statistics);
    EXPECT_EQ(comesBack("VideoAnalyseGlobal", table, &global), normal(table));
    EXPECT_EQ(global.Lanes[0].DirectionCount, 2);
    EXPECT_EQ(global.Settings.ParkingSpaces[0].ShieldAreas[1].PointCount, 2);
    // The table says 0. The record holds one more than was sent, which leaves 0 for a type that
    // wasn't told.
    EXPECT_EQ(global.ParkingStatistics.AreaModes[0].SpaceType, 1U);
    // The custom data is Base64 in the table, where four characters make three bytes.
    EXPECT_EQ(global.CustomDataLength, 3);
    EXPECT_EQ(global.Longitude, -12);
}

TEST(AnalyseScene, TheLargerRecordHoldsMoreOfEachChannel) {
    // Continues the open light attribute and the open parking space with members that the test
    // above doesn't send, then adds more to the details. The empty StraightDivisionLine has to
    // come back as an empty list.
    const std::string further = R"(, "LightGroups": [)" + lights + R"(, "DetectorPort": 5, "GroupType": 6}],
        "PassType": "t"}], "ParkingSpace": [)" +
                                parkingSpace + R"(, "AssociateDevice": ["d"]}],
        "PositionMatchLine": [[1, 2]], "PositionDetectRegion": [[3, 4]], "StraightDivisionLine": [],
        "FaceBeautification": {"Enable": true, "BeautyLevel": 1, "ModelType": 2, "EeLevel": 3, "BlackEdge": 4,
        "WhiteEdge": 5, "Brightness": 6, "Saturation": 7}, "OSDMode": 8, )";
    const std::string table =
        "[" + element(traffic + further + statistics) + ", " + element(traffic + further + statistics) + "]";
    // Both records of the buffer are used here, one for each channel in the list.
    EXPECT_EQ(comesBack("RemoteVideoAnalyseGlobal", table, &channel(), 2), normal(table));

    // The directions are held one higher than sent: -1 becomes 0, which means none, and 0 becomes
    // 1. The name is the one used for the smaller record; the size passed along differs.
    comesBack("VideoAnalyseGlobal",
              element(R"("Lanes": [{"RoadwayDirection": -1}, {"RoadwayDirection": 0}])"), &channel());
    EXPECT_EQ(channel().Extension.Lanes[0].RoadwayDirection, 0U); // none
    EXPECT_EQ(channel().Extension.Lanes[1].RoadwayDirection, 1U);
}

TEST(AnalyseScene, NothingIsLeftOfAnotherChannel) {
    auto& global = channel().Global;
    comesBack("VideoAnalyseGlobal", element(settings + ", " + statistics), &global);
    // The second table has only a scene type. The period of the first, such as its start of day at
    // 6, has to be gone, not kept because the new table is silent about it.
    comesBack("VideoAnalyseGlobal", R"({"Scene": {"Type": "City"}})", &global);
    EXPECT_EQ(global.DayStart[0], 0);
    EXPECT_EQ(global.NightEnd[2], 0);
    EXPECT_EQ(global.LongTypeCount, 0);
    EXPECT_EQ(global.Settings.AdjustLightColor.LevelSeparate[0].Type, 0);
}

TEST(AnalyseScene, EachTypeHasItsDetails) {
    // Each type has its own set of members in Detail. CrowdPosture has only a camera height, so a
    // distance written along with it would already fail the comparison.
    const std::pair<const char*, const char*> types[] = {
        {"FaceDetection", R"("CameraHeight": 1.5, "CameraDistance": 2.5, "MainDirection": [[1, 2]],
            "FaceAngleDown": -1, "FaceAngleUp": 2, "FaceAngleLeft": 3, "FaceAngleRight": 4, "DetectType": "Both")"},
        {"TrafficPatrol", R"("PlateHints": ["A", "B"])"},
        {"Normal",
         R"("CameraHeight": 1.5, "CameraDistance": 2.5, "CameraAngle": 3.5, "Landline": [[1, 2], [3, 4]])"},
        {"CrowdPosture", R"("CameraHeight": 1.5)"},
        {"AnatomyTempDetect", R"("FaceDetectType": "Thermal", "TimeSection": "1 08:00:00-18:00:00", "Visual":
            {"FaceAngleUp": 1, "FaceAngleRight": 2, "FaceRollRight": 3, "TempOptimization": 1,
            "EyesWidthDetection": 0})"},
    };
    for (const auto& [type, details] : types) {
        // The same details stand in the channel's scene, by one of its types, and in a scene it switches to.
        const std::string scene = R"({"Type": ")" + std::string(type) +
                                  R"(", "TypeList": [], "Depth": "", "PtzPresetId": 1, "Detail": {)" +
                                  details + "}}";
        const std::string table =
            R"({"TimePeriod": )" + period + R"(, "Scene": {"Type": "", "TypeList": [")" + type +
            R"("], "Depth": "", "PtzPresetId": 0, "Jitter": 0, "Dejitter": false, "Detail": {)" + details +
            R"(}}, "Scene1": )" + scene + ", \"Scene2\": " + scene + "}";
        // The types follow one another in the same record, so the details of one must not turn up
        // in the text of the next.
        EXPECT_EQ(comesBack("VideoAnalyseGlobal", table, &channel().Global), normal(table)) << type;
    }
}

TEST(AnalyseScene, ARoadwayCanBeChanged) {
    auto& global = channel().Global;
    // Parses a scene with a single lane, lets the caller change the record, packs it and returns
    // the roadway number as JSON text, which ends with a newline. The second argument is pasted
    // behind the lane's Number, so it starts with a comma or is empty.
    const auto roadway = [&](const char* type, const char* roadwayNumber, auto change) {
        const std::string table = R"({"Scene1": {"Type": ")" + std::string(type) +
                                  R"(", "TypeList": ["Highway"], "Detail": {"Lanes": [{"Number": 1)" +
                                  roadwayNumber + "}]}}}";
        comesBack("VideoAnalyseGlobal", table, &global);
        change(global.Scenes[0]);
        const devcodec::json::Document text =
            devcodec::json::Document::read(pack("VideoAnalyseGlobal", &global));
        return devcodec::json::write(text["Scene1"]["Detail"]["Lanes"][0]["RoadwayNumber"]);
    };
    const auto unchanged = [](auto&) {};
    // A Traffic scene has its lanes in the record's details, so the changed 3 is written and not
    // the 2 that was sent.
    EXPECT_EQ(roadway("Traffic", R"(, "RoadwayNumber": 2)",
                      [](auto& scene) { scene.Detail.Traffic.Lanes[0].RoadwayNumber = 3; }),
              "3\n");
    EXPECT_EQ(roadway("Normal", R"(, "RoadwayNumber": 2)", unchanged), "2\n")
        << "its lanes stand nowhere else";
    // A lane without a roadway number is written with a null, not with a 0 that would look like a
    // real number.
    EXPECT_EQ(roadway("Normal", "", unchanged), "null\n") << "none was told";
}

TEST(AnalyseScene, GroupsAndRegionsLieInTheCallersArrays) {
    auto& global = channel().Global;
    SceneSwitchPeriod periods[3] = {};
    CalibrateAreaList groups[2] = {};
    DetectRegionInfo regions[3];
    // The regions start out full of ones, so members the table doesn't send must be cleared by the
    // parse for the comparison to hold.
    std::memset(regions, 1, sizeof regions); // of another device
    global.Periods = periods;
    global.PeriodCapacity = 3;
    global.CalibrateGroups = groups;
    global.CalibrateGroupCapacity = 2;
    global.Regions = regions;
    global.RegionCapacity = 3;
    // The groups are numbered by their keys. CalibrateArea1 is the string "null" and still takes
    // the first place; without it CalibrateArea2 would come back under the wrong number.
    const std::string table = element(
        settings + ", " + statistics + R"(, "DetectRegions": [{"Enable": true, "DetectRegion": [[1, 2]]}])",
        R"(, "TimePeriod1": )" + period + R"(, "TimePeriod2": )" + period + R"(, "CalibrateArea1": "null",
                "CalibrateArea2": [)" +
            area + "]");
    EXPECT_EQ(comesBack("VideoAnalyseGlobal", table, &global), normal(table));
    // Two of the three places are used; the count tells what was sent, not the capacity.
    EXPECT_EQ(global.PeriodCount, 2U);
    EXPECT_EQ(periods[1].NightEnd[0], 5);

    // A group that is null doesn't end them.
    comesBack("VideoAnalyseGlobal",
              R"({"TimePeriod1": null, "TimePeriod2": )" + period + R"(, "Scene1": null, "Scene2": {}})",
              &global);
    // The count reaches up to the last group that is there, so the null in front is counted and
    // TimePeriod2 keeps its number. The same goes for the scenes.
    EXPECT_EQ(global.PeriodCount, 2U);
    EXPECT_EQ(global.SceneCount, 2);
    // The arrays end with this test but the buffer stays, so the pointers must be taken out before
    // another test parses into it.
    global.Periods = nullptr;
    global.CalibrateGroups = nullptr;
    global.Regions = nullptr;
    global.PeriodCapacity = global.CalibrateGroupCapacity = 0;
}

TEST(Calibration, PositionsAreParts) {
    VideoAnalyseCalibrateInfo items[2] = {};
    // There is room for two items and none is filled yet; the items themselves lie in the caller's
    // array.
    CalibrateListBuffer buffer = {2, 0, items};
    const std::string table = R"([{"SceneID": 1, "PtzPresetID": 2, "CalibrateArea": [)" + area +
                              R"(], "Position": [0.5, 0.5, 0.5]}, {"SceneID": 3, "PtzPresetID": 4,
        "Position": [-0.5, -1.0, 1.0]}])";
    EXPECT_EQ(comesBack("VideoAnalyseCalibrate", table, &buffer), normal(table));
    // A pan of 0.5 times 1800 is 900. A negative one is moved up by a whole turn of 3600: -0.5
    // gives -900 and so 2700. The tilt has its sign turned, so 0.5 becomes -900 and -1.0 becomes
    // 1800. The zoom is a part of 128, so 0.5 is 64. Packing has to undo all this to get the sent
    // numbers back.
    EXPECT_EQ(items[0].Pan, 900);
    EXPECT_EQ(items[0].Tilt, -900);
    EXPECT_EQ(items[0].Zoom, 64);
    EXPECT_EQ(items[1].Pan, 2700);
    EXPECT_EQ(items[1].Tilt, 1800);
    const auto read = [&](const std::string& other) {
        return CLIENT_ParseData("VideoAnalyseCalibrate", reply(other).c_str(), &buffer, sizeof buffer,
                                nullptr);
    };
    // An object instead of a list is refused, and so is a null among the items that fit. In the
    // third call the null comes after the two places are filled, so it no longer matters.
    EXPECT_EQ(read("{}"), 0);
    EXPECT_EQ(read("[{}, null]"), 0);
    EXPECT_EQ(read("[{}, {}, null]"), 1); // there is no room for the third
    // A capacity without an array behind it makes the call fail.
    buffer = {2, 0, nullptr};
    EXPECT_EQ(read("[{}]"), 0);
}

} // namespace
