#include "protocol/convert/person.h"

#include "protocol/convert/human.h"
#include "protocol/convert/members.h"
#include "protocol/convert/non_motor.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/words.h"

#include <array>
#include <cstring>
#include <iterator>

namespace devcodec {
namespace {

constexpr std::string_view certificateNames[] = {"", "IC", "Passport", "Military"};
constexpr std::string_view glassesNames[] = {"", "SunGlasses", "Glasses"};
constexpr std::string_view groupNames[] = {"", "Normal", "BlackList", "WhiteList", "VIP", "Staff", "Leader"};
constexpr CodedName typeRows[] = {{1, "Normal"}, {2, "Suspicion"}, {3, "Thief"}, {3, "ArgXT"},
                                  {4, "VIP"},    {5, "FateCheck"}, {6, "Staff"}};
constexpr CodedName typeRowsArgXT[] = {{1, "Normal"}, {2, "Suspicion"}, {3, "ArgXT"},
                                       {4, "VIP"},    {5, "FateCheck"}, {6, "Staff"}};

// In any case, and not written when unknown.
constexpr Wording lenient{.anyCase = true, .empty = Empty::left};
constexpr Words types(typeRows, lenient), typesArgXT(typeRowsArgXT, lenient);
constexpr const Words& typesFor(std::uint32_t flags) noexcept { return flags & 1 ? typesArgXT : types; }

// Without zeros before them.
constexpr Both birthday{
    [](json::Value text, auto& r) {
        std::int32_t date[3] = {};
        ParseDateText(text, date);
        r.wYear = static_cast<std::uint16_t>(date[0]);
        r.byMonth = static_cast<std::uint8_t>(date[1]);
        r.byDay = static_cast<std::uint8_t>(date[2]);
    },
    [](json::Builder text, const auto& r) {
        TimeWriter<3>{"%d-%d-%d"}(text, std::array<std::int32_t, 3>{r.wYear, r.byMonth, r.byDay});
    }};

// What both records of a person have. Here and below, "Io::reading || known" stands before members that are
// always read, but only written when the record knows them.
template <class Io, class Person>
void person(Io& io, Person& r, const Words& typeWords) {
    io.text("Name", r.szPersonName);
    io.word("Sex", r.bySex, SexNames, lenient);
    if (Io::reading || (r.wYear && r.byMonth && r.byDay)) io.as("Birthday", r, birthday);
    io.text("Country", r.szCountry);
    io.text("Province", r.szProvince);
    io.text("City", r.szCity);
    io.word("CertificateType", r.byIDType, certificateNames, lenient);
    io.text("ID", r.szID);
    io.text("UID", r.szUID);
    io.template num<std::int32_t>({"Important", r.bImportantRank}, r.bImportantRank);
    io.num("Glasses", r.byGlasses);

    io.template num<std::int32_t>("IsCustomType", r.byIsCustomType);
    if (r.byIsCustomType == 1) io.text("Type", r.szCustomType);
    if (Io::reading || r.byIsCustomType == 0) io.word("Type", r.byType, typeWords);

    if constexpr (Io::reading) {
        io.num("Age", r.byAge);
        io.word("Emotion", r.emEmotion, FaceFeatureNames);
    }
}

constexpr auto house = [](auto& io, auto& r) {
    io.num({"HousePayState", r.nHousePayState}, r.nHousePayState);
    io.num("Floor", r.nFloor);
    io.text("HouseNo", r.szHouseNo);
    io.text("UnitNo", r.szUnitNo);
    io.text("VillageName", r.szVillageName);
    io.text("BuildingNo", r.szBuildingNo);
};

constexpr auto residents = [](auto& io, auto& r) {
    io.list("House", r.stuHouse, r.nHouseNum, house);
    io.list("HouseNew", callers(r.pstuHouseNew, r.nMaxHouseNewNum), r.nRetHouseNewNum, house);
};

constexpr auto ownInfo = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) io.text(self, r.szPersonInfo); // devices send the text alone
    io.text("PersonInfo", r.szPersonInfo);
};

