// Rules about what drivers do wrong.

#include "config/rule/rules.h"

#include <devcodec/rule/driver_violation.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(DriverViolationRules, ComeBackAsTheyWereSent) {
    // The three areas differ in both members, so an area read into the wrong place is noticed. The
    // last has an empty list of directions, which must come back as an empty list.
    expectRule<TrafficPedestrainPriorityRuleInfo>(
        "TrafficPedestrainPriority",
        R"({"LaneNumber": 1, "SpeedLimit": 2, "FollowTime": 3, "SnapMotorcycle": true, "AlarmDistanceRate": 4,
            "SnapPicHavePriCategory": 5, "MinDuration": 6, "Sensitivity": 4000000000, "AreaConfig": [
            {"PeopleTargets": 7, "PeopleDirection": ["Left", "Right"]},
            {"PeopleTargets": 8, "PeopleDirection": ["Right"]}, {"PeopleTargets": 9, "PeopleDirection": []}]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.nAreaConfigNum, 3U);
            // The list of directions is folded into one number, a bit for each word: "Right" alone
            // gives 2 in the next area, and "Left" with "Right" gives 1 + 2 = 3 here.
            EXPECT_EQ(body.stuAreaConfig[0].nPeopleDirection, 3U);
            EXPECT_EQ(body.stuAreaConfig[1].nPeopleDirection, 2U);
            EXPECT_EQ(body.stuAreaConfig[2].nPeopleTargets, 9);
            EXPECT_EQ(body.nAlarmDistanceRate, 4);
            // Unsigned again, since 4000000000 does not fit a signed 32-bit field.
            EXPECT_EQ(body.nSensitivity, 4000000000U);
        });
    // Seats keep their places: "SlaveSeat" is 2, the null in the middle is 0, and "MainSeat" is 1.
    // The field has eight places, and those that were not sent are 0 as well.
    expectRule<TrafficWithoutSafeBeltRuleInfo>(
        "TrafficWithoutSafeBelt", R"({"LaneNumber": 1, "Seats": ["SlaveSeat", null, "MainSeat"]})", "",
        [](const auto& body) { EXPECT_THAT(body.emSeats, ElementsAre(2, 0, 1, 0, 0, 0, 0, 0)); });
    // Both types are read into the same struct, so a change to it touches both rules.
    for (const char* type : {"TrafficDriverSmoking", "TrafficDriverCalling"})
        expectRule<TrafficDriverSmokingRuleInfo>(type, R"({"LaneNumber": 1})", "",
                                                 [](const auto& body) { EXPECT_EQ(body.nLaneNumber, 1); });
    expectRule<TrafficMotorOverloadRuleInfo>(
        "TrafficMotorOverload",
        R"({"LaneNumber": 1, "SnapTruckByPlateColor": 2, "SnapNoPlateMotor": 3,
            "TruckType": ["LargeTruck", "", "Escort"]})",
        "", [](const auto& body) {
            EXPECT_EQ(body.nSnapNoPlateMotor, 3);
            // Three entries are counted, and "Escort" is found at index 2, where it was sent.
            EXPECT_EQ(body.nTruckTypeNum, 3U);
            EXPECT_EQ(body.emTruckType[0], 19);
            EXPECT_EQ(body.emTruckType[2], 57);
        });
    expectRule<TrafficPlateOcclusionRuleInfo>("TrafficPlateOcclusion",
                                              R"({"LaneNumber": 1, "SnapMotorcycle": true})", "",
                                              [](const auto& body) { EXPECT_EQ(body.bSnapMotorcycle, 1); });
}

} // namespace
