#include "protocol/event/blocks.h"

namespace devcodec {

namespace {

// clang-format off
constexpr std::string_view pictureTypeNames[] = {
    "", "SceneImage", "GlobalScene", "ThumImage", "FaceSceneImage", "FaceImage", "HumanImage",
    "AlongWithFaceHumanImage", "AlongWithFaceHumanSceneImage", "ParkingImage", "BinarizedPlate",
    "DepositImageInfo", "ImageInfo", "Plate", "VehicleBody", "DriverFace", "CodriverFace", "NonMotorFace",
    "NonMotorBody", "Feature", "HeatMap"};
// clang-format on

} // namespace

std::int32_t wholeNumber(json::Value value) noexcept { return value.isSigned() ? value.i32() : 0; }

std::uint32_t readBits(json::Value words, Names names) noexcept {
    std::uint32_t bits = 0;
    for (const json::Value word : words) {
        const std::uint32_t name = TextToEnumNoCase(word, names, UnknownWord::pastEnd);
        if (name < names.size()) bits |= 1U << name;
    }
    return bits;
}

void readMan(json::Value man, EventManInfo& r) noexcept {
    const json::Value box = man["BoundingBox"];
    ParseRect(box.present() ? box : man["BoudingBox"], r.stuBoundingBox); // spelled so by some devices
    r.nStature = man["Stature"];
}

bool readTrack(json::Value track, TrackPoints& r) noexcept {
    r.nPointNum = ParsePointArray16(track, r.stuPoints);
    return track.present();
}

void readImageItem(json::Value image, EventImageItem& r) noexcept {
    r.nTypeIndex = TextToEnum(image["Type"], pictureTypeNames);
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    image["Path"].text(r.szPath);
}

void readPosition(json::Value data, EventPosition& position) noexcept {
    const json::Value longitude = data["Longitude"], latitude = data["Latitude"];
    for (int i = 0; i < 3; ++i) {
        position.dbLongitude[i] = longitude[i];
        position.dbLatitude[i] = latitude[i];
    }
}

void readObject(json::Value object, Heap& heap, KZ_MSG_OBJECT& r) noexcept {
    readSent<ParseMsgObject>(object, heap, r);
}
void readObject(json::Value object, Heap& heap, MsgObjectEx& r) noexcept {
    readSent<ParseMsgObjectEx>(object, heap, r);
}
void readObject(json::Value object, Heap& heap, KZ_MSG_OBJECT_EX2& r) noexcept {
    readSent<ParseMsgObjectEx2>(object, heap, r);
}

std::uint32_t readObjects(json::Value list, Heap& heap, std::span<KZ_MSG_OBJECT> records) noexcept {
    return readList<ParseMsgObject>(list, heap, records);
}
std::uint32_t readObjects(json::Value list, Heap& heap, std::span<MsgObjectEx> records) noexcept {
    return readList<ParseMsgObjectEx>(list, heap, records);
}
std::uint32_t readObjects(json::Value list, Heap& heap, std::span<KZ_MSG_OBJECT_EX2> records) noexcept {
    return readList<ParseMsgObjectEx2>(list, heap, records);
}

void readGps(json::Value data, GpsInfo& r) noexcept { ParseGpsInfo(data["Custom"]["GPS"], r); }
void readGps(json::Value data, NET_GPS_STATUS_INFO& r) noexcept {
    if (const json::Value gps = data["GPS"]; gps.present()) ParseGpsStatus(gps, r);
}

std::uint32_t idOf(json::Value id) noexcept {
    const std::uint32_t unsignedId = id.u32(); // 0 for what has a sign
    return unsignedId ? unsignedId : static_cast<std::uint32_t>(id.i32());
}

void readGroup(json::Value keys, EventFileInfo& group) noexcept {
    const json::Value id = keys["GroupID"], count = keys["CountInGroup"], index = keys["IndexInGroup"];
    if (id.present()) group.nGroupID = idOf(id);
    if (count.present()) group.byCountInGroup = count.i32();
    if (index.present()) group.byIndexInGroup = index.i32();
}

EventFileInfo ownGroup(const EventContext& ctx) noexcept {
    EventFileInfo group = ctx.source.stuNotifiedGroup;
    const bool named = ctx.data["GroupID"].present() || ctx.data["CountInGroup"].present() ||
                       ctx.data["IndexInGroup"].present();
    if (named) group.nGroupID = group.byCountInGroup = group.byIndexInGroup = 0;
    readGroup(ctx.data, group);
    return group;
}

void shareTrafficCar(json::Value car, KZ_MSG_OBJECT& object, KZ_MSG_OBJECT& vehicle,
                     EventFileInfo& group) noexcept {
    ParseColorName(car["PlateColor"], object);
    if (const json::Value type = car["PlateType"]; type.present()) type.bytes(object.szObjectSubType);
    ParseColorName(car["VehicleColor"], vehicle);
    readGroup(car, group);
}

void readTidalLane(json::Value car, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& r) noexcept {
    constexpr std::uint32_t tidalLane = 7;
    if (car["LaneType"].str() == "TidalLane") r.emLaneType = tidalLane;
}

void copyPicturePaths(EventContext& ctx, EVENT_COMM_INFO& info) noexcept {
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    CopyPicturePaths(text::field(pictures.szFilePath), text::field(pictures.szFTPPath),
                     text::field(pictures.szVideoPath), ctx.heap, info);
}

void readCard(json::Value card, EventCardInfo& r) noexcept { card["CardNumber"].text(r.szCardNumber); }

void readRedLightTime(json::Value data, DateTimeUtc& time) noexcept {
    ParseUtcSeconds(data["RedLightUTC"], time);
    time.millisecond = data["RedLightUTCMS"];
}

} // namespace devcodec
