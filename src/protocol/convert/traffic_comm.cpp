/*
 * Spreads one JSON object about a vehicle over EVENT_COMM_INFO and the records it points to.
 * ParseTrafficCommInfo goes through the object by topic and leaves each nested part to a small
 * reader; readItems runs such a reader over the arrays of fixed size that lie in the record.
 * Drivers, lanes and two side records are allocated from the caller's heap instead, and a failed
 * allocation leaves a null pointer, with a count of 0 where there is one. CopyPicturePaths fills
 * three path pointers that the parser doesn't touch, so the two can run in either order.
 */
#include "protocol/convert/traffic_comm.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/object.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/time.h"
#include "protocol/convert/vehicle.h"
#include "protocol/convert/words.h"
#include "utils/names.h"
#include "utils/text.h"

#include <iterator>

namespace devcodec {
namespace {

// clang-format off
constexpr std::string_view ntpCheckNames[] = {"", "Disable", "Successful", "Failed"};
constexpr std::string_view seatTypeNames[] = {"", "Main", "Slave"};
// A word's place in its table is its number, here and in the tables around, so entries must keep
// their order. The words are compared with what devices send: "Unknow" has to stay spelled this
// way to match.
constexpr std::string_view safeBeltNames[] = {"Unknow", "WithSafeBelt", "WithoutSafeBelt"};
constexpr std::string_view sunShadeNames[] = {"Unknow", "WithSunShade", "WithoutSunShade"};
constexpr std::string_view callingTypeNames[] = {"Unknow", "CallByEar", "CallHandHold"};
constexpr std::string_view genderNames[] = {"Unknow", "Male", "Female"};
// The first real word is 0 here: "Motor" gives 0, as an untouched zeroed record does, and
// "NonMotor" gives 1.
constexpr std::string_view snapCategoryNames[] = {"Motor", "NonMotor"};
constexpr std::string_view regionTypeNames[] = {
    "", "Normal", "EmergencyRegion", "OvertakingRegion", "DiversionStrip"};
// "Unknown" is the last word here, number 4, and not the first as in the toll station table.
constexpr std::string_view regionDirectionNames[] = {"", "Approach", "Leave", "Bidirectional", "Unknown"};
// Cars and trucks alternate: car class n is 2n - 1 and truck class n is 2n, so "PassengerCar3" is
// 5 and "Truck5" is 10.
constexpr std::string_view tollStationTypeNames[] = {
    "Unknown", "PassengerCar1", "Truck1", "PassengerCar2", "Truck2", "PassengerCar3", "Truck3",
    "PassengerCar4", "Truck4", "PassengerCar5", "Truck5"};
constexpr std::string_view standardTypeNames[] = {
    "", "Motor", "Bus", "UnlicensedMotor", "LargeCar", "MicroCar", "EmbassyCar", "MarginalCar", "AreaoutCar",
    "ForeignCar", "FarmTransmitCar", "Tractor", "Trailer", "CoachCar", "TrialCar", "TemporaryEntryCar",
    "TemporaryEntryMotorcycle", "TemporarySteerCar", "LargeTruck", "MidTruck", "MicroTruck", "Microbus",
    "SaloonCar", "Carriage", "MiniCarriage", "SUV-MPV", "SUV", "MPV", "PassengerCar", "MotorBus",
    "MidPassengerCar", "MiniBus", "Pickup", "OilTankTruck"};
// The numbers belong to this table alone: "Trailer" is 6 here but 12 among the standard types.
constexpr std::string_view overseaCategoryNames[] = {
    "", "Motorcycle", "LightGoodsVehicle", "CompanyVehicle", "PrivateVehicle", "Taxi", "Trailer",
    "EngineeringPlantVehicle", "VeryHeavyGoodsVehicle", "HeavyGoodsVehicle", "PublicBus", "PrivateBus",
    "SpecialVehicle"};
// clang-format on

std::int32_t orUnknown(json::Value number) noexcept { return number.present() ? number.i32() : -1; }

// Serves both the items of "OriginalPictures" and the two single pictures. The index is worked out
// from the whole picture object, not from one named member.
void readPictureRef(json::Value picture, CommPictureRef& r) noexcept {
    r.nOffset = picture["Offset"];
    r.nLength = picture["Length"];
    r.nIndexInData = indexInData(picture);
}

// Each word sets one of the first two status bytes.
void readSeatStatus(json::Value words, std::uint8_t (&status)[16]) noexcept {
    // Both kinds of word come mixed in one array, so each word is looked up in both tables.
    // pastEnd makes a word that a table lacks fail the size check, and that byte keeps its value.
    // ["Smoking", "NotCalling"] gives status[0] = 1 and status[1] = 2. Of two words of the same
    // kind the later one wins, and the other 14 bytes are not touched.
    constexpr std::string_view smokingNames[] = {"SmokingUnknown", "Smoking", "NotSmoking"};
    constexpr std::string_view callingNames[] = {"CallingUnknown", "Calling", "NotCalling"};
    for (const json::Value word : words) {
        const std::uint32_t smoking = TextToEnumNoCase(word, smokingNames, UnknownWord::pastEnd);
        if (smoking < std::size(smokingNames)) status[0] = static_cast<std::uint8_t>(smoking);
        const std::uint32_t calling = TextToEnumNoCase(word, callingNames, UnknownWord::pastEnd);
        if (calling < std::size(callingNames)) status[1] = static_cast<std::uint8_t>(calling);
    }
}

void readSeat(json::Value seat, CommSeatInfo& r) noexcept {
    // Marks the seat as filled. The caller drops the number that readItems gives for seats, so in
    // a zeroed record this flag is what tells a seat that was sent from an unused one.
    r.bEnable = 1;
    r.emType = TextToEnumNoCase(seat["Type"], seatTypeNames);
    readSeatStatus(seat["Status"], r.byStatus);
    r.emSafeBelt = TextToEnum(seat["SafeBelt"], safeBeltNames);
    r.emSunShade = TextToEnum(seat["SunShade"], sunShadeNames);
    r.emCallingType = TextToEnum(seat["CallingType"], callingTypeNames);
    r.nSafeBeltConf = seat["SafeBeltConf"];
    r.nPhoneConf = seat["PhoneConf"];
    r.nSmokeConf = seat["SmokeConf"];
    r.emGender = TextToEnum(seat["Gender"], genderNames);
}

void readAttachment(json::Value attachment, CommAttachmentInfo& r) noexcept {
    r.emType = TextToEnum(attachment["Type"], VehicleAttachmentNames);
    ReadIntArray4(attachment["Rect"], r.stuRect);
    r.nConf = attachment["Conf"];
}

// Devices send whole numbers, most of them in thousandths.
void readExhaust(json::Value exhaust, EVENT_COMM_INFO& r) noexcept {
    // A sent 1250 becomes 1.25. The number turns into a float before the division, so above
    // 16777216 its last digits may be rounded.
    const auto thousandths = [&](std::string_view name) { return exhaust[name].u32() / 1000.0F; };
    r.fHC = thousandths("HC");
    r.fNO = thousandths("NO");
    r.fCO = thousandths("CO");
    r.fCO2 = thousandths("CO2");
    r.fLightObscuration = thousandths("LightObscuration");
    r.fPressure = thousandths("Pressure");
    r.fWindForce = thousandths("Wind_force");
    r.fRoadGradient = thousandths("Road_gradient");
    // Temperature and acceleration can be below zero and are read with a sign: -5500 gives -5.5.
    // The unsigned helper above would not keep such a value. Humidity and wind direction, further
    // down, are stored without scaling.
    r.fTemperature = exhaust["Temperature"].i32() / 1000.0F;
    r.fAcceleration = exhaust["Acceleration"].i32() / 1000.0F;
    r.nHumidity = exhaust["Humidity"];
    r.nWindDirection = exhaust["Wind_direction"];
}

void readExtraPlate(json::Value plate, CommExtraPlateInfo& r) noexcept {
    r.nImageOffset = plate["Image"]["Offset"];
    r.nImageLength = plate["Image"]["Length"];
    plate["Text"].text(r.szText);
    r.emCategory = ParsePlateType(plate["Category"]);
    r.emColor = ParsePlateColor(plate["Color"]);
    ParseUIntArray4(plate["Area"], r.nArea);
}

void readLane(json::Value lane, CommLaneInfo& r) noexcept {
    lane["LaneType"].text(r.szLaneType);
    lane["LaneDirection"].text(r.szLaneDirection);
    r.nIndex = lane["Index"];
}

void readSivNork(json::Value info, CommSivNorkInfo& r) noexcept {
    // -1 tells a status that was not sent from a sent 0. The speed limit has no such mark.
    r.nPlateStatus = orUnknown(info["PlateStatus"]);
    r.nDirectionType = orUnknown(info["DirectionType"]);
    r.nLaneSpeedLimit = info["LaneSpeedLimit"];
    r.nRedLightLaneType = orUnknown(info["RedLightLaneType"]);
    info["SnapSpeed"].text(r.szSnapSpeed);
    info["RedLightOverTime"].text(r.szRedLightOverTime);
    info["NoPassingTimeSection"].text(r.szNoPassingTimeSection);
    info["VehicleText"].text(r.szVehicleText);
    info["VehicleSubText"].text(r.szVehicleSubText);
}

void readExtension(json::Value info, CommInfoExt& r) noexcept {
    // The caller also turns this word and the next into enum numbers. The texts kept here still
    // show what the device sent when the tables don't know the word.
    info["VehicleTypeByFunc"].text(r.szVehicleTypeByFunc);
    info["StandardVehicleType"].text(r.szStandardVehicleType);
    info["RegionName"].text(r.szRegionName);
    r.nRegionIndex = info["RegionIndex"];
    info["StationNumber"].text(r.szStationNumber);
}

// The first items of an array, as many as the record holds, each read by its own reader. Gives their number.
template <class Item, std::size_t N, class Read>
int readItems(json::Value array, Item (&items)[N], Read read) noexcept {
    // Anything but an array counts as empty and leaves the items as they were.
    if (!array.isArray()) return 0;
    // N is deduced from the record's own array, so the limit follows its declared size. With room
    // for 8 items and 10 sent, the first 8 are read and 8 is returned.
    const int count = array.size(N);
    for (int i = 0; i < count; ++i) read(array[i], items[i]);
    return count;
}

} // namespace

// The record is not cleared first. Parts that are skipped when absent, such as the tag, exhaust,
// lanes and SivNorkInfo, keep whatever was there, so a record used twice would show old values and
// pointers.
void ParseTrafficCommInfo(json::Value info, Heap& heap, EVENT_COMM_INFO& r) noexcept {
    // The vehicle
    r.emSnapCategory = TextToEnum(info["SnapCategory"], snapCategoryNames);
    r.emVehicleTypeByFunc = TextToEnum(info["VehicleTypeByFunc"], SpecialCarNames);
    r.emStandardVehicleType = TextToEnum(info["StandardVehicleType"], standardTypeNames);
    r.emVehicleTypeInTollStation = TextToEnum(info["VehicleTypeInTollStation"], tollStationTypeNames);
    r.emOverseaVehicleCategory = TextToEnum(info["OverseaVehicleCategory"], overseaCategoryNames);
    info["SEMotorVehicleType_i"].text(r.szSEMotorVehicleType_i);
    if (const json::Value tag = info["RFIDEleTagInfo"]; tag.present())
        ParseRfidEleTagInfo(tag, r.stuRFIDEleTagInfo);
    if (const json::Value exhaust = info["ExhaustPara"]; exhaust.present()) readExhaust(exhaust, r);
    r.fSpeedFloat = info["SpeedFloat"];
    r.dbHeadingAngle = info["HeadingAngle"];

    // Its plates
    info["Country"].text(r.szCountry);
    info["Province"].text(r.szProvince);
    // Here the items are plain texts. The 32 in the reader's parameter must equal the row size of
    // the record's array, or the call doesn't compile.
    r.nExtraPlateNumberNum = readItems(info["ExtraPlateNumber"], r.szExtraPlateNumber,
                                       [](json::Value plate, char(&text)[32]) { plate.text(text); });
    // A separate list with its own count; nothing makes it agree with the list of plain plate
    // numbers above.
    r.nExtraPlatesNum = readItems(info["ExtraPlates"], r.stuExtraPlates, readExtraPlate);

    // Who and what is in it
    r.nDriverNum = info["DriverNum"];
    const json::Value drivers = info["Drivers"];
    r.pstDriversInfo = heap.make<MsgObjectEx>(drivers.size());
    // The count depends on the pointer: when the allocation fails it is 0, the loop doesn't run,
    // and nobody is led to index a null array.
    r.nDriversNum = r.pstDriversInfo ? drivers.size() : 0;
    for (int i = 0; i < r.nDriversNum; ++i) ParseMsgObjectEx(drivers[i], heap, r.pstDriversInfo[i]);
    readItems(info["Seat"], r.stuSeat, readSeat);
    r.nAttachmentNum = readItems(info["Attachment"], r.stuAttachment, readAttachment);
    r.nAnnualInspectionNum = readItems(info["AnnualInspection"], r.nAnnualInspection, ReadIntArray4);

    // Its pictures, and how sure the device is of what it saw there
    r.nOriginalPicturesNum = readItems(info["OriginalPictures"], r.stuOriginalPictures, readPictureRef);
    // These two are read without asking whether they are present, so their fields are always
    // assigned, unlike unused places of the array above.
    readPictureRef(info["BinarizedPlate"], r.stuBinarizedPlate);
    readPictureRef(info["VehicleBody"], r.stuVehicleBody);
    r.nPlateRecogniseConf = info["PlateRecogniseConf"];
    r.nVecPostureConf = info["VecPostureConf"];
    r.nVecColorConf = info["VecColorConf"];
    r.nSpecialVehConf = info["SpecialVehConf"];
    r.nIsLargeAngle = info["IsLargeAngle"];
    r.nIsRelatedPlate = info["IsRelatedPlate"];
    r.nDetectConf = info["DetectConf"];
    r.nClarity = info["Clarity"];
    r.nCompleteScore = info["CompleteScore"];
    r.nQeScore = info["QeScore"];

    // Where it is
    const json::Value radar = info["RadarInfo"];
    r.fCoordinateX = radar["CoordinateX"];
    r.fCoordinateY = radar["CoordinateY"];
    r.fAccelerationX = radar["AccelerationX"];
    r.fAccelerationY = radar["AccelerationY"];
    const json::Value gps = info["GPSInfo"];
    r.dbLongitude = gps["Longitude"];
    r.dbLatitude = gps["Latitude"];
    r.nRegionCode = info["RegionCode"];
    r.emRegionType = TextToEnum(info["RegionType"], regionTypeNames);
    r.emRegionDirection = TextToEnum(info["RegionDirection"], regionDirectionNames);
    if (const json::Value lanes = info["LaneInfos"]; lanes.isArray()) {
        // All lanes are kept, with no upper limit, which is why they lie in the heap. As with the
        // drivers, the count is 0 when there is no memory.
        r.pstuLaneInfos = heap.make<CommLaneInfo>(lanes.size());
        r.nLaneInfosNum = r.pstuLaneInfos ? lanes.size() : 0;
        for (int i = 0; i < r.nLaneInfosNum; ++i) readLane(lanes[i], r.pstuLaneInfos[i]);
    }

    // The device
    r.emNTPCheckTime = TextToEnum(info["NTPCheckTime"], ntpCheckNames);
    if (const json::Value device = info["SivNorkInfo"]; device.present()) {
        // A null pointer afterwards means that the device sent no such member or that the
        // allocation failed.
        r.pstuSivNorkInfo = heap.make<CommSivNorkInfo>();
        if (r.pstuSivNorkInfo) readSivNork(device, *r.pstuSivNorkInfo);
    }
    // Made on every call, since its values come from members of info itself and not from a nested
    // object. It is null only when the allocation fails.
    r.pstuCommInfo = heap.make<CommInfoExt>();
    if (r.pstuCommInfo) readExtension(info, *r.pstuCommInfo);
}

void ParseRfidEleTagInfo(json::Value tag, RfidEleTagInfo& r) noexcept {
    tag["CardID"].text(r.szCardID);
    r.nCardType = tag["CardType"];
    r.nCardProvince = tag["CardProvince"];
    tag["PlateNumber"].text(r.szPlateNumber);
    tag["ProductionDate"].text(r.szProductionDate);
    r.nCarType = tag["CarType"];
    r.nPower = tag["Power"];
    r.nDisplacement = tag["Displacement"];
    r.nAntennaID = tag["AntennaID"];
    r.nPlateType = tag["PlateType"];
    tag["InspectionValidity"].text(r.szInspectionValidity);
    r.nInspectionFlag = tag["InspectionFlag"];
    r.nMandatoryRetirement = tag["MandatoryRetirement"];
    r.nCarColor = tag["CarColor"];
    r.nApprovedCapacity = tag["ApprovedCapacity"];
    r.nApprovedTotalQuality = tag["ApprovedTotalQuality"];
    // The one time here that is split into numbers; the production and inspection dates stay
    // texts. "2026-05-06" alone gives the hour, minute and second 0.
    SplitDateTimeText(tag["ThroughTime"].str(), r.stuThroughTime);
    r.nUseProperty = tag["UseProperty"];
    tag["PlateCode"].text(r.szPlateCode);
    tag["PlateSN"].text(r.szPlateSN);
    tag["TID"].text(r.szTID);
}

void CopyPicturePaths(std::string_view file, std::string_view ftp, std::string_view video, Heap& heap,
                      EVENT_COMM_INFO& r) noexcept {
    const auto copied = [&heap](std::string_view path, std::size_t size) {
        // The room is the fixed size, not the path's length: a path of 20 characters still gets
        // all 260 or 256 bytes. An empty path allocates nothing and gives null, as a failed
        // allocation does.
        char* copy = path.empty() ? nullptr : heap.make<char>(size);
        if (copy) text::copy(path, copy, size);
        return copy;
    };
    // All three pointers are assigned on each call, so an empty path also replaces an earlier
    // pointer with null.
    r.szFilePath = copied(file, 260);
    r.szFTPPath = copied(ftp, 256);
    r.szVideoPath = copied(video, 256);
}

} // namespace devcodec
