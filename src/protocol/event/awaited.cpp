// Events that devices send and the library cannot read yet. Whoever writes a filler takes its line out of
// here.

#include "protocol/event/event.h"

namespace devcodec {

namespace {

const EventRow rows[] = {
    {0x284}, // CongestionDetection
    {0x285}, // VehicleLimitDetection
    {0x287}, // ShopWindowPost
    {0x288}, // ShopSignAbnormal
    {0x289}, // BreedDetection
    {0x28a}, // AirportVehicleDetect
    {0x28c}, // ManCarCoexistence
    {0x28d}, // HighTossDetection
    {0x299}, // DregsUncoveredDetection
    {0x29c}, // WriteOnTheBoardDetection
    {0x29d}, // SmartKitchenClothesDetection
    {0x30c}, // NonMotorEntrying
    {0x30f}, // BreakRuleBuildingDetection
    {0x363}, // WaterColorDetection
    {0x373}, // TrashWithoutCoverDetection
    {0x380}, // BarelandDetection
    {0x38c}, // GenealAttitude
    {0x390}, // FishingDetection
    {0x395}, // CrowdLevelDetection
    {0x397}, // DustbinDetection
    {0x39b}, // NearObjectDetect
    {0x406}, // HeadLiftDetection
    {0x407}, // DrainingDetection
    {0x40d}, // GreenBelt
    {0x411}, // HumanAnimalCoexistence
    {0x412}, // TankCapacityDetection
    {0x416}, // DustbinRetreat
    {0x423}, // PassWindowDelivery
    {0x425}, // WasteMixedInvest
    {0x426}, // UnbrokenTrashBag
    {0x42f}, // IllegalCarriage
    {0x45c}, // PhotographDetection
    {0x45d}, // RefuelingGunPerson
    {0x45f}, // ObjectAppearDetection
    {0x460}, // ObjectDisappearDetection
    {0x461}, // ObjectStateDetection
    {0x462}, // TrappedInLiftDetection
    {0x463}, // LightDetection
    {0x464}, // CoveringDetection
    {0x46f}, // WadingDetection
    {0x471}, // PhoneSecurityStickerDetection
    {0x495}, // MaterialFlowStatusDetection
    {0x49e}, // CropDetection
    {0x4a4}, // GroundThingDetection
};

} // namespace

extern const EventFamily awaited = {rows};

} // namespace devcodec
