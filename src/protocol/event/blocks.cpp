#include "protocol/event/blocks.h"

namespace devcodec {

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

void readPosition(json::Value data, EventPosition& position) noexcept {
    const json::Value longitude = data["Longitude"], latitude = data["Latitude"];
    for (int i = 0; i < 3; ++i) {
        position.dbLongitude[i] = longitude[i];
        position.dbLatitude[i] = latitude[i];
    }
}

void readTrafficCar(EventContext& ctx, json::Value car, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& record,
                    KZ_MSG_OBJECT& object, KZ_MSG_OBJECT& vehicle, EventFileInfo& group) noexcept {
    if (car.isNull()) return;
    ParseTrafficCarInfo(car, ctx.heap, record);
    if (car["PlateNumber"].present()) text::copy(record.szPlateNumber, object.szText);
    ParseColorName(car["PlateColor"], object);
    if (const json::Value type = car["PlateType"]; type.present()) type.bytes(object.szObjectSubType);
    ParseColorName(car["VehicleColor"], vehicle);
    if (const json::Value id = car["GroupID"]; id.present()) group.nGroupID = id;
    if (const json::Value count = car["CountInGroup"]; count.present()) group.byCountInGroup = count.i32();
    if (const json::Value index = car["IndexInGroup"]; index.present()) group.byIndexInGroup = index.i32();
}

void copyPicturePaths(EventContext& ctx, EVENT_COMM_INFO& info) noexcept {
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    CopyPicturePaths(text::field(pictures.szFilePath), text::field(pictures.szFTPPath),
                     text::field(pictures.szVideoPath), ctx.heap, info);
}

void readCard(json::Value card, EventCardInfo& r) noexcept { card["CardNumber"].text(r.szCardNumber); }

void readRedLightTime(json::Value data, DateTimeUtc& time) noexcept {
    if (const json::Value seconds = data["RedLightUTC"]; seconds.present())
        time = MakeDateTimeUtc(seconds.u32());
    time.millisecond = data["RedLightUTCMS"];
}

} // namespace devcodec
