// The scene that an analyse channel watches, its details by type, and the scenes that it switches to.

#include "config/analyse_global.h"

#include "config/configuration.h"
#include "config/fields.h"
#include "config/traffic_scene.h"
#include "protocol/convert/face_beautification.h"
#include "protocol/convert/rule_words.h"
#include "utils/base64.h"
#include "utils/log.h"

#include <algorithm>
#include <vector>

namespace devcodec::config {

namespace {

// Which details a scene has. Types that aren't listed have those of a vehicle's place.
enum class Details { vehicle, traffic, faceRecognition, faceDetection, patrol, normal, crowd, temperature };
// Rows that share a Details value read and write the same members, so a new type with known
// details needs only a row here. Names are compared exactly, letter case included.
struct {
    std::string_view type;
    Details details;
    bool inScenes = true; // also in the scenes that a channel switches to
} constexpr detailsOfTypes[] = {
    {"Traffic", Details::traffic},
    {"Highway", Details::traffic},
    {"City", Details::traffic},
    {"ParkingSpace", Details::traffic},
    {"ElecPolice", Details::traffic},
    {"FaceRecognition", Details::faceRecognition},
    {"FaceDetection", Details::faceDetection},
    {"TrafficPatrol", Details::patrol},
    {"Normal", Details::normal},
    {"NumberStat", Details::normal},
    {"OperateMonitor", Details::normal, false},
    {"FaceAnalysis", Details::normal, false},
    {"HeatMap", Details::normal, false},
    {"CrowdPosture", Details::crowd},
    {"CrowdDistriMap", Details::crowd},
    {"AnatomyTempDetect", Details::temperature},
};
// With ofScene, rows whose inScenes is false are passed over. "HeatMap" is thus normal for the
// channel's own scene but ends at vehicle for a scene that it switches to, where sceneDetails does
// nothing. An empty type matches no row and is a vehicle's place too.
Details detailsOf(std::string_view type, bool ofScene = false) noexcept {
    for (const auto& row : detailsOfTypes)
        if (row.type == type && (row.inScenes || !ofScene)) return row.details;
    return Details::vehicle;
}

constexpr std::string_view detectTypeNames[] = {"", "SmallFace", "LargeFace", "Both"};
// Serves both directions, as the other member lists here do: io is a Reader or a Writer, and r is
// the matching record. The channel's scene passes a Detail inside its face record, a switched
// scene its Face.
constexpr auto faceScene = [](auto& io, auto& r) {
    io.num("CameraHeight", r.CameraHeight);
    io.num("CameraDistance", r.CameraDistance);
    io.points("MainDirection", r.MainDirection, r.DirectionCount, Empty::left);
    io.num("FaceAngleDown", r.FaceAngleDown);
    io.num("FaceAngleUp", r.FaceAngleUp);
    io.num("FaceAngleLeft", r.FaceAngleLeft);
    io.num("FaceAngleRight", r.FaceAngleRight);
    io.word("DetectType", r.DetectType, detectTypeNames, {.anyCase = true, .empty = Empty::left});
};

// [[x, y], [x, y]]
constexpr Both landline{[](json::Value ends, std::int32_t (&line)[4]) {
                            // i / 2 picks the point and i % 2 its coordinate, so [[10, 20], [30,
                            // 40]] becomes {10, 20, 30, 40}. Unless there are exactly two ends,
                            // the line stays as it was. An end without exactly two numbers leaves
                            // just its own half alone.
                            for (int i = 0; i < 4 && ends.isArray() && ends.size() == 2; ++i)
                                if (ends[i / 2].size() == 2) line[i] = ends[i / 2][i % 2];
                        },
                        [](json::Builder to, const std::int32_t (&line)[4]) {
                            // The same split backwards: line[2] is the x of the second point and
                            // goes to [1][0]. All four numbers are written, even when they are
                            // zero.
                            for (int i = 0; i < 4; ++i) to[i / 2][i % 2] = line[i];
                        }};
constexpr auto normalScene = [](auto& io, auto& r) {
    io.num("CameraHeight", r.CameraHeight);
    io.num("CameraDistance", r.CameraDistance);
    io.num("CameraAngle", r.CameraAngle);
    io.as("Landline", r.Landline, landline);
};

constexpr std::string_view faceDetectTypeNames[] = {"", "Visual", "Thermal", "SwitchByTime"};
// On is the integer 1 and nothing else: a 2 from the device is stored as 0, and a field that holds
// 2 is written as 0. The written value is a number, not a boolean.
constexpr Both exactlyOne{
    [](json::Value value, std::uint32_t& field) { field = value.isInteger() && value.i64() == 1; },
    [](json::Builder to, const std::uint32_t& field) { to = std::int32_t{field == 1}; }};
// The device keeps the angles and switches in a group "Visual", while the record holds them flat
// beside FaceDetectType and Section.
constexpr auto temperatureScene = [](auto& io, auto& r) {
    io.word("FaceDetectType", r.FaceDetectType, faceDetectTypeNames);
    io.as("TimeSection", r.Section, timeSection);
    io.inside("Visual", [&](auto& visual) {
        visual.num("FaceAngleUp", r.FaceAngleUp);
        visual.num("FaceAngleRight", r.FaceAngleRight);
        visual.num("FaceRollRight", r.FaceRollRight);
        visual.as("TempOptimization", r.TempOptimization, exactlyOne);
        visual.as("EyesWidthDetection", r.EyesWidthDetection, exactlyOne);
    });
};

// Valid tells whether the device sent the three measures that belong together. CenterPoint isn't
// needed for it.
constexpr auto vehicleScene = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        r.Valid = io.json["VehicleWidth"].present() && io.json["CamHeight"].present() &&
                  io.json["CamToCarhead"].present();
    // Only writing stops here. A reading goes on with an incomplete set, so single measures may be
    // filled although Valid is 0.
    if (!Io::reading && !r.Valid) return;
    io.num("VehicleWidth", r.VehicleWidth);
    io.num("CamHeight", r.CamHeight);
    io.num("CamToCarhead", r.CamToCarhead);
    io.as("CenterPoint", r.CenterPoint, place);
};

// One more than the device's number; 0 stands for none, which devices may send as -1, and isn't written.
constexpr Both numberOrNone{[](json::Value value, std::uint32_t& field) {
                                // The cast comes before the addition so that the sum wraps instead
                                // of overflowing: -1 turns into 4294967295 and then 0, the same as
                                // null, while 2 turns into 3.
                                field = value.isNull() ? 0 : static_cast<std::uint32_t>(value.i32()) + 1;
                            },
                            oneMore.packet};
// Reading parses straight into the field, so that a null ends as 0. Writing uses the field as its
// own condition as well, which keeps a 0 out of the text.
constexpr auto spaceType = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        numberOrNone.parse(io.json["SpaceType"], r.SpaceType);
    else
        io.as({"SpaceType", r.SpaceType}, r.SpaceType, numberOrNone);
};
// Areas carry a count and an outline, single spaces a number and a pair of coordinates. Both kinds
// end with the same optional SpaceType, hence the shared helper.
constexpr auto parkingStatistics = []<class Io>(Io& io, auto& r) {
    io.text("StatisticsMode", r.StatisticsMode);
    io.list(
        "AreaMode", r.AreaModes, r.AreaModeCount,
        [](auto& mode, auto& counted) {
            mode.text("Name", counted.Name);
            mode.points("Area", counted.Area, counted.AreaCount, Empty::left);
            mode.num("Count", counted.Count);
            spaceType(mode, counted);
        },
        Empty::written);
    io.list(
        "SpaceMode", r.SpaceModes, r.SpaceModeCount,
        [](auto& mode, auto& space) {
            mode.text("ParkNo", space.ParkNo);
            mode.as("Coordinate", space.Coordinate, intArray2);
            spaceType(mode, space);
        },
        Empty::written);
    io.num("ConfidenceFilter", r.ConfidenceFilter);
};

