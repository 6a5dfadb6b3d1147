#include "protocol/convert/record_file.h"

#include "protocol/convert/ranges.h"
#include "protocol/convert/reader.h"
#include "protocol/names/event_code.h"
#include "utils/log.h"
#include "utils/names.h"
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

constexpr std::string_view fileTypeNames[] = {"", "dav", "mp4", "aac", "mp3", "jpg"};
constexpr std::string_view fileFlagNames[] = {"", "Timing", "Event", "Marked", "Card", "Tag", "Restrict"};

// Which keys encipher a video.
template <class Record>
void readKeyIds(json::Value file, Record& r) noexcept {
    Reader(file).texts("VideoKeyEncryptionKeyIds", r.szVideoKeyEncryptionKeyIds,
                       r.nVideoKeyEncryptionKeyIdsNum);
}

// Who recorded for which case.
template <class Record>
void readCase(json::Value record, Record& r) noexcept {
    record["TerminalSn"].text(r.szTerminalSn);
    record["Uid"].text(r.szUid);
    record["UserName"].text(r.szUserName);
    record["GroupId"].text(r.szGroupId);
    record["VtrNumber"].text(r.szVtrNumber);
    record["BopmNumber"].text(r.szBopmNumber);
    record["CaseCode"].text(r.szCaseCode);
    record["CaseType"].text(r.szCaseType);
    record["AdditionalInfo"].text(r.szAdditionalInfo);
}

} // namespace

RecordFileType GetRecordFileType(const RecordFileSource& file) noexcept {
    if (file.bWholeFile) return RECORD_FILE_WHOLE;
    if (file.events.empty()) return RECORD_FILE_REGULAR;
    if (hasFlag(file, 14)) return RECORD_FILE_MARKED;
    for (const std::uint32_t event : file.events) switch (event) {
        case EventCode("AlarmLocal"):
        case EventCode("AlarmIPC"): return RECORD_FILE_ALARM;
        case EventCode("VideoMotion"): return RECORD_FILE_MOTION;
        case EventCode("Pos"): return RECORD_FILE_POS;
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

void ParseRecordFileItem(json::Value file, RecordFileItem& r) noexcept {
    r.nChannel = file["Channel"];
    file["FilePath"].text(r.szFilePath);
    ParseTimeText(file["StartTime"], r.stuStartTime);
    ParseTimeText(file["EndTime"], r.stuEndTime);
    file["VideoStream"].text(r.szVideoStream);
    r.nCutLength = file["CutLength"];
    r.nLength = file["Length"];
    r.nHighLength = file["HighLength"];
    r.nUTCOffset = file["UTCOffset"];
    file["FileState"].text(r.szFileState);
    file["Type"].text(r.szType);
    file["WorkDir"].text(r.szWorkDir);
}

void ParseEmergencyFileInfo(json::Value file, Heap& heap, NET_EMERGENCY_FILE_INFO& r) noexcept {
    file["UniqueID"].text(r.szUniqueID);
    file["OriginalDeviceID"].text(r.szOriginalDeviceID);
    r.emFormat = GetJsonIntInRange(file["Format"], 1, 3, 0);
    r.emFileType = TextToEnum(file["FileType"], fileTypeNames);
    file["FileName"].text(r.szFileName);
    file["FilePath"].text(r.szFilePath);
    ParseTimeText(file["StartTime"], r.stuStartTime);
    ParseTimeText(file["EndTime"], r.stuEndTime);
    r.nLength = file["Length"];
    ParseIsoTimeText(file["StartTimeRealUTC"], r.stuStartTimeRealUTC);
    ParseIsoTimeText(file["EndTimeRealUTC"], r.stuEndTimeRealUTC);
    const json::Value flags = file["Flags"];
    for (int i = 0; i < flags.size(std::size(r.emFlags)); ++i)
        r.emFlags[i] = TextToEnum(flags[i], fileFlagNames);
    file["Remark"].text(r.szRemark);

    r.pstuExtern = heap.make<NET_EMERGENCY_FILE_INFO_EXTERN>();
    if (!r.pstuExtern) return;
    NET_EMERGENCY_FILE_INFO_EXTERN& more = *r.pstuExtern;
    file["Uid"].text(more.szUid);
    file["UserName"].text(more.szUserName);
    file["VideoResolution"].text(more.szVideoResolution);
    readKeyIds(file, more);
    file["CaseCode"].text(more.szCaseCode);
    file["Md5"].text(more.szMd5);
}

void ParseCaseRecordInfo(json::Value record, Heap& heap, CaseRecordInfo& r) noexcept {
    readCase(record, r);
    record["Md5"].text(r.szMd5);
    record["ReserveA"].text(r.szReserveA);
    record["ReserveB"].text(r.szReserveB);
    record["ReserveC"].text(r.szReserveC);
    r.nRecordStartTime = record["RecordStartTime"];
    r.nEventTime = record["EventTime"];
    r.nRecordStartUTC = record["RecordStartUTC"];
    r.nRecordEndUTC = record["RecordEndUTC"];
    r.nUploadStartUTC = record["UploadStartUTC"];
    r.nUploadEndUTC = record["UploadEndUTC"];
    r.nFileLength = record["FileLength"];
    r.nRecNo = record["RecNo"];
    record["FileType"].text(r.szFileType);
    record["VideoResolution"].text(r.szVideoResolution);
    record["RecordType"].text(r.szRecordType);
    record["LocalPath"].text(r.szLocalPath);
    record["FtpUrl"].text(r.szFtpUrl);
    record["UploadState"].text(r.szUploadState);
    record["Longitude"].text(r.szLongitude);
    record["Latitude"].text(r.szLatitude);

    r.pstuAlert = heap.make<CaseAlertInfo>();
    if (!r.pstuAlert) return;
    CaseAlertInfo& alert = *r.pstuAlert;
    alert.nAlertTime = record["AlertTime"];
    alert.nAlertLevel = record["AlertLevel"];
    record["AlertDataID"].text(alert.szAlertDataID);
    record["AlertAddress"].text(alert.szAlertAddress);
    record["AlertContent"].text(alert.szAlertContent);
    record["AlertPerson"].text(alert.szAlertPerson);
    record["AlertTel"].text(alert.szAlertTel);
    record["FileName"].text(alert.szFileName);
    readKeyIds(record, alert);
    readCase(record, alert);
}

} // namespace devcodec
