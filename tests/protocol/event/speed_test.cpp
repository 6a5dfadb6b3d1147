/*
 * Checks how events about speed are filled from device text: limits broken by vehicles, radar
 * measurements and comparisons between vehicles. A test hands an event's name, its code and its
 * members as JSON to a helper, and a lambda then looks at the filled structure. Fields that many
 * road events share are covered by expectTraffic with its own text, so the texts written here hold
 * what is special to an event or is malformed on purpose. The tests share nothing but the constant
 * region text.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/speed.h>

using namespace devcodec::test;

namespace {

// A bare member without outer braces, so it can be spliced into a larger object. The two times
// differ in their minutes, 8 and 28, which shows a mix-up of driving in and driving out.
const std::string region =
    R"("Custom": {"RegionInfo": {"DriveInTime": "2024-05-06 07:08:09", "DriveOutTime": "2024-05-06 07:28:09",
        "Name": "Ring road", "Code": "R7", "Distance": 9, "ThroughTime": -10, "SpeedLimit": [40, 80],
        "DriveInSpeed": 11, "DriveOutSpeed": 12, "DriveInAddr": "East", "DriveOutAddr": "West"}})";

TEST(SpeedEvents, TakeEveryMemberOfTheirStructure) {
    using Over = DEV_EVENT_TRAFFIC_OVERSPEED_INFO;
    using Under = DEV_EVENT_TRAFFIC_UNDERSPEED_INFO;
    // With Car::shared the object and the vehicle are expected to carry the plate and colours of
    // the traffic car.
    expectTraffic<Over>("TrafficOverSpeed", 0x106, Car::shared);
    expectTraffic<Under>("TrafficUnderSpeed", 0x107, Car::shared);

    const std::string own =
        R"({"SpeedLimit": [60, 120, 5], "SpeedingPercentage": 7, "UnderSpeedingPercentage": 8, )" + region +
        "}";
    // The limit list has three numbers here; the first two become the lower and upper limit and
    // the 5 is passed over.
    expectEvent<Over>("TrafficOverSpeed", 0x106, own, [](const Over& e) {
        EXPECT_EQ(numbers(e.nSpeedLowerLimit, e.nSpeedUpperLimit, e.nSpeedingPercentage),
                  numbers(60, 120, 7));
        const NET_REGION_INFO& r = e.stuRegionInfo;
        EXPECT_EQ(numbers(r.stuDriveInTime.minute, r.stuDriveOutTime.minute), numbers(8, 28));
        // nSpeedLimit is an array that numbers() spreads out, so three arguments are compared with
        // four values.
        EXPECT_EQ(numbers(r.nDistance, r.nThroughTime, r.nSpeedLimit), numbers(9, -10, 40, 80));
        EXPECT_EQ(numbers(r.nDriveInSpeed, r.nDriveOutSpeed), numbers(11, 12));
        EXPECT_STREQ(r.szName, "Ring road");
        EXPECT_STREQ(r.szCode, "R7");
        EXPECT_STREQ(r.szDriveInAddr, "East");
        EXPECT_STREQ(r.szDriveOutAddr, "West");
    });
    // This structure reaches its region through a pointer. The name arrives there, but the
    // distance of 9 that was sent is expected to stay 0.
    expectEvent<Under>("TrafficUnderSpeed", 0x107, own, [](const Under& e) {
        EXPECT_EQ(numbers(e.nSpeedLowerLimit, e.nSpeedUpperLimit), numbers(60, 120));
        EXPECT_EQ(e.nUnderSpeedingPercentage, 8);
        EXPECT_STREQ(e.pstuRegionInfo->szName, "Ring road");
        EXPECT_EQ(e.pstuRegionInfo->nDistance, 0U);
    });
}

TEST(SpeedEvents, TakeNoHalfOfALimit) {
    using Event = DEV_EVENT_TRAFFIC_OVERSPEED_INFO;
    // The outer list is too short and the one in the region too long. The region wants exactly two
    // numbers, while the outer list tolerates a third, as the 60, 120, 5 of the test above shows.
    const std::string members =
        R"({"SpeedLimit": [60], "Custom": {"RegionInfo": {"SpeedLimit": [40, 80, 100]}}})";
    expectEvent<Event>("TrafficOverSpeed", 0x106, members, [](const Event& e) {
        // A single 60 must not become a lower limit without an upper one, so both stay 0.
        EXPECT_EQ(numbers(e.nSpeedLowerLimit, e.nSpeedUpperLimit), numbers(0, 0));
        EXPECT_EQ(numbers(e.stuRegionInfo.nSpeedLimit), numbers(0, 0));
    });
}

TEST(SpeedEvents, TellWhatARadarMeasures) {
    using Limit = DEV_EVENT_RADAR_SPEED_LIMIT_ALARM_INFO;
    expectEvent<Limit>(
        "RadarSpeedLimitAlarm", 0x25c, R"({"Address": "Gate 2", "Speed": 80})", [](const Limit& e) {
            EXPECT_STREQ(e.szAddress, "Gate 2");
            // The group numbers 7, 3 and 2 are not among the members given here; they come from
            // the text that the helper puts around them.
            EXPECT_EQ(numbers(e.nSpeed, e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(80, 7, 3, 2));
        });

    using Alarm = DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO;
    expectEvent<Alarm>(
        "LinkAgeRadarAlarm", 0x421, R"({"Class": "RadarDetect", "AlarmFlag": 1, "UpDownGoing": 0,
        "TrackObject": {"TrackID": 2, "Speed": 3, "Longitude": -4, "Latitude": 5, "TargetUUID": "0a1b"}})",
        [](const Alarm& e) {
            EXPECT_STREQ(e.szClass, "RadarDetect");
            EXPECT_EQ(numbers(e.nAlarmFlag, e.nUpDownGoing, e.nTrackID, e.nSpeed, e.nLongitude, e.nLatitude),
                      numbers(1, 0, 2, 3, -4, 5));
            EXPECT_STREQ(e.szTargetUUID, "0a1b");
        });
    // A speed outside TrackObject is not taken, so nSpeed stays 0. A direction that is not sent
    // gives -1, which keeps it distinct from the 0 that was sent above.
    expectEvent<Alarm>("LinkAgeRadarAlarm", 0x421, R"({"Speed": 3})",
                       [](const Alarm& e) { EXPECT_EQ(numbers(e.nUpDownGoing, e.nSpeed), numbers(-1, 0)); });
}

TEST(SpeedEvents, CompareAVehicleWithTheOthers) {
    // For these events the object keeps its own text, "unread", and does not take over the plate
    // of the traffic car.
    constexpr Car apart = Car::apart;
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO>("TrafficVehicleRacing", 0x309, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>("TrafficSpeedDropSharply", 0x404, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO>("TrafficZebraCrossingSpeedy", 0x408, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO>("TrafficSpeedDiffPrewarning", 0x43a, apart);
    expectTraffic<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>("TrafficDangerousSpeed", 0x486, apart);
    // These two members are not looked at by expectTraffic, so they get a text of their own.
    expectEvent<DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO>(
        "TrafficZebraCrossingSpeedy", 0x408, R"({"PedestrianDetected": 1, "DriverStatus": 2})",
        [](const auto& e) { EXPECT_EQ(numbers(e.nPedestrianDetected, e.nDriverStatus), numbers(1, 2)); });
}

} // namespace
