// Words for vehicles and their plates, as numbers.
#pragma once

#include <string_view>

namespace devcodec {

// These come in any case, and a plate's type with or without "Overseas" before it: see ParsePlateType,
// ParsePlateColor and ParseVehicleColor.
// clang-format off
inline constexpr std::string_view PlateTypeNames[] = {
    "Other", "Normal", "Yellow", "DoubleYellow", "Police", "Armed", "Military", "DoubleMilitary", "SAR",
    "Trainning", "Personal", "Agri", "Embassy", "Moto", "Tractor", "OfficialCar", "PersonalCar", "WarCar",
    "Other", "Civilaviation", "Black", "PureNewEnergyMicroCar", "MixedNewEnergyMicroCar",
    "PureNewEnergyLargeCar", "MixedNewEnergyLargeCar", "Hongkong", "Makao", "NewEnergy", "Emergency",
    "RiGang", "Private", "Transport", "Taxi", "Government", "ISF", "Export", "Trailer", "UnderExpe",
    "TempTransport", "PublicTransport", "Askari", "EmiriGuard", "UN", "Limousine", "Single", "Double",
    "Dangerous"};
inline constexpr std::string_view PlateColorNames[] = {
    "Other", "Blue", "Yellow", "White", "Black", "YellowbottomBlackText", "BluebottomWhiteText",
    "BlackBottomWhiteText", "ShadowGreen", "YellowGreen"};
inline constexpr std::string_view VehicleColorNames[] = {
    "Other", "White", "Black", "Red", "Yellow", "Gray", "Blue", "Green", "Pink", "Purple", "Brown"};

// Why a vehicle is looked for.
inline constexpr std::string_view ControlledTypeNames[] = {
    "Other", "OverdueNoCheck", "BrigandageCar", "Breaking", "CausetroubleEscape", "OverdueParking",
    "CounterfeitPlateCar", "FakePlateCar", "FocalCar", "GuaranteeCar", "FollowCar", "Wanted", "Suspicious",
    "Stolen"};
// clang-format on

} // namespace devcodec
