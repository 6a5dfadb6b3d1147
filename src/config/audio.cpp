// Audio inputs, volumes, matrices, and what talking to a device can do.

#include "config/configuration.h"
#include "config/fields.h"

#include <devcodec/config/audio.h>

namespace devcodec::config {

namespace {

constexpr auto input = [](auto& io, auto& r) { io.text("AudioSource", r.szAudioSource); };
constexpr auto volumes = [](auto& io, auto& r) { io.nums(self, r.nVolume, r.nVolumeNum); };

constexpr std::string_view formatNames[] = {"PCM",   "ADPCM", "G.711A", "G.711Mu", "G.726",
                                            "G.729", "MPEG2", "AMR",    "AAC"};
constexpr auto formatProperty = [](auto& io, auto& r) {
    io.num("BitRate", r.nBitRate);
    io.num("SampleBit", r.nSampleBit);
    io.num("SampleRate", r.nSampleRate);
};
constexpr auto format = [](auto& io, auto& r) {
    io.word("Format", r.emFormat, formatNames);
    io.list("Property", r.stuProperty, r.nPropertyNum, formatProperty);
};
constexpr auto playPath = [](auto& io, auto& r) {
    io.text("Path", r.szPath);
    io.flag("SupportUpload", r.bSupportUpload);
    if (!r.bSupportUpload) return;
    io.num("MaxFileUploadNum", r.nMaxFileUploadNum);
    io.num("MaxUploadFileSize", r.nMaxUploadFileSize);
};
constexpr auto talkCaps = [](auto& io, auto& r) {
    if (io.json.isNull()) return; // the record stays as it is
    r = {};
    io.list("SupportedAudioFormat", r.stuAudioFormat, r.nAudioFormatNum, format);
    io.list("AudioPlayPath", r.stuAudioPlayPath, r.nAudioPlayPathNum, playPath);
    io.inside("VoicePlayPlan", [&](auto& plan) {
        plan.flag("Support", r.bSupportVoicePlayPlan);
        plan.num("VoiceTaskNum", r.nVoiceTaskNum);
    });
    io.flag("SupportSiren", r.bSupportSiren);
};

// A matrix or an output that the device doesn't have is null, and keeps its place.
template <class Members>
constexpr auto ifThere(Members members) {
    return [members]<class Io>(Io& io, auto& r) {
        if constexpr (Io::reading) r.bValid = io.json.present();
        if (r.bValid == 1) members(io, r);
    };
}
constexpr auto inputChannels = [](auto& io, auto& r) {
    io.nums("InputChannel", r.nInputChannel, r.nInputNum, Empty::null);
};
constexpr auto outputs = [](auto& io, auto& r) {
    io.list(self, r.stuOutput, r.nOutputNum, ifThere(inputChannels));
};
constexpr auto matrices = [](auto& io, auto& r) {
    io.list(self, r.stuMatrix, r.nMatrixNum, ifThere(outputs));
};

// The same table, of which the entries name their matrix and output.
constexpr int matrixCount = 4;
constexpr int outputCount = 8;
constexpr auto silence = []<class Io>(Io& io, auto& r) -> bool {
    const auto entries = callers(r.pstuSilence, r.nMaxSilenceNum);
    if constexpr (Io::reading) {
        std::size_t taken = 0;
        std::ranges::fill(entries, CFG_AUDIO_MATRIX_SILENCE{}); // nothing is left of another device
        for (int matrix = 0; matrix < matrixCount; ++matrix)
            for (int output = 0; output < outputCount; ++output) {
                const auto sent = io.json[matrix][output];
                if (sent.isNull() || taken == entries.size()) continue;
                CFG_AUDIO_MATRIX_SILENCE& entry = entries[taken++];
                entry.nMatrix = matrix;
                entry.nOutput = output;
                const Reader channels(sent);
                inputChannels(channels, entry);
            }
        r.nRetSilenceNum = static_cast<std::int32_t>(taken);
    } else { // an entry without inputs counts in a list of the application's own
        if (entries.empty() && r.nRetSilenceNum > 0) return false;
        const std::int32_t read = r.nRetSilenceNum > 0 ? r.nRetSilenceNum : r.nMaxSilenceNum;
        for (const CFG_AUDIO_MATRIX_SILENCE& entry : withoutEmptyEnd(entries, read, isZero)) {
            if (itemsIn(entry.nMatrix, matrixCount) == matrixCount || entry.nMatrix < 0 ||
                itemsIn(entry.nOutput, outputCount) == outputCount || entry.nOutput < 0)
                return false;
            const Writer channels(io.json[entry.nMatrix][entry.nOutput]);
            inputChannels(channels, entry);
        }
    }
    return true;
};

constexpr auto spiritProperty = [](auto& io, auto& r) {
    io.num("Channel", r.nChannel);
    io.num("Priority", r.nPriority);
    io.num("Preset", r.nPreset);
};
constexpr auto spirit = [](auto& io, auto& r) {
    io.as("Enable", r.bEnable, numberedFlag);
    io.num("AudioLimit", r.nAudioLimit);
    io.num("DelayTime", r.nDelayTime);
    io.list("Property", callers(r.pstuProperty, r.nPropertyNum), r.nPropertyNum, spiritProperty);
    io.inside("Linkage", [&](auto& linkage) {
        linkage.inside("LowerMatrix", [&](auto& matrix) {
            matrix.nums("Out", r.nLowerMatrixOut, r.nLowerMatrixOutNum, Empty::null);
        });
    });
};

constexpr Reading over{.clear = Clear::members, .noTable = NoTable::emptyRecord};
constexpr Reading volumeTable{.clear = Clear::members};

constexpr Configuration rows[] = {
    {"AudioInput", codec<CFG_AUDIO_INPUT_INFO>(input), over, rootOf(Root::one)},
    {"AudioInputVolume", codec<CFG_AUDIO_INPUT_VOLUME>(volumes), volumeTable},
    {"AudioOutputVolume", codec<CFG_AUDIO_OUTPUT_VOLUME>(volumes), volumeTable},
    {"AudioMixVolume", codec<CFG_AUDIO_MIX_VOLUME>(volumes), volumeTable},
    {"speak.getCaps",
     readOnly<CFG_SPEAK_CAPS>(talkCaps),
     {.clear = Clear::members, .source = "caps", .noTable = NoTable::emptyRecord}},
    {"AudioMatrixConfig", codec<CFG_AUDIO_MATRIX_INFO>(matrices), merged(over), rootOf(Root::one)},
    {"AudioMatrixSilence", codec<CFG_AUDIO_MATRIX_SILENCE_INFO>(silence), over, rootOf(Root::one)},
    {"AudioSpirit", codec<CFG_AUDIO_SPIRIT_INFO>(spirit), over, rootOf(Root::one)},
};

} // namespace

extern const Family audioTables = {rows};

} // namespace devcodec::config
