// What a road camera sees. The same members stand in several records, whose fields have the same names.
#pragma once

#include "config/calibration.h"
#include "config/fields.h"
#include "config/light_color.h"
#include "protocol/convert/traffic_flow.h"

#include <devcodec/config/traffic_scene.h>

namespace devcodec::config {

inline constexpr std::string_view lineTypeNames[] = {"", "WhiteSolid", "WhiteDotted", "Yellow"};
inline constexpr std::string_view drivingDirectionNames[] = {"Approach", "Leave"};
inline constexpr std::string_view lightDirectionNames[] = {"", "Horizontal", "Vertical"};
inline constexpr std::string_view judgmentNames[] = {"", "Lane", "Direction", "Both"};
inline constexpr std::string_view reportModeNames[] = {"", "all", "plate"};
inline constexpr std::string_view trafficRuleNames[] = {"OldTrafficRule", "NewTrafficRule"};

// ["Approach", "north", "south"]
inline constexpr auto drivingDirection = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        const json::Value sent = io.json["DrivingDirection"];
        r.DrivingDirection = static_cast<std::int32_t>(TextToEnum(sent[0], drivingDirectionNames));
        for (int i = 0; i < 2; ++i) sent[i + 1].text(r.DrivingNames[i]);
    } else {
        const json::Builder to = io.json["DrivingDirection"];
        if (r.DrivingDirection == 0 || r.DrivingDirection == 1)
            to[0] = drivingDirectionNames[r.DrivingDirection];
        for (int i = 0; i < 2; ++i) to[i + 1].text(r.DrivingNames[i]);
    }
};

inline constexpr auto laneOfAnyRoad = []<class Io>(Io& io, auto& r) {
    io.num("Number", r.Number);
    drivingDirection(io, r);
    if constexpr (Io::reading)
        r.HasDirectionList = !io.json["Direction"].isNull() && io.json["Direction"].isArray();
    if (r.HasDirectionList)
        io.texts("Direction", r.Directions, r.DirectionCount);
    else
        io.num("Direction", r.Direction);
    io.points("LeftLine", r.LeftLine, r.LeftLineCount, Empty::left);
    io.word("LeftLineType", r.LeftLineType, lineTypeNames, {.empty = Empty::left});
    io.points("RightLine", r.RightLine, r.RightLineCount, Empty::left);
    io.word("RightLineType", r.RightLineType, lineTypeNames, {.empty = Empty::left});
    io.points("StopLine", r.StopLine, r.StopLineCount, Empty::left);
    io.num("TrafficLightNumber", r.TrafficLightNumber);
    io.points({"DetectLine", r.HasDetectLine}, r.DetectLine, r.DetectLineCount);
    io.points({"PreLine", r.HasPreLine}, r.PreLine, r.PreLineCount);
    io.points({"PostLine", r.HasPostLine}, r.PostLine, r.PostLineCount);
    io.word("Rank", r.Rank, RoadRankNames);
};

inline constexpr auto trafficLane = [](auto& io, auto& r) {
    io.num("RoadwayNumber", r.RoadwayNumber);
    laneOfAnyRoad(io, r);
};

inline constexpr auto lightAttribute = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("YellowTime", r.YellowTime);
    io.texts("Types", r.Types, r.TypeCount);
    io.texts("Direction", r.Directions, r.DirectionCount);
    if constexpr (requires { r.DetectorPort; }) {
        io.num("DetectorPort", r.DetectorPort);
        io.num("GroupType", r.GroupType);
    }
};
inline constexpr auto lightGroup = [](auto& io, auto& r) {
    io.num("Number", r.Number);
    io.as("Area", r.Area, fourNumbers);
    io.word("Direction", r.Direction, lightDirectionNames, {.empty = Empty::left});
    io.flag("ExternalDetection", r.ExternalDetection);
    io.flag("SwingDetection", r.SwingDetection);
    io.list("LightAttribute", r.Attributes, r.AttributeCount, lightAttribute);
    if constexpr (requires { r.PassType; }) io.text("PassType", r.PassType);
};

inline constexpr auto parkingSpace = [](auto& io, auto& r) {
    io.num("Number", r.Number);
    io.points("Area", r.Area, r.AreaCount);
    io.list("ShieldArea", r.ShieldAreas, r.ShieldAreaCount,
            [](auto& points, auto& shield) { points.points(self, shield.Points, shield.PointCount); });
    io.text("CustomParkNo", r.CustomParkNo);
};

// "PlateHints" and "Lanes", which scenes of several types hold once more.
inline constexpr auto trafficLanes = [](auto& io, auto& r, const auto& lane) {
    io.text("Type", r.TrafficType);
    io.texts("PlateHints", r.PlateHints, r.PlateHintCount);
    io.list("Lanes", r.Lanes, r.LaneCount, lane);
};

inline constexpr auto trafficSettings = []<class Io>(Io& io, auto& r) {
    io.flag("YellowPlateLetter", r.YellowPlateLetter);
    io.flag("HangingWordPlate", r.HangingWordPlate);
    io.flag("NonStdPolicePlate", r.NonStdPolicePlate);
    io.word("Judgment", r.Judgment, judgmentNames);
    io.word("ReportMode", r.ReportMode, reportModeNames);
    io.num("PlateMatch", r.PlateMatch);
    io.points("LeftDivisionLine", r.LeftDivisionLine, r.LeftDivisionLineCount);
    io.points("RightDivisionLine", r.RightDivisionLine, r.RightDivisionLineCount);
    if constexpr (Io::reading) r.AdjustLightColor = {}; // whose levels may not be sent
    io.object("AdjustLightColor", r.AdjustLightColor, adjustLightColor);
    io.list("ParkingSpace", r.ParkingSpaces, r.ParkingSpaceCount, parkingSpace);
};

inline constexpr auto trafficScene = [](auto& io, auto& r) {
    io.num("CameraHeight", r.CameraHeight);
    io.num("CameraDistance", r.CameraDistance);
    io.word({"CompatibleModeOfTrafficRule", r.HasCompatibleMode}, r.CompatibleMode, trafficRuleNames,
            {.unknown = -1, .empty = Empty::left});
    io.as("NearDetectPoint", r.NearDetectPoint, place);
    io.as("FarDetectPoint", r.FarDetectPoint, place);
    io.num("NearDistance", r.NearDistance);
    io.num("FarDistance", r.FarDistance);
    trafficLanes(io, r, trafficLane);
    io.list("LightGroups", r.LightGroups, r.LightGroupCount, lightGroup);
    trafficSettings(io, r.Settings);
};

} // namespace devcodec::config