// A longer field for a text that stands in a shorter one too, which is written unless it is empty. Reading
// fills it only when the shorter one has no room: otherwise what an application changes there would be lost.
template <class Io, class Text>
void longerText(Io& io, std::string_view name, Text& text, std::size_t shorter) {
    io.text(name, text, Empty::left);
    if constexpr (Io::reading)
        if (std::strlen(text) < shorter) std::memset(text, 0, sizeof text);
}

constexpr auto secondExtension = []<class Io>(Io& io, auto& r) {
    longerText(io, "Comment", r.szComment, sizeof PersonInfoEx::szComment);
    io.as("AppointmentStartTime", r.stuAppointmentStartTime, timeText);
    io.as("AppointmentEndTime", r.stuAppointmentEndTime, timeText);
    io.text("AllowFloors", r.szAllowFloors);
    longerText(io, "AllowFloors", r.szAllowFloorsEx, sizeof r.szAllowFloors);
    io.text("NameEX", r.szNameEx);
    io.text("IDEX", r.szIDEx);
    io.as({"ModifyTime", r.bModifyTime}, r.stuModifyTime, timeText);
    io.as({"RegisterStorageTime", r.bRegisterStorageTime}, r.stuRegisterStorageTime, timeText);
    if (Io::reading || r.nUIDType == 1) {
        io.num("UIDType", r.nUIDType);
        io.text("UID2", r.szUID2);
    }
};

template <class Io, class Person>
void personEx(Io& io, Person& r, const Words& typeWords) {
    person(io, r, typeWords);
    io.text("Comment", r.szComment);
    io.text("GroupID", r.szGroupID);
    io.text("GroupName", r.szGroupName);
    io.text("HomeAddress", r.szHomeAddress);
    io.text("UUID", r.szUUID);
    io.flag("FrozenStatus", r.bFrozenStatus);
    io.as("EffectiveTime", r.stuEffectiveTime, timeText);
    io.list("CustomPersonInfo", r.stuCustomPersonInfo, r.nCustomPersonInfoNum, ownInfo);

    io.word("GlassesType", r.emGlassesType, glassesNames, {.empty = Empty::left});
    io.as({"Eye", r.emEye}, r.emEye, oneMore);
    io.as({"Mouth", r.emMouth}, r.emMouth, oneMore);
    io.as({"Mask", r.emMask}, r.emMask, oneMore);
    io.as({"Beard", r.emBeard}, r.emBeard, oneMore);
    if (Io::reading || r.nAttractive >= 0) io.num("Attractive", r.nAttractive, Default{-1});
    io.num({"FeatureState", r.emFeatureState}, r.emFeatureState);
    io.inside({"FeatureValueInfo", r.bFeatureValueInfo}, [&r](auto& info) {
        info.num("Offset", r.nFeatureOffset);
        info.num("Length", r.nFeatureLength);
    });

    if (r.pstuCustomResidentsInfo) io.object("CustomResidentsInfo", *r.pstuCustomResidentsInfo, residents);
    if (r.pstuPersonInfoEx2) secondExtension(io, *r.pstuPersonInfoEx2);
}

template <class Record, std::size_t N, class Count>
void readImages(json::Value images, Heap& heap, Record (&records)[N], Count& count,
                void (*parse)(json::Value, Heap&, Record&) noexcept) noexcept {
    count = static_cast<Count>(images.isArray() ? images.size(N) : 0);
    for (Count i = 0; i < count; ++i) parse(images[i], heap, records[i]);
}

CustomPasserbyInfo* makePasserby(json::Value passerby, Heap& heap) noexcept {
    auto* r = passerby.present() ? heap.make<CustomPasserbyInfo>() : nullptr;
    if (!r) return nullptr;
    r->nStorageAddrChannel = passerby["StorageAddrChannel"];
    r->nStoragePresetID = passerby["StoragePresetID"];
    ParseTimeText(passerby["StorageTime"], r->stuStorageTime);
    ParseTimeText(passerby["LastAppearTime"], r->stuLastAppearTime);
    r->nLastAppearAddrChannel = passerby["LastAppearAddrChannel"];
    r->nLastAppearPresetID = passerby["LastAppearPresetID"];
    r->nOccurrenceNumber = passerby["OccurrenceNumber"];
    return r;
}

