// The disks of a recorder, the arrays, pools and groups that they are joined to, and the services on them.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"
#include "protocol/convert/members.h"

#include <devcodec/config/disks.h>

#include <bitset>
#include <cstdio>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<RaidConfigInfo> = versions::raid;
template <>
inline constexpr versions::Layout versions::layoutOf<StorageGroupConfigInfo> = versions::storageGroup;

namespace config {

namespace {

constexpr auto diskMembers = [](auto& io, auto& r) {
    io.num("Chan", r.Chan);
    io.num("Capacity", r.Capacity);
    io.num("RemainSpace", r.RemainSpace);
    io.num("Status", r.Status);
    io.num("UsedSatus", r.UsedSatus);
    io.text("RaidName", r.RaidName);
    io.text("Type", r.Type);
    io.num("HotBack", r.HotBack);
    io.num("Tank", r.Tank);
};
// Some devices wrap each item of a list in a member of its own.
constexpr auto disk = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        if (io.json["HardDisk"].present()) return io.object("HardDisk", r, diskMembers);
    diskMembers(io, r);
};
constexpr auto tank = [](auto& io, auto& r) {
    io.text("Name", r.Name);
    io.list("HardDiskGroup", r.Disks, r.DiskCount, disk);
};
constexpr auto tanks = [](auto& io, auto& r) { io.list(self, r.Tanks, r.TankCount, tank); };

// "Status" is a list, or the one status; StatusCount 0 stands for the latter too.
constexpr auto raidStatus = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        const json::Value status = io.json["Status"];
        io.nums("Status", r.StatusList, r.StatusCount);
        if (status.present() && !status.isArray()) {
            r.StatusCount = 1;
            r.StatusList[0] = status;
        }
        r.Status = r.StatusList[0];
    } else if (r.StatusCount == 0) {
        io.json["Status"][0] = std::int32_t{r.Status};
    } else {
        io.nums("Status", r.StatusList, r.StatusCount);
    }
};
constexpr auto raidGroupMembers = [](auto& io, auto& r) {
    io.text("Name", r.Name);
    io.num("Type", r.Type);
    raidStatus(io, r);
    io.nums("Member", r.Members, r.MemberCount);
    io.num("Capacity", r.Capacity);
    io.num("Tank", r.Tank);
    io.num("RemainSpace", r.RemainSpace);
};
constexpr auto raidGroup = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        if (io.json["Raid"].isNull()) return raidGroupMembers(io, r);
    io.object("Raid", r, raidGroupMembers);
};
constexpr auto raidGroups = [](auto& io, auto& r) { io.list(self, r.Groups, r.GroupCount, raidGroup); };

constexpr auto raid = [](auto& io, auto& r) {
    io.num("Level", r.Level);
    io.texts("Members", r.Members, r.MemberCount);
};

// A disk or an array by its name or its number, which becomes a text.
constexpr Both member{[](json::Value sent, char (&field)[128]) {
                          if (sent.isInteger())
                              std::snprintf(field, sizeof field, "%d", sent.i32());
                          else
                              sent.text(field);
                      },
                      nullptr};
constexpr auto pool = [](auto& io, auto& r) {
    io.inside("StoragePool", [&](auto& storage) {
        storage.text("Name", r.Name);
        storage.list("Member", r.Members, r.MemberCount, member);
        storage.num("Used", r.Used);
        storage.num("Capacity", r.Capacity);
        storage.num("Status", r.Status);
        storage.num("Tank", r.Tank);
    });
};
constexpr auto pools = [](auto& io, auto& r) { io.list(self, r.Pools, r.PoolCount, pool); };

constexpr auto position = [](auto& io, auto& r) {
    io.inside("StoragePosition", [&](auto& storage) {
        storage.text("Name", r.Name);
        storage.text("StoragePoolName", r.StoragePoolName);
        storage.num("Used", r.Used);
        storage.num("Capacity", r.Capacity);
        storage.num("Status", r.Status);
    });
};
constexpr auto positions = [](auto& io, auto& r) { io.list(self, r.Positions, r.PositionCount, position); };

constexpr auto channel = [](auto& io, auto& r) {
    io.num("MaxPictures", r.MaxPictures);
    io.text("Path", r.Path);
};
constexpr auto group = [](auto& io, auto& r) {
    io.text("Name", r.Name);
    io.text("Memo", r.Memo);
    io.num("FileHoldTime", r.FileHoldTime);
    io.flag("OverWrite", r.OverWrite, Flag::one);
    io.text("RecordPathRule", r.RecordPathRule);
    io.text("PicturePathRule", r.PicturePathRule);
    io.text("CustomName", r.CustomName);
    io.list("Channels", r.Channels, r.ChannelCount, channel);
    io.texts("SubDevices", r.SubDevices, r.SubDeviceCount, Empty::null);
};

