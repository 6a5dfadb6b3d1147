#include "protocol/request/audio_player.h"

#include "protocol/convert/encode_words.h"

namespace devcodec {

namespace {

constexpr std::string_view playTypeNames[] = {"",      "Phrase", "File", "PlateNumber",
                                              "Money", "Date",   "Time", "Empty"};
constexpr std::string_view playNiceNames[] = {"", "Front", "Back", "Emergency"};
constexpr std::string_view fileActionNames[] = {"Update", "Add", "Del"};

constexpr auto playItem = [](auto& io, auto& r) {
    io.word("Type", r.emType, playTypeNames);
    io.text("Detail", r.szDetail);
    io.num("Times", r.nTimes);
    io.word("Nice", r.emNice, playNiceNames);
    io.text("PlayID", r.szPlayID, Empty::left);
    io.num("Duration", r.nDuration);
};

constexpr auto clusterBroadcast = [](auto& io, auto& r) {
    io.text("groupCode", r.groupCode);
    io.text("msgId", r.messageID);
    io.text("userCode", r.userCode);
    io.text("userName", r.userName);
    io.text("sendTime", r.sendTime);
    io.text("fileUrl", r.fileUrl);
    io.num("type", r.type);
};

constexpr auto fileItem = [](auto& io, auto& r) {
    io.text("Path", r.szPath);
    io.word("Action", r.emAction, fileActionNames);
    io.flag("SaveFlag", r.bSaveFlag, Flag::one);
};

constexpr auto talkFormat = [](auto& io, auto& r) {
    io.num("token", r.nToken);
    io.inside("formats", [&](auto& format) {
        format.num("Frequency", r.nFrequency);
        format.num("Depth", r.nDepth);
        format.word("Compression", r.emCompression, AudioFormatNames);
    });
};

} // namespace

void CReqSpeakSelectPlay::write(json::Builder params) const {
    params["path"].text(path);
    if (micOut) params["type"].append() = "MicOut";
    if (speaker) params["type"].append() = "Speaker";
}

bool SpeakPlaying::OnDeserialize(json::Value reply) {
    const bool playing = reply["result"].flag();
    const json::Value given = reply["params"]["Status"];
    status = given.present() ? given.text() : playing ? "OK" : "";
    return playing;
}

void CReqSpeakStartPlayEx::write(json::Builder params) const {
    const Writer io(params);
    io.object("clusterBroadcast", broadcast, clusterBroadcast);
    if (broadcast) return;
    io.list("info", items, playItem, Empty::null);
    if (!items.empty() && listRepeatTimes != 0) params["info"][0]["ListRepeatTimes"] = listRepeatTimes;
}

void CReqSpeakUpdateFiles::write(json::Builder params) const { Writer(params).list("info", files, fileItem); }

void CReqStartChannel::read(json::Value params) { readRecord(params, talk, talkFormat); }

} // namespace devcodec
