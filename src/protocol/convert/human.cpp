#include "protocol/convert/human.h"

#include "protocol/convert/face.h"
#include "protocol/convert/geometry.h"
#include "protocol/convert/members.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/time.h"
#include "utils/names.h"

#include <algorithm>
#include <iterator>

namespace devcodec {

namespace {

constexpr std::string_view faceBodyColorNames[] = {"",       "White",  "Orange", "Pink", "Black",
                                                   "Red",    "Yellow", "Gray",   "Blue", "Green",
                                                   "Purple", "Brown",  "Other"};
constexpr std::uint32_t glassNumbers[] = {0, 2, 1, 3, 4};

constexpr ArrayReader<std::uint32_t, 3> readAngleStatus;

} // namespace

void ParseFaceAttributes(json::Value attributes, FaceAttributesInfo& r) noexcept {
    if (attributes.isNull()) return;
    readFace(attributes, r);
    r.nAgeSeg = GetJsonIntInRange(attributes["AgeSeg"], 2, 60, 0);
    r.emGlass = IntToEnum(attributes["Glass"], glassNumbers);
    r.nAttractive = IntUpTo(attributes["Attractive"], 100);

    ParseIntArray4(attributes["BoundingBox"], r.stuBoundingBox);
    LoosePointUnsigned(attributes["Center"], r.stuCenter);
    if (const json::Value angle = attributes["Angle"]; angle.isArray()) // a missing one is as good as empty
        ReadIntArray3(angle, r.nAngle);
    else
        std::ranges::fill(r.nAngle, 999);
    readAngleStatus(attributes["AngleStatus"], r.nAngleStatus);

    r.nFaceDetectConf = attributes["FaceDetectConf"];
    r.nOriginalWidth = attributes["OriginalWidth"];
    r.nOriginalHeight = attributes["OriginalHeight"];
    r.nIlluminationScore = attributes["IlluminationScore"];
    r.byIsCompleteFace = attributes["IsCompleteFace"].i32();
    r.bySaturationScore = attributes["SaturationScore"].i32();
    r.byLeftEyeCoverConf = attributes["LeftEyeCoverConf"].i32();
    r.byRightEyeCoverConf = attributes["RightEyeCoverConf"].i32();
    r.byLeftCheekCoverConf = attributes["LeftCheekCoverConf"].i32();
    r.byRightCheekCoverConf = attributes["RightCheekCoverConf"].i32();
    r.byMouthCoverConf = attributes["MouthCoverConf"].i32();
    r.byChinCoverConf = attributes["ChinCoverConf"].i32();
    r.byBrowCoverConf = attributes["BrowCoverConf"].i32();
    r.byNoseCoverConf = attributes["NoseCoverConf"].i32();
}

void ParseFaceDataEx(json::Value face, Heap& heap, FaceDataInfo& r) noexcept {
    readFace(face, r);
    if (const json::Value angle = face["Angle"]; angle.isArray()) ReadIntArray3(angle, r.nAngle);
    readFaceTemperature(face, r);
    r.nOriginalWidth = face["OriginalSize"]["Width"];
    r.nOriginalHeight = face["OriginalSize"]["Height"];
    r.nMultiFace = face["MultiFace"];
    r.fRatio = face["Ratio"];
    r.nEyesDist = face["EyesDist"];
    r.nPitchAngle = face["PitchAngle"];
    r.nYawAngle = face["YawAngle"];
    r.nRollAngle = face["RollAngle"];

    FaceDataExInfo* ex = r.pstuFaceDataEx = heap.make<FaceDataExInfo>();
    if (!ex) return;
    ex->nIlluminationScore = face["IlluminationScore"];
    ex->nLeftEyeCoverConf = face["LeftEyeCoverConf"];
    ex->nLeftCheekCoverConf = face["LeftCheekCoverConf"];
    ex->nMouthCoverConf = face["MouthCoverConf"];
    ex->nRightEyeCoverConf = face["RightEyeCoverConf"];
    ex->nRightCheekCoverConf = face["RightCheekCoverConf"];
    ex->nChinCoverConf = face["ChinCoverConf"];
    ex->nBrowCoverConf = face["BrowCoverConf"];
    ex->nNoseCoverConf = face["NoseCoverConf"];
}

void ParseHumanAttributes(json::Value attributes, HumanAttributesInfo& r) noexcept {
    r.emSex = TextToEnum(attributes["Sex"], HumanSexNames);
    r.nAge = attributes["Age"];
    const json::Value coat = attributes["CoatType"];
    r.emCoatType = IntUpTo(coat, 2);
    r.byCoatType = coat.i32();
    r.emCoatColor = TextToEnum(attributes["CoatColor"], HumanColorNames);
    r.emTrousersType = IntUpTo(attributes["TrousersType"], 3);
    r.emTrousersColor = TextToEnum(attributes["TrousersColor"], HumanColorNames);
    r.nUpperPattern = attributes["UpperPattern"];
    r.nHairStyle = attributes["HairStyle"];
    r.nCap = attributes["Cap"];
    r.emHasHat = IntUpTo(attributes["HasHat"], 2);
    r.emHasBag = IntUpTo(attributes["HasBag"], 2);
    r.nBag = attributes["Bag"];
    r.nHasUmbrella = attributes["HasUmbrella"];
    r.nHasVest = attributes["HasVest"];
    r.emHasBadge = GetJsonIntInRange(attributes["HasBadge"], 0, 2, 0);
    r.emHasBabyCarriage = GetJsonIntInRange(attributes["HasBabyCarriage"], 0, 2, 0);

    ParseIntArray4(attributes["BoundingBox"], r.stuBoundingBox);
    LoosePointUnsigned(attributes["Center"], r.stuCenter);
    r.nAngle = attributes["Angle"];
    r.emIsErrorDetect = GetJsonIntInRange(attributes["IsErrorDetect"], 0, 1, -1);
    r.emHasHead = GetJsonIntInRange(attributes["HasHead"], 0, 1, -1);
    r.emHasDownBody = GetJsonIntInRange(attributes["HasDownBody"], 0, 1, -1);

    r.nAngleConf = attributes["AngleConf"];
    r.nUpColorConf = attributes["UpColorConf"];
    r.nDownColorConf = attributes["DownColorConf"];
    r.nGenderConf = attributes["GenderConf"];
    r.nAgeConf = attributes["AgeConf"];
    r.nHatTypeConf = attributes["HatTypeConf"];
    r.nUpTypeConf = attributes["UpTypeConf"];
    r.nDownTypeConf = attributes["DownTypeConf"];
    r.nHairTypeConf = attributes["HairTypeConf"];
    r.nHasHeadConf = attributes["HasHeadConf"];
    r.nHasDownBodyConf = attributes["HasDownBodyConf"];
    r.nUniformStyleConf = attributes["UniformStyleConf"];
}

void ParseHumanAttributesEx(json::Value attributes, HumanAttributesInfoEx& r) noexcept {
    r.emRainCoat = GetJsonIntInRange(attributes["RainCoat"], 0, 2, 0);
    r.emUniformStyle = IntUpTo(attributes["UniformStyle"], 10);
    r.emCoatStyle = IntUpTo(attributes["CoatStyle"], 3);
    r.emShoesType = IntUpTo(attributes["ShoesType"], 8);
    r.emShoesColor = TextToEnum(attributes["ShoesColor"], HumanColorNames);
    r.emCapColor = TextToEnum(attributes["CapColor"], HumanColorNames);
    r.emMaskColor = TextToEnum(attributes["MaskColor"], HumanColorNames);
    const json::Value mask = attributes["Mask"], source = attributes["ExtRecordSource"];
    r.nMask = mask.present() ? mask.i32() : -1;
    if (source.present()) r.emExtRecordSource = GetJsonIntInRange(source, 0, 6, -1);
    r.nQeScore = attributes["QeScore"];
    r.nIntegrality = attributes["Integrality"];
    r.nHumanClarity = attributes["HumanClarity"];
    r.nHumanCompleteScore = attributes["HumanCompleteScore"];
    r.bIsRelatedFace = attributes["IsRelatedFace"].flag();
    r.nAgeSeg = GetJsonIntInRange(attributes["AgeSeg"], 2, 60, 0);
    r.nHumanState = attributes["HumanState"];
    r.nTrunk = attributes["Trunk"];
}

void ParseHumanWithAttributes(json::Value item, Heap& heap, HumanWithAttributes& r) noexcept {
    if (item.isNull()) return;
    r.nObjectID = item["ObjectID"];
    r.emUniformStyle = IntUpTo(item["UniformStyle"], 1);
    ParseIntArray4(item["BoundingBox"], r.stuBoundingBox);
    ParseIntArray4(item["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    r.nQueueDuration = item["QueueDuration"];

    const auto make = [&]<class Record>(json::Value value, void (*parse)(json::Value, Record&) noexcept) {
        Record* record = value.present() ? heap.make<Record>() : nullptr;
        if (record) parse(value, *record);
        return record;
    };
    const json::Value attributes = item["HumanAttributes"];
    r.pstuHumanAttributes = make(attributes, ParseHumanAttributes);
    r.pstuHumanAttributesEx = make(attributes, ParseHumanAttributesEx);
    r.pstuFaceAttributes = make(item["FaceAttributes"], ParseFaceAttributes);
}

void ParseFaceBodyFaceAttributes(json::Value attributes, FaceBodyFaceAttributes& r) noexcept {
    if (attributes.isNull()) return;
    const Reader io(attributes);
    r.emSex = TextToEnum(attributes["Sex"], HumanSexNames);
    r.nAge = attributes["Age"];
    r.nGlasses = attributes["Glasses"];
    io.as("Beard", r.emBeard, oneMore);
    io.as("Mask", r.emMask, oneMore);
    oneMore.parse(attributes["Emotion"], r.emEmotion); // a missing one is the first
    r.nLiveness = attributes["Liveness"];
    ParseTimeTextMs(attributes["SnapTime"], r.stuSnapTime);
}

void ParseFaceBodyHumanAttributes(json::Value attributes, FaceBodyHumanAttributes& r) noexcept {
    if (attributes.isNull()) return;
    const auto color = [attributes](std::string_view name) {
        return TextToEnum(attributes[name], faceBodyColorNames);
    };
    r.emSex = TextToEnum(attributes["Sex"], HumanSexNames);
    r.nAgeGroup = attributes["AgeGroup"];
    r.nAngle = attributes["Angle"];
    r.nHold = attributes["Hold"];

    r.nCoatType = attributes["CoatType"];
    r.emCoatColor = color("CoatColor");
    r.nUpperType = attributes["UpperType"];
    r.nUpperPattern = attributes["UpperPattern"];
    r.nTrousersType = attributes["TrousersType"];
    r.emTrousersColor = color("TrousersColor");
    r.nTrousersPattern = attributes["TrousersPattern"];
    r.nHatType = attributes["HatType"];
    r.emHatColor = color("HatColor");
    r.nHairStyle = attributes["HairStyle"];
    r.emHairColor = color("HairColor");
    r.nShoesType = attributes["ShoesType"];
    r.emShoesColor = color("ShoesColor");
    r.nUmbrella = attributes["Umbrella"];
    r.emUmbrellaColor = color("UmbrellaColor");
    r.nBag = attributes["Bag"];
    r.emBagColor = color("BagColor");
    r.nMask = attributes["Mask"];
    r.emMaskColor = color("MaskColor");
    ParseTimeTextMs(attributes["SnapTime"], r.stuSnapTime);
}

} // namespace devcodec
