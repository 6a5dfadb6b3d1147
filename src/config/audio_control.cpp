// What a device listens for, and how it treats the sound of its inputs and outputs.

#include "config/configuration.h"
#include "protocol/convert/linkage.h"

#include <devcodec/config/audio_control.h>

#include <span>
#include <type_traits>

namespace devcodec::config {

namespace {

// Unlike the usual linkage, it stays as it is when the device doesn't send one.
constexpr Both eventHandler{[](json::Value from, auto& info) { ParseEventHandler(from, info); },
                            [](json::Builder to, const auto& info) { PacketEventHandler(to, info); }};

constexpr auto detection = [](auto& io, auto& r) {
    io.as("Enable", r.bEnable, ownFlag);
    io.as("MinVolume", r.nMinVolume, ownNumber);
    io.as("MaxVolume", r.nMaxVolume, ownNumber);
    io.as("AnomalyDetect", r.bAnomalyDetect, ownFlag);
    io.as("AnomalySensitive", r.nAnomalySensitive, ownNumber);
    io.as("MutationDetect", r.bMutationDetect, ownFlag);
    io.as("MutationThreold", r.nMutationThreshold, ownNumber); // as devices write it
    io.as("EventHandler", r.stuEventHandler, eventHandler);
    io.as("IntensityDetect", r.bIntensityDetect, ownFlag);
    io.num("IntensityDecibelGate", r.nIntensityDecibelGate);
};

// A device's list has a place for each channel, null for those without settings; the record holds only the
// others, with their numbers.
template <class Io, class Record, class Members>
void byChannel(Io& io, Record& r, const Members& members) {
    constexpr std::int32_t most = std::extent_v<decltype(r.stuChannels)>;
    if constexpr (Io::reading) {
        r.nChannelNum = 0;
        for (std::int32_t place = 0; place < io.json.size(most); ++place) {
            if (io.json[place].isNull()) continue;
            auto& channel = r.stuChannels[r.nChannelNum];
            channel = {};
            channel.nChannel = place;
            const Reader settings = io.record(io.json[place]);
            r.nChannelNum += accepts(members, settings, channel);
        }
    } else {
        for (const auto& channel : std::span(r.stuChannels).first(itemsIn(r.nChannelNum, most))) {
            if (channel.nChannel < 0 || channel.nChannel > most) continue; // one more than reading takes
            const Writer settings(io.json[channel.nChannel]);
            accepts(members, settings, channel);
        }
    }
}

constexpr auto step = [](auto& io, auto& r) {
    io.num("MinFrequency", r.nMinFrequency);
    io.num("MaxFrequency", r.nMaxFrequency);
    io.num("Gain", r.nGain);
};
constexpr auto equalizer = []<class Io>(Io& io, auto& r) {
    io.list("EqualizerStep", r.stuSteps, r.nStepNum, step, Empty::null);
    if constexpr (Io::reading) return io.json["EqualizerStep"].isArray();
    return true;
};
constexpr auto suppression = [](auto& io, auto& r) {
    io.flag("AutoFrequencyControl", r.bAutoFrequencyControl);
    io.flag("AutoEchoCancellation", r.bAutoEchoCancellation);
};
constexpr auto inputControl = [](auto& io, auto& r) {
    io.flag("Power", r.bPower);
    io.flag("SquishSuppression", r.bSquishSuppression);
};

constexpr auto equalizers = [](auto& io, auto& r) { byChannel(io, r, equalizer); };
constexpr auto suppressions = [](auto& io, auto& r) { byChannel(io, r, suppression); };
constexpr auto inputControls = [](auto& io, auto& r) { byChannel(io, r, inputControl); };

constexpr Reading ofChannels{.clear = Clear::members, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"AudioDetect",
     codec<CFG_AUDIO_DETECT_INFO>(detection),
     {.clear = Clear::nothing, .records = Records::perItem, .otherType = NoTable::noRecord},
     {.root = Root::perRecord}},
    {"AudioOutEqualizer", codec<CFG_AUDIO_OUT_EQUALIZER_INFO>(equalizers), ofChannels},
    {"AudioOutSuppression", codec<CFG_AUDIO_OUT_SUPPRESSION_INFO>(suppressions), ofChannels},
    {"AudioInControl", codec<CFG_AUDIO_IN_CONTROL_INFO>(inputControls), ofChannels},
};

} // namespace

extern const Family audioControlTables = {rows};

} // namespace devcodec::config
