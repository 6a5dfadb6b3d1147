// What a device's video analysis can do: each query asks for one group of its capabilities.
#pragma once

#include "protocol/request/analyse_service.h"

namespace devcodec {

inline constexpr std::string_view AISolutionTypeNames[] = {
    "", "ODSolution", "OCSolution", "OD_OC_Solution", "BDSolution", "OCRSolution", "IRSolution"};

struct AISolution {
    std::string amcc;
    std::int32_t type = 0; // of AISolutionTypeNames
};

struct AnalyseCapacity {
    std::int32_t scene = 0;
    std::vector<std::uint32_t> rules; // event codes
    std::uint32_t number = 0;
    std::uint32_t needResources = 0;
};

struct AnalyseSdk {
    std::uint32_t apiVersion = 0;
    std::uint32_t compiler = 0;
    std::string name;
    std::string version;
};
struct AnalyseModel {
    std::string name;
    std::string version;
};
// What an upgrade can bring for one type of processor.
struct UpgradeAIType {
    std::vector<AnalyseSdk> sdks;
    std::vector<AnalyseModel> models;
};

struct StoragePartition {
    std::int32_t type = 0; // 1 Partition, 2 File, 3 KZOP
    std::uint32_t address = 0;
    std::uint32_t size = 0;
    std::int32_t fileSystem = 0; // 1 ext4, 2 squashfs, 3 ubifs
    std::uint32_t block = 0;
};

// Which channels can analyse what at the same time.
struct ChannelMode {
    std::int32_t channel = 0;
    std::string type; // of the scene
    std::vector<std::string> rules;
};
struct ComposedChannels {
    std::vector<std::int32_t> masters;
    std::vector<std::int32_t> slaves;
    std::string name;
    std::string type;
    std::vector<ChannelMode> channels;
};

struct AnalyseCaps {
    std::vector<std::int32_t> scenes;
    std::vector<AnalyseCapacity> capacities;
    std::vector<AnalyseAlgorithm> algorithms;
    std::uint32_t totalDecodeCaps = 0;
    std::uint32_t totalComputingCaps = 0;
    std::uint32_t singleTaskComputingCaps = 0;
    bool onlyAlgorithmUpgrade = false;
    std::vector<UpgradeAIType> upgrades;
    std::vector<StoragePartition> storage;
    AnalyseBuildInfo buildInfo = {};
    AnalysePlatformInfo platform = {};
    bool urlUpgrade = false;
    bool taskManager = false;
    bool featureDatabase = false;
    bool unloadOil = false;
    std::vector<AISolution> solutions;
    IntelligentStaticCaps staticCaps = {};
    std::vector<std::vector<ChannelMode>> independent;
    std::vector<std::vector<ChannelMode>> composed;
    std::vector<ComposedChannels> composedEx;
};

enum class AnalyseCapsGroup {
    scenes,
    algorithms,
    capacity,
    upgrade,
    platform,
    urlUpgrade,
    taskManager,
    featureDatabase,
    upgradeTypes,
    storage,
    build,
    unloadOil,
    solutions,
    staticCaps,
    multiChannel
};

struct CReqAnalyseGetCaps : Request<"intelli.getCaps", resultRequired> {
    AnalyseCapsGroup group = AnalyseCapsGroup::algorithms;
    AnalyseCaps caps; // the reply; a device tells only what was asked for

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqAttachAISolutionList : Attach<"intelli.attachAISolutionList", "client.notifyAISolutionList"> {
    std::vector<AISolution> solutions; // of the last notification

    void read(json::Value params) override;
};
using CReqDetachAISolutionList = Detach<"intelli.detachAISolutionList", CReqAttachAISolutionList>;

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field analysePlatformInfo[] = {3 * text(32)};
inline constexpr Field analyseBuildInfo[] = {text(512), u32, array(1020, u8), text(128), array(896, u8)};
inline constexpr Field intelligentStaticCaps[] = {16 * u32, array(1024, u8)};

template <>
inline constexpr Layout layoutOf<AnalysePlatformInfo> = analysePlatformInfo;
template <>
inline constexpr Layout layoutOf<AnalyseBuildInfo> = analyseBuildInfo;
template <>
inline constexpr Layout layoutOf<IntelligentStaticCaps> = intelligentStaticCaps;

} // namespace devcodec::versions
