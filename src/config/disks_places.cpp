// Where recordings go: the kinds of recording of each channel, storage in the network, and directories.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/layouts.h"
#include "protocol/convert/members.h"

#include <devcodec/config/disks.h>

#include <cstring>
#include <memory>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<MetaDataServerConfigInfo> = versions::metaDataServer;

namespace versions {
constexpr Field storagePoint[] = {u32, u8, 3 * text(256), 4 * u32};
}
template <>
inline constexpr versions::Layout versions::layoutOf<RecordStoragePointInfo> = versions::storagePoint;

namespace config {

namespace {

constexpr std::string_view kindNames[] = {
    "TimingRecord", "ManualRecord",   "VideoDetectRecord", "AlarmRecord",         "CardRecord",
    "EventRecord",  "TimingSnapShot", "ManualSnapShot",    "VideoDetectSnapShot", "AlarmSnapShot",
    "CardSnapShot", "EventSnapShot",  "TimingExtra1Record"};
constexpr Both kind{
    [](std::string_view name, auto& r) { r.Kind = TextToEnum(name, kindNames, UnknownWord::pastEnd); },
    [](const auto& r) { return EnumToText(r.Kind, kindNames, ZeroWord::own); }};

constexpr auto point = []<class Io>(Io& io, auto& r) {
    if (r.Kind >= std::size(kindNames)) return false; // a kind that the library doesn't know takes no entry
    if constexpr (Io::reading) r.dwSize = sizeof r;
    io.template num<std::int8_t>("Local", r.Local);
    io.text("RealtimeCompress", r.RealtimeCompress);
    io.text("Redundant", r.Redundant);
    io.text("Remote", r.Remote);
    io.flag("AutoSync", r.AutoSync);
    io.num("AutoSyncRange", r.AutoSyncRange);
    io.flag("LocalForEmergency", r.LocalForEmergency);
    io.num("CompressBefore", r.CompressBefore);
    return true;
};
constexpr auto points = [](auto& io, auto& r) { io.named(self, r.Points, r.PointCount, kind, point); };

using Channel = RecordStoragePointConfigInfo;

// Entries of an older application are shorter and lie closer together. One that doesn't tell its size is of
// this version; blank, it would pass for a TimingRecord without settings.
std::unique_ptr<Channel> ofThisVersion(const Channel& callers) {
    auto channel = std::make_unique<Channel>();
    channel->PointCount = callers.PointCount;
    constexpr std::uint32_t own = sizeof(RecordStoragePointInfo);
    const auto entries = std::as_bytes(std::span(callers.Points));
    const std::uint32_t told = versions::stride(entries), stride = told ? told : own;
    for (std::size_t i = 0; i < itemsIn(callers.PointCount, std::size(channel->Points)); ++i) {
        RecordStoragePointInfo& entry = channel->Points[i];
        versions::clear(entry);
        if ((i + 1) * stride <= entries.size() &&
            !versions::fromCaller(entries.subspan(i * stride, stride), entry) && stride == own)
            entry = callers.Points[i];
    }
    return channel;
}

// The list has a size of its own, which tells it from the record of one channel.
std::int32_t parsePoints(const Configuration& configuration, const char* text, void* output,
                         std::uint32_t size, std::uint32_t* returned) {
    if (size != sizeof(RecordStoragePointList))
        return parseRecords(configuration, text, output, size, returned);
    RecordStoragePointList& list = *static_cast<RecordStoragePointList*>(output);
    const json::Document reply = readReply(text, configuration.reading.result, anArray);
    if (!reply.valid() || list.dwSize < sizeof list) return 0;
    const json::Value table = reply["params"]["table"];
    const auto channels = callers(list.Lists, list.ListCount);
    list.RetListCount = table.isArray() ? table.size(channels.size()) : 0;
    for (Channel& channel : channels) channel.PointCount = 0; // also behind the last one that is read
    for (std::int32_t i = 0; i < list.RetListCount; ++i) {
        Channel& channel = channels[static_cast<std::size_t>(i)];
        std::memset(&channel, 0, sizeof channel);
        if (!readRecord(configuration.record, table[i], &channel, {reply.root(), i})) return 0;
    }
    if (returned) *returned = sizeof list;
    return 1;
}

std::int32_t packPoints(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                        char* text, std::uint32_t size) {
    if (size == 0) return 0;
    json::Document document;
    if (inputSize == sizeof(RecordStoragePointList)) {
        const auto& list = *static_cast<const RecordStoragePointList*>(input);
        auto channels = callers(list.Lists, list.ListCount);
        if (list.dwSize < sizeof list || channels.empty()) return 0;
        channels = withoutEmptyEnd(channels, list.RetListCount,
                                   [](const Channel& channel) { return channel.PointCount <= 0; });
        for (std::size_t i = 0; i < channels.size(); ++i)
            configuration.record.write(ofThisVersion(channels[i]).get(), document.build()[i]);
    } else {
        if (inputSize < sizeof(Channel)) return 0;
        configuration.record.write(ofThisVersion(*static_cast<const Channel*>(input)).get(),
                                   document.build());
    }
    return writeOut(document.root(), text, size);
}

constexpr auto toGroup = [](auto& io, auto& r) {
    io.as("Channel", r.Channel, channelFromOne);
    io.flag("Enable", r.Enable);
    io.text("GroupName", r.GroupName);
    io.num("Index", r.Index);
};

constexpr auto metaDataServer = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable, Flag::one);
    io.text("Address", r.Address);
    io.num("Port", r.Port);
    io.text("UserName", r.UserName);
    io.text("Password", r.Password);
    io.text("DeviceID", r.DeviceID);
};

