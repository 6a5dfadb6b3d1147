#include "protocol/convert/linkage.h"

#include "protocol/convert/members.h"
#include "protocol/names/split_mode.h"

#include <algorithm>
#include <span>

namespace devcodec {

namespace {

constexpr std::string_view ptzLinkNames[] = {"None", "Preset",      "Tour",      "Pattern",
                                             "Zoom", "SingleScene", "QuickFocus"};
constexpr std::string_view attachmentNames[] = {"picture", "video"};
constexpr std::string_view tourSplitNames[] = {"Split1", "Split8"};
constexpr std::string_view accessNames[] = {"", "Auto", "Open", "Close", "OpenAlways", "CloseAlways"};
constexpr std::string_view callerNames[] = {"Device"};
constexpr std::string_view callProtocolNames[] = {"Cellular"};
constexpr std::string_view flickerLightNames[] = {"", "WhiteLight", "RedBlueLight"};
constexpr std::string_view lightLinkNames[] = {"Filcker", "KeepLighting"};

constexpr std::int32_t lastPtzLink = std::size(ptzLinkNames) - 1;
bool hasWord(const EventHandlerPtzLink& link) { return link.emType >= 0 && link.emType <= lastPtzLink; }
bool hasWord(const EventHandlerPtzLinkEx& link) { return link.emType >= 1 && link.emType <= lastPtzLink; }

// ["Preset", 1, 2, 3, 4]; a device may leave out the last numbers, or send something else for the word.
constexpr auto ptzLink = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        if (!io.json[0].isString() && io.json.size() != 5) return;
        r.emType = static_cast<std::int32_t>(TextToEnumNoCase(io.json[0], ptzLinkNames));
        for (int i = 0; i < 4; ++i) r.nValues[i] = io.json[i + 1];
    } else if (hasWord(r)) {
        io.json[0] = ptzLinkNames[r.emType];
        for (int i = 0; i < 4; ++i) io.json[i + 1] = r.nValues[i];
    }
};

// A linkage has room for hundreds of records. Only those are touched that the device sent, or that an earlier
// reading left: clearing all of them each time would take longer than reading the JSON.
constexpr auto longList = []<class Io>(Io& io, const Key& key, auto& records, auto& count,
                                       const auto& members) {
    if constexpr (Io::reading) {
        const auto sent = static_cast<std::size_t>(io.json[key.name].size(std::size(records)));
        const std::size_t before = itemsIn(count, std::size(records));
        io.list(key, std::span(records).first(std::max(sent, before)), count, members);
    } else {
        io.list(key, records, count, members);
    }
};

// Links of an unknown kind are not written; their place in the list stays empty.
constexpr auto ptzLinks = []<class Io>(Io& io, const Key& key, auto& links, auto& count) {
    if constexpr (Io::reading) {
        longList(io, key, links, count, ptzLink);
    } else {
        std::size_t last = itemsIn(count, std::size(links));
        while (last > 0 && !hasWord(links[last - 1])) --last;
        io.list(key, links, last, ptzLink);
    }
};

// Some lists are written back even when they are empty, so anything but a list must count as missing.
constexpr auto onlyAsList = []<class Io>(Io& io, const Key& key) {
    if constexpr (Io::reading)
        if (!io.json[key.name].isArray()) key.tell(false);
};
constexpr auto channels = [](auto& io, const Key& key, auto& mask) {
    io.mask(key, mask, Empty::written);
    onlyAsList(io, key);
};

constexpr auto title = [](auto& io, auto& r) {
    io.text("Text", r.szText);
    io.as("Point", r.nPoint, intArray2);
    io.as("Size", r.fSize, floatArray2);
    io.as("FrontColor", r.nFrontColor, intArray4);
    io.as("BackColor", r.nBackColor, intArray4);
};

constexpr auto titleEx = [](auto& io, auto& r) {
    io.text("Text", r.szText);
    io.as("Point", r.stuPoint, intArray2Sized);
    io.as("Size", r.stuSize, uintArray2Sized);
    io.as("FrontColor", r.stuFrontColor, intArray4Sized);
    io.as("BackColor", r.stuBackColor, intArray4Sized);
};

constexpr auto monitorTour = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.nums("Channels", r.nChannels, r.nChannelNum);
    if constexpr (Io::reading) {
        if (io.json["Split"].isString()) r.nSplit = SplitModeFromText(io.json["Split"].str());
    } else if (std::string split; GetSplitModeText(r.nSplit, split)) {
        io.json["Split"].text(split);
    }
};

