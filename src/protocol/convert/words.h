// Words that events, replies and several configurations share, as numbers, and the settings of a serial line.
#pragma once

#include "utils/json/document.h"
#include "utils/names.h"

#include <devcodec/common.h>

#include <cstdint>
#include <span>
#include <string_view>

namespace devcodec {

// A serial line's [9600, 8, "None", "1"]. Reading clears the record, and gives false for anything but an
// array of four; writing passes over a position that is past its list.
bool ParseCommAttribute(json::Value value, CommAttribute& attribute) noexcept;
void ReadCommAttribute(json::Value value, CommAttribute& attribute) noexcept; // also of a shorter array
void PacketCommAttribute(const CommAttribute& attribute, json::Builder target);

// "1080P" or "1920 * 1080", in any case; 255 for an unknown size. The Ex codes tell more sizes apart.
std::uint32_t CaptureSizeFromText(std::string_view text) noexcept;
std::uint32_t CaptureSizeExFromText(std::string_view text) noexcept;

// What a detected object does and what it is. Most records take these words as they are written.
inline constexpr std::string_view ObjectActionNames[] = {"",          "Appear", "Move",  "Stay",  "Remove",
                                                         "Disappear", "Split",  "Merge", "Rename"};
inline constexpr std::string_view ObjectTypeNames[] = {
    "Unknown",   "Human",     "Vehicle",          "Fire",         "Smoke",      "Plate",
    "HumanFace", "Container", "Animal",           "TrafficLight", "PastePaper", "HumanHead",
    "Entity",    "Package",   "ScrapsteelDanger", "NonMotor"};

// The colours of a plate's ground. ParsePlateColor tells plates apart by the colour of their letters as well.
inline constexpr std::string_view PlateGroundNames[] = {
    "Unknown", "Other", "Blue", "Yellow", "White", "Black", "Red", "Green", "ShadowGreen", "YellowGreen"};

inline constexpr std::string_view TemperatureUnitNames[] = {"", "Centigrade", "Fahrenheit"};

// clang-format off
inline constexpr std::string_view VehicleCategoryNames[] = {
    "", "Motor", "Non-Motor", "Bus", "Bicycle", "Motorcycle", "UnlicensedMotor", "LargeCar", "MicroCar",
    "EmbassyCar", "MarginalCar", "AreaoutCar", "ForeignCar", "DualTriWheelMotorcycle", "LightMotorcycle",
    "EmbassyMotorcycle", "MarginalMotorcycle", "AreaoutMotorcycle", "ForeignMotorcycle", "FarmTransmitCar",
    "Tractor", "Trailer", "CoachCar", "CoachMotorcycle", "TrialCar", "TrialMotorcycle", "TemporaryEntryCar",
    "TemporaryEntryMotorcycle", "TemporarySteerCar", "PassengerCar", "LargeTruck", "MidTruck", "SaloonCar",
    "Microbus", "MicroTruck", "Tricycle", "Passerby"};
// clang-format on

// 0 for an unknown word. These take their words in any case, ...
std::uint32_t ParseObjectAction(json::Value value) noexcept;
std::uint32_t ParsePlateColor(json::Value value) noexcept;
std::uint32_t ParseVehicleColor(json::Value value) noexcept;
std::uint32_t ParseVehicleCategory(json::Value value) noexcept;
std::uint32_t ParseStatDataType(json::Value object) noexcept; // the object's "DataType"
std::uint32_t ParseSafeBeltState(json::Value value) noexcept;
std::uint32_t ParseOpenStrobeState(json::Value value) noexcept;
std::uint32_t ParseYesNo(json::Value value) noexcept; // 1 yes, 2 no

// ... and these as they are written.
std::uint32_t SafeBeltStateFromText(std::string_view text) noexcept;
std::uint32_t StorageFailureTypeFromText(std::string_view text) noexcept;
std::uint32_t RaidFailureTypeFromText(std::string_view text) noexcept;

// The place of a word in any list, or another number for a word that isn't in it.
std::int32_t FindTextIndex(json::Value value, Names names, std::int32_t otherwise) noexcept;

inline constexpr std::string_view FaceDbTypeNames[] = {"",        "HistoryDB", "BlackListDB", "WhiteListDB",
                                                       "AlarmDB", "PasserbyDB"};
// Both give false, and leave alone what they would fill, for an unknown type. Words may come in any case.
bool ParseFaceDbType(json::Value value, std::uint32_t& type) noexcept;
bool PacketFaceDbType(json::Builder target, std::int32_t type);

// The types of a list of logs, each once, in the order in which they first appear; gives their number.
int ParseLogTypeList(json::Value value, std::span<std::uint32_t> types) noexcept;

} // namespace devcodec
