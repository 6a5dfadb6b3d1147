// Vehicles that were recognised, by their electronic tags or with those of the device's lists that resemble
// them, also at a gas station.

#include "protocol/convert/rule_words.h"
#include "protocol/convert/words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/vehicle_recognition.h>

namespace devcodec {

namespace {

constexpr std::string_view passageNames[] = {"", "Appear", "Disappear"};
constexpr std::string_view gasStationActionNames[] = {"", "Appear", "Disappear", "Stay"};
constexpr std::string_view sexNames[] = {"Unknown", "Male", "Female"};
constexpr std::string_view certificateNames[] = {"Unknown", "IC", "Passport", "Military"};
constexpr std::string_view attributeNames[] = {"", "Country", "Brand", "Type", "VehicleColor", "PlateColor"};
constexpr std::string_view vehicleListNames[] = {"", "BlackListDB", "WhiteListDB"};
constexpr std::string_view cabinObjectNames[] = {"", "Inspect", "Pendant", "Paperbox", "Perfumebox"};

void fillTag(EventContext&, json::Value data, DEV_EVENT_TRAFFIC_ELE_TAG_INFO& e) {
    ParseRfidEleTagInfo(data["RFIDEleTagInfo"], e.stuRFIDEleTagInfo);
    e.nLinkChannelNum = readList(data["LinkChannel"], e.nLinkChannels);
    e.nEventSource = data["EventSource"];
}

void readCandidate(json::Value candidate, CarCandidateInfo& r) noexcept {
    r.nDifferentAttributeNum = readList(candidate["DifferentAttributres"], // spelled so
                                        r.emDifferentAttributes, attributeNames);
    r.emGroupType = TextToEnum(candidate["GroupType"], vehicleListNames);

    const json::Value vehicle = candidate["Vehicle"];
    r.nUID = vehicle["UID"];
    vehicle["UUID"].text(r.szUUID);
    vehicle["GroupID"].text(r.szGroupID);
    vehicle["GroupName"].text(r.szGroupName);
    ParseTimeText(vehicle["ModifyTime"], r.stuModifyTime);
    ParseTimeText(vehicle["RegisterStorageTime"], r.stuRegisterStorageTime);
    vehicle["PlateNumber"].text(r.szPlateNumber);
    vehicle["PlateCountry"].text(r.szPlateCountry);
    r.nPlateType = vehicle["PlateType"];
    ParseIntArray4(vehicle["PlateColor"], r.nPlateColor);
    r.nPlateColorState = vehicle["PlateColorState"];
    r.nVehicleType = vehicle["Type"];
    r.nBrand = vehicle["Brand"];
    r.nSerie = vehicle["Serie"];
    r.nCarSeriesModelYearIndex = vehicle["CarSeriesModelYearIndex"];
    ParseIntArray4(vehicle["VehicleColor"], r.nVehicleColor);
    r.nVehicleColorState = vehicle["VehicleColorState"];

    // The owner.
    vehicle["Name"].text(r.szOwnerName);
    r.emSex = TextToEnum(vehicle["Sex"], sexNames);
    r.emCertificateType = TextToEnum(vehicle["CertificateType"], certificateNames, UnknownWord::pastEnd);
    vehicle["ID"].text(r.szOwnerID);
    vehicle["Country"].text(r.szCountry);
    vehicle["Province"].text(r.szProvince);
    vehicle["City"].text(r.szCity);
    vehicle["HomeAddress"].text(r.szHomeAddress);
    vehicle["Email"].text(r.szEmail);
    vehicle["PhoneNo"].text(r.szPhoneNo);
}

void readSeat(json::Value face, json::Value seat, VehicleSeatInfo& r) noexcept {
    ParseIntArray4(face, r.stuFace);
    r.bySunShade = seat["SunShade"];
    r.byDriverCalling = seat["DriverCalling"];
    r.byDriverSmoking = seat["DriverSmoking"];
    r.bySafeBelt = seat["SafeBelt"];
}

void readCabinObject(json::Value object, VehicleCabinObject& r) noexcept {
    r.emType = TextToEnum(object["Type"], cabinObjectNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
}

void fillRecognition(EventContext& ctx, json::Value data, DEV_EVENT_VEHICLE_RECOGNITION_INFO& e) {
    readUsual(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
    ParseGpsInfo(data["GPS"], e.stuGPS);
    data["Object"]["Country"].text(e.szCountry);
    const json::Value vehicle = data["Vehicle"];
    e.emVehicleAction = TextToEnum(vehicle["Action"], passageNames);
    readSeat(vehicle["MainFace"], vehicle["MainSeat"], e.stuMainSeat);
    readSeat(vehicle["SlaveFace"], vehicle["SlaveSeat"], e.stuSlaveSeat);
    e.nCabinObjectNum = readList<readCabinObject>(vehicle["VehicleAttachs"], ctx.heap, e.stuCabinObjects);
    e.nCarCandidateNum = readList<readCandidate>(data["CarCandidate"], ctx.heap, e.stuCarCandidate);
}

void readGasStationVehicle(json::Value vehicle, GasStationVehicleObject& r) noexcept {
    r.emAction = TextToEnum(vehicle["Action"], gasStationActionNames);
    r.nObjectID = vehicle["ObjectID"];
    r.nImageOffset = vehicle["Image"]["Offset"];
    r.nImageLength = vehicle["Image"]["Length"];
    ParseIntArray4(vehicle["MainColor"], r.nMainColor);
    r.emCategory = TextToEnum(vehicle["Category"], RuleVehicleTypeNames);
    r.nFrameSequence = vehicle["FrameSequence"];
    r.nCarLogoIndex = vehicle["CarLogoIndex"];
    r.nSubBrand = vehicle["SubBrand"];
    r.nBrandYear = vehicle["BrandYear"];
    r.nConfidence = vehicle["Confidence"];
    ParseIntArray4(vehicle["BoundingBox"], r.stuBoundingBox);
    vehicle["Text"].text(r.szText);
    r.nSpeed = vehicle["Speed"];
    r.nDirection = vehicle["Direction"];
    vehicle["RegionName"].text(r.szRegionName);
}

void readPlate(json::Value plate, GasStationPlate& r) noexcept {
    r.nObjectID = plate["ObjectID"];
    r.nRelativeID = plate["RelativeID"];
    r.nImageOffset = plate["Image"]["Offset"];
    r.nImageLength = plate["Image"]["Length"];
    r.emCategory = ParsePlateType(plate["Category"]);
    r.emColor = ParsePlateColor(plate["Color"]);
    r.nConfidence = plate["Confidence"];
    plate["Country"].text(r.szCountry);
    plate["Text"].text(r.szText);
}

void fillGasStation(EventContext& ctx, json::Value data, DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readGasStationVehicle(data["Vehicle"], e.stuVehicle);
    readPlate(data["Plate"], e.stuPlate);
    e.bIsGlobalScene = data["IsGlobalScene"].flag();
    if (e.bIsGlobalScene) {
        e.nGlobalSceneOffset = data["GlobalScene"]["Offset"];
        e.nGlobalSceneLength = data["GlobalScene"]["Length"];
    }
    e.nCarCandidateNum = readList<readCandidate>(data["CarCandidate"], ctx.heap, e.stuCarCandidate);
    const json::Value dispenser = data["FuelDispenser"];
    e.nFuelingStartTime = dispenser["FuelingStartTime"];
    e.nFuelingEndTime = dispenser["FuelingEndTime"];
    e.nMoney = dispenser["Money"];
    e.nLitre = dispenser["Litre"];
    dispenser["OilType"].text(e.szOilType);
    data["OilGun"]["OilGunColor"].text(e.szOilGunColor);
    data["OilGunDetectionType"].text(e.szOilGunDetectionType);
}

const EventRow rows[] = {
    event<fillTag>("TrafficEleTagInfo"),
    event<fillRecognition>("VehicleRecognition"),
    event<fillGasStation>("GasStationVehicleDetection"),
};

} // namespace

extern const EventFamily vehicleRecognition = {rows};

} // namespace devcodec
