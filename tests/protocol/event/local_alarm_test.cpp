#include "protocol/event/events.h"

#include <devcodec/event/local_alarm.h>

using namespace devcodec::test;

namespace {

TEST(LocalAlarmEvents, TakeEveryMemberOfAnAlarm) {
    using Event = DEV_EVENT_ALARM_INFO;
    const std::string members = R"({
        "CommInfo": {"Country": "XX"}, "SenseMethod": "passiveinfrared", "DefenceAreaType": "Fire", "ExAlarmIn": "false",
        "GPS": {"Mileage": 7}, "UserID": "u1", "UserName": "Ann", "SN": "n1", "AlarmType": "t1"})";
    const auto look = [](const Event& e) {
        EXPECT_EQ(numbers(e.emSenseMethod, e.emDefenceAreaType, e.bExAlarmIn, e.stuGPS.nMileage),
                  numbers(1, 7, 1, 7));
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_STREQ(e.szUserID, "u1");
        EXPECT_STREQ(e.szUserName, "Ann");
        EXPECT_STREQ(e.szSN, "n1");
        EXPECT_STREQ(e.szAlarmType, "t1");
    };
    expectEvent<Event>("VideoMotion", 0x11c, members, look);
    expectEvent<Event>("AlarmLocal", 0x11d, members, look);
    const struct {
        std::string members;
        int method, area;
    } cases[] = {{R"("SenseMethod": "Nose", "DefenceAreaType": "fire")", -1, 0},
                 {R"("SenseMethod": 1, "DefenceAreaType": 7)", -1, 0},
                 {R"("SenseMethod": null)", 0, 0}};
    for (const auto& c : cases)
        expectEvent<Event>("AlarmLocal", 0x11d, "{" + c.members + "}", [&](const Event& e) {
            EXPECT_EQ(numbers(e.emSenseMethod, e.emDefenceAreaType), numbers(c.method, c.area));
            EXPECT_EQ(e.stuGPS.emAntennasStatus, 2); // unknown
        });
}

TEST(LocalAlarmEvents, KnowACoveredCamera) {
    using Video = DEV_EVENT_VIDEO_BLIND_INFO;
    const std::string members = R"({
        "DriverID": "d1", "GPS": {"Mileage": 1}, "ImageInfo": [
            {"IndexInData": 2, "Offset": 3, "Length": 4, "Type": 1}, {"Type": 2}, {}, {}, {}, {}, {}]})";
    expectEvent<Video>("VideoBlind", 0x153, members, [](const Video& e) {
        EXPECT_STREQ(e.szDriverID, "d1");
        const BlindImageInfo &a = e.stuBlindImages[0], &b = e.stuBlindImages[1];
        EXPECT_EQ(
            numbers(e.stuGPS.nMileage, e.nBlindImageNum, a.nIndexInData, a.nOffset, a.nLength, a.emType),
            numbers(1, 6, 2, 3, 4, 1));
        EXPECT_EQ(numbers(b.nIndexInData, b.emType), numbers(-1, -1));
    });
    int delivered = 0; // it may come without "Data"
    deliver(events(R"({"Code": "VideoBlind"})"), [&](const Delivery& got) {
        EXPECT_EQ(static_cast<const Video*>(got.structure)->stuGPS.emAntennasStatus, 2);
        ++delivered;
    });
    EXPECT_EQ(delivered, 1);

    using Alarm = DEV_EVENT_BLIND_ALARM_INFO;
    expectEvent<Alarm>("BlindAlarm", 0x403, R"({"Class": "Normal", "GPS": {"Mileage": 7}})",
                       [](const Alarm& e) {
                           EXPECT_STREQ(e.szClass, "Normal");
                           EXPECT_EQ(e.stuGPS.nMileage, 7);
                       });
}

TEST(LocalAlarmEvents, KnowTheAlarmButton) {
    using Event = DEV_EVENT_MANUAL_ALARM_INFO;
    const std::string members = R"({
        "ACK": 1, "Mark": 2, "FrameSequence": 3, "Lane": 4, "Sequence": 5, "GPS": {"Mileage": 6},
        "Image": [{}, {"Offset": 7, "Length": 8, "Width": 9, "Height": 10}, {}, {}],
        "Vehicle": {"ObjectID": 11}, "Object": {"ObjectID": 12}, "TrafficCar": {"PlateNumber": "K 1"},
        "CommInfo": {"Country": "XX"}})";
    expectEvent<Event>("ManualAlarm", 0x367, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup, e.nACK, e.nMark, e.nFrameSequence,
                          e.nLane, e.nSequence, e.stuGPS.nMileage),
                  numbers(7, 3, 2, 1, 2, 3, 4, 5, 6));
        const ManualAlarmImage& image = e.stuAlarmImages[1];
        EXPECT_EQ(numbers(e.nAlarmImageNum, image.nOffset, image.nLength, image.nWidth, image.nHeight),
                  numbers(3, 7, 8, 9, 10));
        EXPECT_EQ(numbers(e.pstuVehicle->nObjectID, e.pstuObject->nObjectID), numbers(11, 12));
        EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 1");
        EXPECT_STREQ(e.pstuCommInfo->szCountry, "XX");
    });
    // Its records are there for every event.
    expectEvent<Event>("ManualAlarm", 0x367, "{}", [](const Event& e) {
        EXPECT_EQ(numbers(e.pstuVehicle->dwSize, e.pstuObject->dwSize),
                  numbers(sizeof *e.pstuVehicle, sizeof *e.pstuObject));
        EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "");
        EXPECT_STREQ(e.pstuCommInfo->szCountry, "");
        EXPECT_EQ(e.stuGPS.emAntennasStatus, 2);
    });
}

} // namespace
