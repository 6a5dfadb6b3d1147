// When a recorder records, and the devices it records.

#include "config/configuration.h"
#include "config/fields.h"

#include <devcodec/config/record.h>

#include <algorithm>
#include <span>

namespace devcodec::config {

namespace {

// Devices number the first kinds of recording in another order than the mask of a time section.
struct Kind {
    std::int32_t record;
    std::int32_t device;
};
constexpr Kind kinds[] = {{0x01, 0x02}, {0x02, 0x04}, {0x04, 0x01}, {0x08, 0x10}, {0x10, 0x08}};

std::int32_t renumbered(std::int32_t mask, std::int32_t Kind::*from, std::int32_t Kind::*to) {
    std::int32_t result = mask & ~0x1F;
    for (const Kind& kind : kinds)
        if (mask & kind.*from) result |= kind.*to;
    return result;
}

// A section that the device doesn't send is empty; one that cannot be read stays as it was.
void readSection(json::Value text, TimeSection& section) {
    if (text.isNull()) section = {};
    std::int32_t mask = 0;
    if (!scan(text.str(), "%d", mask)) return;
    ParseTimeSectionText(text, section);
    section.enable = renumbered(mask, &Kind::device, &Kind::record);
}

void writeSection(json::Builder text, TimeSection section) {
    section.enable = renumbered(section.enable, &Kind::record, &Kind::device);
    PacketTimeSection(text, section);
}

constexpr std::size_t days = 7; // of a table; the row behind them is for holidays

template <class Record>
auto sectionsOf(Record& r, std::size_t row) {
    return std::span(row < days ? r.TimeSection[row] : r.HolidayTimeSection);
}

// The same in a caller's longer table, as far as it reaches.
std::span<TimeSection> extendedSectionsOf(const RecordConfigInfo& r, std::size_t row) {
    constexpr std::size_t sections = 24;
    const std::size_t size = itemsIn(r.ExtTimeSectionCapacity, (days + 1) * sections);
    const std::size_t start = std::min(row * sections, size);
    return {r.ExtTimeSections + start, std::min(sections, size - start)};
}

constexpr auto schedule = []<class Io>(Io& io, auto& r) {
    const auto table = io.json["TimeSection"];
    if constexpr (Io::reading) r.HolidayPresent = table.size() > static_cast<int>(days);
    const std::size_t rows = days + (r.HolidayPresent != 0);
    if constexpr (Io::reading) {
        const auto read = [](json::Value texts, std::span<TimeSection> sections) {
            for (std::size_t i = 0; i < sections.size(); ++i) readSection(texts[i], sections[i]);
            return static_cast<std::int32_t>(sections.size());
        };
        for (std::size_t row = 0; row < rows; ++row) read(table[row], sectionsOf(r, row));
        if (r.ExtTimeSections) {
            r.ExtTimeSectionCount = 0;
            for (std::size_t row = 0; row <= days; ++row)
                r.ExtTimeSectionCount += read(table[row], extendedSectionsOf(r, row));
        }
    } else {
        const bool extended = r.ExtTimeSectionsEnable && r.ExtTimeSections;
        for (std::size_t row = 0; row < rows; ++row) {
            std::span<const TimeSection> sections = sectionsOf(r, row);
            if (extended) sections = extendedSectionsOf(r, row);
            for (std::size_t i = 0; i < sections.size(); ++i) writeSection(table[row][i], sections[i]);
        }
        io.json.removeNull("TimeSection");
    }
    if (r.HolidayPresent) io.flag("HolidayEnable", r.HolidayEnable);
};

constexpr auto backupLive = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("BackupRate", r.BackupRate);
    io.as("TimeSection", r.TimeSection, timeSection);
};

constexpr auto recordPlan = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r.Channel = io.origin.channel();
        r.LayoutMark = 3;
    }
    io.flag("Enable", r.Enable, Flag::one);
    schedule(io, r);
    io.num("PreRecord", r.PreRecord);
    io.num("MaxRecordTime", r.MaxRecordTime);
    io.flag("Redundancy", r.Redundancy);
    io.flag("SaveVideo", r.SaveVideo);
    io.flag("SaveAudio", r.SaveAudio);

    if (Io::reading || r.Stream >= 0) io.keeping().num("Stream", r.Stream);
    io.list("BackupLive", r.BackupLive, r.BackupLiveNum, backupLive);
    if (Io::reading || r.Format[0]) io.text("Format", r.Format);
};

