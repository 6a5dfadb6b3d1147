#include "protocol/request/player.h"

#include "protocol/names/event_names.h"
#include "protocol/request/query.h"

namespace devcodec {

namespace {

constexpr std::string_view typeNames[] = {"", "fileListPlayer", "filePlayer"};
constexpr std::string_view streamNames[] = {"", "Main", "Extra1", "Extra2", "Extra3"};
constexpr CodedName urlProtocolRows[] = {{2, "Onvif"}, {100, "Private"}};

constexpr Both eventName{[](json::Value name, std::uint32_t& code) { code = GetEventCodeByName(name.str()); },
                         [](json::Builder name, std::uint32_t code) { name = GetEventName(code); }};

constexpr auto searchCondition = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.text("Device", r.device);
    io.as("StartTime", r.start, timeText);
    io.as("EndTime", r.end, timeText);
    io.word("VideoStream", r.stream, streamNames);
    io.list("Events", r.events, eventName);
};

constexpr auto playlistEntry = [](auto& io, auto& r) {
    io.text("FilePath", r.szFilePath);
    io.text("Url", r.szUrl);
    io.text("Url", r.szWholeUrl);
    io.word("UrlProtocol", r.nUrlProtocol, Words(urlProtocolRows, {.unknown = 148}));
    io.as("StartTime", r.stuStartTime, timeText);
    io.as("EndTime", r.stuEndTime, timeText);
};

} // namespace

void CReqSplitGetPlayer::write(json::Builder params) const {
    params["type"] = EnumToText(static_cast<std::int64_t>(type), typeNames);
}

void CReqSplitPlayerOperateOpen::write(json::Builder params) const {
    const Writer condition(params["condition"]);
    condition.text("ConnectingMethod", connectingMethod);
    if (connectingMethod != "Pull") condition.text("PushStream", pushStream);
    if (deviceInfo) {
        condition.object("DeviceInfo", deviceInfo, remoteDevice);
    } else {
        const json::Builder name = condition.json["Device"]; // null without one
        if (!device.empty()) name.text(device);
    }
    condition.object("SearchCondition", search, searchCondition);
}

void CReqSplitPlayerOperateGetPlayList::write(json::Builder params) const {
    PacketTimeText(params["start"], start);
    PacketTimeText(params["end"], end);
    params["limit"] = limit;
}

void CReqSplitPlayerOperateGetPlayList::read(json::Value params) {
    readRecords(params["playlist"], entries, playlistEntry, Quota::wanted<PlayerPlaylistEntry>(limit));
}

void CReqSplitPlayerOperateGetPlayListTS::read(json::Value params) {
    events.clear();
    for (const json::Value item : params["timeSection"]) {
        PlayerEventTimes& event = events.emplace_back();
        event.event = GetEventCodeByName(item["Event"].str());
        for (const json::Value text : item["TimeSections"])
            ParseTimeSectionText(text, event.sections.emplace_back());
    }
}

} // namespace devcodec
