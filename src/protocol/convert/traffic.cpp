#include "protocol/convert/traffic.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/time.h"
#include "utils/names.h"

#include <iterator>

namespace devcodec {

void ParseSignalLightInfo(json::Value light, SignalLightInfo& r) noexcept {
    r.bState = light["State"].flag();
    r.nDirection = light["Direction"];
    r.nColor = light["Color"];
    r.nLightID = light["LightID"];
    const json::Value direction = light["LightDirection"];
    if (direction.present()) r.emLightDirection = GetJsonIntInRange(direction, 0, 9, -1);
}

void ParseSignalLightSkewObject(json::Value object, SignalLightSkewObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    ParseShortRect(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    object["Action"].text(r.szAction);
}

void ParseConstructionObject(json::Value object, ConstructionObject& r) noexcept {
    object["Alarmtype"].text(r.szAlarmtype);
    r.nObjectID = object["ObjectID"];
    ParsePointUnsigned(object["Center"], r.stuCenter);
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    object["Action"].text(r.szAction);
    object["ObjectType"].text(r.szObjectType);
    object["Category"].text(r.szCategory);
}

void ParseJunctionCommInfo(json::Value custom, JunctionCommExtra& r) noexcept {
    const json::Value weight = custom["WeighInfo"];
    r.nRough = weight["Rough"];
    r.nTare = weight["Tare"];
    r.nNet = weight["Net"];

    const json::Value radar = custom["RadarFreeStream"];
    r.nABSTime = radar["ABSTime"];
    r.nVehicleID = radar["VehicleID"];
    r.nOBUMAC = radar["OBUMAC"];

    r.nAvailableSpaceNum = custom["AvailableSpaceNum"];
    r.nRadarTriggerLineNo = custom["RadarTriggerLineNo"];

    if (const json::Value temperature = custom["MeasureTemper"]; temperature.present()) {
        r.fLeftTemperature = temperature["LeftTemperature"];
        r.fRightTemperature = temperature["RightTemperature"];
        r.fHeadTemperature = temperature["HeadTemperature"];
        const std::string_view unit = temperature["TemperatureUnit"].str();
        r.emTemperatureUnit = unit == "Centigrade" ? 0 : unit == "Fahrenheit" ? 1 : -1;
    }
}

void ParseVehicleTypeFlow(json::Value types, VehicleTypeFlow& r) noexcept {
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
    r.nPassengerCar = types["PassengerCarVehicles"];
    r.nLargeTruck = types["LargeTruckVehicles"];
    r.nMidTruck = types["MidTruckVehicles"];
    r.nSaloonCar = types["SaloonCarVehicles"];
    r.nMicrobus = types["MicrobusVehicles"];
    r.nMicroTruck = types["MicroTruckVehicles"];
    r.nTricycle = types["TricycleVehicles"];
    r.nMotorcycle = types["MotorcycleVehicles"];
    r.nPasserby = types["PasserbyVehicles"];
    r.nBus = types["BusVehicles"];
    r.nMPV = types["MPVVehicles"];
    r.nMidPassengerCar = types["MidPassengerCarVehicles"];
    r.nMiniCarriage = types["MiniCarriageVehicles"];
    r.nOilTankTruck = types["OilTankTruckVehicles"];
    r.nPickup = types["PickupVehicles"];
    r.nSUV = types["SUVVehicles"];
    r.nSuvMpv = types["SuvMpvVehicles"];
    r.nTankCar = types["TankCarVehicles"];
    r.nUnknown = types["UnknownVehicles"];
}

void ParseTrafficFlowRecord(json::Value item, TrafficFlowRecord& r) noexcept {
    item["MachineAddress"].text(r.szMachineAddress);
    item["MachineName"].text(r.szMachineName);
    item["Channel"].text(r.szChannel);
    const json::Value driving = item["DrivingDirection"];
    driving[0].bytes(r.szDrivingDirection[0]); // the device's own word, in ASCII
    driving[1].text(r.szDrivingDirection[1]);
    driving[2].text(r.szDrivingDirection[2]);
    r.nLane = item["Lane"];
    ParseUtcSeconds(item["UTC"], r.stuUTC);
    r.stuUTC.millisecond = item["UTCMS"];
    r.nPeriod = item["Period"];

    r.fAverageSpeed = item["AverageSpeed"];
    r.fAverageLength = item["AverageLength"];
    r.fTimeOccupyRatio = item["TimeOccupyRatio"];
    r.fSpaceOccupyRatio = item["SpaceOccupyRatio"];
    r.fSpaceHeadway = item["SpaceHeadway"];
    r.fTimeHeadway = item["TimeHeadway"];
    r.fDensity = item["Density"];

    r.nVehicles = item["Vehicles"];
    r.nOverSpeedVehicles = item["OverSpeedVehicles"];
    r.nUnderSpeedVehicles = item["UnderSpeedVehicles"];
    r.nLargeVehicles = item["LargeVehicles"];
    r.nMediumVehicles = item["MediumVehicles"];
    r.nSmallVehicles = item["SmallVehicles"];
    r.nMotoVehicles = item["MotoVehicles"];
    r.nLongVehicles = item["LongVehicles"];
    const json::Value types = item["VehicleTypeFlow"];
    r.nPassengerCarVehicles = types["PassengerCarVehicles"];
    r.nLargeTruckVehicles = types["LargeTruckVehicles"];

    const json::Value state = item["State"];
    r.nState = state.present() ? state.i32() : -1;
}

void ParseTrafficFlowStatInfo(json::Value item, TrafficFlowStatInfo& r) noexcept {
    constexpr std::string_view rankNames[] = {"", "Rapid", "Trunk", "SubTrunk", "Branch"};
    ParseTrafficFlowRecord(item, r.stuFlowRecord);
    r.dBackOfQueue = item["BackOfQueue"];
    r.emRank = TextToEnum(item["Rank"], rankNames);
    r.nState = item["State"];
}

} // namespace devcodec
