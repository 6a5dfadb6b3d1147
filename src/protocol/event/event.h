// An event: a structure, a filler and a row.
//
//     void fillClimb(EventContext& ctx, json::Value data, DEV_EVENT_IVS_CLIMB_INFO& e) {
//         e.emClass = ParseSceneClass(data["Class"]);
//         e.nDetectLineNum = ParsePointArray16(data["DetectLine"], e.stuDetectLine);
//     }
//     const EventRow rows[] = {event<fillClimb>("ClimbDetection")};
//
// The structure arrives zeroed, and the items that events share are already in it: they are found by their
// names (see shareItems). A filler reads what is particular to its event, with the blocks of blocks.h, and
// may overwrite what is shared. What it allocates comes from ctx.heap, which is dropped as a whole after the
// callback. A filler that gives a bool drops its event with false.
#pragma once

#include "protocol/event/pictures.h"
#include "protocol/names/event_code.h"
#include "utils/heap.h"
#include "utils/json/value.h"
#include "utils/text.h"

#include <devcodec/event/common.h>

#include <cstring>
#include <span>
#include <type_traits>

namespace devcodec {

enum EventAction : std::uint8_t { pulse, start, stop };

// Read once for every event, and for the objects that carry one of their own.
struct EventCommonHeader {
    std::int32_t nChannelID = -1;
    char szName[128] = {};
    double dbPTS = 0;
    DateTimeUtc stuUTC = {};
    json::Value eventID;
};
void ParseEventHead(json::Value data, EventCommonHeader& header) noexcept; // keeps what is not sent

inline constexpr PictureInfoBlock noPictures = {};

// What a text says about all its events. Only a notification that brings pictures has more here than this.
struct EventSource {
    std::int32_t nChannelID = -1;
    EventFileInfo stuFileInfo = {};      // an event that names its group leaves it here for the next ones
    EventFileInfo stuNotifiedGroup = {}; // what the notification said, before the events
    EventResolution stuResolution = {};
    std::uint32_t dwSnapFlags = 0;
    std::int32_t nTransferMode = -1;
    const PictureInfoBlock* pictures = &noPictures;
    std::uint32_t nAttachmentSize = 0; // of the binary data in which the pictures lie
};

struct EventContext {
    EventSource& source;
    Heap& heap;
    json::Value event; // the whole event; fillers read its "Data"
    json::Value data;
    std::uint32_t code = 0;
    EventAction action = pulse;
    EventCommonHeader header = {};
};

struct EventRow {
    std::uint32_t code;
    std::uint32_t size;
    bool (*fill)(EventContext&, void* structure); // false: the event is dropped
};

// The events of one file.
struct EventFamily {
    std::span<const EventRow> rows;
};

// The 32 bits of an id. Devices write them with or without a sign, and some as a real.
std::uint32_t idOf(json::Value id) noexcept;

// The group of pictures that an event, or its car, names: keys that are missing stay as they were.
void readGroup(json::Value keys, EventFileInfo& group) noexcept;
// The group of an event by itself: that of the notification when it has none of the keys.
EventFileInfo ownGroup(const EventContext& ctx) noexcept;

// Shared items that cost a look into the event; they are read only for structures that have them.
void readUTC(json::Value data, DateTimeUtc64& time) noexcept;
void readRealUTC(json::Value data, DateTimeUtc& time) noexcept;
void readRealUTC(json::Value data, DateTimeUtc64& time) noexcept;
std::uint32_t countOf(json::Value data) noexcept;
std::int32_t sourceIndexOf(json::Value data) noexcept;
std::uint32_t wholePTS(double pts) noexcept; // the low 32 bits of its whole part

// The pictures of the notification, in the forms that structures hold them: a list of their own, and two in
// the heap. Each gives their number.
std::uint32_t copyImages(const PictureInfoBlock&, EventImageItem (&images)[32]) noexcept;
EventImageItem* copyImages(const PictureInfoBlock&, Heap&, std::uint32_t& count) noexcept;
NET_IMAGE_INFO_EX3* BuildImageInfoEx3Array(const PictureInfoBlock&, Heap&, std::uint32_t& count) noexcept;

// The videos that it names besides the event's own; gives their number.
std::uint32_t copyRelatingVideos(const PictureInfoBlock&, EventRelatingVideo (&videos)[16]) noexcept;

// Into an event, or into the extension that newer ones have.
template <class Record>
void shareRealUTC(json::Value data, Record& r) {
    r.bRealUTC = data["RealUTC"].present();
    if (r.bRealUTC) readRealUTC(data, r.stuRealUTC);
}

// Some of the newest events tell their times in 64 bits.
template <class Event>
concept TellsTime64 = requires(Event& e, DateTimeUtc64*& time) {
    time = &e.stuUTC;
};

// Every item that many structures hold goes where the structure has its name.
template <class Event>
void shareItems(const EventContext& ctx, Event& e) {
    const EventCommonHeader& header = ctx.header;
    const EventSource& source = ctx.source;
    const PictureInfoBlock& pictures = *source.pictures;
    const json::Value data = ctx.data;
    if constexpr (requires { e.dwSize; }) e.dwSize = sizeof(Event);
    if constexpr (requires { e.nChannelID; }) e.nChannelID = header.nChannelID;
    if constexpr (requires { e.szName; }) {
        static_assert(sizeof e.szName == sizeof header.szName);
        std::memcpy(e.szName, header.szName, sizeof e.szName);
    }
    if constexpr (requires { e.dbPTS; }) e.dbPTS = header.dbPTS;
    if constexpr (requires { e.nPTS; }) e.nPTS = wholePTS(header.dbPTS);
    if constexpr (TellsTime64<Event>)
        readUTC(data, e.stuUTC);
    else if constexpr (requires { e.stuUTC; })
        e.stuUTC = header.stuUTC;
    if constexpr (requires { e.stuUTC64; }) readUTC(data, e.stuUTC64);
    if constexpr (requires { e.nUTCMS; }) e.nUTCMS = header.stuUTC.millisecond;
    if constexpr (requires { e.nEventID; })
        e.nEventID = static_cast<decltype(e.nEventID)>(idOf(header.eventID));
    if constexpr (requires { e.nAction; }) e.nAction = ctx.action;
    if constexpr (requires { e.byEventAction; }) e.byEventAction = ctx.action;
    if constexpr (requires { e.nCount; }) e.nCount = countOf(data);
    if constexpr (requires { e.nSourceIndex; }) e.nSourceIndex = sourceIndexOf(data);
    if constexpr (requires { e.szSourceDevice; }) data["SourceDevice"].text(e.szSourceDevice);
    if constexpr (requires { e.bRealUTC; }) shareRealUTC(data, e);
    if constexpr (requires { e.stuRealUTC64; }) readRealUTC(data, e.stuRealUTC64);
    if constexpr (requires { e.stuExtension.bRealUTC; }) {
        shareRealUTC(data, e.stuExtension);
        if constexpr (TellsTime64<Event>) readRealUTC(data, e.stuExtension.stuRealUTC64);
    }
    if constexpr (requires { e.pstuExtension; }) {
        e.pstuExtension = ctx.heap.make<EventInfoExtension>();
        if (e.pstuExtension) e.pstuExtension->nTransferMode = source.nTransferMode;
    }
    if constexpr (requires { e.bIsExistAlarmRecord; }) {
        e.bIsExistAlarmRecord = data["IsExistAlarmRecord"].flag();
        e.nAlarmRecordSize = data["AlarmRecordSize"];
        data["AlarmRecordPath"].text(e.szAlarmRecordPath);
    }

    if constexpr (requires { e.stuFileInfo; }) e.stuFileInfo = source.stuFileInfo;
    if constexpr (requires { e.dwSnapFlags; }) e.dwSnapFlags = source.dwSnapFlags;
    if constexpr (requires { e.stuResolution; }) e.stuResolution = source.stuResolution;
    if constexpr (requires { e.nTransferMode; }) e.nTransferMode = source.nTransferMode;
    if constexpr (requires { e.byRepeat; }) e.byRepeat = static_cast<std::uint8_t>(pictures.nRepeat);
    if constexpr (requires { e.stuImages; }) e.nImageNum = copyImages(pictures, e.stuImages);
    if constexpr (requires { e.pstuImages; }) {
        std::uint32_t count = 0;
        e.pstuImages = copyImages(pictures, ctx.heap, count);
        e.nImageNum = count;
    }
    if constexpr (requires { e.pstuImageInfo; }) {
        std::uint32_t count = 0;
        e.pstuImageInfo = BuildImageInfoEx3Array(pictures, ctx.heap, count);
        e.nImageInfoNum = count;
    }
    if constexpr (requires { e.nFirstImageWidth; }) {
        e.nFirstImageWidth = pictures.stuImageEncrypt[0].nWidth;
        e.nFirstImageHeight = pictures.stuImageEncrypt[0].nHeight;
    }
    if constexpr (requires { e.szVideoPath; }) text::copy(text::field(pictures.szVideoPath), e.szVideoPath);
    if constexpr (requires { e.stuRelatingVideos; })
        e.nRelatingVideoNum = copyRelatingVideos(pictures, e.stuRelatingVideos);
    if constexpr (requires { e.szEventUUID; }) text::copy(text::field(pictures.szEventUUID), e.szEventUUID);
}

// The row of an event from its filler.
template <auto filler>
struct FillerOf;
template <class Result, class Event, bool neverThrows,
          Result (*filler)(EventContext&, json::Value, Event&) noexcept(neverThrows)>
struct FillerOf<filler> {
    static constexpr std::uint32_t size = sizeof(Event);
    static bool fill(EventContext& ctx, void* structure) {
        Event& e = *static_cast<Event*>(structure);
        shareItems(ctx, e);
        if constexpr (std::is_same_v<Result, bool>) return filler(ctx, ctx.data, e);
        filler(ctx, ctx.data, e);
        return true;
    }
};

// Its code must lie where the index of table.cpp has room.
inline constexpr std::uint32_t eventCodesEnd = 0x500;
inline constexpr std::uint32_t ownEventCodes = 0x1000000, ownEventCodeCount = 0x10;

template <auto filler>
consteval EventRow event(EventCode code) {
    if (code >= eventCodesEnd && code - ownEventCodes >= ownEventCodeCount)
        throw "there is no room for this code: raise eventCodesEnd";
    return {code, FillerOf<filler>::size, &FillerOf<filler>::fill};
}

} // namespace devcodec
