#include "protocol/convert/storage.h"

#include "protocol/convert/members.h"

namespace devcodec {
namespace {

constexpr std::string_view orderNames[] = {"", "Ascent", "Descent"};

constexpr auto storagePoint = [](auto& io, auto& r) {
    io.num("Local", r.nLocal, Absent{-1});
    io.flag("FTP", r.bFTP);
    io.text("RealtimeCompress", r.szRealtimeCompress, Empty::left);
    io.text("Redundant", r.szRedundant, Empty::left);
    io.text("Remote", r.szRemote, Empty::left);
    io.flag("AutoSync", r.bAutoSync);
    io.num("AutoSyncRange", r.nAutoSyncRange, Absent{-1});
    io.flag("LocalForEmergency", r.bLocalForEmergency);
    io.num("CompressBefore", r.nCompressBefore, Absent{-1});
    io.flag("Custom", r.bCustom);
    io.word({"Order", r.emOrder}, r.emOrder, orderNames);
    io.flag("USB", r.bUSB);
};

} // namespace

void ParseStoragePoint(json::Value point, StoragePoint& r) noexcept {
    Reader io(point);
    storagePoint(io, r);
}

void PacketStoragePoint(json::Builder point, const StoragePoint& r) {
    Writer io(point);
    storagePoint(io, r);
}

void ParseDiskSmartAttribute(json::Value attribute, DiskSmartAttribute& r) noexcept {
    r.nID = attribute["ID"];
    r.nCurrent = attribute["Current"];
    attribute["Name"].text(r.szName);
    r.nWorst = attribute["Worst"];
    r.nThreshold = attribute["Threshold"];
    attribute["Raw"].text(r.szRaw);
    r.nPredict = attribute["Predict"];
    const json::Value sync = attribute["Sync"];
    r.nSync = sync.present() && sync.i32() >= 0 ? sync.i32() : -1;
}

} // namespace devcodec
