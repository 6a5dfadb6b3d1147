// How a camera follows the light, and its streams the network.

#include "config/configuration.h"

#include <devcodec/config/video_adaptation.h>

namespace devcodec::config {

namespace {

constexpr std::string_view typeNames[] = {"", "Electron", "Mechanism"};
constexpr std::string_view modeNames[] = {"",     "Color",      "Brightness", "BlackWhite", "Photoresistor",
                                          "Gain", "AlarmInput", "IO"};

constexpr auto profile = [](auto& io, auto& r) {
    io.word("Type", r.Type, typeNames);
    io.word("Mode", r.Mode, modeNames);
    io.num("Sensitivity", r.Sensitivity);
    io.num("Delay", r.Delay);
};
constexpr auto dayNight = [](auto& io, auto& r) { io.list(self, r.Profiles, profile); };

constexpr auto mainStream = []<class Io>(Io& io, auto& r) {
    Io(io.json["MainFormat"][0]).num("IPSmooth", r.MainIPSmooth);
};
constexpr auto extraStream = [](auto& io, auto& r) {
    io.num("IPSmooth", r.IPSmooth);
    io.flag("AdaptEnable", r.AdaptEnable);
};
constexpr auto adaptation = [](auto& io, auto& r) {
    mainStream(io, r);
    io.list("ExtraFormat", r.Extra, extraStream);
};
constexpr auto countedAdaptation = [](auto& io, auto& r) {
    mainStream(io, r);
    io.list("ExtraFormat", r.Extra, r.ExtraNum, extraStream);
};

constexpr Configuration rows[] = {
    {"VideoInDayNight", codec<VideoInDayNightConfig>(dayNight), tableOf(Records::nested, 1),
     rootOf(Root::perRecord)},
    {"NetAutoAdaptEncode", codec<NetAutoAdaptEncodeConfig>(adaptation), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"NetAutoAdaptEncodeEX", codec<NetAutoAdaptEncodeExConfig>(countedAdaptation), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family videoAdaptationTables = {rows};

} // namespace devcodec::config
