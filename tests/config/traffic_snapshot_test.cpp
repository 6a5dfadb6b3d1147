/*
 * Reads TrafficSnapshot and TrafficSnapshotNew replies into C records, packs the records back into
 * text and checks members of that text. Three of the tests go through one helper that parses into
 * a record kept between calls, so a value left by an earlier call would show up in a later one.
 * The last test handles a table of records instead. It reads the same reply first into a structure
 * that has its records inside, and then into a small list that points to an array with a stated
 * capacity.
 */
#include "support.h"

#include <devcodec/config/traffic_snapshot.h>

using namespace devcodec::test;

namespace {

// What a camera sends: everything that it was told before.
std::string written(const std::string& members) {
    // Static, so later calls, even from other tests, parse over what the last one left. Parsing
    // has to reset what a reply doesn't mention.
    static auto snapshot = record<TrafficSnapshotInfo>();
    // EXPECT and not ASSERT, because a fatal assertion can't stand in a function that returns a
    // value. After a failed parse the record is still packed.
    EXPECT_EQ(CLIENT_ParseData("TrafficSnapshot", reply("{" + members + "}").c_str(), snapshot.get(),
                               sizeof *snapshot, nullptr),
              1);
    return pack("TrafficSnapshot", snapshot.get());
}

// The object is left open on purpose: the test below closes it with its own brace after the
// CoilsMap. "reverse" is in lower case so that its spelling on the way back can be checked.
const std::string lane = R"({"Enable": true, "DetectBreaking": 1, "MaskRetrograde": true, "CoilConfig": [
    {"DelayFlashID": 1, "FlashSerialNum": 2, "RedDirection": 3, "TriggerMode": 4, "FlashSerialNum2": 5,
    "FlashSerialNum3": 6}], "RoadwayNumber": 7, "CustomParkNo": "A1", "DrivingDirection": 1,
    "DrivingDirection1": ["Leave", "north", "south"], "RoadwayDirection": 8, "CoilsDistance": [9, 10, 11],
    "SmallCarSpeedLimit": [40, 60], "YellowSpeedLimit": [30, 50], "SpeedCorrection": 0.5,
    "Direction": ["Obverse", "reverse"], "CoilsMap": [{"PhyCoilID": 1, "LogicCoilID": 2}])";

TEST(TrafficSnapshot, ComesBackAsItWasSent) {
    // Kept apart from the rest because the whole OSD member is compared with its normal form
    // below, and not just single values.
    const std::string osd =
        R"({"OSDBlackRegion": {"Height": 64, "OSDPosition": "TOP"}, "OSDAttrScheme": "Whole",
        "OSDWholeAttr": {"PositionAsBlackRegion": true, "NewLine": 1, "LoneVehicle": 0, "Position": [1, 2, 3, 4]},
        "OSDContentScheme": "Mask", "RedLightTimeDisplay": "Last", "OSDCustomizeSort": [{"Element": [
        {"NameType": 1, "Name": "n", "Prefix": "p", "Postfix": "q", "SeperaterCount": 2}]}], "Seperater": "-",
        "OSDOrder": "o", "OSDCustom": {"General": [true, false]}})";
    // CarScheme and SigScheme stand beside the one lane here, not in it.
    const std::string first = written(R"("Detector": [)" + lane + R"(}], "CarScheme": 5, "SigScheme": 6,
        "BreakingSnapTimes": {"U-Turn": 2, "DriverSmoking": 3, "PassNotInOrder": 4}, "Radar": {"Angle": 25},
        "LargeVehicleLengthLevel": [3.5, 7.5], "ValidUntilTime": "2026-05-06 07:08:09", "OSD": )" +
                                      osd + R"(, "MixSnapSpeedSource": 2, "CoilSpeedAdjustEnable": true,
        "EventHandler": {"SnapshotTitle": [{"Text": "t", "FontSize": 12}]}, "DeviceAddress": "a")");
    const devcodec::json::Document text = devcodec::json::Document::read(first);
    EXPECT_EQ(devcodec::json::write(text["OSD"]), normal(osd));
    const devcodec::json::Value lanes = text["Detector"];
    // One lane was sent and six are written, so lanes that nobody sent appear as well. The last of
    // them, index 5, also carries the shared CarScheme 5.
    EXPECT_EQ(lanes.size(), 6);
    EXPECT_EQ(lanes[5]["CarScheme"].i32(), 5) << "one scheme for all lanes";
    // Sent as "reverse": the name is recognised in either case and written back as "Reverse".
    EXPECT_EQ(devcodec::json::write(lanes[0]["Direction"]), "[ \"Obverse\", \"Reverse\" ]\n");
    EXPECT_EQ(devcodec::json::write(lanes[0]["DrivingDirection1"]), "[ \"Leave\", \"north\", \"south\" ]\n");
    EXPECT_EQ(lanes[0]["CoilConfig"][0]["FlashSerialNum3"].i32(), 6);
    EXPECT_EQ(text["BreakingSnapTimes"]["U-Turn"].i32(), 2);
    EXPECT_EQ(text["ValidUntilTime"].str(), "2026-05-06 07:08:09");
    EXPECT_EQ(text["LargeVehicleLengthLevel"][1].real(), 7.5);
    EXPECT_EQ(text["EventHandler"]["SnapshotTitle"][0]["FontSize"].i32(), 12);
    // Whatever was written says the same once more; lanes that nobody set have a direction by then.
    const auto again = [](const std::string& sent) { return written(sent.substr(1, sent.rfind('}') - 1)); };
    // `again` cuts out what lies between the outermost braces, since `written` adds a pair of its
    // own: from "{ab}" it passes on "ab". The comparison starts with the second text because the
    // first may still lack those directions.
    EXPECT_EQ(again(again(first)), again(first));
}

