// Objects that cross a line or are in a region which a radar watches together with its camera.

#include "protocol/event/blocks.h"

#include <devcodec/event/radar.h>

namespace devcodec {

namespace {

constexpr std::string_view objectNames[] = {"", "Human", "Vehicle"};
constexpr std::string_view alarmNames[] = {"", "Alarm", "Warning"};

void readPoint(json::Value point, RadarTrajectoryPoint& r) noexcept {
    r.nX = point["X"];
    r.nY = point["Y"];
}

void readPointEx(json::Value point, RadarTrajectoryExInfo& r) noexcept {
    r.fLongitude = point["Longitude"];
    r.fLatitude = point["Latitude"];
    r.fDistance = point["Distance"];
    r.fSpeed = point["Speed"];
}

bool tellsMoreThanPlaces(json::Value track) noexcept {
    for (const json::Value point : track)
        for (const char* name : {"Longitude", "Latitude", "Distance", "Speed"})
            if (point[name].present()) return true;
    return false;
}

void readRadarObject(json::Value object, Heap& heap, RadarObjectInfo& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emObjectType = TextToEnum(object["ObjectType"], objectNames);
    r.nTypeInt = object["TypeInt"];
    r.nPositionX = object["PositionX"];
    r.nPositionY = object["PositionY"];
    r.nRectX = object["RectX"];
    r.nRectY = object["RectY"];
    r.nRectWidth = object["RectWidth"];
    r.nRectHeight = object["RectHeight"];
    r.fAzimuth = object["Azimuth"];
    r.fPitchAngle = object["PitchAngle"];
    r.nDistance = object["Distance"];
    r.fDistance = object["Distance"];
    r.fLongitude = object["Longitude"];
    r.fLatitude = object["Latitude"];
    r.fSpeed = object["Speed"];
    r.nImageWidth = object["ImageWidth"];
    r.nImageHeight = object["ImageHeight"];
    object["FilePath"].text(r.szFilePath);
    r.nOffset = object["Offset"];
    r.nLength = object["Length"];
    object["Area"].text(r.szArea);
    r.nAlarmID = numberOr(object["AlarmID"], -1);

    const json::Value track = object["Trajectory"];
    r.pstuTrajectory = makeList<readPoint>(track, heap, r.nTrajectoryNum);
    int made = 0;
    if (tellsMoreThanPlaces(track))
        r.pstuTrajectoryExInfo = makeList<readPointEx>(track, heap, made, r.nTrajectoryNum);
}

template <class Event>
void readRadar(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    e.nObjectNum = readList<readRadarObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.nSceneImageExNum =
        readList<ParseImageInfoWithSnapTime>(data["SceneImageEx"], ctx.heap, e.stuSceneImageEx);
    e.emAlarmType = TextToEnum(data["AlarmType"], alarmNames);
    data["AlarmLevel"].text(e.szAlarmLevel);
    e.nAlarmChannel = data["AlarmChannel"];
}

void readCard(json::Value card, RadarRFIDCard& r) noexcept { card["CardId"].text(r.szCardId); }

void fillRegion(EventContext& ctx, json::Value data, DEV_EVENT_RADAR_REGION_DETECTION_INFO& e) {
    readRadar(ctx, data, e);
    e.nRFIDCardNum = readList<readCard>(data["RFIDCardInfo"], ctx.heap, e.stuRFIDCards);
    e.nTrackID = data["TrackID"];
    e.nObjectType = data["ObjectType"];
    e.nAlarmFlag = data["AlarmFlag"];
    e.nLongitude = data["Longitude"];
    e.nLatitude = data["Latitude"];
    e.nUpDownGoing = data["UpDownGoing"];
    e.nDistance = data["Distance"];
    e.nAngle = data["Angle"];
    data["TargetUUID"].text(e.szTargetUUID);
    e.nLinkAlarmID = data["LinkAlarmID"];
}

const EventRow rows[] = {
    event<readRadar<DEV_EVENT_RADAR_LINE_DETECTION_INFO>>("RadarLineDetection"),
    event<fillRegion>("RadarRegionDetection"),
};

} // namespace

extern const EventFamily radar = {rows};

} // namespace devcodec
