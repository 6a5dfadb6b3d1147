// The player of a window, which plays recordings on a split screen.
//
// CReqSplitGetPlayer asks a screen for it; that is the object of all other requests.
#pragma once

#include "protocol/convert/remote_device.h"
#include "protocol/request/split.h"
#include "protocol/request/subscription.h"
#include "utils/versions.h"

#include <devcodec/request/player.h>

#include <string>
#include <vector>

namespace devcodec {

enum class PlayerType { fileList = 1, file = 2 };

struct CReqSplitGetPlayer : SplitWindowRequest<"split.getPlayer"> {
    PlayerType type = PlayerType::fileList;
    std::uint32_t player = 0; // the reply

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["player"].present(); }
    void read(json::Value params) override { player = params["player"]; }
};

template <Method method>
using PlayerRequest = Request<method, resultRequired>;

// What is to be played. Channel and device are those of the recording, which the condition looks for.
struct PlayerSearchCondition {
    std::int32_t channel = 0;
    std::string device;
    DateTime start = {};
    DateTime end = {};
    std::int32_t stream = 0;           // 1 Main, 2 Extra1, 3 Extra2, 4 Extra3
    std::vector<std::uint32_t> events; // their codes; none: whatever was recorded
};
struct CReqSplitPlayerOperateOpen : PlayerRequest<"player.open"> {
    std::string connectingMethod = "Pull"; // or "TCP-Push", "UDP-Push"
    std::string pushStream = "Auto";       // or "HIKVISION", "PS", "TS", "SVAC"
    std::string device;                    // its name, unless it is described here
    std::optional<RemoteDeviceRecord> deviceInfo;
    PlayerSearchCondition search;

    void write(json::Builder params) const override;
};
using CReqSplitPlayerOperateClose = PlayerRequest<"player.close">;

using CReqSplitPlayerOperateStart = PlayerRequest<"player.start">;
using CReqSplitPlayerOperateStop = PlayerRequest<"player.stop">;
using CReqSplitPlayerOperatePause = PlayerRequest<"player.pause">;
using CReqSplitPlayerOperateResume = PlayerRequest<"player.resume">;

struct CReqSplitPlayerOperateSeekTime : PlayerRequest<"player.seekTime"> {
    DateTime time = {};

    void write(json::Builder params) const override { PacketTimeText(params["time"], time); }
};
struct CReqSplitPlayerOperateStepFrame : PlayerRequest<"player.stepFrame"> {
    bool forward = false;

    void write(json::Builder params) const override { params["forward"] = forward; }
};
struct CReqSplitPlayerOperateSetSpeed : PlayerRequest<"player.setSpeed"> {
    float speed = 0;

    void write(json::Builder params) const override { params["speed"] = double{speed}; }
};
struct CReqSplitPlayerOperateSetVolume : PlayerRequest<"player.setVolume"> {
    std::int32_t volume = 0;

    void write(json::Builder params) const override { params["volume"] = volume; }
};

inline constexpr std::string_view playerStateNames[] = {"",        "Error",  "Reading", "Standby",
                                                        "Running", "Paused", "Closed"};
struct CReqSplitPlayerOperateGetState : PlayerRequest<"player.getState"> {
    std::uint32_t state = 0; // the reply, of playerStateNames

    void read(json::Value params) override { state = TextToEnum(params["state"], playerStateNames); }
};
struct CReqSplitPlayerOperateGetTime : PlayerRequest<"player.getTime"> {
    DateTime time = {}; // the reply

    void read(json::Value params) override {
        time = {};
        ParseTimeText(params["time"], time);
    }
};
struct CReqSplitPlayerOperateGetSpeed : PlayerRequest<"player.getSpeed"> {
    float speed = 0; // the reply

    bool complete(json::Value params) const override { return params["speed"].present(); }
    void read(json::Value params) override { speed = params["speed"]; }
};
struct CReqSplitPlayerOperateGetVolume : PlayerRequest<"player.getVolume"> {
    std::int32_t volume = 0; // the reply

    bool complete(json::Value params) const override { return params["volume"].present(); }
    void read(json::Value params) override { volume = params["volume"]; }
};

struct CReqSplitPlayerOperateGetPlayList : PlayerRequest<"player.getPlaylist"> {
    DateTime start = {};
    DateTime end = {};
    std::int32_t limit = 0;                   // how many entries there may be; not above 0: any number
    std::vector<PlayerPlaylistEntry> entries; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};

// When something happened in the recordings of the list.
struct PlayerEventTimes {
    std::uint32_t event = 0; // its code
    std::vector<TimeSection> sections;
};
struct CReqSplitPlayerOperateGetPlayListTS : PlayerRequest<"player.getPlaylistTimeSection"> {
    std::vector<PlayerEventTimes> events; // the reply

    void read(json::Value params) override;
};

// Players have their subscriptions named beside "params".
template <Method method, class Attached>
class PlayerDetach : public Request<method> {
public:
    explicit PlayerDetach(const Attached& attached)
        : proc_(static_cast<std::uint32_t>(attached.number())),
          SID_(static_cast<std::uint32_t>(attached.SID)) {
        this->session = attached.session;
        this->object = attached.object;
        this->target = attached.target;
    }

protected:
    void OnSerialize(json::Builder request) const override {
        if (proc_ != 0) request["proc"] = proc_;
        if (SID_ != 0) request["SID"] = SID_;
        Request<method>::OnSerialize(request);
    }

private:
    std::uint32_t proc_;
    std::uint32_t SID_;
};

struct CReqSplitPlayerProcessAttach : Attach<"player.attachProcess", "", NamedBy::id> {
    double process = 0; // how much has been played
    DateTime time = {};

    void read(json::Value params) override {
        process = params["info"]["process"];
        time = {};
        ParseTimeText(params["info"]["time"], time);
    }
};
using CReqSplitPlayerProcessDetach = PlayerDetach<"player.detachProcess", CReqSplitPlayerProcessAttach>;

inline constexpr std::string_view playerNoticeNames[] = {"", "FileChanged", "StateChanged",
                                                         "FileListChanged"};
struct CReqSplitPlayerStateAttach : Attach<"player.attachNotice", "", NamedBy::id> {
    std::uint32_t notice = 0; // of playerNoticeNames

    void read(json::Value params) override { notice = TextToEnum(params["status"], playerNoticeNames); }
};
using CReqSplitPlayerStateDetach = PlayerDetach<"player.detachNotice", CReqSplitPlayerStateAttach>;

namespace versions {

inline constexpr Field playerPlaylistEntry[] = {2 * text(260), u32, 2 * array(6, u32), text(1024)};
template <>
inline constexpr Layout layoutOf<PlayerPlaylistEntry> = playerPlaylistEntry;

} // namespace versions

} // namespace devcodec