// The bits of a section stand in another order here than in JSON.
constexpr std::int32_t maskFromDevice(std::int32_t mask) {
    return (mask & 2 ? 1 : 0) | (mask & 4 ? 2 : 0) | (mask & 1 ? 4 : 0);
}
constexpr std::int32_t maskToDevice(std::int32_t mask) {
    return (mask & 1 ? 2 : 0) | (mask & 2 ? 4 : 0) | (mask & 4 ? 1 : 0);
}
using Week = TimeSection[7][2];
constexpr Both week{[](json::Value channel, Week& sections) {
                        std::memset(sections, 0, sizeof sections);
                        ParseTimeSectionTable(channel["TimeSchedule"], sections);
                        for (auto& day : sections)
                            for (TimeSection& section : day) section.enable = maskFromDevice(section.enable);
                    },
                    [](json::Builder channel, const Week& sections) {
                        Week sent;
                        std::memcpy(sent, sections, sizeof sent);
                        for (auto& day : sent)
                            for (TimeSection& section : day) section.enable = maskToDevice(section.enable);
                        PacketTimeSectionTable(channel["TimeSchedule"], sent);
                    }};
constexpr auto remoteGroup = []<class Io>(Io& io, auto& r) {
    // Who only writes needn't say how much room there is.
    const std::uint32_t room =
        Io::reading || r.MaxChannels > 0 ? r.MaxChannels : std::min(r.ChannelCount, 256U);
    io.text("Name", r.Name);
    io.num("FileLength", r.FileLength);
    io.num("Interval", r.Interval);
    io.list("Channels", callers(r.Channels, room), r.ChannelCount, week);
};
// Channels that are to be written but aren't there would be lost on the device.
constexpr auto remoteGroups = []<class Io>(Io& io, auto& r) {
    if constexpr (!Io::reading)
        for (std::size_t i = 0; i < itemsIn(r.GroupCount, std::size(r.Groups)); ++i)
            if (r.Groups[i].ChannelCount > 0 && !r.Groups[i].Channels) return false;
    io.list(self, r.Groups, r.GroupCount, remoteGroup);
    return true;
};

constexpr auto directories = [](auto& io, auto& r) {
    io.text("BackgroudImageDirectory", r.BackgroudImageDirectory);
    io.text("WindowIconDirectory", r.WindowIconDirectory);
    io.text("EventVoiceDirectory", r.EventVoiceDirectory);
};

constexpr Configuration rows[] = {
    {.name = "RecordStoragePoint",
     .record = codec<Channel>(points),
     .reading = {.result = Result::notFalse, .noTable = NoTable::emptyRecord},
     .parse = parsePoints,
     .pack = packPoints},
    {"RecordToGroup",
     codec<RecordToGroupConfigInfo>(toGroup),
     {.noTable = NoTable::refusedAsEmpty,
      .records = Records::perSent,
      .types = anArray,
      .otherType = NoTable::refusedAsEmpty},
     {.root = Root::array}},
    {"MetaDataServer", codec<MetaDataServerConfigInfo>(metaDataServer)},
    {"RemoteStorageLimit",
     codec<RemoteStorageLimitConfigInfo>(remoteGroups),
     {.clear = Clear::members, .result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"SpecialDirectoryDefine",
     codec<SpecialDirectoryDefineConfigInfo>(directories),
     {.noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family disksPlacesTables = {rows};

} // namespace config

} // namespace devcodec
