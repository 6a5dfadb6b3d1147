#include "protocol/convert/rule_words.h"

namespace devcodec {

namespace {

// clang-format off
constexpr std::string_view analyseClassNames[] = {
    "", "Normal", "Traffic", "TrafficPatrol", "FaceDetection", "ATM", "Indoor", "FaceRecognition", "Prison",
    "NumberStat", "HeatMap", "VideoDiagnosis", "VehicleAnalyse", "CourseRecord", "Vehicle",
    "StandUpDetection", "Gate", "SDFaceDetect", "HeatMapPlan", "NumberStatPlan", "ATMFD", "Highway", "City",
    "KuTrack", "SCR", "StereoVision", "HumanDetect", "FaceAnalysis", "XRayDetection", "StereoNumber",
    "CrowdDistriMap", "ObjectDetect", "FaceAttribute", "FaceCompare", "StereoBehavior", "IntelliCityMgr",
    "ProtectiveCabin", "AirplaneDetect", "CrowdPosture", "PhoneCallDetect", "SmokeDetection",
    "BoatDetection", "SmokingDetect", "WaterMonitor", "GenerateGraphDetection", "TrafficPark",
    "OperateMonitor", "IntelliRetail", "ClassroomAnalyse", "FeatureAbstract", "FaceBodyDetect",
    "FaceBodyAnalyse", "VehiclesDistri", "IntelliBreed", "IntelliPrison", "ElectricDetect", "RadarDetect",
    "ParkingSpace", "IntelliFinance", "CrowdAbnormal", "AnatomyTempDetect", "WeatherMonitor",
    "ElevatorAccessControl", "BreakRuleBuilding", "PanoramaTraffic", "PortraitDetect", "ConveyorBlock",
    "KitchenAnimal", "AllSeeingEye", "Drive", "DriveAssistant", "InCabinMonitor", "BlindSpotDetection",
    "ConveyerBelt", "IntelliLogistics", "SmokeFire", "ObjectMonitor", "FireFacilities",
    "IntelliFireControl", "IntelliParking", "FinanceRegulation", "Energy", "FireControl", "AnimalDetection",
    "FireControlMonitor", "ProtectiveSuit", "FishMonitor", "ShopTruckDetect", "GenealAttitude",
    "TrafficMaintenance", "TrafficThrow", "GroundThing", "OCRDetection", "Mosaic", "TrafficEvent",
    "OpenIntelli", "GeneralVisionBigModel", "ChangeDetection", "CustomerFlow", "ForeignDetection",
    "HealthSupervision", "FireAwayFromMan", "PublicSecurityAbnormal", "FanBladeDetect", "EmergDisRiskMgr"};
constexpr std::string_view ruleVehicleTypeNames[] = {
    "", "Unknown", "Motor", "Bus", "UnlicensedMotor", "LargeCar", "MicroCar", "EmbassyCar", "MarginalCar",
    "AreaoutCar", "ForeignCar", "FarmTransmitCar", "Tractor", "Trailer", "CoachCar", "TrialCar",
    "TemporaryEntryCar", "TemporaryEntryMotorcycle", "TemporarySteerCar", "LargeTruck", "MidTruck",
    "MicroTruck", "Microbus", "SaloonCar", "Carriage", "MiniCarriage", "SUV-MPV", "SUV", "MPV",
    "PassengerCar", "MotorBus", "MidPassengerCar", "MiniBus", "Pickup", "OilTankTruck", "TankCar",
    "SlotTankCar", "DregsCar", "ConcreteMixerTruck", "Taxi", "Police", "Ambulance", "General",
    "WateringCar", "FireEngine", "MachineshopTruck", "PowerLotVehicle", "SuctionSewageTruck",
    "NormalTankTrunk", "SchoolBus", "Excavator", "Bulldozer", "Crane", "PumpTruck", "Forklift",
    "Electricbike", "Non-Motor", "Escort"};
constexpr std::string_view ruleFaceFeatureNames[] = {
    "", "Sex", "Age", "Emotion", "Glasses", "Eye", "Mouth", "Mask", "Beard", "Attractive"};
constexpr std::string_view ruleFaceTypeNames[] = {
    "", "Normal", "HideEye", "HideNose", "HideMouth", "AdjacentFace", "AbnormalFace", "HelmetFace"};
constexpr std::string_view triggerPositionNames[] = {
    "Center", "LeftCenter", "TopCenter", "RightCenter", "BottomCenter", "ForeGround", "TopLeftVertex",
    "TopRightVertex", "BottomLeftVertex", "BottomRightVertex"};
// clang-format on

} // namespace

constinit const Names AnalyseClassNames = analyseClassNames;
constinit const Names RuleVehicleTypeNames = ruleVehicleTypeNames;
constinit const Names RuleFaceFeatureNames = ruleFaceFeatureNames;
constinit const Names RuleFaceTypeNames = ruleFaceTypeNames;
constinit const Names TriggerPositionNames = triggerPositionNames;

} // namespace devcodec
