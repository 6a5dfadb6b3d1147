// A device's loudspeaker: what it plays, and talking through it.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/audio_player.h>

#include <optional>
#include <string>
#include <vector>

namespace devcodec {

struct CReqSpeakInstance : Request<"speak.factory.instance", createsObject> {};
struct CReqSpeakDestroy : Request<"speak.destroy"> {};
struct CReqSpeakStopPlay : Request<"speak.stopPlay"> {};
struct CReqSpeakStopPlayEx : Request<"speak.stopPlayEx"> {};

struct CReqSpeakSelectPlay : Request<"speak.selectPlay"> {
    std::string path; // not empty
    bool micOut = false;
    bool speaker = false;

    bool sendable() const override { return !path.empty(); }
    void write(json::Builder params) const override;
};

// Also a device that refuses to play tells its status.
class SpeakPlaying : public IREQ {
public:
    std::string status; // the reply: "OK", or what is in the way

protected:
    using IREQ::IREQ;

    bool OnDeserialize(json::Value reply) override;
};

struct CReqSpeakStartPlay : Request<"speak.startPlay", 0, SpeakPlaying> {
    std::string path;

    void write(json::Builder params) const override { params["path"].text(path); }
};

struct SpeakClusterBroadcast {
    std::string groupCode;
    std::string messageID;
    std::string userCode;
    std::string userName;
    std::string sendTime;
    std::string fileUrl;
    std::int32_t type = 0;
};

struct CReqSpeakStartPlayEx : Request<"speak.startPlayEx", 0, SpeakPlaying> {
    std::vector<SpeakPlayItem> items;
    std::uint32_t listRepeatTimes = 0;
    std::optional<SpeakClusterBroadcast> broadcast; // instead of the items

    void write(json::Builder params) const override;
};

struct CReqSpeakUpdateFiles : Request<"speak.updateFiles"> {
    std::vector<SpeakFileItem> files;

    void write(json::Builder params) const override;
};

// Talk: what is said is sent beside these texts.

struct CReqStartChannel : Query<"speak.startChannel"> {
    std::vector<std::int32_t> channels;
    TalkChannel talk = {}; // the reply

    void write(json::Builder params) const override { Writer(params).nums("channels", channels); }
    void read(json::Value params) override;
};

struct CReqTalkChannelSendData : Request<"speak.sendChannel"> {
    std::int32_t token = 0;

    void write(json::Builder params) const override { params["token"] = token; }
};

struct CReqStopTalkChannel : Request<"speak.stopChannel"> {
    std::int32_t token = 0;

    void write(json::Builder params) const override { params["token"] = token; }
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field speakPlayItem[] = {u32, text(128), 2 * u32, text(16), u32};
inline constexpr Field speakFileItem[] = {text(260), 2 * u32};
inline constexpr Field talkChannel[] = {4 * u32};

template <>
inline constexpr Layout layoutOf<SpeakPlayItem> = speakPlayItem;
template <>
inline constexpr Layout layoutOf<SpeakFileItem> = speakFileItem;
template <>
inline constexpr Layout layoutOf<TalkChannel> = talkChannel;

} // namespace devcodec::versions
