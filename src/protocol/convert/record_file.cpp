#include "protocol/convert/record_file.h"

#include "utils/log.h"
#include "utils/text.h"

#include <algorithm>

namespace devcodec {

namespace {

bool hasFlag(const RecordFileSource& file, std::uint32_t flag) noexcept {
    return std::find(file.flags.begin(), file.flags.end(), flag) != file.flags.end();
}

bool isWanted(const RecordFileInfo& info, const RecordFileWindow& window) noexcept {
    return window.typeWanted == 0 || info.byRecordFileType == window.typeWanted - 1;
}

void fill(const RecordFileSource& file, RecordFileInfo& info) noexcept {
    info = {};
    info.nChannel = file.nChannel;
    text::copy(file.szFileName, info.szFileName);
    info.nValueE = file.nValueE;
    info.nSizeKB = static_cast<std::uint32_t>(file.nSize / 1024);
    info.nValueD = file.nValueD;
    info.nValueC = file.nValueC;
    info.byRecordFileType = GetRecordFileType(file);
    info.byFlagTwo = hasFlag(file, 2);
    info.byValueA = file.byValueA;
    info.byValueB = static_cast<std::uint8_t>(file.byValueB - 1);
}

// False when nothing is left of the file.
bool clip(const RecordFileWindow& window, const RecordFileSource& file, DateTime& start,
          DateTime& end) noexcept {
    if (!window.clip) return true;
    if (CompareTimes(start, window.stuStart) < 0) start = window.stuStart;
    if (CompareTimes(end, window.stuEnd) > 0) end = window.stuEnd;
    const auto order = CompareTimes(start, end);
    return order < 0 || (order == 0 && file.bWholeFile);
}

template <std::size_t size>
std::uint32_t copyList(const std::vector<std::uint32_t>& from, std::uint32_t (&to)[size]) noexcept {
    const std::size_t count = std::min(from.size(), size);
    std::copy_n(from.begin(), count, to);
    return static_cast<std::uint32_t>(count);
}

} // namespace

RecordFileType GetRecordFileType(const RecordFileSource& file) noexcept {
    if (file.bWholeFile) return RECORD_FILE_WHOLE;
    if (file.events.empty()) return RECORD_FILE_REGULAR;
    if (hasFlag(file, 14)) return RECORD_FILE_MARKED;
    for (const std::uint32_t event : file.events) switch (event) {
        case 0x11d: // AlarmLocal
        case 0x172: // AlarmIPC
            return RECORD_FILE_ALARM;
        case 0x11c: return RECORD_FILE_MOTION; // VideoMotion
        case 0x173: return RECORD_FILE_POS;    // Pos
        }
    return RECORD_FILE_EVENT;
}

bool ConvertRecordFile(const RecordFileSource& file, const RecordFileWindow& window,
                       RecordFileInfo& info) noexcept {
    if (CompareTimes(file.stuStart, window.stuEnd) > 0 || CompareTimes(file.stuEnd, window.stuStart) < 0)
        return false;
    if (CompareTimes(file.stuStart, file.stuEnd) > 0) {
        log::error()("A record file ends before it starts");
        return false;
    }
    fill(file, info);
    info.stuStartTime = file.stuStart;
    info.stuEndTime = file.stuEnd;
    return clip(window, file, info.stuStartTime, info.stuEndTime) && isWanted(info, window);
}

bool ConvertRecordFile(const RecordFileSource& file, const RecordFileWindow& window,
                       RecordFileInfoEx& info) noexcept {
    info = {};
    if (file.nSourceKind == 0) {
        if (!ConvertRecordFile(file, window, info.stuInfo)) return false;
    } else if (file.nSourceKind == 1) {
        fill(file, info.stuInfo);
        info.stuRealStartTime = file.stuRealStart;
        info.stuRealEndTime = file.stuRealEnd;
        if (!clip(window, file, info.stuRealStartTime, info.stuRealEndTime) ||
            !isWanted(info.stuInfo, window))
            return false;
    } else {
        return false;
    }
    info.nEventCount = copyList(file.events, info.nEvents);
    info.nFlagCount = copyList(file.flags, info.nFlags);
    info.nSourceKind = file.nSourceKind;
    return true;
}

} // namespace devcodec
