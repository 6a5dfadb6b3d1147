// The formats of a channel's streams.

#include "config/configuration.h"
#include "protocol/convert/encode_words.h"

#include <devcodec/config/encode.h>

namespace devcodec::config {

namespace {

constexpr std::string_view audioCompressionNames[] = {
    "G.711A",  "PCM",   "G.711Mu", "AMR", "AAC", "G.726", "MPEG2-Layer2", "G.729",
    "G.722.1", "ADPCM", "MPEG2",   "OGG", "MP3", "G.723", "SVAC",         "OPUS"};
constexpr std::string_view bitRateControlNames[] = {"CBR", "VBR", "MBR", "CQP", "ABR"};
constexpr std::string_view packNames[] = {"KZAV", "PS"};

constexpr auto audio = [](auto& io, auto& r) {
    io.word({"Compression", r.abAudioCompression}, r.emAudioCompression, audioCompressionNames,
            {.bothWays = true});
    io.num({"Depth", r.abDepth}, r.nDepth);
    io.num({"Frequency", r.abFrequency}, r.nFrequency);
    io.num({"Mode", r.abMode}, r.nMode);
    io.word({"Pack", r.abAudioPack}, r.emAudioPack, packNames, {.empty = Empty::left});
    io.num({"PacketPeriod", r.abPacketPeriod}, r.nPacketPeriod);
    io.nums({"Channels", r.abChannels}, r.nChannels, r.nChannelCount);
    io.flag({"Mix", r.abMix}, r.bMix);
};

constexpr auto video = []<class Io>(Io& io, auto& r) {
    io.word({"Compression", r.abCompression}, r.emCompression, VideoCompressionNames,
            {.unknown = std::size(VideoCompressionNames)});
    io.num({"Width", r.abWidth}, r.nWidth);
    io.num({"Height", r.abHeight}, r.nHeight);
    io.text({"CustomResolutionName", r.abCustomResolutionName}, r.szCustomResolutionName);
    io.word({"BitRateControl", r.abBitRateControl}, r.emBitRateControl, bitRateControlNames,
            {.anyCase = true, .bothWays = true});
    io.num({"BitRate", r.abBitRate}, r.nBitRate);
    io.num("MaxBitrate", r.nMaxBitrate);
    io.num({"LimitBitRate", r.abLimitBitRate}, r.nLimitBitRate);
    io.num({"FPS", r.abFrameRate}, r.fFrameRate);
    io.num({"GOP", r.abGOP}, r.nGOP);
    io.num({"AiGOP", r.abAiGOP}, r.nAiGOP);
    io.flag({"VirutualIFrameEnable", r.abVirtualIFrameEnable}, r.bVirtualIFrameEnable);
    io.num({"QualityRange", r.abQualityRange}, r.nQualityRange);
    io.word({"Pack", r.abPack}, r.emPack, packNames, {.empty = Empty::left});
    io.word({"Profile", r.abProfile}, r.emProfile, H264ProfileNames, {.unknown = 1, .bothWays = true});
    io.num({"SVCTLayer", r.abSVCTLayer}, r.nSVCTLayer);
    io.num({"Priority", r.abPriority}, r.nPriority);
    io.num({"encodeType", r.abEncodeType}, r.nEncodeType);

    // The quality has two fields, and the caller chooses which one counts.
    const bool second = !Io::reading && r.nQualityType == 1;
    io.num({"Quality", r.abQuality}, second ? r.nQualityEx : r.nQuality);
    if constexpr (Io::reading) r.nQualityEx = r.nQuality;
};

constexpr auto streamFormat = []<class Io>(Io& io, auto& r) {
    io.flag({"VideoEnable", r.abVideoEnable}, r.bVideoEnable);
    if constexpr (Io::reading) // or its short form
        if (!r.abVideoEnable) io.flag({"VideoEn", r.abVideoEnable}, r.bVideoEnable);
    io.flag({"AudioEnable", r.abAudioEnable}, r.bAudioEnable);
    io.flag({"SnapEnable", r.abSnapEnable}, r.bSnapEnable);
    io.object("Video", r, video);
    io.object({"Audio", r.abAudio}, r, audio);
};

// The counts tell how many formats the device has. Reading goes into the caller's records as they are, since
// their nQualityType is the caller's.
constexpr auto formats = []<class Io>(Io& io, std::string_view key, auto& records, auto& count) {
    if constexpr (Io::reading) {
        const json::Value list = io.json[key];
        count = list.isArray() ? list.size() : 0;
        for (std::size_t i = 0; i < itemsIn(count, std::size(records)); ++i) {
            const Reader format(list[i], Missing::cleared);
            streamFormat(format, records[i]);
        }
    } else {
        io.list(key, records, count, streamFormat);
    }
};

constexpr auto channel = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r.nChannelID = io.origin.channel();
        r.nRecordMark = 3;
    }
    formats(io, "MainFormat", r.stuMainFormat, r.nMainFormatNum);
    formats(io, "ExtraFormat", r.stuExtraFormat, r.nExtraFormatNum);
    formats(io, "SnapFormat", r.stuSnapFormat, r.nSnapFormatNum);

    // The extra formats once more, with room for all of them. What the shorter list lacks is written from
    // here in any case, and the others if the caller says so.
    const std::size_t room = std::size(r.stuExtraFormatEx);
    if constexpr (Io::reading) {
        formats(io, "ExtraFormat", r.stuExtraFormatEx, r.nExtraFormatExNum);
        r.nExtraFormatExNum = static_cast<std::int32_t>(itemsIn(r.nExtraFormatExNum, room));
    } else {
        const bool all = r.bUseExtraFormatEx != 0;
        const std::size_t count = itemsIn(r.nExtraFormatExNum, all ? room : itemsIn(r.nExtraFormatNum, room));
        for (std::size_t i = all ? 0 : std::size(r.stuExtraFormat); i < count; ++i) {
            const Writer format(io.json["ExtraFormat"][i]);
            streamFormat(format, r.stuExtraFormatEx[i]);
        }
    }
};

constexpr Configuration rows[] = {
    {"Encode", codec<CFG_ENCODE_CHANNEL>(channel), tableOver(Records::perItem), rootOf(Root::perSize)},
};

} // namespace

extern const Family encodeTables = {rows};

} // namespace devcodec::config
