// Types of rules whose own fields are still to come. Until then their bodies, and the rules written from
// them, have what all rules share. Whoever writes a description takes the type's row out of here.

#include "config/rule/families.h"

namespace devcodec::config {

namespace {

// The code, then the body: its size, and where it has what all rules share.
// clang-format off
const RuleType rows[] = {
    // Phone, smoking and finance behaviour
    {0x23c, {344008, {1, 0x84, 0x53d10, 0x888}}}, // NormalFightDetection

    // City-management
    {0x264, {343320, {4, 0x84, 0x888, 0x88c}}}, // GenerateGraphDetection

    // Work-safety and clothing
    {0x23d, {344024, {4, 0x12c, 0x53db8, 0x930}}}, // ElevatorAbnormal

    // Conveyor, fuel-station and animal
    {0x293, {344224, {1, 0x84, 0x53d10, 0x888}}}, // ElectricBeltDetection
};
// clang-format on

} // namespace

const RuleFamily awaitedRules = {rows};

} // namespace devcodec::config
