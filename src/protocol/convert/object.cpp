#include "protocol/convert/object.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/time.h"
#include "protocol/convert/words.h"
#include "utils/names.h"
#include "utils/text.h"

#include <iterator>

namespace devcodec {
namespace {

constexpr std::uint32_t unknownColor = 0xFEFEFC00;
constexpr std::string_view personDirectionNames[] = {"", "LeftToRight", "RightToLeft"};

// [red, green, blue, alpha], red in the top byte. A component past 255 spills into the one above it.
bool readColor(json::Value array, std::uint32_t& rgba) noexcept {
    if (array.size() < 4) return false;
    const auto component = [&](int i) { return static_cast<std::uint32_t>(array[i].i32()); };
    rgba = component(0) << 24 | component(1) << 16 | component(2) << 8 | component(3);
    return true;
}

template <class Id>
void readTimeStamp(json::Value stamp, DateTimeUtc& time) noexcept {
    if (const json::Value utc = stamp["UTC"]; utc.present())
        time = MakeDateTimeUtc(std::is_signed_v<Id> ? SignedUtcSeconds(utc) : utc.u32());
    time.millisecond = stamp["UTCMS"];
}

void readPicture(json::Value image, Heap& heap, PicInfo& picture) noexcept {
    picture.dwOffSet = image["Offset"];
    picture.dwFileLenth = image["Length"];
    picture.wWidth = image["Width"];
    picture.wHeight = image["Height"];
    picture.pszFilePath = image["FilePath"].text(heap);
    picture.nIndexInData = static_cast<std::uint32_t>(indexInData(image));
}

// What the three records share. Ids and times are read as Id, so that an unsigned one takes negative numbers
// for 0.
template <class Id, class Record>
void readObject(json::Value object, Heap& heap, Record& r) noexcept {
    r.nObjectID = static_cast<Id>(object["ObjectID"]);
    r.nRelativeID = static_cast<Id>(object["RelativeID"]);
    object["ObjectType"].text(r.szObjectType);
    object["Category"].text(r.szObjectSubType);
    r.nConfidence = static_cast<Id>(object["Confidence"]);
    r.nAction = ParseObjectAction(object["Action"]);
    object["Text"].text(r.szText);
    object["SubText"].text(r.szSubText);
    r.bShotFrame = object["ShotFrame"].flag();

    ReadIntArray4(object["BoundingBox"], r.BoundingBox);
    LongPoint(object["Center"], r.Center);
    const json::Value contour = object["Contour"];
    r.nPolygonNum = contour.size(std::size(r.Contour));
    for (int i = 0; i < r.nPolygonNum; ++i) LongPoint(contour[i], r.Contour[i]);
    ParseRect(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    ParseRect(object["Sign"]["BoundingBox"], r.stuSignBoundingBox);

    r.rgbaMainColor = unknownColor;
    r.bColor = readColor(object["MainColor"], r.rgbaMainColor);
    ParseColorSimilarity(object["ColorSimilar"], r.byColorSimilar);
    ParseColorSimilarity(object["UpperBodyColorSimilar"], r.byUpperBodyColorSimilar);
    ParseColorSimilarity(object["LowerBodyColorSimilar"], r.byLowerBodyColorSimilar);

    const json::Value image = object["Image"];
    r.bPicEnble = image.present();
    readPicture(image, heap, r.stPicInfo);

    r.byTimeType = text::equalNoCase(object["TimeType"].str(), "Relative");
    readTimeStamp<Id>(object["CurrentTimeStamp"], r.stuCurrentTime);
    readTimeStamp<Id>(object["StartTimeStamp"], r.stuStartTime);
    readTimeStamp<Id>(object["EndTimeStamp"], r.stuEndTime);
    r.dwCurrentSequence = object["CurrentSequence"];
    r.dwBeginSequence = object["BeginSequence"];
    r.dwEndSequence = object["EndSequence"];
    r.nBeginFileOffset = object["BeginFileOffset"];
    r.nEndFileOffset = object["EndFileOffset"];
}

// What the two extended records share besides.
template <class Id, class Record>
void readExtendedObject(json::Value object, Heap& heap, Record& r) noexcept {
    r.dwSize = sizeof r;
    readObject<Id>(object, heap, r);
    r.bLowerBodyColor = readColor(object["LowerBodyColor"], r.rgbaLowerBodyColor);
    const json::Value person = object["Person"];
    r.nPersonStature = person["Stature"];
    r.emPersonDirection = TextToEnum(person["Direction"], personDirectionNames);
    r.nTextRegionID = object["TextRegionID"];
}

void readVehicle(json::Value object, VehicleExtension& vehicle) noexcept {
    object["BrandYearText"].text(vehicle.szBrandYearText);
    vehicle.byCategoryConfidence = object["CategoryConfidence"];
    vehicle.byCarLenMode = object["carLenMode"];
    vehicle.byCarLength = object["carLength"];
    vehicle.byVehicleSignConfidence = object["VehicleSignConfidence"];
    vehicle.nBelongID = object["BelongID"];
    vehicle.emVehiclePosture = object["VehiclePosture"];
    if (const json::Value attachments = object["Attachment"]; attachments.isArray()) {
        vehicle.nAttachmentNum = attachments.size(std::size(vehicle.stuAttachment));
        for (std::uint32_t i = 0; i < vehicle.nAttachmentNum; ++i) {
            vehicle.stuAttachment[i].emType = TextToEnum(attachments[i]["Type"], VehicleAttachmentNames);
            ReadIntArray4(attachments[i]["Rect"], vehicle.stuAttachment[i].stuRect);
        }
    }
    ParseShortArray4(object["CarWindow"]["BoundingBox"], vehicle.stuCarWindowBox);
}

void readDangerSigns(json::Value signs, Heap& heap, KZ_MSG_OBJECT_EX2& r) noexcept {
    constexpr std::size_t mostSigns = 8;
    if (!signs.isArray()) return;
    const int count = signs.size(mostSigns);
    r.pstuVAOExtraDangerInfo = heap.make<DangerSignInfo>(count);
    if (!r.pstuVAOExtraDangerInfo) return;
    r.nVAOExtraDangerInfoNum = count;
    for (int i = 0; i < count; ++i) {
        DangerSignInfo& sign = r.pstuVAOExtraDangerInfo[i];
        ParseShortRect(signs[i]["BoundingBox"], sign.stuBoundingBox);
        signs[i]["Category"].text(sign.szCategory);
        signs[i]["Text"].text(sign.szText);
        signs[i]["NumberMeanings"].text(sign.szNumberMeanings);
    }
}

} // namespace

void ParseMsgObject(json::Value object, Heap& heap, KZ_MSG_OBJECT& r) noexcept {
    readObject<std::int32_t>(object, heap, r);
    r.wColorLogoIndex = object["CarLogoIndex"];
    r.wSubBrand = object["SubBrand"];
    r.wBrandYear = object["BrandYear"];
}

void ParseMsgObjectEx(json::Value object, Heap& heap, MsgObjectEx& r) noexcept {
    readExtendedObject<std::int32_t>(object, heap, r);
    r.stPicInfo.byQulityScore = object["Image"]["QulityScore"];
}

void ParseMsgObjectEx2(json::Value object, Heap& heap, KZ_MSG_OBJECT_EX2& r) noexcept {
    readExtendedObject<std::uint32_t>(object, heap, r);

    const json::Value synopsis = object["SynopsisExtra"];
    r.nSynopsisSpeed = synopsis["Speed"];
    r.nSynopsisSize = synopsis["Size"];
    if (const json::Value direction = synopsis["Direction"]; direction.size() == 2) {
        r.bSynopsisDirection = 1;
        ExactPoint(direction[0], r.stuSynopsisDirection[0]);
        ExactPoint(direction[1], r.stuSynopsisDirection[1]);
    }

    object["SerialUUID"].text(r.szSerialUUID);
    r.wColorLogoIndex = object["CarLogoIndex"];
    if (const json::Value type = object["CategoryType"]; type.present())
        r.emCategoryType = static_cast<std::int32_t>(static_cast<std::uint32_t>(type.i32()) + 1);
    object["InductiveVehicleType"].text(r.szInductiveVehicleType);
    object["TextDirection"].text(r.szTextDirection);
    object["QRCode"].text(r.szQRCode);
    object["ObjectUUID"]["uuid"].text(r.szObjectUUID);
    r.nCloseDistance = object["CloseDistance"];
    r.nSpeed = object["Speed"];
    object["VehicleIDNumber"].text(r.szVehicleIDNumber);
    r.nCarTripLineDirection = object["carTripLineDirection"];
    r.emCargoState = object["VehicleExtra"]["CargoState"];
    object["TrafficUUID"].text(r.szTrafficUUID);
    r.dbLongitude = object["Longitude"];
    r.dbLatitude = object["Latitude"];
    r.nElevation = object["Elevation"];
    r.nPlateEvaluation = object["VAOExtraPlate"]["PlateEvaluation"];

    if (const json::Value fusion = object["FusionInfo"]; fusion.present()) {
        r.pstuFusionInfo = heap.make<RadarFusionInfo>();
        if (r.pstuFusionInfo) ParseFusionInfo(fusion, *r.pstuFusionInfo);
    }
    r.pstuVehicleEx = heap.make<VehicleExtension>();
    if (r.pstuVehicleEx) readVehicle(object, *r.pstuVehicleEx);
    readDangerSigns(object["VAOExtraDangerInfo"], heap, r);
}

void ParseColorSimilarity(json::Value similarities, std::uint8_t (&colors)[8]) noexcept {
    constexpr std::string_view names[] = {"Red",  "Yellow", "Green", "Cyan",
                                          "Blue", "Purple", "Black", "White"};
    if (similarities.isNull()) return;
    for (std::size_t i = 0; i < std::size(names); ++i) colors[i] = similarities[names[i]];
}

void ParseFusionInfo(json::Value fusion, RadarFusionInfo& r) noexcept {
    r.nRadarDistance = fusion["RadarDistance"];
    r.nRadarAngle = fusion["RadarAngle"];
    r.nRadarID = fusion["RadarID"];
    const json::Value source = fusion["ObjectSource"];
    r.nObjectSource = source.present() ? static_cast<std::int32_t>(source.u32()) : -1;
    r.dbSpeed = fusion["Speed"];
    r.nRadarObjectType = fusion["RadarObjectType"];
    r.fCartPosX = fusion["CartPosX"];
    r.fCartPosY = fusion["CartPosY"];
    r.fSpeedX = fusion["SpeedX"];
    r.fSpeedY = fusion["SpeedY"];
    r.fAccelerationX = fusion["AccelerationX"];
    r.fAccelerationY = fusion["AccelerationY"];
    r.fHeadingAngle = fusion["HeadingAngle"];
    const json::Value position = fusion["GpsPostion"]; // spelled so by devices
    r.dbLongitude = position["Longitude"];
    r.dbLatitude = position["Latitude"];
}

void ParseColorName(json::Value word, KZ_MSG_OBJECT& object) noexcept {
    struct Color {
        std::string_view name;
        std::uint32_t rgba;
    };
    static constexpr Color colors[] = {{"Blue", 0x0000FF00},  {"Yellow", 0xFFFF0000}, {"White", 0xFFFFFF00},
                                       {"Black", 0x00000000}, {"Red", 0xFF000000},    {"Green", 0x00FF0000},
                                       {"Gray", 0x80808000}};
    for (const Color& color : colors) {
        if (color.name != word.str()) continue;
        object.rgbaMainColor = color.rgba;
        object.bColor = 1;
    }
}

} // namespace devcodec
