/*
 * Checks how two traffic flow events are turned from JSON text into their structures. The larger
 * event comes from a device file and the smaller one from a literal, and both go through
 * expectEvent, which takes the event's name, its code, the JSON and a callback for the finished
 * structure. In the first callback, lane 1 is handed to expectLane and its extension to
 * expectExtension, while lanes 0 and 2 show what remains when details are absent or of the wrong
 * kind. The expected values are mostly distinct, so two members filled from each other's keys
 * would show up.
 */
#include "protocol/event/events.h"

#include <devcodec/event/traffic_flow.h>

using namespace devcodec::test;

namespace {

using FlowStat = DEV_EVENT_TRAFFIC_FLOWSTAT_INFO;

// Expects a lane with its details filled in, because pstuVehicleTypeFlow is followed near the end
// without a null check. The numbers must agree with the lane at index 1 of the device file, so a
// change there needs a change here.
void expectLane(const TrafficFlowLaneInfo& r) {
    EXPECT_EQ(numbers(r.nLane, r.nState, r.nFlow, r.nPeriod, r.nPeriodByMili), numbers(11, 12, 13, 14, 15));
    EXPECT_EQ(numbers(r.nCustomFlowAttribute, r.nRoadFreeLength, r.nOverflowState, r.emJamState),
              numbers(2, 16, 1, 3));
    EXPECT_EQ(r.emDrivingDirection, 2U);
    EXPECT_STREQ(r.szDrivingFrom, "A");
    EXPECT_STREQ(r.szDrivingTo, "B");

    EXPECT_EQ(numbers(r.nVehicles, r.fAverageSpeed, r.fDensity, r.nLongVehicles, r.nVolume, r.nFlowRate),
              numbers(21, 22.5, 23.5, 24, 25, 26));
    // The braces make a temporary double, so numbers() receives a copy and does not bind to the
    // structure's member. The other double members below are passed in the same way.
    EXPECT_EQ(numbers(r.nBackOfQueue, double{r.dbBackOfQueue}, r.nTravelTime, r.nDelay),
              numbers(27, 27.5, 28, 29));
    // The direction count is 4 although the fourth slot reads 0, so a zero entry still takes a
    // place in the count.
    EXPECT_EQ(
        numbers(r.byDirectionNum, r.byDirection[0], r.byDirection[1], r.byDirection[2], r.byDirection[3]),
        numbers(4, 3, 1, 4, 0));
    EXPECT_EQ(numbers(r.emRank, r.nDetailState, r.bOccupyheadcoil, r.bOccupyTailcoil, r.bStatistics),
              numbers(2, 30, 1, 0, 1));
    EXPECT_EQ(numbers(r.nLeftVehicles, r.nRightVehicles, r.nStraightVehicles, r.nUTurnVehicles),
              numbers(31, 32, 33, 34));
    // stuQueueEnd is one argument but gives two numbers, 35 and -36, which is why two arguments
    // stand against three expected values. The negative one shows that the sign is kept.
    EXPECT_EQ(numbers(r.stuQueueEnd, r.nQueueVehicleNum), numbers(35, -36, 38));
    EXPECT_EQ(numbers(r.nTotalStopNum, r.nTotalDelayTime, r.nTotalNum), numbers(41, 42, 43));
    EXPECT_EQ(numbers(r.fAverageStopNum, r.fAverageDelayTime, r.fFlowSaturationRatio),
              numbers(44.5, 45.5, 46.5));
    EXPECT_EQ(numbers(r.fMaxQueueLen, r.fQueueStartingPoint, r.fQueueFinishingPoint),
              numbers(47.5, 48.5, 49.5));
    EXPECT_STREQ(r.szSpaceOccupyNum, "50");
    EXPECT_EQ(numbers(r.nPassengerCar, r.nUnknown, r.pstuVehicleTypeFlow->nElectricbike),
              numbers(51, 52, 53));
}

// Takes a reference, so the caller has to follow pstuExtension first and must know that it is not
// null.
void expectExtension(const TrafficFlowLaneExtInfo& r) {
    EXPECT_EQ(numbers(r.emType, r.nVehiclesMultiFlag, r.nVehicleFlag, r.nHumanFlag, r.nStatTypeEx),
              numbers(4, 61, 62, -1, 63));
    EXPECT_STREQ(r.szMachineAddress, "Main Street");
    EXPECT_STREQ(r.szMachineName, "c1");
    EXPECT_STREQ(r.szVehiclesMulti, "multi");
    EXPECT_EQ(numbers(r.nNonMotorLeftVehicles, r.nNonMotorRightVehicles, r.nNonMotorStraightVehicles),
              numbers(64, 65, 66));
    const SpaceOccupyRatioInfo& ratio = r.stuSpaceOccupyRatios[1];
    EXPECT_EQ(numbers(r.nSpaceOccupyRatioNum, double{ratio.dbSpaceOccupyRatio}, ratio.nID),
              numbers(2, 68.5, 69));
    // The count of 8 is checked together with the entry at index 7, the last one counted, so a
    // copy that stopped early would be noticed.
    EXPECT_EQ(
        numbers(r.nDisplaceSpeedNum, r.nDisplaceSpeed[7], r.nDisplaceSpeedValueNum, r.fDisplaceSpeedValue[0]),
        numbers(8, 78, 1, 80.5));
    EXPECT_EQ(numbers(double{r.dbFinalVehicleDist}, double{r.dbLargeVehicleAvgSpeed},
                      double{r.dbMediumVehicleAvgSpeed}, double{r.dbSmallVehicleAvgSpeed}),
              numbers(67.5, 81.5, 82.5, 83.5));

    const SectionFlowInfo& section = r.stuSections[0];
    EXPECT_EQ(
        numbers(r.nSectionNum, section.nSectionID, section.nFractureSurfaceID, double{section.dbMeanSpeed}),
        numbers(1, 91, 92, 93.5));
    EXPECT_EQ(numbers(double{section.dbTimeOccupyRatio}, double{section.dbTimeHeadway},
                      double{section.dbSpaceHeadway}),
              numbers(96.5, 97.5, 98.5));
    EXPECT_EQ(numbers(section.nMotorVehicles, section.nSmallVehicles, section.nMotoVehicles,
                      section.nMediumVehicles, section.nLargeVehicles, section.stuVehicleTypeFlow.nBus),
              numbers(94, 95, 99, 100, 101, 102));
}

TEST(TrafficFlowEvents, CountWhatPassesThroughLanes) {
    expectEvent<FlowStat>("TrafficFlowStat", 0x119, deviceFile("traffic_flow_event.json"),
                          [](const FlowStat& e) {
                              EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emClass, e.nStopVehiclenum,
                                                e.nDetectionAreaVehicleNum),
                                        numbers(1, -2, 6, 3, 4));
                              EXPECT_EQ(e.stuGPS.nLongitude, 120500000U);
                              // ASSERT_EQ leaves the callback on a mismatch, so the lanes below
                              // are not read when the count is wrong.
                              ASSERT_EQ(e.nLaneNum, 8);
                              EXPECT_EQ(e.stuLanes[0].pstuExtension, nullptr);
                              expectLane(e.stuLanes[1]);
                              expectExtension(*e.stuLanes[1].pstuExtension);

                              const TrafficFlowLaneInfo& lane =
                                  e.stuLanes[2]; // with members of the wrong kinds, and no details
                              EXPECT_EQ(numbers(lane.nCustomFlowAttribute, lane.emJamState,
                                                lane.emDrivingDirection, lane.nOverflowState),
                                        numbers(0, 0, 0, 0));
                              // The two pointers are independent: this lane has no vehicle type
                              // flow but does have an extension, whereas lane 0 has no extension.
                              // The flag inside the extension then reads -1, not 0.
                              EXPECT_EQ(lane.pstuVehicleTypeFlow, nullptr);
                              EXPECT_EQ(lane.pstuExtension->nVehicleFlag, -1);
                          });

    using FlowOver = DEV_EVENT_TRAFFIC_FLOW_OVER_INFO;
    // The fraction of 12.7 is cut off and not rounded, which gives 12, and the lane keeps its sign
    // as -2.
    expectEvent<FlowOver>(
        "TrafficFlowOver", 0x33c, R"({"Class": "Traffic", "Sequence": 1, "Lane": -2, "VehicleNums": 12.7})",
        [](const FlowOver& e) {
            EXPECT_EQ(numbers(e.emClass, e.nSequence, e.nLane, e.nVehicleNums), numbers(6, 1, -2, 12));
        });
}

} // namespace