// The details of one type. A channel's scene keeps those of each type in fields of their own.
constexpr auto globalDetails = []<class Io>(Io& io, std::string_view type, auto& r) {
    // Runs once for the scene's main type and once for each entry of its type list, with the same
    // record. Types with equal details, such as "Traffic" and "City", therefore read the same
    // members into the same fields again, which changes nothing.
    const Details details = detailsOf(type);
    // Valid records that a type of this kind was among those read. Writing goes by the type alone
    // and doesn't look at Valid.
    const auto face = [&](auto& scene) {
        if constexpr (Io::reading) scene.Valid = 1;
        faceScene(io, scene.Detail);
    };
    // Reading takes the vehicle's measures only for a type with vehicle details. Writing tries
    // them for every type, and vehicleScene itself leaves them out unless Valid is set, so a
    // "Normal" scene with valid geometry is written with both.
    if (!Io::reading || details == Details::vehicle) vehicleScene(io, r.VehicleGeometry);
    switch (details) {
    // The geometry was handled above, so only the message remains, and only when writing.
    case Details::vehicle:
        if constexpr (!Io::reading) log::info()("A scene of this type has no settings of its own");
        break;
    case Details::traffic:
        trafficScene(io, r);
        io.flag("ParkingSpaceChangeEnable", r.ParkingSpaceChangeEnable);
        io.object("ParkingStatistics", r.ParkingStatistics, parkingStatistics);
        break;
    case Details::faceRecognition: face(r.FaceRecognition); break;
    case Details::faceDetection: face(r.FaceDetection); break;
    case Details::patrol: io.texts("PlateHints", r.PlateHints, r.PlateHintCount); break;
    case Details::normal: normalScene(io, r); break;
    case Details::crowd: io.num("CameraHeight", r.CameraHeight); break;
    case Details::temperature: temperatureScene(io, r.AnatomyTemp); break;
    }
};
// The others keep only their own type's.
constexpr auto sceneDetails = [](auto& io, std::string_view type, auto& r) {
    // Unlike in globalDetails, both face types share one Face record, and the vehicle's geometry
    // has no place here. Only the scene's main type is passed in, never those of its type list.
    switch (detailsOf(type, true)) {
    case Details::vehicle: break;
    case Details::traffic: trafficScene(io, r.Traffic); break;
    case Details::faceRecognition:
    case Details::faceDetection: faceScene(io, r.Face); break;
    case Details::patrol: io.texts("PlateHints", r.Patrol.PlateHints, r.Patrol.PlateHintCount); break;
    case Details::normal: normalScene(io, r.Normal); break;
    case Details::crowd: io.num("CameraHeight", r.Crowd.CameraHeight); break;
    case Details::temperature: temperatureScene(io, r.AnatomyTemp); break;
    }
};

