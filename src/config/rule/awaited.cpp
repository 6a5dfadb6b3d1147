// Types of rules whose own fields are still to come. Until then their bodies, and the rules written from
// them, have what all rules share. Whoever writes a description takes the type's row out of here.

#include "config/rule/families.h"

namespace devcodec::config {

namespace {

// The code, then the body: its size, and where it has what all rules share.
// clang-format off
const RuleType rows[] = {
    // Motion, loitering and left-object
    {0x128, {343976, {1, 0x84, 0x888, 0x88c}}}, // ClimbDetection
    {0x129, {344248, {1, 0x84, 0x888, 0x88c}}}, // LeaveDetection
    {0x177, {344016, {4, 0x12c, 0x53db8, 0x930}}}, // TumbleDetection
    {0x28d, {347576, {4, 0x84, 0x888, 0x88c}}}, // HighTossDetection

    // Indoor behaviour
    {0x11e, {343928, {1, 0x84, 0x888, 0xaf0}}}, // PrisonerRiseDetection
    {0x155, {343652, {1, 0x84, 0x888, 0x88c}}}, // GetOutBedDetection
    {0x156, {343976, {1, 0x84, 0x888, 0x88c}}}, // PatrolDetection
    {0x157, {344004, {1, 0x84, 0x888, 0x88c}}}, // OnDutyDetection
    {0x167, {343676, {1, 0x84, 0x888, 0x88c}}}, // StandUpDetection
    {0x16a, {343492, {1, 0x84, 0x888, 0x88c}}}, // ShootingScoreRecognition
    {0x29a, {347596, {4, 0x84, 0x53d10, 0x888}}}, // WalkDetection
    {0x29b, {347596, {4, 0x84, 0x53d10, 0x888}}}, // BackToDetection
    {0x29c, {347624, {4, 0x84, 0x53d10, 0x888}}}, // WriteOnTheBoardDetection
    {0x29e, {347580, {4, 0x84, 0x53d10, 0x888}}}, // SleepDetect
    {0x29f, {347588, {4, 0x84, 0x53d10, 0x888}}}, // WalkAroundDetect

    // Scene abnormality and crowd
    {0xb, {363448, {1, 0x84, 0x53db8, 0x930}}}, // RioterDetection
    {0xe, {343492, {1, 0x84, 0x53db8, 0x930}}}, // FightDetection
    {0x121, {343484, {1, 0x84, 0x53db8, 0x930}}}, // DensityDetection
    {0x123, {343532, {1, 0x84, 0x888, 0x88c}}}, // QueueDetection
    {0x22c, {348236, {4, 0x88, 0x53d14, 0x88c}}}, // CrowdDetection

    // Traffic junction, gate and speed
    {0x15, {349276, {1, 0x84, 0x55458, 0x1fd0}}}, // TrafficControl
    {0x16, {343512, {1, 0x84, 0x53db4, 0x92c}}}, // TrafficAccident
    {0x17, {347932, {1, 0x84, 0x54f14, 0x1a8c}}}, // TrafficJunction
    {0x18, {348104, {1, 0x84, 0x54fc0, 0xb30}}}, // TrafficGate
    {0x100, {343816, {1, 0x84, 0x888, 0xa80}}}, // TrafficRunRedLight
    {0x106, {343380, {1, 0x84, 0x888, 0x89c}}}, // TrafficOverSpeed
    {0x107, {343380, {1, 0x84, 0x888, 0x89c}}}, // TrafficUnderSpeed
    {0x10f, {351608, {1, 0x84, 0x888, 0x890}}}, // TrafficPedestrainPriority
    {0x120, {343484, {1, 0x84, 0x888, 0x934}}}, // TrafficTollGate
    {0x13b, {343816, {1, 0x84, 0x888, 0xa80}}}, // TrafficPedestrianRunRedLight
    {0x13c, {343332, {1, 0x84, 0x888, 0x88c}}}, // TrafficPassNotInOrder

    // Lane and parking violation
    {0x1b, {343500, {1, 0x84, 0x888, 0x89c}}}, // TrafficJam
    {0x1c, {343336, {1, 0x84, 0x888, 0x8a0}}}, // TrafficNonMotorInMotorRoute
    {0x101, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficOverLine
    {0x102, {343660, {1, 0x84, 0x888, 0x894}}}, // TrafficRetrograde
    {0x103, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficTurnLeft
    {0x104, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficTurnRight
    {0x105, {343976, {1, 0x84, 0x888, 0x890}}}, // TrafficU-Turn
    {0x108, {343504, {1, 0x84, 0x888, 0x89c}}}, // TrafficParking
    {0x109, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficWrongRoute
    {0x10a, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficCrossLane
    {0x10b, {343496, {1, 0x84, 0x888, 0x890}}}, // TrafficOverYellowLine
    {0x10e, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficYellowPlateInLane
    {0x11b, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficVehicleInRoute
    {0x124, {343488, {1, 0x88, 0x88c, 0x938}}}, // TrafficVehicleInBusRoute
    {0x125, {343660, {1, 0x84, 0x888, 0x890}}}, // TrafficBacking
    {0x12f, {343500, {1, 0x84, 0x888, 0x89c}}}, // TrafficIdle
    {0x233, {343496, {1, 0x84, 0x888, 0x89c}}}, // TrafficParkingSpaceDetection
    {0x240, {343504, {1, 0x84, 0x888, 0x89c}}}, // TrafficParkingB
    {0x241, {343504, {1, 0x84, 0x888, 0x89c}}}, // TrafficParkingC
    {0x242, {343504, {1, 0x84, 0x888, 0x89c}}}, // TrafficParkingD
    {0x265, {343504, {1, 0x84, 0x888, 0x89c}}}, // TrafficParkingManual

    // Phone, smoking and finance behaviour
    {0x23c, {344008, {1, 0x84, 0x53d10, 0x888}}}, // NormalFightDetection
    {0x270, {348072, {4, 0x84, 0x888, 0x88c}}}, // StayAloneDetection
    {0x27d, {346776, {4, 0x84, 0x53d10, 0x888}}}, // ViolentThrowDetection
    {0x34c, {348072, {4, 0x84, 0x53d10, 0x888}}}, // DistressDetection

    // Parking-space and driver violation
    {0x12a, {343332, {1, 0x84, 0x888, 0x88c}}}, // TrafficParkingOnYellowBox
    {0x12b, {343508, {1, 0x84, 0x888, 0x88c}}}, // TrafficParkingSpaceParking
    {0x12c, {343504, {1, 0x84, 0x888, 0x88c}}}, // TrafficParkingSpaceNoParking
    {0x12d, {343492, {1, 0x84, 0x888, 0x88c}}}, // TrafficPedestrain
    {0x12e, {343492, {1, 0x84, 0x888, 0x88c}}}, // TrafficThrow
    {0x134, {343320, {1, 0x84, 0x888, 0x88c}}}, // TrafficParkingSpaceOverLine
    {0x138, {343356, {1, 0x84, 0x888, 0x88c}}}, // TrafficWithoutSafeBelt
    {0x139, {343320, {1, 0x84, 0x888, 0x88c}}}, // TrafficDriverSmoking
    {0x13a, {343320, {1, 0x84, 0x888, 0x88c}}}, // TrafficDriverCalling
    {0x163, {343500, {4, 0x84, 0x888, 0x88c}}}, // TrafficJamForbidInto
    {0x24d, {343496, {4, 0x84, 0x888, 0x88c}}}, // TrafficJamStopOnZebraCrossing
    {0x30a, {347556, {4, 0x84, 0x53d10, 0x888}}}, // TrafficMotorOverload
    {0x30b, {347420, {4, 0x84, 0x53d10, 0x888}}}, // TrafficPlateOcclusion
    {0x34e, {347424, {4, 0x84, 0x53d10, 0x888}}}, // TrafficSpeedChangeDetection

    // Road-scene traffic
    {0x271, {347596, {4, 0x84, 0x53d10, 0x888}}}, // TrafficRoadBlock
    {0x272, {347596, {4, 0x84, 0x53d10, 0x888}}}, // TrafficRoadConstruction

    // City-management
    {0x21a, {343488, {4, 0x84, 0x888, 0x88c}}}, // RoadConstruction
    {0x21b, {343488, {4, 0x84, 0x888, 0x88c}}}, // RoadBlock
    {0x246, {343748, {4, 0x84, 0x888, 0x88c}}}, // ShopPresence
    {0x24e, {343492, {4, 0x84, 0x888, 0x88c}}}, // FlowBusiness
    {0x264, {343320, {4, 0x84, 0x888, 0x88c}}}, // GenerateGraphDetection

    // Flow and number statistics
    {0xf, {343488, {1, 0x84, 0x53dbc, 0x934}}}, // FlowStat
    {0x10, {685988, {1, 0x84, 0x53dbc, 0x934}}}, // NumberStat
    {0x15f, {343976, {1, 0x84, 0x888, 0x88c}}}, // HeatMap
    {0x174, {344180, {4, 0x88, 0x53d14, 0x88c}}}, // NearDistanceDetection
    {0x20d, {344180, {4, 0x88, 0x53d14, 0x88c}}}, // ManStandDetection
    {0x20e, {344028, {4, 0x88, 0x53d14, 0x88c}}}, // ManNumDetection
    {0x20f, {344192, {4, 0x88, 0x53d14, 0x88c}}}, // StereoNumberStat
    {0x211, {685988, {1, 0x84, 0x53dbc, 0x934}}}, // NumberStatPlan
    {0x212, {343976, {1, 0x84, 0x888, 0x88c}}}, // HeatMapPlan
    {0x284, {347696, {4, 0x84, 0x53d10, 0x888}}}, // CongestionDetection
    {0x285, {347684, {4, 0x84, 0x53d10, 0x888}}}, // VehicleLimitDetection
    {0x4b7, {345988, {4, 0x84, 0x53d10, 0x888}}}, // SeatingRateDetection

    // Stereo behaviour
    {0x237, {344008, {4, 0x88, 0x53d14, 0x88c}}}, // StereoFightDetection
    {0x238, {344024, {4, 0x88, 0x53d14, 0x88c}}}, // StereoDistanceDetection
    {0x239, {344016, {4, 0x88, 0x53d14, 0x88c}}}, // StereoFallDetection
    {0x23a, {344016, {4, 0x88, 0x53d14, 0x88c}}}, // StereoStayDetection
    {0x249, {344024, {4, 0x88, 0x53d14, 0x88c}}}, // StereoManNumDetection
    {0x313, {347592, {1, 0x84, 0x53d10, 0x888}}}, // StereoPramDetection
    {0x315, {347592, {1, 0x84, 0x53d10, 0x888}}}, // StereoBigBaggageDetection
    {0x317, {347632, {1, 0x84, 0x53d10, 0x888}}}, // StereoTicketEvadeDetection

    // Body-temperature, activity and posture
    {0x304, {347576, {4, 0x84, 0x53d10, 0x888}}}, // ActivityAnalyse
    {0x38c, {350928, {4, 0x84, 0x53d10, 0x888}}}, // GenealAttitude

    // Work-safety and clothing
    {0x23d, {344024, {4, 0x12c, 0x53db8, 0x930}}}, // ElevatorAbnormal

    // Conveyor, fuel-station and animal
    {0x293, {344224, {1, 0x84, 0x53d10, 0x888}}}, // ElectricBeltDetection
};
// clang-format on

} // namespace

const RuleFamily awaitedRules = {rows};

} // namespace devcodec::config
