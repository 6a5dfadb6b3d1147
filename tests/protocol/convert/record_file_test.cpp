/*
 * Checks how a stored recording is sorted into a type, matched against a search window and copied
 * into fixed-size records, and how JSON descriptions of such files are read. The first tests build
 * a RecordFileSource by hand and pass it to ConvertRecordFile, whose result says whether the file
 * belongs to the search. The later ones parse device text through the Records fixture, whose heap
 * holds the parts that a record points to.
 */
#include "protocol/convert/record_file.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// One fixed day for each time, so that cases differ in hour and minute only and can be compared by
// eye.
DateTime at(std::uint32_t hour, std::uint32_t minute = 0) { return {2026, 5, 6, hour, minute, 0}; }

// Sets just the ordinary times. The rest keeps its defaults, and each test changes only the fields
// that it is about.
RecordFileSource file(DateTime start, DateTime end) {
    RecordFileSource file;
    file.stuStart = start;
    file.stuEnd = end;
    return file;
}

TEST(RecordFile, HasATypeAfterItsEvents) {
    struct Case {
        std::vector<std::uint32_t> events, flags;
        bool wholeFile;
        int type;
    };
    // Flags weigh more than events: event 2 together with flag 2 is EVENT, and motion events 284
    // and 285 together with flag 1 are MARKED. Among events, 284 alone would not decide {2, 370,
    // 284}, which is ALARM. The mark for a whole file outweighs both lists.
    const Case cases[] = {
        {{}, {14}, false, RECORD_FILE_REGULAR},        {{284, 285}, {}, false, RECORD_FILE_MOTION},
        {{2, 370, 284}, {}, false, RECORD_FILE_ALARM}, {{371}, {}, false, RECORD_FILE_POS},
        {{2}, {2}, false, RECORD_FILE_EVENT},          {{284, 285}, {1, 14}, false, RECORD_FILE_MARKED},
        {{284}, {14}, true, RECORD_FILE_WHOLE},
    };
    for (const Case& c : cases) {
        RecordFileSource source = file(at(10), at(11));
        source.events = c.events;
        source.flags = c.flags;
        source.bWholeFile = c.wholeFile;
        EXPECT_EQ(GetRecordFileType(source), c.type);

        RecordFileInfo info;
        RecordFileWindow window{at(0), at(23)};
        // The wanted type is counted from one above the file's type: a file of type t is taken
        // with t + 1 and refused with t + 2. A window that leaves the field at its default also
        // takes whole files and files with events, as the tests below rely on.
        window.typeWanted = static_cast<std::uint32_t>(c.type) + 1;
        EXPECT_TRUE(ConvertRecordFile(source, window, info));
        EXPECT_EQ(info.byRecordFileType, c.type);
        ++window.typeWanted;
        EXPECT_FALSE(ConvertRecordFile(source, window, info));
    }
}

// Either pair of times, with the window from 10 to 11 o'clock.
TEST(RecordFile, LiesInTheWindow) {
    struct Case {
        DateTime start, end;
        bool clip, taken;
        DateTime clippedStart, clippedEnd;
    };
    // With clipping, 9:30 to 10:30 is cut to 10:00 to 10:30, and without it the file keeps its own
    // start. The last case starts exactly when the window ends, and touching it in that one
    // instant isn't enough to be taken.
    const Case cases[] = {
        {at(9, 30), at(10, 30), true, true, at(10), at(10, 30)},
        {at(9, 30), at(10, 30), false, true, at(9, 30), at(10, 30)},
        {at(9), at(12), true, true, at(10), at(11)},
        {at(11, 30), at(12), true, false, {}, {}},
        {at(11), at(12), true, false, {}, {}},
    };
    for (const Case& c : cases) {
        RecordFileSource source = file(c.start, c.end);
        const RecordFileWindow window{at(10), at(11), c.clip};
        RecordFileInfoEx info;
        // A refused file ends this check here, because the times in info are only compared for
        // files that were taken.
        ASSERT_EQ(ConvertRecordFile(source, window, info), c.taken);
        if (c.taken) {
            EXPECT_TRUE(CompareTimes(info.stuInfo.stuStartTime, c.clippedStart) == 0);
            EXPECT_TRUE(CompareTimes(info.stuInfo.stuEndTime, c.clippedEnd) == 0);
        }

        // Source kind 1 is judged by its real times. The ordinary ones are moved to 1 o'clock,
        // outside the window, so a conversion that still looked at them would refuse files that
        // must be taken.
        source.nSourceKind = 1;
        source.stuRealStart = c.start;
        source.stuRealEnd = c.end;
        source.stuStart = source.stuEnd = at(1);
        ASSERT_EQ(ConvertRecordFile(source, window, info), c.taken);
        if (c.taken) {
            EXPECT_TRUE(CompareTimes(info.stuRealStartTime, c.clippedStart) == 0);
            EXPECT_TRUE(CompareTimes(info.stuRealEndTime, c.clippedEnd) == 0);
            // info still holds the times of the conversion above, so a year of 0 also shows that
            // the second call left none of them behind.
            EXPECT_EQ(info.stuInfo.stuStartTime.year, 0U);
        }
    }

    RecordFileInfo info;
    // A whole file is taken although it starts just as the window ends, where the same times
    // without that mark were refused above.
    RecordFileSource whole = file(at(11), at(12));
    whole.bWholeFile = true;
    EXPECT_TRUE(ConvertRecordFile(whole, {at(10), at(11), true}, info));
    // Both times lie in the window, but the end comes before the start, so the file is refused.
    EXPECT_FALSE(ConvertRecordFile(file(at(10, 30), at(10, 20)), {at(10), at(11)}, info));
}

