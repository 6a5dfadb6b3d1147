// The layout of a split screen: its mode, its windows and where they lie.
#pragma once

#include "protocol/convert/geometry.h"
#include "protocol/names/split_mode.h"
#include "protocol/names/split_words.h"
#include "protocol/request/split.h"
#include "utils/versions.h"

#include <devcodec/common.h>
#include <devcodec/request/split.h>

#include <vector>

namespace devcodec {

// Makes the object by which other requests can name the screen.
struct CReqSplitInstance : Request<"split.factory.instance", createsObject> {
    std::uint32_t channel = 0;

    void write(json::Builder params) const override { params["channel"] = channel; }
};
struct CReqSplitInstanceByCompositeID : Request<"split.factory.instanceByCompositeID", createsObject> {
    std::string compositeID;

    void write(json::Builder params) const override { params["compositeID"].text(compositeID); }
};
struct CReqSplitDestroy : Request<"split.destroy", objectAlways | resultRequired> {};

struct CReqSplitGetCaps : SplitRequest<"split.getCaps"> {
    SplitCaps caps = {}; // the reply

    void read(json::Value params) override;
};

struct CReqSplitGetMode : SplitRequest<"split.getMode"> {
    std::int32_t mode = 1; // the reply
    std::int32_t group = 0;
    std::int32_t displayType = SPLIT_DISPLAY_GENERAL;

    void read(json::Value params) override;
};

struct CReqSplitSetMode : SplitRequest<"split.setMode"> {
    std::int32_t mode = 1;
    std::int32_t group = 0;
    std::int32_t displayType = SPLIT_DISPLAY_GENERAL;

    void write(json::Builder params) const override;
};

struct CReqSplitGroupCount : SplitRequest<"split.getGroupCount"> {
    std::int32_t mode = 1;
    std::int32_t count = 0; // the reply

    void write(json::Builder params) const override { params["mode"].text(SplitModeToText(mode)); }
    void read(json::Value params) override { count = params["count"]; }
};

struct CReqSplitGetRect : SplitRequest<"split.getRect"> {
    std::uint32_t window = UINT32_MAX;
    Rect rect = {}; // the reply

    void write(json::Builder params) const override { params["window"] = window; }
    bool complete(json::Value params) const override { return params["rect"].present(); }
    void read(json::Value params) override { ParseRect(params["rect"], rect); }
};

struct CReqSplitSetRect : SplitRequest<"split.setRect", std::int32_t> {
    std::uint32_t window = 0;
    Rect rect = {};
    bool directable = false;

    void write(json::Builder params) const override {
        params["window"] = window;
        params["directable"] = directable;
        PacketIntArray4(params["rect"], rect);
    }
};

struct CReqSplitOpenWindow : SplitRequest<"split.openWindow", std::int32_t> {
    Rect rect = {};
    bool directable = false;
    std::uint32_t window = UINT32_MAX; // the reply
    std::uint32_t zorder = UINT32_MAX;

    void write(json::Builder params) const override {
        params["directable"] = directable;
        PacketIntArray4(params["rect"], rect);
    }
    bool complete(json::Value params) const override { return params["window"].present(); }
    void read(json::Value params) override {
        window = params["window"];
        zorder = params["zorder"];
    }
};

struct CReqSplitOpenWindows : SplitRequest<"split.openWindows"> {
    std::vector<Rect> rects; // at least one
    bool directable = false;
    std::vector<SplitOpenedWindow> windows; // the reply

    bool sendable() const override { return !rects.empty(); }
    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

struct CReqSplitCloseWindow : SplitRequest<"split.closeWindow"> {
    std::int32_t window = -1; // one must be set: elsewhere -1 means all windows

    bool sendable() const override { return window >= 0; }
    void write(json::Builder params) const override { params["window"] = window; }
};

// Raises a window above the others.
struct CReqSplitSetTopWindow : SplitRequest<"split.setTopWindow", std::int32_t> {
    std::int32_t window = 0;
    std::vector<SplitWindowZorder> zorders; // the reply

    void write(json::Builder params) const override { params["window"] = window; }
    void read(json::Value params) override;
};

struct CReqSplitDockControl : SplitRequest<"split.dockControl"> {
    std::int32_t window = 0;
    bool dock = false;

    void write(json::Builder params) const override {
        params["window"] = window;
        params["dock"] = dock;
    }
};

struct CReqSplitConfig : SplitRequest<"split.config"> {
    std::int32_t workMode = 0; // of SplitWorkModeNames

    void write(json::Builder params) const override {
        params["config"]["WorkMode"] = wordOf(workMode, SplitWorkModeNames);
    }
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field splitCaps[] = {
    u32, array(64, u32), 5 * u32, array(64, u32), array(256, u32), 2 * u32, array(64, u32),
};
inline constexpr Field splitOpenedWindow[] = {2 * u32, text(128)};
inline constexpr Field splitWindowZorder[] = {2 * u32};

template <>
inline constexpr Layout layoutOf<SplitCaps> = splitCaps;
template <>
inline constexpr Layout layoutOf<SplitOpenedWindow> = splitOpenedWindow;
template <>
inline constexpr Layout layoutOf<SplitWindowZorder> = splitWindowZorder;

} // namespace devcodec::versions