CustomExamineeInfo* makeExaminee(json::Value examinee, Heap& heap) noexcept {
    auto* r = examinee.present() ? heap.make<CustomExamineeInfo>() : nullptr;
    if (!r) return nullptr;
    examinee["ExamineeNumber"].text(r->szExamineeNumber);
    examinee["ExamineeRoomNumber"].text(r->szExamineeRoomNumber);
    examinee["ExamineeSeatNumber"].text(r->szExamineeSeatNumber);
    return r;
}

// With room for all new houses; what is in it is read with the person.
CustomResidentsInfo* makeResidents(json::Value value, Heap& heap) noexcept {
    auto* r = value.present() ? heap.make<CustomResidentsInfo>() : nullptr;
    if (!r) return nullptr;
    const json::Value houses = value["HouseNew"];
    r->pstuHouseNew = heap.make<HouseInfo>(houses.isArray() ? houses.size() : 0);
    r->nMaxHouseNewNum = r->pstuHouseNew ? houses.size() : 0;
    return r;
}

constexpr auto image = [](Writer& io, const PicInfo& r) {
    io.num("Offset", r.dwOffSet);
    io.num("Length", r.dwFileLenth);
    io.num("Width", r.wWidth);
    io.num("Height", r.wHeight);
    io.num("IsDetected", r.bIsDetected);
};

constexpr auto imageEx = [](Writer& io, const PersonImageInfoEx& r) {
    io.num("Offset", r.nOffset);
    io.num("Length", r.nLength);
    io.num("Width", r.nWidth);
    io.num("Height", r.nHeight);
    io.flag("IsDetected", r.bIsDetected);
    io.text("PictureID", r.szPictureID);
    io.as({"PicOperate", r.nPicOperate}, r.nPicOperate, oneMore);
};

void writeText(json::Builder person, std::string_view name, const char* text) {
    if (text) person[name].text(std::string_view(text));
}

// What a person is searched by: any emotion is "*".
void writeSearched(Writer& io, const PersonInfoEx& r) {
    auto emotions = std::to_array(FaceFeatureNames);
    emotions[0] = "*";
    io.words("Emotion", r.emEmotions, r.nEmotionNum, Names(emotions));
    if (r.bAgeRange == 1) io.nums("Age", r.nAgeRange);
}

constexpr auto vehicle = [](Writer& io, const VehicleAttribute& r) {
    io.words("VehicleColorArray", r.emVehicleColors, r.nVehicleColorNum, ObjectColorNames);
    io.words("CategoryArray", r.emCategories, r.nCategoryNum, VehicleCategoryNames);
    io.text("VehicleSign", r.szVehicleSign);
    io.num("SubBrand", r.nSubBrand);
    io.num("BrandYear", r.nBrandYear);
    io.num("Furniture", r.nFurniture);
    io.num("Pendant", r.nPendant);
    io.num("AnnualInspection", r.nAnnualInspection);
    io.num("SunShade", r.nSunShade);
};

} // namespace

void ParsePersonInfo(json::Value value, Heap& heap, PersonInfo& r) noexcept {
    Reader io(value);
    person(io, r, types);
    readImages(value["Image"], heap, r.stuFacePicInfo, r.wFacePicNum, ParsePersonImageInfo);

    const auto textOf = [&](std::string_view name, std::uint8_t room, std::uint8_t& size) {
        char* text = heap.make<char>(room);
        size = text ? room : 0;
        if (text) value[name].text(text, room);
        return text;
    };
    r.pszComment = textOf("Comment", 100, r.byCommentLen);
    r.pszGroupID = textOf("GroupID", 64, r.byGroupIDLen);
    r.pszGroupName = textOf("GroupName", 128, r.byGroupNameLen);
    r.pszFeatureValue = textOf("FeatureValue", 128, r.byFeatureValueLen);
}