TEST(RecordFile, KeepsWhatTheDeviceSays) {
    RecordFileSource source = file(at(10), at(11));
    source.nChannel = 3;
    // 205 characters, of which the record keeps 123.
    source.szFileName = "/mnt/" + std::string(200, 'f');
    // 5 GiB is more than 32 bits can count in bytes, so the source needs 64 bits. The record
    // counts in KB instead: 5 << 30 divided by 1024 is 5 << 20.
    source.nSize = std::uint64_t{5} << 30;
    // Both lists are longer than the record's arrays. The counts must be cut along with them, to
    // 256 and 128, or a reader of the record would run past the end.
    source.events.assign(300, 2);
    source.flags.assign(200, 2);
    source.byValueA = 1;
    source.nValueC = 2;
    source.nValueD = 3;
    source.nValueE = 4;
    RecordFileInfoEx info;
    ASSERT_TRUE(ConvertRecordFile(source, {at(0), at(23)}, info));
    EXPECT_EQ(info.stuInfo.nChannel, 3U);
    EXPECT_EQ(info.stuInfo.szFileName, source.szFileName.substr(0, 123));
    EXPECT_EQ(info.stuInfo.nSizeKB, 5U << 20);
    EXPECT_EQ(info.stuInfo.byFlagTwo, 1);
    EXPECT_EQ(info.stuInfo.byValueA, 1);
    // The source never sets this value, and its default has to arrive as 255 rather than 0.
    EXPECT_EQ(info.stuInfo.byValueB, 255);
    EXPECT_EQ(info.stuInfo.nValueC, 2U);
    EXPECT_EQ(info.stuInfo.nValueD, 3U);
    EXPECT_EQ(info.stuInfo.nValueE, 4U);
    EXPECT_EQ(info.nEventCount, 256U);
    EXPECT_EQ(info.nFlagCount, 128U);

    // The same file and window were accepted a moment ago, so only the source kind can be the
    // reason for the refusal.
    source.nSourceKind = 2;
    EXPECT_FALSE(ConvertRecordFile(source, {at(0), at(23)}, info));
}

using ListedFiles = Records;

TEST_F(ListedFiles, AreDescribedByTheDevice) {
    const auto r = read(ParseRecordFileItem, deviceJson(R"({
        "Channel": 1, "FilePath": "/f.dav", "StartTime": "2026-01-02 03:04:05", "EndTime": "2026-01-02 03:04:06",
        "VideoStream": "Main", "CutLength": 2, "Length": 3, "HighLength": 4, "UTCOffset": -5, "FileState": "s",
        "Type": "dav", "WorkDir": "/w"})"));
    // Each number differs from the others, so two swapped fields can't pass. The negative offset
    // shows that the sign is kept.
    EXPECT_EQ(numbers(r.nChannel, r.stuStartTime.second, r.stuEndTime.second, r.nCutLength, r.nLength,
                      r.nHighLength, r.nUTCOffset),
              numbers(1, 5, 6, 2, 3, 4, -5));
    EXPECT_STREQ(r.szFilePath, "/f.dav");
    EXPECT_STREQ(r.szVideoStream, "Main");
    EXPECT_STREQ(r.szFileState, "s");
    EXPECT_STREQ(r.szType, "dav");
    EXPECT_STREQ(r.szWorkDir, "/w");
}

