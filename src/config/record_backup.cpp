// The devices that a recorder backs up its recordings to.

#include "config/configuration.h"
#include "protocol/convert/layouts.h"
#include "protocol/convert/remote_device.h"
#include "utils/versioned_array.h"

#include <devcodec/config/record_backup.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_RECORD_BACKUP_RESTORE_INFO> =
    versions::recordBackupRestore;

namespace config {

namespace {

constexpr auto backup = []<class Io>(Io& io, auto& r) {
    io.num("BitrateLimit", r.nBitrateLimit);
    const VersionedArray devices(r.pstuDevices, r.nMaxDeviceCount);
    RemoteDeviceConfigInfo device;
    if constexpr (Io::reading) {
        std::size_t taken = 0;
        io.json["BackupDevices"].members([&](std::string_view id, json::Value member) {
            if (taken == devices.size() || member.isNull() || isSetting(member)) return;
            versions::clear(device);
            versions::copyOwn(devices.toFill(taken), std::as_writable_bytes(std::span(&device, 1)),
                              versions::remoteDevice);
            text::toLocal(id, device.szID);
            const Reader members(member, Missing::cleared);
            remoteDevice(members, device);
            versions::toCaller(device, devices[taken++]);
        });
        r.nRetDeviceCount = static_cast<std::int32_t>(taken);
        for (; taken < devices.size(); ++taken) { // what was deleted on the device isn't written again
            versions::clear(device);
            versions::copyOwn(devices.toFill(taken), std::as_writable_bytes(std::span(&device, 1)),
                              versions::remoteDevice);
            versions::toCaller(device, devices[taken]);
        }
    } else {
        for (std::size_t i = 0; i < devices.size(); ++i) {
            if (!versions::fromCaller(devices[i], device) || !device.szID[0]) continue;
            device.dwSize = static_cast<std::uint32_t>(devices[i].size()); // see hasField
            const Writer member(io.json["BackupDevices"][text::toUtf8(text::field(device.szID))]);
            remoteDeviceOfAnyVersion(member, std::as_const(device));
        }
    }
};

constexpr Configuration rows[] = {
    {"RecordBackupRestore",
     codec<CFG_RECORD_BACKUP_RESTORE_INFO>(backup),
     {.clear = Clear::members, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
};

} // namespace

extern const Family recordBackupTables = {rows};

} // namespace config

} // namespace devcodec