TEST(TrafficSnapshot, OddValuesDoNoHarm) {
    // Both numbers fill the same 32 bits: -1 comes back as 4294967295. They are compared as 64-bit
    // values, since that number exceeds the signed 32-bit range.
    const devcodec::json::Document text = devcodec::json::Document::read(written(
        R"("VideoTitleMask": -1, "MergeVideoTitleMask2": 4294967295, "OSD": {"Seperater": "\u3001"})"));
    EXPECT_EQ(text["VideoTitleMask"].i64(), 0xFFFFFFFF) << "all titles";
    EXPECT_EQ(text["MergeVideoTitleMask2"].i64(), 0xFFFFFFFF);
    // The escaped character takes three bytes in UTF-8. If they don't fit, the text stays empty
    // instead of ending in the middle of a character.
    EXPECT_EQ(text["OSD"]["Seperater"].str(), "") << "no part of a character";
}

TEST(TrafficSnapshot, LanesMayHaveSchemesOfTheirOwn) {
    // The shared CarScheme 9 meets a lane with its own value 1, and the lane's own value has to
    // win.
    const std::string text = written(
        R"("CarScheme": 9, "Detector": [{"CarScheme": 1, "SigScheme": 2}, {"SigScheme": 3, "DrivingDirection": 1}])");
    const devcodec::json::Document schemes = devcodec::json::Document::read(text);
    EXPECT_EQ(schemes["Detector"][0]["CarScheme"].i32(), 1);
    EXPECT_EQ(schemes["Detector"][1]["SigScheme"].i32(), 3);
    EXPECT_EQ(schemes["Detector"][1]["DrivingDirection"].i32(), 1);
    EXPECT_EQ(schemes["Detector"][1]["DrivingDirection1"][0].str(), "Leave")
        << "the newer member says the same";
}

TEST(TrafficSnapshot, RecordsStandInTheBufferOrInTheCallersArray) {
    const std::string table = R"([{"CarType": 1}, {"CarType": 2}, {"CarType": 3}])";
    auto all = record<TrafficSnapshotNewInfo>();
    ASSERT_EQ(CLIENT_ParseData("TrafficSnapshotNew", reply(table).c_str(), all.get(), sizeof *all, nullptr),
              1);
    EXPECT_EQ(all->nRecordNum, 3);
    EXPECT_EQ(all->stuRecords[2].nCarType, 3);
    // The list borrows the array inside `all`, with room for 2 and nothing returned yet. What is
    // read through the list therefore appears in all->stuRecords too.
    TrafficSnapshotList list = {all->stuRecords, 2, 0};
    std::uint32_t returned = 0;
    ASSERT_EQ(CLIENT_ParseData("TrafficSnapshotNew", reply(table).c_str(), &list, sizeof list, &returned), 1);
    // The size of the list structure alone; the records in the array it points to aren't counted.
    EXPECT_EQ(returned, sizeof list);
    EXPECT_EQ(list.nRetRecordNum, 2);
    EXPECT_EQ(devcodec::json::Document::read(pack("TrafficSnapshotNew", &list)).root()[1]["CarType"].i32(),
              2);
    // Now there is more room than records: 3 of 8 places are used, and 3 are written.
    list.nRecordNum = 8;
    ASSERT_EQ(CLIENT_ParseData("TrafficSnapshotNew", reply(table).c_str(), &list, sizeof list, nullptr), 1);
    EXPECT_EQ(devcodec::json::Document::read(pack("TrafficSnapshotNew", &list)).root().size(), 3);
    // A leftover for the next read to clear. That reply holds a bare object instead of an array,
    // which counts as one record.
    all->stuRecords[0].nMaxSpeed = 120;
    ASSERT_EQ(CLIENT_ParseData("TrafficSnapshotNew", reply(R"({"CarType": 7})").c_str(), &list, sizeof list,
                               nullptr),
              1);
    EXPECT_EQ(list.nRetRecordNum, 1);
    EXPECT_EQ(all->stuRecords[0].nCarType, 7);
    EXPECT_EQ(all->stuRecords[0].nMaxSpeed, 0) << "nothing of another device";
    // Writing goes by nRetRecordNum, which is 1, and not by the capacity of 8.
    EXPECT_EQ(devcodec::json::Document::read(pack("TrafficSnapshotNew", &list)).root().size(), 1);
}

} // namespace
