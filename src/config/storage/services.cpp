// What the services of a recorder can do, and how those of a storage server are.

#include "config/storage/families.h"
#include "protocol/convert/members.h"

#include <devcodec/config/disks.h>

namespace devcodec::config::storage {

namespace {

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
    {"FileManager.getCaps", readOnly<FileManagerCaps>(uploadCaps), caps},
    {"log.getCaps", readOnly<LogCaps>(logCaps), caps},
    {"IpsServer",
     readOnly<IpsServerConfigInfo>(ipsServer),
     {.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord}},
};

} // namespace

const Family services = {rows};

} // namespace devcodec::config::storage
