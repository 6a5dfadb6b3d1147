// Where a device stores recordings in the network: a table of servers, or the one server of older devices.

#include "config/configuration.h"

#include <devcodec/config/nas.h>

#include <algorithm>

namespace devcodec::config {

namespace {

constexpr std::string_view protocolNames[] = {"FTP", "SMB", "ISCSI", "NFS"};
constexpr std::string_view encodingNames[] = {"UTF-8", "GB2312"};
constexpr std::string_view cloudNames[] = {"", "BaiduCloud", "GoogleDrive", "Dropbox"};

constexpr auto server = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        if (io.json.isNull()) return false;
    io.flag("Enable", r.Enable);
    io.text("Name", r.Name);
    io.word("Protocol", r.Protocol, protocolNames, {.bothWays = true});
    io.text("Address", r.Address);
    io.num("Port", r.Port);
    io.text("UserName", r.UserName);
    io.text("Password", r.Password);
    io.text("Directory", r.Directory);
    io.word("CharacterEncoding", r.CharacterEncoding, encodingNames, {.bothWays = true});
    io.num("TimeOut", r.TimeOut);
    io.num("StreamID", r.StreamID);
    io.as("UpdateTime", r.UpdateTime, Both{ParseTimeTextMs, PacketTimeTextMs});
    io.word("CloudProtocol", r.CloudProtocol, cloudNames, {.empty = Empty::left});
    io.text("SubDirectory", r.SubDirectory);
    return true;
};

// Older devices: {"En0": 1, "Time0": "08:00:00-18:00:00", "En1": ...} for each day of each channel.
constexpr Both sectionTimes{
    [](json::Value text, TimeSection& section) {
        std::int32_t times[6] = {};
        ParseTimeRangeText(text, times);
        section = {section.enable, times[0], times[1], times[2], times[3], times[4], times[5]};
    },
    [](json::Builder text, const TimeSection& section) {
        const std::int32_t times[] = {section.beginHour, section.beginMinute, section.beginSecond,
                                      section.endHour,   section.endMinute,   section.endSecond};
        PacketTimeRangeText(text, times);
    }};

constexpr auto day = []<class Io>(Io& io, auto& sections) {
    constexpr const char* names[][2] = {{"En0", "Time0"}, {"En1", "Time1"}};
    for (std::size_t i = 0; i < std::size(names); ++i) {
        if constexpr (Io::reading) // times alone don't count
            if (io.json[names[i][0]].isNull()) continue;
        io.num(names[i][0], sections[i].enable);
        io.as(names[i][1], sections[i], sectionTimes);
    }
};

constexpr auto week = [](auto& io, auto& days) {
    std::size_t count = std::size(days);
    io.list(self, days, count, day);
};

constexpr auto olderServer = []<class Io>(Io& io, auto& r) {
    io.num("En", r.nEnable);
    io.num("Version", r.nVersion);
    io.num("Protocol", r.nProtocol);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.text("Directory", r.szDirectory);
    io.num("FileLen", r.nFileLen);
    io.num("Interval", r.nInterval);

    std::int32_t channels = r.nChannelCount;
    if constexpr (!Io::reading)
        if (channels == 0) {
            const auto last = std::ranges::find_if(std::rbegin(r.stuChnTime), std::rend(r.stuChnTime),
                                                   [](const auto& days) { return isSet(days); });
            channels = static_cast<std::int32_t>(std::rend(r.stuChnTime) - last);
        }
    io.list("ChnTime", r.stuChnTime, channels, week);
};

constexpr auto storage = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        const json::Value reply = io.origin.reply;
        if (reply["NAS"].present()) {
            Reader(reply).object("NAS", r.NasRoot, olderServer);
            return true;
        }
        r.Format = 1;
        if (!reply["result"].flag()) return false;
    } else if (r.Format == 0 && r.ServerCount == 0 && isSet(r.NasRoot)) {
        io.object("NAS", r.NasRoot, olderServer);
        return true;
    }
    io.list(self, r.Servers, r.ServerCount, server, Empty::written);
    return true;
};

constexpr Configuration rows[] = {
    {"NAS", codec<NASConfigInfo>(storage), {.result = Result::ignored, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family nasTables = {rows};

} // namespace devcodec::config
