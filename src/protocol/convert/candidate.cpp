#include "protocol/convert/candidate.h"

#include "protocol/convert/human.h"
#include "protocol/convert/members.h"
#include "protocol/convert/person.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/vehicle.h"

namespace devcodec {
namespace {

constexpr std::string_view sunShadeNames[] = {"", "WithSunShade", "WithoutSunShade"};
constexpr std::string_view safeBeltNames[] = {"", "WithSafeBelt", "WithoutSafeBelt"};

// What both records of a candidate have.
template <class Candidate>
void readCandidate(json::Value candidate, Candidate& r) noexcept {
    r.bySimilarity = static_cast<std::uint8_t>(candidate["Similarity"].i32());
    r.byRange = static_cast<std::uint8_t>(candidate["Range"].i32());
    ParseTimeText(candidate["Time"], r.stTime);
    candidate["Address"].text(r.szAddress);
    r.bIsHit = candidate["IsHit"].flag();
    ParseCandidateImageInfo(candidate["SceneImage"], r.stuSceneImage);
    r.nChannelID = candidate["Channel"];
    candidate["ChannelString"].text(r.szChannelString);
}

constexpr auto humanMembers = []<class Io>(Io& io, auto& r) {
    io.word("CoatColor", r.emCoatColor, HumanColorNames);
    io.as("CoatType", r.emCoatType, upTo<2>);
    io.word("TrousersColor", r.emTrousersColor, HumanColorNames);
    io.as("TrousersType", r.emTrousersType, upTo<3>);
    io.as("HasHat", r.emHasHat, upTo<2>);
    io.as("HasBag", r.emHasBag, upTo<2>);
    io.as("BoundingBox", r.stuBoundingBox, intArray4);
    io.num("Age", r.nAge);
    io.word("Sex", r.emSex, HumanSexNames);
    io.num("Angle", r.nAngle);
    io.num("HasUmbrella", r.emHasUmbrella);
    io.num("Bag", r.emBag);
    io.num("UpperPattern", r.emUpperPattern);
    io.num("HairStyle", r.emHairStyle);
    io.num("Cap", r.emCap);
    io.num("BackBag", r.emHasBackBag);
    io.num("CarrierBag", r.emCarrierBag);
    io.num("ShoulderBag", r.emShoulderBag);
    io.num("MessengerBag", r.emMessengerBag);
    io.text("UID", r.szUID, Empty::left);
    io.num("ObjectID", r.nObjectID);
    if constexpr (Io::reading) {
        ParseHumanImageBrief(io.json["Image"], r.stuImage);
        ParseHumanImageBrief(io.json["FaceImage"], r.stuFaceImage);
    }
};

constexpr auto vehicleMembers = []<class Io>(Io& io, auto& r) {
    io.text("UID", r.szUID);
    io.as("BoundingBox", r.stuBoundingBox, intArray4);
    io.text("PlateNumber", r.szPlateNumber);
    io.text("PlateType", r.szPlateType);
    io.text("PlateColor", r.szPlateColor);
    io.text("VehicleColor", r.szVehicleColor);
    io.text("Category", r.szCategory);
    io.text("SpecialCar", r.szSpecialCar);
    io.text("VehicleSign", r.szVehicleSign);
    io.num("SubBrand", r.nSubBrand);
    io.num("BrandYear", r.nBrandYear);
    io.num("FurnitureCount", r.nFurnitureCount);
    io.num("PendantCount", r.nPendantCount);
    io.num("AnnualInspectionCount", r.nAnnualInspectionCount);
    io.num("AnnualInspectionShape", r.nAnnualInspectionShape);
    io.word("SunShade", r.emSunShade, sunShadeNames);
    io.word("SlaveSeatSunShade", r.emSlaveSeatSunShade, sunShadeNames);
    io.num("CardCount", r.nCardCount);
    io.word("SafeBelt", r.emSafeBelt, safeBeltNames);
    io.num("Calling", r.nCalling);
    io.num("PlayPhone", r.nPlayPhone);
    io.num("Smoking", r.nSmoking);
    io.num("SlaveSeatPeople", r.nSlaveSeatPeople);
    io.word("SlaveSeatSafeBelt", r.emSlaveSeatSafeBelt, safeBeltNames);
    io.num("HoldBaby", r.nHoldBaby);
    io.num("Sunroof", r.nSunroof);
    io.num("LuggageRack", r.nLuggageRack);
    io.num("VehicleCollision", r.nVehicleCollision);
    io.num("VehiclePrint", r.nVehiclePrint);
    io.num("BackupTire", r.nBackupTire);
    io.num("Trunk", r.nTrunk);
    io.num("PlateAttribute", r.nPlateAttribute);
    io.num("MuskHide", r.nMuskHide);
    io.num("PressParkingStatus", r.nPressParkingStatus);
    if constexpr (Io::reading) ParseImageFileBrief(io.json["Image"], r.stuImage);
};

} // namespace

void ParseFaceCandidate(json::Value candidate, Heap& heap, FaceCandidate& r) noexcept {
    readCandidate(candidate, r);
    ParsePersonInfo(candidate["Person"], heap, r.stPersonInfo);
}

void ParseFaceCandidateEx(json::Value candidate, Heap& heap, FaceCandidateEx& r) noexcept {
    readCandidate(candidate, r);
    ParsePersonInfoEx(candidate["Person"], heap, r.stPersonInfo);
    ParseCandidateHuman(candidate["Human"], r.stuHuman);
    candidate["SceneImage"]["FilePath"].text(r.szSceneImagePath);
    const json::Value realTime = candidate["TimeRealUTC"], vehicle = candidate["TrafficCar"];
    r.bRealUTC = realTime.present();
    ParseIsoTimeText(realTime, r.stuTimeRealUTC);
    r.nTaskID = candidate["TaskID"];
    candidate["SourceID"].text(r.szSourceID);
    r.nSimilarity2 = candidate["Similarity2"];
    r.pstuTrafficCar = vehicle.present() ? heap.make<CandidateVehicle>() : nullptr;
    if (r.pstuTrafficCar) ParseCandidateVehicle(vehicle, *r.pstuTrafficCar);
}

void ParseFaceCandidateEx2(json::Value candidate, Heap& heap, FaceCandidateEx2& r) noexcept {
    ParseFaceCandidateEx(candidate, heap, r.stuCandidate);
    r.nSimilarity2Ex = candidate["Similarity2"];
    r.nTaskIDEx = candidate["TaskID"];
    ParseCandidateNonMotor(candidate["NonMotor"], r.stuNonMotor);
    ParseCandidateVehicle(candidate["TrafficCar"], r.stuTrafficCar);
}

void ParseCandidateHuman(json::Value human, CandidateHuman& r) noexcept {
    Reader io(human);
    humanMembers(io, r);
}

void PacketCandidateHuman(json::Builder human, const CandidateHuman& r) {
    Writer io(human);
    humanMembers(io, r);
}

void ParseCandidateVehicle(json::Value vehicle, CandidateVehicle& r) noexcept {
    Reader io(vehicle);
    vehicleMembers(io, r);
}

void PacketCandidateVehicle(json::Builder vehicle, const CandidateVehicle& r) {
    Writer io(vehicle);
    vehicleMembers(io, r);
}

} // namespace devcodec