void ParsePersonInfoEx(json::Value value, Heap& heap, PersonInfoEx& r) noexcept {
    r.pstuPersonInfoEx2 = heap.make<PersonInfoEx2>();
    if (value.isNull()) return;
    r.pstuCustomPasserbyInfo = makePasserby(value["CustomPasserbyInfo"], heap);
    r.pstuCustomExamineeInfo = makeExaminee(value["CustomExamineeInfo"], heap);
    r.pstuCustomResidentsInfo = makeResidents(value["CustomResidentsInfo"], heap);
    Reader io(value);
    personEx(io, r, types);

    readImages(value["Image"], heap, r.stuFacePicInfo, r.wFacePicNum, ParsePersonImageInfo);
    readImages(value["Image"], heap, r.stuPersonImageInfo, r.nPersonImageInfoNum, ParsePersonImageInfoEx);
    r.emGroupAttribute = TextToEnum(value["GroupAttribute"], groupNames);
    r.nFeatureErrCode = value["FeatureErrCode"];
    const json::Value frequency = value["FrequencyInfo"];
    r.emFrequencyAlarmType = GetJsonIntInRange(frequency["AlarmType"], 0, 1, -1);
    r.nFrequencyTimes = frequency["Times"];
    value["RecordId"].text(r.szRecordId);
    r.pszFeatureValue = value["FeatureValue"].text(heap);
    r.nFeatureValueLen = r.pszFeatureValue ? static_cast<std::uint32_t>(std::strlen(r.pszFeatureValue)) : 0;
}

void PacketPersonInfo(json::Builder value, const PersonInfo& r, std::uint32_t flags) {
    Writer io(value);
    person(io, r, typesFor(flags));
    io.list("Image", r.stuFacePicInfo, r.wFacePicNum, image);
    writeText(value, "Comment", r.pszComment);
    writeText(value, "GroupID", r.pszGroupID);
    writeText(value, "GroupName", r.pszGroupName);
    writeText(value, "FeatureValue", r.pszFeatureValue);
}

void PacketPersonInfo(json::Builder value, const PersonInfoEx& r, std::uint32_t flags) {
    Writer io(value);
    personEx(io, r, typesFor(flags));
    writeSearched(io, r);
    if (r.nPersonImageInfoNum == 0)
        io.list("Image", r.stuFacePicInfo, r.wFacePicNum, image);
    else
        io.list("Image", r.stuPersonImageInfo, r.nPersonImageInfoNum, imageEx);
    writeText(value, "FeatureValue", r.pszFeatureValue);
}

void PacketPersonWithImages(json::Builder value, const PersonWithImages& r, std::uint32_t flags) {
    if (r.bPersonInfo == 1) PacketPersonInfo(value, r.stuPersonInfo, flags);
    Writer io(value);
    io.list("Image", r.stuImages, r.nImageNum, imageEx);
    io.list("BoundingBox", r.stuBoundingBoxes, r.nBoundingBoxNum, rect);
    io.list("TrafficCarAttribute", r.stuTrafficCarAttributes, r.nTrafficCarAttributeNum, vehicle);
}

void PacketVehicleAttribute(json::Builder value, const VehicleAttribute& r) {
    Writer io(value);
    vehicle(io, r);
}

void ParsePassengerInfo(json::Value passenger, PassengerInfo& r) noexcept {
    r.nFlag = passenger["Flag"];
    passenger["Name"].text(r.szName);
    passenger["CitizenID"].text(r.szCitizenID);
    ParseSlashedTimeText(passenger["DepartureTime"], r.stuDepartureTime);
    passenger["Destination"].text(r.szDestination);
    passenger["ScheduleID"].text(r.szScheduleID);
}

} // namespace devcodec
