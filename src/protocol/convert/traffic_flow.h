// The flow of traffic, as replies and events count it. Each of their records holds a part of the counts,
// under the same names.
#pragma once

#include "utils/json/value.h"

#include <string_view>

namespace devcodec {

// The place in the table is the number: "Clear" is 1, "Jammed" 2 and "Slowed" 3. The numbers are
// no scale of severity, as slowed traffic comes after jammed.
inline constexpr std::string_view JamStateNames[] = {"", "Clear", "Jammed", "Slowed"};
// "Rapid" is 1 and "Branch" is 4. ParseTrafficFlowStatInfo looks up its "Rank" here, so a changed
// order would change emRank.
inline constexpr std::string_view RoadRankNames[] = {"", "Rapid", "Trunk", "SubTrunk", "Branch"};

// Works with any record that has all fifteen fields under these names; one that lacks a field
// doesn't compile. Each value is converted to the type its field declares, so records may differ
// in their number types.
template <class Record>
void ReadTrafficCounts(json::Value flow, Record& r) noexcept {
    r.nVehicles = flow["Vehicles"];
    r.fAverageSpeed = flow["AverageSpeed"];
    r.fAverageLength = flow["AverageLength"];
    r.fTimeOccupyRatio = flow["TimeOccupyRatio"];
    r.fSpaceOccupyRatio = flow["SpaceOccupyRatio"];
    r.fSpaceHeadway = flow["SpaceHeadway"];
    r.fTimeHeadway = flow["TimeHeadway"];
    r.fDensity = flow["Density"];
    r.nOverSpeedVehicles = flow["OverSpeedVehicles"];
    r.nUnderSpeedVehicles = flow["UnderSpeedVehicles"];
    r.nLargeVehicles = flow["LargeVehicles"];
    r.nMediumVehicles = flow["MediumVehicles"];
    r.nSmallVehicles = flow["SmallVehicles"];
    r.nMotoVehicles = flow["MotoVehicles"];
    r.nLongVehicles = flow["LongVehicles"];
}

// "VehicleTypeFlow". A record has some of the three groups.
template <class Record>
void ReadVehicleTypes(json::Value types, Record& r) noexcept {
    // Decided at compile time: this one field stands for its whole group. A record with
    // nShovelLoader must have the other fields of the block too, or it doesn't compile; a record
    // without it skips the block silently, even if it has some of the others.
    if constexpr (requires { r.nShovelLoader; }) {
        r.nShovelLoader = types["ShovelLoaderVehicles"];
        r.nPoultry = types["PoultryVehicles"];
        r.nEscort = types["EscortVehicles"];
        r.nPumpTruck = types["PumpTruckVehicles"];
        r.nCrane = types["CraneVehicles"];
        r.nBulldozer = types["BulldozerVehicles"];
        r.nExcavator = types["ExcavatorVehicles"];
        r.nNoMannedConvertibleTricycle = types["NoMannedConvertibleTricycleVehicles"];
        r.nMannedConvertibleTricycle = types["MannedConvertibleTricycleVehicles"];
        r.nVanTricycle = types["VanTricycleVehicles"];
        r.nBicycle = types["BicycleVehicles"];
        r.nSchoolBus = types["SchoolBusVehicles"];
        r.nTwocycle = types["TwocycleVehicles"];
        r.nNormalTankTrunk = types["NormalTankTrunkVehicles"];
        r.nSuctionSewageTruck = types["SuctionSewageTruckVehicles"];
        // The device's names are the type plus "Vehicles", even where the type already ends in
        // "Vehicle".
        r.nPowerLotVehicle = types["PowerLotVehicleVehicles"];
        r.nMachineshopTruck = types["MachineshopTruckVehicles"];
        r.nTractor = types["TractorVehicles"];
        r.nFireEngine = types["FireEngineVehicles"];
        r.nWateringCar = types["WateringCarVehicles"];
        r.nAmbulance = types["AmbulanceVehicles"];
        r.nPolice = types["PoliceVehicles"];
        r.nTaxi = types["TaxiVehicles"];
        r.nSlotTankCar = types["SlotTankCarVehicles"];
        r.nDregsCar = types["DregsCarVehicles"];
        r.nConcreteMixerTruck = types["ConcreteMixerTruckVehicles"];
        r.nTrailer = types["TrailerVehicles"];
        r.nElectricbike = types["ElectricbikeVehicles"];
    }
    // The groups are tested one by one, not as alternatives, so a record that has all three gets
    // all three filled.
    if constexpr (requires { r.nPassengerCar; }) {
        r.nPassengerCar = types["PassengerCarVehicles"];
        r.nLargeTruck = types["LargeTruckVehicles"];
        r.nMidTruck = types["MidTruckVehicles"];
        r.nSaloonCar = types["SaloonCarVehicles"];
        r.nMicrobus = types["MicrobusVehicles"];
        r.nMicroTruck = types["MicroTruckVehicles"];
        r.nTricycle = types["TricycleVehicles"];
        r.nMotorcycle = types["MotorcycleVehicles"];
        r.nPasserby = types["PasserbyVehicles"];
    }
    if constexpr (requires { r.nBus; }) {
        r.nBus = types["BusVehicles"];
        r.nMPV = types["MPVVehicles"];
        r.nMidPassengerCar = types["MidPassengerCarVehicles"];
        r.nMiniCarriage = types["MiniCarriageVehicles"];
        r.nOilTankTruck = types["OilTankTruckVehicles"];
        r.nPickup = types["PickupVehicles"];
        r.nSUV = types["SUVVehicles"];
        // Read from a member of its own, not added up from the SUV and MPV counts.
        r.nSuvMpv = types["SuvMpvVehicles"];
        r.nTankCar = types["TankCarVehicles"];
        // Also a count that the device sends, not the rest left over from the other types.
        r.nUnknown = types["UnknownVehicles"];
    }
}

} // namespace devcodec