constexpr Both sectionGroup{
    [](json::Value texts, auto& sections) { return ParseTimeSectionGroup(texts, sections); },
    [](json::Builder texts, const auto& sections) { return PacketTimeSectionGroup(texts, sections); }};

constexpr auto holidays = [](auto& io, auto& r) {
    io.flag("En", r.En);
    io.as("Chn", r.Chn, Settled{channelFromOne});
    io.nums("MonthSchedule", r.MonthSchedule);
    io.as("TimeSectionGroup", r.TimeSectionGroup, sectionGroup);
};

// Every device of a group keeps its place; the count tells how many of them have a name.
constexpr auto group = [](const Reader& io, const char* key, const char* name, auto& devices, auto& count,
                          const auto& members) {
    for (std::size_t i = 0; i < std::size(devices); ++i) {
        const Reader device(io.record(io.json[i]).json[key]);
        members(device, devices[i]);
        count += device.json[name].present();
    }
};

constexpr auto videoInDev = [](auto& io, auto& r) {
    io.text("Name", r.Name);
    io.text("ID", r.ID);
    io.text("Type", r.Type);
    io.num("TotalChan", r.TotalChan);
    io.num("TotalAlarmChan", r.TotalAlarmChan);
    io.text("IP", r.IP);
    io.num("Status", r.Status);
};
constexpr auto videoInDevGroup = [](auto& io, auto& r) {
    group(io, "VideoInDev", "Name", r.VideoInDev, r.VideoInDevNum, videoInDev);
};

constexpr auto devRecord = [](auto& io, auto& r) {
    io.text("DevName", r.DevName);
    io.text("DevIP", r.DevIP);
    io.text("ChanID", r.ChanID);
    io.text("ChanName", r.ChanName);
    io.text("StoragePosition", r.StoragePosition);
    io.num("Status", r.Status);
};
constexpr auto devRecordGroup = [](auto& io, auto& r) {
    group(io, "DevRecord", "DevName", r.DevRecord, r.DevRecordNum, devRecord);
};

constexpr auto managerCaps = [](auto& io, auto& r) {
    io.flag("SupportHoliday", r.SupportHoliday);
    io.flag("SupportExtraRecordMode", r.SupportExtraRecordMode);
    io.num("MaxPreRecordTime", r.MaxPreRecordTime);
    io.num("MaxRemoteBitrate", r.MaxRemoteBitrate);
    io.num("MaxRemoteRawBitrate", r.MaxRemoteRawBitrate);
    io.num("MaxStreams", r.MaxStreams);
    io.flag("SupportRecordConfig", r.SupportRecordConfig);
};

constexpr Reading groupOfOwnName{
    .result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"Record", codec<RecordConfigInfo>(recordPlan), tableOver(Records::perItem), rootOf(Root::perSize)},
    {"HolidaySchedule",
     codec<HolidayScheduleConfigInfo>(holidays),
     {.result = Result::notFalse,
      .source = ownName,
      .noTable = NoTable::noRecord,
      .records = Records::perItem},
     {.root = Root::array, .tooSmall = TooSmall::null, .underOwnName = true}},
    {"VideoInDevGroup", readOnly<VideoInDevGroupConfigInfo>(videoInDevGroup), groupOfOwnName},
    {"DevRecordGroup", readOnly<DevRecordGroupConfigInfo>(devRecordGroup), groupOfOwnName},
    {"recordManager.getCaps",
     readOnly<RecordManagerCaps>(managerCaps),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::noRecord}},
};

} // namespace

extern const Family recordTables = {rows};

} // namespace devcodec::config
