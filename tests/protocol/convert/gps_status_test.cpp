#include "protocol/convert/gps_status.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using GpsStatus = Records;

TEST_F(GpsStatus, TakesEveryMember) {
    const NET_GPS_STATUS_INFO g = read(ParseGpsStatus, deviceJson(R"({
        "Time": [2026, 5, 6, 7, 8, 9], "Longitude": [116, 30, 0], "Latitude": [39, 0, 36], "Altitude": 1.5,
        "Bearing": 2.5, "Speed": 3.5, "SatelliteCount": 11, "AntennasStatus": 1, "PositioningResult": "1",
        "WorkStatus": 12, "AlarmPoints": [1, 8, 20, 202, 203, -5], "SNR": 13, "Source": "InertialNavigation",
        "SignalStrength": 14, "HDOP": 4.5, "PDOP": 5.5, "Mileage": 15})"));
    EXPECT_THAT((std::array{g.stuTime.year, g.stuTime.month, g.stuTime.day}), ElementsAre(2026, 5, 6));
    EXPECT_THAT((std::array{g.stuTime.hour, g.stuTime.minute, g.stuTime.second}), ElementsAre(7, 8, 9));
    EXPECT_THAT((std::array{double{g.dbLongitude}, double{g.dbLatitude}, double{g.dbAltitude},
                            double{g.dbBearing}, double{g.dbSpeed}}),
                ElementsAre(116500000, 39010000, 1.5, 2.5, 3.5));
    EXPECT_EQ(g.wSatelliteCount, 11);
    EXPECT_THAT((std::array{g.emAntennasStatus, g.emPositioningResult, g.nWorkStatus}),
                ElementsAre(1, 2, 12));
    EXPECT_EQ(g.nAlarmCount, 6);
    EXPECT_THAT(std::vector<int>(g.nAlarmCodes, g.nAlarmCodes + 6),
                ElementsAre(0x2101, -1, 0x2117, 0x2187, -1, -1));
    EXPECT_EQ(g.bySNR, 13);
    EXPECT_EQ(g.emSource, 1U);
    EXPECT_EQ(g.nSignalStrength, 14U);
    EXPECT_THAT((std::array{g.fHDOP, g.fPDOP}), ElementsAre(4.5F, 5.5F));
    EXPECT_EQ(g.nMileage, 15);
}

TEST_F(GpsStatus, KnowsTheAlarmOfATerminal) {
    std::string media = R"([{"MediaType": 0, "MediaID": 10}, {"MediaID": 11})";
    for (int i = 2; i < 20; ++i) media += ", {}";
    const VehicleGpsAlarmInfo a = read(ParseVehicleGpsAlarm, deviceJson(
                                                                 R"({"AlarmID": 1, "Speed": 2, "Altitude": 3,
        "Latitude": 4, "Longtitude": 5, "Time": 1700000000, "VehicleStatus": 6, "MediaNum": 20,
        "AlarmSequence": 7, "MediaInfo": )" + media + "]}"));
    EXPECT_EQ(numbers(a.nAlarmID, a.nSpeed, a.nAltitude, a.nLatitude, a.nLongitude, a.nVehicleStatus),
              numbers(1, 2, 3, 4, 5, 6));
    EXPECT_EQ(numbers(a.stuTime.year, a.stuTime.hour, a.stuTime.second), numbers(2023, 22, 20));
    EXPECT_EQ(numbers(a.nMediaNum, a.nMediaInfoNum, a.nAlarmSequence), numbers(20, 16, 7));
    EXPECT_EQ(numbers(a.stuMediaInfo[0].nMediaType, a.stuMediaInfo[0].nMediaID), numbers(1, 10));
    EXPECT_EQ(numbers(a.stuMediaInfo[1].nMediaType, a.stuMediaInfo[1].nMediaID), numbers(0, 11));
}

} // namespace
