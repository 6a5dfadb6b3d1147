#include "protocol/convert/gps_status.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/time.h"

#include <algorithm>
#include <iterator>

namespace devcodec {

namespace {

constexpr std::string_view sourceNames[] = {"GPS", "InertialNavigation"};

// In order of the points.
constexpr struct {
    std::int32_t point;
    std::int32_t alarm;
} alarmPoints[] = {
    {1, 0x2101},   {2, 0x2102},   {3, 0x2103},   {4, 0x2104},   {5, 0x2105},   {6, 0x2106},   {7, 0x2107},
    {10, 0x210A},  {11, 0x210B},  {12, 0x210C},  {13, 0x210F},  {14, 0x2110},  {15, 0x2111},  {16, 0x2112},
    {17, 0x2114},  {18, 0x2116},  {19, 0x2118},  {20, 0x2117},  {22, 0x2122},  {23, 0x2123},  {25, 0x2119},
    {26, 0x211A},  {27, 0x211B},  {28, 0x211C},  {30, 0x211E},  {32, 0x211F},  {33, 0x2120},  {34, 0x2121},
    {35, 0x2124},  {36, 0x2125},  {156, 0x210E}, {161, 0x2113}, {162, 0x2115}, {164, 0x211D}, {165, 0x2126},
    {166, 0x2127}, {167, 0x2128}, {168, 0x212A}, {169, 0x212B}, {170, 0x2129}, {194, 0x2185}, {202, 0x2187},
};

constexpr ArrayReader<std::int32_t, 6, Misfit::keeps, Longer::fits> readTime;

} // namespace

std::int32_t MapGpsAlarmPoint(std::int32_t point) noexcept {
    const auto* row = std::ranges::lower_bound(alarmPoints, point, {}, [](const auto& r) { return r.point; });
    return row != std::end(alarmPoints) && row->point == point ? row->alarm : -1;
}

void ParseGpsStatus(json::Value gps, NET_GPS_STATUS_INFO& r) noexcept {
    readTime(gps["Time"], r.stuTime);
    r.dbLongitude = ParseDmsCoordinateReal(gps["Longitude"]);
    r.dbLatitude = ParseDmsCoordinateReal(gps["Latitude"]);
    r.dbAltitude = gps["Altitude"];
    r.dbBearing = gps["Bearing"];
    r.dbSpeed = gps["Speed"];
    r.wSatelliteCount = gps["SatelliteCount"].i32();
    r.emAntennasStatus = GetJsonIntInRange(gps["AntennasStatus"], 0, 1, 2);
    r.emPositioningResult = GetJsonIntInRange(gps["PositioningResult"], 0, 1, 2);
    r.nWorkStatus = gps["WorkStatus"];
    const json::Value alarms = gps["AlarmPoints"];
    r.nAlarmCount = alarms.size(std::size(r.nAlarmCodes));
    for (int i = 0; i < r.nAlarmCount; ++i) r.nAlarmCodes[i] = MapGpsAlarmPoint(alarms[i]);
    r.bySNR = gps["SNR"].i32();
    r.emSource = TextToEnum(gps["Source"], sourceNames);
    r.nSignalStrength = gps["SignalStrength"];
    r.fHDOP = gps["HDOP"];
    r.fPDOP = gps["PDOP"];
    r.nMileage = gps["Mileage"];
}

void ParseVehicleGpsAlarm(json::Value alarm, VehicleGpsAlarmInfo& r) noexcept {
    r.nAlarmID = alarm["AlarmID"];
    r.nSpeed = alarm["Speed"];
    r.nAltitude = alarm["Altitude"];
    r.nLatitude = alarm["Latitude"];
    r.nLongitude = alarm["Longtitude"]; // spelled so
    r.stuTime = MakeDateTime(alarm["Time"].u32());
    r.nVehicleStatus = alarm["VehicleStatus"];
    r.nMediaNum = alarm["MediaNum"];
    const json::Value media = alarm["MediaInfo"];
    r.nMediaInfoNum = media.isArray() ? media.size(std::size(r.stuMediaInfo)) : 0;
    for (int i = 0; i < r.nMediaInfoNum; ++i) {
        const json::Value type = media[i]["MediaType"];
        r.stuMediaInfo[i].nMediaType = type.present() ? type.u32() + 1 : 0;
        r.stuMediaInfo[i].nMediaID = media[i]["MediaID"];
    }
    r.nAlarmSequence = alarm["AlarmSequence"];
}

} // namespace devcodec
