// What a device needs to know to condense video: the files, the scene and its regions. Rules are in
// synopsis_rule.h.
//
// All of these are descriptions for both directions (protocol/convert/members.h): what a device tells of its
// tasks can be sent with another.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/convert/rule_words.h"
#include "protocol/request/params.h"
#include "utils/versions.h"

#include <devcodec/request/synopsis.h>

#include <string>
#include <vector>

namespace devcodec {

inline constexpr Both signedPoint{LoosePoint, PacketPointSigned};

inline constexpr Both synopsisStaffType{
    [](json::Value type, std::uint32_t& number) {
        number = type.isNumber() ? type.u32() : TextToEnum(type, CalibrateStaffTypeNames);
    },
    [](json::Builder type, std::uint32_t number) {
        if (const std::string_view word = EnumToText(number, CalibrateStaffTypeNames); !word.empty())
            type = word;
        else
            type = number;
    }};
inline constexpr auto synopsisStaff = [](auto& io, auto& r) {
    io.as("Type", r.emType, synopsisStaffType);
    io.num("Length", r.fLength);
    io.as("Start", r.stuStart, signedPoint);
    io.as("End", r.stuEnd, signedPoint);
};

inline constexpr std::string_view SynopsisAreaNames[] = {"", "Ground", "Horizontal", "Vertical", "Any"};
inline constexpr auto synopsisCalibrateArea = [](auto& io, auto& r) {
    io.word("Type", r.emType, Words(SynopsisAreaNames, {.empty = Empty::left}));
    io.list("Area", r.stuPoints, r.nPointNum, signedPoint);
    io.list("Staff", r.stuStaffs, r.nStaffNum, synopsisStaff);
};

inline constexpr auto synopsisGlobal = []<class Io>(Io& io, auto& r) {
    io.inside("Scene", [&](auto& scene) {
        if (Io::reading || !r.bLongSceneType) scene.text("Type", r.szSceneType);
        scene.text({"Type", r.bLongSceneType}, r.szLongSceneType);
        scene.num("Jitter", r.nJitter);
        scene.flag("Dejitter", r.bDejitter, Flag::number);
        scene.list("CalibrateArea", r.stuCalibrateAreas, r.dwCalibrateAreaNum, synopsisCalibrateArea,
                   Empty::null);
    });
};

inline constexpr auto synopsisExcludeRegion = [](auto& io, auto& r) {
    io.list(self, r.stuPoints, r.nPointNum, signedPoint);
};
inline constexpr auto synopsisModule = []<class Io>(Io& io, auto& r) {
    io.num("Sensitivity", r.bySensitivity);
    io.list("DetectRegion", r.stuDetectPoints, r.nDetectPointNum, signedPoint);
    if constexpr (Io::reading) {
        io.list("ExcludeRegion", r.stuExcludeRegions, r.nExcludeRegionNum, synopsisExcludeRegion);
    } else { // without the empty ones at the end
        std::size_t count = itemsIn(r.nExcludeRegionNum, std::size(r.stuExcludeRegions));
        while (count > 0 && r.stuExcludeRegions[count - 1].nPointNum <= 0) --count;
        io.list("ExcludeRegion", r.stuExcludeRegions, count, synopsisExcludeRegion);
    }
};

// A video file that a device reads, or wrote. Remote ones name the protocol in two places, which spell it
// differently.
inline constexpr CodedName SynopsisProtocolNames[] = {{2, "Vireo2"}, {3, "Vireo3"}};
inline constexpr Words SynopsisProtocols{SynopsisProtocolNames, {.anyCase = true, .empty = Empty::left}};
inline constexpr std::string_view SynopsisStreamNames[] = {"", "Main", "Extra1", "Extra2"};
inline constexpr auto synopsisVireo2File = [](auto& io, auto& r) {
    io.num("StartCluster", r.nStartCluster);
    io.num("DriveNo", r.nDriveNo);
    io.as("StartTime", r.stuStartTime, timeText);
    io.as("EndTime", r.stuEndTime, timeText);
    io.num("Channel", r.nChannel);
    io.word("StreamType", r.emStreamType, SynopsisStreamNames);
};
inline constexpr auto synopsisRemoteFile = [](auto& io, auto& r) {
    io.inside("Device", [&](auto& device) {
        device.text("Address", r.szAddress);
        device.num("Port", r.dwPort);
        device.text("UserName", r.szUserName);
        device.text("Password", r.szPassword);
        device.word("ProtocolType", r.byProtocol, SynopsisProtocols);
    });
    if (r.byProtocol == 2) io.object("Vireo2File", r, synopsisVireo2File);
    if (r.byProtocol == 3) io.text("FilePath", r.szFilePath);
};
inline constexpr auto synopsisFileSource = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r.bLocal = io.json["Type"].str() == "Local";
        io.text("LocalFilePath", r.stuLocal.szFilePath);
        io.as("StartTime", r.stuLocal.stuStartTime, timeText);
        io.as("EndTime", r.stuLocal.stuEndTime, timeText);
        io.num("Size", r.stuLocal.dwFileSize);
        io.object("RemoteFile", r.stuRemote, synopsisRemoteFile);
    } else if (r.bLocal) {
        io.json["Type"] = "Local";
        io.text("LocalFilePath", r.stuLocal.szFilePath);
    } else {
        const SynopsisRemoteFile& remote = r.stuRemote;
        io.json["Type"] = "Remote";
        io.object("RemoteFile", remote, synopsisRemoteFile);
        if (remote.byProtocol == 2) {
            io.json["Device"]["ProtocolType"] = "ViReo2";
            io.num("StartCluster", remote.nStartCluster);
            io.num("DriveNo", remote.nDriveNo);
        } else if (remote.byProtocol == 3) {
            io.json["Device"]["ProtocolType"] = "ViReo3";
            io.text("FilePath", remote.szFilePath);
        }
    }
};

