#include "protocol/request/encode.h"

#include "protocol/convert/encode_words.h"
#include "protocol/names/device_words.h"
#include "utils/name_table.h"
#include "utils/scan.h"

namespace devcodec {

namespace {

constexpr std::string_view streamNames[] = {"Main", "Extra1", "Extra2", "Extra3", "Snapshot"};

// Sizes that have a name; that of analog video depends on the standard.
struct NamedSize {
    std::string_view name;
    std::int32_t width;
    std::int32_t height;
    std::int32_t height480 = height;
};
// clang-format off
constexpr NamedSize namedSizeRows[] = {
    {"D1", 704, 576, 480}, {"HD1", 352, 576, 480}, {"BCIF", 704, 288, 240}, {"2CIF", 704, 288, 240},
    {"CIF", 352, 288, 240}, {"QCIF", 176, 144, 120}, {"960H", 960, 576, 480},
    {"NHD", 640, 360}, {"HVGAW", 640, 360}, {"VGA", 640, 480}, {"QVGA", 320, 240}, {"QQVGA", 160, 128},
    {"SVCD", 480, 480}, {"SVGA", 800, 592}, {"SVGA1", 800, 600}, {"WVGA", 800, 480}, {"FWVGA", 854, 480},
    {"DVGA", 960, 640}, {"XVGA", 1024, 768}, {"WXGA", 1280, 800}, {"WXGA2", 1280, 768}, {"WXGA3", 1280, 854},
    {"WXGA4", 1366, 768}, {"SXGA", 1280, 1024}, {"SXGA+", 1400, 1050}, {"WSXGA", 1600, 1024},
    {"UXGA", 1600, 1200}, {"WUXGA", 1920, 1200}, {"QFHD", 3840, 2160}, {"ND1", 240, 192},
    {"720", 1280, 720}, {"720P", 1280, 720}, {"DV720P", 960, 720},
    {"1080", 1920, 1080}, {"1080P", 1920, 1080}, {"1080N", 960, 1080},
    {"1_2M", 1216, 1024}, {"1_3M", 1280, 960}, {"2_5M", 1872, 1408}, {"3M", 2048, 1536},
    {"5M", 3744, 1408}, {"5_0M", 2432, 2048}, {"5_1M", 2560, 1920},
};
// clang-format on
constexpr NameTable namedSizes(namedSizeRows, Letters::anyCase);

// "1920x1080" or a name; 0 for any other text.
std::uint32_t resolution(std::string_view text, std::uint32_t videoStandard) noexcept {
    std::int32_t width = 0, height = 0;
    if (!scan(text, "%dx%d", width, height)) {
        const NamedSize* named = namedSizes.find(text);
        if (!named) return 0;
        width = named->width;
        height = videoStandard == 1 ? named->height480 : named->height;
    }
    const auto fits = [](std::int32_t side) { return side > 0 && side <= UINT16_MAX; };
    return fits(width) && fits(height) ? static_cast<std::uint32_t>(height << 16 | width) : 0;
}

// The resolutions that are known. What else is told about them by their places goes along.
int readResolutions(json::Value list, std::uint32_t videoStandard, std::uint32_t (&resolutions)[64],
                    std::int32_t* along = nullptr) noexcept {
    int known = 0;
    for (int i = 0; i < list.size(std::size(resolutions)); ++i)
        if (const std::uint32_t size = resolution(list[i].str(), videoStandard)) {
            if (along) along[known] = along[i];
            resolutions[known++] = size;
        }
    return known;
}

// "Options": [least, most]
void readLimits(json::Value pair, std::int32_t& least, std::int32_t& most) noexcept {
    if (pair.size() < 2) return;
    least = pair[0];
    most = pair[1];
}

constexpr auto resolutionLimit = [](const Reader& io, EncodeResolutionLimit& r) {
    r.emFrom = static_cast<std::int32_t>(CaptureSizeExFromText(io.json[0].str()));
    r.emTo = static_cast<std::int32_t>(CaptureSizeExFromText(io.json[1].str()));
};

void readVideo(json::Value video, std::uint32_t videoStandard, EncodeFormatCaps& r) {
    const Reader io(video);
    io.num("FPSMax", r.nFPSMax);
    if (io.isSent("ResolutionFPSMax")) r.nFPSMax = 0;
    io.nums("ResolutionFPSMax", r.nResolutionFPSMax);

    const json::Value individual = video["IndividualResolution"];
    r.bIndividualResolution = individual.present();
    if (individual.isNull())
        r.nResolutionNum =
            readResolutions(video["ResolutionTypes"], videoStandard, r.dwResolutions, r.nResolutionFPSMax);
    for (const json::Value compression : video["CompressionTypes"]) {
        const std::uint32_t bit = TextToEnum(compression, VideoCompressionNames, UnknownWord::pastEnd);
        if (bit == std::size(VideoCompressionNames)) continue;
        r.dwVideoCompressionMask |= 1U << bit;
        if (individual.isNull()) continue;
        r.nResolutionNum = r.nIndividualResolutionNum[bit] =
            readResolutions(individual[compression.str()], videoStandard, r.dwIndividualResolutions[bit]);
    }

    io.list("EncodingResolutionLimit", r.stuEncodingResolutionLimit, r.nEncodingResolutionLimitNum,
            resolutionLimit);
    io.list("EncodingResolutionLimitEx", r.stuEncodingResolutionLimitEx, r.nEncodingResolutionLimitExNum,
            resolutionLimit);
    readLimits(video["BitRateOptions"], r.nMinBitRate, r.nMaxBitRate);
    readLimits(video["CifPFrameSize"], r.nMinCifPFrameSize, r.nMaxCifPFrameSize);
    io.words("H264Profile", r.byH264Profiles, r.nH264ProfileNum, Words(H264ProfileNames, {.anyCase = true}));
}

constexpr auto resolutionCode = [](json::Value word) {
    return static_cast<std::int32_t>(ResolutionFromText(word.str()));
};

} // namespace

void CReqEncodeGetCfgCaps::write(json::Builder params) const {
    const Writer io(params);
    io.num("channel", channel);
    io.word("stream", stream, streamNames, {.empty = Empty::left});
    const json::Document settings = json::Document::read(config);
    if (!settings.valid()) return;
    if (settings.root().isObject())
        params["config"][0] = settings.root();
    else if (settings.root().isArray())
        params["config"] = settings.root();
}

// Devices with many channels send the capabilities of all.
json::Value CReqEncodeGetCfgCaps::capsIn(json::Value params) const noexcept {
    const json::Value sent = params["caps"];
    return sent.isObject() ? sent : sent[sent.size() == 1 ? 0 : channel];
}

void CReqEncodeGetCfgCaps::read(json::Value params) {
    const auto format = [this](const Reader& io, EncodeFormatCaps& r) {
        for (EncodeResolutionLimit& limit : r.stuEncodingResolutionLimit) limit.emFrom = limit.emTo = -1;
        for (EncodeResolutionLimit& limit : r.stuEncodingResolutionLimitEx) limit.emFrom = limit.emTo = -1;
        io.inside("Audio", [&](const Reader& audio) {
            audio.words("CompressionTypes", r.emAudioCompressions, r.nAudioCompressionNum,
                        Words(AudioFormatNames, {.anyCase = true}));
        });
        readVideo(io.json["Video"], videoStandard, r);
    };
    readRecord(capsIn(params), caps, [&](const Reader& io, EncodeCaps& r) {
        io.list("MainFormat", r.stuMainFormat, r.nMainFormatNum, format);
        io.list("ExtraFormat", r.stuExtraFormat, r.nExtraFormatNum, format);
        io.list("SnapFormat", r.stuSnapFormat, r.nSnapFormatNum, format);
    });
}

void CReqEncodePlan::write(json::Builder params) const {
    params["Channel"] = channel;
    params["ExpectTime"] = expectTime;
    params["Capacity"] = capacity;
}

void CReqEncodePlan::read(json::Value params) {
    readRecord(params, plan, [](const Reader& io, EncodePlan& r) {
        io.num("BitRate", r.nBitRate);
        r.emResolution = resolutionCode(io.json["Resolution"]);
        io.list("ResolutionTypes", r.emResolutionTypes, r.nResolutionTypeNum,
                [](const Reader& type, std::int32_t& code) { code = resolutionCode(type.json); });
    });
}

void CReqEncodePlanByResolution::write(json::Builder params) const {
    params["Channel"] = channel;
    params["Resolution"] = ResolutionToText(resolution);
    params["BitRate"] = bitRate;
    params["Capacity"] = capacity;
}

} // namespace devcodec
