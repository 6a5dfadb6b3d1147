// Events that devices send and the library cannot read yet. Whoever writes a filler takes its line out of
// here.

#include "protocol/event/event.h"

namespace devcodec {

namespace {

const EventRow rows[] = {
    {0x287}, // ShopWindowPost
    {0x288}, // ShopSignAbnormal
    {0x289}, // BreedDetection
    {0x28c}, // ManCarCoexistence
    {0x28d}, // HighTossDetection
    {0x299}, // DregsUncoveredDetection
    {0x30c}, // NonMotorEntrying
    {0x30f}, // BreakRuleBuildingDetection
    {0x373}, // TrashWithoutCoverDetection
    {0x397}, // DustbinDetection
    {0x411}, // HumanAnimalCoexistence
    {0x416}, // DustbinRetreat
    {0x425}, // WasteMixedInvest
    {0x426}, // UnbrokenTrashBag
    {0x463}, // LightDetection
};

} // namespace

extern const EventFamily awaited = {rows};

} // namespace devcodec
