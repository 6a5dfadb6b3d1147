// Vehicles: the traffic car that most traffic events carry, plates, weights and measures.
//
//     ParseTrafficCarInfo(data["TrafficCar"], heap, e.stuTrafficCar);
//     e.emPlateType = ParsePlateType(data["PlateType"]);
//
// Every record must arrive zeroed, as the heap hands it out. What the records point to lives in the heap.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/traffic.h>

#include <string_view>

namespace devcodec {

// Vehicles by their task, as in emSpecialCar and emVehicleTypeByFunc.
inline constexpr std::string_view SpecialCarNames[] = {"",
                                                       "TankCar",
                                                       "SlotTankCar",
                                                       "DregsCar",
                                                       "ConcreteMixerTruck",
                                                       "Taxi",
                                                       "Police",
                                                       "Ambulance",
                                                       "General",
                                                       "WateringCar",
                                                       "FireEngine",
                                                       "MachineshopTruck",
                                                       "PowerLotVehicle",
                                                       "SuctionSewageTruck",
                                                       "NormalTankTrunk",
                                                       "SchoolBus",
                                                       "Excavator",
                                                       "Bulldozer",
                                                       "Crane",
                                                       "PumpTruck",
                                                       "Poultry",
                                                       "Tractor"};

// The lanes of a road, by who may use them.
inline constexpr std::string_view LaneTypeNames[] = {"Unknown", "Normal",    "NonMotor", "Light-duty",
                                                     "Bus",     "Emergency", "Dangerous"};

void ParseTrafficCarInfo(json::Value car, Heap& heap, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& record) noexcept;

// "DrivingDirection": the road's direction, from where and to where.
void ParseDrivingDirection(json::Value direction, char (&texts)[3][256]) noexcept;

// A plate's type, in any case and with or without "Overseas" before it; 0 for an unknown one.
std::uint32_t ParsePlateType(json::Value word) noexcept;
// A plate's colour out of 14; 10 for an unknown one. Most records have ParsePlateColor's 10 colours.
std::uint32_t ParsePlateColorEx(json::Value word) noexcept;
void ParsePlateText(json::Value plate, PlateTextInfo& record) noexcept;
void ParseFrontBackPlates(json::Value plates, PlatePairInfo& record) noexcept;

// The text stays as it was when the vehicle has no category.
void ParseVehicleCategoryText(json::Value vehicle, char (&category)[64]) noexcept;

void ParseCarWeightInfo(json::Value weight, CarWeightInfo& record) noexcept;
void ParseWeightState(json::Value state, WeightStateInfo& record) noexcept;
void ParseRadarVehicleInfo(json::Value radar, RadarVehicleInfo& record) noexcept;
void ParseCandidateNonMotor(json::Value candidate, CandidateNonMotorInfo& record) noexcept;

} // namespace devcodec
