#include "protocol/event/events.h"

#include <devcodec/event/snapshot.h>

using namespace devcodec::test;

namespace {

TEST(SnapshotEvents, TellOfTheirPictures) {
    using Picture = DEV_EVENT_PIC_INFO_INFO;
    const std::string picture = R"({
        "Time": "2026-05-06 07:08:09.10", "Type": "TrafficJunction", "Speed": 1, "SpeedHighLine": 2, "Disk": 3,
        "Cluster": 4, "Partition": 5, "HappenAddress": "Bridge", "PicID": "p1", "Plate": "K 1"})";
    expectEvent<Picture>("PicInfo", 0x161, picture, [](const Picture& e) {
        EXPECT_EQ(numbers(e.stuTime.second, e.stuTime.millisecond, e.nType), numbers(9, 10, 0x17));
        EXPECT_EQ(numbers(e.nSpeed, e.nSpeedHighLine, e.nDisk, e.nCluster, e.nPartition),
                  numbers(1, 2, 3, 4, 5));
        EXPECT_STREQ(e.szHappenAddress, "Bridge");
        EXPECT_STREQ(e.szPicID, "p1");
        EXPECT_STREQ(e.szPlate, "K 1");
    });
    using Preset = DEV_EVENT_PTZ_PRESET_INFO;
    expectEvent<Preset>(
        "PtzPreset", 0x165, R"({"PresetID": 1, "Position": [1.5, 2.5, 3.5, 4]})",
        [](const Preset& e) { EXPECT_EQ(numbers(e.nPresetID, e.fPosition), numbers(1, 1.5, 2.5, 3.5)); });
    expectEvent<Preset>("PtzPreset", 0x165, R"({"Position": [1.5, 2.5]})",
                        [](const Preset& e) { EXPECT_EQ(numbers(e.fPosition), numbers(0, 0, 0)); });
}

TEST(SnapshotEvents, AnswerSomebody) {
    expectEvent<DEV_EVENT_SNAP_MANUAL_INFO>("SnapManual", 0x205, "{}", [](const auto&) {});
    EXPECT_EQ(deliver(events(R"({"Code": "SnapManual"})")), std::vector{0x205U}); // also without "Data"
    using Output = NET_DEV_EVENT_VIDEO_OUT_SNAP_INFO;
    expectEvent<Output>("VideoOutSnap", 0x481, R"({"Height": 1, "Width": 2})",
                        [](const Output& e) { EXPECT_EQ(numbers(e.nHeight, e.nWidth), numbers(1, 2)); });
}

TEST(SnapshotEvents, TellWhatSensorsReadAtTheTime) {
    using Event = DEV_EVENT_SNAP_BY_TIME_INFO;
    const std::string members = R"({
        "LiquidLevel": 1, "DistMeasure": 2, "Temperature": -3, "Humidity": 4, "Channel": 5,
        "DataArray": [{"LiquidLevel": 6, "DistMeasure": 7, "Temperature": -8, "Humidity": 9, "WaterFlow": 10,
                       "AlarmFlag": true}, {}],
        "SerialNumber": "n1", "SubDeviceID": "d1", "EventType": "t1", "EventTime": "2026-05-06 07:08:09",
        "GPS": {"Mileage": 11}})";
    expectEvent<Event>("SnapByTime", 0x164, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nLiquidLevel, e.nDistMeasure, e.nTemperature, e.nHumidity, e.nChannel),
                  numbers(1, 2, -3, 4, 5));
        const SnapByTimeReadings& r = e.stuDataArray[0];
        EXPECT_EQ(numbers(e.nDataArrayNum, r.nLiquidLevel, r.nDistMeasure, r.nTemperature, r.nHumidity,
                          r.nWaterFlow, r.bAlarmFlag),
                  numbers(2, 6, 7, -8, 9, 10, 1));
        EXPECT_EQ(numbers(e.stuEventTime.second, e.pstuGPS->nMileage), numbers(9, 11));
        EXPECT_STREQ(e.szSerialNumber, "n1");
        EXPECT_STREQ(e.szSubDeviceID, "d1");
        EXPECT_STREQ(e.szEventType, "t1");
    });
    // It may come without "Data".
    int delivered = 0;
    deliver(events(R"({"Code": "SnapByTime"})"), [&](const Delivery& got) {
        const auto& e = *static_cast<const Event*>(got.structure);
        EXPECT_EQ(numbers(e.nDataArrayNum, e.nImageInfoNum, e.pstuGPS == nullptr), numbers(0, 0, 1));
        ++delivered;
    });
    EXPECT_EQ(delivered, 1);
}

TEST(SnapshotEvents, TellWhereTheCameraStood) {
    using Event = NET_DEV_EVENT_POSITION_SNAP_INFO;
    const std::string members = R"({
        "Type": "t1", "Preset": {"PresetID": 1, "PresetName": "Bridge"}, "Absposition": [2, 3, -4, 5],
        "GPS": {"Longitude": [120, 30, 0]}, "PresetGPS": {"Longitude": [121, 30, 0]}, "OperationMileage": "m1",
        "UserData": "u1"})";
    expectEvent<Event>("PositionSnap", 0x447, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nAbsolutePosition), numbers(1, 2, 3, -4));
        EXPECT_EQ(numbers(e.stuGPS.nLongitude, e.stuPresetGPS.nLongitude), numbers(120500000, 121500000));
        EXPECT_STREQ(e.szType, "t1");
        EXPECT_STREQ(e.szPresetName, "Bridge");
        EXPECT_STREQ(e.szOperationMileage, "m1");
        EXPECT_STREQ(e.szUserData, "u1");
    });
    expectEvent<Event>("PositionSnap", 0x447, R"({"Preset": 5, "Absposition": [7]})", [](const Event& e) {
        EXPECT_EQ(numbers(e.nPresetID, e.nAbsolutePosition), numbers(0, 7, 0, 0));
    });
}

TEST(SnapshotEvents, KnowTheirTask) {
    using Event = DEV_EVENT_SNAP_TASK_INFO;
    expectEvent<Event>("SnapTask", 0x386, R"({"CameraID": "cam-2", "TaskID": 4})", [](const Event& e) {
        EXPECT_STREQ(e.szCameraID, "cam-2");
        EXPECT_EQ(e.nTaskID, 4U);
    });
}

TEST(SnapshotEvents, FollowTheEventOfAnotherCamera) {
    using Event = DEV_EVENT_LINK_SD_INFO;
    const std::string members =
        R"({"SrcInfo": {"SrcEvent": "CrossLineDetection", "SrcChannel": 1}, "PresetID": -2,
        "StartTime": "2024-05-06 07:08:09.123", "EndTime": "2024-05-07"})";
    expectEvent<Event>("LinkSD", 0x201, members, [](const Event& e) {
        EXPECT_STREQ(e.pstuSrcInfo->szSrcEvent, "CrossLineDetection");
        EXPECT_EQ(numbers(e.pstuSrcInfo->nSrcChannel, e.nPresetID), numbers(1, -2));
        EXPECT_EQ(
            numbers(e.stuStartTime.hour, e.stuStartTime.millisecond, e.stuEndTime.day, e.stuEndTime.hour),
            numbers(7, 123, 7, 0));
    });
    expectEvent<Event>("LinkSD", 0x201, "{}", [](const Event& e) { EXPECT_EQ(e.pstuSrcInfo, nullptr); });
}

} // namespace