// Points may be empty while Enable is set, so the two are separate facts about a region.
constexpr auto detectRegion = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.points("DetectRegion", r.Points, r.PointCount, Empty::written);
};
constexpr auto regions = [](auto& io, auto& r) {
    // Points of an earlier reading may stand behind the count.
    const auto isEmpty = [](const auto& region) { return !region.Enable && region.PointCount <= 0; };
    // The array and its capacity come from the caller, who must set both before a reading. A
    // region is empty only when it is off and also has no points; one that is merely switched off
    // still has something to say.
    listInRoom(io, "DetectRegions", callers(r.Regions, r.RegionCapacity), r.RegionCount, detectRegion,
               isEmpty);
};

// A scene can have several types. The long names came later; each list holds as many as it can.
constexpr auto typeList = []<class Io>(Io& io, auto& r) {
    // Reading fills both lists from the same member and sets the flag by its presence alone.
    // Writing takes one list by that flag, so a caller who fills only ShortTypes must leave
    // UsesLongTypes at 0.
    if constexpr (Io::reading) r.UsesLongTypes = io.json["TypeList"].present();
    if (Io::reading || !r.UsesLongTypes) io.texts("TypeList", r.ShortTypes, r.ShortTypeCount, Empty::written);
    if (Io::reading || r.UsesLongTypes) io.texts("TypeList", r.LongTypes, r.LongTypeCount, Empty::written);
};
// Visits the entries of the list that UsesLongTypes selects, without the main type. When reading,
// typeList has to run first, since it sets both the flag and the counts.
template <class Record, class Visit>
void eachType(const Record& r, const Visit& visit) {
    // The counts may come from a caller's record, so itemsIn keeps the loops within the arrays.
    if (r.UsesLongTypes)
        for (std::size_t i = 0; i < itemsIn(r.LongTypeCount, std::size(r.LongTypes)); ++i)
            visit(text::field(r.LongTypes[i]));
    else
        for (std::size_t i = 0; i < itemsIn(r.ShortTypeCount, std::size(r.ShortTypes)); ++i)
            visit(text::field(r.ShortTypes[i]));
}

