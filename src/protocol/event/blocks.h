// What events are assembled from: the parts of their "Data" that recur, each read in one place.
//
//     readUsual(ctx, data, e);
//     e.nLevel = numberOr(data["Level"], -1);
//     e.nAddrNum = readList(data["Addr"], e.nAddr);
//     e.pstuAnimals = makeList<ParseAnimalObject>(data["Animals"], ctx.heap, e.nAnimalNum);
//
// The blocks that take the whole event find its fields by their names, and pass over those that it hasn't.
// What an event reads itself comes after them and replaces what they read.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/convert/gps_status.h"
#include "protocol/convert/non_motor.h"
#include "protocol/convert/object.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/scene.h"
#include "protocol/convert/time.h"
#include "protocol/convert/traffic_comm.h"
#include "protocol/convert/vehicle.h"
#include "protocol/event/event.h"
#include "utils/names.h"

#include <cstdint>
#include <type_traits>

namespace devcodec {

// Values ---------------------------------------------------------------------------------------------------

// Only true itself; flag() takes other values as well.
inline bool isTrue(json::Value value) noexcept { return value.isBool() && value.flag(); }

// A number that the device sends as an integer; 0 for any other, 2.0 included.
std::int32_t wholeNumber(json::Value value) noexcept;

// The number as the device sends it, read with or without a sign, or another when it sends none.
template <class Number = std::int32_t>
Number numberOr(json::Value value, Number otherwise) noexcept {
    return value.present() ? Number{value} : otherwise;
}

// An enum that begins with "unknown" where the device's own numbers begin with 0.
template <class Number = std::uint32_t>
Number plusOne(json::Value value) noexcept {
    return value.present() ? static_cast<Number>(static_cast<std::uint32_t>(Number{value}) + 1) : 0;
}

// A list of words, in any case, as a bit for each: 1 for the first name, 2 for the second, 4, 8 ...
std::uint32_t readBits(json::Value words, Names names) noexcept;

// A flag for each of the lowest bits.
template <class Flag, std::size_t count>
void readFlags(std::uint32_t bits, Flag (&flags)[count]) noexcept {
    for (std::size_t i = 0; i < count; ++i) flags[i] = bits >> i & 1;
}

// Whether an event tells how things are, or raises an alarm.
inline constexpr std::string_view RealOrAlarmNames[] = {"", "Real", "Alarm"};

// The group of pictures ------------------------------------------------------------------------------------
//
// The frame reads "GroupID", "CountInGroup" and "IndexInGroup" of every event into its stuFileInfo, and they
// hold for the events after it until one names another group.

// For events that end the group when they name none: they have that of the notification, and of their three
// keys those that are missing are 0.
template <class Event>
void endGroup(EventContext& ctx, Event& e) noexcept {
    e.stuFileInfo = ctx.source.stuFileInfo = ownGroup(ctx);
}

// Some events have the three as numbers of their own, and take them only from whole numbers.
template <class Event>
void readOwnGroup(json::Value data, Event& e) noexcept {
    e.nGroupID = wholeNumber(data["GroupID"]);
    e.nCountInGroup = wholeNumber(data["CountInGroup"]);
    e.nIndexInGroup = wholeNumber(data["IndexInGroup"]);
}

// The same for where a vehicle was and its place in a series of snapshots.
template <class Event>
void readWholeLane(json::Value data, Event& e) noexcept {
    e.nLane = wholeNumber(data["Lane"]);
    e.nSequence = wholeNumber(data["Sequence"]);
}

// Records --------------------------------------------------------------------------------------------------
//
// Each takes the converter of one record, with or without a heap: ParseMsgObject, ExactPoint ...

template <auto convert, class Record>
decltype(auto) convertRecord(json::Value value, Heap& heap, Record& record) noexcept {
    if constexpr (std::is_invocable_v<decltype(convert), json::Value, Heap&, Record&>)
        return convert(value, heap, record);
    else
        return convert(value, record);
}

template <class Converter>
struct Converted;
template <class Record>
struct Converted<void (*)(json::Value, Heap&, Record&) noexcept> {
    using type = Record;
};
template <class Record>
struct Converted<void (*)(json::Value, Record&) noexcept> {
    using type = Record;
};

// Stays all zero when the device doesn't send it, where the converter alone would give its defaults.
template <auto convert, class Record>
void readSent(json::Value value, Heap& heap, Record& record) noexcept {
    if (value.present()) convertRecord<convert>(value, heap, record);
}
// Gives a record that the device doesn't send the converter's defaults, where readUsual leaves it all zero.
template <auto convert, class Record>
void readUnsent(json::Value value, Heap& heap, Record& record) noexcept {
    if (value.isNull()) convertRecord<convert>(value, heap, record);
}

// In the event's heap, and a null pointer when the device doesn't send it ...
template <auto convert, class Record = typename Converted<decltype(convert)>::type>
Record* makeSent(json::Value value, Heap& heap) noexcept {
    Record* record = value.present() ? heap.make<Record>() : nullptr;
    if (record) convertRecord<convert>(value, heap, *record);
    return record;
}
// ... or all zero then.
template <auto convert, class Record = typename Converted<decltype(convert)>::type>
Record* makeAlways(json::Value value, Heap& heap) noexcept {
    Record* record = heap.make<Record>();
    if (record) readSent<convert>(value, heap, *record);
    return record;
}

// A list, each item in its own place; gives the number of items that are in the list and fit.
template <auto convert, class Record>
std::uint32_t readList(json::Value list, Heap& heap, std::span<Record> records) noexcept {
    const int count = list.isArray() ? list.size(records.size()) : 0;
    std::memset(records.data(), 0, count * sizeof(Record));
    for (int i = 0; i < count; ++i) convertRecord<convert>(list[i], heap, records[i]);
    return count;
}
template <auto convert, class Record, std::size_t size>
std::uint32_t readList(json::Value list, Heap& heap, Record (&records)[size]) noexcept {
    return readList<convert>(list, heap, std::span<Record>(records));
}

// The same for items that are no records: numbers and texts as the field has them, words, and numbers within
// limits.
//
//     e.nAddrNum = readList(data["Addr"], e.nAddr);
//     e.nDirectionNum = readList(data["Direction"], e.emDirection, directionNames);
//     e.nStateNum = readList<inRange<0, 2, -1>>(data["State"], e.emState);
struct AsItIs {
    template <json::Number Number>
    void operator()(json::Value value, Number& number) const noexcept {
        number = value;
    }
    template <std::size_t size>
    void operator()(json::Value value, char (&text)[size]) const noexcept {
        value.text(text);
    }
};
template <std::int32_t min, std::int32_t max, std::int32_t otherwise>
inline constexpr auto inRange =
    [](json::Value value, auto& number) noexcept { number = GetJsonIntInRange(value, min, max, otherwise); };
template <auto convert = AsItIs{}, class Item, std::size_t size>
std::uint32_t readList(json::Value list, Item (&items)[size]) noexcept {
    const int count = list.isArray() ? list.size(size) : 0;
    for (int i = 0; i < count; ++i) convert(list[i], items[i]);
    return count;
}
template <class Number, std::size_t size>
std::uint32_t readList(json::Value words, Number (&numbers)[size], Names names) noexcept {
    const int count = words.isArray() ? words.size(size) : 0;
    for (int i = 0; i < count; ++i) numbers[i] = TextToEnum(words[i], names);
    return count;
}

// A list in the event's heap, as long as it is or cut at most. count is 0 when memory is out.
template <auto convert, class Count, class Record = typename Converted<decltype(convert)>::type>
Record* makeList(json::Value list, Heap& heap, Count& count, std::size_t most = SIZE_MAX) noexcept {
    const int size = list.isArray() ? list.size(most) : 0;
    Record* records = heap.make<Record>(size);
    count = records ? size : 0;
    for (Count i = 0; i < count; ++i) convertRecord<convert>(list[i], heap, records[i]);
    return records;
}

// Only the items that the converter takes, one after the other; gives their number. Most lists of points are
// read by ParsePointArray16, which takes longer items for points as well.
template <auto convert, class Record, std::size_t size>
std::uint32_t readTaken(json::Value list, Record (&records)[size]) noexcept {
    std::uint32_t taken = 0;
    std::memset(records, 0, sizeof records);
    for (int i = 0; i < list.size(size); ++i) taken += convert(list[i], records[taken]);
    return taken;
}

// An item of "ManList".
void readMan(json::Value man, EventManInfo& record) noexcept;

// An item of "Tracks": the way of one object.
bool readTrack(json::Value track, TrackPoints& record) noexcept;

// "LinkInfo": the target as the device that is linked with this one knows it.
template <class Record>
void readLinkInfo(json::Value link, Record& r) noexcept {
    r.nLinkObjectID = link["LinkObjectID"];
    r.nLinkEventID = link["LinkEventID"];
    r.nSpeedValue = link["SpeedValue"];
    r.nAlarmType = link["AlarmType"];
    r.nLongitude = link["Longitude"];
    r.nLatitude = link["Latitude"];
    r.nDistance = link["Distance"];
    link["ObjectType"].text(r.szObjectType);
    ParseUtcSeconds(link["LinkRealUTC"], r.stuLinkRealUTC);
    link["LinkTargetUUID"].text(r.szLinkTargetUUID);
}

// Scenes ---------------------------------------------------------------------------------------------------

// "Longitude" and "Latitude".
void readPosition(json::Value data, EventPosition& position) noexcept;

// Pictures of the scene come in several records. The one with a path takes more from some events than from
// others, and is left to them.
inline void readSceneImage(json::Value image, ImageInfo& r) noexcept { ParseImageInfo(image, r); }
inline void readSceneImage(json::Value image, ImageInfoWithId& r) noexcept { ParseImageInfoWithId(image, r); }
inline void readSceneImage(json::Value image, SCENE_IMAGE_INFO_EX& r) noexcept {
    ParseImageInfoWithSnapTime(image, r);
}

// An item of "Image": a few events list their pictures themselves, as notifications do.
void readImageItem(json::Value image, EventImageItem& item) noexcept;

// "SceneImage", "MosaicImage" and "AdvanceImage": the first in the event or in its heap, the others in the
// heap. Records in the heap are there for every event; bMosaicImage tells whether the device sent a picture.
template <class Event>
void readScenePictures(EventContext& ctx, Event& e) noexcept {
    const json::Value scene = ctx.data["SceneImage"];
    if constexpr (requires { e.bSceneImage; }) e.bSceneImage = scene.present();
    if constexpr (requires { readSceneImage(scene, e.stuSceneImage); })
        readSceneImage(scene, e.stuSceneImage);
    if constexpr (requires { e.pstuSceneImage; }) {
        e.pstuSceneImage = MakeImageInfoWithSnapTime(scene, ctx.heap);
        if constexpr (requires { e.bSceneImage; }) e.bSceneImage = scene.present() && e.pstuSceneImage;
    }
    if constexpr (requires { e.nSceneImageIndexInData; }) e.nSceneImageIndexInData = indexInData(scene);
    if constexpr (requires { e.pstuMosaicImage; }) {
        const json::Value mosaic = ctx.data["MosaicImage"];
        e.pstuMosaicImage = MakeImageInfoWithSnapTime(mosaic, ctx.heap);
        if constexpr (requires { e.bMosaicImage; }) e.bMosaicImage = mosaic.present() && e.pstuMosaicImage;
    }
    if constexpr (requires { e.pstuAdvanceImage; }) {
        const json::Value advance = ctx.data["AdvanceImage"];
        e.pstuAdvanceImage = MakeImageInfoWithSnapTime(advance, ctx.heap);
        e.bAdvanceImage = advance.present() && e.pstuAdvanceImage;
    }
}

// Projects -------------------------------------------------------------------------------------------------

// What the notification says of the camera.
template <class Record>
void copyCamera(EventContext& ctx, Record& r) noexcept {
    const PictureInfoBlock& pictures = *ctx.source.pictures;
    text::copy(text::field(pictures.szChannelName), r.szChannelName);
    text::copy(text::field(pictures.szDeviceId), r.szDeviceId);
    text::copy(text::field(pictures.szEnterpriseName), r.szEnterpriseName);
    text::copy(text::field(pictures.szUnifiedCreditCode), r.szUnifiedCreditCode);
    text::copy(text::field(pictures.szCameraID), r.szCameraID);
    if constexpr (requires { r.szEventUUID; }) text::copy(text::field(pictures.szEventUUID), r.szEventUUID);
}

// "ZUPK", what the devices of a project add, and what the notification says of the camera. It goes into the
// event or into a record that the event has for it.
template <class Record>
void readProject(EventContext& ctx, Record& r) noexcept {
    const json::Value project = ctx.data["ZUPK"];
    r.nEventType = project["EventType"];
    project["ExtraInfo"].text(r.szExtraInfo);
    project["CameraChannelId"].text(r.szCameraChannelId);
    project["CameraDeviceId"].text(r.szCameraDeviceId);

    copyCamera(ctx, r);
}

// Usual members ---------------------------------------------------------------------------------------------

// Objects stand in events as one of three records, which stay all zero when the device sends none.
void readObject(json::Value object, Heap& heap, KZ_MSG_OBJECT& record) noexcept;
void readObject(json::Value object, Heap& heap, MsgObjectEx& record) noexcept;
void readObject(json::Value object, Heap& heap, KZ_MSG_OBJECT_EX2& record) noexcept;
std::uint32_t readObjects(json::Value list, Heap& heap, std::span<KZ_MSG_OBJECT> records) noexcept;
std::uint32_t readObjects(json::Value list, Heap& heap, std::span<MsgObjectEx> records) noexcept;
std::uint32_t readObjects(json::Value list, Heap& heap, std::span<KZ_MSG_OBJECT_EX2> records) noexcept;

// Positions as well: the short one is what a camera is told of itself, the long one a receiver's.
void readGps(json::Value data, GpsInfo& record) noexcept;
void readGps(json::Value data, NET_GPS_STATUS_INFO& record) noexcept;

// The members of "Data" that most events have: every one goes where the structure has a field of its name, in
// whichever form the field is. Records of other types than those above are left to the event. One letter can
// decide: nSequence and nTriggerType take any number, emSequence and emTriggerType only those that are known.
template <class Event>
void readUsual(EventContext& ctx, json::Value data, Event& e) noexcept {
    Heap& heap = ctx.heap;
    if constexpr (requires { e.emClass; }) e.emClass = ParseSceneClass(data["Class"]);
    if constexpr (requires { e.szClass; }) data["Class"].text(e.szClass);
    if constexpr (requires { e.nGroupID; }) e.nGroupID = data["GroupID"];
    if constexpr (requires { e.nCountInGroup; }) e.nCountInGroup = data["CountInGroup"];
    if constexpr (requires { e.nIndexInGroup; }) e.nIndexInGroup = data["IndexInGroup"];
    if constexpr (requires { e.nPresetID; }) e.nPresetID = data["PresetID"];
    if constexpr (requires { e.szPresetName; }) data["PresetName"].text(e.szPresetName);
    if constexpr (requires { e.nRuleID; }) e.nRuleID = data["RuleID"];
    if constexpr (requires { e.nRuleId; }) e.nRuleId = data["RuleId"];
    if constexpr (requires { e.szRuleName; }) data["RuleName"].text(e.szRuleName);
    if constexpr (requires { e.szSourceID; }) data["SourceID"].text(e.szSourceID);
    if constexpr (requires { e.nEventType; }) e.nEventType = data["EventType"];
    if constexpr (requires { e.nAlarmId; }) e.nAlarmId = data["AlarmId"];
    if constexpr (requires { e.nSecondEvaluation; }) e.nSecondEvaluation = data["SecondEvaluation"];
    if constexpr (requires { e.nViolationDuration; }) e.nViolationDuration = data["ViolationDuration"];
    if constexpr (requires { e.dbInitialUTC; }) e.dbInitialUTC = data["InitialUTC"];
    if constexpr (requires { e.szSN; }) data["SN"].text(e.szSN);
    if constexpr (requires { e.szUserName; }) data["UserName"].text(e.szUserName);
    if constexpr (requires { e.szDriverID; }) data["DriverID"].text(e.szDriverID);
    if constexpr (requires { e.szEventLongID; }) ParseEventLongID(data["Extension"], e.szEventLongID);
    if constexpr (requires { e.nAlarmLevel; }) e.nAlarmLevel = data["AlarmLevel"];
    if constexpr (requires { e.nAlarmInterval; }) e.nAlarmInterval = data["AlarmInterval"];
    if constexpr (requires { e.bMisReport; }) e.bMisReport = data["MisReport"].flag();
    if constexpr (requires { e.nViolationSnapSource; }) e.nViolationSnapSource = data["ViolationSnapSource"];

    if constexpr (requires { readObject(data, heap, e.stuObject); })
        readObject(data["Object"], heap, e.stuObject);
    if constexpr (requires { e.nObjectNum = readObjects(data, heap, e.stuObjects); })
        e.nObjectNum = readObjects(data["Objects"], heap, e.stuObjects);
    if constexpr (requires { e.nDetectRegionNum = ParsePointArray16(data, e.stuDetectRegion); })
        e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
    if constexpr (requires { e.szDetectRegionName; }) data["DetectRegionName"].text(e.szDetectRegionName);
    if constexpr (requires { e.nCurChannelHFOV; }) e.nCurChannelHFOV = data["CurChannelHFOV"];
    if constexpr (requires { e.nCurChannelVFOV; }) e.nCurChannelVFOV = data["CurChannelVFOV"];
    readScenePictures(ctx, e);

    if constexpr (requires { e.nLane; }) e.nLane = data["Lane"];
    if constexpr (requires { e.nSpeed; }) e.nSpeed = data["Speed"];
    if constexpr (requires { e.nSequence; }) e.nSequence = data["Sequence"];
    if constexpr (requires { e.emSequence; }) e.emSequence = GetJsonIntInRange(data["Sequence"], 0, 1, -1);
    if constexpr (requires { e.nFrameSequence; }) e.nFrameSequence = data["FrameSequence"];
    if constexpr (requires { e.nMark; }) e.nMark = data["Mark"];
    if constexpr (requires { e.nSource; }) e.nSource = data["Source"];
    if constexpr (requires { e.emTriggerType; })
        e.emTriggerType = GetJsonIntInRange(data["TriggerType"], 0, 2, -1);
    if constexpr (requires { e.nTriggerType; }) e.nTriggerType = data["TriggerType"];
    if constexpr (requires { readObject(data, heap, e.stuVehicle); })
        readObject(data["Vehicle"], heap, e.stuVehicle);
    if constexpr (requires { e.pstuVehicleEx2; })
        e.pstuVehicleEx2 = makeSent<ParseMsgObjectEx2>(data["Vehicle"], heap);
    if constexpr (requires { e.stuTrafficCar; })
        readSent<ParseTrafficCarInfo>(data["TrafficCar"], heap, e.stuTrafficCar);
    if constexpr (requires { e.stuCommInfo; })
        readSent<ParseTrafficCommInfo>(data["CommInfo"], heap, e.stuCommInfo);
    if constexpr (requires { e.bNonMotor; }) e.bNonMotor = data["NonMotor"].present();
    if constexpr (requires { e.stuNonMotor; })
        readSent<ParseNonMotorObject>(data["NonMotor"], heap, e.stuNonMotor);
    if constexpr (requires { readGps(data, e.stuGPS); }) readGps(data, e.stuGPS);
}

// The same for events that end the group of pictures when they name none.
template <class Event>
void readGrouped(EventContext& ctx, json::Value data, Event& e) noexcept {
    endGroup(ctx, e);
    readUsual(ctx, data, e);
}

// For events that stand beside the group: they have only what they name, or what the notification says, and
// the group goes on after them.
template <class Event>
void readBesideGroup(EventContext& ctx, json::Value data, Event& e) noexcept {
    readUsual(ctx, data, e);
    e.stuFileInfo = ownGroup(ctx);
}

// For events that say -1 when the device doesn't tell what triggered them.
template <class Event>
void readTriggered(EventContext& ctx, json::Value data, Event& e) noexcept {
    readUsual(ctx, data, e);
    e.nTriggerType = numberOr(data["TriggerType"], -1);
}

// For events whose region keeps the places of its items. What becomes of one that is no point tells the kind
// of point (see geometry.h): readPlaced<LoosePoint>(ctx, data, e).
template <auto point, class Event>
void readPlaced(EventContext& ctx, json::Value data, Event& e) noexcept {
    readUsual(ctx, data, e);
    if constexpr (requires { e.stuDetectRegion; })
        e.nDetectRegionNum = readList<point>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}
template <class Event>
void readPlaced(EventContext& ctx, json::Value data, Event& e) noexcept {
    readPlaced<ExactPointUnsigned>(ctx, data, e);
}

// For events that have an object alone and a list of them, whichever of the two the device sends: a single
// object is in the list as well, and the first of a list stands alone as well.
template <class Event>
void pairObjects(json::Value data, Event& e) noexcept {
    if (data["Object"].isNull()) {
        e.stuObject = e.stuObjects[0];
    } else if (data["Objects"].isNull()) {
        e.stuObjects[0] = e.stuObject;
        e.nObjectNum = 1;
    }
}

// Traffic --------------------------------------------------------------------------------------------------

// What "TrafficCar" says of the colours, the plate's type and the group goes to the event's object and
// vehicle, and to its stuFileInfo, as well: the group that it names is that of its event alone.
void shareTrafficCar(json::Value car, KZ_MSG_OBJECT& object, KZ_MSG_OBJECT& vehicle,
                     EventFileInfo& group) noexcept;

// The same with the plate's text, as the event's own record of the car has it.
template <class Event>
void shareTrafficCar(json::Value data, Event& e) noexcept {
    const json::Value car = data["TrafficCar"];
    if (car["PlateNumber"].present()) text::copy(e.stuTrafficCar.szPlateNumber, e.stuObject.szText);
    if constexpr (requires { e.stuFileInfo; }) {
        shareTrafficCar(car, e.stuObject, e.stuVehicle, e.stuFileInfo);
    } else {
        EventFileInfo group = {}; // the newest events have no room for it
        shareTrafficCar(car, e.stuObject, e.stuVehicle, group);
    }
}

// A lane whose direction changes with the traffic: a type that only a few events know.
void readTidalLane(json::Value car, DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO& record) noexcept;

// Where the notification says that picture and video are.
void copyPicturePaths(EventContext& ctx, EVENT_COMM_INFO& info) noexcept;

// An item of "CardInfo".
void readCard(json::Value card, EventCardInfo& record) noexcept;

// "RedLightUTC" and "RedLightUTCMS": when the light turned red.
void readRedLightTime(json::Value data, DateTimeUtc& time) noexcept;

// "SpeedLimit": the lowest speed, then the highest. A shorter list is no limit.
template <class Event>
void readSpeedLimit(json::Value data, Event& e) noexcept {
    const json::Value limits = data["SpeedLimit"];
    if (limits.size() < 2) return;
    e.nSpeedLowerLimit = limits[0];
    e.nSpeedUpperLimit = limits[1];
}

// What most events of road cameras have ...
template <class Event>
void readTrafficUnshared(EventContext& ctx, json::Value data, Event& e) noexcept {
    readUsual(ctx, data, e);
    copyPicturePaths(ctx, e.stuCommInfo);
}

// ... and many of them share their traffic car.
template <class Event>
void readTraffic(EventContext& ctx, json::Value data, Event& e) noexcept {
    readTrafficUnshared(ctx, data, e);
    shareTrafficCar(data, e);
}

} // namespace devcodec
