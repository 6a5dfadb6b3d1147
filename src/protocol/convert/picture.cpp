#include "protocol/convert/picture.h"

#include "protocol/convert/numbers.h"

namespace devcodec {
namespace {

// Only a real boolean counts.
bool isDetected(json::Value image) noexcept {
    const json::Value detected = image["IsDetected"];
    return detected.isBool() && detected.flag();
}

// The records differ in which fields they have, not in what a field holds.
template <class Picture>
void readPicture(json::Value image, Picture& picture) noexcept {
    if constexpr (requires { picture.nOffset; }) picture.nOffset = image["Offset"];
    picture.nLength = image["Length"];
    picture.nWidth = image["Width"];
    picture.nHeight = image["Height"];
    if constexpr (requires { picture.szFilePath; }) image["FilePath"].text(picture.szFilePath);
    if constexpr (requires { picture.nIndexInData; }) picture.nIndexInData = indexInData(image);
    if constexpr (requires { picture.bIsDetected; }) picture.bIsDetected = isDetected(image);
    if constexpr (requires { picture.szPictureID; }) image["PictureID"].text(picture.szPictureID);
    if constexpr (requires { picture.nFeatureState; }) {
        picture.nFeatureState = image["FeatureState"];
        picture.nFeatureErrCode = image["FeatureErrCode"];
        picture.nPicOperate = image["PicOperate"];
    }
}

// Minutes and seconds are divided in single precision, and stored positions count on it: 36 seconds are 9999.
std::uint32_t millionths(json::Value dms) noexcept {
    if (dms.size() < 3) return 0;
    const double minutes = dms[1].real32() / 60, seconds = dms[2].real32() / 3600;
    return truncated<std::uint32_t>((seconds + (dms[0].u32() + minutes)) * 1000000);
}

} // namespace

std::int32_t indexInData(json::Value image) noexcept {
    const json::Value index = image["IndexInData"];
    return index.present() ? static_cast<std::int32_t>(index.u32()) : -1;
}

void ParseImageInfo(json::Value image, ImageInfo& picture) noexcept { readPicture(image, picture); }
void ParseImageInfoWithPath(json::Value image, ImageInfoWithPath& picture) noexcept {
    readPicture(image, picture);
}
void ParsePictureRecord(json::Value image, PictureRecord& picture) noexcept { readPicture(image, picture); }
void ParseCandidateImageInfo(json::Value image, CandidateImageInfo& picture) noexcept {
    readPicture(image, picture);
}
void ParseDetectedImageInfo(json::Value image, DetectedImageInfo& picture) noexcept {
    readPicture(image, picture);
}
void ParseImageFileBrief(json::Value image, ImageFileBrief& picture) noexcept { readPicture(image, picture); }
void ParseHumanImageBrief(json::Value image, HumanImageBrief& picture) noexcept {
    readPicture(image, picture);
}

void ParseImageInfoWithId(json::Value image, ImageInfoWithId& picture) noexcept {
    readPicture(image, picture);
    image["ImageID"].text(picture.szImageID);
}

void ParsePersonImageInfo(json::Value image, Heap& heap, PicInfo& picture) noexcept {
    picture.dwOffSet = image["Offset"];
    picture.dwFileLenth = image["Length"];
    picture.wWidth = image["Width"];
    picture.wHeight = image["Height"];
    picture.pszFilePath = image["FilePath"].text(heap);
    picture.bIsDetected = isDetected(image);
    picture.nIndexInData = static_cast<std::uint32_t>(indexInData(image));
}

void ParsePersonImageInfoEx(json::Value image, Heap& heap, PersonImageInfoEx& picture) noexcept {
    readPicture(image, picture);
    picture.pszFilePath = image["FilePath"].text(heap);
    const json::Value operate = image["PicOperate"];
    picture.nPicOperate = operate.present() ? static_cast<std::int32_t>(operate.i32() + std::int64_t{1}) : 0;
}

void ParseGpsInfo(json::Value gps, GpsInfo& position) noexcept {
    position.nLongitude = millionths(gps["Longitude"]);
    position.nLatitude = millionths(gps["Latitude"]);
    position.dbAltitude = gps["Altitude"];
    position.dbSpeed = gps["Speed"];
    position.dbBearing = gps["Bearing"];
}

void ParseGpsPosition(json::Value gps, GpsPosition& position) noexcept {
    position.nLongitude = gps["Longitude"];
    position.nLatitude = gps["Latitude"];
    position.dbAltitude = gps["Altitude"];
}

void ParseGpsPositionSigned(json::Value gps, GpsPosition& position) noexcept {
    position.nLongitude = static_cast<std::uint32_t>(gps["Longitude"].i32());
    position.nLatitude = static_cast<std::uint32_t>(gps["Latitude"].i32());
    position.dbAltitude = gps["Altitude"];
}

double ParseDmsCoordinateReal(json::Value dms) noexcept {
    if (dms.size() < 3) return 0;
    return (dms[0].u32() + dms[1].u32() / 60.0 + dms[2].real() / 3600) * 1000000;
}

void PacketDmsCoordinate(json::Builder dms, double degrees) {
    const auto whole = truncated<std::int32_t>(degrees);
    const double minutes = (degrees - whole) * 60;
    const auto wholeMinutes = truncated<std::int32_t>(minutes);
    dms[0] = whole;
    dms[1] = wholeMinutes;
    dms[2] = truncated<std::int32_t>((minutes - wholeMinutes) * 60 * 100) / 100.0; // cut to two decimals
}

} // namespace devcodec