// The roadways of a traffic scene's lanes stand in its own details, those of others nowhere else.
constexpr auto lanesOfAllTypes = []<class Io>(Io& io, auto& r) {
    // A scene that isn't traffic has no lanes in its own details, so the roadway is read and
    // written together with the lane. As its own condition, a RoadwayNumber of 0 isn't written.
    if (detailsOf(text::field(r.Type), true) != Details::traffic)
        return trafficLanes(io, r.LaneDetail, [](auto& lane, auto& of) {
            lane.num({"RoadwayNumber", of.RoadwayNumber}, of.RoadwayNumber);
            laneOfAnyRoad(lane, of);
        });
    // The lanes go first without their roadways, which the loop then adds to the same entries from
    // the scene's own details.
    trafficLanes(io, r.LaneDetail, laneOfAnyRoad);
    if constexpr (!Io::reading) {
        const auto& own = r.Detail.Traffic;
        // The smaller of both counts holds: with 5 lanes in the own details and 3 in LaneDetail,
        // three roadways are added. A fourth would create an entry in "Lanes" that has nothing but
        // a number.
        for (std::size_t i = 0;
             i < itemsIn(own.LaneCount, itemsIn(r.LaneDetail.LaneCount, std::size(own.Lanes))); ++i)
            io.json["Lanes"][i]["RoadwayNumber"] = own.Lanes[i].RoadwayNumber;
    }
};

constexpr std::string_view depthNames[] = {"", "Normal", "Far", "Middle", "Near"};
// Type and the type list must come before "Detail": when reading, they decide which members are
// looked for and which fields receive them.
constexpr auto switchedScene = [](auto& io, auto& r) {
    io.text("Type", r.Type);
    io.word("Depth", r.Depth, depthNames);
    io.num("PtzPresetId", r.PtzPresetId);
    typeList(io, r);
    io.inside("Detail", [&](auto& detail) {
        sceneDetails(detail, text::field(r.Type), r.Detail);
        // One entry in the list is enough. With an empty list, LaneDetail takes no part and the
        // lanes are those of sceneDetails alone.
        bool several = false;
        eachType(r, [&](std::string_view) { several = true; });
        if (several) lanesOfAllTypes(detail, r);
        regions(detail, r);
    });
};

constexpr std::string_view switchModeNames[] = {"", "ByColor", "ByBrightness", "ByPos"};
// A span is an array of two texts, start and end. Both fields are zeroed before parsing, so no
// time of an earlier reading can remain where the parser stores nothing.
constexpr auto span = []<class Io>(Io& io, const char* key, auto& start, auto& end) {
    io.inside(key, [&](auto& times) {
        if constexpr (Io::reading) {
            std::ranges::fill(start, 0);
            std::ranges::fill(end, 0);
            ParseTimeOfDayText(times.json[0], start);
            ParseTimeOfDayText(times.json[1], end);
        } else {
            PacketTimeOfDayText(times.json[0], start);
            PacketTimeOfDayText(times.json[1], end);
        }
    });
};
// Fits the global record as well as a single period, because both name these fields alike.
constexpr auto switchPeriod = [](auto& io, auto& r) {
    span(io, "Day", r.DayStart, r.DayEnd);
    span(io, "Night", r.NightStart, r.NightEnd);
    io.word("SwitchMode", r.SwitchMode, switchModeNames, {.anyCase = true, .empty = Empty::left});
    io.num("Longitude", r.Longitude);
    io.num("Latitude", r.Latitude);
};

