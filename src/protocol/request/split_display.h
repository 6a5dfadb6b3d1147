// What a split screen shows besides its sources: texts over windows, watermarks, frames and a background.
#pragma once

#include "protocol/convert/window.h"
#include "protocol/request/split.h"

namespace devcodec {

struct CReqSplitGetOSD : SplitWindowRequest<"split.getOSD"> {
    std::vector<WindowTitle> titles; // the reply

    void read(json::Value params) override {
        titles.clear();
        Reader(params).list("OSD", titles, windowTitle);
    }
};
struct CReqSplitSetOSD : SplitWindowRequest<"split.setOSD", std::int32_t> {
    std::vector<WindowTitle> titles; // all that the window has from now on

    void write(json::Builder params) const override {
        Writer(params).list("OSD", titles, windowTitle, Empty::null);
    }
};

struct CReqSplitGetBackground : SplitRequest<"split.getBackground"> {
    bool enable = false; // the reply
    std::string name;

    bool complete(json::Value params) const override {
        return params["enable"].present() || params["name"].present();
    }
    void read(json::Value params) override {
        enable = params["enable"].flag();
        name = params["name"].text();
    }
};
struct CReqSplitSetBackground : SplitRequest<"split.setBackground"> {
    bool enable = false;
    std::string name; // of the picture; without one, null is sent

    void write(json::Builder params) const override {
        params["enable"] = enable;
        const json::Builder picture = params["name"];
        if (!name.empty()) picture.text(name);
    }
};

struct CReqSplitSetHighLight : SplitWindowRequest<"split.setHighLight"> {
    bool enable = false;
    WindowColor color = {};
    std::uint32_t blinkTimes = 0;
    std::uint32_t blinkInterval = 0;

    void write(json::Builder params) const override {
        params["enable"] = enable;
        PacketIntArray4(params["color"], color);
        params["blinkTimes"] = blinkTimes;
        params["blinkInterval"] = blinkInterval;
    }
};

struct CReqSetWaterMark : SplitWindowRequest<"split.setWaterMark"> {
    WindowWaterMark waterMark;

    void write(json::Builder params) const override {
        Writer(params).object("info", waterMark, windowWaterMark);
    }
};

// Where a source pushes the stream of a window to.
struct CReqSplitGetPushInfo : Request<"split.getPushInfo", resultRequired> {
    std::int32_t window = 0;
    std::int32_t port = 0; // the reply

    void write(json::Builder params) const override { params["window"] = window; }
    void read(json::Value params) override { port = params["info"]["port"]; }
};

} // namespace devcodec
