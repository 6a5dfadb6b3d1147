#include "protocol/convert/vehicle.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/time.h"
#include "protocol/convert/vehicle_words.h"
#include "protocol/convert/words.h"
#include "utils/names.h"

#include <algorithm>
#include <iterator>

namespace devcodec {
namespace {

// clang-format off
constexpr std::string_view vehicleSizeNames[] = {"Light-duty", "Medium", "Oversize", "Minisize", "Largesize"};
constexpr std::string_view carTypeNames[] = {"", "TrustCar", "SuspiciousCar", "NormalCar"};
constexpr std::string_view trafficLightTypeNames[] = {"", "Head", "Round"};
constexpr std::string_view plateAttributeNames[] = {
    "Unknown", "Normal", "NoPlate", "PartialOcclusion", "FullOcclusion"};
constexpr std::string_view plateColorExNames[] = {
    "Other", "Blue", "Yellow", "White", "Black", "YellowbottomBlackText", "BluebottomWhiteText",
    "BlackBottomWhiteText", "ShadowGreen", "YellowGreen", "Unknow", "Green", "Red", "Orange"};
// clang-format on

// Some members count only when they are sent as whole numbers.
std::int32_t integer(json::Value value) noexcept { return value.isInteger() ? value.i32() : 0; }

std::int32_t vehicleSizeBit(json::Value word) noexcept {
    const std::uint32_t size = TextToEnum(word, vehicleSizeNames, UnknownWord::pastEnd);
    return size < std::size(vehicleSizeNames) ? 1 << size : -1;
}

void readLists(json::Value car, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& r) noexcept {
    const json::Value white = car["WhiteList"];
    r.bTrustCar = white["TrustCar"].flag();
    ParseTimeText(white["BeginTime"], r.stuWhiteListBeginTime);
    ParseTimeText(white["CancelTime"], r.stuWhiteListCancelTime);
    r.bOpenGate = white["AuthorityList"]["OpenGate"].flag();

    const json::Value black = car["BlackList"];
    r.bBlackListEnable = black["Enable"].flag();
    r.bIsBlackCar = black["IsBlackCar"].flag();
    ParseTimeText(black["BeginTime"], r.stuBlackListBeginTime);
    ParseTimeText(black["CancelTime"], r.stuBlackListCancelTime);
    black["CarNoGroupType"].text(r.szCarNoGroupType);
    r.emControlledType = TextToEnum(black["ControlledType"], ControlledTypeNames);
    r.nControlledRouteID = black["ControlledRouteID"];
}

void readExtension(json::Value car, NET_TRAFFICCAR_INFO_EXTERN& r) noexcept {
    r.nContainerNumber = car["ContainerNumber"];
    const json::Value texts = car["ContainerText"];
    r.nContainerTextNum = texts.size(std::size(r.szContainerText));
    for (int i = 0; i < r.nContainerTextNum; ++i) texts[i].text(r.szContainerText[i]);
    r.emContainerType = car["ContainerType"];
    const json::Value speed = car["AverageSpeed"], occupancy = car["SpaceOcpRatio"];
    r.bAverageSpeed = speed.present();
    r.dbAverageSpeed = speed;
    r.bSpaceOcpRatio = occupancy.present();
    r.dbSpaceOcpRatio = occupancy;
    car["Province"].text(r.szProvince);
    car["PlateCode"].text(r.szPlateCode);
    car["Country"].text(r.szCountry);
}

} // namespace

// bytes() takes a few texts as they are; they hold the device's own words, which are ASCII.
void ParseTrafficCarInfo(json::Value car, Heap& heap, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& r) noexcept {
    car["PlateNumber"].text(r.szPlateNumber);
    car["PlateType"].bytes(r.szPlateType);
    car["PlateColor"].text(r.szPlateColor);
    r.emPlateAttribute = TextToEnum(car["PlateAttribute"], plateAttributeNames);

    car["VehicleColor"].text(r.szVehicleColor);
    ParseUIntArray4(car["VehicleColorRGB"], r.nVehicleColorRGB);
    car["VehicleSign"].text(r.szVehicleSign);
    car["VehicleBrandYearText"].text(r.szVehicleBrandYearText);
    car["Category"].text(r.szCategory);
    r.nVehicleSize = vehicleSizeBit(car["VehicleSize"]);
    r.fVehicleLength = car["VehicleLength"];
    r.nWeight = integer(car["Weight"]);
    r.wSubBrand = car["SubBrand"];
    r.wBrandYear = car["BrandYear"];
    r.emCarType = TextToEnum(car["CarType"], carTypeNames);
    r.emSpecialCar = TextToEnum(car["SpecialCar"], SpecialCarNames);
    r.emTollsVehicleType = GetJsonIntInRange(car["TollsVehicleType"], 1, 26, 0);
    r.nAxleType = car["AxleType"];
    r.nAxleCount = car["AxleCount"];
    r.nWheelNum = car["WheelNum"];
    ParseIntArray4(car["CarWindow"]["BoundingBox"], r.stuCarWindow);

    r.nSpeed = car["Speed"];
    r.nLowerSpeedLimit = car["LowerSpeedLimit"];
    r.nUpperSpeedLimit = car["UpperSpeedLimit"];
    r.nOverSpeedMargin = car["OverSpeedMargin"];
    r.nUnderSpeedMargin = car["UnderSpeedMargin"];
    r.nOverShoot = car["OverShoot"];
    car["Event"].bytes(r.szEvent);
    car["ViolationCode"].bytes(r.szViolationCode);
    car["ViolationDesc"].text(r.szViolationDesc);
    car["ViolationName"].text(r.szViolationName);
    car["DefendCode"].text(r.szDefendCode);

    r.nLane = car["Lane"];
    r.byPhysicalLane = static_cast<std::uint8_t>(integer(car["PhysicalLane"]));
    r.emLaneType = TextToEnum(car["LaneType"], LaneTypeNames);
    r.emTrafficLightType = TextToEnum(car["TrafficLightType"], trafficLightTypeNames);
    r.emFlowDirection = GetJsonIntInRange(car["FlowDirection"], 1, 3, 0);
    r.emMovingDirection = car["MovingDirection"];
    const json::Value direction = car["Direction"];
    r.byDirection = direction.present() ? static_cast<std::uint8_t>(direction.i32()) : 8;
    ParseDrivingDirection(car["DrivingDirection"], r.szDrivingDirection);
    car["RoadwayNo"].text(r.szRoadwayNo);
    car["CustomRoadwayDirection"].text(r.szCustomRoadwayDirection);

    car["ChannelName"].text(r.szChannelName);
    car["MachineName"].text(r.szMachineName);
    car["MachineGroup"].text(r.szMachineGroup);
    r.pszDeviceAddress = car["DeviceAddress"].text(heap);
    r.pszMachineAddress = car["MachineAddress"].text(heap);
    r.pszDetailedAddress = car["DetailedAddress"].text(heap);

    r.nSnapshotMode = car["SnapshotMode"];
    r.fActualShutter = car["ActualShutter"];
    r.byActualGain = static_cast<std::uint8_t>(car["ActualGain"].i32());
    const json::Value redundance = car["Redundance"];
    for (std::size_t i = 0; i < std::size(r.byRedundance); ++i) r.byRedundance[i] = redundance[i];
    const json::Value original = car["OriginalVehicle"];
    r.nOriginalVehicleOffset = original["Offset"];
    r.nOriginalVehicleLength = original["Length"];
    r.nOriginalVehicleIndexInData = indexInData(original);

    if (const json::Value utc = car["UTC"]; utc.isInteger()) r.stuUTC = MakeDateTime(SignedUtcSeconds(utc));
    if (const json::Value utc = car["EleTagInfoUTC"]; utc.present())
        r.stuEleTagInfoUTC = MakeDateTime(SignedUtcSeconds(utc));
    r.nRecNo = car["RecNo"];
    r.nTrafficBlackListID = car["TrafficBlackListID"];
    readLists(car, r);

    car["CustomParkNo"].text(r.szCustomParkNo);
    const json::Value garage = car["StereoGarage"];
    r.nDeckNo = garage["DeckNo"];
    r.nFreeDeckCount = garage["FreeDeckCount"];
    r.nFullDeckCount = garage["FullDeckCount"];
    r.nTotalDeckCount = garage["TotalDeckCount"];

    r.pstuTrafficCarInfoExtern = heap.make<NET_TRAFFICCAR_INFO_EXTERN>();
    if (r.pstuTrafficCarInfoExtern) readExtension(car, *r.pstuTrafficCarInfoExtern);
}

void ParseDrivingDirection(json::Value direction, char (&texts)[3][256]) noexcept {
    direction[0].bytes(texts[0]);
    direction[1].text(texts[1]);
    direction[2].text(texts[2]);
}

std::uint32_t ParsePlateType(json::Value word) noexcept {
    constexpr std::string_view overseas = "Overseas";
    std::string_view type = word.str();
    if (type.starts_with(overseas)) type.remove_prefix(overseas.size());
    return TextToEnumNoCase(type, PlateTypeNames);
}

std::uint32_t ParsePlateColorEx(json::Value word) noexcept {
    constexpr std::uint32_t unknown = 10;
    const std::uint32_t color = TextToEnum(word, plateColorExNames, UnknownWord::pastEnd);
    return color < std::size(plateColorExNames) ? color : unknown;
}

void ParsePlateText(json::Value plate, PlateTextInfo& r) noexcept {
    r.nObjectID = plate["ObjectID"];
    plate["Text"].text(r.szText);
}

void ParseFrontBackPlates(json::Value plates, PlatePairInfo& r) noexcept {
    plates["FrontPlateNumber"].text(r.szFrontPlateNumber);
    r.emFrontPlateColor = ParsePlateColor(plates["FrontPlateColor"]);
    plates["BackPlateNumber"].text(r.szBackPlateNumber);
    r.emBackPlateColor = ParsePlateColor(plates["BackPlateColor"]);
}

void ParseVehicleCategoryText(json::Value vehicle, char (&category)[64]) noexcept {
    if (const json::Value text = vehicle["Category"]; text.present()) text.text(category);
}

void ParseCarWeightInfo(json::Value weight, CarWeightInfo& r) noexcept {
    r.nAxleNum = std::min<std::uint32_t>(weight["AxleNum"], std::size(r.nAxleWeightInfo));
    r.nMaxDistance = weight["MaxDistance"];
    const json::Value weights = weight["AxleWeightInfo"], lengths = weight["AxleLengthInfo"];
    for (std::uint32_t i = 0; i < r.nAxleNum; ++i) r.nAxleWeightInfo[i] = weights[i];
    for (std::uint32_t i = 0; i + 1 < r.nAxleNum; ++i) r.nAxleLengthInfo[i] = lengths[i];
    r.nOverWeight = weight["OverWeight"];
    r.nTotalWeight = weight["TotalWeight"];
    r.nAxisType = weight["AxisType"];
    r.nSpeed = weight["Speed"];
    r.nWeightTime = weight["WeightTime"];
}

void ParseWeightState(json::Value state, WeightStateInfo& r) noexcept {
    r.nLane = state["Lane"];
    r.nVehicleID = state["VehicleID"];
    r.nAxisType = state["AxisType"];
    r.nAxisNum = state["AxisNum"];
    r.nSpeed = state["Speed"];
    r.nDrivingDirection = state["DrivingDirection"];
    r.nWeight = state["Weight"];
    r.nAcceleration = state["Acceleration"];
    r.nOverloadFlag = state["OverloadFlag"];
    if (const json::Value mode = state["WorkMode"]; mode.present()) r.emWorkMode = mode.u32() + 1;
    const json::Value weights = state["AxisWeights"], groups = state["AxisGroupWeights"];
    r.nAxisWeightsNum = weights.size(std::size(r.nAxisWeights));
    for (std::uint32_t i = 0; i < r.nAxisWeightsNum; ++i) r.nAxisWeights[i] = weights[i];
    r.nAxisGroupWeightsNum = groups.size(std::size(r.nAxisGroupWeights));
    for (std::uint32_t i = 0; i < r.nAxisGroupWeightsNum; ++i) r.nAxisGroupWeights[i] = groups[i];
}

void ParseRadarVehicleInfo(json::Value radar, RadarVehicleInfo& r) noexcept {
    r.nVehId = radar["VehId"];
    r.nVehLength = radar["VehLength"];
    r.nVehWidth = radar["VehWidth"];
    r.nVehHeight = radar["VehHeight"];
    r.nVehVolume = radar["VehVolume"];
    r.nLane = radar["Lane"];
    const std::int32_t direction = radar["Dir"];
    r.emDir = direction == -1 ? 2 : direction == 1;
    radar["Time"].text(r.szTime);
    r.nRailingHigh = radar["RailingHigh"];
    r.nVehSpeed = radar["VehSpeed"];
    r.emVehType = GetJsonIntInRange(radar["VehType"], 0, 9, 0);
    r.nAxisNum = radar["AxisNum"];
    r.nAxisType = radar["AxisType"];
}

void ParseCandidateNonMotor(json::Value candidate, CandidateNonMotorInfo& r) noexcept {
    candidate["UID"].text(r.szUID);
    ParseIntArray4(candidate["BoundingBox"], r.stuBoundingBox);
    r.nHelmet = candidate["Helmet"];
    candidate["CapColor"].text(r.szCapColor);
    candidate["Category"].text(r.szCategory);
    candidate["Color"].text(r.szColor);
    r.nBasket = candidate["Basket"];
    r.nStoragebox = candidate["Storagebox"];
    r.nNumOfCycling = candidate["NumOfCycling"];
    ParseImageFileBrief(candidate["Image"], r.stuImage);
}

} // namespace devcodec