// Members "Scene1", "Scene2", ... up to the first that is missing. One that is null keeps its number.
constexpr auto numbered = []<class Io>(Io& io, const std::string& name, auto records, auto& count,
                                       const auto& members) {
    if constexpr (Io::reading) {
        // isNull() can't tell a missing member from one that is sent as null, so the names of the
        // null ones are gathered first.
        std::vector<std::string_view> nulls; // in order
        io.json.members([&](std::string_view member, json::Value value) {
            if (value.isNull()) nulls.push_back(member);
        });
        std::size_t taken = 0;
        // Given Scene1, a null Scene2 and Scene4, the loop takes two records and stops at the
        // missing Scene3; Scene4 isn't read. It also ends when the records run out, and further
        // groups are then not counted.
        for (; taken < records.size(); ++taken) {
            const std::string member = name + std::to_string(taken + 1);
            Reader group(io.json[member], Missing::cleared);
            // The search relies on members() giving the names in text order, where "Scene10"
            // stands before "Scene2". A null group passes this test and its record is still run
            // through members, so it is settled like the others.
            if (group.json.isNull() && !std::ranges::binary_search(nulls, std::string_view(member))) break;
            members(group, records[taken]);
        }
        count = static_cast<std::remove_reference_t<decltype(count)>>(taken);
    } else {
        // Numbers in the text start at 1, so records[0] becomes "Scene1". The count is held to the
        // room that the records have.
        for (std::size_t i = 0; i < itemsIn(count, records.size()); ++i) {
            Writer group(io.json[name + std::to_string(i + 1)]);
            members(group, records[i]);
        }
    }
};
// A group without areas is written as the text "null", which keeps its number.
constexpr auto calibrateGroup = []<class Io>(Io& io, auto& r) {
    // Has to come before the check, since the text then replaces whatever was written for the
    // group. When read back, a text isn't null, so numbered doesn't stop at it.
    calibrateAreas(io, r);
    if constexpr (!Io::reading)
        if (r.Count <= 0) io.json = "null";
};

// A null entry is answered with false before any field is touched. Writing has no such case and
// returns true.
constexpr auto staff = []<class Io>(Io& io, auto& r) -> bool {
    if constexpr (Io::reading)
        if (io.json.isNull()) return false;
    io.as("Start", r.Start, place);
    io.as("End", r.End, place);
    io.num("Length", r.Length);
    return true;
};

constexpr Both customData{[](json::Value text, VideoAnalyseGlobalInfo& r) {
                              // The length counts decoded bytes, not characters: "AQID" gives the
                              // bytes 1, 2, 3 and a length of 3. Data beyond the array is cut off,
                              // and bytes behind the length keep what they held.
                              const std::string bytes = base64::decode(text.str());
                              r.CustomDataLength =
                                  static_cast<std::int32_t>(std::min(bytes.size(), std::size(r.CustomData)));
                              std::copy_n(bytes.data(), r.CustomDataLength, r.CustomData);
                          },
                          [](json::Builder to, const VideoAnalyseGlobalInfo& r) {
                              const std::string text = base64::encode(
                                  r.CustomData, itemsIn(r.CustomDataLength, std::size(r.CustomData)));
                              to = std::string_view(text);
                          }};

// The numbers of types among the scenes of rules. Where there is one, it is written, not the name.
constexpr auto typeClasses = []<class Io>(Io& io, auto& r) {
    // Runs after the names have been handled. When reading, it needs ShortTypeCount; when writing,
    // it puts its own words over the names that are already there.
    if constexpr (Io::reading) {
        r.SceneClass = TextToEnum(io.json["Type"], AnalyseClassNames);
        io.words("TypeList", r.TypeClasses, r.TypeClassCount, Words(AnalyseClassNames));
        // Takes the count of the short list in place of the one that io.words stored, so both
        // lists report the same number of types.
        r.TypeClassCount = static_cast<std::uint32_t>(r.ShortTypeCount);
    } else {
        // A class without a word gives an empty text, and the name that was written before stays.
        // The same holds for each entry of the list on its own.
        if (const std::string_view type = EnumToText(r.SceneClass, AnalyseClassNames); !type.empty())
            io.json["Type"] = type;
        for (std::size_t i = 0; i < itemsIn(r.TypeClassCount, std::size(r.TypeClasses)); ++i)
            if (const std::string_view type = EnumToText(r.TypeClasses[i], AnalyseClassNames); !type.empty())
                io.json["TypeList"][i] = type;
    }
};