// The count tells how many members the device has, also when there is no room for all. Behind them the array
// is 0xFF. A group that is written without an array keeps its members.
constexpr auto deviceGroup = []<class Io>(Io& io, auto& r) -> bool {
    const auto members = callers(r.Members, r.MaxMembers);
    io.text("Name", r.Name);
    io.num("Index", r.Index);
    if constexpr (Io::reading) {
        io.nums("Members", members, r.MemberCount);
        std::ranges::fill(members.subspan(r.MemberCount), std::uint8_t{0xFF});
        r.MemberCount = r.Members ? io.json["Members"].size() : 0;
    } else if (r.Members) {
        if (itemsIn(r.MemberCount, SIZE_MAX) > members.size()) return false;
        io.nums("Members", members, r.MemberCount, Empty::written);
    }
    return true;
};

// A device belongs to one group only.
std::int32_t packDeviceGroups(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                              char* text, std::uint32_t size) {
    const std::span groups(static_cast<const StorageDevGroupConfigInfo*>(input),
                           inputSize / sizeof(StorageDevGroupConfigInfo));
    std::bitset<256> seen;
    for (const StorageDevGroupConfigInfo& one : groups) {
        const auto members = callers(one.Members, one.MaxMembers);
        for (const std::uint8_t device : members.first(itemsIn(one.MemberCount, members.size()))) {
            if (seen[device]) return 0;
            seen.set(device);
        }
    }
    return packRecords(configuration, input, inputSize, text, size);
}

constexpr Reading atRoot{.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord};

// ---- services: what those of a recorder can do, and how those of a storage server are ----

constexpr auto uploadCaps = []<class Io>(Io& io, auto& r) {
    io.num("MaxUploadFileSize", r.MaxUploadFileSize);
    return io.json["MaxUploadFileSize"].present();
};
constexpr auto logCaps = [](auto& io, auto& r) {
    io.num("MaxSize", r.MaxSize);
    io.num("MaxPageSize", r.MaxPageSize);
    io.flag("SupportStartNo", r.SupportStartNo);
    io.flag("SupportTypeFilter", r.SupportTypeFilter);
    io.flag("SupportTimeFilter", r.SupportTimeFilter);
    io.flag("SupportRealUTC", r.SupportRealUTC);
};

// What runs on a storage server, and how it is.
constexpr auto ipsServer = [](auto& io, auto& r) {
    const auto status = [](auto& server, const char* service, std::uint8_t& field) {
        server.inside(service, [&](auto& of) { of.num("Status", field); });
    };
    io.texts("SupportServer", r.SupportServer, r.SupportServerNum);
    io.texts("SvrSuppSubServer", r.SvrSuppSubServer, r.SvrSuppSubServerNum);
    io.inside("Svr", [&](auto& server) {
        status(server, "CMS", r.CMSStatus);
        status(server, "DMS", r.DMSStatus);
        status(server, "MTS", r.MTSStatus);
        status(server, "SS", r.SSStatus);
        status(server, "RMS", r.RMSStatus);
        status(server, "DBR", r.DBRStatus);
    });
    status(io, "Svrd", r.SvrdStatus);
    status(io, "DataBase", r.DataBaseStatus);
    status(io, "DataBased", r.DataBasedStatus);
    status(io, "NtpServer", r.NtpServerStatus);
    status(io, "NtpServerd", r.NtpServerdStatus);
    status(io, "VireoII", r.VireoIIStatus);
    status(io, "VireoIId", r.VireoIIdStatus);
    status(io, "Samba", r.SambaStatus);
    status(io, "Nfs", r.NfsStatus);
    status(io, "Ftp", r.FtpStatus);
    status(io, "iScsi", r.iScsiStatus);
};

constexpr Reading caps{.clear = Clear::nothing, .source = "caps", .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"HardDiskTank", codec<HardDiskTankConfigInfo>(tanks), atRoot},
    {"RaidGroup", codec<RaidGroupConfigInfo>(raidGroups), atRoot, {.underOwnName = true}},
    {"StoragePoolGroup", readOnly<StoragePoolGroupConfigInfo>(pools), atRoot},
    {"StoragePositionGroup", readOnly<StoragePositionGroupConfigInfo>(positions), atRoot},
    {"Raid", keyedBy<&RaidConfigInfo::Name>(codec<RaidConfigInfo>(raid)), tableOver(Records::named),
     rootOf(Root::named)},
    {"StorageGroup",
     codec<StorageGroupConfigInfo>(group),
     {.noTable = NoTable::noRecord,
      .records = Records::perItem,
      .types = anArray,
      .otherType = NoTable::noRecord},
     {.root = Root::array}},
    {.name = "StorageDevGroup",
     .record = codec<StorageDevGroupConfigInfo>(deviceGroup),
     .reading = {.clear = Clear::members,
                 .noTable = NoTable::refusedAsEmpty,
                 .records = Records::perSent,
                 .types = anArray,
                 .otherType = NoTable::refusedAsEmpty},
     .writing = {.root = Root::array},
     .pack = packDeviceGroups},
    {"FileManager.getCaps", readOnly<FileManagerCaps>(uploadCaps), caps},
    {"log.getCaps", readOnly<LogCaps>(logCaps), caps},
    {"IpsServer",
     readOnly<IpsServerConfigInfo>(ipsServer),
     {.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family disksTables = {rows};

} // namespace config

} // namespace devcodec