TEST_F(ListedFiles, MayComeFromAnEmergency) {
    std::string flags = R"("Timing", "Restrict", "timing")", ids = R"("1")";
    // Together with the three flags above this makes 70, more than the 64 that are looked at
    // below. The ids come to 10, of which 8 are kept.
    for (int i = 3; i < 70; ++i) flags += R"(, "Tag")";
    for (int i = 1; i < 10; ++i) ids += R"(, "2")";
    const auto r = read(ParseEmergencyFileInfo, deviceJson(R"({
        "UniqueID": "a", "OriginalDeviceID": "b", "Format": 3, "FileType": "mp4", "FileName": "c",
        "FilePath": "d", "StartTime": "2026-01-02 03:04:05", "EndTime": "2026-01-02 03:04:06", "Length": 7,
        "StartTimeRealUTC": "2026-01-02T03:04:08Z", "EndTimeRealUTC": "2026-01-02T03:04:09Z", "Remark": "e",
        "Uid": "f", "UserName": "g", "VideoResolution": "h", "CaseCode": "i", "Md5": "j",
        "Flags": [)" + flags + R"(], "VideoKeyEncryptionKeyIds": [)" +
                                                           ids + "]}"));
    // The seconds 5, 6, 8 and 9 tell the four times apart, the local ones from those in UTC.
    EXPECT_EQ(numbers(r.emFormat, r.emFileType, r.stuStartTime.second, r.stuEndTime.second, r.nLength,
                      r.stuStartTimeRealUTC.second, r.stuEndTimeRealUTC.second),
              numbers(3, 2, 5, 6, 7, 8, 9));
    // Flag words are matched by case: "Timing" gives 1, but "timing" is unknown and gives 0 while
    // still taking up its place.
    EXPECT_EQ(numbers(r.emFlags[0], r.emFlags[1], r.emFlags[2], r.emFlags[63]), numbers(1, 6, 0, 5));
    // The extension lives in the fixture's heap, so the pointer in the returned copy stays good
    // until the test ends.
    const NET_EMERGENCY_FILE_INFO_EXTERN& more = *r.pstuExtern;
    EXPECT_EQ(more.nVideoKeyEncryptionKeyIdsNum, 8);
    // One letter for each field, joined in order: a field that is dropped or swapped changes the
    // text. The closing 2 is the eighth id, the last that fits.
    EXPECT_EQ(std::string(r.szUniqueID) + r.szOriginalDeviceID + r.szFileName + r.szFilePath + r.szRemark +
                  more.szUid + more.szUserName + more.szVideoResolution + more.szCaseCode + more.szMd5 +
                  more.szVideoKeyEncryptionKeyIds[7],
              "abcdefghij2");
}

TEST_F(ListedFiles, MayBelongToACase) {
    const auto r = read(ParseCaseRecordInfo, deviceJson(R"({
        "TerminalSn": "a", "Uid": "b", "UserName": "c", "GroupId": "d", "VtrNumber": "e", "BopmNumber": "f",
        "CaseCode": "g", "CaseType": "h", "AdditionalInfo": "i", "Md5": "j", "ReserveA": "k", "ReserveB": "l",
        "ReserveC": "m", "FileType": "n", "VideoResolution": "o", "RecordType": "p", "LocalPath": "q",
        "FtpUrl": "r", "UploadState": "s", "Longitude": "t", "Latitude": "u", "RecordStartTime": 1,
        "EventTime": 2, "RecordStartUTC": 3, "RecordEndUTC": 4, "UploadStartUTC": 5, "UploadEndUTC": 6,
        "FileLength": 7, "RecNo": 8, "AlertTime": 9, "AlertLevel": -10, "AlertDataID": "A", "AlertAddress": "B",
        "AlertContent": "C", "AlertPerson": "D", "AlertTel": "E", "FileName": "F",
        "VideoKeyEncryptionKeyIds": ["G"]})"));
    EXPECT_EQ(std::string(r.szTerminalSn) + r.szUid + r.szUserName + r.szGroupId + r.szVtrNumber +
                  r.szBopmNumber + r.szCaseCode + r.szCaseType + r.szAdditionalInfo + r.szMd5 + r.szReserveA +
                  r.szReserveB + r.szReserveC + r.szFileType + r.szVideoResolution + r.szRecordType +
                  r.szLocalPath + r.szFtpUrl + r.szUploadState + r.szLongitude + r.szLatitude,
              "abcdefghijklmnopqrstu");
    const CaseAlertInfo& alert = *r.pstuAlert;
    // The serial number and the additional information are given once in the JSON but belong to
    // both records, hence the a and the i again before the capitals.
    EXPECT_EQ(std::string(alert.szTerminalSn) + alert.szAdditionalInfo + alert.szAlertDataID +
                  alert.szAlertAddress + alert.szAlertContent + alert.szAlertPerson + alert.szAlertTel +
                  alert.szFileName + alert.szVideoKeyEncryptionKeyIds[0],
              "aiABCDEFG");
    EXPECT_EQ(numbers(r.nRecordStartTime, r.nEventTime, r.nRecordStartUTC, r.nRecordEndUTC, r.nUploadStartUTC,
                      r.nUploadEndUTC, r.nFileLength, r.nRecNo, alert.nAlertTime, alert.nAlertLevel,
                      alert.nVideoKeyEncryptionKeyIdsNum),
              numbers(1, 2, 3, 4, 5, 6, 7, 8, 9, -10, 1));
}

} // namespace