constexpr auto mailDetail = [](auto& io, auto& r) {
    io.word("AttachmentType", r.emMailAttachmentType, attachmentNames,
            {.anyCase = true, .empty = Empty::left});
    io.num("MaxSize", r.nMailMaxSize);
    io.num("MaxTimeLength", r.nMailMaxTimeLength);
};

constexpr auto lightingLink = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) std::memset(r.stuWhiteLightTimeSection, 0, sizeof r.stuWhiteLightTimeSection);
    io.flag("Enable", r.bEnable);
    io.word("FilckerLightType", r.emFilckerLightType, flickerLightNames);
    io.word("LightLinkType", r.emLightLinkType, lightLinkNames);
    io.num("FilckerIntevalTime", r.fFilckerIntevalTime);
    io.num("FilckerTimes", r.nFilckerTimes);
    io.num("LightDuration", r.nLightDuration);
    io.num("LightBright", r.nLightBright);
    io.as("WhiteLightTimeSection", r.stuWhiteLightTimeSection, timeSections);
    io.flag("WLTimeSectionEnable", r.bWLTimeSectionEnable);
    io.flag("EventUpAuto", r.bEventUpAuto);
};

constexpr auto accessControl = []<class Io>(Io& io, auto& operation) {
    if constexpr (!Io::reading)
        if (operation == 0) io.json["Operation"] = json::Value(); // null
    io.word("Operation", operation, accessNames, {.empty = Empty::left});
};

constexpr auto talkback = [](auto& io, auto& r) {
    io.flag("CallEnable", r.bCallEnable);
    io.word("Caller", r.emCaller, callerNames, {.empty = Empty::null});
    io.word("CallProtocol", r.emCallProtocol, callProtocolNames, {.empty = Empty::null});
};

constexpr auto pstnAlarmServer = [](auto& io, auto& r) {
    io.flag("NeedReport", r.bNeedReport);
    io.nums("Destination", r.byDestination, r.nDestinationNum);
};