// Pages of a device's buckets, and of the files in one of them.

struct BucketPage : ListPart {
    std::string bucketName;
};
inline constexpr auto bucketPage = [](auto& io, auto& r) {
    listPart(io, r);
    io.text("bucketName", r.bucketName);
};

struct NameList {
    std::uint32_t total = 0; // may be more than this page has
    std::vector<std::string> names;
};
inline constexpr auto bucketNames = [](auto& io, auto& r) {
    io.num("total", r.total);
    io.texts("bucketName", r.names);
};
inline constexpr auto fileNames = [](auto& io, auto& r) {
    io.num("total", r.total);
    io.texts("fileName", r.names);
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field synopsisGlobalInfo[] = {
    text(16), u32, array(80, u32), u32, array(10 * 125, u32), 3 * u32, text(128),
};
inline constexpr Field synopsisModuleInfo[] = {
    u8, array(3, u8), u32, array(16, u32), u32, array(10 * 21, u32),
};
inline constexpr Field synopsisConditionFilter[] = {
    2 * array(6, u32), text(16), text(64), 2 * array(16, u32), 7 * u32,
};
inline constexpr Field videoSynopsisRule[] = {
    6 * u8, array(2, u8), array(16, record(synopsisConditionFilter)), u32, own(u64), own(u32), 11 * u32,
};
inline constexpr Field synopsisLocalFile[] = {text(260), 2 * array(6, u32), u32};
inline constexpr Field synopsisRemoteFile[] = {
    text(260), u32, 2 * text(16), u8, array(3, u8), text(260), 2 * u32, 2 * array(6, u32), 2 * u32,
};
inline constexpr Field synopsisFileSource[] = {u32, record(synopsisLocalFile), record(synopsisRemoteFile)};
inline constexpr Field synopsisTaskInfo[] = {
    u32,
    record(synopsisModuleInfo),
    record(videoSynopsisRule),
    record(synopsisGlobalInfo),
    array(6, u32),
    text(64),
    text(16),
    u32,
    text(260),
    u32,
    2 * record(synopsisFileSource),
    text(128),
    text(64),
};
inline constexpr Field synopsisObjectInfo[] = {
    u32,     array(sizeof(KZ_MSG_OBJECT) / 4, u32),     record(synopsisFileSource),
    2 * u32, array(sizeof(KZ_MSG_OBJECT_EX2) / 4, u32),
};
inline constexpr Field synopsisObjectNotice[] = {u32, array(sizeof(KZ_MSG_OBJECT_EX2) / 4, u32)};
inline constexpr Field synopsisSourceState[] = {
    3 * u32, text(64), u32, text(128), text(512), 2 * u32, text(512),
};

template <>
inline constexpr Layout layoutOf<SynopsisGlobalInfo> = synopsisGlobalInfo;
template <>
inline constexpr Layout layoutOf<SynopsisModuleInfo> = synopsisModuleInfo;
template <>
inline constexpr Layout layoutOf<SynopsisConditionFilter> = synopsisConditionFilter;
template <>
inline constexpr Layout layoutOf<VideoSynopsisRule> = videoSynopsisRule;
template <>
inline constexpr Layout layoutOf<SynopsisLocalFile> = synopsisLocalFile;
template <>
inline constexpr Layout layoutOf<SynopsisRemoteFile> = synopsisRemoteFile;
template <>
inline constexpr Layout layoutOf<SynopsisFileSource> = synopsisFileSource;
template <>
inline constexpr Layout layoutOf<SynopsisTaskInfo> = synopsisTaskInfo;
template <>
inline constexpr Layout layoutOf<SynopsisObjectInfo> = synopsisObjectInfo;
template <>
inline constexpr Layout layoutOf<SynopsisObjectNotice> = synopsisObjectNotice;
template <>
inline constexpr Layout layoutOf<SynopsisSourceState> = synopsisSourceState;

} // namespace devcodec::versions
