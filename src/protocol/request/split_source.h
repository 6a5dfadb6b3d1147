// What the windows of a split screen show.
#pragma once

#include "protocol/convert/split_source.h"
#include "protocol/request/split.h"
#include "protocol/request/subscription.h"
#include "utils/versions.h"

#include <devcodec/request/split.h>

#include <map>
#include <vector>

namespace devcodec {

// The sources of all windows, by their windows. One that shows nothing has none, or an empty one: the last
// window has it, so that a screen goes back with all its windows.
using SplitSources = std::map<std::uint16_t, SplitSourceRecord>;

struct CReqSplitGetSource : SplitWindowRequest<"split.getSource"> {
    SplitSourceRecord source; // the reply

    void read(json::Value params) override;
};
struct CReqSplitSetSource : SplitWindowRequest<"split.setSource", std::int32_t> {
    SplitSourceRecord source; // an empty one: the window shows nothing

    bool sendable() const override { return window >= 0; }
    void write(json::Builder params) const override {
        Writer(params["source"]).object(self, source, splitSource);
    }
};

struct CReqSplitGetSources : SplitRequest<"split.getSources"> {
    SplitSources sources; // the reply

    void read(json::Value params) override;
};
struct CReqSplitSetSources : SplitRequest<"split.setSource", std::int32_t> {
    SplitSources sources; // at least one

    bool sendable() const override { return !sources.empty(); }
    void write(json::Builder params) const override {
        params["window"] = -1;
        Writer(params).list("source", sources, splitSource);
    }
};
using CReqSplitSaveSources = SplitRequest<"split.saveSources">;

// The sources that a window shows in turn. Window -1 asks for those of all windows.
struct CReqSplitGetWinSource : SplitWindowRequest<"split.getWinSource", std::int32_t> {
    std::vector<std::vector<SplitSourceRecord>>
        sources; // the reply: a list for each window that was asked for

    void read(json::Value params) override;
};
struct CReqSplitSetWinSource : SplitWindowRequest<"split.setWinSource", std::int32_t> {
    std::vector<SplitSourceRecord> sources; // at least one

    bool sendable() const override { return window >= 0 && !sources.empty(); }
    void write(json::Builder params) const override { Writer(params).list("source", sources, splitSource); }
};

struct SplitWindowSource {
    std::int32_t window = 0;
    SplitSourceRecord source;
};
struct CReqSplitSetMulitWindowSource : SplitRequest<"split.setMultiWindowSource", std::int32_t> {
    std::optional<std::int32_t> mode; // the screen gets this layout first
    std::int32_t group = 0;
    std::vector<SplitWindowSource> sources; // at least one

    bool sendable() const override { return !sources.empty(); }
    void write(json::Builder params) const override;
};

struct CReqSplitExchangeSource : SplitRequest<"split.exchangeSource"> {
    std::int32_t window1 = -1; // both must be set
    std::int32_t window2 = -1;

    bool sendable() const override { return window1 >= 0 && window2 >= 0; }
    void write(json::Builder params) const override {
        params["window1"] = window1;
        params["window2"] = window2;
    }
};

// What windows fall back to when their own sources fail.
struct CReqSetBackupSources : Request<"windowManager.setBackupSources", resultRequired> {
    std::vector<SplitSourceRecord> sources;

    void write(json::Builder params) const override {
        Writer(params).list("source", sources, splitSource, Empty::null);
    }
};

// Sources that a window gets ready to show. The device tells about each of them, also when it refuses some.
struct CReqSplitSetPrepullSrc : Request<"split.setPrepullSource", 0, SplitWindow<std::uint32_t>> {
    std::vector<SplitSourceRecord> sources;
    std::vector<PrepullSourceResult> results; // the reply: one for each source, if it tells about any

    void write(json::Builder params) const override {
        Writer(params).list("source", sources, splitSource, Empty::null);
    }
    void read(json::Value params) override;

protected:
    bool OnDeserialize(json::Value reply) override {
        return SplitWindow::OnDeserialize(reply) && reply["result"].flag();
    }
};

struct CReqSplitSetSourceAttribute : SplitWindowRequest<"split.setSourceAttribute"> {
    std::uint8_t brightness = 0;
    std::uint8_t contrast = 0;
    std::uint8_t saturation = 0;
    std::uint8_t EQ = 0;
    Rect margin = {};

    void write(json::Builder params) const override;
};

// Window -1: the sources of all windows.
struct CReqAttachWindowSource : Attach<"windowManager.attachWindowSource", "client.notifyWindowSource",
                                       NamedBy::session, SplitWindow<std::uint32_t>> {
    std::vector<WindowSourceNotifyInfo> changes; // of the windows that were asked for

    bool complete(json::Value params) const override {
        return params["list"].isNull() || params["list"].isArray();
    }
    void read(json::Value params) override;
};
using CReqDetachWindowSource = Detach<"windowManager.detachWindowSource", CReqAttachWindowSource>;

namespace versions {

inline constexpr Field prepullSourceResult[] = {2 * u32};
template <>
inline constexpr Layout layoutOf<PrepullSourceResult> = prepullSourceResult;

} // namespace versions

} // namespace devcodec
