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

    // Phone, smoking and finance behaviour
    {0x23c, {344008, {1, 0x84, 0x53d10, 0x888}}}, // NormalFightDetection
    {0x270, {348072, {4, 0x84, 0x888, 0x88c}}}, // StayAloneDetection
    {0x27d, {346776, {4, 0x84, 0x53d10, 0x888}}}, // ViolentThrowDetection
    {0x34c, {348072, {4, 0x84, 0x53d10, 0x888}}}, // DistressDetection

    // City-management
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
