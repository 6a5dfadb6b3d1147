#include "protocol/convert/boat.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/words.h"

#include <iterator>

namespace devcodec {

void ParseBoatObject(json::Value item, BoatObjectInfo& r) noexcept {
    r.nObjectID = item["ObjectID"];
    r.emAction = TextToEnum(item["Action"], ObjectActionNames);
    ParseIntArray4(item["BoundingBox"], r.stuBoundingBox);
    ParseIntArray4(item["OriginalBoundingBox"], r.stuOriginalBoundingBox);

    const json::Value boat = item["Boat"], type = boat["BoatType"];
    r.nDistance = boat["Distance"];
    r.nHeight = boat["Height"];
    r.nWidth = boat["Width"];
    r.nSpeed = boat["Speed"];
    r.emDirection = GetJsonIntInRange(boat["Direction"], 0, 2, 0);
    boat["BoatCode"].text(r.szBoatCode);
    r.nBoatType = type.present() ? type : item["BoatType"];
    r.emBoatCargoType = GetJsonIntInRange(boat["BoatCargoType"], 1, 3, 0);
    r.bBoatPlateFlag = boat["BoatPlateFlag"].flag();
    r.nWarehouseClosed = boat["WarehouseClosed"];
    r.nHangFlag = boat["HangFlag"];
    r.nCarryJacket = boat["CarryJacket"];
}

void ParseAisFuseObject(json::Value item, AisFuseObjectInfo& r) noexcept {
    const json::Value ais = item["AISFuseObject"], images = item["Boat"]["BoatImage"];
    r.nID = ais["ID"];
    r.nConfidence = ais["Confidence"];
    r.dbLongitude = ais["Longitude"];
    r.dbLatitude = ais["Latitude"];
    r.dbHeadingAngle = ais["HeadingAngle"];
    ExactPointUnsigned(ais["ObjectPosition"], r.stuObjectPosition);
    r.nShipType = r.nAisShipType = ais["ShipType"];
    r.nLength = ais["Length"];
    r.nBreadth = ais["Breadth"];
    r.nStaticDraft = ais["StaticDraft"];
    r.nShipCargoType = ais["ShipCargoType"];
    r.nSpeed = ais["Speed"];
    r.nNavigationalStatus = ais["NavigationalStatus"];
    r.dbCourseOverGround = ais["CourseOverGround"];
    ais["BoatCodeEnglish"].text(r.szBoatCodeEnglish);
    ais["Destination"].text(r.szDestination);
    ais["Wail"].text(r.szWail);
    ais["EstimatedTimeArrival"].text(r.szEstimatedTimeArrival);
    r.nStatus = ais["Status"];
    r.nIMONumber = ais["IMONumber"];
    if (images.isArray()) r.nBoatImageNum = images.size(std::size(r.nBoatImageIndexInData));
    for (int i = 0; i < r.nBoatImageNum; ++i) { // devices say -1 for a picture that didn't come along
        const json::Value index = images[i]["IndexInData"];
        r.nBoatImageIndexInData[i] = index.present() ? index.i32() : -1;
    }
}

} // namespace devcodec