constexpr auto channelScene = []<class Io>(Io& io, auto& r) {
    io.text("Type", r.Type);
    typeList(io, r);
    typeClasses(io, r);
    io.num("PtzPresetId", r.PtzPresetId);
    // These are reset here because later steps set them only in some cases: the geometry for a
    // type with vehicle details, the custom data when it is sent. Values of an earlier reading
    // would otherwise survive.
    if constexpr (Io::reading) {
        r.HasJitter = io.json["Jitter"].present();
        r.HasDejitter = io.json["Dejitter"].present();
        r.VehicleGeometry.Valid = 0;
        r.CustomDataLength = 0;
    }
    io.num("Jitter", r.Jitter);
    io.flag("Dejitter", r.Dejitter);
    io.word("Depth", r.Depth, depthNames);
    // Reading depends on the member being sent, writing on there being bytes, so empty data leaves
    // no member behind.
    if (Io::reading ? io.isSent("CustomData") : r.CustomDataLength > 0) io.as("CustomData", r, customData);
    io.inside("Detail", [&](auto& detail) {
        // The main type goes first, then those of the list, all into the same record. This works
        // only because Type and the list were settled above.
        globalDetails(detail, text::field(r.Type), r);
        eachType(r, [&](std::string_view type) { globalDetails(detail, type, r); });
        regions(detail, r);
    });
    io.list("Staffs", r.Staffs, r.StaffCount, staff);
};

constexpr std::size_t mostGroups = 32;
constexpr auto global = [](auto& io, auto& r) {
    // Limits a caller's array to 32 groups: a capacity of 40 gives 32, one of 10 stays 10. Scenes
    // below is an array of the record itself and isn't limited this way.
    const auto groups = [](auto records) { return records.first(std::min(records.size(), mostGroups)); };
    // The group without a number belongs to the record's own fields; "TimePeriod1" and those that
    // follow go to the caller's Periods. "CalibrateArea" is split in the same way.
    io.inside("TimePeriod", [&](auto& period) { switchPeriod(period, r); });
    numbered(io, "TimePeriod", groups(callers(r.Periods, r.PeriodCapacity)), r.PeriodCount, switchPeriod);
    io.inside("Scene", [&](auto& scene) { channelScene(scene, r); });
    io.object("CalibrateArea", r.CalibrateArea, calibrateAreas);
    numbered(io, "CalibrateArea", groups(callers(r.CalibrateGroups, r.CalibrateGroupCapacity)),
             r.CalibrateGroupCount, calibrateGroup);
    numbered(io, "Scene", std::span(r.Scenes), r.SceneCount, switchedScene);
};

constexpr auto parkingSpaceWithDevices = [](auto& io, auto& r) {
    parkingSpace(io, r);
    io.texts("AssociateDevice", r.AssociateDevices, r.AssociateDeviceCount);
};
// These stand in lanes that are written already.
constexpr auto laneDirections = []<class Io>(Io& io, auto& r) {
    // LaneCount is held to the size of the array, and a lane without a direction gets 0.
    if constexpr (Io::reading) {
        const json::Value lanes = io.json["Lanes"];
        r.LaneCount = lanes.size(std::size(r.Lanes));
        for (int i = 0; i < r.LaneCount; ++i)
            numberOrNone.parse(lanes[i]["RoadwayDirection"], r.Lanes[i].RoadwayDirection);
    } else {
        // Skipping 0 matters here, because merely naming the member could add it to the lane.
        for (std::size_t i = 0; i < itemsIn(r.LaneCount, std::size(r.Lanes)); ++i)
            if (r.Lanes[i].RoadwayDirection)
                numberOrNone.packet(io.json["Lanes"][i]["RoadwayDirection"], r.Lanes[i].RoadwayDirection);
    }
};
// The type is the scene's main one. A "City" that stands only in the type list brings none of the
// traffic members here.
constexpr auto extension = [](auto& io, std::string_view type, auto& r) {
    if (detailsOf(type) == Details::traffic) {
        io.list("ParkingSpace", r.ParkingSpaces, r.ParkingSpaceCount, parkingSpaceWithDevices);
        io.list("LightGroups", r.LightGroups, r.LightGroupCount, lightGroup);
        io.points("PositionMatchLine", r.PositionMatchLine, r.PositionMatchLineCount, Empty::written);
        io.points("PositionDetectRegion", r.PositionDetectRegion, r.PositionDetectRegionCount,
                  Empty::written);
        io.points("StraightDivisionLine", r.StraightDivisionLine, r.StraightDivisionLineCount,
                  Empty::written);
    }
    io.object("FaceBeautification", r.FaceBeautification, faceBeautification);
    io.num("OSDMode", r.OSDMode);
    laneDirections(io, r);
    // Compared by name, since its details are the same as those of "Normal" and other types, which
    // don't have these angles here.
    if (type == "FaceAnalysis") {
        io.num("FaceAngleUp", r.FaceAngleUp);
        io.num("FaceAngleRight", r.FaceAngleRight);
    }
};
// The global part goes first: when reading, it fills the Type that extension chooses by, and when
// writing, it creates the lanes to which laneDirections adds.
constexpr auto extended = [](auto& io, auto& r) {
    global(io, r.Global);
    io.inside("Scene", [&](auto& scene) {
        scene.inside("Detail",
                     [&](auto& detail) { extension(detail, text::field(r.Global.Type), r.Extension); });
    });
};

