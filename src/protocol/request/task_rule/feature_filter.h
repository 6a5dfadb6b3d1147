// Filters by features: which people, vehicles and boats a rule means.
//
//     filter.format.human.emplace().coatColor = {true, {5}}; // people in red
//
// The numbers are places in the tables of names; those without a table are the device's own.
#pragma once

#include "protocol/convert/non_motor.h"
#include "utils/json/document.h"

#include <cstdint>
#include <optional>
#include <string_view>
#include <vector>

namespace devcodec::rules {

inline constexpr std::string_view AgeNames[] = {"", "Child", "Adult", "Elderly"};
inline constexpr std::string_view BeardNames[] = {"", "None", "Beard"};
inline constexpr std::string_view CoatTypeNames[] = {"", "LongSleeve", "ShortSleeve"};
inline constexpr std::string_view TrousersTypeNames[] = {"", "ShortPants", "Pants", "Skirt"};
inline constexpr std::string_view BagNames[] = {"", "Bag", "CarrierBag", "ShoulderBag", "None"};
inline constexpr std::string_view UmbrellaNames[] = {"", "WithUmbrella", "NoUmbrella"};
inline constexpr std::string_view RainCoatNames[] = {"", "Yes", "No"};
inline constexpr std::string_view HatNames[] = {"", "WithHat", "WithHelmet", "NoHat"};
inline constexpr std::string_view HairStyleNames[] = {"", "Long", "Short", "Ponytail", "Updo", "HeadCovered"};
inline constexpr std::string_view AngleNames[] = {"", "Front", "Side", "Rear"};
inline constexpr std::string_view HoldBabyNames[] = {"", "Hold", "NoHold"};

// clang-format off
inline constexpr std::string_view VehicleTypeNames[] = {
    "", "PassengerCar", "LargeTrunk", "MidTruck", "MidPassengerCar", "SaloonCar", "Microbus", "MicroTruck",
    "SUV", "SUVMPV", "MPVPickup", "MiniCarriage", "TankCar", "ConcreteMixerTruck", "SuctionSewageTruck",
    "NormalTankTrunk", "Tractor", "MachineshopTruck", "DregsCar", "Police", "Ambulance", "FireEngine",
    "WateringCar", "Taxi", "PowerLotVehicle", "SchoolBus", "Bus", "Escort", "Other"};
// clang-format on
inline constexpr std::string_view CallingNames[] = {"", "Calling", "NoCall"};
inline constexpr std::string_view SafeBeltNames[] = {"", "WithSafeBelt", "WithoutSafeBelt"};
inline constexpr std::string_view AttachmentNames[] = {"",           "Furniture", "Pendant", "TissueBox",
                                                       "PerfumeBox", "Danger",    "None",    "Card"};
inline constexpr std::string_view NonMotorCategoryNames[] = {
    "", "Bicycle", "VanTricycle", "Motorbike", "MannedConvertibleTricycle", "NoMannedConvertibleTricycle"};
inline constexpr std::string_view BoatTypeNames[] = {"", "SandMiningShip"};

// The values of one feature that are meant; they count when it is enabled.
struct Feature {
    bool enable = false;
    std::vector<std::int32_t> showList;
};

struct AgeRange {
    std::int32_t age = 0; // of AgeNames
    std::uint32_t range[2] = {};
};
struct AgeFeature : Feature {
    std::vector<AgeRange> desc;
};
struct GlassesFeature : Feature {
    bool hasGlasses = false;
};
struct HelmetFeature : Feature {
    bool hasHelmet = false;
};

struct HumanFeatures {
    AgeFeature age;  // of AgeNames
    Feature sex;     // of SexNames
    Feature emotion; // of EmotionNames
    GlassesFeature glasses;
    Feature mask;
    Feature beard;         // of BeardNames
    Feature coatType;      // of CoatTypeNames
    Feature coatColor;     // of HumanColorNames
    Feature trousersType;  // of TrousersTypeNames
    Feature trousersColor; // of HumanColorNames
    Feature hasBag;        // of BagNames
    Feature hasUmbrella;   // of UmbrellaNames
    Feature rainCoat;      // of RainCoatNames
    Feature hasHat;        // of HatNames
    HelmetFeature helmet;  // of HumanColorNames
    Feature vest;
    Feature hairStyle; // of HairStyleNames
    Feature angle;     // of AngleNames
    Feature holdBaby;  // of HoldBabyNames
};

struct VehicleFeatures {
    Feature vehicleColor; // of ObjectColorNames
    Feature brand;
    Feature vehicleType; // of VehicleTypeNames
    Feature plateColor;  // of PlateColorNames, from 1 on
    Feature calling;     // of CallingNames
    Feature safeBelt;    // of SafeBeltNames
    Feature attachment;  // of AttachmentNames
};

struct NonMotorFeatures {
    Feature nonMotorColor; // of ObjectColorNames
    bool numOfCyclingEnable = false;
    std::uint32_t numOfCycling = 0; // how many people ride on it
    Feature category;               // of NonMotorCategoryNames
};

struct FeatureFilter {
    std::optional<HumanFeatures> human;
    std::optional<VehicleFeatures> vehicle;
    std::optional<NonMotorFeatures> nonMotor;
    Feature boatType; // of BoatTypeNames
};

// What counts as in order, or not.
struct CompliantFilter {
    std::uint32_t compliantType = 0;
    bool compliantEnable = false;
    FeatureFilter format; // counts when enabled
};

void PacketCompliantFilter(json::Builder compliant, const CompliantFilter& filter);

} // namespace devcodec::rules
