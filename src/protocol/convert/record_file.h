// What a search for recorded files finds, made into the records that applications get.
//
//     RecordFileWindow window{.stuStart = from, .stuEnd = to, .clip = true};
//     for (const RecordFileSource& file : found)
//         if (RecordFileInfo info; ConvertRecordFile(file, window, info)) files.push_back(info);
//     std::sort(files.begin(), files.end(), StartsEarlier{});
#pragma once

#include "protocol/convert/time.h"
#include "utils/heap.h"

#include <devcodec/request/record_file.h>

#include <cstdint>
#include <string>
#include <vector>

namespace devcodec {

// One file, as the device describes it.
struct RecordFileSource {
    std::uint32_t nChannel = 0;
    std::string szFileName;  // in the local code page
    std::uint64_t nSize = 0; // in bytes
    DateTime stuStart = {}, stuEnd = {};
    bool bWholeFile = false;
    std::vector<std::uint32_t> events; // codes of intelligent events
    std::vector<std::uint32_t> flags;
    std::uint32_t nSourceKind = 0;               // 1: the real times count, else the others
    DateTime stuRealStart = {}, stuRealEnd = {}; // UTC

    // The device's own values; applications get B less by 1.
    std::uint8_t byValueA = 0, byValueB = 0;
    std::uint32_t nValueC = 0, nValueD = 0, nValueE = 0;
};

// What the application searches for.
struct RecordFileWindow {
    DateTime stuStart = {}, stuEnd = {};
    bool clip = false;            // times beyond the window are moved to its ends
    std::uint32_t typeWanted = 0; // 0: files of any type, else one more than the RecordFileType
};

RecordFileType GetRecordFileType(const RecordFileSource& file) noexcept;

// False for a file that wasn't searched for: it lies outside the window, has another type, or nothing of it
// is left in the window. Only whole files may end when they start.
bool ConvertRecordFile(const RecordFileSource& file, const RecordFileWindow& window,
                       RecordFileInfo& info) noexcept;
bool ConvertRecordFile(const RecordFileSource& file, const RecordFileWindow& window,
                       RecordFileInfoEx& info) noexcept;

// For sorting.
struct StartsEarlier {
    bool operator()(const RecordFileInfo& a, const RecordFileInfo& b) const noexcept {
        return CompareTimes(a.stuStartTime, b.stuStartTime) < 0;
    }
    bool operator()(const RecordFileInfoEx& a, const RecordFileInfoEx& b) const noexcept {
        return CompareTimes(a.stuRealStartTime, b.stuRealStartTime) < 0;
    }
};

// Files as devices list them. The records must arrive zeroed; what they point to lives in the heap.
void ParseRecordFileItem(json::Value file, RecordFileItem& record) noexcept;
void ParseEmergencyFileInfo(json::Value file, Heap& heap, NET_EMERGENCY_FILE_INFO& record) noexcept;
void ParseCaseRecordInfo(json::Value record, Heap& heap, CaseRecordInfo& info) noexcept;

} // namespace devcodec
