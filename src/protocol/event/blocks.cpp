#include "protocol/event/blocks.h"

namespace devcodec {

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

} // namespace devcodec