// Everything but "TimeSection".
constexpr auto eventHandler = []<class Io>(Io& io, auto& r) {
    io.flag({"RecordEnable", r.abRecordEnable}, r.bRecordEnable);
    channels(io, {"RecordChannels", r.abRecordChannels}, r.dwRecordChannels);
    io.num({"RecordLatch", r.abRecordLatch}, r.nRecordLatch);
    io.flag({"AlarmOutEnable", r.abAlarmOutEnable}, r.bAlarmOutEnable);
    channels(io, {"AlarmOutChannels", r.abAlarmOutChannels}, r.dwAlarmOutChannels);
    io.num({"AlarmOutLatch", r.abAlarmOutLatch}, r.nAlarmOutLatch);
    io.num({"AlarmOutTime", r.abAlarmOutTime}, r.nAlarmOutTime);
    io.flag({"ExAlarmOutEnable", r.abExAlarmOutEnable}, r.bExAlarmOutEnable);
    channels(io, {"ExAlarmOutChannels", r.abExAlarmOutChannels}, r.dwExAlarmOutChannels);

    io.flag({"PtzLinkEnable", r.abPtzLinkEnable}, r.bPtzLinkEnable);
    ptzLinks(io, {"PtzLink", r.abPtzLink}, r.stuPtzLink, r.nPtzLinkNum);
    io.flag({"TourEnable", r.abTourEnable}, r.bTourEnable, Flag::one);
    io.mask({"TourChannels", r.abTourChannels}, r.dwTourChannels);
    io.flag({"MatrixEnable", r.abMatrixEnable}, r.bMatrixEnable, Flag::one);
    io.mask({"MatrixChannels", r.abMatrixChannels}, r.dwMatrixChannels);
    longList(io, {"MonitorTour", r.abMonitorTour}, r.stuMonitorTour, r.nMonitorTourNum, monitorTour);

    io.flag({"SnapshotEnable", r.abSnapshotEnable}, r.bSnapshotEnable);
    channels(io, {"SnapshotChannels", r.abSnapshotChannels}, r.dwSnapshotChannels);
    io.num({"SnapshotPeriod", r.abSnapshotPeriod}, r.nSnapshotPeriod);
    io.num({"SnapshotTimes", r.abSnapshotTimes}, r.nSnapshotTimes);
    io.flag({"SnapshotTitleEnable", r.abSnapshotTitleEnable}, r.bSnapshotTitleEnable);
    longList(io, {"SnapshotTitle", r.abSnapshotTitle}, r.stuSnapshotTitle, r.nSnapshotTitleNum, title);
    io.flag({"VideoTitleEnable", r.abVideoTitleEnable}, r.bVideoTitleEnable);
    longList(io, {"VideoTitle", r.abVideoTitle}, r.stuVideoTitle, r.nVideoTitleNum, title);

    io.flag({"TipEnable", r.abTipEnable}, r.bTipEnable);
    io.flag({"MailEnable", r.abMailEnable}, r.bMailEnable);
    io.object({"MailDetail", r.abMailDetail}, r, mailDetail);
    io.flag({"MessageEnable", r.abMessageEnable}, r.bMessageEnable);
    io.flag({"MessageToNetEnable", r.abMessageToNetEnable}, r.bMessageToNetEnable, Flag::one);
    io.flag({"MMSEnable", r.abMMSEnable}, r.bMMSEnable);
    io.flag({"LogEnable", r.abLogEnable}, r.bLogEnable);
    io.num({"Dejitter", r.abDejitter}, r.nDejitter);
    io.num({"Delay", r.abDelay}, r.nDelay);
    io.texts({"DB", r.abDB}, r.szDB, r.nDBNum);
    io.bytes({"JpegSummary", r.abJpegSummary}, r.szJpegSummary);
    io.num({"ScheduleID", r.abScheduleID}, r.nScheduleID);

    io.flag({"BeepEnable", r.abBeepEnable}, r.bBeepEnable);
    io.num({"BeepTime", r.abBeepTime}, r.nBeepTime);
    io.flag({"VoiceEnable", r.abVoiceEnable}, r.bVoiceEnable);
    io.inside("Voice", [&](auto& voice) {
        voice.text({"AudioFileName", r.abAudioFileName}, r.szAudioFileName);
        voice.num({"PlayTimes", r.abPlayTimes}, r.nPlayTimes);
        voice.num({"LinkTime", r.abLinkTime}, r.nLinkTime);
    });
    io.flag({"AlarmBellEnable", r.abAlarmBellEnable}, r.bAlarmBellEnable);
    io.num({"AlarmBellLatch", r.abAlarmBellLatch}, r.nAlarmBellLatch);
    io.flag({"FlashEnable", r.abFlashEnable}, r.bFlashEnable, Flag::one);
    io.num({"FlashLatch", r.abFlashLatch}, r.nFlashLatch);
    io.object({"LightingLink", r.abLightingLink}, r.stuLightingLink, lightingLink);

    io.flag({"AccessControlEnable", r.abAccessControlEnable}, r.bAccessControlEnable);
    const Key accessControls{"AccessControls", r.abAccessControls};
    io.list(accessControls, r.emAccessControls, r.nAccessControlNum, accessControl, Empty::written);
    onlyAsList(io, accessControls);
    io.object({"Talkback", r.abTalkback}, r, talkback);
    io.object({"PSTNAlarmServer", r.abPSTNAlarmServer}, r, pstnAlarmServer);

    if constexpr (Io::reading) { // these are never sent back
        io.num("SDK_RecordChannel", r.nSDKRecordChannel);
        io.num("SDK_AlarmOutChannel", r.nSDKAlarmOutChannel);
        io.word({"TourSplit", r.abTourSplit}, r.emTourSplit, tourSplitNames, {.anyCase = true});
    } else { // and this one never comes
        io.flag({"OnVideoMessageEn", r.abOnVideoMessageEn}, r.bOnVideoMessageEn, Flag::one);
    }
};

