// How a split screen plays: its sound, its decoders, and its tours through the sources of windows.
#pragma once

#include "protocol/convert/split_source.h"
#include "protocol/names/split_words.h"
#include "protocol/request/split.h"
#include "protocol/request/subscription.h"

namespace devcodec {

// Which windows are heard: a place in AudioOutputModeNames, and the window that it means.

struct CReqSplitGetAudioOutput : SplitRequest<"split.getAudioOutput"> {
    std::int32_t mode = 0; // the reply
    std::int32_t window = 0;

    bool complete(json::Value params) const override { return params["mode"].present(); }
    void read(json::Value params) override;
};
struct CReqSplitGetAudioOutputEx : SplitRequest<"split.getAudioOutputEx"> {
    std::int32_t mode = 0;   // the reply
    std::int32_t window = 0; // the one that is forced
    std::vector<std::int32_t> windows;

    bool complete(json::Value params) const override { return params["mode"].present(); }
    void read(json::Value params) override;
};
struct CReqSplitSetAudioOutput : SplitWindowRequest<"split.setAudioOutput"> {
    std::int32_t mode = 0;

    void write(json::Builder params) const override { params["mode"] = wordOf(mode, AudioOutputModeNames); }
};

struct CReqSplitGetDecoderPolicy : SplitWindowRequest<"split.getDecoderPolicy"> {
    std::int32_t policy = 0; // the reply

    bool complete(json::Value params) const override { return params["policy"].present(); }
    void read(json::Value params) override { policy = params["policy"]; }
};
struct CReqSplitSetDecoderPolicy : SplitWindowRequest<"split.setDecoderPolicy"> {
    std::int32_t policy = 0;

    void write(json::Builder params) const override { params["policy"] = policy; }
};

struct CReqSplitEnableTour : SplitRequest<"split.enableTour"> {
    bool enable = false;

    void write(json::Builder params) const override { params["enable"] = enable; }
};
struct CReqSplitIsTourEnabled : SplitRequest<"split.isTourEnabled"> {
    bool enabled = false; // the reply

    bool complete(json::Value params) const override { return params["enable"].present(); }
    void read(json::Value params) override { enabled = params["enable"].flag(); }
};
struct CReqSplitIsTourStarted : SplitRequest<"split.isTourStarted"> {
    bool started = true; // the reply

    void read(json::Value params) override { started = params["started"].flag(); }
};

struct CReqSplitAttachTour : Attach<"split.attachTour", "client.notifySplitTourStatus", NamedBy::sessionXorId,
                                    SplitTarget<std::uint32_t>> {
    std::int32_t window = 0;
    std::uint32_t status = 0; // of TourStatusNames
    SplitSourceRecord source; // what the window shows now

    bool complete(json::Value params) const override { return params["info"].present(); }
    void read(json::Value params) override;
};
using CReqSplitDetachTour = Detach<"split.detachTour", CReqSplitAttachTour>;

// What requests about windows say in params of their own.

// A screen by the name of its composite, or by its channel.
void PacketSplitComposite(json::Builder to, const std::optional<std::string>& composite,
                          std::int32_t channel);
void PacketSplitWindow(json::Builder to, std::int32_t window);
void PacketSplitWindow(json::Builder to, std::int32_t window, const Rect& area);

// What a mouse does in a window.
struct SplitWindowOperation {
    std::int32_t window = 0;
    std::int32_t operation = 0;
    std::int32_t flag = 0;
    std::int32_t wheelDelta = 0;
    Point point = {};
};
void PacketSplitWindow(json::Builder to, const SplitWindowOperation& operation);

} // namespace devcodec
