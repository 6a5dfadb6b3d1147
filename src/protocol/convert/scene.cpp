#include "protocol/convert/scene.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/time.h"

namespace devcodec {
namespace {

// clang-format off
constexpr std::string_view sceneClassNames[] = {
    "", "", "", "", "", "", "Traffic", "Normal", "Prison", "ATM", "", "FaceDetection", "FaceRecognition",
    "NumberStat", "HeatMap", "VideoDiagnosis", "", "", "VehicleAnalyse", "", "SDFaceDetect", "HeatMapPlan",
    "NumberStatPlan", "ATMFD", "Highway", "City", "KuTrack", "SCR", "StereoVision", "HumanDetect",
    "FaceAnalysis", "XRayDetection", "StereoNumber", "CrowdDistriMap", "ObjectDetect", "FaceAttribute",
    "FaceCompare", "StereoBehavior", "IntelliCityMgr", "ProtectiveCabin", "AirplaneDetect", "CrowdPosture",
    "PhoneCallDetect", "SmokeDetection", "BoatDetection", "SmokingDetect", "WaterMonitor",
    "GenerateGraphDetection", "TrafficPark", "OperateMonitor", "IntelliRetail", "ClassroomAnalyse",
    "FeatureAbstract", "FaceBodyDetect", "FaceBodyAnalyse", "VehiclesDistri", "IntelliBreed", "IntelliPrison",
    "ElectricDetect", "RadarDetect", "ParkingSpace", "IntelliFinance", "CrowdAbnormal", "AnatomyTempDetect",
    "WeatherMonitor", "ElevatorAccessControl", "BreakRuleBuilding", "ForeignDetection", "PanoramaTraffic",
    "ConveyorBlock", "KitchenAnimal", "AllSeeingEye", "IntelliFireControl", "ConveyerBelt",
    "IntelliLogistics", "SmokeFire", "ObjectMonitor", "IntelliParking", "FireControl", "AnimalDetection",
    "FireControlMonitor", "FishMonitor", "ShopTruckDetect", "CustomerFlow", "Cluster", "GasColor"};
constexpr std::string_view xRayItemNames[] = {
    "Unknow", "Knife", "BottleLiquid", "Gun", "Umbrella", "Phone", "Notebook", "Powerbank", "Shoes", "Rod",
    "Metal", "Explosive", "ContainerSpray", "ExplosiveFireworks", "Lighter", "Stick", "Brassknuckle",
    "Handcuffs", "Ivory", "Book", "CD", "Hammers", "Pliers", "Axe", "Screwdriver", "Wrench",
    "Electricshockstick", "Thermos", "GlassBottles", "PlasticBottle", "IgnitionOil", "NailPolish",
    "BluntInstrument", "Scissors", "Electronic", "Pistol", "FoldingKnife", "SharpKnife", "KitchenKnife",
    "UtilityKnife", "Fireworks", "Firecracker", "Powder", "ImpenetrableMaterials", "Cigarette", "Battery",
    "GunParts", "Match", "GunGrip", "GunMagazine", "GunSleeve", "GunBarrel", "Bullet", "Grenade",
    "CeramicSheet", "GlassSheet", "IpadBase", "SlingShot", "Drug", "ExplosivePackage", "CellBattery",
    "LeadBattery", "MetalLighter", "CosmeticBottle", "ContainerCan", "AirBottle", "SquareKnife",
    "WalkieTalkie", "Router", "Microphone", "UnmannedAerialVehicle", "ElectricalRelay", "Detonator",
    "BlastingFuse", "ExplosiveFluid", "NailGun", "Nail", "DryBattery", "LithiumBattery", "Saw", "TableKnife",
    "PlasticCutter", "Bolt", "CrossBow", "Shaver", "ElectricToothbrush", "OilDrum", "SafeLiquid",
    "SuspectedLiquid", "DangerousLiquid", "BulletproofVest", "ControlledKnife", "BoxedBeverage",
    "BaggedBeverage", "GlassGlue", "ToiletWater", "WineBottle", "MakeupPressureCan", "Shovel",
    "BatteryGroup"};
constexpr std::string_view callerNames[] = {"", "Platform", "Leader", "Security"};
// clang-format on

} // namespace

constinit const Names SceneClassNames = sceneClassNames;
constinit const Names XRayItemNames = xRayItemNames;

std::uint32_t ParseSceneClass(json::Value word) noexcept { return TextToEnum(word, SceneClassNames); }
std::uint32_t GetXRayItemType(json::Value word) noexcept { return TextToEnum(word, XRayItemNames); }
std::uint32_t ParseCallerType(json::Value call) noexcept { return TextToEnum(call["Caller"], callerNames); }

void ParseImageInfoWithSnapTime(json::Value image, SCENE_IMAGE_INFO_EX& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
    image["FilePath"].text(r.szFilePath);
    r.nIndexInData = indexInData(image);
    ParseUtcSeconds(image["SnapTime"], r.stuSnapTime);
}

SCENE_IMAGE_INFO_EX* MakeImageInfoWithSnapTime(json::Value image, Heap& heap) noexcept {
    auto* record = heap.make<SCENE_IMAGE_INFO_EX>();
    if (record) ParseImageInfoWithSnapTime(image, *record);
    return record;
}

void ParseEventSource(json::Value source, EventSourceInfo& r) noexcept {
    source["SrcEvent"].text(r.szSrcEvent);
    ParseTimeTextMs(source["SrcTime"], r.stuSrcTime);
    r.nSrcChannel = source["SrcChannel"];
}

void ParseGoodsInfo(json::Value goods, GoodsInfo& r) noexcept {
    goods["Name"].text(r.szName);
    goods["Name"].text(r.szNameEx);
    r.dbPrice = goods["Price"];
    r.dbQuantity = goods["Quantity"];
    r.dbAmount = goods["Amount"];
    goods["Unit"].text(r.szUnit);
}

void ParseEventLongID(json::Value extension, char (&id)[52]) noexcept { extension["EventLongID"].text(id); }
void ParseAdditionalCode(json::Value extension, char (&code)[36]) noexcept {
    extension["AdditionalCode"].text(code);
}

int ParsePointArray16(json::Value points, std::span<Point> region) noexcept {
    int count = 0;
    for (int i = 0; i < points.size(region.size()); ++i) count += LongPoint(points[i], region[count]);
    return count;
}

} // namespace devcodec
