#include "protocol/convert/non_motor.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/members.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/words.h"
#include "utils/name_table.h"
#include "utils/names.h"

#include <algorithm>
#include <iterator>

namespace devcodec {
namespace {

constexpr std::string_view categoryNames[] = {"",
                                              "Tricycle",
                                              "Motorcycle",
                                              "Non-Motor",
                                              "Bicycle",
                                              "DualTriWheelMotorcycle",
                                              "LightMotorcycle",
                                              "EmbassyMotorcycle",
                                              "MarginalMotorcycle",
                                              "AreaoutMotorcycle",
                                              "ForeignMotorcycle",
                                              "TrialMotorcycle",
                                              "CoachMotorcycle",
                                              "Passerby",
                                              "VanTricycle",
                                              "MannedConvertibleTricycle",
                                              "NoMannedConvertibleTricycle",
                                              "Electricbike",
                                              "FourWheelerNonMotor",
                                              "Scooter",
                                              "PoliceMotorcycle"};

constexpr CodedName featureVersionRows[] = {
    {1, "1003001001001"},   {2, "1003001002001"},   {3, "1003001003001"},   {4, "1003001004001"},
    {31, "1003001001002"},  {32, "1003001002002"},  {33, "1003001003002"},  {34, "1003001004002"},
    {39, "1003001009002"},  {61, "1003001001003"},  {62, "1003001002003"},  {91, "1005000000001"},
    {92, "1005001000001"},  {93, "1006001000001"},  {94, "1005001001000"},  {95, "1006001001000"},
    {96, "1005001001001"},  {97, "1006001001001"},  {98, "2005001001003"},  {99, "2006001001003"},
    {121, "1007000000001"}, {122, "1007000000002"}, {123, "1007001000001"}, {124, "1008001000001"},
    {125, "1007001000002"}, {126, "1008001000002"}, {151, "1102001005000"}, {152, "1102001008001"},
    {153, "1102002001003"}, {154, "1102002039006"}, {155, "1102002039007"}, {156, "1102002039008"},
    {157, "1102000000239"}, {158, "1102000000242"}, {159, "1102000000244"}, {160, "1102000000245"},
    {181, "1204002004002"}, {182, "1204002005007"}};
constexpr NameTable featureVersions(featureVersionRows);

constexpr ArrayReader<std::uint32_t, 4, Misfit::keeps, Longer::fits> readColor;

void readRider(json::Value rider, NonMotorRider& r) noexcept {
    r.bFeatureValid = rider["FeatureValid"].flag();
    r.emSex = TextToEnum(rider["Sex"], SexNames);
    r.nAge = rider["Age"];
    r.nAgeSeg = GetJsonIntInRange(rider["AgeSeg"], 2, 60, 0);
    r.nHelmet = rider["Helmet"];
    r.nCall = rider["Call"];
    r.nBag = rider["Bag"];
    r.nCarrierBag = rider["CarrierBag"];
    r.nShoulderBag = rider["ShoulderBag"];
    r.nMessengerBag = rider["MessengerBag"];
    r.nUmbrella = rider["Umbrella"];
    r.nGlasses = rider["Glasses"];
    r.nMask = rider["Mask"];
    r.emEmotion = TextToEnum(rider["Emotion"], EmotionNames);
    r.emHasHat = GetJsonIntInRange(rider["HasHat"], 0, 2, 0);
    r.emCap = GetJsonIntInRange(rider["Cap"], 0, 3, 0);
    r.emHairStyle = GetJsonIntInRange(rider["HairStyle"], 0, 6, 0);

    const json::Value upClothes = rider["UpClothes"];
    r.nUpClothes = upClothes;
    r.nUpClothesType = upClothes;
    r.nDownClothes = rider["DownClothes"];
    const json::Value newUpClothes = rider["NewUpClothes"], newDownClothes = rider["NewDownClothes"];
    r.bNewUpClothes = newUpClothes.present();
    r.nNewUpClothes = newUpClothes;
    r.bNewDownClothes = newDownClothes.present();
    r.nNewDownClothes = newDownClothes;
    r.emUpperBodyColor = TextToEnum(rider["UpperBodyColor"], ObjectColorNames);
    r.emLowerBodyColor = TextToEnum(rider["LowerBodyColor"], ObjectColorNames);
    r.nUpperPattern = rider["UpperPattern"];
    r.nUniformStyle = rider["UniformStyle"];
    r.nRainCoat = rider["RainCoat"];
    r.emCoatStyle = IntUpTo(rider["CoatStyle"], 3);

    r.nAgeConf = rider["AgeConf"];
    r.nUpColorConf = rider["UpColorConf"];
    r.nDownColorConf = rider["DownColorConf"];
    r.nUpTypeConf = rider["UpTypeConf"];
    r.nDownTypeConf = rider["DownTypeConf"];
    r.nHatTypeConf = rider["HatTypeConf"];
    r.nHairTypeConf = rider["HairTypeConf"];

    const json::Value face = rider["FaceImage"], attributes = rider["FaceAttributes"];
    r.bFaceImage = face.present();
    ParseImageInfo(face, r.stuFaceImage);
    r.bFaceAttributes = attributes.present();
    ParseFaceAttributesLite(attributes, r.stuFaceAttributes);
    ParseFeatureVector(rider["FaceFeatureVector"], r.stuFaceFeatureVector);
    r.emFaceFeatureVersion = ParseFeatureVersion(rider["FaceFeatureVersion"]);
    ParseFeatureVector(rider["HumanFeatureVector"], r.stuHumanFeatureVector);
    r.emHumanFeatureVersion = ParseFeatureVersion(rider["HumanFeatureVersion"]);
    ParseShortRect(rider["HumanRect"]["BoundingBox"], r.stuHumanRect);
}

void readPlate(json::Value plate, NonMotorPlate& r) noexcept {
    plate["Text"].text(r.szText);
    ParseIntArray4(plate["BoundingBox"], r.stuBoundingBox);
    ParseIntArray4(plate["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    ParseImageInfo(plate["PlateImage"], r.stuPlateImage);
    r.emPlateColor = TextToEnum(plate["PlateColor"], PlateGroundNames);
}

} // namespace

void ParseNonMotorObject(json::Value object, NonMotorObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emCategory = TextToEnum(object["Category"], categoryNames);
    r.nCategoryConf = object["CategoryConf"];
    ReadIntArray4(object["BoundingBox"], r.stuBoundingBox);
    ReadIntArray4(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    LoosePointUnsigned(object["Center"], r.stuCenter);
    r.emColor = TextToEnum(object["Color"], ObjectColorNames);
    readColor(object["MainColor"], r.nMainColor);
    r.fSpeed = object["Speed"];
    r.emNonMotorAngle = GetJsonIntInRange(object["NonMotorAngle"], 1, 3, 0);
    r.emBasket = GetJsonIntInRange(object["Basket"], 1, 2, 0);
    r.emStoragebox = GetJsonIntInRange(object["Storagebox"], 1, 4, 0);
    const json::Value rainShed = object["RainShedType"];
    r.emRainShedType = rainShed.present() ? IntUpTo(rainShed, 4) : -1;
    readPlate(object["Plate"], r.stuPlate);

    const json::Value image = object["Image"];
    r.bImage = image.present();
    ParseImageInfoWithPath(image, r.stuImage);
    ParseImageInfo(object["SceneImage"], r.stuSceneImage);
    ParseImageInfo(object["HumanImage"], r.stuHumanImage);
    ParseImageInfo(object["FaceSceneImage"], r.stuFaceSceneImage);

    r.nNumOfFace = object["NumOfFace"];
    r.nNumOfCycling = std::clamp<std::int32_t>(object["NumOfCycling"], 0, std::size(r.stuRiderList));
    if (const json::Value riders = object["RiderList"]; riders.present()) {
        r.nNumOfCycling = std::min(r.nNumOfCycling, riders.size(std::size(r.stuRiderList)));
        for (int i = 0; i < r.nNumOfCycling; ++i) readRider(riders[i], r.stuRiderList[i]);
    }

    const json::Value version = object["FeatureVersion"];
    ParseFeatureVector(object["FeatureVector"], r.stuFeatureVector);
    r.emFeatureVersion = ParseFeatureVersion(version);
    version.bytes(r.szFeatureVersion);
    r.nHumanFeatureExtractSingle = object["HumanFeatureExtractSingle"];

    r.nCompleteScore = object["CompleteScore"];
    r.nClarityScore = object["ClarityScore"];
    r.nAbsScore = object["AbsScore"];
    r.nStartSequence = object["StartSequence"];
    r.nEndSequence = object["EndSequence"];
    r.nImageLightType = object["ImageLightType"];
    r.bIsErrorDetect = object["IsErrorDetect"].flag();
    r.bVehicleHumanAssociation = object["VehicleHumanAssociation"].flag();
    object["SerialUUID"].text(r.szSerialUUID);
}

void ParseFaceAttributesLite(json::Value attributes, FaceAttributesLite& r) noexcept {
    if (attributes.isNull()) return;
    const Reader io(attributes);
    r.emSex = TextToEnum(attributes["Sex"], SexNames);
    r.nAge = attributes["Age"];
    io.as("Eye", r.emEye, oneMore);
    io.as("Mouth", r.emMouth, oneMore);
    io.as("Mask", r.emMask, oneMore);
    io.as("Beard", r.emBeard, oneMore);
    r.nAttractive = attributes["Attractive"];
    r.emGlass = attributes["Glass"];
    r.emEmotion = TextToEnum(attributes["Emotion"], EmotionNames);
    ParseRect(attributes["BoundingBox"], r.stuBoundingBox);
    r.nStrabismus = attributes["Strabismus"];
    const json::Value angle = attributes["Angle"];
    for (int i = 0; i < 3; ++i) r.nAngle[i] = angle[i].present() ? angle[i].i32() : 180;
    LoosePointUnsigned(attributes["Center"], r.stuCenter);
    r.nComplexion = attributes["Complexion"];
}

void ParseFeatureVector(json::Value vector, FeatureVectorInfo& r) noexcept {
    r.nFeatureOffset = vector["Offset"];
    r.nFeatureLength = vector["Length"];
    r.bFeatureEnc = vector["FeatureEnc"].flag();
}

std::uint32_t ParseFeatureVersion(json::Value version) noexcept {
    return featureVersions.code(version.str(), 0U);
}

} // namespace devcodec
