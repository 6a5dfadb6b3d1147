// What an analysing device takes its pictures from.

#include "config/configuration.h"
#include "protocol/convert/remote_device.h"

#include <devcodec/config/analyse_source.h>

#include <algorithm>

namespace devcodec::config {

namespace {

constexpr std::string_view streamNames[] = {"Snapshot", "Main", "Extra1", "Extra2", "Extra3", "Object"};
constexpr std::string_view sourceTypeNames[] = {"RealStream", "FileStream"};
constexpr std::string_view fileTypeNames[] = {"", "Record", "Picture"};
constexpr std::string_view channelTypeNames[] = {"Digital", "Anolog", "Both"};
constexpr Wording inAnyCase{.anyCase = true, .empty = Empty::left};

constexpr auto source = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) std::ranges::fill(r.stuDeviceInfo.szID, '\0'); // no name in a table
    io.flag("Enable", r.bEnable);
    io.num("Channel", r.nChannel);
    io.word("Stream", r.emStream, streamNames, inAnyCase);
    io.text("Device", r.szDevice);
    io.object({"DeviceInfo", r.abDeviceInfo}, r.stuDeviceInfo, remoteDevice);
    io.word("SourceType", r.emSourceType, sourceTypeNames, inAnyCase);
    if (Io::reading || r.emSourceType == 1)
        io.inside("FileStreamInfo", [&](auto& file) {
            file.text("FilePath", r.szFilePath);
            file.word("FileStreamType", r.emFileStreamType, fileTypeNames, inAnyCase);
        });
};

constexpr auto snapSource = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.bytes("Device", r.szDevice);
    io.num("Channel", r.nChannel);
    io.num("LinkVideoChannel", r.nLinkVideoChannel);
};
// One source is an object, several are a list.
constexpr auto snapSources = []<class Io>(Io& io, auto& r) -> bool {
    if constexpr (Io::reading) {
        const bool one = io.json.present() && !io.json.isArray();
        if (one) r.nItemNum = 1;
        if (one) snapSource(io, r.stuRecords[0]);
        if (one) return true;
    } else {
        if (r.nItemNum > std::size(r.stuRecords)) return false;
        if (r.nItemNum == 1) return snapSource(io, r.stuRecords[0]), true;
    }
    io.list(self, r.stuRecords, r.nItemNum, snapSource);
    return true;
};

constexpr auto whole = [](auto& io, auto& r) {
    io.word("VideoChannelType", r.emVideoChannelType, channelTypeNames, inAnyCase);
};

constexpr Configuration rows[] = {
    {"VideoAnalyseSource",
     codec<VideoAnalyseSourceInfo>(source),
     {.clear = Clear::members, .result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"SnapSource",
     codec<SnapSourceInfo>(snapSources),
     {.result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"VideoAnalyseWhole", codec<VideoAnalyseWholeInfo>(whole), {.noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family analyseSourceTables = {rows};

} // namespace devcodec::config