constexpr auto eventHandlerEx = []<class Io>(Io& io, auto& r) {
    for (std::size_t day = 0; day < std::size(r.stuTimeSection); ++day)
        for (std::size_t i = 0; i < std::size(r.stuTimeSection[day]); ++i) {
            if constexpr (Io::reading)
                ParseTimeSectionEx(io.json["TimeSection"][day][i], r.stuTimeSection[day][i]);
            else
                PacketTimeSectionEx(io.json["TimeSection"][day][i], r.stuTimeSection[day][i]);
        }
    io.flag("RecordEnable", r.bRecordEnable);
    io.marks("RecordChannels", r.bRecordChannels);
    io.num({"RecordLatch", r.abRecordLatch}, r.nRecordLatch);
    io.flag("AlarmOutEnable", r.bAlarmOutEnable);
    io.marks("AlarmOutChannels", r.bAlarmOutChannels);
    io.num({"AlarmOutLatch", r.abAlarmOutLatch}, r.nAlarmOutLatch);
    io.flag("ExAlarmOutEnable", r.bExAlarmOutEnable);
    io.marks("ExAlarmOutChannels", r.bExAlarmOutChannels);
    io.flag("PtzLinkEnable", r.bPtzLinkEnable);
    ptzLinks(io, "PtzLink", r.stuPtzLink, r.nPtzLinkNum);
    io.list("MonitorTour", r.stuMonitorTour, r.nMonitorTourNum, monitorTour);

    io.flag("SnapshotEnable", r.bSnapshotEnable);
    io.marks("SnapshotChannels", r.bSnapshotChannels);
    io.num({"SnapshotPeriod", r.abSnapshotPeriod}, r.nSnapshotPeriod);
    io.flag("SnapshotTitleEnable", r.bSnapshotTitleEnable);
    io.list("SnapshotTitle", r.stuSnapshotTitle, r.nSnapshotTitleNum, titleEx);
    io.flag("VideoTitleEnable", r.bVideoTitleEnable);
    io.list("VideoTitle", r.stuVideoTitle, r.nVideoTitleNum, titleEx);

    io.flag("TipEnable", r.bTipEnable);
    io.flag("MailEnable", r.bMailEnable);
    io.flag("MessageEnable", r.bMessageEnable);
    io.flag("MMSEnable", r.bMMSEnable);
    io.flag("BeepEnable", r.bBeepEnable);
    io.flag("VoiceEnable", r.bVoiceEnable);
    io.flag("LogEnable", r.bLogEnable);
    io.num({"Dejitter", r.abDejitter}, r.nDejitter);
    io.num({"Delay", r.abDelay}, r.nDelay);
    io.texts("DB", r.szDB, r.nDBNum);
    io.bytes("JpegSummary", r.szJpegSummary);
};

void write(json::Builder handler, const EventHandlerInfo& info) {
    Writer io(handler);
    eventHandler(io, info);
}

template <std::size_t sections>
void write(json::Builder handler, const EventHandlerInfo& info, const TimeSection (&schedule)[7][sections]) {
    write(handler, info);
    const json::Builder days = handler["TimeSection"];
    PacketTimeSectionTable(days, schedule);
    if (info.stuTimeSection.bEightRows) PacketTimeSectionGroup(days[7], info.stuTimeSection.sections[7]);
}

} // namespace

void ParseEventHandler(json::Value handler, EventHandlerInfo& info) noexcept {
    // The record may hold the linkage of another device.
    ParseWeekSchedule(handler["TimeSection"], info.stuTimeSection);
    Reader io(handler, Missing::cleared);
    eventHandler(io, info);
    info.abRecordEnable = info.abAlarmOutEnable = 1;
}

void PacketEventHandler(json::Builder handler, const EventHandlerInfo& info) {
    write(handler, info);
    PacketWeekSchedule(handler["TimeSection"], info.stuTimeSection);
}

void ParseEventHandler(json::Value handler, EventHandlerInfoEx& info) noexcept {
    Reader io(handler);
    eventHandlerEx(io, info);
}

void PacketEventHandler(json::Builder handler, const EventHandlerInfoEx& info) {
    Writer io(handler);
    eventHandlerEx(io, info);
}

void ParseEventHandlerSchedule(json::Value handler, EventHandlerInfo& info,
                               EventHandlerSchedule& schedule) noexcept {
    ParseEventHandler(handler, info);
    std::memcpy(schedule, info.stuTimeSection.sections, sizeof schedule);
}

void ParseEventHandlerSchedule(json::Value handler, EventHandlerInfo& info, RuleSchedule& schedule) noexcept {
    ParseEventHandler(handler, info);
    std::memset(schedule, 0, sizeof schedule);
    ParseTimeSectionTable(handler["TimeSection"], schedule);
}

void PacketEventHandlerSchedule(json::Builder handler, const EventHandlerInfo& info,
                                const EventHandlerSchedule& schedule) {
    write(handler, info, schedule);
}

void PacketEventHandlerSchedule(json::Builder handler, const EventHandlerInfo& info,
                                const RuleSchedule& schedule) {
    write(handler, info, schedule);
}

} // namespace devcodec