// Which of the two records the caller has. A buffer of one record is compared exactly, one for several
// channels by what it is a multiple of.
constexpr Codec larger = codec<VideoAnalyseGlobalInfoEx>(extended);
// For one record, only the exact size of the larger selects it, and twice that size doesn't. For
// several, three times its size does as well. A size of 0 or any other keeps the record of the
// row.
Configuration sized(const Configuration& configuration, std::uint32_t size) {
    Configuration chosen = configuration;
    const bool several = configuration.reading.records != Records::one;
    if (size == larger.size || (several && size > 0 && size % larger.size == 0)) chosen.record = larger;
    return chosen;
}
std::int32_t parseGlobal(const Configuration& configuration, const char* text, void* output,
                         std::uint32_t size, std::uint32_t* returned) {
    return parseRecords(sized(configuration, size), text, output, size, returned);
}
// The size of the input record decides, not that of the text buffer.
std::int32_t packGlobal(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                        char* text, std::uint32_t size) {
    return packRecords(sized(configuration, inputSize), input, inputSize, text, size);
}

constexpr Codec smaller = codec<VideoAnalyseGlobalInfo>(global);

// Both rows name the smaller record, which parseGlobal and packGlobal exchange when the size asks
// for it. Records::perItem in the remote row is what lets sized accept multiples.
constexpr Configuration rows[] = {
    {"VideoAnalyseGlobal",
     smaller,
     {.clear = Clear::members, .result = Result::notFalse, .noTable = NoTable::emptyRecord},
     {},
     parseGlobal,
     packGlobal},
    {"RemoteVideoAnalyseGlobal",
     smaller,
     {.clear = Clear::members,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .otherType = NoTable::noRecord},
     {.root = Root::perRecord},
     parseGlobal,
     packGlobal},
};

} // namespace

// Handles the smaller record's content only, nothing of the extension. Pointers and capacities of
// the caller's arrays must be set before the call, as the reading takes them from the record.
void ParseVideoAnalyseGlobal(json::Value element, VideoAnalyseGlobalInfo& record) {
    const Reader io(element, Missing::cleared);
    global(io, record);
}
void PacketVideoAnalyseGlobal(json::Builder element, const VideoAnalyseGlobalInfo& record) {
    const Writer io(element);
    global(io, record);
}
// Reads a single scene without its number; the caller picks the group. Regions and RegionCapacity
// must be set beforehand.
void ParseVideoAnalyseScene(json::Value group, VideoAnalyseSceneInfo& scene) {
    const Reader io(group, Missing::cleared);
    switchedScene(io, scene);
}
void PacketVideoAnalyseScene(json::Builder group, const VideoAnalyseSceneInfo& scene) {
    const Writer io(group);
    switchedScene(io, scene);
}

// A const at namespace scope would be local to its file without extern.
extern const Family analyseGlobalTables = {rows};

} // namespace devcodec::config
