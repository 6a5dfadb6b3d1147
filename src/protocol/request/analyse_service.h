// A device's video analysis as a service: what it has room for, what runs on each channel, and how the
// channels take turns.
//
// Scenes are numbers of AnalyseClassNames everywhere.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/subscription.h"

#include <devcodec/request/analyse.h>

#include <string>
#include <vector>

namespace devcodec {

inline constexpr std::string_view AlgorithmVendorNames[] = {"", "Vireo", "Shangtang", "Huafu", "Shenmo"};

struct AnalyseAlgorithm {
    std::int32_t scene = 0;
    std::string version;
    std::string libVersion;
    std::int32_t vendor = 0; // of AlgorithmVendorNames
};
void readAlgorithm(const Reader& io, AnalyseAlgorithm& r);

// How many more channels, or pictures, of a scene can be analysed.
struct SceneCapacity {
    std::int32_t scene = 0;
    std::uint32_t number = 0;
    std::string algorithmLib;
};

struct FeatureMatchCapacity {
    std::int32_t scene = 0;
    std::vector<std::int32_t> repositoryTypes; // 0 to 3, -1 unknown
    std::uint32_t comparePerSecond = 0;
    std::uint32_t featureCapacity = 0;
    std::uint32_t freeFeatureCapacity = 0;
};

struct RemainAnalyseResource {
    std::vector<SceneCapacity> remain;
    std::vector<SceneCapacity> total;
    std::uint32_t remainDecodeCaps = 0;
    std::uint32_t remainComputingCaps = 0;
    std::vector<SceneCapacity> remainPicture;
    std::vector<SceneCapacity> totalPicture;
    std::vector<FeatureMatchCapacity> featureMatch;
};

struct CReqAttachRemainAnalyseResource : Attach<"intelli.attachResource", "client.notifyIntelliResource"> {
    RemainAnalyseResource resource; // of the last notification

    void read(json::Value params) override;
};
using CReqDetachRemainAnalyseResource = Detach<"intelli.detachResource", CReqAttachRemainAnalyseResource>;

struct CReqAttachIntelliState : Attach<"intelli.attachState", "client.notifyState"> {
    bool onlyAlgorithmUpgrade = false; // of the last notification
    std::vector<AnalyseAlgorithm> algorithms;

    void read(json::Value params) override;
};
using CReqDetachIntelliState = Detach<"intelli.detachState", CReqAttachIntelliState>;

struct IntelliEnableInfo {
    std::int32_t channel = 0;
    bool enable = false;
    std::int32_t scene = 0;
    std::uint32_t state = 0; // 0 not told, else one more than the device's number
    std::int32_t enableRuleNum = 0;
};

struct CAttachIntelliEnableInfo : Attach<"intelli.attachEnableInfo", "client.notifyEnableInfo"> {
    std::vector<IntelliEnableInfo> infos; // of the last notification
    std::uint32_t analysisState = 0;      // the last that was told

    void read(json::Value params) override;
};
using CDetachIntelliEnableInfo = Detach<"intelli.detachEnableInfo", CAttachIntelliEnableInfo>;

struct PollingConfigItem {
    bool enable = false;
    std::uint32_t channel = 0;
    std::string globalType;
    std::vector<std::string> ruleTypes;
    std::vector<std::string> globalTypes;
};

struct CSetPollingConfig : Request<"intelli.setPollingConfig"> {
    std::vector<PollingConfigItem> items;

    void write(json::Builder params) const override;
};

struct CGetAlgMatchInfo : Query<"intelli.getAlgMatchInfo"> {
    AlgMatchInfo info = {}; // the reply

    void read(json::Value params) override;
};

// Rules of one scene.
struct SceneRules {
    std::string scene;
    std::vector<std::string> types;
};
struct IntelliChannelState {
    std::uint32_t channel = 0;
    std::vector<SceneRules> open;
    std::vector<SceneRules> closed;
};

struct CReqGetChannelState : Request<"intelli.getChannelState"> {
    std::vector<std::uint32_t> channels;
    std::vector<IntelliChannelState> states; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct IntelliVersionInfo {
    std::string type;
    std::string featureVersion;
    std::string algorithmVersion;
    std::int32_t match = -1; // -1 not told
};

struct CReqGetIntelliInfo : Request<"intelli.getIntelliInfo"> {
    std::int32_t channel = 0;
    std::string type;
    std::vector<IntelliVersionInfo> versions; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field algMatchInfo[] = {u32, text(4096)};

template <>
inline constexpr Layout layoutOf<AlgMatchInfo> = algMatchInfo;

} // namespace devcodec::versions
