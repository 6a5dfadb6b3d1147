#include "protocol/event/events.h"

#include <devcodec/event/radar.h>

using namespace devcodec::test;

namespace {

// What both events have.
template <class Event>
void expectRadar(const Event& e) {
    EXPECT_EQ(numbers(e.emAlarmType, e.nAlarmChannel, e.nSceneImageExNum, e.stuSceneImageEx[1].nOffset),
              numbers(2, 4, 2, 5));
    EXPECT_STREQ(e.szAlarmLevel, "high");

    ASSERT_EQ(e.nObjectNum, 3);
    const RadarObjectInfo& object = e.stuObjects[0];
    EXPECT_EQ(
        numbers(object.nObjectID, object.emObjectType, object.nTypeInt, object.nPositionX, object.nPositionY),
        numbers(6, 2, 7, 8, 9));
    EXPECT_EQ(numbers(object.nRectX, object.nRectY, object.nRectWidth, object.nRectHeight, object.nImageWidth,
                      object.nImageHeight, object.nOffset, object.nLength),
              numbers(10, 11, 12, 13, 14, 15, 16, 17));
    EXPECT_EQ(numbers(object.nDistance, object.fDistance, object.fAzimuth, object.fPitchAngle,
                      object.fLongitude, object.fLatitude, object.fSpeed),
              numbers(12, 12.5, 1.5, 2.5, 3.5, 4.5, 5.5));
    EXPECT_STREQ(object.szFilePath, "/object.jpg");
    EXPECT_STREQ(object.szArea, "Gate");
    EXPECT_EQ(numbers(object.nAlarmID, e.stuObjects[1].nAlarmID), numbers(0, -1));

    ASSERT_EQ(object.nTrajectoryNum, 2);
    EXPECT_EQ(numbers(object.pstuTrajectory[1].nX, object.pstuTrajectory[1].nY), numbers(3, 4));
    const RadarTrajectoryExInfo& point = object.pstuTrajectoryExInfo[1];
    EXPECT_EQ(numbers(point.fLongitude, point.fLatitude, point.fDistance, point.fSpeed),
              numbers(6.5, 7.5, 8.5, 9.5));
    EXPECT_EQ(e.stuObjects[1].nTrajectoryNum, 1); // a point that tells only where it is
    EXPECT_EQ(e.stuObjects[1].pstuTrajectoryExInfo, nullptr);
    EXPECT_EQ(numbers(e.stuObjects[2].nTrajectoryNum, e.stuObjects[2].pstuTrajectory == nullptr),
              numbers(0, 1));
}

const std::string members = R"({
    "AlarmType": "Warning", "AlarmLevel": "high", "AlarmChannel": 4, "SceneImageEx": [{}, {"Offset": 5}],
    "Objects": [
        {"ObjectID": 6, "ObjectType": "Vehicle", "TypeInt": 7, "PositionX": 8, "PositionY": 9, "RectX": 10,
         "RectY": 11, "RectWidth": 12, "RectHeight": 13, "ImageWidth": 14, "ImageHeight": 15, "Offset": 16,
         "Length": 17, "Distance": 12.5, "Azimuth": 1.5, "PitchAngle": 2.5, "Longitude": 3.5, "Latitude": 4.5,
         "Speed": 5.5, "FilePath": "/object.jpg", "Area": "Gate", "AlarmID": 0,
         "Trajectory": [{"X": 1, "Y": 2},
                        {"X": 3, "Y": 4, "Longitude": 6.5, "Latitude": 7.5, "Distance": 8.5, "Speed": 9.5}]},
        {"Trajectory": [{"X": 1}]}, {"Trajectory": {"X": 1}}],
    "RFIDCardInfo": [{"CardId": "c1"}, {"CardId": "c2"}], "Speed": 20, "TrackID": 21, "ObjectType": 22,
    "AlarmFlag": 23, "Longitude": 24, "Latitude": 25, "UpDownGoing": 26, "Distance": 27, "Angle": 28,
    "TargetUUID": "0a1b", "LinkAlarmID": 29})";

TEST(RadarEvents, KnowWhatCrossesALine) {
    using Event = DEV_EVENT_RADAR_LINE_DETECTION_INFO;
    expectEvent<Event>("RadarLineDetection", 0x294, members, expectRadar<Event>);
}

TEST(RadarEvents, KnowWhatIsInARegion) {
    using Event = DEV_EVENT_RADAR_REGION_DETECTION_INFO;
    expectEvent<Event>("RadarRegionDetection", 0x295, members, [](const Event& e) {
        expectRadar(e);
        EXPECT_EQ(e.nRFIDCardNum, 2);
        EXPECT_STREQ(e.stuRFIDCards[1].szCardId, "c2");
        EXPECT_EQ(numbers(e.nSpeed, e.nTrackID, e.nObjectType, e.nAlarmFlag, e.nLongitude, e.nLatitude,
                          e.nUpDownGoing, e.nDistance, e.nAngle, e.nLinkAlarmID),
                  numbers(20, 21, 22, 23, 24, 25, 26, 27, 28, 29));
        EXPECT_STREQ(e.szTargetUUID, "0a1b");
    });
}

} // namespace
